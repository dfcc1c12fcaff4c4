export const settingsTexts = {
  settings: {
    title: 'Nastavení',
    viewStatistics: 'Zobrazit statistiky',
    viewAll: 'Zobrazit vše',
    healthData: 'Zdravotní údaje',
    appSettings: 'Nastavení aplikace',
    beginAgain: {
      title: 'Začít znovu',
      alert: {
        title: 'Začít znovu?',
        description:
          'Smaže se váš pokrok i všechny vaše záznamy a kalorický cíl si spočítáte znovu. Opravdu chcete pokračovat?',
        startFresh: 'Začít od nuly',
      },
    },
    stopFastingTracker: {
      title: 'Zastavit sledování půstu',
      alert: {
        title: 'Zastavit sledování půstu?',
        description: 'Váš aktivní půstní plán se zastaví. Kdykoli ho můžete spustit znovu',
        stopPlan: 'Zastavit plán',
      },
    },
    burnedCalories: {
      title: 'Spálené kalorie',
      description: 'Přičítat aktivitu k dennímu cíli',
    },
    metricSystem: {
      title: 'Metrický systém',
      switch: {
        turnOff: 'Vypněte, chcete-li používat imperiální jednotky',
        turnOn: 'Zapněte, chcete-li používat metrické jednotky',
      },
    },
    language: 'Jazyk',
    speech: 'Jazyk řeči',
    account: 'Účet',
    signIn: 'Přihlásit se',
    profile: 'Profil',
    signOut: 'Odhlásit se',
    wantToSignOut: 'Chcete se odhlásit?',
    other: 'OSTATNÍ',
    rate: 'Ohodnotit aplikaci',
    support: 'Kontaktovat podporu',
    termsConditions: 'Podmínky používání',
    confidentiality: 'Zásady ochrany osobních údajů',
    supportError: {
      title: 'Nemáte nastavenou e-mailovou aplikaci',
      openMail: 'Otevřít e-mail',
    },
    calorieGoal: {
      title: 'Kalorický cíl',
      description:
        'Když si kalorický cíl upravíte ručně, může to ovlivnit vaše hubnutí i celkové zdravotní cíle.',
      kcalDay: 'kcal / den',
      save: 'Uložit',
      alert: {
        title: 'Příliš nízký cíl',
        description:
          'Ze zdravotních důvodů musí být denní kalorický cíl alespoň 1500 kcal pro ženy a 1800 kcal pro muže. Zvolte prosím vyšší cíl.',
        gotIt: 'Rozumím',
      },
      unsafe: 'Se současným denním cílem můžete zhubnout víc, než je pro vás dobré.',
      raise: 'Zvýšit na {{value}}',
      keep: 'Ponechat {{value}}',
    },
    fastingReminders: 'Připomínky půstu',
    macrosView: {
      title: 'Zobrazení maker',
      description: 'Klepnutím na maskota zobrazíte rozpis maker',
    },
  },
  deleteAccount: {
    title: 'Smazat účet',
    areYouSure: 'Opravdu chcete smazat svůj účet?',
    intro: 'Všechny vaše údaje v aplikaci se okamžitě smažou a nebude možné je obnovit.',
    deviceTitle: 'Smazat všechny údaje v tomto zařízení?',
    accountStays: 'Pokud máte účet, zůstane. Chcete-li smazat i ten, nejdřív se přihlaste.',
    signedOutTitle: 'Došlo k odhlášení',
    signedOutDescription:
      'Váš účet se nesmazal a všechno tu zůstalo. Znovu se přihlaste a pak ho smažte.',
    errorTitle: 'Při mazání účtu došlo k chybě.',
    errorOk: 'Dobře',
    errorSupport: 'Podpora',
    description: 'Smažou se i vaše fotky a váš účet.',
  },
  catReview: 'Chcete ohodnotit aplikaci? Mňau mňau...',
  tryNewLook: 'Vyzkoušejte nový vzhled!',
  customizeYourTracking: 'Přizpůsobte si sledování',
  customizeYourTrackingFirstDescription:
    'Kačenka má nové kamarády! Pozdravte bobra, kapybaru, pandu, kočku a mimozemšťana.',
  customizeYourTrackingDescriptionSecond2:
    'Klepněte na tlačítko „Tlapička“ a vyberte si svůj oblíbený vzhled — pojďme na to!',
};
