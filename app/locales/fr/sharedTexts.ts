import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Ajouter',
  skip: 'Passer',
  later: 'Plus tard',
  height: 'Taille',
  nutrition: 'Nutrition',
  yearsOld: '{{value}} ans',
  goalEqual: 'Objectif = {{value}}',
  burnedKcal: 'Brûlées : {{kcal}} kcal',
  cheatMealGoal: 'Repas libre ! L’objectif est plus élevé aujourd’hui !',
  lowHealthScore: 'Score santé faible',
  mediumHealthScore: 'Score santé moyen',
  highHealthScore: 'Score santé élevé',
  whatsNew: 'Nouveautés',
  updateDetails: 'Mettre à jour les détails',
  updateDetailsDescription:
    'Envie d’affiner le résultat ? Appuyez sur « Mettre à jour les détails » et dites-nous tout !',
  viewMoreDetails: 'Voir plus de détails',
  locked: 'À débloquer',
  catReview: 'Et si vous laissiez un avis ? Miaou-miaou…',
  tryNewLook: 'Essayez un nouveau look !',
  customizeYourTracking: 'Personnalisez votre suivi',
  customizeYourTrackingFirstDescription:
    'Le canard a de nouveaux amis ! Dites bonjour au castor, au capybara, au panda, au chat et à l’extraterrestre.',
  customizeYourTrackingDescriptionSecond2:
    'Appuyez sur le bouton « Patte » et choisissez votre look préféré — c’est parti !',
  settings: {
    fastingReminders: 'Rappels de jeûne',
    macrosView: {
      title: 'Affichage des macros',
      description: 'Appuyez sur la mascotte pour voir le détail de vos macros',
    },
  },
  deleteAccount: {
    description: 'Vos photos et votre compte seront supprimés aussi.',
  },
  onboarding: {
    goalAndFocus: 'Objectif et priorités',
    bodyData: 'Données corporelles',
    lifestyle: 'Mode de vie',
    eatingHabits: 'Habitudes alimentaires',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'En solo',
        withDovuDesc: 'Avec Dovu',
      },
      habit: {
        gotIt: 'Compris !',
      },
      clock: {
        gotIt: 'Compris !',
      },
      weekdays: {
        weekendCalorieGoals: 'Objectifs caloriques du week-end',
      },
      camera: {
        note: 'Cadrez l’assiette en entier',
      },
      logFirstMeal: {
        title:
          'Lancez-vous vers votre objectif !\n<green>Enregistrez votre premier repas !</green>',
        description:
          'Prenez en photo la prochaine chose que vous mangez. Dovu se charge de compter.',
        addFirstMeal: 'Ajouter le premier repas',
      },
      magicPhotoWaiting: {
        title: 'Un instant, s’il vous plaît',
        settingThingsInMotion: 'Mise en route',
        adjustingThePlan: 'Ajustement du programme',
        gettingDovuReadyForYou: 'Préparation de Dovu pour vous',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Essayer',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Création de votre programme',
      customizingHealthPlan: 'Personnalisation du programme santé',
      applyingBmrFormula: 'Application de la formule du BMR',
      estimatingYourMetabolicAge: 'Estimation de votre âge métabolique',
      finalizingResults: 'Finalisation des résultats',
    },
  },
  errorBanner: {
    title: 'Oups ! Échec du scan',
    description:
      'La photo est peut-être floue ou sombre, la connexion faible, ou il n’y a rien à manger sur l’image.',
    altDescription:
      'Le code-barres est peut-être difficile à lire, la connexion faible, ou le produit nouveau pour nous.',
    retry: 'Réessayer',
    close: 'Fermer',
    support: 'Contacter l’assistance',
  },
  screenError: {
    title: 'Impossible d’afficher cet écran',
    description:
      'Ce que vous avez enregistré est en sécurité. Rouvrez l’écran ou continuez ailleurs dans l’app.',
    reopen: 'Rouvrir',
  },
  productCancelAlert: {
    title: 'Quitter sans enregistrer ?',
    description: 'Cet aliment n’a pas encore été ajouté à votre journée.',
    discard: 'Abandonner',
    keep: 'Garder',
  },
  productConfirmAlert: {
    title: 'Ce qui est mangé est mangé !',
    description: 'Ajouter cet aliment au journal d’aujourd’hui ?',
    yes: 'Oui, l’enregistrer',
    no: 'Pas maintenant',
    dontShowAgain: 'Ne plus afficher',
  },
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
  cameraTutorial: {
    title: 'Prenez une photo nette',
    description:
      'Tenez le téléphone au-dessus de l’assiette, cherchez une bonne lumière et cadrez tout le repas',
  },
  describeFood: 'Décrire le repas',
  describeFoodDescription: 'Précisez la portion, la taille ou les ingrédients',
  scan: 'Scanner',
  dailyLog: {
    logged: 'Enregistrés : {{count}}',
    loggedFoods: 'Repas enregistrés',
    trackAgain: 'Ajouter à nouveau',
    hurryUp: 'Enregistrez quelque chose de bon pour y remédier !',
    timepicker: {
      title: 'Choisissez l’heure du repas',
      description: 'Pour qu’il trouve sa place dans votre journée',
    },
  },
  fixScreen: {
    buttonText: 'Mettre à jour',
  },
  nutritionGoalsModal: {
    currentKcal: 'Actuel : {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistiques',
    profile: 'Profil',
  },
  statistics: {
    yourStatsWillShow: 'Vos stats apparaîtront ici',
    trackYourFirstFood: 'Enregistrez votre premier repas pour voir vos progrès',
  },
  wellness: {
    sync: {
      button: 'Autoriser et connecter',
    },
  },
  streak: {
    notifications: {
      title: 'Jour {{dayNumber}} de votre défi !',
      body: 'Enregistrez un repas aujourd’hui — votre série vous attend',
    },
  },
  newYearChallenge: {
    day7Badge: 'Badge 7 jours d’affilée',
  },
  mealEdit: {
    continue: 'Continuer',
    done: 'Terminé',
  },
  mealPlan: {
    activeTitle: 'Votre plan de repas',
    logMeal: 'Enregistrer {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Photos à éviter',
  },
};
