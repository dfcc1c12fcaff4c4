export const onboardingTexts = {
  onboarding: {
    next: 'Další',
    skip: 'Přeskočit',
    pagesUpdated: {
      intro: {
        title: 'Sledování výživy s Dovu',
        description: 'Vyfoťte jídlo a hned máte zapsané i jeho kalorie a makra.',
        subDescription: 'Nic není potřeba vypisovat!',
        thatGood: 'Super!',
        alreadyHaveAccount: 'Už máte účet?',
        signIn: 'Přihlásit se',
      },
      gender: {
        title: 'Vyberte své pohlaví',
        description: 'Pomůže nám to přesněji odhadnout, kolik kalorií potřebujete',
        male: 'Muž',
        female: 'Žena',
        preferNotToAnswer: 'Nechci odpovídat',
      },
      activityLevel: {
        title: 'Jak aktivní je váš běžný den?',
        description: 'Pomůže nám to odhadnout, kolik kalorií vaše tělo denně spálí',
        sedentary: {
          title: 'Většinou sedím',
          description: 'Práce u stolu, málo pohybu',
        },
        lowActive: {
          title: 'Lehký pohyb',
          description: 'Trochu chůze, pochůzky, domácí práce',
        },
        active: {
          title: 'Aktivní den',
          description: 'Většinu dne na nohou',
        },
        veryActive: {
          title: 'Velmi aktivní den',
          description: 'Fyzická práce nebo každý den tvrdý trénink',
        },
      },
      before: {
        title: 'Sledoval/a jste už někdy kalorie?',
        tried: 'Už jsem to zkoušel/a',
        never: 'Nikdy',
        stillDoing: 'Právě to dělám',
      },
      goal: {
        title: 'Jaký je váš hlavní cíl?',
        loseWeight: 'Zhubnout',
        maintainCurrentWeight: 'Udržet si hmotnost',
        gainWeight: 'Přibrat',
      },
      motivation: {
        title: 'Co chcete zlepšit?',
        lookBetter: 'Vypadat lépe',
        feelMoreConfident: 'Mít víc sebevědomí',
        improveOverallHealth: 'Zlepšit si celkové zdraví',
        haveMoreEnergy: 'Mít víc energie',
        reduceStress: 'Snížit stres',
        supportMyImmuneHealth: 'Podpořit svou imunitu',
        improveFocusAndClarity: 'Lépe se soustředit',
        detoxAndReset: 'Detox a restart',
        prepareForSpecialEvent: 'Připravit se na výjimečnou událost',
      },
      weAreHere: {
        title: 'Jsme tu pro vás!',
        soundsGreat: 'Zní to skvěle',
        description:
          'Některé dny budou snadné a jiné ne. Budeme s vámi v každém z nich, dokud nedojdete k cíli.',
      },
      longTerm: {
        title: 'Dovu přináší dlouhodobý efekt',
        subDescription: '80 % uživatelů Dovu si udrží pokrok i po šesti měsících',
      },
      birthday: {
        title: 'Ve kterém roce jste se narodil/a?',
        description: 'Podle vašeho věku vám připravíme půstní plán na míru',
      },
      units: {
        title: 'Jaké jednotky používáte?',
        description: 'Vybraný systém se použije pro všechny míry v aplikaci',
        metric: 'Metrické (m, kg, ml)',
        imperial: 'Imperiální (ft, lb, fl oz)',
      },
      height: {
        title: 'Kolik měříte?',
        description: 'Úplně stačí přibližný údaj',
      },
      weight: {
        title: 'Kolik vážíte?',
        description: 'Úplně stačí přibližný údaj',
      },
      targetWeight: {
        title: 'Zadejte svou cílovou hmotnost',
        description: 'Bude se vám tak lépe sledovat pokrok',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Zhubnout <highlight>{{value}}</highlight> je realistický cíl — a jednodušší, než si myslíte',
          gainWeight:
            'Přibrat <highlight>{{value}}</highlight> je realistický cíl — a jednodušší, než si myslíte',
          maintainCurrentWeight:
            'Udržet si <highlight>{{value}}</highlight> je jednodušší, než si myslíte',
        },
        description: '92 % uživatelů říká, že s Dovu vidí pokrok a výsledky jim vydrží',
        imReadyToStart: 'Jsem připraven/a začít',
      },
      workouts: {
        title: 'Jak často cvičíte?',
        description: 'Pomůže nám to přesněji spočítat, kolik kalorií denně potřebujete',
        regularly: {
          title: 'Pravidelně',
          description: '3–5× týdně nebo víc',
        },
        sometimes: {
          title: 'Někdy',
          description: '1–2× týdně',
        },
        rarelyOrNever: {
          title: 'Zřídka nebo nikdy',
          description: 'Méně než 1× týdně',
        },
      },
      speed: {
        titles: {
          default: 'Jak rychle chcete dosáhnout svého cíle?',
          maintainCurrentWeight: 'Vaše hmotnost může přirozeně kolísat',
        },
        sliderTitles: {
          loseWeight: 'Tempo hubnutí za týden',
          gainWeight: 'Tempo přibírání za týden',
        },
        slow: 'Pomalu',
        recommended: 'Doporučeno',
        optimal: 'Optimální',
        fast: 'Rychle',
        dangerous: 'Nebezpečné',
        notes: {
          loseWeight: 'Úbytek {{value}} týdně je pro většinu lidí bezpečné a udržitelné tempo',
          gainWeight:
            'Rychlé přibírání ({{value}}/týden) může urychlit výsledky, ale také zvýšit přírůstek tuku',
          maintainCurrentWeight:
            'Během týdne se může měnit o {{value}}. U zdravých lidí je to normální a neznamená to, že přibíráte nebo ztrácíte tuk',
        },
      },
      addCalories: {
        title: 'Máme vám upravit kalorie, když cvičíte?',
        description: 'Ať v aktivní dny nejíte příliš málo',
      },
      looseTwice: {
        titles: {
          loseWeight: 'S podporou lidé zhubnou víc než bez ní',
          gainWeight: 'S podporou lidé přiberou víc než bez ní',
          maintainCurrentWeight: 'S podporou si lidé udrží hmotnost dvakrát snáz než bez ní',
        },
        description:
          'Naši uživatelé říkají, že jim aplikace pomohla dosáhnout trvalých výsledků při hubnutí.',
        note: 'Dovu vám pomůže držet se plánu a vydržet',
        goingSoloDesc: 'Sám/sama',
        withDovuDesc: 'S Dovu',
      },
      trackNutrition: {
        title: 'Jak důslední chcete být?',
        description: 'I krátké série budují silné návyky',
        days50: {
          title: '50 dní v řadě',
          description: 'Vynikající',
        },
        days30: {
          title: '30 dní v řadě',
          description: 'Neuvěřitelné',
        },
        days14: {
          title: '14 dní v řadě',
          descriptionUpd: 'Skvělé',
        },
        days7: {
          title: '7 dní v řadě',
          description: 'Dobré',
        },
      },
      habit: {
        title: 'Důslednost buduje návyk',
        description:
          'Vyberte si chvíli na zapisování a každý den ji dodržte. Brzy to bude stejně samozřejmé jako čištění zubů.',
        gotIt: 'Rozumím!',
      },
      trackMeals: {
        title: 'Jak si plánujete zapisovat jídla?',
        everyMeal: {
          title: 'Každé jídlo',
          description: 'Včetně svačin a nápojů',
        },
        onlyMainMeals: {
          title: 'Jen hlavní jídla',
          description: 'Snídani, oběd a večeři',
        },
        whenIRemember: {
          title: 'Když si vzpomenu',
          description: 'Jedna dvě připomínky pomůžou',
        },
        occasionally: {
          title: 'Občas',
          description: 'Jen pro přehled',
        },
      },
      ultimateChoice: {
        title: 'Dovu AI pohání přes <highlight>200 MILIONŮ</highlight> záznamů jídel',
        description: 'Díky skutečným záznamům uživatelů odhaduje Dovu kalorie s přesností 92 %',
      },
      badEatingHabits: {
        title: 'Které návyky chcete zlepšit?',
        iLoveChocolateAndCandy: 'Miluju čokoládu a bonbony',
        sodaIsMyBestFriend: 'Limonáda je moje nejlepší kamarádka',
        iConsumeALotOfSaltyFood: 'Jím hodně slaného',
        imAMidnightSnacker: 'V noci chodím do ledničky',
        junkFoodIsMyGuiltyPleasure: 'Fast food je moje slabost',
        iEatWheneverIFeelBad: 'Jím, když mám špatnou náladu',
        iTendToOvereat: 'Často se přejídám',
        iWantsSayNoToADrink: 'Neumím odmítnout drink',
        noneOfTheAbove: 'Nic z uvedeného',
      },
      dietType: {
        title: 'Jaký je váš typ stravy?',
        description: 'Podle něj nastavíme váš osobní plán',
        balanced: {
          title: 'Vyvážená',
          description: 'Od všeho trochu, nic není zakázané',
        },
        lowCarb: {
          title: 'Nízkosacharidová',
          description: 'Méně chleba, těstovin a cukru',
        },
        keto: {
          title: 'Keto',
          description: 'Téměř žádné sacharidy, hodně tuků',
        },
        highProtein: {
          title: 'Vysokobílkovinná',
          description: 'Víc masa, ryb, vajec a luštěnin',
        },
        lowFat: {
          title: 'Nízkotučná',
          description: 'Libové potraviny, málo oleje a másla',
        },
        vegetarian: {
          title: 'Vegetariánská',
          description: 'Bez masa a ryb',
        },
        balancedDescription: 'Snadno se dodržuje doma i v restauraci',
        lowCarbDescription: 'Stálá energie, méně sladkostí a škrobů',
        ketoDescription: 'Přísný plán pro ty, komu chleba nechybí',
        highProteinDescription: 'Zasytí na delší dobu a podpoří svaly',
        lowFatDescription: 'Lehčí jídla s většími porcemi',
      },
      dietaryRestriction: {
        title: 'Máte nějaká stravovací omezení, o kterých bychom měli vědět?',
        lactoseFree: 'Bez laktózy',
        sugarFree: 'Bez cukru',
        glutenFree: 'Bez lepku',
        nutFree: 'Bez ořechů a arašídů',
        none: 'Žádná',
      },
      clock: {
        title: 'To, jak jíme, je stejně důležité jako to, kdy jíme',
        description: 'Díky pravidelné době jídla přijdete ke stolu s chutí, ne s vlčím hladem.',
        gotIt: 'Rozumím!',
      },
      countMeals: {
        title: 'Kolikrát denně jíte?',
      },
      fasting: {
        title: 'Zkoušel/a jste už přerušovaný půst?',
        yeahIMDoingItNow: 'Ano, právě ho držím',
        yeahTriedItButNotAnymore: 'Ano, zkoušel/a jsem to, ale už ne',
        noButSoundsCool: 'Ne, ale zní to super',
        nopeNoIdeaWhatThatIs: 'Ne, netuším, co to je',
        nopeAndIMNotInterested: 'Ne a nezajímá mě to',
      },
      mealRouting: {
        title: 'Kdy obvykle jíte první a poslední jídlo dne?',
        firstMeal: 'První jídlo',
        lastMeal: 'Poslední jídlo',
      },
      where: {
        title: 'Jíte i mimo domov?',
        onlyAtHome: 'Jen doma',
        sometimes: 'Někdy',
        often: 'Často',
      },
      notification: {
        title: 'Dosáhněte cíle rychleji a snáz 🚀',
        allowNotifications: 'Povolit oznámení',
        description:
          'K pravidelnému zapisování stačí krátké připomenutí v době jídla. Zapněte si připomínky a my se vám ozveme.',
      },
      magic: {
        title: 'Ladíme váš program',
        customizingHealthPlan: 'Přizpůsobujeme váš plán zdraví',
        applyingBmrFormula: 'Používáme vzorec BMR',
        estimatingYourMetabolicAge: 'Odhadujeme váš metabolický věk',
        finalizingResults: 'Dokončujeme výsledky',
      },
      personalPlan: {
        title: 'Gratulujeme!',
        description: 'Váš osobní plán zdraví je připravený!',
        youCanReach: 'Můžete dosáhnout',
        reachDate: '{{value}} do {{date}}!',
        kcalDay: 'kcal / den',
        carbsPercent: 'Sacharidy ({{value}}%)',
        proteinPercent: 'Bílkoviny ({{value}}%)',
        fatPercent: 'Tuky ({{value}}%)',
        youCanEditThisAnytime: 'Kdykoli to můžete změnit',
        howToReachYourGoals: 'Jak dosáhnout svých cílů',
        howToKeepYourWeight: 'Jak si udržet hmotnost',
        youSeePositiveEffects: 'Příznivý vliv na své zdraví brzy pocítíte',
        letsGetStarted: 'Pojďme na to!',
        trackYourFood: 'Zapisujte si jídlo — udělejte z toho zvyk',
        followYourDailyCalorieRecommendation: 'Držte se doporučeného denního příjmu kalorií',
        balanceYourCarbs: 'Vyvažte sacharidy, bílkoviny a tuky',
        reducedRiskOfDiabetes: 'Zdravá strava a víc pohybu mohou snížit riziko cukrovky 2. typu',
      },
      cheatMeal: {
        title: 'Chcete o víkendech jíst o něco víc?',
        description:
          'Někdy „cheat meal“ o víkendu pomůže snáz se držet svých cílů. Je to ale jen nápad <bold>— váš plán, vaše pravidla!</bold>',
        saturdaysSundays: 'Ano, v sobotu a v neděli',
        fridaysSaturdaysSundays: 'Ano, v pátek, v sobotu a v neděli',
        fridaysSaturdays: 'Ano, v pátek a v sobotu',
        noIdRatherNot: 'Ne, raději ne',
        notSureMaybe: 'Nevím, možná',
      },
      weekdays: {
        title: 'Žádné obavy — pomůžeme vám držet se plánu!',
        description:
          'O víkendech bude váš kalorický cíl vyšší, pokud to plán dovolí, tak si volno užijte! Hubnutí pak trvá déle.',
        keepingDescription:
          'Pokud to plán dovolí, bude váš kalorický cíl o víkendech vyšší a v ostatní dny o něco nižší. Užijte si volno!',
        gainingDescription: 'O víkendech bude váš kalorický cíl vyšší, tak si volno užijte!',
        cool: 'Super',
        weekendCalorieGoals: 'Víkendové kalorické cíle',
      },
      review: {
        title: 'Potěšte nás hodnocením',
        appRatingBadge: {
          title: 'Celkové hodnocení v obchodě',
          description: '100 tis.+ recenzí',
        },
        subtitle: 'Dovu je dělaný pro lidi jako vy',
        description: 'Důvěřuje nám 3 000 000+ uživatelů',
        textOne:
          'Každý jídelní deník jsem po třech dnech vzdala. Teď jen vyfotím 📸 a oběd je zapsaný! Žádné váhy, žádné hledání. Miluju to!',
        textTwo:
          'Zapisování podle fotek v Dovu si poradí i s babiččiným gulášem! Občas opravím nějakou ingredienci a hotovo. Dneska už to používá celá rodina.',
        textThree:
          'Před prvním soustem vyfotím talíř — a to je všechno! Zabere to pár vteřin. Konečně vím, co jím. Doporučuju!',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Jak často jste minulý týden jedl/a potraviny bohaté na vlákninu?',
        everyDay: 'Každý den',
        aFewTimes: 'Několikrát',
        rarely: 'Zřídka',
        hardToRemember: 'Těžko si vzpomenout',
      },
      energyDipsFrequency: {
        title: 'Míváte často poklesy energie?',
        daily: 'Denně',
        fewTimesWeek: 'Několikrát týdně',
        rarely: 'Zřídka',
        notSure: 'Nejsem si jistý/á',
      },
      wakeRested: {
        title: 'Budíte se svěží?',
        almostAlways: 'Téměř vždy',
        often: 'Často',
        sometimes: 'Někdy',
        rarely: 'Zřídka',
        never: 'Nikdy',
      },
      dietAffectsSleep: {
        title: 'Ovlivňuje strava váš spánek?',
        yes: 'Ano',
        sometimes: 'Někdy',
        no: 'Ne',
        dontKnow: 'Nevím',
      },
      goalApproach: {
        title: 'Jak chcete dosáhnout svého cíle?',
        onMyOwn: 'Sám/sama',
        withPartner: 'S partnerem/partnerkou',
        inGroup: 'Ve skupině',
        notSureYet: 'Ještě nevím',
      },
      healthData: {
        button: 'Zapnout synchronizaci',
        later: 'Později',
        descriptionAndroid:
          'Připojte Health Connect a automaticky sledujte svou aktivitu, kroky a spálené kalorie — získáte přesné údaje, lepší kontrolu nad stravou a svých cílů dosáhnete rychleji',
      },
      healthConditions: {
        title: 'Týká se vás něco z uvedeného?',
        description: 'Pokud ano, ukažte plán lékaři, než začnete',
        depression: 'Deprese / úzkost',
        highBloodPressure: 'Vysoký krevní tlak',
        highCholesterol: 'Vysoký cholesterol',
        heartDesease: 'Onemocnění srdce',
        other: 'Jiné',
        noneOfTheAbove: 'Nic z uvedeného',
      },
      diabetes: {
        title: 'Diagnostikovali vám cukrovku?',
        type1: '1. typu',
        type2: '2. typu',
        preDiabetes: 'Prediabetes',
        no: 'Ne',
      },
      weightLossMedication: {
        title: 'Užíváte léky na hubnutí?',
        description: 'Například Ozempic, Wegovy nebo podobné',
        yes: 'Ano',
        no: 'Ne',
        consideringIt: 'Uvažuji o tom',
      },
      eatingDisorder: {
        title: 'Máte v současnosti diagnostikovanou poruchu příjmu potravy?',
        description: 'Patří sem bulimie, anorexie a podobné poruchy',
        yes: 'Ano',
        no: 'Ne',
      },
      empathy: {
        title: 'Děkujeme za důvěru',
        description:
          'Plán vychází z vašeho těla a cíle; ukažte ho i lékaři. Dovu vám pomůže budovat zdravější návyky, jídlo po jídle.',
      },
      camera: {
        note: 'Ať je v záběru celý talíř',
      },
      logFirstMeal: {
        title: 'Rozjeďte svůj cíl!\n<green>Zapište si první jídlo!</green>',
        description: 'Vyfoťte příští jídlo, které si dáte. Dovu všechno spočítá.',
        addFirstMeal: 'Přidat první jídlo',
      },
      magicPhotoWaiting: {
        title: 'Okamžik, prosím',
        settingThingsInMotion: 'Uvádíme věci do pohybu',
        adjustingThePlan: 'Upravujeme plán',
        gettingDovuReadyForYou: 'Připravujeme Dovu právě pro vás',
      },
    },
    mini: {
      intro: {
        title: 'Jste tu správně!\nTeď dokončíme váš plán',
        description: 'K nastavení profilu potřebujeme ještě pár údajů',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Fotoaparát teď hlídá vaši výživu',
        },
        longTerm: {
          title: 'Zapomeňte na počítání.\nStačí vyfotit jídlo.',
          description:
            'Žádné vážení, hledání ani psaní — Dovu zapíše kalorie a makra z jediné fotky',
        },
        unhealthyHealthy: {
          title: '„Nezdravé“ neznamená vždy víc kalorií',
          description:
            'Dovu ukáže, co ve vašem jídle opravdu je — a vy můžete dál jíst i to, co jste si už chtěl/a odepřít',
        },
        weAreHere: {
          title: 'uživatelů Dovu vytrvá i po půl roce',
          footnote: 'Podle průzkumu mezi uživateli Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Cíl a zaměření',
    bodyData: 'Tělesné údaje',
    lifestyle: 'Životní styl',
    eatingHabits: 'Stravovací návyky',
  },
  gotIt: 'Rozumím',
  custom: 'Přizpůsobené',
  barrierDifficulties: {
    question1: {
      title: 'Co je pro vás na zdravém stravování nejtěžší?',
      foodCravings: 'Chutě na jídlo',
      lateNightSnacking: 'Mlsání pozdě večer',
      unhealthyHabits: 'Nezdravé návyky',
      test: 'Vyzkoušet',
    },
    question2: {
      title: 'Co vám nejvíc brání vytrvat?',
      busySchedule: 'Nabitý program',
      tooManyRestrictions: 'Příliš mnoho omezení',
      lackOfSupport: 'Chybějící podpora',
    },
    question3: {
      title: 'Co je pro vás největší výzva?',
      lackOfTime: 'Nedostatek času',
      cravings: 'Chutě na jídlo',
      stayingConsistent: 'Vytrvat',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Které sladkosti je pro vás nejtěžší omezit?',
      sodaOrSweetDrinks: 'Limonády a slazené nápoje',
      junkFoodSnacks: 'Nezdravé snacky',
      chocolateAndCandy: 'Čokoláda a bonbony',
    },
    question2: {
      title: 'Který zvyk vás nejlépe vystihuje?',
      saltySnackCravings: 'Chuť na slané snacky',
      lateNightSnacking: 'Mlsání pozdě večer',
      eatingWhenStressed: 'Jídlo ve stresu',
    },
    question3: {
      title: 'Co se vám stává nejčastěji?',
      tendToOvereat: 'Často sním víc, než chci',
      portionsGetTooBig: 'Moje porce jsou často větší, než potřebuji',
      snackTooOften: 'Mlsám příliš často',
    },
    question4: {
      title: 'Jak často pijete alkohol?',
      alcoholOften: 'Často',
      alcoholSometimes: 'Někdy',
      alcoholRarelyOrNever: 'Zřídka nebo nikdy',
    },
  },
  eatingOutChallenge: {
    title: 'Co je pro vás nejtěžší, když jíte mimo domov?',
    fewHealthy: 'Málo zdravých možností',
    nothingFine: 'Nic, je to v pohodě',
    notKnowingCalories: 'Neznám kalorie',
    portionsTooBig: 'Porce jsou příliš velké',
  },
  calorieGuessing: {
    title: 'Jak snadno odhadnete kalorie v jídle?',
    haveNoIdea: 'Vůbec netuším',
    easy: 'Snadno',
    moreOrLess: 'Tak napůl',
    hard: 'Těžko',
  },
  orderingStyle: {
    title: 'Podle čeho vybíráte, když si objednáváte jídlo?',
    balance: 'Hledám rovnováhu chuti a zdraví',
    healthiestOption: 'Vyberu si to nejzdravější',
    goForTaste: 'Rozhoduje chuť',
    dependsOnMood: 'Podle nálady',
  },
  alcoholRegularity: {
    title: 'Jak často pijete alkohol?',
    moreThanOnce: 'Víc než jednou týdně',
    fewAMonth: 'Několikrát za měsíc',
    fewAYear: 'Několikrát za rok',
    doNotRemember: 'Nepamatuji si, kdy naposledy',
  },
  alcoholAmount: {
    title: 'Když pijete, kolik toho obvykle bývá?',
    oneDrink: 'Jen jeden drink',
    twoToThree: 'Dva nebo tři',
    more: 'Víc než tři',
    doNotDrink: 'Alkohol nepiji',
  },
  alcoholInsight: {
    title: 'Drinky se počítají dvakrát',
    subtitle:
      'Alkohol má kalorie sám o sobě a další přijdou s jídlem, které k němu sníme. Obojí se snadno přehlédne.',
    note: 'Zdroj: Kwok a kol., British Journal of Nutrition (2019)',
  },
};
