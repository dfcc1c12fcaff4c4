export const settingsTexts = {
  settings: {
    title: 'Setări',
    viewStatistics: 'Vezi statisticile',
    viewAll: 'Vezi tot',
    healthData: 'Date de sănătate',
    appSettings: 'Setările aplicației',
    beginAgain: {
      title: 'Ia-o de la capăt',
      alert: {
        title: 'O iei de la capăt?',
        description:
          'Progresul tău și toate înregistrările vor fi șterse, iar obiectivul caloric va fi recalculat. Sigur vrei să continui?',
        startFresh: 'Începe de la zero',
      },
    },
    stopFastingTracker: {
      title: 'Oprește trackerul de post',
      alert: {
        title: 'Oprești trackerul de post?',
        description: 'Planul de post activ se va opri. Îl poți reporni oricând',
        stopPlan: 'Oprește planul',
      },
    },
    burnedCalories: {
      title: 'Calorii arse',
      description: 'Adăugați activitatea la obiectivul zilnic',
    },
    metricSystem: {
      title: 'Sistem metric',
      switch: {
        turnOff: 'Dezactivează pentru unități imperiale',
        turnOn: 'Activează pentru unități metrice',
      },
    },
    language: 'Limbă',
    speech: 'Limba vorbită',
    account: 'Cont',
    signIn: 'Autentificare',
    profile: 'Profil',
    signOut: 'Deconectare',
    wantToSignOut: 'Doriți să vă deconectați?',
    other: 'ALTELE',
    rate: 'Evaluează aplicația',
    support: 'Contactează suportul',
    termsConditions: 'Termeni și condiții',
    confidentiality: 'Politica de confidențialitate',
    supportError: {
      title: 'Aplicația ta de e-mail nu este configurată',
      openMail: 'Deschide e-mailul',
    },
    calorieGoal: {
      title: 'Obiectiv caloric',
      description:
        'Când îți schimbi manual obiectivul caloric, ține cont că îți poate influența slăbirea sau obiectivele de sănătate.',
      kcalDay: 'kcal / zi',
      save: 'Salvează',
      alert: {
        title: 'Obiectiv prea mic',
        description:
          'Din motive de sănătate, obiectivul caloric zilnic trebuie să fie de cel puțin 1500 kcal pentru femei și 1800 kcal pentru bărbați. Te rugăm să alegi un obiectiv mai mare ca să continui.',
        gotIt: 'Am înțeles',
      },
      unsafe: 'Cu obiectivul tău zilnic actual, ai putea slăbi mai mult decât îți face bine.',
      raise: 'Crește la {{value}}',
      keep: 'Păstrează {{value}}',
    },
    fastingReminders: 'Mementouri pentru post',
    macrosView: {
      title: 'Vizualizare macronutrienți',
      description: 'Atinge mascota ca să vezi defalcarea macronutrienților',
    },
  },
  deleteAccount: {
    title: 'Șterge contul',
    areYouSure: 'Sigur vrei să-ți ștergi contul?',
    intro:
      'Toate datele tale din aplicație vor fi șterse imediat, fără posibilitatea de a le recupera.',
    deviceTitle: 'Ștergi toate datele de pe acest dispozitiv?',
    accountStays: 'Dacă ai un cont, el rămâne. Ca să-l ștergi și pe el, autentifică-te mai întâi.',
    signedOutTitle: 'Sesiunea ta s-a încheiat',
    signedOutDescription:
      'Contul tău nu a fost șters și totul e încă aici. Autentifică-te din nou, apoi șterge-l.',
    errorTitle: 'A apărut o eroare la ștergerea contului.',
    errorOk: 'OK',
    errorSupport: 'Asistență',
    description: 'Se șterg și fotografiile, și contul tău.',
  },
  catReview: 'Vrei să lași o recenzie? Miau-miau...',
  tryNewLook: 'Încearcă un look nou!',
  customizeYourTracking: 'Personalizează-ți urmărirea',
  customizeYourTrackingFirstDescription:
    'Rața are prieteni noi! Salută castorul, capibara, panda, pisica și extraterestrul.',
  customizeYourTrackingDescriptionSecond2:
    'Atinge butonul „Lăbuță” și alege-ți skinul preferat — urmărim împreună!',
};
