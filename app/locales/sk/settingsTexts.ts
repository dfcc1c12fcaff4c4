export const settingsTexts = {
  settings: {
    title: 'Nastavenia',
    viewStatistics: 'Zobraziť štatistiky',
    viewAll: 'Zobraziť všetko',
    healthData: 'Zdravotné údaje',
    appSettings: 'Nastavenia aplikácie',
    beginAgain: {
      title: 'Začať znova',
      alert: {
        title: 'Začať znova?',
        description:
          'Vymaže sa váš pokrok aj všetky vaše záznamy a kalorický cieľ si vypočítate nanovo. Naozaj chcete pokračovať?',
        startFresh: 'Začať odznova',
      },
    },
    stopFastingTracker: {
      title: 'Zastaviť sledovanie pôstu',
      alert: {
        title: 'Zastaviť sledovanie pôstu?',
        description: 'Váš aktívny pôstny plán sa zastaví. Kedykoľvek ho môžete spustiť znova',
        stopPlan: 'Zastaviť plán',
      },
    },
    burnedCalories: {
      title: 'Spálené kalórie',
      description: 'Pripočítať aktivitu k dennému cieľu',
    },
    metricSystem: {
      title: 'Metrický systém',
      switch: {
        turnOff: 'Vypnite, ak chcete používať imperiálne jednotky',
        turnOn: 'Zapnite, ak chcete používať metrické jednotky',
      },
    },
    language: 'Jazyk',
    speech: 'Jazyk reči',
    account: 'Účet',
    signIn: 'Prihlásiť sa',
    profile: 'Profil',
    signOut: 'Odhlásiť sa',
    wantToSignOut: 'Chcete sa odhlásiť?',
    other: 'INÉ',
    rate: 'Ohodnotiť aplikáciu',
    support: 'Kontaktovať podporu',
    termsConditions: 'Podmienky používania',
    confidentiality: 'Zásady ochrany osobných údajov',
    supportError: {
      title: 'Váš e‑mailový klient nie je nastavený',
      openMail: 'Otvoriť e‑mail',
    },
    calorieGoal: {
      title: 'Kalorický cieľ',
      description:
        'Ak si kalorický cieľ upravíte ručne, môže to ovplyvniť vaše chudnutie aj celkové zdravotné ciele.',
      kcalDay: 'kcal / deň',
      save: 'Uložiť',
      alert: {
        title: 'Príliš nízky cieľ',
        description:
          'Zo zdravotných dôvodov musí byť denný kalorický cieľ aspoň 1500 kcal pre ženy a 1800 kcal pre mužov. Zvoľte si, prosím, vyšší cieľ.',
        gotIt: 'Rozumiem',
      },
      unsafe: 'So súčasným denným cieľom môžete schudnúť viac, než je pre vás dobré.',
      raise: 'Zvýšiť na {{value}}',
      keep: 'Ponechať {{value}}',
    },
    fastingReminders: 'Pripomienky pôstu',
    macrosView: {
      title: 'Zobrazenie makier',
      description: 'Klepnutím na maskota zobrazíte rozpis makier',
    },
  },
  deleteAccount: {
    title: 'Vymazať účet',
    areYouSure: 'Naozaj chcete vymazať svoj účet?',
    intro: 'Všetky vaše údaje v aplikácii sa okamžite vymažú a nebude možné ich obnoviť.',
    deviceTitle: 'Vymazať všetky údaje v tomto zariadení?',
    accountStays: 'Ak máte účet, zostane. Ak chcete vymazať aj ten, najprv sa prihláste.',
    signedOutTitle: 'Boli ste odhlásení',
    signedOutDescription:
      'Váš účet sa nevymazal a všetko tu zostalo. Znova sa prihláste a potom ho vymažte.',
    errorTitle: 'Pri vymazávaní účtu nastala chyba.',
    errorOk: 'OK',
    errorSupport: 'Podpora',
    description: 'Vymažú sa aj vaše fotky a váš účet.',
  },
  catReview: 'Chcete ohodnotiť aplikáciu? Mňau-mňau...',
  tryNewLook: 'Vyskúšajte nový vzhľad!',
  customizeYourTracking: 'Prispôsobte si sledovanie',
  customizeYourTrackingFirstDescription:
    'Kačička má nových kamarátov! Pozdravte bobra, kapybaru, pandu, mačku a mimozemšťana.',
  customizeYourTrackingDescriptionSecond2:
    'Ťuknite na tlačidlo „Paw“ a vyberte si svoj obľúbený vzhľad — poďme na to!',
};
