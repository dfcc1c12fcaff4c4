export const settingsTexts = {
  settings: {
    title: 'الإعدادات',
    viewStatistics: 'عرض الإحصائيات',
    viewAll: 'عرض الكل',
    healthData: 'البيانات الصحية',
    appSettings: 'إعدادات التطبيق',
    beginAgain: {
      title: 'ابدأ من جديد',
      alert: {
        title: 'البدء من جديد؟',
        description:
          'سيُحذف تقدّمك وجميع سجلاتك، وستتمكن من حساب هدف السعرات من جديد. هل تريد المتابعة؟',
        startFresh: 'ابدأ من جديد',
      },
    },
    stopFastingTracker: {
      title: 'إيقاف متتبع الصيام',
      alert: {
        title: 'إيقاف متتبع الصيام؟',
        description: 'سيؤدي ذلك إلى إيقاف خطة الصيام الحالية. يمكنك بدؤها من جديد في أي وقت',
        stopPlan: 'إيقاف الخطة',
      },
    },
    burnedCalories: {
      title: 'السعرات المحروقة',
      description: 'أضف النشاط إلى هدفك اليومي',
    },
    metricSystem: {
      title: 'النظام المتري',
      switch: {
        turnOff: 'أوقفه لاستخدام الوحدات الإمبراطورية',
        turnOn: 'فعِّله لاستخدام الوحدات المترية',
      },
    },
    language: 'اللغة',
    speech: 'التحويل إلى نص',
    account: 'الحساب',
    signIn: 'تسجيل الدخول',
    profile: 'الملف الشخصي',
    signOut: 'تسجيل الخروج',
    wantToSignOut: 'هل تريد تسجيل الخروج؟',
    other: 'أخرى',
    rate: 'قيّم التطبيق',
    support: 'تواصل مع الدعم',
    termsConditions: 'الشروط والأحكام',
    confidentiality: 'سياسة الخصوصية',
    supportError: {
      title: 'لم يتم إعداد تطبيق البريد الإلكتروني لديك',
      openMail: 'فتح البريد',
    },
    calorieGoal: {
      title: 'هدف السعرات الحرارية',
      description:
        'عند تعديل هدف السعرات يدويًا، تذكّر أن ذلك قد يؤثر في خسارة الوزن أو في أهدافك الصحية.',
      kcalDay: 'كيلو كالوري / يوم',
      save: 'حفظ',
      alert: {
        title: 'الهدف منخفض جدًا',
        description:
          'لأسباب صحية، يجب ألا يقل هدف السعرات اليومية عن 1500 كيلو كالوري للنساء و1800 كيلو كالوري للرجال. يرجى اختيار هدف أعلى للمتابعة.',
        gotIt: 'تم',
      },
      unsafe: 'مع هدفك اليومي الحالي، قد ينخفض وزنك أكثر مما هو مفيد لصحتك.',
      raise: 'الرفع إلى {{value}}',
      keep: 'الإبقاء على {{value}}',
    },
    fastingReminders: 'تذكيرات الصيام',
    macrosView: {
      title: 'عرض المغذيات الكبرى',
      description: 'اضغط على الشخصية لترى تفاصيل المغذيات الكبرى',
    },
  },
  deleteAccount: {
    title: 'حذف الحساب',
    areYouSure: 'هل أنت متأكد من رغبتك في حذف حسابك؟',
    intro: 'سيؤدي ذلك إلى حذف كل بياناتك في التطبيق فورًا دون إمكانية استعادتها.',
    deviceTitle: 'حذف كل البيانات على هذا الجهاز؟',
    accountStays: 'إذا كان لديك حساب، فسيبقى. لحذفه أيضًا، سجّل الدخول أولًا.',
    signedOutTitle: 'تم تسجيل خروجك',
    signedOutDescription: 'لم يُحذف حسابك، وكل شيء ما زال هنا. سجّل الدخول مجددًا، ثم احذفه.',
    errorTitle: 'حدث خطأ أثناء حذف حسابك.',
    errorOk: 'حسنًا',
    errorSupport: 'الدعم',
    description: 'ستُحذف أيضًا صورك وحسابك.',
  },
  catReview: 'هل ترغب في تقييم التطبيق؟ مياو مياو...',
  tryNewLook: 'جرّب مظهرًا جديدًا!',
  customizeYourTracking: 'خصّص تتبّعك',
  customizeYourTrackingFirstDescription:
    'لبطّك أصدقاء جدد! قل مرحبًا للقندس والكابيبارا والباندا والقط والكائن الفضائي.',
  customizeYourTrackingDescriptionSecond2: 'اضغط على زر "Paw" واختر مظهرك المفضل — هيا نتتبّع معًا!',
};
