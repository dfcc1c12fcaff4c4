export const fastingTexts = {
  fasting: {
    title: 'Jejum',
    plan: 'Plano {{value}}',
    yourFasts: 'Seus jejuns',
    hereWillBeYourFastingHistory: 'Seu histórico de jejum vai aparecer aqui',
    startFast: 'Iniciar jejum',
    endFast: 'Encerrar jejum',
    youFastEndsIn: 'Seu jejum termina em',
    extraFastingTime: 'Tempo extra de jejum',
    youFastedFor: 'Em jejum há',
    untilNextFasting: 'Até o próximo jejum',
    sinceLastFasting: 'Desde o último jejum',
    timeToFast: 'Hora de jejuar',
    fastingUntil: '{{fastingHours}}h de jejum, até {{fastingUntil}}',
    fastingEnded: '{{fastingHours}}h de jejum, fim: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}}h para comer, até {{eatingUntil}}',
    eatingEnded: '{{eatingHours}}h para comer, fim: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}}h até seu corpo começar a queimar gordura',
    yourBodySwitchesToFatBurning: 'Seu corpo começa a queimar gordura',
    fatBurningHours: '~{{hours}}h queimando gordura',
    enjoyYourMealsAndStart: 'Aproveite suas refeições e inicie o jejum quando quiser',
    startFastWhenYouReady: 'Inicie o jejum quando quiser',
    nowEat: '🍎 Coma!',
    nowFast: '🔥 Jejue!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Ative as notificações</bold> para alcançar suas metas de jejum',
    fastingPlans: 'Planos de jejum',
    modals: {
      intro: {
        title: 'A noite é o melhor momento para começar o jejum',
        gotIt: 'Entendi',
        description:
          'Pule uma refeição principal e deixe a noite fazer a maior parte do trabalho. Você vai dormir durante o trecho mais longo do jejum.',
      },
      fastingStartTime: {
        title: 'O jejum começa no fim da sua última refeição',
        todayAt: 'Hoje às {{at}}',
        anotherTime: 'Outro horário',
      },
      lastEating: {
        title: 'Quando você comeu pela última vez?',
        description: 'Esse será o horário de início do seu próximo jejum',
      },
      fastingEnd: {
        title: 'Quando seu jejum terminou?',
        description: 'Esse será o início da sua janela de alimentação',
        recordFast: 'Registrar jejum',
      },
      fastingLessGoal: {
        description:
          'Você ainda não alcançou sua meta. Tem certeza de que deseja encerrar o jejum?',
      },
      fastingLess9: {
        description:
          'Um intervalo de menos de 9 horas entre as refeições não conta como jejum e não aparece no seu histórico.',
        cancelThisFast: 'Cancelar este jejum',
      },
      longFasting: {
        title: 'Jejum muito longo',
        description:
          'Você está mesmo em jejum há {{hours}} horas? Um jejum tão longo exige acompanhamento médico.',
        yes: 'Sim',
      },
    },
    endThisFast: 'Encerrar este jejum?',
    continueFast: 'Continuar jejum',
    changeEndTime: 'Mudar horário de término',
    totalFastingTime: 'Tempo total de jejum',
    hrsMin: '<mono>{{hrs}}</mono> h  <mono>{{min}}</mono> min',
    fatBurnDuration: '🔥 Queima de gordura: ~{{hours}}<mono>{{minutes}}</mono>\u00a0min',
    hrs: '<mono>{{hours}}</mono>\u00a0h\u00a0\u00a0',
    goalNotReached: 'Você não alcançou sua meta de jejum intermitente',
    great: 'Ótimo!',
    alert: {
      title: 'Tem certeza de que deseja registrar uma refeição?',
      description: 'Você está no seu período de jejum intermitente',
    },
    notifications: {
      fasting: {
        completeTitle: 'O período de jejum acabou💯',
        completeDescription: 'O acesso à comida está liberado',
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
          title: 'No jejum, o que importa é quando você come, não o que você come',
          include: 'Inclui',
          sleepTime: 'Tempo de sono',
          fastingPeriod: 'Período de jejum',
          avoidConsuming: 'Evite consumir calorias',
          eatingPeriod: 'Período para comer',
          enjoyMeals: 'Aproveite as refeições',
          supportedBy: 'Apoiado por <bold>16.473</bold> especialistas',
          description:
            'O jejum intermitente é um padrão alimentar que alterna períodos de jejum e de alimentação',
          weOffer: 'O que você encontra aqui se baseia na ciência e se adapta a você',
        },
        stages: {
          title: 'Fases do período de jejum',
          description: 'Durante o jejum, o corpo passa por várias fases',
          '11ofFasting': '11–12 h de jejum',
          transition: 'Transição para o modo de jejum',
          '12ofFasting': '12+ h de jejum',
          deepFasting: 'Jejum profundo e cetose',
          whenTheBody:
            'Quando seu corpo gasta a glicose da última refeição, ele recorre às reservas de gordura',
          theBodyEnters:
            'Aos poucos, seu corpo começa a transformar gordura em corpos cetônicos e a usá-los como energia. A cetose completa costuma levar mais de um dia.',
          rememberThat:
            'Para você, essas fases podem começar mais cedo ou mais tarde. Não jejue se tiver menos de 18 anos, na gravidez, durante a amamentação nem depois de um transtorno alimentar; se tiver diabetes ou tomar remédios, fale antes com seu médico.',
        },
        plans: {
          title: 'Escolha seu plano de jejum',
          descriptionTwo: 'Seu jejum, suas regras. Escolha o que funciona melhor para você',
          recommended: 'Recomendado',
          sixteenEight:
            'O plano de jejum mais popular e equilibrado. 16 horas de jejum, 8 horas para comer. Um ritmo fácil para começar a jejuar sem estresse',
          fourteenTen:
            'Comece a jejuar aos poucos: 14 horas de jejum e uma janela de 10 horas para comer',
          twentyFour: '20 horas de jejum. 1 a 2 refeições por dia em uma janela de 4 horas',
          twentyTwoTwo: '22 horas de jejum. Uma refeição por dia em uma janela de 2 horas',
        },
        schedule: {
          title: 'Sua rotina de jejum',
          fasting: 'Jejum',
          eating: 'Alimentação',
          eatingWindowStart: 'Início da janela de alimentação',
          mostOften:
            'A maioria das pessoas pula o café da manhã ou o jantar, ou come só uma ou duas vezes por dia, conforme o plano. Para saber qual refeição pular, comece escolhendo o horário da primeira.',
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
      description: 'Nosso plano mais popular! 16 horas de jejum, 8 horas para comer',
    },
    twentyFour: {
      description: '20 horas de jejum. 1 a 2 refeições por dia em uma janela de 4 horas',
    },
    twentyTwoTwo: {
      description: '22 horas de jejum. Uma refeição por dia em uma janela de 2 horas',
    },
    sixOne: {
      description: 'Um dia de jejum por semana. No máximo 500 calorias no dia de jejum',
    },
    fiveTwo: {
      description:
        'Dois dias de jejum por semana, com dois dias de intervalo entre eles. Não se esqueça de beber água',
    },
  },
};
