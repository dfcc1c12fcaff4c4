export const settingsTexts = {
  settings: {
    title: 'Réglages',
    viewStatistics: 'Voir les statistiques',
    viewAll: 'Voir tout',
    healthData: 'Données de santé',
    appSettings: 'Réglages de l’app',
    beginAgain: {
      title: 'Recommencer',
      alert: {
        title: 'Recommencer ?',
        description:
          'Vos progrès et toutes vos données seront supprimés, et vous pourrez recalculer votre objectif calorique. Voulez-vous vraiment continuer ?',
        startFresh: 'Repartir de zéro',
      },
    },
    stopFastingTracker: {
      title: 'Arrêter le suivi du jeûne',
      alert: {
        title: 'Arrêter le suivi du jeûne ?',
        description:
          'Le programme de jeûne en cours sera arrêté. Vous pourrez le relancer à tout moment',
        stopPlan: 'Arrêter le programme',
      },
    },
    burnedCalories: {
      title: 'Calories brûlées',
      description: 'Les ajouter à votre objectif quotidien',
    },
    metricSystem: {
      title: 'Système métrique',
      switch: {
        turnOff: 'Désactivez pour utiliser les unités impériales',
        turnOn: 'Activez pour utiliser les unités métriques',
      },
    },
    language: 'Langue',
    speech: 'Dictée',
    account: 'Compte',
    signIn: 'Se connecter',
    profile: 'Profil',
    signOut: 'Se déconnecter',
    wantToSignOut: 'Voulez-vous vous déconnecter ?',
    other: 'AUTRE',
    rate: 'Noter l’app',
    support: 'Contacter l’assistance',
    termsConditions: 'Conditions générales',
    confidentiality: 'Règles de confidentialité',
    supportError: {
      title: 'Votre messagerie n’est pas configurée',
      openMail: 'Ouvrir Mail',
    },
    calorieGoal: {
      title: 'Objectif calorique',
      description:
        'Si vous ajustez vous-même votre objectif calorique, gardez à l’esprit que cela peut influer sur votre perte de poids ou vos objectifs de santé.',
      kcalDay: 'kcal / jour',
      save: 'Enregistrer',
      alert: {
        title: 'Objectif trop bas',
        description:
          'Pour des raisons de santé, l’objectif calorique quotidien doit être d’au moins 1500 kcal pour les femmes et 1800 kcal pour les hommes. Choisissez un objectif plus élevé pour continuer.',
        gotIt: 'Compris',
      },
      unsafe:
        'Avec votre objectif quotidien actuel, vous pourriez perdre plus de poids qu’il n’est bon pour vous.',
      raise: 'Passer à {{value}}',
      keep: 'Garder {{value}}',
    },
    fastingReminders: 'Rappels de jeûne',
    macrosView: {
      title: 'Affichage des macros',
      description: 'Appuyez sur la mascotte pour voir le détail de vos macros',
    },
  },
  deleteAccount: {
    title: 'Supprimer le compte',
    areYouSure: 'Voulez-vous vraiment supprimer votre compte ?',
    intro:
      'Toutes vos données dans l’app seront supprimées immédiatement, sans possibilité de les récupérer.',
    deviceTitle: 'Supprimer toutes les données de cet appareil ?',
    accountStays:
      'Si vous avez un compte, il est conservé. Pour le supprimer aussi, connectez-vous d’abord.',
    signedOutTitle: 'Votre session est fermée',
    signedOutDescription:
      'Votre compte n’a pas été supprimé et tout est encore là. Reconnectez-vous, puis supprimez-le.',
    errorTitle: 'Une erreur est survenue lors de la suppression de votre compte.',
    errorOk: 'D’accord',
    errorSupport: 'Assistance',
    description: 'Vos photos et votre compte seront supprimés aussi.',
  },
  catReview: 'Et si vous laissiez un avis ? Miaou-miaou…',
  tryNewLook: 'Essayez un nouveau look !',
  customizeYourTracking: 'Personnalisez votre suivi',
  customizeYourTrackingFirstDescription:
    'Le canard a de nouveaux amis ! Dites bonjour au castor, au capybara, au panda, au chat et à l’extraterrestre.',
  customizeYourTrackingDescriptionSecond2:
    'Appuyez sur le bouton « Patte » et choisissez votre look préféré — c’est parti !',
};
