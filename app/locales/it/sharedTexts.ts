/** Texts that every language carries beside those of its screens, under the same groups. */
export const sharedTexts = {
  add: 'Aggiungi',
  skip: 'Salta',
  later: 'Più tardi',
  height: 'Altezza',
  nutrition: 'Nutrizione',
  yearsOld: '{{value}} anni',
  goalEqual: 'Obiettivo = {{value}}',
  burnedKcal: 'Bruciate: {{kcal}} kcal',
  cheatMealGoal: 'Pasto libero! Oggi l’obiettivo è più alto!',
  lowHealthScore: 'Punteggio salute basso',
  mediumHealthScore: 'Punteggio salute medio',
  highHealthScore: 'Punteggio salute alto',
  whatsNew: 'Novità',
  updateDetails: 'Aggiorna dettagli',
  updateDetailsDescription:
    'Vuoi un risultato più preciso? Tocca “Aggiorna dettagli” e dicci di più!',
  viewMoreDetails: 'Vedi altri dettagli',
  locked: 'Bloccato',
  catReview: 'Che ne dici di una recensione? Miao miao...',
  tryNewLook: 'Prova un nuovo look!',
  customizeYourTracking: 'Personalizza il tuo diario',
  customizeYourTrackingFirstDescription:
    'La papera ha nuovi amici! Saluta il castoro, il capibara, il panda, il gatto e l’alieno.',
  customizeYourTrackingDescriptionSecond2:
    'Tocca il pulsante “Zampa” e scegli il look che preferisci!',
  settings: {
    fastingReminders: 'Promemoria del digiuno',
    macrosView: {
      title: 'Vista dei macro',
      description: 'Tocca la mascotte per vedere i tuoi macro in dettaglio',
    },
  },
  deleteAccount: {
    description: 'Verranno eliminati anche le tue foto e il tuo account.',
  },
  onboarding: {
    goalAndFocus: 'Obiettivo e priorità',
    bodyData: 'Dati fisici',
    lifestyle: 'Stile di vita',
    eatingHabits: 'Abitudini alimentari',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Per conto tuo',
        withDovuDesc: 'Con Dovu',
      },
      habit: {
        gotIt: 'Ho capito!',
      },
      clock: {
        gotIt: 'Ho capito!',
      },
      weekdays: {
        weekendCalorieGoals: 'Obiettivi calorici del weekend',
      },
      camera: {
        note: 'Inquadra tutto il piatto',
      },
      logFirstMeal: {
        title: 'Parti verso il tuo obiettivo!\n<green>Registra il primo pasto!</green>',
        description: 'Scatta una foto della prossima cosa che mangi. A contare ci pensa Dovu.',
        addFirstMeal: 'Aggiungi il primo pasto',
      },
      magicPhotoWaiting: {
        title: 'Un momento',
        settingThingsInMotion: 'Mettiamo tutto in moto',
        adjustingThePlan: 'Adattiamo il piano',
        gettingDovuReadyForYou: 'Prepariamo Dovu per te',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Prova',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Stiamo creando il tuo programma',
      customizingHealthPlan: 'Personalizzazione del piano di salute',
      applyingBmrFormula: 'Calcolo del metabolismo basale',
      estimatingYourMetabolicAge: 'Stima dell’età metabolica',
      finalizingResults: 'Elaborazione dei risultati',
    },
  },
  errorBanner: {
    title: 'Ops! Scansione non riuscita',
    description:
      'Forse la foto è sfocata o scura, la connessione è debole o nell’immagine non c’è cibo.',
    altDescription:
      'Forse il codice a barre è difficile da leggere, la connessione è debole o il prodotto ci è nuovo.',
    retry: 'Riprova',
    close: 'Chiudi',
    support: 'Contatta l’assistenza',
  },
  screenError: {
    title: 'Impossibile mostrare questa schermata',
    description:
      'Quello che hai registrato è al sicuro. Riapri la schermata o continua altrove nell’app.',
    reopen: 'Riapri',
  },
  productCancelAlert: {
    title: 'Uscire senza registrare?',
    description: 'Questo pasto non è ancora stato aggiunto alla tua giornata.',
    discard: 'Scarta',
    keep: 'Tieni',
  },
  productConfirmAlert: {
    title: 'Quel che è mangiato è mangiato!',
    description: 'Aggiungere questo pasto al diario di oggi?',
    yes: 'Sì, registralo',
    no: 'Non ora',
    dontShowAgain: 'Non mostrare più',
  },
  activeCaloriesModal: {
    trackActivity: 'Registra attività',
    title: 'Calorie attive',
    includeTheBurned:
      'Registra l’attività per vedere quante calorie hai bruciato. Se vuoi recuperare energie, aggiungile al limite giornaliero.',
    thisAmountWill: 'Questa quantità verrà aggiunta al tuo limite calorico giornaliero',
    toRefuelToday:
      'Oggi hai bruciato {{kcal}} kcal. Per farti recuperare energie, le abbiamo aggiunte al tuo limite calorico giornaliero',
    addThemToYour:
      'Hai bruciato {{kcal}} kcal oggi. Aggiungile all’obiettivo giornaliero per recuperare energie',
    addBurnedCalories: 'Aggiungi le calorie bruciate',
    base: 'Base',
    totalGoal: 'Obiettivo totale',
    burned: 'Bruciate',
    awesome: 'Fantastico',
  },
  cameraTutorial: {
    title: 'Scatta una foto nitida',
    description: 'Tieni il telefono sopra il piatto, cerca una buona luce e inquadra tutto il cibo',
  },
  describeFood: 'Descrivi il cibo',
  describeFoodDescription: 'Aggiungi dettagli come porzione, dimensioni o ingredienti',
  scan: 'Scansiona',
  dailyLog: {
    logged: 'Registrati: {{count}}',
    loggedFoods: 'Pasti registrati',
    trackAgain: 'Registra di nuovo',
    hurryUp: 'Registra qualcosa di buono per rimediare!',
    timepicker: {
      title: 'Scegli l’ora del pasto',
      description: 'Così finirà al posto giusto nella tua giornata',
    },
  },
  fixScreen: {
    buttonText: 'Aggiorna',
  },
  nutritionGoalsModal: {
    currentKcal: 'Attuale: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistiche',
    profile: 'Profilo',
  },
  statistics: {
    yourStatsWillShow: 'Qui vedrai le tue statistiche',
    trackYourFirstFood: 'Registra il tuo primo pasto per vedere i tuoi progressi',
  },
  wellness: {
    sync: {
      button: 'Consenti e collega',
    },
  },
  streak: {
    notifications: {
      title: 'Giorno {{dayNumber}} della tua sfida!',
      body: 'Registra un pasto oggi: la tua serie ti aspetta',
    },
  },
  newYearChallenge: {
    day7Badge: 'Badge per 7 giorni di fila',
  },
  mealEdit: {
    continue: 'Continua',
    done: 'Fatto',
  },
  mealPlan: {
    activeTitle: 'Il tuo piano dei pasti',
    logMeal: 'Registra {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Esempi di foto da evitare',
  },
};
