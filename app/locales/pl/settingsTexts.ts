export const settingsTexts = {
  settings: {
    title: 'Ustawienia',
    viewStatistics: 'Zobacz statystyki',
    viewAll: 'Zobacz wszystkie',
    healthData: 'Dane zdrowotne',
    appSettings: 'Ustawienia aplikacji',
    beginAgain: {
      title: 'Zacznij od nowa',
      alert: {
        title: 'Zacząć od nowa?',
        description:
          'Usuniemy Twoje postępy i wszystkie Twoje zapisy, a Ty obliczysz na nowo cel kaloryczny. Czy na pewno chcesz kontynuować?',
        startFresh: 'Zacznij od nowa',
      },
    },
    stopFastingTracker: {
      title: 'Zatrzymaj śledzenie postu',
      alert: {
        title: 'Zatrzymać śledzenie postu?',
        description: 'To zatrzyma aktywny plan postu. Możesz go wznowić w każdej chwili',
        stopPlan: 'Zatrzymaj plan',
      },
    },
    burnedCalories: {
      title: 'Spalone kalorie',
      description: 'Dodawaj aktywność do dziennego celu',
    },
    metricSystem: {
      title: 'System metryczny',
      switch: {
        turnOff: 'Wyłącz, aby używać jednostek imperialnych',
        turnOn: 'Włącz, aby używać jednostek metrycznych',
      },
    },
    language: 'Język',
    speech: 'Mowa',
    account: 'Konto',
    signIn: 'Zaloguj się',
    profile: 'Profil',
    signOut: 'Wyloguj się',
    wantToSignOut: 'Wylogować się?',
    other: 'INNE',
    rate: 'Oceń aplikację',
    support: 'Skontaktuj się z pomocą',
    termsConditions: 'Regulamin',
    confidentiality: 'Polityka prywatności',
    supportError: {
      title: 'Twoja aplikacja pocztowa nie jest skonfigurowana',
      openMail: 'Otwórz pocztę',
    },
    calorieGoal: {
      title: 'Cel kaloryczny',
      description:
        'Jeśli zmieniasz cel kaloryczny ręcznie, pamiętaj, że może to wpłynąć na utratę wagi i ogólne cele zdrowotne.',
      kcalDay: 'kcal / dzień',
      save: 'Zapisz',
      alert: {
        title: 'Cel zbyt niski',
        description:
          'Ze względów zdrowotnych dzienny cel musi wynosić co najmniej 1500 kcal dla kobiet i 1800 kcal dla mężczyzn. Aby kontynuować, wybierz wyższy cel.',
        gotIt: 'Rozumiem',
      },
      unsafe: 'Przy obecnym celu dziennym możesz schudnąć bardziej, niż jest to dla Ciebie dobre.',
      raise: 'Zwiększ do {{value}}',
      keep: 'Zostaw {{value}}',
    },
    fastingReminders: 'Przypomnienia o poście',
    macrosView: {
      title: 'Widok makroskładników',
      description: 'Stuknij maskotkę, aby zobaczyć podział makroskładników',
    },
  },
  deleteAccount: {
    title: 'Usuń konto',
    areYouSure: 'Czy na pewno chcesz usunąć swoje konto?',
    intro:
      'Wszystkie Twoje dane w aplikacji zostaną natychmiast usunięte — bez możliwości odzyskania.',
    deviceTitle: 'Usunąć wszystkie dane z tego urządzenia?',
    accountStays: 'Jeśli masz konto, ono pozostanie. Aby je też usunąć, najpierw się zaloguj.',
    signedOutTitle: 'Wylogowano Cię',
    signedOutDescription:
      'Twoje konto nie zostało usunięte i wszystko jest na miejscu. Zaloguj się ponownie, a potem je usuń.',
    errorTitle: 'Podczas usuwania konta wystąpił błąd.',
    errorOk: 'OK',
    errorSupport: 'Pomoc',
    description: 'Usuniemy też Twoje zdjęcia i konto.',
  },
  catReview: 'Może mała opinia? Miau-miau...',
  tryNewLook: 'Wypróbuj nowy wygląd!',
  customizeYourTracking: 'Dopasuj śledzenie do siebie',
  customizeYourTrackingFirstDescription:
    'Kaczka ma nowych przyjaciół! Przywitaj bobra, kapibarę, pandę, kota i kosmitę.',
  customizeYourTrackingDescriptionSecond2:
    'Stuknij przycisk „Łapa” i wybierz ulubiony wygląd — do dzieła!',
};
