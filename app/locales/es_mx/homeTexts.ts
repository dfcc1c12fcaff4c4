export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Meta: {{value}}',
      left: 'Quedan',
      overBy: 'Exceso',
      eaten: 'Consumidas',
    },
    goalTooltip: {
      title: '¡Hoy la meta es más alta!',
      more: 'Más información',
    },
    loggedFood: 'Comida registrada',
    deleteAlert: {
      title: '¿Eliminar comida?',
      description: '¿Seguro que quieres eliminar esta comida? Esta acción no se puede deshacer.',
    },
    health: {
      connectToAppleHealth: 'Conectar con Apple Health',
      connectToHealthConnect: 'Conectar con Health Connect',
      connect: 'Conectar',
    },
  },
  dailyLog: {
    looksLike: 'Parece que aquí no hay nada',
    tapPlus: 'Toca + para agregar tu primera comida de hoy',
    logged: 'Registradas: {{count}}',
    loggedFoods: 'Comidas registradas',
    trackAgain: 'Registrar de nuevo',
    hurryUp: '¡Registra algo rico para arreglarlo!',
    timepicker: {
      title: 'Elige la hora de la comida',
      description: 'Así quedará en el momento correcto de tu día',
    },
  },
  goalModal: {
    title: 'Cómo calculamos tu meta diaria',
    subtitle:
      'Tu meta diaria no es fija: se adapta a tus necesidades básicas, a las comidas libres que planeaste y a tu nivel de actividad',
    labelBaseGoal: 'Meta base',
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
    todayHealth: 'Tu salud hoy',
    sync: {
      title: 'Sincronizar con Apple Health',
      titleAndroid: 'Sincronizar con Health Connect',
      connectAppleHealth:
        'Conecta Apple Health para registrar automáticamente tu actividad, tus pasos y las calorías quemadas: tendrás datos precisos, controlarás mejor tu dieta y llegarás antes a tus metas',
      connectHealthConnect:
        'Conecta Health Connect para registrar automáticamente tu actividad, tus pasos y las calorías quemadas: tendrás datos precisos, controlarás mejor tu dieta y llegarás antes a tus metas',
      button: 'Permitir y conectar',
    },
    waterIntake: {
      title: 'Consumo de agua',
      water: 'Agua',
      yourDailyGoal: 'Tu meta diaria',
      weSetAnIdealDaily:
        'Una buena cantidad diaria para la mayoría de los adultos. Si tu médico te puso un límite, ese es el que vale',
      todayTotal: 'Total de hoy: {{value}}',
      selectedDateTotal: 'Total del {{date}}: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Agregar agua',
        description: 'Selecciona cuánto tomaste para registrar tu consumo de agua',
      },
      waterEntrySaved: 'Agua registrada',
    },
  },
  steps: 'Pasos',
  goalSteps: 'Meta: {{value}} pasos',
  activity: 'Actividad',
  caloriesBurned: 'Calorías quemadas',
  syncWithAppleHealthTileDescription:
    'Sincroniza con Apple Health para registrar automáticamente tu actividad, tus pasos y las calorías quemadas',
  syncWithHealthConnectTileDescription:
    'Sincroniza con Health Connect para registrar automáticamente tu actividad, tus pasos y las calorías quemadas',
  stepTrackerModal: {
    title: 'Contador de pasos',
    dailyGoal: 'Meta diaria',
    description:
      'Una buena meta diaria para la mayoría de los adultos, y menos pasos también cuentan',
    button: 'Entendido',
  },
  addActivity: {
    title: 'Registro de actividad',
    description: 'Describe el <bold>tipo de ejercicio</bold> y <bold>la duración</bold>',
    inputPlaceholder: 'Por ejemplo: 45 min de bicicleta',
    addActivity: 'Agregar actividad',
    orSelectFromTheList: 'o elige de la lista',
    gptProgress: 'Estimando el esfuerzo, calculando calorías...',
    gptErrorTitle: '¡Ups! No se pudo analizar',
    gptErrorDescription:
      'Puede que la descripción de la actividad no sea clara o que falle la conexión a internet.',
    activitySaved: 'Actividad guardada',
  },
  physicalActivityDurationModal: {
    description: 'Selecciona la duración para registrar esta actividad',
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
    stairStepper: 'Escaladora',
    highIntensityIntervalTraining: 'Entrenamiento por intervalos de alta intensidad (HIIT)',
    jumpRope: 'Saltar la cuerda',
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
      'Para cambiar los permisos de Apple Health, ve a Configuración > Apps > Salud > Acceso a datos y dispositivos > Dovu',
    openSettings: 'Abrir configuración',
  },
  healthConnectPermissionsAlert: {
    title: 'Permisos de Health Connect',
    description:
      'Para cambiar los permisos, ve a la app Health Connect > Permisos de apps > Selecciona la app > Permitir todo',
    openSettings: 'Abrir Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Se necesita Health Connect',
    description:
      'Para sincronizar tus datos de salud, instala la app Google Health Connect. Es la app oficial de Google para compartir datos de salud entre apps de forma segura.',
  },
  photoWeightExampleModal: {
    title: 'Antes de continuar',
    description:
      'Para ver bien tu progreso, tómate seguido una foto de cerca o de cuerpo entero, frente al espejo o con ayuda de alguien',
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
      'Registra tu actividad para ver cuántas calorías quemaste. Si quieres “recargar”, súmalas a tu límite diario.',
    thisAmountWill: 'Esta cantidad se sumará a tu límite diario de calorías',
    toRefuelToday:
      'Hoy quemaste {{kcal}} kcal. Para que recuperes energía, las sumamos a tu límite diario de calorías',
    addThemToYour: 'Hoy quemaste {{kcal}} kcal. Súmalas a tu meta diaria para recuperar energía',
    addBurnedCalories: 'Sumar calorías quemadas',
    base: 'Base',
    totalGoal: 'Meta total',
    burned: 'Quemadas',
    awesome: 'Genial',
  },
};
