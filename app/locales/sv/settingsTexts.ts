export const settingsTexts = {
  settings: {
    title: 'Inställningar',
    viewStatistics: 'Visa statistik',
    viewAll: 'Visa alla',
    healthData: 'Hälsodata',
    appSettings: 'Appinställningar',
    beginAgain: {
      title: 'Börja om',
      alert: {
        title: 'Börja om?',
        description:
          'Dina framsteg och allt du har loggat raderas, och du kan räkna om ditt kalorimål. Vill du verkligen fortsätta?',
        startFresh: 'Börja om',
      },
    },
    stopFastingTracker: {
      title: 'Stoppa fastespårning',
      alert: {
        title: 'Stoppa fastespårning?',
        description: 'Din aktiva fasteplan stoppas. Du kan starta den igen när som helst',
        stopPlan: 'Stoppa planen',
      },
    },
    burnedCalories: {
      title: 'Förbrända kalorier',
      description: 'Lägg aktivitet till ditt dagliga mål',
    },
    metricSystem: {
      title: 'Metriskt system',
      switch: {
        turnOff: 'Stäng av för att använda imperiska enheter',
        turnOn: 'Slå på för att använda metriska enheter',
      },
    },
    language: 'Språk',
    speech: 'Tal',
    account: 'Konto',
    signIn: 'Logga in',
    profile: 'Profil',
    signOut: 'Logga ut',
    wantToSignOut: 'Vill du logga ut?',
    other: 'ÖVRIGT',
    rate: 'Betygsätt appen',
    support: 'Kontakta supporten',
    termsConditions: 'Allmänna villkor',
    confidentiality: 'Integritetspolicy',
    supportError: {
      title: 'Din e-postapp är inte konfigurerad',
      openMail: 'Öppna e-post',
    },
    calorieGoal: {
      title: 'Kalorimål',
      description:
        'Tänk på att det kan påverka din viktnedgång och dina hälsomål när du själv ändrar kalorimålet.',
      kcalDay: 'kcal/dag',
      save: 'Spara',
      alert: {
        title: 'Målet är för lågt',
        description:
          'Av hälsoskäl måste det dagliga kalorimålet vara minst 1500 kcal för kvinnor och 1800 kcal för män. Välj ett högre mål för att fortsätta.',
        gotIt: 'Okej',
      },
      unsafe: 'Med ditt nuvarande dagliga mål kan du gå ner mer i vikt än vad som är bra för dig.',
      raise: 'Höj till {{value}}',
      keep: 'Behåll {{value}}',
    },
    fastingReminders: 'Fastpåminnelser',
    macrosView: {
      title: 'Makrovy',
      description: 'Tryck på maskoten för att se makrofördelningen',
    },
  },
  deleteAccount: {
    title: 'Radera konto',
    areYouSure: 'Vill du verkligen radera ditt konto?',
    intro: 'Alla dina data i appen raderas omedelbart och kan inte återställas.',
    deviceTitle: 'Radera alla data på den här enheten?',
    accountStays: 'Har du ett konto finns det kvar. Logga in först om du vill radera det också.',
    signedOutTitle: 'Du har loggats ut',
    signedOutDescription:
      'Ditt konto raderades inte, och allt finns kvar här. Logga in igen och radera det sedan.',
    errorTitle: 'Ett fel uppstod när ditt konto skulle raderas.',
    errorOk: 'OK',
    errorSupport: 'Kundsupport',
    description: 'Dina bilder och ditt konto raderas också.',
  },
  catReview: 'Vad sägs om en recension? Mjau-mjau...',
  tryNewLook: 'Prova en ny look!',
  customizeYourTracking: 'Gör loggningen till din egen',
  customizeYourTrackingFirstDescription:
    'Ankan har fått nya vänner! Säg hej till bävern, kapybaran, pandan, katten och utomjordingen.',
  customizeYourTrackingDescriptionSecond2:
    'Tryck på knappen ”Tass” och välj din favorit-look – nu kör vi!',
};
