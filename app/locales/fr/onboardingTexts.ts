export const onboardingTexts = {
  onboarding: {
    next: 'Suivant',
    skip: 'Passer',
    pagesUpdated: {
      intro: {
        title: 'Suivi nutritionnel Dovu',
        description:
          'Photographiez votre repas pour l’enregistrer aussitôt, avec ses calories et ses macros.',
        subDescription: 'Aucune saisie manuelle !',
        thatGood: 'Parfait !',
        alreadyHaveAccount: 'Vous avez déjà un compte ?',
        signIn: 'Se connecter',
      },
      gender: {
        title: 'Choisissez votre sexe',
        description:
          'Cette information nous aide à estimer plus précisément vos besoins en calories',
        male: 'Homme',
        female: 'Femme',
        preferNotToAnswer: 'Je préfère ne pas répondre',
      },
      activityLevel: {
        title: 'Comment est votre quotidien ?',
        description: 'Cela nous aide à estimer combien de calories votre corps brûle chaque jour',
        sedentary: {
          title: 'Plutôt assis',
          description: 'Travail de bureau, peu de mouvement',
        },
        lowActive: {
          title: 'Légèrement actif',
          description: 'Un peu de marche, des courses, du ménage',
        },
        active: {
          title: 'Actif',
          description: 'Debout une grande partie de la journée',
        },
        veryActive: {
          title: 'Très actif',
          description: 'Travail physique ou entraînement intense tous les jours',
        },
      },
      before: {
        title: 'Avez-vous déjà suivi vos calories ?',
        tried: 'J’ai déjà essayé',
        never: 'Jamais',
        stillDoing: 'Je le fais en ce moment',
      },
      goal: {
        title: 'Quel est votre objectif principal ?',
        loseWeight: 'Perdre du poids',
        maintainCurrentWeight: 'Maintenir mon poids',
        gainWeight: 'Prendre du poids',
      },
      motivation: {
        title: 'Que voulez-vous améliorer ?',
        lookBetter: 'Améliorer votre apparence',
        feelMoreConfident: 'Avoir plus confiance en vous',
        improveOverallHealth: 'Améliorer votre santé générale',
        haveMoreEnergy: 'Avoir plus d’énergie',
        reduceStress: 'Réduire le stress',
        supportMyImmuneHealth: 'Soutenir votre immunité',
        improveFocusAndClarity: 'Gagner en concentration et en clarté',
        detoxAndReset: 'Faire une détox et repartir à zéro',
        prepareForSpecialEvent: 'Vous préparer à un événement',
      },
      weAreHere: {
        title: 'On est là pour vous !',
        soundsGreat: 'Super !',
        description:
          'Certains jours seront faciles, d’autres moins. Nous serons à vos côtés tous les jours, jusqu’à votre objectif.',
      },
      longTerm: {
        title: 'Avec Dovu, des résultats qui durent',
        subDescription: '80 % des utilisateurs de Dovu conservent leurs progrès même après 6 mois',
      },
      birthday: {
        title: 'Quelle est votre année de naissance ?',
        description: 'Votre âge nous aide à personnaliser votre programme de jeûne',
      },
      units: {
        title: 'Quelles unités utilisez-vous ?',
        description: 'Le système choisi sera utilisé pour toutes les mesures dans l’application',
        metric: 'Métriques (m, kg, ml)',
        imperial: 'Impériales (ft, lb, fl oz)',
      },
      height: {
        title: 'Quelle est votre taille ?',
        description: 'Une valeur approximative suffit',
      },
      weight: {
        title: 'Quel est votre poids ?',
        description: 'Une valeur approximative suffit',
      },
      targetWeight: {
        title: 'Indiquez votre poids cible',
        description: 'Il vous sera plus facile de suivre vos progrès',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Perdre <highlight>{{value}}</highlight> est un objectif réaliste — et plus facile que vous ne le pensez',
          gainWeight:
            'Prendre <highlight>{{value}}</highlight> est un objectif réaliste — et plus facile que vous ne le pensez',
          maintainCurrentWeight:
            'Maintenir <highlight>{{value}}</highlight> est plus facile que vous ne le pensez',
        },
        description:
          '92 % des utilisateurs constatent des progrès visibles avec Dovu et des résultats qui durent',
        imReadyToStart: 'Je veux commencer !',
      },
      workouts: {
        title: 'À quelle fréquence faites-vous du sport ?',
        description:
          'Cela nous aide à calculer plus précisément vos besoins quotidiens en calories',
        regularly: {
          title: 'Régulièrement',
          description: '3 à 5 fois par semaine ou plus',
        },
        sometimes: {
          title: 'Parfois',
          description: '1 à 2 fois par semaine',
        },
        rarelyOrNever: {
          title: 'Rarement ou jamais',
          description: 'Moins d’une fois par semaine',
        },
      },
      speed: {
        titles: {
          default: 'À quelle vitesse voulez-vous atteindre votre objectif ?',
          maintainCurrentWeight: 'Votre poids peut varier naturellement',
        },
        sliderTitles: {
          loseWeight: 'Perte de poids par semaine',
          gainWeight: 'Prise de poids par semaine',
        },
        slow: 'Lent',
        recommended: 'Recommandé',
        optimal: 'Optimal',
        fast: 'Rapide',
        dangerous: 'Dangereux',
        notes: {
          loseWeight:
            'Perdre {{value}} par semaine est un rythme sûr et durable pour la plupart des gens',
          gainWeight:
            'Une prise de poids rapide ({{value}}/semaine) peut accélérer les résultats, mais aussi augmenter la masse grasse',
          maintainCurrentWeight:
            'Il peut varier de {{value}} au cours de la semaine. Chez une personne en bonne santé, c’est normal et cela ne veut pas dire prendre ou perdre de la graisse',
        },
      },
      addCalories: {
        title: 'Faut-il ajuster les calories quand vous faites du sport ?',
        description: 'Vous évitez ainsi de manger trop peu les jours actifs',
      },
      looseTwice: {
        titles: {
          loseWeight: 'On perd plus de poids avec un accompagnement que sans aide',
          gainWeight: 'On prend plus de poids avec un accompagnement que sans aide',
          maintainCurrentWeight:
            'Il est deux fois plus facile de maintenir son poids avec un accompagnement que sans aide',
        },
        description:
          'Nos membres disent que l’app les a aidés à atteindre durablement leurs objectifs de poids.',
        note: 'Dovu vous aide à suivre un programme et à vous y tenir',
        goingSoloDesc: 'En solo',
        withDovuDesc: 'Avec Dovu',
      },
      trackNutrition: {
        title: 'Quelle régularité visez-vous ?',
        description: 'Même les courtes séries créent de solides habitudes',
        days50: {
          title: '50 jours d’affilée',
          description: 'Exceptionnel',
        },
        days30: {
          title: '30 jours d’affilée',
          description: 'Incroyable',
        },
        days14: {
          title: '14 jours d’affilée',
          descriptionUpd: 'Très bien',
        },
        days7: {
          title: '7 jours d’affilée',
          description: 'Bien',
        },
      },
      habit: {
        title: 'La régularité crée l’habitude',
        description:
          'Choisissez un moment pour enregistrer vos repas et gardez-le chaque jour. Ce sera bientôt aussi naturel que de vous brosser les dents.',
        gotIt: 'Compris !',
      },
      trackMeals: {
        title: 'Comment comptez-vous suivre vos repas ?',
        everyMeal: {
          title: 'Tous les repas',
          description: 'Collations et boissons comprises',
        },
        onlyMainMeals: {
          title: 'Seulement les repas principaux',
          description: 'Petit-déjeuner, déjeuner et dîner',
        },
        whenIRemember: {
          title: 'Quand j’y pense',
          description: 'Un rappel ou deux m’aideront',
        },
        occasionally: {
          title: 'De temps en temps',
          description: 'Juste pour faire le point à l’occasion',
        },
      },
      ultimateChoice: {
        title:
          'Plus de <highlight>200 MILLIONS</highlight> d’aliments enregistrés nourrissent l’IA de Dovu',
        description:
          'Grâce aux repas réels des utilisateurs, Dovu estime les calories avec une précision de 92 %',
      },
      badEatingHabits: {
        title: 'Quelles habitudes voulez-vous changer ?',
        iLoveChocolateAndCandy: 'J’adore le chocolat et les bonbons',
        sodaIsMyBestFriend: 'Les sodas sont mes meilleurs amis',
        iConsumeALotOfSaltyFood: 'Je mange beaucoup d’aliments salés',
        imAMidnightSnacker: 'Je grignote la nuit',
        junkFoodIsMyGuiltyPleasure: 'La malbouffe est mon péché mignon',
        iEatWheneverIFeelBad: 'Je mange dès que ça ne va pas',
        iTendToOvereat: 'J’ai tendance à trop manger',
        iWantsSayNoToADrink: 'Je ne sais pas refuser un verre',
        noneOfTheAbove: 'Rien de tout cela',
      },
      dietType: {
        title: 'Quel est votre type d’alimentation ?',
        description: 'Nous en tiendrons compte dans votre programme personnalisé',
        balanced: {
          title: 'Équilibrée',
          description: 'Un peu de tout, sans interdits',
        },
        lowCarb: {
          title: 'Low-carb',
          description: 'Moins de pain, de pâtes et de sucre',
        },
        keto: {
          title: 'Keto',
          description: 'Presque pas de glucides, beaucoup de lipides',
        },
        highProtein: {
          title: 'Riche en protéines',
          description: 'Plus de viande, de poisson, d’œufs et de légumineuses',
        },
        lowFat: {
          title: 'Pauvre en lipides',
          description: 'Des aliments maigres, peu d’huile et de beurre',
        },
        vegetarian: {
          title: 'Végétarienne',
          description: 'Ni viande ni poisson',
        },
        balancedDescription: 'Facile à tenir, à la maison comme au restaurant',
        lowCarbDescription: 'Une énergie stable, avec moins de sucreries et de féculents',
        ketoDescription: 'Un programme strict pour ceux à qui le pain ne manque pas',
        highProteinDescription: 'Rassasie plus longtemps et soutient vos muscles',
        lowFatDescription: 'Des repas plus légers, des portions plus généreuses',
      },
      dietaryRestriction: {
        title: 'Avez-vous des restrictions alimentaires à nous signaler ?',
        lactoseFree: 'Sans lactose',
        sugarFree: 'Sans sucre',
        glutenFree: 'Sans gluten',
        nutFree: 'Sans fruits à coque ni arachides',
        none: 'Aucune',
      },
      clock: {
        title: 'Notre façon de manger compte autant que l’heure des repas',
        description:
          'À heures régulières, vous passez à table avec de l’appétit, mais sans une faim de loup.',
        gotIt: 'Compris !',
      },
      countMeals: {
        title: 'Combien de repas prenez-vous par jour ?',
      },
      fasting: {
        title: 'Avez-vous déjà essayé le jeûne intermittent ?',
        yeahIMDoingItNow: 'Oui, je le pratique en ce moment',
        yeahTriedItButNotAnymore: 'Oui, j’ai essayé, mais j’ai arrêté',
        noButSoundsCool: 'Non, mais ça me tente',
        nopeNoIdeaWhatThatIs: 'Non, je ne sais pas ce que c’est',
        nopeAndIMNotInterested: 'Non, et ça ne m’intéresse pas',
      },
      mealRouting: {
        title: 'À quelle heure prenez-vous d’habitude votre premier et votre dernier repas ?',
        firstMeal: 'Premier repas',
        lastMeal: 'Dernier repas',
      },
      where: {
        title: 'Mangez-vous souvent à l’extérieur ?',
        onlyAtHome: 'Seulement à la maison',
        sometimes: 'Parfois',
        often: 'Souvent',
      },
      notification: {
        title: 'Atteignez votre objectif plus vite et plus facilement 🚀',
        allowNotifications: 'Autoriser les notifications',
        description:
          'Un petit rappel à l’heure des repas suffit pour garder le rythme. Activez les rappels et nous vous ferons signe.',
      },
      magic: {
        title: 'Création de votre programme',
        customizingHealthPlan: 'Personnalisation du programme santé',
        applyingBmrFormula: 'Application de la formule du BMR',
        estimatingYourMetabolicAge: 'Estimation de votre âge métabolique',
        finalizingResults: 'Finalisation des résultats',
      },
      personalPlan: {
        title: 'Félicitations !',
        description: 'Votre programme santé personnalisé est prêt !',
        youCanReach: 'Vous pouvez atteindre',
        reachDate: '{{value}} d’ici le {{date}} !',
        kcalDay: 'kcal / jour',
        carbsPercent: 'Glucides ({{value}} %)',
        proteinPercent: 'Protéines ({{value}} %)',
        fatPercent: 'Lipides ({{value}} %)',
        youCanEditThisAnytime: 'Modifiable à tout moment',
        howToReachYourGoals: 'Comment atteindre vos objectifs',
        howToKeepYourWeight: 'Comment maintenir votre poids',
        youSeePositiveEffects: 'Vous verrez bientôt des effets positifs sur votre santé',
        letsGetStarted: 'C’est parti !',
        trackYourFood: 'Suivez ce que vous mangez — prenez-en l’habitude',
        followYourDailyCalorieRecommendation: 'Respectez votre apport calorique recommandé',
        balanceYourCarbs: 'Équilibrez vos glucides, protéines et lipides',
        reducedRiskOfDiabetes:
          'Bien manger et bouger plus peut réduire le risque de diabète de type\u00a02',
      },
      cheatMeal: {
        title: 'Envie de manger un peu plus le week-end ?',
        description:
          'Parfois, un petit écart le week-end aide à mieux tenir ses objectifs. Ce n’est qu’une idée <bold>— votre programme, vos règles !</bold>',
        saturdaysSundays: 'Oui, le samedi et le dimanche',
        fridaysSaturdaysSundays: 'Oui, le vendredi, le samedi et le dimanche',
        fridaysSaturdays: 'Oui, le vendredi et le samedi',
        noIdRatherNot: 'Non, je préfère éviter',
        notSureMaybe: 'Je ne sais pas… peut-être',
      },
      weekdays: {
        title: 'Pas de souci, nous vous aiderons à garder le cap !',
        description:
          'Le week-end, vos objectifs caloriques seront plus élevés si votre programme le permet : profitez de votre temps libre ! Perdre du poids prendra alors plus de temps.',
        keepingDescription:
          'Si votre programme le permet, vos objectifs caloriques seront plus élevés le week-end et un peu plus bas les autres jours. Profitez de votre temps libre !',
        gainingDescription:
          'Le week-end, vos objectifs caloriques seront plus élevés : profitez de votre temps libre !',
        cool: 'Parfait',
        weekendCalorieGoals: 'Objectifs caloriques du week-end',
      },
      review: {
        title: 'Faites-nous une fleur',
        appRatingBadge: {
          title: 'Note globale dans le store',
          description: 'Plus de 100 000 avis',
        },
        subtitle: 'Dovu a été créé pour des personnes comme vous',
        description: 'Déjà plus de 3\u202f000\u202f000 d’utilisateurs conquis',
        textOne:
          'Avant, j’abandonnais mes journaux alimentaires au bout de trois jours. Maintenant, je prends une photo 📸 et mon déjeuner est enregistré ! Ni balance, ni recherche. Je suis fan !',
        textTwo:
          'Les photos de Dovu s’en sortent même avec le ragoût de ma grand-mère ! Je corrige un ingrédient de temps en temps, et c’est tout. Toute ma famille l’utilise maintenant.',
        textThree:
          'Je photographie mon assiette avant la première bouchée — c’est toute ma routine ! Ça prend quelques secondes. Je sais enfin ce que je mange.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title:
          'Combien de fois avez-vous mangé des aliments riches en fibres la semaine dernière ?',
        everyDay: 'Tous les jours',
        aFewTimes: 'Quelques fois',
        rarely: 'Rarement',
        hardToRemember: 'Difficile à dire',
      },
      energyDipsFrequency: {
        title: 'Avez-vous souvent des coups de fatigue ?',
        daily: 'Tous les jours',
        fewTimesWeek: 'Quelques fois par semaine',
        rarely: 'Rarement',
        notSure: 'Je ne sais pas trop',
      },
      wakeRested: {
        title: 'Vous réveillez-vous reposé(e) ?',
        almostAlways: 'Presque toujours',
        often: 'Souvent',
        sometimes: 'Parfois',
        rarely: 'Rarement',
        never: 'Jamais',
      },
      dietAffectsSleep: {
        title: 'Votre alimentation influence-t-elle votre sommeil ?',
        yes: 'Oui',
        sometimes: 'Parfois',
        no: 'Non',
        dontKnow: 'Je ne sais pas',
      },
      goalApproach: {
        title: 'Comment aimeriez-vous atteindre votre objectif ?',
        onMyOwn: 'Seul(e)',
        withPartner: 'Avec un(e) partenaire',
        inGroup: 'En groupe',
        notSureYet: 'Je ne sais pas encore',
      },
      healthData: {
        button: 'Activer la synchronisation',
        later: 'Plus tard',
        descriptionAndroid:
          'Connectez Health Connect pour suivre automatiquement votre activité, vos pas et les calories brûlées — des données précises pour mieux maîtriser votre alimentation et atteindre plus vite vos objectifs',
      },
      healthConditions: {
        title: 'Avez-vous l’un de ces problèmes de santé ?',
        description: 'Si oui, montrez votre programme à votre médecin avant de commencer',
        depression: 'Dépression / anxiété',
        highBloodPressure: 'Hypertension',
        highCholesterol: 'Cholestérol élevé',
        heartDesease: 'Maladie cardiaque',
        other: 'Autre',
        noneOfTheAbove: 'Aucun de ces problèmes',
      },
      diabetes: {
        title: 'Vous a-t-on diagnostiqué un diabète ?',
        type1: 'Type\u00a01',
        type2: 'Type\u00a02',
        preDiabetes: 'Prédiabète',
        no: 'Non',
      },
      weightLossMedication: {
        title: 'Prenez-vous un médicament pour perdre du poids ?',
        description: 'Comme Ozempic, Wegovy ou similaire',
        yes: 'Oui',
        no: 'Non',
        consideringIt: 'J’y réfléchis',
      },
      eatingDisorder: {
        title: 'Souffrez-vous actuellement d’un trouble du comportement alimentaire diagnostiqué ?',
        description: 'Par exemple la boulimie, l’anorexie ou un trouble similaire',
        yes: 'Oui',
        no: 'Non',
      },
      empathy: {
        title: 'Merci de votre confiance',
        description:
          'Votre corps et votre objectif façonnent votre programme ; montrez-le aussi à votre médecin. Dovu vous aidera à prendre de meilleures habitudes, un repas à la fois.',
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
    mini: {
      intro: {
        title: 'Vous y êtes !\nTerminons votre programme',
        description: 'Il nous faut encore quelques détails pour créer votre profil',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Votre appareil photo suit désormais votre nutrition',
        },
        longTerm: {
          title: 'Oubliez le comptage manuel.\nPhotographiez votre repas.',
          description:
            'Plus besoin de peser, de chercher ou d’écrire — Dovu enregistre calories et macros à partir d’une seule photo',
        },
        unhealthyHealthy: {
          title: '« Malsain » ne veut pas toujours dire plus de calories',
          description:
            'Dovu vous montre ce que contient vraiment votre assiette — pour continuer à manger ce à quoi vous pensiez devoir renoncer',
        },
        weAreHere: {
          title: 'des utilisateurs de Dovu gardent le cap après six mois',
          footnote: 'D’après une enquête auprès des utilisateurs de Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Objectif et priorités',
    bodyData: 'Données corporelles',
    lifestyle: 'Mode de vie',
    eatingHabits: 'Habitudes alimentaires',
  },
  gotIt: 'Compris',
  custom: 'Personnalisé',
  barrierDifficulties: {
    question1: {
      title: 'Qu’est-ce qui vous semble le plus difficile pour manger sainement ?',
      foodCravings: 'Les fringales',
      lateNightSnacking: 'Le grignotage tard le soir',
      unhealthyHabits: 'Les mauvaises habitudes',
      test: 'Essayer',
    },
    question2: {
      title: 'Qu’est-ce qui vous empêche le plus de tenir dans la durée ?',
      busySchedule: 'Un emploi du temps chargé',
      tooManyRestrictions: 'Trop de restrictions',
      lackOfSupport: 'Le manque de soutien',
    },
    question3: {
      title: 'Quelle est votre plus grande difficulté ?',
      lackOfTime: 'Le manque de temps',
      cravings: 'Les envies',
      stayingConsistent: 'Tenir dans la durée',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Quelles douceurs avez-vous le plus de mal à réduire ?',
      sodaOrSweetDrinks: 'Les sodas ou boissons sucrées',
      junkFoodSnacks: 'Les snacks peu sains',
      chocolateAndCandy: 'Le chocolat et les bonbons',
    },
    question2: {
      title: 'Quelle habitude vous ressemble le plus ?',
      saltySnackCravings: 'Les envies de snacks salés',
      lateNightSnacking: 'Le grignotage tard le soir',
      eatingWhenStressed: 'Manger à cause du stress',
    },
    question3: {
      title: 'Que vous arrive-t-il le plus souvent ?',
      tendToOvereat: 'Je mange souvent plus que prévu',
      portionsGetTooBig: 'Mes portions dépassent souvent mes besoins',
      snackTooOften: 'Je grignote trop souvent',
    },
    question4: {
      title: 'À quelle fréquence buvez-vous de l’alcool ?',
      alcoholOften: 'Souvent',
      alcoholSometimes: 'Parfois',
      alcoholRarelyOrNever: 'Rarement ou jamais',
    },
  },
  eatingOutChallenge: {
    title: 'Qu’est-ce qui est le plus difficile quand vous mangez à l’extérieur ?',
    fewHealthy: 'Peu d’options saines',
    nothingFine: 'Rien, tout va bien',
    notKnowingCalories: 'Ne pas connaître les calories',
    portionsTooBig: 'Des portions trop grandes',
  },
  calorieGuessing: {
    title: 'Vous est-il facile d’estimer les calories d’un repas ?',
    haveNoIdea: 'Je n’en ai aucune idée',
    easy: 'Facile',
    moreOrLess: 'Plus ou moins',
    hard: 'Difficile',
  },
  orderingStyle: {
    title: 'Quand vous commandez à manger, comment choisissez-vous ?',
    balance: 'Un équilibre entre goût et santé',
    healthiestOption: 'Je prends l’option la plus saine',
    goForTaste: 'Je choisis selon le goût',
    dependsOnMood: 'Ça dépend de mon humeur',
  },
  alcoholRegularity: {
    title: 'À quelle fréquence buvez-vous de l’alcool ?',
    moreThanOnce: 'Plus d’une fois par semaine',
    fewAMonth: 'Quelques fois par mois',
    fewAYear: 'Quelques fois par an',
    doNotRemember: 'Je ne sais plus à quand ça remonte',
  },
  alcoholAmount: {
    title: 'Quand vous buvez, quelle quantité en général ?',
    oneDrink: 'Un seul verre',
    twoToThree: 'Deux ou trois',
    more: 'Plus que ça',
    doNotDrink: 'Je ne bois pas d’alcool',
  },
  alcoholInsight: {
    title: 'L’alcool compte double',
    subtitle:
      'L’alcool apporte des calories par lui-même et par le repas qui l’accompagne. Les unes comme les autres passent facilement inaperçues.',
    note: 'Source : Kwok et al., British Journal of Nutrition (2019)',
  },
};
