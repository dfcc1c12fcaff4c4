export const onboardingTexts = {
  onboarding: {
    next: 'Tālāk',
    skip: 'Izlaist',
    pagesUpdated: {
      intro: {
        title: 'Dovu uztura dienasgrāmata',
        description:
          'Nofotografējiet maltīti un uzreiz pierakstiet ēdienu, kalorijas un uzturvielas.',
        subDescription: 'Nekas nav jāievada ar roku!',
        thatGood: 'Lieliski!',
        alreadyHaveAccount: 'Jums jau ir konts?',
        signIn: 'Pieteikties',
      },
      gender: {
        title: 'Izvēlieties savu dzimumu',
        description: 'Tā precīzāk noteiksim, cik kaloriju jums vajag',
        male: 'Vīrietis',
        female: 'Sieviete',
        preferNotToAnswer: 'Nevēlos atbildēt',
      },
      activityLevel: {
        title: 'Cik aktīva ir jūsu ikdiena?',
        description: 'Tas palīdz novērtēt, cik kaloriju ķermenis sadedzina dienā',
        sedentary: {
          title: 'Pārsvarā sēžu',
          description: 'Darbs pie galda, maz kustību',
        },
        lowActive: {
          title: 'Mazliet kustos',
          description: 'Pastaigas, ikdienas gaitas, mājas darbi',
        },
        active: {
          title: 'Aktīva',
          description: 'Lielāko dienas daļu uz kājām',
        },
        veryActive: {
          title: 'Ļoti aktīva',
          description: 'Fizisks darbs vai smagi treniņi katru dienu',
        },
      },
      before: {
        title: 'Vai kādreiz skaitījāt kalorijas?',
        tried: 'Jau mēģināju',
        never: 'Nekad',
        stillDoing: 'Daru to tagad',
      },
      goal: {
        title: 'Kāds ir jūsu galvenais mērķis?',
        loseWeight: 'Zaudēt svaru',
        maintainCurrentWeight: 'Saglabāt svaru',
        gainWeight: 'Palielināt svaru',
      },
      motivation: {
        title: 'Ko vēlaties uzlabot?',
        lookBetter: 'Labāk izskatīties',
        feelMoreConfident: 'Justies pārliecinātāk',
        improveOverallHealth: 'Uzlabot vispārējo veselību',
        haveMoreEnergy: 'Iegūt vairāk enerģijas',
        reduceStress: 'Mazināt stresu',
        supportMyImmuneHealth: 'Stiprināt imunitāti',
        improveFocusAndClarity: 'Labāk koncentrēties un skaidrāk domāt',
        detoxAndReset: 'Attīrīties un sākt no jauna',
        prepareForSpecialEvent: 'Sagatavoties īpašam notikumam',
      },
      weAreHere: {
        title: 'Mēs esam ar jums!',
        soundsGreat: 'Izklausās lieliski',
        description:
          'Dažas dienas būs vieglas, citas ne. Mēs būsim ar jums visās, līdz pat mērķim.',
      },
      longTerm: {
        title: 'Dovu nodrošina ilgtermiņa efektu',
        subDescription: '80% Dovu lietotāju saglabā stabilu progresu arī pēc 6 mēnešiem',
      },
      birthday: {
        title: 'Kurā gadā jūs piedzimāt?',
        description: 'Jūsu vecums palīdzēs izveidot tieši jums piemērotu gavēņa plānu',
      },
      units: {
        title: 'Kādas mērvienības lietojat?',
        description: 'Izvēlētā mērvienību sistēma tiks lietota visiem mērījumiem lietotnē',
        metric: 'Metriskās (m, kg, ml)',
        imperial: 'Britu (ft, lb, fl oz)',
      },
      height: {
        title: 'Kāds ir jūsu augums?',
        description: 'Der arī aptuveni',
      },
      weight: {
        title: 'Kāds ir jūsu svars?',
        description: 'Der arī aptuveni',
      },
      targetWeight: {
        title: 'Ievadiet vēlamo svaru',
        description: 'Tā būs vieglāk sekot jūsu progresam',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Zaudēt <highlight>{{value}}</highlight> ir reāls mērķis — un vieglāks, nekā domājat',
          gainWeight:
            'Pieņemties par <highlight>{{value}}</highlight> ir reāls mērķis — un vieglāks, nekā domājat',
          maintainCurrentWeight:
            'Saglabāt <highlight>{{value}}</highlight> ir vieglāk, nekā domājat',
        },
        description: '92% lietotāju saka, ka ar Dovu progress ir pamanāms un rezultāti saglabājas',
        imReadyToStart: 'Varam sākt',
      },
      workouts: {
        title: 'Cik bieži jūs trenējaties?',
        description: 'Tas palīdz precīzāk aprēķināt, cik kaloriju jums vajag dienā',
        regularly: {
          title: 'Regulāri',
          description: '3–5 reizes nedēļā vai biežāk',
        },
        sometimes: {
          title: 'Dažreiz',
          description: '1–2 reizes nedēļā',
        },
        rarelyOrNever: {
          title: 'Reti vai nekad',
          description: 'Retāk nekā reizi nedēļā',
        },
      },
      speed: {
        titles: {
          default: 'Cik ātri vēlaties sasniegt mērķi?',
          maintainCurrentWeight: 'Jūsu svars var dabiski svārstīties',
        },
        sliderTitles: {
          loseWeight: 'Svara zuduma temps nedēļā',
          gainWeight: 'Svara pieauguma temps nedēļā',
        },
        slow: 'Lēni',
        recommended: 'Ieteicams',
        optimal: 'Optimāli',
        fast: 'Ātri',
        dangerous: 'Bīstami',
        notes: {
          loseWeight:
            'Svara zudums {{value}} nedēļā lielākajai daļai cilvēku ir drošs un ilgstoši noturams temps',
          gainWeight:
            'Straujš svara pieaugums ({{value}}/nedēļā) var paātrināt rezultātus, bet arī palielināt tauku daudzumu',
          maintainCurrentWeight:
            'Nedēļas laikā tas var mainīties par {{value}}. Veseliem cilvēkiem tas ir normāli un nenozīmē, ka tauku kļūst vairāk vai mazāk',
        },
      },
      addCalories: {
        title: 'Vai pielāgot kalorijas, kad trenējaties?',
        description: 'Tā aktīvās dienās neapēdīsiet par maz',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Ar atbalstu cilvēki zaudē vairāk svara nekā vienatnē',
          gainWeight: 'Ar atbalstu cilvēki iegūst vairāk svara nekā vienatnē',
          maintainCurrentWeight:
            'Ar atbalstu cilvēkiem ir divreiz vieglāk saglabāt svaru nekā vienatnē',
        },
        description:
          'Mūsu lietotāji saka, ka lietotne palīdzējusi viņiem sasniegt ilgstošus svara mērķus.',
        note: 'Dovu palīdz sekot plānam un to ievērot',
        goingSoloDesc: 'Vienatnē',
        withDovuDesc: 'Ar Dovu',
      },
      trackNutrition: {
        title: 'Cik regulāri vēlaties to darīt?',
        description: 'Pat īsas sērijas veido spēcīgus ieradumus',
        days50: {
          title: '50 dienas pēc kārtas',
          description: 'Izcili',
        },
        days30: {
          title: '30 dienas pēc kārtas',
          description: 'Neticami',
        },
        days14: {
          title: '14 dienas pēc kārtas',
          descriptionUpd: 'Lieliski',
        },
        days7: {
          title: '7 dienas pēc kārtas',
          description: 'Labi',
        },
      },
      habit: {
        title: 'Regularitāte veido ieradumu',
        description:
          'Izvēlieties laiku, kad pierakstīt, un turieties pie tā katru dienu. Drīz tas būs tikpat ierasti kā zobu tīrīšana.',
        gotIt: 'Sapratu!',
      },
      trackMeals: {
        title: 'Kā plānojat pierakstīt maltītes?',
        everyMeal: {
          title: 'Katru maltīti',
          description: 'Arī uzkodas un dzērienus',
        },
        onlyMainMeals: {
          title: 'Tikai pamatmaltītes',
          description: 'Brokastis, pusdienas un vakariņas',
        },
        whenIRemember: {
          title: 'Kad atceros',
          description: 'Noderēs viens vai divi atgādinājumi',
        },
        occasionally: {
          title: 'Dažreiz',
          description: 'Tikai lai šad tad pārbaudītu',
        },
      },
      ultimateChoice: {
        title: 'Vairāk nekā <highlight>200 MILJONI</highlight> ēdienu pierakstu palīdz Dovu AI',
        description: 'Īsti lietotāju pieraksti palīdz Dovu noteikt kalorijas ar 92% precizitāti',
      },
      badEatingHabits: {
        title: 'Kurus paradumus vēlaties uzlabot?',
        iLoveChocolateAndCandy: 'Dievinu šokolādi un konfektes',
        sodaIsMyBestFriend: 'Limonāde ir mans labākais draugs',
        iConsumeALotOfSaltyFood: 'Ēdu daudz sāļa ēdiena',
        imAMidnightSnacker: 'Našķojos naktīs',
        junkFoodIsMyGuiltyPleasure: 'Ātrais ēdiens ir mans “grēciņš”',
        iEatWheneverIFeelBad: 'Ēdu, kad ir slikts garastāvoklis',
        iTendToOvereat: 'Mēdzu pārēsties',
        iWantsSayNoToADrink: 'Nespēju pateikt “nē” glāzītei',
        noneOfTheAbove: 'Nekas no minētā',
      },
      dietType: {
        title: 'Kāds ir jūsu diētas veids?',
        description: 'Pēc tā pielāgosim jūsu plānu',
        balanced: {
          title: 'Sabalansēta',
          description: 'No visa pa druskai, nekas nav aizliegts',
        },
        lowCarb: {
          title: 'Maz ogļhidrātu',
          description: 'Mazāk maizes, makaronu un cukura',
        },
        keto: {
          title: 'Keto',
          description: 'Gandrīz bez ogļhidrātiem, daudz tauku',
        },
        highProtein: {
          title: 'Daudz olbaltumvielu',
          description: 'Vairāk gaļas, zivju, olu un pupiņu',
        },
        lowFat: {
          title: 'Maz tauku',
          description: 'Liesi produkti, maz eļļas un sviesta',
        },
        vegetarian: {
          title: 'Veģetāra',
          description: 'Bez gaļas un zivīm',
        },
        balancedDescription: 'Viegli ievērot gan mājās, gan ēdot ārpus tām',
        lowCarbDescription: 'Vienmērīga enerģija, mazāk saldumu un cietes',
        ketoDescription: 'Stingrs plāns tiem, kam nepietrūkst maizes',
        highProteinDescription: 'Dod ilgāku sāta sajūtu un atbalsta muskuļus',
        lowFatDescription: 'Vieglākas maltītes, lielākas porcijas',
      },
      dietaryRestriction: {
        title: 'Vai jums ir uztura ierobežojumi, par kuriem mums jāzina?',
        lactoseFree: 'Bez laktozes',
        sugarFree: 'Bez cukura',
        glutenFree: 'Bez glutēna',
        nutFree: 'Bez riekstiem un zemesriekstiem',
        none: 'Nav',
      },
      clock: {
        title: 'Tas, kā ēdam, ir tikpat svarīgi kā tas, kad ēdam',
        description: 'Ja ēdat regulāri, pie galda sēžaties ar labu apetīti, nevis vilka badā.',
        gotIt: 'Sapratu!',
      },
      countMeals: {
        title: 'Cik reižu dienā jūs ēdat?',
      },
      fasting: {
        title: 'Vai kādreiz mēģinājāt periodisko gavēšanu?',
        yeahIMDoingItNow: 'Jā, pašlaik to ievēroju',
        yeahTriedItButNotAnymore: 'Jā, mēģināju, bet vairs ne',
        noButSoundsCool: 'Nē, bet izklausās interesanti',
        nopeNoIdeaWhatThatIs: 'Nē, nezinu, kas tas ir',
        nopeAndIMNotInterested: 'Nē, un mani tas neinteresē',
      },
      mealRouting: {
        title: 'Cikos parasti ēdat dienas pirmo un pēdējo maltīti?',
        firstMeal: 'Pirmā maltīte',
        lastMeal: 'Pēdējā maltīte',
      },
      where: {
        title: 'Vai jūs ēdat ārpus mājas?',
        onlyAtHome: 'Tikai mājās',
        sometimes: 'Dažreiz',
        often: 'Bieži',
      },
      notification: {
        title: 'Sasniedziet mērķi ātrāk un vieglāk 🚀',
        allowNotifications: 'Atļaut paziņojumus',
        description:
          'Lai neaizmirstu pierakstīt, pietiek ar īsu atgādinājumu ēdienreizē. Ieslēdziet atgādinājumus, un mēs to nosūtīsim.',
      },
      magic: {
        title: 'Pielāgojam jūsu programmu',
        customizingHealthPlan: 'Pielāgojam veselības plānu',
        applyingBmrFormula: 'Piemērojam BMR formulu',
        estimatingYourMetabolicAge: 'Nosakām jūsu vielmaiņas vecumu',
        finalizingResults: 'Pabeidzam rezultātus',
      },
      personalPlan: {
        title: 'Apsveicam!',
        description: 'Jūsu personīgais veselības plāns ir gatavs!',
        youCanReach: 'Jūs varat sasniegt',
        reachDate: '{{value}} līdz {{date}}!',
        kcalDay: 'kcal / dienā',
        carbsPercent: 'Ogļhidrāti ({{value}}%)',
        proteinPercent: 'Olbaltumvielas ({{value}}%)',
        fatPercent: 'Tauki ({{value}}%)',
        youCanEditThisAnytime: 'To varat mainīt jebkurā laikā',
        howToReachYourGoals: 'Kā sasniegt mērķus',
        howToKeepYourWeight: 'Kā saglabāt svaru',
        youSeePositiveEffects: 'Drīz pamanīsiet labu ietekmi uz veselību',
        letsGetStarted: 'Sāksim!',
        trackYourFood: 'Pierakstiet ēdienu — lai tas kļūst par ieradumu',
        followYourDailyCalorieRecommendation: 'Ievērojiet dienas kaloriju ieteikumu',
        balanceYourCarbs: 'Līdzsvarojiet ogļhidrātus, olbaltumvielas un taukus',
        reducedRiskOfDiabetes: 'Labs uzturs un vairāk kustību var mazināt 2. tipa diabēta risku',
      },
      cheatMeal: {
        title: 'Vēlaties brīvdienās ēst mazliet vairāk?',
        description:
          'Dažreiz “čītmīls” nedēļas nogalē palīdz vieglāk turēties pie mērķiem. Tā ir tikai ideja — <bold>jūsu plāns, jūsu noteikumi!</bold>',
        saturdaysSundays: 'Jā, sestdienās un svētdienās',
        fridaysSaturdaysSundays: 'Jā, piektdienās, sestdienās un svētdienās',
        fridaysSaturdays: 'Jā, piektdienās un sestdienās',
        noIdRatherNot: 'Nē, labāk ne',
        notSureMaybe: 'Nezinu, varbūt',
      },
      weekdays: {
        title: 'Neuztraucieties — palīdzēsim jums nenovirzīties!',
        description:
          'Nedēļas nogalēs jūsu kaloriju mērķi būs augstāki, ja plāns to ļauj, tāpēc baudiet brīvo laiku! Svara zaudēšanai tad vajag ilgāku laiku.',
        keepingDescription:
          'Ja plāns to ļauj, jūsu kaloriju mērķi nedēļas nogalēs būs augstāki un pārējās dienās nedaudz zemāki. Baudiet brīvo laiku!',
        gainingDescription:
          'Nedēļas nogalēs jūsu kaloriju mērķi būs augstāki, tāpēc baudiet brīvo laiku!',
        cool: 'Lieliski',
        weekendCalorieGoals: 'Nedēļas nogales kaloriju mērķi',
      },
      review: {
        title: 'Atstājiet mums labu vārdu',
        appRatingBadge: {
          title: 'Kopējais vērtējums veikalā',
          description: '100 tūkst.+ lietotnes atsauksmes',
        },
        subtitle: 'Dovu ir radīta tādiem cilvēkiem kā jūs',
        description: 'Mums uzticas vairāk nekā 3 000 000 lietotāju',
        textOne:
          'Agrāk ēdiena dienasgrāmatas pametu pēc trim dienām. Tagad nofotografēju 📸, un pusdienas ir pierakstītas! Bez svariem, bez meklēšanas. Esmu aizrāvusies!',
        textTwo:
          'Dovu foto tiek galā pat ar manas vecmāmiņas sautējumu! Šad tad izlaboju kādu sastāvdaļu, un viss. Tagad to lieto visa ģimene.',
        textThree:
          'Nofotografēju šķīvi pirms pirmā kumosa — un tas arī viss! Tas aizņem dažas sekundes. Beidzot zinu, ko ēdu.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Cik bieži pagājušajā nedēļā ēdāt ar šķiedrvielām bagātu ēdienu?',
        everyDay: 'Katru dienu',
        aFewTimes: 'Dažas reizes',
        rarely: 'Reti',
        hardToRemember: 'Grūti atcerēties',
      },
      energyDipsFrequency: {
        title: 'Vai jums bieži pēkšņi pietrūkst enerģijas?',
        daily: 'Katru dienu',
        fewTimesWeek: 'Dažas reizes nedēļā',
        rarely: 'Reti',
        notSure: 'Nezinu',
      },
      wakeRested: {
        title: 'Vai naktī labi atpūšaties?',
        almostAlways: 'Gandrīz vienmēr',
        often: 'Bieži',
        sometimes: 'Dažreiz',
        rarely: 'Reti',
        never: 'Nekad',
      },
      dietAffectsSleep: {
        title: 'Vai uzturs ietekmē jūsu miegu?',
        yes: 'Jā',
        sometimes: 'Dažreiz',
        no: 'Nē',
        dontKnow: 'Nezinu',
      },
      goalApproach: {
        title: 'Kā vēlaties sasniegt savu mērķi?',
        onMyOwn: 'Patstāvīgi',
        withPartner: 'Divatā',
        inGroup: 'Grupā',
        notSureYet: 'Vēl neesmu pārliecināts/-a',
      },
      healthData: {
        button: 'Ieslēgt sinhronizāciju',
        later: 'Vēlāk',
        descriptionAndroid:
          'Savienojiet ar Health Connect, lai automātiski sekotu aktivitātei, soļiem un sadedzinātajām kalorijām — iegūsiet precīzus datus, labāk pārvaldīsiet uzturu un ātrāk sasniegsiet mērķus',
      },
      healthConditions: {
        title: 'Vai jums ir kāds no šiem traucējumiem?',
        description: 'Ja ir, pirms sākat, parādiet plānu savam ārstam',
        depression: 'Depresija / trauksme',
        highBloodPressure: 'Augsts asinsspiediens',
        highCholesterol: 'Augsts holesterīna līmenis',
        heartDesease: 'Sirds slimība',
        other: 'Cits',
        noneOfTheAbove: 'Nekas no minētā',
      },
      diabetes: {
        title: 'Vai jums ir diagnosticēts diabēts?',
        type1: '1. tips',
        type2: '2. tips',
        preDiabetes: 'Prediabēts',
        no: 'Nē',
      },
      weightLossMedication: {
        title: 'Vai lietojat zāles svara samazināšanai?',
        description: 'Piemēram, Ozempic, Wegovy vai līdzīgas',
        yes: 'Jā',
        no: 'Nē',
        consideringIt: 'Apsveru to',
      },
      eatingDisorder: {
        title: 'Vai jums pašlaik ir diagnosticēti ēšanas traucējumi?',
        description: 'Piemēram, bulīmija, anoreksija vai līdzīgi',
        yes: 'Jā',
        no: 'Nē',
      },
      empathy: {
        title: 'Paldies, ka dalījāties',
        description:
          'Plānu nosaka jūsu ķermenis un mērķis; parādiet to arī savam ārstam. Dovu palīdzēs veidot veselīgākus paradumus, maltīti pēc maltītes.',
      },
      camera: {
        note: 'Ietilpiniet kadrā visu šķīvi',
      },
      logFirstMeal: {
        title: 'Sāciet ceļu uz mērķi!\n<green>Pierakstiet pirmo maltīti!</green>',
        description: 'Nofotografējiet nākamo maltīti. Dovu visu saskaitīs.',
        addFirstMeal: 'Pievienot pirmo maltīti',
      },
      magicPhotoWaiting: {
        title: 'Vienu mirkli',
        settingThingsInMotion: 'Iedarbinām visu',
        adjustingThePlan: 'Pielāgojam plānu',
        gettingDovuReadyForYou: 'Sagatavojam Dovu tieši jums',
      },
    },
    mini: {
      intro: {
        title: 'Jūs esat klāt!\nTagad pabeigsim jūsu plānu',
        description: 'Lai izveidotu jūsu profilu, vajag vēl dažas ziņas',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Jūsu kamera tagad ir uztura dienasgrāmata',
        },
        longTerm: {
          title: 'Aizmirstiet skaitīšanu ar roku.\nVienkārši nofotografējiet maltīti.',
          description:
            'Vairs nav jāsver, jāmeklē un jāraksta — Dovu pieraksta kalorijas un uzturvielas no viena foto',
        },
        unhealthyHealthy: {
          title: '“Neveselīgs” ne vienmēr nozīmē vairāk kaloriju',
          description:
            'Dovu parāda, kas patiesībā ir ēdienā — un jūs turpināt ēst to, no kā, šķiet, bija jāatsakās',
        },
        weAreHere: {
          title: 'Dovu lietotāju joprojām turas pie plāna pēc sešiem mēnešiem',
          footnote: 'Pēc Dovu lietotāju aptaujas, 2026',
        },
      },
    },
    goalAndFocus: 'Mērķis un virziens',
    bodyData: 'Ķermeņa dati',
    lifestyle: 'Dzīvesveids',
    eatingHabits: 'Ēšanas paradumi',
  },
  gotIt: 'Sapratu',
  custom: 'Pielāgots',
  barrierDifficulties: {
    question1: {
      title: 'Kas jums veselīgā ēšanā ir visgrūtākais?',
      foodCravings: 'Kāre pēc ēdiena',
      lateNightSnacking: 'Našķošanās vēlu vakarā',
      unhealthyHabits: 'Neveselīgi paradumi',
      test: 'Izmēģināt',
    },
    question2: {
      title: 'Kas jums visvairāk traucē noturēt regularitāti?',
      busySchedule: 'Saspringts grafiks',
      tooManyRestrictions: 'Pārāk daudz ierobežojumu',
      lackOfSupport: 'Atbalsta trūkums',
    },
    question3: {
      title: 'Kas jums ir lielākais izaicinājums?',
      lackOfTime: 'Pārāk maz laika',
      cravings: 'Kāre pēc ēdiena',
      stayingConsistent: 'Noturēt regularitāti',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Kurus saldumus jums ir visgrūtāk ierobežot?',
      sodaOrSweetDrinks: 'Limonādi vai saldus dzērienus',
      junkFoodSnacks: 'Neveselīgas uzkodas',
      chocolateAndCandy: 'Šokolādi un konfektes',
    },
    question2: {
      title: 'Kurš paradums visvairāk atgādina jūs?',
      saltySnackCravings: 'Kāre pēc sāļām uzkodām',
      lateNightSnacking: 'Našķošanās vēlu vakarā',
      eatingWhenStressed: 'Ēšana stresa laikā',
    },
    question3: {
      title: 'Kas ar jums notiek visbiežāk?',
      tendToOvereat: 'Bieži apēdu vairāk, nekā gribēju',
      portionsGetTooBig: 'Manas porcijas bieži ir lielākas, nekā vajag',
      snackTooOften: 'Pārāk bieži uzkožu',
    },
    question4: {
      title: 'Cik bieži lietojat alkoholu?',
      alcoholOften: 'Bieži',
      alcoholSometimes: 'Dažreiz',
      alcoholRarelyOrNever: 'Reti vai nekad',
    },
  },
  eatingOutChallenge: {
    title: 'Kas ir grūtākais, ēdot ārpus mājas?',
    fewHealthy: 'Maz veselīgu ēdienu',
    nothingFine: 'Nekas — viss kārtībā',
    notKnowingCalories: 'Nezinu, cik tur kaloriju',
    portionsTooBig: 'Pārāk lielas porcijas',
  },
  calorieGuessing: {
    title: 'Cik viegli jums ir uzminēt maltītes kalorijas?',
    haveNoIdea: 'Nav ne jausmas',
    easy: 'Viegli',
    moreOrLess: 'Vairāk vai mazāk',
    hard: 'Grūti',
  },
  orderingStyle: {
    title: 'Kā izvēlaties, kad pasūtāt ēdienu?',
    balance: 'Līdzsvaroju garšu un veselību',
    healthiestOption: 'Izvēlos veselīgāko',
    goForTaste: 'Izvēlos to, kas garšo',
    dependsOnMood: 'Atkarīgs no garastāvokļa',
  },
  alcoholRegularity: {
    title: 'Cik bieži lietojat alkoholu?',
    moreThanOnce: 'Biežāk nekā reizi nedēļā',
    fewAMonth: 'Dažas reizes mēnesī',
    fewAYear: 'Dažas reizes gadā',
    doNotRemember: 'Neatceros, kad pēdējoreiz',
  },
  alcoholAmount: {
    title: 'Kad dzerat, cik daudz parasti izdzerat?',
    oneDrink: 'Tikai vienu dzērienu',
    twoToThree: 'Divus vai trīs',
    more: 'Vairāk',
    doNotDrink: 'Alkoholu nelietoju',
  },
  alcoholInsight: {
    title: 'Dzērieni skaitās divreiz',
    subtitle:
      'Alkohols pievieno kalorijas gan pats, gan ar to, ko pie tā apēd. Abus ir viegli palaist garām.',
    note: 'Avots: Kwok u. c., British Journal of Nutrition (2019)',
  },
};
