export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Objectif : {{value}}',
      left: 'Restantes',
      overBy: 'En trop',
      eaten: 'Consommées',
    },
    goalTooltip: {
      title: 'Objectif plus élevé aujourd’hui !',
      more: 'En savoir plus',
    },
    loggedFood: 'Repas enregistrés',
    deleteAlert: {
      title: 'Supprimer le repas ?',
      description: 'Voulez-vous vraiment supprimer ce repas ? Cette action est irréversible.',
    },
    health: {
      connectToAppleHealth: 'Connecter Apple Health',
      connectToHealthConnect: 'Connecter Health Connect',
      connect: 'Connecter',
    },
  },
  dailyLog: {
    looksLike: 'C’est bien vide ici',
    tapPlus: 'Appuyez sur + pour ajouter votre premier repas de la journée',
    logged: 'Enregistrés : {{count}}',
    loggedFoods: 'Repas enregistrés',
    trackAgain: 'Ajouter à nouveau',
    hurryUp: 'Enregistrez quelque chose de bon pour y remédier !',
    timepicker: {
      title: 'Choisissez l’heure du repas',
      description: 'Pour qu’il trouve sa place dans votre journée',
    },
  },
  goalModal: {
    title: 'Le calcul de votre objectif quotidien',
    subtitle:
      'Votre objectif quotidien n’est pas figé — il s’adapte à vos besoins de base, aux repas libres prévus et à votre niveau d’activité',
    labelBaseGoal: 'Objectif de base',
    labelCheatMeal: 'Repas libre',
    labelBurnedCalories: 'Calories brûlées',
    totalLabel: 'Total',
    totalValue: '{{value}} kcal',
    gotIt: 'Compris',
  },
  tabs: {
    home: 'Accueil',
    fasting: 'Jeûne',
    weight: 'Poids',
    wellness: 'Bien-être',
    statistics: 'Statistiques',
    profile: 'Profil',
  },
  cheatMeal: 'Repas libre',
  wellness: {
    todayHealth: 'Votre santé aujourd’hui',
    sync: {
      title: 'Synchroniser avec Apple Health',
      titleAndroid: 'Synchroniser avec Health Connect',
      connectAppleHealth:
        'Connectez Apple Health pour suivre automatiquement votre activité, vos pas et les calories brûlées — des données précises pour mieux maîtriser votre alimentation et atteindre plus vite vos objectifs',
      connectHealthConnect:
        'Connectez Health Connect pour suivre automatiquement votre activité, vos pas et les calories brûlées — des données précises pour mieux maîtriser votre alimentation et atteindre plus vite vos objectifs',
      button: 'Autoriser et connecter',
    },
    waterIntake: {
      title: 'Hydratation',
      water: 'Eau',
      yourDailyGoal: 'Votre objectif quotidien',
      weSetAnIdealDaily:
        'Une bonne quantité quotidienne pour la plupart des adultes. Si votre médecin vous a fixé une limite, c’est elle qui compte',
      todayTotal: 'Total du jour : {{value}}',
      selectedDateTotal: 'Total du {{date}} : {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Ajouter de l’eau',
        description: 'Choisissez la quantité bue pour suivre votre hydratation',
      },
      waterEntrySaved: 'Eau ajoutée',
    },
  },
  steps: 'Pas',
  goalSteps: 'Objectif : {{value}} pas',
  activity: 'Activité',
  caloriesBurned: 'Calories brûlées',
  syncWithAppleHealthTileDescription:
    'Synchronisez Apple Health pour suivre automatiquement votre activité, vos pas et les calories brûlées',
  syncWithHealthConnectTileDescription:
    'Synchronisez Health Connect pour suivre automatiquement votre activité, vos pas et les calories brûlées',
  stepTrackerModal: {
    title: 'Podomètre',
    dailyGoal: 'Objectif quotidien',
    description:
      'Un bon objectif quotidien pour la plupart des adultes, et moins de pas, ça compte aussi',
    button: 'Compris',
  },
  addActivity: {
    title: 'Suivi d’activité',
    description: 'Décrivez le <bold>type d’exercice</bold> et <bold>sa durée</bold>',
    inputPlaceholder: 'Exemple : 45 min de vélo',
    addActivity: 'Ajouter une activité',
    orSelectFromTheList: 'ou choisissez dans la liste',
    gptProgress: 'Estimation de l’effort, calcul des calories...',
    gptErrorTitle: 'Oups ! Échec de l’analyse',
    gptErrorDescription:
      'Voici ce qui a pu se passer : la description de l’activité n’est pas assez claire, ou la connexion Internet est faible ou absente.',
    activitySaved: 'Activité enregistrée',
  },
  physicalActivityDurationModal: {
    description: 'Choisissez la durée pour enregistrer cette activité',
    hrs: 'h',
    min: 'min',
  },
  activityHistory: {
    title: 'Historique d’activité',
    totalBurnedToday: 'Total brûlé aujourd’hui : {{value}} kcal',
    totalBurnedOnDate: 'Total brûlé le {{date}} : {{value}} kcal',
    today: 'Aujourd’hui',
    steps: 'Pas',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Marche',
    running: 'Course à pied',
    cycling: 'Vélo',
    elliptical: 'Vélo elliptique',
    traditionalStrengthTraining: 'Musculation classique',
    swimming: 'Natation',
    stairStepper: 'Stepper',
    highIntensityIntervalTraining: 'Fractionné intense (HIIT)',
    jumpRope: 'Corde à sauter',
    yoga: 'Yoga',
    functionalStrengthTraining: 'Renforcement fonctionnel',
    mixedCardio: 'Cardio mixte',
    coreTraining: 'Gainage',
    indoorRowing: 'Rameur',
    hiking: 'Randonnée',
    pilates: 'Pilates',
    dance: 'Danse',
  },
  appleHealthPermissionsAlert: {
    title: 'Autorisations Apple Health',
    description:
      'Pour modifier les autorisations Apple Health, ouvrez Réglages > Apps > Santé > Accès aux données et appareils > Dovu',
    openSettings: 'Ouvrir les réglages',
  },
  healthConnectPermissionsAlert: {
    title: 'Autorisations Health Connect',
    description:
      'Pour modifier les autorisations, ouvrez l’app Health Connect > Autorisations des applications > Sélectionner l’application > Tout autoriser',
    openSettings: 'Ouvrir Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Health Connect requis',
    description:
      'Pour synchroniser vos données de santé, vous devez installer l’app Google Health Connect. C’est l’app officielle de Google pour partager en toute sécurité les données de santé entre applications.',
  },
  photoWeightExampleModal: {
    title: 'Avant de continuer',
    description:
      'Pour bien suivre vos progrès, prenez régulièrement une photo en gros plan ou en pied, devant un miroir ou avec l’aide de quelqu’un',
    goodExample: 'Photos réussies',
    gotIt: 'Compris',
    badExample: 'Photos à éviter',
  },
  goalEqual: 'Objectif = {{value}}',
  burnedKcal: 'Brûlées : {{kcal}} kcal',
  cheatMealGoal: 'Repas libre ! L’objectif est plus élevé aujourd’hui !',
  activeCaloriesModal: {
    trackActivity: 'Suivre l’activité',
    title: 'Calories actives',
    includeTheBurned:
      'Suivez votre activité pour voir combien de calories vous avez brûlées. Ajoutez-les à votre limite quotidienne si vous voulez « refaire le plein ».',
    thisAmountWill: 'Cette quantité sera ajoutée à votre limite calorique quotidienne',
    toRefuelToday:
      'Vous avez brûlé {{kcal}} kcal aujourd’hui. Pour vous aider à refaire le plein, nous les avons ajoutées à votre limite calorique quotidienne',
    addThemToYour:
      'Vous avez brûlé {{kcal}} kcal aujourd’hui. Ajoutez-les à votre objectif quotidien pour refaire le plein',
    addBurnedCalories: 'Ajouter les calories brûlées',
    base: 'Base',
    totalGoal: 'Objectif total',
    burned: 'Brûlées',
    awesome: 'Génial',
  },
};
