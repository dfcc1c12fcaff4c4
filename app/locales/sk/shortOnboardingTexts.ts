export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Sledujte kalórie a makrá.\nJednoducho.',
    },
    getStarted: 'Začnime',
    gender: {
      title: 'Aké je vaše biologické pohlavie?',
      description:
        'Metabolizmus, svalová hmota a hormóny sa podľa pohlavia líšia. Vďaka tomuto údaju vám výsledky lepšie prispôsobíme',
    },
    height: {
      title: 'Koľko meriate?',
    },
    weight: {
      title: 'Aká je vaša aktuálna hmotnosť?',
    },
    targetWeight: {
      title: 'Aká je vaša cieľová hmotnosť?',
    },
    bmr: {
      title: 'Váš odhadovaný bazálny metabolizmus',
      description:
        'BMR je počet kalórií, ktoré telo potrebuje v pokoji, len aby fungovalo. Pohyb a cvičenie sa pripočítavajú navyše.',
    },
    activityLevel: {
      title: 'Aký je váš bežný deň?',
      description:
        'Vyberte svoju dennú aktivitu mimo cvičenia, napríklad prácu, záľuby a bežný pohyb',
      sedentary: {
        title: 'Sedavý',
        description: 'Zvyčajne menej ako 5000 krokov denne',
      },
      moderately: {
        title: 'Stredne aktívny',
        description: 'Zvyčajne 5000–15 000 krokov denne',
      },
      veryActive: {
        title: 'Veľmi aktívny',
        description: 'Zvyčajne viac ako 15 000 krokov denne',
      },
    },
    stepGoal: {
      title: 'Nastavte si denný cieľ krokov',
      description:
        'Odporúčame približne 10 000 krokov denne, aby ste zostali aktívni a podporili svoje zdravie',
      unit: 'Kroky',
    },
    exercise: {
      title: 'Ako často cvičíte?',
      description: 'Vyberte, koľko športových, kardio alebo silových tréningov týždenne plánujete',
      sessionsAWeek: {
        zero: '0 tréningov / týždeň',
        oneToThree: '1 – 3 tréningy / týždeň',
        fourToSix: '4 – 6 tréningov / týždeň',
        sevenPlus: '7+ tréningov / týždeň',
      },
    },
    training: {
      title: 'Trénujete alebo sa chystáte začať?',
      description: 'Bez tlaku — len podľa toho prispôsobíme vaše ciele pre kalórie a aktivitu',
      relaxedActivity: 'Vôbec alebo len nenáročne',
      lifting: 'Silový tréning',
      cardio: 'Kardio alebo rekreačný šport',
      cardioAndLifting: 'Kardio a silový tréning',
    },
    amr: {
      title: 'Váš odhadovaný celkový denný výdaj energie',
      description:
        'TDEE je počet kalórií, ktoré spálite za celý deň vrátane pohybu a cvičenia. Toľko potrebujete, aby ste si udržali súčasnú váhu.',
    },
    workouts: {
      title: 'Započítať kalórie z tréningov do denného cieľa?',
      include: {
        title: 'Áno, započítať kalórie z tréningov',
        description: 'Váš denný cieľ sa upraví podľa kalórií spálených pri cvičení',
      },
      keepSeparate: {
        title: 'Nie, nechať ich oddelene',
        description:
          'Váš denný cieľ zostane rovnaký podľa odhadovanej úrovne aktivity. Spálené kalórie sa aj tak budú sledovať.',
      },
    },
    diet: {
      title: 'Aký je váš typ stravy?',
      balanced: {
        title: 'Vyvážená',
        description: 'Vyrovnaný pomer sacharidov, bielkovín a tukov',
      },
      lowCarb: {
        title: 'Nízkosacharidová',
        description: 'Menej sacharidov, viac bielkovín a tukov',
      },
      keto: {
        title: 'Ketogénna',
        description: 'Veľmi málo sacharidov, veľa tukov',
      },
      highProtein: {
        title: 'Vysokobielkovinová',
        description: 'Viac bielkovín na budovanie a udržanie svalov',
      },
      lowFat: {
        title: 'Nízkotučná',
        description: 'Menej tukov, ľahšie jedlá',
      },
      vegetarian: {
        title: 'Vegetariánska',
        description: 'Rastlinná strava bez mäsa a rýb',
      },
    },
    recommended: 'Odporúčané',
    mealRouting: {
      title: 'Kedy zvyčajne jete prvé a posledné jedlo dňa?',
    },
    speed: {
      recommendation:
        'Odporúčané tempo sa riadi oficiálnymi zdravotnými odporúčaniami pre dospelých.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analyzujeme vaše údaje...',
        creatingPersonalizedPlan: 'Vytvárame váš osobný plán...',
        allSet: 'Hotovo',
        planReady: 'Váš plán je pripravený!',
      },
      title: 'Pripravujeme váš program',
      customizingHealthPlan: 'Prispôsobujeme váš plán zdravia',
      applyingBmrFormula: 'Používame vzorec BMR',
      estimatingYourMetabolicAge: 'Odhadujeme váš metabolický vek',
      finalizingResults: 'Dokončujeme výsledky',
    },
  },
};
