/**
 * Supplies the Italian wording for the home area of the app as one nested constant of plain
 * strings, with no logic of its own. Text is reached by key path, such as goalModal.totalLabel, so
 * renaming or moving a key breaks whatever reads that path. Names in double braces are slots for
 * runtime values and must survive rewording letter for letter: with steps 5000 and kcal 200,
 * '{{steps}} • {{kcal}} kcal' is meant to read '5000 • 200 kcal'. The bold tags in
 * addActivity.description are markup inside the string, so they need to stay paired. Several
 * messages exist twice, for Apple Health and Health Connect, and a wording change usually concerns
 * both.
 */
export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Obiettivo: {{value}}',
      left: 'Restano',
      overBy: 'In più',
      eaten: 'Assunte',
    },
    goalTooltip: {
      title: 'Oggi l’obiettivo è più alto!',
      more: 'Scopri di più',
    },
    loggedFood: 'Pasti registrati',
    deleteAlert: {
      title: 'Eliminare il pasto?',
      description: 'Vuoi davvero eliminare questo pasto? L’operazione non può essere annullata.',
    },
    health: {
      connectToAppleHealth: 'Collega Apple Health',
      connectToHealthConnect: 'Collega Health Connect',
      connect: 'Collega',
    },
  },
  dailyLog: {
    looksLike: 'Qui sembra tutto vuoto',
    tapPlus: 'Tocca + per aggiungere il primo pasto di oggi',
    logged: 'Registrati: {{count}}',
    loggedFoods: 'Pasti registrati',
    trackAgain: 'Registra di nuovo',
    hurryUp: 'Registra qualcosa di buono per rimediare!',
    timepicker: {
      title: 'Scegli l’ora del pasto',
      description: 'Così finirà al posto giusto nella tua giornata',
    },
  },
  goalModal: {
    title: 'Come calcoliamo l’obiettivo giornaliero',
    subtitle:
      'Il tuo obiettivo giornaliero non è fisso: si adatta al tuo fabbisogno di base, ai pasti liberi previsti e a quanto ti muovi',
    labelBaseGoal: 'Obiettivo di base',
    labelCheatMeal: 'Pasto libero',
    labelBurnedCalories: 'Calorie bruciate',
    totalLabel: 'Totale',
    totalValue: '{{value}} kcal',
    gotIt: 'Ho capito',
  },
  tabs: {
    home: 'Home',
    fasting: 'Digiuno',
    weight: 'Peso',
    wellness: 'Benessere',
    statistics: 'Statistiche',
    profile: 'Profilo',
  },
  cheatMeal: 'Pasto libero',
  wellness: {
    todayHealth: 'La tua salute oggi',
    sync: {
      title: 'Sincronizza con Apple Health',
      titleAndroid: 'Sincronizza con Health Connect',
      connectAppleHealth:
        'Collega Apple Health per registrare in automatico attività, passi e calorie bruciate: avrai dati precisi, controllerai meglio la dieta e raggiungerai prima i tuoi obiettivi',
      connectHealthConnect:
        'Collega Health Connect per registrare in automatico attività, passi e calorie bruciate: avrai dati precisi, controllerai meglio la dieta e raggiungerai prima i tuoi obiettivi',
      button: 'Consenti e collega',
    },
    waterIntake: {
      title: 'Acqua bevuta',
      water: 'Acqua',
      yourDailyGoal: 'Il tuo obiettivo giornaliero',
      weSetAnIdealDaily:
        'Una buona quantità giornaliera per la maggior parte degli adulti. Se il tuo medico ti ha dato un limite, vale quello',
      todayTotal: 'Totale di oggi: {{value}}',
      selectedDateTotal: 'Totale {{date}}: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Aggiungi acqua',
        description: 'Scegli quanto hai bevuto',
      },
      waterEntrySaved: 'Acqua registrata',
    },
  },
  steps: 'Passi',
  goalSteps: 'Obiettivo: {{value}} passi',
  activity: 'Attività',
  caloriesBurned: 'Calorie bruciate',
  syncWithAppleHealthTileDescription:
    'Sincronizza con Apple Health per registrare in automatico attività, passi e calorie bruciate',
  syncWithHealthConnectTileDescription:
    'Sincronizza con Health Connect per registrare in automatico attività, passi e calorie bruciate',
  stepTrackerModal: {
    title: 'Contapassi',
    dailyGoal: 'Obiettivo giornaliero',
    description:
      'Un buon obiettivo giornaliero per la maggior parte degli adulti, ma contano anche meno passi',
    button: 'Ho capito',
  },
  addActivity: {
    title: 'Registro attività',
    description: 'Descrivi <bold>il tipo di esercizio</bold> e <bold>la durata</bold>',
    inputPlaceholder: 'Esempio: 45 min in bicicletta',
    addActivity: 'Aggiungi attività',
    orSelectFromTheList: 'o scegli dall’elenco',
    gptProgress: 'Valuto lo sforzo e calcolo le calorie...',
    gptErrorTitle: 'Ops! Analisi non riuscita',
    gptErrorDescription:
      'Forse la descrizione dell’attività non è chiara, oppure la connessione a internet è debole o assente.',
    activitySaved: 'Attività salvata',
  },
  physicalActivityDurationModal: {
    description: 'Scegli la durata per registrare questa attività',
    hrs: 'h',
    min: 'min',
  },
  activityHistory: {
    title: 'Cronologia attività',
    totalBurnedToday: 'Totale bruciato oggi: {{value}} kcal',
    totalBurnedOnDate: 'Totale bruciato {{date}}: {{value}} kcal',
    today: 'Oggi',
    steps: 'Passi',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Camminata',
    running: 'Corsa',
    cycling: 'Ciclismo',
    elliptical: 'Ellittica',
    traditionalStrengthTraining: 'Allenamento della forza tradizionale',
    swimming: 'Nuoto',
    stairStepper: 'Stepper',
    highIntensityIntervalTraining: 'Allenamento a intervalli ad alta intensità (HIIT)',
    jumpRope: 'Salto con la corda',
    yoga: 'Yoga',
    functionalStrengthTraining: 'Allenamento funzionale della forza',
    mixedCardio: 'Cardio misto',
    coreTraining: 'Allenamento del core',
    indoorRowing: 'Vogatore',
    hiking: 'Escursionismo',
    pilates: 'Pilates',
    dance: 'Danza',
  },
  appleHealthPermissionsAlert: {
    title: 'Permessi di Apple Health',
    description:
      'Per modificare i permessi di Apple Health, vai in Impostazioni > App > Salute > Accesso ai dati e dispositivi > Dovu',
    openSettings: 'Apri impostazioni',
  },
  healthConnectPermissionsAlert: {
    title: 'Permessi di Health Connect',
    description:
      'Per modificare i permessi, vai nell’app Health Connect > Autorizzazioni app > Seleziona l’app > Consenti tutto',
    openSettings: 'Apri Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Serve Health Connect',
    description:
      'Per sincronizzare i dati sulla salute devi installare l’app Google Health Connect. È l’app ufficiale di Google per condividere in sicurezza i dati sulla salute tra le app.',
  },
  photoWeightExampleModal: {
    title: 'Prima di continuare',
    description:
      'Per seguire bene i progressi, scatta regolarmente una foto ravvicinata o a figura intera, allo specchio o con l’aiuto di qualcuno',
    goodExample: 'Esempi di foto riuscite',
    gotIt: 'Ho capito',
    badExample: 'Esempi di foto da evitare',
  },
  goalEqual: 'Obiettivo = {{value}}',
  burnedKcal: 'Bruciate: {{kcal}} kcal',
  cheatMealGoal: 'Pasto libero! Oggi l’obiettivo è più alto!',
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
};
