export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Ціль: {{value}}',
      left: 'Залишилось',
      overBy: 'Перевищення',
      eaten: 'З’їдено',
    },
    goalTooltip: {
      title: 'Сьогодні ціль вища!',
      more: 'Докладніше',
    },
    loggedFood: 'Записані страви',
    deleteAlert: {
      title: 'Видалити страву?',
      description: 'Ви впевнені, що хочете видалити цю їжу? Цю дію не можна скасувати.',
    },
    health: {
      connectToAppleHealth: 'Підключити Apple Health',
      connectToHealthConnect: 'Підключити Health Connect',
      connect: 'Підключити',
    },
  },
  dailyLog: {
    looksLike: 'Схоже, тут порожньо',
    tapPlus: 'Натисніть «+», щоб додати перший прийом їжі сьогодні',
    logged: 'Записано: {{count}}',
    loggedFoods: 'Записані страви',
    trackAgain: 'Записати знову',
    hurryUp: 'Запишіть щось смачне, щоб це виправити!',
    timepicker: {
      title: 'Оберіть час прийому їжі',
      description: 'Так запис потрапить на своє місце у вашому дні',
    },
  },
  goalModal: {
    title: 'Як ми рахуємо денну ціль',
    subtitle:
      'Ваша денна ціль не стала — вона залежить від базових потреб, запланованих читмілів і рівня активності',
    labelBaseGoal: 'Базова ціль',
    labelCheatMeal: 'Читміл',
    labelBurnedCalories: 'Спалені калорії',
    totalLabel: 'Загалом',
    totalValue: '{{value}} ккал',
    gotIt: 'Зрозуміло',
  },
  tabs: {
    home: 'Головна',
    fasting: 'Голодування',
    weight: 'Вага',
    wellness: 'Здоров’я',
    statistics: 'Статистика',
    profile: 'Профіль',
  },
  cheatMeal: 'Читміл',
  wellness: {
    todayHealth: 'Здоров’я сьогодні',
    sync: {
      title: 'Синхронізувати з Apple Health',
      titleAndroid: 'Синхронізувати з Health Connect',
      connectAppleHealth:
        'Підключіть Apple Health, щоб активність, кроки та спалені калорії записувалися самі — так дані будуть точніші, стежити за харчуванням стане легше, а ціль буде ближче',
      connectHealthConnect:
        'Підключіть Health Connect, щоб активність, кроки та спалені калорії записувалися самі — так дані будуть точніші, стежити за харчуванням стане легше, а ціль буде ближче',
      button: 'Дозволити й підключити',
    },
    waterIntake: {
      title: 'Споживання води',
      water: 'Вода',
      yourDailyGoal: 'Ваша денна ціль',
      weSetAnIdealDaily:
        'Добра денна норма для більшості дорослих. Якщо лікар обмежив вам рідину, слухайте лікаря',
      todayTotal: 'Загалом сьогодні: {{value}}',
      selectedDateTotal: 'Загалом за {{date}}: {{value}}',
      metricFluid: 'мл',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Додати воду',
        description: 'Оберіть, скільки ви випили',
      },
      waterEntrySaved: 'Воду записано',
    },
  },
  steps: 'Кроки',
  goalSteps: 'Ціль: {{value}} кроків',
  activity: 'Активність',
  caloriesBurned: 'Спалені калорії',
  syncWithAppleHealthTileDescription:
    'Увімкніть синхронізацію з Apple Health, і активність, кроки та спалені калорії записуватимуться самі',
  syncWithHealthConnectTileDescription:
    'Увімкніть синхронізацію з Health Connect, і активність, кроки та спалені калорії записуватимуться самі',
  stepTrackerModal: {
    title: 'Трекер кроків',
    dailyGoal: 'Денна ціль',
    description:
      'Добра денна ціль для більшості дорослих, але користь є й від меншої кількості кроків',
    button: 'Зрозуміло',
  },
  addActivity: {
    title: 'Трекер активності',
    description: 'Опишіть <bold>вид вправи</bold> та <bold>тривалість</bold>',
    inputPlaceholder: 'Наприклад: 45 хв на велосипеді',
    addActivity: 'Додати активність',
    orSelectFromTheList: 'або оберіть зі списку',
    gptProgress: 'Оцінюємо навантаження, рахуємо калорії...',
    gptErrorTitle: 'Ой! Не вдалося розпізнати',
    gptErrorDescription:
      'Можливо, опис активності неточний, інтернет-з’єднання слабке або його немає.',
    activitySaved: 'Активність збережено',
  },
  physicalActivityDurationModal: {
    description: 'Оберіть, скільки тривала активність',
    hrs: 'год',
    min: 'хв',
  },
  activityHistory: {
    title: 'Історія активності',
    totalBurnedToday: 'Загалом спалено сьогодні: {{value}} ккал',
    totalBurnedOnDate: 'Усього спалено {{date}}: {{value}} ккал',
    today: 'Сьогодні',
    steps: 'Кроки',
    stepsKcal: '{{steps}} • {{kcal}} ккал',
  },
  physicalActivities: {
    walking: 'Ходьба',
    running: 'Біг',
    cycling: 'Велосипед',
    elliptical: 'Еліптичний тренажер',
    traditionalStrengthTraining: 'Силові тренування',
    swimming: 'Плавання',
    stairStepper: 'Степер',
    highIntensityIntervalTraining: 'Високоінтенсивне інтервальне тренування (HIIT)',
    jumpRope: 'Скакалка',
    yoga: 'Йога',
    functionalStrengthTraining: 'Функціональні силові тренування',
    mixedCardio: 'Кардіо-мікс',
    coreTraining: 'Тренування кору',
    indoorRowing: 'Веслувальний тренажер',
    hiking: 'Похід',
    pilates: 'Пілатес',
    dance: 'Танці',
  },
  appleHealthPermissionsAlert: {
    title: 'Дозволи Apple Health',
    description:
      'Щоб змінити дозволи Apple Health, відкрийте Налаштування > Програми > Здоров’я > Доступ до даних і пристроїв > Dovu',
    openSettings: 'Відкрити налаштування',
  },
  healthConnectPermissionsAlert: {
    title: 'Дозволи Health Connect',
    description:
      'Щоб змінити дозволи, відкрийте Health Connect > Дозволи програм > Виберіть програму > Дозволити все',
    openSettings: 'Відкрити Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Потрібен Health Connect',
    description:
      'Щоб синхронізувати дані про здоров’я, встановіть Google Health Connect. Це офіційний застосунок Google для безпечного обміну даними про здоров’я між застосунками.',
  },
  photoWeightExampleModal: {
    title: 'Перш ніж продовжити',
    description:
      'Щоб прогрес було добре видно, регулярно робіть фото зблизька або на повний зріст — у дзеркалі чи з чиєюсь допомогою',
    goodExample: 'Приклади вдалих фото',
    gotIt: 'Зрозуміло',
    badExample: 'Приклади невдалих фото',
  },
  goalEqual: 'Ціль = {{value}}',
  burnedKcal: 'Спалено: {{kcal}} ккал',
  cheatMealGoal: 'Читміл! Сьогодні ціль вища!',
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
};
