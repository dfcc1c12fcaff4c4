export const onboardingTexts = {
  onboarding: {
    next: 'Próximo',
    skip: 'Pular',
    pagesUpdated: {
      intro: {
        title: 'Rastreador de nutrição Dovu',
        description: 'Fotografe sua refeição para registrar alimentos, calorias e macros na hora.',
        subDescription: 'Sem digitar nada!',
        thatGood: 'Boa!',
        alreadyHaveAccount: 'Já tem uma conta?',
        signIn: 'Entrar',
      },
      gender: {
        title: 'Escolha seu gênero',
        description: 'Usamos essa informação para estimar melhor de quantas calorias você precisa',
        male: 'Masculino',
        female: 'Feminino',
        preferNotToAnswer: 'Prefiro não responder',
      },
      activityLevel: {
        title: 'Qual é o seu nível de atividade no dia a dia?',
        description: 'Isso nos ajuda a estimar quantas calorias seu corpo queima por dia',
        sedentary: {
          title: 'Mais sentado(a)',
          description: 'Trabalho de escritório, pouco movimento',
        },
        lowActive: {
          title: 'Movimento leve',
          description: 'Algumas caminhadas, compras, tarefas de casa',
        },
        active: {
          title: 'Ativo(a)',
          description: 'Em pé durante a maior parte do dia',
        },
        veryActive: {
          title: 'Muito ativo(a)',
          description: 'Trabalho físico ou treino pesado todo dia',
        },
      },
      before: {
        title: 'Você já contou calorias?',
        tried: 'Já tentei antes',
        never: 'Nunca',
        stillDoing: 'Estou contando agora',
      },
      goal: {
        title: 'Qual é a sua meta principal?',
        loseWeight: 'Perder peso',
        maintainCurrentWeight: 'Manter meu peso',
        gainWeight: 'Ganhar peso',
      },
      motivation: {
        title: 'O que você quer melhorar?',
        lookBetter: 'Minha aparência',
        feelMoreConfident: 'Minha confiança',
        improveOverallHealth: 'Minha saúde em geral',
        haveMoreEnergy: 'Ter mais energia',
        reduceStress: 'Reduzir o estresse',
        supportMyImmuneHealth: 'Reforçar minha imunidade',
        improveFocusAndClarity: 'Melhorar o foco e a clareza',
        detoxAndReset: 'Fazer um detox e recomeçar',
        prepareForSpecialEvent: 'Me preparar para uma ocasião especial',
      },
      weAreHere: {
        title: 'Estamos aqui por você!',
        soundsGreat: 'Que ótimo',
        description:
          'Alguns dias serão fáceis, outros não. Estaremos com você em todos eles, até a sua meta.',
      },
      longTerm: {
        title: 'O Dovu traz resultados duradouros',
        subDescription:
          '80% das pessoas que usam Dovu mantêm o progresso estável mesmo após 6 meses',
      },
      birthday: {
        title: 'Em que ano você nasceu?',
        description: 'Saber sua idade nos ajuda a personalizar seu plano de jejum',
      },
      units: {
        title: 'Quais unidades você usa?',
        description: 'O sistema de medidas que você escolher vale para todas as medições no app',
        metric: 'Métrico (m, kg, ml)',
        imperial: 'Imperial (ft, lb, fl oz)',
      },
      height: {
        title: 'Qual é a sua altura?',
        description: 'Pode ser aproximada',
      },
      weight: {
        title: 'Qual é o seu peso?',
        description: 'Pode ser aproximado',
      },
      targetWeight: {
        title: 'Informe seu peso-alvo',
        description: 'Assim fica mais fácil acompanhar seu progresso',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Perder <highlight>{{value}}</highlight> é uma meta realista — e mais fácil do que você imagina',
          gainWeight:
            'Ganhar <highlight>{{value}}</highlight> é uma meta realista — e mais fácil do que você imagina',
          maintainCurrentWeight:
            'Manter <highlight>{{value}}</highlight> é mais fácil do que você imagina',
        },
        description:
          '92% dos usuários dizem que o progresso com o Dovu é visível — e que os resultados duram',
        imReadyToStart: 'Estou pronto(a) para começar',
      },
      workouts: {
        title: 'Com que frequência você treina?',
        description: 'Isso nos ajuda a calcular melhor de quantas calorias você precisa por dia',
        regularly: {
          title: 'Regularmente',
          description: '3 a 5 vezes por semana ou mais',
        },
        sometimes: {
          title: 'Às vezes',
          description: '1 a 2 vezes por semana',
        },
        rarelyOrNever: {
          title: 'Raramente ou nunca',
          description: 'Menos de uma vez por semana',
        },
      },
      speed: {
        titles: {
          default: 'Em que ritmo você quer alcançar sua meta?',
          maintainCurrentWeight: 'Seu peso pode variar naturalmente',
        },
        sliderTitles: {
          loseWeight: 'Ritmo de perda de peso por semana',
          gainWeight: 'Ritmo de ganho de peso por semana',
        },
        slow: 'Lento',
        recommended: 'Recomendado',
        optimal: 'Ideal',
        fast: 'Rápido',
        dangerous: 'Perigoso',
        notes: {
          loseWeight:
            'Perder {{value}} por semana é um ritmo seguro e sustentável para a maioria das pessoas',
          gainWeight:
            'Ganhar peso rápido ({{value}}/semana) pode acelerar os resultados, mas também aumentar o ganho de gordura',
          maintainCurrentWeight:
            'Ele pode variar {{value}} ao longo da semana. Em pessoas saudáveis, isso é normal e não significa ganhar ou perder gordura',
        },
      },
      addCalories: {
        title: 'Devemos ajustar as calorias quando você se exercita?',
        description: 'Isso ajuda a não comer de menos nos dias ativos',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Com orientação, as pessoas perdem mais peso do que sozinhas',
          gainWeight: 'Com orientação, as pessoas ganham mais peso do que sozinhas',
          maintainCurrentWeight:
            'Com orientação, é duas vezes mais fácil manter o peso do que por conta própria',
        },
        description:
          'Nossos usuários contam que o app os ajudou a alcançar resultados duradouros na perda de peso.',
        note: 'O Dovu ajuda você a seguir um plano e a não desistir dele',
        goingSoloDesc: 'Por conta própria',
        withDovuDesc: 'Com Dovu',
      },
      trackNutrition: {
        title: 'Quanta constância você quer ter?',
        description: 'Até sequências curtas criam hábitos fortes',
        days50: {
          title: '50 dias seguidos',
          description: 'Fantástico',
        },
        days30: {
          title: '30 dias seguidos',
          description: 'Incrível',
        },
        days14: {
          title: '14 dias seguidos',
          descriptionUpd: 'Ótimo',
        },
        days7: {
          title: '7 dias seguidos',
          description: 'Bom',
        },
      },
      habit: {
        title: 'A constância cria o hábito',
        description:
          'Escolha um momento para registrar e repita todos os dias. Logo vai ser tão normal quanto escovar os dentes.',
        gotIt: 'Entendi!',
      },
      trackMeals: {
        title: 'Como você planeja registrar suas refeições?',
        everyMeal: {
          title: 'Todas as refeições',
          description: 'Com lanches e bebidas',
        },
        onlyMainMeals: {
          title: 'Só as refeições principais',
          description: 'Café da manhã, almoço e jantar',
        },
        whenIRemember: {
          title: 'Quando eu lembrar',
          description: 'Um lembrete ou outro vai ajudar',
        },
        occasionally: {
          title: 'De vez em quando',
          description: 'Só para conferir às vezes',
        },
      },
      ultimateChoice: {
        title:
          'Mais de <highlight>200 MILHÕES</highlight> de registros alimentares alimentam a IA do Dovu',
        description:
          'Registros de usuários reais ajudam o Dovu a estimar calorias com 92% de precisão',
      },
      badEatingHabits: {
        title: 'Quais hábitos você quer melhorar?',
        iLoveChocolateAndCandy: 'Amo chocolate e doces',
        sodaIsMyBestFriend: 'Refrigerante é meu melhor amigo',
        iConsumeALotOfSaltyFood: 'Como muita comida salgada',
        imAMidnightSnacker: 'Ataco a geladeira à noite',
        junkFoodIsMyGuiltyPleasure: 'Fast food é minha tentação',
        iEatWheneverIFeelBad: 'Quando me sinto mal, eu como',
        iTendToOvereat: 'Costumo comer demais',
        iWantsSayNoToADrink: 'Não consigo recusar uma bebida',
        noneOfTheAbove: 'Nenhuma das anteriores',
      },
      dietType: {
        title: 'Qual é o seu tipo de dieta?',
        description: 'Usaremos isso para ajustar seu plano personalizado',
        balanced: {
          title: 'Equilibrada',
          description: 'Um pouco de tudo, nada proibido',
        },
        lowCarb: {
          title: 'Low carb',
          description: 'Menos pão, massa e açúcar',
        },
        keto: {
          title: 'Keto',
          description: 'Quase sem carboidratos, muita gordura',
        },
        highProtein: {
          title: 'Alta em proteína',
          description: 'Mais carne, peixe, ovos e feijão',
        },
        lowFat: {
          title: 'Baixa em gordura',
          description: 'Alimentos magros, pouco óleo e manteiga',
        },
        vegetarian: {
          title: 'Vegetariana',
          description: 'Sem carne nem peixe',
        },
        balancedDescription: 'Fácil de manter, em casa e no restaurante',
        lowCarbDescription: 'Energia constante, com menos doces e amidos',
        ketoDescription: 'Um plano rigoroso para quem não sente falta de pão',
        highProteinDescription: 'Sacia por mais tempo e cuida dos seus músculos',
        lowFatDescription: 'Refeições mais leves em porções maiores',
      },
      dietaryRestriction: {
        title: 'Você tem alguma restrição alimentar que devamos conhecer?',
        lactoseFree: 'Sem lactose',
        sugarFree: 'Sem açúcar',
        glutenFree: 'Sem glúten',
        nutFree: 'Sem castanhas, nozes nem amendoim',
        none: 'Nenhuma',
      },
      clock: {
        title: 'Como comemos importa tanto quanto quando comemos',
        description:
          'Com horários regulares, você chega à mesa com fome, mas não morrendo de fome.',
        gotIt: 'Entendi!',
      },
      countMeals: {
        title: 'Quantas refeições você faz por dia?',
      },
      fasting: {
        title: 'Você já tentou o jejum intermitente?',
        yeahIMDoingItNow: 'Sim, estou fazendo agora',
        yeahTriedItButNotAnymore: 'Sim, já tentei, mas parei',
        noButSoundsCool: 'Não, mas parece legal',
        nopeNoIdeaWhatThatIs: 'Não, nem sei o que é isso',
        nopeAndIMNotInterested: 'Não, e não tenho interesse',
      },
      mealRouting: {
        title: 'A que horas você costuma fazer a primeira e a última refeição do dia?',
        firstMeal: 'Primeira refeição',
        lastMeal: 'Última refeição',
      },
      where: {
        title: 'Você come fora?',
        onlyAtHome: 'Só em casa',
        sometimes: 'Às vezes',
        often: 'Com frequência',
      },
      notification: {
        title: 'Alcance sua meta com mais rapidez e facilidade 🚀',
        allowNotifications: 'Permitir notificações',
        description:
          'Um toque rápido na hora das refeições basta para manter os registros. Ative os lembretes e nós avisamos você.',
      },
      magic: {
        title: 'Personalizando seu programa',
        customizingHealthPlan: 'Adaptando seu plano pessoal',
        applyingBmrFormula: 'Aplicando a fórmula de TMB',
        estimatingYourMetabolicAge: 'Estimando sua idade metabólica',
        finalizingResults: 'Finalizando os resultados',
      },
      personalPlan: {
        title: 'Parabéns!',
        description: 'Seu plano personalizado está pronto!',
        youCanReach: 'Você pode chegar a',
        reachDate: '{{value}} até {{date}}!',
        kcalDay: 'kcal / dia',
        carbsPercent: 'Carboidratos ({{value}}%)',
        proteinPercent: 'Proteína ({{value}}%)',
        fatPercent: 'Gordura ({{value}}%)',
        youCanEditThisAnytime: 'Você pode editar isso quando quiser',
        howToReachYourGoals: 'Como alcançar suas metas',
        howToKeepYourWeight: 'Como manter o seu peso',
        youSeePositiveEffects: 'Logo você vai notar efeitos positivos na sua saúde',
        letsGetStarted: 'Vamos começar!',
        trackYourFood: 'Registre o que você come — crie o hábito',
        followYourDailyCalorieRecommendation: 'Siga sua recomendação diária de calorias',
        balanceYourCarbs: 'Equilibre carboidratos, proteína e gordura',
        reducedRiskOfDiabetes: 'Comer bem e se mexer mais pode reduzir o risco de diabetes tipo 2',
      },
      cheatMeal: {
        title: 'Quer comer um pouco mais no fim de semana?',
        description:
          'Às vezes, uma refeição livre no fim de semana facilita manter as metas. Mas é só uma ideia <bold>— seu plano, suas regras!</bold>',
        saturdaysSundays: 'Sim, aos sábados e domingos',
        fridaysSaturdaysSundays: 'Sim, às sextas, sábados e domingos',
        fridaysSaturdays: 'Sim, às sextas e sábados',
        noIdRatherNot: 'Não, prefiro não',
        notSureMaybe: 'Não sei, talvez',
      },
      weekdays: {
        title: 'Sem problema — vamos ajudar você a manter o rumo!',
        description:
          'No fim de semana, suas metas de calorias serão maiores, se o seu plano permitir. Aproveite a folga! Assim, perder peso leva mais tempo.',
        keepingDescription:
          'Se o seu plano permitir, suas metas de calorias serão maiores no fim de semana e um pouco menores nos outros dias. Aproveite a folga!',
        gainingDescription:
          'No fim de semana, suas metas de calorias serão maiores. Aproveite a folga!',
        cool: 'Legal',
        weekendCalorieGoals: 'Metas de calorias do fim de semana',
      },
      review: {
        title: 'Manda um carinho pra gente',
        appRatingBadge: {
          title: 'Avaliação geral na loja',
          description: 'Mais de 100 mil avaliações',
        },
        subtitle: 'O Dovu foi feito para pessoas como você',
        description: 'Aprovado por mais de 3.000.000 de usuários',
        textOne:
          'Eu sempre largava o diário alimentar no terceiro dia. Agora tiro uma foto 📸 e o almoço está registrado! Sem balança, sem procurar nada. Viciei!',
        textTwo:
          'O registro por foto do Dovu dá conta até do ensopado da minha avó! Corrijo um ingrediente de vez em quando e pronto. Hoje a família toda usa.',
        textThree:
          'Fotografo o prato antes da primeira garfada e pronto — o Dovu faz o resto! Leva poucos segundos. Finalmente sei o que eu como.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Com que frequência você comeu alimentos ricos em fibras na semana passada?',
        everyDay: 'Todos os dias',
        aFewTimes: 'Algumas vezes',
        rarely: 'Raramente',
        hardToRemember: 'Difícil lembrar',
      },
      energyDipsFrequency: {
        title: 'Você costuma ter quedas de energia?',
        daily: 'Todos os dias',
        fewTimesWeek: 'Algumas vezes por semana',
        rarely: 'Raramente',
        notSure: 'Não sei',
      },
      wakeRested: {
        title: 'Você acorda descansado(a)?',
        almostAlways: 'Quase sempre',
        often: 'Com frequência',
        sometimes: 'Às vezes',
        rarely: 'Raramente',
        never: 'Nunca',
      },
      dietAffectsSleep: {
        title: 'Sua alimentação afeta seu sono?',
        yes: 'Sim',
        sometimes: 'Às vezes',
        no: 'Não',
        dontKnow: 'Não sei',
      },
      goalApproach: {
        title: 'Como você gostaria de alcançar sua meta?',
        onMyOwn: 'Sozinho(a)',
        withPartner: 'Com outra pessoa',
        inGroup: 'Em grupo',
        notSureYet: 'Ainda não sei',
      },
      healthData: {
        button: 'Ativar sincronização',
        later: 'Mais tarde',
        descriptionAndroid:
          'Conecte o Health Connect para acompanhar automaticamente suas atividades, seus passos e as calorias queimadas — assim você tem dados precisos, controla melhor a dieta e alcança suas metas mais rápido',
      },
      healthConditions: {
        title: 'Você tem alguma destas condições?',
        description: 'Se sim, mostre seu plano ao seu médico antes de começar',
        depression: 'Depressão / ansiedade',
        highBloodPressure: 'Pressão alta',
        highCholesterol: 'Colesterol alto',
        heartDesease: 'Doença cardíaca',
        other: 'Outra',
        noneOfTheAbove: 'Nenhuma das anteriores',
      },
      diabetes: {
        title: 'Você tem diagnóstico de diabetes?',
        type1: 'Tipo 1',
        type2: 'Tipo 2',
        preDiabetes: 'Pré-diabetes',
        no: 'Não',
      },
      weightLossMedication: {
        title: 'Você toma algum medicamento para emagrecer?',
        description: 'Como Ozempic, Wegovy ou similares',
        yes: 'Sim',
        no: 'Não',
        consideringIt: 'Estou pensando nisso',
      },
      eatingDisorder: {
        title: 'Você tem um diagnóstico ativo de transtorno alimentar?',
        description: 'Isso inclui bulimia, anorexia ou similares',
        yes: 'Sim',
        no: 'Não',
      },
      empathy: {
        title: 'Obrigado por compartilhar',
        description:
          'Seu corpo e sua meta dão forma ao seu plano; mostre-o também ao seu médico. O Dovu vai ajudar você a criar hábitos mais saudáveis, uma refeição de cada vez.',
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
    mini: {
      intro: {
        title: 'Tudo certo!\nAgora vamos finalizar seu plano',
        description: 'Precisamos de mais alguns detalhes para configurar seu perfil',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Sua câmera agora é um rastreador de nutrição',
        },
        longTerm: {
          title: 'Esqueça a contagem manual.\nBasta fotografar sua refeição.',
          description:
            'Chega de pesar, procurar ou digitar — o Dovu registra calorias e macros com uma única foto',
        },
        unhealthyHealthy: {
          title: '“Não saudável” nem sempre significa mais calorias',
          description:
            'O Dovu mostra o que realmente há na sua comida — para você continuar comendo o que achava que teria de cortar',
        },
        weAreHere: {
          title: 'dos usuários do Dovu continuam firmes após seis meses',
          footnote: 'Com base em uma pesquisa com usuários do Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Meta e foco',
    bodyData: 'Dados corporais',
    lifestyle: 'Estilo de vida',
    eatingHabits: 'Hábitos alimentares',
  },
  gotIt: 'Entendi',
  custom: 'Personalizado',
  barrierDifficulties: {
    question1: {
      title: 'O que é mais difícil para você na hora de comer de forma saudável?',
      foodCravings: 'Vontade de comer',
      lateNightSnacking: 'Beliscar tarde da noite',
      unhealthyHabits: 'Hábitos pouco saudáveis',
      test: 'Experimentar',
    },
    question2: {
      title: 'O que mais atrapalha sua constância?',
      busySchedule: 'Rotina corrida',
      tooManyRestrictions: 'Restrições demais',
      lackOfSupport: 'Falta de apoio',
    },
    question3: {
      title: 'Qual é o seu maior desafio?',
      lackOfTime: 'Falta de tempo',
      cravings: 'Vontade de comer',
      stayingConsistent: 'Manter a constância',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Quais doces são mais difíceis de reduzir?',
      sodaOrSweetDrinks: 'Refrigerante ou bebidas açucaradas',
      junkFoodSnacks: 'Lanches pouco saudáveis',
      chocolateAndCandy: 'Chocolate e doces',
    },
    question2: {
      title: 'Qual hábito mais combina com você?',
      saltySnackCravings: 'Vontade de beliscar salgadinhos',
      lateNightSnacking: 'Beliscar tarde da noite',
      eatingWhenStressed: 'Comer quando estou sob estresse',
    },
    question3: {
      title: 'O que mais acontece com você?',
      tendToOvereat: 'Muitas vezes como mais do que pretendia',
      portionsGetTooBig: 'Minhas porções costumam ser maiores do que preciso',
      snackTooOften: 'Belisco com muita frequência',
    },
    question4: {
      title: 'Com que frequência você bebe álcool?',
      alcoholOften: 'Com frequência',
      alcoholSometimes: 'Às vezes',
      alcoholRarelyOrNever: 'Raramente ou nunca',
    },
  },
  eatingOutChallenge: {
    title: 'O que é mais difícil quando você come fora?',
    fewHealthy: 'Poucas opções saudáveis',
    nothingFine: 'Nada, tudo certo',
    notKnowingCalories: 'Não saber as calorias',
    portionsTooBig: 'Porções grandes demais',
  },
  calorieGuessing: {
    title: 'É fácil para você adivinhar as calorias de uma refeição?',
    haveNoIdea: 'Não faço ideia',
    easy: 'Fácil',
    moreOrLess: 'Mais ou menos',
    hard: 'Difícil',
  },
  orderingStyle: {
    title: 'Quando você pede comida, como escolhe?',
    balance: 'Equilibro sabor e saúde',
    healthiestOption: 'Escolho a opção mais saudável',
    goForTaste: 'Vou pelo sabor',
    dependsOnMood: 'Depende do meu humor',
  },
  alcoholRegularity: {
    title: 'Com que frequência você bebe álcool?',
    moreThanOnce: 'Mais de uma vez por semana',
    fewAMonth: 'Algumas vezes por mês',
    fewAYear: 'Algumas vezes por ano',
    doNotRemember: 'Não lembro da última vez',
  },
  alcoholAmount: {
    title: 'Quando você bebe, quanto costuma ser?',
    oneDrink: 'Só uma dose',
    twoToThree: 'Duas ou três',
    more: 'Mais do que isso',
    doNotDrink: 'Não bebo álcool',
  },
  alcoholInsight: {
    title: 'Bebidas contam em dobro',
    subtitle:
      'O álcool traz calorias por si só e pela comida que o acompanha. As duas coisas passam facilmente despercebidas.',
    note: 'Fonte: Kwok et al., British Journal of Nutrition (2019)',
  },
};
