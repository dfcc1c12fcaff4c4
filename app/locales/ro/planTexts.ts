export const planTexts = {
  mealPlan: {
    navTitle: 'Plan de mese',
    title: 'Planul tău e gata!',
    startPlan: 'Începe planul',
    regenerate: 'Generează alt plan',
    regenerationsLeft: '(rămase: {{count}})',
    nextPlanNotice: 'Următorul tău plan va fi gata pe {{date}}',
    forecast: {
      loss: 'Scădere estimată săptămâna asta ≈ {{value}} {{unit}}',
      gain: 'Creștere estimată săptămâna asta ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Mic dejun',
      lunch: 'Prânz',
      dinner: 'Cină',
      snack: 'Gustare',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Înlocuiește masa',
    caloriesAndMacros: 'Calorii și macronutrienți',
    ingredients: 'Ingrediente',
    instructions: 'Preparare',
    prepTime: 'Timp de preparare: {{count}} min',
    toTaste: 'După gust',
    banner: {
      title: 'Plan de mese',
      promoTitle: 'Planul tău de mese e gata!',
      getPlan: 'Vezi planul',
      open: 'Deschide planul de mese',
      dayComplete: 'Zi completă',
      dayCompleteDescription: 'Ai luat toate mesele de azi',
    },
    push: {
      breakfast: 'Bună dimineața! Micul dejun de azi: {{name}}',
      lunch: 'E ora prânzului! Azi: {{name}}. Nu uita să înregistrezi 🍽️',
      dinner: 'La cină: {{name}}. Cum ți-a fost ziua?',
      comeBack: 'Planul tău de mese te așteaptă',
      planEnding: 'Noul tău plan e gata! Vezi mesele săptămânii',
    },
    activeTitle: 'Planul tău de mese',
    logMeal: 'Înregistrează: {{name}}',
  },
  yoga: {
    slimmingYoga: 'Yoga pentru slăbit',
    warmUpsAndBreathing: 'Încălzire și respirație',
    couplesForYou: 'Cursuri pentru tine',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Arzi {{kcalValue}} kcal',
    expectedResult: 'Rezultatul așteptat',
    startTraining: 'Începe antrenamentul',
    exerciseList: 'Lista exercițiilor',
    fullScreen: 'Videoclipurile se văd mai bine pe tot ecranul',
    gotIt: 'Am înțeles',
    alert: {
      title: 'Închei antrenamentul?',
      description: 'Sigur vrei să închei acest curs?',
      no: 'Nu, înapoi',
      yes: 'Da, închei',
    },
    warmUp: {
      title: 'Încălzire',
      subtitle: 'Exerciții de încălzire',
      description:
        'Un început blând pentru tot corpul. Întinderile și flexiunile lente îți trezesc mușchii, pun limfa în mișcare și dau un impuls metabolismului. Fă-le dimineața sau înaintea unui antrenament mai lung.',
      results: {
        1: 'Îți încălzește mușchii.',
        2: 'Activează circulația limfei.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Tehnică de respirație și retragere a abdomenului',
      description:
        'O tehnică de respirație clasică din Hatha Yoga. Expiră complet, ține-ți respirația și trage abdomenul înăuntru și în sus, sub coaste. Exersează pe stomacul gol, oprește-te când ai nevoie de aer și renunță la ea în sarcină sau dacă ai hipertensiune, o boală de inimă, ulcer, glaucom ori hernie.',
      results: {
        1: 'Masează organele abdominale.',
        2: 'Irigă mai bine abdomenul cu sânge.',
        3: 'Tonifică peretele abdominal.',
      },
    },
    agilityAndLightness: {
      title: 'Agilitate și ușurință',
      subtitle: 'Întărirea și purificarea corpului',
      description:
        'Mișcări fluide care îți poartă coloana în toate direcțiile. Îți întăresc spatele, umerii și șoldurile și mențin limfa în mișcare, așa că îți simți corpul mai ușor. Respiră uniform și lasă fiecare poziție să treacă în următoarea.',
      results: {
        1: 'Crește mobilitatea coloanei.',
        2: 'Întărește mușchii trunchiului, ai spatelui, ai umerilor și ai șoldurilor.',
      },
    },
    strengthAndFlexibility: {
      title: 'Forță și flexibilitate',
      subtitle: 'Întărirea și susținerea mușchilor',
      description:
        'Pozițiile ținute mai mult dezvoltă forța, iar întinderile dintre ele îți păstrează suplețea. Îți lucrezi trunchiul, spatele și picioarele fără niciun echipament. Alege o variantă mai ușoară a poziției ori de câte ori ai nevoie.',
      results: {
        1: 'Întărește mușchii trunchiului.',
        2: 'Crește flexibilitatea coloanei.',
        3: 'Îmbunătățește musculatura întregului corp.',
      },
    },
    toneAndBalance: {
      title: 'Tonus și echilibru',
      subtitle: 'Îmbunătățește coordonarea și tonusul',
      description:
        'Poziții în picioare care cer calm și o privire fixă. Mușchii mici din tălpi, picioare și abdomen învață să lucreze împreună, iar tot corpul capătă tonus. Clătinatul face parte din exercițiu.',
      results: {
        1: 'Dezvoltă echilibrul și coordonarea.',
        2: 'Îmbunătățește tonusul muscular în tot corpul.',
        3: 'Întărește mușchii abdomenului și ai spatelui.',
      },
    },
    balanceAndEndurance: {
      title: 'Echilibru și rezistență',
      subtitle: 'Întărește mușchii și crește rezistența',
      description:
        'Cel mai solicitant dintre cursuri. Pozițiile de echilibru și fandările se succed cu puțină pauză, ceea ce îți antrenează rezistența, îți deschide șoldurile și îți accelerează metabolismul. Respiră lent, iar corpul te va urma.',
      results: {
        1: 'Crește rezistența.',
        2: 'Îmbunătățește coordonarea și echilibrul.',
        3: 'Întărește tonusul corpului.',
        4: 'Crește mobilitatea șoldului.',
      },
    },
  },
  statistics: {
    title: 'Statistici',
    daysOfTracking: 'Zile cu calorii înregistrate',
    daysWithGoal: 'Zile cu obiectivul atins',
    currentStreak: 'Seria actuală',
    longestStreak: 'Cea mai lungă serie',
    dailyCalorieIntake: 'Aport caloric zilnic',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Calorii arse prin activitate',
    dailyWaterIntake: 'Consum zilnic de apă',
    waterGoal: 'Obiectiv de apă',
    trackWater: 'Înregistrează apă',
    trackYourFirstWater: 'Înregistrează primul pahar de apă ca să-ți vezi progresul',
    trackActivity: 'Înregistrează activitatea',
    trackActivityDescription: 'Înregistrează prima activitate ca să-ți vezi progresul',
    streaks: {
      title: 'Serii',
      modal: {
        title1: 'Ce sunt seriile?',
        title2: 'De ce sunt importante seriile?',
        title3: 'Cum funcționează seriile?',
        description1:
          'O serie numără zilele la rând în care ai înregistrat o masă. Începe de la zero și crește cu unu în fiecare zi în care înregistrezi ce mănânci.',
        description2:
          'Seriile te ajută să-ți păstrezi rutina. După un timp, înregistrarea face pur și simplu parte din ziua ta.',
        description3_1: 'Seria ta începe cu prima masă înregistrată.',
        description3_2: 'Ajunge o poză: fotografiază masa și se pune la socoteală.',
        description3_3:
          'Fiecare zi înregistrată adaugă unu la serie. Dacă sari o zi, revine la zero.',
        description3_4: 'Ai uitat o zi? Completeaz-o mai târziu și seria merge mai departe.',
      },
    },
    yourStatsWillShow: 'Aici vor apărea statisticile tale',
    trackYourFirstFood: 'Înregistrează prima masă ca să-ți vezi progresul',
  },
  streak: {
    title: 'zile în serie',
    titleForOneDay: 'zi în serie',
    description: 'Uimitor! Fiecare zi contează pentru atingerea obiectivului tău!',
    descriptionForZero: 'E totuși un început bun!',
    takeALook: 'Aruncă o privire',
    yourReward: 'Recompensa ta',
    rewardSkin: 'Skin de iepuraș pentru o serie de 7 zile',
    gotIt: 'Am înțeles',
    notifications: {
      title: 'Ziua {{dayNumber}} din provocarea ta!',
      body: 'Înregistrează o masă azi — seria ta te așteaptă',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Insigna primei zile',
    sevenDayStreakBadge: 'Insigna seriei de 7 zile',
    lastBadge: 'Ultima insignă',
    specialBadge: 'Insignă specială',
    infoDescription:
      'Fii consecvent(ă) și înregistrează-ți mesele 7 zile la rând ca să câștigi această insignă specială!',
    newBadgeEarned: 'Ai câștigat o insignă nouă',
    oneDayDescription:
      'Excelent! Ai câștigat insigna primei zile. Fă o serie de 7 zile ca să câștigi următoarea insignă specială!',
    completedDescription:
      'Superb! Ai câștigat insigna seriei de 7 zile. Distribuie-ți progresul și păstrează obiceiul!',
    oneDayModalDescription: 'Ai câștigat această insignă pentru prima masă înregistrată în Dovu',
    sevenDayModalDescription:
      'Ai câștigat această insignă pentru o serie de 7 zile de înregistrări',
    day7Badge: 'Insigna seriei de 7 zile',
  },
  nutritionGoals: 'Obiective nutriționale',
  foodPreferences: {
    title: 'Preferințe alimentare',
    eatingStyle: {
      title: 'Stil alimentar',
      whatsYourEatingStyle: 'Care este stilul tău alimentar?',
      Everything: 'Mănânc de toate',
      Pescatarian: 'Pescetarian',
      Vegetarian: 'Vegetarian',
      Vegan: 'Vegan',
    },
    allergies: {
      title: 'Alergii și intoleranțe',
      anyAllergies: 'Ai alergii sau intoleranțe?',
      selectAllThatApply: 'Selectează tot ce ți se potrivește',
      Lactose: 'Lactoză',
      Gluten: 'Gluten',
      Nuts: 'Fructe cu coajă, arahide',
      none: 'Niciuna',
    },
  },
  nutritionGoalsModal: {
    title: 'Macronutrienți',
    total: 'Total',
    mustEqual100: 'Trebuie să fie 100%',
    calorieGoal: 'Obiectiv caloric',
    updatedCalorieGoal: 'Obiectiv caloric actualizat',
    defaultGoal: 'Obiectiv implicit: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Salvează',
    currentKcal: 'Actual: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Notificări',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Versiune nouă disponibilă',
      description: 'Am adăugat îmbunătățiri și funcții noi, ca să-ți fie mai bine în aplicație',
    },
    hard: {
      title: 'Te rugăm să actualizezi aplicația',
      description: 'Ai nevoie de ultima versiune pentru siguranță și o funcționare mai bună',
    },
    buttonTitle: 'Actualizează acum',
  },
  socialPromise: {
    promiseYourself: 'Promite-ți',
    pledge: 'Promit să număr caloriile și să nu mă abat din drum până ajung la greutatea dorită',
    holdToConfirm: 'Ține apăsat pentru a confirma',
  },
};
