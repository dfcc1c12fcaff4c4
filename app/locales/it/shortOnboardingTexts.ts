export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Calorie e macro.\nSemplicemente.',
    },
    getStarted: 'Inizia',
    gender: {
      title: 'Qual è il tuo sesso?',
      description:
        'Il sesso biologico ci aiuta a personalizzare i risultati, perché metabolismo, massa muscolare e ormoni sono diversi',
    },
    height: {
      title: 'Qual è la tua altezza?',
    },
    weight: {
      title: 'Quanto pesi adesso?',
    },
    targetWeight: {
      title: 'Quale peso vuoi raggiungere?',
    },
    bmr: {
      title: 'Il tuo metabolismo basale stimato',
      description:
        'Il metabolismo basale è il numero di calorie che servono al corpo a riposo, solo per funzionare. Movimento ed esercizio si aggiungono.',
    },
    activityLevel: {
      title: 'Qual è il tuo livello di attività?',
      description:
        'Scegli quanto ti muovi ogni giorno al di fuori degli allenamenti: lavoro, hobby e spostamenti',
      sedentary: {
        title: 'Sedentario',
        description: 'Di solito meno di 5.000 passi al giorno',
      },
      moderately: {
        title: 'Moderatamente attivo',
        description: 'Di solito 5.000–15.000 passi al giorno',
      },
      veryActive: {
        title: 'Molto attivo',
        description: 'Di solito più di 15.000 passi al giorno',
      },
    },
    stepGoal: {
      title: 'Imposta l’obiettivo di passi giornaliero',
      description: 'Consigliamo circa 10.000 passi al giorno per tenerti in movimento e in salute',
      unit: 'Passi',
    },
    exercise: {
      title: 'Quanto spesso ti alleni?',
      description: 'Scegli quante sessioni di sport, cardio o pesi prevedi di fare ogni settimana',
      sessionsAWeek: {
        zero: '0 sessioni a settimana',
        oneToThree: '1–3 sessioni a settimana',
        fourToSix: '4–6 sessioni a settimana',
        sevenPlus: '7+ sessioni a settimana',
      },
    },
    training: {
      title: 'Ti alleni o pensi di iniziare?',
      description:
        'Senza impegno: ci serve per personalizzare i tuoi obiettivi di calorie e attività',
      relaxedActivity: 'Nessun allenamento o attività leggera',
      lifting: 'Pesi',
      cardio: 'Cardio o sport nel tempo libero',
      cardioAndLifting: 'Cardio e pesi',
    },
    amr: {
      title: 'Il tuo dispendio energetico giornaliero stimato',
      description:
        'Il TDEE è il numero di calorie che bruci in un giorno intero, compresi movimento ed esercizio. È quanto ti serve per mantenere il peso attuale.',
    },
    workouts: {
      title: 'Includere le calorie degli allenamenti nell’obiettivo giornaliero?',
      include: {
        title: 'Sì, includile',
        description: 'L’obiettivo giornaliero si adatta alle calorie bruciate con l’esercizio',
      },
      keepSeparate: {
        title: 'No, tienile separate',
        description:
          'L’obiettivo giornaliero resta fisso, in base a quanto ti muovi di solito. Le calorie bruciate vengono comunque registrate.',
      },
    },
    diet: {
      title: 'Che tipo di dieta segui?',
      balanced: {
        title: 'Equilibrata',
        description: 'Un mix equilibrato di carboidrati, proteine e grassi',
      },
      lowCarb: {
        title: 'Pochi carboidrati',
        description: 'Meno carboidrati, più proteine e grassi',
      },
      keto: {
        title: 'Cheto',
        description: 'Pochissimi carboidrati, molti grassi',
      },
      highProtein: {
        title: 'Iperproteica',
        description: 'Più proteine per sviluppare e mantenere i muscoli',
      },
      lowFat: {
        title: 'Pochi grassi',
        description: 'Meno grassi, pasti più leggeri',
      },
      vegetarian: {
        title: 'Vegetariana',
        description: 'Dieta a base vegetale, senza carne né pesce',
      },
    },
    recommended: 'Consigliato',
    mealRouting: {
      title: 'A che ora fai di solito il primo e l’ultimo pasto della giornata?',
    },
    speed: {
      recommendation:
        'Il ritmo consigliato segue le linee guida di salute pubblica per gli adulti.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analizziamo le tue informazioni...',
        creatingPersonalizedPlan: 'Creiamo il tuo piano personalizzato...',
        allSet: 'Tutto pronto',
        planReady: 'Il tuo piano è pronto!',
      },
      title: 'Stiamo creando il tuo programma',
      customizingHealthPlan: 'Personalizzazione del piano di salute',
      applyingBmrFormula: 'Calcolo del metabolismo basale',
      estimatingYourMetabolicAge: 'Stima dell’età metabolica',
      finalizingResults: 'Elaborazione dei risultati',
    },
  },
};
