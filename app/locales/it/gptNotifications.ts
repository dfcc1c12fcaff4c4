/**
 * Holds the Italian titles and descriptions of reminders about meals, calories and weight. Entries
 * are flat pairs, except `weekly_weight_push`, which nests one pair under `monday` and one under
 * `friday`. The `easyTracking`, `weightLoss` and `insights` groups share the same ten key endings,
 * so one logging state, such as `4_lapsed`, has a text in each. Placeholders differ by entry:
 * `kcal` is written after the calorie values, but `{{goalWeight}}` has no unit, so the value must
 * bring its own. Some texts state fixed facts, such as three days in `insights_push_5_active`, and
 * hold only if sent at that point.
 */
export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Buongiorno! 🌞',
    description: 'Registra la colazione finché il caffè è ancora caldo. ☕🍞',
  },
  gpt_breakfast_2: {
    title: "Gioca d'anticipo! 📅",
    description: 'Pensa adesso al pranzo. 🥪 Anche uno spuntino in borsa aiuta. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Porta uno spuntino! 🥜',
    description: 'Frutta secca o fresca batte la macchinetta. Pianifica ora gli spuntini. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Prima la foto, poi il primo boccone! 📸',
    description: 'Fotografa la colazione prima di iniziare a mangiare. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Uova o avena? 🥚',
    description: 'Qualunque cosa tu scelga, registrala e nota per quanto tempo ti sazia. 🥣',
  },
  gpt_breakfast_6: {
    title: 'La colazione è più buona con un piano',
    description: "Pensiamo ai pasti di oggi, dal primo all'ultimo boccone. 🥣🍽️",
  },
  gpt_breakfast_7: {
    title: 'La cena di stasera inizia ora',
    description: 'Tirala fuori dal freezer prima di uscire. 🧊 Che cosa sarà?',
  },
  gpt_breakfast_8: {
    title: 'Iniziare con calma va bene. 🐢',
    description: 'Mangia quando hai fame e registra il pasto quando lo fai. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Ciao, hai fame? 👋',
    description: 'Prima registriamo la colazione, poi pensiamo al pranzo. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Oggi hai voglia di dolce? 🍦',
    description: 'Mettilo in programma adesso e goditelo senza ripensamenti. 😋',
  },
  gpt_breakfast_11: {
    title: 'Sveglia e registra! 🌅',
    description: 'Per la colazione bastano pochi minuti. Per registrarla, pochi secondi. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Mattina, mente lucida! 🤙',
    description: 'Decidi ora i tuoi pasti, prima di avere troppa fame per scegliere. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Fai il pieno prima di partire! 🚴‍♂️',
    description: 'Una buona colazione ti accompagna per tutta la mattina. Prima registrala. 🥚',
  },
  gpt_breakfast_14: {
    title: "Aggiungi un po' di colore! 🌈",
    description: 'Frutti di bosco, pomodori o spinaci migliorano ogni colazione. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Inizia con le proteine! 🍳',
    description: 'Uova, yogurt o legumi a colazione ti saziano più a lungo. 💪',
  },
  gpt_breakfast_16: {
    title: 'Giornata piena in arrivo! 💼',
    description: 'Scegli ora il pranzo, così non sarà la giornata a sceglierlo per te. 📌',
  },
  gpt_breakfast_17: {
    title: 'Batti il pomeriggio sul tempo! 🍫',
    description: 'Le voglie amano i pasti saltati. Pianifica uno spuntino per dopo. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Prova questo piccolo trucco! 🪄✨',
    description: "Registra la colazione prima di mangiarla. È un'abitudine che resta. 📝👌",
  },
  gpt_breakfast_19: {
    title: 'Prima di tutto, acqua! 💧🥛',
    description: 'Bevi un bicchiere, fai colazione e registrala in un attimo. ✅',
  },
  gpt_breakfast_20: {
    title: 'Ricorda il tuo perché.',
    description: 'Tienilo a mente quando pianifichi i pasti di oggi.',
  },
  gpt_track_calories_1: {
    title: 'Piccole note, grande quadro! 🧩',
    description: "Ogni pasto che registri mostra un po' meglio come mangi. 🔍",
  },
  gpt_track_calories_2: {
    title: 'Ce la fai! 💪',
    description: 'Registra i pasti di oggi e il tuo obiettivo sarà un giorno più vicino. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Passo dopo passo, caloria dopo caloria. 📊',
    description: 'È così che si raggiunge il peso desiderato. Registra il prossimo pasto. 👣',
  },
  gpt_track_calories_4: {
    title: 'Hai saltato un pasto nel diario? 🤷',
    description: 'Aggiungilo ora a memoria. Una stima è meglio di un vuoto.',
  },
  gpt_track_calories_5: {
    title: 'Vai a fare una passeggiata! 🚶‍♀️',
    description: 'Poi registrala. Ogni movimento fa parte della tua giornata. 👟',
  },
  gpt_track_calories_6: {
    title: "Conta anche l'olio! 🫒",
    description: 'Un cucchiaio in padella si fa sentire. Registralo con il pasto. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Tieni il ritmo! 🥁',
    description: 'Registra subito dopo aver mangiato e non avrai nulla da recuperare. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Non servono giornate perfette! 🙂',
    description: 'Una cena abbondante non rovina la settimana. Registrala e vai avanti.',
  },
  gpt_track_calories_9: {
    title: 'Un trucco per le giornate piene! ⚡️',
    description: 'Salva i pasti che mangi spesso e registrali di nuovo con un tocco. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Guarda quanta strada hai fatto! 🏔️',
    description: 'Apri le statistiche e vedi tutti i giorni che hai registrato. 📈',
  },
  gpt_track_calories_11: {
    title: 'Stasera mangi fuori? 🍝',
    description: 'Fotografa il piatto prima del primo boccone, poi goditelo. 📸',
  },
  gpt_track_calories_12: {
    title: 'Nessuno dà voti al tuo diario. 🤝',
    description: 'Un diario sincero è quello che ti aiuta di più. Metti anche i biscotti. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Hai fame? Allora mangia! 🍽️',
    description: 'Se è solo noia, aiuta di più una breve passeggiata. Registra quello che mangi.',
  },
  gpt_track_calories_14: {
    title: 'Continua a pedalare! 🚴‍♂️',
    description: 'La tua serie cresce con ogni giorno che registri. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Lasciati ispirare! 🌈',
    description: 'Prova una verdura che non hai mai cucinato e registra il risultato. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Meglio flessibili che rigidi! 🤸‍♀️',
    description: 'Lascia spazio ai cibi che ami. È un piano che puoi mantenere. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Conta anche quello che bevi! 🥤',
    description: 'Succo, cappuccino, birra: facili da dimenticare, veloci da registrare. ☕',
  },
  gpt_track_calories_18: {
    title: 'Scopri che cosa ti sazia.',
    description: "Il tuo diario lo sa. Dai un'occhiata agli ultimi giorni. 👀",
  },
  gpt_track_calories_19: {
    title: 'Pazienza e progressi! ⏳',
    description: 'Il peso sale e scende. Sono le abitudini che contano.',
  },
  gpt_track_calories_20: {
    title: 'Diario aggiornato? ✅',
    description:
      "Aggiungi quello che hai mangiato dopo l'ultima registrazione: la giornata è completa fin qui.",
  },
  features_push_1: {
    title: 'È ora di registrare il pasto 🍽️',
    description: 'Scatta una foto a quello che mangi: bastano pochi secondi.',
  },
  features_push_1_test_has_log: {
    title: 'Ottimo inizio 👌',
    description: "Il primo pasto c'è: registra il prossimo quando ti siedi a tavola.",
  },
  features_push_1_test_unfinished_log: {
    title: 'Ci sei quasi 💪',
    description: 'Hai iniziato a registrare un pasto. Finiamolo.',
  },
  features_push_1_test_not_started_log: {
    title: 'Quando vuoi, noi ci siamo',
    description: 'Basta un solo pasto per far partire il tuo piano.',
  },
  features_push_3_test_has_log: {
    title: 'Continua così',
    description:
      'Ieri hai registrato i tuoi pasti. Inizia oggi allo stesso modo, con la colazione.',
  },
  features_push_3_test_no_logs: {
    title: 'Nuovo giorno, nuovo inizio 🌱',
    description: 'Registra il primo pasto della giornata: basta una foto.',
  },
  features_push_2: {
    title: 'Il tuo piano per il peso è pronto 🎯',
    description: "È fatto per te e ti aspetta: dagli subito un'occhiata.",
  },
  features_push_3: {
    title: 'Anche oggi merita un posto nel diario 📝',
    description: 'Registra quello che hai mangiato finora, spuntini compresi.',
  },
  features_push_4: {
    title: 'Il digiuno ti incuriosisce? 🌙',
    description: 'La notte fa quasi tutto il lavoro: tocca per vedere se fa per te.',
  },
  features_push_5: {
    title: 'Il tuo piatto = i tuoi progressi 🥗',
    description: "Registra che cosa c'è dentro: così scopri che cosa funziona.",
  },
  features_push_6: {
    title: 'Mangiare con la testa 💡',
    description: 'I tuoi consigli personali sono pronti: tocca per leggerli.',
  },
  features_push_7: {
    title: 'Vedi prima i risultati 📈',
    description: 'Registra le calorie e saprai presto che cosa cambiare.',
  },
  features_push_8: {
    title: 'Sali sulla bilancia ⚖️',
    description: 'Pesati ogni giorno e gli alti e bassi diventeranno una tendenza.',
  },
  features_push_9: {
    title: 'Poca energia? ⚡',
    description: 'Può dipendere dai pasti: registrali e scoprilo.',
  },
  features_push_10: {
    title: 'Oggi basta un passo 👣',
    description: 'Fallo verso il tuo obiettivo: il piano ti mostra quale.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Nuova settimana, nuova pesata ⚖️',
      description: 'Registra oggi il tuo peso e segui i tuoi progressi.',
    },
    friday: {
      title: 'Guarda i progressi della settimana 📊',
      description: 'Pesati ora e fai il confronto con lunedì',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Registra un pasto con una foto',
    description: 'Fotografa il piatto: Dovu conta le calorie per te',
  },
  easyTracking_push_1_unfinished: {
    title: 'Ci sei quasi 👍',
    description: 'Scatta la foto: a contare ci pensa Dovu',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Tutto pronto per oggi?',
    description: 'Fotografa la colazione e vedi il tuo piano da {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Inizia con una foto 📷',
    description: 'Fotografa la colazione: Dovu conta le calorie',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Oggi ti restano {{caloriesLeft}} kcal',
    description: 'Aggiungi il pranzo: basta una foto',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Il tuo piano di oggi: {{caloriesTotal}} kcal',
    description: 'Una foto del pranzo è un buon punto di partenza',
  },
  easyTracking_push_4_active: {
    title: 'Continua così',
    description: 'Fotografa la colazione e vedi le tue {{caloriesTotal}} kcal di oggi',
  },
  easyTracking_push_4_lapsed: {
    title: 'Riprendi da dove hai smesso',
    description: 'Fotografa un pasto per vedere le tue {{caloriesTotal}} kcal di oggi',
  },
  easyTracking_push_4_never_logged: {
    title: 'Basta una foto 📷',
    description: 'Niente da scrivere, niente da cercare: Dovu conta le calorie',
  },
  easyTracking_push_5_active: {
    title: 'La colazione in una foto',
    description:
      'Ora registrare richiede pochi secondi: scatta e vedi le tue {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Il tuo piano inizia con un pasto',
    description: 'Registrane uno per avvicinarti al tuo obiettivo: {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Il primo passo è a metà',
    description: 'Finisci di registrare il pasto per far partire il tuo piano',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Un giorno più vicino',
    description: 'Registra i pasti di oggi e continua verso il tuo obiettivo: {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Oggi è un buon giorno per iniziare',
    description: 'Inizia oggi a registrare per raggiungere il tuo obiettivo: {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Sei sulla buona strada',
    description: 'Registra il pranzo per avvicinarti al tuo obiettivo: {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Il tuo obiettivo: {{goalWeight}}',
    description: 'Registra il pranzo e vedi come sta andando la giornata',
  },
  weightLoss_push_4_active: {
    title: 'Il tuo impegno si vede',
    description: 'Registra anche oggi e continua verso il tuo obiettivo: {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Un giorno saltato è solo un giorno',
    description: 'Registra un pasto per tornare verso il tuo obiettivo: {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Per iniziare basta un pasto',
    description: 'Registralo e fai il primo passo verso il tuo obiettivo: {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'La tua abitudine prende forma',
    description: 'Continua a registrare per raggiungere il tuo obiettivo: {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Alla prima scoperta manca un pasto',
    description: 'Registralo e Dovu inizierà a capire come mangi',
  },
  insights_push_1_unfinished: {
    title: 'La prima scoperta è vicina',
    description: 'Finisci di registrare e Dovu potrà cercare le tue abitudini',
  },
  insights_push_2_logged_yesterday: {
    title: 'Si intravede un’abitudine',
    description: 'Registra i pasti di oggi per vederla meglio',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Le tue scoperte ti aspettano',
    description: 'Registra la colazione e Dovu si mette al lavoro',
  },
  insights_push_3_has_log_today: {
    title: 'Oggi ti restano {{caloriesLeft}} kcal',
    description: 'Registra il pranzo per completare il quadro',
  },
  insights_push_3_no_log_today: {
    title: 'Oggi è ancora una pagina bianca',
    description: 'Registra il pranzo e Dovu potrà imparare qualcosa',
  },
  insights_push_4_active: {
    title: 'Due giorni di dati',
    description: 'Registra anche oggi e il quadro sarà più chiaro',
  },
  insights_push_4_lapsed: {
    title: 'Le tue scoperte sono in pausa',
    description: 'Registra un pasto per riprenderle',
  },
  insights_push_4_never_logged: {
    title: 'Vuoi sapere come mangi davvero?',
    description: 'Registra un pasto e Dovu inizierà a raccontartelo',
  },
  insights_push_5_active: {
    title: 'Le abitudini dei tuoi 3 giorni sono pronte',
    description: 'Vieni a vedere che cosa ha scoperto Dovu nei tuoi pasti',
  },
};
