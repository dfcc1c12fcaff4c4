export const onboardingTexts = {
  onboarding: {
    next: 'Siguiente',
    skip: 'Saltar',
    pagesUpdated: {
      intro: {
        title: 'Dovu: control nutricional',
        description:
          'Haga una foto de su comida y regístrela al instante, con sus calorías y macros.',
        subDescription: '¡Sin escribir nada!',
        thatGood: '¡Perfecto!',
        alreadyHaveAccount: '¿Ya tienes una cuenta?',
        signIn: 'Iniciar sesión',
      },
      gender: {
        title: 'Elija su género',
        description: 'Con este dato calculamos mejor las calorías que necesita',
        male: 'Hombre',
        female: 'Mujer',
        preferNotToAnswer: 'Prefiero no responder',
      },
      activityLevel: {
        title: '¿Cómo es su día normal?',
        description: 'Así estimamos cuántas calorías quema su cuerpo al día',
        sedentary: {
          title: 'Mayormente sentado',
          description: 'Trabajo de oficina, poco movimiento',
        },
        lowActive: {
          title: 'Movimiento ligero',
          description: 'Algún paseo, recados, tareas de casa',
        },
        active: {
          title: 'Activo',
          description: 'De pie la mayor parte del día',
        },
        veryActive: {
          title: 'Muy activo',
          description: 'Trabajo físico o entrenamiento intenso a diario',
        },
      },
      before: {
        title: '¿Alguna vez ha contado calorías?',
        tried: 'Lo he intentado antes',
        never: 'Nunca',
        stillDoing: 'Lo hago ahora',
      },
      goal: {
        title: '¿Cuál es su objetivo principal?',
        loseWeight: 'Perder peso',
        maintainCurrentWeight: 'Mantener mi peso',
        gainWeight: 'Ganar peso',
      },
      motivation: {
        title: '¿Qué quiere mejorar?',
        lookBetter: 'Verse mejor',
        feelMoreConfident: 'Sentirse con más confianza',
        improveOverallHealth: 'Mejorar su salud general',
        haveMoreEnergy: 'Tener más energía',
        reduceStress: 'Reducir el estrés',
        supportMyImmuneHealth: 'Fortalecer su sistema inmune',
        improveFocusAndClarity: 'Mejorar la concentración y la claridad mental',
        detoxAndReset: 'Depurarse y empezar de cero',
        prepareForSpecialEvent: 'Prepararse para una ocasión especial',
      },
      weAreHere: {
        title: '¡Estamos aquí para ayudarle!',
        soundsGreat: 'Suena genial',
        description:
          'Habrá días fáciles y otros no tanto. Estaremos a su lado en todos, hasta que alcance su objetivo.',
      },
      longTerm: {
        title: 'Con Dovu, resultados a largo plazo',
        subDescription: 'El 80% de los usuarios de Dovu mantiene su progreso después de seis meses',
      },
      birthday: {
        title: '¿En qué año nació?',
        description: 'Su edad nos ayuda a personalizar su plan de ayuno',
      },
      units: {
        title: '¿Qué unidades usa?',
        description: 'El sistema que elija se aplicará a todas las medidas de la app',
        metric: 'Métrico (m, kg, ml)',
        imperial: 'Imperial (ft, lb, fl oz)',
      },
      height: {
        title: '¿Cuál es su altura?',
        description: 'Un valor aproximado está perfecto',
      },
      weight: {
        title: '¿Cuál es su peso?',
        description: 'Un valor aproximado está perfecto',
      },
      targetWeight: {
        title: 'Introduzca su peso objetivo',
        description: 'Así será más fácil seguir su progreso',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Perder <highlight>{{value}}</highlight> es una meta realista — y más fácil de lo que cree',
          gainWeight:
            'Ganar <highlight>{{value}}</highlight> es una meta realista — y más fácil de lo que cree',
          maintainCurrentWeight:
            'Mantener <highlight>{{value}}</highlight> es más fácil de lo que cree',
        },
        description:
          'El 92% de los usuarios dice que con Dovu nota su progreso y que los resultados duran',
        imReadyToStart: '¡Quiero empezar!',
      },
      workouts: {
        title: '¿Con qué frecuencia entrena?',
        description: 'Así calculamos mejor las calorías que necesita al día',
        regularly: {
          title: 'Con regularidad',
          description: '3–5 veces a la semana o más',
        },
        sometimes: {
          title: 'A veces',
          description: '1–2 veces a la semana',
        },
        rarelyOrNever: {
          title: 'Casi nunca o nunca',
          description: 'Menos de una vez a la semana',
        },
      },
      speed: {
        titles: {
          default: '¿A qué ritmo quiere alcanzar su objetivo?',
          maintainCurrentWeight: 'Es natural que su peso varíe',
        },
        sliderTitles: {
          loseWeight: 'Peso que perderá por semana',
          gainWeight: 'Peso que ganará por semana',
        },
        slow: 'Lento',
        recommended: 'Recomendado',
        optimal: 'Óptimo',
        fast: 'Rápido',
        dangerous: 'Peligroso',
        notes: {
          loseWeight:
            'Perder {{value}} por semana es un ritmo seguro y sostenible para la mayoría de las personas',
          gainWeight:
            'Ganar peso rápido ({{value}}/semana) puede acelerar los resultados, pero también aumentar la grasa corporal',
          maintainCurrentWeight:
            'Puede variar {{value}} a lo largo de la semana. En personas sanas es normal y no significa que gane o pierda grasa',
        },
      },
      addCalories: {
        title: '¿Ajustamos las calorías cuando haga ejercicio?',
        description: 'Así no comerá de menos los días activos',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Con guía, las personas pierden más peso que por su cuenta',
          gainWeight: 'Con guía, las personas ganan más peso que por su cuenta',
          maintainCurrentWeight:
            'Con guía, a las personas les resulta el doble de fácil mantener su peso',
        },
        description:
          'Nuestros usuarios cuentan que la app les ha ayudado a perder peso de forma duradera.',
        note: 'Dovu le ayuda a seguir un plan y a no abandonarlo',
        goingSoloDesc: 'Por su cuenta',
        withDovuDesc: 'Con Dovu',
      },
      trackNutrition: {
        title: '¿Qué constancia se propone?',
        description: 'Incluso las rachas cortas crean hábitos sólidos',
        days50: {
          title: '50 días seguidos',
          description: 'Magnífico',
        },
        days30: {
          title: '30 días seguidos',
          description: 'Increíble',
        },
        days14: {
          title: '14 días seguidos',
          descriptionUpd: 'Genial',
        },
        days7: {
          title: '7 días seguidos',
          description: 'Bien',
        },
      },
      habit: {
        title: 'La constancia crea el hábito',
        description:
          'Elige un momento para registrar y respétalo cada día. Pronto te parecerá tan normal como cepillarte los dientes.',
        gotIt: '¡Entendido!',
      },
      trackMeals: {
        title: '¿Cómo piensa registrar sus comidas?',
        everyMeal: {
          title: 'Todas las comidas',
          description: 'Snacks y bebidas incluidos',
        },
        onlyMainMeals: {
          title: 'Solo las comidas principales',
          description: 'Registraré solo desayuno, almuerzo y cena',
        },
        whenIRemember: {
          title: 'Cuando me acuerde',
          description: 'Algún recordatorio me vendrá bien',
        },
        occasionally: {
          title: 'De vez en cuando',
          description: 'Solo para ver cómo voy',
        },
      },
      ultimateChoice: {
        title:
          'Más de <highlight>200 MILLONES</highlight> de comidas registradas impulsan la IA de Dovu',
        description:
          'Gracias a registros de usuarios reales, Dovu estima las calorías con un 92% de precisión',
      },
      badEatingHabits: {
        title: '¿Qué hábitos quiere mejorar?',
        iLoveChocolateAndCandy: 'Me encantan el chocolate y los caramelos',
        sodaIsMyBestFriend: 'Los refrescos son mis mejores amigos',
        iConsumeALotOfSaltyFood: 'Como muchas cosas saladas',
        imAMidnightSnacker: 'Picoteo a medianoche',
        junkFoodIsMyGuiltyPleasure: 'La comida chatarra es mi placer culpable',
        iEatWheneverIFeelBad: 'Cuando me siento mal, como',
        iTendToOvereat: 'Suelo comer de más',
        iWantsSayNoToADrink: 'No sé decir que no a una copa',
        noneOfTheAbove: 'Ninguno de los anteriores',
      },
      dietType: {
        title: '¿Qué tipo de dieta sigue?',
        description: 'Lo usaremos para ajustar su plan personal',
        balanced: {
          title: 'Equilibrada',
          description: 'Un poco de todo, sin prohibiciones',
        },
        lowCarb: {
          title: 'Baja en carbohidratos',
          description: 'Menos pan, pasta y azúcar',
        },
        keto: {
          title: 'Keto',
          description: 'Casi sin carbohidratos y con mucha grasa',
        },
        highProtein: {
          title: 'Alta en proteínas',
          description: 'Más carne, pescado, huevos y legumbres',
        },
        lowFat: {
          title: 'Baja en grasas',
          description: 'Alimentos magros, poco aceite y mantequilla',
        },
        vegetarian: {
          title: 'Vegetariana',
          description: 'Sin carne ni pescado',
        },
        balancedDescription: 'Fácil de seguir, en casa y al comer fuera',
        lowCarbDescription: 'Energía estable, con menos dulces y almidones',
        ketoDescription: 'Un plan estricto para quien no echa de menos el pan',
        highProteinDescription: 'Sacia durante más tiempo y cuida los músculos',
        lowFatDescription: 'Comidas más ligeras con raciones más grandes',
      },
      dietaryRestriction: {
        title: '¿Tiene alguna restricción alimentaria que debamos conocer?',
        lactoseFree: 'Sin lactosa',
        sugarFree: 'Sin azúcar',
        glutenFree: 'Sin gluten',
        nutFree: 'Sin frutos de cáscara ni cacahuetes',
        none: 'Ninguna',
      },
      clock: {
        title: 'Cómo comemos importa tanto como cuándo',
        description:
          'Con horarios regulares se llega a la mesa con apetito, pero no con un hambre feroz.',
        gotIt: '¡Entendido!',
      },
      countMeals: {
        title: '¿Cuántas comidas hace al día?',
      },
      fasting: {
        title: '¿Ha probado el ayuno intermitente?',
        yeahIMDoingItNow: 'Sí, lo hago ahora',
        yeahTriedItButNotAnymore: 'Lo intenté antes, pero lo dejé',
        noButSoundsCool: 'No, pero suena bien',
        nopeNoIdeaWhatThatIs: 'No, ni idea de qué es',
        nopeAndIMNotInterested: 'No, y no me interesa',
      },
      mealRouting: {
        title: '¿A qué hora suele hacer la primera y la última comida del día?',
        firstMeal: 'Primera comida',
        lastMeal: 'Última comida',
      },
      where: {
        title: '¿Come fuera?',
        onlyAtHome: 'Solo en casa',
        sometimes: 'A veces',
        often: 'A menudo',
      },
      notification: {
        title: 'Alcance su objetivo antes y con menos esfuerzo 🚀',
        allowNotifications: 'Permitir notificaciones',
        description:
          'Un breve aviso a la hora de comer basta para no dejar de registrar. Active los recordatorios y se lo enviaremos.',
      },
      magic: {
        title: 'Creando su programa a medida',
        customizingHealthPlan: 'Personalizando el plan de salud',
        applyingBmrFormula: 'Aplicando la fórmula de la TMB',
        estimatingYourMetabolicAge: 'Estimando su edad metabólica',
        finalizingResults: 'Ultimando los resultados',
      },
      personalPlan: {
        title: '¡Enhorabuena!',
        description: '¡Su plan de salud personal está listo!',
        youCanReach: 'Puede alcanzar',
        reachDate: '{{value}} para el {{date}}',
        kcalDay: 'kcal/día',
        carbsPercent: 'Carbohidratos ({{value}}%)',
        proteinPercent: 'Proteína ({{value}}%)',
        fatPercent: 'Grasa ({{value}}%)',
        youCanEditThisAnytime: 'Puede cambiarlo cuando quiera',
        howToReachYourGoals: 'Cómo alcanzar sus objetivos',
        howToKeepYourWeight: 'Cómo mantener su peso',
        youSeePositiveEffects: 'Pronto notará efectos positivos en su salud',
        letsGetStarted: '¡Empecemos!',
        trackYourFood: 'Registre su comida: conviértalo en un hábito saludable',
        followYourDailyCalorieRecommendation: 'Siga su recomendación diaria de calorías',
        balanceYourCarbs: 'Equilibre carbohidratos, proteína y grasa',
        reducedRiskOfDiabetes:
          'Comer bien y moverse más puede reducir el riesgo de diabetes tipo 2',
      },
      cheatMeal: {
        title: '¿Quiere comer un poco más los fines de semana?',
        description:
          'A veces, una comida libre el fin de semana ayuda a cumplir los objetivos. Es solo una idea <bold>— su plan, sus reglas.</bold>',
        saturdaysSundays: 'Sí, sábados y domingos',
        fridaysSaturdaysSundays: 'Sí, viernes, sábados y domingos',
        fridaysSaturdays: 'Sí, viernes y sábados',
        noIdRatherNot: 'No, prefiero que no',
        notSureMaybe: 'No lo sé, tal vez',
      },
      weekdays: {
        title: '¡Sin problema, le ayudaremos a seguir en buen camino!',
        description:
          'Los fines de semana su objetivo de calorías será más alto si su plan lo permite, ¡así que disfrute de su tiempo libre! A cambio, perder peso le llevará más tiempo.',
        keepingDescription:
          'Si su plan lo permite, su objetivo de calorías será más alto los fines de semana y algo más bajo los demás días. ¡Disfrute de su tiempo libre!',
        gainingDescription:
          'Los fines de semana su objetivo de calorías será más alto, ¡así que disfrute de su tiempo libre!',
        cool: 'Genial',
        weekendCalorieGoals: 'Objetivo de calorías del fin de semana',
      },
      review: {
        title: 'Envíenos algo de cariño',
        appRatingBadge: {
          title: 'Valoración general en la tienda',
          description: 'Más de 100 mil reseñas',
        },
        subtitle: 'Dovu se ha creado para personas como usted',
        description: 'Con la confianza de más de 3.000.000 de usuarios',
        textOne:
          'Antes dejaba los diarios de comida a los tres días. Ahora hago una foto 📸 ¡y el almuerzo queda registrado! Sin pesar ni buscar nada. ¡Me tiene enganchada!',
        textTwo:
          '¡Las fotos de Dovu pueden hasta con el guiso de mi abuela! De vez en cuando corrijo un ingrediente y listo. Ahora la usa toda mi familia.',
        textThree:
          'Foto al plato antes del primer bocado, ¡y ya está! Son unos segundos. Por fin sé lo que como.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: '¿Con qué frecuencia comió alimentos ricos en fibra la semana pasada?',
        everyDay: 'Todos los días',
        aFewTimes: 'Algunas veces',
        rarely: 'Casi nunca',
        hardToRemember: 'No lo recuerdo bien',
      },
      energyDipsFrequency: {
        title: '¿Suele tener bajones de energía?',
        daily: 'A diario',
        fewTimesWeek: 'Algunas veces a la semana',
        rarely: 'Casi nunca',
        notSure: 'No estoy seguro/a',
      },
      wakeRested: {
        title: '¿Se despierta descansado/a?',
        almostAlways: 'Casi siempre',
        often: 'A menudo',
        sometimes: 'A veces',
        rarely: 'Casi nunca',
        never: 'Nunca',
      },
      dietAffectsSleep: {
        title: '¿Su alimentación afecta a su sueño?',
        yes: 'Sí',
        sometimes: 'A veces',
        no: 'No',
        dontKnow: 'No lo sé',
      },
      goalApproach: {
        title: '¿Cómo le gustaría alcanzar su objetivo?',
        onMyOwn: 'Por mi cuenta',
        withPartner: 'Con otra persona',
        inGroup: 'En grupo',
        notSureYet: 'Aún no lo sé',
      },
      healthData: {
        button: 'Activar sincronización',
        later: 'Más tarde',
        descriptionAndroid:
          'Conecte Health Connect para registrar automáticamente su actividad, sus pasos y las calorías quemadas: tendrá datos precisos, controlará mejor su dieta y alcanzará antes sus objetivos',
      },
      healthConditions: {
        title: '¿Tienes alguna de estas afecciones?',
        description: 'Si es así, enséñale tu plan a tu médico antes de empezar',
        depression: 'Depresión / ansiedad',
        highBloodPressure: 'Hipertensión',
        highCholesterol: 'Colesterol alto',
        heartDesease: 'Enfermedad cardíaca',
        other: 'Otra',
        noneOfTheAbove: 'Ninguna de las anteriores',
      },
      diabetes: {
        title: '¿Te han diagnosticado diabetes?',
        type1: 'Tipo 1',
        type2: 'Tipo 2',
        preDiabetes: 'Prediabetes',
        no: 'No',
      },
      weightLossMedication: {
        title: '¿Tomas medicación para perder peso?',
        description: 'Como Ozempic, Wegovy o similares',
        yes: 'Sí',
        no: 'No',
        consideringIt: 'Lo estoy pensando',
      },
      eatingDisorder: {
        title: '¿Tienes actualmente un trastorno alimentario diagnosticado?',
        description: 'Por ejemplo, bulimia, anorexia o similares',
        yes: 'Sí',
        no: 'No',
      },
      empathy: {
        title: 'Gracias por compartirlo',
        description:
          'Tu cuerpo y tu objetivo dan forma a tu plan; enséñaselo también a tu médico. Dovu te ayudará a adquirir hábitos más saludables, comida a comida.',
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
    mini: {
      intro: {
        title: '¡Ya estás dentro!\nTerminemos tu plan',
        description: 'Necesitamos algunos datos más para configurar tu perfil',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Tu cámara es ahora tu control nutricional',
        },
        longTerm: {
          title: 'Olvídate de contar a mano.\nSolo haz una foto a tu comida.',
          description:
            'Sin pesar, buscar ni escribir: Dovu registra calorías y macros con una sola foto',
        },
        unhealthyHealthy: {
          title: '“No saludable” no siempre significa más calorías',
          description:
            'Dovu te muestra qué hay de verdad en tu comida, para que sigas comiendo lo que creías tener que dejar',
        },
        weAreHere: {
          title: 'de los usuarios de Dovu sigue en buen camino a los seis meses',
          footnote: 'Según una encuesta a usuarios de Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Objetivo y enfoque',
    bodyData: 'Datos corporales',
    lifestyle: 'Estilo de vida',
    eatingHabits: 'Hábitos alimentarios',
  },
  gotIt: 'Entendido',
  custom: 'Personalizado',
  barrierDifficulties: {
    question1: {
      title: '¿Qué le resulta más difícil de comer sano?',
      foodCravings: 'Antojos',
      lateNightSnacking: 'Picoteo nocturno',
      unhealthyHabits: 'Hábitos poco saludables',
      test: 'Prueba',
    },
    question2: {
      title: '¿Qué le impide más ser constante?',
      busySchedule: 'Una agenda muy llena',
      tooManyRestrictions: 'Demasiadas restricciones',
      lackOfSupport: 'Falta de apoyo',
    },
    question3: {
      title: '¿Cuál es su mayor reto?',
      lackOfTime: 'Falta de tiempo',
      cravings: 'Antojos',
      stayingConsistent: 'Mantener la constancia',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: '¿Qué dulces le cuesta más reducir?',
      sodaOrSweetDrinks: 'Refrescos o bebidas azucaradas',
      junkFoodSnacks: 'Snacks poco saludables',
      chocolateAndCandy: 'Chocolate y caramelos',
    },
    question2: {
      title: '¿Con qué hábito se identifica más?',
      saltySnackCravings: 'Antojo de snacks salados',
      lateNightSnacking: 'Picoteo nocturno',
      eatingWhenStressed: 'Comer por estrés',
    },
    question3: {
      title: '¿Qué le pasa más a menudo?',
      tendToOvereat: 'Suelo comer más de lo que quería',
      portionsGetTooBig: 'Mis porciones suelen ser mayores de lo que necesito',
      snackTooOften: 'Picoteo demasiado',
    },
    question4: {
      title: '¿Con qué frecuencia bebe alcohol?',
      alcoholOften: 'A menudo',
      alcoholSometimes: 'A veces',
      alcoholRarelyOrNever: 'Casi nunca o nunca',
    },
  },
  eatingOutChallenge: {
    title: '¿Qué es lo más difícil para ti al comer fuera?',
    fewHealthy: 'Hay pocas opciones saludables',
    nothingFine: 'Nada, lo llevo bien',
    notKnowingCalories: 'No saber las calorías',
    portionsTooBig: 'Las raciones son demasiado grandes',
  },
  calorieGuessing: {
    title: '¿Te resulta fácil adivinar las calorías de una comida?',
    haveNoIdea: 'No tengo ni idea',
    easy: 'Fácil',
    moreOrLess: 'Más o menos',
    hard: 'Difícil',
  },
  orderingStyle: {
    title: 'Cuando pides comida, ¿cómo eliges?',
    balance: 'Busco un equilibrio entre sabor y salud',
    healthiestOption: 'Elijo la opción más sana',
    goForTaste: 'Me guío por el sabor',
    dependsOnMood: 'Depende de cómo me sienta',
  },
  alcoholRegularity: {
    title: '¿Con qué frecuencia bebe alcohol?',
    moreThanOnce: 'Más de una vez a la semana',
    fewAMonth: 'Algunas veces al mes',
    fewAYear: 'Algunas veces al año',
    doNotRemember: 'No recuerdo la última vez',
  },
  alcoholAmount: {
    title: 'Cuando bebe, ¿cuánto suele tomar?',
    oneDrink: 'Solo una bebida',
    twoToThree: 'Dos o tres',
    more: 'Más',
    doNotDrink: 'No bebo alcohol',
  },
  alcoholInsight: {
    title: 'El alcohol cuenta doble',
    subtitle:
      'Suma calorías por sí mismo y por lo que se come con él. Ambas cosas pasan fácilmente desapercibidas.',
    note: 'Fuente: Kwok et al., British Journal of Nutrition (2019)',
  },
};
