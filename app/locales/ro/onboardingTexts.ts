export const onboardingTexts = {
  onboarding: {
    next: 'Următorul',
    skip: 'Sari peste',
    pagesUpdated: {
      intro: {
        title: 'Dovu Tracker de nutriție',
        description: 'Fotografiază masa și o înregistrezi pe loc, cu calorii și macronutrienți.',
        subDescription: 'Fără introducere manuală!',
        thatGood: 'Perfect!',
        alreadyHaveAccount: 'Ai deja un cont?',
        signIn: 'Conectează-te',
      },
      gender: {
        title: 'Alege-ți sexul',
        description: 'Folosim această informație ca să estimăm mai exact necesarul de calorii',
        male: 'Bărbat',
        female: 'Femeie',
        preferNotToAnswer: 'Prefer să nu răspund',
      },
      activityLevel: {
        title: 'Cât de activă e o zi obișnuită?',
        description: 'Așa estimăm câte calorii arde corpul tău zilnic',
        sedentary: {
          title: 'Mai mult stau jos',
          description: 'Muncă de birou, puțină mișcare',
        },
        lowActive: {
          title: 'Mișcare ușoară',
          description: 'Stau în picioare, merg pe jos, treburi zilnice',
        },
        active: {
          title: 'Activă',
          description: 'În mișcare aproape toată ziua',
        },
        veryActive: {
          title: 'Foarte activă',
          description: 'Muncă fizică sau antrenament intens zilnic',
        },
      },
      before: {
        title: 'Ai mai urmărit vreodată caloriile?',
        tried: 'Am încercat, dar m-am oprit',
        never: 'Niciodată',
        stillDoing: 'O fac și acum',
      },
      goal: {
        title: 'Care este obiectivul tău principal?',
        loseWeight: 'Slăbire',
        maintainCurrentWeight: 'Mențin greutatea',
        gainWeight: 'Creștere în greutate',
      },
      motivation: {
        title: 'Ce vrei să îmbunătățești?',
        lookBetter: 'Să arăt mai bine',
        feelMoreConfident: 'Să am mai multă încredere în mine',
        improveOverallHealth: 'Să-mi îmbunătățesc sănătatea',
        haveMoreEnergy: 'Să am mai multă energie',
        reduceStress: 'Să reduc stresul',
        supportMyImmuneHealth: 'Să-mi susțin imunitatea',
        improveFocusAndClarity: 'Să mă concentrez și să gândesc mai clar',
        detoxAndReset: 'Detox și reset',
        prepareForSpecialEvent: 'Să mă pregătesc pentru un eveniment special',
      },
      weAreHere: {
        title: 'Suntem alături de tine!',
        soundsGreat: 'Sună grozav',
        description: 'Unele zile vor fi ușoare, altele nu. Te însoțim în toate, până la obiectiv.',
      },
      longTerm: {
        title: 'Dovu oferă efecte de durată',
        subDescription: '80% dintre utilizatorii Dovu își mențin progresul și după șase luni',
      },
      birthday: {
        title: 'În ce an te-ai născut?',
        description: 'Vârsta ta ne ajută să-ți personalizăm planul de post',
      },
      units: {
        title: 'Ce unități folosești?',
        description: 'Sistemul ales se va aplica tuturor măsurătorilor din aplicație',
        metric: 'Metric (m, kg, ml)',
        imperial: 'Imperial (ft, lb, fl oz)',
      },
      height: {
        title: 'Ce înălțime ai?',
        description: 'E suficient și aproximativ',
      },
      weight: {
        title: 'Ce greutate ai?',
        description: 'E suficient și aproximativ',
      },
      targetWeight: {
        title: 'Introdu greutatea ta țintă',
        description: 'Așa îți va fi mai ușor să-ți urmărești progresul',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Să slăbești <highlight>{{value}}</highlight> este un obiectiv realist — și mai ușor decât crezi',
          gainWeight:
            'Să iei <highlight>{{value}}</highlight> este un obiectiv realist — și mai ușor decât crezi',
          maintainCurrentWeight:
            'Să-ți menții <highlight>{{value}}</highlight> e mai ușor decât crezi',
        },
        description:
          '92% dintre utilizatori spun că progresul cu Dovu se vede și că rezultatele durează',
        imReadyToStart: 'Sunt gata să încep',
      },
      workouts: {
        title: 'Cât de des te antrenezi?',
        description: 'Așa calculăm mai exact necesarul tău zilnic de calorii',
        regularly: {
          title: 'Regulat',
          description: 'De 3–5 ori pe săptămână sau mai mult',
        },
        sometimes: {
          title: 'Uneori',
          description: 'De 1–2 ori pe săptămână',
        },
        rarelyOrNever: {
          title: 'Rar sau niciodată',
          description: 'Mai puțin de o dată pe săptămână',
        },
      },
      speed: {
        titles: {
          default: 'Cât de repede vrei să-ți atingi obiectivul?',
          maintainCurrentWeight: 'E firesc ca greutatea să varieze',
        },
        sliderTitles: {
          loseWeight: 'Ritm de slăbire pe săptămână',
          gainWeight: 'Ritm de creștere în greutate pe săptămână',
        },
        slow: 'Lent',
        recommended: 'Recomandat',
        optimal: 'Optimal',
        fast: 'Rapid',
        dangerous: 'Periculos',
        notes: {
          loseWeight:
            'O scădere de {{value}} pe săptămână este un ritm sigur și sustenabil pentru majoritatea oamenilor',
          gainWeight:
            'O creștere rapidă în greutate ({{value}}/săptămână) poate grăbi rezultatele, dar poate aduce și mai multă grăsime',
          maintainCurrentWeight:
            'Poate varia cu {{value}} în cursul săptămânii. La oamenii sănătoși e normal și nu înseamnă că acumulezi sau pierzi grăsime',
        },
      },
      addCalories: {
        title: 'Să ajustăm caloriile când faci exerciții?',
        description: 'Așa eviți să mănânci prea puțin în zilele active',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Cu îndrumare, oamenii slăbesc mai mult decât singuri',
          gainWeight: 'Cu îndrumare, oamenii iau mai mult în greutate decât singuri',
          maintainCurrentWeight:
            'Cu îndrumare, oamenilor le e de două ori mai ușor să-și mențină greutatea decât singuri',
        },
        description:
          'Utilizatorii noștri spun că aplicația i-a ajutat să-și atingă obiectivele de slăbire pe termen lung.',
        note: 'Dovu te ajută să urmezi un plan și să te ții de el',
        goingSoloDesc: 'Pe cont propriu',
        withDovuDesc: 'Cu Dovu',
      },
      trackNutrition: {
        title: 'Cât de consecvent(ă) vrei să fii?',
        description: 'Chiar și seriile scurte formează obiceiuri puternice',
        days50: {
          title: '50 de zile la rând',
          description: 'Superb',
        },
        days30: {
          title: '30 de zile la rând',
          description: 'Incredibil',
        },
        days14: {
          title: '14 zile la rând',
          descriptionUpd: 'Excelent',
        },
        days7: {
          title: '7 zile la rând',
          description: 'Bine',
        },
      },
      habit: {
        title: 'Consecvența creează obiceiul',
        description:
          'Alege un moment pentru înregistrare și păstrează-l în fiecare zi. Curând va fi la fel de firesc ca spălatul pe dinți.',
        gotIt: 'Am înțeles!',
      },
      trackMeals: {
        title: 'Cum plănuiești să-ți urmărești mesele?',
        everyMeal: {
          title: 'Fiecare masă',
          description: 'Inclusiv gustările și băuturile',
        },
        onlyMainMeals: {
          title: 'Doar mesele principale',
          description: 'Micul dejun, prânzul și cina',
        },
        whenIRemember: {
          title: 'Când îmi amintesc',
          description: 'Un memento sau două îmi vor prinde bine',
        },
        occasionally: {
          title: 'Ocazional',
          description: 'Doar ca să verific din când în când',
        },
      },
      ultimateChoice: {
        title: 'Peste <highlight>200 DE MILIOANE</highlight> de înregistrări antrenează AI-ul Dovu',
        description:
          'Înregistrările reale ale utilizatorilor ajută Dovu să estimeze caloriile cu 92% acuratețe',
      },
      badEatingHabits: {
        title: 'Ce obiceiuri vrei să îmbunătățești?',
        iLoveChocolateAndCandy: 'Iubesc ciocolata și bomboanele',
        sodaIsMyBestFriend: 'Sucul acidulat e cel mai bun prieten al meu',
        iConsumeALotOfSaltyFood: 'Mănânc mult sărat',
        imAMidnightSnacker: 'Ronțăi la miezul nopții',
        junkFoodIsMyGuiltyPleasure: 'Fast-foodul e plăcerea mea vinovată',
        iEatWheneverIFeelBad: 'Mănânc când am o zi proastă',
        iTendToOvereat: 'Tind să mănânc prea mult',
        iWantsSayNoToADrink: 'Nu pot refuza un pahar',
        noneOfTheAbove: 'Niciunul dintre acestea',
      },
      dietType: {
        title: 'Care este tipul tău de dietă?',
        description: 'Ne ajută să-ți calibrăm planul personalizat',
        balanced: {
          title: 'Echilibrată',
          description: 'Câte puțin din toate, nimic interzis',
        },
        lowCarb: {
          title: 'Săracă în carbohidrați',
          description: 'Mai puțină pâine, paste și zahăr',
        },
        keto: {
          title: 'Keto',
          description: 'Aproape fără carbohidrați, multe grăsimi',
        },
        highProtein: {
          title: 'Bogată în proteine',
          description: 'Mai multă carne, pește, ouă și fasole',
        },
        lowFat: {
          title: 'Săracă în grăsimi',
          description: 'Alimente slabe, puțin ulei și unt',
        },
        vegetarian: {
          title: 'Vegetariană',
          description: 'Fără carne și pește',
        },
        balancedDescription: 'Ușor de ținut, acasă și când mănânci în oraș',
        lowCarbDescription: 'Energie constantă, cu mai puține dulciuri și făinoase',
        ketoDescription: 'Un plan strict pentru cine nu duce dorul pâinii',
        highProteinDescription: 'Îți ține de foame mai mult și îți susține mușchii',
        lowFatDescription: 'Mese mai ușoare, cu porții mai mari',
      },
      dietaryRestriction: {
        title: 'Ai restricții alimentare despre care ar trebui să știm?',
        lactoseFree: 'Fără lactoză',
        sugarFree: 'Fără zahăr',
        glutenFree: 'Fără gluten',
        nutFree: 'Fără fructe cu coajă și arahide',
        none: 'Niciuna',
      },
      clock: {
        title: 'Cum mâncăm e la fel de important ca ora la care mâncăm',
        description:
          'Orele regulate de masă te ajută să vii la masă cu poftă, nu cu o foame de lup.',
        gotIt: 'Am înțeles!',
      },
      countMeals: {
        title: 'Câte mese iei pe zi?',
      },
      fasting: {
        title: 'Ai încercat postul intermitent?',
        yeahIMDoingItNow: 'Da, îl țin acum',
        yeahTriedItButNotAnymore: 'Da, am încercat, dar m-am oprit',
        noButSoundsCool: 'Nu, dar sună fain',
        nopeNoIdeaWhatThatIs: 'Nu, habar n-am ce e',
        nopeAndIMNotInterested: 'Nu și nu mă interesează',
      },
      mealRouting: {
        title: 'La ce ore iei de obicei prima și ultima masă a zilei?',
        firstMeal: 'Prima masă',
        lastMeal: 'Ultima masă',
      },
      where: {
        title: 'Mănânci în oraș?',
        onlyAtHome: 'Doar acasă',
        sometimes: 'Uneori',
        often: 'Des',
      },
      notification: {
        title: 'Atinge-ți obiectivul mai repede și mai ușor 🚀',
        allowNotifications: 'Permite notificările',
        description:
          'Un mic semn la ora mesei e tot ce-ți trebuie ca să înregistrezi mai departe. Activează mementourile și ți-l trimitem noi.',
      },
      magic: {
        title: 'Îți personalizăm programul',
        customizingHealthPlan: 'Personalizăm planul de sănătate',
        applyingBmrFormula: 'Aplicăm formula BMR',
        estimatingYourMetabolicAge: 'Estimăm vârsta metabolică',
        finalizingResults: 'Finalizăm rezultatele',
      },
      personalPlan: {
        title: 'Felicitări!',
        description: 'Planul tău personal de sănătate e gata!',
        youCanReach: 'Poți ajunge la',
        reachDate: '{{value}} până la {{date}}!',
        kcalDay: 'kcal / zi',
        carbsPercent: 'Carbohidrați ({{value}}%)',
        proteinPercent: 'Proteine ({{value}}%)',
        fatPercent: 'Grăsimi ({{value}}%)',
        youCanEditThisAnytime: 'Poți schimba asta oricând',
        howToReachYourGoals: 'Cum îți atingi obiectivele',
        howToKeepYourWeight: 'Cum îți menții greutatea',
        youSeePositiveEffects: 'Vei vedea curând efecte bune asupra sănătății tale',
        letsGetStarted: 'Să începem!',
        trackYourFood: 'Înregistrează ce mănânci — fă-ți un obicei',
        followYourDailyCalorieRecommendation: 'Respectă recomandarea zilnică de calorii',
        balanceYourCarbs: 'Echilibrează carbohidrații, proteinele și grăsimile',
        reducedRiskOfDiabetes:
          'Alimentația sănătoasă și mișcarea pot reduce riscul de diabet de tip 2',
      },
      cheatMeal: {
        title: 'Vrei să mănânci ceva mai mult în weekend?',
        description:
          'Uneori, o masă de răsfăț în weekend te ajută să te ții mai ușor de obiective. E doar o idee <bold>— planul tău, regulile tale!</bold>',
        saturdaysSundays: 'Da, sâmbăta și duminica',
        fridaysSaturdaysSundays: 'Da, vinerea, sâmbăta și duminica',
        fridaysSaturdays: 'Da, vinerea și sâmbăta',
        noIdRatherNot: 'Nu, mai bine nu',
        notSureMaybe: 'Nu sunt sigur(ă), poate',
      },
      weekdays: {
        title: 'Nicio grijă, te ajutăm să rămâi pe drumul cel bun!',
        description:
          'În weekend, obiectivul tău caloric va fi mai mare, dacă planul permite: bucură-te de timpul liber! Așa, slăbitul durează mai mult.',
        keepingDescription:
          'Dacă planul permite, obiectivul tău caloric va fi mai mare în weekend și puțin mai mic în celelalte zile. Bucură-te de timpul liber!',
        gainingDescription:
          'În weekend, obiectivul tău caloric va fi mai mare: bucură-te de timpul liber!',
        cool: 'Super',
        weekendCalorieGoals: 'Obiectiv caloric de weekend',
      },
      review: {
        title: 'Lasă-ne o vorbă bună',
        appRatingBadge: {
          title: 'Rating general în magazin',
          description: 'Peste 100.000 de recenzii',
        },
        subtitle: 'Dovu e făcut pentru oameni ca tine',
        description: 'Peste 3.000.000 de utilizatori au încredere în noi',
        textOne:
          'Înainte renunțam la jurnalul alimentar după trei zile. Acum fac o poză 📸 și Dovu mi-a înregistrat prânzul! Fără cântar, fără căutări. M-a cucerit!',
        textTwo:
          'Dovu se descurcă din poză până și cu tocănița bunicii! Mai corectez câte un ingredient și gata. Acum o folosește toată familia.',
        textThree:
          'Fotografiez farfuria înainte de prima gură și Dovu face restul! Durează câteva secunde. În sfârșit știu ce mănânc.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Cât de des ați consumat alimente bogate în fibre săptămâna trecută?',
        everyDay: 'În fiecare zi',
        aFewTimes: 'De câteva ori',
        rarely: 'Rar',
        hardToRemember: 'Greu de spus',
      },
      energyDipsFrequency: {
        title: 'Aveți des căderi de energie?',
        daily: 'Zilnic',
        fewTimesWeek: 'De câteva ori pe săptămână',
        rarely: 'Rar',
        notSure: 'Nu sunt sigur(ă)',
      },
      wakeRested: {
        title: 'Vă treziți odihnit(ă)?',
        almostAlways: 'Aproape mereu',
        often: 'Des',
        sometimes: 'Uneori',
        rarely: 'Rar',
        never: 'Niciodată',
      },
      dietAffectsSleep: {
        title: 'Alimentația vă afectează somnul?',
        yes: 'Da',
        sometimes: 'Uneori',
        no: 'Nu',
        dontKnow: 'Nu știu',
      },
      goalApproach: {
        title: 'Cum ați dori să vă atingeți obiectivul?',
        onMyOwn: 'Pe cont propriu',
        withPartner: 'Cu altcineva',
        inGroup: 'Într-un grup',
        notSureYet: 'Încă nu sunt sigur(ă)',
      },
      healthData: {
        button: 'Activați sincronizarea',
        later: 'Mai târziu',
        descriptionAndroid:
          'Conectați Health Connect ca să vă urmăriți automat activitatea, pașii și caloriile arse — veți avea date exacte, vă veți controla mai bine alimentația și vă veți atinge mai repede obiectivele',
      },
      healthConditions: {
        title: 'Ai vreuna dintre următoarele afecțiuni?',
        description: 'Dacă da, arată-i planul medicului tău înainte să începi',
        depression: 'Depresie / anxietate',
        highBloodPressure: 'Hipertensiune arterială',
        highCholesterol: 'Colesterol mărit',
        heartDesease: 'Boli de inimă',
        other: 'Altele',
        noneOfTheAbove: 'Niciuna dintre acestea',
      },
      diabetes: {
        title: 'Ți s-a pus diagnosticul de diabet?',
        type1: 'Tip 1',
        type2: 'Tip 2',
        preDiabetes: 'Prediabet',
        no: 'Nu',
      },
      weightLossMedication: {
        title: 'Iei medicamente pentru slăbit?',
        description: 'De exemplu Ozempic, Wegovy sau similare',
        yes: 'Da',
        no: 'Nu',
        consideringIt: 'Mă gândesc la asta',
      },
      eatingDisorder: {
        title: 'Ai în prezent un diagnostic de tulburare de alimentație?',
        description: 'De exemplu bulimie, anorexie sau similare',
        yes: 'Da',
        no: 'Nu',
      },
      empathy: {
        title: 'Îți mulțumim că ai împărtășit',
        description:
          'Corpul și obiectivul tău dau formă planului; arată-i-l și medicului tău. Dovu te va ajuta să-ți formezi obiceiuri mai sănătoase, masă cu masă.',
      },
      camera: {
        note: 'Încadrează toată farfuria',
      },
      logFirstMeal: {
        title: 'Pune-ți obiectivul în mișcare!\n<green>Înregistrează-ți prima masă!</green>',
        description: 'Fă o poză la ce mănânci data viitoare. De numărat se ocupă Dovu.',
        addFirstMeal: 'Adaugă prima masă',
      },
      magicPhotoWaiting: {
        title: 'Un moment, te rugăm',
        settingThingsInMotion: 'Punem lucrurile în mișcare',
        adjustingThePlan: 'Ajustăm planul',
        gettingDovuReadyForYou: 'Pregătim Dovu pentru tine',
      },
    },
    mini: {
      intro: {
        title: 'Ești gata!\nAcum hai să-ți terminăm planul',
        description: 'Mai avem nevoie de câteva detalii ca să-ți configurăm profilul',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Camera ta este acum un tracker de nutriție',
        },
        longTerm: {
          title: 'Uită de numărat.\nFotografiază masa.',
          description:
            'Nu mai cântărești, nu mai cauți, nu mai scrii — Dovu înregistrează caloriile și macronutrienții dintr-o singură fotografie',
        },
        unhealthyHealthy: {
          title: '„Nesănătos” nu înseamnă mereu mai multe calorii',
          description:
            'Dovu îți arată ce e de fapt în mâncarea ta — așa poți mânca mai departe lucruri la care credeai că trebuie să renunți',
        },
        weAreHere: {
          title: 'dintre utilizatorii Dovu sunt încă pe drumul cel bun după șase luni',
          footnote: 'Conform unui sondaj printre utilizatorii Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Obiectiv și focus',
    bodyData: 'Date despre corp',
    lifestyle: 'Stil de viață',
    eatingHabits: 'Obiceiuri alimentare',
  },
  gotIt: 'Am înțeles',
  custom: 'Personalizat',
  barrierDifficulties: {
    question1: {
      title: 'Ce ți se pare cel mai greu când vrei să mănânci sănătos?',
      foodCravings: 'Poftele alimentare',
      lateNightSnacking: 'Gustările târzii',
      unhealthyHabits: 'Obiceiurile nesănătoase',
      test: 'Încearcă',
    },
    question2: {
      title: 'Ce te împiedică cel mai mult să fii consecvent(ă)?',
      busySchedule: 'Un program încărcat',
      tooManyRestrictions: 'Prea multe restricții',
      lackOfSupport: 'Lipsa de sprijin',
    },
    question3: {
      title: 'Care este cea mai mare provocare a ta?',
      lackOfTime: 'Prea puțin timp',
      cravings: 'Poftele',
      stayingConsistent: 'Să rămân consecvent(ă)',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'La ce dulciuri îți e cel mai greu să reduci?',
      sodaOrSweetDrinks: 'Sucuri sau băuturi dulci',
      junkFoodSnacks: 'Gustări nesănătoase',
      chocolateAndCandy: 'Ciocolată și bomboane',
    },
    question2: {
      title: 'Ce obicei ți se potrivește cel mai bine?',
      saltySnackCravings: 'Poftesc la gustări sărate',
      lateNightSnacking: 'Ronțăi noaptea târziu',
      eatingWhenStressed: 'Mănânc din cauza stresului',
    },
    question3: {
      title: 'Ce ți se întâmplă cel mai des?',
      tendToOvereat: 'Mănânc des mai mult decât îmi propun',
      portionsGetTooBig: 'Porțiile mele sunt des mai mari decât am nevoie',
      snackTooOften: 'Iau gustări prea des',
    },
    question4: {
      title: 'Cât de des bei alcool?',
      alcoholOften: 'Des',
      alcoholSometimes: 'Uneori',
      alcoholRarelyOrNever: 'Rar sau niciodată',
    },
  },
  eatingOutChallenge: {
    title: 'Ce e cel mai greu când mănânci în oraș?',
    fewHealthy: 'Puține opțiuni sănătoase',
    nothingFine: 'Nimic, e în regulă',
    notKnowingCalories: 'Nu știu câte calorii sunt',
    portionsTooBig: 'Porțiile sunt prea mari',
  },
  calorieGuessing: {
    title: 'Cât de ușor îți e să ghicești caloriile unei mese?',
    haveNoIdea: 'Habar n-am',
    easy: 'Ușor',
    moreOrLess: 'Așa și-așa',
    hard: 'Greu',
  },
  orderingStyle: {
    title: 'Când comanzi mâncare, cum alegi?',
    balance: 'Îmbin gustul cu sănătatea',
    healthiestOption: 'Aleg cea mai sănătoasă opțiune',
    goForTaste: 'Aleg după gust',
    dependsOnMood: 'Depinde de dispoziție',
  },
  alcoholRegularity: {
    title: 'Cât de des bei alcool?',
    moreThanOnce: 'Mai des decât o dată pe săptămână',
    fewAMonth: 'De câteva ori pe lună',
    fewAYear: 'De câteva ori pe an',
    doNotRemember: 'Nu-mi amintesc ultima dată',
  },
  alcoholAmount: {
    title: 'Când bei, cât bei de obicei?',
    oneDrink: 'Un singur pahar',
    twoToThree: 'Două sau trei',
    more: 'Mai mult de atât',
    doNotDrink: 'Nu beau alcool',
  },
  alcoholInsight: {
    title: 'Băuturile contează de două ori',
    subtitle:
      'Alcoolul adaugă calorii și singur, și prin masa din jurul lui. Și unele, și altele se trec ușor cu vederea.',
    note: 'Sursă: Kwok și colab., British Journal of Nutrition (2019)',
  },
};
