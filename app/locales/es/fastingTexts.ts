export const fastingTexts = {
  fasting: {
    title: 'Ayuno',
    plan: 'Plan {{value}}',
    yourFasts: 'Sus ayunos',
    hereWillBeYourFastingHistory: 'Aquí verá el historial de sus ayunos',
    startFast: 'Empezar ayuno',
    endFast: 'Terminar ayuno',
    youFastEndsIn: 'Su ayuno termina en',
    extraFastingTime: 'Tiempo extra de ayuno',
    youFastedFor: 'Lleva en ayunas',
    untilNextFasting: 'Hasta el próximo ayuno',
    sinceLastFasting: 'Desde el último ayuno',
    timeToFast: 'Hora de ayunar',
    fastingUntil: 'Ayuno de {{fastingHours}} h, fin: {{fastingUntil}}',
    fastingEnded: 'Ayuno de {{fastingHours}} h, terminó: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}} h para comer, fin: {{eatingUntil}}',
    eatingEnded: '{{eatingHours}} h para comer, terminó: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}} h para que su cuerpo empiece a quemar grasa',
    yourBodySwitchesToFatBurning: 'Su cuerpo empieza a quemar grasa',
    fatBurningHours: '~{{hours}} h quemando grasa',
    enjoyYourMealsAndStart: 'Disfrute de sus comidas y empiece el ayuno cuando quiera',
    startFastWhenYouReady: 'Empiece el ayuno cuando quiera',
    nowEat: '🍎 ¡A comer!',
    nowFast: '🔥 ¡Ayuno!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Active las notificaciones</bold> para alcanzar sus objetivos de ayuno',
    fastingPlans: 'Planes de ayuno',
    modals: {
      intro: {
        title: 'La noche es el mejor momento para empezar a ayunar',
        gotIt: 'Entendido',
        description:
          'Sáltese una comida principal y deje que la noche haga casi todo el trabajo. Pasará durmiendo la parte más larga del ayuno.',
      },
      fastingStartTime: {
        title: 'El ayuno empieza al terminar su última comida',
        todayAt: 'Hoy a las {{at}}',
        anotherTime: 'Otra hora',
      },
      lastEating: {
        title: '¿Cuándo tomó el último bocado?',
        description: 'Será la hora de inicio de su próximo ayuno',
      },
      fastingEnd: {
        title: '¿Cuándo terminó su ayuno?',
        description: 'Será la hora de inicio de su ventana para comer',
        recordFast: 'Guardar ayuno',
      },
      fastingLessGoal: {
        description: 'Aún no ha alcanzado su objetivo. ¿Seguro que quiere terminar el ayuno?',
      },
      fastingLess9: {
        description:
          'Si pasan menos de 9 horas entre comidas, no se considera ayuno y no aparecerá en su historial.',
        cancelThisFast: 'Eliminar este ayuno',
      },
      longFasting: {
        title: 'Un ayuno muy largo',
        description:
          '¿De verdad lleva {{hours}} horas en ayunas? Un ayuno tan largo requiere supervisión médica.',
        yes: 'Sí',
      },
    },
    endThisFast: '¿Terminar este ayuno?',
    continueFast: 'Seguir en ayunas',
    changeEndTime: 'Cambiar hora de fin',
    totalFastingTime: 'Tiempo total de ayuno',
    hrsMin: '<mono>{{hrs}}</mono> h  <mono>{{min}}</mono> min',
    fatBurnDuration: '🔥 Quema de grasa: ~{{hours}}<mono>{{minutes}}</mono>\u00a0min',
    hrs: '<mono>{{hours}}</mono>\u00a0h\u00a0\u00a0',
    goalNotReached: 'No ha alcanzado su objetivo de ayuno intermitente',
    great: '¡Genial!',
    alert: {
      title: '¿Seguro que quiere registrar una comida?',
      description: 'Ahora mismo está en su periodo de ayuno intermitente',
    },
    notifications: {
      fasting: {
        completeTitle: 'El ayuno ha terminado💯',
        completeDescription: 'Acceso a la comida desbloqueado',
      },
      eating: {
        completeTitle: 'Hora de ayunar🔥',
        completeDescription: 'Empiece el ayuno para lograr los resultados que busca',
      },
    },
    onboarding: {
      title: 'Ayuno intermitente',
      pages: {
        about: {
          title: 'En el ayuno importa cuándo come, no qué come',
          include: 'Incluye',
          sleepTime: 'Horas de sueño',
          fastingPeriod: 'Periodo de ayuno',
          avoidConsuming: 'Evite consumir calorías',
          eatingPeriod: 'Periodo para comer',
          enjoyMeals: 'Disfrute de sus comidas',
          supportedBy: 'Con el respaldo de <bold>16.473</bold> expertos',
          description:
            'El ayuno intermitente es una forma ordenada de comer que alterna periodos de ayuno y periodos para comer',
          weOffer: 'Lo que encontrará aquí se basa en la ciencia y se adapta a usted',
        },
        stages: {
          title: 'Fases del ayuno',
          description: 'Durante el ayuno, el cuerpo pasa por varias fases',
          '11ofFasting': '11–12 h de ayuno',
          transition: 'Entrada en modo ayuno',
          '12ofFasting': '12+ h de ayuno',
          deepFasting: 'Ayuno profundo y cetosis',
          whenTheBody:
            'Cuando su cuerpo ha gastado la glucosa de la última comida, recurre a sus reservas de grasa',
          theBodyEnters:
            'Poco a poco, su cuerpo empieza a convertir la grasa en cuerpos cetónicos y a usarlos como energía. La cetosis completa suele tardar más de un día.',
          rememberThat:
            'En su caso, estas fases pueden empezar antes o después. No ayune si es menor de 18 años, durante el embarazo o la lactancia ni si ha tenido un trastorno alimentario; si tiene diabetes o toma medicamentos, consulte antes a su médico.',
        },
        plans: {
          title: 'Elija su plan de ayuno',
          descriptionTwo: 'Su ayuno, sus reglas. Elija lo que mejor le vaya',
          recommended: 'Recomendado',
          sixteenEight:
            'El plan de ayuno más popular y equilibrado: 16 horas de ayuno y 8 para comer. Un ritmo sencillo para empezar sin estrés',
          fourteenTen:
            'Empiece poco a poco: 14 horas de ayuno y una ventana de 10 horas para comer',
          twentyFour: '20 horas de ayuno. 1–2 comidas al día en una ventana de 4 horas',
          twentyTwoTwo: '22 horas de ayuno. Una comida al día en una ventana de 2 horas',
        },
        schedule: {
          title: 'Su horario de ayuno',
          fasting: 'Ayuno',
          eating: 'Comidas',
          eatingWindowStart: 'Inicio de la ventana para comer',
          mostOften:
            'La mayoría se salta el desayuno o la cena, o come solo una o dos veces al día, según el plan. Para saber qué comida saltarse, elija primero la hora de la primera.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Empiece poco a poco: 14 horas de ayuno y una ventana de 10 horas para comer',
    },
    sixteenEight: {
      description: '¡Nuestro plan más popular! 16 horas de ayuno, 8 horas para comer',
    },
    twentyFour: {
      description: '20 horas de ayuno. 1–2 comidas al día en una ventana de 4 horas',
    },
    twentyTwoTwo: {
      description: '22 horas de ayuno. Una comida al día en una ventana de 2 horas',
    },
    sixOne: {
      description: 'Un día de ayuno a la semana. No más de 500 calorías ese día',
    },
    fiveTwo: {
      description:
        'Dos días de ayuno a la semana, con dos días de descanso entre ellos. No olvide beber agua',
    },
  },
};
