/**
 * Holds Italian strings for meal plans, yoga, statistics, streaks and nutrition settings as plain
 * nested data, read by key path. Slot names are set per string: kcalTime and minKcal take kcal and
 * min in opposite orders, while minBurnKcal takes time and kcalValue, so 20 and 90 give "20 min •
 * Bruci 90 kcal". The forecast texts take value and unit separately. Each yoga results map is
 * numbered from 1 without gaps but varies from two to four entries, so a reader can't assume a
 * fixed length. The streak title and titleForOneDay hold only the words, so the day number must be
 * shown separately.
 */
export const planTexts = {
  mealPlan: {
    navTitle: 'Piano dei pasti',
    title: 'Il tuo piano è pronto!',
    startPlan: 'Inizia il piano',
    regenerate: 'Rigenera il piano',
    regenerationsLeft: '(rimaste: {{count}})',
    nextPlanNotice: 'Il prossimo piano sarà pronto il giorno {{date}}',
    forecast: {
      loss: 'Calo previsto questa settimana ≈ {{value}} {{unit}}',
      gain: 'Aumento previsto questa settimana ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Colazione',
      lunch: 'Pranzo',
      dinner: 'Cena',
      snack: 'Spuntino',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Sostituisci questo pasto',
    caloriesAndMacros: 'Calorie e macro',
    ingredients: 'Ingredienti',
    instructions: 'Preparazione',
    prepTime: 'Tempo di preparazione: {{count}} min',
    toTaste: 'Quanto basta',
    banner: {
      title: 'Piano dei pasti',
      promoTitle: 'Il tuo piano dei pasti è pronto!',
      getPlan: 'Vedi il piano',
      open: 'Apri il piano dei pasti',
      dayComplete: 'Giornata completa',
      dayCompleteDescription: 'Hai fatto tutti i pasti di oggi',
    },
    push: {
      breakfast: 'Buongiorno! Colazione di oggi: {{name}}',
      lunch: 'È ora di pranzo! Oggi: {{name}}. Non dimenticare di registrarlo 🍽️',
      dinner: 'Per cena: {{name}}. Com’è andata la giornata?',
      comeBack: 'Il tuo piano dei pasti ti aspetta',
      planEnding: 'Il tuo nuovo piano è pronto! Scopri i pasti della settimana',
    },
    activeTitle: 'Il tuo piano dei pasti',
    logMeal: 'Registra {{name}}',
  },
  yoga: {
    slimmingYoga: 'Yoga per dimagrire',
    warmUpsAndBreathing: 'Riscaldamento e respirazione',
    couplesForYou: 'Corsi per te',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Bruci {{kcalValue}} kcal',
    expectedResult: 'Risultati attesi',
    startTraining: 'Inizia l’allenamento',
    exerciseList: 'Elenco degli esercizi',
    fullScreen: 'I video si guardano meglio a schermo intero',
    gotIt: 'Ho capito',
    alert: {
      title: 'Terminare la pratica?',
      description: 'Vuoi davvero interrompere questo corso?',
      no: 'No, torna indietro',
      yes: 'Sì, termina',
    },
    warmUp: {
      title: 'Riscaldamento',
      subtitle: 'Sequenza per riscaldarsi',
      description:
        'Un inizio dolce per tutto il corpo. Allungamenti e piegamenti lenti risvegliano i muscoli, mettono in moto la linfa e danno una spinta al metabolismo. Falli al mattino o prima di una pratica più lunga.',
      results: {
        1: 'Riscalda i muscoli.',
        2: 'Attiva la circolazione linfatica.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana Bandha',
      subtitle: 'Tecnica di respirazione con retrazione dell’addome',
      description:
        'Una tecnica di respirazione classica dell’Hatha Yoga. Espira del tutto, trattieni il respiro e porta la pancia in dentro e in su, sotto le costole. Pratica a stomaco vuoto, fermati quando ti serve aria ed evitala in gravidanza o se hai la pressione alta, una malattia cardiaca, un’ulcera, il glaucoma o un’ernia.',
      results: {
        1: 'Massaggia gli organi addominali.',
        2: 'Migliora l’afflusso di sangue all’addome.',
        3: 'Tonifica la parete addominale.',
      },
    },
    agilityAndLightness: {
      title: 'Agilità e leggerezza',
      subtitle: 'Rafforza i muscoli e depura il corpo',
      description:
        'Movimenti fluidi che portano la colonna in ogni direzione. Rafforzano schiena, spalle e anche e tengono in moto la linfa, così il corpo si sente più leggero. Respira con regolarità e lascia che ogni posizione porti alla successiva.',
      results: {
        1: 'Aumenta la mobilità della colonna.',
        2: 'Rafforza i muscoli del core, della schiena, delle spalle e delle anche.',
      },
    },
    strengthAndFlexibility: {
      title: 'Forza e flessibilità',
      subtitle: 'Rafforza e sostiene i muscoli',
      description:
        'Le posizioni tenute più a lungo danno forza e gli allungamenti intermedi ti mantengono flessibile. Lavori su core, schiena e gambe senza attrezzi. Scegli una versione più facile della posizione ogni volta che ti serve.',
      results: {
        1: 'Rafforza i muscoli del core.',
        2: 'Aumenta la flessibilità della colonna.',
        3: 'Migliora i muscoli di tutto il corpo.',
      },
    },
    toneAndBalance: {
      title: 'Tono ed equilibrio',
      subtitle: 'Migliora coordinazione e tono',
      description:
        'Posizioni in piedi che chiedono calma e sguardo fermo. I piccoli muscoli di piedi, gambe e pancia imparano a lavorare insieme e tutto il corpo diventa più tonico. Oscillare fa parte della pratica.',
      results: {
        1: 'Migliora equilibrio e coordinazione.',
        2: 'Migliora il tono muscolare di tutto il corpo.',
        3: 'Rafforza i muscoli di addome e schiena.',
      },
    },
    balanceAndEndurance: {
      title: 'Equilibrio e resistenza',
      subtitle: 'Rafforza i muscoli e migliora la resistenza',
      description:
        'Il più impegnativo dei corsi. Posizioni di equilibrio e affondi si susseguono con poche pause: allenano la resistenza, aprono le anche e accelerano il metabolismo. Respira lentamente e il corpo ti seguirà.',
      results: {
        1: 'Aumenta la resistenza.',
        2: 'Migliora coordinazione ed equilibrio.',
        3: 'Tonifica tutto il corpo.',
        4: 'Aumenta la mobilità delle anche.',
      },
    },
  },
  statistics: {
    title: 'Statistiche',
    daysOfTracking: 'Giorni con calorie registrate',
    daysWithGoal: 'Giorni con obiettivo raggiunto',
    currentStreak: 'Serie attuale',
    longestStreak: 'Serie più lunga',
    dailyCalorieIntake: 'Calorie assunte al giorno',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Calorie bruciate con l’attività',
    dailyWaterIntake: 'Acqua bevuta al giorno',
    waterGoal: 'Obiettivo acqua',
    trackWater: 'Registra acqua',
    trackYourFirstWater: 'Registra il primo bicchiere d’acqua per vedere i tuoi progressi',
    trackActivity: 'Registra attività',
    trackActivityDescription: 'Registra la tua prima attività per vedere i tuoi progressi',
    streaks: {
      title: 'Serie',
      modal: {
        title1: 'Che cos’è una serie?',
        title2: 'Perché le serie sono importanti?',
        title3: 'Come funzionano le serie?',
        description1:
          'Una serie conta i giorni di fila in cui hai registrato un pasto. Parte da zero e cresce di uno ogni giorno in cui registri quello che mangi.',
        description2:
          'Le serie ti aiutano a mantenere il ritmo. Dopo un po’, registrare fa semplicemente parte della giornata.',
        description3_1: 'La tua serie inizia con il primo pasto che registri.',
        description3_2: 'Basta una foto: scattala al tuo pasto e vale.',
        description3_3:
          'Ogni giorno registrato allunga la serie di uno. Se ne salti uno, riparte da zero.',
        description3_4: 'Hai dimenticato un giorno? Compilalo più tardi e la serie continua.',
      },
    },
    yourStatsWillShow: 'Qui vedrai le tue statistiche',
    trackYourFirstFood: 'Registra il tuo primo pasto per vedere i tuoi progressi',
  },
  streak: {
    title: 'giorni di fila',
    titleForOneDay: 'giorno di fila',
    description: 'Fantastico! Ogni giorno ti avvicina al tuo obiettivo!',
    descriptionForZero: 'Beh, è comunque un buon inizio!',
    takeALook: 'Dai un’occhiata',
    yourReward: 'Il tuo premio',
    rewardSkin: 'Look da coniglietto per 7 giorni di fila',
    gotIt: 'Ho capito',
    notifications: {
      title: 'Giorno {{dayNumber}} della tua sfida!',
      body: 'Registra un pasto oggi: la tua serie ti aspetta',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Badge del primo giorno',
    sevenDayStreakBadge: 'Badge per 7 giorni di fila',
    lastBadge: 'Ultimo badge',
    specialBadge: 'Badge speciale',
    infoDescription: 'Registra i tuoi pasti per 7 giorni di fila e ottieni questo badge speciale!',
    newBadgeEarned: 'Nuovo badge ottenuto',
    oneDayDescription:
      'Ottimo! Hai ottenuto il badge del primo giorno. Arriva a 7 giorni di fila per il prossimo badge speciale!',
    completedDescription:
      'Fantastico! Hai ottenuto il badge per 7 giorni di fila. Condividi i tuoi progressi e continua così!',
    oneDayModalDescription: 'Hai ottenuto questo badge registrando il tuo primo pasto su Dovu',
    sevenDayModalDescription: 'Hai ottenuto questo badge registrando i pasti per 7 giorni di fila',
    day7Badge: 'Badge per 7 giorni di fila',
  },
  nutritionGoals: 'Obiettivi nutrizionali',
  foodPreferences: {
    title: 'Preferenze alimentari',
    eatingStyle: {
      title: 'Stile alimentare',
      whatsYourEatingStyle: 'Qual è il tuo stile alimentare?',
      Everything: 'Mangio di tutto',
      Pescatarian: 'Pescetariano',
      Vegetarian: 'Vegetariano',
      Vegan: 'Vegano',
    },
    allergies: {
      title: 'Allergie e intolleranze',
      anyAllergies: 'Hai allergie o intolleranze?',
      selectAllThatApply: 'Seleziona tutte quelle che hai',
      Lactose: 'Lattosio',
      Gluten: 'Glutine',
      Nuts: 'Frutta a guscio, arachidi',
      none: 'Nessuna',
    },
  },
  nutritionGoalsModal: {
    title: 'Macronutrienti',
    total: 'Totale',
    mustEqual100: 'Il totale deve essere 100%',
    calorieGoal: 'Obiettivo calorico',
    updatedCalorieGoal: 'Nuovo obiettivo calorico',
    defaultGoal: 'Obiettivo predefinito: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Salva',
    currentKcal: 'Attuale: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Notifiche',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Nuova versione disponibile',
      description:
        'Abbiamo aggiunto miglioramenti e nuove funzioni per rendere l’app ancora più comoda',
    },
    hard: {
      title: 'Aggiorna l’app',
      description: 'Serve l’ultima versione per i miglioramenti di sicurezza e prestazioni',
    },
    buttonTitle: 'Aggiorna ora',
  },
  socialPromise: {
    promiseYourself: 'Fatti una promessa',
    pledge:
      'Prometto di contare le calorie e di non mollare finché non raggiungo il peso che desidero',
    holdToConfirm: 'Tieni premuto per confermare',
  },
};
