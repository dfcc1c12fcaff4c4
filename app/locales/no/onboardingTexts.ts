export const onboardingTexts = {
  onboarding: {
    next: 'Neste',
    skip: 'Hopp over',
    pagesUpdated: {
      intro: {
        title: 'Dovu ernæringssporer',
        description: 'Ta bilde av måltidet, så er mat, kalorier og makroer loggført med en gang.',
        subDescription: 'Du slipper å skrive inn noe!',
        thatGood: 'Så bra!',
        alreadyHaveAccount: 'Har du allerede en konto?',
        signIn: 'Logg inn',
      },
      gender: {
        title: 'Velg kjønn',
        description: 'Det hjelper oss å beregne kaloribehovet ditt mer nøyaktig',
        male: 'Mann',
        female: 'Kvinne',
        preferNotToAnswer: 'Ønsker ikke å svare',
      },
      activityLevel: {
        title: 'Hvor aktiv er du på en vanlig dag?',
        description: 'Det hjelper oss å anslå hvor mange kalorier kroppen forbrenner om dagen',
        sedentary: {
          title: 'For det meste sittende',
          description: 'Skrivebordsarbeid, lite bevegelse',
        },
        lowActive: {
          title: 'Lett aktivitet',
          description: 'Litt gåing, ærender og husarbeid',
        },
        active: {
          title: 'Aktiv',
          description: 'På beina det meste av dagen',
        },
        veryActive: {
          title: 'Veldig aktiv',
          description: 'Fysisk arbeid eller hard trening hver dag',
        },
      },
      before: {
        title: 'Har du loggført kalorier før?',
        tried: 'Jeg har prøvd det før',
        never: 'Aldri',
        stillDoing: 'Jeg gjør det nå',
      },
      goal: {
        title: 'Hva er hovedmålet ditt?',
        loseWeight: 'Gå ned i vekt',
        maintainCurrentWeight: 'Holde vekten',
        gainWeight: 'Gå opp i vekt',
      },
      motivation: {
        title: 'Hva vil du forbedre?',
        lookBetter: 'Se bedre ut',
        feelMoreConfident: 'Få bedre selvtillit',
        improveOverallHealth: 'Få bedre helse',
        haveMoreEnergy: 'Få mer energi',
        reduceStress: 'Stresse mindre',
        supportMyImmuneHealth: 'Styrke immunforsvaret',
        improveFocusAndClarity: 'Få bedre fokus og klarhet',
        detoxAndReset: 'Detox og nullstilling',
        prepareForSpecialEvent: 'Bli klar til en spesiell anledning',
      },
      weAreHere: {
        title: 'Vi er her for deg!',
        soundsGreat: 'Høres bra ut',
        description:
          'Noen dager blir lette, andre ikke. Vi er med deg på alle sammen, helt frem til målet.',
      },
      longTerm: {
        title: 'Dovu gir varig effekt',
        subDescription: '80 % av Dovu-brukerne holder jevn fremgang selv etter seks måneder',
      },
      birthday: {
        title: 'Hvilket år er du født?',
        description: 'Med alderen din kan vi tilpasse fasteplanen til akkurat deg',
      },
      units: {
        title: 'Hvilke enheter bruker du?',
        description: 'Målesystemet du velger, brukes overalt i appen',
        metric: 'Metrisk (m, kg, ml)',
        imperial: 'Imperial (ft, lb, fl oz)',
      },
      height: {
        title: 'Hvor høy er du?',
        description: 'Et omtrentlig tall holder fint',
      },
      weight: {
        title: 'Hva veier du?',
        description: 'Et omtrentlig tall holder fint',
      },
      targetWeight: {
        title: 'Skriv inn målvekten din',
        description: 'Da blir det enklere å følge fremgangen din',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Å gå ned <highlight>{{value}}</highlight> er et realistisk mål – og enklere enn du tror',
          gainWeight:
            'Å gå opp <highlight>{{value}}</highlight> er et realistisk mål – og enklere enn du tror',
          maintainCurrentWeight: 'Å holde <highlight>{{value}}</highlight> er enklere enn du tror',
        },
        description:
          '92 % av brukerne sier at de merker fremgang med Dovu, og at resultatene varer',
        imReadyToStart: 'Jeg er klar til å starte',
      },
      workouts: {
        title: 'Hvor ofte trener du?',
        description: 'Det hjelper oss å beregne det daglige kaloribehovet ditt mer nøyaktig',
        regularly: {
          title: 'Regelmessig',
          description: '3–5 ganger i uken eller mer',
        },
        sometimes: {
          title: 'Av og til',
          description: '1–2 ganger i uken',
        },
        rarelyOrNever: {
          title: 'Sjelden eller aldri',
          description: 'Mindre enn én gang i uken',
        },
      },
      speed: {
        titles: {
          default: 'Hvor raskt vil du nå målet ditt?',
          maintainCurrentWeight: 'Det er naturlig at vekten svinger',
        },
        sliderTitles: {
          loseWeight: 'Vekttap per uke',
          gainWeight: 'Vektøkning per uke',
        },
        slow: 'Sakte',
        recommended: 'Anbefalt',
        optimal: 'Optimalt',
        fast: 'Rask',
        dangerous: 'Farlig',
        notes: {
          loseWeight: 'Et vekttap på {{value}} per uke er et trygt og holdbart tempo for de fleste',
          gainWeight:
            'Rask vektøkning ({{value}}/uke) kan gi raskere resultater, men også mer kroppsfett',
          maintainCurrentWeight:
            'Den kan variere med {{value}} i løpet av uken. For friske mennesker er det normalt og betyr ikke at de får mer eller mindre kroppsfett',
        },
      },
      addCalories: {
        title: 'Skal vi justere kaloriene når du trener?',
        description: 'Da unngår du å spise for lite på aktive dager',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Med veiledning går man mer ned i vekt enn alene',
          gainWeight: 'Med veiledning går man mer opp i vekt enn alene',
          maintainCurrentWeight:
            'Med veiledning er det dobbelt så lett å holde vekten som på egen hånd',
        },
        description: 'Brukerne våre forteller at appen har hjulpet dem å nå et vekttap som varer.',
        note: 'Dovu hjelper deg å følge en plan og holde fast ved den',
        goingSoloDesc: 'På egen hånd',
        withDovuDesc: 'Med Dovu',
      },
      trackNutrition: {
        title: 'Hvor mange dager på rad vil du loggføre?',
        description: 'Selv korte rekker skaper sterke vaner',
        days50: {
          title: '50 dager på rad',
          description: 'Suverent',
        },
        days30: {
          title: '30 dager på rad',
          description: 'Utrolig',
        },
        days14: {
          title: '14 dager på rad',
          descriptionUpd: 'Flott',
        },
        days7: {
          title: '7 dager på rad',
          description: 'Bra',
        },
      },
      habit: {
        title: 'Jevnhet skaper vaner',
        description:
          'Velg et fast tidspunkt for å loggføre, og hold deg til det hver dag. Snart er det like naturlig som å pusse tennene.',
        gotIt: 'Skjønner!',
      },
      trackMeals: {
        title: 'Hvordan vil du loggføre måltidene dine?',
        everyMeal: {
          title: 'Hvert måltid',
          description: 'Også snacks og drikke',
        },
        onlyMainMeals: {
          title: 'Bare hovedmåltider',
          description: 'Frokost, lunsj og middag',
        },
        whenIRemember: {
          title: 'Når jeg husker det',
          description: 'En påminnelse eller to hjelper',
        },
        occasionally: {
          title: 'En gang iblant',
          description: 'Bare for å følge litt med',
        },
      },
      ultimateChoice: {
        title: 'Over <highlight>200 MILLIONER</highlight> matlogger driver Dovu AI',
        description: 'Loggene fra ekte brukere hjelper Dovu å anslå kalorier med 92 % nøyaktighet',
      },
      badEatingHabits: {
        title: 'Hvilke vaner vil du forbedre?',
        iLoveChocolateAndCandy: 'Jeg elsker sjokolade og godteri',
        sodaIsMyBestFriend: 'Brus er min beste venn',
        iConsumeALotOfSaltyFood: 'Jeg spiser mye salt mat',
        imAMidnightSnacker: 'Jeg småspiser om natten',
        junkFoodIsMyGuiltyPleasure: 'Junkfood er min guilty pleasure',
        iEatWheneverIFeelBad: 'Jeg spiser når jeg er lei meg',
        iTendToOvereat: 'Jeg spiser ofte for mye',
        iWantsSayNoToADrink: 'Jeg klarer ikke å si nei til en drink',
        noneOfTheAbove: 'Ingen av disse',
      },
      dietType: {
        title: 'Hvilken kostholdstype følger du?',
        description: 'Den brukes til å finjustere din personlige plan',
        balanced: {
          title: 'Balansert',
          description: 'Litt av alt',
        },
        lowCarb: {
          title: 'Lavkarbo',
          description: 'Mindre brød, pasta og sukker',
        },
        keto: {
          title: 'Keto',
          description: 'Nesten ingen karbohydrater, masse fett',
        },
        highProtein: {
          title: 'Høyprotein',
          description: 'Mer kjøtt, fisk, egg og bønner',
        },
        lowFat: {
          title: 'Lavfett',
          description: 'Mager mat, lite olje og smør',
        },
        vegetarian: {
          title: 'Vegetarisk',
          description: 'Kjøtt- og fiskefritt',
        },
        balancedDescription: 'Lett å følge, både hjemme og ute',
        lowCarbDescription: 'Jevn energi med mindre sukker og stivelse',
        ketoDescription: 'En streng plan for deg som ikke savner brød',
        highProteinDescription: 'Metter lenger og støtter musklene',
        lowFatDescription: 'Lettere måltider og større porsjoner',
      },
      dietaryRestriction: {
        title: 'Har du noen matrestriksjoner vi bør vite om?',
        lactoseFree: 'Laktosefritt',
        sugarFree: 'Sukkerfritt',
        glutenFree: 'Glutenfritt',
        nutFree: 'Uten nøtter og peanøtter',
        none: 'Ingen',
      },
      clock: {
        title: 'Hvordan vi spiser, er like viktig som når vi spiser',
        description: 'Med faste måltider kommer du sulten til bords, men ikke skrubbsulten.',
        gotIt: 'Skjønner!',
      },
      countMeals: {
        title: 'Hvor mange måltider spiser du om dagen?',
      },
      fasting: {
        title: 'Har du prøvd periodisk faste?',
        yeahIMDoingItNow: 'Ja, jeg gjør det nå',
        yeahTriedItButNotAnymore: 'Ja, men ikke lenger',
        noButSoundsCool: 'Nei, men det høres spennende ut',
        nopeNoIdeaWhatThatIs: 'Nei, aner ikke hva det er',
        nopeAndIMNotInterested: 'Nei, og jeg er ikke interessert',
      },
      mealRouting: {
        title: 'Når spiser du vanligvis dagens første og siste måltid?',
        firstMeal: 'Første måltid',
        lastMeal: 'Siste måltid',
      },
      where: {
        title: 'Spiser du ute?',
        onlyAtHome: 'Bare hjemme',
        sometimes: 'Av og til',
        often: 'Ofte',
      },
      notification: {
        title: 'Nå målet raskere og enklere 🚀',
        allowNotifications: 'Tillat varsler',
        description:
          'Et lite dytt ved måltidene er alt som skal til for å holde det gående. Slå på påminnelser, så sender vi deg et.',
      },
      magic: {
        title: 'Skreddersyr programmet ditt',
        customizingHealthPlan: 'Tilpasser helseplanen',
        applyingBmrFormula: 'Bruker BMR-formel',
        estimatingYourMetabolicAge: 'Anslår metabolsk alder',
        finalizingResults: 'Gjør resultatet ferdig',
      },
      personalPlan: {
        title: 'Gratulerer!',
        description: 'Din personlige helseplan er klar!',
        youCanReach: 'Du kan nå',
        reachDate: '{{value}} innen {{date}}!',
        kcalDay: 'kcal / dag',
        carbsPercent: 'Karbohydrater ({{value}} %)',
        proteinPercent: 'Protein ({{value}} %)',
        fatPercent: 'Fett ({{value}} %)',
        youCanEditThisAnytime: 'Du kan endre dette når som helst',
        howToReachYourGoals: 'Slik når du målene dine',
        howToKeepYourWeight: 'Slik holder du vekten',
        youSeePositiveEffects: 'Snart merker du at det gjør deg godt',
        letsGetStarted: 'La oss komme i gang!',
        trackYourFood: 'Loggfør maten din – gjør det til en vane',
        followYourDailyCalorieRecommendation: 'Følg den daglige kalorianbefalingen',
        balanceYourCarbs: 'Hold balansen mellom karbohydrater, protein og fett',
        reducedRiskOfDiabetes: 'God mat og mer bevegelse kan gi lavere risiko for diabetes type 2',
      },
      cheatMeal: {
        title: 'Vil du spise litt mer i helgene?',
        description:
          'Noen ganger gjør et kosemåltid i helgen det lettere å holde fast ved målene. Det er bare en idé <bold>– din plan, dine regler!</bold>',
        saturdaysSundays: 'Ja, på lørdager og søndager',
        fridaysSaturdaysSundays: 'Ja, på fredager, lørdager og søndager',
        fridaysSaturdays: 'Ja, på fredager og lørdager',
        noIdRatherNot: 'Nei, helst ikke',
        notSureMaybe: 'Kanskje',
      },
      weekdays: {
        title: 'Ingen stress – vi hjelper deg å holde deg på sporet!',
        description:
          'I helgene er kalorimålet høyere hvis planen din tillater det, så nyt fridagene! Da tar det lengre tid å gå ned i vekt.',
        keepingDescription:
          'Hvis planen din tillater det, er kalorimålet høyere i helgene og litt lavere de andre dagene. Nyt fridagene!',
        gainingDescription: 'I helgene er kalorimålet høyere, så nyt fridagene!',
        cool: 'Kult',
        weekendCalorieGoals: 'Kalorimål i helgen',
      },
      review: {
        title: 'Gi oss litt kjærlighet',
        appRatingBadge: {
          title: 'Samlet vurdering i butikken',
          description: '100k+ appanmeldelser',
        },
        subtitle: 'Dovu er laget for folk som deg',
        description: 'Brukes av over 3\u00a0000\u00a0000 mennesker',
        textOne:
          'Før ga jeg alltid opp matdagboken etter tre dager. Nå tar jeg et bilde 📸, og så er lunsjen loggført! Ingen vekt, ingen søking. Jeg er hekta!',
        textTwo:
          'Dovu takler til og med lapskausen til bestemor! Jeg retter en ingrediens av og til, og det er alt. Nå bruker hele familien appen.',
        textThree:
          'Jeg tar bilde av tallerkenen før første bit – det er hele greia! Det tar noen sekunder. Endelig vet jeg hva jeg spiser.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Hvor ofte spiste du fiberrik mat forrige uke?',
        everyDay: 'Hver dag',
        aFewTimes: 'Noen ganger',
        rarely: 'Sjelden',
        hardToRemember: 'Vanskelig å huske',
      },
      energyDipsFrequency: {
        title: 'Går du ofte tom for energi?',
        daily: 'Hver dag',
        fewTimesWeek: 'Noen ganger i uken',
        rarely: 'Sjelden',
        notSure: 'Usikker',
      },
      wakeRested: {
        title: 'Våkner du uthvilt?',
        almostAlways: 'Nesten alltid',
        often: 'Ofte',
        sometimes: 'Av og til',
        rarely: 'Sjelden',
        never: 'Aldri',
      },
      dietAffectsSleep: {
        title: 'Påvirker kostholdet søvnen din?',
        yes: 'Ja',
        sometimes: 'Av og til',
        no: 'Nei',
        dontKnow: 'Vet ikke',
      },
      goalApproach: {
        title: 'Hvordan vil du nå målet ditt?',
        onMyOwn: 'På egen hånd',
        withPartner: 'Sammen med en partner',
        inGroup: 'I en gruppe',
        notSureYet: 'Usikker foreløpig',
      },
      healthData: {
        button: 'Slå på synkronisering',
        later: 'Senere',
        descriptionAndroid:
          'Koble til Health Connect, så loggføres aktivitet, skritt og forbrente kalorier automatisk – da får du nøyaktige data, bedre kontroll over kostholdet og når målene dine raskere',
      },
      healthConditions: {
        title: 'Gjelder noe av dette deg?',
        description: 'Vis i så fall planen til legen din før du begynner',
        depression: 'Depresjon / angst',
        highBloodPressure: 'Høyt blodtrykk',
        highCholesterol: 'Høyt kolesterol',
        heartDesease: 'Hjertesykdom',
        other: 'Annet',
        noneOfTheAbove: 'Ingen av disse',
      },
      diabetes: {
        title: 'Har du fått diagnosen diabetes?',
        type1: 'Type 1',
        type2: 'Type 2',
        preDiabetes: 'Prediabetes',
        no: 'Nei',
      },
      weightLossMedication: {
        title: 'Bruker du slankemedisin?',
        description: 'Som Ozempic, Wegovy eller lignende',
        yes: 'Ja',
        no: 'Nei',
        consideringIt: 'Jeg vurderer det',
      },
      eatingDisorder: {
        title: 'Har du nå en diagnostisert spiseforstyrrelse?',
        description: 'Som bulimi, anoreksi eller lignende',
        yes: 'Ja',
        no: 'Nei',
      },
      empathy: {
        title: 'Takk for at du deler',
        description:
          'Kroppen din og målet ditt former planen; la legen din se den også. Dovu hjelper deg å bygge sunnere vaner, ett måltid om gangen.',
      },
      camera: {
        note: 'Få hele tallerkenen med i rammen',
      },
      logFirstMeal: {
        title: 'Kom i gang med målet ditt!\n<green>Loggfør ditt første måltid!</green>',
        description: 'Ta bilde av det neste du spiser. Dovu teller for deg.',
        addFirstMeal: 'Legg til første måltid',
      },
      magicPhotoWaiting: {
        title: 'Et øyeblikk',
        settingThingsInMotion: 'Setter alt i gang',
        adjustingThePlan: 'Tilpasser planen',
        gettingDovuReadyForYou: 'Gjør Dovu klar for deg',
      },
    },
    mini: {
      intro: {
        title: 'Du er inne!\nNå gjør vi planen din ferdig',
        description: 'Vi trenger bare noen flere opplysninger til profilen din',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Kameraet ditt er nå en ernæringssporer',
        },
        longTerm: {
          title: 'Glem manuell telling.\nBare ta bilde av maten.',
          description:
            'Slutt på veiing, søking og skriving — Dovu loggfører kalorier og makroer fra ett eneste bilde',
        },
        unhealthyHealthy: {
          title: '«Usunt» betyr ikke alltid flere kalorier',
          description:
            'Dovu viser hva maten din faktisk inneholder — så du kan fortsette å spise det du trodde du måtte gi opp',
        },
        weAreHere: {
          title: 'av Dovu-brukerne er fortsatt på rett spor etter seks måneder',
          footnote: 'Basert på en undersøkelse blant Dovu-brukere, 2026',
        },
      },
    },
    goalAndFocus: 'Mål og fokus',
    bodyData: 'Kroppsdata',
    lifestyle: 'Livsstil',
    eatingHabits: 'Spisevaner',
  },
  gotIt: 'Skjønner',
  custom: 'Tilpasset',
  barrierDifficulties: {
    question1: {
      title: 'Hva er vanskeligst for deg ved å spise sunt?',
      foodCravings: 'Søtsug',
      lateNightSnacking: 'Småspising sent på kvelden',
      unhealthyHabits: 'Usunne vaner',
      test: 'Test',
    },
    question2: {
      title: 'Hva gjør det vanskeligst å holde det gående?',
      busySchedule: 'En travel hverdag',
      tooManyRestrictions: 'For mange forbud',
      lackOfSupport: 'For lite støtte',
    },
    question3: {
      title: 'Hva er den største utfordringen din?',
      lackOfTime: 'For lite tid',
      cravings: 'Søtsug',
      stayingConsistent: 'Å holde det gående',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Hvilke søtsaker er vanskeligst å kutte ned på?',
      sodaOrSweetDrinks: 'Brus eller søt drikke',
      junkFoodSnacks: 'Usunne snacks',
      chocolateAndCandy: 'Sjokolade og godteri',
    },
    question2: {
      title: 'Hvilken vane ligner mest på deg?',
      saltySnackCravings: 'Lyst på salte snacks',
      lateNightSnacking: 'Småspising sent på kvelden',
      eatingWhenStressed: 'Jeg spiser når jeg er stresset',
    },
    question3: {
      title: 'Hva skjer oftest med deg?',
      tendToOvereat: 'Jeg spiser ofte mer enn jeg hadde tenkt',
      portionsGetTooBig: 'Porsjonene mine er ofte større enn jeg trenger',
      snackTooOften: 'Jeg småspiser for ofte',
    },
    question4: {
      title: 'Hvor ofte drikker du alkohol?',
      alcoholOften: 'Ofte',
      alcoholSometimes: 'Av og til',
      alcoholRarelyOrNever: 'Sjelden eller aldri',
    },
  },
  eatingOutChallenge: {
    title: 'Hva er vanskeligst når du spiser ute?',
    fewHealthy: 'For få sunne valg',
    nothingFine: 'Ingenting – det går fint',
    notKnowingCalories: 'Jeg vet ikke kaloriene',
    portionsTooBig: 'Porsjonene er for store',
  },
  calorieGuessing: {
    title: 'Hvor lett er det for deg å gjette kaloriene i et måltid?',
    haveNoIdea: 'Jeg aner ikke',
    easy: 'Lett',
    moreOrLess: 'Sånn passe',
    hard: 'Vanskelig',
  },
  orderingStyle: {
    title: 'Hvordan velger du når du bestiller mat?',
    balance: 'Både smak og helse teller',
    healthiestOption: 'Jeg velger det sunneste',
    goForTaste: 'Jeg går for smaken',
    dependsOnMood: 'Det kommer an på humøret',
  },
  alcoholRegularity: {
    title: 'Hvor ofte drikker du alkohol?',
    moreThanOnce: 'Mer enn én gang i uken',
    fewAMonth: 'Noen ganger i måneden',
    fewAYear: 'Noen ganger i året',
    doNotRemember: 'Husker ikke når det var sist',
  },
  alcoholAmount: {
    title: 'Når du drikker, hvor mye blir det vanligvis?',
    oneDrink: 'Bare én drink',
    twoToThree: 'To eller tre',
    more: 'Mer enn det',
    doNotDrink: 'Jeg drikker ikke alkohol',
  },
  alcoholInsight: {
    title: 'Alkohol teller dobbelt',
    subtitle:
      'Alkohol gir kalorier i seg selv og gjennom maten som følger med. Begge deler er lette å overse.',
    note: 'Kilde: Kwok mfl., British Journal of Nutrition (2019)',
  },
};
