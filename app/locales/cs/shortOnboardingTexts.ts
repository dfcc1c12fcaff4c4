export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Sledujte kalorie a makra.\nJednoduše.',
    },
    getStarted: 'Začněme',
    gender: {
      title: 'Jaké je vaše biologické pohlaví?',
      description:
        'Metabolismus, svalová hmota a hormony se podle pohlaví liší. Díky tomuto údaji vám výsledky lépe přizpůsobíme',
    },
    height: {
      title: 'Kolik měříte?',
    },
    weight: {
      title: 'Jaká je vaše aktuální hmotnost?',
    },
    targetWeight: {
      title: 'Jaká je vaše cílová hmotnost?',
    },
    bmr: {
      title: 'Váš odhadovaný bazální metabolismus',
      description:
        'BMR je počet kalorií, které tělo potřebuje v klidu, jen aby fungovalo. Pohyb a cvičení se přičítají navíc.',
    },
    activityLevel: {
      title: 'Jaká je vaše úroveň aktivity?',
      description: 'Vyberte svou denní aktivitu mimo cvičení, třeba práci, koníčky a běžný pohyb',
      sedentary: {
        title: 'Převážně sedavá',
        description: 'Obvykle méně než 5000 kroků denně',
      },
      moderately: {
        title: 'Střední',
        description: 'Obvykle 5000–15 000 kroků denně',
      },
      veryActive: {
        title: 'Vysoká',
        description: 'Obvykle víc než 15 000 kroků denně',
      },
    },
    stepGoal: {
      title: 'Nastavte si denní cíl kroků',
      description:
        'Doporučujeme kolem 10 000 kroků denně, abyste zůstali aktivní a podpořili své zdraví',
      unit: 'Kroky',
    },
    exercise: {
      title: 'Jak často cvičíte?',
      description: 'Vyberte, kolik sportovních, kardio nebo silových tréninků týdně plánujete',
      sessionsAWeek: {
        zero: '0 tréninků / týden',
        oneToThree: '1–3 tréninky / týden',
        fourToSix: '4–6 tréninků / týden',
        sevenPlus: '7+ tréninků / týden',
      },
    },
    training: {
      title: 'Trénujete, nebo se chystáte začít?',
      description: 'Bez tlaku — jen podle toho přizpůsobíme vaše cíle pro kalorie a aktivitu',
      relaxedActivity: 'Vůbec, nebo jen nenáročně',
      lifting: 'Silový trénink',
      cardio: 'Kardio nebo rekreační sport',
      cardioAndLifting: 'Kardio a silový trénink',
    },
    amr: {
      title: 'Váš odhadovaný celkový denní výdej energie',
      description:
        'TDEE je počet kalorií, které spálíte za celý den včetně pohybu a cvičení. Tolik potřebujete k udržení současné hmotnosti.',
    },
    workouts: {
      title: 'Započítat kalorie z tréninku do denního cíle?',
      include: {
        title: 'Ano, započítat kalorie z tréninku',
        description: 'Váš denní cíl se upraví podle kalorií spálených při cvičení',
      },
      keepSeparate: {
        title: 'Ne, nechat je zvlášť',
        description:
          'Váš denní cíl zůstane stejný podle odhadované úrovně aktivity. Spálené kalorie se budou sledovat dál.',
      },
    },
    diet: {
      title: 'Jaký je váš typ stravy?',
      balanced: {
        title: 'Vyvážená',
        description: 'Vyrovnaný poměr sacharidů, bílkovin a tuků',
      },
      lowCarb: {
        title: 'Nízkosacharidová',
        description: 'Méně sacharidů, víc bílkovin a tuků',
      },
      keto: {
        title: 'Keto',
        description: 'Velmi málo sacharidů, hodně tuků',
      },
      highProtein: {
        title: 'Vysokobílkovinná',
        description: 'Víc bílkovin pro budování a udržení svalů',
      },
      lowFat: {
        title: 'Nízkotučná',
        description: 'Méně tuků, lehčí jídla',
      },
      vegetarian: {
        title: 'Vegetariánská',
        description: 'Rostlinná strava bez masa a ryb',
      },
    },
    recommended: 'Doporučeno',
    mealRouting: {
      title: 'Kdy obvykle jíte první a poslední jídlo dne?',
    },
    speed: {
      recommendation: 'Doporučené tempo se řídí oficiálními zdravotními doporučeními pro dospělé.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analyzujeme vaše údaje...',
        creatingPersonalizedPlan: 'Vytváříme váš osobní plán...',
        allSet: 'Hotovo',
        planReady: 'Váš plán je připravený!',
      },
      title: 'Ladíme váš program',
      customizingHealthPlan: 'Přizpůsobujeme váš plán zdraví',
      applyingBmrFormula: 'Používáme vzorec BMR',
      estimatingYourMetabolicAge: 'Odhadujeme váš metabolický věk',
      finalizingResults: 'Dokončujeme výsledky',
    },
  },
};
