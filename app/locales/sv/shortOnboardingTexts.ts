export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Logga kalorier och makron.\nHelt enkelt.',
    },
    getStarted: 'Kom igång',
    gender: {
      title: 'Vilket biologiskt kön har du?',
      description:
        'Ämnesomsättning, muskelmassa och hormoner skiljer sig med biologiskt kön, så ditt svar gör resultaten mer exakta',
    },
    height: {
      title: 'Hur lång är du?',
    },
    weight: {
      title: 'Vad väger du nu?',
    },
    targetWeight: {
      title: 'Vilken är din målvikt?',
    },
    bmr: {
      title: 'Din uppskattade basala ämnesomsättning',
      description:
        'BMR är antalet kalorier som kroppen behöver i vila, bara för att fungera. Rörelse och träning kommer ovanpå.',
    },
    activityLevel: {
      title: 'Hur aktiv är du?',
      description: 'Välj din aktivitetsnivå utöver träning: jobb, hobbyer och vardagsrörelse',
      sedentary: {
        title: 'Stillasittande',
        description: 'Vanligtvis under 5\u00a0000 steg/dag',
      },
      moderately: {
        title: 'Måttligt aktiv',
        description: 'Vanligtvis 5\u00a0000–15\u00a0000 steg/dag',
      },
      veryActive: {
        title: 'Mycket aktiv',
        description: 'Vanligtvis över 15\u00a0000 steg/dag',
      },
    },
    stepGoal: {
      title: 'Sätt ditt dagliga stegmål',
      description:
        'Vi rekommenderar omkring 10\u00a0000 steg om dagen för att hålla dig aktiv och må bra',
      unit: 'Steg',
    },
    exercise: {
      title: 'Hur ofta tränar du?',
      description:
        'Välj hur många pass med idrott, kondition eller styrka du tänker göra varje vecka',
      sessionsAWeek: {
        zero: '0 pass/vecka',
        oneToThree: '1–3 pass/vecka',
        fourToSix: '4–6 pass/vecka',
        sevenPlus: '7+ pass/vecka',
      },
    },
    training: {
      title: 'Tränar du nu, eller tänker du börja?',
      description: 'Ingen press — vi använder det för att anpassa dina kalori- och aktivitetsmål',
      relaxedActivity: 'Ingen eller lugn aktivitet',
      lifting: 'Styrketräning',
      cardio: 'Kondition eller motionsidrott',
      cardioAndLifting: 'Kondition och styrketräning',
    },
    amr: {
      title: 'Din uppskattade totala energiförbrukning per dag',
      description:
        'TDEE är antalet kalorier som du förbränner på en hel dag, med rörelse och träning inräknat. Så mycket behöver du för att behålla din nuvarande vikt.',
    },
    workouts: {
      title: 'Ska träningskalorier räknas in i ditt dagliga mål?',
      include: {
        title: 'Ja, räkna in träningskalorier',
        description: 'Ditt dagliga mål följer de kalorier som du förbränner när du tränar',
      },
      keepSeparate: {
        title: 'Nej, håll dem åtskilda',
        description:
          'Ditt dagliga mål ligger fast utifrån din uppskattade aktivitetsnivå. Förbrända kalorier loggas ändå.',
      },
    },
    diet: {
      title: 'Vilken kosttyp följer du?',
      balanced: {
        title: 'Balanserad',
        description: 'En jämn blandning av kolhydrater, protein och fett',
      },
      lowCarb: {
        title: 'Lågkolhydrat',
        description: 'Färre kolhydrater, mer protein och fett',
      },
      keto: {
        title: 'Ketogen kost',
        description: 'Mycket lite kolhydrater, mycket fett',
      },
      highProtein: {
        title: 'Proteinrik',
        description: 'Extra protein för att bygga och behålla muskler',
      },
      lowFat: {
        title: 'Lågfett',
        description: 'Mindre fett, lättare måltider',
      },
      vegetarian: {
        title: 'Vegetarisk',
        description: 'Växtbaserad kost utan kött och fisk',
      },
    },
    recommended: 'Rekommenderat',
    mealRouting: {
      title: 'När äter du vanligtvis dagens första och sista måltid?',
    },
    speed: {
      recommendation: 'Den rekommenderade takten följer officiella hälsoråd för vuxna.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analyserar dina uppgifter...',
        creatingPersonalizedPlan: 'Skapar din personliga plan...',
        allSet: 'Klart',
        planReady: 'Din plan är redo!',
      },
      title: 'Skräddarsyr ditt program',
      customizingHealthPlan: 'Anpassar hälsoplanen',
      applyingBmrFormula: 'Använder BMR-formeln',
      estimatingYourMetabolicAge: 'Uppskattar din metabola ålder',
      finalizingResults: 'Slutför resultaten',
    },
  },
};
