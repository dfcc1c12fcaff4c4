export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'อรุณสวัสดิ์! 🌞',
    description: 'บันทึกมื้อเช้าตอนที่กาแฟยังร้อนอยู่ ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'วางแผนล่วงหน้า! 📅',
    description: 'คิดเรื่องมื้อกลางวันตอนนี้เลย 🥪 พกของว่างไว้ในกระเป๋าก็ช่วยได้ 🍎',
  },
  gpt_breakfast_3: {
    title: 'พกของว่างไปด้วย! 🥜',
    description: 'ถั่วหรือผลไม้ดีกว่าตู้ขายขนม วางแผนของว่างตอนนี้เลย 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'ถ่ายรูปก่อน แล้วค่อยกิน! 📸',
    description: 'ถ่ายมื้อเช้าของคุณก่อนเริ่มกินนะ 🍳',
  },
  gpt_breakfast_5: {
    title: 'ไข่หรือข้าวโอ๊ตดี? 🥚',
    description: 'เลือกอะไรก็บันทึกไว้ แล้วสังเกตว่าคุณอิ่มนานแค่ไหน 🥣',
  },
  gpt_breakfast_6: {
    title: 'มื้อเช้าดีขึ้นเมื่อมีแผน',
    description: 'มาวางแผนมื้ออาหารวันนี้กัน ตั้งแต่คำแรกถึงคำสุดท้าย 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'มื้อเย็นวันนี้เริ่มตั้งแต่ตอนนี้',
    description: 'เอาของออกจากช่องแช่แข็งก่อนออกจากบ้าน 🧊 วันนี้กินอะไรดี?',
  },
  gpt_breakfast_8: {
    title: 'เริ่มช้าๆ ก็ได้ 🐢',
    description: 'กินเมื่อคุณหิว แล้วบันทึกเมื่อได้กิน 🥣',
  },
  gpt_breakfast_9: {
    title: 'หิวแล้วใช่ไหม! 👋',
    description: 'บันทึกมื้อเช้าก่อน แล้วค่อยคิดเรื่องมื้อกลางวันกัน 🥗',
  },
  gpt_breakfast_10: {
    title: 'วันนี้อยากของหวานไหม? 🍦',
    description: 'ใส่ไว้ในแผนตอนนี้ แล้วกินให้อร่อยแบบไม่ต้องคิดมาก 😋',
  },
  gpt_breakfast_11: {
    title: 'ตื่นมาบันทึกกัน! 🌅',
    description: 'มื้อเช้าใช้เวลาไม่กี่นาที บันทึกใช้แค่ไม่กี่วินาที ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'ตั้งใจตั้งแต่เช้า! 🤙',
    description: 'เลือกมื้ออาหารตอนนี้ ก่อนจะหิวจนเลือกไม่ถูก 🧠',
  },
  gpt_breakfast_13: {
    title: 'เติมพลังก่อนออกเดินทาง! 🚴‍♂️',
    description: 'มื้อเช้าดีๆ จะอยู่กับคุณทั้งเช้า บันทึกก่อนเลย 🥚',
  },
  gpt_breakfast_14: {
    title: 'เติมสีสันหน่อย! 🌈',
    description: 'เบอร์รี มะเขือเทศ หรือผักโขมทำให้มื้อเช้าดีขึ้นเสมอ 🍓',
  },
  gpt_breakfast_15: {
    title: 'เริ่มด้วยโปรตีน! 🍳',
    description: 'ไข่ โยเกิร์ต หรือถั่วในมื้อเช้าช่วยให้อิ่มนานขึ้น 💪',
  },
  gpt_breakfast_16: {
    title: 'วันนี้งานยุ่งแน่! 💼',
    description: 'เลือกมื้อกลางวันตอนนี้ จะได้ไม่ต้องเลือกตอนรีบ 📌',
  },
  gpt_breakfast_17: {
    title: 'เตรียมรับมือช่วงบ่าย! 🍫',
    description: 'ข้ามมื้อแล้วจะยิ่งอยากกิน วางแผนของว่างไว้เลย 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'ลองเคล็ดลับเล็กๆ นี้! 🪄✨',
    description: 'บันทึกมื้อเช้าก่อนกิน เทคนิคเล็กๆ ที่ทำได้นาน 📝👌',
  },
  gpt_breakfast_19: {
    title: 'ดื่มน้ำก่อนเลย! 💧🥛',
    description: 'ดื่มน้ำ 1 แก้ว ตามด้วยมื้อเช้า แล้วบันทึกสั้นๆ ✅',
  },
  gpt_breakfast_20: {
    title: 'นึกถึงเหตุผลของคุณ',
    description: 'จำไว้ว่าคุณเริ่มเพราะอะไร เวลาวางแผนมื้ออาหารวันนี้',
  },
  gpt_track_calories_1: {
    title: 'บันทึกเล็กๆ เห็นภาพใหญ่! 🧩',
    description: 'ทุกมื้อที่บันทึกช่วยให้เห็นการกินของคุณชัดขึ้นอีกนิด 🔍',
  },
  gpt_track_calories_2: {
    title: 'คุณทำได้! 💪',
    description: 'บันทึกมื้ออาหารวันนี้ แล้วเป้าหมายจะใกล้เข้ามาอีกวัน 🎯',
  },
  gpt_track_calories_3: {
    title: 'ทีละก้าว ทีละแคลอรี 📊',
    description: 'เป้าหมายน้ำหนักสำเร็จได้แบบนี้ บันทึกมื้อถัดไปเลย 👣',
  },
  gpt_track_calories_4: {
    title: 'ลืมบันทึกมื้อไหนไหม? 🤷',
    description: 'เพิ่มตอนนี้จากที่จำได้ กะคร่าวๆ ดีกว่าปล่อยว่าง',
  },
  gpt_track_calories_5: {
    title: 'ออกไปเดินเล่นกัน! 🚶‍♀️',
    description: 'แล้วบันทึกไว้ ทุกการเคลื่อนไหวเป็นส่วนหนึ่งของวันคุณ 👟',
  },
  gpt_track_calories_6: {
    title: 'น้ำมันก็นับนะ! 🫒',
    description: 'แค่ช้อนเดียวในกระทะก็รวมกันเยอะ บันทึกไปพร้อมมื้ออาหาร 🥄',
  },
  gpt_track_calories_7: {
    title: 'รักษาจังหวะไว้! 🥁',
    description: 'บันทึกทันทีหลังกิน แล้วจะไม่มีอะไรต้องตามเก็บ 🎶',
  },
  gpt_track_calories_8: {
    title: 'ไม่ต้องมีวันที่สมบูรณ์แบบ! 🙂',
    description: 'มื้อเย็นมื้อใหญ่มื้อเดียวไม่ทำให้ทั้งสัปดาห์พัง บันทึกแล้วไปต่อ',
  },
  gpt_track_calories_9: {
    title: 'เทคนิคสำหรับวันยุ่ง! ⚡️',
    description: 'เก็บมื้อที่กินบ่อยไว้ แล้วบันทึกซ้ำได้ด้วยการแตะครั้งเดียว ❤️',
  },
  gpt_track_calories_10: {
    title: 'ดูสิว่าคุณมาไกลแค่ไหน! 🏔️',
    description: 'เปิดสถิติแล้วดูทุกวันที่คุณติดตามมา 📈',
  },
  gpt_track_calories_11: {
    title: 'เย็นนี้กินนอกบ้านไหม? 🍝',
    description: 'ถ่ายจานก่อนคำแรก แล้วกินให้อร่อย 📸',
  },
  gpt_track_calories_12: {
    title: 'ไม่มีใครให้คะแนนบันทึกของคุณ 🤝',
    description: 'บันทึกตามจริงช่วยคุณได้มากที่สุด ใส่คุกกี้ลงไปด้วย 🍪',
  },
  gpt_track_calories_13: {
    title: 'หิวใช่ไหม? กินเลย! 🍽️',
    description: 'ถ้าแค่เบื่อ เดินเล่นสั้นๆ ช่วยได้มากกว่า กินอะไรก็บันทึกไว้นะ',
  },
  gpt_track_calories_14: {
    title: 'ปั่นต่อไป! 🚴‍♂️',
    description: 'สตรีคของคุณยาวขึ้นทุกวันที่บันทึก 🔥',
  },
  gpt_track_calories_15: {
    title: 'หาแรงบันดาลใจใหม่ๆ! 🌈',
    description: 'ลองผักที่คุณไม่เคยทำ แล้วบันทึกเมนูที่ได้ 🥦',
  },
  gpt_track_calories_16: {
    title: 'ยืดหยุ่นดีกว่าเข้มงวด! 🤸‍♀️',
    description: 'เว้นที่ให้อาหารที่คุณรัก แล้วแผนนี้จะทำได้นาน 🍕',
  },
  gpt_track_calories_17: {
    title: 'นับเครื่องดื่มด้วย! 🥤',
    description: 'น้ำผลไม้ ลาเต้ เบียร์: ลืมง่ายแต่บันทึกได้ไว ☕',
  },
  gpt_track_calories_18: {
    title: 'หาว่าอะไรทำให้คุณอิ่มนาน',
    description: 'คำตอบอยู่ในบันทึกของคุณ ลองดู 2–3 วันที่ผ่านมาสิ 👀',
  },
  gpt_track_calories_19: {
    title: 'อดทนแล้วก้าวไปเรื่อยๆ! ⏳',
    description: 'น้ำหนักขึ้นๆ ลงๆ ได้ สิ่งที่สำคัญคือนิสัยของคุณ',
  },
  gpt_track_calories_20: {
    title: 'บันทึกครบหรือยัง? ✅',
    description: 'เพิ่มสิ่งที่คุณกินหลังบันทึกครั้งล่าสุด แล้วบันทึกวันนี้จะครบจนถึงตอนนี้',
  },
  features_push_1: {
    title: 'ได้เวลาบันทึกมื้ออาหาร 🍽️',
    description: 'ถ่ายรูปสิ่งที่คุณกำลังกิน - เสร็จในไม่กี่วินาที',
  },
  features_push_1_test_has_log: {
    title: 'เริ่มต้นได้ดี 👌',
    description: 'บันทึกมื้อแรกแล้ว — มื้อถัดไปบันทึกตอนนั่งลงกินได้เลย',
  },
  features_push_1_test_unfinished_log: {
    title: 'เกือบเสร็จแล้ว 💪',
    description: 'คุณเริ่มบันทึกมื้ออาหารไว้ เรามาทำให้เสร็จกัน',
  },
  features_push_1_test_not_started_log: {
    title: 'พร้อมเมื่อไหร่ก็เริ่มได้',
    description: 'แค่มื้อเดียวก็พอให้แผนของคุณเดินหน้า',
  },
  features_push_3_test_has_log: {
    title: 'รักษานิสัยนี้ไว้',
    description: 'เมื่อวานคุณบันทึกแล้ว วันนี้เริ่มแบบเดียวกันด้วยมื้อเช้า',
  },
  features_push_3_test_no_logs: {
    title: 'วันใหม่ เริ่มต้นใหม่ 🌱',
    description: 'บันทึกมื้อแรกของวัน — แค่รูปเดียวก็พอ',
  },
  features_push_2: {
    title: 'แผนน้ำหนักของคุณพร้อมแล้ว 🎯',
    description: 'แผนที่ทำมาเพื่อคุณรออยู่ - เข้ามาดูตอนนี้เลย',
  },
  features_push_3: {
    title: 'เก็บวันนี้ไว้ในบันทึก 📝',
    description: 'บันทึกสิ่งที่คุณกินมาจนถึงตอนนี้ รวมของว่างด้วย',
  },
  features_push_4: {
    title: 'สนใจการอดอาหารไหม? 🌙',
    description: 'เวลาส่วนใหญ่ผ่านไปตอนคุณหลับ - แตะเพื่อดูว่าเหมาะกับคุณไหม',
  },
  features_push_5: {
    title: 'จานของคุณ = ความคืบหน้า 🥗',
    description: 'ติดตามสิ่งที่อยู่บนจาน - แล้วคุณจะรู้ว่าอะไรได้ผล',
  },
  features_push_6: {
    title: 'กินอย่างฉลาด 💡',
    description: 'เคล็ดลับการกินเฉพาะของคุณพร้อมแล้ว - แตะเพื่ออ่าน',
  },
  features_push_7: {
    title: 'เห็นผลเร็วขึ้น 📈',
    description: 'ติดตามแคลอรี แล้วคุณจะรู้แต่เนิ่นๆ ว่าควรปรับอะไร',
  },
  features_push_8: {
    title: 'ขึ้นชั่งน้ำหนักกัน ⚖️',
    description: 'ชั่งทุกวัน แล้วน้ำหนักที่ขึ้นๆ ลงๆ จะกลายเป็นแนวโน้ม',
  },
  features_push_9: {
    title: 'รู้สึกเหนื่อยไหม? ⚡',
    description: 'อาจมาจากมื้ออาหารของคุณ — บันทึกแล้วหาคำตอบกัน',
  },
  features_push_10: {
    title: 'วันนี้ก้าวเดียวก็พอ 👣',
    description: 'ก้าวไปหาเป้าหมายของคุณ - แผนจะบอกว่าก้าวไหน',
  },
  weekly_weight_push: {
    monday: {
      title: 'สัปดาห์ใหม่ เช็กน้ำหนักใหม่ ⚖️',
      description: 'บันทึกน้ำหนักวันนี้และติดตามความคืบหน้าของคุณ',
    },
    friday: {
      title: 'ดูความคืบหน้าของสัปดาห์ 📊',
      description: 'ชั่งน้ำหนักตอนนี้เพื่อเทียบกับวันจันทร์',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'บันทึกมื้ออาหารด้วยรูปเดียว',
    description: 'ถ่ายจานของคุณ — แล้ว Dovu จะนับแคลอรีให้',
  },
  easyTracking_push_1_unfinished: {
    title: 'ใกล้เสร็จแล้ว 👍',
    description: 'แค่ถ่ายรูป — ส่วน Dovu จะนับให้เอง',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'พร้อมสำหรับวันนี้ไหม?',
    description: 'ถ่ายมื้อเช้าแล้วดูแผน {{caloriesTotal}} kcal ของคุณ',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'เริ่มด้วยรูปถ่าย 📷',
    description: 'ถ่ายมื้อเช้าของคุณ — แล้ว Dovu จะนับแคลอรีให้',
  },
  easyTracking_push_3_has_log_today: {
    title: 'วันนี้เหลือ {{caloriesLeft}} kcal',
    description: 'เพิ่มมื้อกลางวัน — แค่รูปเดียวก็พอ',
  },
  easyTracking_push_3_no_log_today: {
    title: 'แผนของคุณวันนี้: {{caloriesTotal}} kcal',
    description: 'เริ่มจากรูปมื้อกลางวันของคุณก็ดีนะ',
  },
  easyTracking_push_4_active: {
    title: 'ทำต่อไปเลย',
    description: 'ถ่ายมื้อเช้าแล้วดู {{caloriesTotal}} kcal ของวันนี้',
  },
  easyTracking_push_4_lapsed: {
    title: 'ทำต่อจากที่ค้างไว้',
    description: 'ถ่ายมื้ออาหารเพื่อดู {{caloriesTotal}} kcal ของวันนี้',
  },
  easyTracking_push_4_never_logged: {
    title: 'รูปเดียวก็พอ 📷',
    description: 'ไม่ต้องพิมพ์ ไม่ต้องค้นหา — Dovu นับแคลอรีให้',
  },
  easyTracking_push_5_active: {
    title: 'มื้อเช้ากับรูปเดียว',
    description: 'ตอนนี้บันทึกแค่ไม่กี่วินาที — ถ่ายแล้วดู {{caloriesTotal}} kcal ของคุณ',
  },
  weightLoss_push_1_not_logged: {
    title: 'แผนของคุณเริ่มที่มื้ออาหาร',
    description: 'บันทึกสักมื้อเพื่อเริ่มเดินหน้าสู่ {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'ก้าวแรกของคุณสำเร็จไปครึ่งทาง',
    description: 'บันทึกมื้ออาหารให้เสร็จเพื่อให้แผนเดินหน้า',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'ใกล้ขึ้นอีกวัน',
    description: 'บันทึกมื้ออาหารวันนี้เพื่อเดินหน้าสู่ {{goalWeight}} ต่อไป',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'วันนี้เป็นวันที่ดีในการเริ่ม',
    description: 'เริ่มบันทึกวันนี้เพื่อไปให้ถึง {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'คุณมาถูกทางแล้ว',
    description: 'บันทึกมื้อกลางวันเพื่อเดินหน้าสู่ {{goalWeight}} ต่อไป',
  },
  weightLoss_push_3_no_log_today: {
    title: 'ไปต่อสู่ {{goalWeight}}',
    description: 'บันทึกมื้อกลางวันแล้วดูว่าวันนี้ของคุณเป็นอย่างไร',
  },
  weightLoss_push_4_active: {
    title: 'ความพยายามของคุณสะสมไปเรื่อยๆ',
    description: 'บันทึกวันนี้เพื่อไปต่อสู่ {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'พลาดไปวันเดียวไม่เป็นไร',
    description: 'บันทึกสักมื้อเพื่อกลับมาสู่เส้นทาง {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'แค่มื้อเดียวก็เริ่มได้',
    description: 'บันทึกแล้วเริ่มก้าวแรกสู่ {{goalWeight}} กันเลย',
  },
  weightLoss_push_5_active: {
    title: 'นิสัยของคุณเริ่มเป็นรูปเป็นร่าง',
    description: 'บันทึกต่อไปเพื่อให้ถึง {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'อีกแค่มื้อเดียวจะเห็นข้อมูลแรก',
    description: 'บันทึกเลย แล้ว Dovu จะเริ่มเรียนรู้การกินของคุณ',
  },
  insights_push_1_unfinished: {
    title: 'ข้อมูลแรกของคุณใกล้มาแล้ว',
    description: 'บันทึกให้เสร็จ แล้ว Dovu จะเริ่มหารูปแบบได้',
  },
  insights_push_2_logged_yesterday: {
    title: 'เริ่มเห็นรูปแบบแล้ว',
    description: 'บันทึกมื้ออาหารวันนี้เพื่อเห็นชัดขึ้น',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'ข้อมูลเชิงลึกของคุณรออยู่',
    description: 'บันทึกมื้อเช้า แล้ว Dovu จะเริ่มทำงาน',
  },
  insights_push_3_has_log_today: {
    title: 'วันนี้เหลือ {{caloriesLeft}} kcal',
    description: 'บันทึกมื้อกลางวันเพื่อให้เห็นภาพครบ',
  },
  insights_push_3_no_log_today: {
    title: 'วันนี้ยังเป็นหน้าว่าง',
    description: 'บันทึกมื้อกลางวัน แล้ว Dovu จะได้เรียนรู้',
  },
  insights_push_4_active: {
    title: 'มีข้อมูล 2 วันแล้ว',
    description: 'บันทึกวันนี้ แล้วรูปแบบจะชัดขึ้น',
  },
  insights_push_4_lapsed: {
    title: 'ข้อมูลเชิงลึกของคุณหยุดอยู่',
    description: 'บันทึกสักมื้อเพื่อไปต่อ',
  },
  insights_push_4_never_logged: {
    title: 'อยากรู้ไหมว่าจริงๆ คุณกินอย่างไร?',
    description: 'บันทึกสักมื้อ แล้ว Dovu จะเริ่มบอกคุณ',
  },
  insights_push_5_active: {
    title: 'รูปแบบ 3 วันของคุณพร้อมแล้ว',
    description: 'มาดูว่า Dovu พบอะไรในมื้ออาหารของคุณ',
  },
};
