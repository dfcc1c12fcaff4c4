export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Цель: {{value}}',
      left: 'Осталось',
      overBy: 'Сверх нормы',
      eaten: 'Съедено',
    },
    goalTooltip: {
      title: 'Сегодня цель выше!',
      more: 'Подробнее',
    },
    loggedFood: 'Дневник питания',
    deleteAlert: {
      title: 'Удалить приём пищи?',
      description: 'Вы уверены, что хотите удалить эту еду? Это действие нельзя отменить.',
    },
    health: {
      connectToAppleHealth: 'Подключить Apple Health',
      connectToHealthConnect: 'Подключить Health Connect',
      connect: 'Подключить',
    },
  },
  dailyLog: {
    looksLike: 'Похоже, здесь пусто',
    tapPlus: 'Нажмите «+», чтобы добавить первый приём пищи сегодня',
    logged: 'Добавлено: {{count}}',
    loggedFoods: 'Добавленная еда',
    trackAgain: 'Учесть снова',
    hurryUp: 'Добавьте что‑нибудь вкусное, чтобы это исправить!',
    timepicker: {
      title: 'Выберите время приёма пищи',
      description: 'Так запись окажется на своём месте в дневнике',
    },
  },
  goalModal: {
    title: 'Как мы считаем дневную цель',
    subtitle:
      'Дневная цель не постоянна — она зависит от ваших базовых потребностей, запланированных читмилов и активности',
    labelBaseGoal: 'Базовая цель',
    labelCheatMeal: 'Читмил',
    labelBurnedCalories: 'Сожжённые калории',
    totalLabel: 'Итого',
    totalValue: '{{value}} ккал',
    gotIt: 'Понятно',
  },
  tabs: {
    home: 'Главная',
    fasting: 'Голодание',
    weight: 'Вес',
    wellness: 'Здоровье',
    statistics: 'Статистика',
    profile: 'Профиль',
  },
  cheatMeal: 'Читмил',
  wellness: {
    todayHealth: 'Здоровье сегодня',
    sync: {
      title: 'Синхронизировать с Apple Health',
      titleAndroid: 'Синхронизировать с Health Connect',
      connectAppleHealth:
        'Подключите Apple Health, чтобы активность, шаги и сожжённые калории учитывались сами — так данные будут точнее, а путь к цели короче',
      connectHealthConnect:
        'Подключите Health Connect, чтобы активность, шаги и сожжённые калории учитывались сами — так данные будут точнее, а путь к цели короче',
      button: 'Разрешить и подключить',
    },
    waterIntake: {
      title: 'Потребление воды',
      water: 'Вода',
      yourDailyGoal: 'Ваша дневная цель',
      weSetAnIdealDaily:
        'Хорошая дневная норма для большинства взрослых. Если врач ограничил вам жидкость, слушайте врача',
      todayTotal: 'Итого за сегодня: {{value}}',
      selectedDateTotal: 'Итого за {{date}}: {{value}}',
      metricFluid: 'мл',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Добавить воду',
        description: 'Выберите, сколько вы выпили',
      },
      waterEntrySaved: 'Вода записана',
    },
  },
  steps: 'Шаги',
  goalSteps: 'Цель: {{value}} шагов',
  activity: 'Активность',
  caloriesBurned: 'Сожжённые калории',
  syncWithAppleHealthTileDescription:
    'Включите синхронизацию с Apple Health, и активность, шаги и сожжённые калории будут учитываться сами',
  syncWithHealthConnectTileDescription:
    'Включите синхронизацию с Health Connect, и активность, шаги и сожжённые калории будут учитываться сами',
  stepTrackerModal: {
    title: 'Трекер шагов',
    dailyGoal: 'Дневная цель',
    description:
      'Хорошая дневная цель для большинства взрослых, но польза есть и от меньшего числа шагов',
    button: 'Понятно',
  },
  addActivity: {
    title: 'Трекер активности',
    description: 'Опишите <bold>вид активности</bold> и <bold>длительность</bold>',
    inputPlaceholder: 'Например: 45 мин на велосипеде',
    addActivity: 'Добавить активность',
    orSelectFromTheList: 'или выберите из списка',
    gptProgress: 'Оцениваем нагрузку, считаем калории...',
    gptErrorTitle: 'Упс! Не удалось распознать',
    gptErrorDescription:
      'Возможно, описание активности неточное, интернет‑соединение слабое или его нет.',
    activitySaved: 'Активность сохранена',
  },
  physicalActivityDurationModal: {
    description: 'Выберите, сколько длилась активность',
    hrs: 'ч',
    min: 'мин',
  },
  activityHistory: {
    title: 'История активности',
    totalBurnedToday: 'Всего сожжено сегодня: {{value}} ккал',
    totalBurnedOnDate: 'Сожжено {{date}}: {{value}} ккал',
    today: 'Сегодня',
    steps: 'Шаги',
    stepsKcal: '{{steps}} • {{kcal}} ккал',
  },
  physicalActivities: {
    walking: 'Ходьба',
    running: 'Бег',
    cycling: 'Велоспорт',
    elliptical: 'Эллипсоид',
    traditionalStrengthTraining: 'Силовые тренировки',
    swimming: 'Плавание',
    stairStepper: 'Степпер',
    highIntensityIntervalTraining: 'Интервальная тренировка (HIIT)',
    jumpRope: 'Скакалка',
    yoga: 'Йога',
    functionalStrengthTraining: 'Функциональные силовые тренировки',
    mixedCardio: 'Смешанное кардио',
    coreTraining: 'Тренировка кора',
    indoorRowing: 'Гребля в помещении',
    hiking: 'Поход',
    pilates: 'Пилатес',
    dance: 'Танцы',
  },
  appleHealthPermissionsAlert: {
    title: 'Разрешения Apple Health',
    description:
      'Чтобы изменить разрешения Apple Health, откройте Настройки > Приложения > Здоровье > Доступ к данным и устройства > Dovu',
    openSettings: 'Открыть настройки',
  },
  healthConnectPermissionsAlert: {
    title: 'Разрешения Health Connect',
    description:
      'Чтобы изменить разрешения, откройте Health Connect > Разрешения приложений > Выберите приложение > Разрешить всё',
    openSettings: 'Открыть Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Нужен Health Connect',
    description:
      'Чтобы синхронизировать данные о здоровье, установите Google Health Connect. Это официальное приложение Google для безопасного обмена данными о здоровье между приложениями.',
  },
  photoWeightExampleModal: {
    title: 'Прежде чем продолжить',
    description:
      'Чтобы прогресс был заметнее, регулярно делайте фото крупным планом или в полный рост — в зеркале или с чьей‑нибудь помощью',
    goodExample: 'Примеры удачных фото',
    gotIt: 'Понятно',
    badExample: 'Примеры неудачных фото',
  },
  goalEqual: 'Цель = {{value}}',
  burnedKcal: 'Сожжено: {{kcal}} ккал',
  cheatMealGoal: 'Читмил! Сегодня цель выше!',
  activeCaloriesModal: {
    trackActivity: 'Учесть активность',
    title: 'Активные калории',
    includeTheBurned:
      'Отмечайте активность, чтобы видеть, сколько калорий вы сожгли. Если хочется «подзаправиться», добавьте их к дневной норме.',
    thisAmountWill: 'Это количество добавится к вашей дневной норме калорий',
    toRefuelToday:
      'Сегодня вы сожгли {{kcal}} ккал. Чтобы вы могли восполнить силы, мы добавили их к дневной норме калорий',
    addThemToYour:
      'Сегодня вы сожгли {{kcal}} ккал. Добавьте их к дневной цели, чтобы восполнить силы',
    addBurnedCalories: 'Добавить сожжённые калории',
    base: 'База',
    totalGoal: 'Итоговая цель',
    burned: 'Сожжено',
    awesome: 'Отлично',
  },
};
