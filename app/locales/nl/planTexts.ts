export const planTexts = {
  mealPlan: {
    navTitle: 'Maaltijdplan',
    title: 'Je plan is klaar!',
    startPlan: 'Plan starten',
    regenerate: 'Nieuw plan maken',
    regenerationsLeft: '(nog {{count}})',
    nextPlanNotice: 'Je volgende plan is klaar op {{date}}',
    forecast: {
      loss: 'Verwacht verlies deze week ≈ {{value}} {{unit}}',
      gain: 'Verwachte toename deze week ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Ontbijt',
      lunch: 'Lunch',
      dinner: 'Diner',
      snack: 'Tussendoortje',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Deze maaltijd vervangen',
    caloriesAndMacros: 'Calorieën & macro’s',
    ingredients: 'Ingrediënten',
    instructions: 'Bereiding',
    prepTime: 'Bereidingstijd: {{count}} min',
    toTaste: 'Naar smaak',
    banner: {
      title: 'Maaltijdplan',
      promoTitle: 'Je eigen maaltijdplan is klaar!',
      getPlan: 'Plan bekijken',
      open: 'Maaltijdplan openen',
      dayComplete: 'Dag voltooid',
      dayCompleteDescription: 'Je hebt alle maaltijden van vandaag gehad',
    },
    push: {
      breakfast: 'Goedemorgen! Ontbijt vandaag: {{name}}',
      lunch: 'Lunchtijd! Vandaag: {{name}}. Vergeet niet te loggen 🍽️',
      dinner: 'Diner volgens plan: {{name}}. Hoe was je dag?',
      comeBack: 'Je maaltijdplan wacht op je',
      planEnding: 'Je nieuwe plan is klaar! Bekijk je maaltijden voor deze week',
    },
    activeTitle: 'Je maaltijdplan',
    logMeal: '{{name}} loggen',
  },
  yoga: {
    slimmingYoga: 'Afslankyoga',
    warmUpsAndBreathing: 'Warming-up en ademhaling',
    couplesForYou: 'Sets voor u',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Verbrand {{kcalValue}} kcal',
    expectedResult: 'Verwacht resultaat',
    startTraining: 'Training starten',
    exerciseList: 'Lijst met oefeningen',
    fullScreen: 'Video’s bekijkt u het prettigst op volledig scherm',
    gotIt: 'Begrepen',
    alert: {
      title: 'Stoppen met oefenen?',
      description: 'Weet u zeker dat u deze les wilt beëindigen?',
      no: 'Nee, ga terug',
      yes: 'Ja, ik weet het zeker',
    },
    warmUp: {
      title: 'Warming-up',
      subtitle: 'Oefeningen om op te warmen',
      description:
        'Een rustig begin voor het hele lichaam. Langzaam strekken en buigen maakt uw spieren wakker, brengt de lymfe op gang en geeft uw stofwisseling een zetje. Doe de oefeningen ’s ochtends, of vóór een langere training.',
      results: {
        1: 'Warme spieren.',
        2: 'Een betere lymfestroom.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Techniek voor buik intrekken en ademhaling',
      description:
        'Een klassieke ademtechniek uit de hatha yoga. Adem helemaal uit, houd uw adem in en trek uw buik naar binnen en omhoog, tot onder de ribben. Oefen met een lege maag en stop zodra u lucht nodig heeft. Sla de oefening over als u zwanger bent of een hoge bloeddruk, een hartziekte, een maag- of darmzweer, glaucoom of een breuk in lies, buikwand of middenrif heeft.',
      results: {
        1: 'Massage van de buikorganen.',
        2: 'Een betere doorbloeding van de buik.',
        3: 'Een stevigere buikwand.',
      },
    },
    agilityAndLightness: {
      title: 'Soepelheid en lichtheid',
      subtitle: 'Spieren versterken en het lichaam reinigen',
      description:
        'Vloeiende bewegingen die uw wervelkolom alle kanten op laten gaan. Ze versterken uw rug, schouders en heupen en houden de lymfe in beweging, zodat uw lichaam lichter voelt. Adem rustig door en laat elke houding overgaan in de volgende.',
      results: {
        1: 'Een beweeglijkere wervelkolom.',
        2: 'Sterkere spieren van romp, rug, schoudergordel en heupen.',
      },
    },
    strengthAndFlexibility: {
      title: 'Kracht en lenigheid',
      subtitle: 'Spieren versterken en verstevigen',
      description:
        'Langer vasthouden maakt u sterk en de rekoefeningen ertussen houden u soepel. U traint uw romp, rug en benen zonder hulpmiddelen. Neem een makkelijkere versie van een houding wanneer u dat nodig heeft.',
      results: {
        1: 'Sterkere rompspieren.',
        2: 'Een soepelere wervelkolom.',
        3: 'Sterkere spieren in het hele lichaam.',
      },
    },
    toneAndBalance: {
      title: 'Spierspanning en balans',
      subtitle: 'Verbetert coördinatie en spierspanning',
      description:
        'Staande houdingen die om rust en een vaste blik vragen. Kleine spieren in uw voeten, benen en buik leren samenwerken en uw hele lichaam wordt steviger. Wiebelen hoort erbij.',
      results: {
        1: 'Een betere balans en coördinatie.',
        2: 'Een betere spierspanning in het hele lichaam.',
        3: 'Sterkere buik- en rugspieren.',
      },
    },
    balanceAndEndurance: {
      title: 'Balans en uithoudingsvermogen',
      subtitle: 'Sterkere spieren en meer uithoudingsvermogen',
      description:
        'De zwaarste van de lessen. Balanshoudingen en uitvalspassen volgen elkaar snel op. Dat traint uw uithoudingsvermogen, opent uw heupen en versnelt uw stofwisseling. Blijf langzaam ademen, dan volgt uw lichaam.',
      results: {
        1: 'Meer uithoudingsvermogen.',
        2: 'Een betere coördinatie en balans.',
        3: 'Een steviger lichaam.',
        4: 'Beweeglijkere heupgewrichten.',
      },
    },
  },
  statistics: {
    title: 'Statistieken',
    daysOfTracking: 'Dagen calorieën bijgehouden',
    daysWithGoal: 'Dagen met doel bereikt',
    currentStreak: 'Huidige reeks',
    longestStreak: 'Langste reeks',
    dailyCalorieIntake: 'Dagelijkse calorie-inname',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Calorieën verbrand met activiteit',
    dailyWaterIntake: 'Dagelijkse waterinname',
    waterGoal: 'Waterdoel',
    trackWater: 'Water loggen',
    trackYourFirstWater: 'Log uw eerste glas water om uw voortgang te zien',
    trackActivity: 'Activiteit loggen',
    trackActivityDescription: 'Log uw eerste activiteit om uw voortgang te zien',
    streaks: {
      title: 'Reeksen',
      modal: {
        title1: 'Wat zijn reeksen?',
        title2: 'Waarom zijn reeksen belangrijk?',
        title3: 'Hoe werken reeksen?',
        description1:
          'Een reeks telt de dagen op rij waarop u een maaltijd heeft gelogd. De reeks begint bij nul en groeit met één voor elke dag dat u logt.',
        description2:
          'Met reeksen houdt u een vast ritme aan. Na een tijdje hoort loggen gewoon bij uw dag.',
        description3_1: 'Uw reeks begint met de eerste maaltijd die u logt.',
        description3_2: 'Een foto is genoeg: leg uw maaltijd vast en hij telt mee.',
        description3_3:
          'Elke dag dat u logt, komt er één bij. Slaat u een dag over, dan begint de reeks weer bij nul.',
        description3_4: 'Een dag vergeten? Vul hem later in en uw reeks loopt door.',
      },
    },
    yourStatsWillShow: 'Hier verschijnen uw statistieken',
    trackYourFirstFood: 'Log uw eerste maaltijd om uw voortgang te zien',
  },
  streak: {
    title: 'dagenreeks',
    titleForOneDay: 'dag op rij',
    description: 'Geweldig! Elke dag telt mee voor uw doel!',
    descriptionForZero: 'Ach, het is toch een goed begin!',
    takeALook: 'Bekijken',
    yourReward: 'Uw beloning',
    rewardSkin: 'Konijnenskin voor een 7-daagse reeks',
    gotIt: 'Begrepen',
    notifications: {
      title: 'Dag {{dayNumber}} van uw uitdaging!',
      body: 'Log vandaag een maaltijd — uw reeks wacht op u',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Badge voor dag 1',
    sevenDayStreakBadge: '7-daagse streak-badge',
    lastBadge: 'Laatste badge',
    specialBadge: 'Speciale badge',
    infoDescription:
      'Houd vol en log 7 dagen op rij uw maaltijden om deze speciale badge te verdienen!',
    newBadgeEarned: 'Nieuwe badge verdiend',
    oneDayDescription:
      'Geweldig! U heeft de badge voor dag 1 verdiend. Bouw een reeks van 7 dagen op voor de volgende speciale badge!',
    completedDescription:
      'Fantastisch! U heeft de 7-daagse streak-badge verdiend. Deel uw voortgang en houd de gewoonte vast!',
    oneDayModalDescription: 'U verdiende deze badge door uw eerste maaltijd in Dovu te loggen',
    sevenDayModalDescription: 'U verdiende deze badge door 7 dagen op rij te loggen',
    day7Badge: '7-daagse streak-badge',
  },
  nutritionGoals: 'Voedingsdoelen',
  foodPreferences: {
    title: 'Voedingsvoorkeuren',
    eatingStyle: {
      title: 'Eetstijl',
      whatsYourEatingStyle: 'Wat is uw eetstijl?',
      Everything: 'Ik eet alles',
      Pescatarian: 'Pescotarisch',
      Vegetarian: 'Vegetarisch',
      Vegan: 'Veganistisch',
    },
    allergies: {
      title: 'Allergieën en intoleranties',
      anyAllergies: 'Heeft u allergieën of intoleranties?',
      selectAllThatApply: 'Selecteer alles wat voor u geldt',
      Lactose: 'Lactose',
      Gluten: 'Gluten',
      Nuts: 'Noten, pinda’s',
      none: 'Geen',
    },
  },
  nutritionGoalsModal: {
    title: 'Macronutriënten',
    total: 'Totaal',
    mustEqual100: 'Moet samen 100% zijn',
    calorieGoal: 'Caloriedoel',
    updatedCalorieGoal: 'Caloriedoel bijgewerkt',
    defaultGoal: 'Standaarddoel: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Opslaan',
    currentKcal: 'Nu: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Meldingen',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Nieuwe versie beschikbaar',
      description: 'Met verbeteringen en nieuwe functies werkt de app nog prettiger',
    },
    hard: {
      title: 'Werk de app bij',
      description: 'De nieuwste versie is nodig voor betere beveiliging en prestaties',
    },
    buttonTitle: 'Nu bijwerken',
  },
  socialPromise: {
    promiseYourself: 'Beloof het uzelf',
    pledge:
      'Ik beloof calorieën te tellen en vol te houden tot ik mijn gewenste gewicht heb bereikt',
    holdToConfirm: 'Houd ingedrukt om te bevestigen',
  },
};
