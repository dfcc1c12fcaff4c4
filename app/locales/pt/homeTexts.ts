export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Meta: {{value}}',
      left: 'Restam',
      overBy: 'Excesso',
      eaten: 'Consumidas',
    },
    goalTooltip: {
      title: 'Hoje a meta é maior!',
      more: 'Saber mais',
    },
    loggedFood: 'Refeições registadas',
    deleteAlert: {
      title: 'Eliminar refeição?',
      description:
        'Tem a certeza de que quer eliminar esta refeição? Esta ação não pode ser anulada.',
    },
    health: {
      connectToAppleHealth: 'Ligar ao Apple Health',
      connectToHealthConnect: 'Ligar ao Health Connect',
      connect: 'Ligar',
    },
  },
  dailyLog: {
    looksLike: 'Ainda não há nada aqui',
    tapPlus: 'Toque em + para adicionar a primeira refeição de hoje',
    logged: 'Registadas: {{count}}',
    loggedFoods: 'Refeições registadas',
    trackAgain: 'Registar de novo',
    hurryUp: 'Registe algo saboroso para resolver isso!',
    timepicker: {
      title: 'Escolha a hora da refeição',
      description: 'Assim fica no sítio certo do seu dia',
    },
  },
  goalModal: {
    title: 'Como calculamos a sua meta diária',
    subtitle:
      'A sua meta diária não é fixa — ajusta-se às suas necessidades básicas, às refeições livres planeadas e ao seu nível de atividade',
    labelBaseGoal: 'Meta de base',
    labelCheatMeal: 'Refeição livre',
    labelBurnedCalories: 'Calorias queimadas',
    totalLabel: 'Total',
    totalValue: '{{value}} kcal',
    gotIt: 'Entendi',
  },
  tabs: {
    home: 'Início',
    fasting: 'Jejum',
    weight: 'Peso',
    wellness: 'Bem-estar',
    statistics: 'Estatísticas',
    profile: 'Perfil',
  },
  cheatMeal: 'Refeição livre',
  wellness: {
    todayHealth: 'A sua saúde hoje',
    sync: {
      title: 'Sincronizar com o Apple Health',
      titleAndroid: 'Sincronizar com o Health Connect',
      connectAppleHealth:
        'Ligue o Apple Health para acompanhar automaticamente a sua atividade, os passos e as calorias queimadas — assim tem dados exatos, controla melhor a alimentação e atinge os seus objetivos mais depressa',
      connectHealthConnect:
        'Ligue o Health Connect para acompanhar automaticamente a sua atividade, os passos e as calorias queimadas — assim tem dados exatos, controla melhor a alimentação e atinge os seus objetivos mais depressa',
      button: 'Permitir e ligar',
    },
    waterIntake: {
      title: 'Consumo de água',
      water: 'Água',
      yourDailyGoal: 'A sua meta diária',
      weSetAnIdealDaily:
        'Uma boa quantidade diária para a maioria dos adultos. Se o seu médico definiu um limite, é esse que conta',
      todayTotal: 'Total de hoje: {{value}}',
      selectedDateTotal: 'Total de {{date}}: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Adicionar água',
        description: 'Selecione quanto bebeu para registar o consumo de água',
      },
      waterEntrySaved: 'Água registada',
    },
  },
  steps: 'Passos',
  goalSteps: 'Meta: {{value}} passos',
  activity: 'Atividade',
  caloriesBurned: 'Calorias queimadas',
  syncWithAppleHealthTileDescription:
    'Sincronize com o Apple Health para registar automaticamente a atividade, os passos e as calorias queimadas',
  syncWithHealthConnectTileDescription:
    'Sincronize com o Health Connect para registar automaticamente a atividade, os passos e as calorias queimadas',
  stepTrackerModal: {
    title: 'Contador de passos',
    dailyGoal: 'Meta diária',
    description: 'Uma boa meta diária para a maioria dos adultos, e menos passos também contam',
    button: 'Entendi',
  },
  addActivity: {
    title: 'Registo de atividade',
    description: 'Descreva o <bold>tipo de exercício</bold> e <bold>a duração</bold>',
    inputPlaceholder: 'Exemplo: 45 min de bicicleta',
    addActivity: 'Adicionar atividade',
    orSelectFromTheList: 'ou selecione da lista',
    gptProgress: 'A estimar o esforço, a calcular as calorias...',
    gptErrorTitle: 'Ups! Não resultou',
    gptErrorDescription:
      'A descrição da atividade pode não ter sido clara, ou a ligação à Internet está fraca ou em falta.',
    activitySaved: 'Atividade guardada',
  },
  physicalActivityDurationModal: {
    description: 'Selecione a duração para registar esta atividade',
    hrs: 'h',
    min: 'min',
  },
  activityHistory: {
    title: 'Histórico de atividade',
    totalBurnedToday: 'Total queimado hoje: {{value}} kcal',
    totalBurnedOnDate: 'Total queimado a {{date}}: {{value}} kcal',
    today: 'Hoje',
    steps: 'Passos',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Caminhada',
    running: 'Corrida',
    cycling: 'Ciclismo',
    elliptical: 'Elíptica',
    traditionalStrengthTraining: 'Treino de força tradicional',
    swimming: 'Natação',
    stairStepper: 'Stepper',
    highIntensityIntervalTraining: 'Treino intervalado de alta intensidade (HIIT)',
    jumpRope: 'Saltar à corda',
    yoga: 'Ioga',
    functionalStrengthTraining: 'Treino de força funcional',
    mixedCardio: 'Cardio misto',
    coreTraining: 'Treino de tronco',
    indoorRowing: 'Máquina de remo',
    hiking: 'Pedestrianismo',
    pilates: 'Pilates',
    dance: 'Dança',
  },
  appleHealthPermissionsAlert: {
    title: 'Permissões do Apple Health',
    description:
      'Para alterar as permissões do Apple Health, vá a Definições > Apps > Saúde > Acesso a dados e dispositivos > Dovu',
    openSettings: 'Abrir as Definições',
  },
  healthConnectPermissionsAlert: {
    title: 'Permissões do Health Connect',
    description:
      'Para alterar as permissões, vá à app Health Connect > Permissões das apps > Selecionar a app > Permitir tudo',
    openSettings: 'Abrir o Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Requer o Health Connect',
    description:
      'Para sincronizar os seus dados de saúde, tem de instalar a app Google Health Connect. É a app oficial da Google para partilhar dados de saúde entre apps em segurança.',
  },
  photoWeightExampleModal: {
    title: 'Antes de continuar',
    description:
      'Para acompanhar bem o seu progresso, tire regularmente uma foto de perto ou de corpo inteiro, ao espelho ou com a ajuda de alguém',
    goodExample: 'Boas fotos',
    gotIt: 'Entendi',
    badExample: 'Fotos a evitar',
  },
  goalEqual: 'Meta = {{value}}',
  burnedKcal: 'Queimadas: {{kcal}} kcal',
  cheatMealGoal: 'Refeição livre! Hoje a meta é maior',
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
};
