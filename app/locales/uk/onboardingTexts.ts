export const onboardingTexts = {
  onboarding: {
    next: 'Далі',
    skip: 'Пропустити',
    pagesUpdated: {
      intro: {
        title: 'Трекер харчування Dovu',
        description:
          'Сфотографуйте їжу — і вона одразу опиниться в щоденнику разом із калоріями та макросами.',
        subDescription: 'Нічого не треба вводити вручну!',
        thatGood: 'Чудово!',
        alreadyHaveAccount: 'Уже маєте обліковий запис?',
        signIn: 'Увійти',
      },
      gender: {
        title: 'Оберіть стать',
        description: 'Так ми точніше розрахуємо, скільки калорій вам потрібно',
        male: 'Чоловіча',
        female: 'Жіноча',
        preferNotToAnswer: 'Не хочу відповідати',
      },
      activityLevel: {
        title: 'Наскільки активний ваш звичайний день?',
        description: 'Так ми зрозуміємо, скільки калорій ви спалюєте за день',
        sedentary: {
          title: 'Переважно сиджу',
          description: 'Робота за столом, мало руху',
        },
        lowActive: {
          title: 'Трохи рухаюся',
          description: 'Прогулянки, хатні справи, доручення',
        },
        active: {
          title: 'Багато рухаюся',
          description: 'Більшу частину дня на ногах',
        },
        veryActive: {
          title: 'Дуже багато рухаюся',
          description: 'Фізична праця або важкі тренування щодня',
        },
      },
      before: {
        title: 'Ви колись рахували калорії?',
        tried: 'Так, раніше',
        never: 'Ніколи',
        stillDoing: 'Рахую зараз',
      },
      goal: {
        title: 'Яка ваша головна ціль?',
        loseWeight: 'Схуднути',
        maintainCurrentWeight: 'Зберегти вагу',
        gainWeight: 'Набрати вагу',
      },
      motivation: {
        title: 'Що ви хочете покращити?',
        lookBetter: 'Мати кращий вигляд',
        feelMoreConfident: 'Почуватися впевненіше',
        improveOverallHealth: 'Зміцнити здоров’я',
        haveMoreEnergy: 'Мати більше енергії',
        reduceStress: 'Зменшити стрес',
        supportMyImmuneHealth: 'Підтримати імунітет',
        improveFocusAndClarity: 'Поліпшити увагу та ясність думок',
        detoxAndReset: 'Очиститися й перезавантажитися',
        prepareForSpecialEvent: 'Підготуватися до важливої події',
      },
      weAreHere: {
        title: 'Ми поруч!',
        soundsGreat: 'Звучить чудово',
        description:
          'Якісь дні будуть легкими, якісь ні. Ми будемо з вами і в ті, і в інші — аж до самої цілі.',
      },
      longTerm: {
        title: 'Dovu дає довготривалий ефект',
        subDescription: '80% користувачів Dovu утримують результат навіть через пів року',
      },
      birthday: {
        title: 'Якого року ви народилися?',
        description: 'Знаючи ваш вік, ми підберемо план голодування саме для вас',
      },
      units: {
        title: 'Які одиниці вам зручніші?',
        description: 'Обрана система мір діятиме в усьому застосунку',
        metric: 'Метричні (м, кг, мл)',
        imperial: 'Імперські (ft, lb, fl oz)',
      },
      height: {
        title: 'Який у вас зріст?',
        description: 'Можна приблизно',
      },
      weight: {
        title: 'Яка у вас вага?',
        description: 'Можна приблизно',
      },
      targetWeight: {
        title: 'Введіть бажану вагу',
        description: 'Так буде легше відстежувати прогрес',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Скинути <highlight>{{value}}</highlight> — реальна ціль, і це простіше, ніж вам здається',
          gainWeight:
            'Набрати <highlight>{{value}}</highlight> — реальна ціль, і це простіше, ніж вам здається',
          maintainCurrentWeight:
            'Утримувати <highlight>{{value}}</highlight> простіше, ніж вам здається',
        },
        description:
          '92% користувачів кажуть, що з Dovu прогрес помітний, а результат зберігається',
        imReadyToStart: 'Почнімо!',
      },
      workouts: {
        title: 'Як часто ви тренуєтеся?',
        description: 'Так ми точніше розрахуємо, скільки калорій вам потрібно на день',
        regularly: {
          title: 'Регулярно',
          description: '3–5 разів на тиждень або частіше',
        },
        sometimes: {
          title: 'Іноді',
          description: '1–2 рази на тиждень',
        },
        rarelyOrNever: {
          title: 'Рідко або ніколи',
          description: 'Рідше ніж раз на тиждень',
        },
      },
      speed: {
        titles: {
          default: 'Як швидко ви хочете дійти до цілі?',
          maintainCurrentWeight: 'Вага може коливатися — це природно',
        },
        sliderTitles: {
          loseWeight: 'Швидкість схуднення на тиждень',
          gainWeight: 'Швидкість набору ваги на тиждень',
        },
        slow: 'Повільно',
        recommended: 'Радимо',
        optimal: 'Оптимально',
        fast: 'Швидко',
        dangerous: 'Небезпечно',
        notes: {
          loseWeight:
            'Схуднення на {{value}} на тиждень — безпечний і посильний темп для більшості людей',
          gainWeight:
            'Швидкий набір ваги ({{value}} на тиждень) пришвидшить результат, але може додати більше жиру',
          maintainCurrentWeight:
            'Протягом тижня вона може змінюватися на {{value}}. Для здорових людей це нормально й не означає, що ви набираєте чи втрачаєте жир',
        },
      },
      addCalories: {
        title: 'Додавати калорії, коли ви тренуєтеся?',
        description: 'Так ви не недоїдатимете в активні дні',
      },
      looseTwice: {
        titles: {
          loseWeight: 'З підтримкою люди скидають більше, ніж самотужки',
          gainWeight: 'З підтримкою люди набирають більше, ніж самотужки',
          maintainCurrentWeight: 'З підтримкою утримувати вагу вдвічі легше, ніж самотужки',
        },
        description:
          'Наші користувачі розповідають, що застосунок допоміг їм досягти цілі за вагою та втримати її.',
        note: 'Dovu допомагає дотримуватися плану й не збиватися з нього',
        goingSoloDesc: 'Самотужки',
        withDovuDesc: 'Із Dovu',
      },
      trackNutrition: {
        title: 'Яку серію ви хочете зібрати?',
        description: 'Навіть короткі серії створюють сильні звички',
        days50: {
          title: '50 днів поспіль',
          description: 'Грандіозно',
        },
        days30: {
          title: '30 днів поспіль',
          description: 'Неймовірно',
        },
        days14: {
          title: '14 днів поспіль',
          descriptionUpd: 'Чудово',
        },
        days7: {
          title: '7 днів поспіль',
          description: 'Добре',
        },
      },
      habit: {
        title: 'Регулярність створює звичку',
        description:
          'Оберіть момент для запису й тримайтеся його щодня. Скоро це стане так само звично, як чистити зуби.',
        gotIt: 'Зрозуміло!',
      },
      trackMeals: {
        title: 'Як ви плануєте записувати їжу?',
        everyMeal: {
          title: 'Кожен прийом їжі',
          description: 'Разом із перекусами та напоями',
        },
        onlyMainMeals: {
          title: 'Лише основні',
          description: 'Сніданок, обід і вечеря',
        },
        whenIRemember: {
          title: 'Коли згадаю',
          description: 'Кілька нагадувань допоможуть',
        },
        occasionally: {
          title: 'Час від часу',
          description: 'Просто щоб іноді звірятися',
        },
      },
      ultimateChoice: {
        title: 'За Dovu AI — понад <highlight>200 МІЛЬЙОНІВ</highlight> записів про їжу',
        description: 'Завдяки справжнім записам Dovu оцінює калорії з точністю 92%',
      },
      badEatingHabits: {
        title: 'Які звички ви хочете змінити?',
        iLoveChocolateAndCandy: 'Обожнюю шоколад і цукерки',
        sodaIsMyBestFriend: 'Газованка — мій найкращий друг',
        iConsumeALotOfSaltyFood: 'Їм багато солоного',
        imAMidnightSnacker: 'Перекушую вночі',
        junkFoodIsMyGuiltyPleasure: 'Фастфуд — моя слабкість',
        iEatWheneverIFeelBad: 'Заїдаю поганий настрій',
        iTendToOvereat: 'Часто переїдаю',
        iWantsSayNoToADrink: 'Не можу відмовитися від келиха',
        noneOfTheAbove: 'Нічого з переліченого',
      },
      dietType: {
        title: 'Який у вас тип харчування?',
        description: 'З огляду на відповідь ми налаштуємо ваш особистий план',
        balanced: {
          title: 'Збалансоване',
          description: 'Усього потроху, без заборон',
        },
        lowCarb: {
          title: 'Низьковуглеводне',
          description: 'Менше хліба, макаронів і цукру',
        },
        keto: {
          title: 'Кето',
          description: 'Майже без вуглеводів, багато жирів',
        },
        highProtein: {
          title: 'Високобілкове',
          description: 'Більше м’яса, риби, яєць і бобових',
        },
        lowFat: {
          title: 'Низькожирове',
          description: 'Нежирна їжа, мало олії та масла',
        },
        vegetarian: {
          title: 'Вегетаріанське',
          description: 'Без м’яса та риби',
        },
        balancedDescription: 'Легко дотримуватися і вдома, і в кафе',
        lowCarbDescription: 'Рівний запас сил, менше солодкого й борошняного',
        ketoDescription: 'Суворий план для тих, хто не сумує за хлібом',
        highProteinDescription: 'Довше насичує та підтримує м’язи',
        lowFatDescription: 'Легші страви й більші порції',
      },
      dietaryRestriction: {
        title: 'Чи є обмеження в харчуванні, про які нам варто знати?',
        lactoseFree: 'Без лактози',
        sugarFree: 'Без цукру',
        glutenFree: 'Без глютену',
        nutFree: 'Без горіхів та арахісу',
        none: 'Немає',
      },
      clock: {
        title: 'Важливо не лише коли ми їмо, а і як',
        description: 'Коли їсте за графіком, сідаєте за стіл з апетитом, а не з вовчим голодом.',
        gotIt: 'Зрозуміло!',
      },
      countMeals: {
        title: 'Скільки разів на день ви їсте?',
      },
      fasting: {
        title: 'Ви пробували інтервальне голодування?',
        yeahIMDoingItNow: 'Так, і зараз практикую',
        yeahTriedItButNotAnymore: 'Так, але більше не практикую',
        noButSoundsCool: 'Ні, але звучить цікаво',
        nopeNoIdeaWhatThatIs: 'Ні, навіть не знаю, що це',
        nopeAndIMNotInterested: 'Ні, і мені це нецікаво',
      },
      mealRouting: {
        title: 'Коли ви зазвичай їсте вперше та востаннє за день?',
        firstMeal: 'Перший прийом їжі',
        lastMeal: 'Останній прийом їжі',
      },
      where: {
        title: 'Ви їсте поза домом?',
        onlyAtHome: 'Лише вдома',
        sometimes: 'Іноді',
        often: 'Часто',
      },
      notification: {
        title: 'Досягайте цілі швидше й легше 🚀',
        allowNotifications: 'Дозволити сповіщення',
        description:
          'Щоб не забувати про записи, досить короткої підказки в потрібний час. Увімкніть нагадування, і ми її надішлемо.',
      },
      magic: {
        title: 'Підбираємо вашу програму',
        customizingHealthPlan: 'Налаштовуємо план здоров’я',
        applyingBmrFormula: 'Рахуємо базовий обмін',
        estimatingYourMetabolicAge: 'Оцінюємо метаболічний вік',
        finalizingResults: 'Підбиваємо підсумки',
      },
      personalPlan: {
        title: 'Вітаємо!',
        description: 'Ваш особистий план здоров’я готовий!',
        youCanReach: 'Ваша ціль —',
        reachDate: '{{value}} до {{date}}!',
        kcalDay: 'ккал / день',
        carbsPercent: 'Вуглеводи ({{value}}%)',
        proteinPercent: 'Білок ({{value}}%)',
        fatPercent: 'Жири ({{value}}%)',
        youCanEditThisAnytime: 'Це можна змінити будь-коли',
        howToReachYourGoals: 'Як досягти цілей',
        howToKeepYourWeight: 'Як зберегти вагу',
        youSeePositiveEffects: 'Скоро ви помітите, як це позначається на здоров’ї',
        letsGetStarted: 'Почнімо!',
        trackYourFood: 'Записуйте їжу — нехай це стане звичкою',
        followYourDailyCalorieRecommendation: 'Дотримуйтеся денної норми калорій',
        balanceYourCarbs: 'Тримайте баланс вуглеводів, білка та жирів',
        reducedRiskOfDiabetes: 'Добре харчування та рух можуть знизити ризик діабету 2 типу',
      },
      cheatMeal: {
        title: 'Хочете їсти трохи більше у вихідні?',
        description:
          'Іноді читміл у вихідні допомагає не відступати від цілі. Але це лише ідея <bold>— ваш план, ваші правила!</bold>',
        saturdaysSundays: 'Так, у суботу та неділю',
        fridaysSaturdaysSundays: 'Так, у п’ятницю, суботу та неділю',
        fridaysSaturdays: 'Так, у п’ятницю та суботу',
        noIdRatherNot: 'Ні, краще не треба',
        notSureMaybe: 'Не знаю, можливо',
      },
      weekdays: {
        title: 'Не хвилюйтеся, ми допоможемо не збитися зі шляху!',
        description:
          'У вихідні ціль за калоріями буде вищою, якщо план це дозволяє: відпочивайте із задоволенням! Схуднення тоді триватиме довше.',
        keepingDescription:
          'Якщо план це дозволяє, ціль за калоріями буде вищою у вихідні й трохи нижчою в інші дні. Відпочивайте із задоволенням!',
        gainingDescription: 'У вихідні ціль за калоріями буде вищою: відпочивайте із задоволенням!',
        cool: 'Клас',
        weekendCalorieGoals: 'Цілі за калоріями на вихідні',
      },
      review: {
        title: 'Підтримайте нас відгуком',
        appRatingBadge: {
          title: 'Загальна оцінка в магазині',
          description: '100 тис.+ відгуків',
        },
        subtitle: 'Dovu створено для таких людей, як ви',
        description: 'Нам довіряють понад 3\u00a0000\u00a0000 людей',
        textOne:
          'Раніше я кидала щоденник харчування на третій день. А тепер фото 📸 — і обід записано! Ні ваг, ні пошуку. Я в захваті!',
        textTwo:
          'Dovu за фото впізнає навіть бабусине рагу! Іноді виправлю інгредієнт — і все. Тепер ним користується вся родина.',
        textThree:
          'Фотографую тарілку, перш ніж почати їсти, — ось і вся морока! Кілька секунд. Нарешті я знаю, що їм.',
        authorOne: 'Марта',
        authorTwo: 'Йонас',
        authorThree: 'Лейла',
      },
      fiberIntakeFrequency: {
        title: 'Як часто минулого тижня ви їли продукти, багаті на клітковину?',
        everyDay: 'Щодня',
        aFewTimes: 'Кілька разів',
        rarely: 'Рідко',
        hardToRemember: 'Важко згадати',
      },
      energyDipsFrequency: {
        title: 'Чи часто у вас буває занепад сил?',
        daily: 'Щодня',
        fewTimesWeek: 'Кілька разів на тиждень',
        rarely: 'Рідко',
        notSure: 'Не знаю',
      },
      wakeRested: {
        title: 'Ви висипаєтеся?',
        almostAlways: 'Майже завжди',
        often: 'Часто',
        sometimes: 'Іноді',
        rarely: 'Рідко',
        never: 'Ніколи',
      },
      dietAffectsSleep: {
        title: 'Чи впливає харчування на ваш сон?',
        yes: 'Так',
        sometimes: 'Іноді',
        no: 'Ні',
        dontKnow: 'Не знаю',
      },
      goalApproach: {
        title: 'Як ви хочете йти до цілі?',
        onMyOwn: 'Самостійно',
        withPartner: 'З партнером',
        inGroup: 'У групі',
        notSureYet: 'Ще не знаю',
      },
      healthData: {
        button: 'Увімкнути синхронізацію',
        later: 'Пізніше',
        descriptionAndroid:
          'Підключіть Health Connect, щоб активність, кроки та спалені калорії записувалися самі — так дані будуть точніші, стежити за харчуванням стане легше, а ціль буде ближче',
      },
      healthConditions: {
        title: 'Чи є у вас щось із цього?',
        description: 'Якщо так, покажіть план лікареві, перш ніж почати',
        depression: 'Депресія / тривожність',
        highBloodPressure: 'Високий тиск',
        highCholesterol: 'Високий холестерин',
        heartDesease: 'Хвороби серця',
        other: 'Інше',
        noneOfTheAbove: 'Нічого з переліченого',
      },
      diabetes: {
        title: 'Вам ставили діагноз «діабет»?',
        type1: 'Тип 1',
        type2: 'Тип 2',
        preDiabetes: 'Переддіабет',
        no: 'Ні',
      },
      weightLossMedication: {
        title: 'Чи приймаєте ви ліки для схуднення?',
        description: 'Наприклад, Оземпік, Вегові чи подібні',
        yes: 'Так',
        no: 'Ні',
        consideringIt: 'Думаю про це',
      },
      eatingDisorder: {
        title: 'Чи є у вас зараз діагноз «розлад харчової поведінки»?',
        description: 'Наприклад, булімія, анорексія чи подібні розлади',
        yes: 'Так',
        no: 'Ні',
      },
      empathy: {
        title: 'Дякуємо, що поділилися',
        description:
          'План залежить від вашого тіла й вашої цілі; покажіть його й лікареві. Dovu допоможе виробити здоровіші звички — крок за кроком, страва за стравою.',
      },
      camera: {
        note: 'Тарілка має повністю потрапити в кадр',
      },
      logFirstMeal: {
        title: 'Зробіть перший крок до цілі!\n<green>Запишіть перший прийом їжі!</green>',
        description: 'Сфотографуйте те, що їстимете наступного разу. Dovu усе порахує.',
        addFirstMeal: 'Додати перший прийом їжі',
      },
      magicPhotoWaiting: {
        title: 'Хвилинку, будь ласка',
        settingThingsInMotion: 'Запускаємо процес',
        adjustingThePlan: 'Уточнюємо план',
        gettingDovuReadyForYou: 'Готуємо Dovu для вас',
      },
    },
    mini: {
      intro: {
        title: 'Ви з нами!\nЗалишилося завершити ваш план',
        description: 'Щоб налаштувати профіль, потрібно ще кілька відповідей',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Ваша камера стала трекером харчування',
        },
        longTerm: {
          title: 'Годі рахувати.\nПросто фото їжі.',
          description:
            'Не треба зважувати, шукати й друкувати — Dovu запише калорії та макроси з одного фото',
        },
        unhealthyHealthy: {
          title: '«Шкідливе» — не завжди більше калорій',
          description:
            'Dovu показує, що насправді є у вашій їжі, — і ви їсте те, від чого вже збиралися відмовитися',
        },
        weAreHere: {
          title: 'користувачів Dovu в ритмі й за пів року',
          footnote: 'За опитуванням користувачів Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Ціль і мотивація',
    bodyData: 'Параметри тіла',
    lifestyle: 'Спосіб життя',
    eatingHabits: 'Звички в харчуванні',
  },
  gotIt: 'Зрозуміло',
  custom: 'Своє',
  barrierDifficulties: {
    question1: {
      title: 'Що для вас найважче у здоровому харчуванні?',
      foodCravings: 'Потяг до їжі',
      lateNightSnacking: 'Нічні перекуси',
      unhealthyHabits: 'Шкідливі звички',
      test: 'Спробувати',
    },
    question2: {
      title: 'Що найчастіше збиває вас зі шляху?',
      busySchedule: 'Щільний графік',
      tooManyRestrictions: 'Забагато обмежень',
      lackOfSupport: 'Брак підтримки',
    },
    question3: {
      title: 'Що для вас найважче?',
      lackOfTime: 'Бракує часу',
      cravings: 'Потяг до їжі',
      stayingConsistent: 'Не кидати розпочате',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Від якого солодкого вам найважче відмовитися?',
      sodaOrSweetDrinks: 'Газованка й солодкі напої',
      junkFoodSnacks: 'Шкідливі перекуси',
      chocolateAndCandy: 'Шоколад і цукерки',
    },
    question2: {
      title: 'Яка звичка найбільше схожа на вашу?',
      saltySnackCravings: 'Тягне на солоні снеки',
      lateNightSnacking: 'Нічні перекуси',
      eatingWhenStressed: 'Їм, коли нервуюся',
    },
    question3: {
      title: 'Що трапляється з вами найчастіше?',
      tendToOvereat: 'Часто їм більше, ніж збираюся',
      portionsGetTooBig: 'Мої порції часто більші, ніж треба',
      snackTooOften: 'Надто часто перекушую',
    },
    question4: {
      title: 'Як часто ви вживаєте алкоголь?',
      alcoholOften: 'Часто',
      alcoholSometimes: 'Іноді',
      alcoholRarelyOrNever: 'Рідко або ніколи',
    },
  },
  eatingOutChallenge: {
    title: 'Що найважче, коли ви їсте поза домом?',
    fewHealthy: 'Мало здорової їжі в меню',
    nothingFine: 'Нічого, усе гаразд',
    notKnowingCalories: 'Не знаю, скільки калорій',
    portionsTooBig: 'Завеликі порції',
  },
  calorieGuessing: {
    title: 'Чи легко вам вгадати, скільки калорій у страві?',
    haveNoIdea: 'Гадки не маю',
    easy: 'Легко',
    moreOrLess: 'Більш-менш',
    hard: 'Важко',
  },
  orderingStyle: {
    title: 'Як ви обираєте, коли замовляєте їжу?',
    balance: 'Щоб і смачно, і корисно',
    healthiestOption: 'Беру найкорисніше',
    goForTaste: 'Головне — смак',
    dependsOnMood: 'Залежить від настрою',
  },
  alcoholRegularity: {
    title: 'Як часто ви вживаєте алкоголь?',
    moreThanOnce: 'Частіше ніж раз на тиждень',
    fewAMonth: 'Кілька разів на місяць',
    fewAYear: 'Кілька разів на рік',
    doNotRemember: 'Не пам’ятаю, коли востаннє',
  },
  alcoholAmount: {
    title: 'Якщо ви п’єте, то скільки зазвичай?',
    oneDrink: 'Лише один келих',
    twoToThree: 'Два або три',
    more: 'Більше',
    doNotDrink: 'Не вживаю алкоголю',
  },
  alcoholInsight: {
    title: 'Напої рахуються двічі',
    subtitle:
      'Алкоголь додає калорій і сам, і через їжу, яку їдять разом із ним. І те, й інше легко пропустити.',
    note: 'Джерело: Kwok et al., British Journal of Nutrition (2019)',
  },
};
