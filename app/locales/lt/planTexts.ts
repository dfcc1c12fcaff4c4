import { type TextParts } from '../textParts';

export const planTexts: TextParts['planTexts'] = {
  mealPlan: {
    navTitle: 'Mitybos planas',
    title: 'Jūsų planas paruoštas!',
    startPlan: 'Pradėti planą',
    regenerate: 'Sudaryti planą iš naujo',
    regenerationsLeft: '(liko: {{count}})',
    nextPlanNotice: 'Kitas planas bus paruoštas {{date}}',
    forecast: {
      loss: 'Šią savaitę turėtumėte numesti ≈ {{value}} {{unit}}',
      gain: 'Šią savaitę turėtumėte priaugti ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Pusryčiai',
      lunch: 'Pietūs',
      dinner: 'Vakarienė',
      snack: 'Užkandis',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Pakeisti šį valgį',
    caloriesAndMacros: 'Kalorijos ir makroelementai',
    ingredients: 'Ingredientai',
    instructions: 'Gaminimas',
    prepTime: 'Gaminimo laikas: {{count}} min',
    toTaste: 'Pagal skonį',
    banner: {
      title: 'Mitybos planas',
      promoTitle: 'Jūsų mitybos planas paruoštas!',
      getPlan: 'Gauti planą',
      open: 'Atidaryti mitybos planą',
      dayComplete: 'Diena baigta',
      dayCompleteDescription: 'Visi šios dienos valgiai jau suvalgyti',
    },
    push: {
      breakfast: 'Labas rytas! Šiandien pusryčiams: {{name}}',
      lunch: 'Pietų metas! Šiandien: {{name}}. Nepamirškite užregistruoti 🍽️',
      dinner: 'Vakarienės planas: {{name}}. Kaip praėjo diena?',
      comeBack: 'Jūsų laukia mitybos planas',
      planEnding: 'Naujas planas paruoštas! Peržiūrėkite savaitės valgius',
    },
    activeTitle: 'Jūsų mitybos planas',
    logMeal: 'Registruoti: {{name}}',
  },
  yoga: {
    slimmingYoga: 'Lieknėjimo joga',
    warmUpsAndBreathing: 'Apšilimas ir kvėpavimas',
    couplesForYou: 'Kursai jums',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Sudeginsite {{kcalValue}} kcal',
    expectedResult: 'Laukiamas rezultatas',
    startTraining: 'Pradėti treniruotę',
    exerciseList: 'Pratimų sąrašas',
    fullScreen: 'Vaizdo įrašus patogiau žiūrėti per visą ekraną',
    gotIt: 'Supratau',
    alert: {
      title: 'Baigti treniruotę?',
      description: 'Ar tikrai norite baigti šį kursą?',
      no: 'Ne, grįžti',
      yes: 'Taip, baigti',
    },
    warmUp: {
      title: 'Apšilimas',
      subtitle: 'Apšilimo pratimai',
      description:
        'Švelni pradžia visam kūnui. Lėti tempimo pratimai ir lenkimaisi pažadina raumenis, skatina limfos tekėjimą ir šiek tiek pagreitina medžiagų apykaitą. Darykite juos rytais arba prieš ilgesnę treniruotę.',
      results: {
        1: 'Apšilę raumenys.',
        2: 'Aktyvesnis limfos tekėjimas.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Kvėpavimo technika įtraukiant pilvą',
      description:
        'Klasikinė hatha jogos kvėpavimo technika. Visiškai iškvėpkite, sulaikykite kvėpavimą ir įtraukite pilvą gilyn ir aukštyn po šonkauliais. Darykite nevalgę, sustokite, kai prireikia oro, ir atsisakykite jos nėštumo metu arba jei turite aukštą kraujospūdį, širdies ligą, opą, glaukomą ar išvaržą.',
      results: {
        1: 'Pilvo organų masažas.',
        2: 'Geresnė pilvo kraujotaka.',
        3: 'Stipresnė pilvo siena.',
      },
    },
    agilityAndLightness: {
      title: 'Vikrumas ir lengvumas',
      subtitle: 'Raumenų stiprinimas ir kūno valymas',
      description:
        'Tolygūs judesiai, lankstantys stuburą visomis kryptimis. Jie stiprina nugarą, pečius ir klubus ir skatina limfos tekėjimą, todėl kūnas jaučiasi lengvesnis. Kvėpuokite tolygiai ir leiskite vienai pozai pereiti į kitą.',
      results: {
        1: 'Lankstesnis stuburas.',
        2: 'Stipresni liemens, nugaros, pečių juostos ir klubų raumenys.',
      },
    },
    strengthAndFlexibility: {
      title: 'Jėga ir lankstumas',
      subtitle: 'Raumenų stiprinimas ir tvirtinimas',
      description:
        'Ilgiau išlaikomos pozos ugdo jėgą, o tempimas tarp jų – lankstumą. Be jokios įrangos lavinsite liemens, nugaros ir kojų raumenis. Kai reikia, rinkitės lengvesnį pozos variantą.',
      results: {
        1: 'Stipresni liemens raumenys.',
        2: 'Lankstesnis stuburas.',
        3: 'Stipresni viso kūno raumenys.',
      },
    },
    toneAndBalance: {
      title: 'Tonusas ir pusiausvyra',
      subtitle: 'Gerina koordinaciją ir raumenų tonusą',
      description:
        'Stovimos pozos, kurioms reikia ramybės ir sutelkto žvilgsnio. Smulkieji pėdų, kojų ir pilvo raumenys mokosi dirbti kartu, o visas kūnas tvirtėja. Svyruoti – normali treniruotės dalis.',
      results: {
        1: 'Geresnė pusiausvyra ir koordinacija.',
        2: 'Geresnis viso kūno raumenų tonusas.',
        3: 'Stipresni pilvo ir nugaros raumenys.',
      },
    },
    balanceAndEndurance: {
      title: 'Pusiausvyra ir ištvermė',
      subtitle: 'Stiprina raumenis ir didina ištvermę',
      description:
        'Sudėtingiausias iš kursų. Pozos ant vienos kojos ir įtūpstai keičia vieni kitus beveik be poilsio – tai lavina ištvermę, atveria klubus ir greitina medžiagų apykaitą. Kvėpuokite lėtai, ir kūnas paseks.',
      results: {
        1: 'Didesnė ištvermė.',
        2: 'Geresnė koordinacija ir pusiausvyra.',
        3: 'Tvirtesnis kūnas.',
        4: 'Lankstesni klubo sąnariai.',
      },
    },
  },
  statistics: {
    title: 'Statistika',
    daysOfTracking: 'Kalorijų sekimo dienos',
    daysWithGoal: 'Dienos, kai tikslas pasiektas',
    currentStreak: 'Dabartinė serija',
    longestStreak: 'Ilgiausia serija',
    dailyCalorieIntake: 'Per dieną suvartotos kalorijos',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Aktyvumo sudegintos kalorijos',
    dailyWaterIntake: 'Per dieną išgertas vanduo',
    waterGoal: 'Vandens tikslas',
    trackWater: 'Registruoti vandenį',
    trackYourFirstWater: 'Užregistruokite pirmą stiklinę vandens, kad matytumėte pažangą',
    trackActivity: 'Registruoti aktyvumą',
    trackActivityDescription: 'Užregistruokite pirmą aktyvumą, kad matytumėte pažangą',
    streaks: {
      title: 'Serijos',
      modal: {
        title1: 'Kas yra serijos?',
        title2: 'Kodėl serijos svarbios?',
        title3: 'Kaip veikia serijos?',
        description1:
          'Serija – tai iš eilės einančios dienos, kai užregistravote valgį. Ji prasideda nuo nulio ir kasdien, kai registruojate maistą, pailgėja viena diena.',
        description2:
          'Serijos padeda laikytis įpročio. Po kurio laiko registravimas tampa įprasta dienos dalimi.',
        description3_1: 'Serija prasideda nuo pirmo užregistruoto valgio.',
        description3_2: 'Užtenka nuotraukos: nufotografuokite valgį, ir diena įskaityta.',
        description3_3:
          'Kiekviena diena su įrašu pailgina seriją viena diena. Praleidus dieną, serija grįžta į nulį.',
        description3_4: 'Pamiršote dieną? Užpildykite ją vėliau, ir serija tęsis.',
      },
    },
    yourStatsWillShow: 'Čia matysite savo statistiką',
    trackYourFirstFood: 'Užregistruokite pirmą valgį, kad matytumėte pažangą',
  },
  streak: {
    title: 'd. iš eilės',
    titleForOneDay: 'serijos diena',
    description: 'Nuostabu! Kiekviena diena artina jus prie tikslo!',
    descriptionForZero: 'Ką gi, vis tiek gera pradžia!',
    takeALook: 'Pažiūrėti',
    yourReward: 'Jūsų apdovanojimas',
    rewardSkin: 'Zuikio apdaras už 7 dienas iš eilės',
    gotIt: 'Supratau',
    notifications: {
      title: 'Jūsų iššūkio diena: {{dayNumber}}!',
      body: 'Užregistruokite šiandien valgį — serija laukia',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Pirmos dienos ženkliukas',
    sevenDayStreakBadge: '7 dienų serijos ženkliukas',
    lastBadge: 'Paskutinis ženkliukas',
    specialBadge: 'Ypatingas ženkliukas',
    infoDescription: 'Registruokite valgius 7 dienas iš eilės ir gaukite šį ypatingą ženkliuką!',
    newBadgeEarned: 'Gavote naują ženkliuką',
    oneDayDescription:
      'Puiku! Gavote pirmos dienos ženkliuką. Registruokite valgius 7 dienas iš eilės ir gaukite kitą, ypatingą ženkliuką!',
    completedDescription:
      'Šaunu! Gavote 7 dienų serijos ženkliuką. Pasidalykite pažanga ir tęskite įprotį!',
    oneDayModalDescription: 'Šį ženkliuką gavote už pirmą Dovu programėlėje užregistruotą valgį',
    sevenDayModalDescription: 'Šį ženkliuką gavote už 7 dienų registravimo seriją',
    day7Badge: '7 dienų serijos ženkliukas',
  },
  nutritionGoals: 'Mitybos tikslai',
  foodPreferences: {
    title: 'Mitybos pasirinkimai',
    eatingStyle: {
      title: 'Mitybos būdas',
      whatsYourEatingStyle: 'Koks jūsų mitybos būdas?',
      Everything: 'Valgau viską',
      Pescatarian: 'Pesketariška',
      Vegetarian: 'Vegetariška',
      Vegan: 'Veganiška',
    },
    allergies: {
      title: 'Alergijos ir netoleravimas',
      anyAllergies: 'Ar turite alergijų ar ko nors netoleruojate?',
      selectAllThatApply: 'Pažymėkite viską, kas jums aktualu',
      Lactose: 'Laktozė',
      Gluten: 'Glitimas',
      Nuts: 'Riešutai, žemės riešutai',
      none: 'Neturiu',
    },
  },
  nutritionGoalsModal: {
    title: 'Makroelementai',
    total: 'Iš viso',
    mustEqual100: 'Turi būti 100%',
    calorieGoal: 'Kalorijų tikslas',
    updatedCalorieGoal: 'Naujas kalorijų tikslas',
    defaultGoal: 'Numatytasis tikslas: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Išsaugoti',
    currentKcal: 'Dabar: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Pranešimai',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Yra nauja versija',
      description: 'Pridėjome patobulinimų ir naujų funkcijų, kad naudotis būtų dar maloniau',
    },
    hard: {
      title: 'Atnaujinkite programėlę',
      description: 'Naujausia versija būtina saugumui ir sklandžiam veikimui',
    },
    buttonTitle: 'Atnaujinti dabar',
  },
  socialPromise: {
    promiseYourself: 'Pažadėkite sau',
    pledge: 'Pažadu skaičiuoti kalorijas ir laikytis plano, kol pasieksiu norimą svorį',
    holdToConfirm: 'Palaikykite, kad patvirtintumėte',
  },
};
