export const onboardingTexts = {
  onboarding: {
    next: 'Edasi',
    skip: 'Jäta vahele',
    pagesUpdated: {
      intro: {
        title: 'Dovu toitumispäevik',
        description: 'Pildista oma einet ja toidud, kalorid ning makrod on kohe logitud.',
        subDescription: 'Käsitsi pole vaja midagi sisestada!',
        thatGood: 'Väga hea!',
        alreadyHaveAccount: 'Kas sul on juba konto?',
        signIn: 'Logi sisse',
      },
      gender: {
        title: 'Vali oma sugu',
        description: 'Selle info abil hindame su kalorivajadust täpsemalt',
        male: 'Mees',
        female: 'Naine',
        preferNotToAnswer: 'Eelistan mitte vastata',
      },
      activityLevel: {
        title: 'Kui aktiivne on sinu tavaline päev?',
        description: 'See aitab hinnata, kui palju kaloreid su keha päevas põletab',
        sedentary: {
          title: 'Enamasti istun',
          description: 'Kontoritöö, vähe liikumist',
        },
        lowActive: {
          title: 'Kerge liikumine',
          description: 'Veidi kõndimist, asjaajamist, kodutöid',
        },
        active: {
          title: 'Aktiivne',
          description: 'Suurema osa päevast jalgadel',
        },
        veryActive: {
          title: 'Väga aktiivne',
          description: 'Füüsiline töö või raske treening iga päev',
        },
      },
      before: {
        title: 'Kas oled kunagi kaloreid jälginud?',
        tried: 'Olen varem proovinud',
        never: 'Mitte kunagi',
        stillDoing: 'Teen seda praegu',
      },
      goal: {
        title: 'Mis on sinu peamine eesmärk?',
        loseWeight: 'Kaalu langetada',
        maintainCurrentWeight: 'Oma kaalu hoida',
        gainWeight: 'Kaalus juurde võtta',
      },
      motivation: {
        title: 'Mida sa soovid parandada?',
        lookBetter: 'Näha parem välja',
        feelMoreConfident: 'Tunda end enesekindlamalt',
        improveOverallHealth: 'Parandada üldist tervist',
        haveMoreEnergy: 'Saada rohkem energiat',
        reduceStress: 'Vähendada stressi',
        supportMyImmuneHealth: 'Toetada immuunsust',
        improveFocusAndClarity: 'Parandada keskendumist ja mõtteselgust',
        detoxAndReset: 'Teha detoks ja alustada uuesti',
        prepareForSpecialEvent: 'Valmistuda eriliseks sündmuseks',
      },
      weAreHere: {
        title: 'Oleme sinu jaoks olemas!',
        soundsGreat: 'Kõlab hästi',
        description:
          'Mõni päev on kerge ja mõni mitte. Oleme sinuga mõlemal, kuni eesmärgini välja.',
      },
      longTerm: {
        title: 'Dovu mõju on pikaajaline',
        subDescription: '80% Dovu kasutajatest hoiab oma edusamme stabiilsena ka 6 kuu pärast',
      },
      birthday: {
        title: 'Mis aastal sa sündisid?',
        description: 'Vanus aitab meil kohandada just sinu paastuplaani',
      },
      units: {
        title: 'Milliseid mõõtühikuid kasutad?',
        description: 'Valitud mõõtesüsteemi kasutatakse kõigi rakenduse mõõtude puhul',
        metric: 'Meetermõõdustik (m, kg, ml)',
        imperial: 'Inglise mõõdustik (ft, lb, fl oz)',
      },
      height: {
        title: 'Kui pikk sa oled?',
        description: 'Ligikaudne vastus sobib hästi',
      },
      weight: {
        title: 'Kui palju sa kaalud?',
        description: 'Ligikaudne vastus sobib hästi',
      },
      targetWeight: {
        title: 'Sisesta oma soovitud kaal',
        description: 'Nii on lihtsam edusamme jälgida',
      },
      greatGoal: {
        titles: {
          loseWeight:
            '<highlight>{{value}}</highlight> kaotamine on realistlik eesmärk — ja lihtsam, kui arvad',
          gainWeight:
            '<highlight>{{value}}</highlight> juurdevõtmine on realistlik eesmärk — ja lihtsam, kui arvad',
          maintainCurrentWeight: '<highlight>{{value}}</highlight> hoidmine on lihtsam, kui arvad',
        },
        description:
          '92% kasutajatest ütleb, et Dovuga on edusammud märgatavad ja tulemused püsivad',
        imReadyToStart: 'Olen valmis alustama',
      },
      workouts: {
        title: 'Kui tihti sa trenni teed?',
        description: 'See aitab arvutada su päevast kalorivajadust täpsemalt',
        regularly: {
          title: 'Regulaarselt',
          description: '3–5 korda nädalas või rohkem',
        },
        sometimes: {
          title: 'Vahel',
          description: '1–2 korda nädalas',
        },
        rarelyOrNever: {
          title: 'Harva või mitte kunagi',
          description: 'Harvem kui kord nädalas',
        },
      },
      speed: {
        titles: {
          default: 'Kui kiiresti soovid eesmärgini jõuda?',
          maintainCurrentWeight: 'Sinu kaal võib loomulikult kõikuda',
        },
        sliderTitles: {
          loseWeight: 'Kaalulanguse kiirus nädalas',
          gainWeight: 'Kaalutõusu kiirus nädalas',
        },
        slow: 'Aeglane',
        recommended: 'Soovitatud',
        optimal: 'Optimaalne',
        fast: 'Kiire',
        dangerous: 'Ohtlik',
        notes: {
          loseWeight:
            '{{value}} nädalas on enamiku inimeste jaoks ohutu ja jätkusuutlik kaalulanguse tempo',
          gainWeight:
            'Kiire kaalutõus ({{value}}/nädal) võib tulemusi kiirendada, kuid võib suurendada ka keharasva',
          maintainCurrentWeight:
            'Nädala jooksul võib see kõikuda {{value}}. Tervetel inimestel on see normaalne ega tähenda, et rasva tuleks juurde või läheks vähemaks',
        },
      },
      addCalories: {
        title: 'Kas lisame kaloreid, kui sa treenid?',
        description: 'Nii ei söö sa aktiivsetel päevadel liiga vähe',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Juhendamisega kaotavad inimesed rohkem kaalu kui üksi',
          gainWeight: 'Juhendamisega võtavad inimesed rohkem kaalus juurde kui üksi',
          maintainCurrentWeight:
            'Juhendamisega on inimestel kaalu hoida kaks korda lihtsam kui üksi',
        },
        description: 'Meie kasutajate sõnul aitas rakendus neil jõuda püsiva kaalulanguseni.',
        note: 'Dovu aitab sul plaanist kinni pidada',
        goingSoloDesc: 'Üksinda',
        withDovuDesc: 'Dovuga',
      },
      trackNutrition: {
        title: 'Kui järjekindel sa soovid olla?',
        description: 'Ka lühikesed seeriad loovad tugevaid harjumusi',
        days50: {
          title: '50 päeva järjest',
          description: 'Võrratu',
        },
        days30: {
          title: '30 päeva järjest',
          description: 'Uskumatu',
        },
        days14: {
          title: '14 päeva järjest',
          descriptionUpd: 'Suurepärane',
        },
        days7: {
          title: '7 päeva järjest',
          description: 'Hea',
        },
      },
      habit: {
        title: 'Järjekindlus loob harjumuse',
        description:
          'Vali logimiseks kindel hetk ja pea sellest iga päev kinni. Varsti on see sama tavaline kui hambapesu.',
        gotIt: 'Sain aru!',
      },
      trackMeals: {
        title: 'Kuidas plaanid oma eineid logida?',
        everyMeal: {
          title: 'Iga eine',
          description: 'Ka vahepalad ja joogid',
        },
        onlyMainMeals: {
          title: 'Ainult põhieined',
          description: 'Hommiku-, lõuna- ja õhtusöök',
        },
        whenIRemember: {
          title: 'Siis, kui meelde tuleb',
          description: 'Paarist meeldetuletusest on abi',
        },
        occasionally: {
          title: 'Aeg-ajalt',
          description: 'Lihtsalt vahel, et seisu vaadata',
        },
      },
      ultimateChoice: {
        title: 'Dovu AI taga on üle <highlight>200 MILJONI</highlight> toidulogi',
        description: 'Päris kasutajate logid aitavad Dovul kaloreid hinnata 92% täpsusega',
      },
      badEatingHabits: {
        title: 'Milliseid harjumusi soovid parandada?',
        iLoveChocolateAndCandy: 'Armastan šokolaadi ja komme',
        sodaIsMyBestFriend: 'Limonaad on mu parim sõber',
        iConsumeALotOfSaltyFood: 'Söön palju soolast toitu',
        imAMidnightSnacker: 'Näksin keskööl',
        junkFoodIsMyGuiltyPleasure: 'Rämpstoit on mu nõrkus',
        iEatWheneverIFeelBad: 'Söön iga kord, kui tuju on halb',
        iTendToOvereat: 'Kipun üle sööma',
        iWantsSayNoToADrink: 'Ma ei oska joogile “ei” öelda',
        noneOfTheAbove: 'Mitte ükski neist',
      },
      dietType: {
        title: 'Milline on sinu toitumisviis?',
        description: 'Selle järgi kohandame sinu plaani',
        balanced: {
          title: 'Tasakaalustatud',
          description: 'Natuke kõike, midagi pole keelatud',
        },
        lowCarb: {
          title: 'Vähe süsivesikuid',
          description: 'Vähem leiba, pastat ja suhkrut',
        },
        keto: {
          title: 'Keto',
          description: 'Peaaegu ilma süsivesikuteta, palju rasva',
        },
        highProtein: {
          title: 'Palju valku',
          description: 'Rohkem liha, kala, mune ja ube',
        },
        lowFat: {
          title: 'Vähe rasva',
          description: 'Lahja toit, vähe õli ja võid',
        },
        vegetarian: {
          title: 'Taimetoitlus',
          description: 'Ilma liha ja kalata',
        },
        balancedDescription: 'Lihtne järgida nii kodus kui ka väljas süües',
        lowCarbDescription: 'Ühtlane energia, vähem maiustusi ja tärklist',
        ketoDescription: 'Range plaan neile, kes leivast puudust ei tunne',
        highProteinDescription: 'Hoiab kõhu kauem täis ja toetab lihaseid',
        lowFatDescription: 'Kergemad eined, suuremad portsjonid',
      },
      dietaryRestriction: {
        title: 'Kas sul on toitumispiiranguid, millest peaksime teadma?',
        lactoseFree: 'Laktoosivaba',
        sugarFree: 'Suhkruvaba',
        glutenFree: 'Gluteenivaba',
        nutFree: 'Pähkli- ja maapähklivaba',
        none: 'Ei ole',
      },
      clock: {
        title: 'See, kuidas me sööme, on sama oluline kui see, millal me sööme',
        description: 'Kindlate söögiaegadega istud lauda näljasena, aga mitte nälginuna.',
        gotIt: 'Sain aru!',
      },
      countMeals: {
        title: 'Mitu einet sa päevas sööd?',
      },
      fasting: {
        title: 'Kas oled proovinud vahelduvat paastu?',
        yeahIMDoingItNow: 'Jah, teen seda praegu',
        yeahTriedItButNotAnymore: 'Jah, proovisin, aga enam mitte',
        noButSoundsCool: 'Ei, aga kõlab lahedalt',
        nopeNoIdeaWhatThatIs: 'Ei, pole aimugi, mis see on',
        nopeAndIMNotInterested: 'Ei ja mind ei huvita',
      },
      mealRouting: {
        title: 'Millal sa tavaliselt päeva esimest ja viimast korda sööd?',
        firstMeal: 'Esimene eine',
        lastMeal: 'Viimane eine',
      },
      where: {
        title: 'Kas sa sööd väljas?',
        onlyAtHome: 'Ainult kodus',
        sometimes: 'Vahel',
        often: 'Tihti',
      },
      notification: {
        title: 'Jõua eesmärgini kiiremini ja lihtsamalt 🚀',
        allowNotifications: 'Luba teavitused',
        description:
          'Väikesest meeldetuletusest söögi ajal piisab, et logimine ei ununeks. Lülita meeldetuletused sisse ja me saadame selle.',
      },
      magic: {
        title: 'Koostame sinu programmi',
        customizingHealthPlan: 'Kohandame terviseplaani',
        applyingBmrFormula: 'Rakendame BMR-valemit',
        estimatingYourMetabolicAge: 'Hindame sinu ainevahetuslikku vanust',
        finalizingResults: 'Viimistleme tulemusi',
      },
      personalPlan: {
        title: 'Palju õnne!',
        description: 'Sinu isiklik terviseplaan on valmis!',
        youCanReach: 'Võid saavutada',
        reachDate: '{{value}} kuupäevaks {{date}}!',
        kcalDay: 'kcal / päev',
        carbsPercent: 'Süsivesikud ({{value}}%)',
        proteinPercent: 'Valgud ({{value}}%)',
        fatPercent: 'Rasvad ({{value}}%)',
        youCanEditThisAnytime: 'Saad seda igal ajal muuta',
        howToReachYourGoals: 'Kuidas eesmärgini jõuda',
        howToKeepYourWeight: 'Kuidas oma kaalu hoida',
        youSeePositiveEffects: 'Peagi märkad tervisele head mõju',
        letsGetStarted: 'Alustame!',
        trackYourFood: 'Logi oma toit — tee sellest harjumus',
        followYourDailyCalorieRecommendation: 'Järgi päevast kalorisoovitust',
        balanceYourCarbs: 'Hoia süsivesikud, valgud ja rasvad tasakaalus',
        reducedRiskOfDiabetes:
          'Hea toitumine ja rohkem liikumist võivad vähendada 2. tüüpi diabeedi riski',
      },
      cheatMeal: {
        title: 'Tahad nädalavahetusel natuke rohkem süüa?',
        description:
          'Vahel aitab “cheat meal” nädalavahetusel eesmärkidest paremini kinni pidada. See on siiski vaid mõte <bold>— sinu plaan, sinu reeglid!</bold>',
        saturdaysSundays: 'Jah, laupäeviti ja pühapäeviti',
        fridaysSaturdaysSundays: 'Jah, reedeti, laupäeviti ja pühapäeviti',
        fridaysSaturdays: 'Jah, reedeti ja laupäeviti',
        noIdRatherNot: 'Ei, pigem mitte',
        notSureMaybe: 'Pole kindel, võib-olla',
      },
      weekdays: {
        title: 'Pole muret, aitame sul õigel kursil püsida!',
        description:
          'Nädalavahetustel on su kalorieesmärk kõrgem, kui plaan seda lubab, nii et naudi vaba aega! Kaalu langetamine võtab nii kauem aega.',
        keepingDescription:
          'Kui plaan seda lubab, on su kalorieesmärk nädalavahetustel kõrgem ja muudel päevadel veidi madalam. Naudi vaba aega!',
        gainingDescription: 'Nädalavahetustel on su kalorieesmärk kõrgem, nii et naudi vaba aega!',
        cool: 'Lahe',
        weekendCalorieGoals: 'Nädalavahetuse kalorieesmärgid',
      },
      review: {
        title: 'Anna meile hea hinnang',
        appRatingBadge: {
          title: 'Üldine hinnang poes',
          description: '100k+ arvustust',
        },
        subtitle: 'Dovu on loodud just sinusugustele',
        description: 'Meid usaldab üle 3 000 000 kasutaja',
        textOne:
          'Varem andsin toidupäevikuga kolme päeva pärast alla. Nüüd teen Dovuga foto 📸 ja lõuna on logitud! Ei mingit kaalumist ega otsimist. Olen täiesti sõltuvuses!',
        textTwo:
          'Dovu fotologimine saab hakkama isegi mu vanaema hautisega! Vahel parandan mõnd koostisosa ja ongi kõik. Nüüd kasutab seda kogu mu pere.',
        textThree:
          'Pildistan taldrikut enne esimest suutäit — ongi kogu rutiin! See võtab paar sekundit. Lõpuks ometi tean, mida ma söön.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Kui tihti sõid eelmisel nädalal kiudainerikast toitu?',
        everyDay: 'Iga päev',
        aFewTimes: 'Paar korda',
        rarely: 'Harva',
        hardToRemember: 'Raske meenutada',
      },
      energyDipsFrequency: {
        title: 'Kas sul tekib tihti energialangusi?',
        daily: 'Iga päev',
        fewTimesWeek: 'Paar korda nädalas',
        rarely: 'Harva',
        notSure: 'Pole kindel',
      },
      wakeRested: {
        title: 'Kas ärkad puhanuna?',
        almostAlways: 'Peaaegu alati',
        often: 'Tihti',
        sometimes: 'Vahel',
        rarely: 'Harva',
        never: 'Mitte kunagi',
      },
      dietAffectsSleep: {
        title: 'Kas toitumine mõjutab sinu und?',
        yes: 'Jah',
        sometimes: 'Vahel',
        no: 'Ei',
        dontKnow: 'Ma ei tea',
      },
      goalApproach: {
        title: 'Kuidas sa soovid eesmärgini jõuda?',
        onMyOwn: 'Omal käel',
        withPartner: 'Koos kaaslasega',
        inGroup: 'Rühmas',
        notSureYet: 'Ma ei tea veel',
      },
      healthData: {
        button: 'Lülita sünkroonimine sisse',
        later: 'Hiljem',
        descriptionAndroid:
          'Ühenda Health Connect, et aktiivsus, sammud ja põletatud kalorid jõuaksid siia automaatselt — nii saad täpsed andmed, hoiad toitumisel paremini silma peal ja jõuad eesmärkideni kiiremini',
      },
      healthConditions: {
        title: 'Kas sul on midagi järgmisest?',
        description: 'Kui on, näita plaani enne alustamist oma arstile',
        depression: 'Depressioon / ärevus',
        highBloodPressure: 'Kõrge vererõhk',
        highCholesterol: 'Kõrge kolesterool',
        heartDesease: 'Südamehaigus',
        other: 'Muu',
        noneOfTheAbove: 'Mitte ükski neist',
      },
      diabetes: {
        title: 'Kas sul on diagnoositud diabeet?',
        type1: '1. tüüpi',
        type2: '2. tüüpi',
        preDiabetes: 'Eeldiabeet',
        no: 'Ei',
      },
      weightLossMedication: {
        title: 'Kas sa võtad kaalulangetusravimeid?',
        description: 'Näiteks Ozempic, Wegovy või muu sarnane',
        yes: 'Jah',
        no: 'Ei',
        consideringIt: 'Mõtlen sellele',
      },
      eatingDisorder: {
        title: 'Kas sul on praegu diagnoositud söömishäire?',
        description: 'Näiteks buliimia, anoreksia või muu sarnane',
        yes: 'Jah',
        no: 'Ei',
      },
      empathy: {
        title: 'Aitäh, et jagasid',
        description:
          'Plaani määravad sinu keha ja eesmärk; näita seda ka oma arstile. Dovu aitab sul luua tervislikumaid harjumusi, üks eine korraga.',
      },
      camera: {
        note: 'Mahuta terve taldrik kaadrisse',
      },
      logFirstMeal: {
        title: 'Pane oma eesmärk liikuma!\n<green>Logi oma esimene eine!</green>',
        description: 'Tee foto sellest, mida järgmisena sööd. Dovu teeb arvutused.',
        addFirstMeal: 'Lisa esimene eine',
      },
      magicPhotoWaiting: {
        title: 'Üks hetk, palun',
        settingThingsInMotion: 'Paneme asjad liikuma',
        adjustingThePlan: 'Kohandame plaani',
        gettingDovuReadyForYou: 'Paneme Dovu sinu jaoks valmis',
      },
    },
    mini: {
      intro: {
        title: 'Oled sees!\nTeeme nüüd sinu plaani valmis',
        description: 'Vajame sinu profiili jaoks veel paari üksikasja',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Sinu kaamera on nüüd toitumispäevik',
        },
        longTerm: {
          title: 'Unusta käsitsi arvutamine.\nLihtsalt pildista oma einet.',
          description:
            'Ei mingit kaalumist, otsimist ega tippimist — Dovu logib kalorid ja makrod ühestainsast fotost',
        },
        unhealthyHealthy: {
          title: '“Ebatervislik” ei tähenda alati rohkem kaloreid',
          description:
            'Dovu näitab, mis su toidus tegelikult on — nii saad edasi süüa ka seda, millest arvasid, et pead loobuma',
        },
        weAreHere: {
          title: 'Dovu kasutajatest on 6 kuu pärast ikka õigel kursil',
          footnote: 'Põhineb Dovu kasutajate küsitlusel, 2026',
        },
      },
    },
    goalAndFocus: 'Eesmärk ja fookus',
    bodyData: 'Keha andmed',
    lifestyle: 'Elustiil',
    eatingHabits: 'Toitumisharjumused',
  },
  gotIt: 'Sain aru',
  custom: 'Kohandatud',
  barrierDifficulties: {
    question1: {
      title: 'Mis on sinu jaoks tervisliku söömise juures kõige raskem?',
      foodCravings: 'Toiduisud',
      lateNightSnacking: 'Hilisõhtune näksimine',
      unhealthyHabits: 'Ebatervislikud harjumused',
      test: 'Proovi',
    },
    question2: {
      title: 'Mis teeb sul järjekindluse hoidmise kõige raskemaks?',
      busySchedule: 'Tihe ajakava',
      tooManyRestrictions: 'Liiga palju piiranguid',
      lackOfSupport: 'Toetuse puudumine',
    },
    question3: {
      title: 'Mis on sinu suurim väljakutse?',
      lackOfTime: 'Vähe aega',
      cravings: 'Isud',
      stayingConsistent: 'Järjekindlus',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Milliseid maiustusi on sul kõige raskem vähendada?',
      sodaOrSweetDrinks: 'Limonaad või magusad joogid',
      junkFoodSnacks: 'Ebatervislikud vahepalad',
      chocolateAndCandy: 'Šokolaad ja kommid',
    },
    question2: {
      title: 'Milline harjumus kõlab kõige rohkem sinu moodi?',
      saltySnackCravings: 'Soolaste näkside isu',
      lateNightSnacking: 'Hilisõhtune näksimine',
      eatingWhenStressed: 'Söömine stressi ajal',
    },
    question3: {
      title: 'Mis juhtub sinuga kõige sagedamini?',
      tendToOvereat: 'Söön tihti rohkem, kui kavatsesin',
      portionsGetTooBig: 'Mu portsjonid on tihti suuremad, kui vaja',
      snackTooOften: 'Näksin liiga tihti',
    },
    question4: {
      title: 'Kui tihti sa alkoholi jood?',
      alcoholOften: 'Tihti',
      alcoholSometimes: 'Vahel',
      alcoholRarelyOrNever: 'Harva või mitte kunagi',
    },
  },
  eatingOutChallenge: {
    title: 'Mis on väljas söömise juures kõige raskem?',
    fewHealthy: 'Vähe tervislikke valikuid',
    nothingFine: 'Ei miski, kõik on hästi',
    notKnowingCalories: 'Ei tea kaloreid',
    portionsTooBig: 'Liiga suured portsjonid',
  },
  calorieGuessing: {
    title: 'Kui lihtne on sul eine kaloreid ära arvata?',
    haveNoIdea: 'Pole aimugi',
    easy: 'Lihtne',
    moreOrLess: 'Enam-vähem',
    hard: 'Raske',
  },
  orderingStyle: {
    title: 'Kuidas sa valid, kui toitu tellid?',
    balance: 'Hoian maitse ja tervise tasakaalus',
    healthiestOption: 'Valin kõige tervislikuma',
    goForTaste: 'Lähtun maitsest',
    dependsOnMood: 'Sõltub tujust',
  },
  alcoholRegularity: {
    title: 'Kui tihti sa alkoholi jood?',
    moreThanOnce: 'Rohkem kui kord nädalas',
    fewAMonth: 'Paar korda kuus',
    fewAYear: 'Paar korda aastas',
    doNotRemember: 'Ei mäleta viimast korda',
  },
  alcoholAmount: {
    title: 'Kui sa jood, siis kui palju tavaliselt?',
    oneDrink: 'Ainult ühe joogi',
    twoToThree: 'Kaks või kolm',
    more: 'Rohkem',
    doNotDrink: 'Ma ei joo alkoholi',
  },
  alcoholInsight: {
    title: 'Joogid lähevad kaks korda arvesse',
    subtitle:
      'Alkohol lisab kaloreid nii ise kui ka selle kõrvale söödud toiduga. Mõlemad jäävad kergesti märkamata.',
    note: 'Allikas: Kwok jt, British Journal of Nutrition (2019)',
  },
};
