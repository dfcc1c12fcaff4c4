export const settingsTexts = {
  settings: {
    title: 'Definições',
    viewStatistics: 'Ver estatísticas',
    viewAll: 'Ver tudo',
    healthData: 'Dados de saúde',
    appSettings: 'Configurações do app',
    beginAgain: {
      title: 'Recomeçar',
      alert: {
        title: 'Recomeçar?',
        description:
          'Isso vai apagar seu progresso e todos os seus registros, e você poderá recalcular sua meta de calorias. Tem certeza de que deseja continuar?',
        startFresh: 'Começar do zero',
      },
    },
    stopFastingTracker: {
      title: 'Parar rastreador de jejum',
      alert: {
        title: 'Parar rastreador de jejum?',
        description: 'Isso vai parar o plano de jejum ativo. Você pode reiniciá-lo quando quiser.',
        stopPlan: 'Parar plano',
      },
    },
    burnedCalories: {
      title: 'Calorias queimadas',
      description: 'Somar atividades à meta diária',
    },
    metricSystem: {
      title: 'Sistema métrico',
      switch: {
        turnOff: 'Desative para usar unidades imperiais',
        turnOn: 'Ative para usar unidades métricas',
      },
    },
    language: 'Idioma',
    speech: 'Idioma da fala',
    account: 'Conta',
    signIn: 'Iniciar sessão',
    profile: 'Perfil',
    signOut: 'Terminar sessão',
    wantToSignOut: 'Quer terminar sessão?',
    other: 'OUTROS',
    rate: 'Avaliar o app',
    support: 'Falar com o suporte',
    termsConditions: 'Termos e condições',
    confidentiality: 'Política de privacidade',
    supportError: {
      title: 'Seu app de e-mail não está configurado',
      openMail: 'Abrir e-mail',
    },
    calorieGoal: {
      title: 'Meta de calorias',
      description:
        'Ao ajustar sua meta de calorias manualmente, lembre-se de que isso pode afetar sua perda de peso ou suas metas gerais de saúde.',
      kcalDay: 'kcal / dia',
      save: 'Salvar',
      alert: {
        title: 'Meta muito baixa',
        description:
          'Por motivos de saúde, a meta diária de calorias deve ser de pelo menos 1500 kcal para mulheres e 1800 kcal para homens. Escolha uma meta maior para continuar.',
        gotIt: 'Entendi',
      },
      unsafe: 'Com sua meta diária atual, você pode perder mais peso do que é saudável.',
      raise: 'Aumentar para {{value}}',
      keep: 'Manter {{value}}',
    },
    fastingReminders: 'Lembretes de jejum',
    macrosView: {
      title: 'Exibição de macros',
      description: 'Toque no mascote para ver seus macros em detalhes',
    },
  },
  deleteAccount: {
    title: 'Excluir conta',
    areYouSure: 'Tem certeza de que deseja excluir sua conta?',
    intro:
      'Isto vai apagar imediatamente todos os seus dados na app, sem possibilidade de recuperação.',
    deviceTitle: 'Apagar todos os dados deste dispositivo?',
    accountStays:
      'Se tiver uma conta, ela mantém-se. Para a apagar também, inicie sessão primeiro.',
    signedOutTitle: 'A sua sessão foi terminada',
    signedOutDescription:
      'A sua conta não foi apagada e está tudo aqui. Inicie sessão de novo e apague-a depois.',
    errorTitle: 'Ocorreu um erro ao eliminar a sua conta.',
    errorOk: 'OK',
    errorSupport: 'Suporte',
    description: 'As suas fotos e a sua conta também são apagadas.',
  },
  catReview: 'Que tal uma avaliação? Miau-miau...',
  tryNewLook: 'Experimente um novo visual!',
  customizeYourTracking: 'Personalize seu acompanhamento',
  customizeYourTrackingFirstDescription:
    'O pato tem novos amigos! Diga oi para o castor, a capivara, o panda, o gato e o alienígena.',
  customizeYourTrackingDescriptionSecond2:
    'Toque no botão “Pata” e escolha seu visual favorito — vamos lá!',
};
