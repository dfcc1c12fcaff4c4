export const fastingTexts = {
  fasting: {
    title: 'Fasten',
    plan: 'Plan {{value}}',
    yourFasts: 'Ihre Fastenzeiten',
    hereWillBeYourFastingHistory: 'Hier erscheint Ihr Fastenverlauf',
    startFast: 'Fasten starten',
    endFast: 'Fasten beenden',
    youFastEndsIn: 'Ihr Fasten endet in',
    extraFastingTime: 'Zusätzliche Fastenzeit',
    youFastedFor: 'Bisher gefastet',
    untilNextFasting: 'Bis zum nächsten Fasten',
    sinceLastFasting: 'Seit dem letzten Fasten',
    timeToFast: 'Zeit zum Fasten',
    fastingUntil: '{{fastingHours}} Std. Fasten, bis {{fastingUntil}}',
    fastingEnded: '{{fastingHours}} Std. Fasten, Ende: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}} Std. Essen, bis {{eatingUntil}}',
    eatingEnded: '{{eatingHours}} Std. Essen, Ende: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning:
      'Noch ca. {{hours}} Std., bis Ihr Körper auf Fettverbrennung umschaltet',
    yourBodySwitchesToFatBurning: 'Ihr Körper schaltet auf Fettverbrennung um',
    fatBurningHours: 'Davon ca. {{hours}} Std. Fettverbrennung',
    enjoyYourMealsAndStart:
      'Genießen Sie Ihre Mahlzeiten und starten Sie das Fasten, wenn Sie so weit sind',
    startFastWhenYouReady: 'Starten Sie das Fasten, wenn Sie so weit sind',
    nowEat: '🍎 Essen!',
    nowFast: '🔥 Fasten!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Benachrichtigungen einschalten</bold> und Fastenziele erreichen',
    fastingPlans: 'Fastenpläne',
    modals: {
      intro: {
        title: 'Der Abend ist die beste Zeit, um mit dem Fasten zu beginnen',
        gotIt: 'Verstanden',
        description:
          'Lassen Sie eine Hauptmahlzeit aus – das meiste erledigt die Nacht. Den längsten Teil des Fastens verschlafen Sie einfach.',
      },
      fastingStartTime: {
        title: 'Das Fasten beginnt nach Ihrer letzten Mahlzeit',
        todayAt: 'Heute um {{at}} Uhr',
        anotherTime: 'Andere Zeit',
      },
      lastEating: {
        title: 'Wann haben Sie zuletzt gegessen?',
        description: 'Ab dann zählt Ihre Fastenzeit',
      },
      fastingEnd: {
        title: 'Wann endete Ihr Fasten?',
        description: 'Ab dann läuft Ihr Essensfenster',
        recordFast: 'Fasten eintragen',
      },
      fastingLessGoal: {
        description:
          'Sie haben Ihr Ziel noch nicht erreicht. Möchten Sie das Fasten wirklich beenden?',
      },
      fastingLess9: {
        description:
          'Liegen weniger als 9 Stunden zwischen zwei Mahlzeiten, gilt das nicht als Fasten und erscheint nicht in Ihrem Verlauf.',
        cancelThisFast: 'Fasten abbrechen',
      },
      longFasting: {
        title: 'Sehr lange Fastenzeit',
        description:
          'Haben Sie wirklich die letzten {{hours}} Stunden gefastet? So langes Fasten gehört unter ärztliche Aufsicht.',
        yes: 'Ja',
      },
    },
    endThisFast: 'Fasten beenden?',
    continueFast: 'Weiter fasten',
    changeEndTime: 'Endzeit ändern',
    totalFastingTime: 'Fastenzeit gesamt',
    hrsMin: '<mono>{{hrs}}</mono> Std.  <mono>{{min}}</mono> Min.',
    fatBurnDuration:
      'Die letzten ca. {{hours}}<mono>{{minutes}}</mono>\u00a0Min.: 🔥 Fettverbrennung',
    hrs: '<mono>{{hours}}</mono>\u00a0Std.\u00a0\u00a0',
    goalNotReached: 'Sie haben Ihr Fastenziel noch nicht erreicht',
    great: 'Großartig!',
    alert: {
      title: 'Trotz Fasten etwas eintragen?',
      description: 'Ihr Fastenfenster läuft gerade noch',
    },
    notifications: {
      fasting: {
        completeTitle: 'Die Fastenzeit ist vorbei💯',
        completeDescription: 'Jetzt dürfen Sie wieder essen',
      },
      eating: {
        completeTitle: 'Zeit zum Fasten🔥',
        completeDescription: 'Starten Sie das Fasten und kommen Sie Ihrem Ziel näher',
      },
    },
    onboarding: {
      title: 'Intermittierendes Fasten',
      pages: {
        about: {
          title: 'Beim Fasten zählt, wann Sie essen – nicht was',
          include: 'Inklusive',
          sleepTime: 'Schlafzeit',
          fastingPeriod: 'Fastenzeit',
          avoidConsuming: 'Keine Kalorien aufnehmen',
          eatingPeriod: 'Essenszeit',
          enjoyMeals: 'Mahlzeiten genießen',
          supportedBy: 'Unterstützt von <bold>16.473</bold> Fachleuten',
          description:
            'Intermittierendes Fasten ist ein fester Rhythmus, in dem sich Zeiten des Fastens und des Essens abwechseln',
          weOffer: 'Alles hier ist wissenschaftlich fundiert und auf Sie abgestimmt',
        },
        stages: {
          title: 'Phasen der Fastenzeit',
          description: 'Beim Fasten durchläuft der Körper mehrere Phasen',
          '11ofFasting': '11–12 Std. Fasten',
          transition: 'Übergang in den Fastenmodus',
          '12ofFasting': 'Ab 12 Std. Fasten',
          deepFasting: 'Tiefes Fasten & Ketose',
          whenTheBody:
            'Ist der Zucker aus Ihrer letzten Mahlzeit verbraucht, greift der Körper auf seine Fettreserven zurück',
          theBodyEnters:
            'Ihr Körper beginnt langsam, Fett in Ketonkörper umzuwandeln und daraus Energie zu gewinnen. Bis zur vollen Ketose dauert es oft länger als einen Tag.',
          rememberThat:
            'Bei Ihnen können diese Phasen früher oder später beginnen. Fasten Sie nicht unter 18 Jahren, in der Schwangerschaft, in der Stillzeit oder nach einer Essstörung. Bei Diabetes oder wenn Sie Medikamente nehmen, fragen Sie zuerst Ihren Arzt.',
        },
        plans: {
          title: 'Wählen Sie Ihren Fastenplan',
          descriptionTwo: 'Ihr Fasten, Ihre Regeln. Wählen Sie, was am besten zu Ihnen passt',
          recommended: 'Empfohlen',
          sixteenEight:
            'Der beliebteste und ausgewogenste Fastenplan. 16 Stunden fasten, 8 Stunden essen. Ein einfacher Rhythmus, mit dem Sie entspannt ins Fasten finden',
          fourteenTen: 'Der sanfte Einstieg: 14 Stunden fasten, 10 Stunden essen',
          twentyFour: '20 Stunden fasten. 1–2 Mahlzeiten am Tag innerhalb von 4 Stunden',
          twentyTwoTwo: '22 Stunden fasten. Eine Mahlzeit am Tag innerhalb von 2 Stunden',
        },
        schedule: {
          title: 'Ihr Fastenzeitplan',
          fasting: 'Fasten',
          eating: 'Essen',
          eatingWindowStart: 'Essensfenster beginnt',
          mostOften:
            'Die meisten lassen das Frühstück oder das Abendessen aus oder essen je nach Plan nur ein- oder zweimal am Tag. Wählen Sie, wann Sie zuerst essen – dann sehen Sie, welche Mahlzeit bei Ihnen ausfällt.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Der sanfte Einstieg: 14 Stunden fasten, 10 Stunden essen',
    },
    sixteenEight: {
      description: 'Unser beliebtester Plan! 16 Stunden fasten, 8 Stunden essen',
    },
    twentyFour: {
      description: '20 Stunden fasten. 1–2 Mahlzeiten am Tag innerhalb von 4 Stunden',
    },
    twentyTwoTwo: {
      description: '22 Stunden fasten. Eine Mahlzeit am Tag innerhalb von 2 Stunden',
    },
    sixOne: {
      description: 'Ein Fastentag pro Woche. Höchstens 500 Kalorien an einem Fastentag',
    },
    fiveTwo: {
      description:
        'Zwei Fastentage pro Woche, dazwischen zwei Tage Pause. Denken Sie ans Wassertrinken',
    },
  },
};
