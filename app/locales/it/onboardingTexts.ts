/**
 * Holds Italian interface strings as one nested object with no logic, so a text is reached by its
 * key path and renaming a key breaks that path. Text inside double braces is a slot to be filled
 * by name, so those names must survive any rewording. Units differ by string: carbsPercent has its
 * own percent sign, so a value of 40 gives "Carboidrati (40%)", while the greatGoal and speed
 * texts carry no unit, so the value must bring one, as in "Perdere 5 kg". Paired tags such as
 * highlight, bold and green must stay balanced, and \n is a real line break.
 */
export const onboardingTexts = {
  onboarding: {
    next: 'Avanti',
    skip: 'Salta',
    pagesUpdated: {
      intro: {
        title: 'Diario alimentare Dovu',
        description:
          'Fotografa il tuo pasto: Dovu lo registra all’istante e ne calcola calorie e macro.',
        subDescription: 'Non devi inserire nulla a mano!',
        thatGood: 'Mi piace!',
        alreadyHaveAccount: 'Hai già un account?',
        signIn: 'Accedi',
      },
      gender: {
        title: 'Scegli il tuo sesso',
        description: 'Ci serve per stimare meglio il tuo fabbisogno calorico',
        male: 'Uomo',
        female: 'Donna',
        preferNotToAnswer: 'Preferisco non rispondere',
      },
      activityLevel: {
        title: 'Quanto ti muovi in una giornata tipo?',
        description: 'Ci aiuta a stimare quante calorie brucia il tuo corpo ogni giorno',
        sedentary: {
          title: 'Quasi sempre seduto/a',
          description: 'Lavoro d’ufficio, poco movimento',
        },
        lowActive: {
          title: 'Movimento leggero',
          description: 'Qualche passeggiata, commissioni, faccende di casa',
        },
        active: {
          title: 'Attivo/a',
          description: 'In piedi per gran parte della giornata',
        },
        veryActive: {
          title: 'Molto attivo/a',
          description: 'Lavoro fisico o allenamento intenso ogni giorno',
        },
      },
      before: {
        title: 'Hai mai contato le calorie?',
        tried: 'Ci ho già provato',
        never: 'Mai',
        stillDoing: 'Lo sto facendo ora',
      },
      goal: {
        title: 'Qual è il tuo obiettivo principale?',
        loseWeight: 'Perdere peso',
        maintainCurrentWeight: 'Mantenere il peso',
        gainWeight: 'Aumentare di peso',
      },
      motivation: {
        title: 'Che cosa vuoi migliorare?',
        lookBetter: 'Avere un aspetto migliore',
        feelMoreConfident: 'Avere più fiducia in me',
        improveOverallHealth: 'Migliorare la salute generale',
        haveMoreEnergy: 'Avere più energia',
        reduceStress: 'Ridurre lo stress',
        supportMyImmuneHealth: 'Sostenere le difese immunitarie',
        improveFocusAndClarity: 'Migliorare concentrazione e lucidità',
        detoxAndReset: 'Depurarmi e ripartire',
        prepareForSpecialEvent: 'Prepararmi a un evento speciale',
      },
      weAreHere: {
        title: 'Siamo qui per te!',
        soundsGreat: 'Fantastico',
        description:
          'Alcuni giorni saranno facili, altri no. Ti saremo accanto in tutti, fino al tuo obiettivo.',
      },
      longTerm: {
        title: 'Con Dovu i risultati durano nel tempo',
        subDescription: 'L’80% di chi usa Dovu mantiene i progressi anche dopo sei mesi',
      },
      birthday: {
        title: 'In che anno sei nato/a?',
        description: 'La tua età ci aiuta a creare un piano di digiuno su misura per te',
      },
      units: {
        title: 'Quali unità usi?',
        description: 'Il sistema che scegli verrà usato per tutte le misure nell’app',
        metric: 'Metrico (m, kg, ml)',
        imperial: 'Imperiale (ft, lb, fl oz)',
      },
      height: {
        title: 'Qual è la tua altezza?',
        description: 'Va benissimo anche approssimativa',
      },
      weight: {
        title: 'Quanto pesi?',
        description: 'Va benissimo anche approssimativo',
      },
      targetWeight: {
        title: 'Inserisci il peso che vuoi raggiungere',
        description: 'Così sarà più facile seguire i tuoi progressi',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Perdere <highlight>{{value}}</highlight> è un obiettivo realistico — e più facile di quanto pensi',
          gainWeight:
            'Aumentare di <highlight>{{value}}</highlight> è un obiettivo realistico — e più facile di quanto pensi',
          maintainCurrentWeight:
            'Mantenere <highlight>{{value}}</highlight> è più facile di quanto pensi',
        },
        description:
          'Il 92% degli utenti dice che con Dovu i progressi si vedono e i risultati durano',
        imReadyToStart: 'Voglio iniziare!',
      },
      workouts: {
        title: 'Quanto spesso ti alleni?',
        description: 'Ci aiuta a calcolare meglio il tuo fabbisogno calorico giornaliero',
        regularly: {
          title: 'Regolarmente',
          description: '3–5 volte a settimana o più',
        },
        sometimes: {
          title: 'A volte',
          description: '1–2 volte a settimana',
        },
        rarelyOrNever: {
          title: 'Raramente o mai',
          description: 'Meno di una volta a settimana',
        },
      },
      speed: {
        titles: {
          default: 'A che velocità vuoi raggiungere il tuo obiettivo?',
          maintainCurrentWeight: 'Il peso può oscillare naturalmente',
        },
        sliderTitles: {
          loseWeight: 'Peso da perdere a settimana',
          gainWeight: 'Peso da prendere a settimana',
        },
        slow: 'Lenta',
        recommended: 'Consigliata',
        optimal: 'Ottimale',
        fast: 'Veloce',
        dangerous: 'Pericolosa',
        notes: {
          loseWeight:
            'Perdere {{value}} a settimana è un ritmo sicuro e sostenibile per la maggior parte delle persone',
          gainWeight:
            'Prendere peso in fretta ({{value}}/settimana) può accelerare i risultati, ma anche far aumentare di più il grasso',
          maintainCurrentWeight:
            'Può variare di {{value}} nel corso della settimana. Nelle persone sane è normale e non significa accumulare o perdere grasso',
        },
      },
      addCalories: {
        title: 'Adattiamo le calorie quando ti alleni?',
        description: 'Così eviti di mangiare troppo poco nei giorni attivi',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Con una guida si perde più peso che da soli',
          gainWeight: 'Con una guida si prende più peso che da soli',
          maintainCurrentWeight:
            'Con una guida mantenere il peso è due volte più facile che da soli',
        },
        description:
          'Chi usa l’app racconta che lo ha aiutato a raggiungere obiettivi di peso duraturi.',
        note: 'Dovu ti aiuta a seguire un piano e a non mollare',
        goingSoloDesc: 'Per conto tuo',
        withDovuDesc: 'Con Dovu',
      },
      trackNutrition: {
        title: 'Quanto vuoi essere costante?',
        description: 'Anche le serie brevi creano abitudini forti',
        days50: {
          title: '50 giorni di fila',
          description: 'Straordinario',
        },
        days30: {
          title: '30 giorni di fila',
          description: 'Incredibile',
        },
        days14: {
          title: '14 giorni di fila',
          descriptionUpd: 'Ottimo',
        },
        days7: {
          title: '7 giorni di fila',
          description: 'Buono',
        },
      },
      habit: {
        title: 'La costanza crea l’abitudine',
        description:
          'Scegli un momento per registrare i pasti e rispettalo ogni giorno. Presto ti sembrerà normale come lavarti i denti.',
        gotIt: 'Ho capito!',
      },
      trackMeals: {
        title: 'Come pensi di registrare i tuoi pasti?',
        everyMeal: {
          title: 'Ogni pasto',
          description: 'Compresi spuntini e bevande',
        },
        onlyMainMeals: {
          title: 'Solo i pasti principali',
          description: 'Colazione, pranzo e cena',
        },
        whenIRemember: {
          title: 'Quando mi ricordo',
          description: 'Un promemoria o due aiuteranno',
        },
        occasionally: {
          title: 'Ogni tanto',
          description: 'Solo per un controllo di quando in quando',
        },
      },
      ultimateChoice: {
        title:
          'Oltre <highlight>200 MILIONI</highlight> di pasti registrati alimentano l’IA di Dovu',
        description:
          'Grazie ai pasti registrati dagli utenti, Dovu stima le calorie con una precisione del 92%',
      },
      badEatingHabits: {
        title: 'Quali abitudini vuoi migliorare?',
        iLoveChocolateAndCandy: 'Adoro cioccolato e caramelle',
        sodaIsMyBestFriend: 'Le bibite gassate sono le mie migliori amiche',
        iConsumeALotOfSaltyFood: 'Mangio molto salato',
        imAMidnightSnacker: 'Faccio spuntini a mezzanotte',
        junkFoodIsMyGuiltyPleasure: 'Il cibo spazzatura è il mio punto debole',
        iEatWheneverIFeelBad: 'Mangio quando sono giù di morale',
        iTendToOvereat: 'Tendo a mangiare troppo',
        iWantsSayNoToADrink: 'Non so dire di no a un drink',
        noneOfTheAbove: 'Nessuna di queste',
      },
      dietType: {
        title: 'Che tipo di dieta segui?',
        description: 'Ci serve per calibrare il tuo piano personalizzato',
        balanced: {
          title: 'Equilibrata',
          description: 'Un po’ di tutto, niente è vietato',
        },
        lowCarb: {
          title: 'Pochi carboidrati',
          description: 'Meno pane, pasta e zuccheri',
        },
        keto: {
          title: 'Cheto',
          description: 'Quasi niente carboidrati, molti grassi',
        },
        highProtein: {
          title: 'Iperproteica',
          description: 'Più carne, pesce, uova e legumi',
        },
        lowFat: {
          title: 'Pochi grassi',
          description: 'Cibi magri, poco olio e burro',
        },
        vegetarian: {
          title: 'Vegetariana',
          description: 'Niente carne né pesce',
        },
        balancedDescription: 'Facile da seguire, a casa e fuori',
        lowCarbDescription: 'Energia costante, con meno dolci e amidi',
        ketoDescription: 'Un piano rigoroso per chi non sente la mancanza del pane',
        highProteinDescription: 'Sazia più a lungo e sostiene i muscoli',
        lowFatDescription: 'Pasti più leggeri e porzioni più grandi',
      },
      dietaryRestriction: {
        title: 'Hai restrizioni alimentari di cui dobbiamo tenere conto?',
        lactoseFree: 'Senza lattosio',
        sugarFree: 'Senza zucchero',
        glutenFree: 'Senza glutine',
        nutFree: 'Senza frutta a guscio né arachidi',
        none: 'Nessuna',
      },
      clock: {
        title: 'Come mangiamo conta quanto quando mangiamo',
        description: 'Con orari regolari arrivi a tavola con appetito, non con una fame da lupi.',
        gotIt: 'Ho capito!',
      },
      countMeals: {
        title: 'Quanti pasti fai al giorno?',
      },
      fasting: {
        title: 'Hai mai provato il digiuno intermittente?',
        yeahIMDoingItNow: 'Sì, lo sto facendo ora',
        yeahTriedItButNotAnymore: 'Sì, ci ho provato, ma ora non più',
        noButSoundsCool: 'No, ma sembra interessante',
        nopeNoIdeaWhatThatIs: 'No, non so che cosa sia',
        nopeAndIMNotInterested: 'No, e non mi interessa',
      },
      mealRouting: {
        title: 'A che ora fai di solito il primo e l’ultimo pasto della giornata?',
        firstMeal: 'Primo pasto',
        lastMeal: 'Ultimo pasto',
      },
      where: {
        title: 'Mangi fuori?',
        onlyAtHome: 'Solo a casa',
        sometimes: 'A volte',
        often: 'Spesso',
      },
      notification: {
        title: 'Raggiungi l’obiettivo prima e più facilmente 🚀',
        allowNotifications: 'Consenti le notifiche',
        description:
          'Per continuare a registrare basta un piccolo promemoria all’ora dei pasti. Attiva le notifiche e te lo mandiamo noi.',
      },
      magic: {
        title: 'Stiamo creando il tuo programma',
        customizingHealthPlan: 'Personalizzazione del piano di salute',
        applyingBmrFormula: 'Calcolo del metabolismo basale',
        estimatingYourMetabolicAge: 'Stima dell’età metabolica',
        finalizingResults: 'Elaborazione dei risultati',
      },
      personalPlan: {
        title: 'Congratulazioni!',
        description: 'Il tuo piano di salute personale è pronto!',
        youCanReach: 'Puoi raggiungere',
        reachDate: '{{value}} entro il giorno {{date}}!',
        kcalDay: 'kcal/giorno',
        carbsPercent: 'Carboidrati ({{value}}%)',
        proteinPercent: 'Proteine ({{value}}%)',
        fatPercent: 'Grassi ({{value}}%)',
        youCanEditThisAnytime: 'Puoi modificarlo quando vuoi',
        howToReachYourGoals: 'Come raggiungere i tuoi obiettivi',
        howToKeepYourWeight: 'Come mantenere il tuo peso',
        youSeePositiveEffects: 'Presto vedrai effetti positivi sulla tua salute',
        letsGetStarted: 'Iniziamo!',
        trackYourFood: 'Registra quello che mangi: fanne un’abitudine',
        followYourDailyCalorieRecommendation:
          'Segui il fabbisogno calorico giornaliero consigliato',
        balanceYourCarbs: 'Bilancia carboidrati, proteine e grassi',
        reducedRiskOfDiabetes:
          'Mangiare bene e muoversi di più può ridurre il rischio di diabete di tipo 2',
      },
      cheatMeal: {
        title: 'Vuoi mangiare un po’ di più nel weekend?',
        description:
          'A volte un pasto libero nel weekend aiuta a non perdere di vista gli obiettivi. È solo un’idea <bold>— il piano è tuo, le regole pure!</bold>',
        saturdaysSundays: 'Sì, il sabato e la domenica',
        fridaysSaturdaysSundays: 'Sì, il venerdì, il sabato e la domenica',
        fridaysSaturdays: 'Sì, il venerdì e il sabato',
        noIdRatherNot: 'No, preferisco di no',
        notSureMaybe: 'Non so, forse',
      },
      weekdays: {
        title: 'Nessun problema, ti aiutiamo a restare in carreggiata!',
        description:
          'Nel weekend il tuo obiettivo calorico sarà più alto, se il piano lo consente: goditi il tempo libero! Così però ci vorrà più tempo per perdere peso.',
        keepingDescription:
          'Se il piano lo consente, il tuo obiettivo calorico sarà più alto nel weekend e un po’ più basso gli altri giorni. Goditi il tempo libero!',
        gainingDescription:
          'Nel weekend il tuo obiettivo calorico sarà più alto: goditi il tempo libero!',
        cool: 'Bene',
        weekendCalorieGoals: 'Obiettivi calorici del weekend',
      },
      review: {
        title: 'Facci sentire il tuo affetto',
        appRatingBadge: {
          title: 'Valutazione media nello store',
          description: 'Oltre 100.000 recensioni',
        },
        subtitle: 'Dovu è fatto per persone come te',
        description: 'Scelto da oltre 3.000.000 di utenti',
        textOne:
          'Prima mollavo i diari alimentari dopo tre giorni. Ora scatto una foto 📸 e il pranzo è registrato! Niente bilancia, niente ricerche. Non ne faccio più a meno!',
        textTwo:
          'Con le foto Dovu riconosce perfino lo stufato di mia nonna! Ogni tanto correggo un ingrediente, tutto qui. Ormai lo usa tutta la famiglia.',
        textThree:
          'Fotografo il piatto prima del primo boccone, e ho finito! Ci vogliono pochi secondi. Finalmente so che cosa mangio.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Quanto spesso hai mangiato cibi ricchi di fibre la settimana scorsa?',
        everyDay: 'Ogni giorno',
        aFewTimes: 'Qualche volta',
        rarely: 'Raramente',
        hardToRemember: 'Non ricordo',
      },
      energyDipsFrequency: {
        title: 'Hai spesso cali di energia?',
        daily: 'Ogni giorno',
        fewTimesWeek: 'Qualche volta a settimana',
        rarely: 'Raramente',
        notSure: 'Non so',
      },
      wakeRested: {
        title: 'Ti svegli riposato/a?',
        almostAlways: 'Quasi sempre',
        often: 'Spesso',
        sometimes: 'A volte',
        rarely: 'Raramente',
        never: 'Mai',
      },
      dietAffectsSleep: {
        title: 'Quello che mangi influisce sul tuo sonno?',
        yes: 'Sì',
        sometimes: 'A volte',
        no: 'No',
        dontKnow: 'Non lo so',
      },
      goalApproach: {
        title: 'Come vuoi raggiungere il tuo obiettivo?',
        onMyOwn: 'Da solo/a',
        withPartner: 'Con un’altra persona',
        inGroup: 'In gruppo',
        notSureYet: 'Non lo so ancora',
      },
      healthData: {
        button: 'Attiva la sincronizzazione',
        later: 'Più tardi',
        descriptionAndroid:
          'Collega Health Connect per registrare in automatico attività, passi e calorie bruciate: avrai dati precisi, controllerai meglio la dieta e raggiungerai prima i tuoi obiettivi',
      },
      healthConditions: {
        title: 'Hai una di queste condizioni?',
        description: 'Se sì, mostra il piano al tuo medico prima di iniziare',
        depression: 'Depressione / ansia',
        highBloodPressure: 'Pressione alta',
        highCholesterol: 'Colesterolo alto',
        heartDesease: 'Malattie cardiache',
        other: 'Altro',
        noneOfTheAbove: 'Nessuna di queste',
      },
      diabetes: {
        title: 'Ti è stato diagnosticato il diabete?',
        type1: 'Tipo 1',
        type2: 'Tipo 2',
        preDiabetes: 'Prediabete',
        no: 'No',
      },
      weightLossMedication: {
        title: 'Prendi farmaci per dimagrire?',
        description: 'Come Ozempic, Wegovy o simili',
        yes: 'Sì',
        no: 'No',
        consideringIt: 'Ci sto pensando',
      },
      eatingDisorder: {
        title: 'Hai attualmente una diagnosi di disturbo alimentare?',
        description: 'Per esempio bulimia, anoressia o simili',
        yes: 'Sì',
        no: 'No',
      },
      empathy: {
        title: 'Grazie per avercelo detto',
        description:
          'Il tuo corpo e il tuo obiettivo danno forma al tuo piano; mostralo anche al tuo medico. Dovu ti aiuterà a creare abitudini più sane, un pasto alla volta.',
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
    mini: {
      intro: {
        title: 'Ci sei!\nOra completiamo il tuo piano',
        description: 'Ci serve ancora qualche dettaglio per creare il tuo profilo',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'La tua fotocamera ora è un diario alimentare',
        },
        longTerm: {
          title: 'Dimentica i conti a mano.\nFotografa il tuo pasto.',
          description:
            'Niente più pesare, cercare o scrivere: Dovu registra calorie e macro da una sola foto',
        },
        unhealthyHealthy: {
          title: '“Poco sano” non vuol sempre dire più calorie',
          description:
            'Dovu ti mostra che cosa c’è davvero nel tuo cibo, così continui a mangiare quello a cui pensavi di dover rinunciare',
        },
        weAreHere: {
          title: 'degli utenti di Dovu continua anche dopo sei mesi',
          footnote: 'Da un sondaggio tra gli utenti di Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Obiettivo e priorità',
    bodyData: 'Dati fisici',
    lifestyle: 'Stile di vita',
    eatingHabits: 'Abitudini alimentari',
  },
  gotIt: 'Ho capito',
  custom: 'Personalizzata',
  barrierDifficulties: {
    question1: {
      title: 'Che cosa trovi più difficile nel mangiare sano?',
      foodCravings: 'La voglia improvvisa di cibo',
      lateNightSnacking: 'Gli spuntini notturni',
      unhealthyHabits: 'Le abitudini poco sane',
      test: 'Prova',
    },
    question2: {
      title: 'Che cosa ti rende più difficile essere costante?',
      busySchedule: 'Troppi impegni',
      tooManyRestrictions: 'Troppe restrizioni',
      lackOfSupport: 'Poco sostegno',
    },
    question3: {
      title: 'Qual è la tua sfida più grande?',
      lackOfTime: 'Troppo poco tempo',
      cravings: 'Le voglie improvvise',
      stayingConsistent: 'Essere costante',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Quali dolci fai più fatica a ridurre?',
      sodaOrSweetDrinks: 'Bibite gassate o zuccherate',
      junkFoodSnacks: 'Spuntini poco sani',
      chocolateAndCandy: 'Cioccolato e caramelle',
    },
    question2: {
      title: 'Quale abitudine ti somiglia di più?',
      saltySnackCravings: 'Voglia di spuntini salati',
      lateNightSnacking: 'Spuntini notturni',
      eatingWhenStressed: 'Mangiare quando sono sotto stress',
    },
    question3: {
      title: 'Che cosa ti succede più spesso?',
      tendToOvereat: 'Mangio spesso più di quanto vorrei',
      portionsGetTooBig: 'Le mie porzioni sono spesso più grandi del necessario',
      snackTooOften: 'Faccio troppi spuntini',
    },
    question4: {
      title: 'Quanto spesso bevi alcolici?',
      alcoholOften: 'Spesso',
      alcoholSometimes: 'A volte',
      alcoholRarelyOrNever: 'Raramente o mai',
    },
  },
  eatingOutChallenge: {
    title: 'Qual è la parte più difficile quando mangi fuori?',
    fewHealthy: 'Poche opzioni sane',
    nothingFine: 'Nessuna, va bene così',
    notKnowingCalories: 'Non conoscere le calorie',
    portionsTooBig: 'Porzioni troppo grandi',
  },
  calorieGuessing: {
    title: 'Quanto è facile per te indovinare le calorie di un pasto?',
    haveNoIdea: 'Non ne ho idea',
    easy: 'Facile',
    moreOrLess: 'Più o meno',
    hard: 'Difficile',
  },
  orderingStyle: {
    title: 'Quando ordini da mangiare, come scegli?',
    balance: 'Cerco un equilibrio tra gusto e salute',
    healthiestOption: 'Scelgo l’opzione più sana',
    goForTaste: 'Punto sul gusto',
    dependsOnMood: 'Dipende dall’umore',
  },
  alcoholRegularity: {
    title: 'Quanto spesso bevi alcolici?',
    moreThanOnce: 'Più di una volta a settimana',
    fewAMonth: 'Qualche volta al mese',
    fewAYear: 'Qualche volta all’anno',
    doNotRemember: 'Non ricordo l’ultima volta',
  },
  alcoholAmount: {
    title: 'Quando bevi, quanto bevi di solito?',
    oneDrink: 'Solo un drink',
    twoToThree: 'Due o tre',
    more: 'Di più',
    doNotDrink: 'Non bevo alcolici',
  },
  alcoholInsight: {
    title: 'L’alcol conta doppio',
    subtitle:
      'L’alcol aggiunge calorie di suo e attraverso il pasto che lo accompagna. È facile non accorgersene.',
    note: 'Fonte: Kwok et al., British Journal of Nutrition (2019)',
  },
};
