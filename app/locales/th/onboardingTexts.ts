export const onboardingTexts = {
  onboarding: {
    next: 'ถัดไป',
    skip: 'ข้าม',
    pagesUpdated: {
      intro: {
        title: 'Dovu ตัวติดตามโภชนาการ',
        description: 'ถ่ายรูปมื้ออาหารเพื่อบันทึกพร้อมวิเคราะห์แคลอรีและมาโครได้ทันที',
        subDescription: 'ไม่ต้องกรอกเอง!',
        thatGood: 'ดีเลย!',
        alreadyHaveAccount: 'มีบัญชีอยู่แล้วใช่ไหม?',
        signIn: 'เข้าสู่ระบบ',
      },
      gender: {
        title: 'เลือกเพศของคุณ',
        description: 'เราใช้ข้อมูลนี้ประเมินแคลอรีที่คุณต้องการให้แม่นยำขึ้น',
        male: 'ชาย',
        female: 'หญิง',
        preferNotToAnswer: 'ไม่ขอตอบ',
      },
      activityLevel: {
        title: 'วันปกติของคุณเคลื่อนไหวมากแค่ไหน?',
        description: 'ช่วยให้เราประเมินว่าร่างกายคุณเผาผลาญวันละกี่แคลอรี',
        sedentary: {
          title: 'นั่งเป็นส่วนใหญ่',
          description: 'ทำงานที่โต๊ะ เคลื่อนไหวน้อย',
        },
        lowActive: {
          title: 'เคลื่อนไหวเล็กน้อย',
          description: 'เดินบ้าง ทำธุระ ทำงานบ้าน',
        },
        active: {
          title: 'กระฉับกระเฉง',
          description: 'ยืนหรือเดินเกือบทั้งวัน',
        },
        veryActive: {
          title: 'เคลื่อนไหวมาก',
          description: 'ทำงานใช้แรงหรือฝึกหนักทุกวัน',
        },
      },
      before: {
        title: 'คุณเคยติดตามแคลอรีไหม?',
        tried: 'เคยลองมาก่อน',
        never: 'ไม่เคย',
        stillDoing: 'ตอนนี้ทำอยู่',
      },
      goal: {
        title: 'เป้าหมายหลักของคุณคืออะไร?',
        loseWeight: 'ลดน้ำหนัก',
        maintainCurrentWeight: 'รักษาน้ำหนัก',
        gainWeight: 'เพิ่มน้ำหนัก',
      },
      motivation: {
        title: 'คุณอยากปรับปรุงเรื่องอะไร?',
        lookBetter: 'ดูดีขึ้น',
        feelMoreConfident: 'มั่นใจมากขึ้น',
        improveOverallHealth: 'สุขภาพโดยรวมดีขึ้น',
        haveMoreEnergy: 'มีพลังมากขึ้น',
        reduceStress: 'ลดความเครียด',
        supportMyImmuneHealth: 'ดูแลภูมิคุ้มกัน',
        improveFocusAndClarity: 'มีสมาธิและสมองปลอดโปร่ง',
        detoxAndReset: 'ดีท็อกซ์และเริ่มใหม่',
        prepareForSpecialEvent: 'เตรียมตัวสำหรับโอกาสพิเศษ',
      },
      weAreHere: {
        title: 'เราอยู่ตรงนี้เพื่อคุณ!',
        soundsGreat: 'เยี่ยมเลย',
        description: 'บางวันง่าย บางวันก็ไม่ เราจะอยู่กับคุณทั้งสองแบบจนถึงเป้าหมาย',
      },
      longTerm: {
        title: 'Dovu ให้ผลลัพธ์\nในระยะยาว',
        subDescription: 'ผู้ใช้ Dovu 80% ยังรักษาความคืบหน้าได้แม้ผ่านไป 6 เดือน',
      },
      birthday: {
        title: 'คุณเกิดปี ค.ศ. อะไร?',
        description: 'อายุของคุณช่วยให้เราปรับแผนการอดอาหารให้เหมาะกับคุณ',
      },
      units: {
        title: 'คุณใช้หน่วยแบบไหน?',
        description: 'ระบบที่คุณเลือกจะใช้กับค่าที่วัดทั้งหมดในแอป',
        metric: 'เมตริก (ม. กก. มล.)',
        imperial: 'อิมพีเรียล (ฟุต ปอนด์ ฟล.ออนซ์)',
      },
      height: {
        title: 'คุณสูงเท่าไหร่?',
        description: 'ประมาณก็ได้',
      },
      weight: {
        title: 'คุณหนักเท่าไหร่?',
        description: 'ประมาณก็ได้',
      },
      targetWeight: {
        title: 'กรอกน้ำหนักเป้าหมายของคุณ',
        description: 'ช่วยให้ติดตามความคืบหน้าได้ง่ายขึ้น',
      },
      greatGoal: {
        titles: {
          loseWeight: 'การลด <highlight>{{value}}</highlight> เป็นเป้าหมายที่ทำได้จริง — และง่ายกว่าที่คิด',
          gainWeight: 'การเพิ่ม <highlight>{{value}}</highlight> เป็นเป้าหมายที่ทำได้จริง — และง่ายกว่าที่คิด',
          maintainCurrentWeight: 'การรักษาน้ำหนัก <highlight>{{value}}</highlight> ง่ายกว่าที่คิด',
        },
        description: 'ผู้ใช้ 92% บอกว่าเห็นความคืบหน้าชัดเจนกับ Dovu และผลลัพธ์อยู่ได้นาน',
        imReadyToStart: 'ฉันพร้อมเริ่มแล้ว',
      },
      workouts: {
        title: 'คุณออกกำลังกายบ่อยแค่ไหน?',
        description: 'ช่วยให้เราคำนวณแคลอรีที่คุณต้องการต่อวันได้แม่นยำขึ้น',
        regularly: {
          title: 'เป็นประจำ',
          description: 'สัปดาห์ละ 3–5 ครั้งหรือมากกว่า',
        },
        sometimes: {
          title: 'บางครั้ง',
          description: 'สัปดาห์ละ 1–2 ครั้ง',
        },
        rarelyOrNever: {
          title: 'แทบไม่หรือไม่เลย',
          description: 'น้อยกว่าสัปดาห์ละครั้ง',
        },
      },
      speed: {
        titles: {
          default: 'คุณอยากถึงเป้าหมายเร็วแค่ไหน?',
          maintainCurrentWeight: 'น้ำหนักขึ้นลงได้ตามธรรมชาติ',
        },
        sliderTitles: {
          loseWeight: 'ความเร็วในการลดน้ำหนักต่อสัปดาห์',
          gainWeight: 'ความเร็วในการเพิ่มน้ำหนักต่อสัปดาห์',
        },
        slow: 'ช้า',
        recommended: 'แนะนำ',
        optimal: 'เหมาะที่สุด',
        fast: 'เร็ว',
        dangerous: 'อันตราย',
        notes: {
          loseWeight: 'การลดสัปดาห์ละ {{value}} เป็นอัตราที่ปลอดภัยและทำได้ต่อเนื่องสำหรับคนส่วนใหญ่',
          gainWeight: 'การเพิ่มน้ำหนักเร็ว ({{value}} ต่อสัปดาห์) อาจเห็นผลไวขึ้น แต่ไขมันในร่างกายอาจเพิ่มขึ้นด้วย',
          maintainCurrentWeight:
            'น้ำหนักอาจต่างกัน {{value}} ในช่วงสัปดาห์ สำหรับคนสุขภาพดีถือเป็นเรื่องปกติและไม่ได้แปลว่าไขมันเพิ่มหรือลด',
        },
      },
      addCalories: {
        title: 'ให้เราปรับแคลอรีเมื่อคุณออกกำลังกายไหม?',
        description: 'ช่วยไม่ให้กินน้อยเกินไปในวันที่เคลื่อนไหวมาก',
      },
      looseTwice: {
        titles: {
          loseWeight: 'คนที่มีผู้แนะนำลดน้ำหนักได้มากกว่าทำคนเดียว',
          gainWeight: 'คนที่มีผู้แนะนำเพิ่มน้ำหนักได้มากกว่าทำคนเดียว',
          maintainCurrentWeight: 'คนที่มีผู้แนะนำรักษาน้ำหนักได้ง่ายกว่าทำคนเดียว 2 เท่า',
        },
        description: 'สมาชิกของเราบอกว่าแอปช่วยให้ถึงเป้าหมายการลดน้ำหนักที่อยู่ได้นาน',
        note: 'Dovu ช่วยให้คุณทำตามแผนได้อย่างต่อเนื่อง',
        goingSoloDesc: 'ทำคนเดียว',
        withDovuDesc: 'กับ Dovu',
      },
      trackNutrition: {
        title: 'คุณอยากทำต่อเนื่องแค่ไหน?',
        description: 'แม้สตรีคสั้นๆ ก็สร้างนิสัยที่แข็งแรงได้',
        days50: {
          title: '50 วันติดกัน',
          description: 'สุดยอด',
        },
        days30: {
          title: '30 วันติดกัน',
          description: 'เหลือเชื่อ',
        },
        days14: {
          title: '14 วันติดกัน',
          descriptionUpd: 'เยี่ยม',
        },
        days7: {
          title: '7 วันติดกัน',
          description: 'ดี',
        },
      },
      habit: {
        title: 'ความสม่ำเสมอสร้างนิสัย',
        description: 'เลือกเวลาบันทึกแล้วทำทุกวัน ไม่นานก็จะเป็นเรื่องปกติเหมือนการแปรงฟัน',
        gotIt: 'เข้าใจแล้ว!',
      },
      trackMeals: {
        title: 'คุณวางแผนจะบันทึกมื้ออาหารอย่างไร?',
        everyMeal: {
          title: 'ทุกมื้อ',
          description: 'รวมของว่างและเครื่องดื่ม',
        },
        onlyMainMeals: {
          title: 'เฉพาะมื้อหลัก',
          description: 'มื้อเช้า มื้อกลางวัน และมื้อเย็น',
        },
        whenIRemember: {
          title: 'เมื่อนึกได้',
          description: 'มีการเตือนสักหน่อยจะช่วยได้',
        },
        occasionally: {
          title: 'นานๆ ครั้ง',
          description: 'แค่เช็กดูบ้างเป็นครั้งคราว',
        },
      },
      ultimateChoice: {
        title: 'บันทึกอาหารกว่า <highlight>200 ล้าน</highlight> รายการขับเคลื่อน AI ของ Dovu',
        description: 'บันทึกจากผู้ใช้จริงช่วยให้ Dovu ประเมินแคลอรีได้แม่นยำ 92%',
      },
      badEatingHabits: {
        title: 'คุณอยากปรับนิสัยไหน?',
        iLoveChocolateAndCandy: 'ฉันชอบช็อกโกแลตและลูกอม',
        sodaIsMyBestFriend: 'น้ำอัดลมคือเพื่อนซี้ของฉัน',
        iConsumeALotOfSaltyFood: 'ฉันกินเค็มมาก',
        imAMidnightSnacker: 'ฉันชอบกินมื้อดึก',
        junkFoodIsMyGuiltyPleasure: 'ฉันอดใจกับอาหารขยะไม่ไหว',
        iEatWheneverIFeelBad: 'ฉันกินทุกครั้งที่รู้สึกแย่',
        iTendToOvereat: 'ฉันมักกินมากเกินไป',
        iWantsSayNoToADrink: 'ฉันปฏิเสธแอลกอฮอล์ไม่เป็น',
        noneOfTheAbove: 'ไม่มีข้อใดตรง',
      },
      dietType: {
        title: 'คุณกินอาหารแบบไหน?',
        description: 'ใช้เพื่อปรับแผนเฉพาะของคุณ',
        balanced: {
          title: 'สมดุล',
          description: 'กินทุกอย่างอย่างละนิด ไม่มีข้อห้าม',
        },
        lowCarb: {
          title: 'คาร์บต่ำ',
          description: 'ลดขนมปัง พาสต้า และน้ำตาล',
        },
        keto: {
          title: 'คีโต',
          description: 'แทบไม่มีคาร์บ ไขมันเยอะ',
        },
        highProtein: {
          title: 'โปรตีนสูง',
          description: 'เพิ่มเนื้อสัตว์ ปลา ไข่ และถั่ว',
        },
        lowFat: {
          title: 'ไขมันต่ำ',
          description: 'อาหารไขมันน้อย ใช้น้ำมันและเนยนิดเดียว',
        },
        vegetarian: {
          title: 'มังสวิรัติ',
          description: 'ไม่กินเนื้อสัตว์หรือปลา',
        },
        balancedDescription: 'ทำได้ง่ายทั้งที่บ้านและเมื่อกินนอกบ้าน',
        lowCarbDescription: 'พลังงานคงที่ ลดของหวานและแป้ง',
        ketoDescription: 'แผนเข้มงวดสำหรับคนที่ไม่คิดถึงขนมปัง',
        highProteinDescription: 'อิ่มนานขึ้นและดีต่อกล้ามเนื้อ',
        lowFatDescription: 'มื้อเบาขึ้นแต่ได้ปริมาณมากขึ้น',
      },
      dietaryRestriction: {
        title: 'มีข้อจำกัดด้านอาหารที่เราควรรู้ไหม?',
        lactoseFree: 'ไม่มีแลคโตส',
        sugarFree: 'ไม่มีน้ำตาล',
        glutenFree: 'ไม่มีกลูเตน',
        nutFree: 'ไม่มีถั่วลิสงและถั่วเปลือกแข็ง',
        none: 'ไม่มี',
      },
      clock: {
        title: 'กินอย่างไรสำคัญพอๆ กับกินเมื่อไหร่',
        description: 'เวลาอาหารที่สม่ำเสมอช่วยให้คุณนั่งโต๊ะด้วยความหิวพอดี ไม่ใช่หิวจัด',
        gotIt: 'เข้าใจแล้ว!',
      },
      countMeals: {
        title: 'คุณกินวันละกี่มื้อ?',
      },
      fasting: {
        title: 'คุณเคยลองอดอาหารแบบเป็นช่วงไหม?',
        yeahIMDoingItNow: 'ใช่ ตอนนี้ทำอยู่',
        yeahTriedItButNotAnymore: 'เคยลอง แต่เลิกแล้ว',
        noButSoundsCool: 'ไม่เคย แต่น่าสนใจ',
        nopeNoIdeaWhatThatIs: 'ไม่เคย ไม่รู้ว่าคืออะไร',
        nopeAndIMNotInterested: 'ไม่เคย และไม่สนใจ',
      },
      mealRouting: {
        title: 'ปกติคุณกินมื้อแรกและมื้อสุดท้ายของวันเมื่อไหร่?',
        firstMeal: 'มื้อแรก',
        lastMeal: 'มื้อสุดท้าย',
      },
      where: {
        title: 'คุณกินนอกบ้านไหม?',
        onlyAtHome: 'กินที่บ้านเท่านั้น',
        sometimes: 'บางครั้ง',
        often: 'บ่อย',
      },
      notification: {
        title: 'ถึงเป้าหมายได้เร็วและง่ายขึ้น 🚀',
        allowNotifications: 'อนุญาตการแจ้งเตือน',
        description: 'แค่สะกิดสั้นๆ ตอนมื้ออาหารก็ช่วยให้คุณบันทึกได้ต่อเนื่อง เปิดการเตือนแล้วเราจะส่งให้',
      },
      magic: {
        title: 'กำลังปรับโปรแกรมให้คุณ',
        customizingHealthPlan: 'ปรับแผนสุขภาพ',
        applyingBmrFormula: 'ใช้สูตร BMR',
        estimatingYourMetabolicAge: 'ประเมินอายุการเผาผลาญของคุณ',
        finalizingResults: 'สรุปผลลัพธ์',
      },
      personalPlan: {
        title: 'ยินดีด้วย!',
        description: 'แผนสุขภาพเฉพาะของคุณพร้อมแล้ว!',
        youCanReach: 'คุณไปถึงได้',
        reachDate: '{{value}} ภายใน {{date}}!',
        kcalDay: 'kcal / วัน',
        carbsPercent: 'คาร์บ ({{value}}%)',
        proteinPercent: 'โปรตีน ({{value}}%)',
        fatPercent: 'ไขมัน ({{value}}%)',
        youCanEditThisAnytime: 'คุณแก้ไขได้ทุกเมื่อ',
        howToReachYourGoals: 'วิธีไปให้ถึงเป้าหมาย',
        howToKeepYourWeight: 'How to keep your weight',
        youSeePositiveEffects: 'คุณจะเห็นผลดีต่อสุขภาพในไม่ช้า',
        letsGetStarted: 'เริ่มกันเลย!',
        trackYourFood: 'บันทึกอาหาร — ทำให้เป็นนิสัย',
        followYourDailyCalorieRecommendation: 'ทำตามแคลอรีที่แนะนำต่อวัน',
        balanceYourCarbs: 'รักษาสมดุลคาร์บ โปรตีน และไขมัน',
        reducedRiskOfDiabetes: 'กินดีและเคลื่อนไหวมากขึ้นช่วยลดความเสี่ยงเบาหวานชนิดที่ 2 ได้',
      },
      cheatMeal: {
        title: 'อยากกินมากขึ้นอีกนิดในวันหยุดไหม?',
        description:
          'บางครั้งมื้อพิเศษในวันหยุดก็ช่วยให้คุณทำตามเป้าหมายได้ง่ายขึ้น แค่เสนอไอเดียนะ <bold>— แผนของคุณ กติกาของคุณ!</bold>',
        saturdaysSundays: 'ใช่ วันเสาร์และอาทิตย์',
        fridaysSaturdaysSundays: 'ใช่ วันศุกร์ เสาร์ และอาทิตย์',
        fridaysSaturdays: 'ใช่ วันศุกร์และเสาร์',
        noIdRatherNot: 'ไม่ดีกว่า',
        notSureMaybe: 'ไม่แน่ใจ อาจจะ',
      },
      weekdays: {
        title: 'ไม่ต้องห่วง เราจะช่วยให้คุณไม่หลุดแผน!',
        description:
          'ในวันหยุด เป้าหมายแคลอรีจะสูงขึ้นหากแผนของคุณเอื้อ สนุกกับเวลาว่างได้เลย! แต่การลดน้ำหนักจะใช้เวลานานขึ้น',
        keepingDescription:
          'If your plan allows it, your calorie goals will be higher on weekends and a little lower on the other days. Enjoy your time off!',
        gainingDescription:
          'On weekends, your calorie goals will be higher, so enjoy your time off!',
        cool: 'เยี่ยม',
        weekendCalorieGoals: 'เป้าหมายแคลอรีวันหยุด',
      },
      review: {
        title: 'ส่งกำลังใจให้เราหน่อย',
        appRatingBadge: {
          title: 'คะแนนรวมในสโตร์',
          description: 'รีวิวแอป 100,000+',
        },
        subtitle: 'Dovu สร้างมาเพื่อคนแบบคุณ',
        description: 'ผู้ใช้กว่า 3,000,000 คนไว้วางใจ',
        textOne:
          'เมื่อก่อนจดบันทึกอาหารได้ 3 วันก็เลิก ตอนนี้แค่ถ่ายรูป 📸 มื้อกลางวันก็ถูกบันทึก! ไม่ต้องชั่ง ไม่ต้องค้นหา ติดใจมาก!',
        textTwo: 'ถ่ายรูปแล้ว Dovu รู้จักแม้แต่แกงของคุณยาย! แก้ส่วนผสมบ้างเป็นครั้งคราวแค่นั้นเอง ตอนนี้ใช้กันทั้งบ้าน',
        textThree: 'ถ่ายจานก่อนกินคำแรก แค่นั้นเลย! ใช้เวลาไม่กี่วินาที ในที่สุดก็รู้ว่าตัวเองกินอะไร',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'สัปดาห์ที่แล้วคุณกินอาหารที่มีใยอาหารสูงบ่อยแค่ไหน?',
        everyDay: 'ทุกวัน',
        aFewTimes: '2–3 ครั้ง',
        rarely: 'นานๆ ครั้ง',
        hardToRemember: 'จำไม่ค่อยได้',
      },
      energyDipsFrequency: {
        title: 'คุณรู้สึกหมดแรงบ่อยไหม?',
        daily: 'ทุกวัน',
        fewTimesWeek: 'สัปดาห์ละ 2–3 ครั้ง',
        rarely: 'นานๆ ครั้ง',
        notSure: 'ไม่แน่ใจ',
      },
      wakeRested: {
        title: 'คุณตื่นมาแล้วรู้สึกสดชื่นไหม?',
        almostAlways: 'เกือบทุกครั้ง',
        often: 'บ่อย',
        sometimes: 'บางครั้ง',
        rarely: 'นานๆ ครั้ง',
        never: 'ไม่เคย',
      },
      dietAffectsSleep: {
        title: 'อาหารที่กินส่งผลต่อการนอนของคุณไหม?',
        yes: 'ใช่',
        sometimes: 'บางครั้ง',
        no: 'ไม่',
        dontKnow: 'ไม่รู้',
      },
      goalApproach: {
        title: 'คุณอยากไปถึงเป้าหมายแบบไหน?',
        onMyOwn: 'ด้วยตัวเอง',
        withPartner: 'กับคู่หู',
        inGroup: 'เป็นกลุ่ม',
        notSureYet: 'ยังไม่แน่ใจ',
      },
      healthData: {
        button: 'เปิดการซิงค์',
        later: 'ไว้ทีหลัง',
        descriptionAndroid:
          'เชื่อมต่อ Health Connect เพื่อติดตามกิจกรรม จำนวนก้าว และแคลอรีที่เผาผลาญโดยอัตโนมัติ คุณจะได้ข้อมูลที่แม่นยำ คุมอาหารได้ดีขึ้น และถึงเป้าหมายเร็วขึ้น',
      },
      healthConditions: {
        title: 'คุณมีภาวะใดต่อไปนี้ไหม?',
        description: 'หากมี ให้แพทย์ดูแผนของคุณก่อนเริ่ม',
        depression: 'ซึมเศร้า / วิตกกังวล',
        highBloodPressure: 'ความดันโลหิตสูง',
        highCholesterol: 'คอเลสเตอรอลสูง',
        heartDesease: 'โรคหัวใจ',
        other: 'อื่นๆ',
        noneOfTheAbove: 'ไม่มีข้อใดตรง',
      },
      diabetes: {
        title: 'คุณเคยได้รับการวินิจฉัยว่าเป็นเบาหวานไหม?',
        type1: 'ชนิดที่ 1',
        type2: 'ชนิดที่ 2',
        preDiabetes: 'ภาวะก่อนเบาหวาน',
        no: 'ไม่เคย',
      },
      weightLossMedication: {
        title: 'คุณใช้ยาลดน้ำหนักอยู่ไหม?',
        description: 'เช่น Ozempic, Wegovy หรือยาที่คล้ายกัน',
        yes: 'ใช่',
        no: 'ไม่',
        consideringIt: 'กำลังพิจารณา',
      },
      eatingDisorder: {
        title: 'ขณะนี้คุณได้รับการวินิจฉัยว่ามีความผิดปกติด้านการกินไหม?',
        description: 'รวมถึงบูลิเมีย อะนอเร็กเซีย หรือภาวะที่คล้ายกัน',
        yes: 'ใช่',
        no: 'ไม่',
      },
      empathy: {
        title: 'ขอบคุณที่บอกเรา',
        description:
          'แผนนี้สร้างจากร่างกายและเป้าหมายของคุณ ให้แพทย์ของคุณดูด้วยนะ Dovu จะช่วยให้คุณสร้างนิสัยที่ดีต่อสุขภาพทีละมื้อ',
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
    mini: {
      intro: {
        title: 'เข้าร่วมแล้ว!\nมาทำแผนของคุณให้เสร็จกัน',
        description: 'เราต้องการข้อมูลอีกเล็กน้อยเพื่อตั้งค่าโปรไฟล์ของคุณ',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'กล้องของคุณคือ\nตัวติดตามโภชนาการแล้ว',
        },
        longTerm: {
          title: 'ลืมการนับเองไปได้เลย\nแค่ถ่ายมื้ออาหาร',
          description: 'ไม่ต้องชั่ง ค้นหา หรือพิมพ์อีกต่อไป — Dovu บันทึกแคลอรีและมาโครจากรูปเดียว',
        },
        unhealthyHealthy: {
          title: '“ไม่ดีต่อสุขภาพ” ไม่ได้แปลว่า\nแคลอรีสูงเสมอไป',
          description: 'Dovu แสดงสิ่งที่อยู่ในอาหารจริงๆ — คุณจึงยังกินสิ่งที่เคยคิดว่าต้องเลิกได้',
        },
        weAreHere: {
          title: 'ของผู้ใช้ Dovu ยังไปต่อ\nหลังผ่านไป 6 เดือน',
          footnote: 'จากแบบสำรวจผู้ใช้ Dovu ปี 2026',
        },
      },
    },
    goalAndFocus: 'เป้าหมายและจุดเน้น',
    bodyData: 'ข้อมูลร่างกาย',
    lifestyle: 'ไลฟ์สไตล์',
    eatingHabits: 'นิสัยการกิน',
  },
  gotIt: 'เข้าใจแล้ว',
  custom: 'กำหนดเอง',
  barrierDifficulties: {
    question1: {
      title: 'อะไรท้าทายที่สุดในการกินเพื่อสุขภาพ?',
      foodCravings: 'ความอยากอาหาร',
      lateNightSnacking: 'การกินมื้อดึก',
      unhealthyHabits: 'นิสัยที่ไม่ดีต่อสุขภาพ',
      test: 'ลองดู',
    },
    question2: {
      title: 'อะไรทำให้คุณทำต่อเนื่องได้ยากที่สุด?',
      busySchedule: 'ตารางที่ยุ่ง',
      tooManyRestrictions: 'ข้อจำกัดมากเกินไป',
      lackOfSupport: 'ขาดคนสนับสนุน',
    },
    question3: {
      title: 'ความท้าทายที่ใหญ่ที่สุดของคุณคืออะไร?',
      lackOfTime: 'เวลาไม่พอ',
      cravings: 'ความอยาก',
      stayingConsistent: 'การทำให้ต่อเนื่อง',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'ของหวานแบบไหนที่คุณลดยากที่สุด?',
      sodaOrSweetDrinks: 'น้ำอัดลมหรือเครื่องดื่มหวาน',
      junkFoodSnacks: 'ขนมที่ไม่ดีต่อสุขภาพ',
      chocolateAndCandy: 'ช็อกโกแลตและลูกอม',
    },
    question2: {
      title: 'นิสัยไหนเหมือนคุณที่สุด?',
      saltySnackCravings: 'อยากขนมรสเค็ม',
      lateNightSnacking: 'กินมื้อดึก',
      eatingWhenStressed: 'กินเมื่อเครียด',
    },
    question3: {
      title: 'เรื่องไหนเกิดกับคุณบ่อยที่สุด?',
      tendToOvereat: 'ฉันมักกินมากกว่าที่ตั้งใจ',
      portionsGetTooBig: 'ฉันมักตักมากกว่าที่ต้องการ',
      snackTooOften: 'ฉันกินของว่างบ่อยเกินไป',
    },
    question4: {
      title: 'คุณดื่มแอลกอฮอล์บ่อยแค่ไหน?',
      alcoholOften: 'บ่อย',
      alcoholSometimes: 'บางครั้ง',
      alcoholRarelyOrNever: 'แทบไม่หรือไม่เลย',
    },
  },
  eatingOutChallenge: {
    title: 'เมื่อกินนอกบ้าน อะไรยากที่สุด?',
    fewHealthy: 'เมนูสุขภาพมีน้อย',
    nothingFine: 'ไม่มี ไม่ยากเลย',
    notKnowingCalories: 'ไม่รู้แคลอรี',
    portionsTooBig: 'ปริมาณเยอะเกินไป',
  },
  calorieGuessing: {
    title: 'คุณเดาแคลอรีของอาหารได้ง่ายแค่ไหน?',
    haveNoIdea: 'ไม่รู้เลย',
    easy: 'ง่าย',
    moreOrLess: 'พอเดาได้',
    hard: 'ยาก',
  },
  orderingStyle: {
    title: 'เวลาสั่งอาหาร คุณเลือกอย่างไร?',
    balance: 'ดูทั้งรสชาติและสุขภาพ',
    healthiestOption: 'เลือกที่ดีต่อสุขภาพที่สุด',
    goForTaste: 'เลือกที่อร่อย',
    dependsOnMood: 'แล้วแต่อารมณ์',
  },
  alcoholRegularity: {
    title: 'คุณดื่มแอลกอฮอล์บ่อยแค่ไหน?',
    moreThanOnce: 'มากกว่าสัปดาห์ละครั้ง',
    fewAMonth: 'เดือนละ 2–3 ครั้ง',
    fewAYear: 'ปีละ 2–3 ครั้ง',
    doNotRemember: 'จำครั้งล่าสุดไม่ได้',
  },
  alcoholAmount: {
    title: 'เวลาดื่ม ปกติคุณดื่มเท่าไหร่?',
    oneDrink: 'แค่แก้วเดียว',
    twoToThree: '2–3 แก้ว',
    more: 'มากกว่านั้น',
    doNotDrink: 'ฉันไม่ดื่มแอลกอฮอล์',
  },
  alcoholInsight: {
    title: 'เครื่องดื่มนับ 2 ต่อ',
    subtitle: 'แอลกอฮอล์เพิ่มแคลอรีทั้งจากตัวมันเองและจากอาหารที่กินคู่กัน ทั้งคู่มองข้ามได้ง่าย',
    note: 'ที่มา: Kwok et al., British Journal of Nutrition (2019)',
  },
};
