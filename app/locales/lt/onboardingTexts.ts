export const onboardingTexts = {
  onboarding: {
    next: 'Toliau',
    skip: 'Praleisti',
    pagesUpdated: {
      intro: {
        title: 'Dovu mitybos dienoraštis',
        description:
          'Nufotografuokite valgį ir iškart užregistruokite maistą, kalorijas ir makroelementus.',
        subDescription: 'Nieko nereikia vesti ranka!',
        thatGood: 'Puiku!',
        alreadyHaveAccount: 'Jau turite paskyrą?',
        signIn: 'Prisijungti',
      },
      gender: {
        title: 'Pasirinkite savo lytį',
        description: 'Pagal tai tiksliau įvertinsime kalorijų poreikį',
        male: 'Vyras',
        female: 'Moteris',
        preferNotToAnswer: 'Nenoriu atsakyti',
      },
      activityLevel: {
        title: 'Kiek aktyvi jūsų įprasta diena?',
        description: 'Tai padeda įvertinti, kiek kalorijų kūnas sudegina per dieną',
        sedentary: {
          title: 'Daugiausia sėdžiu',
          description: 'Darbas prie stalo, mažai judėjimo',
        },
        lowActive: {
          title: 'Šiek tiek judu',
          description: 'Pasivaikščiojimai, reikalai, namų ruoša',
        },
        active: {
          title: 'Aktyvi',
          description: 'Didžiąją dienos dalį ant kojų',
        },
        veryActive: {
          title: 'Labai aktyvi',
          description: 'Fizinis darbas arba sunkios treniruotės kasdien',
        },
      },
      before: {
        title: 'Ar kada nors sekėte kalorijas?',
        tried: 'Jau bandžiau',
        never: 'Niekada',
        stillDoing: 'Seku ir dabar',
      },
      goal: {
        title: 'Koks jūsų pagrindinis tikslas?',
        loseWeight: 'Numesti svorio',
        maintainCurrentWeight: 'Išlaikyti svorį',
        gainWeight: 'Priaugti svorio',
      },
      motivation: {
        title: 'Ką norite pagerinti?',
        lookBetter: 'Geriau atrodyti',
        feelMoreConfident: 'Labiau pasitikėti savimi',
        improveOverallHealth: 'Pagerinti bendrą sveikatą',
        haveMoreEnergy: 'Turėti daugiau energijos',
        reduceStress: 'Sumažinti stresą',
        supportMyImmuneHealth: 'Stiprinti imunitetą',
        improveFocusAndClarity: 'Geriau susikaupti ir aiškiau mąstyti',
        detoxAndReset: 'Apsivalyti ir pradėti iš naujo',
        prepareForSpecialEvent: 'Pasiruošti ypatingai progai',
      },
      weAreHere: {
        title: 'Mes su jumis!',
        soundsGreat: 'Skamba puikiai',
        description:
          'Vienos dienos bus lengvos, kitos – ne. Būsime su jumis visomis, iki pat tikslo.',
      },
      longTerm: {
        title: 'Dovu užtikrina ilgalaikį poveikį',
        subDescription: '80% Dovu naudotojų pažangą išlaiko net po šešių mėnesių',
      },
      birthday: {
        title: 'Kuriais metais gimėte?',
        description: 'Jūsų amžius padės mums sudaryti tik jums skirtą pasninko planą',
      },
      units: {
        title: 'Kokius vienetus naudojate?',
        description: 'Pasirinkta matavimo sistema bus taikoma visiems matavimams programėlėje',
        metric: 'Metrinė (m, kg, ml)',
        imperial: 'Imperinė (ft, lb, fl oz)',
      },
      height: {
        title: 'Koks jūsų ūgis?',
        description: 'Visiškai tinka ir apytiksliai',
      },
      weight: {
        title: 'Koks jūsų svoris?',
        description: 'Visiškai tinka ir apytiksliai',
      },
      targetWeight: {
        title: 'Įveskite norimą svorį',
        description: 'Taip bus lengviau sekti jūsų pažangą',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Numesti <highlight>{{value}}</highlight> – realus tikslas, ir lengvesnis, nei manote',
          gainWeight:
            'Priaugti <highlight>{{value}}</highlight> – realus tikslas, ir lengvesnis, nei manote',
          maintainCurrentWeight: 'Išlaikyti <highlight>{{value}}</highlight> lengviau, nei manote',
        },
        description: '92% naudotojų sako, kad su Dovu pažanga pastebima, o rezultatai išlieka',
        imReadyToStart: 'Galime pradėti',
      },
      workouts: {
        title: 'Kaip dažnai sportuojate?',
        description: 'Tai padeda tiksliau apskaičiuoti jūsų dienos kalorijų poreikį',
        regularly: {
          title: 'Reguliariai',
          description: '3–5 kartus per savaitę ar dažniau',
        },
        sometimes: {
          title: 'Kartais',
          description: '1–2 kartus per savaitę',
        },
        rarelyOrNever: {
          title: 'Retai arba niekada',
          description: 'Rečiau nei kartą per savaitę',
        },
      },
      speed: {
        titles: {
          default: 'Kaip greitai norite pasiekti tikslą?',
          maintainCurrentWeight: 'Jūsų svoris gali natūraliai svyruoti',
        },
        sliderTitles: {
          loseWeight: 'Svorio metimo tempas per savaitę',
          gainWeight: 'Svorio augimo tempas per savaitę',
        },
        slow: 'Lėtai',
        recommended: 'Rekomenduojama',
        optimal: 'Optimalu',
        fast: 'Greitai',
        dangerous: 'Pavojinga',
        notes: {
          loseWeight:
            'Daugumai žmonių saugus ir ilgam tinkamas svorio metimo tempas — {{value}} per savaitę',
          gainWeight:
            'Greitas svorio augimas ({{value}}/sav.) gali pagreitinti rezultatus, bet ir padidinti riebalų kiekį kūne',
          maintainCurrentWeight:
            'Per savaitę jis gali kisti {{value}}. Sveikiems žmonėms tai normalu ir nereiškia, kad riebalų daugėja ar mažėja',
        },
      },
      addCalories: {
        title: 'Ar pritaikyti kalorijas, kai sportuojate?',
        description: 'Taip aktyviomis dienomis nevalgysite per mažai',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Su pagalba žmonės numeta daugiau svorio nei vieni',
          gainWeight: 'Su pagalba žmonės priauga daugiau svorio nei vieni',
          maintainCurrentWeight:
            'Su pagalba žmonėms dvigubai lengviau išlaikyti svorį nei vieniems',
        },
        description:
          'Mūsų naudotojai sako, kad programėlė padėjo jiems ilgam pasiekti svorio tikslus.',
        note: 'Dovu padeda laikytis plano ir jo nemesti',
        goingSoloDesc: 'Savarankiškai',
        withDovuDesc: 'Su Dovu',
      },
      trackNutrition: {
        title: 'Kiek nuoseklūs norite būti?',
        description: 'Net trumpos serijos ugdo stiprius įpročius',
        days50: {
          title: '50 dienų iš eilės',
          description: 'Tobula',
        },
        days30: {
          title: '30 dienų iš eilės',
          description: 'Neįtikėtina',
        },
        days14: {
          title: '14 dienų iš eilės',
          descriptionUpd: 'Puiku',
        },
        days7: {
          title: '7 dienos iš eilės',
          description: 'Gerai',
        },
      },
      habit: {
        title: 'Nuoseklumas ugdo įprotį',
        description:
          'Išsirinkite laiką registruoti ir kasdien jo laikykitės. Netrukus tai bus taip įprasta kaip valytis dantis.',
        gotIt: 'Supratau!',
      },
      trackMeals: {
        title: 'Kaip planuojate registruoti valgius?',
        everyMeal: {
          title: 'Kiekvieną valgį',
          description: 'Kartu su užkandžiais ir gėrimais',
        },
        onlyMainMeals: {
          title: 'Tik pagrindinius valgius',
          description: 'Pusryčius, pietus ir vakarienę',
        },
        whenIRemember: {
          title: 'Kai prisiminsiu',
          description: 'Padės vienas kitas priminimas',
        },
        occasionally: {
          title: 'Kartais',
          description: 'Tik retkarčiais pasitikrinti',
        },
      },
      ultimateChoice: {
        title: 'Daugiau nei <highlight>200 MILIJONŲ</highlight> maisto įrašų stiprina Dovu AI',
        description: 'Tikri naudotojų įrašai padeda Dovu įvertinti kalorijas 92% tikslumu',
      },
      badEatingHabits: {
        title: 'Kuriuos įpročius norite pagerinti?',
        iLoveChocolateAndCandy: 'Dievinu šokoladą ir saldainius',
        sodaIsMyBestFriend: 'Gazuoti gėrimai – geriausi draugai',
        iConsumeALotOfSaltyFood: 'Valgau daug sūraus maisto',
        imAMidnightSnacker: 'Užkandžiauju naktimis',
        junkFoodIsMyGuiltyPleasure: 'Greitas maistas – mano silpnybė',
        iEatWheneverIFeelBad: 'Valgau, kai bloga nuotaika',
        iTendToOvereat: 'Dažnai persivalgau',
        iWantsSayNoToADrink: 'Negaliu atsisakyti taurelės',
        noneOfTheAbove: 'Nė vienas iš išvardytų',
      },
      dietType: {
        title: 'Koks jūsų mitybos tipas?',
        description: 'Pagal tai pritaikysime jūsų planą',
        balanced: {
          title: 'Subalansuota',
          description: 'Visko po truputį, nieko nedraudžiama',
        },
        lowCarb: {
          title: 'Mažai angliavandenių',
          description: 'Mažiau duonos, makaronų ir cukraus',
        },
        keto: {
          title: 'Keto',
          description: 'Beveik be angliavandenių, daug riebalų',
        },
        highProtein: {
          title: 'Daug baltymų',
          description: 'Daugiau mėsos, žuvies, kiaušinių ir pupelių',
        },
        lowFat: {
          title: 'Mažai riebalų',
          description: 'Liesi produktai, mažai aliejaus ir sviesto',
        },
        vegetarian: {
          title: 'Vegetariška',
          description: 'Be mėsos ir žuvies',
        },
        balancedDescription: 'Lengva laikytis namie ir valgant ne namie',
        lowCarbDescription: 'Pastovi energija, mažiau saldumynų ir krakmolo',
        ketoDescription: 'Griežtas planas tiems, kurie nepasiilgsta duonos',
        highProteinDescription: 'Ilgiau sotina ir palaiko raumenis',
        lowFatDescription: 'Lengvesni valgiai, didesnės porcijos',
      },
      dietaryRestriction: {
        title: 'Ar yra mitybos apribojimų, apie kuriuos turėtume žinoti?',
        lactoseFree: 'Be laktozės',
        sugarFree: 'Be cukraus',
        glutenFree: 'Be glitimo',
        nutFree: 'Be riešutų ir žemės riešutų',
        none: 'Nėra',
      },
      clock: {
        title: 'Svarbu ne tik kada, bet ir kaip valgome',
        description: 'Valgydami reguliariai, prie stalo sėdate alkani, bet ne išbadėję.',
        gotIt: 'Supratau!',
      },
      countMeals: {
        title: 'Kiek kartų per dieną valgote?',
      },
      fasting: {
        title: 'Ar esate bandę protarpinį badavimą?',
        yeahIMDoingItNow: 'Taip, laikausi jo dabar',
        yeahTriedItButNotAnymore: 'Taip, bandžiau, bet nebe',
        noButSoundsCool: 'Ne, bet skamba įdomiai',
        nopeNoIdeaWhatThatIs: 'Ne, nežinau, kas tai',
        nopeAndIMNotInterested: 'Ne, ir man neįdomu',
      },
      mealRouting: {
        title: 'Kada paprastai valgote pirmą ir paskutinį kartą per dieną?',
        firstMeal: 'Pirmas valgis',
        lastMeal: 'Paskutinis valgis',
      },
      where: {
        title: 'Ar valgote ne namie?',
        onlyAtHome: 'Tik namie',
        sometimes: 'Kartais',
        often: 'Dažnai',
      },
      notification: {
        title: 'Pasiekite tikslą greičiau ir lengviau 🚀',
        allowNotifications: 'Leisti pranešimus',
        description:
          'Kad nepamirštumėte registruoti, užtenka trumpo priminimo valgio metu. Įjunkite priminimus, ir mes jį atsiųsime.',
      },
      magic: {
        title: 'Pritaikoma jūsų programa',
        customizingHealthPlan: 'Pritaikomas sveikatos planas',
        applyingBmrFormula: 'Taikoma BMR formulė',
        estimatingYourMetabolicAge: 'Įvertinamas metabolinis amžius',
        finalizingResults: 'Užbaigiami rezultatai',
      },
      personalPlan: {
        title: 'Sveikiname!',
        description: 'Jūsų asmeninis sveikatos planas paruoštas!',
        youCanReach: 'Galite pasiekti',
        reachDate: '{{value}} iki {{date}}!',
        kcalDay: 'kcal / d.',
        carbsPercent: 'Angliavandeniai ({{value}}%)',
        proteinPercent: 'Baltymai ({{value}}%)',
        fatPercent: 'Riebalai ({{value}}%)',
        youCanEditThisAnytime: 'Tai galite bet kada pakeisti',
        howToReachYourGoals: 'Kaip pasiekti tikslus',
        howToKeepYourWeight: 'Kaip išlaikyti svorį',
        youSeePositiveEffects: 'Netrukus pajusite teigiamą poveikį sveikatai',
        letsGetStarted: 'Pradėkime!',
        trackYourFood: 'Registruokite maistą — tegul tai tampa įpročiu',
        followYourDailyCalorieRecommendation: 'Laikykitės dienos kalorijų rekomendacijos',
        balanceYourCarbs: 'Derinkite angliavandenius, baltymus ir riebalus',
        reducedRiskOfDiabetes:
          'Gera mityba ir daugiau judėjimo gali sumažinti 2 tipo diabeto riziką',
      },
      cheatMeal: {
        title: 'Norite savaitgaliais valgyti šiek tiek daugiau?',
        description:
          'Kartais „cheat meal“ savaitgalį padeda lengviau laikytis tikslų. Tai tik idėja — <bold>jūsų planas, jūsų taisyklės!</bold>',
        saturdaysSundays: 'Taip, šeštadieniais ir sekmadieniais',
        fridaysSaturdaysSundays: 'Taip, penktadieniais, šeštadieniais ir sekmadieniais',
        fridaysSaturdays: 'Taip, penktadieniais ir šeštadieniais',
        noIdRatherNot: 'Ne, geriau ne',
        notSureMaybe: 'Nežinau, galbūt',
      },
      weekdays: {
        title: 'Nesijaudinkite, padėsime neišklysti iš kelio!',
        description:
          'Savaitgaliais jūsų kalorijų tikslai bus didesni, jei planas leidžia, tad mėgaukitės laisvalaikiu! Numesti svorio taip užtruks ilgiau.',
        keepingDescription:
          'Jei planas leidžia, savaitgaliais jūsų kalorijų tikslai bus didesni, o kitomis dienomis – šiek tiek mažesni. Mėgaukitės laisvalaikiu!',
        gainingDescription:
          'Savaitgaliais jūsų kalorijų tikslai bus didesni, tad mėgaukitės laisvalaikiu!',
        cool: 'Puiku',
        weekendCalorieGoals: 'Savaitgalio kalorijų tikslai',
      },
      review: {
        title: 'Padovanokite mums gerą žodį',
        appRatingBadge: {
          title: 'Bendras įvertinimas parduotuvėje',
          description: '100 tūkst.+ atsiliepimų',
        },
        subtitle: 'Dovu sukurta tokiems žmonėms kaip jūs',
        description: 'Mumis pasitiki 3 000 000+ naudotojų',
        textOne:
          'Anksčiau maisto dienoraščius mesdavau po trijų dienų. Dabar nufotografuoju 📸 – ir pietūs užregistruoti! Be svarstyklių, be paieškų. Įtraukė!',
        textTwo:
          'Dovu nuotraukos susitvarko net su mano močiutės troškiniu! Kartais pataisau kokį ingredientą, ir viskas. Dabar naudojasi visa šeima.',
        textThree:
          'Nufotografuoju lėkštę prieš pirmą kąsnį – ir tai viskas! Trunka kelias sekundes. Pagaliau žinau, ką valgau.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Kaip dažnai praėjusią savaitę valgėte maisto, kuriame daug skaidulų?',
        everyDay: 'Kasdien',
        aFewTimes: 'Kelis kartus',
        rarely: 'Retai',
        hardToRemember: 'Sunku prisiminti',
      },
      energyDipsFrequency: {
        title: 'Ar dažnai staiga pritrūkstate energijos?',
        daily: 'Kasdien',
        fewTimesWeek: 'Kelis kartus per savaitę',
        rarely: 'Retai',
        notSure: 'Nežinau',
      },
      wakeRested: {
        title: 'Ar atsibundate pailsėję?',
        almostAlways: 'Beveik visada',
        often: 'Dažnai',
        sometimes: 'Kartais',
        rarely: 'Retai',
        never: 'Niekada',
      },
      dietAffectsSleep: {
        title: 'Ar mityba veikia jūsų miegą?',
        yes: 'Taip',
        sometimes: 'Kartais',
        no: 'Ne',
        dontKnow: 'Nežinau',
      },
      goalApproach: {
        title: 'Kaip norėtumėte siekti tikslo?',
        onMyOwn: 'Savarankiškai',
        withPartner: 'Dviese',
        inGroup: 'Grupėje',
        notSureYet: 'Dar nežinau',
      },
      healthData: {
        button: 'Įjungti sinchronizavimą',
        later: 'Vėliau',
        descriptionAndroid:
          'Susiekite su „Health Connect“, kad automatiškai sektumėte aktyvumą, žingsnius ir sudegintas kalorijas — turėsite tikslius duomenis, geriau valdysite mitybą ir greičiau pasieksite tikslus',
      },
      healthConditions: {
        title: 'Ar turite kurį nors iš šių sutrikimų?',
        description: 'Jei taip, prieš pradėdami parodykite planą savo gydytojui',
        depression: 'Depresija / nerimas',
        highBloodPressure: 'Aukštas kraujospūdis',
        highCholesterol: 'Didelis cholesterolio kiekis',
        heartDesease: 'Širdies liga',
        other: 'Kita',
        noneOfTheAbove: 'Nė vienas iš išvardytų',
      },
      diabetes: {
        title: 'Ar jums diagnozuotas diabetas?',
        type1: '1 tipo',
        type2: '2 tipo',
        preDiabetes: 'Prediabetas',
        no: 'Ne',
      },
      weightLossMedication: {
        title: 'Ar vartojate vaistų svoriui mažinti?',
        description: 'Pvz., Ozempic, Wegovy ar panašių',
        yes: 'Taip',
        no: 'Ne',
        consideringIt: 'Svarstau apie tai',
      },
      eatingDisorder: {
        title: 'Ar jums šiuo metu diagnozuotas valgymo sutrikimas?',
        description: 'Pavyzdžiui, bulimija, anoreksija ar panašus',
        yes: 'Taip',
        no: 'Ne',
      },
      empathy: {
        title: 'Ačiū, kad pasidalijote',
        description:
          'Planą lemia jūsų kūnas ir tikslas; parodykite jį ir savo gydytojui. Dovu padės ugdyti sveikesnius įpročius, valgis po valgio.',
      },
      camera: {
        note: 'Sutalpinkite į kadrą visą lėkštę',
      },
      logFirstMeal: {
        title: 'Pajudėkite tikslo link!\n<green>Užregistruokite pirmą valgį!</green>',
        description: 'Nufotografuokite, ką valgysite toliau. Dovu viską suskaičiuos.',
        addFirstMeal: 'Pridėti pirmą valgį',
      },
      magicPhotoWaiting: {
        title: 'Minutėlę',
        settingThingsInMotion: 'Viską paleidžiame',
        adjustingThePlan: 'Koreguojame planą',
        gettingDovuReadyForYou: 'Paruošiame Dovu jums',
      },
    },
    mini: {
      intro: {
        title: 'Jūs jau čia!\nUžbaikime jūsų planą',
        description: 'Profiliui sukurti reikia dar kelių duomenų',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Jūsų kamera dabar – mitybos dienoraštis',
        },
        longTerm: {
          title: 'Pamirškite skaičiavimą ranka.\nTiesiog nufotografuokite valgį.',
          description:
            'Nebereikia sverti, ieškoti ir rašyti — Dovu registruoja kalorijas ir makroelementus iš vienos nuotraukos',
        },
        unhealthyHealthy: {
          title: '„Nesveika“ ne visada reiškia daugiau kalorijų',
          description:
            'Dovu parodo, kas iš tiesų yra jūsų maiste — ir toliau valgote tai, ko, atrodė, teks atsisakyti',
        },
        weAreHere: {
          title: 'Dovu naudotojų po šešių mėnesių vis dar laikosi plano',
          footnote: 'Remiantis Dovu naudotojų apklausa, 2026 m.',
        },
      },
    },
    goalAndFocus: 'Tikslas ir kryptis',
    bodyData: 'Kūno duomenys',
    lifestyle: 'Gyvenimo būdas',
    eatingHabits: 'Mitybos įpročiai',
  },
  gotIt: 'Supratau',
  custom: 'Pritaikyta',
  barrierDifficulties: {
    question1: {
      title: 'Kas jums sunkiausia sveikai maitinantis?',
      foodCravings: 'Potraukis maistui',
      lateNightSnacking: 'Užkandžiavimas vėlai vakare',
      unhealthyHabits: 'Nesveiki įpročiai',
      test: 'Išbandyti',
    },
    question2: {
      title: 'Kas labiausiai trukdo būti nuosekliems?',
      busySchedule: 'Įtempta dienotvarkė',
      tooManyRestrictions: 'Per daug apribojimų',
      lackOfSupport: 'Palaikymo trūkumas',
    },
    question3: {
      title: 'Koks didžiausias jūsų iššūkis?',
      lackOfTime: 'Per mažai laiko',
      cravings: 'Potraukis maistui',
      stayingConsistent: 'Išlikti nuosekliems',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Kurių saldumynų jums sunkiausia atsisakyti?',
      sodaOrSweetDrinks: 'Gazuotų ar saldžių gėrimų',
      junkFoodSnacks: 'Nesveikų užkandžių',
      chocolateAndCandy: 'Šokolado ir saldainių',
    },
    question2: {
      title: 'Kuris įprotis jums būdingiausias?',
      saltySnackCravings: 'Potraukis sūriems užkandžiams',
      lateNightSnacking: 'Užkandžiavimas vėlai vakare',
      eatingWhenStressed: 'Valgymas patiriant stresą',
    },
    question3: {
      title: 'Kas jums nutinka dažniausiai?',
      tendToOvereat: 'Dažnai suvalgau daugiau, nei ketinau',
      portionsGetTooBig: 'Mano porcijos dažnai didesnės, nei reikia',
      snackTooOften: 'Per dažnai užkandžiauju',
    },
    question4: {
      title: 'Kaip dažnai geriate alkoholį?',
      alcoholOften: 'Dažnai',
      alcoholSometimes: 'Kartais',
      alcoholRarelyOrNever: 'Retai arba niekada',
    },
  },
  eatingOutChallenge: {
    title: 'Kas sunkiausia, kai valgote ne namie?',
    fewHealthy: 'Mažai sveikų patiekalų',
    nothingFine: 'Niekas, viskas gerai',
    notKnowingCalories: 'Nežinau, kiek kalorijų',
    portionsTooBig: 'Per didelės porcijos',
  },
  calorieGuessing: {
    title: 'Ar lengva atspėti, kiek valgyje kalorijų?',
    haveNoIdea: 'Neįsivaizduoju',
    easy: 'Lengva',
    moreOrLess: 'Daugmaž',
    hard: 'Sunku',
  },
  orderingStyle: {
    title: 'Kaip renkatės, kai užsisakote maisto?',
    balance: 'Derinu skonį ir sveikatą',
    healthiestOption: 'Renkuosi sveikiausią patiekalą',
    goForTaste: 'Renkuosi tai, kas skanu',
    dependsOnMood: 'Priklauso nuo nuotaikos',
  },
  alcoholRegularity: {
    title: 'Kaip dažnai geriate alkoholį?',
    moreThanOnce: 'Dažniau nei kartą per savaitę',
    fewAMonth: 'Kelis kartus per mėnesį',
    fewAYear: 'Kelis kartus per metus',
    doNotRemember: 'Neprisimenu, kada paskutinį kartą',
  },
  alcoholAmount: {
    title: 'Kai geriate, kiek paprastai išgeriate?',
    oneDrink: 'Tik vieną gėrimą',
    twoToThree: 'Du ar tris',
    more: 'Daugiau',
    doNotDrink: 'Alkoholio negeriu',
  },
  alcoholInsight: {
    title: 'Alkoholio kalorijos – dvigubos',
    subtitle:
      'Alkoholis prideda kalorijų ir pats, ir per tai, kas prie jo suvalgoma. Abu dalykus lengva pražiūrėti.',
    note: 'Šaltinis: Kwok ir kt., British Journal of Nutrition (2019)',
  },
};
