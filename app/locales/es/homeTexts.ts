export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Objetivo: {{value}}',
      left: 'Quedan',
      overBy: 'Exceso',
      eaten: 'Consumidas',
    },
    goalTooltip: {
      title: '¡Hoy el objetivo es más alto!',
      more: 'Más información',
    },
    loggedFood: 'Comida registrada',
    deleteAlert: {
      title: '¿Eliminar comida?',
      description: '¿Seguro que quiere eliminar esta comida? Esta acción no se puede deshacer.',
    },
    health: {
      connectToAppleHealth: 'Conectar con Apple Health',
      connectToHealthConnect: 'Conectar con Health Connect',
      connect: 'Conectar',
    },
  },
  dailyLog: {
    looksLike: 'Parece que aquí no hay nada',
    tapPlus: 'Toque + para añadir su primera comida de hoy',
    logged: 'Registradas: {{count}}',
    loggedFoods: 'Comidas registradas',
    trackAgain: 'Registrar de nuevo',
    hurryUp: '¡Registre algo rico para arreglarlo!',
    timepicker: {
      title: 'Elija la hora de la comida',
      description: 'Así quedará en el momento correcto de su día',
    },
  },
  goalModal: {
    title: 'Cómo calculamos el objetivo diario',
    subtitle:
      'Su objetivo diario no es fijo: se adapta a sus necesidades básicas, a las comidas libres previstas y a su nivel de actividad',
    labelBaseGoal: 'Objetivo base',
    labelCheatMeal: 'Comida libre',
    labelBurnedCalories: 'Calorías quemadas',
    totalLabel: 'Total',
    totalValue: '{{value}} kcal',
    gotIt: 'Entendido',
  },
  tabs: {
    home: 'Inicio',
    fasting: 'Ayuno',
    weight: 'Peso',
    wellness: 'Bienestar',
    statistics: 'Estadísticas',
    profile: 'Perfil',
  },
  cheatMeal: 'Comida libre',
  wellness: {
    todayHealth: 'Su salud hoy',
    sync: {
      title: 'Sincronizar con Apple Health',
      titleAndroid: 'Sincronizar con Health Connect',
      connectAppleHealth:
        'Conecte Apple Health para registrar automáticamente su actividad, sus pasos y las calorías quemadas: tendrá datos precisos, controlará mejor su dieta y alcanzará antes sus objetivos',
      connectHealthConnect:
        'Conecte Health Connect para registrar automáticamente su actividad, sus pasos y las calorías quemadas: tendrá datos precisos, controlará mejor su dieta y alcanzará antes sus objetivos',
      button: 'Permitir y conectar',
    },
    waterIntake: {
      title: 'Consumo de agua',
      water: 'Agua',
      yourDailyGoal: 'Su objetivo diario',
      weSetAnIdealDaily:
        'Una buena cantidad diaria para la mayoría de los adultos. Si su médico le ha puesto un límite, ese es el que vale',
      todayTotal: 'Total de hoy: {{value}}',
      selectedDateTotal: 'Total del {{date}}: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Añadir agua',
        description: 'Seleccione cuánto ha bebido para registrar su consumo de agua',
      },
      waterEntrySaved: 'Agua registrada',
    },
  },
  steps: 'Pasos',
  goalSteps: 'Objetivo: {{value}} pasos',
  activity: 'Actividad',
  caloriesBurned: 'Calorías quemadas',
  syncWithAppleHealthTileDescription:
    'Sincronice con Apple Health para registrar automáticamente su actividad, sus pasos y las calorías quemadas',
  syncWithHealthConnectTileDescription:
    'Sincronice con Health Connect para registrar automáticamente su actividad, sus pasos y las calorías quemadas',
  stepTrackerModal: {
    title: 'Contador de pasos',
    dailyGoal: 'Objetivo diario',
    description:
      'Un buen objetivo diario para la mayoría de los adultos, y menos pasos también cuentan',
    button: 'Entendido',
  },
  addActivity: {
    title: 'Registro de actividad',
    description: 'Describa el <bold>tipo de ejercicio</bold> y <bold>la duración</bold>',
    inputPlaceholder: 'Por ejemplo: 45 min de bicicleta',
    addActivity: 'Añadir actividad',
    orSelectFromTheList: 'o elija de la lista',
    gptProgress: 'Estimando el esfuerzo, calculando calorías...',
    gptErrorTitle: '¡Vaya! No se ha podido analizar',
    gptErrorDescription:
      'Puede que la descripción de la actividad no sea clara o que la conexión a internet falle.',
    activitySaved: 'Actividad guardada',
  },
  physicalActivityDurationModal: {
    description: 'Seleccione la duración para registrar esta actividad',
    hrs: 'h',
    min: 'min',
  },
  activityHistory: {
    title: 'Historial de actividad',
    totalBurnedToday: 'Total quemado hoy: {{value}} kcal',
    totalBurnedOnDate: 'Total quemado el {{date}}: {{value}} kcal',
    today: 'Hoy',
    steps: 'Pasos',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Caminar',
    running: 'Correr',
    cycling: 'Ciclismo',
    elliptical: 'Elíptica',
    traditionalStrengthTraining: 'Entrenamiento de fuerza tradicional',
    swimming: 'Natación',
    stairStepper: 'Máquina de escaleras',
    highIntensityIntervalTraining: 'Entrenamiento por intervalos de alta intensidad (HIIT)',
    jumpRope: 'Saltar a la comba',
    yoga: 'Yoga',
    functionalStrengthTraining: 'Entrenamiento de fuerza funcional',
    mixedCardio: 'Cardio variado',
    coreTraining: 'Entrenamiento del core',
    indoorRowing: 'Remo en máquina',
    hiking: 'Senderismo',
    pilates: 'Pilates',
    dance: 'Baile',
  },
  appleHealthPermissionsAlert: {
    title: 'Permisos de Apple Health',
    description:
      'Para cambiar los permisos de Apple Health, vaya a Ajustes > Apps > Salud > Acceso a datos y dispositivos > Dovu',
    openSettings: 'Abrir ajustes',
  },
  healthConnectPermissionsAlert: {
    title: 'Permisos de Health Connect',
    description:
      'Para cambiar los permisos, vaya a la app Health Connect > Permisos de aplicaciones > Seleccione la app > Permitir todo',
    openSettings: 'Abrir Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Se necesita Health Connect',
    description:
      'Para sincronizar sus datos de salud, instale la app Google Health Connect. Es la app oficial de Google para compartir datos de salud entre apps de forma segura.',
  },
  photoWeightExampleModal: {
    title: 'Antes de continuar',
    description:
      'Para ver bien su progreso, hágase con regularidad una foto de cerca o de cuerpo entero, ante el espejo o con ayuda de alguien',
    goodExample: 'Ejemplos de fotos buenas',
    gotIt: 'Entendido',
    badExample: 'Ejemplos de fotos malas',
  },
  goalEqual: 'Meta = {{value}}',
  burnedKcal: 'Quemadas: {{kcal}} kcal',
  cheatMealGoal: '¡Comida libre! Hoy la meta es más alta',
  activeCaloriesModal: {
    trackActivity: 'Registrar actividad',
    title: 'Calorías activas',
    includeTheBurned:
      'Registre su actividad para ver cuántas calorías ha quemado. Si quiere “repostar”, súmelas a su límite diario.',
    thisAmountWill: 'Esta cantidad se sumará a su límite diario de calorías',
    toRefuelToday:
      'Hoy ha quemado {{kcal}} kcal. Para que pueda reponer energía, las hemos sumado a su límite diario de calorías',
    addThemToYour:
      'Hoy ha quemado {{kcal}} kcal. Súmelas a su objetivo diario para reponer energía',
    addBurnedCalories: 'Sumar calorías quemadas',
    base: 'Base',
    totalGoal: 'Objetivo total',
    burned: 'Quemadas',
    awesome: 'Genial',
  },
};
