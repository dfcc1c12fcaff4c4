export const onboardingTexts = {
  onboarding: {
    next: 'Næste',
    skip: 'Spring over',
    pagesUpdated: {
      intro: {
        title: 'Dovu Ernæringstracker',
        description:
          'Tag et billede af dit måltid, så er mad, kalorier og makroer logget med det samme.',
        subDescription: 'Du behøver ikke taste noget!',
        thatGood: 'Det er godt!',
        alreadyHaveAccount: 'Har du allerede en konto?',
        signIn: 'Log ind',
      },
      gender: {
        title: 'Vælg dit køn',
        description: 'Det hjælper os med at beregne dit kaloriebehov mere præcist',
        male: 'Mand',
        female: 'Kvinde',
        preferNotToAnswer: 'Foretrækker ikke at svare',
      },
      activityLevel: {
        title: 'Hvor aktiv er du på en typisk dag?',
        description:
          'Det hjælper os med at vurdere, hvor mange kalorier din krop forbrænder om dagen',
        sedentary: {
          title: 'Mest stillesiddende',
          description: 'Skrivebordsarbejde, kun lidt bevægelse',
        },
        lowActive: {
          title: 'Let bevægelse',
          description: 'Korte gåture, ærinder og husarbejde',
        },
        active: {
          title: 'Aktiv',
          description: 'På benene det meste af dagen',
        },
        veryActive: {
          title: 'Meget aktiv',
          description: 'Fysisk arbejde eller hård træning hver dag',
        },
      },
      before: {
        title: 'Har du prøvet at tracke kalorier før?',
        tried: 'Jeg har prøvet det før',
        never: 'Aldrig',
        stillDoing: 'Det gør jeg nu',
      },
      goal: {
        title: 'Hvad er dit vigtigste mål?',
        loseWeight: 'Tabe vægt',
        maintainCurrentWeight: 'Beholde min vægt',
        gainWeight: 'Tage på',
      },
      motivation: {
        title: 'Hvad vil du gerne forbedre?',
        lookBetter: 'Se bedre ud',
        feelMoreConfident: 'Føle mig mere selvsikker',
        improveOverallHealth: 'Få et bedre helbred',
        haveMoreEnergy: 'Få mere energi',
        reduceStress: 'Mindske stress',
        supportMyImmuneHealth: 'Styrke mit immunforsvar',
        improveFocusAndClarity: 'Få bedre fokus og klarhed',
        detoxAndReset: 'Detox og nulstil',
        prepareForSpecialEvent: 'Blive klar til en særlig begivenhed',
      },
      weAreHere: {
        title: 'Vi er her for dig!',
        soundsGreat: 'Lyder godt',
        description:
          'Nogle dage er lette, andre er svære. Vi er med dig på dem alle, helt frem til dit mål.',
      },
      longTerm: {
        title: 'Dovu virker på lang sigt',
        subDescription:
          '80% af Dovu-brugere holder fast i deres fremskridt, også efter seks måneder',
      },
      birthday: {
        title: 'Hvilket år er du født?',
        description: 'Med din alder kan vi tilpasse fasteplanen til netop dig',
      },
      units: {
        title: 'Hvilke enheder bruger du?',
        description: 'Det målesystem, du vælger, bruges overalt i appen',
        metric: 'Metrisk (m, kg, ml)',
        imperial: 'Imperial (ft, lb, fl oz)',
      },
      height: {
        title: 'Hvor høj er du?',
        description: 'Et cirkatal er helt fint',
      },
      weight: {
        title: 'Hvad vejer du?',
        description: 'Et cirkatal er helt fint',
      },
      targetWeight: {
        title: 'Indtast din ønskede vægt',
        description: 'Så er det nemmere at følge dine fremskridt',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'At tabe <highlight>{{value}}</highlight> er et realistisk mål — og lettere, end du tror',
          gainWeight:
            'At tage <highlight>{{value}}</highlight> på er et realistisk mål — og lettere, end du tror',
          maintainCurrentWeight:
            'At holde <highlight>{{value}}</highlight> er lettere, end du tror',
        },
        description:
          '92% af brugerne siger, at de kan mærke deres fremskridt med Dovu, og at resultaterne holder',
        imReadyToStart: 'Jeg er klar til at starte',
      },
      workouts: {
        title: 'Hvor ofte træner du?',
        description: 'Det hjælper os med at beregne dit daglige kaloriebehov mere præcist',
        regularly: {
          title: 'Regelmæssigt',
          description: '3–5 gange om ugen eller mere',
        },
        sometimes: {
          title: 'Nogle gange',
          description: '1–2 gange om ugen',
        },
        rarelyOrNever: {
          title: 'Sjældent eller aldrig',
          description: 'Mindre end én gang om ugen',
        },
      },
      speed: {
        titles: {
          default: 'Hvor hurtigt vil du nå dit mål?',
          maintainCurrentWeight: 'Din vægt svinger helt naturligt',
        },
        sliderTitles: {
          loseWeight: 'Vægttab pr. uge',
          gainWeight: 'Vægtøgning pr. uge',
        },
        slow: 'Langsom',
        recommended: 'Anbefalet',
        optimal: 'Optimal',
        fast: 'Hurtig',
        dangerous: 'Farligt',
        notes: {
          loseWeight:
            'Et vægttab på {{value}} pr. uge er en sikker og bæredygtig rate for de fleste',
          gainWeight:
            'En hurtig vægtøgning ({{value}}/uge) giver hurtigere resultater, men kan også give mere fedt',
          maintainCurrentWeight:
            'Den kan svinge med {{value}} i løbet af ugen. Hos raske er det normalt og betyder ikke, at de får mere eller mindre kropsfedt',
        },
      },
      addCalories: {
        title: 'Skal vi justere dine kalorier, når du træner?',
        description: 'Så undgår du at spise for lidt på aktive dage',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Med vejledning taber man sig mere end alene',
          gainWeight: 'Med vejledning tager man mere på end alene',
          maintainCurrentWeight: 'Med vejledning er det dobbelt så let at holde vægten som alene',
        },
        description:
          'Vores brugere fortæller, at appen har hjulpet dem med at nå et vægttab, der holder.',
        note: 'Dovu hjælper dig med at følge en plan og holde fast i den',
        goingSoloDesc: 'På egen hånd',
        withDovuDesc: 'Med Dovu',
      },
      trackNutrition: {
        title: 'Hvor længe vil du holde fast?',
        description: 'Selv korte streaks skaber stærke vaner',
        days50: {
          title: '50 dage i træk',
          description: 'Suverænt',
        },
        days30: {
          title: '30 dage i træk',
          description: 'Vildt godt',
        },
        days14: {
          title: '14 dage i træk',
          descriptionUpd: 'Rigtig godt',
        },
        days7: {
          title: '7 dage i træk',
          description: 'Godt',
        },
      },
      habit: {
        title: 'Regelmæssighed skaber vaner',
        description:
          'Vælg et fast tidspunkt til at logge, og hold det hver dag. Snart er det lige så naturligt som at børste tænder.',
        gotIt: 'Forstået!',
      },
      trackMeals: {
        title: 'Hvordan vil du tracke dine måltider?',
        everyMeal: {
          title: 'Hvert måltid',
          description: 'Også snacks og drikkevarer',
        },
        onlyMainMeals: {
          title: 'Kun hovedmåltider',
          description: 'Morgenmad, frokost og aftensmad',
        },
        whenIRemember: {
          title: 'Når jeg husker det',
          description: 'En påmindelse eller to hjælper',
        },
        occasionally: {
          title: 'En gang imellem',
          description: 'Bare for at følge lidt med',
        },
      },
      ultimateChoice: {
        title: 'Over <highlight>200 MILLIONER</highlight> madlogs står bag Dovu AI',
        description:
          'Rigtige brugeres logs hjælper Dovu med at vurdere kalorier med 92% nøjagtighed',
      },
      badEatingHabits: {
        title: 'Hvilke vaner vil du gerne ændre?',
        iLoveChocolateAndCandy: 'Jeg elsker chokolade og slik',
        sodaIsMyBestFriend: 'Sodavand er min bedste ven',
        iConsumeALotOfSaltyFood: 'Jeg spiser meget salt mad',
        imAMidnightSnacker: 'Jeg snacker midt om natten',
        junkFoodIsMyGuiltyPleasure: 'Junkfood er min guilty pleasure',
        iEatWheneverIFeelBad: 'Jeg spiser, når jeg har det skidt',
        iTendToOvereat: 'Jeg spiser tit for meget',
        iWantsSayNoToADrink: 'Jeg kan ikke sige nej til en drink',
        noneOfTheAbove: 'Ingen af ovenstående',
      },
      dietType: {
        title: 'Hvilken diættype følger du?',
        description: 'Den bruges til at finjustere din personlige plan',
        balanced: {
          title: 'Balanceret',
          description: 'Lidt af det hele, intet er forbudt',
        },
        lowCarb: {
          title: 'Low-carb',
          description: 'Mindre brød, pasta og sukker',
        },
        keto: {
          title: 'Keto',
          description: 'Næsten ingen kulhydrater, masser af fedt',
        },
        highProtein: {
          title: 'Højt proteinindhold',
          description: 'Mere kød, fisk, æg og bønner',
        },
        lowFat: {
          title: 'Lavt fedtindhold',
          description: 'Mager mad, kun lidt olie og smør',
        },
        vegetarian: {
          title: 'Vegetarisk',
          description: 'Hverken kød eller fisk',
        },
        balancedDescription: 'Nem at holde fast i, både hjemme og ude',
        lowCarbDescription: 'Stabil energi med mindre sødt og stivelse',
        ketoDescription: 'En stram plan for dig, der ikke savner brød',
        highProteinDescription: 'Mætter længere og støtter musklerne',
        lowFatDescription: 'Lettere måltider og større portioner',
      },
      dietaryRestriction: {
        title: 'Har du særlige kosthensyn, vi skal kende til?',
        lactoseFree: 'Laktosefri',
        sugarFree: 'Sukkerfri',
        glutenFree: 'Glutenfri',
        nutFree: 'Uden nødder og jordnødder',
        none: 'Nej, ingen',
      },
      clock: {
        title: 'Hvordan vi spiser, er lige så vigtigt som hvornår',
        description: 'Med faste spisetider kommer du sulten til bordet, men ikke udsultet.',
        gotIt: 'Forstået!',
      },
      countMeals: {
        title: 'Hvor mange måltider spiser du om dagen?',
      },
      fasting: {
        title: 'Har du prøvet periodisk faste?',
        yeahIMDoingItNow: 'Ja, det gør jeg nu',
        yeahTriedItButNotAnymore: 'Ja, men det gør jeg ikke længere',
        noButSoundsCool: 'Nej, men det lyder spændende',
        nopeNoIdeaWhatThatIs: 'Nej, jeg aner ikke, hvad det er',
        nopeAndIMNotInterested: 'Nej, og det interesserer mig ikke',
      },
      mealRouting: {
        title: 'Hvornår spiser du normalt dagens første og sidste måltid?',
        firstMeal: 'Første måltid',
        lastMeal: 'Sidste måltid',
      },
      where: {
        title: 'Spiser du ude?',
        onlyAtHome: 'Kun hjemme',
        sometimes: 'Nogle gange',
        often: 'Ofte',
      },
      notification: {
        title: 'Nå dit mål hurtigere og nemmere 🚀',
        allowNotifications: 'Tillad notifikationer',
        description:
          'Et lille skub ved spisetid er nok til at holde fast. Slå påmindelser til, så sender vi dig et.',
      },
      magic: {
        title: 'Vi skræddersyr dit program',
        customizingHealthPlan: 'Tilpasser din sundhedsplan',
        applyingBmrFormula: 'Bruger BMR-formlen',
        estimatingYourMetabolicAge: 'Beregner din metaboliske alder',
        finalizingResults: 'Lægger sidste hånd på resultatet',
      },
      personalPlan: {
        title: 'Tillykke!',
        description: 'Din personlige sundhedsplan er klar!',
        youCanReach: 'Du kan nå',
        reachDate: '{{value}} inden {{date}}!',
        kcalDay: 'kcal/dag',
        carbsPercent: 'Kulhydrater ({{value}}%)',
        proteinPercent: 'Protein ({{value}}%)',
        fatPercent: 'Fedt ({{value}}%)',
        youCanEditThisAnytime: 'Du kan ændre det når som helst',
        howToReachYourGoals: 'Sådan når du dine mål',
        howToKeepYourWeight: 'Sådan beholder du din vægt',
        youSeePositiveEffects: 'Snart mærker du, at det gør dig godt',
        letsGetStarted: 'Lad os komme i gang!',
        trackYourFood: 'Track din mad — gør det til en vane',
        followYourDailyCalorieRecommendation: 'Følg din daglige kalorieanbefaling',
        balanceYourCarbs: 'Hold balance mellem kulhydrater, protein og fedt',
        reducedRiskOfDiabetes:
          'Sund mad og mere bevægelse kan mindske risikoen for type 2-diabetes',
      },
      cheatMeal: {
        title: 'Vil du spise lidt mere i weekenden?',
        description:
          'Nogle gange gør et cheat meal i weekenden det lettere at holde fast i målet. Men det er bare en idé <bold>— din plan, dine regler!</bold>',
        saturdaysSundays: 'Ja, lørdag og søndag',
        fridaysSaturdaysSundays: 'Ja, fredag, lørdag og søndag',
        fridaysSaturdays: 'Ja, fredag og lørdag',
        noIdRatherNot: 'Nej tak, helst ikke',
        notSureMaybe: 'Ikke sikker — måske',
      },
      weekdays: {
        title: 'Bare rolig, vi hjælper dig med at holde kursen!',
        description:
          'I weekenden er dit kaloriemål højere, hvis din plan tillader det, så nyd fridagene! Vægttabet tager længere tid på den måde.',
        keepingDescription:
          'Hvis din plan tillader det, er dit kaloriemål højere i weekenden og lidt lavere de andre dage. Nyd fridagene!',
        gainingDescription: 'I weekenden er dit kaloriemål højere, så nyd fridagene!',
        cool: 'Fedt',
        weekendCalorieGoals: 'Kaloriemål i weekenden',
      },
      review: {
        title: 'Vis os lidt kærlighed',
        appRatingBadge: {
          title: 'Samlet vurdering i butikken',
          description: '100k+ appanmeldelser',
        },
        subtitle: 'Dovu er lavet til folk som dig',
        description: 'Betroet af over 3.000.000+ brugere',
        textOne:
          'Før opgav jeg altid min maddagbog efter tre dage. Nu tager jeg et foto 📸, og så er frokosten logget! Ingen vægt, ingen søgning. Jeg er solgt!',
        textTwo:
          'Dovus fotologning klarer endda min mormors gryderet! Jeg retter en ingrediens en gang imellem, og så er den klaret. Nu bruger hele familien appen.',
        textThree:
          'Jeg tager et billede før første bid — mere skal der ikke til! Det tager et par sekunder. Endelig ved jeg, hvad jeg spiser.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Hvor ofte spiste du fiberrig mad i sidste uge?',
        everyDay: 'Hver dag',
        aFewTimes: 'Et par gange',
        rarely: 'Sjældent',
        hardToRemember: 'Svært at huske',
      },
      energyDipsFrequency: {
        title: 'Hvor tit løber du tør for energi?',
        daily: 'Hver dag',
        fewTimesWeek: 'Et par gange om ugen',
        rarely: 'Sjældent',
        notSure: 'Det ved jeg ikke',
      },
      wakeRested: {
        title: 'Vågner du udhvilet?',
        almostAlways: 'Næsten altid',
        often: 'Ofte',
        sometimes: 'Nogle gange',
        rarely: 'Sjældent',
        never: 'Aldrig',
      },
      dietAffectsSleep: {
        title: 'Påvirker din kost din søvn?',
        yes: 'Ja',
        sometimes: 'Nogle gange',
        no: 'Nej',
        dontKnow: 'Det ved jeg ikke',
      },
      goalApproach: {
        title: 'Hvordan vil du nå dit mål?',
        onMyOwn: 'På egen hånd',
        withPartner: 'Sammen med en partner',
        inGroup: 'I en gruppe',
        notSureYet: 'Det ved jeg ikke endnu',
      },
      healthData: {
        button: 'Aktivér synkronisering',
        later: 'Senere',
        descriptionAndroid:
          'Forbind Health Connect, så aktivitet, skridt og forbrændte kalorier registreres automatisk — det giver dig præcise data, bedre styr på din kost og hurtigere resultater',
      },
      healthConditions: {
        title: 'Passer noget af det her på dig?',
        description: 'Hvis ja, så vis din plan til din læge, før du begynder',
        depression: 'Depression / angst',
        highBloodPressure: 'Forhøjet blodtryk',
        highCholesterol: 'Forhøjet kolesterol',
        heartDesease: 'Hjertesygdom',
        other: 'Andet',
        noneOfTheAbove: 'Ingen af ovenstående',
      },
      diabetes: {
        title: 'Har du fået konstateret diabetes?',
        type1: 'Type 1',
        type2: 'Type 2',
        preDiabetes: 'Prædiabetes',
        no: 'Nej',
      },
      weightLossMedication: {
        title: 'Tager du medicin for at tabe dig?',
        description: 'Fx Ozempic, Wegovy eller lignende',
        yes: 'Ja',
        no: 'Nej',
        consideringIt: 'Jeg overvejer det',
      },
      eatingDisorder: {
        title: 'Har du i øjeblikket en diagnosticeret spiseforstyrrelse?',
        description: 'Fx bulimi, anoreksi eller lignende',
        yes: 'Ja',
        no: 'Nej',
      },
      empathy: {
        title: 'Tak, fordi du fortæller det',
        description:
          'Din krop og dit mål former din plan; vis den også til din læge. Dovu hjælper dig med at få sundere vaner, ét måltid ad gangen.',
      },
      camera: {
        note: 'Få hele tallerkenen med i rammen',
      },
      logFirstMeal: {
        title: 'Kom i gang med dit mål!\n<green>Log dit første måltid!</green>',
        description: 'Tag et foto af det næste, du spiser. Dovu tæller for dig.',
        addFirstMeal: 'Tilføj første måltid',
      },
      magicPhotoWaiting: {
        title: 'Et øjeblik',
        settingThingsInMotion: 'Vi sætter det hele i gang',
        adjustingThePlan: 'Vi tilpasser planen',
        gettingDovuReadyForYou: 'Vi gør Dovu klar til dig',
      },
    },
    mini: {
      intro: {
        title: 'Du er inde!\nNu gør vi din plan færdig',
        description: 'Vi mangler kun et par oplysninger til din profil',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Dit kamera er nu en ernæringstracker',
        },
        longTerm: {
          title: 'Glem alt om at tælle.\nTag bare et billede.',
          description:
            'Slut med at veje, søge og taste — Dovu logger kalorier og makroer ud fra ét foto',
        },
        unhealthyHealthy: {
          title: '“Usundt” betyder ikke altid flere kalorier',
          description:
            'Dovu viser, hvad der faktisk er i din mad — så du kan blive ved med at spise det, du troede, du skulle opgive',
        },
        weAreHere: {
          title: 'af Dovu-brugere er stadig på sporet efter seks måneder',
          footnote: 'Baseret på en undersøgelse blandt Dovu-brugere, 2026',
        },
      },
    },
    goalAndFocus: 'Mål og fokus',
    bodyData: 'Kropsdata',
    lifestyle: 'Livsstil',
    eatingHabits: 'Spisevaner',
  },
  gotIt: 'Forstået',
  custom: 'Tilpasset',
  barrierDifficulties: {
    question1: {
      title: 'Hvad er sværest for dig ved at spise sundt?',
      foodCravings: 'Trang til sødt og snacks',
      lateNightSnacking: 'Snacks sent om aftenen',
      unhealthyHabits: 'Usunde vaner',
      test: 'Prøv det',
    },
    question2: {
      title: 'Hvad gør det sværest for dig at holde fast?',
      busySchedule: 'En travl hverdag',
      tooManyRestrictions: 'For mange forbud',
      lackOfSupport: 'Manglende opbakning',
    },
    question3: {
      title: 'Hvad er din største udfordring?',
      lackOfTime: 'For lidt tid',
      cravings: 'Madtrang',
      stayingConsistent: 'At holde fast',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Hvilke søde sager er sværest at skære ned på?',
      sodaOrSweetDrinks: 'Sodavand eller søde drikke',
      junkFoodSnacks: 'Usunde snacks',
      chocolateAndCandy: 'Chokolade og slik',
    },
    question2: {
      title: 'Hvilken vane ligner dig mest?',
      saltySnackCravings: 'Lyst til salte snacks',
      lateNightSnacking: 'Snacks sent om aftenen',
      eatingWhenStressed: 'At spise, når jeg er stresset',
    },
    question3: {
      title: 'Hvad passer bedst på dig?',
      tendToOvereat: 'Jeg spiser tit mere, end jeg havde tænkt mig',
      portionsGetTooBig: 'Mine portioner er tit større end nødvendigt',
      snackTooOften: 'Jeg snacker for tit',
    },
    question4: {
      title: 'Hvor ofte drikker du alkohol?',
      alcoholOften: 'Ofte',
      alcoholSometimes: 'Nogle gange',
      alcoholRarelyOrNever: 'Sjældent eller aldrig',
    },
  },
  eatingOutChallenge: {
    title: 'Hvad er sværest, når du spiser ude?',
    fewHealthy: 'For få sunde retter',
    nothingFine: 'Ingenting, det går fint',
    notKnowingCalories: 'Jeg kender ikke kalorierne',
    portionsTooBig: 'Portionerne er for store',
  },
  calorieGuessing: {
    title: 'Hvor let er det for dig at gætte kalorierne i et måltid?',
    haveNoIdea: 'Jeg aner det ikke',
    easy: 'Let',
    moreOrLess: 'Nogenlunde',
    hard: 'Svært',
  },
  orderingStyle: {
    title: 'Hvordan vælger du, når du bestiller mad?',
    balance: 'Både smag og sundhed tæller',
    healthiestOption: 'Jeg tager det sundeste',
    goForTaste: 'Jeg går efter smagen',
    dependsOnMood: 'Det kommer an på humøret',
  },
  alcoholRegularity: {
    title: 'Hvor ofte drikker du alkohol?',
    moreThanOnce: 'Mere end én gang om ugen',
    fewAMonth: 'Et par gange om måneden',
    fewAYear: 'Et par gange om året',
    doNotRemember: 'Husker ikke sidste gang',
  },
  alcoholAmount: {
    title: 'Hvor meget drikker du normalt ad gangen?',
    oneDrink: 'Bare én genstand',
    twoToThree: 'To eller tre',
    more: 'Mere end det',
    doNotDrink: 'Jeg drikker ikke alkohol',
  },
  alcoholInsight: {
    title: 'Genstande tæller dobbelt',
    subtitle:
      'Alkohol giver kalorier i sig selv og gennem maden, der følger med. Begge dele er lette at overse.',
    note: 'Kilde: Kwok m.fl., British Journal of Nutrition (2019)',
  },
};
