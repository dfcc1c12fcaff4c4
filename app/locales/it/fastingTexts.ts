export const fastingTexts = {
  fasting: {
    title: 'Digiuno',
    plan: 'Piano {{value}}',
    yourFasts: 'I tuoi digiuni',
    hereWillBeYourFastingHistory: 'Qui vedrai la cronologia dei tuoi digiuni',
    startFast: 'Inizia il digiuno',
    endFast: 'Termina il digiuno',
    youFastEndsIn: 'Il digiuno finisce tra',
    extraFastingTime: 'Digiuno extra',
    youFastedFor: 'Digiuni da',
    untilNextFasting: 'Al prossimo digiuno mancano',
    sinceLastFasting: 'Dall’ultimo digiuno',
    timeToFast: 'È ora di digiunare',
    fastingUntil: 'Digiuno di {{fastingHours}} h, fine: {{fastingUntil}}',
    fastingEnded: 'Digiuno di {{fastingHours}} h, finito: {{fastingUntil}}',
    eatingUntil: 'Pasti per {{eatingHours}} h, fine: {{eatingUntil}}',
    eatingEnded: 'Pasti per {{eatingHours}} h, finiti: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}} h prima che il corpo inizi a bruciare i grassi',
    yourBodySwitchesToFatBurning: 'Il tuo corpo inizia a bruciare i grassi',
    fatBurningHours: 'Bruci grassi da ~{{hours}} h',
    enjoyYourMealsAndStart: 'Goditi i pasti e inizia il digiuno quando vuoi',
    startFastWhenYouReady: 'Inizia il digiuno quando vuoi',
    nowEat: '🍎 Mangia!',
    nowFast: '🔥 Digiuna!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Attiva le notifiche</bold> per raggiungere i tuoi obiettivi di digiuno',
    fastingPlans: 'Piani di digiuno',
    modals: {
      intro: {
        title: 'La sera è il momento migliore per iniziare il digiuno',
        gotIt: 'Ho capito',
        description:
          'Salta un pasto principale e lascia che la notte faccia quasi tutto il lavoro. Passerai dormendo la parte più lunga del digiuno.',
      },
      fastingStartTime: {
        title: 'Il digiuno inizia alla fine dell’ultimo pasto',
        todayAt: 'Oggi alle {{at}}',
        anotherTime: 'Un altro orario',
      },
      lastEating: {
        title: 'Quando hai mangiato l’ultimo boccone?',
        description: 'Da qui partirà il tuo prossimo digiuno',
      },
      fastingEnd: {
        title: 'Quando è finito il tuo digiuno?',
        description: 'Da qui partirà la finestra dei pasti',
        recordFast: 'Registra il digiuno',
      },
      fastingLessGoal: {
        description:
          'Non hai ancora raggiunto il tuo obiettivo. Vuoi davvero terminare il digiuno?',
      },
      fastingLess9: {
        description:
          'Se tra un pasto e l’altro passano meno di 9 ore, non conta come digiuno e non comparirà nella cronologia.',
        cancelThisFast: 'Annulla questo digiuno',
      },
      longFasting: {
        title: 'Digiuno molto lungo',
        description:
          'Hai davvero digiunato nelle ultime {{hours}} ore? Un digiuno così lungo va seguito da un medico.',
        yes: 'Sì',
      },
    },
    endThisFast: 'Terminare il digiuno?',
    continueFast: 'Continua il digiuno',
    changeEndTime: 'Cambia l’ora di fine',
    totalFastingTime: 'Durata totale del digiuno',
    hrsMin: '<mono>{{hrs}}</mono> h  <mono>{{min}}</mono> min',
    fatBurnDuration: '🔥 Hai bruciato grassi per ~{{hours}}<mono>{{minutes}}</mono>\u00a0min',
    hrs: '<mono>{{hours}}</mono>\u00a0h\u00a0\u00a0',
    goalNotReached: 'Non hai raggiunto il tuo obiettivo di digiuno intermittente',
    great: 'Ottimo!',
    alert: {
      title: 'Vuoi davvero registrare un pasto?',
      description: 'In questo momento sei nella finestra di digiuno',
    },
    notifications: {
      fasting: {
        completeTitle: 'Il digiuno è finito💯',
        completeDescription: 'Accesso al cibo sbloccato',
      },
      eating: {
        completeTitle: 'È ora di digiunare🔥',
        completeDescription: 'Inizia il digiuno per ottenere i risultati che desideri',
      },
    },
    onboarding: {
      title: 'Digiuno intermittente',
      pages: {
        about: {
          title: 'Nel digiuno conta quando mangi, non che cosa mangi',
          include: 'Compreso',
          sleepTime: 'il sonno',
          fastingPeriod: 'Periodo di digiuno',
          avoidConsuming: 'Evita le calorie',
          eatingPeriod: 'Periodo dei pasti',
          enjoyMeals: 'Goditi i pasti',
          supportedBy: 'Sostenuto da <bold>16.473</bold> esperti',
          description:
            'Il digiuno intermittente è uno schema alimentare che alterna periodi di digiuno e periodi in cui si mangia',
          weOffer: 'Quello che trovi qui si basa sulla scienza ed è adattato a te',
        },
        stages: {
          title: 'Le fasi del digiuno',
          description: 'Durante il digiuno il corpo attraversa diverse fasi',
          '11ofFasting': '11–12 h di digiuno',
          transition: 'Passaggio al digiuno',
          '12ofFasting': 'Oltre 12 h di digiuno',
          deepFasting: 'Digiuno profondo e chetosi',
          whenTheBody:
            'Quando ha consumato il glucosio dell’ultimo pasto, il corpo passa alle riserve di grasso',
          theBodyEnters:
            'Poco a poco il corpo inizia a trasformare il grasso in corpi chetonici e a usarli come energia. Per la chetosi completa serve spesso più di un giorno.',
          rememberThat:
            'Per te queste fasi possono iniziare prima o dopo. Non digiunare se hai meno di 18 anni, in gravidanza, durante l’allattamento o dopo un disturbo alimentare; se hai il diabete o prendi farmaci, chiedi prima al tuo medico.',
        },
        plans: {
          title: 'Scegli il tuo piano di digiuno',
          descriptionTwo: 'Il tuo digiuno, le tue regole. Scegli quello che fa per te',
          recommended: 'Consigliato',
          sixteenEight:
            'Il piano più amato ed equilibrato. 16 ore di digiuno, 8 ore per mangiare. Un ritmo facile per iniziare senza stress',
          fourteenTen: 'Un inizio facile: 14 ore di digiuno e pasti in una finestra di 10 ore',
          twentyFour: '20 ore di digiuno. 1-2 pasti al giorno in una finestra di 4 ore',
          twentyTwoTwo: '22 ore di digiuno. Un pasto al giorno in una finestra di 2 ore',
        },
        schedule: {
          title: 'I tuoi orari di digiuno',
          fasting: 'Digiuno',
          eating: 'Pasti',
          eatingWindowStart: 'Inizio della finestra dei pasti',
          mostOften:
            'Quasi tutti saltano la colazione o la cena, oppure mangiano solo una o due volte al giorno, a seconda del piano. Per capire quale pasto saltare, scegli prima l’ora del primo.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Un inizio facile: 14 ore di digiuno e pasti in una finestra di 10 ore',
    },
    sixteenEight: {
      description: 'Il nostro piano più amato! 16 ore di digiuno, 8 ore per mangiare',
    },
    twentyFour: {
      description: '20 ore di digiuno. 1-2 pasti al giorno in una finestra di 4 ore',
    },
    twentyTwoTwo: {
      description: '22 ore di digiuno. Un pasto al giorno in una finestra di 2 ore',
    },
    sixOne: {
      description: 'Un giorno di digiuno a settimana. Non più di 500 calorie nel giorno di digiuno',
    },
    fiveTwo: {
      description:
        'Due giorni di digiuno a settimana, con due giorni di pausa tra l’uno e l’altro. Non dimenticare di bere acqua',
    },
  },
};
