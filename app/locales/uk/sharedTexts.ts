import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Додати',
  skip: 'Пропустити',
  later: 'Пізніше',
  height: 'Зріст',
  nutrition: 'Харчування',
  yearsOld: '{{value}} років',
  goalEqual: 'Ціль = {{value}}',
  burnedKcal: 'Спалено: {{kcal}} ккал',
  cheatMealGoal: 'Читміл! Сьогодні ціль вища!',
  lowHealthScore: 'Низька оцінка користі',
  mediumHealthScore: 'Середня оцінка користі',
  highHealthScore: 'Висока оцінка користі',
  whatsNew: 'Що нового',
  updateDetails: 'Оновити дані',
  updateDetailsDescription: 'Хочете уточнити результат? Натисніть «Оновити дані» й розкажіть нам!',
  viewMoreDetails: 'Докладніше',
  locked: 'Заблоковано',
  catReview: 'Може, залишите відгук? Няв-няв…',
  tryNewLook: 'Приміряйте новий образ!',
  customizeYourTracking: 'Налаштуйте трекінг під себе',
  customizeYourTrackingFirstDescription:
    'У качки нові друзі! Привітайтеся з бобром, капібарою, пандою, котом і прибульцем.',
  customizeYourTrackingDescriptionSecond2:
    'Натисніть кнопку «Лапка» й оберіть образ до душі — уперед!',
  settings: {
    fastingReminders: 'Нагадування про голодування',
    macrosView: {
      title: 'Показ макросів',
      description: 'Торкніться персонажа, щоб побачити макроси',
    },
  },
  deleteAccount: {
    description: 'Ваші фото й обліковий запис теж буде видалено.',
  },
  onboarding: {
    goalAndFocus: 'Ціль і мотивація',
    bodyData: 'Параметри тіла',
    lifestyle: 'Спосіб життя',
    eatingHabits: 'Звички в харчуванні',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Самотужки',
        withDovuDesc: 'Із Dovu',
      },
      habit: {
        gotIt: 'Зрозуміло!',
      },
      clock: {
        gotIt: 'Зрозуміло!',
      },
      weekdays: {
        weekendCalorieGoals: 'Цілі за калоріями на вихідні',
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
  },
  barrierDifficulties: {
    question1: {
      test: 'Спробувати',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Підбираємо вашу програму',
      customizingHealthPlan: 'Налаштовуємо план здоров’я',
      applyingBmrFormula: 'Рахуємо базовий обмін',
      estimatingYourMetabolicAge: 'Оцінюємо метаболічний вік',
      finalizingResults: 'Підбиваємо підсумки',
    },
  },
  errorBanner: {
    title: 'Ой! Сканування не вдалося',
    description: 'Можливо, фото розмите чи темне, зв’язок слабкий або на знімку немає їжі.',
    altDescription:
      'Можливо, штрихкод погано читається, зв’язок слабкий або цього продукту в нас ще немає.',
    retry: 'Спробувати ще раз',
    close: 'Закрити',
    support: 'Написати в підтримку',
  },
  screenError: {
    title: 'Цей екран не вдається показати',
    description: 'Усе, що ви записали, збережено. Відкрийте екран ще раз або перейдіть до іншого.',
    reopen: 'Відкрити ще раз',
  },
  productCancelAlert: {
    title: 'Скинути результат?',
    description: 'Цю їжу ще не додано до вашого дня.',
    discard: 'Скинути',
    keep: 'Залишити',
  },
  productConfirmAlert: {
    title: 'Що з’їдено, те з’їдено!',
    description: 'Додати цю їжу до сьогоднішнього щоденника?',
    yes: 'Так, записати',
    no: 'Не зараз',
    dontShowAgain: 'Більше не показувати',
  },
  activeCaloriesModal: {
    trackActivity: 'Записати активність',
    title: 'Активні калорії',
    includeTheBurned:
      'Записуйте активність, щоб бачити, скільки калорій ви спалили. Якщо хочеться «підживитися», додайте їх до денної норми.',
    thisAmountWill: 'Цю кількість буде додано до вашої денної норми калорій',
    toRefuelToday:
      'Сьогодні ви спалили {{kcal}} ккал. Щоб ви могли відновити сили, ми додали їх до денної норми калорій',
    addThemToYour:
      'Сьогодні ви спалили {{kcal}} ккал. Додайте їх до денної цілі, щоб відновити сили',
    addBurnedCalories: 'Додати спалені калорії',
    base: 'База',
    totalGoal: 'Загальна ціль',
    burned: 'Спалено',
    awesome: 'Чудово',
  },
  cameraTutorial: {
    title: 'Зробіть чітке фото',
    description:
      'Тримайте телефон над тарілкою, знайдіть гарне світло та простежте, щоб уся їжа була в кадрі',
  },
  describeFood: 'Описати їжу',
  describeFoodDescription: 'Додайте подробиці: порцію, розмір або інгредієнти',
  scan: 'Сканувати',
  dailyLog: {
    logged: 'Записано: {{count}}',
    loggedFoods: 'Записані страви',
    trackAgain: 'Записати знову',
    hurryUp: 'Запишіть щось смачне, щоб це виправити!',
    timepicker: {
      title: 'Оберіть час прийому їжі',
      description: 'Так запис потрапить на своє місце у вашому дні',
    },
  },
  fixScreen: {
    buttonText: 'Оновити',
  },
  nutritionGoalsModal: {
    currentKcal: 'Зараз: {{totalCalories}} ккал',
  },
  tabs: {
    statistics: 'Статистика',
    profile: 'Профіль',
  },
  statistics: {
    yourStatsWillShow: 'Тут з’явиться ваша статистика',
    trackYourFirstFood: 'Запишіть перший прийом їжі, щоб побачити свій прогрес',
  },
  wellness: {
    sync: {
      button: 'Дозволити й підключити',
    },
  },
  streak: {
    notifications: {
      title: 'День {{dayNumber}} вашого челенджу!',
      body: 'Запишіть сьогодні прийом їжі — ваша серія чекає',
    },
  },
  newYearChallenge: {
    day7Badge: 'значок за серію 7 днів',
  },
  mealEdit: {
    continue: 'Продовжити',
    done: 'Готово',
  },
  mealPlan: {
    activeTitle: 'Ваш план харчування',
    logMeal: 'Додати в щоденник: {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Приклади невдалих фото',
  },
};
