import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'إضافة',
  skip: 'تخطي',
  later: 'لاحقًا',
  height: 'الطول',
  nutrition: 'التغذية',
  yearsOld: '{{value}} سنة',
  goalEqual: 'الهدف = {{value}}',
  burnedKcal: 'المحروق: {{kcal}} كيلو كالوري',
  cheatMealGoal: 'وجبة مفتوحة! هدف اليوم أعلى',
  lowHealthScore: 'درجة صحة منخفضة',
  mediumHealthScore: 'درجة صحة متوسطة',
  highHealthScore: 'درجة صحة عالية',
  whatsNew: 'ما الجديد؟',
  updateDetails: 'تحديث التفاصيل',
  updateDetailsDescription: 'هل تريد تحسين النتيجة؟ اضغط على "تحديث التفاصيل" وأخبرنا!',
  viewMoreDetails: 'عرض المزيد من التفاصيل',
  locked: 'مقفل',
  catReview: 'هل ترغب في تقييم التطبيق؟ مياو مياو...',
  tryNewLook: 'جرّب مظهرًا جديدًا!',
  customizeYourTracking: 'خصّص تتبّعك',
  customizeYourTrackingFirstDescription:
    'لبطّك أصدقاء جدد! قل مرحبًا للقندس والكابيبارا والباندا والقط والكائن الفضائي.',
  customizeYourTrackingDescriptionSecond2: 'اضغط على زر "Paw" واختر مظهرك المفضل — هيا نتتبّع معًا!',
  settings: {
    fastingReminders: 'تذكيرات الصيام',
    macrosView: {
      title: 'عرض المغذيات الكبرى',
      description: 'اضغط على الشخصية لترى تفاصيل المغذيات الكبرى',
    },
  },
  deleteAccount: {
    description: 'ستُحذف أيضًا صورك وحسابك.',
  },
  onboarding: {
    goalAndFocus: 'الهدف والتركيز',
    bodyData: 'بيانات الجسم',
    lifestyle: 'نمط الحياة',
    eatingHabits: 'عادات الأكل',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'بمفردك',
        withDovuDesc: 'مع Dovu',
      },
      habit: {
        gotIt: 'فهمت!',
      },
      clock: {
        gotIt: 'فهمت!',
      },
      weekdays: {
        weekendCalorieGoals: 'أهداف السعرات في نهاية الأسبوع',
      },
      camera: {
        note: 'ضع الطبق بالكامل داخل الإطار',
      },
      logFirstMeal: {
        title: 'انطلق نحو هدفك!\n<green>سجّل وجبتك الأولى!</green>',
        description: 'التقط صورة لما ستأكله تاليًا. Dovu سيتولّى الحساب.',
        addFirstMeal: 'إضافة أول وجبة',
      },
      magicPhotoWaiting: {
        title: 'لحظة من فضلك',
        settingThingsInMotion: 'جارٍ التجهيز',
        adjustingThePlan: 'جارٍ ضبط الخطة',
        gettingDovuReadyForYou: 'نجهّز لك Dovu',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'جرّب',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'نصمّم برنامجك',
      customizingHealthPlan: 'تخصيص الخطة الصحية',
      applyingBmrFormula: 'تطبيق معادلة BMR',
      estimatingYourMetabolicAge: 'تقدير عمرك الأيضي',
      finalizingResults: 'تجهيز النتائج النهائية',
    },
  },
  errorBanner: {
    title: 'عذرًا! فشل المسح',
    description: 'قد تكون الصورة غير واضحة أو مظلمة، أو الاتصال ضعيفًا، أو لا يوجد طعام في الصورة.',
    altDescription: 'قد يكون الباركود صعب القراءة، أو الاتصال ضعيفًا، أو المنتج جديدًا علينا.',
    retry: 'حاول مرة أخرى',
    close: 'إغلاق',
    support: 'تواصل مع الدعم',
  },
  screenError: {
    title: 'تعذّر عرض هذه الشاشة',
    description: 'ما سجّلته محفوظ. افتح الشاشة من جديد، أو تابع في مكان آخر من التطبيق.',
    reopen: 'افتح من جديد',
  },
  productCancelAlert: {
    title: 'هل تريد المغادرة دون تسجيل؟',
    description: 'لم تتم إضافة هذا الطعام إلى يومك بعد.',
    discard: 'تجاهل',
    keep: 'الاحتفاظ به',
  },
  productConfirmAlert: {
    title: 'ما تم أكله... تم أكله!',
    description: 'هل تريد إضافة هذا الطعام إلى سجل اليوم؟',
    yes: 'نعم، سجّله',
    no: 'ليس الآن',
    dontShowAgain: 'عدم الإظهار مجددًا',
  },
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
  cameraTutorial: {
    title: 'التقط صورة واضحة',
    description: 'أمسك هاتفك فوق الطبق، واختر إضاءة جيدة، واجعل كل الطعام داخل الإطار',
  },
  describeFood: 'صف الطعام',
  describeFoodDescription: 'أضف تفاصيل مثل الحصة أو الحجم أو المكونات',
  scan: 'مسح',
  dailyLog: {
    logged: 'تم التسجيل: {{count}}',
    loggedFoods: 'الأطعمة المسجّلة',
    trackAgain: 'سجّل مجددًا',
    hurryUp: 'سجّل شيئًا لذيذًا لتغيّر ذلك!',
    timepicker: {
      title: 'اختر وقت وجبتك',
      description: 'لتظهر في المكان الصحيح من يومك',
    },
  },
  fixScreen: {
    buttonText: 'تحديث',
  },
  nutritionGoalsModal: {
    currentKcal: 'الحالي: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'الإحصائيات',
    profile: 'الملف الشخصي',
  },
  statistics: {
    yourStatsWillShow: 'ستظهر إحصائياتك هنا',
    trackYourFirstFood: 'سجّل أول وجبة لك لترى تقدّمك',
  },
  wellness: {
    sync: {
      button: 'السماح والاتصال',
    },
  },
  streak: {
    notifications: {
      title: 'اليوم {{dayNumber}} من تحدّيك!',
      body: 'سجّل وجبة اليوم — سلسلتك تنتظرك',
    },
  },
  newYearChallenge: {
    day7Badge: 'شارة سلسلة 7 أيام',
  },
  mealEdit: {
    continue: 'متابعة',
    done: 'تم',
  },
  mealPlan: {
    activeTitle: 'خطتك الغذائية',
    logMeal: 'سجّل {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'أمثلة على صور سيئة',
  },
};
