export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Bonjour ! 🌞',
    description: 'Enregistrez votre petit-déjeuner pendant que le café est encore chaud. ☕🍞',
  },
  gpt_breakfast_2: {
    title: "Prenez de l'avance ! 📅",
    description: 'Pensez dès maintenant au déjeuner. 🥪 Un en-cas dans le sac, ça aide aussi. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Emportez un en-cas ! 🥜',
    description:
      'Des noix ou un fruit valent mieux que le distributeur. Prévoyez vos en-cas maintenant. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: "D'abord la photo, ensuite la première bouchée ! 📸",
    description: 'Photographiez votre petit-déjeuner avant de commencer à manger. 🍳',
  },
  gpt_breakfast_5: {
    title: "Œufs ou flocons d'avoine ? 🥚",
    description:
      'Quel que soit votre choix, notez-le et observez combien de temps il vous rassasie. 🥣',
  },
  gpt_breakfast_6: {
    title: "Le petit-déjeuner, c'est mieux avec un plan",
    description: 'Organisons les repas du jour, de la première à la dernière bouchée. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Le dîner de ce soir commence maintenant',
    description: "Sortez-le du congélateur avant de partir. 🧊 Qu'est-ce que ce sera ?",
  },
  gpt_breakfast_8: {
    title: 'Prenez votre temps ce matin. 🐢',
    description: "Le petit-déjeuner peut attendre que la faim arrive. L'enregistrement aussi. 🥣",
  },
  gpt_breakfast_9: {
    title: 'Bonjour, petit creux ! 👋',
    description: "Enregistrons d'abord le petit-déjeuner, on pensera au déjeuner après. 🥗",
  },
  gpt_breakfast_10: {
    title: "Une envie de sucré aujourd'hui ? 🍦",
    description: 'Prévoyez-la dès maintenant et savourez-la sans arrière-pensée. 😋',
  },
  gpt_breakfast_11: {
    title: 'Debout, et à table ! 🌅',
    description: "Le petit-déjeuner prend quelques minutes. L'enregistrer, quelques secondes. ⏰✨",
  },
  gpt_breakfast_12: {
    title: "L'état d'esprit du matin ! 🤙",
    description: "Choisissez vos repas maintenant, avant d'avoir trop faim pour décider. 🧠",
  },
  gpt_breakfast_13: {
    title: 'Faites le plein avant de partir ! 🚴‍♂️',
    description: "Un vrai petit-déjeuner vous porte toute la matinée. Enregistrez-le d'abord. 🥚",
  },
  gpt_breakfast_14: {
    title: 'Ajoutez de la couleur ! 🌈',
    description: 'Fruits rouges, tomates ou épinards : tout petit-déjeuner y gagne. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Commencez par les protéines ! 🍳',
    description: 'Œufs, yaourt ou haricots au petit-déjeuner vous rassasient plus longtemps. 💪',
  },
  gpt_breakfast_16: {
    title: 'Une journée chargée en vue ! 💼',
    description:
      'Choisissez votre déjeuner maintenant, pour que la journée ne le choisisse pas à votre place. 📌',
  },
  gpt_breakfast_17: {
    title: "Déjouez les pièges de l'après-midi ! 🍫",
    description: 'Les fringales adorent les repas sautés. Prévoyez un en-cas pour plus tard. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Essayez cette petite astuce ! 🪄✨',
    description:
      'Enregistrez le petit-déjeuner avant de le manger. Un petit truc qui devient vite une habitude. 📝👌',
  },
  gpt_breakfast_19: {
    title: "L'eau d'abord ! 💧🥛",
    description: 'Un grand verre, puis le petit-déjeuner, puis un enregistrement rapide. ✅',
  },
  gpt_breakfast_20: {
    title: 'Souvenez-vous de ce qui vous motive.',
    description: 'Gardez votre « pourquoi » en tête en planifiant les repas du jour.',
  },
  gpt_track_calories_1: {
    title: "Petites notes, vue d'ensemble ! 🧩",
    description: 'Chaque repas enregistré en dit un peu plus sur votre façon de manger. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Vous allez y arriver ! 💪',
    description: "Enregistrez vos repas du jour, et votre objectif se rapproche d'un jour. 🎯",
  },
  gpt_track_calories_3: {
    title: 'Pas à pas, calorie après calorie. 📊',
    description:
      "C'est ainsi qu'on atteint son objectif de poids. Enregistrez votre prochain repas. 👣",
  },
  gpt_track_calories_4: {
    title: 'Un repas oublié ? 🤷',
    description: "Ajoutez-le maintenant, de mémoire. Mieux vaut une estimation qu'un trou.",
  },
  gpt_track_calories_5: {
    title: 'Allez marcher ! 🚶‍♀️',
    description: 'Puis notez-le. Chaque mouvement fait partie de votre journée. 👟',
  },
  gpt_track_calories_6: {
    title: "L'huile compte aussi ! 🫒",
    description:
      'Une cuillerée dans la poêle, ça finit par peser. Enregistrez-la avec le repas. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Gardez le rythme ! 🥁',
    description: "Enregistrez juste après avoir mangé, et vous n'aurez rien à rattraper. 🎶",
  },
  gpt_track_calories_8: {
    title: 'Pas besoin de journées parfaites ! 🙂',
    description:
      'Un dîner copieux ne gâche pas votre semaine. Enregistrez-le et passez à la suite.',
  },
  gpt_track_calories_9: {
    title: 'Une astuce pour les jours chargés ! ⚡️',
    description:
      "Gardez en favoris les repas que vous mangez souvent, et enregistrez-les d'un geste. ❤️",
  },
  gpt_track_calories_10: {
    title: 'Regardez le chemin parcouru ! 🏔️',
    description: 'Ouvrez vos statistiques et voyez tous vos jours de suivi. 📈',
  },
  gpt_track_calories_11: {
    title: 'Au restaurant ce soir ? 🍝',
    description: "Photographiez l'assiette avant la première bouchée, puis régalez-vous. 📸",
  },
  gpt_track_calories_12: {
    title: 'Personne ne note votre journal. 🤝',
    description: "C'est un journal honnête qui vous aide le plus. Mettez-y aussi les biscuits. 🍪",
  },
  gpt_track_calories_13: {
    title: 'Faim ? Alors mangez ! 🍽️',
    description:
      "Si c'est juste de l'ennui, une petite marche fait plus de bien. Notez ce que vous prenez.",
  },
  gpt_track_calories_14: {
    title: 'Continuez sur votre lancée ! 🚴‍♂️',
    description: "Votre série s'allonge à chaque jour enregistré. 🔥",
  },
  gpt_track_calories_15: {
    title: 'Variez les plaisirs ! 🌈',
    description: "Essayez un légume que vous n'avez jamais cuisiné, et enregistrez le résultat. 🥦",
  },
  gpt_track_calories_16: {
    title: 'La souplesse bat la rigueur ! 🤸‍♀️',
    description: 'Gardez de la place pour ce que vous aimez. Voilà un plan qui peut durer. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Comptez vos boissons ! 🥤',
    description: 'Jus, café au lait, bière : vite oubliés, vite enregistrés. ☕',
  },
  gpt_track_calories_18: {
    title: 'Découvrez ce qui vous rassasie.',
    description: 'Votre journal le sait. Jetez un œil aux derniers jours. 👀',
  },
  gpt_track_calories_19: {
    title: 'Patience et progrès ! ⏳',
    description: 'Votre poids monte et descend. Ce sont vos habitudes qui comptent.',
  },
  gpt_track_calories_20: {
    title: 'Journal à jour ? ✅',
    description:
      "Ajoutez ce que vous avez mangé depuis la dernière saisie, et votre journée est complète jusqu'ici.",
  },
  features_push_1: {
    title: "C'est l'heure d'enregistrer votre repas 🍽️",
    description: "Prenez en photo ce que vous mangez - c'est fait en quelques secondes.",
  },
  features_push_1_test_has_log: {
    title: 'Bon début 👌',
    description:
      'Votre premier repas est enregistré — ajoutez le suivant quand vous passez à table.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Presque fini 💪',
    description: 'Vous avez commencé à enregistrer un repas. Finissons-le ensemble.',
  },
  features_push_1_test_not_started_log: {
    title: 'C’est quand vous voulez',
    description: 'Un seul repas suffit pour lancer votre programme.',
  },
  features_push_3_test_has_log: {
    title: 'Une habitude à garder',
    description:
      'Vous avez enregistré vos repas hier. Commencez la journée de la même façon, dès le petit-déjeuner.',
  },
  features_push_3_test_no_logs: {
    title: 'Nouveau jour, nouveau départ 🌱',
    description: 'Enregistrez votre premier repas de la journée — une photo suffit.',
  },
  features_push_2: {
    title: 'Votre programme de poids est prêt 🎯',
    description: "Il est fait pour vous et vous attend dans l'app - jetez-y un œil.",
  },
  features_push_3: {
    title: "Aujourd'hui a sa place dans votre journal 📝",
    description: "Notez ce que vous avez mangé jusqu'ici, en-cas compris.",
  },
  features_push_4: {
    title: 'Le jeûne vous intrigue ? 🌙',
    description:
      "La nuit fait l'essentiel du travail - ouvrez l'app pour voir si le jeûne vous convient.",
  },
  features_push_5: {
    title: 'Votre assiette = vos progrès 🥗',
    description: "Suivez ce qu'elle contient - c'est ainsi que vous saurez ce qui marche.",
  },
  features_push_6: {
    title: 'Manger malin 💡',
    description: "Vos conseils personnalisés sont prêts - ouvrez l'app pour les lire.",
  },
  features_push_7: {
    title: 'Des résultats plus tôt 📈',
    description: 'Suivez vos calories, et vous saurez vite quoi ajuster.',
  },
  features_push_8: {
    title: 'Montez sur la balance ⚖️',
    description: 'Pesez-vous chaque jour, et les hauts et les bas deviennent une tendance.',
  },
  features_push_9: {
    title: 'Un coup de fatigue ? ⚡',
    description: 'Cela vient peut-être de vos repas — enregistrez-les pour en avoir le cœur net.',
  },
  features_push_10: {
    title: "Un seul pas suffit aujourd'hui 👣",
    description: 'Faites-le vers votre objectif - votre programme vous montre lequel.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Nouvelle semaine, nouveau point ⚖️',
      description: 'Enregistrez votre poids aujourd’hui et suivez vos progrès.',
    },
    friday: {
      title: 'Vos progrès de la semaine 📊',
      description: 'Pesez-vous maintenant pour comparer avec lundi',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Enregistrez un repas en une photo',
    description: 'Photographiez votre assiette — Dovu compte les calories pour vous',
  },
  easyTracking_push_1_unfinished: {
    title: 'Vous y êtes presque 👍',
    description: 'Prenez la photo — Dovu se charge de compter',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'C’est parti pour aujourd’hui ?',
    description: 'Photographiez votre petit-déj et voyez votre plan de {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Commencez par une photo 📷',
    description: 'Photographiez votre petit-déj — Dovu compte les calories',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Il vous reste {{caloriesLeft}} kcal aujourd’hui',
    description: 'Ajoutez votre déjeuner — une photo suffit',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Votre plan du jour : {{caloriesTotal}} kcal',
    description: 'Une photo de votre déjeuner, c’est un bon début',
  },
  easyTracking_push_4_active: {
    title: 'Continuez comme ça',
    description: 'Photographiez votre petit-déj et voyez vos {{caloriesTotal}} kcal du jour',
  },
  easyTracking_push_4_lapsed: {
    title: 'Reprenez là où vous en étiez',
    description: 'Photographiez un repas pour voir vos {{caloriesTotal}} kcal du jour',
  },
  easyTracking_push_4_never_logged: {
    title: 'Une photo suffit 📷',
    description: 'Rien à écrire, rien à chercher — Dovu compte les calories',
  },
  easyTracking_push_5_active: {
    title: 'Petit-déj, une photo',
    description:
      'Enregistrer ne prend que quelques secondes — photographiez et voyez vos {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Votre programme commence par un repas',
    description: 'Enregistrez-en un pour avancer vers {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Votre premier pas est à moitié fait',
    description: 'Terminez d’enregistrer votre repas pour lancer votre programme',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Un jour de plus vers l’objectif',
    description: 'Enregistrez vos repas du jour pour garder le cap vers {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Aujourd’hui est un bon jour pour commencer',
    description: 'Commencez le suivi aujourd’hui pour atteindre {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Vous êtes sur la bonne voie',
    description: 'Enregistrez votre déjeuner pour continuer vers {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Gardez le cap vers {{goalWeight}}',
    description: 'Enregistrez votre déjeuner et voyez où en est votre journée',
  },
  weightLoss_push_4_active: {
    title: 'Vos efforts s’additionnent',
    description: 'Enregistrez vos repas aujourd’hui pour garder le cap vers {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Un jour manqué n’est qu’un jour',
    description: 'Enregistrez un repas pour reprendre le cap vers {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Un seul repas suffit pour commencer',
    description: 'Enregistrez-le et faites vos premiers progrès vers {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Votre habitude prend forme',
    description: 'Continuez le suivi pour atteindre {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Plus qu’un repas avant votre première analyse',
    description: 'Enregistrez-le, et Dovu commence à comprendre comment vous mangez',
  },
  insights_push_1_unfinished: {
    title: 'Votre première analyse est toute proche',
    description: 'Terminez l’enregistrement, et Dovu pourra repérer vos habitudes',
  },
  insights_push_2_logged_yesterday: {
    title: 'Une tendance se dessine',
    description: 'Enregistrez les repas du jour pour la voir se préciser',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Vos analyses vous attendent',
    description: 'Enregistrez votre petit-déj, et Dovu se met au travail',
  },
  insights_push_3_has_log_today: {
    title: 'Il vous reste {{caloriesLeft}} kcal aujourd’hui',
    description: 'Enregistrez votre déjeuner pour compléter le tableau',
  },
  insights_push_3_no_log_today: {
    title: 'Aujourd’hui est encore une page blanche',
    description: 'Enregistrez votre déjeuner, et Dovu pourra en tirer des enseignements',
  },
  insights_push_4_active: {
    title: 'Deux jours de données',
    description: 'Enregistrez vos repas aujourd’hui, et la tendance se précise',
  },
  insights_push_4_lapsed: {
    title: 'Vos analyses sont en pause',
    description: 'Enregistrez un repas pour les relancer',
  },
  insights_push_4_never_logged: {
    title: 'Envie de savoir comment vous mangez vraiment ?',
    description: 'Enregistrez un repas, et Dovu commencera à vous le dire',
  },
  insights_push_5_active: {
    title: 'Votre tendance sur 3 jours est prête',
    description: 'Venez voir ce que Dovu a découvert dans vos repas',
  },
};
