export const settingsTexts = {
  settings: {
    title: 'Iestatījumi',
    viewStatistics: 'Skatīt statistiku',
    viewAll: 'Skatīt visu',
    healthData: 'Veselības dati',
    appSettings: 'Lietotnes iestatījumi',
    beginAgain: {
      title: 'Sākt no jauna',
      alert: {
        title: 'Sākt no jauna?',
        description:
          'Tiks dzēsts jūsu progress un visi jūsu pieraksti, un kaloriju mērķi varēsiet aprēķināt no jauna. Vai tiešām vēlaties turpināt?',
        startFresh: 'Sākt no jauna',
      },
    },
    stopFastingTracker: {
      title: 'Apturēt gavēņa uzskaiti',
      alert: {
        title: 'Apturēt gavēņa uzskaiti?',
        description: 'Aktīvais gavēņa plāns tiks apturēts. To var jebkurā laikā sākt atkal',
        stopPlan: 'Apturēt plānu',
      },
    },
    burnedCalories: {
      title: 'Sadedzinātās kalorijas',
      description: 'Pieskaitīt aktivitāti dienas mērķim',
    },
    metricSystem: {
      title: 'Metriskā sistēma',
      switch: {
        turnOff: 'Izslēdziet, lai lietotu britu mērvienības',
        turnOn: 'Ieslēdziet, lai lietotu metriskās mērvienības',
      },
    },
    language: 'Valoda',
    speech: 'Runa',
    account: 'Konts',
    signIn: 'Pierakstīties',
    profile: 'Profils',
    signOut: 'Izrakstīties',
    wantToSignOut: 'Vai vēlaties izrakstīties?',
    other: 'CITS',
    rate: 'Novērtēt lietotni',
    support: 'Sazināties ar atbalstu',
    termsConditions: 'Lietošanas noteikumi',
    confidentiality: 'Privātuma politika',
    supportError: {
      title: 'Jūsu e‑pasta klients nav iestatīts',
      openMail: 'Atvērt e‑pastu',
    },
    calorieGoal: {
      title: 'Kaloriju mērķis',
      description:
        'Mainot kaloriju mērķi pašrocīgi, ņemiet vērā, ka tas var ietekmēt svara zudumu vai vispārējos veselības mērķus.',
      kcalDay: 'kcal / dienā',
      save: 'Saglabāt',
      alert: {
        title: 'Mērķis ir par zemu',
        description:
          'Veselības dēļ dienas kaloriju mērķim sievietēm jābūt vismaz 1500 kcal, vīriešiem — 1800 kcal. Lai turpinātu, izvēlieties augstāku mērķi.',
        gotIt: 'Skaidrs',
      },
      unsafe: 'Ar pašreizējo dienas mērķi jūs varat zaudēt vairāk svara, nekā jums nāk par labu.',
      raise: 'Palielināt līdz {{value}}',
      keep: 'Atstāt {{value}}',
    },
    fastingReminders: 'Gavēņa atgādinājumi',
    macrosView: {
      title: 'Uzturvielu skats',
      description: 'Pieskarieties talismanam, lai redzētu uzturvielas',
    },
  },
  deleteAccount: {
    title: 'Dzēst kontu',
    areYouSure: 'Vai tiešām vēlaties dzēst savu kontu?',
    intro: 'Visi jūsu dati lietotnē tiks dzēsti nekavējoties — tos nevarēs atjaunot.',
    deviceTitle: 'Dzēst visus datus šajā ierīcē?',
    accountStays: 'Ja jums ir konts, tas paliks. Lai dzēstu arī to, vispirms pierakstieties.',
    signedOutTitle: 'Sesija ir beigusies',
    signedOutDescription:
      'Jūsu konts netika dzēsts, un viss joprojām ir šeit. Pierakstieties vēlreiz un tad to dzēsiet.',
    errorTitle: 'Dzēšot kontu, radās kļūda.',
    errorOk: 'Labi',
    errorSupport: 'Atbalsts',
    description: 'Tiks dzēsti arī jūsu fotoattēli un konts.',
  },
  catReview: 'Varbūt atstāsiet atsauksmi? Ņau-ņau...',
  tryNewLook: 'Izmēģiniet jaunu izskatu!',
  customizeYourTracking: 'Pielāgojiet pierakstu sev',
  customizeYourTrackingFirstDescription:
    'Pīlei ir jauni draugi! Sasveicinieties ar bebru, kapibaru, pandu, kaķi un citplanētieti.',
  customizeYourTrackingDescriptionSecond2:
    'Pieskarieties pogai “Ķepa” un izvēlieties iecienītāko izskatu — aiziet!',
};
