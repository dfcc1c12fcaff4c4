export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Le suivi des calories et des macros.\nEn toute simplicité.',
    },
    getStarted: 'Commencer',
    gender: {
      title: 'Quel est votre sexe ?',
      description:
        'Le sexe biologique nous aide à personnaliser vos résultats en tenant compte des différences de métabolisme, de masse musculaire et d’hormones',
    },
    height: {
      title: 'Combien mesurez-vous ?',
    },
    weight: {
      title: 'Quel est votre poids actuel ?',
    },
    targetWeight: {
      title: 'Quel est votre poids cible ?',
    },
    bmr: {
      title: 'Estimation de votre métabolisme de base',
      description:
        'Le BMR est le nombre de calories dont votre corps a besoin au repos, simplement pour fonctionner. Les mouvements et l’exercice s’y ajoutent.',
    },
    activityLevel: {
      title: 'Quel est votre niveau d’activité ?',
      description:
        'Choisissez votre niveau d’activité quotidien en dehors du sport : travail, loisirs et déplacements',
      sedentary: {
        title: 'Sédentaire',
        description: 'En général moins de 5 000 pas/jour',
      },
      moderately: {
        title: 'Modérément actif',
        description: 'En général 5 000–15 000 pas/jour',
      },
      veryActive: {
        title: 'Très actif',
        description: 'En général plus de 15 000 pas/jour',
      },
    },
    stepGoal: {
      title: 'Fixez votre objectif de pas quotidien',
      description:
        'Nous recommandons de viser environ 10 000 pas par jour pour rester en mouvement et prendre soin de votre santé',
      unit: 'Pas',
    },
    exercise: {
      title: 'À quelle fréquence faites-vous du sport ?',
      description:
        'Choisissez combien de séances de sport, de cardio ou de musculation vous prévoyez chaque semaine',
      sessionsAWeek: {
        zero: '0 séance / semaine',
        oneToThree: '1–3 séances / semaine',
        fourToSix: '4–6 séances / semaine',
        sevenPlus: '7+ séances / semaine',
      },
    },
    training: {
      title: 'Vous entraînez-vous actuellement ou comptez-vous commencer ?',
      description:
        'Aucune pression — cela nous sert à personnaliser vos objectifs de calories et d’activité',
      relaxedActivity: 'Aucune activité ou activité douce',
      lifting: 'Musculation',
      cardio: 'Cardio ou sport de loisir',
      cardioAndLifting: 'Cardio et musculation',
    },
    amr: {
      title: 'Estimation de votre dépense énergétique quotidienne',
      description:
        'Le TDEE est le nombre de calories que vous brûlez en une journée entière, mouvements et exercice compris. C’est ce qu’il vous faut pour maintenir votre poids actuel.',
    },
    workouts: {
      title: 'Inclure les calories du sport dans votre objectif quotidien ?',
      include: {
        title: 'Oui, inclure les calories du sport',
        description: 'Votre objectif quotidien s’adapte aux calories brûlées pendant l’exercice',
      },
      keepSeparate: {
        title: 'Non, les garder à part',
        description:
          'Votre objectif quotidien reste fixe, selon votre niveau d’activité estimé. Les calories brûlées sont tout de même suivies.',
      },
    },
    diet: {
      title: 'Quel est votre type d’alimentation ?',
      balanced: {
        title: 'Équilibrée',
        description: 'Un bon équilibre de glucides, protéines et lipides',
      },
      lowCarb: {
        title: 'Pauvre en glucides',
        description: 'Moins de glucides, plus de protéines et de lipides',
      },
      keto: {
        title: 'Keto',
        description: 'Très peu de glucides, beaucoup de lipides',
      },
      highProtein: {
        title: 'Riche en protéines',
        description: 'Plus de protéines pour développer et garder du muscle',
      },
      lowFat: {
        title: 'Pauvre en lipides',
        description: 'Moins de lipides, des repas plus légers',
      },
      vegetarian: {
        title: 'Végétarienne',
        description: 'Une alimentation végétale, sans viande ni poisson',
      },
    },
    recommended: 'Recommandé',
    mealRouting: {
      title: 'À quelle heure prenez-vous d’habitude votre premier et votre dernier repas ?',
    },
    speed: {
      recommendation: 'Le rythme recommandé suit les repères de santé publique pour les adultes.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analyse de vos informations...',
        creatingPersonalizedPlan: 'Création de votre programme personnalisé...',
        allSet: 'Tout est prêt',
        planReady: 'Votre programme vous attend !',
      },
      title: 'Création de votre programme',
      customizingHealthPlan: 'Personnalisation du programme santé',
      applyingBmrFormula: 'Application de la formule du BMR',
      estimatingYourMetabolicAge: 'Estimation de votre âge métabolique',
      finalizingResults: 'Finalisation des résultats',
    },
  },
};
