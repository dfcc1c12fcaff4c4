export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Циљ: {{value}}',
      left: 'Преостало',
      overBy: 'Прекорачено за',
      eaten: 'Поједено',
    },
    goalTooltip: {
      title: 'Данас је циљ виши!',
      more: 'Сазнај више',
    },
    loggedFood: 'Забележена храна',
    deleteAlert: {
      title: 'Обрисати оброк?',
      description: 'Да ли сте сигурни да желите да обришете ову храну? То се не може опозвати.',
    },
    health: {
      connectToAppleHealth: 'Повежи са Apple Health',
      connectToHealthConnect: 'Повежи са Health Connect',
      connect: 'Повежи',
    },
  },
  dailyLog: {
    looksLike: 'Изгледа да је овде празно',
    tapPlus: 'Додирните + да додате први данашњи оброк',
    logged: 'Забележено: {{count}}',
    loggedFoods: 'Забележена храна',
    trackAgain: 'Забележи поново',
    hurryUp: 'Забележите нешто укусно и то ће се променити!',
    timepicker: {
      title: 'Изаберите време оброка',
      description: 'Тако ће бити на правом месту у вашем дану',
    },
  },
  goalModal: {
    title: 'Како рачунамо дневни циљ',
    subtitle:
      'Ваш дневни циљ није сталан — прилагођава се основним потребама, планираним „cheat“ оброцима и нивоу активности',
    labelBaseGoal: 'Основни циљ',
    labelCheatMeal: '„Cheat“ оброк',
    labelBurnedCalories: 'Сагореле калорије',
    totalLabel: 'Укупно',
    totalValue: '{{value}} ккал',
    gotIt: 'Разумем',
  },
  tabs: {
    home: 'Почетна',
    fasting: 'Пост',
    weight: 'Тежина',
    wellness: 'Здравље',
    statistics: 'Статистика',
    profile: 'Профил',
  },
  cheatMeal: 'Cheat оброк',
  wellness: {
    todayHealth: 'Здравље данас',
    sync: {
      title: 'Синхронизуј са Apple Health',
      titleAndroid: 'Синхронизуј са Health Connect',
      connectAppleHealth:
        'Повежите Apple Health и активност, кораци и сагореле калорије бележиће се сами — добићете тачне податке, лакше пратити исхрану и брже стићи до циља',
      connectHealthConnect:
        'Повежите Health Connect и активност, кораци и сагореле калорије бележиће се сами — добићете тачне податке, лакше пратити исхрану и брже стићи до циља',
      button: 'Дозволи и повежи',
    },
    waterIntake: {
      title: 'Унос воде',
      water: 'Вода',
      yourDailyGoal: 'Ваш дневни циљ',
      weSetAnIdealDaily:
        'Добра дневна количина за већину одраслих. Ако вам је лекар одредио границу, важи та граница',
      todayTotal: 'Данас укупно: {{value}}',
      selectedDateTotal: '{{date}} укупно: {{value}}',
      metricFluid: 'мл',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Додај воду',
        description: 'Изаберите колико сте попили',
      },
      waterEntrySaved: 'Унос воде је сачуван',
    },
  },
  steps: 'Кораци',
  goalSteps: 'Циљ: {{value}} корака',
  activity: 'Активност',
  caloriesBurned: 'Сагореле калорије',
  syncWithAppleHealthTileDescription:
    'Синхронизујте са Apple Health и активност, кораци и сагореле калорије бележиће се сами',
  syncWithHealthConnectTileDescription:
    'Синхронизујте са Health Connect и активност, кораци и сагореле калорије бележиће се сами',
  stepTrackerModal: {
    title: 'Тракер корака',
    dailyGoal: 'Дневни циљ',
    description: 'Добар дневни циљ за већину одраслих, али и мање корака вреди',
    button: 'Разумем',
  },
  addActivity: {
    title: 'Тракер активности',
    description: 'Опишите <bold>врсту вежбања</bold> и <bold>трајање</bold>',
    inputPlaceholder: 'Пример: 45 мин вожње бицикла',
    addActivity: 'Додај активност',
    orSelectFromTheList: 'или изаберите са списка',
    gptProgress: 'Процењујемо напор и израчунавамо калорије…',
    gptErrorTitle: 'Упс! Није успело',
    gptErrorDescription:
      'Можда опис активности није јасан, а можда је интернет веза слаба или прекинута.',
    activitySaved: 'Активност је сачувана',
  },
  physicalActivityDurationModal: {
    description: 'Изаберите колико је активност трајала',
    hrs: 'ч',
    min: 'мин',
  },
  activityHistory: {
    title: 'Историја активности',
    totalBurnedToday: 'Укупно сагорено данас: {{value}} ккал',
    totalBurnedOnDate: 'Укупно сагорено {{date}}: {{value}} kcal',
    today: 'Данас',
    steps: 'Кораци',
    stepsKcal: '{{steps}} • {{kcal}} ккал',
  },
  physicalActivities: {
    walking: 'Ходање',
    running: 'Трчање',
    cycling: 'Бициклизам',
    elliptical: 'Елиптични тренажер',
    traditionalStrengthTraining: 'Класичан тренинг снаге',
    swimming: 'Пливање',
    stairStepper: 'Степер',
    highIntensityIntervalTraining: 'Интервални тренинг високог интензитета (HIIT)',
    jumpRope: 'Прескакање вијаче',
    yoga: 'Јога',
    functionalStrengthTraining: 'Функционални тренинг снаге',
    mixedCardio: 'Мешани кардио',
    coreTraining: 'Тренинг кор (core) мишића',
    indoorRowing: 'Веслање у затвореном',
    hiking: 'Планинарење',
    pilates: 'Пилатес',
    dance: 'Плес',
  },
  appleHealthPermissionsAlert: {
    title: 'Дозволе за Apple Health',
    description:
      'Да промените дозволе за Apple Health: Подешавања > Апликације > Health > Приступ подацима и уређаји > Dovu',
    openSettings: 'Отвори подешавања',
  },
  healthConnectPermissionsAlert: {
    title: 'Дозволе за Health Connect',
    description:
      'Да промените дозволе: Health Connect > Дозволе за апликације > Изаберите апликацију > Дозволи све',
    openSettings: 'Отвори Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Потребан је Health Connect',
    description:
      'Да бисте синхронизовали здравствене податке, инсталирајте апликацију Google Health Connect. То је званична Google-ова апликација за безбедну размену здравствених података између апликација.',
  },
  photoWeightExampleModal: {
    title: 'Пре него што наставите',
    description:
      'Да бисте лакше пратили напредак, редовно се сликајте изблиза или у целој висини — у огледалу или уз нечију помоћ',
    goodExample: 'Примери добрих фотографија',
    gotIt: 'Разумем',
    badExample: 'Примери лоших фотографија',
  },
  goalEqual: 'Циљ = {{value}}',
  burnedKcal: 'Сагорено: {{kcal}} ккал',
  cheatMealGoal: 'Cheat оброк! Данас је циљ виши!',
  activeCaloriesModal: {
    trackActivity: 'Забележи активност',
    title: 'Активне калорије',
    includeTheBurned:
      'Бележите активности да видите колико сте калорија сагорели. Додајте их дневном циљу ако желите да „допуните гориво“.',
    thisAmountWill: 'Ова количина ће се додати вашем дневном лимиту калорија',
    toRefuelToday:
      'Данас сте сагорели {{kcal}} ккал. Да бисте надокнадили енергију, додали смо их вашем дневном лимиту калорија',
    addThemToYour:
      'Данас сте сагорели {{kcal}} ккал. Додајте их дневном циљу да надокнадите енергију',
    addBurnedCalories: 'Додај сагореле калорије',
    base: 'Основа',
    totalGoal: 'Укупан циљ',
    burned: 'Сагорено',
    awesome: 'Одлично',
  },
};
