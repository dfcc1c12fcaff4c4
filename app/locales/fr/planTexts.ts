export const planTexts = {
  mealPlan: {
    navTitle: 'Plan de repas',
    title: 'Votre plan est prêt !',
    startPlan: 'Commencer le plan',
    regenerate: 'Refaire le plan',
    regenerationsLeft: '(encore {{count}})',
    nextPlanNotice: 'Votre prochain plan sera prêt le {{date}}',
    forecast: {
      loss: 'Perte prévue cette semaine ≈ {{value}} {{unit}}',
      gain: 'Prise prévue cette semaine ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Petit-déj.',
      lunch: 'Déjeuner',
      dinner: 'Dîner',
      snack: 'Collation',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Remplacer ce repas',
    caloriesAndMacros: 'Calories et macros',
    ingredients: 'Ingrédients',
    instructions: 'Préparation',
    prepTime: 'Préparation : {{count}} min',
    toTaste: 'À votre goût',
    banner: {
      title: 'Plan de repas',
      promoTitle: 'Votre plan de repas est prêt !',
      getPlan: 'Voir le plan',
      open: 'Ouvrir le plan de repas',
      dayComplete: 'Journée bouclée',
      dayCompleteDescription: 'Vous avez pris tous vos repas de la journée',
    },
    push: {
      breakfast: 'Bonjour ! Au petit-déjeuner aujourd’hui : {{name}}',
      lunch:
        'C’est l’heure du déjeuner ! Aujourd’hui : {{name}}. N’oubliez pas de l’enregistrer 🍽️',
      dinner: 'Au menu ce soir : {{name}}. Comment s’est passée votre journée ?',
      comeBack: 'Votre plan de repas vous attend',
      planEnding: 'Votre nouveau plan est prêt ! Découvrez vos repas de la semaine',
    },
    activeTitle: 'Votre plan de repas',
    logMeal: 'Enregistrer {{name}}',
  },
  yoga: {
    slimmingYoga: 'Yoga minceur',
    warmUpsAndBreathing: 'Échauffement et respiration',
    couplesForYou: 'Cours pour vous',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • {{kcalValue}} kcal brûlées',
    expectedResult: 'Résultat attendu',
    startTraining: 'Commencer la séance',
    exerciseList: 'Liste des exercices',
    fullScreen: 'Les vidéos se regardent mieux en plein écran',
    gotIt: 'Compris',
    alert: {
      title: 'Arrêter la séance ?',
      description: 'Voulez-vous vraiment arrêter ce cours ?',
      no: 'Non, continuer',
      yes: 'Oui, arrêter',
    },
    warmUp: {
      title: 'Échauffement',
      subtitle: 'Un enchaînement pour s’échauffer',
      description:
        'Un début en douceur pour tout le corps. Des étirements et des inclinaisons lentes réveillent vos muscles, relancent la circulation de la lymphe et stimulent votre métabolisme. À faire le matin ou avant une séance plus longue.',
      results: {
        1: 'Échauffement des muscles.',
        2: 'Activation de la circulation lymphatique.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana Bandha',
      subtitle: 'Rétraction abdominale et technique de respiration',
      description:
        'Une technique de respiration classique du hatha yoga. Expirez à fond, retenez votre souffle et aspirez le ventre vers l’intérieur et vers le haut, sous les côtes. Pratiquez l’estomac vide, arrêtez dès que vous avez besoin d’air, et abstenez-vous pendant la grossesse ou en cas d’hypertension, de maladie cardiaque, d’ulcère, de glaucome ou de hernie.',
      results: {
        1: 'Massage des organes abdominaux.',
        2: 'Irrigation sanguine de l’abdomen.',
        3: 'Tonification de la paroi abdominale.',
      },
    },
    agilityAndLightness: {
      title: 'Agilité et légèreté',
      subtitle: 'Renforcement musculaire et purification du corps',
      description:
        'Des mouvements fluides qui mobilisent votre colonne dans toutes les directions. Ils renforcent le dos, les épaules et les hanches et font circuler la lymphe : votre corps se sent plus léger. Respirez régulièrement et laissez chaque posture mener à la suivante.',
      results: {
        1: 'Plus grande mobilité de la colonne vertébrale.',
        2: 'Renforcement des muscles profonds, du dos, des épaules et des hanches.',
      },
    },
    strengthAndFlexibility: {
      title: 'Force et souplesse',
      subtitle: 'Développement et renforcement des muscles',
      description:
        'Les postures tenues plus longtemps développent la force, et les étirements entre elles entretiennent la souplesse. Vous ferez travailler le centre du corps, le dos et les jambes sans aucun matériel. Choisissez une version plus facile dès que vous en avez besoin.',
      results: {
        1: 'Renforcement des muscles profonds.',
        2: 'Plus grande souplesse de la colonne vertébrale.',
        3: 'Renforcement des muscles de tout le corps.',
      },
    },
    toneAndBalance: {
      title: 'Tonus et équilibre',
      subtitle: 'Améliore la coordination et le tonus',
      description:
        'Des postures debout qui demandent du calme et un regard fixe. Les petits muscles des pieds, des jambes et du ventre apprennent à travailler ensemble, et tout votre corps gagne en tonus. Vaciller fait partie de l’exercice.',
      results: {
        1: 'Meilleur équilibre et meilleure coordination.',
        2: 'Amélioration du tonus musculaire de tout le corps.',
        3: 'Renforcement des abdominaux et du dos.',
      },
    },
    balanceAndEndurance: {
      title: 'Équilibre et endurance',
      subtitle: 'Renforcement musculaire et endurance',
      description:
        'Le plus exigeant des cours. Équilibres et fentes s’enchaînent avec peu de repos, ce qui développe l’endurance, ouvre les hanches et accélère le métabolisme. Gardez un souffle lent, et votre corps suivra.',
      results: {
        1: 'Développe l’endurance.',
        2: 'Améliore la coordination et l’équilibre.',
        3: 'Renforce le tonus du corps.',
        4: 'Augmente la mobilité des hanches.',
      },
    },
  },
  statistics: {
    title: 'Statistiques',
    daysOfTracking: 'Jours de suivi des calories',
    daysWithGoal: 'Jours avec objectif atteint',
    currentStreak: 'Série en cours',
    longestStreak: 'Plus longue série',
    dailyCalorieIntake: 'Apport calorique quotidien',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Calories brûlées par l’activité',
    dailyWaterIntake: 'Hydratation quotidienne',
    waterGoal: 'Objectif d’hydratation',
    trackWater: 'Ajouter de l’eau',
    trackYourFirstWater: 'Enregistrez votre première boisson pour voir vos progrès',
    trackActivity: 'Ajouter une activité',
    trackActivityDescription: 'Enregistrez votre première activité pour voir vos progrès',
    streaks: {
      title: 'Séries',
      modal: {
        title1: 'Qu’est-ce qu’une série ?',
        title2: 'Pourquoi les séries sont-elles importantes ?',
        title3: 'Comment fonctionnent les séries ?',
        description1:
          'Une série compte les jours d’affilée où vous avez enregistré un repas. Elle part de zéro et augmente d’un jour chaque fois que vous notez ce que vous mangez.',
        description2:
          'Les séries vous aident à garder une routine. Au bout d’un moment, enregistrer vos repas fait tout simplement partie de votre journée.',
        description3_1: 'Votre série commence dès le premier repas enregistré.',
        description3_2: 'Une photo suffit : photographiez votre repas et il compte.',
        description3_3:
          'Chaque jour de suivi allonge votre série d’un jour. Si vous en manquez un, elle repart de zéro.',
        description3_4:
          'Vous avez oublié un jour ? Complétez-le plus tard et votre série continue.',
      },
    },
    yourStatsWillShow: 'Vos stats apparaîtront ici',
    trackYourFirstFood: 'Enregistrez votre premier repas pour voir vos progrès',
  },
  streak: {
    title: 'jours d’affilée',
    titleForOneDay: 'jour d’affilée',
    description: 'Génial ! Chaque jour compte pour atteindre votre objectif !',
    descriptionForZero: 'C’est déjà un bon début !',
    takeALook: 'Jetez un œil',
    yourReward: 'Votre récompense',
    rewardSkin: 'Skin lapin pour 7 jours d’affilée',
    gotIt: 'Compris',
    notifications: {
      title: 'Jour {{dayNumber}} de votre défi !',
      body: 'Enregistrez un repas aujourd’hui — votre série vous attend',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Badge du premier jour',
    sevenDayStreakBadge: 'Badge 7 jours d’affilée',
    lastBadge: 'Dernier badge',
    specialBadge: 'Badge spécial',
    infoDescription:
      'Gardez le rythme : enregistrez vos repas 7 jours d’affilée pour obtenir ce badge spécial !',
    newBadgeEarned: 'Nouveau badge obtenu',
    oneDayDescription:
      'Bravo ! Vous avez obtenu le badge du premier jour. Enregistrez vos repas 7 jours d’affilée pour décrocher le prochain badge spécial !',
    completedDescription:
      'Génial ! Vous avez obtenu le badge 7 jours d’affilée. Partagez vos progrès et gardez l’habitude !',
    oneDayModalDescription:
      'Vous avez obtenu ce badge en enregistrant votre premier repas dans Dovu',
    sevenDayModalDescription:
      'Vous avez obtenu ce badge en enregistrant vos repas 7 jours d’affilée',
    day7Badge: 'Badge 7 jours d’affilée',
  },
  nutritionGoals: 'Objectifs nutritionnels',
  foodPreferences: {
    title: 'Préférences alimentaires',
    eatingStyle: {
      title: 'Régime alimentaire',
      whatsYourEatingStyle: 'Quel est votre régime alimentaire ?',
      Everything: 'Je mange de tout',
      Pescatarian: 'Pescétarien',
      Vegetarian: 'Végétarien',
      Vegan: 'Végan',
    },
    allergies: {
      title: 'Allergies et intolérances',
      anyAllergies: 'Avez-vous des allergies ou des intolérances ?',
      selectAllThatApply: 'Plusieurs réponses possibles',
      Lactose: 'Lactose',
      Gluten: 'Gluten',
      Nuts: 'Fruits à coque, arachides',
      none: 'Aucune',
    },
  },
  nutritionGoalsModal: {
    title: 'Macronutriments',
    total: 'Total',
    mustEqual100: 'Le total doit faire 100 %',
    calorieGoal: 'Objectif calorique',
    updatedCalorieGoal: 'Nouvel objectif calorique',
    defaultGoal: 'Objectif par défaut : {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Enregistrer',
    currentKcal: 'Actuel : {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Notifications',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Nouvelle version disponible',
      description:
        'Nous avons ajouté des améliorations et des nouveautés pour vous rendre l’app encore plus agréable',
    },
    hard: {
      title: 'Mettez l’app à jour',
      description: 'La dernière version est nécessaire pour la sécurité et les performances',
    },
    buttonTitle: 'Mettre à jour',
  },
  socialPromise: {
    promiseYourself: 'Faites-vous une promesse',
    pledge:
      'Je m’engage à compter mes calories et à garder le cap jusqu’au poids que je me suis fixé',
    holdToConfirm: 'Maintenez pour confirmer',
  },
};
