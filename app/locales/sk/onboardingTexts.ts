export const onboardingTexts = {
  onboarding: {
    next: 'Ďalej',
    skip: 'Preskočiť',
    pagesUpdated: {
      intro: {
        title: 'Sledovanie výživy s Dovu',
        description: 'Odfoťte jedlo a hneď máte zaznamenané aj jeho kalórie a makrá.',
        subDescription: 'Nič netreba vypisovať!',
        thatGood: 'Super!',
        alreadyHaveAccount: 'Už máte účet?',
        signIn: 'Prihlásiť sa',
      },
      gender: {
        title: 'Vyberte svoje pohlavie',
        description: 'Pomôže nám to presnejšie odhadnúť vašu potrebu kalórií',
        male: 'Muž',
        female: 'Žena',
        preferNotToAnswer: 'Radšej neodpovedať',
      },
      activityLevel: {
        title: 'Aký aktívny je váš bežný deň?',
        description: 'Pomôže nám to odhadnúť, koľko kalórií vaše telo denne spáli',
        sedentary: {
          title: 'Väčšinou sedím',
          description: 'Práca za stolom, málo pohybu',
        },
        lowActive: {
          title: 'Ľahký pohyb',
          description: 'Trochu chôdze, vybavovačky, domáce práce',
        },
        active: {
          title: 'Aktívny deň',
          description: 'Väčšinu dňa na nohách',
        },
        veryActive: {
          title: 'Veľmi aktívny deň',
          description: 'Fyzická práca alebo každý deň tvrdý tréning',
        },
      },
      before: {
        title: 'Sledovali ste už niekedy kalórie?',
        tried: 'Skúšal(a) som, ale prestal(a) som',
        never: 'Nikdy',
        stillDoing: 'Práve to robím',
      },
      goal: {
        title: 'Aký je váš hlavný cieľ?',
        loseWeight: 'Schudnúť',
        maintainCurrentWeight: 'Udržať si váhu',
        gainWeight: 'Pribrať',
      },
      motivation: {
        title: 'Čo by ste chceli zlepšiť?',
        lookBetter: 'Vyzerať lepšie',
        feelMoreConfident: 'Mať viac sebavedomia',
        improveOverallHealth: 'Zlepšiť si celkové zdravie',
        haveMoreEnergy: 'Mať viac energie',
        reduceStress: 'Znížiť stres',
        supportMyImmuneHealth: 'Podporiť svoju imunitu',
        improveFocusAndClarity: 'Lepšie sa sústrediť',
        detoxAndReset: 'Detox a reštart',
        prepareForSpecialEvent: 'Pripraviť sa na výnimočnú udalosť',
      },
      weAreHere: {
        title: 'Sme tu pre vás!',
        soundsGreat: 'Znie to skvele',
        description:
          'Niektoré dni budú ľahké a iné nie. Budeme s vami v každom z nich, až kým nedosiahnete svoj cieľ.',
      },
      longTerm: {
        title: 'Dovu prináša dlhodobý účinok',
        subDescription: '80 % používateľov Dovu si udrží pokrok aj po šiestich mesiacoch',
      },
      birthday: {
        title: 'V ktorom roku ste sa narodili?',
        description: 'Podľa vášho veku vám pripravíme pôstny plán na mieru',
      },
      units: {
        title: 'Aké jednotky používate?',
        description: 'Vybraný systém sa použije pre všetky miery v aplikácii',
        metric: 'Metrické (m, kg, ml)',
        imperial: 'Imperiálne (ft, lb, fl oz)',
      },
      height: {
        title: 'Koľko meriate?',
        description: 'Úplne stačí približný údaj',
      },
      weight: {
        title: 'Koľko vážite?',
        description: 'Úplne stačí približný údaj',
      },
      targetWeight: {
        title: 'Zadajte svoju cieľovú váhu',
        description: 'Uľahčí to sledovanie vášho pokroku',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Schudnúť <highlight>{{value}}</highlight> je realistický cieľ — a jednoduchšie, než si myslíte',
          gainWeight:
            'Pribrať <highlight>{{value}}</highlight> je realistický cieľ — a jednoduchšie, než si myslíte',
          maintainCurrentWeight:
            'Udržať si <highlight>{{value}}</highlight> je jednoduchšie, než si myslíte',
        },
        description:
          '92 % používateľov hovorí, že ich pokrok je s Dovu citeľný a výsledky im vydržia',
        imReadyToStart: 'Som pripravený/á začať',
      },
      workouts: {
        title: 'Ako často cvičíte?',
        description: 'Pomôže nám to presnejšie vypočítať vašu dennú potrebu kalórií',
        regularly: {
          title: 'Pravidelne',
          description: '3–5× týždenne alebo viac',
        },
        sometimes: {
          title: 'Niekedy',
          description: '1–2× týždenne',
        },
        rarelyOrNever: {
          title: 'Zriedka alebo nikdy',
          description: 'Menej ako raz týždenne',
        },
      },
      speed: {
        titles: {
          default: 'Ako rýchlo chcete dosiahnuť svoj cieľ?',
          maintainCurrentWeight: 'Vaša váha môže prirodzene kolísať',
        },
        sliderTitles: {
          loseWeight: 'Tempo chudnutia za týždeň',
          gainWeight: 'Tempo priberania za týždeň',
        },
        slow: 'Pomaly',
        recommended: 'Odporúčané',
        optimal: 'Optimálne',
        fast: 'Rýchlo',
        dangerous: 'Nebezpečné',
        notes: {
          loseWeight:
            'Chudnutie {{value}} za týždeň je pre väčšinu ľudí bezpečné a udržateľné tempo',
          gainWeight:
            'Rýchle priberanie ({{value}}/týždeň) môže urýchliť výsledky, no môže zvýšiť aj prírastok tuku',
          maintainCurrentWeight:
            'Počas týždňa sa môže meniť o {{value}}. U zdravých ľudí je to normálne a neznamená to, že priberáte alebo strácate tuk',
        },
      },
      addCalories: {
        title: 'Máme vám upraviť kalórie, keď cvičíte?',
        description: 'Aby ste v aktívne dni nejedli príliš málo',
      },
      looseTwice: {
        titles: {
          loseWeight: 'S podporou ľudia schudnú viac než bez nej',
          gainWeight: 'S podporou ľudia priberú viac než bez nej',
          maintainCurrentWeight: 'S podporou si ľudia udržia váhu dvakrát ľahšie než bez nej',
        },
        description:
          'Naši používatelia hovoria, že im aplikácia pomohla dosiahnuť trvalé výsledky pri chudnutí.',
        note: 'Dovu vám pomôže riadiť sa plánom a vytrvať pri ňom',
        goingSoloDesc: 'Sám/sama',
        withDovuDesc: 'S Dovu',
      },
      trackNutrition: {
        title: 'Akí vytrvalí chcete byť?',
        description: 'Aj krátke série budujú silné návyky',
        days50: {
          title: '50 dní po sebe',
          description: 'Vynikajúce',
        },
        days30: {
          title: '30 dní po sebe',
          description: 'Neuveriteľné',
        },
        days14: {
          title: '14 dní po sebe',
          descriptionUpd: 'Skvelé',
        },
        days7: {
          title: '7 dní po sebe',
          description: 'Dobré',
        },
      },
      habit: {
        title: 'Vytrvalosť buduje návyk',
        description:
          'Vyberte si chvíľu na zapisovanie a dodržte ju každý deň. Čoskoro to bude také samozrejmé ako umývanie zubov.',
        gotIt: 'Rozumiem!',
      },
      trackMeals: {
        title: 'Ako si plánujete zapisovať jedlá?',
        everyMeal: {
          title: 'Každé jedlo',
          description: 'Vrátane maškŕt a nápojov',
        },
        onlyMainMeals: {
          title: 'Len hlavné jedlá',
          description: 'Raňajky, obed a večeru',
        },
        whenIRemember: {
          title: 'Keď si spomeniem',
          description: 'Jedna či dve pripomienky pomôžu',
        },
        occasionally: {
          title: 'Príležitostne',
          description: 'Len občas, pre prehľad',
        },
      },
      ultimateChoice: {
        title: 'Dovu AI poháňa viac než <highlight>200 MILIÓNOV</highlight> záznamov jedál',
        description:
          'Vďaka skutočným záznamom používateľov odhaduje Dovu kalórie s 92 % presnosťou',
      },
      badEatingHabits: {
        title: 'Ktoré návyky chcete zlepšiť?',
        iLoveChocolateAndCandy: 'Milujem čokoládu a cukríky',
        sodaIsMyBestFriend: 'Limonáda je moja najlepšia kamarátka',
        iConsumeALotOfSaltyFood: 'Jem veľa slaného',
        imAMidnightSnacker: 'Som nočný maškrtník',
        junkFoodIsMyGuiltyPleasure: 'Fastfood je moje guilty pleasure',
        iEatWheneverIFeelBad: 'Jem vždy, keď mám zlú náladu',
        iTendToOvereat: 'Často sa prejedám',
        iWantsSayNoToADrink: 'Neviem odmietnuť drink',
        noneOfTheAbove: 'Nič z uvedeného',
      },
      dietType: {
        title: 'Aký je váš typ stravy?',
        description: 'Podľa neho nastavíme váš osobný plán',
        balanced: {
          title: 'Vyvážená',
          description: 'Zo všetkého trochu, nič nie je zakázané',
        },
        lowCarb: {
          title: 'Nízkosacharidová',
          description: 'Menej chleba, cestovín a cukru',
        },
        keto: {
          title: 'Keto',
          description: 'Takmer žiadne sacharidy, veľa tukov',
        },
        highProtein: {
          title: 'Vysokobielkovinová',
          description: 'Viac mäsa, rýb, vajec a strukovín',
        },
        lowFat: {
          title: 'Nízkotučná',
          description: 'Chudé potraviny, málo oleja a masla',
        },
        vegetarian: {
          title: 'Vegetariánska',
          description: 'Bez mäsa a rýb',
        },
        balancedDescription: 'Ľahko sa dodržiava doma aj v reštaurácii',
        lowCarbDescription: 'Stála energia, menej sladkostí a škrobov',
        ketoDescription: 'Prísny plán pre tých, ktorým chlieb nechýba',
        highProteinDescription: 'Dlhšie zasýti a podporí svaly',
        lowFatDescription: 'Ľahšie jedlá s väčšími porciami',
      },
      dietaryRestriction: {
        title: 'Máte nejaké stravovacie obmedzenia, o ktorých by sme mali vedieť?',
        lactoseFree: 'Bez laktózy',
        sugarFree: 'Bez cukru',
        glutenFree: 'Bez lepku',
        nutFree: 'Bez orechov a arašidov',
        none: 'Žiadne',
      },
      clock: {
        title: 'To, ako jeme, je rovnako dôležité ako to, kedy jeme',
        description: 'Vďaka pravidelnému času jedla prídete k stolu hladní, nie vyhladovaní.',
        gotIt: 'Rozumiem!',
      },
      countMeals: {
        title: 'Koľkokrát denne jete?',
      },
      fasting: {
        title: 'Vyskúšali ste už prerušovaný pôst?',
        yeahIMDoingItNow: 'Áno, práve ho držím',
        yeahTriedItButNotAnymore: 'Áno, skúšal(a) som, ale už nie',
        noButSoundsCool: 'Nie, ale znie to super',
        nopeNoIdeaWhatThatIs: 'Nie, netuším, čo to je',
        nopeAndIMNotInterested: 'Nie a nezaujíma ma to',
      },
      mealRouting: {
        title: 'Kedy zvyčajne jete prvé a posledné jedlo dňa?',
        firstMeal: 'Prvé jedlo',
        lastMeal: 'Posledné jedlo',
      },
      where: {
        title: 'Jedávate mimo domu?',
        onlyAtHome: 'Len doma',
        sometimes: 'Niekedy',
        often: 'Často',
      },
      notification: {
        title: 'Dosiahnite cieľ rýchlejšie a ľahšie 🚀',
        allowNotifications: 'Povoliť upozornenia',
        description:
          'Na pravidelné zapisovanie stačí krátke pripomenutie v čase jedla. Zapnite si pripomienky a my sa vám ozveme.',
      },
      magic: {
        title: 'Pripravujeme váš program',
        customizingHealthPlan: 'Prispôsobujeme váš plán zdravia',
        applyingBmrFormula: 'Používame vzorec BMR',
        estimatingYourMetabolicAge: 'Odhadujeme váš metabolický vek',
        finalizingResults: 'Dokončujeme výsledky',
      },
      personalPlan: {
        title: 'Gratulujeme!',
        description: 'Váš osobný plán zdravia je pripravený!',
        youCanReach: 'Môžete dosiahnuť',
        reachDate: '{{value}} do {{date}}!',
        kcalDay: 'kcal / deň',
        carbsPercent: 'Sacharidy ({{value}} %)',
        proteinPercent: 'Bielkoviny ({{value}} %)',
        fatPercent: 'Tuky ({{value}} %)',
        youCanEditThisAnytime: 'Kedykoľvek to môžete zmeniť',
        howToReachYourGoals: 'Ako dosiahnuť svoje ciele',
        howToKeepYourWeight: 'Ako si udržať váhu',
        youSeePositiveEffects: 'Priaznivý vplyv na svoje zdravie čoskoro pocítite',
        letsGetStarted: 'Poďme na to!',
        trackYourFood: 'Zapisujte si jedlo — vytvorte si návyk!',
        followYourDailyCalorieRecommendation: 'Držte sa odporúčaného denného príjmu kalórií',
        balanceYourCarbs: 'Vyvážte sacharidy, bielkoviny a tuky',
        reducedRiskOfDiabetes: 'Zdravá strava a viac pohybu môžu znížiť riziko cukrovky 2. typu',
      },
      cheatMeal: {
        title: 'Chcete cez víkend jesť o niečo viac?',
        description:
          'Niekedy „cheat meal“ cez víkend pomôže ľahšie sa držať svojich cieľov. Je to však len nápad <bold>— váš plán, vaše pravidlá!</bold>',
        saturdaysSundays: 'Áno, v sobotu a nedeľu',
        fridaysSaturdaysSundays: 'Áno, v piatok, sobotu a nedeľu',
        fridaysSaturdays: 'Áno, v piatok a sobotu',
        noIdRatherNot: 'Nie, radšej nie',
        notSureMaybe: 'Neviem… možno',
      },
      weekdays: {
        title: 'Nebojte sa, pomôžeme vám vytrvať!',
        description:
          'Cez víkend bude váš kalorický cieľ vyšší, ak to plán dovolí, tak si voľno užite! Chudnutie potom trvá dlhšie.',
        keepingDescription:
          'Ak to plán dovolí, bude váš kalorický cieľ cez víkend vyšší a v ostatné dni o niečo nižší. Užite si voľno!',
        gainingDescription: 'Cez víkend bude váš kalorický cieľ vyšší, tak si voľno užite!',
        cool: 'Super',
        weekendCalorieGoals: 'Kalorické ciele na víkend',
      },
      review: {
        title: 'Potešte nás hodnotením',
        appRatingBadge: {
          title: 'Celkové hodnotenie v obchode',
          description: '100k+ hodnotení aplikácie',
        },
        subtitle: 'Dovu je vytvorený pre ľudí ako vy',
        description: 'Dôveruje nám viac než 3 000 000 používateľov',
        textOne:
          'Každý stravovací denník som po troch dňoch vzdala. S Dovu len odfotím 📸 a obed je zapísaný! Žiadne váhy, žiadne hľadanie. Už by som nemenila!',
        textTwo:
          'Fotenie si poradí aj s babkiným gulášom! Občas opravím nejakú ingredienciu a hotovo. Dnes už appku používa celá rodina.',
        textThree:
          'Pred prvým sústom odfotím tanier — a to je všetko! S Dovu to trvá pár sekúnd. Konečne viem, čo jem.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Ako často ste minulý týždeň jedli potraviny bohaté na vlákninu?',
        everyDay: 'Každý deň',
        aFewTimes: 'Niekoľkokrát',
        rarely: 'Zriedka',
        hardToRemember: 'Ťažko si spomenúť',
      },
      energyDipsFrequency: {
        title: 'Mávate často poklesy energie?',
        daily: 'Denne',
        fewTimesWeek: 'Niekoľkokrát týždenne',
        rarely: 'Zriedka',
        notSure: 'Nie som si istý/istá',
      },
      wakeRested: {
        title: 'Budíte sa oddýchnutí?',
        almostAlways: 'Takmer vždy',
        often: 'Často',
        sometimes: 'Niekedy',
        rarely: 'Zriedka',
        never: 'Nikdy',
      },
      dietAffectsSleep: {
        title: 'Ovplyvňuje strava váš spánok?',
        yes: 'Áno',
        sometimes: 'Niekedy',
        no: 'Nie',
        dontKnow: 'Neviem',
      },
      goalApproach: {
        title: 'Ako by ste chceli dosiahnuť svoj cieľ?',
        onMyOwn: 'Sám/sama',
        withPartner: 'S partnerom/partnerkou',
        inGroup: 'V skupine',
        notSureYet: 'Ešte nie som rozhodnutý/rozhodnutá',
      },
      healthData: {
        button: 'Zapnúť synchronizáciu',
        later: 'Neskôr',
        descriptionAndroid:
          'Pripojte Health Connect a automaticky sledujte svoju aktivitu, kroky a spálené kalórie — získate presné údaje, lepšiu kontrolu nad stravou a svoje ciele dosiahnete rýchlejšie',
      },
      healthConditions: {
        title: 'Týka sa vás niečo z uvedeného?',
        description: 'Ak áno, ukážte plán lekárovi skôr, než začnete',
        depression: 'Depresia / úzkosť',
        highBloodPressure: 'Vysoký krvný tlak',
        highCholesterol: 'Vysoký cholesterol',
        heartDesease: 'Ochorenie srdca',
        other: 'Iné',
        noneOfTheAbove: 'Nič z uvedeného',
      },
      diabetes: {
        title: 'Diagnostikovali vám cukrovku?',
        type1: '1. typu',
        type2: '2. typu',
        preDiabetes: 'Predcukrovka',
        no: 'Nie',
      },
      weightLossMedication: {
        title: 'Užívate lieky na chudnutie?',
        description: 'Napríklad Ozempic, Wegovy alebo podobné',
        yes: 'Áno',
        no: 'Nie',
        consideringIt: 'Uvažujem o tom',
      },
      eatingDisorder: {
        title: 'Máte v súčasnosti diagnostikovanú poruchu príjmu potravy?',
        description: 'Patrí sem bulímia, anorexia a podobné poruchy',
        yes: 'Áno',
        no: 'Nie',
      },
      empathy: {
        title: 'Ďakujeme za dôveru',
        description:
          'Plán vychádza z vášho tela a cieľa; ukážte ho aj lekárovi. Dovu vám pomôže budovať zdravšie návyky, jedlo po jedle.',
      },
      camera: {
        note: 'Zmestite do záberu celý tanier',
      },
      logFirstMeal: {
        title: 'Rozbehnite svoj cieľ!\n<green>Zaznamenajte si prvé jedlo!</green>',
        description: 'Odfoťte najbližšie jedlo, ktoré si dáte. Dovu všetko spočíta.',
        addFirstMeal: 'Pridať prvé jedlo',
      },
      magicPhotoWaiting: {
        title: 'Chvíľku, prosím',
        settingThingsInMotion: 'Dávame veci do pohybu',
        adjustingThePlan: 'Upravujeme plán',
        gettingDovuReadyForYou: 'Pripravujeme Dovu pre vás',
      },
    },
    mini: {
      intro: {
        title: 'Ste dnu!\nTeraz dokončime váš plán',
        description: 'Na nastavenie profilu potrebujeme ešte pár údajov',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Z vašej kamery je denník výživy',
        },
        longTerm: {
          title: 'Zabudnite na počítanie.\nStačí odfotiť jedlo.',
          description:
            'Žiadne váženie, hľadanie ani písanie — Dovu zaznamená kalórie a makrá z jedinej fotky',
        },
        unhealthyHealthy: {
          title: '„Nezdravé“ neznamená vždy viac kalórií',
          description:
            'Dovu ukáže, čo vo vašom jedle naozaj je — a vy môžete ďalej jesť aj to, čoho ste sa už chceli vzdať',
        },
        weAreHere: {
          title: 'používateľov Dovu vytrvá aj po pol roku',
          footnote: 'Podľa prieskumu medzi používateľmi Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Cieľ a zameranie',
    bodyData: 'Telesné údaje',
    lifestyle: 'Životný štýl',
    eatingHabits: 'Stravovacie návyky',
  },
  gotIt: 'Chápem',
  custom: 'Na mieru',
  barrierDifficulties: {
    question1: {
      title: 'Čo je pre vás na zdravom stravovaní najťažšie?',
      foodCravings: 'Chute na jedlo',
      lateNightSnacking: 'Maškrtenie neskoro večer',
      unhealthyHabits: 'Nezdravé návyky',
      test: 'Test',
    },
    question2: {
      title: 'Čo vám najviac bráni vytrvať?',
      busySchedule: 'Nabitý program',
      tooManyRestrictions: 'Priveľa obmedzení',
      lackOfSupport: 'Chýbajúca podpora',
    },
    question3: {
      title: 'Čo je pre vás najväčšia výzva?',
      lackOfTime: 'Nedostatok času',
      cravings: 'Chute na jedlo',
      stayingConsistent: 'Vytrvať',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Ktoré sladkosti je pre vás najťažšie obmedziť?',
      sodaOrSweetDrinks: 'Limonády a sladené nápoje',
      junkFoodSnacks: 'Nezdravé snacky',
      chocolateAndCandy: 'Čokoláda a cukríky',
    },
    question2: {
      title: 'Ktorý zvyk vás najlepšie vystihuje?',
      saltySnackCravings: 'Chuť na slané maškrty',
      lateNightSnacking: 'Maškrtenie neskoro večer',
      eatingWhenStressed: 'Jedenie v strese',
    },
    question3: {
      title: 'Čo sa vám stáva najčastejšie?',
      tendToOvereat: 'Často zjem viac, než som chcel(a)',
      portionsGetTooBig: 'Moje porcie sú často väčšie, než potrebujem',
      snackTooOften: 'Príliš často maškrtím',
    },
    question4: {
      title: 'Ako často pijete alkohol?',
      alcoholOften: 'Často',
      alcoholSometimes: 'Niekedy',
      alcoholRarelyOrNever: 'Zriedka alebo nikdy',
    },
  },
  eatingOutChallenge: {
    title: 'Čo je pre vás najťažšie, keď jete mimo domu?',
    fewHealthy: 'Málo zdravých možností',
    nothingFine: 'Nič, je to v pohode',
    notKnowingCalories: 'Nepoznám kalórie',
    portionsTooBig: 'Porcie sú príliš veľké',
  },
  calorieGuessing: {
    title: 'Ako ľahko odhadnete kalórie v jedle?',
    haveNoIdea: 'Vôbec netuším',
    easy: 'Ľahko',
    moreOrLess: 'Tak‑tak',
    hard: 'Ťažko',
  },
  orderingStyle: {
    title: 'Podľa čoho si vyberáte, keď si objednávate jedlo?',
    balance: 'Hľadám rovnováhu chuti a zdravia',
    healthiestOption: 'Vyberiem si to najzdravšie',
    goForTaste: 'Rozhoduje chuť',
    dependsOnMood: 'Podľa nálady',
  },
  alcoholRegularity: {
    title: 'Ako často pijete alkohol?',
    moreThanOnce: 'Viac ako raz týždenne',
    fewAMonth: 'Niekoľkokrát za mesiac',
    fewAYear: 'Niekoľkokrát za rok',
    doNotRemember: 'Nepamätám si, kedy naposledy',
  },
  alcoholAmount: {
    title: 'Keď pijete, koľko to zvyčajne býva?',
    oneDrink: 'Len jeden drink',
    twoToThree: 'Dva alebo tri',
    more: 'Viac než tri',
    doNotDrink: 'Alkohol nepijem',
  },
  alcoholInsight: {
    title: 'Drinky sa rátajú dvakrát',
    subtitle:
      'Alkohol má kalórie sám osebe a ďalšie prídu s jedlom, ktoré k nemu zjeme. Oboje sa ľahko prehliadne.',
    note: 'Zdroj: Kwok et al., British Journal of Nutrition (2019)',
  },
};
