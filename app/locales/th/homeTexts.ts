import { type TextParts } from '../textParts';

export const homeTexts: TextParts['homeTexts'] = {
  main: {
    calorieSummary: {
      goal: 'เป้าหมาย: {{value}}',
      left: 'เหลือ',
      overBy: 'เกินมา',
      eaten: 'ทานแล้ว',
    },
    goalTooltip: {
      title: 'วันนี้เป้าหมายสูงขึ้น!',
      more: 'ดูเพิ่มเติม',
    },
    loggedFood: 'อาหารที่บันทึกแล้ว',
    deleteAlert: {
      title: 'ลบมื้อนี้ไหม?',
      description: 'แน่ใจไหมว่าต้องการลบมื้อนี้? ลบแล้วจะกู้คืนไม่ได้',
    },
    health: {
      connectToAppleHealth: 'เชื่อมต่อกับ Apple Health',
      connectToHealthConnect: 'เชื่อมต่อกับ Health Connect',
      connect: 'เชื่อมต่อ',
    },
  },
  dailyLog: {
    looksLike: 'ที่นี่ยังว่างอยู่',
    tapPlus: 'แตะ + เพื่อเพิ่มมื้อแรกของวันนี้',
  },
  goalModal: {
    title: 'เราคำนวณเป้าหมายรายวันอย่างไร',
    subtitle: 'เป้าหมายรายวันของคุณไม่ตายตัว แต่ปรับตามความต้องการพื้นฐาน มื้อพิเศษที่วางแผนไว้ และระดับกิจกรรม',
    labelBaseGoal: 'เป้าหมายพื้นฐาน',
    labelCheatMeal: 'มื้อพิเศษ',
    labelBurnedCalories: 'แคลอรีที่เผาผลาญ',
    totalLabel: 'รวมทั้งหมด',
    totalValue: '{{value}} kcal',
    gotIt: 'เข้าใจแล้ว',
  },
  tabs: {
    home: 'หน้าแรก',
    fasting: 'อดอาหาร',
    weight: 'น้ำหนัก',
    wellness: 'สุขภาวะ',
  },
  cheatMeal: 'มื้อพิเศษ',
  wellness: {
    todayHealth: 'สุขภาพวันนี้',
    sync: {
      title: 'ซิงค์กับ Apple Health',
      titleAndroid: 'ซิงค์กับ Health Connect',
      connectAppleHealth:
        'เชื่อมต่อ Apple Health เพื่อติดตามกิจกรรม จำนวนก้าว และแคลอรีที่เผาผลาญโดยอัตโนมัติ คุณจะได้ข้อมูลที่แม่นยำ คุมอาหารได้ดีขึ้น และถึงเป้าหมายเร็วขึ้น',
      connectHealthConnect:
        'เชื่อมต่อ Health Connect เพื่อติดตามกิจกรรม จำนวนก้าว และแคลอรีที่เผาผลาญโดยอัตโนมัติ คุณจะได้ข้อมูลที่แม่นยำ คุมอาหารได้ดีขึ้น และถึงเป้าหมายเร็วขึ้น',
    },
    waterIntake: {
      title: 'การดื่มน้ำ',
      water: 'น้ำ',
      yourDailyGoal: 'เป้าหมายรายวันของคุณ',
      weSetAnIdealDaily: 'ปริมาณต่อวันที่เหมาะกับผู้ใหญ่ส่วนใหญ่ หากแพทย์จำกัดปริมาณน้ำของคุณไว้ ให้ยึดตามนั้น',
      todayTotal: 'รวมวันนี้: {{value}}',
      selectedDateTotal: 'รวม {{date}}: {{value}}',
      metricFluid: 'มล.',
      imperialFluid: 'fl oz',
      modal: {
        title: 'เพิ่มน้ำ',
        description: 'เลือกปริมาณที่คุณดื่ม',
      },
      waterEntrySaved: 'บันทึกการดื่มน้ำแล้ว',
    },
  },
  steps: 'จำนวนก้าว',
  goalSteps: 'เป้าหมาย: {{value}} ก้าว',
  activity: 'กิจกรรม',
  caloriesBurned: 'แคลอรีที่เผาผลาญ',
  syncWithAppleHealthTileDescription:
    'ซิงค์กับ Apple Health เพื่อติดตามกิจกรรม จำนวนก้าว และแคลอรีที่เผาผลาญโดยอัตโนมัติ',
  syncWithHealthConnectTileDescription:
    'ซิงค์กับ Health Connect เพื่อติดตามกิจกรรม จำนวนก้าว และแคลอรีที่เผาผลาญโดยอัตโนมัติ',
  stepTrackerModal: {
    title: 'ตัวติดตามก้าวเดิน',
    dailyGoal: 'เป้าหมายรายวัน',
    description: 'เป้าหมายต่อวันที่ดีสำหรับผู้ใหญ่ส่วนใหญ่ เดินน้อยกว่านี้ก็ยังมีประโยชน์',
    button: 'เข้าใจแล้ว',
  },
  addActivity: {
    title: 'ตัวติดตามกิจกรรม',
    description: 'บอก <bold>ประเภทการออกกำลังกาย</bold> และ <bold>ระยะเวลา</bold>',
    inputPlaceholder: 'ตัวอย่าง: ปั่นจักรยาน 45 นาที',
    addActivity: 'เพิ่มกิจกรรม',
    orSelectFromTheList: 'หรือเลือกจากรายการ',
    gptProgress: 'กำลังประเมินความหนักและคำนวณแคลอรี...',
    gptErrorTitle: 'อ๊ะ! วิเคราะห์ไม่สำเร็จ',
    gptErrorDescription: 'อาจเป็นเพราะคำอธิบายกิจกรรมไม่ถูกต้อง หรืออินเทอร์เน็ตอ่อนหรือไม่ได้เชื่อมต่อ',
    activitySaved: 'บันทึกกิจกรรมแล้ว',
  },
  physicalActivityDurationModal: {
    description: 'เลือกระยะเวลาเพื่อบันทึกกิจกรรมนี้',
    hrs: 'ชม.',
    min: 'นาที',
  },
  activityHistory: {
    title: 'ประวัติกิจกรรม',
    totalBurnedToday: 'เผาผลาญรวมวันนี้: {{value}} kcal',
    totalBurnedOnDate: 'เผาผลาญรวม {{date}}: {{value}} kcal',
    today: 'วันนี้',
    steps: 'จำนวนก้าว',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'เดิน',
    running: 'วิ่ง',
    cycling: 'ปั่นจักรยาน',
    elliptical: 'เครื่องเดินวงรี',
    traditionalStrengthTraining: 'เวทเทรนนิ่ง',
    swimming: 'ว่ายน้ำ',
    stairStepper: 'เครื่องขึ้นบันได',
    highIntensityIntervalTraining: 'ออกกำลังกายแบบ HIIT',
    jumpRope: 'กระโดดเชือก',
    yoga: 'โยคะ',
    functionalStrengthTraining: 'ฝึกกล้ามเนื้อแบบฟังก์ชันนัล',
    mixedCardio: 'คาร์ดิโอแบบผสม',
    coreTraining: 'ฝึกแกนกลางลำตัว',
    indoorRowing: 'เครื่องพายเรือ',
    hiking: 'เดินป่า',
    pilates: 'พิลาทิส',
    dance: 'เต้น',
  },
  appleHealthPermissionsAlert: {
    title: 'สิทธิ์ของ Apple Health',
    description:
      'หากต้องการเปลี่ยนสิทธิ์ของ Apple Health ให้ไปที่ การตั้งค่า > แอป > สุขภาพ > การเข้าถึงข้อมูลและอุปกรณ์ > Dovu',
    openSettings: 'เปิดการตั้งค่า',
  },
  healthConnectPermissionsAlert: {
    title: 'สิทธิ์ของ Health Connect',
    description: 'หากต้องการเปลี่ยนสิทธิ์ ให้ไปที่ แอป Health Connect > สิทธิ์ของแอป > เลือกแอป > อนุญาตทั้งหมด',
    openSettings: 'เปิด Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'ต้องใช้ Health Connect',
    description:
      'หากต้องการซิงค์ข้อมูลสุขภาพ คุณต้องติดตั้งแอป Google Health Connect ซึ่งเป็นแอปทางการของ Google สำหรับแชร์ข้อมูลสุขภาพระหว่างแอปอย่างปลอดภัย',
  },
  photoWeightExampleModal: {
    title: 'ก่อนเริ่ม',
    description: 'เพื่อให้เห็นความเปลี่ยนแปลงชัดเจน ถ่ายรูปครึ่งตัวหรือเต็มตัวหน้ากระจกเป็นประจำ หรือให้คนอื่นช่วยถ่าย',
    goodExample: 'ตัวอย่างรูปที่ดี',
    gotIt: 'เข้าใจแล้ว',
  },
};
