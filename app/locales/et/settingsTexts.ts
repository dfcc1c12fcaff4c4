export const settingsTexts = {
  settings: {
    title: 'Seaded',
    viewStatistics: 'Vaata statistikat',
    viewAll: 'Vaata kõiki',
    healthData: 'Terviseandmed',
    appSettings: 'Rakenduse seaded',
    beginAgain: {
      title: 'Alusta uuesti',
      alert: {
        title: 'Kas alustada uuesti?',
        description:
          'Sinu edusammud ja kõik sissekanded kustutatakse ning kalorieesmärk arvutatakse uuesti. Kas soovid kindlasti jätkata?',
        startFresh: 'Alusta puhtalt lehelt',
      },
    },
    stopFastingTracker: {
      title: 'Lõpeta paastu jälgimine',
      alert: {
        title: 'Kas lõpetada paastu jälgimine?',
        description: 'Käimasolev paastuplaan peatub. Saad selle igal ajal uuesti käivitada',
        stopPlan: 'Lõpeta plaan',
      },
    },
    burnedCalories: {
      title: 'Põletatud kalorid',
      description: 'Lisa aktiivsus oma päevaeesmärgile',
    },
    metricSystem: {
      title: 'Meetermõõdustik',
      switch: {
        turnOff: 'Lülita välja, et kasutada inglise mõõtühikuid',
        turnOn: 'Lülita sisse, et kasutada meetermõõdustikku',
      },
    },
    language: 'Keel',
    speech: 'Kõne',
    account: 'Konto',
    signIn: 'Logi sisse',
    profile: 'Profiil',
    signOut: 'Logi välja',
    wantToSignOut: 'Kas soovid välja logida?',
    other: 'MUU',
    rate: 'Hinda rakendust',
    support: 'Võta ühendust toega',
    termsConditions: 'Kasutustingimused',
    confidentiality: 'Privaatsuspoliitika',
    supportError: {
      title: 'Sinu e-posti rakendus pole seadistatud',
      openMail: 'Ava e-post',
    },
    calorieGoal: {
      title: 'Kalorieesmärk',
      description:
        'Kui muudad kalorieesmärki käsitsi, arvesta, et see võib mõjutada kaalulangust või üldisi tervise-eesmärke.',
      kcalDay: 'kcal / päev',
      save: 'Salvesta',
      alert: {
        title: 'Eesmärk on liiga madal',
        description:
          'Tervise huvides peab päevane kalorieesmärk olema naistel vähemalt 1500 kcal ja meestel vähemalt 1800 kcal. Jätkamiseks vali kõrgem eesmärk.',
        gotIt: 'Sain aru',
      },
      unsafe: 'Praeguse päevase eesmärgiga võid kaotada rohkem kaalu, kui sulle hea on.',
      raise: 'Tõsta {{value}}-ni',
      keep: 'Jäta {{value}}',
    },
    fastingReminders: 'Paastu meeldetuletused',
    macrosView: {
      title: 'Makrode vaade',
      description: 'Puuduta tegelast, et näha oma makrode jaotust',
    },
  },
  deleteAccount: {
    title: 'Kustuta konto',
    areYouSure: 'Kas soovid oma konto kindlasti kustutada?',
    intro: 'Kõik sinu andmed kustutatakse rakendusest kohe ja neid ei saa taastada.',
    deviceTitle: 'Kas kustutada kõik selle seadme andmed?',
    accountStays: 'Kui sul on konto, jääb see alles. Ka selle kustutamiseks logi enne sisse.',
    signedOutTitle: 'Oled välja logitud',
    signedOutDescription:
      'Sinu kontot ei kustutatud ja kõik on siin alles. Logi uuesti sisse ja kustuta see siis.',
    errorTitle: 'Konto kustutamisel tekkis viga.',
    errorOk: 'Olgu',
    errorSupport: 'Tugi',
    description: 'Kustutatakse ka sinu fotod ja konto.',
  },
  catReview: 'Tahad rakendust hinnata? Mjäu-mjäu…',
  tryNewLook: 'Proovi uut välimust!',
  customizeYourTracking: 'Kujunda jälgimine enda moodi',
  customizeYourTrackingFirstDescription:
    'Pardil on uued sõbrad! Ütle tere koprale, kapibaarale, pandale, kassile ja tulnukale.',
  customizeYourTrackingDescriptionSecond2: 'Puuduta nuppu “Käpp” ja vali oma lemmikvälimus — läks!',
};
