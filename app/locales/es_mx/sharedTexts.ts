import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Agregar',
  skip: 'Omitir',
  later: 'Más tarde',
  height: 'Estatura',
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
  updateDetailsDescription: '¿Quieres afinar el resultado? Toca “Actualizar detalles” y cuéntanos.',
  viewMoreDetails: 'Ver más detalles',
  locked: 'Bloqueada',
  catReview: '¿Nos dejas una reseña? Miau-miau...',
  tryNewLook: '¡Prueba un nuevo look!',
  customizeYourTracking: 'Personaliza tu registro',
  customizeYourTrackingFirstDescription:
    '¡El pato tiene nuevos amigos! Saluda al castor, capibara, panda, gato y alien.',
  customizeYourTrackingDescriptionSecond2:
    'Toca el botón “Patita” y elige tu skin favorita — ¡vamos a registrar juntos!',
  settings: {
    fastingReminders: 'Recordatorios de ayuno',
    macrosView: {
      title: 'Vista de macros',
      description: 'Toca la mascota para ver el desglose de tus macros',
    },
  },
  deleteAccount: {
    description: 'También se eliminarán tus fotos y tu cuenta.',
  },
  onboarding: {
    goalAndFocus: 'Meta y enfoque',
    bodyData: 'Datos corporales',
    lifestyle: 'Estilo de vida',
    eatingHabits: 'Hábitos de alimentación',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Por mi cuenta',
        withDovuDesc: 'Con Dovu',
      },
      habit: {
        gotIt: '¡Entendido!',
      },
      clock: {
        gotIt: '¡Entendido!',
      },
      weekdays: {
        weekendCalorieGoals: 'Metas de calorías del fin de semana',
      },
      camera: {
        note: 'Encuadra el plato entero',
      },
      logFirstMeal: {
        title: '¡Pon tu meta en marcha!\n<green>¡Registra tu primera comida!</green>',
        description: 'Toma una foto de lo próximo que comas. Dovu se encarga de las cuentas.',
        addFirstMeal: 'Agregar primera comida',
      },
      magicPhotoWaiting: {
        title: 'Un momento, por favor',
        settingThingsInMotion: 'Poniendo todo en marcha',
        adjustingThePlan: 'Ajustando el plan',
        gettingDovuReadyForYou: 'Preparando Dovu para ti',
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
      title: 'Creando tu programa a la medida',
      customizingHealthPlan: 'Personalizando tu plan de salud',
      applyingBmrFormula: 'Aplicando la fórmula de la TMB',
      estimatingYourMetabolicAge: 'Estimando tu edad metabólica',
      finalizingResults: 'Afinando los resultados',
    },
  },
  errorBanner: {
    title: '¡Ups! El escaneo falló',
    description:
      'Puede que la foto esté borrosa u oscura, que la conexión sea débil o que no haya comida en la imagen.',
    altDescription:
      'Puede que el código de barras no se lea bien, que la conexión sea débil o que aún no conozcamos el producto.',
    retry: 'Intentar de nuevo',
    close: 'Cerrar',
    support: 'Contactar a soporte',
  },
  screenError: {
    title: 'No se puede mostrar esta pantalla',
    description:
      'Lo que registraste está a salvo. Vuelve a abrir la pantalla o sigue en otra parte de la app.',
    reopen: 'Volver a abrir',
  },
  productCancelAlert: {
    title: '¿Salir sin registrar?',
    description: 'Esta comida aún no se ha agregado a tu día.',
    discard: 'Descartar',
    keep: 'Conservar',
  },
  productConfirmAlert: {
    title: '¡Lo comido, comido está!',
    description: '¿Agregar esta comida al registro de hoy?',
    yes: 'Sí, registrarla',
    no: 'Ahora no',
    dontShowAgain: 'No volver a mostrar',
  },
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
  cameraTutorial: {
    title: 'Toma una foto nítida',
    description: 'Sostén el teléfono sobre el plato, busca buena luz y encuadra toda la comida',
  },
  describeFood: 'Describir la comida',
  describeFoodDescription: 'Incluye detalles como la porción, el tamaño o los ingredientes',
  scan: 'Escanear',
  dailyLog: {
    logged: 'Registradas: {{count}}',
    loggedFoods: 'Comidas registradas',
    trackAgain: 'Registrar de nuevo',
    hurryUp: '¡Registra algo rico para arreglarlo!',
    timepicker: {
      title: 'Elige la hora de la comida',
      description: 'Así quedará en el momento correcto de tu día',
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
    yourStatsWillShow: 'Aquí aparecerán tus estadísticas',
    trackYourFirstFood: 'Registra tu primera comida para ver tu progreso',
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
    activeTitle: 'Tu plan de comidas',
    logMeal: 'Registrar {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Ejemplos de fotos malas',
  },
};
