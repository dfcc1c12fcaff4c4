export const fastingTexts = {
  fasting: {
    title: 'การอดอาหาร',
    plan: 'แผน {{value}}',
    yourFasts: 'การอดอาหารของคุณ',
    hereWillBeYourFastingHistory: 'ประวัติการอดอาหารของคุณจะแสดงที่นี่',
    startFast: 'เริ่มอด',
    endFast: 'จบการอด',
    youFastEndsIn: 'การอดจะจบในอีก',
    extraFastingTime: 'เวลาอดที่เกินมา',
    youFastedFor: 'คุณอดมาแล้ว',
    untilNextFasting: 'การอดครั้งถัดไปในอีก',
    sinceLastFasting: 'นับจากการอดครั้งล่าสุด',
    timeToFast: 'ได้เวลาอดแล้ว',
    fastingUntil: 'อด {{fastingHours}} ชม. ถึง {{fastingUntil}}',
    fastingEnded: 'อด {{fastingHours}} ชม. จบเมื่อ {{fastingUntil}}',
    eatingUntil: 'กินได้ {{eatingHours}} ชม. ถึง {{eatingUntil}}',
    eatingEnded: 'กินได้ {{eatingHours}} ชม. จบเมื่อ {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: 'อีกประมาณ ~{{hours}} ชม. ร่างกายจะเริ่มเผาผลาญไขมัน',
    yourBodySwitchesToFatBurning: 'ร่างกายเริ่มเผาผลาญไขมันแล้ว',
    fatBurningHours: 'เผาผลาญไขมันมา ~{{hours}} ชม. แล้ว',
    enjoyYourMealsAndStart: 'กินให้อร่อย แล้วเริ่มอดเมื่อคุณพร้อม',
    startFastWhenYouReady: 'เริ่มอดเมื่อคุณพร้อม',
    nowEat: '🍎 กิน!',
    nowFast: '🔥 อด!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>เปิดการแจ้งเตือน</bold> เพื่อไปให้ถึงเป้าหมายการอดอาหาร',
    fastingPlans: 'แผนการอดอาหาร',
    modals: {
      intro: {
        title: 'ช่วงเย็นคือเวลาที่ดีที่สุดในการเริ่มอด',
        gotIt: 'เข้าใจแล้ว',
        description: 'ข้ามมื้อหลัก 1 มื้อ แล้วปล่อยให้กลางคืนทำหน้าที่ส่วนใหญ่ คุณจะหลับผ่านช่วงที่ยาวที่สุดของการอด',
      },
      fastingStartTime: {
        title: 'การอดเริ่มเมื่อจบมื้อสุดท้ายของคุณ',
        todayAt: 'วันนี้ เวลา {{at}}',
        anotherTime: 'เวลาอื่น',
      },
      lastEating: {
        title: 'คุณกินคำสุดท้ายเมื่อไหร่?',
        description: 'เวลานี้จะเป็นจุดเริ่มของการอดครั้งถัดไป',
      },
      fastingEnd: {
        title: 'การอดของคุณจบเมื่อไหร่?',
        description: 'เวลานี้จะเป็นจุดเริ่มของช่วงกินได้',
        recordFast: 'บันทึกการอด',
      },
      fastingLessGoal: {
        description: 'คุณยังไม่ถึงเป้าหมาย แน่ใจไหมว่าต้องการจบการอด?',
      },
      fastingLess9: {
        description: 'หากเว้นระหว่างมื้อน้อยกว่า 9 ชั่วโมง จะไม่นับเป็นการอดอาหารและจะไม่อยู่ในประวัติของคุณ',
        cancelThisFast: 'ลบการอดครั้งนี้',
      },
      longFasting: {
        title: 'ช่วงอดอาหารยาวมาก',
        description: 'คุณอดมาแล้ว {{hours}} ชั่วโมงจริงไหม? การอดนานขนาดนี้ต้องอยู่ในความดูแลของแพทย์',
        yes: 'ใช่',
      },
    },
    endThisFast: 'จบการอดครั้งนี้ไหม?',
    continueFast: 'อดต่อ',
    changeEndTime: 'เปลี่ยนเวลาจบ',
    totalFastingTime: 'เวลาอดทั้งหมด',
    hrsMin: '<mono>{{hrs}}</mono> ชม. <mono>{{min}}</mono> นาที',
    fatBurnDuration: 'ช่วง ~{{hours}}<mono>{{minutes}}</mono> นาทีล่าสุด คุณกำลัง 🔥 เผาผลาญไขมัน',
    hrs: '<mono>{{hours}}</mono> ชม.  ',
    goalNotReached: 'คุณยังไม่ถึงเป้าหมายการอดอาหารแบบเป็นช่วง',
    great: 'เยี่ยมมาก!',
    alert: {
      title: 'แน่ใจไหมว่าต้องการบันทึกอาหาร?',
      description: 'ตอนนี้คุณอยู่ในช่วงอดอาหาร',
    },
    notifications: {
      fasting: {
        completeTitle: 'หมดช่วงอดอาหารแล้ว💯',
        completeDescription: 'ปลดล็อกของกินแล้ว',
      },
      eating: {
        completeTitle: 'ได้เวลาอดอาหาร🔥',
        completeDescription: 'เริ่มอดเพื่อไปให้ถึงผลลัพธ์ที่ต้องการ',
      },
    },
    onboarding: {
      title: 'การอดอาหารแบบเป็นช่วง',
      pages: {
        about: {
          title: 'การอดอาหารอยู่ที่ “กินเมื่อไหร่” ไม่ใช่ “กินอะไร”',
          include: 'รวม',
          sleepTime: 'เวลานอน',
          fastingPeriod: 'ช่วงอดอาหาร',
          avoidConsuming: 'งดรับแคลอรี',
          eatingPeriod: 'ช่วงกินได้',
          enjoyMeals: 'กินให้อร่อย',
          supportedBy: 'สนับสนุนโดยผู้เชี่ยวชาญ <bold>16,473</bold> คน',
          description: 'การอดอาหารแบบเป็นช่วงคือรูปแบบการกินที่สลับระหว่างช่วงอดกับช่วงกินอย่างเป็นระบบ',
          weOffer: 'สิ่งที่คุณจะพบที่นี่อ้างอิงวิทยาศาสตร์และปรับให้เหมาะกับคุณ',
        },
        stages: {
          title: 'ขั้นต่างๆ ของช่วงอดอาหาร',
          description: 'ระหว่างอดอาหาร ร่างกายจะผ่านหลายขั้น',
          '11ofFasting': 'อดอาหาร 11–12 ชม.',
          transition: 'เข้าสู่โหมดอดอาหาร',
          '12ofFasting': 'อดอาหาร 12+ ชม.',
          deepFasting: 'อดลึก & เคโตซิส',
          whenTheBody: 'เมื่อใช้กลูโคสจากมื้อล่าสุดหมดแล้ว ร่างกายจะหันไปใช้ไขมันที่สะสมไว้',
          theBodyEnters:
            'ร่างกายค่อยๆ เริ่มเปลี่ยนไขมันเป็นคีโตนแล้วใช้เป็นพลังงาน กว่าจะเข้าสู่ภาวะเคโตซิสเต็มที่มักใช้เวลาเกิน 1 วัน',
          rememberThat:
            'ขั้นเหล่านี้อาจเริ่มเร็วหรือช้ากว่านี้ อย่าอดอาหารหากคุณอายุต่ำกว่า 18 ปี ตั้งครรภ์ ให้นมบุตร หรือเคยมีความผิดปกติด้านการกิน หากเป็นเบาหวานหรือใช้ยาอยู่ ให้ปรึกษาแพทย์ก่อน',
        },
        plans: {
          title: 'เลือกแผนการอดอาหารของคุณ',
          descriptionTwo: 'การอดของคุณ กติกาของคุณ เลือกแบบที่เหมาะกับคุณที่สุด',
          recommended: 'แนะนำ',
          sixteenEight:
            'แผนที่นิยมและสมดุลที่สุด อด 16 ชั่วโมง กิน 8 ชั่วโมง จังหวะสบายๆ ที่ช่วยให้คุณเริ่มอดได้โดยไม่เครียด',
          fourteenTen: 'เริ่มแบบเบาๆ ด้วยการอด 14 ชั่วโมง และกินภายใน 10 ชั่วโมง',
          twentyFour: 'อด 20 ชั่วโมง กินวันละ 1–2 มื้อภายใน 4 ชั่วโมง',
          twentyTwoTwo: 'อด 22 ชั่วโมง กินวันละ 1 มื้อภายใน 2 ชั่วโมง',
        },
        schedule: {
          title: 'ตารางการอดอาหารของคุณ',
          fasting: 'อด',
          eating: 'กิน',
          eatingWindowStart: 'เวลาเริ่มช่วงกินได้',
          mostOften:
            'คนส่วนใหญ่ข้ามมื้อเช้าหรือมื้อเย็น หรือกินแค่วันละ 1–2 มื้อตามแผน หากอยากรู้ว่าควรข้ามมื้อไหน เริ่มจากเลือกเวลาของ “มื้อแรก”',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'เริ่มแบบเบาๆ ด้วยการอด 14 ชั่วโมง และกินภายใน 10 ชั่วโมง',
    },
    sixteenEight: {
      description: 'แผนยอดนิยมของเรา! อด 16 ชั่วโมง กิน 8 ชั่วโมง',
    },
    twentyFour: {
      description: 'อด 20 ชั่วโมง กินวันละ 1–2 มื้อภายใน 4 ชั่วโมง',
    },
    twentyTwoTwo: {
      description: 'อด 22 ชั่วโมง กินวันละ 1 มื้อภายใน 2 ชั่วโมง',
    },
    sixOne: {
      description: 'อดสัปดาห์ละ 1 วัน วันที่อดกินได้ไม่เกิน 500 แคลอรี',
    },
    fiveTwo: {
      description: 'อดสัปดาห์ละ 2 วัน เว้น 2 วันระหว่างการอด อย่าลืมดื่มน้ำ',
    },
  },
};
