import { type TextParts } from '../textParts';

export const planTexts: TextParts['planTexts'] = {
  mealPlan: {
    navTitle: 'Måltidsplan',
    title: 'Din plan är klar!',
    startPlan: 'Starta planen',
    regenerate: 'Skapa en ny plan',
    regenerationsLeft: '({{count}} kvar)',
    nextPlanNotice: 'Din nästa plan är klar den {{date}}',
    forecast: {
      loss: 'Väntad viktnedgång denna vecka ≈ {{value}} {{unit}}',
      gain: 'Väntad viktuppgång denna vecka ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Frukost',
      lunch: 'Lunch',
      dinner: 'Middag',
      snack: 'Mellanmål',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Byt ut den här måltiden',
    caloriesAndMacros: 'Kalorier och makron',
    ingredients: 'Ingredienser',
    instructions: 'Gör så här',
    prepTime: 'Tillagningstid: {{count}} min',
    toTaste: 'Efter smak',
    banner: {
      title: 'Måltidsplan',
      promoTitle: 'Din egen måltidsplan är klar!',
      getPlan: 'Hämta planen',
      open: 'Öppna måltidsplan',
      dayComplete: 'Dagen är i mål',
      dayCompleteDescription: 'Du har ätit alla dagens måltider',
    },
    push: {
      breakfast: 'God morgon! Dagens frukost: {{name}}',
      lunch: 'Lunchdags! Idag: {{name}}. Glöm inte att logga 🍽️',
      dinner: 'Dagens middag: {{name}}. Hur var din dag?',
      comeBack: 'Din måltidsplan väntar på dig',
      planEnding: 'Din nya plan är klar! Se veckans måltider',
    },
    activeTitle: 'Din måltidsplan',
    logMeal: 'Logga {{name}}',
  },
  yoga: {
    slimmingYoga: 'Yoga för viktnedgång',
    warmUpsAndBreathing: 'Uppvärmning och andning',
    couplesForYou: 'Kurser för dig',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Förbränn {{kcalValue}} kcal',
    expectedResult: 'Förväntat resultat',
    startTraining: 'Starta träningspass',
    exerciseList: 'Övningslista',
    fullScreen: 'Videorna är lättare att följa i helskärm',
    gotIt: 'Förstått',
    alert: {
      title: 'Avsluta övningen?',
      description: 'Vill du verkligen avsluta kursen?',
      no: 'Nej, gå tillbaka',
      yes: 'Ja, jag är säker',
    },
    warmUp: {
      title: 'Värm upp',
      subtitle: 'Uppvärmningsprogram',
      description:
        'En mjuk start för hela kroppen. Lugna stretchningar och böjningar väcker musklerna, får igång lymfflödet och ger ämnesomsättningen en knuff. Gör dem på morgonen eller före ett längre pass.',
      results: {
        1: 'Värmer upp musklerna.',
        2: 'Får igång lymfflödet.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Indragning av magen och andningsteknik',
      description:
        'En klassisk andningsteknik från hathayoga. Andas ut helt, håll andan och dra magen inåt och uppåt, in under revbenen. Öva på tom mage och sluta när du behöver luft. Hoppa över övningen om du är gravid eller har högt blodtryck, hjärtsjukdom, magsår, grön starr eller bråck.',
      results: {
        1: 'Masserar bukorganen.',
        2: 'Ökar blodflödet till buken.',
        3: 'Stramar upp bukväggen.',
      },
    },
    agilityAndLightness: {
      title: 'Smidighet och lätthet',
      subtitle: 'Stärker musklerna och ”rensar” kroppen',
      description:
        'Flödande rörelser som tar ryggraden åt alla håll. De stärker rygg, axlar och höfter och håller lymfan i rörelse, så att kroppen känns lättare. Andas jämnt och låt varje position glida över i nästa.',
      results: {
        1: 'Gör ryggraden rörligare.',
        2: 'Stärker bålmusklerna, ryggen, skuldrorna och höfterna.',
      },
    },
    strengthAndFlexibility: {
      title: 'Styrka och flexibilitet',
      subtitle: 'Stärker och bygger upp musklerna',
      description:
        'Du håller positionerna längre och bygger styrka, och stretchningen däremellan håller dig mjuk. Du tränar bål, rygg och ben helt utan redskap. Välj en lättare variant av positionen när du behöver det.',
      results: {
        1: 'Stärker bålmusklerna.',
        2: 'Gör ryggraden smidigare.',
        3: 'Stärker musklerna i hela kroppen.',
      },
    },
    toneAndBalance: {
      title: 'Tonus och balans',
      subtitle: 'Förbättrar koordination och tonus',
      description:
        'Stående positioner som kräver lugn och en stadig blick. Små muskler i fötter, ben och mage lär sig att samarbeta, och hela kroppen får bättre tonus. Att vackla lite hör till.',
      results: {
        1: 'Ger bättre balans och koordination.',
        2: 'Förbättrar tonus i hela kroppen.',
        3: 'Stärker magmusklerna och ryggen.',
      },
    },
    balanceAndEndurance: {
      title: 'Balans och uthållighet',
      subtitle: 'Stärker musklerna och ökar uthålligheten',
      description:
        'Den mest krävande av kurserna. Balanser och utfall följer tätt på varandra, vilket tränar uthålligheten, öppnar höfterna och sätter fart på ämnesomsättningen. Håll andningen lugn, så följer kroppen med.',
      results: {
        1: 'Ökar uthålligheten.',
        2: 'Förbättrar koordination och balans.',
        3: 'Stramar upp kroppen.',
        4: 'Gör höftlederna rörligare.',
      },
    },
  },
  statistics: {
    title: 'Statistik',
    daysOfTracking: 'Dagar med loggade kalorier',
    daysWithGoal: 'Dagar med uppnått mål',
    currentStreak: 'Nuvarande serie',
    longestStreak: 'Längsta serie',
    dailyCalorieIntake: 'Dagligt kaloriintag',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Kalorier förbrända genom aktivitet',
    dailyWaterIntake: 'Dagligt vattenintag',
    waterGoal: 'Vattenmål',
    trackWater: 'Logga vatten',
    trackYourFirstWater: 'Logga ditt första glas vatten för att se dina framsteg',
    trackActivity: 'Logga aktivitet',
    trackActivityDescription: 'Logga din första aktivitet för att se dina framsteg',
    streaks: {
      title: 'Serier',
      modal: {
        title1: 'Vad är en serie?',
        title2: 'Varför är serier viktiga?',
        title3: 'Hur fungerar serier?',
        description1:
          'En serie räknar hur många dagar i rad du har loggat en måltid. Den börjar på noll och växer med ett för varje dag du loggar din mat.',
        description2:
          'Serier hjälper dig att hålla fast vid rutinen. Efter ett tag är loggningen helt enkelt en del av dagen.',
        description3_1: 'Din serie börjar när du loggar din första måltid.',
        description3_2: 'En bild räcker: fota din måltid så räknas dagen.',
        description3_3:
          'Varje dag du loggar gör serien en dag längre. Missar du en dag går den tillbaka till noll.',
        description3_4: 'Glömde du en dag? Fyll i den senare så lever serien vidare.',
      },
    },
    yourStatsWillShow: 'Här visas din statistik',
    trackYourFirstFood: 'Logga din första måltid för att se dina framsteg',
  },
  streak: {
    title: 'dagars serie',
    titleForOneDay: 'dags serie',
    description: 'Fantastiskt! Varje dag tar dig närmare målet!',
    descriptionForZero: 'Det är en bra början ändå!',
    takeALook: 'Ta en titt',
    yourReward: 'Din belöning',
    rewardSkin: 'Kaninens utseende för en 7-dagarsserie',
    gotIt: 'Förstått',
    notifications: {
      title: 'Dag {{dayNumber}} av din utmaning!',
      body: 'Logga en måltid idag — din serie väntar',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Märke: dag 1',
    sevenDayStreakBadge: 'Märke: 7 dagar i rad',
    lastBadge: 'Senaste märket',
    specialBadge: 'Specialmärke',
    infoDescription: 'Logga dina måltider 7 dagar i rad för att få det här specialmärket!',
    newBadgeEarned: 'Nytt märke vunnet',
    oneDayDescription:
      'Toppen! Du har fått Dag 1-märket. Logga 7 dagar i rad för att få nästa specialmärke!',
    completedDescription:
      'Fantastiskt! Du har fått märket för 7 dagar i rad. Dela dina framsteg och håll vanan vid liv!',
    oneDayModalDescription: 'Du fick märket när du loggade din första måltid i Dovu',
    sevenDayModalDescription: 'Du fick märket för att du loggade 7 dagar i rad',
    day7Badge: 'Märke: 7 dagar i rad',
  },
  nutritionGoals: 'Näringsmål',
  foodPreferences: {
    title: 'Matpreferenser',
    eatingStyle: {
      title: 'Matvanor',
      whatsYourEatingStyle: 'Hur äter du?',
      Everything: 'Jag äter allt',
      Pescatarian: 'Pescetarianskt',
      Vegetarian: 'Vegetariskt',
      Vegan: 'Veganskt',
    },
    allergies: {
      title: 'Allergier och intoleranser',
      anyAllergies: 'Har du några allergier eller intoleranser?',
      selectAllThatApply: 'Välj allt som stämmer',
      Lactose: 'Laktos',
      Gluten: 'Gluten',
      Nuts: 'Nötter, jordnötter',
      none: 'Inga',
    },
  },
  nutritionGoalsModal: {
    title: 'Makronäringsämnen',
    total: 'Totalt',
    mustEqual100: 'Måste bli 100 %',
    calorieGoal: 'Kalorimål',
    updatedCalorieGoal: 'Uppdaterat kalorimål',
    defaultGoal: 'Standardmål: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Spara',
    currentKcal: 'Nu: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Aviseringar',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Ny version tillgänglig',
      description: 'Förbättringar och nya funktioner gör appen ännu bättre att använda',
    },
    hard: {
      title: 'Uppdatera appen',
      description: 'Den senaste versionen behövs för att appen ska vara säker och snabb',
    },
    buttonTitle: 'Uppdatera nu',
  },
  socialPromise: {
    promiseYourself: 'Ge dig själv ett löfte',
    pledge: 'Jag lovar att räkna kalorier och hålla kursen tills jag når min önskade vikt',
    holdToConfirm: 'Håll in för att bekräfta',
  },
};
