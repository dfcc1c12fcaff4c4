import { type TextParts } from '../textParts';

export const planTexts: TextParts['planTexts'] = {
  mealPlan: {
    navTitle: 'Plan de comidas',
    title: '¡Su plan está listo!',
    startPlan: 'Empezar plan',
    regenerate: 'Crear otro plan',
    regenerationsLeft: '(disponibles: {{count}})',
    nextPlanNotice: 'Su próximo plan estará listo el {{date}}',
    forecast: {
      loss: 'Pérdida prevista esta semana ≈ {{value}} {{unit}}',
      gain: 'Aumento previsto esta semana ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Desayuno',
      lunch: 'Almuerzo',
      dinner: 'Cena',
      snack: 'Snack',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Cambiar esta comida',
    caloriesAndMacros: 'Calorías y macros',
    ingredients: 'Ingredientes',
    instructions: 'Preparación',
    prepTime: 'Tiempo de preparación: {{count}} min',
    toTaste: 'Al gusto',
    banner: {
      title: 'Plan de comidas',
      promoTitle: '¡Su plan de comidas está listo!',
      getPlan: 'Ver plan',
      open: 'Abrir plan de comidas',
      dayComplete: 'Día completado',
      dayCompleteDescription: 'Ya ha hecho todas las comidas de hoy',
    },
    push: {
      breakfast: '¡Buenos días! Desayuno de hoy: {{name}}',
      lunch: '¡Hora de almorzar! Hoy: {{name}}. No olvides registrarlo 🍽️',
      dinner: 'Plan para la cena: {{name}}. ¿Qué tal el día?',
      comeBack: 'Tu plan de comidas te está esperando',
      planEnding: '¡Tu nuevo plan está listo! Mira las comidas de la semana',
    },
    activeTitle: 'Su plan de comidas',
    logMeal: 'Registrar {{name}}',
  },
  yoga: {
    slimmingYoga: 'Yoga para adelgazar',
    warmUpsAndBreathing: 'Calentamiento y respiración',
    couplesForYou: 'Cursos para usted',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Queme {{kcalValue}} kcal',
    expectedResult: 'Resultado esperado',
    startTraining: 'Empezar entrenamiento',
    exerciseList: 'Lista de ejercicios',
    fullScreen: 'Los vídeos se ven mejor a pantalla completa',
    gotIt: 'Entendido',
    alert: {
      title: '¿Terminar la práctica?',
      description: '¿Seguro que quiere terminar este curso?',
      no: 'No, volver',
      yes: 'Sí, terminar',
    },
    warmUp: {
      title: 'Calentamiento',
      subtitle: 'Ejercicios para entrar en calor',
      description:
        'Un comienzo suave para todo el cuerpo. Los estiramientos e inclinaciones lentos despiertan los músculos, activan la linfa y dan un empujón al metabolismo. Hágalos por la mañana o antes de una práctica más larga.',
      results: {
        1: 'Músculos a punto.',
        2: 'Activación del flujo linfático.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Técnica de retracción abdominal y respiración',
      description:
        'Una técnica de respiración clásica del hatha yoga. Suelte todo el aire, contenga la respiración y lleve el vientre hacia dentro y hacia arriba, bajo las costillas. Practique con el estómago vacío, pare cuando necesite aire y no la haga durante el embarazo ni si tiene hipertensión, una enfermedad cardíaca, úlceras, glaucoma o una hernia.',
      results: {
        1: 'Masaje de los órganos abdominales.',
        2: 'Mejor riego sanguíneo del abdomen.',
        3: 'Pared abdominal más tonificada.',
      },
    },
    agilityAndLightness: {
      title: 'Agilidad y ligereza',
      subtitle: 'Fortalece los músculos y depura el cuerpo',
      description:
        'Movimientos fluidos que llevan la columna en todas las direcciones. Fortalecen la espalda, los hombros y las caderas y mantienen la linfa en movimiento, para que el cuerpo se sienta más ligero. Respire de forma regular y deje que cada postura lleve a la siguiente.',
      results: {
        1: 'Mayor movilidad de la columna.',
        2: 'Core, espalda, hombros y caderas más fuertes.',
      },
    },
    strengthAndFlexibility: {
      title: 'Fuerza y flexibilidad',
      subtitle: 'Fortalece y refuerza los músculos',
      description:
        'Las posturas largas dan fuerza y los estiramientos entre ellas, flexibilidad. Trabajará el core, la espalda y las piernas sin ningún equipo. Haga una versión más fácil de la postura siempre que lo necesite.',
      results: {
        1: 'Core más fuerte.',
        2: 'Mayor flexibilidad de la columna.',
        3: 'Mejora de los músculos de todo el cuerpo.',
      },
    },
    toneAndBalance: {
      title: 'Tono y equilibrio',
      subtitle: 'Mejora la coordinación y el tono muscular',
      description:
        'Posturas de pie que piden calma y una mirada fija. Los músculos pequeños de los pies, las piernas y el vientre aprenden a trabajar juntos, y todo el cuerpo gana tono. Tambalearse forma parte de la práctica.',
      results: {
        1: 'Mejor equilibrio y coordinación.',
        2: 'Mejor tono muscular en todo el cuerpo.',
        3: 'Abdomen y espalda más fuertes.',
      },
    },
    balanceAndEndurance: {
      title: 'Equilibrio y resistencia',
      subtitle: 'Fortalece los músculos y mejora la resistencia',
      description:
        'El curso más exigente. Equilibrios y zancadas se suceden con poco descanso: así entrena la resistencia, abre las caderas y acelera el metabolismo. Respire despacio, y el cuerpo le seguirá.',
      results: {
        1: 'Más resistencia.',
        2: 'Mejor coordinación y equilibrio.',
        3: 'Cuerpo más tonificado.',
        4: 'Mayor movilidad de la cadera.',
      },
    },
  },
  statistics: {
    title: 'Estadísticas',
    daysOfTracking: 'Días registrando calorías',
    daysWithGoal: 'Días con el objetivo cumplido',
    currentStreak: 'Racha actual',
    longestStreak: 'Racha más larga',
    dailyCalorieIntake: 'Calorías diarias consumidas',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Calorías quemadas con actividad',
    dailyWaterIntake: 'Consumo diario de agua',
    waterGoal: 'Objetivo de agua',
    trackWater: 'Registrar agua',
    trackYourFirstWater: 'Registre su primer vaso de agua para ver su progreso',
    trackActivity: 'Registrar actividad',
    trackActivityDescription: 'Registre su primera actividad para ver su progreso',
    streaks: {
      title: 'Rachas',
      modal: {
        title1: '¿Qué son las rachas?',
        title2: '¿Por qué son importantes las rachas?',
        title3: '¿Cómo funcionan las rachas?',
        description1:
          'Una racha cuenta los días seguidos en que ha registrado una comida. Empieza en cero y suma uno cada día que registra lo que come.',
        description2:
          'Las rachas ayudan a mantener la rutina. Con el tiempo, registrar es una parte más del día.',
        description3_1: 'Su racha empieza con la primera comida que registre.',
        description3_2: 'Basta una foto: haga una de su comida y ya cuenta.',
        description3_3:
          'Cada día que registra suma uno a su racha. Si se salta un día, vuelve a cero.',
        description3_4: '¿Olvidó un día? Complételo más tarde y su racha seguirá viva.',
      },
    },
    yourStatsWillShow: 'Aquí aparecerán sus estadísticas',
    trackYourFirstFood: 'Registre su primera comida para ver su progreso',
  },
  streak: {
    title: 'días de racha',
    titleForOneDay: 'día de racha',
    description: '¡Increíble! ¡Cada día cuenta para alcanzar su objetivo!',
    descriptionForZero: '¡Por algo se empieza!',
    takeALook: 'Echar un vistazo',
    yourReward: 'Su recompensa',
    rewardSkin: 'Skin de conejito por 7 días de racha',
    gotIt: 'Entendido',
    notifications: {
      title: '¡Día {{dayNumber}} de tu reto!',
      body: 'Registra una comida hoy: tu racha te espera',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Insignia por el primer día de registro',
    sevenDayStreakBadge: 'Insignia por 7 días de racha',
    lastBadge: 'Última insignia',
    specialBadge: 'Insignia especial',
    infoDescription:
      '¡Sea constante y registre sus comidas 7 días seguidos para ganar esta insignia especial!',
    newBadgeEarned: 'Nueva insignia conseguida',
    oneDayDescription:
      '¡Genial! Ha ganado la insignia del primer día. ¡Consiga una racha de 7 días para ganar la próxima insignia especial!',
    completedDescription:
      '¡Fantástico! Ha ganado la insignia por 7 días de racha. ¡Comparta su progreso y mantenga el hábito!',
    oneDayModalDescription: 'Ha ganado esta insignia por registrar su primera comida en Dovu',
    sevenDayModalDescription: 'Ha ganado esta insignia por registrar sus comidas 7 días seguidos',
    day7Badge: 'Insignia por 7 días de racha',
  },
  nutritionGoals: 'Objetivos de nutrición',
  foodPreferences: {
    title: 'Preferencias alimentarias',
    eatingStyle: {
      title: 'Tipo de alimentación',
      whatsYourEatingStyle: '¿Qué tipo de alimentación sigue?',
      Everything: 'Como de todo',
      Pescatarian: 'Pescetariana',
      Vegetarian: 'Vegetariana',
      Vegan: 'Vegana',
    },
    allergies: {
      title: 'Alergias e intolerancias',
      anyAllergies: '¿Tiene alguna alergia o intolerancia?',
      selectAllThatApply: 'Seleccione todas las que tenga',
      Lactose: 'Lactosa',
      Gluten: 'Gluten',
      Nuts: 'Frutos de cáscara, cacahuetes',
      none: 'Ninguna',
    },
  },
  nutritionGoalsModal: {
    title: 'Macronutrientes',
    total: 'Total',
    mustEqual100: 'Debe sumar 100%',
    calorieGoal: 'Objetivo de calorías',
    updatedCalorieGoal: 'Nuevo objetivo de calorías',
    defaultGoal: 'Objetivo predeterminado: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Guardar',
    currentKcal: 'Actual: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Notificaciones',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Nueva versión disponible',
      description: 'Hemos añadido mejoras y nuevas funciones para que disfrute más de la app',
    },
    hard: {
      title: 'Actualice la app',
      description: 'Se necesita la última versión por motivos de seguridad y rendimiento',
    },
    buttonTitle: 'Actualizar ahora',
  },
  socialPromise: {
    promiseYourself: 'Prométaselo',
    pledge: 'Me comprometo a contar calorías y a no rendirme hasta alcanzar mi peso deseado',
    holdToConfirm: 'Mantenga pulsado para confirmar',
  },
};
