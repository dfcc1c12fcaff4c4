import { type TextParts } from '../textParts';

export const planTexts: TextParts['planTexts'] = {
  mealPlan: {
    navTitle: 'Plan de comidas',
    title: '¡Tu plan está listo!',
    startPlan: 'Empezar plan',
    regenerate: 'Crear otro plan',
    regenerationsLeft: '(disponibles: {{count}})',
    nextPlanNotice: 'Tu próximo plan estará listo el {{date}}',
    forecast: {
      loss: 'Pérdida prevista esta semana ≈ {{value}} {{unit}}',
      gain: 'Aumento previsto esta semana ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Desayuno',
      lunch: 'Comida',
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
      promoTitle: '¡Tu plan de comidas está listo!',
      getPlan: 'Ver plan',
      open: 'Abrir plan de comidas',
      dayComplete: 'Día completado',
      dayCompleteDescription: 'Ya hiciste todas las comidas de hoy',
    },
    push: {
      breakfast: '¡Buenos días! Desayuno de hoy: {{name}}',
      lunch: '¡Hora de comer! Hoy: {{name}}. No olvides registrarlo 🍽️',
      dinner: 'Plan para la cena: {{name}}. ¿Qué tal tu día?',
      comeBack: 'Tu plan de comidas te está esperando',
      planEnding: '¡Tu nuevo plan está listo! Mira las comidas de la semana',
    },
    activeTitle: 'Tu plan de comidas',
    logMeal: 'Registrar {{name}}',
  },
  yoga: {
    slimmingYoga: 'Yoga para adelgazar',
    warmUpsAndBreathing: 'Calentamiento y respiración',
    couplesForYou: 'Cursos para ti',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Quema {{kcalValue}} kcal',
    expectedResult: 'Resultado esperado',
    startTraining: 'Empezar entrenamiento',
    exerciseList: 'Lista de ejercicios',
    fullScreen: 'Los videos se ven mejor en pantalla completa',
    gotIt: 'Entendido',
    alert: {
      title: '¿Terminar la práctica?',
      description: '¿Seguro que quieres terminar este curso?',
      no: 'No, regresar',
      yes: 'Sí, terminar',
    },
    warmUp: {
      title: 'Calentamiento',
      subtitle: 'Ejercicios para entrar en calor',
      description:
        'Un comienzo suave para todo el cuerpo. Los estiramientos e inclinaciones lentos despiertan los músculos, activan la linfa y le dan un empujón al metabolismo. Hazlos en la mañana o antes de una práctica más larga.',
      results: {
        1: 'Músculos a punto.',
        2: 'Activación del flujo linfático.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Técnica de retracción abdominal y respiración',
      description:
        'Una técnica de respiración clásica del hatha yoga. Suelta todo el aire, contén la respiración y lleva el vientre hacia adentro y hacia arriba, bajo las costillas. Practica con el estómago vacío, detente cuando necesites aire y no la hagas durante el embarazo ni si tienes presión alta, una enfermedad del corazón, úlceras, glaucoma o una hernia.',
      results: {
        1: 'Masaje de los órganos abdominales.',
        2: 'Mejor circulación en el abdomen.',
        3: 'Pared abdominal más tonificada.',
      },
    },
    agilityAndLightness: {
      title: 'Agilidad y ligereza',
      subtitle: 'Fortalece los músculos y depura el cuerpo',
      description:
        'Movimientos fluidos que llevan la columna en todas las direcciones. Fortalecen la espalda, los hombros y las caderas y mantienen la linfa en movimiento, para que el cuerpo se sienta más ligero. Respira de forma pareja y deja que cada postura lleve a la siguiente.',
      results: {
        1: 'Mayor movilidad de la columna.',
        2: 'Core, espalda, hombros y caderas más fuertes.',
      },
    },
    strengthAndFlexibility: {
      title: 'Fuerza y flexibilidad',
      subtitle: 'Fortalece y refuerza los músculos',
      description:
        'Las posturas largas dan fuerza y los estiramientos entre ellas, flexibilidad. Trabajarás el core, la espalda y las piernas sin ningún equipo. Haz una versión más fácil de la postura siempre que lo necesites.',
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
        'Posturas de pie que piden calma y una mirada fija. Los músculos pequeños de los pies, las piernas y el vientre aprenden a trabajar juntos, y todo el cuerpo gana tono. Tambalearse es parte de la práctica.',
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
        'El curso más exigente. Equilibrios y estocadas se suceden con poco descanso: así entrenas la resistencia, abres las caderas y aceleras el metabolismo. Respira despacio, y el cuerpo te seguirá.',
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
    daysWithGoal: 'Días con la meta cumplida',
    currentStreak: 'Racha actual',
    longestStreak: 'Racha más larga',
    dailyCalorieIntake: 'Calorías diarias consumidas',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Calorías quemadas con actividad',
    dailyWaterIntake: 'Consumo diario de agua',
    waterGoal: 'Meta de agua',
    trackWater: 'Registrar agua',
    trackYourFirstWater: 'Registra tu primer vaso de agua para ver tu progreso',
    trackActivity: 'Registrar actividad',
    trackActivityDescription: 'Registra tu primera actividad para ver tu progreso',
    streaks: {
      title: 'Rachas',
      modal: {
        title1: '¿Qué son las rachas?',
        title2: '¿Por qué son importantes las rachas?',
        title3: '¿Cómo funcionan las rachas?',
        description1:
          'Una racha cuenta los días seguidos en que registraste una comida. Empieza en cero y suma uno cada día que registras lo que comes.',
        description2:
          'Las rachas ayudan a mantener la rutina. Con el tiempo, registrar es una parte más del día.',
        description3_1: 'Tu racha empieza con la primera comida que registres.',
        description3_2: 'Basta una foto: tómale una a tu comida y ya cuenta.',
        description3_3:
          'Cada día que registras suma uno a tu racha. Si te saltas un día, vuelve a cero.',
        description3_4: '¿Olvidaste un día? Complétalo más tarde y tu racha seguirá viva.',
      },
    },
    yourStatsWillShow: 'Aquí aparecerán tus estadísticas',
    trackYourFirstFood: 'Registra tu primera comida para ver tu progreso',
  },
  streak: {
    title: 'días de racha',
    titleForOneDay: 'día de racha',
    description: '¡Increíble! ¡Cada día cuenta para llegar a tu meta!',
    descriptionForZero: '¡Por algo se empieza!',
    takeALook: 'Echar un vistazo',
    yourReward: 'Tu recompensa',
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
      '¡Sé constante y registra tus comidas 7 días seguidos para ganar esta insignia especial!',
    newBadgeEarned: 'Ganaste una nueva insignia',
    oneDayDescription:
      '¡Genial! Ganaste la insignia del primer día. ¡Logra una racha de 7 días para ganar la próxima insignia especial!',
    completedDescription:
      '¡Fantástico! Ganaste la insignia por 7 días de racha. ¡Comparte tu progreso y mantén el hábito!',
    oneDayModalDescription: 'Ganaste esta insignia por registrar tu primera comida en Dovu',
    sevenDayModalDescription: 'Ganaste esta insignia por registrar tus comidas 7 días seguidos',
    day7Badge: 'Insignia por 7 días de racha',
  },
  nutritionGoals: 'Metas de nutrición',
  foodPreferences: {
    title: 'Preferencias alimentarias',
    eatingStyle: {
      title: 'Tipo de alimentación',
      whatsYourEatingStyle: '¿Qué tipo de alimentación sigues?',
      Everything: 'Como de todo',
      Pescatarian: 'Pescetariana',
      Vegetarian: 'Vegetariana',
      Vegan: 'Vegana',
    },
    allergies: {
      title: 'Alergias e intolerancias',
      anyAllergies: '¿Tienes alguna alergia o intolerancia?',
      selectAllThatApply: 'Selecciona todas las que tengas',
      Lactose: 'Lactosa',
      Gluten: 'Gluten',
      Nuts: 'Nueces de árbol, cacahuate',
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
      description: 'Agregamos mejoras y nuevas funciones para que disfrutes más la app',
    },
    hard: {
      title: 'Actualiza la app',
      description: 'Se necesita la última versión por motivos de seguridad y rendimiento',
    },
    buttonTitle: 'Actualizar ahora',
  },
  socialPromise: {
    promiseYourself: 'Prométetelo',
    pledge: 'Me comprometo a contar calorías y a no rendirme hasta alcanzar mi peso deseado',
    holdToConfirm: 'Mantén presionado para confirmar',
  },
};
