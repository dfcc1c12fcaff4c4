export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Acompanhe calorias e macros.\nDe um jeito simples.',
    },
    getStarted: 'Começar',
    gender: {
      title: 'Qual é o seu sexo?',
      description:
        'O sexo biológico nos ajuda a personalizar seus resultados, levando em conta diferenças de metabolismo, massa muscular e hormônios',
    },
    height: {
      title: 'Qual é a sua altura?',
    },
    weight: {
      title: 'Qual é o seu peso atual?',
    },
    targetWeight: {
      title: 'Qual é o seu peso-alvo?',
    },
    bmr: {
      title: 'Sua taxa metabólica basal estimada',
      description:
        'A TMB é o número de calorias de que seu corpo precisa em repouso, só para funcionar. Movimento e exercício se somam a ela.',
    },
    activityLevel: {
      title: 'Qual é o seu nível de atividade?',
      description:
        'Escolha seu nível de atividade diária fora dos exercícios, como trabalho, hobbies e movimentos do dia a dia',
      sedentary: {
        title: 'Sedentário',
        description: 'Geralmente menos de 5.000 passos/dia',
      },
      moderately: {
        title: 'Moderadamente ativo',
        description: 'Geralmente de 5.000 a 15.000 passos/dia',
      },
      veryActive: {
        title: 'Muito ativo',
        description: 'Geralmente mais de 15.000 passos/dia',
      },
    },
    stepGoal: {
      title: 'Defina sua meta diária de passos',
      description:
        'Recomendamos cerca de 10.000 passos por dia para você se manter em movimento e cuidar da saúde',
      unit: 'Passos',
    },
    exercise: {
      title: 'Com que frequência você se exercita?',
      description:
        'Escolha quantas sessões de esportes, cardio ou treino de força você planeja fazer por semana',
      sessionsAWeek: {
        zero: '0 sessões/semana',
        oneToThree: '1 a 3 sessões/semana',
        fourToSix: '4 a 6 sessões/semana',
        sevenPlus: '7+ sessões/semana',
      },
    },
    training: {
      title: 'Você treina atualmente ou planeja começar?',
      description:
        'Sem pressão — usaremos isso para personalizar suas metas de calorias e atividade',
      relaxedActivity: 'Nenhum treino ou atividade leve',
      lifting: 'Musculação',
      cardio: 'Cardio ou esportes recreativos',
      cardioAndLifting: 'Cardio e musculação',
    },
    amr: {
      title: 'Seu gasto energético total diário estimado',
      description:
        'O GETD é o número de calorias que você queima em um dia inteiro, incluindo movimento e exercício. É disso que você precisa para manter o peso atual.',
    },
    workouts: {
      title: 'Incluir as calorias dos treinos na sua meta diária?',
      include: {
        title: 'Sim, incluir as calorias dos treinos',
        description: 'Sua meta diária se ajusta às calorias queimadas durante o exercício',
      },
      keepSeparate: {
        title: 'Não, manter separado',
        description:
          'Sua meta diária fica fixa, com base no seu nível de atividade estimado. As calorias queimadas continuam sendo registradas.',
      },
    },
    diet: {
      title: 'Qual é o seu tipo de dieta?',
      balanced: {
        title: 'Equilibrada',
        description: 'Uma mistura equilibrada de carboidratos, proteína e gordura',
      },
      lowCarb: {
        title: 'Low carb',
        description: 'Menos carboidratos, mais proteína e gordura',
      },
      keto: {
        title: 'Cetogênica',
        description: 'Muito pouco carboidrato, muita gordura',
      },
      highProtein: {
        title: 'Alta em proteína',
        description: 'Proteína extra para ganhar e manter músculos',
      },
      lowFat: {
        title: 'Baixa em gordura',
        description: 'Menos gordura, refeições mais leves',
      },
      vegetarian: {
        title: 'Vegetariana',
        description: 'Dieta à base de plantas, sem carne nem peixe',
      },
    },
    recommended: 'Recomendado',
    mealRouting: {
      title: 'A que horas você costuma fazer a primeira e a última refeição do dia?',
    },
    speed: {
      recommendation: 'O ritmo recomendado segue as diretrizes de saúde pública para adultos.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analisando suas informações...',
        creatingPersonalizedPlan: 'Criando seu plano personalizado...',
        allSet: 'Tudo pronto',
        planReady: 'Seu plano está pronto!',
      },
      title: 'Personalizando seu programa',
      customizingHealthPlan: 'Adaptando seu plano pessoal',
      applyingBmrFormula: 'Aplicando a fórmula de TMB',
      estimatingYourMetabolicAge: 'Estimando sua idade metabólica',
      finalizingResults: 'Finalizando os resultados',
    },
  },
};
