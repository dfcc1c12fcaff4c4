export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Kalorie- en makro-nasporing.\nEenvoudig gemaak.',
    },
    getStarted: 'Kom ons begin',
    gender: {
      title: 'Wat is jou biologiese geslag?',
      description:
        'Metabolisme, spiermassa en hormone verskil volgens biologiese geslag, so jou antwoord maak die resultate akkurater',
    },
    height: {
      title: 'Hoe lank is jy?',
    },
    weight: {
      title: 'Wat is jou huidige gewig?',
    },
    targetWeight: {
      title: 'Wat is jou teikengewig?',
    },
    bmr: {
      title: 'Jou geskatte Basale Metaboliese Tempo',
      description:
        'BMT is die aantal kalorieë wat jou liggaam in rus nodig het om net aan die gang te bly. Beweging en oefening kom bo-op dit.',
    },
    activityLevel: {
      title: 'Hoe aktief is jy?',
      description:
        'Kies jou daaglikse aktiwiteitsvlak buiten oefening, soos werk, stokperdjies en daaglikse beweging',
      sedentary: {
        title: 'Sittend',
        description: 'Gewoonlik minder as 5\u00a0000 stappe per dag',
      },
      moderately: {
        title: 'Matig aktief',
        description: 'Gewoonlik 5\u00a0000–15\u00a0000 stappe per dag',
      },
      veryActive: {
        title: 'Baie aktief',
        description: 'Gewoonlik meer as 15\u00a0000 stappe per dag',
      },
    },
    stepGoal: {
      title: 'Stel jou daaglikse stapdoel',
      description:
        'Ons beveel aan dat jy mik vir sowat 10\u00a0000 stappe per dag om aktief te bly en jou gesondheid te ondersteun',
      unit: 'Stappe',
    },
    exercise: {
      title: 'Hoe gereeld oefen jy?',
      description: 'Kies hoeveel sessies sport, kardio of kragoefening jy elke week beplan',
      sessionsAWeek: {
        zero: '0 sessies / week',
        oneToThree: '1–3 sessies / week',
        fourToSix: '4–6 sessies / week',
        sevenPlus: '7+ sessies / week',
      },
    },
    training: {
      title: 'Oefen jy tans, of beplan jy om te begin?',
      description:
        'Geen druk nie — ons gebruik dit om jou kalorie- en aktiwiteitsdoelwitte by jou aan te pas',
      relaxedActivity: 'Geen of rustige aktiwiteit',
      lifting: 'Gewigte',
      cardio: 'Kardio of ontspanningsport',
      cardioAndLifting: 'Kardio en gewigte',
    },
    amr: {
      title: 'Jou geskatte Totale Daaglikse Energieverbruik',
      description:
        'TDEE is die aantal kalorieë wat jy in ’n volle dag verbrand, insluitend beweging en oefening. Dit is wat jy nodig het om jou huidige gewig te handhaaf.',
    },
    workouts: {
      title: 'Moet oefenkalorieë by jou daaglikse doel tel?',
      include: {
        title: 'Ja, sluit oefenkalorieë in',
        description: 'Jou daaglikse doel pas aan by die kalorieë wat jy met oefening verbrand',
      },
      keepSeparate: {
        title: 'Nee, hou dit apart',
        description:
          'Jou daaglikse doel bly dieselfde, volgens jou geskatte aktiwiteitsvlak. Verbrande kalorieë word steeds gevolg.',
      },
    },
    diet: {
      title: 'Wat is jou dieettipe?',
      balanced: {
        title: 'Gebalanseerd',
        description: '’n Ewe mengsel van koolhidrate, proteïen en vet',
      },
      lowCarb: {
        title: 'Lae koolhidrate',
        description: 'Minder koolhidrate, meer proteïen en vet',
      },
      keto: {
        title: 'Keto',
        description: 'Baie min koolhidrate, baie vet',
      },
      highProtein: {
        title: 'Hoë proteïen',
        description: 'Ekstra proteïen om spiere te bou en te behou',
      },
      lowFat: {
        title: 'Lae vet',
        description: 'Minder vet, ligter maaltye',
      },
      vegetarian: {
        title: 'Vegetaries',
        description: 'Plantgebaseerde dieet sonder vleis en vis',
      },
    },
    recommended: 'Aanbeveel',
    mealRouting: {
      title: 'Wanneer eet jy gewoonlik die eerste en die laaste maaltyd van die dag?',
    },
    speed: {
      recommendation: 'Die aanbevole tempo volg openbare gesondheidsriglyne vir volwassenes.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Ontleed jou inligting...',
        creatingPersonalizedPlan: 'Skep jou persoonlike plan...',
        allSet: 'Alles gereed',
        planReady: 'Jou plan is gereed!',
      },
      title: 'Ons stel jou program saam',
      customizingHealthPlan: 'Pas jou gesondheidsplan aan',
      applyingBmrFormula: 'Pas die BMR-formule toe',
      estimatingYourMetabolicAge: 'Skat jou metaboliese ouderdom',
      finalizingResults: 'Rond resultate af',
    },
  },
};
