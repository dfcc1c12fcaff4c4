export const fastingTexts = {
  fasting: {
    title: 'Jeûne',
    plan: 'Programme {{value}}',
    yourFasts: 'Vos jeûnes',
    hereWillBeYourFastingHistory: 'Votre historique de jeûne apparaîtra ici',
    startFast: 'Commencer le jeûne',
    endFast: 'Terminer le jeûne',
    youFastEndsIn: 'Fin du jeûne dans',
    extraFastingTime: 'Temps de jeûne supplémentaire',
    youFastedFor: 'Durée du jeûne',
    untilNextFasting: 'Prochain jeûne dans',
    sinceLastFasting: 'Depuis le dernier jeûne',
    timeToFast: 'Au jeûne !',
    fastingUntil: 'Jeûne de {{fastingHours}} h, fin : {{fastingUntil}}',
    fastingEnded: 'Jeûne de {{fastingHours}} h, terminé : {{fastingUntil}}',
    eatingUntil: '{{eatingHours}} h pour manger, fin : {{eatingUntil}}',
    eatingEnded: '{{eatingHours}} h pour manger, terminées : {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}} h avant la combustion des graisses',
    yourBodySwitchesToFatBurning: 'Votre corps commence à brûler les graisses',
    fatBurningHours: '~{{hours}} h de combustion des graisses',
    enjoyYourMealsAndStart: 'Savourez vos repas et commencez le jeûne quand vous voulez',
    startFastWhenYouReady: 'Commencez le jeûne quand vous voulez',
    nowEat: '🍎 À table !',
    nowFast: '🔥 Jeûnez !',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Activez les notifications</bold> pour atteindre vos objectifs de jeûne',
    fastingPlans: 'Programmes de jeûne',
    modals: {
      intro: {
        title: 'Le soir est le meilleur moment pour commencer à jeûner',
        gotIt: 'Compris',
        description:
          'Sautez un repas principal et laissez la nuit faire l’essentiel. Vous dormirez pendant la plus longue partie de votre jeûne.',
      },
      fastingStartTime: {
        title: 'Le jeûne commence à la fin de votre dernier repas',
        todayAt: 'Aujourd’hui à {{at}}',
        anotherTime: 'Une autre heure',
      },
      lastEating: {
        title: 'Quand avez-vous mangé pour la dernière fois ?',
        description: 'Ce sera l’heure de début de votre prochain jeûne',
      },
      fastingEnd: {
        title: 'Quand votre jeûne s’est-il terminé ?',
        description: 'Ce sera l’heure de début de votre période de repas',
        recordFast: 'Enregistrer le jeûne',
      },
      fastingLessGoal: {
        description:
          'Vous n’avez pas encore atteint votre objectif. Voulez-vous vraiment terminer votre jeûne ?',
      },
      fastingLess9: {
        description:
          'Si l’intervalle entre deux repas est inférieur à 9 heures, il ne compte pas comme un jeûne et n’apparaîtra pas dans votre historique.',
        cancelThisFast: 'Annuler ce jeûne',
      },
      longFasting: {
        title: 'Jeûne très long',
        description:
          'Avez-vous vraiment jeûné pendant les {{hours}} dernières heures ? Un jeûne aussi long demande un suivi médical.',
        yes: 'Oui',
      },
    },
    endThisFast: 'Terminer ce jeûne ?',
    continueFast: 'Continuer le jeûne',
    changeEndTime: 'Modifier l’heure de fin',
    totalFastingTime: 'Durée totale du jeûne',
    hrsMin: '<mono>{{hrs}}</mono> h  <mono>{{min}}</mono> min',
    fatBurnDuration: '🔥 ~{{hours}}<mono>{{minutes}}</mono>\u00a0min de combustion des graisses',
    hrs: '<mono>{{hours}}</mono>\u00a0h\u00a0\u00a0',
    goalNotReached: 'Vous n’avez pas atteint votre objectif de jeûne intermittent',
    great: 'Super !',
    alert: {
      title: 'Voulez-vous vraiment enregistrer un repas ?',
      description: 'Vous êtes en pleine période de jeûne intermittent',
    },
    notifications: {
      fasting: {
        completeTitle: 'La période de jeûne est terminée 💯',
        completeDescription: 'Vous pouvez de nouveau manger',
      },
      eating: {
        completeTitle: 'C’est l’heure du jeûne 🔥',
        completeDescription: 'Commencez à jeûner pour obtenir les résultats souhaités',
      },
    },
    onboarding: {
      title: 'Jeûne intermittent',
      pages: {
        about: {
          title: 'Jeûner, c’est choisir quand manger, pas quoi manger',
          include: 'Inclut',
          sleepTime: 'le sommeil',
          fastingPeriod: 'Période de jeûne',
          avoidConsuming: 'Évitez les calories',
          eatingPeriod: 'Période de repas',
          enjoyMeals: 'Savourez vos repas',
          supportedBy: 'Soutenu par <bold>16\u202f473</bold> experts',
          description:
            'Le jeûne intermittent est une façon de s’alimenter qui alterne périodes de jeûne et périodes de repas',
          weOffer: 'Tout ce que vous trouverez ici s’appuie sur la science et s’adapte à vous',
        },
        stages: {
          title: 'Les étapes du jeûne',
          description: 'Pendant le jeûne, le corps passe par plusieurs étapes',
          '11ofFasting': '11 à 12 h de jeûne',
          transition: 'Passage en mode jeûne',
          '12ofFasting': 'Dès 12 h de jeûne',
          deepFasting: 'Jeûne profond et cétose',
          whenTheBody:
            'Une fois épuisé le glucose de votre dernier repas, votre corps puise dans ses réserves de graisse',
          theBodyEnters:
            'Votre corps commence peu à peu à transformer les graisses en corps cétoniques et à s’en servir comme énergie. La cétose complète demande souvent plus d’une journée.',
          rememberThat:
            'Chez vous, ces phases peuvent commencer plus tôt ou plus tard. Ne jeûnez pas avant 18 ans, pendant la grossesse ou l’allaitement, ni après un trouble du comportement alimentaire ; si vous avez du diabète ou prenez des médicaments, demandez d’abord à votre médecin.',
        },
        plans: {
          title: 'Choisissez votre programme de jeûne',
          descriptionTwo: 'Votre jeûne, vos règles. Choisissez ce qui vous convient le mieux',
          recommended: 'Recommandé',
          sixteenEight:
            'Le programme de jeûne le plus populaire et le plus équilibré. 16 heures de jeûne, 8 heures pour manger. Un rythme facile pour se mettre au jeûne sans stress',
          fourteenTen: 'Débutez en douceur avec 14 heures de jeûne et 10 heures pour manger',
          twentyFour: '20 heures de jeûne. 1 à 2 repas par jour sur une période de 4 heures',
          twentyTwoTwo: '22 heures de jeûne. Un repas par jour sur une période de 2 heures',
        },
        schedule: {
          title: 'Vos horaires de jeûne',
          fasting: 'Jeûne',
          eating: 'Repas',
          eatingWindowStart: 'Début de la période de repas',
          mostOften:
            'La plupart des gens sautent le petit-déjeuner ou le dîner, ou ne mangent qu’une ou deux fois par jour, selon le programme. Pour savoir quel repas sauter, commencez par choisir l’heure du premier.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Débutez en douceur avec 14 heures de jeûne et 10 heures pour manger',
    },
    sixteenEight: {
      description: 'Notre programme le plus populaire ! 16 heures de jeûne, 8 heures pour manger',
    },
    twentyFour: {
      description: '20 heures de jeûne. 1 à 2 repas par jour sur une période de 4 heures',
    },
    twentyTwoTwo: {
      description: '22 heures de jeûne. Un repas par jour sur une période de 2 heures',
    },
    sixOne: {
      description: 'Un jour de jeûne par semaine. Pas plus de 500 calories ce jour-là',
    },
    fiveTwo: {
      description:
        'Deux jours de jeûne par semaine. Deux jours de pause entre les jeûnes. N’oubliez pas de boire de l’eau',
    },
  },
};
