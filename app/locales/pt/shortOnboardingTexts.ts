export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Calorias e macros.\nDe forma simples.',
    },
    getStarted: 'Começar',
    gender: {
      title: 'Qual é o seu sexo?',
      description:
        'O sexo biológico ajuda-nos a personalizar os seus resultados, tendo em conta diferenças de metabolismo, massa muscular e hormonas',
    },
    height: {
      title: 'Qual é a sua altura?',
    },
    weight: {
      title: 'Qual é o seu peso atual?',
    },
    targetWeight: {
      title: 'Qual é o seu peso objetivo?',
    },
    bmr: {
      title: 'A sua Taxa Metabólica Basal estimada',
      description:
        'A TMB é o número de calorias de que o seu corpo precisa em repouso, só para funcionar. O movimento e o exercício somam-se a ela.',
    },
    activityLevel: {
      title: 'Qual é o seu nível de atividade?',
      description:
        'Escolha o seu nível de atividade diária fora do exercício, como no trabalho, nos passatempos e no dia a dia',
      sedentary: {
        title: 'Sedentário',
        description: 'Normalmente, menos de 5.000 passos/dia',
      },
      moderately: {
        title: 'Moderadamente ativo',
        description: 'Normalmente, 5.000–15.000 passos/dia',
      },
      veryActive: {
        title: 'Muito ativo',
        description: 'Normalmente, mais de 15.000 passos/dia',
      },
    },
    stepGoal: {
      title: 'Defina a sua meta diária de passos',
      description:
        'Recomendamos cerca de 10.000 passos por dia para se manter em movimento e cuidar da saúde',
      unit: 'Passos',
    },
    exercise: {
      title: 'Com que frequência faz exercício?',
      description:
        'Escolha quantas sessões de desporto, cardio ou treino de força planeia fazer por semana',
      sessionsAWeek: {
        zero: '0 sessões/semana',
        oneToThree: '1–3 sessões/semana',
        fourToSix: '4–6 sessões/semana',
        sevenPlus: '7+ sessões/semana',
      },
    },
    training: {
      title: 'Está a treinar ou planeia começar?',
      description:
        'Sem pressão — usamos isto para personalizar as suas metas de calorias e atividade',
      relaxedActivity: 'Nenhum ou atividade leve',
      lifting: 'Musculação',
      cardio: 'Cardio ou desporto recreativo',
      cardioAndLifting: 'Cardio e musculação',
    },
    amr: {
      title: 'O seu Gasto Energético Diário Total estimado',
      description:
        'O TDEE é o número de calorias que queima num dia inteiro, incluindo movimento e exercício. É disto que precisa para manter o seu peso atual.',
    },
    workouts: {
      title: 'Incluir as calorias dos treinos na sua meta diária?',
      include: {
        title: 'Sim, incluir as calorias dos treinos',
        description: 'A sua meta diária ajusta-se às calorias queimadas durante o exercício',
      },
      keepSeparate: {
        title: 'Não, manter em separado',
        description:
          'A sua meta diária fica fixa, com base no seu nível de atividade estimado. As calorias queimadas continuam a ser registadas.',
      },
    },
    diet: {
      title: 'Qual é o seu tipo de dieta?',
      balanced: {
        title: 'Equilibrada',
        description: 'Uma combinação equilibrada de hidratos de carbono, proteína e gordura',
      },
      lowCarb: {
        title: 'Baixa em hidratos de carbono',
        description: 'Menos hidratos de carbono, mais proteína e gordura',
      },
      keto: {
        title: 'Dieta cetogénica',
        description: 'Muito poucos hidratos de carbono, muita gordura',
      },
      highProtein: {
        title: 'Rica em proteína',
        description: 'Proteína extra para ganhar e manter músculo',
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
      recommendation: 'O ritmo recomendado segue as orientações de saúde pública para adultos.',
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
