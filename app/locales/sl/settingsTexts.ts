export const settingsTexts = {
  settings: {
    title: 'Nastavitve',
    viewStatistics: 'Poglej statistiko',
    viewAll: 'Poglej vse',
    healthData: 'Zdravstveni podatki',
    appSettings: 'Nastavitve aplikacije',
    beginAgain: {
      title: 'Začni znova',
      alert: {
        title: 'Želite začeti znova?',
        description:
          'Izbrisali bomo vaš napredek in vse vaše zapise, cilj kalorij pa boste izračunali na novo. Ali res želite nadaljevati?',
        startFresh: 'Začni od začetka',
      },
    },
    stopFastingTracker: {
      title: 'Ustavi sledilnik postenja',
      alert: {
        title: 'Želite ustaviti sledilnik postenja?',
        description: 'Vaš aktivni načrt postenja se bo ustavil. Kadar koli ga lahko znova začnete',
        stopPlan: 'Ustavi načrt',
      },
    },
    burnedCalories: {
      title: 'Porabljene kalorije',
      description: 'Prištej aktivnost k dnevnemu cilju',
    },
    metricSystem: {
      title: 'Metrski sistem',
      switch: {
        turnOff: 'Izklopite za uporabo imperialnih enot',
        turnOn: 'Vklopite za uporabo metrskih enot',
      },
    },
    language: 'Jezik',
    speech: 'Jezik govora',
    account: 'Račun',
    signIn: 'Prijava',
    profile: 'Profil',
    signOut: 'Odjava',
    wantToSignOut: 'Se želite odjaviti?',
    other: 'DRUGO',
    rate: 'Oceni aplikacijo',
    support: 'Piši podpori',
    termsConditions: 'Pogoji uporabe',
    confidentiality: 'Pravilnik o zasebnosti',
    supportError: {
      title: 'Vaš e-poštni odjemalec ni nastavljen',
      openMail: 'Odpri e-pošto',
    },
    calorieGoal: {
      title: 'Cilj kalorij',
      description:
        'Če cilj kalorij nastavite ročno, lahko to vpliva na vaše hujšanje in splošne zdravstvene cilje.',
      kcalDay: 'kcal / dan',
      save: 'Shrani',
      alert: {
        title: 'Cilj je prenizek',
        description:
          'Zaradi zdravja morajo biti dnevni cilji kalorij vsaj 1500 kcal za ženske in 1800 kcal za moške. Za nadaljevanje izberite višji cilj.',
        gotIt: 'Razumem',
      },
      unsafe: 'S trenutnim dnevnim ciljem lahko shujšate bolj, kot je dobro za vas.',
      raise: 'Povečaj na {{value}}',
      keep: 'Obdrži {{value}}',
    },
    fastingReminders: 'Opomniki za postenje',
    macrosView: {
      title: 'Prikaz makrohranil',
      description: 'Tapnite maskoto in oglejte si razčlenitev makrohranil',
    },
  },
  deleteAccount: {
    title: 'Izbriši račun',
    areYouSure: 'Ali ste prepričani, da želite izbrisati račun?',
    intro: 'Vsi vaši podatki v aplikaciji bodo takoj izbrisani in jih ne bo mogoče obnoviti.',
    deviceTitle: 'Želite izbrisati vse podatke v tej napravi?',
    accountStays: 'Če imate račun, ta ostane. Da izbrišete tudi njega, se najprej prijavite.',
    signedOutTitle: 'Odjavljeni ste',
    signedOutDescription:
      'Vaš račun ni izbrisan in vse je še tukaj. Znova se prijavite in ga nato izbrišite.',
    errorTitle: 'Pri brisanju računa je prišlo do napake.',
    errorOk: 'V redu',
    errorSupport: 'Podpora',
    description: 'Izbrisani bodo tudi vaše fotografije in vaš račun.',
  },
  catReview: 'Bi ocenili aplikacijo? Mijav-mijav...',
  tryNewLook: 'Preizkusite nov videz!',
  customizeYourTracking: 'Prilagodite si spremljanje',
  customizeYourTrackingFirstDescription:
    'Račka ima nove prijatelje! Pozdravite bobra, kapibaro, pando, mačko in vesoljčka.',
  customizeYourTrackingDescriptionSecond2:
    'Tapnite gumb »Tačka« in izberite svoj najljubši videz — gremo!',
};
