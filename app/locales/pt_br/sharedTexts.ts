export const sharedTexts = {
  add: 'Adicionar',
  skip: 'Pular',
  later: 'Mais tarde',
  height: 'Altura',
  nutrition: 'Nutrição',
  yearsOld: '{{value}} anos',
  goalEqual: 'Meta = {{value}}',
  burnedKcal: 'Queimadas: {{kcal}} kcal',
  cheatMealGoal: 'Refeição livre! A meta é maior hoje!',
  lowHealthScore: 'Nota de saúde baixa',
  mediumHealthScore: 'Nota de saúde média',
  highHealthScore: 'Nota de saúde alta',
  whatsNew: 'Novidades',
  updateDetails: 'Atualizar detalhes',
  updateDetailsDescription:
    'Quer refinar o resultado? Toque em “Atualizar detalhes” e conte pra gente!',
  viewMoreDetails: 'Ver mais detalhes',
  locked: 'Bloqueado',
  catReview: 'Que tal uma avaliação? Miau-miau...',
  tryNewLook: 'Experimente um novo visual!',
  customizeYourTracking: 'Personalize seu acompanhamento',
  customizeYourTrackingFirstDescription:
    'O pato tem novos amigos! Diga oi para o castor, a capivara, o panda, o gato e o alienígena.',
  customizeYourTrackingDescriptionSecond2:
    'Toque no botão “Pata” e escolha seu visual favorito — vamos lá!',
  settings: {
    fastingReminders: 'Lembretes de jejum',
    macrosView: {
      title: 'Exibição de macros',
      description: 'Toque no mascote para ver seus macros em detalhes',
    },
  },
  deleteAccount: {
    description: 'Suas fotos e sua conta também serão excluídas.',
  },
  onboarding: {
    goalAndFocus: 'Meta e foco',
    bodyData: 'Dados corporais',
    lifestyle: 'Estilo de vida',
    eatingHabits: 'Hábitos alimentares',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Por conta própria',
        withDovuDesc: 'Com Dovu',
      },
      habit: {
        gotIt: 'Entendi!',
      },
      clock: {
        gotIt: 'Entendi!',
      },
      weekdays: {
        weekendCalorieGoals: 'Metas de calorias do fim de semana',
      },
      camera: {
        note: 'Enquadre o prato inteiro na foto',
      },
      logFirstMeal: {
        title:
          'Dê o primeiro passo rumo à sua meta!\n<green>Registre sua primeira refeição!</green>',
        description: 'Tire uma foto do que você comer a seguir. O Dovu faz as contas.',
        addFirstMeal: 'Adicionar primeira refeição',
      },
      magicPhotoWaiting: {
        title: 'Um momento, por favor',
        settingThingsInMotion: 'Colocando tudo em movimento',
        adjustingThePlan: 'Ajustando o plano',
        gettingDovuReadyForYou: 'Preparando o Dovu para você',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Experimentar',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Personalizando seu programa',
      customizingHealthPlan: 'Adaptando seu plano pessoal',
      applyingBmrFormula: 'Aplicando a fórmula de TMB',
      estimatingYourMetabolicAge: 'Estimando sua idade metabólica',
      finalizingResults: 'Finalizando os resultados',
    },
  },
  errorBanner: {
    title: 'Ops! A análise falhou',
    description:
      'A foto pode estar borrada ou escura, a conexão pode estar fraca ou não há comida na imagem.',
    altDescription:
      'O código de barras pode estar difícil de ler, a conexão pode estar fraca ou ainda não conhecemos o produto.',
    retry: 'Tentar novamente',
    close: 'Fechar',
    support: 'Falar com o suporte',
  },
  screenError: {
    title: 'Não foi possível mostrar esta tela',
    description:
      'O que você registrou está a salvo. Abra a tela de novo ou continue em outra parte do app.',
    reopen: 'Abrir de novo',
  },
  productCancelAlert: {
    title: 'Sair sem registrar?',
    description: 'Esta refeição ainda não foi adicionada ao seu dia.',
    discard: 'Descartar',
    keep: 'Manter',
  },
  productConfirmAlert: {
    title: 'Comeu, tá comido!',
    description: 'Adicionar esta refeição ao registro de hoje?',
    yes: 'Sim',
    no: 'Não',
    dontShowAgain: 'Não mostrar de novo',
  },
  activeCaloriesModal: {
    trackActivity: 'Registrar atividade',
    title: 'Calorias ativas',
    includeTheBurned:
      'Registre suas atividades para ver quantas calorias você queimou. Some-as ao seu limite diário se quiser “reabastecer”.',
    thisAmountWill: 'Essa quantidade será somada ao seu limite diário de calorias',
    toRefuelToday:
      'Você queimou {{kcal}} kcal hoje. Para ajudar você a reabastecer, elas foram somadas ao seu limite diário de calorias',
    addThemToYour: 'Você queimou {{kcal}} kcal hoje. Some-as à sua meta diária para reabastecer',
    addBurnedCalories: 'Somar calorias queimadas',
    base: 'Base',
    totalGoal: 'Meta total',
    burned: 'Queimadas',
    awesome: 'Demais',
  },
  cameraTutorial: {
    title: 'Tire uma foto nítida',
    description: 'Segure o celular acima do prato, busque uma boa luz e enquadre toda a comida',
  },
  describeFood: 'Descrever refeição',
  describeFoodDescription: 'Inclua detalhes como porção, tamanho ou ingredientes',
  scan: 'Escanear',
  dailyLog: {
    logged: 'Registradas: {{count}}',
    loggedFoods: 'Refeições registradas',
    trackAgain: 'Registrar de novo',
    hurryUp: 'Registre algo gostoso para resolver isso!',
    timepicker: {
      title: 'Escolha o horário da refeição',
      description: 'Assim ela fica no lugar certo do seu dia',
    },
  },
  fixScreen: {
    buttonText: 'Atualizar',
  },
  nutritionGoalsModal: {
    currentKcal: 'Atual: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Estatísticas',
    profile: 'Perfil',
  },
  statistics: {
    yourStatsWillShow: 'Suas estatísticas vão aparecer aqui',
    trackYourFirstFood: 'Registre sua primeira refeição para ver seu progresso',
  },
  wellness: {
    sync: {
      button: 'Permitir e conectar',
    },
  },
  streak: {
    notifications: {
      title: 'Dia {{dayNumber}} do seu desafio!',
      body: 'Registre uma refeição hoje — sua sequência está esperando',
    },
  },
  newYearChallenge: {
    day7Badge: 'Selo da sequência de 7 dias',
  },
  mealEdit: {
    continue: 'Continuar',
    done: 'Concluído',
  },
  mealPlan: {
    activeTitle: 'Seu plano alimentar',
    logMeal: 'Registrar {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Exemplos de fotos ruins',
  },
};
