import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Adicionar',
  skip: 'Pular',
  later: 'Mais tarde',
  height: 'Altura',
  nutrition: 'Nutrição',
  yearsOld: '{{value}} anos',
  goalEqual: 'Meta = {{value}}',
  burnedKcal: 'Queimadas: {{kcal}} kcal',
  cheatMealGoal: 'Refeição livre! Hoje a meta é maior',
  lowHealthScore: 'Nota de saúde baixa',
  mediumHealthScore: 'Nota de saúde média',
  highHealthScore: 'Nota de saúde alta',
  whatsNew: 'Novidades',
  updateDetails: 'Atualizar detalhes',
  updateDetailsDescription:
    'Quer refinar o resultado? Toque em “Atualizar detalhes” e conte para nós!',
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
    description: 'As suas fotos e a sua conta também são apagadas.',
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
        title: 'Coloque sua meta em ação!\n<green>Registre sua primeira refeição!</green>',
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
      test: 'Teste',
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
    title: 'Ups! A análise falhou',
    description:
      'A foto pode estar desfocada ou escura, a ligação fraca, ou não há comida na imagem.',
    altDescription:
      'O código de barras pode ser difícil de ler, a ligação fraca, ou ainda não conhecemos o produto.',
    retry: 'Tentar novamente',
    close: 'Fechar',
    support: 'Contactar o suporte',
  },
  screenError: {
    title: 'Não é possível mostrar este ecrã',
    description:
      'O que registou está a salvo. Abra o ecrã de novo ou continue noutra parte da app.',
    reopen: 'Abrir de novo',
  },
  productCancelAlert: {
    title: 'Sair sem registar?',
    description: 'Esta refeição ainda não foi adicionada ao seu dia.',
    discard: 'Descartar',
    keep: 'Manter',
  },
  productConfirmAlert: {
    title: 'O que está comido, comido está!',
    description: 'Adicionar esta refeição ao registo de hoje?',
    yes: 'Sim, registar',
    no: 'Agora não',
    dontShowAgain: 'Não voltar a mostrar',
  },
  activeCaloriesModal: {
    trackActivity: 'Registar atividade',
    title: 'Calorias ativas',
    includeTheBurned:
      'Registe a sua atividade para ver quantas calorias queimou. Some-as ao seu limite diário se quiser “reabastecer”.',
    thisAmountWill: 'Esta quantidade será somada ao seu limite diário de calorias',
    toRefuelToday:
      'Hoje queimou {{kcal}} kcal. Para ajudar a reabastecer, foram somadas ao seu limite diário de calorias',
    addThemToYour: 'Hoje queimou {{kcal}} kcal. Some-as à sua meta diária para reabastecer',
    addBurnedCalories: 'Somar calorias queimadas',
    base: 'Base',
    totalGoal: 'Meta total',
    burned: 'Queimadas',
    awesome: 'Fantástico',
  },
  cameraTutorial: {
    title: 'Tire uma foto nítida',
    description: 'Segure o telemóvel por cima do prato, procure boa luz e enquadre toda a comida',
  },
  describeFood: 'Descrever refeição',
  describeFoodDescription: 'Inclua detalhes como a porção, o tamanho ou os ingredientes',
  scan: 'Analisar',
  dailyLog: {
    logged: 'Registadas: {{count}}',
    loggedFoods: 'Refeições registadas',
    trackAgain: 'Registar de novo',
    hurryUp: 'Registe algo saboroso para resolver isso!',
    timepicker: {
      title: 'Escolha a hora da refeição',
      description: 'Assim fica no sítio certo do seu dia',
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
    yourStatsWillShow: 'As suas estatísticas vão aparecer aqui',
    trackYourFirstFood: 'Registe a sua primeira refeição para ver o progresso',
  },
  wellness: {
    sync: {
      button: 'Permitir e ligar',
    },
  },
  streak: {
    notifications: {
      title: 'Dia {{dayNumber}} do seu desafio!',
      body: 'Registe uma refeição hoje — a sua sequência está à espera',
    },
  },
  newYearChallenge: {
    day7Badge: 'Medalha dos 7 dias seguidos',
  },
  mealEdit: {
    continue: 'Continuar',
    done: 'Concluído',
  },
  mealPlan: {
    activeTitle: 'O seu plano alimentar',
    logMeal: 'Registar {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Fotos a evitar',
  },
};
