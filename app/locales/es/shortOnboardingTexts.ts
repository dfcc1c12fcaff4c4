export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Contar calorías y macros.\nAsí de fácil.',
    },
    getStarted: 'Empezar',
    gender: {
      title: '¿Cuál es su sexo?',
      description:
        'El sexo biológico nos ayuda a personalizar sus resultados, porque influye en el metabolismo, la masa muscular y las hormonas',
    },
    height: {
      title: '¿Cuánto mide?',
    },
    weight: {
      title: '¿Cuál es su peso actual?',
    },
    targetWeight: {
      title: '¿Cuál es su peso objetivo?',
    },
    bmr: {
      title: 'Su tasa metabólica basal estimada',
      description:
        'La TMB son las calorías que su cuerpo necesita en reposo, solo para funcionar. El movimiento y el ejercicio se suman aparte.',
    },
    activityLevel: {
      title: '¿Cuál es su nivel de actividad?',
      description:
        'Elija su actividad diaria sin contar el ejercicio: trabajo, aficiones y movimiento cotidiano',
      sedentary: {
        title: 'Sedentario',
        description: 'Normalmente menos de 5.000 pasos/día',
      },
      moderately: {
        title: 'Moderadamente activo',
        description: 'Normalmente 5.000–15.000 pasos/día',
      },
      veryActive: {
        title: 'Muy activo',
        description: 'Normalmente más de 15.000 pasos/día',
      },
    },
    stepGoal: {
      title: 'Fije su objetivo diario de pasos',
      description:
        'Recomendamos unos 10.000 pasos al día para mantenerse en forma y cuidar su salud',
      unit: 'Pasos',
    },
    exercise: {
      title: '¿Con qué frecuencia hace ejercicio?',
      description: 'Elija cuántas sesiones de deporte, cardio o fuerza piensa hacer cada semana',
      sessionsAWeek: {
        zero: '0 sesiones/semana',
        oneToThree: '1–3 sesiones/semana',
        fourToSix: '4–6 sesiones/semana',
        sevenPlus: '7+ sesiones/semana',
      },
    },
    training: {
      title: '¿Entrena ahora o piensa empezar?',
      description:
        'Sin presión: lo usaremos para personalizar sus objetivos de calorías y actividad',
      relaxedActivity: 'Nada o actividad suave',
      lifting: 'Entrenamiento de fuerza',
      cardio: 'Cardio o deporte por diversión',
      cardioAndLifting: 'Cardio y fuerza',
    },
    amr: {
      title: 'Su gasto energético total diario estimado',
      description:
        'El GETD son las calorías que quema en un día completo, con el movimiento y el ejercicio incluidos. Es lo que necesita para mantener su peso actual.',
    },
    workouts: {
      title: '¿Incluir las calorías del ejercicio en su objetivo diario?',
      include: {
        title: 'Sí, incluirlas',
        description: 'Su objetivo diario se ajusta según las calorías que queme al entrenar',
      },
      keepSeparate: {
        title: 'No, contarlas aparte',
        description:
          'Su objetivo diario no cambia y se basa en su nivel de actividad estimado. Las calorías quemadas se registran igualmente.',
      },
    },
    diet: {
      title: '¿Qué tipo de dieta sigue?',
      balanced: {
        title: 'Equilibrada',
        description: 'Mezcla equilibrada de carbohidratos, proteína y grasa',
      },
      lowCarb: {
        title: 'Baja en carbohidratos',
        description: 'Menos carbohidratos, más proteína y grasa',
      },
      keto: {
        title: 'Cetogénica',
        description: 'Muy pocos carbohidratos, mucha grasa',
      },
      highProtein: {
        title: 'Alta en proteínas',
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
      title: '¿A qué hora suele hacer la primera y la última comida del día?',
    },
    speed: {
      recommendation: 'El ritmo recomendado sigue las directrices de salud pública para adultos.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analizando sus datos...',
        creatingPersonalizedPlan: 'Creando su plan personalizado...',
        allSet: 'Todo listo',
        planReady: '¡Su plan está listo!',
      },
      title: 'Creando su programa a medida',
      customizingHealthPlan: 'Personalizando el plan de salud',
      applyingBmrFormula: 'Aplicando la fórmula de la TMB',
      estimatingYourMetabolicAge: 'Estimando su edad metabólica',
      finalizingResults: 'Ultimando los resultados',
    },
  },
};
