import { type TextParts } from '../textParts';

export const planTexts: TextParts['planTexts'] = {
  mealPlan: {
    navTitle: 'Jedálniček',
    title: 'Váš plán je pripravený!',
    startPlan: 'Spustiť plán',
    regenerate: 'Vygenerovať plán znova',
    regenerationsLeft: '(ešte {{count}})',
    nextPlanNotice: 'Ďalší plán bude pripravený {{date}}',
    forecast: {
      loss: 'Očakávaný úbytok tento týždeň ≈ {{value}} {{unit}}',
      gain: 'Očakávaný prírastok tento týždeň ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Raňajky',
      lunch: 'Obed',
      dinner: 'Večera',
      snack: 'Snack',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Vymeniť toto jedlo',
    caloriesAndMacros: 'Kalórie a makrá',
    ingredients: 'Ingrediencie',
    instructions: 'Postup',
    prepTime: 'Čas prípravy: {{count}} min',
    toTaste: 'Podľa chuti',
    banner: {
      title: 'Jedálniček',
      promoTitle: 'Váš jedálniček je pripravený!',
      getPlan: 'Získať plán',
      open: 'Otvoriť jedálniček',
      dayComplete: 'Deň splnený',
      dayCompleteDescription: 'Na dnes máte všetky jedlá za sebou',
    },
    push: {
      breakfast: 'Dobré ráno! Dnešné raňajky: {{name}}',
      lunch: 'Čas na obed! Dnes: {{name}}. Nezabudnite ho zaznamenať 🍽️',
      dinner: 'Dnešná večera: {{name}}. Aký ste mali deň?',
      comeBack: 'Váš jedálniček na vás čaká',
      planEnding: 'Váš nový plán je pripravený! Pozrite si jedlá na celý týždeň',
    },
    activeTitle: 'Váš jedálniček',
    logMeal: 'Zapísať: {{name}}',
  },
  yoga: {
    slimmingYoga: 'Joga na chudnutie',
    warmUpsAndBreathing: 'Zahrievanie a dýchanie',
    couplesForYou: 'Kurzy pre vás',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Spálené {{kcalValue}} kcal',
    expectedResult: 'Očakávaný výsledok',
    startTraining: 'Začať tréning',
    exerciseList: 'Zoznam cvičení',
    fullScreen: 'Videá sa pohodlnejšie sledujú na celej obrazovke',
    gotIt: 'Chápem',
    alert: {
      title: 'Ukončiť cvičenie?',
      description: 'Naozaj chcete ukončiť tento kurz?',
      no: 'Nie, späť',
      yes: 'Áno, som si istý/á',
    },
    warmUp: {
      title: 'Zahrievanie',
      subtitle: 'Zahrievací komplex',
      description:
        'Jemný začiatok pre celé telo. Pomalé naťahovanie a predklony prebudia svaly, rozprúdia lymfu a popoženú metabolizmus. Cvičte ráno alebo pred každým dlhším cvičením.',
      results: {
        1: 'Zahriatie svalov.',
        2: 'Podpora toku lymfy.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Vťahovanie brucha a dýchacia technika',
      description:
        'Klasická dýchacia technika z hatha jogy. Úplne vydýchnite, zadržte dych a vtiahnite brucho dnu a nahor pod rebrá. Cvičte nalačno a prestaňte, keď sa potrebujete nadýchnuť. Vynechajte ju v tehotenstve, pri vysokom krvnom tlaku, ochorení srdca, vredoch, zelenom zákale alebo prietrži.',
      results: {
        1: 'Masáž brušných orgánov.',
        2: 'Prekrvenie brušnej dutiny.',
        3: 'Spevnenie brušnej steny.',
      },
    },
    agilityAndLightness: {
      title: 'Obratnosť a ľahkosť',
      subtitle: 'Posilnenie svalov a očista tela',
      description:
        'Plynulé pohyby, ktoré rozhýbu chrbticu do všetkých strán. Posilnia chrbát, ramená a boky a udržia lymfu v pohybe, takže sa budete cítiť ľahšie. Dýchajte rovnomerne a nechajte každú pozíciu prejsť do ďalšej.',
      results: {
        1: 'Väčšia pohyblivosť chrbtice.',
        2: 'Posilnenie svalov stredu tela, chrbta, ramenného pletenca a bokov.',
      },
    },
    strengthAndFlexibility: {
      title: 'Sila a flexibilita',
      subtitle: 'Posilnenie a spevnenie svalov',
      description:
        'Dlhšie výdrže budujú silu a naťahovanie medzi nimi vás udrží pružných. Precvičíte si stred tela, chrbát a nohy bez akéhokoľvek náčinia. Kedykoľvek potrebujete, zvoľte si ľahšiu verziu pozície.',
      results: {
        1: 'Posilnenie svalov stredu tela.',
        2: 'Väčšia ohybnosť chrbtice.',
        3: 'Lepšia kondícia svalov celého tela.',
      },
    },
    toneAndBalance: {
      title: 'Tón a rovnováha',
      subtitle: 'Zlepšuje koordináciu a svalový tonus',
      description:
        'Pozície v stoji, ktoré si žiadajú pokoj a pevný pohľad. Malé svaly v chodidlách, nohách a bruchu sa učia spolupracovať a celé telo získava lepší tonus. Kolísanie k cvičeniu patrí.',
      results: {
        1: 'Lepšia rovnováha a koordinácia.',
        2: 'Lepší svalový tonus celého tela.',
        3: 'Posilnenie brušných svalov a chrbta.',
      },
    },
    balanceAndEndurance: {
      title: 'Rovnováha a vytrvalosť',
      subtitle: 'Posilnenie svalov a väčšia vytrvalosť',
      description:
        'Najnáročnejší z kurzov. Pozície na jednej nohe a výpady idú za sebou takmer bez oddychu, čo buduje vytrvalosť, otvára boky a zrýchľuje metabolizmus. Dýchajte pomaly a telo sa pridá.',
      results: {
        1: 'Zvyšuje vytrvalosť.',
        2: 'Zlepšuje koordináciu a rovnováhu.',
        3: 'Posilňuje tonus tela.',
        4: 'Zväčšuje pohyblivosť bedrových kĺbov.',
      },
    },
  },
  statistics: {
    title: 'Štatistiky',
    daysOfTracking: 'Dni sledovania kalórií',
    daysWithGoal: 'Dni so splneným cieľom',
    currentStreak: 'Aktuálna séria',
    longestStreak: 'Najdlhšia séria',
    dailyCalorieIntake: 'Denný príjem kalórií',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Kalórie spálené aktivitou',
    dailyWaterIntake: 'Denný príjem vody',
    waterGoal: 'Cieľ príjmu vody',
    trackWater: 'Pridať vodu',
    trackYourFirstWater: 'Zaznamenajte prvý pohár vody a sledujte svoj pokrok',
    trackActivity: 'Pridať aktivitu',
    trackActivityDescription: 'Zaznamenajte prvú aktivitu a sledujte svoj pokrok',
    streaks: {
      title: 'Série',
      modal: {
        title1: 'Čo sú série?',
        title2: 'Prečo sú série dôležité?',
        title3: 'Ako série fungujú?',
        description1:
          'Séria počíta, koľko dní po sebe ste si zaznamenali jedlo. Začína sa na nule a narastie o jeden za každý deň, keď si jedlo zapíšete.',
        description2:
          'Série vám pomáhajú udržať si pravidelnosť. Po čase bude zapisovanie bežnou súčasťou vášho dňa.',
        description3_1: 'Séria sa začína prvým jedlom, ktoré zaznamenáte.',
        description3_2: 'Stačí fotka: odfoťte jedlo a deň sa ráta.',
        description3_3:
          'Každý deň so záznamom pridá do série jeden deň. Ak deň vynecháte, séria sa vráti na nulu.',
        description3_4: 'Zabudli ste na niektorý deň? Doplňte ho neskôr a séria pokračuje.',
      },
    },
    yourStatsWillShow: 'Tu sa zobrazia vaše štatistiky',
    trackYourFirstFood: 'Zaznamenajte prvé jedlo a sledujte svoj pokrok',
  },
  streak: {
    title: 'počet dní v sérii',
    titleForOneDay: 'deň v sérii',
    description: 'Úžasné! Každý deň vás posúva bližšie k cieľu!',
    descriptionForZero: 'Aj tak je to skvelý začiatok!',
    takeALook: 'Pozrieť sa',
    yourReward: 'Vaša odmena',
    rewardSkin: 'Vzhľad Bunny za 7‑dňovú sériu',
    gotIt: 'Rozumiem',
    notifications: {
      title: '{{dayNumber}}. deň vašej výzvy!',
      body: 'Zaznamenajte dnes jedlo — vaša séria čaká',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Odznak za 1. deň zapisovania',
    sevenDayStreakBadge: 'Odznak 7‑dňovej série',
    lastBadge: 'Posledný odznak',
    specialBadge: 'Špeciálny odznak',
    infoDescription: 'Vydržte, zapisujte si jedlá 7 dní po sebe a získajte tento špeciálny odznak!',
    newBadgeEarned: 'Nový odznak získaný',
    oneDayDescription:
      'Skvelé! Máte odznak za 1. deň zapisovania. Vydržte 7 dní po sebe a získate ďalší špeciálny odznak!',
    completedDescription:
      'Úžasné! Získali ste odznak 7‑dňovej série. Podeľte sa o svoj pokrok a pokračujte!',
    oneDayModalDescription: 'Tento odznak ste získali za prvé zaznamenané jedlo v Dovu',
    sevenDayModalDescription: 'Tento odznak ste získali za 7‑dňovú sériu zapisovania',
    day7Badge: 'Odznak 7‑dňovej série',
  },
  nutritionGoals: 'Výživové ciele',
  foodPreferences: {
    title: 'Preferencie stravovania',
    eatingStyle: {
      title: 'Strava',
      whatsYourEatingStyle: 'Aká je vaša strava?',
      Everything: 'Jem všetko',
      Pescatarian: 'Pescetariánska',
      Vegetarian: 'Vegetariánska',
      Vegan: 'Vegánska',
    },
    allergies: {
      title: 'Alergie a intolerancie',
      anyAllergies: 'Máte nejaké alergie alebo intolerancie?',
      selectAllThatApply: 'Vyberte všetko, čo sa vás týka',
      Lactose: 'Laktóza',
      Gluten: 'Lepok',
      Nuts: 'Orechy, arašidy',
      none: 'Žiadne',
    },
  },
  nutritionGoalsModal: {
    title: 'Makroživiny',
    total: 'Spolu',
    mustEqual100: 'Musí byť spolu 100 %',
    calorieGoal: 'Kalorický cieľ',
    updatedCalorieGoal: 'Upravený kalorický cieľ',
    defaultGoal: 'Predvolený cieľ: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Uložiť',
    currentKcal: 'Aktuálne: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Upozornenia',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'K dispozícii je nová verzia',
      description:
        'Pridali sme vylepšenia a nové funkcie, aby sa vám aplikácia používala ešte lepšie',
    },
    hard: {
      title: 'Aktualizujte aplikáciu',
      description: 'Najnovšia verzia je potrebná pre lepšiu bezpečnosť a výkon',
    },
    buttonTitle: 'Aktualizovať teraz',
  },
  socialPromise: {
    promiseYourself: 'Dajte sľub sami sebe',
    pledge: 'Sľubujem, že budem počítať kalórie a vytrvám, kým nedosiahnem svoju cieľovú váhu',
    holdToConfirm: 'Podržte na potvrdenie',
  },
};
