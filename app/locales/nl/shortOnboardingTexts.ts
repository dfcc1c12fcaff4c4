export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Calorieën en macro’s bijhouden.\nHeel eenvoudig.',
    },
    getStarted: 'Aan de slag',
    gender: {
      title: 'Wat is uw geslacht?',
      description:
        'Met uw biologische geslacht houden we rekening met verschillen in stofwisseling, spiermassa en hormonen',
    },
    height: {
      title: 'Hoe lang bent u?',
    },
    weight: {
      title: 'Wat is uw huidige gewicht?',
    },
    targetWeight: {
      title: 'Wat is uw streefgewicht?',
    },
    bmr: {
      title: 'Uw geschatte basale stofwisseling',
      description:
        'BMR is het aantal calorieën dat uw lichaam in rust nodig heeft om te functioneren. Beweging en sport komen daar nog bij.',
    },
    activityLevel: {
      title: 'Hoe actief bent u?',
      description:
        'Kies hoe actief u dagelijks bent buiten het sporten om, zoals op het werk, bij hobby’s en onderweg',
      sedentary: {
        title: 'Vooral zittend',
        description: 'Meestal minder dan 5.000 stappen per dag',
      },
      moderately: {
        title: 'Matig actief',
        description: 'Meestal 5.000–15.000 stappen per dag',
      },
      veryActive: {
        title: 'Zeer actief',
        description: 'Meestal meer dan 15.000 stappen per dag',
      },
    },
    stepGoal: {
      title: 'Stel uw dagelijkse stappendoel in',
      description: 'We raden ongeveer 10.000 stappen per dag aan om actief en gezond te blijven',
      unit: 'Stappen',
    },
    exercise: {
      title: 'Hoe vaak sport u?',
      description: 'Kies hoeveel sport-, cardio- of krachttrainingen u per week wilt doen',
      sessionsAWeek: {
        zero: '0 sessies per week',
        oneToThree: '1–3 sessies per week',
        fourToSix: '4–6 sessies per week',
        sevenPlus: '7+ sessies per week',
      },
    },
    training: {
      title: 'Traint u al of wilt u ermee beginnen?',
      description: 'Het hoeft niet — we stemmen er alleen uw calorie- en activiteitsdoelen op af',
      relaxedActivity: 'Geen of rustige activiteit',
      lifting: 'Krachttraining',
      cardio: 'Cardio of recreatieve sport',
      cardioAndLifting: 'Cardio en krachttraining',
    },
    amr: {
      title: 'Uw geschatte totale dagelijkse energieverbruik',
      description:
        'TDEE is het aantal calorieën dat u op een hele dag verbrandt, inclusief beweging en sport. Met zoveel calorieën blijft u op uw huidige gewicht.',
    },
    workouts: {
      title: 'Calorieën van trainingen meetellen in uw dagdoel?',
      include: {
        title: 'Ja, trainingen meetellen',
        description: 'Uw dagdoel past zich aan de calorieën aan die u met sporten verbrandt',
      },
      keepSeparate: {
        title: 'Nee, apart houden',
        description:
          'Uw dagdoel blijft gelijk en is gebaseerd op hoe actief u naar schatting bent. Verbrande calorieën worden wel bijgehouden.',
      },
    },
    diet: {
      title: 'Welk type dieet volgt u?',
      balanced: {
        title: 'In balans',
        description: 'Een evenwichtige mix van koolhydraten, eiwit en vet',
      },
      lowCarb: {
        title: 'Koolhydraatarm',
        description: 'Minder koolhydraten, meer eiwit en vet',
      },
      keto: {
        title: 'Keto-dieet',
        description: 'Zeer weinig koolhydraten, veel vet',
      },
      highProtein: {
        title: 'Eiwitrijk',
        description: 'Extra eiwit om spieren op te bouwen en te behouden',
      },
      lowFat: {
        title: 'Vetarm',
        description: 'Minder vet, lichtere maaltijden',
      },
      vegetarian: {
        title: 'Vegetarisch',
        description: 'Plantaardig dieet zonder vlees en vis',
      },
    },
    recommended: 'Aanbevolen',
    mealRouting: {
      title: 'Hoe laat eet u meestal uw eerste en laatste maaltijd van de dag?',
    },
    speed: {
      recommendation:
        'Het aanbevolen tempo volgt de officiële gezondheidsrichtlijnen voor volwassenen.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Uw gegevens analyseren...',
        creatingPersonalizedPlan: 'Uw persoonlijke plan maken...',
        allSet: 'Alles is klaar',
        planReady: 'Uw plan is klaar!',
      },
      title: 'Uw programma op maat maken',
      customizingHealthPlan: 'Gezondheidsplan afstemmen',
      applyingBmrFormula: 'BMR-formule toepassen',
      estimatingYourMetabolicAge: 'Uw metabole leeftijd schatten',
      finalizingResults: 'Resultaten afronden',
    },
  },
};
