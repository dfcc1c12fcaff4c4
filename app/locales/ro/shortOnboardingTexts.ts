export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Calorii și macronutrienți.\nSimplu.',
    },
    getStarted: 'Să începem',
    gender: {
      title: 'Care este sexul tău?',
      description:
        'Sexul biologic ne ajută să-ți personalizăm rezultatele, ținând cont de diferențele de metabolism, masă musculară și hormoni',
    },
    height: {
      title: 'Ce înălțime ai?',
    },
    weight: {
      title: 'Care este greutatea ta actuală?',
    },
    targetWeight: {
      title: 'Care este greutatea ta țintă?',
    },
    bmr: {
      title: 'Rata ta metabolică bazală estimată',
      description:
        'BMR este numărul de calorii de care corpul tău are nevoie în repaus, doar ca să funcționeze. Mișcarea și exercițiile se adaugă la el.',
    },
    activityLevel: {
      title: 'Care este nivelul tău de activitate?',
      description:
        'Alege câtă mișcare faci zilnic în afara antrenamentelor: la muncă, cu hobby-urile și în drumurile de zi cu zi',
      sedentary: {
        title: 'Sedentar',
        description: 'De obicei sub 5.000 de pași/zi',
      },
      moderately: {
        title: 'Moderat activ',
        description: 'De obicei 5.000–15.000 de pași/zi',
      },
      veryActive: {
        title: 'Foarte activ',
        description: 'De obicei peste 15.000 de pași/zi',
      },
    },
    stepGoal: {
      title: 'Stabilește-ți obiectivul zilnic de pași',
      description:
        'Îți recomandăm aproximativ 10.000 de pași pe zi, ca să rămâi în mișcare și să-ți susții sănătatea',
      unit: 'Pași',
    },
    exercise: {
      title: 'Cât de des te antrenezi?',
      description:
        'Alege câte sesiuni de sport, cardio sau antrenament de forță plănuiești să faci pe săptămână',
      sessionsAWeek: {
        zero: '0 sesiuni / săptămână',
        oneToThree: '1–3 sesiuni / săptămână',
        fourToSix: '4–6 sesiuni / săptămână',
        sevenPlus: '7+ sesiuni / săptămână',
      },
    },
    training: {
      title: 'Te antrenezi acum sau plănuiești să începi?',
      description:
        'Fără presiune — ne ajută să-ți personalizăm obiectivele de calorii și activitate',
      relaxedActivity: 'Deloc sau activitate lejeră',
      lifting: 'Antrenament cu greutăți',
      cardio: 'Cardio sau sport de plăcere',
      cardioAndLifting: 'Cardio și greutăți',
    },
    amr: {
      title: 'Consumul tău zilnic total de energie, estimat',
      description:
        'TDEE este numărul de calorii pe care le arzi într-o zi întreagă, cu tot cu mișcare și exerciții. De atât ai nevoie ca să-ți menții greutatea actuală.',
    },
    workouts: {
      title: 'Incluzi caloriile de la antrenament în obiectivul zilnic?',
      include: {
        title: 'Da, include-le',
        description: 'Obiectivul tău zilnic se adaptează la caloriile arse la antrenament',
      },
      keepSeparate: {
        title: 'Nu, păstrează-le separat',
        description:
          'Obiectivul tău zilnic rămâne fix, după nivelul de activitate estimat. Caloriile arse se urmăresc în continuare.',
      },
    },
    diet: {
      title: 'Care este tipul tău de dietă?',
      balanced: {
        title: 'Echilibrată',
        description: 'Un mix echilibrat de carbohidrați, proteine și grăsimi',
      },
      lowCarb: {
        title: 'Săracă în carbohidrați',
        description: 'Mai puțini carbohidrați, mai multe proteine și grăsimi',
      },
      keto: {
        title: 'Dietă keto',
        description: 'Foarte puțini carbohidrați, multe grăsimi',
      },
      highProtein: {
        title: 'Bogată în proteine',
        description: 'Mai multe proteine, ca să-ți formezi și să-ți păstrezi mușchii',
      },
      lowFat: {
        title: 'Săracă în grăsimi',
        description: 'Mai puține grăsimi, mese mai ușoare',
      },
      vegetarian: {
        title: 'Vegetariană',
        description: 'Alimentație pe bază de plante, fără carne și pește',
      },
    },
    recommended: 'Recomandat',
    mealRouting: {
      title: 'La ce ore iei de obicei prima și ultima masă a zilei?',
    },
    speed: {
      recommendation: 'Ritmul recomandat urmează ghidurile de sănătate publică pentru adulți.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Îți analizăm informațiile...',
        creatingPersonalizedPlan: 'Îți creăm planul personalizat...',
        allSet: 'Gata',
        planReady: 'Planul tău e gata!',
      },
      title: 'Îți personalizăm programul',
      customizingHealthPlan: 'Personalizăm planul de sănătate',
      applyingBmrFormula: 'Aplicăm formula BMR',
      estimatingYourMetabolicAge: 'Estimăm vârsta metabolică',
      finalizingResults: 'Finalizăm rezultatele',
    },
  },
};
