export const settingsTexts = {
  settings: {
    title: 'Impostazioni',
    viewStatistics: 'Vedi statistiche',
    viewAll: 'Vedi tutto',
    healthData: 'Dati sulla salute',
    appSettings: 'Impostazioni dell’app',
    beginAgain: {
      title: 'Ricomincia da capo',
      alert: {
        title: 'Ricominciare da capo?',
        description:
          'I tuoi progressi e tutti i dati registrati verranno eliminati e potrai ricalcolare il tuo obiettivo calorico. Vuoi davvero continuare?',
        startFresh: 'Ricomincia',
      },
    },
    stopFastingTracker: {
      title: 'Interrompi il piano di digiuno',
      alert: {
        title: 'Interrompere il piano di digiuno?',
        description: 'Il piano di digiuno attivo verrà interrotto. Puoi riprenderlo quando vuoi',
        stopPlan: 'Interrompi',
      },
    },
    burnedCalories: {
      title: 'Calorie bruciate',
      description: 'Aggiungi l’attività all’obiettivo giornaliero',
    },
    metricSystem: {
      title: 'Sistema metrico',
      switch: {
        turnOff: 'Disattiva per usare le unità imperiali',
        turnOn: 'Attiva per usare le unità metriche',
      },
    },
    language: 'Lingua',
    speech: 'Voce',
    account: 'Account',
    signIn: 'Accedi',
    profile: 'Profilo',
    signOut: 'Esci',
    wantToSignOut: 'Vuoi uscire dall’account?',
    other: 'ALTRO',
    rate: 'Valuta l’app',
    support: 'Contatta l’assistenza',
    termsConditions: 'Termini e condizioni',
    confidentiality: 'Informativa sulla privacy',
    supportError: {
      title: 'La tua app di posta non è configurata',
      openMail: 'Apri la posta',
    },
    calorieGoal: {
      title: 'Obiettivo calorico',
      description:
        'Se modifichi a mano l’obiettivo calorico, ricorda che può influire sul dimagrimento e sulla tua salute in generale.',
      kcalDay: 'kcal/giorno',
      save: 'Salva',
      alert: {
        title: 'Obiettivo troppo basso',
        description:
          'Per motivi di salute, l’obiettivo calorico giornaliero deve essere di almeno 1500 kcal per le donne e 1800 kcal per gli uomini. Scegli un obiettivo più alto per continuare.',
        gotIt: 'Ho capito',
      },
      unsafe:
        'Con il tuo obiettivo giornaliero attuale potresti perdere più peso di quanto ti faccia bene.',
      raise: 'Aumenta a {{value}}',
      keep: 'Mantieni {{value}}',
    },
    fastingReminders: 'Promemoria del digiuno',
    macrosView: {
      title: 'Vista dei macro',
      description: 'Tocca la mascotte per vedere i tuoi macro in dettaglio',
    },
  },
  deleteAccount: {
    title: 'Elimina account',
    areYouSure: 'Vuoi davvero eliminare il tuo account?',
    intro: 'Tutti i tuoi dati nell’app verranno eliminati subito e non potranno essere recuperati.',
    deviceTitle: 'Eliminare tutti i dati su questo dispositivo?',
    accountStays: 'Se hai un account, resterà. Per eliminare anche quello, prima accedi.',
    signedOutTitle: 'La sessione è terminata',
    signedOutDescription:
      'Il tuo account non è stato eliminato e qui c’è ancora tutto. Accedi di nuovo, poi eliminalo.',
    errorTitle: 'Si è verificato un errore durante l’eliminazione dell’account.',
    errorOk: 'OK',
    errorSupport: 'Assistenza',
    description: 'Verranno eliminati anche le tue foto e il tuo account.',
  },
  catReview: 'Che ne dici di una recensione? Miao miao...',
  tryNewLook: 'Prova un nuovo look!',
  customizeYourTracking: 'Personalizza il tuo diario',
  customizeYourTrackingFirstDescription:
    'La papera ha nuovi amici! Saluta il castoro, il capibara, il panda, il gatto e l’alieno.',
  customizeYourTrackingDescriptionSecond2:
    'Tocca il pulsante “Zampa” e scegli il look che preferisci!',
};
