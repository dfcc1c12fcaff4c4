export const onboardingTexts = {
  onboarding: {
    next: 'הבא',
    skip: 'דלג',
    pagesUpdated: {
      intro: {
        title: 'מעקב התזונה Dovu',
        description: 'צלמו את הארוחה — האוכל, הקלוריות והמאקרו יירשמו מיד.',
        subDescription: 'בלי להקליד כלום!',
        thatGood: 'מעולה!',
        alreadyHaveAccount: 'כבר יש לכם חשבון?',
        signIn: 'התחברות',
      },
      gender: {
        title: 'בחרו מגדר',
        description: 'כך נוכל להעריך טוב יותר כמה קלוריות אתם צריכים',
        male: 'זכר',
        female: 'נקבה',
        preferNotToAnswer: 'עדיף לא לענות',
      },
      activityLevel: {
        title: 'עד כמה פעיל היום הרגיל שלכם?',
        description: 'כך נוכל להעריך כמה קלוריות הגוף שלכם שורף ביום',
        sedentary: {
          title: 'בעיקר ישיבה',
          description: 'עבודה משרדית, מעט תנועה',
        },
        lowActive: {
          title: 'תנועה קלה',
          description: 'קצת הליכה, סידורים ועבודות בית',
        },
        active: {
          title: 'פעיל',
          description: 'על הרגליים רוב היום',
        },
        veryActive: {
          title: 'פעיל מאוד',
          description: 'עבודה פיזית או אימון קשה בכל יום',
        },
      },
      before: {
        title: 'עקבתם פעם אחר קלוריות?',
        tried: 'ניסיתי בעבר',
        never: 'אף פעם',
        stillDoing: 'אני עושה את זה עכשיו',
      },
      goal: {
        title: 'מה היעד העיקרי שלכם?',
        loseWeight: 'ירידה במשקל',
        maintainCurrentWeight: 'שמירה על המשקל',
        gainWeight: 'עלייה במשקל',
      },
      motivation: {
        title: ' מה הייתם רוצים לשפר?',
        lookBetter: 'להיראות טוב יותר',
        feelMoreConfident: 'להרגיש ביטחון עצמי',
        improveOverallHealth: 'לשפר את הבריאות הכללית',
        haveMoreEnergy: 'לקבל יותר אנרגיה',
        reduceStress: 'להפחית מתח',
        supportMyImmuneHealth: 'לתמוך במערכת החיסון',
        improveFocusAndClarity: 'לשפר ריכוז וצלילות',
        detoxAndReset: 'להתנקות ולהתאפס',
        prepareForSpecialEvent: 'להתכונן לאירוע מיוחד',
      },
      weAreHere: {
        title: 'אנחנו כאן בשבילכם!',
        soundsGreat: 'נשמע טוב',
        description: 'יהיו ימים קלים ויהיו ימים פחות קלים. נהיה איתכם בכולם, עד ליעד.',
      },
      longTerm: {
        title: 'עם Dovu התוצאות נשארות לטווח ארוך',
        subDescription: '80% ממשתמשי Dovu שומרים על ההתקדמות גם אחרי שישה חודשים',
      },
      birthday: {
        title: 'באיזו שנה נולדתם?',
        description: 'הגיל יעזור לנו להתאים לכם תוכנית צום אישית',
      },
      units: {
        title: 'באילו יחידות אתם משתמשים?',
        description: 'שיטת המידות שתבחרו תחול על כל המדידות באפליקציה',
        metric: 'מטרית (מ׳, ק״ג, מ״ל)',
        imperial: 'אימפריאלית (רגל, פאונד, אונקיה)',
      },
      height: {
        title: 'מה הגובה שלכם?',
        description: 'גם בערך זה בסדר גמור',
      },
      weight: {
        title: 'מה המשקל שלכם?',
        description: 'גם בערך זה בסדר גמור',
      },
      targetWeight: {
        title: 'הזינו את משקל היעד',
        description: 'כך יהיה לכם קל יותר לעקוב אחר ההתקדמות',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'ירידה של <highlight>{{value}}</highlight> היא יעד מציאותי — וקל יותר ממה שחשבתם',
          gainWeight:
            'עלייה של <highlight>{{value}}</highlight> היא יעד מציאותי — וקל יותר ממה שחשבתם',
          maintainCurrentWeight: 'לשמור על <highlight>{{value}}</highlight> קל יותר ממה שחשבתם',
        },
        description: '92% מהמשתמשים אומרים שרואים את ההתקדמות עם Dovu ושהתוצאות נשמרות',
        imReadyToStart: 'אפשר להתחיל',
      },
      workouts: {
        title: 'באיזו תדירות אתם מתאמנים?',
        description: 'כך נוכל לחשב טוב יותר את צורכי הקלוריות היומיים',
        regularly: {
          title: 'באופן קבוע',
          description: '3-5 פעמים בשבוע או יותר',
        },
        sometimes: {
          title: 'לפעמים',
          description: '1-2 פעמים בשבוע',
        },
        rarelyOrNever: {
          title: 'לעיתים רחוקות או אף פעם',
          description: 'פחות מפעם בשבוע',
        },
      },
      speed: {
        titles: {
          default: 'באיזה קצב תרצו להגיע ליעד?',
          maintainCurrentWeight: 'המשקל משתנה מעט באופן טבעי',
        },
        sliderTitles: {
          loseWeight: 'קצב ירידה שבועי',
          gainWeight: 'קצב עלייה שבועי',
        },
        slow: 'איטי',
        recommended: 'מומלץ',
        optimal: 'מיטבי',
        fast: 'מהיר',
        dangerous: 'מסוכן',
        notes: {
          loseWeight: 'ירידה של {{value}} בשבוע נחשבת לקצב בטוח, שרוב האנשים מצליחים להתמיד בו',
          gainWeight: 'עלייה מהירה ({{value}} בשבוע) מקרבת את התוצאות, אבל עלולה להוסיף יותר שומן',
          maintainCurrentWeight:
            'הוא יכול להשתנות ב-{{value}} במהלך השבוע. אצל אנשים בריאים זה נורמלי ולא אומר שעליתם או ירדתם בשומן',
        },
      },
      addCalories: {
        title: 'להתאים את הקלוריות כשאתם מתאמנים?',
        description: 'כך לא תאכלו פחות מדי בימים פעילים',
      },
      looseTwice: {
        titles: {
          loseWeight: 'עם ליווי יורדים יותר במשקל מאשר לבד',
          gainWeight: 'עם ליווי עולים יותר במשקל מאשר לבד',
          maintainCurrentWeight: 'עם ליווי קל פי שניים לשמור על המשקל מאשר לבד',
        },
        description:
          'המשתמשים שלנו מספרים שהאפליקציה עזרה להם להגיע לירידה במשקל שנשמרת לאורך זמן.',
        note: 'עם Dovu קל לפעול לפי תוכנית ולהתמיד בה',
        goingSoloDesc: 'לבד',
        withDovuDesc: 'עם Dovu',
      },
      trackNutrition: {
        title: 'כמה תרצו להתמיד?',
        description: 'גם רצפים קצרים בונים הרגלים חזקים',
        days50: {
          title: '50 ימים ברצף',
          description: 'נפלא',
        },
        days30: {
          title: '30 ימים ברצף',
          description: 'מדהים',
        },
        days14: {
          title: '14 ימים ברצף',
          descriptionUpd: 'נהדר',
        },
        days7: {
          title: '7 ימים ברצף',
          description: 'טוב',
        },
      },
      habit: {
        title: 'התמדה בונה הרגל',
        description:
          'בחרו רגע קבוע לתיעוד ושמרו עליו בכל יום. מהר מאוד זה ירגיש טבעי כמו צחצוח שיניים.',
        gotIt: 'הבנתי!',
      },
      trackMeals: {
        title: 'איך אתם מתכננים לתעד ארוחות?',
        everyMeal: {
          title: 'כל ארוחה',
          description: 'כולל נשנושים ומשקאות',
        },
        onlyMainMeals: {
          title: 'רק ארוחות עיקריות',
          description: 'בוקר, צהריים וערב',
        },
        whenIRemember: {
          title: 'כשנזכרים',
          description: 'תזכורת או שתיים יעזרו',
        },
        occasionally: {
          title: 'מדי פעם',
          description: 'רק כדי לבדוק מה המצב',
        },
      },
      ultimateChoice: {
        title: 'יותר מ-<highlight>200 מיליון</highlight> תיעודי ארוחות מניעים את Dovu AI',
        description: 'בזכות תיעודים של משתמשים אמיתיים Dovu מעריכה קלוריות בדיוק של 92%',
      },
      badEatingHabits: {
        title: 'אילו הרגלים תרצו לשפר?',
        iLoveChocolateAndCandy: 'שוקולד וממתקים הם החולשה שלי',
        sodaIsMyBestFriend: 'משקה מוגז הוא החבר הכי טוב שלי',
        iConsumeALotOfSaltyFood: 'יש לי חולשה למלוח',
        imAMidnightSnacker: 'נשנושים באמצע הלילה',
        junkFoodIsMyGuiltyPleasure: 'ג׳אנק פוד הוא החטא הקטן שלי',
        iEatWheneverIFeelBad: 'אוכל מנחם כשרע לי',
        iTendToOvereat: 'יוצא לי לאכול יותר מדי',
        iWantsSayNoToADrink: 'קשה לי לסרב לכוסית',
        noneOfTheAbove: 'אף אחד מאלה',
      },
      dietType: {
        title: 'מה סוג התזונה שלכם?',
        description: 'לפיו נתאים לכם תוכנית אישית',
        balanced: {
          title: 'מאוזנת',
          description: 'קצת מהכל, שום דבר לא אסור',
        },
        lowCarb: {
          title: 'דלת פחמימות',
          description: 'פחות לחם, פסטה וסוכר',
        },
        keto: {
          title: 'קטו',
          description: 'כמעט בלי פחמימות, הרבה שומן',
        },
        highProtein: {
          title: 'עתירת חלבון',
          description: 'יותר בשר, דגים, ביצים וקטניות',
        },
        lowFat: {
          title: 'דלת שומן',
          description: 'אוכל רזה, מעט שמן וחמאה',
        },
        vegetarian: {
          title: 'צמחונית',
          description: 'בלי בשר ובלי דגים',
        },
        balancedDescription: 'קל להתמיד, בבית וגם בחוץ',
        lowCarbDescription: 'אנרגיה יציבה עם פחות מתוק ועמילן',
        ketoDescription: 'תוכנית קפדנית למי שהלחם לא חסר לו',
        highProteinDescription: 'משביעה לאורך זמן ותומכת בשרירים',
        lowFatDescription: 'ארוחות קלות עם מנות גדולות יותר',
      },
      dietaryRestriction: {
        title: 'יש הגבלות תזונה שכדאי שנדע עליהן?',
        lactoseFree: 'ללא לקטוז',
        sugarFree: 'ללא סוכר',
        glutenFree: 'ללא גלוטן',
        nutFree: 'ללא אגוזים ובוטנים',
        none: 'אין',
      },
      clock: {
        title: 'איך אוכלים חשוב לא פחות ממתי אוכלים',
        description: 'שעות קבועות יביאו אתכם לשולחן רעבים, לא מורעבים.',
        gotIt: 'הבנתי!',
      },
      countMeals: {
        title: 'כמה ארוחות אתם אוכלים ביום?',
      },
      fasting: {
        title: 'ניסיתם פעם צום לסירוגין?',
        yeahIMDoingItNow: 'כן, אני עושה את זה עכשיו',
        yeahTriedItButNotAnymore: 'כן, ניסיתי, אבל כבר לא',
        noButSoundsCool: 'לא, אבל נשמע מעניין',
        nopeNoIdeaWhatThatIs: 'לא, אין לי מושג מה זה',
        nopeAndIMNotInterested: 'לא, וזה לא מעניין אותי',
      },
      mealRouting: {
        title: 'מתי אתם אוכלים בדרך כלל את הארוחה הראשונה והאחרונה ביום?',
        firstMeal: 'ארוחה ראשונה',
        lastMeal: 'ארוחה אחרונה',
      },
      where: {
        title: 'אתם אוכלים בחוץ?',
        onlyAtHome: 'רק בבית',
        sometimes: 'לפעמים',
        often: 'לעיתים קרובות',
      },
      notification: {
        title: 'הגיעו ליעד מהר וקל יותר 🚀',
        allowNotifications: 'אפשר התראות',
        description: 'דחיפה קטנה בזמן הארוחה מספיקה כדי להמשיך לתעד. הפעילו תזכורות ונשלח לכם אחת.',
      },
      magic: {
        title: 'תופרים לכם תוכנית',
        customizingHealthPlan: 'מתאימים את תוכנית הבריאות',
        applyingBmrFormula: 'מיישמים את נוסחת ה-BMR',
        estimatingYourMetabolicAge: 'מעריכים את הגיל המטבולי',
        finalizingResults: 'משלימים את התוצאות',
      },
      personalPlan: {
        title: 'כל הכבוד!',
        description: 'תוכנית הבריאות האישית שלכם מוכנה!',
        youCanReach: 'תוכלו להגיע אל',
        reachDate: '{{value}} עד {{date}}!',
        kcalDay: 'קק״ל / יום',
        carbsPercent: 'פחמימות ({{value}}%)',
        proteinPercent: 'חלבון ({{value}}%)',
        fatPercent: 'שומן ({{value}}%)',
        youCanEditThisAnytime: 'אפשר לשנות את זה בכל עת',
        howToReachYourGoals: 'איך להגיע ליעדים',
        howToKeepYourWeight: 'איך לשמור על המשקל',
        youSeePositiveEffects: 'בקרוב תרגישו את ההשפעה הטובה על הבריאות',
        letsGetStarted: 'יוצאים לדרך!',
        trackYourFood: 'תעדו את מה שאתם אוכלים — הפכו את זה להרגל',
        followYourDailyCalorieRecommendation: 'שמרו על המלצת הקלוריות היומית',
        balanceYourCarbs: 'אזנו בין פחמימות, חלבון ושומן',
        reducedRiskOfDiabetes: 'תזונה טובה ויותר תנועה יכולות להפחית את הסיכון לסוכרת מסוג 2',
      },
      cheatMeal: {
        title: 'רוצים לאכול קצת יותר בסופי שבוע?',
        description:
          'לפעמים ארוחת צ׳יט בסוף השבוע עוזרת להתמיד ביעדים. זה רק רעיון <bold>— התוכנית שלכם, הכללים שלכם!</bold>',
        saturdaysSundays: 'כן, בשבת ובראשון',
        fridaysSaturdaysSundays: 'כן, בשישי, שבת וראשון',
        fridaysSaturdays: 'כן, בשישי ושבת',
        noIdRatherNot: 'לא, עדיף שלא',
        notSureMaybe: 'אולי, נראה',
      },
      weekdays: {
        title: 'אל דאגה, נעזור לכם להישאר במסלול!',
        description:
          'בסופי שבוע יעד הקלוריות יהיה גבוה יותר אם התוכנית מאפשרת, אז תיהנו מהזמן הפנוי! כך הירידה במשקל תיקח יותר זמן.',
        keepingDescription:
          'אם התוכנית מאפשרת, יעד הקלוריות יהיה גבוה יותר בסופי שבוע ומעט נמוך יותר בשאר הימים. תיהנו מהזמן הפנוי!',
        gainingDescription: 'בסופי שבוע יעד הקלוריות יהיה גבוה יותר, אז תיהנו מהזמן הפנוי!',
        cool: 'מגניב',
        weekendCalorieGoals: 'יעדי קלוריות לסוף השבוע',
      },
      review: {
        title: 'שלחו לנו קצת אהבה',
        appRatingBadge: {
          title: 'דירוג כללי בחנות',
          description: 'מעל 100,000 ביקורות',
        },
        subtitle: 'את Dovu יצרנו לאנשים כמוכם',
        description: 'יותר מ-3,000,000 משתמשים סומכים עלינו',
        textOne:
          'פעם ויתרתי על יומן האכילה אחרי שלושה ימים. היום מספיקה תמונה 📸 וארוחת הצהריים מתועדת! בלי משקל, בלי חיפושים. התמכרתי!',
        textTwo:
          'התיעוד בתמונה של Dovu מסתדר אפילו עם התבשיל של סבתא! מדי פעם מתקנים מרכיב, וזהו. עכשיו כל המשפחה משתמשת בו.',
        textThree:
          'תמונה של הצלחת לפני הביס הראשון — וזה הכל! כמה שניות, ולא יותר. סוף סוף ברור לי מה יש לי בצלחת.',
        authorOne: 'מרתה',
        authorTwo: 'יונאס',
        authorThree: 'ליילה',
      },
      fiberIntakeFrequency: {
        title: 'כמה פעמים אכלתם בשבוע שעבר מזון עשיר בסיבים?',
        everyDay: 'כל יום',
        aFewTimes: 'כמה פעמים',
        rarely: 'לעיתים רחוקות',
        hardToRemember: 'קשה לזכור',
      },
      energyDipsFrequency: {
        title: 'יש לכם לעיתים קרובות נפילות אנרגיה?',
        daily: 'כל יום',
        fewTimesWeek: 'כמה פעמים בשבוע',
        rarely: 'לעיתים רחוקות',
        notSure: 'קשה לומר',
      },
      wakeRested: {
        title: 'אתם מתעוררים רעננים?',
        almostAlways: 'כמעט תמיד',
        often: 'לעיתים קרובות',
        sometimes: 'לפעמים',
        rarely: 'לעיתים רחוקות',
        never: 'אף פעם',
      },
      dietAffectsSleep: {
        title: 'התזונה משפיעה על השינה שלכם?',
        yes: 'כן',
        sometimes: 'לפעמים',
        no: 'לא',
        dontKnow: 'אין לי מושג',
      },
      goalApproach: {
        title: 'איך תרצו להגיע ליעד?',
        onMyOwn: 'לבד',
        withPartner: 'עם בן או בת זוג',
        inGroup: 'בקבוצה',
        notSureYet: 'עדיין לא החלטתי',
      },
      healthData: {
        button: 'הפעלת סנכרון',
        later: 'אולי אחר כך',
        descriptionAndroid:
          'התחברו ל-Health Connect כדי שהפעילות, הצעדים והקלוריות שנשרפו יתועדו מעצמם — כך תקבלו נתונים מדויקים, תשלטו טוב יותר בתזונה ותגיעו ליעדים מהר יותר',
      },
      healthConditions: {
        title: 'יש לכם אחד מהבאים?',
        description: 'אם כן, הראו את התוכנית לרופא לפני שמתחילים',
        depression: 'דיכאון / חרדה',
        highBloodPressure: 'לחץ דם גבוה',
        highCholesterol: 'כולסטרול גבוה',
        heartDesease: 'מחלת לב',
        other: 'אחר',
        noneOfTheAbove: 'אף אחד מאלה',
      },
      diabetes: {
        title: 'אובחנה אצלכם סוכרת?',
        type1: 'סוג 1',
        type2: 'סוג 2',
        preDiabetes: 'טרום-סוכרת',
        no: 'לא',
      },
      weightLossMedication: {
        title: 'אתם נוטלים תרופה לירידה במשקל?',
        description: 'למשל אוזמפיק, וויגובי או תרופה דומה',
        yes: 'כן',
        no: 'לא',
        consideringIt: 'בהתלבטות',
      },
      eatingDisorder: {
        title: 'יש לכם אבחנה פעילה של הפרעת אכילה?',
        description: 'למשל בולימיה, אנורקסיה או הפרעה דומה',
        yes: 'כן',
        no: 'לא',
      },
      empathy: {
        title: 'תודה ששיתפתם',
        description:
          'הגוף והיעד שלכם קובעים את התוכנית; הראו אותה גם לרופא. Dovu תעזור לכם לבנות הרגלים בריאים יותר, ארוחה אחר ארוחה.',
      },
      camera: {
        note: 'ודאו שכל הצלחת בתוך המסגרת',
      },
      logFirstMeal: {
        title: 'יוצאים לדרך אל היעד!\n<green>תעדו את הארוחה הראשונה!</green>',
        description: 'צלמו את מה שתאכלו בפעם הבאה. Dovu תדאג לספירה.',
        addFirstMeal: 'הוספת ארוחה ראשונה',
      },
      magicPhotoWaiting: {
        title: 'רק רגע, בבקשה',
        settingThingsInMotion: 'מתניעים את הכל',
        adjustingThePlan: 'מתאימים את התוכנית',
        gettingDovuReadyForYou: 'מכינים בשבילכם את Dovu',
      },
    },
    mini: {
      intro: {
        title: 'אתם בפנים!\nעכשיו נשלים את התוכנית שלכם',
        description: 'אנחנו צריכים עוד כמה פרטים כדי להגדיר את הפרופיל',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'המצלמה שלכם היא עכשיו יומן תזונה',
        },
        longTerm: {
          title: 'שכחו מספירה ידנית.\nפשוט צלמו את הארוחה.',
          description: 'בלי לשקול, לחפש או להקליד — Dovu מתעדת קלוריות ומאקרו מתמונה אחת',
        },
        unhealthyHealthy: {
          title: '„לא בריא” לא תמיד אומר יותר קלוריות',
          description:
            'עם Dovu רואים מה באמת יש באוכל — וממשיכים לאכול גם את מה שחשבתם שצריך לוותר עליו',
        },
        weAreHere: {
          title: 'ממשתמשי Dovu עדיין במסלול אחרי שישה חודשים',
          footnote: 'מבוסס על סקר בקרב משתמשי Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'יעד ומיקוד',
    bodyData: 'נתוני גוף',
    lifestyle: 'אורח חיים',
    eatingHabits: 'הרגלי אכילה',
  },
  gotIt: 'הבנתי',
  custom: 'מותאמת אישית',
  barrierDifficulties: {
    question1: {
      title: 'מה הכי מאתגר אתכם באכילה בריאה?',
      foodCravings: 'חשק לאוכל',
      lateNightSnacking: 'נשנושים בשעות הלילה',
      unhealthyHabits: 'הרגלים לא בריאים',
      test: 'נסו',
    },
    question2: {
      title: 'מה הכי מקשה עליכם להתמיד?',
      busySchedule: 'לוח זמנים עמוס',
      tooManyRestrictions: 'יותר מדי הגבלות',
      lackOfSupport: 'חוסר בתמיכה',
    },
    question3: {
      title: 'מה האתגר הגדול ביותר שלכם?',
      lackOfTime: 'אין מספיק זמן',
      cravings: 'חשקים',
      stayingConsistent: 'להתמיד',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'על אילו מתוקים הכי קשה לכם לוותר?',
      sodaOrSweetDrinks: 'משקאות מוגזים או ממותקים',
      junkFoodSnacks: 'חטיפים לא בריאים',
      chocolateAndCandy: 'שוקולד וממתקים',
    },
    question2: {
      title: 'איזה הרגל הכי מוכר לכם?',
      saltySnackCravings: 'חשק לחטיפים מלוחים',
      lateNightSnacking: 'נשנושים בשעות הלילה',
      eatingWhenStressed: 'אכילה בזמן לחץ',
    },
    question3: {
      title: 'מה קורה לכם הכי הרבה?',
      tendToOvereat: 'יוצא לי לאכול יותר ממה שהתכוונתי',
      portionsGetTooBig: 'המנות שלי גדולות מדי',
      snackTooOften: 'יותר מדי נשנושים',
    },
    question4: {
      title: 'באיזו תדירות אתם שותים אלכוהול?',
      alcoholOften: 'לעיתים קרובות',
      alcoholSometimes: 'לפעמים',
      alcoholRarelyOrNever: 'לעיתים רחוקות או אף פעם',
    },
  },
  eatingOutChallenge: {
    title: 'מה הכי קשה לכם כשאוכלים בחוץ?',
    fewHealthy: 'מעט אפשרויות בריאות',
    nothingFine: 'כלום, הכל בסדר',
    notKnowingCalories: 'לא ברור כמה קלוריות יש',
    portionsTooBig: 'המנות גדולות מדי',
  },
  calorieGuessing: {
    title: 'כמה קל לכם לנחש את הקלוריות בארוחה?',
    haveNoIdea: 'אין לי מושג',
    easy: 'קל',
    moreOrLess: 'פחות או יותר',
    hard: 'קשה',
  },
  orderingStyle: {
    title: 'איך אתם בוחרים כשאתם מזמינים אוכל?',
    balance: 'איזון בין טעם לבריאות',
    healthiestOption: 'מה שהכי בריא',
    goForTaste: 'מה שהכי טעים',
    dependsOnMood: 'תלוי במצב הרוח',
  },
  alcoholRegularity: {
    title: 'באיזו תדירות אתם שותים אלכוהול?',
    moreThanOnce: 'יותר מפעם בשבוע',
    fewAMonth: 'כמה פעמים בחודש',
    fewAYear: 'כמה פעמים בשנה',
    doNotRemember: 'לא זכור לי מתי לאחרונה',
  },
  alcoholAmount: {
    title: 'כשאתם שותים, כמה בדרך כלל?',
    oneDrink: 'רק משקה אחד',
    twoToThree: 'שניים או שלושה',
    more: 'יותר מזה',
    doNotDrink: 'אני לא שותה אלכוהול',
  },
  alcoholInsight: {
    title: 'כל כוסית נספרת פעמיים',
    subtitle: 'אלכוהול מוסיף קלוריות בעצמו וגם דרך הארוחה שמסביבו. קל לפספס את שניהם.',
    note: 'מקור: Kwok ואחרים, British Journal of Nutrition (2019)',
  },
};
