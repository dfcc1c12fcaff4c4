export const onboardingTexts = {
  onboarding: {
    next: 'Naprej',
    skip: 'Preskoči',
    pagesUpdated: {
      intro: {
        title: 'Dovu – sledilnik prehrane',
        description:
          'Fotografirajte obrok in takoj bo zabeležen skupaj s kalorijami in makrohranili.',
        subDescription: 'Brez ročnega vnašanja!',
        thatGood: 'To je super!',
        alreadyHaveAccount: 'Že imate račun?',
        signIn: 'Prijava',
      },
      gender: {
        title: 'Izberite svoj spol',
        description: 'S tem podatkom natančneje ocenimo, koliko kalorij potrebujete',
        male: 'Moški',
        female: 'Ženska',
        preferNotToAnswer: 'Raje ne bi odgovoril/a',
      },
      activityLevel: {
        title: 'Kako aktiven je vaš običajen dan?',
        description: 'Tako lažje ocenimo, koliko kalorij vaše telo porabi na dan',
        sedentary: {
          title: 'Večinoma sedim',
          description: 'Delo za mizo, malo gibanja',
        },
        lowActive: {
          title: 'Malo gibanja',
          description: 'Nekaj hoje, opravki, gospodinjska dela',
        },
        active: {
          title: 'Aktiven/a',
          description: 'Večino dneva na nogah',
        },
        veryActive: {
          title: 'Zelo aktiven/a',
          description: 'Fizično delo ali naporen trening vsak dan',
        },
      },
      before: {
        title: 'Ste že kdaj spremljali kalorije?',
        tried: 'Sem že poskusil/a',
        never: 'Nikoli',
        stillDoing: 'To počnem zdaj',
      },
      goal: {
        title: 'Kaj je vaš glavni cilj?',
        loseWeight: 'Shujšati',
        maintainCurrentWeight: 'Ohraniti težo',
        gainWeight: 'Pridobiti težo',
      },
      motivation: {
        title: 'Kaj želite izboljšati?',
        lookBetter: 'Videz',
        feelMoreConfident: 'Samozavest',
        improveOverallHealth: 'Splošno zdravje',
        haveMoreEnergy: 'Več energije',
        reduceStress: 'Manj stresa',
        supportMyImmuneHealth: 'Odpornost',
        improveFocusAndClarity: 'Zbranost in bistrost',
        detoxAndReset: 'Razstrupljanje in nov začetek',
        prepareForSpecialEvent: 'Pripraviti se na poseben dogodek',
      },
      weAreHere: {
        title: 'Tukaj smo za vas!',
        soundsGreat: 'Zveni odlično',
        description:
          'Nekateri dnevi bodo lahki, drugi ne. Ob vas bomo v enih in drugih, vse do vašega cilja.',
      },
      longTerm: {
        title: 'Dovu zagotavlja dolgoročni učinek',
        subDescription: '80 % uporabnikov Dovu ohrani svoj napredek tudi po šestih mesecih',
      },
      birthday: {
        title: 'Katerega leta ste se rodili?',
        description: 'Glede na vašo starost bomo prilagodili vaš načrt postenja',
      },
      units: {
        title: 'Katere enote uporabljate?',
        description: 'Izbrani merski sistem bo veljal za vse mere v aplikaciji',
        metric: 'Metrski (m, kg, ml)',
        imperial: 'Imperialni (ft, lb, fl oz)',
      },
      height: {
        title: 'Kako visoki ste?',
        description: 'Približna višina povsem zadostuje',
      },
      weight: {
        title: 'Koliko tehtate?',
        description: 'Približna teža povsem zadostuje',
      },
      targetWeight: {
        title: 'Vnesite svojo ciljno težo',
        description: 'Tako boste lažje spremljali svoj napredek',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Izguba <highlight>{{value}}</highlight> je realen cilj — in lažja, kot si mislite',
          gainWeight:
            'Pridobiti <highlight>{{value}}</highlight> je realen cilj — in lažji, kot si mislite',
          maintainCurrentWeight:
            'Ohraniti <highlight>{{value}}</highlight> je lažje, kot si mislite',
        },
        description:
          '92 % uporabnikov pravi, da je njihov napredek z Dovu opazen in da rezultati trajajo',
        imReadyToStart: 'Pripravljen/a sem začeti',
      },
      workouts: {
        title: 'Kako pogosto vadite?',
        description: 'Tako natančneje izračunamo, koliko kalorij potrebujete na dan',
        regularly: {
          title: 'Redno',
          description: '3–5‑krat na teden ali več',
        },
        sometimes: {
          title: 'Včasih',
          description: '1–2‑krat na teden',
        },
        rarelyOrNever: {
          title: 'Redko ali nikoli',
          description: 'Manj kot enkrat na teden',
        },
      },
      speed: {
        titles: {
          default: 'Kako hitro želite doseči svoj cilj?',
          maintainCurrentWeight: 'Vaša teža lahko naravno niha',
        },
        sliderTitles: {
          loseWeight: 'Hitrost hujšanja na teden',
          gainWeight: 'Hitrost pridobivanja teže na teden',
        },
        slow: 'Počasi',
        recommended: 'Priporočeno',
        optimal: 'Optimalno',
        fast: 'Hitro',
        dangerous: 'Nevarno',
        notes: {
          loseWeight: 'Izguba {{value}} na teden je za večino ljudi varna in vzdržna hitrost',
          gainWeight:
            'Hitro pridobivanje teže ({{value}}/teden) lahko pospeši rezultate, vendar lahko prinese tudi več maščobe',
          maintainCurrentWeight:
            'Med tednom se lahko spreminja za {{value}}. Pri zdravih ljudeh je to običajno in ne pomeni, da pridobivate ali izgubljate maščobo',
        },
      },
      addCalories: {
        title: 'Naj prilagodimo kalorije, ko vadite?',
        description: 'Da na aktivne dni ne boste pojedli premalo',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Ljudje s podporo izgubijo več teže kot sami',
          gainWeight: 'Ljudje s podporo pridobijo več teže kot sami',
          maintainCurrentWeight: 'Ljudje s podporo dvakrat lažje ohranijo težo kot sami',
        },
        description:
          'Naši uporabniki pravijo, da jim je aplikacija pomagala doseči trajne rezultate pri hujšanju.',
        note: 'Dovu vam pomaga slediti načrtu in pri njem vztrajati',
        goingSoloDesc: 'Brez pomoči',
        withDovuDesc: 'Z Dovu',
      },
      trackNutrition: {
        title: 'Kako dosledni želite biti?',
        description: 'Tudi kratki nizi gradijo močne navade',
        days50: {
          title: '50 dni zapored',
          description: 'Vrhunsko',
        },
        days30: {
          title: '30 dni zapored',
          description: 'Neverjetno',
        },
        days14: {
          title: '14 dni zapored',
          descriptionUpd: 'Odlično',
        },
        days7: {
          title: '7 dni zapored',
          description: 'Dobro',
        },
      },
      habit: {
        title: 'Doslednost gradi navado',
        description:
          'Izberite trenutek za beleženje in se ga držite vsak dan. Kmalu bo tako samoumevno kot umivanje zob.',
        gotIt: 'Razumem!',
      },
      trackMeals: {
        title: 'Kako nameravate beležiti obroke?',
        everyMeal: {
          title: 'Vsak obrok',
          description: 'Vključno s prigrizki in pijačami',
        },
        onlyMainMeals: {
          title: 'Samo glavne obroke',
          description: 'Zajtrk, kosilo in večerjo',
        },
        whenIRemember: {
          title: 'Ko se spomnim',
          description: 'Kakšen opomnik bo v pomoč',
        },
        occasionally: {
          title: 'Občasno',
          description: 'Samo za hiter pregled',
        },
      },
      ultimateChoice: {
        title: 'Več kot <highlight>200 MILIJONOV</highlight> vnosov hrane poganja Dovu AI',
        description: 'Zaradi resničnih vnosov uporabnikov Dovu oceni kalorije z 92 % natančnostjo',
      },
      badEatingHabits: {
        title: 'Katere navade želite izboljšati?',
        iLoveChocolateAndCandy: 'Obožujem čokolado in bonbone',
        sodaIsMyBestFriend: 'Gazirana pijača je moja najboljša prijateljica',
        iConsumeALotOfSaltyFood: 'Jem veliko slane hrane',
        imAMidnightSnacker: 'Ponoči rad/a prigriznem',
        junkFoodIsMyGuiltyPleasure: 'Hitra hrana je moja pregreha',
        iEatWheneverIFeelBad: 'Jem, kadar sem slabe volje',
        iTendToOvereat: 'Pogosto se prenajedam',
        iWantsSayNoToADrink: 'Težko zavrnem kozarček',
        noneOfTheAbove: 'Nič od naštetega',
      },
      dietType: {
        title: 'Kakšna je vaša vrsta prehrane?',
        description: 'Po njej bomo prilagodili vaš osebni načrt',
        balanced: {
          title: 'Uravnotežena',
          description: 'Vsega po malem, nič ni prepovedano',
        },
        lowCarb: {
          title: 'Nizkohidratna',
          description: 'Manj kruha, testenin in sladkorja',
        },
        keto: {
          title: 'Keto',
          description: 'Skoraj brez ogljikovih hidratov, veliko maščob',
        },
        highProtein: {
          title: 'Visokobeljakovinska',
          description: 'Več mesa, rib, jajc in stročnic',
        },
        lowFat: {
          title: 'Nizkomaščobna',
          description: 'Pusta živila, malo olja in masla',
        },
        vegetarian: {
          title: 'Vegetarijanska',
          description: 'Brez mesa in rib',
        },
        balancedDescription: 'Enostavna doma in v restavraciji',
        lowCarbDescription: 'Stalna energija, manj sladkarij in škroba',
        ketoDescription: 'Strog načrt za tiste, ki kruha ne pogrešajo',
        highProteinDescription: 'Dlje nasiti in podpira mišice',
        lowFatDescription: 'Lažji obroki z večjimi porcijami',
      },
      dietaryRestriction: {
        title: 'Imate kakšne prehranske omejitve, za katere bi morali vedeti?',
        lactoseFree: 'Brez laktoze',
        sugarFree: 'Brez sladkorja',
        glutenFree: 'Brez glutena',
        nutFree: 'Brez oreščkov in arašidov',
        none: 'Nimam',
      },
      clock: {
        title: 'Kako jemo, je enako pomembno kot to, kdaj jemo',
        description: 'Z rednimi obroki boste k mizi prišli lačni, ne sestradani.',
        gotIt: 'Razumem!',
      },
      countMeals: {
        title: 'Koliko obrokov pojeste na dan?',
      },
      fasting: {
        title: 'Ste že poskusili prekinitveni post?',
        yeahIMDoingItNow: 'Da, ravno zdaj se postim',
        yeahTriedItButNotAnymore: 'Da, poskusil/a sem, zdaj pa ne več',
        noButSoundsCool: 'Ne, ampak zveni super',
        nopeNoIdeaWhatThatIs: 'Ne, nimam pojma, kaj je to',
        nopeAndIMNotInterested: 'Ne in me ne zanima',
      },
      mealRouting: {
        title: 'Kdaj običajno pojeste prvi in zadnji obrok dneva?',
        firstMeal: 'Prvi obrok',
        lastMeal: 'Zadnji obrok',
      },
      where: {
        title: 'Ali jeste tudi zunaj?',
        onlyAtHome: 'Samo doma',
        sometimes: 'Včasih',
        often: 'Pogosto',
      },
      notification: {
        title: 'Dosezite cilj hitreje in lažje 🚀',
        allowNotifications: 'Dovoli obvestila',
        description:
          'Za redno beleženje zadostuje kratek opomin ob obroku. Vklopite opomnike in oglasili se bomo.',
      },
      magic: {
        title: 'Prilagajamo vaš program',
        customizingHealthPlan: 'Sestavljamo vaš načrt za zdravje',
        applyingBmrFormula: 'Uporabljamo formulo BMR',
        estimatingYourMetabolicAge: 'Ocenjujemo vašo presnovno starost',
        finalizingResults: 'Zaključujemo rezultate',
      },
      personalPlan: {
        title: 'Čestitamo!',
        description: 'Vaš osebni načrt za zdravje je pripravljen!',
        youCanReach: 'Dosežete lahko',
        reachDate: '{{value}} do {{date}}!',
        kcalDay: 'kcal / dan',
        carbsPercent: 'Ogljikovi hidrati ({{value}}%)',
        proteinPercent: 'Beljakovine ({{value}}%)',
        fatPercent: 'Maščobe ({{value}}%)',
        youCanEditThisAnytime: 'To lahko kadar koli spremenite',
        howToReachYourGoals: 'Kako doseči svoje cilje',
        howToKeepYourWeight: 'Kako ohraniti svojo težo',
        youSeePositiveEffects: 'Kmalu boste občutili pozitivne učinke na zdravje',
        letsGetStarted: 'Začnimo!',
        trackYourFood: 'Beležite hrano — naj vam pride v navado',
        followYourDailyCalorieRecommendation: 'Držite se priporočenega dnevnega vnosa kalorij',
        balanceYourCarbs: 'Uravnotežite ogljikove hidrate, beljakovine in maščobe',
        reducedRiskOfDiabetes:
          'Dobra prehrana in več gibanja lahko zmanjšata tveganje za sladkorno bolezen tipa 2',
      },
      cheatMeal: {
        title: 'Bi ob koncih tedna radi jedli malo več?',
        description:
          'Včasih »cheat« obrok ob koncu tedna pomaga, da se lažje držite ciljev. Ampak to je samo ideja <bold>— vaš načrt, vaša pravila!</bold>',
        saturdaysSundays: 'Da, ob sobotah in nedeljah',
        fridaysSaturdaysSundays: 'Da, ob petkih, sobotah in nedeljah',
        fridaysSaturdays: 'Da, ob petkih in sobotah',
        noIdRatherNot: 'Ne, raje ne',
        notSureMaybe: 'Ne vem, morda',
      },
      weekdays: {
        title: 'Brez skrbi, pomagali vam bomo vztrajati!',
        description:
          'Ob koncih tedna bo vaš cilj kalorij višji, če načrt to dopušča, zato uživajte v prostem času! Hujšanje tako traja dlje.',
        keepingDescription:
          'Če načrt to dopušča, bo vaš cilj kalorij ob koncih tedna višji, druge dni pa malo nižji. Uživajte v prostem času!',
        gainingDescription:
          'Ob koncih tedna bo vaš cilj kalorij višji, zato uživajte v prostem času!',
        cool: 'Super',
        weekendCalorieGoals: 'Cilji kalorij za konec tedna',
      },
      review: {
        title: 'Razveselite nas z oceno',
        appRatingBadge: {
          title: 'Skupna ocena v trgovini',
          description: '100k+ ocen aplikacije',
        },
        subtitle: 'Dovu je ustvarjen za ljudi, kot ste vi',
        description: 'Zaupa nam več kot 3.000.000 uporabnikov',
        textOne:
          'Vsak dnevnik prehrane sem po treh dneh opustila. Zdaj samo slikam 📸 in kosilo je zabeleženo! Brez tehtanja, brez iskanja. Navdušena sem!',
        textTwo:
          'Beleženje s fotografijo v Dovu prepozna celo babičino enolončnico! Tu in tam popravim kakšno sestavino in to je to. Zdaj ga uporablja cela družina.',
        textThree:
          'Pred prvim grižljajem slikam krožnik — in to je vse! Traja nekaj sekund. Končno vem, kaj jem.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Kako pogosto ste prejšnji teden jedli hrano, bogato z vlakninami?',
        everyDay: 'Vsak dan',
        aFewTimes: 'Nekajkrat',
        rarely: 'Redko',
        hardToRemember: 'Težko se spomnim',
      },
      energyDipsFrequency: {
        title: 'Vam pogosto upade energija?',
        daily: 'Vsak dan',
        fewTimesWeek: 'Nekajkrat na teden',
        rarely: 'Redko',
        notSure: 'Ne vem',
      },
      wakeRested: {
        title: 'Se zbujate spočiti?',
        almostAlways: 'Skoraj vedno',
        often: 'Pogosto',
        sometimes: 'Včasih',
        rarely: 'Redko',
        never: 'Nikoli',
      },
      dietAffectsSleep: {
        title: 'Ali prehrana vpliva na vaš spanec?',
        yes: 'Da',
        sometimes: 'Včasih',
        no: 'Ne',
        dontKnow: 'Ne vem',
      },
      goalApproach: {
        title: 'Kako bi radi dosegli svoj cilj?',
        onMyOwn: 'Sam/a',
        withPartner: 'S partnerjem/partnerko',
        inGroup: 'V skupini',
        notSureYet: 'Še ne vem',
      },
      healthData: {
        button: 'Omogoči sinhronizacijo',
        later: 'Kasneje',
        descriptionAndroid:
          'Povežite Health Connect in samodejno spremljajte aktivnost, korake in porabljene kalorije — tako boste imeli točne podatke, boljši nadzor nad prehrano in hitreje dosegli svoje cilje',
      },
      healthConditions: {
        title: 'Imate kaj od naštetega?',
        description: 'V tem primeru pokažite načrt zdravniku, preden začnete',
        depression: 'Depresija / tesnoba',
        highBloodPressure: 'Visok krvni tlak',
        highCholesterol: 'Visok holesterol',
        heartDesease: 'Bolezen srca',
        other: 'Drugo',
        noneOfTheAbove: 'Nič od naštetega',
      },
      diabetes: {
        title: 'So vam diagnosticirali sladkorno bolezen?',
        type1: 'Tip 1',
        type2: 'Tip 2',
        preDiabetes: 'Prediabetes',
        no: 'Ne',
      },
      weightLossMedication: {
        title: 'Ali jemljete zdravila za hujšanje?',
        description: 'Na primer Ozempic, Wegovy ali podobna',
        yes: 'Da',
        no: 'Ne',
        consideringIt: 'Razmišljam o tem',
      },
      eatingDisorder: {
        title: 'Imate trenutno diagnosticirano motnjo hranjenja?',
        description: 'Sem spadajo bulimija, anoreksija in podobne motnje',
        yes: 'Da',
        no: 'Ne',
      },
      empathy: {
        title: 'Hvala za zaupanje',
        description:
          'Načrt izhaja iz vašega telesa in cilja; pokažite ga tudi zdravniku. Dovu vam bo pomagal graditi bolj zdrave navade, obrok za obrokom.',
      },
      camera: {
        note: 'V kadru naj bo cel krožnik',
      },
      logFirstMeal: {
        title: 'Začnite pot do svojega cilja!\n<green>Zabeležite prvi obrok!</green>',
        description: 'Fotografirajte naslednji obrok. Za štetje bo poskrbel Dovu.',
        addFirstMeal: 'Dodaj prvi obrok',
      },
      magicPhotoWaiting: {
        title: 'Trenutek, prosimo',
        settingThingsInMotion: 'Začenjamo',
        adjustingThePlan: 'Prilagajamo načrt',
        gettingDovuReadyForYou: 'Pripravljamo Dovu za vas',
      },
    },
    mini: {
      intro: {
        title: 'Vključeni ste!\nZdaj dokončajmo vaš načrt',
        description: 'Za nastavitev profila potrebujemo še nekaj podatkov',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Kamera je zdaj sledilnik prehrane',
        },
        longTerm: {
          title: 'Pozabite na štetje.\nSamo slikajte obrok.',
          description:
            'Brez tehtanja, iskanja ali tipkanja — Dovu zabeleži kalorije in makrohranila z ene same fotografije',
        },
        unhealthyHealthy: {
          title: '“Nezdravo” ne pomeni vedno več kalorij',
          description:
            'Dovu pokaže, kaj je v resnici v vaši hrani — zato lahko še naprej jeste tudi to, čemur ste se že želeli odpovedati',
        },
        weAreHere: {
          title: 'uporabnikov Dovu vztraja tudi po pol leta',
          footnote: 'Na podlagi ankete med uporabniki Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Cilj in osredotočenost',
    bodyData: 'Telesni podatki',
    lifestyle: 'Življenjski slog',
    eatingHabits: 'Prehranske navade',
  },
  gotIt: 'Razumem',
  custom: 'Prilagojeno',
  barrierDifficulties: {
    question1: {
      title: 'Kaj vam je pri zdravi prehrani najtežje?',
      foodCravings: 'Želja po hrani',
      lateNightSnacking: 'Prigrizki pozno zvečer',
      unhealthyHabits: 'Nezdrave navade',
      test: 'Poskusi',
    },
    question2: {
      title: 'Zaradi česa najtežje vztrajate?',
      busySchedule: 'Natrpan urnik',
      tooManyRestrictions: 'Preveč omejitev',
      lackOfSupport: 'Premalo podpore',
    },
    question3: {
      title: 'Kaj je vaš največji izziv?',
      lackOfTime: 'Premalo časa',
      cravings: 'Želja po hrani',
      stayingConsistent: 'Vztrajnost',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Katere sladkarije najtežje omejite?',
      sodaOrSweetDrinks: 'Gazirane ali sladke pijače',
      junkFoodSnacks: 'Nezdravi prigrizki',
      chocolateAndCandy: 'Čokolada in bonboni',
    },
    question2: {
      title: 'Katera navada vas najbolje opiše?',
      saltySnackCravings: 'Želja po slanih prigrizkih',
      lateNightSnacking: 'Prigrizki pozno zvečer',
      eatingWhenStressed: 'Jem, ko sem pod stresom',
    },
    question3: {
      title: 'Kaj se vam zgodi najpogosteje?',
      tendToOvereat: 'Pogosto pojem več, kot nameravam',
      portionsGetTooBig: 'Moje porcije so pogosto večje, kot potrebujem',
      snackTooOften: 'Prepogosto jem prigrizke',
    },
    question4: {
      title: 'Kako pogosto pijete alkohol?',
      alcoholOften: 'Pogosto',
      alcoholSometimes: 'Včasih',
      alcoholRarelyOrNever: 'Redko ali nikoli',
    },
  },
  eatingOutChallenge: {
    title: 'Kaj vam je najtežje, ko jeste zunaj?',
    fewHealthy: 'Malo zdravih možnosti',
    nothingFine: 'Nič, vse je v redu',
    notKnowingCalories: 'Ne poznam kalorij',
    portionsTooBig: 'Porcije so prevelike',
  },
  calorieGuessing: {
    title: 'Znate oceniti kalorije v obroku?',
    haveNoIdea: 'Nimam pojma',
    easy: 'Zlahka',
    moreOrLess: 'Bolj ali manj',
    hard: 'Težko',
  },
  orderingStyle: {
    title: 'Kako izbirate, ko naročate hrano?',
    balance: 'Iščem ravnovesje med okusom in zdravjem',
    healthiestOption: 'Izberem najbolj zdravo možnost',
    goForTaste: 'Odloča okus',
    dependsOnMood: 'Odvisno od razpoloženja',
  },
  alcoholRegularity: {
    title: 'Kako pogosto pijete alkohol?',
    moreThanOnce: 'Več kot enkrat na teden',
    fewAMonth: 'Nekajkrat na mesec',
    fewAYear: 'Nekajkrat na leto',
    doNotRemember: 'Ne spomnim se, kdaj nazadnje',
  },
  alcoholAmount: {
    title: 'Ko pijete, koliko je to običajno?',
    oneDrink: 'Samo ena pijača',
    twoToThree: 'Dve ali tri',
    more: 'Več kot tri',
    doNotDrink: 'Ne pijem alkohola',
  },
  alcoholInsight: {
    title: 'Alkohol šteje dvakrat',
    subtitle:
      'Alkohol ima kalorije sam po sebi, dodatne pa pridejo s hrano ob njem. Oboje zlahka spregledamo.',
    note: 'Vir: Kwok et al., British Journal of Nutrition (2019)',
  },
};
