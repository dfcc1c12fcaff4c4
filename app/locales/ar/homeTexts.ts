import { type TextParts } from '../textParts';

export const homeTexts: TextParts['homeTexts'] = {
  main: {
    calorieSummary: {
      goal: 'الهدف: {{value}}',
      left: 'المتبقي',
      overBy: 'تجاوزت بمقدار',
      eaten: 'المتناول',
    },
    goalTooltip: {
      title: 'هدف اليوم أعلى!',
      more: 'اعرف المزيد',
    },
    loggedFood: 'الطعام المسجّل',
    deleteAlert: {
      title: 'حذف الوجبة؟',
      description: 'هل أنت متأكد من حذف هذا الطعام؟ لا يمكن التراجع عن ذلك.',
    },
    health: {
      connectToAppleHealth: 'الاتصال بـ Apple Health',
      connectToHealthConnect: 'الاتصال بـ Health Connect',
      connect: 'ربط',
    },
  },
  dailyLog: {
    looksLike: 'لا يوجد شيء هنا بعد',
    tapPlus: 'اضغط على + لإضافة أول وجبة لك اليوم',
    logged: 'تم التسجيل: {{count}}',
    loggedFoods: 'الأطعمة المسجّلة',
    trackAgain: 'سجّل مجددًا',
    hurryUp: 'سجّل شيئًا لذيذًا لتغيّر ذلك!',
    timepicker: {
      title: 'اختر وقت وجبتك',
      description: 'لتظهر في المكان الصحيح من يومك',
    },
  },
  goalModal: {
    title: 'كيف نحسب هدفك اليومي',
    subtitle:
      'هدفك اليومي ليس ثابتًا — فهو يتغيّر حسب احتياجاتك الأساسية والوجبات المفتوحة المخطط لها ومستوى نشاطك',
    labelBaseGoal: 'الهدف الأساسي',
    labelCheatMeal: 'وجبة مفتوحة',
    labelBurnedCalories: 'السعرات المحروقة',
    totalLabel: 'الإجمالي',
    totalValue: '{{value}} kcal',
    gotIt: 'تم',
  },
  tabs: {
    home: 'الرئيسية',
    fasting: 'الصيام',
    weight: 'الوزن',
    wellness: 'العافية',
    statistics: 'الإحصائيات',
    profile: 'الملف الشخصي',
  },
  cheatMeal: 'وجبة مفتوحة',
  wellness: {
    todayHealth: 'صحتك اليوم',
    sync: {
      title: 'المزامنة مع Apple Health',
      titleAndroid: 'المزامنة مع Health Connect',
      connectAppleHealth:
        'اربط Apple Health لتتبّع نشاطك وخطواتك والسعرات المحروقة تلقائيًا — ستحصل على بيانات دقيقة، وتتحكّم بنظامك الغذائي بشكل أفضل، وتصل إلى أهدافك أسرع',
      connectHealthConnect:
        'اربط Health Connect لتتبّع نشاطك وخطواتك والسعرات المحروقة تلقائيًا — ستحصل على بيانات دقيقة، وتتحكّم بنظامك الغذائي بشكل أفضل، وتصل إلى أهدافك أسرع',
      button: 'السماح والاتصال',
    },
    waterIntake: {
      title: 'استهلاك الماء',
      water: 'الماء',
      yourDailyGoal: 'هدفك اليومي',
      weSetAnIdealDaily: 'كمية يومية جيدة لمعظم البالغين. وإذا وضع لك طبيبك حدًّا، فالتزم به',
      todayTotal: 'إجمالي اليوم: {{value}}',
      selectedDateTotal: 'إجمالي {{date}}: {{value}}',
      metricFluid: 'مل',
      imperialFluid: 'fl oz',
      modal: {
        title: 'إضافة ماء',
        description: 'اختر كمية الماء التي شربتها',
      },
      waterEntrySaved: 'تم حفظ كمية الماء',
    },
  },
  steps: 'الخطوات',
  goalSteps: 'الهدف: {{value}} خطوة',
  activity: 'النشاط',
  caloriesBurned: 'السعرات المحروقة',
  syncWithAppleHealthTileDescription:
    'زامن مع Apple Health لتتبّع نشاطك وخطواتك والسعرات المحروقة تلقائيًا',
  syncWithHealthConnectTileDescription:
    'زامن مع Health Connect لتتبّع نشاطك وخطواتك والسعرات المحروقة تلقائيًا',
  stepTrackerModal: {
    title: 'متتبع الخطوات',
    dailyGoal: 'الهدف اليومي',
    description: 'هدف يومي جيد لمعظم البالغين، والخطوات الأقل مفيدة أيضًا',
    button: 'فهمت',
  },
  addActivity: {
    title: 'متتبع النشاط',
    description: 'صف <bold>نوع التمرين</bold> و<bold>المدة</bold>',
    inputPlaceholder: 'مثال: 45 دقيقة ركوب دراجة',
    addActivity: 'إضافة نشاط',
    orSelectFromTheList: 'أو اختر من القائمة',
    gptProgress: 'جارٍ تقدير الجهد وحساب السعرات...',
    gptErrorTitle: 'عذرًا! تعذّر فهم النشاط',
    gptErrorDescription: 'قد يكون وصف النشاط غير واضح، أو اتصال الإنترنت ضعيفًا أو منقطعًا.',
    activitySaved: 'تم حفظ النشاط',
  },
  physicalActivityDurationModal: {
    description: 'اختر المدة لتسجيل هذا النشاط',
    hrs: 'ساعة',
    min: 'دقيقة',
  },
  activityHistory: {
    title: 'سجل النشاط',
    totalBurnedToday: 'إجمالي المحروق اليوم: {{value}} كيلو كالوري',
    totalBurnedOnDate: 'إجمالي السعرات المحروقة في {{date}}: {{value}} سعرة حرارية',
    today: 'اليوم',
    steps: 'الخطوات',
    stepsKcal: '{{steps}} • {{kcal}} كيلو كالوري',
  },
  physicalActivities: {
    walking: 'المشي',
    running: 'الجري',
    cycling: 'ركوب الدراجة',
    elliptical: 'جهاز الإليبتيكال',
    traditionalStrengthTraining: 'تدريب القوة التقليدي',
    swimming: 'السباحة',
    stairStepper: 'جهاز صعود الدرج',
    highIntensityIntervalTraining: 'تمارين عالية الكثافة (HIIT)',
    jumpRope: 'نط الحبل',
    yoga: 'يوغا',
    functionalStrengthTraining: 'تدريب القوة الوظيفي',
    mixedCardio: 'كارديو مختلط',
    coreTraining: 'تمارين الجذع',
    indoorRowing: 'التجديف الداخلي',
    hiking: 'التنزه',
    pilates: 'بيلاتس',
    dance: 'الرقص',
  },
  appleHealthPermissionsAlert: {
    title: 'أذونات Apple Health',
    description:
      'لتغيير أذونات Apple Health، اذهب إلى الإعدادات > التطبيقات > الصحة > الوصول إلى البيانات والأجهزة > Dovu',
    openSettings: 'افتح الإعدادات',
  },
  healthConnectPermissionsAlert: {
    title: 'أذونات Health Connect',
    description:
      'لتغيير الأذونات، اذهب إلى تطبيق Health Connect > أذونات التطبيقات > اختر التطبيق > السماح للكل',
    openSettings: 'افتح Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'يتطلب Health Connect',
    description:
      'لمزامنة بيانات صحتك، تحتاج لتثبيت تطبيق Google Health Connect. هذا هو التطبيق الرسمي من Google لمشاركة بيانات الصحة بأمان بين التطبيقات.',
  },
  photoWeightExampleModal: {
    title: 'قبل المتابعة',
    description:
      'لمتابعة تقدّمك بشكل فعّال، التقط بانتظام صورة مقرّبة أو بكامل الجسم في المرآة أو بمساعدة شخص آخر.',
    goodExample: 'أمثلة على صور جيدة',
    gotIt: 'فهمت',
    badExample: 'أمثلة على صور سيئة',
  },
  goalEqual: 'الهدف = {{value}}',
  burnedKcal: 'المحروق: {{kcal}} كيلو كالوري',
  cheatMealGoal: 'وجبة مفتوحة! هدف اليوم أعلى',
  activeCaloriesModal: {
    trackActivity: 'تتبّع النشاط',
    title: 'السعرات النشطة',
    includeTheBurned: 'تتبّع نشاطك لترى كم سعرة حرقت. أضفها إلى حدّك اليومي إذا أردت "تعويض طاقتك".',
    thisAmountWill: 'ستُضاف هذه الكمية إلى حدّك اليومي من السعرات',
    toRefuelToday:
      'لقد حرقت {{kcal}} كيلو كالوري اليوم. لتعويض طاقتك، تمت إضافة هذا العدد إلى حدّك اليومي من السعرات',
    addThemToYour: 'لقد حرقت {{kcal}} كيلو كالوري اليوم. أضفها إلى هدفك اليومي لتعويض طاقتك',
    addBurnedCalories: 'أضيف السعرات المحروقة',
    base: 'الأساس',
    totalGoal: 'الهدف الإجمالي',
    burned: 'المحروق',
    awesome: 'رائع',
  },
};
