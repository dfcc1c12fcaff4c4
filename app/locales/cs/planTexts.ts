import { type TextParts } from '../textParts';

export const planTexts: TextParts['planTexts'] = {
  mealPlan: {
    navTitle: 'Jídelníček',
    title: 'Váš plán je připravený!',
    startPlan: 'Spustit plán',
    regenerate: 'Vygenerovat plán znovu',
    regenerationsLeft: '(ještě {{count}})',
    nextPlanNotice: 'Další plán bude připravený {{date}}',
    forecast: {
      loss: 'Očekávaný úbytek tento týden ≈ {{value}} {{unit}}',
      gain: 'Očekávaný přírůstek tento týden ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Snídaně',
      lunch: 'Oběd',
      dinner: 'Večeře',
      snack: 'Svačina',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Vyměnit toto jídlo',
    caloriesAndMacros: 'Kalorie a makra',
    ingredients: 'Ingredience',
    instructions: 'Postup',
    prepTime: 'Doba přípravy: {{count}} min',
    toTaste: 'Podle chuti',
    banner: {
      title: 'Jídelníček',
      promoTitle: 'Váš jídelníček je připravený!',
      getPlan: 'Získat plán',
      open: 'Otevřít jídelníček',
      dayComplete: 'Den splněn',
      dayCompleteDescription: 'Na dnešek máte všechna jídla za sebou',
    },
    push: {
      breakfast: 'Dobré ráno! Dnešní snídaně: {{name}}',
      lunch: 'Čas na oběd! Dnes: {{name}}. Nezapomeňte ho zapsat 🍽️',
      dinner: 'Plán na večeři: {{name}}. Jaký byl váš den?',
      comeBack: 'Váš jídelníček na vás čeká',
      planEnding: 'Váš nový plán je připravený! Podívejte se na jídla na celý týden',
    },
    activeTitle: 'Váš jídelníček',
    logMeal: 'Zapsat: {{name}}',
  },
  yoga: {
    slimmingYoga: 'Jóga na hubnutí',
    warmUpsAndBreathing: 'Zahřátí a dýchání',
    couplesForYou: 'Kurzy pro vás',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • spálíte {{kcalValue}} kcal',
    expectedResult: 'Očekávaný výsledek',
    startTraining: 'Začít trénink',
    exerciseList: 'Seznam cviků',
    fullScreen: 'Videa se pohodlněji sledují na celé obrazovce',
    gotIt: 'Rozumím',
    alert: {
      title: 'Ukončit cvičení?',
      description: 'Opravdu chcete tento kurz ukončit?',
      no: 'Ne, zpět',
      yes: 'Ano, ukončit',
    },
    warmUp: {
      title: 'Zahřátí',
      subtitle: 'Sestava na zahřátí',
      description:
        'Jemný začátek pro celé tělo. Pomalé protahování a předklony probudí svaly, rozproudí lymfu a popoženou metabolismus. Cvičte ráno nebo před každým delším cvičením.',
      results: {
        1: 'Zahřátí svalů.',
        2: 'Podpora toku lymfy.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Vtahování břicha a dechová technika',
      description:
        'Klasická dechová technika z hathajógy. Úplně vydechněte, zadržte dech a vtáhněte břicho dovnitř a nahoru pod žebra. Cvičte nalačno a přestaňte, když se potřebujete nadechnout. Vynechte ji v těhotenství, při vysokém krevním tlaku, onemocnění srdce, vředech, zeleném zákalu nebo kýle.',
      results: {
        1: 'Masáž břišních orgánů.',
        2: 'Prokrvení břišní dutiny.',
        3: 'Zpevnění břišní stěny.',
      },
    },
    agilityAndLightness: {
      title: 'Obratnost a lehkost',
      subtitle: 'Posílení svalů a očista těla',
      description:
        'Plynulé pohyby, které rozhýbou páteř do všech směrů. Posílí záda, ramena a kyčle a udrží lymfu v pohybu, takže se budete cítit lehčeji. Dýchejte rovnoměrně a nechte každou pozici přejít do další.',
      results: {
        1: 'Větší pohyblivost páteře.',
        2: 'Posílení středu těla, zad, ramenního pletence a kyčlí.',
      },
    },
    strengthAndFlexibility: {
      title: 'Síla a flexibilita',
      subtitle: 'Posílení a zpevnění svalů',
      description:
        'Delší výdrže budují sílu a protahování mezi nimi vás udrží pružné. Procvičíte si střed těla, záda i nohy bez jakéhokoli náčiní. Kdykoli potřebujete, zvolte si lehčí variantu pozice.',
      results: {
        1: 'Posílení svalů středu těla.',
        2: 'Větší ohebnost páteře.',
        3: 'Lepší kondice svalů celého těla.',
      },
    },
    toneAndBalance: {
      title: 'Pevnost a rovnováha',
      subtitle: 'Zlepšuje koordinaci a svalové napětí',
      description:
        'Pozice ve stoje, které chtějí klid a pevný pohled. Malé svaly v chodidlech, nohou a břiše se učí spolupracovat a celé tělo se zpevňuje. Kolísání ke cvičení patří.',
      results: {
        1: 'Lepší rovnováha a koordinace.',
        2: 'Pevnější svaly celého těla.',
        3: 'Posílení břišních svalů a zad.',
      },
    },
    balanceAndEndurance: {
      title: 'Rovnováha a vytrvalost',
      subtitle: 'Posílení svalů a větší vytrvalost',
      description:
        'Nejnáročnější z kurzů. Pozice na jedné noze a výpady jdou za sebou téměř bez odpočinku, což buduje vytrvalost, otevírá kyčle a zrychluje metabolismus. Dýchejte pomalu a tělo se přidá.',
      results: {
        1: 'Zvyšuje vytrvalost.',
        2: 'Zlepšuje koordinaci a rovnováhu.',
        3: 'Zpevňuje celé tělo.',
        4: 'Zvětšuje pohyblivost kyčelních kloubů.',
      },
    },
  },
  statistics: {
    title: 'Statistiky',
    daysOfTracking: 'Dny sledování kalorií',
    daysWithGoal: 'Dny se splněným cílem',
    currentStreak: 'Aktuální série',
    longestStreak: 'Nejdelší série',
    dailyCalorieIntake: 'Denní příjem kalorií',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Kalorie spálené aktivitou',
    dailyWaterIntake: 'Denní příjem vody',
    waterGoal: 'Cíl příjmu vody',
    trackWater: 'Zapsat vodu',
    trackYourFirstWater: 'Zapište první sklenici vody a sledujte svůj pokrok',
    trackActivity: 'Zapsat aktivitu',
    trackActivityDescription: 'Zapište první aktivitu a sledujte svůj pokrok',
    streaks: {
      title: 'Série',
      modal: {
        title1: 'Co jsou série?',
        title2: 'Proč jsou série důležité?',
        title3: 'Jak série fungují?',
        description1:
          'Série počítá, kolik dní v řadě jste si zapsal/a jídlo. Začíná na nule a naroste o jedničku za každý den, kdy si jídlo zapíšete.',
        description2:
          'Série vám pomáhají udržet pravidelnost. Po čase bude zapisování běžnou součástí vašeho dne.',
        description3_1: 'Série začíná prvním jídlem, které zapíšete.',
        description3_2: 'Stačí fotka: vyfoťte jídlo a den se počítá.',
        description3_3:
          'Každý den se zápisem přidá do série jeden den. Když den vynecháte, vrátí se série na nulu.',
        description3_4: 'Zapomněl/a jste na některý den? Doplňte ho později a série pokračuje.',
      },
    },
    yourStatsWillShow: 'Tady se zobrazí vaše statistiky',
    trackYourFirstFood: 'Zapište první jídlo a sledujte svůj pokrok',
  },
  streak: {
    title: 'počet dní v řadě',
    titleForOneDay: 'den v řadě',
    description: 'Úžasné! Každý den vás posouvá blíž k cíli!',
    descriptionForZero: 'I tak je to dobrý začátek!',
    takeALook: 'Podívat se',
    yourReward: 'Vaše odměna',
    rewardSkin: 'Králičí skin za 7denní sérii',
    gotIt: 'Rozumím',
    notifications: {
      title: '{{dayNumber}}. den vaší výzvy!',
      body: 'Zapište dnes jídlo — vaše série čeká',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Odznak za 1. den zapisování',
    sevenDayStreakBadge: 'Odznak za 7denní sérii',
    lastBadge: 'Poslední odznak',
    specialBadge: 'Speciální odznak',
    infoDescription: 'Vydržte, zapisujte si jídla 7 dní v řadě a získejte tento speciální odznak!',
    newBadgeEarned: 'Nový odznak získán',
    oneDayDescription:
      'Skvělé! Máte odznak za 1. den zapisování. Vydržte 7 dní v řadě a získáte další speciální odznak!',
    completedDescription:
      'Úžasné! Máte odznak za 7denní sérii. Podělte se o svůj pokrok a pokračujte!',
    oneDayModalDescription: 'Tento odznak máte za první jídlo zapsané v Dovu',
    sevenDayModalDescription: 'Tento odznak máte za 7denní sérii zapisování',
    day7Badge: 'Odznak za 7denní sérii',
  },
  nutritionGoals: 'Výživové cíle',
  foodPreferences: {
    title: 'Stravovací preference',
    eatingStyle: {
      title: 'Styl stravování',
      whatsYourEatingStyle: 'Jak se stravujete?',
      Everything: 'Jím všechno',
      Pescatarian: 'Pescetariánské',
      Vegetarian: 'Vegetariánské',
      Vegan: 'Veganské',
    },
    allergies: {
      title: 'Alergie a intolerance',
      anyAllergies: 'Máte nějaké alergie nebo intolerance?',
      selectAllThatApply: 'Vyberte vše, co se vás týká',
      Lactose: 'Laktóza',
      Gluten: 'Lepek',
      Nuts: 'Ořechy, arašídy',
      none: 'Žádné',
    },
  },
  nutritionGoalsModal: {
    title: 'Makroživiny',
    total: 'Celkem',
    mustEqual100: 'Musí být 100 %',
    calorieGoal: 'Kalorický cíl',
    updatedCalorieGoal: 'Upravený kalorický cíl',
    defaultGoal: 'Výchozí cíl: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Uložit',
    currentKcal: 'Aktuálně: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Oznámení',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Je k dispozici nová verze',
      description: 'Přidali jsme vylepšení a nové funkce, aby se vám aplikace používala ještě lépe',
    },
    hard: {
      title: 'Aktualizujte prosím aplikaci',
      description: 'Nejnovější verze je nutná pro lepší bezpečnost a výkon',
    },
    buttonTitle: 'Aktualizovat',
  },
  socialPromise: {
    promiseYourself: 'Dejte si slib',
    pledge: 'Slibuji, že budu počítat kalorie a vytrvám, dokud nedosáhnu své cílové hmotnosti',
    holdToConfirm: 'Podržte pro potvrzení',
  },
};
