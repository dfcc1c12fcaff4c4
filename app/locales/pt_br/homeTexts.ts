export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Meta: {{value}}',
      left: 'Restam',
      overBy: 'Excesso',
      eaten: 'Consumidas',
    },
    goalTooltip: {
      title: 'A meta é maior hoje!',
      more: 'Saiba mais',
    },
    loggedFood: 'Refeições registradas',
    deleteAlert: {
      title: 'Excluir refeição?',
      description: 'Tem certeza de que deseja excluir esta refeição? Isso não pode ser desfeito.',
    },
    health: {
      connectToAppleHealth: 'Conectar ao Apple Health',
      connectToHealthConnect: 'Conectar ao Health Connect',
      connect: 'Conectar',
    },
  },
  dailyLog: {
    looksLike: 'Parece que está vazio por aqui',
    tapPlus: 'Toque em + para adicionar a primeira refeição de hoje',
    logged: 'Registradas: {{count}}',
    loggedFoods: 'Refeições registradas',
    trackAgain: 'Registrar de novo',
    hurryUp: 'Registre algo gostoso para resolver isso!',
    timepicker: {
      title: 'Escolha o horário da refeição',
      description: 'Assim ela fica no lugar certo do seu dia',
    },
  },
  goalModal: {
    title: 'Como calculamos sua meta diária',
    subtitle:
      'Sua meta diária não é fixa: ela se ajusta às suas necessidades básicas, às refeições livres planejadas e ao seu nível de atividade',
    labelBaseGoal: 'Meta base',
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
    todayHealth: 'Sua saúde hoje',
    sync: {
      title: 'Sincronizar com o Apple Health',
      titleAndroid: 'Sincronizar com o Health Connect',
      connectAppleHealth:
        'Conecte o Apple Health para acompanhar automaticamente suas atividades, seus passos e as calorias queimadas — assim você tem dados precisos, controla melhor a dieta e alcança suas metas mais rápido',
      connectHealthConnect:
        'Conecte o Health Connect para acompanhar automaticamente suas atividades, seus passos e as calorias queimadas — assim você tem dados precisos, controla melhor a dieta e alcança suas metas mais rápido',
      button: 'Permitir e conectar',
    },
    waterIntake: {
      title: 'Consumo de água',
      water: 'Água',
      yourDailyGoal: 'Sua meta diária',
      weSetAnIdealDaily:
        'Uma boa quantidade diária para a maioria dos adultos. Se o seu médico definiu um limite, é esse que vale',
      todayTotal: 'Total de hoje: {{value}}',
      selectedDateTotal: 'Total de {{date}}: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Adicionar água',
        description: 'Selecione quanto você bebeu para registrar o consumo de água',
      },
      waterEntrySaved: 'Água registrada',
    },
  },
  steps: 'Passos',
  goalSteps: 'Meta: {{value}} passos',
  activity: 'Atividade',
  caloriesBurned: 'Calorias queimadas',
  syncWithAppleHealthTileDescription:
    'Sincronize com o Apple Health para acompanhar automaticamente atividades, passos e calorias queimadas',
  syncWithHealthConnectTileDescription:
    'Sincronize com o Health Connect para acompanhar automaticamente atividades, passos e calorias queimadas',
  stepTrackerModal: {
    title: 'Contador de passos',
    dailyGoal: 'Meta diária',
    description: 'Uma boa meta diária para a maioria dos adultos, e menos passos também contam',
    button: 'Entendi',
  },
  addActivity: {
    title: 'Rastreador de atividades',
    description: 'Descreva o <bold>tipo de exercício</bold> e <bold>a duração</bold>',
    inputPlaceholder: 'Exemplo: 45 min de bicicleta',
    addActivity: 'Adicionar atividade',
    orSelectFromTheList: 'ou selecione na lista',
    gptProgress: 'Estimando o esforço, calculando as calorias...',
    gptErrorTitle: 'Ops! A análise falhou',
    gptErrorDescription:
      'Talvez a descrição da atividade não esteja clara, ou a conexão com a internet esteja fraca ou indisponível.',
    activitySaved: 'Atividade salva',
  },
  physicalActivityDurationModal: {
    description: 'Selecione a duração para registrar esta atividade',
    hrs: 'h',
    min: 'min',
  },
  activityHistory: {
    title: 'Histórico de atividades',
    totalBurnedToday: 'Total queimado hoje: {{value}} kcal',
    totalBurnedOnDate: 'Total queimado em {{date}}: {{value}} kcal',
    today: 'Hoje',
    steps: 'Passos',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Caminhada',
    running: 'Corrida',
    cycling: 'Ciclismo',
    elliptical: 'Elíptico',
    traditionalStrengthTraining: 'Treino de força tradicional',
    swimming: 'Natação',
    stairStepper: 'Simulador de escada',
    highIntensityIntervalTraining: 'Treino intervalado de alta intensidade (HIIT)',
    jumpRope: 'Pular corda',
    yoga: 'Yoga',
    functionalStrengthTraining: 'Treino de força funcional',
    mixedCardio: 'Cardio misto',
    coreTraining: 'Treino de core',
    indoorRowing: 'Remo indoor',
    hiking: 'Trilha',
    pilates: 'Pilates',
    dance: 'Dança',
  },
  appleHealthPermissionsAlert: {
    title: 'Permissões do Apple Health',
    description:
      'Para mudar as permissões do Apple Health, acesse Ajustes > Apps > Saúde > Acesso a Dados e Dispositivos > Dovu',
    openSettings: 'Abrir configurações',
  },
  healthConnectPermissionsAlert: {
    title: 'Permissões do Health Connect',
    description:
      'Para mudar as permissões, abra o app Health Connect > Permissões do app > Selecione o app > Permitir tudo',
    openSettings: 'Abrir o Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Requer o Health Connect',
    description:
      'Para sincronizar seus dados de saúde, você precisa instalar o app Google Health Connect. É o app oficial do Google para compartilhar dados de saúde entre apps com segurança.',
  },
  photoWeightExampleModal: {
    title: 'Antes de continuar',
    description:
      'Para acompanhar bem o progresso, tire fotos regularmente, de perto ou de corpo inteiro, no espelho ou com a ajuda de alguém',
    goodExample: 'Exemplos de fotos boas',
    gotIt: 'Entendi',
    badExample: 'Exemplos de fotos ruins',
  },
  goalEqual: 'Meta = {{value}}',
  burnedKcal: 'Queimadas: {{kcal}} kcal',
  cheatMealGoal: 'Refeição livre! A meta é maior hoje!',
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
};
