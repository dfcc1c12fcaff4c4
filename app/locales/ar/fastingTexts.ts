export const fastingTexts = {
  fasting: {
    title: 'الصيام',
    plan: 'الخطة {{value}}',
    yourFasts: 'فترات صيامك',
    hereWillBeYourFastingHistory: 'سيظهر هنا سجل صيامك',
    startFast: 'بدء الصيام',
    endFast: 'إنهاء الصيام',
    youFastEndsIn: 'ينتهي صيامك خلال',
    extraFastingTime: 'وقت صيام إضافي',
    youFastedFor: 'مدة صيامك',
    untilNextFasting: 'حتى الصيام التالي',
    sinceLastFasting: 'منذ آخر صيام',
    timeToFast: 'حان وقت الصيام',
    fastingUntil: 'صيام {{fastingHours}} ساعة، حتى {{fastingUntil}}',
    fastingEnded: 'صيام {{fastingHours}} ساعة، انتهى: {{fastingUntil}}',
    eatingUntil: 'ساعات الأكل: {{eatingHours}}، حتى {{eatingUntil}}',
    eatingEnded: 'ساعات الأكل: {{eatingHours}}، انتهت: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning:
      'الساعات المتبقية حتى يبدأ جسمك بحرق الدهون: حوالي {{hours}}',
    yourBodySwitchesToFatBurning: 'يبدأ جسمك بحرق الدهون',
    fatBurningHours: 'ساعات حرق الدهون: حوالي {{hours}}',
    enjoyYourMealsAndStart: 'استمتع بوجباتك وابدأ الصيام عندما تكون جاهزًا',
    startFastWhenYouReady: 'ابدأ الصيام عندما تكون جاهزًا',
    nowEat: '🍎 وقت الأكل!',
    nowFast: '🔥 صم الآن!',
    enableNotificationsToReachYourFastingGoals: '<bold>فعِّل الإشعارات</bold> لتصل إلى أهداف الصيام',
    fastingPlans: 'خطط الصيام',
    modals: {
      intro: {
        title: 'المساء هو أفضل وقت لبدء الصيام',
        gotIt: 'فهمت',
        description:
          'تخطَّ وجبة رئيسية واحدة ودع الليل يقوم بمعظم العمل (ستكون نائمًا خلال أطول جزء من صيامك).',
      },
      fastingStartTime: {
        title: 'يبدأ الصيام مع انتهاء آخر وجبة لك',
        todayAt: 'اليوم عند {{at}}',
        anotherTime: 'وقت آخر',
      },
      lastEating: {
        title: 'متى تناولت آخر لقمة؟',
        description: 'سيكون هذا وقت بدء صيامك القادم',
      },
      fastingEnd: {
        title: 'متى انتهى صيامك؟',
        description: 'سيكون هذا وقت بدء نافذة الأكل',
        recordFast: 'تسجيل الصيام',
      },
      fastingLessGoal: {
        description: 'لم تصل إلى هدفك بعد. هل تريد إنهاء الصيام؟',
      },
      fastingLess9: {
        description:
          'إذا كان الفاصل بين الوجبات أقل من 9 ساعات، فلن يُعتبر صيامًا ولن يظهر في السجل.',
        cancelThisFast: 'إلغاء هذا الصيام',
      },
      longFasting: {
        title: 'فترة صيام طويلة جدًا',
        description: 'هل صمت فعلًا خلال آخر {{hours}} ساعة؟ صيام بهذا الطول يحتاج إلى إشراف طبيب.',
        yes: 'نعم',
      },
    },
    endThisFast: 'هل تريد إنهاء هذا الصيام؟',
    continueFast: 'متابعة الصيام',
    changeEndTime: 'تغيير وقت الانتهاء',
    totalFastingTime: 'إجمالي وقت الصيام',
    hrsMin: '<mono>{{hrs}}</mono> ساعة <mono>{{min}}</mono> دقيقة',
    fatBurnDuration: 'آخر ~{{hours}}<mono>{{minutes}}</mono> دقيقة: حرق دهون 🔥',
    hrs: '<mono>{{hours}}</mono> ساعة  ',
    goalNotReached: 'لم تصل إلى هدف الصيام المتقطع',
    great: 'رائع!',
    alert: {
      title: 'هل أنت متأكد من تسجيل الطعام؟',
      description: 'أنت الآن ضمن نافذة الصيام المتقطع',
    },
    notifications: {
      fasting: {
        completeTitle: 'انتهت فترة الصيام💯',
        completeDescription: 'يمكنك الأكل الآن',
      },
      eating: {
        completeTitle: 'وقت الصيام🔥',
        completeDescription: 'ابدأ الصيام لتحقيق النتائج التي تريدها',
      },
    },
    onboarding: {
      title: 'الصيام المتقطع',
      pages: {
        about: {
          title: 'المهم في الصيام هو متى تأكل، لا ماذا تأكل',
          include: 'يشمل',
          sleepTime: 'وقت النوم',
          fastingPeriod: 'فترة الصيام',
          avoidConsuming: 'تجنّب السعرات',
          eatingPeriod: 'فترة الأكل',
          enjoyMeals: 'استمتع بوجباتك',
          supportedBy: 'مدعوم من <bold>16,473</bold> خبيرًا',
          description: 'الصيام المتقطع نمط أكل منتظم يتناوب بين فترات الصيام والأكل',
          weOffer: 'كل ما ستجده هنا مبني على العلم ومصمّم ليناسبك',
        },
        stages: {
          title: 'مراحل فترة الصيام',
          description: 'أثناء الصيام، يمر الجسم بعدة مراحل',
          '11ofFasting': '11–12 ساعة صيام',
          transition: 'الانتقال إلى وضع الصيام',
          '12ofFasting': '12+ ساعة صيام',
          deepFasting: 'الصيام العميق والحالة الكيتونية',
          whenTheBody: 'عندما يستهلك جسمك الجلوكوز من آخر وجبة، يتجه إلى مخزون الدهون',
          theBodyEnters:
            'يبدأ جسمك ببطء في تحويل الدهون إلى أجسام كيتونية واستخدامها مصدرًا للطاقة. وغالبًا ما يستغرق الوصول إلى الحالة الكيتونية الكاملة أكثر من يوم.',
          rememberThat:
            'قد تبدأ هذه المراحل لديك قبل ذلك أو بعده. الصيام ليس لمن هم دون 18 عامًا، ولا للحوامل والمرضعات، ولا لمن عانى اضطرابًا في الأكل؛ وإذا كنت مصابًا بالسكري أو تتناول أدوية، فاسأل طبيبك أولًا.',
        },
        plans: {
          title: 'اختر خطة الصيام الخاصة بك',
          descriptionTwo: 'صيامك، قواعدك. اختر ما يناسبك',
          recommended: 'موصى به',
          sixteenEight:
            'خطة الصيام الأكثر شيوعًا وتوازنًا: 16 ساعة صيام و8 ساعات أكل. إيقاع سهل يساعدك على بدء الصيام دون ضغط',
          fourteenTen: 'ابدأ تدريجيًا: صيام 14 ساعة، وأكل خلال نافذة 10 ساعات',
          twentyFour: '20 ساعة صيام. 1–2 وجبة يوميًا ضمن نافذة 4 ساعات',
          twentyTwoTwo: '22 ساعة صيام. وجبة واحدة يوميًا مع نافذة أكل ساعتين',
        },
        schedule: {
          title: 'جدول صيامك',
          fasting: 'الصيام',
          eating: 'الأكل',
          eatingWindowStart: 'بداية نافذة الأكل',
          mostOften:
            'يتخطى معظم الناس الإفطار أو العشاء، أو يأكلون مرة أو مرتين فقط في اليوم، حسب الخطة. لتعرف أي وجبة تتخطاها، ابدأ باختيار وقت وجبتك الأولى.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'ابدأ تدريجيًا: صيام 14 ساعة، وأكل خلال نافذة 10 ساعات',
    },
    sixteenEight: {
      description: 'الأكثر شيوعًا! 16 ساعة صيام، 8 ساعات أكل',
    },
    twentyFour: {
      description: '20 ساعة صيام. 1–2 وجبة يوميًا ضمن نافذة 4 ساعات',
    },
    twentyTwoTwo: {
      description: '22 ساعة صيام. وجبة واحدة يوميًا مع نافذة أكل ساعتين',
    },
    sixOne: {
      description: 'يوم صيام واحد أسبوعيًا. لا تتجاوز 500 سعرة في يوم الصيام',
    },
    fiveTwo: {
      description: 'يومان صيام أسبوعيًا. افصل يومين بين أيام الصيام. ولا تنسَ شرب الماء',
    },
  },
};
