export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Цел: {{value}}',
      left: 'Оставащи',
      overBy: 'Над лимита с',
      eaten: 'Изядени',
    },
    goalTooltip: {
      title: 'Днес целта е по-висока!',
      more: 'Научете повече',
    },
    loggedFood: 'Записана храна',
    deleteAlert: {
      title: 'Да изтриете храненето?',
      description:
        'Сигурни ли сте, че искате да изтриете тази храна? Това действие не може да бъде отменено.',
    },
    health: {
      connectToAppleHealth: 'Свързване с Apple Health',
      connectToHealthConnect: 'Свързване с Health Connect',
      connect: 'Свържи',
    },
  },
  dailyLog: {
    looksLike: 'Тук още няма нищо',
    tapPlus: 'Докоснете +, за да добавите първото си хранене за днес',
    logged: 'Записано: {{count}}',
    loggedFoods: 'Записани храни',
    trackAgain: 'Запишете отново',
    hurryUp: 'Запишете нещо вкусно, за да поправите това!',
    timepicker: {
      title: 'Изберете час на хранене',
      description: 'За да попадне на правилното място в деня ви',
    },
  },
  goalModal: {
    title: 'Как изчисляваме дневната цел',
    subtitle:
      'Дневната ви цел не е фиксирана — тя се променя според базовите ви нужди, планираните cheat meals и нивото на активност',
    labelBaseGoal: 'Базова цел',
    labelCheatMeal: 'Cheat meal',
    labelBurnedCalories: 'Изгорени калории',
    totalLabel: 'Общо',
    totalValue: '{{value}} ккал',
    gotIt: 'Разбрано',
  },
  tabs: {
    home: 'Начало',
    fasting: 'Гладуване',
    weight: 'Тегло',
    wellness: 'Здраве',
    statistics: 'Статистика',
    profile: 'Профил',
  },
  cheatMeal: 'Cheat meal',
  wellness: {
    todayHealth: 'Здравето ви днес',
    sync: {
      title: 'Синхронизиране с Apple Health',
      titleAndroid: 'Синхронизиране с Health Connect',
      connectAppleHealth:
        'Свържете Apple Health, за да следите автоматично активността, стъпките и изгорените калории — така ще имате по-точни данни, по-добър контрол и по-бързи резултати',
      connectHealthConnect:
        'Свържете Health Connect, за да следите автоматично активността, стъпките и изгорените калории — така ще имате по-точни данни, по-добър контрол и по-бързи резултати',
      button: 'Разреши и свържи',
    },
    waterIntake: {
      title: 'Прием на вода',
      water: 'Вода',
      yourDailyGoal: 'Вашата дневна цел',
      weSetAnIdealDaily:
        'Добро дневно количество за повечето пълнолетни. Ако лекарят ви е определил граница, важи тя',
      todayTotal: 'Общо за днес: {{value}}',
      selectedDateTotal: 'Общо за {{date}}: {{value}}',
      metricFluid: 'мл',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Добавете вода',
        description: 'Изберете колко изпихте, за да следите приема на вода',
      },
      waterEntrySaved: 'Водата е записана',
    },
  },
  steps: 'Стъпки',
  goalSteps: 'Цел: {{value}} стъпки',
  activity: 'Активност',
  caloriesBurned: 'Изгорени калории',
  syncWithAppleHealthTileDescription:
    'Синхронизирайте с Apple Health, за да следите автоматично активност, стъпки и изгорени калории',
  syncWithHealthConnectTileDescription:
    'Синхронизирайте с Health Connect, за да следите автоматично активност, стъпки и изгорени калории',
  stepTrackerModal: {
    title: 'Тракер на стъпките',
    dailyGoal: 'Дневна цел',
    description: 'Добра дневна цел за повечето пълнолетни, но и по-малко стъпки са от полза',
    button: 'Разбрано',
  },
  addActivity: {
    title: 'Тракер на активността',
    description: 'Опишете <bold>вида тренировка</bold> и <bold>продължителността</bold>',
    inputPlaceholder: 'Пример: 45 мин колоездене',
    addActivity: 'Добавете активност',
    orSelectFromTheList: 'или изберете от списъка',
    gptProgress: 'Оценяваме усилието, изчисляваме калориите...',
    gptErrorTitle: 'Упс! Сканирането не бе успешно',
    gptErrorDescription:
      'Може би описанието на активността не е било ясно или интернет връзката е слаба/липсваща.',
    activitySaved: 'Активността е запазена',
  },
  physicalActivityDurationModal: {
    description: 'Изберете продължителността, за да запишете активността',
    hrs: 'ч',
    min: 'мин',
  },
  activityHistory: {
    title: 'История на активността',
    totalBurnedToday: 'Общо изгорени днес: {{value}} ккал',
    totalBurnedOnDate: 'Общо изгорени за {{date}}: {{value}} ккал',
    today: 'Днес',
    steps: 'Стъпки',
    stepsKcal: '{{steps}} • {{kcal}} ккал',
  },
  physicalActivities: {
    walking: 'Ходене',
    running: 'Тичане',
    cycling: 'Колоездене',
    elliptical: 'Елиптичен тренажор',
    traditionalStrengthTraining: 'Традиционни силови тренировки',
    swimming: 'Плуване',
    stairStepper: 'Степър',
    highIntensityIntervalTraining: 'Високоинтензивни интервални тренировки (HIIT)',
    jumpRope: 'Скачане на въже',
    yoga: 'Йога',
    functionalStrengthTraining: 'Функционални силови тренировки',
    mixedCardio: 'Смесено кардио',
    coreTraining: 'Тренировка за корем и ядро',
    indoorRowing: 'Гребане на закрито',
    hiking: 'Планински туризъм',
    pilates: 'Пилатес',
    dance: 'Танци',
  },
  appleHealthPermissionsAlert: {
    title: 'Разрешения за Apple Health',
    description:
      'За да промените разрешенията за Apple Health, отидете в Settings > Apps > Health > Data Access & Devices > Dovu',
    openSettings: 'Отворете Настройки',
  },
  healthConnectPermissionsAlert: {
    title: 'Разрешения за Health Connect',
    description:
      'За да промените разрешенията, отидете в Health Connect > App permissions > Select app > Allow all',
    openSettings: 'Отворете Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Нужен е Health Connect',
    description:
      'За да синхронизирате здравните си данни, трябва да инсталирате Google Health Connect. Това е официалното приложение на Google за сигурно споделяне на здравни данни между приложения.',
  },
  photoWeightExampleModal: {
    title: 'Преди да продължите',
    description:
      'За да следите добре напредъка си, редовно правете снимка отблизо или в цял ръст, пред огледалото или с чужда помощ.',
    goodExample: 'Примери за добри снимки',
    gotIt: 'Разбрано',
    badExample: 'Примери за лоши снимки',
  },
  goalEqual: 'Цел = {{value}}',
  burnedKcal: 'Изгорени: {{kcal}} ккал',
  cheatMealGoal: 'Cheat meal! Днес целта е по-висока!',
  activeCaloriesModal: {
    trackActivity: 'Запишете активност',
    title: 'Активни калории',
    includeTheBurned:
      'Записвайте активността си, за да видите колко калории сте изгорили. Добавете ги към дневния си лимит, ако искате да се „презаредите“.',
    thisAmountWill: 'Това количество ще бъде добавено към дневния ви калориен лимит',
    toRefuelToday:
      'Днес сте изгорили {{kcal}} ккал. За да се презаредите, това количество беше добавено към дневния ви калориен лимит',
    addThemToYour:
      'Днес сте изгорили {{kcal}} ккал. Добавете ги към дневната си цел, за да се презаредите',
    addBurnedCalories: 'Добавете изгорените калории',
    base: 'Базова',
    totalGoal: 'Обща цел',
    burned: 'Изгорени',
    awesome: 'Страхотно',
  },
};
