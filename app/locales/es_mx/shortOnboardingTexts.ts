export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Contar calorías y macros.\nAsí de fácil.',
    },
    getStarted: 'Comenzar',
    gender: {
      title: '¿Cuál es tu sexo?',
      description:
        'El sexo biológico nos ayuda a personalizar tus resultados, porque influye en el metabolismo, la masa muscular y las hormonas',
    },
    height: {
      title: '¿Cuánto mides?',
    },
    weight: {
      title: '¿Cuál es tu peso actual?',
    },
    targetWeight: {
      title: '¿Cuál es tu peso objetivo?',
    },
    bmr: {
      title: 'Tu tasa metabólica basal estimada',
      description:
        'La TMB son las calorías que tu cuerpo necesita en reposo, solo para funcionar. El movimiento y el ejercicio se suman aparte.',
    },
    activityLevel: {
      title: '¿Cuál es tu nivel de actividad?',
      description:
        'Elige tu actividad diaria sin contar el ejercicio: trabajo, pasatiempos y movimiento cotidiano',
      sedentary: {
        title: 'Sedentario',
        description: 'Normalmente menos de 5,000 pasos/día',
      },
      moderately: {
        title: 'Moderadamente activo',
        description: 'Normalmente 5,000–15,000 pasos/día',
      },
      veryActive: {
        title: 'Muy activo',
        description: 'Normalmente más de 15,000 pasos/día',
      },
    },
    stepGoal: {
      title: 'Fija tu meta diaria de pasos',
      description:
        'Recomendamos unos 10,000 pasos al día para mantenerte en movimiento y cuidar tu salud',
      unit: 'Pasos',
    },
    exercise: {
      title: '¿Con qué frecuencia haces ejercicio?',
      description: 'Elige cuántas sesiones de deporte, cardio o fuerza piensas hacer cada semana',
      sessionsAWeek: {
        zero: '0 sesiones/semana',
        oneToThree: '1–3 sesiones/semana',
        fourToSix: '4–6 sesiones/semana',
        sevenPlus: '7+ sesiones/semana',
      },
    },
    training: {
      title: '¿Entrenas ahora o piensas empezar?',
      description: 'Sin presión: lo usaremos para personalizar tus metas de calorías y actividad',
      relaxedActivity: 'Nada o actividad suave',
      lifting: 'Entrenamiento de fuerza',
      cardio: 'Cardio o deporte por diversión',
      cardioAndLifting: 'Cardio y fuerza',
    },
    amr: {
      title: 'Tu gasto energético total diario estimado',
      description:
        'El GDET son las calorías que quemas en un día completo, con el movimiento y el ejercicio incluidos. Es lo que necesitas para mantener tu peso actual.',
    },
    workouts: {
      title: '¿Incluir las calorías del ejercicio en tu meta diaria?',
      include: {
        title: 'Sí, incluirlas',
        description: 'Tu meta diaria se ajusta según las calorías que quemes al entrenar',
      },
      keepSeparate: {
        title: 'No, contarlas aparte',
        description:
          'Tu meta diaria no cambia y se basa en tu nivel de actividad estimado. Las calorías quemadas se registran de todos modos.',
      },
    },
    diet: {
      title: '¿Qué tipo de dieta sigues?',
      balanced: {
        title: 'Equilibrada',
        description: 'Mezcla equilibrada de carbohidratos, proteína y grasa',
      },
      lowCarb: {
        title: 'Baja en carbohidratos',
        description: 'Menos carbohidratos, más proteína y grasa',
      },
      keto: {
        title: 'Dieta keto',
        description: 'Muy pocos carbohidratos, mucha grasa',
      },
      highProtein: {
        title: 'Alta en proteína',
        description: 'Más proteína para ganar y conservar músculo',
      },
      lowFat: {
        title: 'Baja en grasas',
        description: 'Menos grasa, comidas más ligeras',
      },
      vegetarian: {
        title: 'Vegetariana',
        description: 'Dieta basada en vegetales, sin carne ni pescado',
      },
    },
    recommended: 'Recomendada',
    mealRouting: {
      title: '¿A qué hora sueles hacer la primera y la última comida del día?',
    },
    speed: {
      recommendation: 'El ritmo recomendado sigue las guías de salud pública para adultos.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analizando tus datos...',
        creatingPersonalizedPlan: 'Creando tu plan personalizado...',
        allSet: 'Todo listo',
        planReady: '¡Tu plan está listo!',
      },
      title: 'Creando tu programa a la medida',
      customizingHealthPlan: 'Personalizando tu plan de salud',
      applyingBmrFormula: 'Aplicando la fórmula de la TMB',
      estimatingYourMetabolicAge: 'Estimando tu edad metabólica',
      finalizingResults: 'Afinando los resultados',
    },
  },
};
