export const planTexts = {
  mealPlan: {
    navTitle: 'Plano alimentar',
    title: 'O seu plano está pronto!',
    startPlan: 'Começar o plano',
    regenerate: 'Gerar novo plano',
    regenerationsLeft: '(mais {{count}})',
    nextPlanNotice: 'O seu próximo plano fica pronto a {{date}}',
    forecast: {
      loss: 'Perda esperada esta semana ≈ {{value}} {{unit}}',
      gain: 'Ganho esperado esta semana ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Pequeno-almoço',
      lunch: 'Almoço',
      dinner: 'Jantar',
      snack: 'Lanche',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Trocar esta refeição',
    caloriesAndMacros: 'Calorias e macros',
    ingredients: 'Ingredientes',
    instructions: 'Preparação',
    prepTime: 'Tempo de preparação: {{count}} min',
    toTaste: 'A gosto',
    banner: {
      title: 'Plano alimentar',
      promoTitle: 'O seu plano alimentar está pronto!',
      getPlan: 'Ver plano',
      open: 'Abrir o plano alimentar',
      dayComplete: 'Dia completo',
      dayCompleteDescription: 'Já fez todas as refeições de hoje',
    },
    push: {
      breakfast: 'Bom dia! Pequeno-almoço de hoje: {{name}}',
      lunch: 'Hora do almoço! Hoje: {{name}}. Não se esqueça de registar 🍽️',
      dinner: 'Plano para o jantar: {{name}}. Como correu o seu dia?',
      comeBack: 'O seu plano alimentar está à sua espera',
      planEnding: 'O seu novo plano está pronto! Veja as refeições da semana',
    },
    activeTitle: 'O seu plano alimentar',
    logMeal: 'Registar {{name}}',
  },
  yoga: {
    slimmingYoga: 'Ioga para emagrecer',
    warmUpsAndBreathing: 'Aquecimento e respiração',
    couplesForYou: 'Cursos para si',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Queime {{kcalValue}} kcal',
    expectedResult: 'Resultado esperado',
    startTraining: 'Começar o treino',
    exerciseList: 'Lista de exercícios',
    fullScreen: 'É mais cómodo ver os vídeos em ecrã inteiro',
    gotIt: 'Entendi',
    alert: {
      title: 'Terminar a prática?',
      description: 'Tem a certeza de que quer terminar este curso?',
      no: 'Não, voltar',
      yes: 'Sim, tenho a certeza',
    },
    warmUp: {
      title: 'Aquecimento',
      subtitle: 'Sequência para aquecer',
      description:
        'Um começo suave para todo o corpo. Alongamentos e inclinações lentos despertam os músculos, fazem circular a linfa e dão um empurrão ao metabolismo. Faça-os de manhã ou antes de qualquer prática mais longa.',
      results: {
        1: 'Aquecimento dos músculos.',
        2: 'Ativação do fluxo linfático.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana Bandha',
      subtitle: 'Técnica de respiração e retração abdominal',
      description:
        'Uma técnica clássica de respiração do Hatha Yoga. Expire por completo, sustenha a respiração e puxe a barriga para dentro e para cima, sob as costelas. Pratique de estômago vazio, pare quando precisar de ar e não a faça na gravidez nem com tensão arterial alta, doença cardíaca, úlceras, glaucoma ou uma hérnia.',
      results: {
        1: 'Massagem dos órgãos abdominais.',
        2: 'Melhor irrigação do abdómen.',
        3: 'Tonificação da parede abdominal.',
      },
    },
    agilityAndLightness: {
      title: 'Agilidade e leveza',
      subtitle: 'Fortalecimento muscular e limpeza do corpo',
      description:
        'Movimentos fluidos que levam a coluna em todas as direções. Fortalecem as costas, os ombros e as ancas e mantêm a linfa em movimento, para o corpo se sentir mais leve. Respire de forma regular e deixe cada postura conduzir à seguinte.',
      results: {
        1: 'Aumento da mobilidade da coluna.',
        2: 'Fortalecimento dos músculos do tronco, das costas, da cintura escapular e das ancas.',
      },
    },
    strengthAndFlexibility: {
      title: 'Força e flexibilidade',
      subtitle: 'Fortalecimento dos músculos',
      description:
        'As posturas mais demoradas dão força, e os alongamentos entre elas mantêm a flexibilidade. Trabalha o tronco, as costas e as pernas sem qualquer equipamento. Faça uma versão mais fácil da postura sempre que precisar.',
      results: {
        1: 'Fortalecimento dos músculos do tronco.',
        2: 'Aumento da flexibilidade da coluna.',
        3: 'Melhoria dos músculos de todo o corpo.',
      },
    },
    toneAndBalance: {
      title: 'Tónus e equilíbrio',
      subtitle: 'Melhora a coordenação e o tónus',
      description:
        'Posturas de pé que pedem calma e um olhar firme. Os pequenos músculos dos pés, das pernas e da barriga aprendem a trabalhar em conjunto, e todo o corpo ganha tónus. Vacilar faz parte da prática.',
      results: {
        1: 'Mais equilíbrio e coordenação.',
        2: 'Melhoria do tónus muscular em todo o corpo.',
        3: 'Fortalecimento do abdómen e das costas.',
      },
    },
    balanceAndEndurance: {
      title: 'Equilíbrio e resistência',
      subtitle: 'Fortalecimento muscular e mais resistência',
      description:
        'O mais exigente dos cursos. Posturas de equilíbrio e avanços sucedem-se com pouca pausa, o que treina a resistência, abre as ancas e acelera o metabolismo. Mantenha a respiração lenta, e o corpo acompanha.',
      results: {
        1: 'Aumenta a resistência.',
        2: 'Melhora a coordenação e o equilíbrio.',
        3: 'Reforça o tónus do corpo.',
        4: 'Aumenta a mobilidade da anca.',
      },
    },
  },
  statistics: {
    title: 'Estatísticas',
    daysOfTracking: 'Dias a contar calorias',
    daysWithGoal: 'Dias com a meta atingida',
    currentStreak: 'Sequência atual',
    longestStreak: 'Maior sequência',
    dailyCalorieIntake: 'Consumo diário de calorias',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Calorias queimadas em atividade',
    dailyWaterIntake: 'Consumo diário de água',
    waterGoal: 'Meta de água',
    trackWater: 'Registar água',
    trackYourFirstWater: 'Registe o seu primeiro copo de água para ver o progresso',
    trackActivity: 'Registar atividade',
    trackActivityDescription: 'Registe a sua primeira atividade para ver o progresso',
    streaks: {
      title: 'Sequências',
      modal: {
        title1: 'O que são sequências?',
        title2: 'Porque são importantes as sequências?',
        title3: 'Como funcionam as sequências?',
        description1:
          'Uma sequência conta os dias seguidos em que registou uma refeição. Começa em zero e cresce um em cada dia com registo.',
        description2:
          'As sequências ajudam a manter a rotina. Ao fim de algum tempo, registar faz simplesmente parte do dia.',
        description3_1: 'A sua sequência começa com a primeira refeição que regista.',
        description3_2: 'Basta uma foto: fotografe a refeição e ela conta.',
        description3_3:
          'Cada dia com registo soma um à sua sequência. Se falhar um dia, ela volta a zero.',
        description3_4: 'Esqueceu-se de um dia? Preencha-o depois e a sequência continua.',
      },
    },
    yourStatsWillShow: 'As suas estatísticas vão aparecer aqui',
    trackYourFirstFood: 'Registe a sua primeira refeição para ver o progresso',
  },
  streak: {
    title: 'dias de sequência',
    titleForOneDay: 'dia de sequência',
    description: 'Incrível! Cada dia conta para atingir a sua meta!',
    descriptionForZero: 'Bem, já é um bom começo!',
    takeALook: 'Espreitar',
    yourReward: 'A sua recompensa',
    rewardSkin: 'Visual de coelho pela sequência de 7 dias',
    gotIt: 'Entendi',
    notifications: {
      title: 'Dia {{dayNumber}} do seu desafio!',
      body: 'Registe uma refeição hoje — a sua sequência está à espera',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Medalha do 1.º dia',
    sevenDayStreakBadge: 'Medalha dos 7 dias seguidos',
    lastBadge: 'Última medalha',
    specialBadge: 'Medalha especial',
    infoDescription:
      'Seja constante e registe as suas refeições 7 dias seguidos para ganhar esta medalha especial!',
    newBadgeEarned: 'Ganhou uma nova medalha',
    oneDayDescription:
      'Ótimo! Ganhou a medalha do 1.º dia. Faça uma sequência de 7 dias para ganhar a próxima medalha especial!',
    completedDescription:
      'Fantástico! Ganhou a medalha dos 7 dias seguidos. Partilhe o seu progresso e mantenha o hábito!',
    oneDayModalDescription: 'Ganhou esta medalha ao registar a sua primeira refeição no Dovu',
    sevenDayModalDescription: 'Ganhou esta medalha por manter uma sequência de 7 dias de registos',
    day7Badge: 'Medalha dos 7 dias seguidos',
  },
  nutritionGoals: 'Metas nutricionais',
  foodPreferences: {
    title: 'Preferências alimentares',
    eatingStyle: {
      title: 'Estilo alimentar',
      whatsYourEatingStyle: 'Qual é o seu estilo alimentar?',
      Everything: 'Como de tudo',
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
      Nuts: 'Frutos de casca rija, amendoins',
      none: 'Nenhuma',
    },
  },
  nutritionGoalsModal: {
    title: 'Macronutrientes',
    total: 'Total',
    mustEqual100: 'Tem de somar 100%',
    calorieGoal: 'Meta de calorias',
    updatedCalorieGoal: 'Meta de calorias atualizada',
    defaultGoal: 'Meta predefinida: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Guardar',
    currentKcal: 'Atual: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Notificações',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Nova versão disponível',
      description:
        'Fizemos melhorias e adicionámos novas funcionalidades para melhorar a sua experiência',
    },
    hard: {
      title: 'Atualize a app',
      description: 'A versão mais recente é necessária por motivos de segurança e desempenho',
    },
    buttonTitle: 'Atualizar agora',
  },
  socialPromise: {
    promiseYourself: 'Faça uma promessa a si',
    pledge: 'Prometo contar calorias e manter o rumo até atingir o peso que desejo',
    holdToConfirm: 'Prima sem soltar para confirmar',
  },
};
