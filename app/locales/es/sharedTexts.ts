import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Añadir',
  skip: 'Saltar',
  later: 'Más tarde',
  height: 'Altura',
  nutrition: 'Nutrición',
  yearsOld: '{{value}} años',
  goalEqual: 'Meta = {{value}}',
  burnedKcal: 'Quemadas: {{kcal}} kcal',
  cheatMealGoal: '¡Comida libre! Hoy la meta es más alta',
  lowHealthScore: 'Puntuación de salud baja',
  mediumHealthScore: 'Puntuación de salud media',
  highHealthScore: 'Puntuación de salud alta',
  whatsNew: 'Novedades',
  updateDetails: 'Actualizar detalles',
  updateDetailsDescription: '¿Quiere afinar el resultado? Toque “Actualizar detalles” y cuéntenos.',
  viewMoreDetails: 'Ver más detalles',
  locked: 'Bloqueada',
  catReview: '¿Nos deja una reseña? Miau, miau...',
  tryNewLook: '¡Pruebe un nuevo look!',
  customizeYourTracking: 'Personalice su registro',
  customizeYourTrackingFirstDescription:
    '¡El pato tiene nuevos amigos! Salude al castor, capibara, panda, gato y alien.',
  customizeYourTrackingDescriptionSecond2:
    'Toque el botón “Patita” y elija su skin favorita: ¡vamos a registrar juntos!',
  settings: {
    fastingReminders: 'Recordatorios de ayuno',
    macrosView: {
      title: 'Vista de macros',
      description: 'Toque la mascota para ver el desglose de sus macros',
    },
  },
  deleteAccount: {
    description: 'También se eliminarán sus fotos y su cuenta.',
  },
  onboarding: {
    goalAndFocus: 'Objetivo y enfoque',
    bodyData: 'Datos corporales',
    lifestyle: 'Estilo de vida',
    eatingHabits: 'Hábitos alimentarios',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Por su cuenta',
        withDovuDesc: 'Con Dovu',
      },
      habit: {
        gotIt: '¡Entendido!',
      },
      clock: {
        gotIt: '¡Entendido!',
      },
      weekdays: {
        weekendCalorieGoals: 'Objetivo de calorías del fin de semana',
      },
      camera: {
        note: 'Encuadre el plato entero',
      },
      logFirstMeal: {
        title: '¡Ponga su objetivo en marcha!\n<green>¡Registre su primera comida!</green>',
        description: 'Haga una foto de lo próximo que coma. Dovu se encarga de las cuentas.',
        addFirstMeal: 'Añadir primera comida',
      },
      magicPhotoWaiting: {
        title: 'Un momento, por favor',
        settingThingsInMotion: 'Poniéndolo todo en marcha',
        adjustingThePlan: 'Ajustando el plan',
        gettingDovuReadyForYou: 'Preparando Dovu para usted',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Prueba',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Creando su programa a medida',
      customizingHealthPlan: 'Personalizando el plan de salud',
      applyingBmrFormula: 'Aplicando la fórmula de la TMB',
      estimatingYourMetabolicAge: 'Estimando su edad metabólica',
      finalizingResults: 'Ultimando los resultados',
    },
  },
  errorBanner: {
    title: '¡Vaya! El escaneo ha fallado',
    description:
      'Puede que la foto esté borrosa u oscura, que la conexión sea débil o que no haya comida en la imagen.',
    altDescription:
      'Puede que el código de barras no se lea bien, que la conexión sea débil o que aún no conozcamos el producto.',
    retry: 'Reintentar',
    close: 'Cerrar',
    support: 'Contactar con soporte',
  },
  screenError: {
    title: 'No se puede mostrar esta pantalla',
    description:
      'Lo que ha registrado está a salvo. Vuelva a abrir la pantalla o siga en otra parte de la app.',
    reopen: 'Volver a abrir',
  },
  productCancelAlert: {
    title: '¿Salir sin registrar?',
    description: 'Esta comida aún no se ha añadido a su día.',
    discard: 'Descartar',
    keep: 'Conservar',
  },
  productConfirmAlert: {
    title: '¡Lo comido, comido está!',
    description: '¿Añadir esta comida al registro de hoy?',
    yes: 'Sí, registrarla',
    no: 'Ahora no',
    dontShowAgain: 'No volver a mostrar',
  },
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
  cameraTutorial: {
    title: 'Haga una foto nítida',
    description: 'Sostenga el teléfono sobre el plato, busque buena luz y encuadre toda la comida',
  },
  describeFood: 'Describir la comida',
  describeFoodDescription: 'Incluya detalles como la ración, el tamaño o los ingredientes',
  scan: 'Escanear',
  dailyLog: {
    logged: 'Registradas: {{count}}',
    loggedFoods: 'Comidas registradas',
    trackAgain: 'Registrar de nuevo',
    hurryUp: '¡Registre algo rico para arreglarlo!',
    timepicker: {
      title: 'Elija la hora de la comida',
      description: 'Así quedará en el momento correcto de su día',
    },
  },
  fixScreen: {
    buttonText: 'Actualizar',
  },
  nutritionGoalsModal: {
    currentKcal: 'Actual: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Estadísticas',
    profile: 'Perfil',
  },
  statistics: {
    yourStatsWillShow: 'Aquí aparecerán sus estadísticas',
    trackYourFirstFood: 'Registre su primera comida para ver su progreso',
  },
  wellness: {
    sync: {
      button: 'Permitir y conectar',
    },
  },
  streak: {
    notifications: {
      title: '¡Día {{dayNumber}} de tu reto!',
      body: 'Registra una comida hoy: tu racha te espera',
    },
  },
  newYearChallenge: {
    day7Badge: 'Insignia por 7 días de racha',
  },
  mealEdit: {
    continue: 'Continuar',
    done: 'Listo',
  },
  mealPlan: {
    activeTitle: 'Su plan de comidas',
    logMeal: 'Registrar {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Ejemplos de fotos malas',
  },
};
