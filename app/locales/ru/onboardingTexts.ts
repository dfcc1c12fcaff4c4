export const onboardingTexts = {
  onboarding: {
    next: 'Далее',
    skip: 'Пропустить',
    pagesUpdated: {
      intro: {
        title: 'Трекер питания Dovu',
        description:
          'Сфотографируйте еду — и она сразу окажется в дневнике вместе с калориями и макросами.',
        subDescription: 'Ничего не нужно вводить вручную!',
        thatGood: 'Отлично!',
        alreadyHaveAccount: 'Уже есть аккаунт?',
        signIn: 'Войти',
      },
      gender: {
        title: 'Выберите пол',
        description: 'Так мы точнее рассчитаем, сколько калорий вам нужно',
        male: 'Мужской',
        female: 'Женский',
        preferNotToAnswer: 'Не хочу отвечать',
      },
      activityLevel: {
        title: 'Насколько активен ваш обычный день?',
        description: 'Так мы поймём, сколько калорий вы сжигаете за день',
        sedentary: {
          title: 'В основном сижу',
          description: 'Работа за столом, мало движения',
        },
        lowActive: {
          title: 'Немного двигаюсь',
          description: 'Прогулки, дела по дому, поручения',
        },
        active: {
          title: 'Много двигаюсь',
          description: 'Большую часть дня на ногах',
        },
        veryActive: {
          title: 'Очень много двигаюсь',
          description: 'Физическая работа или тяжёлые тренировки каждый день',
        },
      },
      before: {
        title: 'Вы когда‑нибудь считали калории?',
        tried: 'Да, раньше',
        never: 'Никогда',
        stillDoing: 'Считаю сейчас',
      },
      goal: {
        title: 'Какая у вас главная цель?',
        loseWeight: 'Снизить вес',
        maintainCurrentWeight: 'Сохранить вес',
        gainWeight: 'Набрать вес',
      },
      motivation: {
        title: 'Что вы хотите улучшить?',
        lookBetter: 'Выглядеть лучше',
        feelMoreConfident: 'Чувствовать себя увереннее',
        improveOverallHealth: 'Укрепить здоровье',
        haveMoreEnergy: 'Иметь больше энергии',
        reduceStress: 'Снизить стресс',
        supportMyImmuneHealth: 'Поддержать иммунитет',
        improveFocusAndClarity: 'Улучшить концентрацию и ясность ума',
        detoxAndReset: 'Очиститься и перезагрузиться',
        prepareForSpecialEvent: 'Подготовиться к важному событию',
      },
      weAreHere: {
        title: 'Мы рядом!',
        soundsGreat: 'Звучит отлично',
        description:
          'Какие‑то дни дадутся легко, какие‑то нет. Мы будем с вами и в те, и в другие — до самой цели.',
      },
      longTerm: {
        title: 'Dovu даёт долгосрочный эффект',
        subDescription: '80% пользователей Dovu удерживают результат даже спустя полгода',
      },
      birthday: {
        title: 'В каком году вы родились?',
        description: 'Зная ваш возраст, мы подберём план голодания именно для вас',
      },
      units: {
        title: 'В каких единицах вам удобнее?',
        description: 'Выбранная система мер будет использоваться во всём приложении',
        metric: 'Метрические (м, кг, мл)',
        imperial: 'Имперские (фт, фнт, fl oz)',
      },
      height: {
        title: 'Какой у вас рост?',
        description: 'Можно примерно',
      },
      weight: {
        title: 'Какой у вас вес?',
        description: 'Можно примерно',
      },
      targetWeight: {
        title: 'Введите желаемый вес',
        description: 'Так будет проще отслеживать прогресс',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Сбросить <highlight>{{value}}</highlight> — реальная цель, и это проще, чем вам кажется',
          gainWeight:
            'Набрать <highlight>{{value}}</highlight> — реальная цель, и это проще, чем вам кажется',
          maintainCurrentWeight:
            'Удерживать <highlight>{{value}}</highlight> проще, чем вам кажется',
        },
        description:
          '92% пользователей говорят, что с Dovu прогресс заметен, а результат сохраняется',
        imReadyToStart: 'Начнём!',
      },
      workouts: {
        title: 'Как часто вы тренируетесь?',
        description: 'Так мы точнее рассчитаем, сколько калорий вам нужно в день',
        regularly: {
          title: 'Регулярно',
          description: '3–5 раз в неделю или чаще',
        },
        sometimes: {
          title: 'Иногда',
          description: '1–2 раза в неделю',
        },
        rarelyOrNever: {
          title: 'Редко или никогда',
          description: 'Реже раза в неделю',
        },
      },
      speed: {
        titles: {
          default: 'Как быстро вы хотите прийти к цели?',
          maintainCurrentWeight: 'Вес может колебаться — это естественно',
        },
        sliderTitles: {
          loseWeight: 'Скорость снижения веса в неделю',
          gainWeight: 'Скорость набора веса в неделю',
        },
        slow: 'Медленно',
        recommended: 'Рекомендуем',
        optimal: 'Оптимально',
        fast: 'Быстро',
        dangerous: 'Опасно',
        notes: {
          loseWeight:
            'Снижение веса на {{value}} в неделю — безопасный и посильный темп для большинства людей',
          gainWeight:
            'Быстрый набор веса ({{value}} в неделю) ускорит результат, но может прибавить больше жира',
          maintainCurrentWeight:
            'В течение недели он может меняться на {{value}}. Для здоровых людей это нормально и не значит, что вы набираете или теряете жир',
        },
      },
      addCalories: {
        title: 'Добавлять калории, когда вы тренируетесь?',
        description: 'Так вы не будете недоедать в активные дни',
      },
      looseTwice: {
        titles: {
          loseWeight: 'С поддержкой люди сбрасывают больше, чем в одиночку',
          gainWeight: 'С поддержкой люди набирают больше, чем в одиночку',
          maintainCurrentWeight: 'С поддержкой удерживать вес вдвое легче, чем в одиночку',
        },
        description:
          'Наши пользователи рассказывают, что приложение помогло им достичь цели по весу и удержать её.',
        note: 'Dovu помогает следовать плану и не сбиваться с него',
        goingSoloDesc: 'В одиночку',
        withDovuDesc: 'С Dovu',
      },
      trackNutrition: {
        title: 'Какую серию вы хотите собрать?',
        description: 'Даже короткие серии создают сильные привычки',
        days50: {
          title: '50 дней подряд',
          description: 'Грандиозно',
        },
        days30: {
          title: '30 дней подряд',
          description: 'Невероятно',
        },
        days14: {
          title: '14 дней подряд',
          descriptionUpd: 'Отлично',
        },
        days7: {
          title: '7 дней подряд',
          description: 'Хорошо',
        },
      },
      habit: {
        title: 'Регулярность создаёт привычку',
        description:
          'Выберите момент для записи и держитесь его каждый день. Скоро это станет так же привычно, как чистить зубы.',
        gotIt: 'Понятно!',
      },
      trackMeals: {
        title: 'Как вы планируете записывать еду?',
        everyMeal: {
          title: 'Каждый приём пищи',
          description: 'Включая перекусы и напитки',
        },
        onlyMainMeals: {
          title: 'Только основные',
          description: 'Завтрак, обед и ужин',
        },
        whenIRemember: {
          title: 'Когда вспомню',
          description: 'Пара напоминаний поможет',
        },
        occasionally: {
          title: 'Время от времени',
          description: 'Просто чтобы иногда свериться',
        },
      },
      ultimateChoice: {
        title: 'За Dovu AI — более <highlight>200 МИЛЛИОНОВ</highlight> записей о еде',
        description: 'Благодаря реальным записям Dovu оценивает калории с точностью 92%',
      },
      badEatingHabits: {
        title: 'Какие привычки вы хотите изменить?',
        iLoveChocolateAndCandy: 'Обожаю шоколад и конфеты',
        sodaIsMyBestFriend: 'Газировка — мой лучший друг',
        iConsumeALotOfSaltyFood: 'Ем много солёного',
        imAMidnightSnacker: 'Перекусываю по ночам',
        junkFoodIsMyGuiltyPleasure: 'Фастфуд — моя слабость',
        iEatWheneverIFeelBad: 'Заедаю плохое настроение',
        iTendToOvereat: 'Часто переедаю',
        iWantsSayNoToADrink: 'Не могу отказаться от бокала',
        noneOfTheAbove: 'Ничего из перечисленного',
      },
      dietType: {
        title: 'Какой у вас тип питания?',
        description: 'С учётом ответа мы настроим ваш личный план',
        balanced: {
          title: 'Сбалансированное',
          description: 'Всего понемногу, без запретов',
        },
        lowCarb: {
          title: 'Низкоуглеводное',
          description: 'Меньше хлеба, макарон и сахара',
        },
        keto: {
          title: 'Кето',
          description: 'Почти без углеводов, много жиров',
        },
        highProtein: {
          title: 'Высокобелковое',
          description: 'Больше мяса, рыбы, яиц и бобовых',
        },
        lowFat: {
          title: 'Низкожировое',
          description: 'Нежирная еда, мало масла',
        },
        vegetarian: {
          title: 'Вегетарианское',
          description: 'Без мяса и рыбы',
        },
        balancedDescription: 'Легко соблюдать и дома, и в кафе',
        lowCarbDescription: 'Ровный запас сил, меньше сладкого и мучного',
        ketoDescription: 'Строгий план для тех, кто не скучает по хлебу',
        highProteinDescription: 'Дольше насыщает и поддерживает мышцы',
        lowFatDescription: 'Более лёгкие блюда и порции побольше',
      },
      dietaryRestriction: {
        title: 'Есть ли ограничения в питании, о которых нам стоит знать?',
        lactoseFree: 'Без лактозы',
        sugarFree: 'Без сахара',
        glutenFree: 'Без глютена',
        nutFree: 'Без орехов и арахиса',
        none: 'Нет',
      },
      clock: {
        title: 'Важно не только когда мы едим, но и как',
        description: 'Когда едите по часам, за стол садитесь с аппетитом, а не с волчьим голодом.',
        gotIt: 'Понятно!',
      },
      countMeals: {
        title: 'Сколько раз в день вы едите?',
      },
      fasting: {
        title: 'Вы пробовали интервальное голодание?',
        yeahIMDoingItNow: 'Да, и сейчас практикую',
        yeahTriedItButNotAnymore: 'Да, но больше не практикую',
        noButSoundsCool: 'Нет, но звучит интересно',
        nopeNoIdeaWhatThatIs: 'Нет, даже не знаю, что это',
        nopeAndIMNotInterested: 'Нет, и мне это неинтересно',
      },
      mealRouting: {
        title: 'Когда вы обычно едите в первый и в последний раз за день?',
        firstMeal: 'Первый приём пищи',
        lastMeal: 'Последний приём пищи',
      },
      where: {
        title: 'Вы едите вне дома?',
        onlyAtHome: 'Только дома',
        sometimes: 'Иногда',
        often: 'Часто',
      },
      notification: {
        title: 'Достигайте цели быстрее и проще 🚀',
        allowNotifications: 'Разрешить уведомления',
        description:
          'Чтобы не забывать о записях, хватит короткой подсказки в нужное время. Включите напоминания, и мы её пришлём.',
      },
      magic: {
        title: 'Подбираем вашу программу',
        customizingHealthPlan: 'Настраиваем план здоровья',
        applyingBmrFormula: 'Считаем базовый обмен',
        estimatingYourMetabolicAge: 'Оцениваем метаболический возраст',
        finalizingResults: 'Подводим итоги',
      },
      personalPlan: {
        title: 'Поздравляем!',
        description: 'Ваш личный план здоровья готов!',
        youCanReach: 'Ваша цель —',
        reachDate: '{{value}} к {{date}}!',
        kcalDay: 'ккал / день',
        carbsPercent: 'Углеводы ({{value}}%)',
        proteinPercent: 'Белок ({{value}}%)',
        fatPercent: 'Жиры ({{value}}%)',
        youCanEditThisAnytime: 'Это можно изменить в любой момент',
        howToReachYourGoals: 'Как достичь целей',
        howToKeepYourWeight: 'Как сохранить вес',
        youSeePositiveEffects: 'Скоро вы заметите, как это сказывается на здоровье',
        letsGetStarted: 'Начнём!',
        trackYourFood: 'Записывайте еду — пусть это войдёт в привычку',
        followYourDailyCalorieRecommendation: 'Придерживайтесь дневной нормы калорий',
        balanceYourCarbs: 'Держите баланс углеводов, белка и жиров',
        reducedRiskOfDiabetes: 'Хорошее питание и движение могут снизить риск диабета 2 типа',
      },
      cheatMeal: {
        title: 'Хотите есть чуть больше по выходным?',
        description:
          'Иногда читмил в выходные помогает не отступать от цели. Но это просто идея <bold>— ваш план, ваши правила!</bold>',
        saturdaysSundays: 'Да, по субботам и воскресеньям',
        fridaysSaturdaysSundays: 'Да, по пятницам, субботам и воскресеньям',
        fridaysSaturdays: 'Да, по пятницам и субботам',
        noIdRatherNot: 'Нет, лучше не надо',
        notSureMaybe: 'Не знаю, может быть',
      },
      weekdays: {
        title: 'Не переживайте, мы поможем не сбиться с пути!',
        description:
          'По выходным цель по калориям будет выше, если план это позволяет: отдыхайте с удовольствием! Вес при этом снижается медленнее.',
        keepingDescription:
          'Если план это позволяет, цель по калориям будет выше по выходным и немного ниже в остальные дни. Отдыхайте с удовольствием!',
        gainingDescription: 'По выходным цель по калориям будет выше: отдыхайте с удовольствием!',
        cool: 'Класс',
        weekendCalorieGoals: 'Цели по калориям на выходные',
      },
      review: {
        title: 'Поддержите нас отзывом',
        appRatingBadge: {
          title: 'Общая оценка в магазине',
          description: '100 тыс.+ отзывов',
        },
        subtitle: 'Dovu создан для таких людей, как вы',
        description: 'Нам доверяют более 3\u00a0000\u00a0000 человек',
        textOne:
          'Раньше я бросала дневник питания на третий день. А теперь фото 📸 — и обед записан! Ни весов, ни поиска. Я в восторге!',
        textTwo:
          'Dovu по фото узнаёт даже бабушкино рагу! Иногда поправлю ингредиент — и всё. Теперь им пользуется вся семья.',
        textThree:
          'Фотографирую тарелку, прежде чем начать есть, — вот и вся рутина! Пара секунд. Наконец‑то я знаю, что ем.',
        authorOne: 'Марта',
        authorTwo: 'Йонас',
        authorThree: 'Лейла',
      },
      fiberIntakeFrequency: {
        title: 'Как часто на прошлой неделе вы ели продукты, богатые клетчаткой?',
        everyDay: 'Каждый день',
        aFewTimes: 'Несколько раз',
        rarely: 'Редко',
        hardToRemember: 'Трудно вспомнить',
      },
      energyDipsFrequency: {
        title: 'Часто ли у вас бывает упадок сил?',
        daily: 'Каждый день',
        fewTimesWeek: 'Несколько раз в неделю',
        rarely: 'Редко',
        notSure: 'Не знаю',
      },
      wakeRested: {
        title: 'Вы высыпаетесь?',
        almostAlways: 'Почти всегда',
        often: 'Часто',
        sometimes: 'Иногда',
        rarely: 'Редко',
        never: 'Никогда',
      },
      dietAffectsSleep: {
        title: 'Влияет ли питание на ваш сон?',
        yes: 'Да',
        sometimes: 'Иногда',
        no: 'Нет',
        dontKnow: 'Не знаю',
      },
      goalApproach: {
        title: 'Как вы хотите идти к цели?',
        onMyOwn: 'Самостоятельно',
        withPartner: 'С партнёром',
        inGroup: 'В группе',
        notSureYet: 'Пока не знаю',
      },
      healthData: {
        button: 'Включить синхронизацию',
        later: 'Позже',
        descriptionAndroid:
          'Подключите Health Connect, чтобы активность, шаги и сожжённые калории учитывались сами — так данные будут точнее, а путь к цели короче',
      },
      healthConditions: {
        title: 'Есть ли у вас что‑нибудь из этого?',
        description: 'Если да, покажите план врачу, прежде чем начать',
        depression: 'Депрессия / тревожность',
        highBloodPressure: 'Высокое давление',
        highCholesterol: 'Высокий холестерин',
        heartDesease: 'Болезни сердца',
        other: 'Другое',
        noneOfTheAbove: 'Ничего из перечисленного',
      },
      diabetes: {
        title: 'Вам ставили диагноз «диабет»?',
        type1: 'Тип 1',
        type2: 'Тип 2',
        preDiabetes: 'Преддиабет',
        no: 'Нет',
      },
      weightLossMedication: {
        title: 'Принимаете ли вы препараты для снижения веса?',
        description: 'Например, Оземпик, Вегови или похожие',
        yes: 'Да',
        no: 'Нет',
        consideringIt: 'Думаю об этом',
      },
      eatingDisorder: {
        title: 'Есть ли у вас сейчас диагноз «расстройство пищевого поведения»?',
        description: 'Например, булимия, анорексия или похожие расстройства',
        yes: 'Да',
        no: 'Нет',
      },
      empathy: {
        title: 'Спасибо, что поделились',
        description:
          'План зависит от вашего тела и вашей цели; покажите его и врачу. Dovu поможет выработать более здоровые привычки — приём пищи за приёмом пищи.',
      },
      camera: {
        note: 'Тарелка должна целиком попасть в кадр',
      },
      logFirstMeal: {
        title: 'Сделайте первый шаг к цели!\n<green>Добавьте первый приём пищи!</green>',
        description: 'Сфотографируйте то, что будете есть в следующий раз. Dovu всё посчитает.',
        addFirstMeal: 'Добавить первый приём пищи',
      },
      magicPhotoWaiting: {
        title: 'Минутку, пожалуйста',
        settingThingsInMotion: 'Приводим всё в движение',
        adjustingThePlan: 'Уточняем план',
        gettingDovuReadyForYou: 'Готовим Dovu к работе',
      },
    },
    mini: {
      intro: {
        title: 'Вы с нами!\nОсталось завершить ваш план',
        description: 'Чтобы настроить профиль, нужно ещё несколько ответов',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Ваша камера стала трекером питания',
        },
        longTerm: {
          title: 'Хватит считать.\nПросто фото еды.',
          description:
            'Не нужно взвешивать, искать и печатать — Dovu запишет калории и макросы по одному фото',
        },
        unhealthyHealthy: {
          title: '«Вредно» — не всегда больше калорий',
          description:
            'Dovu показывает, что на самом деле в вашей еде, — и вы едите то, от чего уже собирались отказаться',
        },
        weAreHere: {
          title: 'пользователей Dovu в строю и через полгода',
          footnote: 'По данным опроса пользователей Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Цель и мотивация',
    bodyData: 'Параметры тела',
    lifestyle: 'Образ жизни',
    eatingHabits: 'Привычки в еде',
  },
  gotIt: 'Понятно',
  custom: 'Своё',
  barrierDifficulties: {
    question1: {
      title: 'Что для вас самое трудное в здоровом питании?',
      foodCravings: 'Тяга к еде',
      lateNightSnacking: 'Ночные перекусы',
      unhealthyHabits: 'Вредные привычки',
      test: 'Попробовать',
    },
    question2: {
      title: 'Что чаще всего сбивает вас с пути?',
      busySchedule: 'Плотный график',
      tooManyRestrictions: 'Слишком много ограничений',
      lackOfSupport: 'Нехватка поддержки',
    },
    question3: {
      title: 'Что для вас труднее всего?',
      lackOfTime: 'Не хватает времени',
      cravings: 'Тяга к еде',
      stayingConsistent: 'Не бросать начатое',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'От какого сладкого вам труднее всего отказаться?',
      sodaOrSweetDrinks: 'Газировка и сладкие напитки',
      junkFoodSnacks: 'Вредные перекусы',
      chocolateAndCandy: 'Шоколад и конфеты',
    },
    question2: {
      title: 'Какая привычка больше всего похожа на вашу?',
      saltySnackCravings: 'Тянет на солёные снеки',
      lateNightSnacking: 'Ночные перекусы',
      eatingWhenStressed: 'Ем, когда нервничаю',
    },
    question3: {
      title: 'Что случается с вами чаще всего?',
      tendToOvereat: 'Часто ем больше, чем собираюсь',
      portionsGetTooBig: 'Мои порции часто больше, чем нужно',
      snackTooOften: 'Слишком часто перекусываю',
    },
    question4: {
      title: 'Как часто вы пьёте алкоголь?',
      alcoholOften: 'Часто',
      alcoholSometimes: 'Иногда',
      alcoholRarelyOrNever: 'Редко или никогда',
    },
  },
  eatingOutChallenge: {
    title: 'Что труднее всего, когда вы едите вне дома?',
    fewHealthy: 'Мало здоровой еды в меню',
    nothingFine: 'Ничего, всё в порядке',
    notKnowingCalories: 'Не знаю, сколько калорий',
    portionsTooBig: 'Слишком большие порции',
  },
  calorieGuessing: {
    title: 'Легко ли вам угадать, сколько калорий в блюде?',
    haveNoIdea: 'Понятия не имею',
    easy: 'Легко',
    moreOrLess: 'Более или менее',
    hard: 'Трудно',
  },
  orderingStyle: {
    title: 'Как вы выбираете, когда заказываете еду?',
    balance: 'Чтобы и вкусно, и полезно',
    healthiestOption: 'Беру самое полезное',
    goForTaste: 'Главное — вкус',
    dependsOnMood: 'Зависит от настроения',
  },
  alcoholRegularity: {
    title: 'Как часто вы пьёте алкоголь?',
    moreThanOnce: 'Чаще раза в неделю',
    fewAMonth: 'Несколько раз в месяц',
    fewAYear: 'Несколько раз в год',
    doNotRemember: 'Не помню, когда в последний раз',
  },
  alcoholAmount: {
    title: 'Если вы пьёте, то сколько обычно?',
    oneDrink: 'Всего один бокал',
    twoToThree: 'Два или три',
    more: 'Больше',
    doNotDrink: 'Не пью алкоголь',
  },
  alcoholInsight: {
    title: 'Напитки считаются дважды',
    subtitle:
      'Алкоголь добавляет калории и сам по себе, и через еду, которую едят вместе с ним. И то, и другое легко упустить.',
    note: 'Источник: Kwok et al., British Journal of Nutrition (2019)',
  },
};
