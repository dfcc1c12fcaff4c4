export const fastingTexts = {
  fasting: {
    title: 'Ayuno',
    plan: 'Plan {{value}}',
    yourFasts: 'Tus ayunos',
    hereWillBeYourFastingHistory: 'Aquí verás el historial de tus ayunos',
    startFast: 'Empezar ayuno',
    endFast: 'Terminar ayuno',
    youFastEndsIn: 'Tu ayuno termina en',
    extraFastingTime: 'Tiempo extra de ayuno',
    youFastedFor: 'Llevas en ayunas',
    untilNextFasting: 'Hasta el próximo ayuno',
    sinceLastFasting: 'Desde el último ayuno',
    timeToFast: 'Hora de ayunar',
    fastingUntil: 'Ayuno de {{fastingHours}} h, fin: {{fastingUntil}}',
    fastingEnded: 'Ayuno de {{fastingHours}} h, terminó: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}} h para comer, fin: {{eatingUntil}}',
    eatingEnded: '{{eatingHours}} h para comer, terminó: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}} h para que tu cuerpo empiece a quemar grasa',
    yourBodySwitchesToFatBurning: 'Tu cuerpo empieza a quemar grasa',
    fatBurningHours: '~{{hours}} h quemando grasa',
    enjoyYourMealsAndStart: 'Disfruta tus comidas y empieza el ayuno cuando quieras',
    startFastWhenYouReady: 'Empieza el ayuno cuando quieras',
    nowEat: '🍎 ¡A comer!',
    nowFast: '🔥 ¡Ayuno!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Activa las notificaciones</bold> para alcanzar tus metas de ayuno',
    fastingPlans: 'Planes de ayuno',
    modals: {
      intro: {
        title: 'La noche es el mejor momento para empezar a ayunar',
        gotIt: 'Entendido',
        description:
          'Sáltate una comida principal y deja que la noche haga casi todo el trabajo. Pasarás durmiendo la parte más larga del ayuno.',
      },
      fastingStartTime: {
        title: 'El ayuno empieza al terminar tu última comida',
        todayAt: 'Hoy a las {{at}}',
        anotherTime: 'Otra hora',
      },
      lastEating: {
        title: '¿Cuándo diste el último bocado?',
        description: 'Será la hora de inicio de tu próximo ayuno',
      },
      fastingEnd: {
        title: '¿Cuándo terminó tu ayuno?',
        description: 'Será la hora de inicio de tu ventana para comer',
        recordFast: 'Guardar ayuno',
      },
      fastingLessGoal: {
        description: 'Aún no alcanzas tu meta. ¿Seguro que quieres terminar el ayuno?',
      },
      fastingLess9: {
        description:
          'Si pasan menos de 9 horas entre comidas, no se considera ayuno y no aparecerá en tu historial.',
        cancelThisFast: 'Eliminar este ayuno',
      },
      longFasting: {
        title: 'Un ayuno muy largo',
        description:
          '¿De verdad llevas {{hours}} horas en ayunas? Un ayuno tan largo requiere supervisión médica.',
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
    goalNotReached: 'No alcanzaste tu meta de ayuno intermitente',
    great: '¡Genial!',
    alert: {
      title: '¿Seguro que quieres registrar una comida?',
      description: 'En este momento estás en tu periodo de ayuno intermitente',
    },
    notifications: {
      fasting: {
        completeTitle: 'Terminó el ayuno💯',
        completeDescription: 'Acceso a la comida desbloqueado',
      },
      eating: {
        completeTitle: 'Hora de ayunar🔥',
        completeDescription: 'Empieza el ayuno para lograr los resultados que buscas',
      },
    },
    onboarding: {
      title: 'Ayuno intermitente',
      pages: {
        about: {
          title: 'En el ayuno importa cuándo comes, no qué comes',
          include: 'Incluye',
          sleepTime: 'Horas de sueño',
          fastingPeriod: 'Periodo de ayuno',
          avoidConsuming: 'Evita consumir calorías',
          eatingPeriod: 'Periodo para comer',
          enjoyMeals: 'Disfruta tus comidas',
          supportedBy: 'Con el respaldo de <bold>16,473</bold> expertos',
          description:
            'El ayuno intermitente es una forma ordenada de comer que alterna periodos de ayuno y periodos para comer',
          weOffer: 'Lo que encontrarás aquí se basa en la ciencia y se adapta a ti',
        },
        stages: {
          title: 'Fases del ayuno',
          description: 'Durante el ayuno, el cuerpo pasa por varias fases',
          '11ofFasting': '11–12 h de ayuno',
          transition: 'Entrada en modo ayuno',
          '12ofFasting': '12+ h de ayuno',
          deepFasting: 'Ayuno profundo y cetosis',
          whenTheBody:
            'Cuando tu cuerpo ya gastó la glucosa de la última comida, recurre a sus reservas de grasa',
          theBodyEnters:
            'Poco a poco, tu cuerpo empieza a convertir la grasa en cuerpos cetónicos y a usarlos como energía. La cetosis completa suele tardar más de un día.',
          rememberThat:
            'En tu caso, estas fases pueden empezar antes o después. No ayunes si eres menor de 18 años, durante el embarazo o la lactancia ni si has tenido un trastorno alimentario; si tienes diabetes o tomas medicamentos, consulta antes a tu médico.',
        },
        plans: {
          title: 'Elige tu plan de ayuno',
          descriptionTwo: 'Tu ayuno, tus reglas. Elige lo que mejor te quede',
          recommended: 'Recomendado',
          sixteenEight:
            'El plan de ayuno más popular y equilibrado: 16 horas de ayuno y 8 para comer. Un ritmo sencillo para empezar sin estrés',
          fourteenTen:
            'Empieza poco a poco: 14 horas de ayuno y una ventana de 10 horas para comer',
          twentyFour: '20 horas de ayuno. 1–2 comidas al día en una ventana de 4 horas',
          twentyTwoTwo: '22 horas de ayuno. Una comida al día en una ventana de 2 horas',
        },
        schedule: {
          title: 'Tu horario de ayuno',
          fasting: 'Ayuno',
          eating: 'Comidas',
          eatingWindowStart: 'Inicio de la ventana para comer',
          mostOften:
            'La mayoría se salta el desayuno o la cena, o come solo una o dos veces al día, según el plan. Para saber qué comida saltarte, elige primero la hora de la primera.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Empieza poco a poco: 14 horas de ayuno y una ventana de 10 horas para comer',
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
        'Dos días de ayuno a la semana, con dos días de descanso entre ellos. No olvides tomar agua',
    },
  },
};
