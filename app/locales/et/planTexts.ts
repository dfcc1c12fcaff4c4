export const planTexts = {
  mealPlan: {
    navTitle: 'Toiduplaan',
    title: 'Sinu plaan on valmis!',
    startPlan: 'Alusta plaani',
    regenerate: 'Loo plaan uuesti',
    regenerationsLeft: '(jäänud {{count}})',
    nextPlanNotice: 'Sinu järgmine plaan valmib: {{date}}',
    forecast: {
      loss: 'Oodatav kaalulangus sel nädalal ≈ {{value}} {{unit}}',
      gain: 'Oodatav kaalutõus sel nädalal ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Hommikusöök',
      lunch: 'Lõunasöök',
      dinner: 'Õhtusöök',
      snack: 'Vahepala',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Vaheta see eine',
    caloriesAndMacros: 'Kalorid ja makrod',
    ingredients: 'Koostisosad',
    instructions: 'Juhised',
    prepTime: 'Valmistusaeg: {{count}} min',
    toTaste: 'Maitse järgi',
    banner: {
      title: 'Toiduplaan',
      promoTitle: 'Sinu toiduplaan on valmis!',
      getPlan: 'Vaata plaani',
      open: 'Ava toiduplaan',
      dayComplete: 'Päev on täis',
      dayCompleteDescription: 'Oled kõik tänased eined söönud',
    },
    push: {
      breakfast: 'Tere hommikust! Tänane hommikusöök: {{name}}',
      lunch: 'Lõunaaeg! Täna: {{name}}. Ära unusta logida 🍽️',
      dinner: 'Õhtusöögiks: {{name}}. Kuidas sul päev läks?',
      comeBack: 'Sinu toiduplaan ootab sind',
      planEnding: 'Sinu uus plaan on valmis! Vaata nädala eineid',
    },
    activeTitle: 'Sinu toiduplaan',
    logMeal: 'Logi: {{name}}',
  },
  yoga: {
    slimmingYoga: 'Salendav jooga',
    warmUpsAndBreathing: 'Soojendus ja hingamine',
    couplesForYou: 'Kursused sulle',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Põleta {{kcalValue}} kcal',
    expectedResult: 'Oodatav tulemus',
    startTraining: 'Alusta treeningut',
    exerciseList: 'Harjutuste loend',
    fullScreen: 'Videoid on mugavam vaadata täisekraanil',
    gotIt: 'Sain aru',
    alert: {
      title: 'Kas lõpetada treening?',
      description: 'Kas soovid selle kursuse kindlasti lõpetada?',
      no: 'Ei, mine tagasi',
      yes: 'Jah, olen kindel',
    },
    warmUp: {
      title: 'Soojendus',
      subtitle: 'Soojendusharjutuste kompleks',
      description:
        'Õrn algus kogu kehale. Aeglased venitused ja painutused äratavad lihased, panevad lümfi liikuma ja annavad ainevahetusele hoogu. Tee neid hommikul või enne pikemat treeningut.',
      results: {
        1: 'Soojendab lihaseid.',
        2: 'Aktiveerib lümfiringet.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Kõhu sissetõmbamine ja hingamistehnika',
      description:
        'Hatha-jooga klassikaline hingamistehnika. Hinga täielikult välja, hoia hinge kinni ja tõmba kõht sisse ja üles ribide alla. Harjuta tühja kõhuga, lõpeta, kui vajad õhku, ja jäta see ära raseduse ajal või kui sul on kõrge vererõhk, südamehaigus, haavandid, glaukoom või song.',
      results: {
        1: 'Masseerib kõhuõõne elundeid.',
        2: 'Parandab kõhu verevarustust.',
        3: 'Toniseerib kõhuseina.',
      },
    },
    agilityAndLightness: {
      title: 'Väledus ja kergus',
      subtitle: 'Keha lihaste tugevdamine ja puhastumine',
      description:
        'Voolavad liigutused viivad selgroogu igas suunas. Need tugevdavad selga, õlgu ja puusi ning hoiavad lümfi liikumas, nii et keha tundub kergem. Hinga ühtlaselt ja lase igal poosil sujuvalt järgmisse üle minna.',
      results: {
        1: 'Suurendab selgroo liikuvust.',
        2: 'Tugevdab süvalihaseid, selga, õlavöödet ja puusi.',
      },
    },
    strengthAndFlexibility: {
      title: 'Jõud ja painduvus',
      subtitle: 'Lihaste tugevdamine ja kindlustamine',
      description:
        'Pikemad hoided kasvatavad jõudu ja venitused nende vahel hoiavad sind painduvana. Tööd saavad süvalihased, selg ja jalad, ilma ühegi vahendita. Kui vaja, vali poosist lihtsam variant.',
      results: {
        1: 'Tugevdab süvalihaseid.',
        2: 'Suurendab selgroo painduvust.',
        3: 'Parandab kogu keha lihaste seisundit.',
      },
    },
    toneAndBalance: {
      title: 'Toonus ja tasakaal',
      subtitle: 'Parandab koordinatsiooni ja toonust',
      description:
        'Seisupoosid, mis nõuavad rahu ja kindlat pilku. Labajalgade, jalgade ja kõhu väikesed lihased õpivad koos töötama ning kogu keha saab rohkem toonust. Kõikumine käib asja juurde.',
      results: {
        1: 'Arendab tasakaalu ja koordinatsiooni.',
        2: 'Parandab kogu keha lihastoonust.',
        3: 'Tugevdab kõhu- ja seljalihaseid.',
      },
    },
    balanceAndEndurance: {
      title: 'Tasakaal ja vastupidavus',
      subtitle: 'Lihaste tugevdamine ja vastupidavuse parandamine',
      description:
        'Kõige nõudlikum kursus. Tasakaalupoosid ja väljaasted järgnevad üksteisele lühikeste pausidega, mis kasvatab vastupidavust, avab puusi ja kiirendab ainevahetust. Hoia hingamine aeglane ja keha tuleb järele.',
      results: {
        1: 'Suurendab vastupidavust.',
        2: 'Parandab koordinatsiooni ja tasakaalu.',
        3: 'Tugevdab keha toonust.',
        4: 'Suurendab puusaliigese liikuvust.',
      },
    },
  },
  statistics: {
    title: 'Statistika',
    daysOfTracking: 'Kalorite jälgimise päevi',
    daysWithGoal: 'Eesmärgi täitnud päevi',
    currentStreak: 'Praegune seeria',
    longestStreak: 'Pikim seeria',
    dailyCalorieIntake: 'Päevane kalorikogus',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Aktiivsusega põletatud kalorid',
    dailyWaterIntake: 'Päevane veekogus',
    waterGoal: 'Vee-eesmärk',
    trackWater: 'Logi vett',
    trackYourFirstWater: 'Logi esimene klaas vett, et näha edusamme',
    trackActivity: 'Logi aktiivsus',
    trackActivityDescription: 'Logi esimene aktiivsus, et näha edusamme',
    streaks: {
      title: 'Seeriad',
      modal: {
        title1: 'Mis on seeriad?',
        title2: 'Miks on seeriad olulised?',
        title3: 'Kuidas seeriad töötavad?',
        description1:
          'Seeria näitab, mitu päeva järjest oled mõne eine loginud. See algab nullist ja kasvab ühe võrra iga päevaga, mil toitu logid.',
        description2:
          'Seeriad aitavad rutiini hoida. Mõne aja pärast on logimine lihtsalt osa sinu päevast.',
        description3_1: 'Sinu seeria algab esimesest logitud einest.',
        description3_2: 'Fotost piisab: pildista oma einet ja see läheb arvesse.',
        description3_3:
          'Iga päev, mil logid, lisab seeriale ühe. Kui jätad päeva vahele, läheb see tagasi nulli.',
        description3_4: 'Unustasid päeva? Täida see hiljem ja sinu seeria kestab edasi.',
      },
    },
    yourStatsWillShow: 'Siia ilmub sinu statistika',
    trackYourFirstFood: 'Logi esimene eine, et näha edusamme',
  },
  streak: {
    title: 'päeva järjest',
    titleForOneDay: 'päev järjest',
    description: 'Imeline! Iga päev viib sind eesmärgile lähemale!',
    descriptionForZero: 'Noh, ka see on hea algus!',
    takeALook: 'Vaata',
    yourReward: 'Sinu auhind',
    rewardSkin: 'Jänese välimus 7-päevase seeria eest',
    gotIt: 'Sain aru',
    notifications: {
      title: 'Sinu väljakutse {{dayNumber}}. päev!',
      body: 'Logi täna üks eine — sinu seeria ootab',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: '1. päeva logimismärk',
    sevenDayStreakBadge: '7-päevase seeria märk',
    lastBadge: 'Viimane märk',
    specialBadge: 'Erimärk',
    infoDescription:
      'Püsi järjekindel ja logi oma eineid 7 päeva järjest, et see erimärk välja teenida!',
    newBadgeEarned: 'Uus märk teenitud',
    oneDayDescription:
      'Suurepärane! Teenisid välja 1. päeva logimismärgi. Kogu 7-päevane seeria, et saada järgmine erimärk!',
    completedDescription:
      'Vägev! Teenisid välja 7-päevase seeria märgi. Jaga oma edusamme ja hoia harjumust!',
    oneDayModalDescription: 'Teenisid selle märgi, kui logisid Dovus oma esimese eine',
    sevenDayModalDescription: 'Teenisid selle märgi 7-päevase logimisseeria eest',
    day7Badge: '7-päevase seeria märk',
  },
  nutritionGoals: 'Toitumiseesmärgid',
  foodPreferences: {
    title: 'Toidueelistused',
    eatingStyle: {
      title: 'Toitumisviis',
      whatsYourEatingStyle: 'Milline on sinu toitumisviis?',
      Everything: 'Söön kõike',
      Pescatarian: 'Pesketaarne',
      Vegetarian: 'Taimetoit',
      Vegan: 'Vegan',
    },
    allergies: {
      title: 'Allergiad ja talumatused',
      anyAllergies: 'Kas sul on allergiaid või talumatusi?',
      selectAllThatApply: 'Valige kõik sobivad',
      Lactose: 'Laktoos',
      Gluten: 'Gluteen',
      Nuts: 'Pähklid, maapähklid',
      none: 'Ei ole',
    },
  },
  nutritionGoalsModal: {
    title: 'Makrotoitained',
    total: 'Kokku',
    mustEqual100: 'Kokku peab olema 100%',
    calorieGoal: 'Kalorieesmärk',
    updatedCalorieGoal: 'Uuendatud kalorieesmärk',
    defaultGoal: 'Vaikimisi eesmärk: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Salvesta',
    currentKcal: 'Praegu: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Teavitused',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Uus versioon on saadaval',
      description:
        'Lisasime täiustusi ja uusi funktsioone, et rakendust oleks veel mugavam kasutada',
    },
    hard: {
      title: 'Palun uuenda rakendust',
      description: 'Turvalisuse ja jõudluse huvides on vaja uusimat versiooni',
    },
    buttonTitle: 'Uuenda kohe',
  },
  socialPromise: {
    promiseYourself: 'Anna endale lubadus',
    pledge: 'Luban kaloreid lugeda ja plaanist kinni pidada, kuni jõuan soovitud kaaluni',
    holdToConfirm: 'Kinnitamiseks hoia all',
  },
};
