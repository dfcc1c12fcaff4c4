export const fastingTexts = {
  fasting: {
    title: 'Jejum',
    plan: 'Plano {{value}}',
    yourFasts: 'Os seus jejuns',
    hereWillBeYourFastingHistory: 'O seu histórico de jejum vai aparecer aqui',
    startFast: 'Iniciar jejum',
    endFast: 'Terminar jejum',
    youFastEndsIn: 'O seu jejum termina em',
    extraFastingTime: 'Tempo extra de jejum',
    youFastedFor: 'Em jejum há',
    untilNextFasting: 'Até ao próximo jejum',
    sinceLastFasting: 'Desde o último jejum',
    timeToFast: 'Hora de jejuar',
    fastingUntil: '{{fastingHours}}h de jejum, fim: {{fastingUntil}}',
    fastingEnded: '{{fastingHours}}h de jejum, terminou: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}}h para comer, fim: {{eatingUntil}}',
    eatingEnded: '{{eatingHours}}h para comer, terminou: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}}h até o seu corpo começar a queimar gordura',
    yourBodySwitchesToFatBurning: 'O seu corpo começa a queimar gordura',
    fatBurningHours: '~{{hours}}h a queimar gordura',
    enjoyYourMealsAndStart: 'Desfrute das refeições e inicie o jejum quando quiser',
    startFastWhenYouReady: 'Inicie o jejum quando quiser',
    nowEat: '🍎 Coma!',
    nowFast: '🔥 Jejue!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Ative as notificações</bold> para atingir os seus objetivos de jejum',
    fastingPlans: 'Planos de jejum',
    modals: {
      intro: {
        title: 'A noite é a melhor altura para começar o jejum',
        gotIt: 'Entendi',
        description:
          'Salte uma refeição principal e deixe a noite fazer a maior parte do trabalho. A parte mais longa do jejum passa-se a dormir.',
      },
      fastingStartTime: {
        title: 'O jejum começa no fim da sua última refeição',
        todayAt: 'Hoje às {{at}}',
        anotherTime: 'Outra hora',
      },
      lastEating: {
        title: 'Quando comeu pela última vez?',
        description: 'O seu próximo jejum começa a contar a partir daí',
      },
      fastingEnd: {
        title: 'Quando terminou o seu jejum?',
        description: 'A janela de alimentação começa a contar a partir daí',
        recordFast: 'Registar jejum',
      },
      fastingLessGoal: {
        description:
          'Ainda não atingiu o seu objetivo. Tem a certeza de que quer terminar o jejum?',
      },
      fastingLess9: {
        description:
          'Um intervalo de menos de 9 horas entre refeições não conta como jejum e não aparece no seu histórico.',
        cancelThisFast: 'Cancelar este jejum',
      },
      longFasting: {
        title: 'Jejum muito longo',
        description:
          'Está mesmo em jejum há {{hours}} h? Um jejum tão longo requer acompanhamento médico.',
        yes: 'Sim',
      },
    },
    endThisFast: 'Terminar este jejum?',
    continueFast: 'Continuar jejum',
    changeEndTime: 'Mudar a hora do fim',
    totalFastingTime: 'Tempo total de jejum',
    hrsMin: '<mono>{{hrs}}</mono> h  <mono>{{min}}</mono> min',
    fatBurnDuration: '🔥 Queima de gordura: ~{{hours}}<mono>{{minutes}}</mono>\u00a0min',
    hrs: '<mono>{{hours}}</mono>\u00a0h\u00a0\u00a0',
    goalNotReached: 'Não atingiu o seu objetivo de jejum intermitente',
    great: 'Ótimo!',
    alert: {
      title: 'Tem a certeza de que quer registar uma refeição?',
      description: 'Está no seu período de jejum intermitente',
    },
    notifications: {
      fasting: {
        completeTitle: 'O período de jejum acabou💯',
        completeDescription: 'O acesso à comida está aberto',
      },
      eating: {
        completeTitle: 'Hora do jejum🔥',
        completeDescription: 'Inicie o jejum para alcançar os resultados que deseja',
      },
    },
    onboarding: {
      title: 'Jejum intermitente',
      pages: {
        about: {
          title: 'No jejum, o que conta é quando come, não o que come',
          include: 'Inclui',
          sleepTime: 'Tempo de sono',
          fastingPeriod: 'Período de jejum',
          avoidConsuming: 'Evite ingerir calorias',
          eatingPeriod: 'Período para comer',
          enjoyMeals: 'Desfrute das refeições',
          supportedBy: 'Apoiado por <bold>16.473</bold> especialistas',
          description:
            'O jejum intermitente é um padrão alimentar que alterna períodos de jejum com períodos de alimentação',
          weOffer: 'O que encontra aqui baseia-se na ciência e adapta-se a si',
        },
        stages: {
          title: 'Fases do período de jejum',
          description: 'Durante o jejum, o corpo passa por várias fases',
          '11ofFasting': '11–12 h de jejum',
          transition: 'Transição para o modo de jejum',
          '12ofFasting': '12+ h de jejum',
          deepFasting: 'Jejum profundo e cetose',
          whenTheBody:
            'Quando o seu corpo gasta a glicose da última refeição, recorre às reservas de gordura',
          theBodyEnters:
            'Aos poucos, o seu corpo começa a transformar gordura em corpos cetónicos e a usá-los como energia. A cetose completa demora muitas vezes mais de um dia.',
          rememberThat:
            'No seu caso, estas fases podem começar mais cedo ou mais tarde. Não jejue com menos de 18 anos, na gravidez, durante a amamentação nem depois de uma perturbação alimentar; se tem diabetes ou toma medicamentos, fale primeiro com o seu médico.',
        },
        plans: {
          title: 'Escolha o seu plano de jejum',
          descriptionTwo: 'O seu jejum, as suas regras. Escolha o que funciona melhor para si',
          recommended: 'Recomendado',
          sixteenEight:
            'O plano de jejum mais popular e equilibrado. 16 horas de jejum, 8 horas para comer. Um ritmo fácil para começar a jejuar sem stress',
          fourteenTen:
            'Comece a jejuar aos poucos: 14 horas de jejum e uma janela de 10 horas para comer',
          twentyFour: '20 horas de jejum. 1–2 refeições por dia numa janela de 4 horas',
          twentyTwoTwo: '22 horas de jejum. Uma refeição por dia numa janela de 2 horas',
        },
        schedule: {
          title: 'O seu horário de jejum',
          fasting: 'Jejum',
          eating: 'Alimentação',
          eatingWindowStart: 'Início da janela de alimentação',
          mostOften:
            'A maioria das pessoas salta o pequeno-almoço ou o jantar, ou come apenas uma ou duas vezes por dia, conforme o plano. Para saber que refeição saltar, comece por escolher a hora da primeira.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description:
        'Comece a jejuar aos poucos: 14 horas de jejum e uma janela de 10 horas para comer',
    },
    sixteenEight: {
      description: 'O nosso plano mais popular! 16 horas de jejum, 8 horas para comer',
    },
    twentyFour: {
      description: '20 horas de jejum. 1–2 refeições por dia numa janela de 4 horas',
    },
    twentyTwoTwo: {
      description: '22 horas de jejum. Uma refeição por dia numa janela de 2 horas',
    },
    sixOne: {
      description: 'Um dia de jejum por semana. No máximo, 500 calorias no dia de jejum',
    },
    fiveTwo: {
      description: 'Dois dias de jejum por semana, com dois dias de intervalo. Beba água',
    },
  },
};
