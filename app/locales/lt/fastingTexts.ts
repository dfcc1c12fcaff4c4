export const fastingTexts = {
  fasting: {
    title: 'Pasninkas',
    plan: 'Planas {{value}}',
    yourFasts: 'Jūsų pasninkai',
    hereWillBeYourFastingHistory: 'Čia matysite savo pasninkų istoriją',
    startFast: 'Pradėti pasninką',
    endFast: 'Baigti pasninką',
    youFastEndsIn: 'Pasninkas baigsis po',
    extraFastingTime: 'Papildomas pasninko laikas',
    youFastedFor: 'Pasninkaujate jau',
    untilNextFasting: 'Iki kito pasninko',
    sinceLastFasting: 'Nuo paskutinio pasninko',
    timeToFast: 'Metas pasninkui',
    fastingUntil: '{{fastingHours}} h pasninko, iki {{fastingUntil}}',
    fastingEnded: '{{fastingHours}} h pasninko, pabaiga: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}} h valgymo, iki {{eatingUntil}}',
    eatingEnded: '{{eatingHours}} h valgymo, pabaiga: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}} h, kol kūnas ims deginti riebalus',
    yourBodySwitchesToFatBurning: 'Jūsų kūnas pereina prie riebalų deginimo',
    fatBurningHours: 'Riebalai deginami jau ~{{hours}} h',
    enjoyYourMealsAndStart: 'Skaniai valgykite ir pradėkite pasninką, kai norėsite',
    startFastWhenYouReady: 'Pradėkite pasninką, kai norėsite',
    nowEat: '🍎 Valgyti!',
    nowFast: '🔥 Pradėti!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Įjunkite pranešimus</bold>, kad pasiektumėte pasninko tikslus',
    fastingPlans: 'Pasninko planai',
    modals: {
      intro: {
        title: 'Vakaras – geriausias metas pradėti pasninką',
        gotIt: 'Supratau',
        description:
          'Praleiskite vieną pagrindinį valgį, o didžiąją darbo dalį atliks naktis. Ilgiausią pasninko dalį pramiegosite.',
      },
      fastingStartTime: {
        title: 'Pasninkas prasideda baigus paskutinį valgį',
        todayAt: 'Šiandien {{at}}',
        anotherTime: 'Kitas laikas',
      },
      lastEating: {
        title: 'Kada valgėte paskutinį kartą?',
        description: 'Nuo šio laiko skaičiuosime jūsų pasninką',
      },
      fastingEnd: {
        title: 'Kada baigėsi jūsų pasninkas?',
        description: 'Nuo šio laiko prasidės valgymo langas',
        recordFast: 'Įrašyti pasninką',
      },
      fastingLessGoal: {
        description: 'Tikslo dar nepasiekėte. Ar tikrai norite baigti pasninką?',
      },
      fastingLess9: {
        description:
          'Trumpesnė nei 9 valandų pertrauka tarp valgių nelaikoma pasninku ir istorijoje nebus rodoma.',
        cancelThisFast: 'Ištrinti šį pasninką',
      },
      longFasting: {
        title: 'Labai ilgas pasninkas',
        description:
          'Ar tikrai pasninkaujate jau {{hours}} h? Tokiam ilgam pasninkui reikia gydytojo priežiūros.',
        yes: 'Taip',
      },
    },
    endThisFast: 'Baigti šį pasninką?',
    continueFast: 'Tęsti pasninką',
    changeEndTime: 'Keisti pabaigos laiką',
    totalFastingTime: 'Bendras pasninko laikas',
    hrsMin: '<mono>{{hrs}}</mono> h  <mono>{{min}}</mono> min',
    fatBurnDuration: 'Paskutines ~{{hours}}<mono>{{minutes}}</mono> min 🔥 deginote riebalus',
    hrs: '<mono>{{hours}}</mono> h  ',
    goalNotReached: 'Protarpinio badavimo tikslo nepasiekėte',
    great: 'Puiku!',
    alert: {
      title: 'Ar tikrai norite registruoti maistą?',
      description: 'Šiuo metu laikotės pasninko',
    },
    notifications: {
      fasting: {
        completeTitle: 'Pasninkas baigėsi💯',
        completeDescription: 'Prieiga prie maisto atrakinta',
      },
      eating: {
        completeTitle: 'Metas pasninkui🔥',
        completeDescription: 'Pradėkite pasninką, kad pasiektumėte norimų rezultatų',
      },
    },
    onboarding: {
      title: 'Protarpinis badavimas',
      pages: {
        about: {
          title: 'Pasninkaujant svarbu, kada valgote, o ne ką valgote',
          include: 'Įskaitant',
          sleepTime: 'miego laiką',
          fastingPeriod: 'Pasninko laikas',
          avoidConsuming: 'Venkite kalorijų',
          eatingPeriod: 'Valgymo laikas',
          enjoyMeals: 'Skaniai valgykite',
          supportedBy: 'Palaiko <bold>16 473</bold> ekspertai',
          description:
            'Protarpinis badavimas – tai mitybos tvarka, kai pasninko ir valgymo laikas keičia vienas kitą',
          weOffer: 'Viskas, ką čia rasite, pagrįsta mokslu ir pritaikyta jums',
        },
        stages: {
          title: 'Pasninko etapai',
          description: 'Pasninkaujant kūnas pereina kelis etapus',
          '11ofFasting': '11–12 h pasninko',
          transition: 'Perėjimas į pasninko režimą',
          '12ofFasting': '12+ h pasninko',
          deepFasting: 'Gilus pasninkas ir ketozė',
          whenTheBody: 'Sunaudojęs paskutinio valgio gliukozę, kūnas ima naudoti riebalų atsargas',
          theBodyEnters:
            'Kūnas pamažu ima riebalus versti ketoniniais kūnais ir naudoti juos energijai. Iki visiškos ketozės dažnai praeina daugiau nei para.',
          rememberThat:
            'Jums šie etapai gali prasidėti anksčiau arba vėliau. Nepasninkaukite, jei jums dar nėra 18 metų, nėštumo ir žindymo metu ar po valgymo sutrikimo; jei sergate diabetu ar vartojate vaistus, pirma pasitarkite su gydytoju.',
        },
        plans: {
          title: 'Pasirinkite pasninko planą',
          descriptionTwo: 'Jūsų pasninkas, jūsų taisyklės. Rinkitės, kas jums tinka labiausiai',
          recommended: 'Rekomenduojama',
          sixteenEight:
            'Populiariausias ir labiausiai subalansuotas planas. 16 valandų pasninko, 8 valandos valgymo. Lengvas ritmas, padedantis priprasti be streso',
          fourteenTen: 'Švelni pradžia: 14 valandų pasninko ir 10 valandų valgymo langas',
          twentyFour: '20 valandų pasninko. 1–2 valgiai per dieną per 4 valandų langą',
          twentyTwoTwo: '22 valandos pasninko. Vienas valgis per dieną per 2 valandų langą',
        },
        schedule: {
          title: 'Jūsų pasninko grafikas',
          fasting: 'Pasninkas',
          eating: 'Valgymas',
          eatingWindowStart: 'Valgymo lango pradžia',
          mostOften:
            'Dauguma žmonių praleidžia pusryčius arba vakarienę, o pagal kai kuriuos planus valgo tik 1–2 kartus per dieną. Kad sužinotumėte, kurį valgį praleisti, pasirinkite pirmojo laiką.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Švelni pradžia: 14 valandų pasninko ir 10 valandų valgymo langas',
    },
    sixteenEight: {
      description: 'Mūsų populiariausias planas! 16 valandų pasninko, 8 valandos valgymo',
    },
    twentyFour: {
      description: '20 valandų pasninko. 1–2 valgiai per dieną per 4 valandų langą',
    },
    twentyTwoTwo: {
      description: '22 valandos pasninko. Vienas valgis per dieną per 2 valandų langą',
    },
    sixOne: {
      description:
        'Viena pasninko diena per savaitę. Pasninko dieną – ne daugiau kaip 500 kalorijų',
    },
    fiveTwo: {
      description:
        'Dvi pasninko dienos per savaitę. Tarp jų – dviejų dienų pertrauka. Nepamirškite gerti vandens',
    },
  },
};
