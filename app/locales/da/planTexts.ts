export const planTexts = {
  mealPlan: {
    navTitle: 'Madplan',
    title: 'Din plan er klar!',
    startPlan: 'Start plan',
    regenerate: 'Generér ny plan',
    regenerationsLeft: '({{count}} tilbage)',
    nextPlanNotice: 'Din næste plan er klar den {{date}}',
    forecast: {
      loss: 'Forventet vægttab i denne uge ≈ {{value}} {{unit}}',
      gain: 'Forventet vægtøgning i denne uge ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Morgenmad',
      lunch: 'Frokost',
      dinner: 'Aftensmad',
      snack: 'Mellemmåltid',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Erstat dette måltid',
    caloriesAndMacros: 'Kalorier og makroer',
    ingredients: 'Ingredienser',
    instructions: 'Vejledning',
    prepTime: 'Tilberedningstid: {{count}} min',
    toTaste: 'Efter smag',
    banner: {
      title: 'Madplan',
      promoTitle: 'Din personlige madplan er klar!',
      getPlan: 'Få en plan',
      open: 'Åbn madplan',
      dayComplete: 'Dagen er fuldført',
      dayCompleteDescription: 'Du har spist alle dagens måltider',
    },
    push: {
      breakfast: 'Godmorgen! Dagens morgenmad: {{name}}',
      lunch: 'Frokosttid! I dag: {{name}}. Husk at logge 🍽️',
      dinner: 'Dagens aftensmad: {{name}}. Hvordan var din dag?',
      comeBack: 'Din madplan venter på dig',
      planEnding: 'Din nye plan er klar! Se ugens måltider',
    },
    activeTitle: 'Din madplan',
    logMeal: 'Log {{name}}',
  },
  yoga: {
    slimmingYoga: 'Slankende yoga',
    warmUpsAndBreathing: 'Opvarmning og åndedræt',
    couplesForYou: 'Forløb til dig',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Forbrænd {{kcalValue}} kcal',
    expectedResult: 'Forventet resultat',
    startTraining: 'Start træning',
    exerciseList: 'Træningsliste',
    fullScreen: 'Videoerne er nemmere at følge i fuld skærm',
    gotIt: 'Forstået',
    alert: {
      title: 'Afslut øvelsen?',
      description: 'Er du sikker på, at du vil afslutte dette forløb?',
      no: 'Nej, gå tilbage',
      yes: 'Ja, jeg er sikker',
    },
    warmUp: {
      title: 'Opvarmning',
      subtitle: 'Program til opvarmning',
      description:
        'En blid start for hele kroppen. Langsomme stræk og bøjninger vækker musklerne, sætter gang i lymfen og giver stofskiftet et skub. Lav dem om morgenen eller før et længere program.',
      results: {
        1: 'Varmer musklerne op.',
        2: 'Sætter gang i lymfen.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Indtrækning af maven og åndedræt',
      description:
        'En klassisk åndedrætsteknik fra hatha-yoga. Ånd helt ud, hold vejret, og træk maven ind og op under ribbenene. Øv dig på tom mave, og stop, når du mangler luft. Spring øvelsen over, hvis du er gravid eller har forhøjet blodtryk, en hjertesygdom, mavesår, grøn stær eller brok.',
      results: {
        1: 'Masserer maveorganerne.',
        2: 'Øger blodtilførslen til maven.',
        3: 'Strammer bugvæggen op.',
      },
    },
    agilityAndLightness: {
      title: 'Smidighed og lethed',
      subtitle: 'Styrker musklerne og renser kroppen',
      description:
        'Flydende bevægelser, der fører rygsøjlen i alle retninger. De styrker ryg, skuldre og hofter og holder gang i lymfen, så kroppen føles lettere. Træk vejret roligt, og lad hver stilling føre til den næste.',
      results: {
        1: 'Gør rygsøjlen mere bevægelig.',
        2: 'Styrker kernemuskler, ryg, skulderbælte og hofter.',
      },
    },
    strengthAndFlexibility: {
      title: 'Styrke og fleksibilitet',
      subtitle: 'Styrker og opbygger musklerne',
      description:
        'Du holder stillingerne længere og bygger styrke, og strækkene imellem holder dig smidig. Du træner kernemuskler, ryg og ben helt uden udstyr. Vælg en lettere udgave af en stilling, når du har brug for det.',
      results: {
        1: 'Styrker kernemusklerne.',
        2: 'Gør rygsøjlen mere smidig.',
        3: 'Styrker musklerne i hele kroppen.',
      },
    },
    toneAndBalance: {
      title: 'Tone og balance',
      subtitle: 'Forbedrer koordination og muskeltonus',
      description:
        'Stående stillinger, der kræver ro og et fast blik. De små muskler i fødder, ben og mave lærer at arbejde sammen, og hele kroppen bliver mere spændstig. Det hører med at vakle lidt.',
      results: {
        1: 'Giver bedre balance og koordination.',
        2: 'Forbedrer muskeltonus i hele kroppen.',
        3: 'Styrker mavemuskler og ryg.',
      },
    },
    balanceAndEndurance: {
      title: 'Balance og udholdenhed',
      subtitle: 'Styrker musklerne og øger udholdenheden',
      description:
        'Det mest krævende forløb. Balancer og udfald følger efter hinanden næsten uden pauser. Det træner udholdenheden, åbner hofterne og sætter skub i stofskiftet. Hold åndedrættet roligt, så følger kroppen med.',
      results: {
        1: 'Øger udholdenheden.',
        2: 'Forbedrer koordination og balance.',
        3: 'Strammer hele kroppen op.',
        4: 'Gør hofteleddene mere bevægelige.',
      },
    },
  },
  statistics: {
    title: 'Statistik',
    daysOfTracking: 'Dage med kaloriesporing',
    daysWithGoal: 'Dage med opnået mål',
    currentStreak: 'Nuværende streak',
    longestStreak: 'Længste streak',
    dailyCalorieIntake: 'Dagligt kalorieindtag',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Forbrændte aktivitetskalorier',
    dailyWaterIntake: 'Dagligt vandindtag',
    waterGoal: 'Vandmål',
    trackWater: 'Track vand',
    trackYourFirstWater: 'Track dit første glas vand for at se dine fremskridt',
    trackActivity: 'Track aktivitet',
    trackActivityDescription: 'Track din første aktivitet for at se dine fremskridt',
    streaks: {
      title: 'Streaks',
      modal: {
        title1: 'Hvad er streaks?',
        title2: 'Hvorfor er streaks vigtige?',
        title3: 'Hvordan fungerer streaks?',
        description1:
          'En streak tæller, hvor mange dage i træk du har logget et måltid. Den starter på nul og vokser med én for hver dag, du logger din mad.',
        description2:
          'Streaks hjælper dig med at holde fast i rutinen. Efter et stykke tid bliver logning en naturlig del af din dag.',
        description3_1: 'Din streak begynder, når du tracker dit første måltid.',
        description3_2: 'Et foto er nok: Tag et billede af dit måltid, så tæller dagen.',
        description3_3:
          'Din streak vokser med én for hver dag, du tracker. Springer du en dag over, ryger den tilbage til nul.',
        description3_4: 'Har du glemt en dag? Udfyld den senere, så lever din streak videre.',
      },
    },
    yourStatsWillShow: 'Her vises din statistik',
    trackYourFirstFood: 'Track dit første måltid for at se dine fremskridt',
  },
  streak: {
    title: 'dages streak',
    titleForOneDay: 'dags streak',
    description: 'Fantastisk! Hver dag tæller mod dit mål!',
    descriptionForZero: 'Det er stadig en god start!',
    takeALook: 'Tag et kig',
    yourReward: 'Din belønning',
    rewardSkin: 'Kanin-look til 7-dages streak',
    gotIt: 'Forstået',
    notifications: {
      title: 'Dag {{dayNumber}} af din udfordring!',
      body: 'Registrer et måltid i dag — din streak venter',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Dag 1-badge',
    sevenDayStreakBadge: '7-dages streak-badge',
    lastBadge: 'Sidste badge',
    specialBadge: 'Specialbadge',
    infoDescription:
      'Hold fast, og log dine måltider 7 dage i træk for at optjene dette specialbadge!',
    newBadgeEarned: 'Nyt badge optjent',
    oneDayDescription:
      'Flot! Du har optjent Dag 1-badget. Byg en 7-dages streak op, og få det næste specialbadge!',
    completedDescription:
      'Fantastisk! Du har optjent 7-dages streak-badget. Del dine fremskridt, og hold vanen i gang!',
    oneDayModalDescription: 'Du har optjent dette badge ved at logge dit første måltid i Dovu',
    sevenDayModalDescription: 'Du har optjent dette badge med en 7-dages logningsstreak',
    day7Badge: '7-dages streak-badge',
  },
  nutritionGoals: 'Ernæringsmål',
  foodPreferences: {
    title: 'Madpræferencer',
    eatingStyle: {
      title: 'Spisemønster',
      whatsYourEatingStyle: 'Hvordan spiser du typisk?',
      Everything: 'Jeg spiser alt',
      Pescatarian: 'Pescetarisk',
      Vegetarian: 'Vegetarisk',
      Vegan: 'Vegansk',
    },
    allergies: {
      title: 'Allergier og intolerancer',
      anyAllergies: 'Har du allergier eller intolerancer?',
      selectAllThatApply: 'Vælg alle, der passer',
      Lactose: 'Laktose',
      Gluten: 'Gluten',
      Nuts: 'Nødder, jordnødder',
      none: 'Ingen',
    },
  },
  nutritionGoalsModal: {
    title: 'Makronæringsstoffer',
    total: 'I alt',
    mustEqual100: 'Skal give 100 %',
    calorieGoal: 'Kaloriemål',
    updatedCalorieGoal: 'Opdateret kaloriemål',
    defaultGoal: 'Standardmål: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Gem',
    currentKcal: 'Nuværende: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Notifikationer',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Ny version tilgængelig',
      description:
        'Vi har lavet forbedringer og nye funktioner, der gør appen endnu bedre at bruge',
    },
    hard: {
      title: 'Opdater venligst appen',
      description: 'Den nyeste version er nødvendig for appens sikkerhed og ydeevne',
    },
    buttonTitle: 'Opdater nu',
  },
  socialPromise: {
    promiseYourself: 'Giv et løfte til dig selv',
    pledge: 'Jeg lover at tælle kalorier og holde kursen, indtil jeg når min ønskede vægt',
    holdToConfirm: 'Hold for at bekræfte',
  },
};
