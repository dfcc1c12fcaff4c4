export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Kalorijų ir makroelementų sekimas.\nPaprastai.',
    },
    getStarted: 'Pradėkime',
    gender: {
      title: 'Kokia jūsų lytis?',
      description:
        'Biologinė lytis padeda pritaikyti rezultatus jums: įvertiname medžiagų apykaitos, raumenų masės ir hormonų skirtumus',
    },
    height: {
      title: 'Koks jūsų ūgis?',
    },
    weight: {
      title: 'Koks jūsų dabartinis svoris?',
    },
    targetWeight: {
      title: 'Koks jūsų norimas svoris?',
    },
    bmr: {
      title: 'Apytikrė jūsų bazinė medžiagų apykaita',
      description:
        'BMR – tai kalorijų kiekis, kurio kūnui reikia ramybės būsenoje, kad tiesiog veiktų. Judėjimas ir treniruotės šį poreikį didina.',
    },
    activityLevel: {
      title: 'Koks jūsų aktyvumo lygis?',
      description:
        'Pasirinkite kasdienį aktyvumą be treniruočių: darbą, pomėgius ir įprastą judėjimą',
      sedentary: {
        title: 'Sėslus',
        description: 'Paprastai mažiau nei 5000 žingsnių per dieną',
      },
      moderately: {
        title: 'Vidutiniškai aktyvus',
        description: 'Paprastai 5000–15 000 žingsnių per dieną',
      },
      veryActive: {
        title: 'Labai aktyvus',
        description: 'Paprastai daugiau nei 15 000 žingsnių per dieną',
      },
    },
    stepGoal: {
      title: 'Nustatykite dienos žingsnių tikslą',
      description:
        'Kad būtumėte aktyvūs ir sveiki, patariame siekti maždaug 10 000 žingsnių per dieną',
      unit: 'Žingsniai',
    },
    exercise: {
      title: 'Kaip dažnai sportuojate?',
      description: 'Pasirinkite, kiek sporto, kardio ar jėgos treniruočių planuojate kas savaitę',
      sessionsAWeek: {
        zero: '0 treniruočių per savaitę',
        oneToThree: '1–3 treniruotės per savaitę',
        fourToSix: '4–6 treniruotės per savaitę',
        sevenPlus: '7+ treniruočių per savaitę',
      },
    },
    training: {
      title: 'Ar dabar treniruojatės arba ketinate pradėti?',
      description: 'Jokio spaudimo – pagal tai pritaikysime jūsų kalorijų ir aktyvumo tikslus',
      relaxedActivity: 'Nesitreniruoju arba judu lengvai',
      lifting: 'Jėgos treniruotės',
      cardio: 'Kardio arba laisvalaikio sportas',
      cardioAndLifting: 'Kardio ir jėgos treniruotės',
    },
    amr: {
      title: 'Apytikris jūsų bendras dienos energijos poreikis',
      description:
        'TDEE – tai kalorijos, kurias sudeginate per visą dieną, įskaitant judėjimą ir treniruotes. Tiek jų reikia dabartiniam svoriui išlaikyti.',
    },
    workouts: {
      title: 'Įtraukti treniruočių kalorijas į dienos tikslą?',
      include: {
        title: 'Taip, įtraukti treniruočių kalorijas',
        description: 'Dienos tikslas keičiasi pagal treniruotėse sudegintas kalorijas',
      },
      keepSeparate: {
        title: 'Ne, laikyti jas atskirai',
        description:
          'Dienos tikslas nesikeičia ir remiasi numatomu aktyvumo lygiu. Sudegintos kalorijos vis tiek skaičiuojamos.',
      },
    },
    diet: {
      title: 'Koks jūsų mitybos tipas?',
      balanced: {
        title: 'Subalansuota',
        description: 'Tolygus angliavandenių, baltymų ir riebalų derinys',
      },
      lowCarb: {
        title: 'Mažai angliavandenių',
        description: 'Mažiau angliavandenių, daugiau baltymų ir riebalų',
      },
      keto: {
        title: 'Ketogeninė mityba',
        description: 'Labai mažai angliavandenių, daug riebalų',
      },
      highProtein: {
        title: 'Daug baltymų',
        description: 'Daugiau baltymų raumenims auginti ir išlaikyti',
      },
      lowFat: {
        title: 'Mažai riebalų',
        description: 'Mažiau riebalų, lengvesni valgiai',
      },
      vegetarian: {
        title: 'Vegetariška',
        description: 'Augalinė mityba be mėsos ir žuvies',
      },
    },
    recommended: 'Rekomenduojama',
    mealRouting: {
      title: 'Kada paprastai valgote pirmą ir paskutinį kartą per dieną?',
    },
    speed: {
      recommendation: 'Rekomenduojamas tempas atitinka visuomenės sveikatos gaires suaugusiesiems.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analizuojame jūsų informaciją...',
        creatingPersonalizedPlan: 'Kuriame jūsų asmeninį planą...',
        allSet: 'Viskas paruošta',
        planReady: 'Jūsų planas paruoštas!',
      },
      title: 'Pritaikome jūsų programą',
      customizingHealthPlan: 'Pritaikome sveikatos planą',
      applyingBmrFormula: 'Taikome BMR formulę',
      estimatingYourMetabolicAge: 'Vertiname metabolinį amžių',
      finalizingResults: 'Užbaigiame rezultatus',
    },
  },
};
