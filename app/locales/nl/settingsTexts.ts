export const settingsTexts = {
  settings: {
    title: 'Instellingen',
    viewStatistics: 'Statistieken bekijken',
    viewAll: 'Alles bekijken',
    healthData: 'Gezondheidsgegevens',
    appSettings: 'App-instellingen',
    beginAgain: {
      title: 'Opnieuw beginnen',
      alert: {
        title: 'Opnieuw beginnen?',
        description:
          'Hiermee wist u uw voortgang en alles wat u heeft gelogd. Daarna kunt u uw caloriedoel opnieuw berekenen. Weet u zeker dat u wilt doorgaan?',
        startFresh: 'Opnieuw beginnen',
      },
    },
    stopFastingTracker: {
      title: 'Vastentracker stoppen',
      alert: {
        title: 'Vastentracker stoppen?',
        description:
          'Hiermee stopt u het actieve vastenplan. U kunt het op elk moment opnieuw starten',
        stopPlan: 'Plan stoppen',
      },
    },
    burnedCalories: {
      title: 'Verbrande calorieën',
      description: 'Tel activiteit op bij uw dagdoel',
    },
    metricSystem: {
      title: 'Metrisch stelsel',
      switch: {
        turnOff: 'Schakel uit om imperiale eenheden te gebruiken',
        turnOn: 'Schakel in om metrische eenheden te gebruiken',
      },
    },
    language: 'Taal',
    speech: 'Spraak',
    account: 'Account',
    signIn: 'Inloggen',
    profile: 'Profiel',
    signOut: 'Uitloggen',
    wantToSignOut: 'Wilt u uitloggen?',
    other: 'OVERIG',
    rate: 'Beoordeel de app',
    support: 'Contact opnemen met support',
    termsConditions: 'Algemene voorwaarden',
    confidentiality: 'Privacybeleid',
    supportError: {
      title: 'Uw mailapp is niet ingesteld',
      openMail: 'Mail openen',
    },
    calorieGoal: {
      title: 'Caloriedoel',
      description:
        'Past u uw caloriedoel zelf aan? Houd er dan rekening mee dat dit invloed kan hebben op uw gewichtsverlies of uw gezondheid.',
      kcalDay: 'kcal / dag',
      save: 'Opslaan',
      alert: {
        title: 'Doel te laag',
        description:
          'Om gezondheidsredenen geldt voor het dagelijkse caloriedoel een minimum van 1500 kcal (vrouwen) en 1800 kcal (mannen). Kies een hoger doel om door te gaan.',
        gotIt: 'Begrepen',
      },
      unsafe: 'Met uw huidige dagdoel kunt u meer afvallen dan goed voor u is.',
      raise: 'Verhogen naar {{value}}',
      keep: '{{value}} behouden',
    },
    fastingReminders: 'Vastenherinneringen',
    macrosView: {
      title: 'Macro’s bekijken',
      description: 'Tik op de mascotte om uw macro’s te zien',
    },
  },
  deleteAccount: {
    title: 'Account verwijderen',
    areYouSure: 'Weet u zeker dat u uw account wilt verwijderen?',
    intro:
      'Hiermee worden al uw gegevens in de app direct verwijderd. Ze kunnen niet worden hersteld.',
    deviceTitle: 'Alle gegevens op dit apparaat verwijderen?',
    accountStays:
      'Heeft u een account, dan blijft dat bestaan. Log eerst in om het ook te verwijderen.',
    signedOutTitle: 'U bent uitgelogd',
    signedOutDescription:
      'Uw account is niet verwijderd en alles staat er nog. Log weer in en verwijder het dan.',
    errorTitle: 'Er ging iets mis bij het verwijderen van uw account.',
    errorOk: 'Oké',
    errorSupport: 'Support',
    description: 'Ook uw foto’s en uw account worden verwijderd.',
  },
  catReview: 'Wilt u een beoordeling achterlaten? Miauw-miauw...',
  tryNewLook: 'Probeer een nieuwe look!',
  customizeYourTracking: 'Geef uw tracker een eigen gezicht',
  customizeYourTrackingFirstDescription:
    'De eend heeft nieuwe vrienden! Zeg hallo tegen de bever, capibara, panda, kat en alien.',
  customizeYourTrackingDescriptionSecond2:
    'Tik op de knop met het pootje en kies uw favoriete look — daar gaan we!',
};
