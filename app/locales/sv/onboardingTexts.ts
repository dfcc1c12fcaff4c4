export const onboardingTexts = {
  onboarding: {
    next: 'Nästa',
    skip: 'Hoppa över',
    pagesUpdated: {
      intro: {
        title: 'Dovu Näringsspårare',
        description: 'Fota din måltid så loggas mat, kalorier och makron direkt.',
        subDescription: 'Du slipper skriva in något!',
        thatGood: 'Det låter bra!',
        alreadyHaveAccount: 'Har du redan ett konto?',
        signIn: 'Logga in',
      },
      gender: {
        title: 'Välj ditt kön',
        description: 'Det hjälper oss att räkna ut ditt kaloribehov mer exakt',
        male: 'Man',
        female: 'Kvinna',
        preferNotToAnswer: 'Föredrar att inte svara',
      },
      activityLevel: {
        title: 'Hur aktiv är du en vanlig dag?',
        description:
          'Det hjälper oss att uppskatta hur många kalorier din kropp förbränner per dag',
        sedentary: {
          title: 'Mest stillasittande',
          description: 'Skrivbordsjobb, lite rörelse',
        },
        lowActive: {
          title: 'Lätt rörelse',
          description: 'Korta promenader, ärenden och hushållsarbete',
        },
        active: {
          title: 'Aktiv',
          description: 'På benen större delen av dagen',
        },
        veryActive: {
          title: 'Mycket aktiv',
          description: 'Fysiskt arbete eller hård träning varje dag',
        },
      },
      before: {
        title: 'Har du loggat kalorier förut?',
        tried: 'Jag har provat det förut',
        never: 'Aldrig',
        stillDoing: 'Jag gör det nu',
      },
      goal: {
        title: 'Vilket är ditt främsta mål?',
        loseWeight: 'Gå ner i vikt',
        maintainCurrentWeight: 'Behålla min vikt',
        gainWeight: 'Gå upp i vikt',
      },
      motivation: {
        title: 'Vad vill du förbättra?',
        lookBetter: 'Se bättre ut',
        feelMoreConfident: 'Få bättre självförtroende',
        improveOverallHealth: 'Få bättre hälsa',
        haveMoreEnergy: 'Få mer energi',
        reduceStress: 'Minska stressen',
        supportMyImmuneHealth: 'Stärka immunförsvaret',
        improveFocusAndClarity: 'Få bättre fokus och klarhet',
        detoxAndReset: 'Detox och omstart',
        prepareForSpecialEvent: 'Förbereda mig för ett speciellt tillfälle',
      },
      weAreHere: {
        title: 'Vi finns här för dig!',
        soundsGreat: 'Låter toppen',
        description:
          'Vissa dagar blir lätta, andra inte. Vi är med dig på alla, hela vägen till ditt mål.',
      },
      longTerm: {
        title: 'Dovu ger varaktig effekt',
        subDescription: '80 % av Dovu-användarna har stadiga framsteg även efter sex månader',
      },
      birthday: {
        title: 'Vilket år är du född?',
        description: 'Med din ålder kan vi anpassa fasteplanen till just dig',
      },
      units: {
        title: 'Vilka enheter använder du?',
        description: 'Måttsystemet du väljer används överallt i appen',
        metric: 'Metriskt (m, kg, ml)',
        imperial: 'Imperiskt (ft, lb, fl oz)',
      },
      height: {
        title: 'Hur lång är du?',
        description: 'Ett ungefärligt tal räcker',
      },
      weight: {
        title: 'Vad väger du?',
        description: 'Ett ungefärligt tal räcker',
      },
      targetWeight: {
        title: 'Ange din målvikt',
        description: 'Då blir det lättare att följa dina framsteg',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Att gå ner <highlight>{{value}}</highlight> är ett realistiskt mål – och enklare än du tror',
          gainWeight:
            'Att gå upp <highlight>{{value}}</highlight> är ett realistiskt mål – och enklare än du tror',
          maintainCurrentWeight:
            'Att behålla <highlight>{{value}}</highlight> är enklare än du tror',
        },
        description:
          '92 % av användarna säger att de märker framsteg med Dovu och att resultaten håller i sig',
        imReadyToStart: 'Jag är redo att börja',
      },
      workouts: {
        title: 'Hur ofta tränar du?',
        description: 'Det hjälper oss att räkna ut ditt dagliga kaloribehov mer exakt',
        regularly: {
          title: 'Regelbundet',
          description: '3–5 gånger i veckan eller mer',
        },
        sometimes: {
          title: 'Ibland',
          description: '1–2 gånger i veckan',
        },
        rarelyOrNever: {
          title: 'Sällan eller aldrig',
          description: 'Mindre än en gång i veckan',
        },
      },
      speed: {
        titles: {
          default: 'Hur snabbt vill du nå ditt mål?',
          maintainCurrentWeight: 'Det är naturligt att vikten varierar',
        },
        sliderTitles: {
          loseWeight: 'Viktnedgång per vecka',
          gainWeight: 'Viktuppgång per vecka',
        },
        slow: 'Långsamt',
        recommended: 'Rekommenderat',
        optimal: 'Optimalt',
        fast: 'Snabbt',
        dangerous: 'Farligt',
        notes: {
          loseWeight:
            'En viktnedgång på {{value}} per vecka är en säker och hållbar takt för de flesta',
          gainWeight:
            'Snabb viktuppgång ({{value}}/vecka) kan ge snabbare resultat, men också mer kroppsfett',
          maintainCurrentWeight:
            'Den kan variera med {{value}} under veckan. För friska personer är det normalt och betyder inte att de har fått mer eller mindre fett',
        },
      },
      addCalories: {
        title: 'Ska vi justera kalorierna när du tränar?',
        description: 'Då undviker du att äta för lite på aktiva dagar',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Med vägledning går man ner mer i vikt än på egen hand',
          gainWeight: 'Med vägledning går man upp mer i vikt än på egen hand',
          maintainCurrentWeight:
            'Med vägledning är det dubbelt så lätt att behålla vikten som på egen hand',
        },
        description:
          'Våra användare berättar att appen har hjälpt dem att nå en viktnedgång som håller i sig.',
        note: 'Dovu hjälper dig att följa en plan och hålla fast vid den',
        goingSoloDesc: 'På egen hand',
        withDovuDesc: 'Med Dovu',
      },
      trackNutrition: {
        title: 'Hur många dagar i rad vill du logga?',
        description: 'Även korta serier skapar starka vanor',
        days50: {
          title: '50 dagar i rad',
          description: 'Suveränt',
        },
        days30: {
          title: '30 dagar i rad',
          description: 'Otroligt',
        },
        days14: {
          title: '14 dagar i rad',
          descriptionUpd: 'Toppen',
        },
        days7: {
          title: '7 dagar i rad',
          description: 'Bra',
        },
      },
      habit: {
        title: 'Regelbundenhet skapar vanor',
        description:
          'Välj en stund för att logga och håll den varje dag. Snart känns det lika naturligt som att borsta tänderna.',
        gotIt: 'Fattar!',
      },
      trackMeals: {
        title: 'Hur tänker du logga dina måltider?',
        everyMeal: {
          title: 'Varje måltid',
          description: 'Även snacks och drycker',
        },
        onlyMainMeals: {
          title: 'Bara huvudmåltider',
          description: 'Frukost, lunch och middag',
        },
        whenIRemember: {
          title: 'När jag kommer ihåg',
          description: 'En påminnelse eller två hjälper',
        },
        occasionally: {
          title: 'Då och då',
          description: 'Bara för att hålla lite koll',
        },
      },
      ultimateChoice: {
        title: 'Över <highlight>200 MILJONER</highlight> matloggar driver Dovu AI',
        description:
          'Loggar från riktiga användare hjälper Dovu att uppskatta kalorier med 92 % träffsäkerhet',
      },
      badEatingHabits: {
        title: 'Vilka vanor vill du förbättra?',
        iLoveChocolateAndCandy: 'Jag älskar choklad och godis',
        sodaIsMyBestFriend: 'Läsk är min bästa vän',
        iConsumeALotOfSaltyFood: 'Jag äter mycket salt mat',
        imAMidnightSnacker: 'Jag småäter på natten',
        junkFoodIsMyGuiltyPleasure: 'Skräpmat är min guilty pleasure',
        iEatWheneverIFeelBad: 'Jag äter när jag mår dåligt',
        iTendToOvereat: 'Jag äter ofta för mycket',
        iWantsSayNoToADrink: 'Jag har svårt att tacka nej till en drink',
        noneOfTheAbove: 'Inget av ovanstående',
      },
      dietType: {
        title: 'Vilken kosttyp följer du?',
        description: 'Den används för att finjustera din personliga plan',
        balanced: {
          title: 'Balanserad',
          description: 'Lite av allt, inget är förbjudet',
        },
        lowCarb: {
          title: 'Lågkolhydrat',
          description: 'Mindre bröd, pasta och socker',
        },
        keto: {
          title: 'Keto',
          description: 'Nästan inga kolhydrater, mycket fett',
        },
        highProtein: {
          title: 'Proteinrik',
          description: 'Mer kött, fisk, ägg och bönor',
        },
        lowFat: {
          title: 'Lågfett',
          description: 'Mager mat, lite olja och smör',
        },
        vegetarian: {
          title: 'Vegetarisk',
          description: 'Varken kött eller fisk',
        },
        balancedDescription: 'Lätt att hålla, både hemma och ute',
        lowCarbDescription: 'Jämn energi med mindre sött och stärkelse',
        ketoDescription: 'En strikt plan för dig som inte saknar bröd',
        highProteinDescription: 'Mättar längre och stödjer musklerna',
        lowFatDescription: 'Lättare måltider och större portioner',
      },
      dietaryRestriction: {
        title: 'Har du några kostrestriktioner som vi bör känna till?',
        lactoseFree: 'Laktosfritt',
        sugarFree: 'Sockerfritt',
        glutenFree: 'Glutenfritt',
        nutFree: 'Utan nötter och jordnötter',
        none: 'Inga',
      },
      clock: {
        title: 'Hur vi äter är lika viktigt som när vi äter',
        description: 'Med regelbundna måltider kommer du hungrig till bordet, inte utsvulten.',
        gotIt: 'Fattar!',
      },
      countMeals: {
        title: 'Hur många måltider äter du om dagen?',
      },
      fasting: {
        title: 'Har du provat periodisk fasta?',
        yeahIMDoingItNow: 'Ja, jag gör det nu',
        yeahTriedItButNotAnymore: 'Ja, men inte längre',
        noButSoundsCool: 'Nej, men det låter spännande',
        nopeNoIdeaWhatThatIs: 'Nej, ingen aning om vad det är',
        nopeAndIMNotInterested: 'Nej, och jag är inte intresserad',
      },
      mealRouting: {
        title: 'När äter du vanligtvis dagens första och sista måltid?',
        firstMeal: 'Första måltiden',
        lastMeal: 'Sista måltiden',
      },
      where: {
        title: 'Äter du ute?',
        onlyAtHome: 'Bara hemma',
        sometimes: 'Ibland',
        often: 'Ofta',
      },
      notification: {
        title: 'Nå ditt mål snabbare och enklare 🚀',
        allowNotifications: 'Tillåt aviseringar',
        description:
          'En liten knuff vid måltiderna räcker för att fortsätta logga. Slå på påminnelser så skickar vi dig en.',
      },
      magic: {
        title: 'Skräddarsyr ditt program',
        customizingHealthPlan: 'Anpassar hälsoplanen',
        applyingBmrFormula: 'Använder BMR-formeln',
        estimatingYourMetabolicAge: 'Uppskattar din metabola ålder',
        finalizingResults: 'Slutför resultaten',
      },
      personalPlan: {
        title: 'Grattis!',
        description: 'Din personliga hälsoplan är klar!',
        youCanReach: 'Du kan nå',
        reachDate: '{{value}} till {{date}}!',
        kcalDay: 'kcal/dag',
        carbsPercent: 'Kolhydrater ({{value}} %)',
        proteinPercent: 'Protein ({{value}} %)',
        fatPercent: 'Fett ({{value}} %)',
        youCanEditThisAnytime: 'Du kan ändra det här när som helst',
        howToReachYourGoals: 'Så når du dina mål',
        howToKeepYourWeight: 'Så behåller du din vikt',
        youSeePositiveEffects: 'Snart märker du att det gör gott för hälsan',
        letsGetStarted: 'Nu kör vi!',
        trackYourFood: 'Logga din mat – gör det till en vana',
        followYourDailyCalorieRecommendation: 'Följ din dagliga kalorirekommendation',
        balanceYourCarbs: 'Balansera kolhydrater, protein och fett',
        reducedRiskOfDiabetes: 'Bra mat och mer rörelse kan minska risken för typ 2-diabetes',
      },
      cheatMeal: {
        title: 'Vill du äta lite mer på helgerna?',
        description:
          'Ibland gör en fuskmåltid på helgen det lättare att hålla fast vid målen. Det är bara en idé <bold>— din plan, dina regler!</bold>',
        saturdaysSundays: 'Ja, på lördagar och söndagar',
        fridaysSaturdaysSundays: 'Ja, på fredagar, lördagar och söndagar',
        fridaysSaturdays: 'Ja, på fredagar och lördagar',
        noIdRatherNot: 'Nej, helst inte',
        notSureMaybe: 'Inte säker – kanske',
      },
      weekdays: {
        title: 'Ingen fara, vi hjälper dig att hålla kursen!',
        description:
          'På helgerna är ditt kalorimål högre om din plan tillåter det, så njut av ledigheten! Då tar det längre tid att gå ner i vikt.',
        keepingDescription:
          'Om din plan tillåter det är ditt kalorimål högre på helgerna och lite lägre de andra dagarna. Njut av ledigheten!',
        gainingDescription: 'På helgerna är ditt kalorimål högre, så njut av ledigheten!',
        cool: 'Nice',
        weekendCalorieGoals: 'Kalorimål på helgen',
      },
      review: {
        title: 'Ge oss lite kärlek',
        appRatingBadge: {
          title: 'Samlat betyg i butiken',
          description: '100k+ apprecensioner',
        },
        subtitle: 'Dovu är gjord för människor som du',
        description: 'Används av över 3\u00a0000\u00a0000 personer',
        textOne:
          'Förr gav jag alltid upp matdagboken efter tre dagar. Nu tar jag en bild 📸 och så är lunchen loggad! Ingen våg, inget letande. Jag är fast!',
        textTwo:
          'Dovu klarar till och med mormors gryta! Jag rättar en ingrediens då och då, och det är allt. Nu använder hela familjen appen.',
        textThree:
          'Jag fotar tallriken före första tuggan – svårare än så är det inte! Det tar några sekunder. Äntligen vet jag vad jag äter.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Hur ofta åt du fiberrik mat förra veckan?',
        everyDay: 'Varje dag',
        aFewTimes: 'Några gånger',
        rarely: 'Sällan',
        hardToRemember: 'Svårt att minnas',
      },
      energyDipsFrequency: {
        title: 'Får du ofta energidippar?',
        daily: 'Varje dag',
        fewTimesWeek: 'Några gånger i veckan',
        rarely: 'Sällan',
        notSure: 'Osäker',
      },
      wakeRested: {
        title: 'Vaknar du utvilad?',
        almostAlways: 'Nästan alltid',
        often: 'Ofta',
        sometimes: 'Ibland',
        rarely: 'Sällan',
        never: 'Aldrig',
      },
      dietAffectsSleep: {
        title: 'Påverkar maten din sömn?',
        yes: 'Ja',
        sometimes: 'Ibland',
        no: 'Nej',
        dontKnow: 'Jag vet inte',
      },
      goalApproach: {
        title: 'Hur vill du nå ditt mål?',
        onMyOwn: 'På egen hand',
        withPartner: 'Tillsammans med en partner',
        inGroup: 'I en grupp',
        notSureYet: 'Osäker än så länge',
      },
      healthData: {
        button: 'Aktivera synkronisering',
        later: 'Senare',
        descriptionAndroid:
          'Anslut Health Connect så loggas aktivitet, steg och förbrända kalorier automatiskt – då får du exakta data, bättre koll på kosten och når dina mål snabbare',
      },
      healthConditions: {
        title: 'Stämmer något av det här in på dig?',
        description: 'Visa i så fall din plan för din läkare innan du börjar',
        depression: 'Depression/ångest',
        highBloodPressure: 'Högt blodtryck',
        highCholesterol: 'Högt kolesterol',
        heartDesease: 'Hjärtsjukdom',
        other: 'Annat',
        noneOfTheAbove: 'Inget av ovanstående',
      },
      diabetes: {
        title: 'Har du fått diagnosen diabetes?',
        type1: 'Typ 1',
        type2: 'Typ 2',
        preDiabetes: 'Prediabetes',
        no: 'Nej',
      },
      weightLossMedication: {
        title: 'Tar du läkemedel för viktnedgång?',
        description: 'Som Ozempic, Wegovy eller liknande',
        yes: 'Ja',
        no: 'Nej',
        consideringIt: 'Jag överväger det',
      },
      eatingDisorder: {
        title: 'Har du just nu en diagnostiserad ätstörning?',
        description: 'Till exempel bulimi, anorexi eller liknande',
        yes: 'Ja',
        no: 'Nej',
      },
      empathy: {
        title: 'Tack för att du berättar',
        description:
          'Din kropp och ditt mål formar din plan; låt din läkare se den också. Dovu hjälper dig att bygga sundare vanor, en måltid i taget.',
      },
      camera: {
        note: 'Få med hela tallriken i ramen',
      },
      logFirstMeal: {
        title: 'Sätt igång ditt mål!\n<green>Logga din första måltid!</green>',
        description: 'Ta en bild av det du äter härnäst. Dovu räknar åt dig.',
        addFirstMeal: 'Lägg till första måltiden',
      },
      magicPhotoWaiting: {
        title: 'Ett ögonblick',
        settingThingsInMotion: 'Sätter igång allt',
        adjustingThePlan: 'Anpassar planen',
        gettingDovuReadyForYou: 'Gör Dovu redo för dig',
      },
    },
    mini: {
      intro: {
        title: 'Du är inne!\nNu gör vi klart din plan',
        description: 'Vi behöver bara några uppgifter till för din profil',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Din kamera är nu en näringsspårare',
        },
        longTerm: {
          title: 'Glöm att räkna själv.\nFota bara din måltid.',
          description:
            'Slut på att väga, söka och skriva — Dovu loggar kalorier och makron från en enda bild',
        },
        unhealthyHealthy: {
          title: '”Onyttigt” betyder inte alltid fler kalorier',
          description:
            'Dovu visar vad din mat faktiskt innehåller — så att du kan fortsätta äta det du trodde att du måste ge upp',
        },
        weAreHere: {
          title: 'av Dovu-användarna är fortfarande på rätt väg efter sex månader',
          footnote: 'Baserat på en enkät bland Dovu-användare, 2026',
        },
      },
    },
    goalAndFocus: 'Mål och fokus',
    bodyData: 'Kroppsdata',
    lifestyle: 'Livsstil',
    eatingHabits: 'Matvanor',
  },
  gotIt: 'Förstått',
  custom: 'Anpassad',
  barrierDifficulties: {
    question1: {
      title: 'Vad är svårast för dig med att äta hälsosamt?',
      foodCravings: 'Matsug',
      lateNightSnacking: 'Småätande sent på kvällen',
      unhealthyHabits: 'Ohälsosamma vanor',
      test: 'Prova',
    },
    question2: {
      title: 'Vad gör det svårast för dig att hålla rutinen?',
      busySchedule: 'En stressig vardag',
      tooManyRestrictions: 'För många förbud',
      lackOfSupport: 'För lite stöd',
    },
    question3: {
      title: 'Vilken är din största utmaning?',
      lackOfTime: 'För lite tid',
      cravings: 'Matsug',
      stayingConsistent: 'Att hålla rutinen',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Vilka sötsaker är svårast att dra ner på?',
      sodaOrSweetDrinks: 'Läsk eller söta drycker',
      junkFoodSnacks: 'Onyttiga snacks',
      chocolateAndCandy: 'Choklad och godis',
    },
    question2: {
      title: 'Vilken vana känner du igen dig mest i?',
      saltySnackCravings: 'Sug efter salta snacks',
      lateNightSnacking: 'Småätande sent på kvällen',
      eatingWhenStressed: 'Jag äter när jag är stressad',
    },
    question3: {
      title: 'Vad händer oftast för dig?',
      tendToOvereat: 'Jag äter ofta mer än jag tänkt mig',
      portionsGetTooBig: 'Mina portioner är ofta större än jag behöver',
      snackTooOften: 'Jag småäter för ofta',
    },
    question4: {
      title: 'Hur ofta dricker du alkohol?',
      alcoholOften: 'Ofta',
      alcoholSometimes: 'Ibland',
      alcoholRarelyOrNever: 'Sällan eller aldrig',
    },
  },
  eatingOutChallenge: {
    title: 'Vad är svårast när du äter ute?',
    fewHealthy: 'Få hälsosamma alternativ',
    nothingFine: 'Inget – det går bra',
    notKnowingCalories: 'Att inte veta kalorierna',
    portionsTooBig: 'Portionerna är för stora',
  },
  calorieGuessing: {
    title: 'Hur lätt är det för dig att gissa kalorierna i en måltid?',
    haveNoIdea: 'Jag har ingen aning',
    easy: 'Lätt',
    moreOrLess: 'Någorlunda',
    hard: 'Svårt',
  },
  orderingStyle: {
    title: 'Hur väljer du när du beställer mat?',
    balance: 'Både smak och hälsa räknas',
    healthiestOption: 'Jag tar det nyttigaste',
    goForTaste: 'Jag går på smaken',
    dependsOnMood: 'Det beror på humöret',
  },
  alcoholRegularity: {
    title: 'Hur ofta dricker du alkohol?',
    moreThanOnce: 'Mer än en gång i veckan',
    fewAMonth: 'Några gånger i månaden',
    fewAYear: 'Några gånger om året',
    doNotRemember: 'Minns inte senast',
  },
  alcoholAmount: {
    title: 'När du dricker, hur mycket blir det vanligtvis?',
    oneDrink: 'Bara en drink',
    twoToThree: 'Två eller tre',
    more: 'Mer än så',
    doNotDrink: 'Jag dricker inte alkohol',
  },
  alcoholInsight: {
    title: 'Alkohol räknas dubbelt',
    subtitle: 'Alkohol ger kalorier i sig och genom maten som följer med. Båda är lätta att missa.',
    note: 'Källa: Kwok m.fl., British Journal of Nutrition (2019)',
  },
};
