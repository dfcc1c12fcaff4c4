export const fastingTexts = {
  fasting: {
    title: 'Faste',
    plan: 'Plan {{value}}',
    yourFasts: 'Dine faster',
    hereWillBeYourFastingHistory: 'Her kommer fastehistorikken din',
    startFast: 'Start faste',
    endFast: 'Avslutt faste',
    youFastEndsIn: 'Fasten slutter om',
    extraFastingTime: 'Ekstra fastetid',
    youFastedFor: 'Du har fastet i',
    untilNextFasting: 'Til neste faste',
    sinceLastFasting: 'Siden forrige faste',
    timeToFast: 'På tide å faste',
    fastingUntil: '{{fastingHours}} t faste, til {{fastingUntil}}',
    fastingEnded: '{{fastingHours}} t faste, avsluttet {{fastingUntil}}',
    eatingUntil: '{{eatingHours}} t spisevindu, til {{eatingUntil}}',
    eatingEnded: '{{eatingHours}} t spisevindu, avsluttet {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}} t til kroppen går over til fettforbrenning',
    yourBodySwitchesToFatBurning: 'Kroppen går over til fettforbrenning',
    fatBurningHours: '~{{hours}} t er fettforbrenning',
    enjoyYourMealsAndStart: 'Nyt måltidene og start fasten når du er klar',
    startFastWhenYouReady: 'Start fasten når du er klar',
    nowEat: '🍎 Spis!',
    nowFast: '🔥 Faste!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Slå på varsler</bold> for å nå fastemålene dine',
    fastingPlans: 'Fasteplaner',
    modals: {
      intro: {
        title: 'Det er best å begynne fasten om kvelden',
        gotIt: 'Skjønner',
        description:
          'Hopp over ett hovedmåltid og la natten gjøre det meste av jobben. Du kan sove deg gjennom den lengste delen av fasten.',
      },
      fastingStartTime: {
        title: 'Fasten begynner når du er ferdig med siste måltid',
        todayAt: 'I dag kl. {{at}}',
        anotherTime: 'Et annet tidspunkt',
      },
      lastEating: {
        title: 'Når tok du den siste biten?',
        description: 'Den neste fasten regnes fra dette tidspunktet',
      },
      fastingEnd: {
        title: 'Når var fasten over?',
        description: 'Spisevinduet regnes fra dette tidspunktet',
        recordFast: 'Loggfør faste',
      },
      fastingLessGoal: {
        description: 'Du har ikke nådd målet ennå. Er du sikker på at du vil avslutte fasten?',
      },
      fastingLess9: {
        description:
          'Når det går mindre enn 9 timer mellom måltidene, regnes det ikke som faste og vises ikke i historikken.',
        cancelThisFast: 'Slett denne fasten',
      },
      longFasting: {
        title: 'Svært lang fasteperiode',
        description:
          'Har du virkelig fastet de siste {{hours}} timene? En så lang faste krever at en lege følger deg opp.',
        yes: 'Ja',
      },
    },
    endThisFast: 'Avslutte denne fasten?',
    continueFast: 'Fortsett fasten',
    changeEndTime: 'Endre sluttidspunkt',
    totalFastingTime: 'Total fastetid',
    hrsMin: '<mono>{{hrs}}</mono> t  <mono>{{min}}</mono> min',
    fatBurnDuration: 'Siste ~{{hours}}<mono>{{minutes}}</mono>\u00a0min: 🔥 fettforbrenning',
    hrs: '<mono>{{hours}}</mono>\u00a0t\u00a0\u00a0',
    goalNotReached: 'Du nådde ikke fastemålet ditt',
    great: 'Flott!',
    alert: {
      title: 'Er du sikker på at du vil loggføre mat?',
      description: 'Du er midt i fasteperioden din',
    },
    notifications: {
      fasting: {
        completeTitle: 'Fasteperioden er over💯',
        completeDescription: 'Spisevinduet er åpent',
      },
      eating: {
        completeTitle: 'På tide å faste🔥',
        completeDescription: 'Start fasten og kom nærmere målet ditt',
      },
    },
    onboarding: {
      title: 'Periodisk faste',
      pages: {
        about: {
          title: 'Faste handler om når du spiser, ikke hva du spiser',
          include: 'Inkludert',
          sleepTime: 'søvn',
          fastingPeriod: 'Fasteperiode',
          avoidConsuming: 'Unngå kalorier',
          eatingPeriod: 'Spiseperiode',
          enjoyMeals: 'Nyt måltidene',
          supportedBy: 'Støttet av <bold>16\u00a0473</bold> eksperter',
          description:
            'Periodisk faste er en fast spiserytme der du veksler mellom å faste og å spise',
          weOffer: 'Det du finner her, bygger på vitenskap og er tilpasset deg',
        },
        stages: {
          title: 'Fasene i fasteperioden',
          description: 'Når du faster, går kroppen gjennom flere faser',
          '11ofFasting': '11–12 t faste',
          transition: 'Overgang til fastemodus',
          '12ofFasting': '12+ t faste',
          deepFasting: 'Dyp faste og ketose',
          whenTheBody:
            'Når kroppen har brukt opp glukosen fra det siste måltidet, tar den av fettlagrene',
          theBodyEnters:
            'Kroppen begynner langsomt å gjøre fett om til ketonlegemer og bruke dem som energi. Det tar ofte mer enn et døgn å nå full ketose.',
          rememberThat:
            'Hos deg kan fasene begynne tidligere eller senere. Ikke fast hvis du er under 18 år, er gravid, ammer eller har hatt en spiseforstyrrelse. Har du diabetes eller bruker medisiner, så spør legen din først.',
        },
        plans: {
          title: 'Velg fasteplan',
          descriptionTwo: 'Din faste, dine regler. Velg det som passer deg best',
          recommended: 'Anbefalt',
          sixteenEight:
            'Den mest populære og balanserte fasteplanen. 16 timer faste, 8 timer spising. En enkel rytme som gir deg en rolig start',
          fourteenTen: 'En myk start med 14 timer faste og et 10-timers spisevindu',
          twentyFour: '20 timer faste. 1–2 måltider om dagen innenfor et 4-timers vindu',
          twentyTwoTwo: '22 timer faste. Ett måltid om dagen i et 2-timers spisevindu',
        },
        schedule: {
          title: 'Fasteplanen din',
          fasting: 'Faste',
          eating: 'Spising',
          eatingWindowStart: 'Start på spisevindu',
          mostOften:
            'De fleste hopper over frokost eller middag, eller spiser bare én eller to ganger om dagen, alt etter planen. Velg når du spiser det første måltidet, så ser du hvilket måltid du kan hoppe over.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'En myk start med 14 timer faste og et 10-timers spisevindu',
    },
    sixteenEight: {
      description: 'Den mest populære planen vår! 16 timer faste, 8 timer spising',
    },
    twentyFour: {
      description: '20 timer faste. 1–2 måltider om dagen innenfor et 4-timers vindu',
    },
    twentyTwoTwo: {
      description: '22 timer faste. Ett måltid om dagen i et 2-timers spisevindu',
    },
    sixOne: {
      description: 'Én fastedag i uken. Maks 500 kalorier på fastedagen',
    },
    fiveTwo: {
      description: 'To fastedager i uken. To dagers pause mellom fastene. Husk å drikke vann',
    },
  },
};
