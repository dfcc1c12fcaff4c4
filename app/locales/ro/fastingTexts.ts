export const fastingTexts = {
  fasting: {
    title: 'Post',
    plan: 'Plan {{value}}',
    yourFasts: 'Posturile tale',
    hereWillBeYourFastingHistory: 'Aici va apărea istoricul posturilor tale',
    startFast: 'Începe postul',
    endFast: 'Încheie postul',
    youFastEndsIn: 'Postul se încheie în',
    extraFastingTime: 'Timp de post în plus',
    youFastedFor: 'Postești de',
    untilNextFasting: 'Până la următorul post',
    sinceLastFasting: 'De la ultimul post',
    timeToFast: 'E timpul să postești',
    fastingUntil: 'Post de {{fastingHours}} h, până la {{fastingUntil}}',
    fastingEnded: 'Post de {{fastingHours}} h, încheiat: {{fastingUntil}}',
    eatingUntil: 'Mese timp de {{eatingHours}} h, până la {{eatingUntil}}',
    eatingEnded: 'Mese timp de {{eatingHours}} h, încheiate: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning:
      '~{{hours}} h până când corpul tău trece la arderea grăsimilor',
    yourBodySwitchesToFatBurning: 'Corpul tău trece la arderea grăsimilor',
    fatBurningHours: '~{{hours}} h de ardere a grăsimilor',
    enjoyYourMealsAndStart: 'Savurează mesele și începe postul când vrei',
    startFastWhenYouReady: 'Începe postul când vrei',
    nowEat: '🍎 La masă!',
    nowFast: '🔥 Post!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Activează notificările</bold> ca să-ți atingi obiectivele de post',
    fastingPlans: 'Planuri de post',
    modals: {
      intro: {
        title: 'Seara e cel mai bun moment să începi postul',
        gotIt: 'Am înțeles',
        description:
          'Sari peste o masă principală și lasă noaptea să facă mare parte din treabă. Vei dormi în cea mai lungă parte a postului.',
      },
      fastingStartTime: {
        title: 'Postul începe la sfârșitul ultimei mese',
        todayAt: 'Azi la {{at}}',
        anotherTime: 'Altă oră',
      },
      lastEating: {
        title: 'Când ai mâncat ultima dată?',
        description: 'De atunci va începe postul',
      },
      fastingEnd: {
        title: 'Când s-a încheiat postul?',
        description: 'De atunci începe intervalul de masă',
        recordFast: 'Înregistrează postul',
      },
      fastingLessGoal: {
        description: 'Încă nu ți-ai atins obiectivul. Sigur vrei să închei postul?',
      },
      fastingLess9: {
        description:
          'Dacă între mese trec mai puțin de 9 ore, nu se consideră post și nu va apărea în istoric.',
        cancelThisFast: 'Anulează postul',
      },
      longFasting: {
        title: 'Post foarte lung',
        description:
          'Chiar postești de {{hours}} h? Un post atât de lung cere supraveghere medicală.',
        yes: 'Da',
      },
    },
    endThisFast: 'Închei postul?',
    continueFast: 'Continuă postul',
    changeEndTime: 'Schimbă ora de sfârșit',
    totalFastingTime: 'Durata totală a postului',
    hrsMin: '<mono>{{hrs}}</mono> h  <mono>{{min}}</mono> min',
    fatBurnDuration: '🔥 Ai ars grăsimi timp de ~{{hours}}<mono>{{minutes}}</mono>\u00a0min',
    hrs: '<mono>{{hours}}</mono>\u00a0h\u00a0\u00a0',
    goalNotReached: 'Nu ți-ai atins obiectivul de post intermitent',
    great: 'Excelent!',
    alert: {
      title: 'Sigur vrei să înregistrezi o masă?',
      description: 'Acum ești în perioada de post intermitent',
    },
    notifications: {
      fasting: {
        completeTitle: 'Postul s-a încheiat💯',
        completeDescription: 'Accesul la mâncare e deblocat',
      },
      eating: {
        completeTitle: 'E timpul pentru post🔥',
        completeDescription: 'Începe postul ca să ajungi la rezultatele dorite',
      },
    },
    onboarding: {
      title: 'Post intermitent',
      pages: {
        about: {
          title: 'La post contează când mănânci, nu ce mănânci',
          include: 'Include',
          sleepTime: 'Somnul',
          fastingPeriod: 'Perioada de post',
          avoidConsuming: 'Evită caloriile',
          eatingPeriod: 'Perioada de masă',
          enjoyMeals: 'Savurează mesele',
          supportedBy: 'Susținut de <bold>16.473</bold> de experți',
          description:
            'Postul intermitent este un mod structurat de a mânca, în care perioadele de post alternează cu cele de masă',
          weOffer: 'Ce găsești aici se bazează pe știință și se potrivește cu tine',
        },
        stages: {
          title: 'Etapele postului',
          description: 'În timpul postului, corpul trece prin mai multe etape',
          '11ofFasting': '11–12 h de post',
          transition: 'Trecerea la modul de post',
          '12ofFasting': '12+ h de post',
          deepFasting: 'Post profund și cetoză',
          whenTheBody:
            'După ce corpul tău a consumat glucoza de la ultima masă, apelează la rezervele de grăsime',
          theBodyEnters:
            'Corpul tău începe treptat să transforme grăsimea în corpi cetonici și să-i folosească drept energie. Cetoza completă durează adesea mai mult de o zi.',
          rememberThat:
            'La tine, aceste etape pot începe mai devreme sau mai târziu. Nu posti dacă ai sub 18 ani, în sarcină, cât alăptezi sau după o tulburare de alimentație; dacă ai diabet sau iei medicamente, întreabă mai întâi medicul.',
        },
        plans: {
          title: 'Alege-ți planul de post',
          descriptionTwo: 'Postul tău, regulile tale. Alege ce ți se potrivește cel mai bine',
          recommended: 'Recomandat',
          sixteenEight:
            'Cel mai popular și mai echilibrat plan de post. 16 ore de post, 8 ore de masă. Un ritm ușor, care te ajută să te obișnuiești fără stres',
          fourteenTen: 'Un început ușor: 14 ore de post și mese într-un interval de 10 ore',
          twentyFour: '20 de ore de post. 1–2 mese pe zi, într-un interval de 4 ore',
          twentyTwoTwo: '22 de ore de post. O masă pe zi, într-un interval de 2 ore',
        },
        schedule: {
          title: 'Programul tău de post',
          fasting: 'Post',
          eating: 'Mese',
          eatingWindowStart: 'Începutul intervalului de masă',
          mostOften:
            'Cei mai mulți sar peste micul dejun sau peste cină, sau mănâncă doar o dată ori de două ori pe zi, în funcție de plan. Ca să afli peste ce masă să sari, alege mai întâi ora primei mese.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Un început ușor: 14 ore de post și mese într-un interval de 10 ore',
    },
    sixteenEight: {
      description: 'Cel mai popular plan al nostru! 16 ore de post, 8 ore de masă',
    },
    twentyFour: {
      description: '20 de ore de post. 1–2 mese pe zi, într-un interval de 4 ore',
    },
    twentyTwoTwo: {
      description: '22 de ore de post. O masă pe zi, într-un interval de 2 ore',
    },
    sixOne: {
      description: 'O zi de post pe săptămână. Cel mult 500 de calorii în ziua de post',
    },
    fiveTwo: {
      description: 'Două zile de post pe săptămână, cu o pauză de două zile. Bea apă',
    },
  },
};
