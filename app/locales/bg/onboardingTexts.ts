export const onboardingTexts = {
  onboarding: {
    next: 'Напред',
    skip: 'Пропусни',
    pagesUpdated: {
      intro: {
        title: 'Dovu — хранителен тракер',
        description: 'Снимайте храната си и веднага я запишете с калориите и макросите.',
        subDescription: 'Без ръчно въвеждане!',
        thatGood: 'Чудесно!',
        alreadyHaveAccount: 'Вече имате акаунт?',
        signIn: 'Вход',
      },
      gender: {
        title: 'Изберете пол',
        description:
          'Използваме тази информация, за да преценим по-точно от колко калории се нуждаете',
        male: 'Мъж',
        female: 'Жена',
        preferNotToAnswer: 'Предпочитам да не отговарям',
      },
      activityLevel: {
        title: 'Колко активен е обичайният ви ден?',
        description: 'Така преценяваме колко калории изгаря тялото ви дневно',
        sedentary: {
          title: 'Предимно седя',
          description: 'Работа на бюро, малко движение',
        },
        lowActive: {
          title: 'Леко движение',
          description: 'Малко ходене, задачи, домакинска работа',
        },
        active: {
          title: 'Активен ден',
          description: 'На крак през по-голямата част от деня',
        },
        veryActive: {
          title: 'Много активен ден',
          description: 'Физическа работа или тежки тренировки всеки ден',
        },
      },
      before: {
        title: 'Броили ли сте някога калории?',
        tried: 'Опитвал/а съм преди',
        never: 'Никога',
        stillDoing: 'Правя го и сега',
      },
      goal: {
        title: 'Каква е основната ви цел?',
        loseWeight: 'Да отслабна',
        maintainCurrentWeight: 'Да поддържам теглото си',
        gainWeight: 'Да кача килограми',
      },
      motivation: {
        title: 'Какво искате да подобрите?',
        lookBetter: 'Да изглеждам по-добре',
        feelMoreConfident: 'Да имам повече увереност',
        improveOverallHealth: 'Да подобря здравето си',
        haveMoreEnergy: 'Да имам повече енергия',
        reduceStress: 'Да намаля стреса',
        supportMyImmuneHealth: 'Да подкрепя имунитета си',
        improveFocusAndClarity: 'Да подобря фокуса и яснотата',
        detoxAndReset: 'Детокс и ново начало',
        prepareForSpecialEvent: 'Да се подготвя за специално събитие',
      },
      weAreHere: {
        title: 'Ние сме до вас!',
        soundsGreat: 'Звучи чудесно',
        description:
          'Някои дни ще са лесни, други не. Ще бъдем с вас и в едните, и в другите, чак до целта.',
      },
      longTerm: {
        title: 'Dovu дава траен резултат',
        subDescription: '80% от потребителите на Dovu запазват напредъка си и след шест месеца',
      },
      birthday: {
        title: 'През коя година сте родени?',
        description: 'Възрастта ви ни помага да съобразим плана за гладуване с вас',
      },
      units: {
        title: 'Какви мерни единици използвате?',
        description: 'Избраната система ще се използва за всички измервания в приложението',
        metric: 'Метрична (м, кг, мл)',
        imperial: 'Имперска (ft, lb, fl oz)',
      },
      height: {
        title: 'Какъв е ръстът ви?',
        description: 'Достатъчно е и приблизително',
      },
      weight: {
        title: 'Какво е теглото ви?',
        description: 'Достатъчно е и приблизително',
      },
      targetWeight: {
        title: 'Въведете целевото си тегло',
        description: 'Така по-лесно ще следите напредъка си',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Да свалите <highlight>{{value}}</highlight> е реалистична цел — и е по-лесно, отколкото мислите',
          gainWeight:
            'Да качите <highlight>{{value}}</highlight> е реалистична цел — и е по-лесно, отколкото мислите',
          maintainCurrentWeight:
            'Да поддържате <highlight>{{value}}</highlight> е по-лесно, отколкото мислите',
        },
        description:
          '92% от потребителите казват, че напредъкът с Dovu е видим и резултатите са трайни',
        imReadyToStart: 'Готов/а съм да започна',
      },
      workouts: {
        title: 'Колко често тренирате?',
        description: 'Така изчисляваме по-точно дневната ви нужда от калории',
        regularly: {
          title: 'Редовно',
          description: '3–5 пъти седмично или повече',
        },
        sometimes: {
          title: 'Понякога',
          description: '1–2 пъти седмично',
        },
        rarelyOrNever: {
          title: 'Рядко или никога',
          description: 'По-малко от веднъж седмично',
        },
      },
      speed: {
        titles: {
          default: 'Колко бързо искате да постигнете целта си?',
          maintainCurrentWeight: 'Естествено е теглото ви да се колебае',
        },
        sliderTitles: {
          loseWeight: 'Темп на отслабване за седмица',
          gainWeight: 'Темп на качване за седмица',
        },
        slow: 'Бавно',
        recommended: 'Препоръчано',
        optimal: 'Оптимално',
        fast: 'Бързо',
        dangerous: 'Опасно',
        notes: {
          loseWeight:
            'Отслабване с {{value}} на седмица е безопасен и устойчив темп за повечето хора',
          gainWeight:
            'Бързото качване на тегло ({{value}}/седмица) може да ускори резултатите, но и да натрупа повече мазнини',
          maintainCurrentWeight:
            'Може да варира с {{value}} през седмицата. При здравите хора това е нормално и не означава, че трупате или губите мазнини',
        },
      },
      addCalories: {
        title: 'Да коригираме ли калориите, когато тренирате?',
        description: 'Така няма да ядете твърде малко в активните дни',
      },
      looseTwice: {
        titles: {
          loseWeight: 'С подкрепа хората отслабват повече, отколкото сами',
          gainWeight: 'С подкрепа хората качват повече, отколкото сами',
          maintainCurrentWeight:
            'С подкрепа хората поддържат теглото си два пъти по-лесно, отколкото сами',
        },
        description:
          'Потребителите ни споделят, че приложението им е помогнало да отслабнат трайно.',
        note: 'Dovu ви помага да следвате плана си и да не се отказвате',
        goingSoloDesc: 'Без помощ',
        withDovuDesc: 'С Dovu',
      },
      trackNutrition: {
        title: 'Колко постоянни искате да бъдете?',
        description: 'И кратките поредици изграждат силни навици',
        days50: {
          title: '50 дни подред',
          description: 'Великолепно',
        },
        days30: {
          title: '30 дни подред',
          description: 'Невероятно',
        },
        days14: {
          title: '14 дни подред',
          descriptionUpd: 'Чудесно',
        },
        days7: {
          title: '7 дни подред',
          description: 'Добре',
        },
      },
      habit: {
        title: 'Постоянството изгражда навика',
        description:
          'Изберете момент за записване и го спазвайте всеки ден. Скоро ще ви е толкова обичайно, колкото миенето на зъбите.',
        gotIt: 'Разбрано!',
      },
      trackMeals: {
        title: 'Как планирате да записвате храненията си?',
        everyMeal: {
          title: 'Всяко хранене',
          description: 'С междинните хранения и напитките',
        },
        onlyMainMeals: {
          title: 'Само основните хранения',
          description: 'Закуска, обяд и вечеря',
        },
        whenIRemember: {
          title: 'Когато се сетя',
          description: 'Едно-две напомняния ще помогнат',
        },
        occasionally: {
          title: 'От време на време',
          description: 'Само за да проверявам понякога',
        },
      },
      ultimateChoice: {
        title: 'Над <highlight>200 МИЛИОНА</highlight> записа на храна стоят зад Dovu AI',
        description:
          'Истинските записи на потребители помагат на Dovu да преценява калориите с 92% точност',
      },
      badEatingHabits: {
        title: 'Кои навици искате да подобрите?',
        iLoveChocolateAndCandy: 'Обожавам шоколад и бонбони',
        sodaIsMyBestFriend: 'Газираното е най-добрият ми приятел',
        iConsumeALotOfSaltyFood: 'Ям много солено',
        imAMidnightSnacker: 'Похапвам посред нощ',
        junkFoodIsMyGuiltyPleasure: 'Бързата храна е слабостта ми',
        iEatWheneverIFeelBad: 'Ям винаги когато ми е тежко',
        iTendToOvereat: 'Склонен/на съм да преяждам',
        iWantsSayNoToADrink: 'Не мога да откажа питие',
        noneOfTheAbove: 'Нито едно от изброените',
      },
      dietType: {
        title: 'Какъв е типът ви хранене?',
        description: 'Ще го използваме, за да настроим личния ви план',
        balanced: {
          title: 'Балансирано',
          description: 'По малко от всичко, без забрани',
        },
        lowCarb: {
          title: 'Нисковъглехидратно',
          description: 'По-малко хляб, паста и захар',
        },
        keto: {
          title: 'Кето',
          description: 'Почти без въглехидрати, много мазнини',
        },
        highProtein: {
          title: 'Високопротеиново',
          description: 'Повече месо, риба, яйца и боб',
        },
        lowFat: {
          title: 'С малко мазнини',
          description: 'Постни храни, малко олио и масло',
        },
        vegetarian: {
          title: 'Вегетарианско',
          description: 'Без месо и риба',
        },
        balancedDescription: 'Лесно за спазване, у дома и навън',
        lowCarbDescription: 'Постоянна енергия с по-малко сладко и нишесте',
        ketoDescription: 'Строг план за хора, на които хлябът не липсва',
        highProteinDescription: 'Засища за по-дълго и поддържа мускулите ви',
        lowFatDescription: 'По-леки хранения с по-големи порции',
      },
      dietaryRestriction: {
        title: 'Имате ли хранителни ограничения, за които трябва да знаем?',
        lactoseFree: 'Без лактоза',
        sugarFree: 'Без захар',
        glutenFree: 'Без глутен',
        nutFree: 'Без ядки и фъстъци',
        none: 'Нямам',
      },
      clock: {
        title: 'Как се храним, е толкова важно, колкото и кога се храним',
        description:
          'Редовните часове за хранене ви помагат да сядате на масата с апетит, а не прегладнели.',
        gotIt: 'Разбрано!',
      },
      countMeals: {
        title: 'Колко пъти на ден се храните?',
      },
      fasting: {
        title: 'Опитвали ли сте периодично гладуване?',
        yeahIMDoingItNow: 'Да, правя го сега',
        yeahTriedItButNotAnymore: 'Да, опитах, но вече не',
        noButSoundsCool: 'Не, но звучи интересно',
        nopeNoIdeaWhatThatIs: 'Не, нямам представа какво е',
        nopeAndIMNotInterested: 'Не, и не ме интересува',
      },
      mealRouting: {
        title: 'В колко часа обикновено се храните за първи и за последен път през деня?',
        firstMeal: 'Първо хранене',
        lastMeal: 'Последно хранене',
      },
      where: {
        title: 'Храните ли се навън?',
        onlyAtHome: 'Само вкъщи',
        sometimes: 'Понякога',
        often: 'Често',
      },
      notification: {
        title: 'Стигнете до целта си по-бързо и по-лесно 🚀',
        allowNotifications: 'Разрешете известия',
        description:
          'Едно кратко подсещане по време за хранене стига, за да продължите да записвате. Включете напомнянията и ще ви го пращаме.',
      },
      magic: {
        title: 'Съобразяваме програмата с вас',
        customizingHealthPlan: 'Персонализираме здравния план',
        applyingBmrFormula: 'Прилагаме формулата за BMR',
        estimatingYourMetabolicAge: 'Изчисляваме метаболитната ви възраст',
        finalizingResults: 'Довършваме резултатите',
      },
      personalPlan: {
        title: 'Поздравления!',
        description: 'Личният ви здравен план е готов!',
        youCanReach: 'Можете да достигнете',
        reachDate: '{{value}} до {{date}}!',
        kcalDay: 'ккал / ден',
        carbsPercent: 'Въглехидрати ({{value}}%)',
        proteinPercent: 'Протеин ({{value}}%)',
        fatPercent: 'Мазнини ({{value}}%)',
        youCanEditThisAnytime: 'Винаги можете да промените това',
        howToReachYourGoals: 'Как да постигнете целите си',
        howToKeepYourWeight: 'Как да поддържате теглото си',
        youSeePositiveEffects: 'Скоро ще забележите положителен ефект върху здравето си',
        letsGetStarted: 'Да започваме!',
        trackYourFood: 'Записвайте храната си — превърнете го в навик',
        followYourDailyCalorieRecommendation: 'Спазвайте дневната си препоръка за калории',
        balanceYourCarbs: 'Балансирайте въглехидратите, протеина и мазнините',
        reducedRiskOfDiabetes:
          'Доброто хранене и движението могат да намалят риска от диабет тип 2',
      },
      cheatMeal: {
        title: 'Искате ли да хапвате малко повече през уикенда?',
        description:
          'Понякога един cheat meal през уикенда помага да спазвате целите си по-лесно. Това е само идея <bold>— вашият план, вашите правила!</bold>',
        saturdaysSundays: 'Да, в събота и неделя',
        fridaysSaturdaysSundays: 'Да, в петък, събота и неделя',
        fridaysSaturdays: 'Да, в петък и събота',
        noIdRatherNot: 'Не, предпочитам да не',
        notSureMaybe: 'Не знам, може би',
      },
      weekdays: {
        title: 'Не се тревожете, ще ви помогнем да останете на прав път!',
        description:
          'През уикенда калорийната ви цел ще е по-висока, ако планът ви го позволява, така че се насладете на почивката! Отслабването тогава отнема повече време.',
        keepingDescription:
          'Ако планът ви го позволява, калорийната ви цел ще е по-висока през уикенда и малко по-ниска в останалите дни. Насладете се на почивката!',
        gainingDescription:
          'През уикенда калорийната ви цел ще е по-висока, така че се насладете на почивката!',
        cool: 'Супер',
        weekendCalorieGoals: 'Калорийни цели за уикенда',
      },
      review: {
        title: 'Оставете ни добра дума',
        appRatingBadge: {
          title: 'Обща оценка в магазина',
          description: 'Над 100 хил. отзива',
        },
        subtitle: 'Dovu е създаден за хора като вас',
        description: 'С доверието на над 3 000 000 потребители',
        textOne:
          'Преди се отказвах от хранителния дневник след три дни. Сега правя снимка 📸 и обядът ми е записан! Без кантар, без търсене. Пристрастих се!',
        textTwo:
          'Dovu се справя по снимка дори с яхнията на баба! От време на време поправям някоя съставка и това е. Вече го ползва цялото семейство.',
        textThree:
          'Снимам чинията си преди първата хапка — и това е всичко! Отнема няколко секунди. Най-после знам какво ям.',
        authorOne: 'Марта',
        authorTwo: 'Йонас',
        authorThree: 'Лейла',
      },
      fiberIntakeFrequency: {
        title: 'Колко често ядохте храни, богати на фибри, миналата седмица?',
        everyDay: 'Всеки ден',
        aFewTimes: 'Няколко пъти',
        rarely: 'Рядко',
        hardToRemember: 'Трудно ми е да си спомня',
      },
      energyDipsFrequency: {
        title: 'Често ли ви спада енергията?',
        daily: 'Всеки ден',
        fewTimesWeek: 'Няколко пъти седмично',
        rarely: 'Рядко',
        notSure: 'Не знам',
      },
      wakeRested: {
        title: 'Събуждате ли се отпочинали?',
        almostAlways: 'Почти винаги',
        often: 'Често',
        sometimes: 'Понякога',
        rarely: 'Рядко',
        never: 'Никога',
      },
      dietAffectsSleep: {
        title: 'Влияе ли храненето на съня ви?',
        yes: 'Да',
        sometimes: 'Понякога',
        no: 'Не',
        dontKnow: 'Не знам',
      },
      goalApproach: {
        title: 'Как бихте искали да постигнете целта си?',
        onMyOwn: 'Самостоятелно',
        withPartner: 'С партньор',
        inGroup: 'В група',
        notSureYet: 'Още не знам',
      },
      healthData: {
        button: 'Включете синхронизацията',
        later: 'По-късно',
        descriptionAndroid:
          'Свържете Health Connect, за да следите автоматично активността, стъпките и изгорените калории — така ще имате по-точни данни, по-добър контрол и по-бързи резултати',
      },
      healthConditions: {
        title: 'Имате ли някое от следните състояния?',
        description: 'Ако да, покажете плана на лекаря си, преди да започнете',
        depression: 'Депресия / тревожност',
        highBloodPressure: 'Високо кръвно налягане',
        highCholesterol: 'Висок холестерол',
        heartDesease: 'Сърдечно заболяване',
        other: 'Друго',
        noneOfTheAbove: 'Нито едно от изброените',
      },
      diabetes: {
        title: 'Имате ли диагностициран диабет?',
        type1: 'Тип 1',
        type2: 'Тип 2',
        preDiabetes: 'Преддиабет',
        no: 'Не',
      },
      weightLossMedication: {
        title: 'Приемате ли лекарства за отслабване?',
        description: 'Например Ozempic, Wegovy или подобни',
        yes: 'Да',
        no: 'Не',
        consideringIt: 'Обмислям го',
      },
      eatingDisorder: {
        title: 'Имате ли в момента диагностицирано хранително разстройство?',
        description: 'Например булимия, анорексия или подобно',
        yes: 'Да',
        no: 'Не',
      },
      empathy: {
        title: 'Благодарим, че споделихте',
        description:
          'Тялото и целта ви оформят плана; покажете го и на лекаря си. Dovu ще ви помогне да изградите по-здравословни навици, хранене след хранене.',
      },
      camera: {
        note: 'Поберете цялата чиния в кадъра',
      },
      logFirstMeal: {
        title: 'Направете първата крачка към целта!\n<green>Запишете първото си хранене!</green>',
        description: 'Снимайте следващото, което ще хапнете. Dovu ще пресметне вместо вас.',
        addFirstMeal: 'Добавете първото хранене',
      },
      magicPhotoWaiting: {
        title: 'Един момент, моля',
        settingThingsInMotion: 'Задвижваме нещата',
        adjustingThePlan: 'Настройваме плана',
        gettingDovuReadyForYou: 'Подготвяме Dovu за вас',
      },
    },
    mini: {
      intro: {
        title: 'Добре дошли!\nНека довършим плана ви',
        description: 'Трябват ни още няколко подробности, за да настроим профила ви',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Камерата вече е хранителен тракер',
        },
        longTerm: {
          title: 'Без ръчно броене.\nСнимайте храната си.',
          description:
            'Без теглене, търсене и писане — Dovu записва калориите и макросите само от една снимка',
        },
        unhealthyHealthy: {
          title: '„Нездравословно“ невинаги е калорично',
          description:
            'Dovu показва какво всъщност има в храната ви — така продължавате да ядете неща, от които мислехте, че трябва да се откажете',
        },
        weAreHere: {
          title: 'от хората с Dovu напредват и след 6 месеца',
          footnote: 'По данни от анкета сред потребители на Dovu, 2026 г.',
        },
      },
    },
    goalAndFocus: 'Цел и фокус',
    bodyData: 'Данни за тялото',
    lifestyle: 'Начин на живот',
    eatingHabits: 'Хранителни навици',
  },
  gotIt: 'Разбрах',
  custom: 'Персонализирано',
  barrierDifficulties: {
    question1: {
      title: 'Какво ви затруднява най-много в здравословното хранене?',
      foodCravings: 'Силният апетит',
      lateNightSnacking: 'Късното похапване',
      unhealthyHabits: 'Нездравословните навици',
      test: 'Опитайте',
    },
    question2: {
      title: 'Какво най-много ви пречи да сте постоянни?',
      busySchedule: 'Натовареният график',
      tooManyRestrictions: 'Твърде многото ограничения',
      lackOfSupport: 'Липсата на подкрепа',
    },
    question3: {
      title: 'Какво е най-голямото ви предизвикателство?',
      lackOfTime: 'Липсата на време',
      cravings: 'Желанието за похапване',
      stayingConsistent: 'Постоянството',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Кои сладки изкушения ви е най-трудно да намалите?',
      sodaOrSweetDrinks: 'Газирани или сладки напитки',
      junkFoodSnacks: 'Вредни похапвания',
      chocolateAndCandy: 'Шоколад и бонбони',
    },
    question2: {
      title: 'Кой навик ви описва най-добре?',
      saltySnackCravings: 'Все ми се хапва нещо солено',
      lateNightSnacking: 'Похапвам късно вечер',
      eatingWhenStressed: 'Ям, когато съм под стрес',
    },
    question3: {
      title: 'Какво ви се случва най-често?',
      tendToOvereat: 'Често ям повече, отколкото възнамерявам',
      portionsGetTooBig: 'Порциите ми често са по-големи от нужното',
      snackTooOften: 'Похапвам твърде често',
    },
    question4: {
      title: 'Колко често пиете алкохол?',
      alcoholOften: 'Често',
      alcoholSometimes: 'Понякога',
      alcoholRarelyOrNever: 'Рядко или никога',
    },
  },
  eatingOutChallenge: {
    title: 'Какво е най-трудното, когато се храните навън?',
    fewHealthy: 'Малко здравословни варианти',
    nothingFine: 'Нищо, всичко е наред',
    notKnowingCalories: 'Не знам колко са калориите',
    portionsTooBig: 'Порциите са твърде големи',
  },
  calorieGuessing: {
    title: 'Колко лесно познавате калориите в едно ястие?',
    haveNoIdea: 'Нямам никаква представа',
    easy: 'Лесно',
    moreOrLess: 'Горе-долу',
    hard: 'Трудно',
  },
  orderingStyle: {
    title: 'Как избирате, когато поръчвате храна?',
    balance: 'Търся баланс между вкус и здраве',
    healthiestOption: 'Избирам най-здравословното',
    goForTaste: 'Избирам по вкус',
    dependsOnMood: 'Зависи от настроението ми',
  },
  alcoholRegularity: {
    title: 'Колко често пиете алкохол?',
    moreThanOnce: 'Повече от веднъж седмично',
    fewAMonth: 'Няколко пъти месечно',
    fewAYear: 'Няколко пъти годишно',
    doNotRemember: 'Не помня последния път',
  },
  alcoholAmount: {
    title: 'Когато пиете, колко обикновено?',
    oneDrink: 'Само едно питие',
    twoToThree: 'Две или три',
    more: 'Повече от това',
    doNotDrink: 'Не пия алкохол',
  },
  alcoholInsight: {
    title: 'Питиетата се броят двойно',
    subtitle:
      'Алкохолът добавя калории и сам по себе си, и чрез храната около него. И двете лесно се пропускат.',
    note: 'Източник: Kwok et al., British Journal of Nutrition (2019)',
  },
};
