export const planTexts = {
  mealPlan: {
    navTitle: 'Maaltydplan',
    title: 'Jou plan is gereed!',
    startPlan: 'Begin plan',
    regenerate: 'Skep nuwe plan',
    regenerationsLeft: '({{count}} oor)',
    nextPlanNotice: 'Jou volgende plan sal op {{date}} gereed wees',
    forecast: {
      loss: 'Verwagte verlies hierdie week ≈ {{value}} {{unit}}',
      gain: 'Verwagte toename hierdie week ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Ontbyt',
      lunch: 'Middagete',
      dinner: 'Aandete',
      snack: 'Peuselhappie',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Vervang hierdie maaltyd',
    caloriesAndMacros: 'Kalorieë en makro’s',
    ingredients: 'Bestanddele',
    instructions: 'Metode',
    prepTime: 'Voorbereidingstyd: {{count}} min',
    toTaste: 'Na smaak',
    banner: {
      title: 'Maaltydplan',
      promoTitle: 'Jou eie maaltydplan is gereed!',
      getPlan: 'Kry plan',
      open: 'Maak maaltydplan oop',
      dayComplete: 'Dag voltooi',
      dayCompleteDescription: 'Jy het al vandag se maaltye geëet',
    },
    push: {
      breakfast: 'Goeiemôre! Ontbyt vandag: {{name}}',
      lunch: 'Tyd vir middagete! Vandag: {{name}}. Moenie vergeet om aan te teken nie 🍽️',
      dinner: 'Aandete-plan: {{name}}. Hoe was jou dag?',
      comeBack: 'Jou maaltydplan wag vir jou',
      planEnding: 'Jou nuwe plan is gereed! Kyk na die week se maaltye',
    },
    activeTitle: 'Jou maaltydplan',
    logMeal: 'Teken {{name}} aan',
  },
  yoga: {
    slimmingYoga: 'Joga vir slanker lyf',
    warmUpsAndBreathing: 'Opwarming en asemhaling',
    couplesForYou: 'Kursusse vir jou',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Verbrand {{kcalValue}} Kcal',
    expectedResult: 'Verwagte resultaat',
    startTraining: 'Begin oefen',
    exerciseList: 'Oefeninglys',
    fullScreen: 'Dit is makliker om video’s op volskerm te volg',
    gotIt: 'Ek verstaan',
    alert: {
      title: 'Hou op oefen?',
      description: 'Is jy seker jy wil hierdie kursus beëindig?',
      no: 'Nee, gaan terug',
      yes: 'Ja, ek is seker',
    },
    warmUp: {
      title: 'Opwarm',
      subtitle: 'Program om op te warm',
      description:
        '’n Sagte begin vir die hele liggaam. Stadige strekoefeninge en buigings maak jou spiere wakker, kry die limf aan die vloei en gee jou metabolisme ’n stootjie. Doen dit soggens, of voor ’n langer sessie.',
      results: {
        1: 'Warm jou spiere op.',
        2: 'Kry die limfvloei aan die gang.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Intrek van die buik en asemhaling',
      description:
        '’n Klassieke asemhalingstegniek uit Hatha Joga. Asem heeltemal uit, hou jou asem op en trek jou buik in en op tot onder die ribbes. Oefen op ’n leë maag en hou op wanneer jy lug nodig het. Los dit uit as jy swanger is of hoë bloeddruk, hartsiekte, maagsere, gloukoom of ’n breuk (hernia) het.',
      results: {
        1: 'Masseer die buikorgane.',
        2: 'Beter bloedtoevoer na die buik.',
        3: 'Verstewig die buikwand.',
      },
    },
    agilityAndLightness: {
      title: 'Beweeglikheid en ligtheid',
      subtitle: 'Versterk die spiere en suiwer die liggaam',
      description:
        'Vloeiende bewegings wat jou ruggraat in elke rigting neem. Hulle versterk jou rug, skouers en heupe en hou die limf aan die beweeg, sodat jou liggaam ligter voel. Haal egalig asem en laat elke posisie na die volgende lei.',
      results: {
        1: 'Meer beweeglikheid in die ruggraat.',
        2: 'Sterker spiere in die kern, rug, skouergordel en heupe.',
      },
    },
    strengthAndFlexibility: {
      title: 'Krag en buigsaamheid',
      subtitle: 'Versterk en verstewig die spiere',
      description:
        'Deur posisies langer te hou, bou jy krag, en die strekoefeninge tussenin hou jou soepel. Jy oefen jou kern, rug en bene sonder enige toerusting. Neem ’n makliker weergawe van ’n posisie wanneer jy dit nodig het.',
      results: {
        1: 'Versterk die kernspiere.',
        2: '’n Soepeler ruggraat.',
        3: 'Sterker spiere in die hele liggaam.',
      },
    },
    toneAndBalance: {
      title: 'Toon en balans',
      subtitle: 'Verbeter koördinasie en spiertonus',
      description:
        'Staande posisies wat kalmte en ’n vaste blik vra. Klein spiere in jou voete, bene en buik leer saamwerk, en jou hele liggaam word fermer. Om te wankel hoort daarby.',
      results: {
        1: 'Beter balans en koördinasie.',
        2: 'Beter spiertonus in die hele liggaam.',
        3: 'Versterk die buikspiere en rug.',
      },
    },
    balanceAndEndurance: {
      title: 'Balans en uithouvermoë',
      subtitle: 'Versterk spiere en uithouvermoë',
      description:
        'Die veeleisendste van die kursusse. Balansposisies en uitvalle volg vinnig op mekaar. Dit bou jou uithouvermoë, maak jou heupe los en versnel jou metabolisme. Hou jou asemhaling stadig, dan volg jou liggaam.',
      results: {
        1: 'Verhoog uithouvermoë.',
        2: 'Verbeter koördinasie en balans.',
        3: 'Verstewig die liggaam.',
        4: 'Meer beweeglikheid in die heupgewrig.',
      },
    },
  },
  statistics: {
    title: 'Statistiek',
    daysOfTracking: 'Dae met gelogde kalorieë',
    daysWithGoal: 'Dae met doel bereik',
    currentStreak: 'Huidige reeks',
    longestStreak: 'Langste reeks',
    dailyCalorieIntake: 'Daaglikse kalorie-inname',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Kalorieë met aktiwiteit verbrand',
    dailyWaterIntake: 'Daaglikse waterinname',
    waterGoal: 'Waterdoel',
    trackWater: 'Volg water',
    trackYourFirstWater: 'Log jou eerste glas water om jou vordering te sien',
    trackActivity: 'Volg aktiwiteit',
    trackActivityDescription: 'Log jou eerste aktiwiteit om jou vordering te sien',
    streaks: {
      title: 'Reekse',
      modal: {
        title1: 'Wat is reekse?',
        title2: 'Hoekom is reekse belangrik?',
        title3: 'Hoe werk reekse?',
        description1:
          '’n Reeks tel hoeveel dae in ’n ry jy ’n maaltyd gelog het. Dit begin by nul en groei met een vir elke dag wat jy jou kos log.',
        description2:
          'Reekse help jou om by ’n roetine te hou. Ná ’n ruk is log eenvoudig deel van jou dag.',
        description3_1: '’n Reeks begin met die eerste maaltyd wat jy log.',
        description3_2: '’n Foto is genoeg: neem ’n foto van jou maaltyd en dit tel.',
        description3_3:
          'Elke dag wat jy log, voeg een by jou reeks. Mis jy ’n dag, gaan dit terug na nul.',
        description3_4:
          'Onthou: as jy ’n dag vergeet het, kan jy dit later invul, en jou reeks leef voort.',
      },
    },
    yourStatsWillShow: 'Jou statistiek sal hier verskyn',
    trackYourFirstFood: 'Log jou eerste maaltyd om jou vordering te sien',
  },
  streak: {
    title: 'dae-reeks',
    titleForOneDay: 'dag-reeks',
    description: 'Wonderlik! Elke dag bring jou nader aan jou doel!',
    descriptionForZero: 'Dis steeds ’n goeie begin!',
    takeALook: 'Kom kyk',
    yourReward: 'Jou beloning',
    rewardSkin: 'Hasie-skin vir ’n 7-dae reeks',
    gotIt: 'Verstaan',
    notifications: {
      title: 'Dag {{dayNumber}} van jou uitdaging!',
      body: 'Log vandag ’n maaltyd — jou reeks wag',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Dag 1 Log-kenteken',
    sevenDayStreakBadge: '7-dae reekskenteken',
    lastBadge: 'Laaste kenteken',
    specialBadge: 'Spesiale kenteken',
    infoDescription: 'Log jou maaltye 7 dae in ’n ry om hierdie spesiale kenteken te verdien!',
    newBadgeEarned: 'Nuwe kenteken verdien',
    oneDayDescription:
      'Wonderlik! Jy het die Dag 1 Log-kenteken verdien. Log 7 dae in ’n ry om die volgende spesiale kenteken te verdien!',
    completedDescription:
      'Fantasties! Jy het die 7-dae reekskenteken verdien. Deel jou vordering en hou die gewoonte aan die gang!',
    oneDayModalDescription:
      'Jy het hierdie kenteken verdien deur jou eerste maaltyd op Dovu te log',
    sevenDayModalDescription: 'Jy het hierdie kenteken verdien deur 7 dae in ’n ry te log',
    day7Badge: '7-dae reekskenteken',
  },
  nutritionGoals: 'Voedingsdoelwitte',
  foodPreferences: {
    title: 'Kosvoorkeure',
    eatingStyle: {
      title: 'Eetstyl',
      whatsYourEatingStyle: 'Wat is jou eetstyl?',
      Everything: 'Ek eet alles',
      Pescatarian: 'Pesketaries',
      Vegetarian: 'Vegetaries',
      Vegan: 'Vegan',
    },
    allergies: {
      title: 'Allergieë en onverdraagsaamhede',
      anyAllergies: 'Enige allergieë of onverdraagsaamhede?',
      selectAllThatApply: 'Kies alles wat van toepassing is',
      Lactose: 'Laktose',
      Gluten: 'Gluten',
      Nuts: 'Neute en grondboontjies',
      none: 'Geen',
    },
  },
  nutritionGoalsModal: {
    title: 'Makronutriënte',
    total: 'Totaal',
    mustEqual100: 'Moet 100% wees',
    calorieGoal: 'Kalorie-doelwit',
    updatedCalorieGoal: 'Bygewerkte kalorie-doelwit',
    defaultGoal: 'Verstekdoelwit: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Stoor',
    currentKcal: 'Huidig: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Kennisgewings',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Nuwe weergawe beskikbaar',
      description: 'Verbeterings en nuwe funksies maak die app nog lekkerder om te gebruik',
    },
    hard: {
      title: 'Werk asseblief die app by',
      description: 'Die nuutste weergawe is nodig sodat die app veilig en vinnig bly',
    },
    buttonTitle: 'Werk nou by',
  },
  socialPromise: {
    promiseYourself: 'Belowe jouself',
    pledge: 'Ek belowe om kalorieë te tel en op koers te bly totdat ek my gewenste gewig bereik',
    holdToConfirm: 'Hou in om te bevestig',
  },
};
