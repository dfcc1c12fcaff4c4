export const settingsTexts = {
  settings: {
    title: 'Einstellungen',
    viewStatistics: 'Statistiken anzeigen',
    viewAll: 'Alle ansehen',
    healthData: 'Gesundheitsdaten',
    appSettings: 'App-Einstellungen',
    beginAgain: {
      title: 'Neu starten',
      alert: {
        title: 'Neu starten?',
        description:
          'Ihr Fortschritt und alle Ihre Einträge werden gelöscht, und Ihr Kalorienziel wird neu berechnet. Möchten Sie wirklich neu starten?',
        startFresh: 'Neu starten',
      },
    },
    stopFastingTracker: {
      title: 'Fasten-Tracker stoppen',
      alert: {
        title: 'Fasten-Tracker stoppen?',
        description: 'Ihr aktiver Fastenplan wird beendet. Sie können ihn jederzeit neu starten',
        stopPlan: 'Plan beenden',
      },
    },
    burnedCalories: {
      title: 'Verbrannte Kalorien',
      description: 'Aktivitäten auf Ihr Tagesziel anrechnen',
    },
    metricSystem: {
      title: 'Metrisches System',
      switch: {
        turnOff: 'Ausschalten, um imperiale Einheiten zu nutzen',
        turnOn: 'Einschalten, um metrische Einheiten zu nutzen',
      },
    },
    language: 'Sprache',
    speech: 'Spracheingabe',
    account: 'Konto',
    signIn: 'Anmelden',
    profile: 'Profil',
    signOut: 'Abmelden',
    wantToSignOut: 'Möchten Sie sich abmelden?',
    other: 'SONSTIGES',
    rate: 'App bewerten',
    support: 'Support kontaktieren',
    termsConditions: 'Allgemeine Geschäftsbedingungen',
    confidentiality: 'Datenschutzerklärung',
    supportError: {
      title: 'Ihr E-Mail-Programm ist nicht eingerichtet',
      openMail: 'E-Mail öffnen',
    },
    calorieGoal: {
      title: 'Kalorienziel',
      description:
        'Ein selbst gewähltes Kalorienziel kann sich auf Ihre Gewichts- und Gesundheitsziele auswirken.',
      kcalDay: 'kcal/Tag',
      save: 'Speichern',
      alert: {
        title: 'Ziel zu niedrig',
        description:
          'Ihrer Gesundheit zuliebe muss das Tagesziel mindestens 1500 kcal für Frauen und 1800 kcal für Männer betragen. Bitte wählen Sie ein höheres Ziel.',
        gotIt: 'Verstanden',
      },
      unsafe: 'Mit Ihrem jetzigen Tagesziel könnten Sie mehr abnehmen, als Ihnen guttut.',
      raise: 'Auf {{value}} erhöhen',
      keep: 'Bei {{value}} bleiben',
    },
    fastingReminders: 'Fasten-Erinnerungen',
    macrosView: {
      title: 'Makros-Ansicht',
      description: 'Tippen Sie auf das Maskottchen, um Ihre Makros zu sehen',
    },
  },
  deleteAccount: {
    title: 'Konto löschen',
    areYouSure: 'Möchten Sie Ihr Konto wirklich löschen?',
    intro:
      'Alle Ihre Daten in der App werden sofort gelöscht – sie lassen sich nicht wiederherstellen.',
    deviceTitle: 'Alle Daten auf diesem Gerät löschen?',
    accountStays:
      'Falls Sie ein Konto haben, bleibt es bestehen. Um es auch zu löschen, melden Sie sich zuerst an.',
    signedOutTitle: 'Sie wurden abgemeldet',
    signedOutDescription:
      'Ihr Konto wurde nicht gelöscht, und alles ist noch da. Melden Sie sich wieder an und löschen Sie es dann.',
    errorTitle: 'Beim Löschen Ihres Kontos ist ein Fehler aufgetreten.',
    errorOk: 'OK',
    errorSupport: 'Kundensupport',
    description: 'Auch Ihre Fotos und Ihr Konto werden gelöscht.',
  },
  catReview: 'Wie wäre es mit einer Bewertung? Miau-miau…',
  tryNewLook: 'Probieren Sie einen neuen Look!',
  customizeYourTracking: 'Gestalten Sie Ihr Tracking',
  customizeYourTrackingFirstDescription:
    'Die Ente hat neue Freunde! Sagen Sie Hallo zu Biber, Capybara, Panda, zur Katze und zum Alien.',
  customizeYourTrackingDescriptionSecond2:
    'Tippen Sie auf den „Pfote“-Button und wählen Sie Ihren Lieblings-Look – los geht’s!',
};
