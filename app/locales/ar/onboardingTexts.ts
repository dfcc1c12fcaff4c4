export const onboardingTexts = {
  onboarding: {
    next: 'التالي',
    skip: 'تخطي',
    pagesUpdated: {
      intro: {
        title: 'متتبع التغذية Dovu',
        description: 'صوّر وجبتك لتسجيل الطعام فورًا وتحليل السعرات والمغذيات الكبرى.',
        subDescription: 'دون أي إدخال يدوي!',
        thatGood: 'رائع!',
        alreadyHaveAccount: 'لديك حساب بالفعل؟',
        signIn: 'تسجيل الدخول',
      },
      gender: {
        title: 'اختر جنسك',
        description: 'نستخدم هذه المعلومة لتقدير احتياجك من السعرات بدقة أكبر',
        male: 'ذكر',
        female: 'أنثى',
        preferNotToAnswer: 'أفضّل عدم الإجابة',
      },
      activityLevel: {
        title: 'ما مدى نشاطك في يومك المعتاد؟',
        description: 'يساعدنا ذلك على تقدير السعرات التي يحرقها جسمك يوميًا',
        sedentary: {
          title: 'جلوس معظم الوقت',
          description: 'عمل مكتبي وحركة قليلة',
        },
        lowActive: {
          title: 'حركة خفيفة',
          description: 'بعض المشي والمشاوير وأعمال المنزل',
        },
        active: {
          title: 'نشيط',
          description: 'على قدميك معظم اليوم',
        },
        veryActive: {
          title: 'نشيط جدًا',
          description: 'عمل بدني أو تمرين شاق كل يوم',
        },
      },
      before: {
        title: 'هل سبق أن تتبّعت السعرات؟',
        tried: 'جرّبت ذلك من قبل',
        never: 'لا، أبدًا',
        stillDoing: 'أتتبّعها الآن',
      },
      goal: {
        title: 'ما هو هدفك الرئيسي؟',
        loseWeight: 'خسارة الوزن',
        maintainCurrentWeight: 'الحفاظ على وزني',
        gainWeight: 'زيادة الوزن',
      },
      motivation: {
        title: ' ما الذي تريد تحسينه؟',
        lookBetter: 'مظهر أفضل',
        feelMoreConfident: 'ثقة أكبر بالنفس',
        improveOverallHealth: 'صحة عامة أفضل',
        haveMoreEnergy: 'طاقة أكثر',
        reduceStress: 'توتر أقل',
        supportMyImmuneHealth: 'دعم مناعتي',
        improveFocusAndClarity: 'تركيز وصفاء ذهني أفضل',
        detoxAndReset: 'ديتوكس وبداية جديدة',
        prepareForSpecialEvent: 'الاستعداد لمناسبة خاصة',
      },
      weAreHere: {
        title: 'نحن هنا من أجلك!',
        soundsGreat: 'رائع',
        description: 'بعض الأيام سهل وبعضها صعب. وسنكون معك في كل الأحوال حتى تصل إلى هدفك.',
      },
      longTerm: {
        title: 'يمنحك Dovu نتائج تدوم طويلًا',
        subDescription: '80% من مستخدمي Dovu يحافظون على تقدّمهم حتى بعد ستة أشهر',
      },
      birthday: {
        title: 'في أي سنة وُلدت؟',
        description: 'يساعدنا عمرك على تخصيص خطة صيام تناسبك',
      },
      units: {
        title: 'أي وحدات قياس تفضّل؟',
        description: 'سيُطبَّق نظام القياس الذي تختاره على كل القياسات في التطبيق',
        metric: 'متري (م، كغ، مل)',
        imperial: 'إمبراطوري (قدم، رطل، fl oz)',
      },
      height: {
        title: 'كم طولك؟',
        description: 'رقم تقريبي يكفي',
      },
      weight: {
        title: 'كم وزنك؟',
        description: 'رقم تقريبي يكفي',
      },
      targetWeight: {
        title: 'أدخل وزنك المستهدف',
        description: 'سيسهّل ذلك متابعة تقدّمك',
      },
      greatGoal: {
        titles: {
          loseWeight: 'خسارة <highlight>{{value}}</highlight> هدف واقعي — وأسهل مما تتوقع',
          gainWeight: 'زيادة <highlight>{{value}}</highlight> هدف واقعي — وأسهل مما تتوقع',
          maintainCurrentWeight: 'الحفاظ على <highlight>{{value}}</highlight> أسهل مما تتوقع',
        },
        description: 'يقول 92% من المستخدمين إن تقدّمهم ملحوظ مع Dovu وإن النتائج تدوم',
        imReadyToStart: 'لنبدأ!',
      },
      workouts: {
        title: 'كم مرة تتمرّن؟',
        description: 'يساعدنا ذلك على حساب احتياجك اليومي من السعرات بدقة أكبر',
        regularly: {
          title: 'بانتظام',
          description: '3–5 مرات في الأسبوع أو أكثر',
        },
        sometimes: {
          title: 'أحيانًا',
          description: 'مرة أو مرتان في الأسبوع',
        },
        rarelyOrNever: {
          title: 'نادرًا أو أبدًا',
          description: 'أقل من مرة في الأسبوع',
        },
      },
      speed: {
        titles: {
          default: 'بأي سرعة تريد الوصول إلى هدفك؟',
          maintainCurrentWeight: 'من الطبيعي أن يتغيّر وزنك قليلًا',
        },
        sliderTitles: {
          loseWeight: 'معدل خسارة الوزن في الأسبوع',
          gainWeight: 'معدل زيادة الوزن في الأسبوع',
        },
        slow: 'بطيء',
        recommended: 'موصى به',
        optimal: 'مثالي',
        fast: 'سريع',
        dangerous: 'خطر',
        notes: {
          loseWeight: 'خسارة {{value}} في الأسبوع معدل آمن ومستدام لمعظم الناس',
          gainWeight:
            'زيادة الوزن السريعة ({{value}} في الأسبوع) قد تسرّع النتائج، لكنها قد تزيد الدهون أيضًا',
          maintainCurrentWeight:
            'قد يتغيّر بمقدار {{value}} خلال الأسبوع. هذا طبيعي لدى الأصحاء ولا يعني كسب الدهون أو خسارتها',
        },
      },
      addCalories: {
        title: 'هل نعدّل السعرات عندما تتمرّن؟',
        description: 'يساعدك ذلك على تجنّب نقص الأكل في أيام النشاط',
      },
      looseTwice: {
        titles: {
          loseWeight: 'يخسر الناس وزنًا أكبر مع التوجيه مما يخسرونه بمفردهم',
          gainWeight: 'يكسب الناس وزنًا أكبر مع التوجيه مما يكسبونه بمفردهم',
          maintainCurrentWeight: 'الحفاظ على الوزن مع التوجيه أسهل بمرتين منه دون مساعدة',
        },
        description: 'يقول مستخدمونا إن التطبيق ساعدهم على خسارة الوزن والحفاظ على النتيجة.',
        note: 'يساعدك Dovu على اتباع خطة والالتزام بها',
        goingSoloDesc: 'بمفردك',
        withDovuDesc: 'مع Dovu',
      },
      trackNutrition: {
        title: 'كم يومًا متتاليًا تريد أن تلتزم؟',
        description: 'حتى السلاسل القصيرة تبني عادات قوية',
        days50: {
          title: '50 يومًا على التوالي',
          description: 'ممتاز',
        },
        days30: {
          title: '30 يومًا على التوالي',
          description: 'مذهل',
        },
        days14: {
          title: '14 يومًا على التوالي',
          descriptionUpd: 'رائع',
        },
        days7: {
          title: '7 أيام على التوالي',
          description: 'جيد',
        },
      },
      habit: {
        title: 'الاستمرارية تبني العادة',
        description: 'اختر وقتًا للتسجيل وحافظ عليه كل يوم. وسرعان ما يصبح عاديًا مثل تنظيف أسنانك.',
        gotIt: 'فهمت!',
      },
      trackMeals: {
        title: 'كيف تخطط لتتبّع وجباتك؟',
        everyMeal: {
          title: 'كل وجبة',
          description: 'بما في ذلك الوجبات الخفيفة والمشروبات',
        },
        onlyMainMeals: {
          title: 'الوجبات الرئيسية فقط',
          description: 'الإفطار والغداء والعشاء',
        },
        whenIRemember: {
          title: 'عندما أتذكّر',
          description: 'يكفي تذكير أو اثنان',
        },
        occasionally: {
          title: 'من حين إلى آخر',
          description: 'لإلقاء نظرة بين حين وآخر',
        },
      },
      ultimateChoice: {
        title: 'يعتمد Dovu AI على أكثر من <highlight>200 مليون</highlight> سجل طعام',
        description: 'تساعد سجلات المستخدمين الحقيقية Dovu على تقدير السعرات بدقة 92%',
      },
      badEatingHabits: {
        title: 'ما العادات التي تريد تحسينها؟',
        iLoveChocolateAndCandy: 'أحب الشوكولاتة والحلوى',
        sodaIsMyBestFriend: 'المشروبات الغازية صديقتي المفضلة',
        iConsumeALotOfSaltyFood: 'آكل الكثير من الطعام المالح',
        imAMidnightSnacker: 'آكل في منتصف الليل',
        junkFoodIsMyGuiltyPleasure: 'الوجبات السريعة نقطة ضعفي',
        iEatWheneverIFeelBad: 'آكل كلما شعرت بالضيق',
        iTendToOvereat: 'أميل إلى الإفراط في الأكل',
        iWantsSayNoToADrink: 'لا أقاوم المشروبات الكحولية',
        noneOfTheAbove: 'لا شيء مما سبق',
      },
      dietType: {
        title: 'ما هو نوع نظامك الغذائي؟',
        description: 'سنستخدمه لضبط خطتك الشخصية',
        balanced: {
          title: 'متوازن',
          description: 'القليل من كل شيء، دون ممنوعات',
        },
        lowCarb: {
          title: 'منخفض الكربوهيدرات',
          description: 'خبز ومعكرونة وسكر أقل',
        },
        keto: {
          title: 'كيتو',
          description: 'كربوهيدرات شبه معدومة ودهون كثيرة',
        },
        highProtein: {
          title: 'عالي البروتين',
          description: 'لحوم وأسماك وبيض وبقوليات أكثر',
        },
        lowFat: {
          title: 'منخفض الدهون',
          description: 'أطعمة قليلة الدهن، مع القليل من الزيت والزبدة',
        },
        vegetarian: {
          title: 'نباتي',
          description: 'بلا لحوم ولا أسماك',
        },
        balancedDescription: 'يسهل الالتزام به، في المنزل وخارجه',
        lowCarbDescription: 'طاقة ثابتة مع حلويات ونشويات أقل',
        ketoDescription: 'خطة صارمة لمن لا يشتاق إلى الخبز',
        highProteinDescription: 'يُشبعك لفترة أطول ويدعم عضلاتك',
        lowFatDescription: 'وجبات أخف بحصص أكبر',
      },
      dietaryRestriction: {
        title: 'هل لديك قيود غذائية يجب أن نعرفها؟',
        lactoseFree: 'خالٍ من اللاكتوز',
        sugarFree: 'خالٍ من السكر',
        glutenFree: 'خالٍ من الغلوتين',
        nutFree: 'خالٍ من المكسرات والفول السوداني',
        none: 'لا يوجد',
      },
      clock: {
        title: 'طريقة أكلنا مهمة بقدر توقيته',
        description: 'مواعيد الوجبات المنتظمة تجعلك تصل إلى المائدة جائعًا، لا متضوّرًا جوعًا.',
        gotIt: 'فهمت!',
      },
      countMeals: {
        title: 'كم وجبة تأكل في اليوم؟',
      },
      fasting: {
        title: 'هل جرّبت الصيام المتقطع؟',
        yeahIMDoingItNow: 'نعم، أفعل ذلك الآن',
        yeahTriedItButNotAnymore: 'نعم، جرّبته، لكنني توقفت',
        noButSoundsCool: 'لا، لكن الفكرة تعجبني',
        nopeNoIdeaWhatThatIs: 'لا، لا أعرف ما هو',
        nopeAndIMNotInterested: 'لا، والأمر لا يهمّني',
      },
      mealRouting: {
        title: 'متى تتناول عادةً أول وجبة وآخر وجبة في اليوم؟',
        firstMeal: 'أول وجبة',
        lastMeal: 'آخر وجبة',
      },
      where: {
        title: 'هل تأكل خارج المنزل؟',
        onlyAtHome: 'في المنزل فقط',
        sometimes: 'أحيانًا',
        often: 'غالبًا',
      },
      notification: {
        title: 'حقّق هدفك أسرع وأسهل 🚀',
        allowNotifications: 'السماح بالإشعارات',
        description: 'يكفي تذكير قصير وقت الوجبة لتواصل التسجيل. فعِّل التذكيرات ودع الباقي علينا.',
      },
      magic: {
        title: 'نصمّم برنامجك',
        customizingHealthPlan: 'تخصيص الخطة الصحية',
        applyingBmrFormula: 'تطبيق معادلة BMR',
        estimatingYourMetabolicAge: 'تقدير عمرك الأيضي',
        finalizingResults: 'تجهيز النتائج النهائية',
      },
      personalPlan: {
        title: 'تهانينا!',
        description: 'خطتك الصحية الشخصية جاهزة!',
        youCanReach: 'يمكنك الوصول إلى',
        reachDate: '{{value}} بحلول {{date}}!',
        kcalDay: 'كيلو كالوري / يوم',
        carbsPercent: 'الكربوهيدرات ({{value}}%)',
        proteinPercent: 'البروتين ({{value}}%)',
        fatPercent: 'الدهون ({{value}}%)',
        youCanEditThisAnytime: 'يمكنك تعديل ذلك في أي وقت',
        howToReachYourGoals: 'كيف تصل إلى أهدافك',
        howToKeepYourWeight: 'كيف تحافظ على وزنك',
        youSeePositiveEffects: 'ستلاحظ قريبًا آثارًا إيجابية على صحتك',
        letsGetStarted: 'لنبدأ!',
        trackYourFood: 'تتبّع طعامك — اجعله عادة',
        followYourDailyCalorieRecommendation: 'التزم بالسعرات اليومية الموصى بها',
        balanceYourCarbs: 'وازن بين الكربوهيدرات والبروتين والدهون',
        reducedRiskOfDiabetes: 'الأكل الجيد وزيادة الحركة قد يقللان خطر الإصابة بالسكري من النوع 2',
      },
      cheatMeal: {
        title: 'هل تريد أن تأكل أكثر قليلًا في نهاية الأسبوع؟',
        description:
          'أحيانًا تسهّل وجبة مفتوحة في نهاية الأسبوع الالتزام بأهدافك. إنها مجرد فكرة <bold>— خطتك، قواعدك!</bold>',
        saturdaysSundays: 'نعم، السبت والأحد',
        fridaysSaturdaysSundays: 'نعم، الجمعة والسبت والأحد',
        fridaysSaturdays: 'نعم، الجمعة والسبت',
        noIdRatherNot: 'لا، أفضّل عدم ذلك',
        notSureMaybe: 'لا أعرف، ربما',
      },
      weekdays: {
        title: 'لا تقلق، سنساعدك على البقاء على المسار!',
        description:
          'في نهاية الأسبوع ستكون أهداف السعرات أعلى إذا سمحت خطتك بذلك، فاستمتع بوقتك! لكن خسارة الوزن ستستغرق وقتًا أطول.',
        keepingDescription:
          'إذا سمحت خطتك بذلك، ستكون أهداف السعرات أعلى في نهاية الأسبوع وأقل قليلًا في بقية الأيام. استمتع بوقتك!',
        gainingDescription: 'في نهاية الأسبوع ستكون أهداف السعرات أعلى، فاستمتع بوقتك!',
        cool: 'رائع',
        weekendCalorieGoals: 'أهداف السعرات في نهاية الأسبوع',
      },
      review: {
        title: 'ادعمنا بتقييمك',
        appRatingBadge: {
          title: 'التقييم العام في المتجر',
          description: 'أكثر من 100 ألف تقييم للتطبيق',
        },
        subtitle: 'صُنع Dovu لأشخاص مثلك',
        description: 'يثق به أكثر من 3,000,000 مستخدم',
        textOne:
          'كنت أتوقف عن تدوين طعامي بعد ثلاثة أيام. الآن ألتقط صورة 📸 ويُسجَّل غدائي! لا ميزان ولا بحث. لم أعد أستغني عنه!',
        textTwo:
          'يتعرّف Dovu من الصورة حتى على يخنة جدتي! أصحّح مكونًا بين حين وآخر، وهذا كل شيء. عائلتي كلها تستخدمه الآن.',
        textThree: 'أصوّر طبقي قبل أول لقمة — هذا كل شيء! يستغرق ذلك بضع ثوانٍ. أخيرًا أعرف ماذا آكل.',
        authorOne: 'مارتا',
        authorTwo: 'يوناس',
        authorThree: 'ليلى',
      },
      fiberIntakeFrequency: {
        title: 'كم مرة تناولت أطعمة غنية بالألياف الأسبوع الماضي؟',
        everyDay: 'كل يوم',
        aFewTimes: 'بضع مرات',
        rarely: 'نادرًا',
        hardToRemember: 'لا أتذكّر جيدًا',
      },
      energyDipsFrequency: {
        title: 'هل تشعر كثيرًا بهبوط في الطاقة؟',
        daily: 'يوميًا',
        fewTimesWeek: 'بضع مرات في الأسبوع',
        rarely: 'نادرًا',
        notSure: 'لا أعرف',
      },
      wakeRested: {
        title: 'هل تستيقظ مرتاحًا؟',
        almostAlways: 'دائمًا تقريبًا',
        often: 'غالبًا',
        sometimes: 'أحيانًا',
        rarely: 'نادرًا',
        never: 'أبدًا',
      },
      dietAffectsSleep: {
        title: 'هل يؤثر نظامك الغذائي في نومك؟',
        yes: 'نعم',
        sometimes: 'أحيانًا',
        no: 'لا',
        dontKnow: 'لا أعرف',
      },
      goalApproach: {
        title: 'كيف تود الوصول إلى هدفك؟',
        onMyOwn: 'بمفردي',
        withPartner: 'مع شريك',
        inGroup: 'في مجموعة',
        notSureYet: 'لم أقرّر بعد',
      },
      healthData: {
        button: 'تفعيل المزامنة',
        later: 'لاحقًا',
        descriptionAndroid:
          'اربط Health Connect لتتبّع نشاطك وخطواتك والسعرات المحروقة تلقائيًا — ستحصل على بيانات دقيقة، وتتحكّم بنظامك الغذائي بشكل أفضل، وتصل إلى أهدافك أسرع',
      },
      healthConditions: {
        title: 'هل لديك أي مما يلي؟',
        description: 'إذا كان لديك أي منها، فاعرض خطتك على طبيبك قبل أن تبدأ',
        depression: 'اكتئاب / قلق',
        highBloodPressure: 'ارتفاع ضغط الدم',
        highCholesterol: 'ارتفاع الكوليسترول',
        heartDesease: 'مرض في القلب',
        other: 'غير ذلك',
        noneOfTheAbove: 'لا شيء مما سبق',
      },
      diabetes: {
        title: 'هل شُخّصت إصابتك بالسكري؟',
        type1: 'النوع 1',
        type2: 'النوع 2',
        preDiabetes: 'ما قبل السكري',
        no: 'لا',
      },
      weightLossMedication: {
        title: 'هل تتناول دواءً لإنقاص الوزن؟',
        description: 'مثل أوزمبيك أو ويغوفي أو ما يشبههما',
        yes: 'نعم',
        no: 'لا',
        consideringIt: 'أفكّر في ذلك',
      },
      eatingDisorder: {
        title: 'هل لديك تشخيص حالي باضطراب في الأكل؟',
        description: 'يشمل ذلك الشره المرضي أو فقدان الشهية أو ما يشبههما',
        yes: 'نعم',
        no: 'لا',
      },
      empathy: {
        title: 'شكرًا لمشاركتك',
        description:
          'جسمك وهدفك يحددان خطتك؛ اعرضها على طبيبك أيضًا. سيساعدك Dovu على بناء عادات صحية أفضل، وجبة بعد وجبة.',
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
    mini: {
      intro: {
        title: 'أهلًا بك!\nلنكمل الآن خطتك',
        description: 'نحتاج إلى بعض التفاصيل لإعداد ملفك الشخصي',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'كاميرتك أصبحت الآن متتبعًا للتغذية',
        },
        longTerm: {
          title: 'انسَ الحساب اليدوي.\nفقط صوّر وجبتك.',
          description:
            'لا ميزان ولا بحث ولا كتابة بعد اليوم — Dovu يسجّل السعرات والمغذيات الكبرى من صورة واحدة',
        },
        unhealthyHealthy: {
          title: '"غير صحي" لا يعني دائمًا سعرات أكثر',
          description: 'يُظهر Dovu ما في طعامك فعلًا — لتواصل أكل ما ظننت أن عليك التخلي عنه',
        },
        weAreHere: {
          title: 'من مستخدمي Dovu ما زالوا على المسار بعد ستة أشهر',
          footnote: 'بناءً على استطلاع لمستخدمي Dovu، 2026',
        },
      },
    },
    goalAndFocus: 'الهدف والتركيز',
    bodyData: 'بيانات الجسم',
    lifestyle: 'نمط الحياة',
    eatingHabits: 'عادات الأكل',
  },
  gotIt: 'فهمت',
  custom: 'مخصص',
  barrierDifficulties: {
    question1: {
      title: 'ما أصعب شيء بالنسبة إليك في الأكل الصحي؟',
      foodCravings: 'الرغبة الشديدة في الأكل',
      lateNightSnacking: 'الأكل في وقت متأخر من الليل',
      unhealthyHabits: 'عادات غير صحية',
      test: 'جرّب',
    },
    question2: {
      title: 'ما الذي يصعّب عليك الاستمرار؟',
      busySchedule: 'جدول مزدحم',
      tooManyRestrictions: 'قيود كثيرة جدًا',
      lackOfSupport: 'نقص الدعم',
    },
    question3: {
      title: 'ما هو أكبر تحدٍّ لديك؟',
      lackOfTime: 'ضيق الوقت',
      cravings: 'الرغبة الشديدة في الأكل',
      stayingConsistent: 'الاستمرارية',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'ما الحلويات التي يصعب عليك التقليل منها؟',
      sodaOrSweetDrinks: 'المشروبات الغازية أو المحلاة',
      junkFoodSnacks: 'وجبات خفيفة غير صحية',
      chocolateAndCandy: 'الشوكولاتة والحلوى',
    },
    question2: {
      title: 'أي عادة تشبهك أكثر؟',
      saltySnackCravings: 'الرغبة في المقرمشات المالحة',
      lateNightSnacking: 'الأكل في وقت متأخر من الليل',
      eatingWhenStressed: 'الأكل عند التوتر',
    },
    question3: {
      title: 'ما الذي يحدث لك غالبًا؟',
      tendToOvereat: 'آكل غالبًا أكثر مما أنوي',
      portionsGetTooBig: 'حصصي غالبًا أكبر مما أحتاج',
      snackTooOften: 'أتناول وجبات خفيفة كثيرًا',
    },
    question4: {
      title: 'كم مرة تشرب الكحول؟',
      alcoholOften: 'غالبًا',
      alcoholSometimes: 'أحيانًا',
      alcoholRarelyOrNever: 'نادرًا أو أبدًا',
    },
  },
  eatingOutChallenge: {
    title: 'ما الأصعب عندما تأكل خارج المنزل؟',
    fewHealthy: 'خيارات صحية قليلة',
    nothingFine: 'لا شيء، لا أواجه صعوبة',
    notKnowingCalories: 'عدم معرفة السعرات',
    portionsTooBig: 'الحصص كبيرة جدًا',
  },
  calorieGuessing: {
    title: 'ما مدى سهولة تخمين سعرات وجبة ما؟',
    haveNoIdea: 'لا فكرة لدي',
    easy: 'سهل',
    moreOrLess: 'نوعًا ما',
    hard: 'صعب',
  },
  orderingStyle: {
    title: 'عندما تطلب الطعام، كيف تختار؟',
    balance: 'أوازن بين الطعم والصحة',
    healthiestOption: 'أختار الخيار الصحي',
    goForTaste: 'الطعم أولًا',
    dependsOnMood: 'حسب مزاجي',
  },
  alcoholRegularity: {
    title: 'كم مرة تشرب الكحول؟',
    moreThanOnce: 'أكثر من مرة في الأسبوع',
    fewAMonth: 'بضع مرات في الشهر',
    fewAYear: 'بضع مرات في السنة',
    doNotRemember: 'لا أتذكّر آخر مرة',
  },
  alcoholAmount: {
    title: 'عندما تشرب، كم تشرب عادةً؟',
    oneDrink: 'كأس واحدة فقط',
    twoToThree: 'كأسان أو ثلاث',
    more: 'أكثر من ذلك',
    doNotDrink: 'لا أشرب الكحول',
  },
  alcoholInsight: {
    title: 'الكحول يُحتسب مرتين',
    subtitle: 'يضيف الكحول سعرات بنفسه ومن خلال الوجبة التي ترافقه. ومن السهل إغفال كليهما.',
    note: 'المصدر: Kwok وآخرون، British Journal of Nutrition (2019)',
  },
};
