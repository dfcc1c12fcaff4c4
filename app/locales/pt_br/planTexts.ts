export const planTexts = {
  mealPlan: {
    navTitle: 'Plano alimentar',
    title: 'Seu plano está pronto!',
    startPlan: 'Começar plano',
    regenerate: 'Gerar novo plano',
    regenerationsLeft: '(mais {{count}})',
    nextPlanNotice: 'Seu próximo plano ficará pronto em {{date}}',
    forecast: {
      loss: 'Perda esperada nesta semana ≈ {{value}} {{unit}}',
      gain: 'Ganho esperado nesta semana ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Café da manhã',
      lunch: 'Almoço',
      dinner: 'Jantar',
      snack: 'Lanche',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Trocar esta refeição',
    caloriesAndMacros: 'Calorias e macros',
    ingredients: 'Ingredientes',
    instructions: 'Modo de preparo',
    prepTime: 'Tempo de preparo: {{count}} min',
    toTaste: 'A gosto',
    banner: {
      title: 'Plano alimentar',
      promoTitle: 'Seu plano alimentar está pronto!',
      getPlan: 'Ver plano',
      open: 'Abrir plano alimentar',
      dayComplete: 'Dia completo',
      dayCompleteDescription: 'Você já fez todas as refeições de hoje',
    },
    push: {
      breakfast: 'Bom dia! Café da manhã de hoje: {{name}}',
      lunch: 'Hora do almoço! Hoje: {{name}}. Não se esqueça de registrar 🍽️',
      dinner: 'Plano para o jantar: {{name}}. Como foi seu dia?',
      comeBack: 'Seu plano alimentar está esperando por você',
      planEnding: 'Seu novo plano está pronto! Confira as refeições da semana',
    },
    activeTitle: 'Seu plano alimentar',
    logMeal: 'Registrar {{name}}',
  },
  yoga: {
    slimmingYoga: 'Yoga para emagrecer',
    warmUpsAndBreathing: 'Aquecimento e respiração',
    couplesForYou: 'Programas para você',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Queime {{kcalValue}} kcal',
    expectedResult: 'Resultado esperado',
    startTraining: 'Começar treino',
    exerciseList: 'Lista de exercícios',
    fullScreen: 'É mais confortável ver os vídeos em tela cheia',
    gotIt: 'Entendi',
    alert: {
      title: 'Encerrar a prática?',
      description: 'Tem certeza de que deseja encerrar este programa?',
      no: 'Não, voltar',
      yes: 'Sim, tenho certeza',
    },
    warmUp: {
      title: 'Aquecimento',
      subtitle: 'Sequência para aquecer',
      description:
        'Um começo suave para o corpo todo. Alongamentos e inclinações lentos despertam os músculos, fazem a linfa circular e dão um empurrãozinho no metabolismo. Pratique de manhã ou antes de qualquer treino mais longo.',
      results: {
        1: 'Aquecimento dos músculos.',
        2: 'Ativação do fluxo linfático.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana Bandha',
      subtitle: 'Técnica de respiração e retração abdominal',
      description:
        'Uma técnica clássica de respiração da Hatha Yoga. Solte todo o ar, segure a respiração e puxe a barriga para dentro e para cima, sob as costelas. Pratique de estômago vazio, pare quando precisar de ar e não a faça na gravidez nem se tiver pressão alta, doença cardíaca, úlcera, glaucoma ou hérnia.',
      results: {
        1: 'Massagem dos órgãos abdominais.',
        2: 'Melhor irrigação do abdômen.',
        3: 'Tonificação da parede abdominal.',
      },
    },
    agilityAndLightness: {
      title: 'Agilidade e leveza',
      subtitle: 'Fortalecimento muscular e limpeza do corpo',
      description:
        'Movimentos fluidos que levam a coluna em todas as direções. Eles fortalecem as costas, os ombros e os quadris e mantêm a linfa em movimento, para o corpo ficar mais leve. Respire de forma regular e deixe cada postura conduzir à próxima.',
      results: {
        1: 'Aumento da mobilidade da coluna.',
        2: 'Fortalecimento dos músculos do core, da cintura escapular, das costas e dos quadris.',
      },
    },
    strengthAndFlexibility: {
      title: 'Força e flexibilidade',
      subtitle: 'Fortalecimento dos músculos',
      description:
        'Posturas mantidas por mais tempo dão força, e os alongamentos entre elas preservam a flexibilidade. Você trabalha o core, as costas e as pernas sem nenhum equipamento. Faça uma versão mais fácil da postura sempre que precisar.',
      results: {
        1: 'Fortalecimento dos músculos do core.',
        2: 'Aumento da flexibilidade da coluna.',
        3: 'Melhora dos músculos do corpo todo.',
      },
    },
    toneAndBalance: {
      title: 'Tônus e equilíbrio',
      subtitle: 'Melhora a coordenação e o tônus',
      description:
        'Posturas em pé que pedem calma e olhar firme. Pequenos músculos dos pés, das pernas e da barriga aprendem a trabalhar juntos, e o corpo todo ganha tônus. Balançar faz parte da prática.',
      results: {
        1: 'Mais equilíbrio e coordenação.',
        2: 'Melhora do tônus muscular do corpo todo.',
        3: 'Fortalecimento do abdômen e das costas.',
      },
    },
    balanceAndEndurance: {
      title: 'Equilíbrio e resistência',
      subtitle: 'Fortalecimento muscular e mais resistência',
      description:
        'O mais exigente dos programas. Posturas de equilíbrio e avanços se seguem com pouca pausa, o que treina o fôlego, abre os quadris e acelera o metabolismo. Mantenha a respiração lenta, e o corpo acompanha.',
      results: {
        1: 'Aumenta a resistência.',
        2: 'Melhora a coordenação e o equilíbrio.',
        3: 'Fortalece o tônus do corpo.',
        4: 'Aumenta a mobilidade do quadril.',
      },
    },
  },
  statistics: {
    title: 'Estatísticas',
    daysOfTracking: 'Dias contando calorias',
    daysWithGoal: 'Dias com a meta alcançada',
    currentStreak: 'Sequência atual',
    longestStreak: 'Maior sequência',
    dailyCalorieIntake: 'Consumo diário de calorias',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Calorias queimadas em atividades',
    dailyWaterIntake: 'Consumo diário de água',
    waterGoal: 'Meta de água',
    trackWater: 'Registrar água',
    trackYourFirstWater: 'Registre seu primeiro copo de água para ver seu progresso',
    trackActivity: 'Registrar atividade',
    trackActivityDescription: 'Registre sua primeira atividade para ver seu progresso',
    streaks: {
      title: 'Sequências',
      modal: {
        title1: 'O que são sequências?',
        title2: 'Por que as sequências são importantes?',
        title3: 'Como funcionam as sequências?',
        description1:
          'Uma sequência conta os dias seguidos em que você registrou uma refeição. Ela começa em zero e ganha um dia a cada dia com registro.',
        description2:
          'As sequências ajudam você a manter a rotina. Depois de um tempo, registrar passa a fazer parte do dia.',
        description3_1: 'Sua sequência começa com a primeira refeição que você registra.',
        description3_2: 'Uma foto basta: fotografe a refeição e ela já conta.',
        description3_3:
          'Cada dia com registro soma um à sua sequência. Se você pular um dia, ela volta a zero.',
        description3_4: 'Esqueceu um dia? Preencha depois e sua sequência continua.',
      },
    },
    yourStatsWillShow: 'Suas estatísticas vão aparecer aqui',
    trackYourFirstFood: 'Registre sua primeira refeição para ver seu progresso',
  },
  streak: {
    title: 'dias de sequência',
    titleForOneDay: 'dia de sequência',
    description: 'Incrível! Cada dia conta para alcançar sua meta!',
    descriptionForZero: 'Bem, já é um bom começo!',
    takeALook: 'Dar uma olhada',
    yourReward: 'Sua recompensa',
    rewardSkin: 'Skin de coelho pela sequência de 7 dias',
    gotIt: 'Entendi',
    notifications: {
      title: 'Dia {{dayNumber}} do seu desafio!',
      body: 'Registre uma refeição hoje — sua sequência está esperando',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Selo de registro do dia 1',
    sevenDayStreakBadge: 'Selo da sequência de 7 dias',
    lastBadge: 'Último selo',
    specialBadge: 'Selo especial',
    infoDescription:
      'Mantenha a constância e registre suas refeições por 7 dias seguidos para ganhar este selo especial!',
    newBadgeEarned: 'Novo selo conquistado',
    oneDayDescription:
      'Ótimo! Você ganhou o selo de registro do dia 1. Complete uma sequência de 7 dias para ganhar o próximo selo especial!',
    completedDescription:
      'Demais! Você ganhou o selo da sequência de 7 dias. Compartilhe seu progresso e mantenha o hábito!',
    oneDayModalDescription: 'Você ganhou este selo ao registrar sua primeira refeição no Dovu',
    sevenDayModalDescription:
      'Você ganhou este selo por manter uma sequência de 7 dias de registros',
    day7Badge: 'Selo da sequência de 7 dias',
  },
  nutritionGoals: 'Metas nutricionais',
  foodPreferences: {
    title: 'Preferências alimentares',
    eatingStyle: {
      title: 'Estilo alimentar',
      whatsYourEatingStyle: 'Qual é o seu estilo alimentar?',
      Everything: 'Eu como de tudo',
      Pescatarian: 'Pescetariano',
      Vegetarian: 'Vegetariano',
      Vegan: 'Vegano',
    },
    allergies: {
      title: 'Alergias e intolerâncias',
      anyAllergies: 'Tem alguma alergia ou intolerância?',
      selectAllThatApply: 'Selecione todas as que se aplicam',
      Lactose: 'Lactose',
      Gluten: 'Glúten',
      Nuts: 'Castanhas, nozes, amendoim',
      none: 'Nenhuma',
    },
  },
  nutritionGoalsModal: {
    title: 'Macronutrientes',
    total: 'Total',
    mustEqual100: 'Deve somar 100%',
    calorieGoal: 'Meta de calorias',
    updatedCalorieGoal: 'Meta de calorias atualizada',
    defaultGoal: 'Meta padrão: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Salvar',
    currentKcal: 'Atual: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Notificações',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Nova versão disponível',
      description: 'Fizemos melhorias e adicionamos novos recursos para melhorar sua experiência',
    },
    hard: {
      title: 'Atualize o app',
      description: 'A versão mais recente é necessária por segurança e desempenho',
    },
    buttonTitle: 'Atualizar agora',
  },
  socialPromise: {
    promiseYourself: 'Faça uma promessa a você',
    pledge: 'Prometo contar calorias e manter o foco até alcançar meu peso desejado',
    holdToConfirm: 'Segure para confirmar',
  },
};
