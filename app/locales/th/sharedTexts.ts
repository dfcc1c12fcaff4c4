import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'เพิ่ม',
  skip: 'ข้าม',
  later: 'ไว้ทีหลัง',
  height: 'ส่วนสูง',
  nutrition: 'โภชนาการ',
  yearsOld: '{{value}} ปี',
  goalEqual: 'เป้าหมาย = {{value}}',
  burnedKcal: 'เผาผลาญแล้ว: {{kcal}} kcal',
  cheatMealGoal: 'วันนี้มีมื้อพิเศษ! เป้าหมายจึงสูงขึ้น',
  lowHealthScore: 'คะแนนสุขภาพต่ำ',
  mediumHealthScore: 'คะแนนสุขภาพปานกลาง',
  highHealthScore: 'คะแนนสุขภาพสูง',
  whatsNew: 'มีอะไรใหม่',
  updateDetails: 'อัปเดตรายละเอียด',
  updateDetailsDescription: 'อยากให้ผลลัพธ์แม่นขึ้นไหม? แตะ “อัปเดตรายละเอียด” แล้วบอกเราได้เลย',
  viewMoreDetails: 'ดูรายละเอียดเพิ่มเติม',
  locked: 'ล็อกอยู่',
  catReview: 'รีวิวให้หน่อยได้ไหม เมี้ยวๆ...',
  tryNewLook: 'ลองลุคใหม่!',
  customizeYourTracking: 'ปรับแต่งการติดตามของคุณ',
  customizeYourTrackingFirstDescription:
    'เป็ดมีเพื่อนใหม่แล้ว! มาทักทายบีเวอร์ คาปิบารา แพนด้า แมว และเอเลี่ยนกัน',
  customizeYourTrackingDescriptionSecond2: 'แตะปุ่ม “อุ้งเท้า” แล้วเลือกลุคที่คุณชอบ — ไปกันเลย!',
  settings: {
    fastingReminders: 'การเตือนการอดอาหาร',
    macrosView: {
      title: 'มุมมองมาโคร',
      description: 'แตะมาสคอตเพื่อดูสัดส่วนมาโครของคุณ',
    },
  },
  deleteAccount: {
    description: 'รูปและบัญชีของคุณจะถูกลบด้วย',
  },
  onboarding: {
    goalAndFocus: 'เป้าหมายและจุดเน้น',
    bodyData: 'ข้อมูลร่างกาย',
    lifestyle: 'ไลฟ์สไตล์',
    eatingHabits: 'นิสัยการกิน',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'ทำคนเดียว',
        withDovuDesc: 'กับ Dovu',
      },
      habit: {
        gotIt: 'เข้าใจแล้ว!',
      },
      clock: {
        gotIt: 'เข้าใจแล้ว!',
      },
      weekdays: {
        weekendCalorieGoals: 'เป้าหมายแคลอรีวันหยุด',
      },
      camera: {
        note: 'ให้ทั้งจานอยู่ในกรอบ',
      },
      logFirstMeal: {
        title: 'เริ่มก้าวสู่เป้าหมาย!\n<green>บันทึกมื้อแรกของคุณ!</green>',
        description: 'ถ่ายรูปสิ่งที่คุณจะกินต่อจากนี้ แล้ว Dovu จะนับให้',
        addFirstMeal: 'เพิ่มมื้อแรก',
      },
      magicPhotoWaiting: {
        title: 'รอสักครู่',
        settingThingsInMotion: 'กำลังเริ่มต้น',
        adjustingThePlan: 'กำลังปรับแผน',
        gettingDovuReadyForYou: 'กำลังเตรียม Dovu ให้คุณ',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'ลองดู',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'กำลังปรับโปรแกรมให้คุณ',
      customizingHealthPlan: 'ปรับแผนสุขภาพ',
      applyingBmrFormula: 'ใช้สูตร BMR',
      estimatingYourMetabolicAge: 'ประเมินอายุการเผาผลาญของคุณ',
      finalizingResults: 'สรุปผลลัพธ์',
    },
  },
  errorBanner: {
    title: 'อ๊ะ! สแกนไม่สำเร็จ',
    description: 'รูปอาจเบลอหรือมืด สัญญาณอาจอ่อน หรือไม่มีอาหารในรูป',
    altDescription: 'บาร์โค้ดอาจอ่านยาก สัญญาณอาจอ่อน หรือเรายังไม่รู้จักสินค้านี้',
    retry: 'ลองใหม่',
    close: 'ปิด',
    support: 'ติดต่อฝ่ายช่วยเหลือ',
  },
  screenError: {
    title: 'แสดงหน้านี้ไม่ได้',
    description: 'สิ่งที่คุณบันทึกไว้ยังอยู่ครบ เปิดหน้านี้อีกครั้งหรือไปใช้หน้าอื่นต่อ',
    reopen: 'เปิดอีกครั้ง',
  },
  productCancelAlert: {
    title: 'ออกโดยไม่บันทึกไหม?',
    description: 'อาหารนี้ยังไม่ได้เพิ่มในวันของคุณ',
    discard: 'ทิ้ง',
    keep: 'อยู่ต่อ',
  },
  productConfirmAlert: {
    title: 'กินไปแล้วก็คือกินไปแล้ว!',
    description: 'เพิ่มอาหารนี้ในบันทึกของวันนี้ไหม?',
    yes: 'ใช่ บันทึกเลย',
    no: 'ยังไม่ใช่ตอนนี้',
    dontShowAgain: 'ไม่ต้องแสดงอีก',
  },
  activeCaloriesModal: {
    trackActivity: 'ติดตามกิจกรรม',
    title: 'แคลอรีจากกิจกรรม',
    includeTheBurned: 'ติดตามกิจกรรมเพื่อดูว่าคุณเผาผลาญไปเท่าไหร่ เพิ่มในลิมิตรายวันได้หากคุณอยาก “เติมพลัง”',
    thisAmountWill: 'จำนวนนี้จะเพิ่มในลิมิตแคลอรีรายวันของคุณ',
    toRefuelToday: 'วันนี้คุณเผาผลาญไป {{kcal}} kcal เราเพิ่มในลิมิตแคลอรีรายวันแล้วเพื่อให้คุณเติมพลัง',
    addThemToYour: 'วันนี้คุณเผาผลาญไป {{kcal}} kcal เพิ่มในเป้าหมายรายวันเพื่อเติมพลัง',
    addBurnedCalories: 'เพิ่มแคลอรีที่เผาผลาญ',
    base: 'พื้นฐาน',
    totalGoal: 'เป้าหมายรวม',
    burned: 'เผาผลาญแล้ว',
    awesome: 'สุดยอด',
  },
  cameraTutorial: {
    title: 'ถ่ายรูปให้ชัด',
    description: 'ถือโทรศัพท์เหนือจาน หาแสงดีๆ และให้อาหารทั้งหมดอยู่ในกรอบ',
  },
  describeFood: 'อธิบายอาหาร',
  describeFoodDescription: 'ใส่รายละเอียด เช่น ปริมาณ ขนาด หรือส่วนผสม',
  scan: 'สแกน',
  dailyLog: {
    logged: 'บันทึกแล้ว: {{count}}',
    loggedFoods: 'อาหารที่บันทึกแล้ว',
    trackAgain: 'บันทึกอีกครั้ง',
    hurryUp: 'บันทึกของอร่อยสักอย่างสิ!',
    timepicker: {
      title: 'เลือกเวลาของมื้อนี้',
      description: 'เพื่อให้อยู่ถูกที่ในวันของคุณ',
    },
  },
  fixScreen: {
    buttonText: 'อัปเดต',
  },
  nutritionGoalsModal: {
    currentKcal: 'ปัจจุบัน: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'สถิติ',
    profile: 'โปรไฟล์',
  },
  statistics: {
    yourStatsWillShow: 'สถิติของคุณจะแสดงที่นี่',
    trackYourFirstFood: 'บันทึกอาหารมื้อแรกเพื่อดูความคืบหน้าของคุณ',
  },
  wellness: {
    sync: {
      button: 'อนุญาตและเชื่อมต่อ',
    },
  },
  streak: {
    notifications: {
      title: 'วันที่ {{dayNumber}} ของความท้าทาย!',
      body: 'บันทึกมื้ออาหารวันนี้ — สตรีคของคุณรออยู่',
    },
  },
  newYearChallenge: {
    day7Badge: 'ตราสตรีค 7 วัน',
  },
  mealEdit: {
    continue: 'ดำเนินการต่อ',
    done: 'เสร็จสิ้น',
  },
  mealPlan: {
    activeTitle: 'แผนมื้ออาหารของคุณ',
    logMeal: 'บันทึก {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'ตัวอย่างรูปที่ไม่ดี',
  },
};
