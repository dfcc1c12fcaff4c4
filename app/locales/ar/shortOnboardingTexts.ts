export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'تتبّع السعرات والمغذيات الكبرى.\nبكل بساطة.',
    },
    getStarted: 'لنبدأ',
    gender: {
      title: 'ما هو جنسك؟',
      description:
        'يساعدنا الجنس البيولوجي على تخصيص نتائجك حسب الاختلافات في الأيض والكتلة العضلية والهرمونات',
    },
    height: {
      title: 'كم طولك؟',
    },
    weight: {
      title: 'ما وزنك الحالي؟',
    },
    targetWeight: {
      title: 'ما وزنك المستهدف؟',
    },
    bmr: {
      title: 'معدل الأيض الأساسي المقدّر لديك',
      description:
        'يمثّل BMR عدد السعرات التي يحتاج إليها جسمك وقت الراحة لأداء وظائفه الأساسية. وتزيد الحركة والتمارين هذا العدد.',
    },
    activityLevel: {
      title: 'ما مستوى نشاطك؟',
      description: 'اختر مستوى نشاطك اليومي خارج التمارين، مثل العمل والهوايات والحركة اليومية',
      sedentary: {
        title: 'قليل الحركة',
        description: 'عادةً أقل من 5,000 خطوة/يوم',
      },
      moderately: {
        title: 'متوسط النشاط',
        description: 'عادةً 5,000–15,000 خطوة/يوم',
      },
      veryActive: {
        title: 'نشيط جدًا',
        description: 'عادةً أكثر من 15,000 خطوة/يوم',
      },
    },
    stepGoal: {
      title: 'حدّد هدف خطواتك اليومي',
      description: 'نوصي بنحو 10,000 خطوة يوميًا لتبقى نشيطًا وتدعم صحتك',
      unit: 'خطوة',
    },
    exercise: {
      title: 'كم مرة تتمرّن؟',
      description: 'اختر عدد جلسات الرياضة أو الكارديو أو تمارين القوة التي تخطط لها كل أسبوع',
      sessionsAWeek: {
        zero: '0 جلسة / أسبوع',
        oneToThree: '1–3 جلسات / أسبوع',
        fourToSix: '4–6 جلسات / أسبوع',
        sevenPlus: '7+ جلسات / أسبوع',
      },
    },
    training: {
      title: 'هل تتمرّن حاليًا أو تخطط للبدء؟',
      description: 'لا داعي للقلق — سنستخدم إجابتك لتخصيص أهداف السعرات والنشاط',
      relaxedActivity: 'لا أتمرّن أو نشاط خفيف',
      lifting: 'تمارين الأثقال',
      cardio: 'كارديو أو رياضة ترفيهية',
      cardioAndLifting: 'كارديو وأثقال',
    },
    amr: {
      title: 'إجمالي استهلاكك اليومي المقدّر للطاقة',
      description:
        'يمثّل TDEE عدد السعرات التي تحرقها في يوم كامل، بما في ذلك الحركة والتمارين. وهذا ما تحتاج إليه للحفاظ على وزنك الحالي.',
    },
    workouts: {
      title: 'هل تريد احتساب سعرات التمرين في هدفك اليومي؟',
      include: {
        title: 'نعم، احتسب سعرات التمرين',
        description: 'يتغيّر هدفك اليومي حسب السعرات المحروقة أثناء التمرين',
      },
      keepSeparate: {
        title: 'لا، أبقها منفصلة',
        description:
          'يبقى هدفك اليومي ثابتًا بناءً على مستوى نشاطك المقدّر. وسنواصل تتبّع السعرات المحروقة.',
      },
    },
    diet: {
      title: 'ما هو نوع نظامك الغذائي؟',
      balanced: {
        title: 'متوازن',
        description: 'مزيج متساوٍ من الكربوهيدرات والبروتين والدهون',
      },
      lowCarb: {
        title: 'منخفض الكربوهيدرات',
        description: 'كربوهيدرات أقل، وبروتين ودهون أكثر',
      },
      keto: {
        title: 'كيتو',
        description: 'كربوهيدرات قليلة جدًا ودهون كثيرة',
      },
      highProtein: {
        title: 'عالي البروتين',
        description: 'بروتين إضافي لبناء العضلات والحفاظ عليها',
      },
      lowFat: {
        title: 'منخفض الدهون',
        description: 'دهون أقل ووجبات أخف',
      },
      vegetarian: {
        title: 'نباتي',
        description: 'نظام نباتي بلا لحوم ولا أسماك',
      },
    },
    recommended: 'موصى به',
    mealRouting: {
      title: 'متى تتناول عادةً أول وجبة وآخر وجبة في اليوم؟',
    },
    speed: {
      recommendation: 'تتبع السرعة الموصى بها إرشادات الصحة العامة للبالغين.',
    },
    magic: {
      progress: {
        analyzingInformation: 'جارٍ تحليل معلوماتك...',
        creatingPersonalizedPlan: 'جارٍ إنشاء خطتك الشخصية...',
        allSet: 'كل شيء جاهز',
        planReady: 'خطتك جاهزة!',
      },
      title: 'نصمّم برنامجك',
      customizingHealthPlan: 'تخصيص الخطة الصحية',
      applyingBmrFormula: 'تطبيق معادلة BMR',
      estimatingYourMetabolicAge: 'تقدير عمرك الأيضي',
      finalizingResults: 'تجهيز النتائج النهائية',
    },
  },
};
