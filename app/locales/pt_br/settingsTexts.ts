export const settingsTexts = {
  settings: {
    title: 'Configurações',
    viewStatistics: 'Ver estatísticas',
    viewAll: 'Ver tudo',
    healthData: 'Dados de saúde',
    appSettings: 'Configurações do app',
    beginAgain: {
      title: 'Recomeçar',
      alert: {
        title: 'Recomeçar?',
        description:
          'Isso vai resetar seu progresso: todos os seus registros serão apagados e você poderá recalcular sua meta de calorias. Tem certeza de que deseja continuar?',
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
      description: 'Somar atividades à sua meta diária',
    },
    metricSystem: {
      title: 'Sistema métrico',
      switch: {
        turnOff: 'Desative para usar unidades imperiais',
        turnOn: 'Ative para usar unidades métricas',
      },
    },
    language: 'Idioma',
    speech: 'Fala',
    account: 'Conta',
    signIn: 'Entrar',
    profile: 'Perfil',
    signOut: 'Sair',
    wantToSignOut: 'Quer sair?',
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
      'Isso vai excluir imediatamente todos os seus dados no app, sem possibilidade de recuperação.',
    deviceTitle: 'Excluir todos os dados deste dispositivo?',
    accountStays:
      'Se você tiver uma conta, ela será mantida. Para excluí-la também, entre nela primeiro.',
    signedOutTitle: 'Sua sessão foi encerrada',
    signedOutDescription:
      'Sua conta não foi excluída e tudo continua aqui. Entre de novo e depois exclua a conta.',
    errorTitle: 'Ocorreu um erro ao excluir sua conta.',
    errorOk: 'OK',
    errorSupport: 'Suporte',
    description: 'Suas fotos e sua conta também serão excluídas.',
  },
  catReview: 'Que tal uma avaliação? Miau-miau...',
  tryNewLook: 'Experimente um novo visual!',
  customizeYourTracking: 'Personalize seu acompanhamento',
  customizeYourTrackingFirstDescription:
    'O pato tem novos amigos! Diga oi para o castor, a capivara, o panda, o gato e o alienígena.',
  customizeYourTrackingDescriptionSecond2:
    'Toque no botão “Pata” e escolha seu visual favorito — vamos lá!',
};
