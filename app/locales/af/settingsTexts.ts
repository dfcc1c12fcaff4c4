export const settingsTexts = {
  settings: {
    title: 'Instellings',
    viewStatistics: 'Bekyk statistiek',
    viewAll: 'Sien alles',
    healthData: 'Gesondheidsdata',
    appSettings: 'App-instellings',
    beginAgain: {
      title: 'Begin weer',
      alert: {
        title: 'Begin weer?',
        description:
          'Dit skrap jou vordering en al jou rekords, en laat jou jou kalorie-doelwit herbereken. Is jy seker jy wil voortgaan?',
        startFresh: 'Begin van voor',
      },
    },
    stopFastingTracker: {
      title: 'Stop vasopsporing',
      alert: {
        title: 'Stop vasopsporing?',
        description: 'Dit stop die aktiewe vasplan. Jy kan dit enige tyd herbegin',
        stopPlan: 'Stop plan',
      },
    },
    burnedCalories: {
      title: 'Kalorieë verbrand',
      description: 'Voeg aktiwiteit by jou daaglikse doel',
    },
    metricSystem: {
      title: 'Metrieke stelsel',
      switch: {
        turnOff: 'Skakel af om imperiale eenhede te gebruik',
        turnOn: 'Skakel aan om metrieke eenhede te gebruik',
      },
    },
    language: 'Taal',
    speech: 'Spraak',
    account: 'Rekening',
    signIn: 'Meld aan',
    profile: 'Profiel',
    signOut: 'Meld af',
    wantToSignOut: 'Wil jy afmeld?',
    other: 'ANDER',
    rate: 'Beoordeel die app',
    support: 'Kontak ondersteuning',
    termsConditions: 'Bepalings en voorwaardes',
    confidentiality: 'Privaatheidsbeleid',
    supportError: {
      title: 'Jou e-poskliënt is nie opgestel nie',
      openMail: 'Maak e-pos oop',
    },
    calorieGoal: {
      title: 'Kalorie-doelwit',
      description:
        'As jy jou kalorie-doelwit handmatig aanpas, onthou dat dit jou gewigsverlies of algehele gesondheidsdoelwitte kan beïnvloed.',
      kcalDay: 'kcal / dag',
      save: 'Stoor',
      alert: {
        title: 'Doelwit te laag',
        description:
          'Om gesondheidsredes moet daaglikse kalorie-doelwitte minstens 1500 kcal vir vroue en 1800 kcal vir mans wees. Kies asseblief ’n hoër doelwit om voort te gaan.',
        gotIt: 'Reg so',
      },
      unsafe:
        'Met jou huidige daaglikse doelwit kan jy dalk meer gewig verloor as wat goed is vir jou.',
      raise: 'Verhoog na {{value}}',
      keep: 'Hou {{value}}',
    },
    fastingReminders: 'Vas-herinneringe',
    macrosView: {
      title: 'Makro-oorsig',
      description: 'Tik op die gelukbringer om die makro-uiteensetting te sien',
    },
  },
  deleteAccount: {
    title: 'Skrap rekening',
    areYouSure: 'Is jy seker jy wil jou rekening skrap?',
    intro:
      'Dit sal onmiddellik al jou data in die app uitvee, sonder enige moontlikheid om dit te herstel.',
    deviceTitle: 'Skrap alle data op hierdie toestel?',
    accountStays: 'As jy ’n rekening het, bly dit bestaan. Meld eers aan om dit ook te skrap.',
    signedOutTitle: 'Jy is afgemeld',
    signedOutDescription:
      'Jou rekening is nie geskrap nie, en alles is nog hier. Meld weer aan en skrap dit dan.',
    errorTitle: '’n Fout het voorgekom terwyl jou rekening uitgevee is.',
    errorOk: 'Goed',
    errorSupport: 'Ondersteuning',
    description: 'Jou foto’s en jou rekening word ook geskrap.',
  },
  catReview: 'Hoe lyk dit met ’n resensie? Mew-mew...',
  tryNewLook: 'Probeer ’n nuwe voorkoms!',
  customizeYourTracking: 'Maak dit jou eie',
  customizeYourTrackingFirstDescription:
    'Die eend het nuwe vriende! Sê hallo vir die bewer, kapibara, panda, kat en alien.',
  customizeYourTrackingDescriptionSecond2:
    'Tik op die “Poot”-knoppie en kies jou gunsteling skin — kom ons volg saam!',
};
