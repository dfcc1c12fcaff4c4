export const onboardingTexts = {
  onboarding: {
    next: 'Siguiente',
    skip: 'Omitir',
    pagesUpdated: {
      intro: {
        title: 'Dovu: control nutricional',
        description:
          'Tómale una foto a tu comida y regístrala al instante, con sus calorías y macros.',
        subDescription: '¡Sin escribir nada!',
        thatGood: '¡Qué bien!',
        alreadyHaveAccount: '¿Ya tienes una cuenta?',
        signIn: 'Iniciar sesión',
      },
      gender: {
        title: 'Elige tu género',
        description: 'Con este dato calculamos mejor las calorías que necesitas',
        male: 'Hombre',
        female: 'Mujer',
        preferNotToAnswer: 'Prefiero no responder',
      },
      activityLevel: {
        title: '¿Cuánto te mueves en un día normal?',
        description: 'Así estimamos cuántas calorías quema tu cuerpo al día',
        sedentary: {
          title: 'Casi siempre sentado(a)',
          description: 'Trabajo de oficina, poco movimiento',
        },
        lowActive: {
          title: 'Movimiento ligero',
          description: 'Alguna caminata, mandados, quehaceres de la casa',
        },
        active: {
          title: 'Activo(a)',
          description: 'De pie la mayor parte del día',
        },
        veryActive: {
          title: 'Muy activo(a)',
          description: 'Trabajo físico o entrenamiento intenso a diario',
        },
      },
      before: {
        title: '¿Alguna vez has contado calorías?',
        tried: 'Lo intenté antes',
        never: 'Nunca',
        stillDoing: 'Lo hago ahora',
      },
      goal: {
        title: '¿Cuál es tu meta principal?',
        loseWeight: 'Bajar de peso',
        maintainCurrentWeight: 'Mantener mi peso',
        gainWeight: 'Subir de peso',
      },
      motivation: {
        title: '¿Qué quieres mejorar?',
        lookBetter: 'Verme mejor',
        feelMoreConfident: 'Sentirme con más confianza',
        improveOverallHealth: 'Mejorar mi salud en general',
        haveMoreEnergy: 'Tener más energía',
        reduceStress: 'Reducir el estrés',
        supportMyImmuneHealth: 'Fortalecer mi sistema inmune',
        improveFocusAndClarity: 'Mejorar la concentración y la claridad mental',
        detoxAndReset: 'Depurarme y empezar de cero',
        prepareForSpecialEvent: 'Prepararme para una ocasión especial',
      },
      weAreHere: {
        title: '¡Estamos contigo!',
        soundsGreat: 'Suena genial',
        description:
          'Habrá días fáciles y otros no tanto. Estaremos a tu lado en todos, hasta que llegues a tu meta.',
      },
      longTerm: {
        title: 'Con Dovu, resultados a largo plazo',
        subDescription: 'El 80% de los usuarios de Dovu mantiene su progreso después de seis meses',
      },
      birthday: {
        title: '¿En qué año naciste?',
        description: 'Tu edad nos ayuda a personalizar tu plan de ayuno',
      },
      units: {
        title: '¿Qué unidades usas?',
        description: 'El sistema que elijas se aplicará a todas las medidas de la app',
        metric: 'Métrico (m, kg, ml)',
        imperial: 'Imperial (ft, lb, fl oz)',
      },
      height: {
        title: '¿Cuál es tu estatura?',
        description: 'Puede ser aproximada',
      },
      weight: {
        title: '¿Cuál es tu peso?',
        description: 'Puede ser aproximado',
      },
      targetWeight: {
        title: 'Ingresa tu peso objetivo',
        description: 'Así será más fácil seguir tu progreso',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Bajar <highlight>{{value}}</highlight> es una meta realista — y más fácil de lo que crees',
          gainWeight:
            'Subir <highlight>{{value}}</highlight> es una meta realista — y más fácil de lo que crees',
          maintainCurrentWeight:
            'Mantener <highlight>{{value}}</highlight> es más fácil de lo que crees',
        },
        description:
          'El 92% de los usuarios dice que con Dovu nota su progreso y que los resultados duran',
        imReadyToStart: '¡Quiero empezar!',
      },
      workouts: {
        title: '¿Con qué frecuencia entrenas?',
        description: 'Así calculamos mejor las calorías que necesitas al día',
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
          default: '¿A qué ritmo quieres llegar a tu meta?',
          maintainCurrentWeight: 'Es natural que tu peso varíe',
        },
        sliderTitles: {
          loseWeight: 'Peso que bajarás por semana',
          gainWeight: 'Peso que subirás por semana',
        },
        slow: 'Lento',
        recommended: 'Recomendado',
        optimal: 'Óptimo',
        fast: 'Rápido',
        dangerous: 'Peligroso',
        notes: {
          loseWeight:
            'Bajar {{value}} por semana es un ritmo seguro y sostenible para la mayoría de las personas',
          gainWeight:
            'Subir de peso rápido ({{value}}/semana) puede acelerar los resultados, pero también aumentar la grasa corporal',
          maintainCurrentWeight:
            'Puede variar {{value}} a lo largo de la semana. En personas sanas es normal y no significa que ganes o pierdas grasa',
        },
      },
      addCalories: {
        title: '¿Ajustamos las calorías cuando hagas ejercicio?',
        description: 'Así no comerás de menos en los días activos',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Con acompañamiento, la gente baja más de peso que por su cuenta',
          gainWeight: 'Con acompañamiento, la gente sube más de peso que por su cuenta',
          maintainCurrentWeight:
            'Con acompañamiento, a la gente le resulta el doble de fácil mantener su peso',
        },
        description:
          'Nuestros usuarios cuentan que la app les ha ayudado a bajar de peso de forma duradera.',
        note: 'Dovu te ayuda a seguir un plan y a no abandonarlo',
        goingSoloDesc: 'Por mi cuenta',
        withDovuDesc: 'Con Dovu',
      },
      trackNutrition: {
        title: '¿Qué constancia te propones?',
        description: 'Hasta las rachas cortas crean hábitos sólidos',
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
        title: '¿Cómo piensas registrar tus comidas?',
        everyMeal: {
          title: 'Todas las comidas',
          description: 'Botanas y bebidas incluidas',
        },
        onlyMainMeals: {
          title: 'Solo las comidas principales',
          description: 'Solo registraré desayuno, comida y cena',
        },
        whenIRemember: {
          title: 'Cuando me acuerde',
          description: 'Algún recordatorio me caería bien',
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
        title: '¿Qué hábitos quieres mejorar?',
        iLoveChocolateAndCandy: 'Me encantan el chocolate y los dulces',
        sodaIsMyBestFriend: 'El refresco es mi mejor amigo',
        iConsumeALotOfSaltyFood: 'Como muchas cosas saladas',
        imAMidnightSnacker: 'Soy de los que pican en la noche',
        junkFoodIsMyGuiltyPleasure: 'La comida chatarra es mi placer culposo',
        iEatWheneverIFeelBad: 'Me da por comer cuando me siento mal',
        iTendToOvereat: 'Suelo comer de más',
        iWantsSayNoToADrink: 'No sé decirle que no a una copa',
        noneOfTheAbove: 'Ninguno de los anteriores',
      },
      dietType: {
        title: '¿Qué tipo de dieta sigues?',
        description: 'Lo usaremos para ajustar tu plan personal',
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
          title: 'Alta en proteína',
          description: 'Más carne, pescado, huevo y leguminosas',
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
        ketoDescription: 'Un plan estricto para quien no extraña el pan',
        highProteinDescription: 'Te llena por más tiempo y cuida los músculos',
        lowFatDescription: 'Comidas más ligeras con porciones más grandes',
      },
      dietaryRestriction: {
        title: '¿Tienes alguna restricción alimentaria que debamos conocer?',
        lactoseFree: 'Sin lactosa',
        sugarFree: 'Sin azúcar',
        glutenFree: 'Sin gluten',
        nutFree: 'Sin nueces de árbol ni cacahuate',
        none: 'Ninguna',
      },
      clock: {
        title: 'Cómo comemos importa tanto como cuándo',
        description:
          'Con horarios regulares llegas a la mesa con apetito, pero no muriéndote de hambre.',
        gotIt: '¡Entendido!',
      },
      countMeals: {
        title: '¿Cuántas comidas haces al día?',
      },
      fasting: {
        title: '¿Has probado el ayuno intermitente?',
        yeahIMDoingItNow: 'Sí, lo hago ahora',
        yeahTriedItButNotAnymore: 'Lo intenté antes, pero lo dejé',
        noButSoundsCool: 'No, pero suena bien',
        nopeNoIdeaWhatThatIs: 'No, ni idea de qué es',
        nopeAndIMNotInterested: 'No, y no me interesa',
      },
      mealRouting: {
        title: '¿A qué hora sueles hacer la primera y la última comida del día?',
        firstMeal: 'Primera comida',
        lastMeal: 'Última comida',
      },
      where: {
        title: '¿Sueles comer fuera?',
        onlyAtHome: 'Solo en casa',
        sometimes: 'A veces',
        often: 'Seguido',
      },
      notification: {
        title: 'Llega a tu meta antes y con menos esfuerzo 🚀',
        allowNotifications: 'Permitir notificaciones',
        description:
          'Un aviso breve a la hora de comer basta para no dejar de registrar. Activa los recordatorios y te lo enviaremos.',
      },
      magic: {
        title: 'Creando tu programa a la medida',
        customizingHealthPlan: 'Personalizando tu plan de salud',
        applyingBmrFormula: 'Aplicando la fórmula de la TMB',
        estimatingYourMetabolicAge: 'Estimando tu edad metabólica',
        finalizingResults: 'Afinando los resultados',
      },
      personalPlan: {
        title: '¡Felicidades!',
        description: '¡Tu plan de salud personal está listo!',
        youCanReach: 'Puedes alcanzar',
        reachDate: '¡{{value}} para el {{date}}!',
        kcalDay: 'kcal/día',
        carbsPercent: 'Carbohidratos ({{value}}%)',
        proteinPercent: 'Proteína ({{value}}%)',
        fatPercent: 'Grasa ({{value}}%)',
        youCanEditThisAnytime: 'Puedes cambiarlo cuando quieras',
        howToReachYourGoals: 'Cómo alcanzar tus metas',
        howToKeepYourWeight: 'Cómo mantener tu peso',
        youSeePositiveEffects: 'Pronto notarás efectos positivos en tu salud',
        letsGetStarted: '¡Empecemos!',
        trackYourFood: 'Registra tu comida — conviértelo en un hábito saludable',
        followYourDailyCalorieRecommendation: 'Sigue tu recomendación diaria de calorías',
        balanceYourCarbs: 'Equilibra carbohidratos, proteína y grasa',
        reducedRiskOfDiabetes:
          'Comer bien y moverte más puede reducir el riesgo de diabetes tipo 2',
      },
      cheatMeal: {
        title: '¿Quieres comer un poco más los fines?',
        description:
          'A veces, una comida libre el fin de semana ayuda a cumplir las metas. Es solo una idea <bold>— tu plan, tus reglas.</bold>',
        saturdaysSundays: 'Sí, sábados y domingos',
        fridaysSaturdaysSundays: 'Sí, viernes, sábados y domingos',
        fridaysSaturdays: 'Sí, viernes y sábados',
        noIdRatherNot: 'No, prefiero que no',
        notSureMaybe: 'No sé, tal vez',
      },
      weekdays: {
        title: '¡Sin problema, te ayudaremos a seguir por buen camino!',
        description:
          'Los fines de semana tu meta de calorías será más alta si tu plan lo permite, ¡así que disfruta tu tiempo libre! A cambio, bajar de peso te llevará más tiempo.',
        keepingDescription:
          'Si tu plan lo permite, tu meta de calorías será más alta los fines de semana y un poco más baja los demás días. ¡Disfruta tu tiempo libre!',
        gainingDescription:
          'Los fines de semana tu meta de calorías será más alta, ¡así que disfruta tu tiempo libre!',
        cool: 'Genial',
        weekendCalorieGoals: 'Metas de calorías del fin de semana',
      },
      review: {
        title: 'Déjanos una reseña',
        appRatingBadge: {
          title: 'Calificación general en la tienda',
          description: 'Más de 100k reseñas',
        },
        subtitle: 'Dovu se creó para personas como tú',
        description: 'Más de 3,000,000 usuarios confían en Dovu',
        textOne:
          'Antes dejaba los diarios de comida a los tres días. Ahora tomo una foto 📸 ¡y la comida queda registrada! Sin pesar ni buscar nada. ¡Me tiene enganchada!',
        textTwo:
          '¡Las fotos de Dovu pueden hasta con el guisado de mi abuela! De vez en cuando corrijo un ingrediente y listo. Ahora la usa toda mi familia.',
        textThree:
          'Foto al plato antes del primer bocado, ¡y ya está! Son unos segundos. Por fin sé lo que como.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: '¿Con qué frecuencia comiste alimentos ricos en fibra la semana pasada?',
        everyDay: 'Todos los días',
        aFewTimes: 'Algunas veces',
        rarely: 'Casi nunca',
        hardToRemember: 'No me acuerdo bien',
      },
      energyDipsFrequency: {
        title: '¿Te dan bajones de energía seguido?',
        daily: 'A diario',
        fewTimesWeek: 'Algunas veces a la semana',
        rarely: 'Casi nunca',
        notSure: 'No estoy seguro(a)',
      },
      wakeRested: {
        title: '¿Te despiertas sintiéndote descansado(a)?',
        almostAlways: 'Casi siempre',
        often: 'Seguido',
        sometimes: 'A veces',
        rarely: 'Casi nunca',
        never: 'Nunca',
      },
      dietAffectsSleep: {
        title: '¿Tu alimentación afecta tu sueño?',
        yes: 'Sí',
        sometimes: 'A veces',
        no: 'No',
        dontKnow: 'No lo sé',
      },
      goalApproach: {
        title: '¿Cómo te gustaría alcanzar tu meta?',
        onMyOwn: 'Por mi cuenta',
        withPartner: 'Con un(a) compañero(a)',
        inGroup: 'En grupo',
        notSureYet: 'Aún no estoy seguro(a)',
      },
      healthData: {
        button: 'Activar sincronización',
        later: 'Más tarde',
        descriptionAndroid:
          'Conecta Health Connect para registrar automáticamente tu actividad, tus pasos y las calorías quemadas: tendrás datos precisos, controlarás mejor tu dieta y llegarás antes a tus metas',
      },
      healthConditions: {
        title: '¿Tienes alguno de estos padecimientos?',
        description: 'Si es así, enséñale tu plan a tu médico antes de empezar',
        depression: 'Depresión / ansiedad',
        highBloodPressure: 'Presión alta',
        highCholesterol: 'Colesterol alto',
        heartDesease: 'Enfermedad del corazón',
        other: 'Otro',
        noneOfTheAbove: 'Ninguno de los anteriores',
      },
      diabetes: {
        title: '¿Te han diagnosticado diabetes?',
        type1: 'Tipo 1',
        type2: 'Tipo 2',
        preDiabetes: 'Prediabetes',
        no: 'No',
      },
      weightLossMedication: {
        title: '¿Tomas algún medicamento para bajar de peso?',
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
          'Tu cuerpo y tu meta le dan forma a tu plan; enséñaselo también a tu médico. Dovu te ayudará a crear hábitos más saludables, comida a comida.',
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
          title: 'Olvídate de contar a mano.\nSolo toma una foto a tu comida.',
          description:
            'Sin pesar, buscar ni escribir: Dovu registra calorías y macros con una sola foto',
        },
        unhealthyHealthy: {
          title: '“No saludable” no siempre significa más calorías',
          description:
            'Dovu te muestra qué hay de verdad en tu comida, para que sigas comiendo lo que creías tener que dejar',
        },
        weAreHere: {
          title: 'de los usuarios de Dovu sigue por buen camino a los seis meses',
          footnote: 'Según una encuesta a usuarios de Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Meta y enfoque',
    bodyData: 'Datos corporales',
    lifestyle: 'Estilo de vida',
    eatingHabits: 'Hábitos de alimentación',
  },
  gotIt: 'Entendido',
  custom: 'Personalizado',
  barrierDifficulties: {
    question1: {
      title: '¿Qué te resulta más difícil de comer sano?',
      foodCravings: 'Antojos',
      lateNightSnacking: 'Picoteo nocturno',
      unhealthyHabits: 'Hábitos poco saludables',
      test: 'Prueba',
    },
    question2: {
      title: '¿Qué te impide más ser constante?',
      busySchedule: 'Una agenda muy llena',
      tooManyRestrictions: 'Demasiadas restricciones',
      lackOfSupport: 'Falta de apoyo',
    },
    question3: {
      title: '¿Cuál es tu mayor reto?',
      lackOfTime: 'Falta de tiempo',
      cravings: 'Antojos',
      stayingConsistent: 'Ser constante',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: '¿Qué antojo te cuesta más reducir?',
      sodaOrSweetDrinks: 'Refresco o bebidas azucaradas',
      junkFoodSnacks: 'Botanas poco saludables',
      chocolateAndCandy: 'Chocolate y dulces',
    },
    question2: {
      title: '¿Con qué hábito te identificas más?',
      saltySnackCravings: 'Antojo de botanas saladas',
      lateNightSnacking: 'Picoteo nocturno',
      eatingWhenStressed: 'Comer por estrés',
    },
    question3: {
      title: '¿Qué te pasa más seguido?',
      tendToOvereat: 'Suelo comer más de lo que quería',
      portionsGetTooBig: 'Mis porciones suelen ser más grandes de lo que necesito',
      snackTooOften: 'Picoteo demasiado',
    },
    question4: {
      title: '¿Con qué frecuencia tomas alcohol?',
      alcoholOften: 'Seguido',
      alcoholSometimes: 'A veces',
      alcoholRarelyOrNever: 'Casi nunca o nunca',
    },
  },
  eatingOutChallenge: {
    title: '¿Qué es lo más difícil para ti al comer fuera?',
    fewHealthy: 'Hay pocas opciones saludables',
    nothingFine: 'Nada, me va bien',
    notKnowingCalories: 'No saber las calorías',
    portionsTooBig: 'Las porciones son demasiado grandes',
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
    goForTaste: 'Me voy por el sabor',
    dependsOnMood: 'Depende de cómo me sienta',
  },
  alcoholRegularity: {
    title: '¿Con qué frecuencia tomas alcohol?',
    moreThanOnce: 'Más de una vez a la semana',
    fewAMonth: 'Algunas veces al mes',
    fewAYear: 'Algunas veces al año',
    doNotRemember: 'No me acuerdo de la última vez',
  },
  alcoholAmount: {
    title: 'Cuando tomas alcohol, ¿cuánto sueles tomar?',
    oneDrink: 'Solo una bebida',
    twoToThree: 'Dos o tres',
    more: 'Más',
    doNotDrink: 'No tomo alcohol',
  },
  alcoholInsight: {
    title: 'El alcohol cuenta doble',
    subtitle:
      'Suma calorías por sí mismo y por lo que se come con él. Ambas cosas pasan fácilmente desapercibidas.',
    note: 'Fuente: Kwok et al., British Journal of Nutrition (2019)',
  },
};
