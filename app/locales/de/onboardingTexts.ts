export const onboardingTexts = {
  onboarding: {
    next: 'Weiter',
    skip: 'Überspringen',
    pagesUpdated: {
      intro: {
        title: 'Dovu Ernährungs-Tracker',
        description: 'Fotografieren Sie Ihr Essen – Kalorien und Makros sind sofort eingetragen.',
        subDescription: 'Ganz ohne Tippen!',
        thatGood: 'Sehr gut!',
        alreadyHaveAccount: 'Du hast schon ein Konto?',
        signIn: 'Anmelden',
      },
      gender: {
        title: 'Wählen Sie Ihr Geschlecht',
        description: 'Damit können wir Ihren Kalorienbedarf genauer schätzen',
        male: 'Männlich',
        female: 'Weiblich',
        preferNotToAnswer: 'Möchte ich nicht angeben',
      },
      activityLevel: {
        title: 'Wie aktiv ist Ihr typischer Tag?',
        description: 'So schätzen wir, wie viele Kalorien Ihr Körper am Tag verbrennt',
        sedentary: {
          title: 'Meist sitzend',
          description: 'Büroarbeit, wenig Bewegung',
        },
        lowActive: {
          title: 'Leichte Bewegung',
          description: 'Kurze Wege, Einkäufe, Hausarbeit',
        },
        active: {
          title: 'Aktiv',
          description: 'Die meiste Zeit auf den Beinen',
        },
        veryActive: {
          title: 'Sehr aktiv',
          description: 'Körperliche Arbeit oder täglich hartes Training',
        },
      },
      before: {
        title: 'Haben Sie schon einmal Kalorien getrackt?',
        tried: 'Ja, ich habe es schon versucht',
        never: 'Nein, noch nie',
        stillDoing: 'Ja – und ich mache es noch',
      },
      goal: {
        title: 'Was ist Ihr wichtigstes Ziel?',
        loseWeight: 'Abnehmen',
        maintainCurrentWeight: 'Gewicht halten',
        gainWeight: 'Zunehmen',
      },
      motivation: {
        title: ' Was möchten Sie verbessern?',
        lookBetter: 'Besser aussehen',
        feelMoreConfident: 'Selbstbewusster werden',
        improveOverallHealth: 'Insgesamt gesünder leben',
        haveMoreEnergy: 'Mehr Energie haben',
        reduceStress: 'Stress abbauen',
        supportMyImmuneHealth: 'Mein Immunsystem stärken',
        improveFocusAndClarity: 'Fokus & Klarheit verbessern',
        detoxAndReset: 'Detox & Reset',
        prepareForSpecialEvent: 'Für ein besonderes Event in Form kommen',
      },
      weAreHere: {
        title: 'Wir sind für Sie da!',
        soundsGreat: 'Klingt gut',
        description:
          'Manche Tage sind leicht, andere nicht. Wir begleiten Sie durch beide – bis zu Ihrem Ziel.',
      },
      longTerm: {
        title: 'Dovu wirkt auf lange Sicht',
        subDescription: '80 % der Dovu-Nutzer halten ihren Fortschritt auch nach sechs Monaten',
      },
      birthday: {
        title: 'In welchem Jahr sind Sie geboren?',
        description: 'Mit Ihrem Alter können wir Ihren Fastenplan genau auf Sie zuschneiden',
      },
      units: {
        title: 'Welche Einheiten nutzen Sie?',
        description: 'Das gewählte Maßsystem gilt für alle Angaben in der App',
        metric: 'Metrisch (m, kg, ml)',
        imperial: 'Imperial (ft, lb, fl oz)',
      },
      height: {
        title: 'Wie groß sind Sie?',
        description: 'Eine ungefähre Angabe genügt',
      },
      weight: {
        title: 'Wie viel wiegen Sie?',
        description: 'Eine ungefähre Angabe genügt',
      },
      targetWeight: {
        title: 'Geben Sie Ihr Zielgewicht ein',
        description: 'So behalten Sie Ihren Fortschritt leichter im Blick',
      },
      greatGoal: {
        titles: {
          loseWeight:
            '<highlight>{{value}}</highlight> zu verlieren ist ein realistisches Ziel – und leichter, als Sie denken',
          gainWeight:
            '<highlight>{{value}}</highlight> zuzunehmen ist ein realistisches Ziel – und leichter, als Sie denken',
          maintainCurrentWeight:
            '<highlight>{{value}}</highlight> zu halten ist leichter, als Sie denken',
        },
        description:
          '92 % der Nutzer sagen, dass sie mit Dovu deutliche und dauerhafte Fortschritte machen',
        imReadyToStart: 'Ich bin bereit',
      },
      workouts: {
        title: 'Wie oft trainieren Sie?',
        description: 'So können wir Ihren täglichen Kalorienbedarf genauer berechnen',
        regularly: {
          title: 'Regelmäßig',
          description: '3–5 Mal pro Woche oder öfter',
        },
        sometimes: {
          title: 'Manchmal',
          description: '1–2 Mal pro Woche',
        },
        rarelyOrNever: {
          title: 'Selten oder nie',
          description: 'Weniger als einmal pro Woche',
        },
      },
      speed: {
        titles: {
          default: 'Wie schnell möchten Sie Ihr Ziel erreichen?',
          maintainCurrentWeight: 'Ihr Gewicht schwankt ganz natürlich',
        },
        sliderTitles: {
          loseWeight: 'Abnahmerate pro Woche',
          gainWeight: 'Zunahmerate pro Woche',
        },
        slow: 'Langsam',
        recommended: 'Empfohlen',
        optimal: 'Optimal',
        fast: 'Schnell',
        dangerous: 'Riskant',
        notes: {
          loseWeight: '{{value}} pro Woche gilt für die meisten als sichere und nachhaltige Rate',
          gainWeight:
            'Eine schnelle Zunahme ({{value}}/Woche) bringt früher Ergebnisse, kann aber auch mehr Körperfett bedeuten',
          maintainCurrentWeight:
            'Im Lauf der Woche kann es um {{value}} schwanken. Bei gesunden Menschen ist das normal und heißt nicht, dass Fett dazukommt oder verschwindet',
        },
      },
      addCalories: {
        title: 'Sollen wir Ihre Kalorien an Trainingstagen anpassen?',
        description: 'So essen Sie an aktiven Tagen nicht zu wenig',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Mit Begleitung nimmt man mehr ab als allein',
          gainWeight: 'Mit Begleitung nimmt man besser zu als allein',
          maintainCurrentWeight: 'Mit Begleitung fällt es doppelt so leicht, das Gewicht zu halten',
        },
        description:
          'Unsere Nutzer berichten, dass die App ihnen geholfen hat, nachhaltige Ziele zu erreichen.',
        note: 'Mit Dovu folgen Sie einem Plan und bleiben dran',
        goingSoloDesc: 'Allein',
        withDovuDesc: 'Mit Dovu',
      },
      trackNutrition: {
        title: 'Wie lange möchten Sie dranbleiben?',
        description: 'Auch kurze Serien schaffen starke Gewohnheiten',
        days50: {
          title: '50 Tage am Stück',
          description: 'Hervorragend',
        },
        days30: {
          title: '30 Tage am Stück',
          description: 'Unglaublich',
        },
        days14: {
          title: '14 Tage am Stück',
          descriptionUpd: 'Großartig',
        },
        days7: {
          title: '7 Tage am Stück',
          description: 'Gut',
        },
      },
      habit: {
        title: 'Wer dranbleibt, schafft Gewohnheiten',
        description:
          'Suchen Sie sich einen festen Moment zum Eintragen. Bald gehört er dazu wie das Zähneputzen.',
        gotIt: 'Verstanden!',
      },
      trackMeals: {
        title: 'Wie möchten Sie Ihre Mahlzeiten erfassen?',
        everyMeal: {
          title: 'Jede Mahlzeit',
          description: 'Auch Snacks und Getränke',
        },
        onlyMainMeals: {
          title: 'Nur die Hauptmahlzeiten',
          description: 'Frühstück, Mittag- und Abendessen',
        },
        whenIRemember: {
          title: 'Wenn ich daran denke',
          description: 'Eine Erinnerung hier und da hilft',
        },
        occasionally: {
          title: 'Gelegentlich',
          description: 'Nur ab und zu ein kurzer Blick',
        },
      },
      ultimateChoice: {
        title: 'Über <highlight>200 MILLIONEN</highlight> Food-Logs machen die Dovu-KI stark',
        description: 'Echte Nutzereinträge ermöglichen Kalorienschätzungen mit 92 % Genauigkeit',
      },
      badEatingHabits: {
        title: 'Welche Gewohnheiten möchten Sie ändern?',
        iLoveChocolateAndCandy: 'Ich liebe Schokolade und Süßigkeiten',
        sodaIsMyBestFriend: 'Limo ist mein bester Freund',
        iConsumeALotOfSaltyFood: 'Ich esse viel Salziges',
        imAMidnightSnacker: 'Ich snacke gern nachts',
        junkFoodIsMyGuiltyPleasure: 'Junkfood ist mein kleines Laster',
        iEatWheneverIFeelBad: 'Ich esse, wenn es mir nicht gut geht',
        iTendToOvereat: 'Ich esse oft zu viel',
        iWantsSayNoToADrink: 'Zu einem Drink sage ich nicht Nein',
        noneOfTheAbove: 'Nichts davon',
      },
      dietType: {
        title: 'Wie ernähren Sie sich?',
        description: 'Danach richten wir Ihren persönlichen Plan aus',
        balanced: {
          title: 'Ausgewogen',
          description: 'Von allem etwas, nichts ist verboten',
        },
        lowCarb: {
          title: 'Low Carb',
          description: 'Vor allem Eiweiß & Fett, wenig Kohlenhydrate',
        },
        keto: {
          title: 'Keto',
          description: 'Sehr viel Fett, etwas Eiweiß, kaum Kohlenhydrate',
        },
        highProtein: {
          title: 'Eiweißreich',
          description: 'Mehr Fleisch, Fisch, Eier & Bohnen',
        },
        lowFat: {
          title: 'Fettarm',
          description: 'Mageres Essen, wenig Öl & Butter',
        },
        vegetarian: {
          title: 'Vegetarisch',
          description: 'Kein Fleisch, kein Fisch',
        },
        balancedDescription: 'Leicht durchzuhalten, zu Hause und im Restaurant',
        lowCarbDescription: 'Gleichmäßige Energie, weniger Süßes und Stärke',
        ketoDescription: 'Ein strenger Plan für alle, denen Brot nicht fehlt',
        highProteinDescription: 'Macht länger satt und unterstützt die Muskeln',
        lowFatDescription: 'Leichtere Mahlzeiten, größere Portionen',
      },
      dietaryRestriction: {
        title: 'Müssen wir bei Ihrer Ernährung etwas beachten?',
        lactoseFree: 'Laktosefrei',
        sugarFree: 'Zuckerfrei',
        glutenFree: 'Glutenfrei',
        nutFree: 'Ohne Nüsse und Erdnüsse',
        none: 'Nein, nichts',
      },
      clock: {
        title: 'Beim Essen ist das Wie so wichtig wie das Wann',
        description:
          'Mit festen Essenszeiten kommen Sie hungrig an den Tisch, aber nicht ausgehungert.',
        gotIt: 'Verstanden!',
      },
      countMeals: {
        title: 'Wie viele Mahlzeiten essen Sie am Tag?',
      },
      fasting: {
        title: 'Haben Sie schon einmal intermittierend gefastet?',
        yeahIMDoingItNow: 'Ja, ich faste gerade',
        yeahTriedItButNotAnymore: 'Ja, aber jetzt nicht mehr',
        noButSoundsCool: 'Nein, klingt aber spannend',
        nopeNoIdeaWhatThatIs: 'Nein, keine Ahnung, was das ist',
        nopeAndIMNotInterested: 'Nein, das interessiert mich nicht',
      },
      mealRouting: {
        title: 'Wann essen Sie meist Ihre erste und Ihre letzte Mahlzeit?',
        firstMeal: 'Erste Mahlzeit',
        lastMeal: 'Letzte Mahlzeit',
      },
      where: {
        title: 'Essen Sie auswärts?',
        onlyAtHome: 'Nur zu Hause',
        sometimes: 'Manchmal',
        often: 'Oft',
      },
      notification: {
        title: 'Erreichen Sie Ihr Ziel schneller und einfacher 🚀',
        allowNotifications: 'Benachrichtigungen zulassen',
        description:
          'Ein kleiner Anstoß zur Essenszeit genügt, um dranzubleiben. Schalten Sie Erinnerungen ein, dann melden wir uns.',
      },
      magic: {
        title: 'Wir stellen Ihr Programm zusammen',
        customizingHealthPlan: 'Ihr Gesundheitsplan entsteht',
        applyingBmrFormula: 'Ihr Grundumsatz wird berechnet',
        estimatingYourMetabolicAge: 'Ihr Stoffwechselalter wird geschätzt',
        finalizingResults: 'Letzter Feinschliff',
      },
      personalPlan: {
        title: 'Glückwunsch!',
        description: 'Ihr persönlicher Gesundheitsplan ist fertig!',
        youCanReach: 'Das können Sie schaffen',
        reachDate: '{{value}} bis {{date}}!',
        kcalDay: 'kcal/Tag',
        carbsPercent: 'Kohlenhydrate ({{value}}%)',
        proteinPercent: 'Eiweiß ({{value}}%)',
        fatPercent: 'Fett ({{value}}%)',
        youCanEditThisAnytime: 'Sie können das jederzeit ändern',
        howToReachYourGoals: 'So erreichen Sie Ihre Ziele',
        howToKeepYourWeight: 'So halten Sie Ihr Gewicht',
        youSeePositiveEffects: 'Schon bald spüren Sie, wie gut es Ihnen tut',
        letsGetStarted: 'Los geht’s!',
        trackYourFood: 'Erfassen Sie Ihr Essen – machen Sie es zur Gewohnheit',
        followYourDailyCalorieRecommendation: 'Halten Sie sich an Ihre tägliche Kalorienempfehlung',
        balanceYourCarbs: 'Halten Sie Kohlenhydrate, Eiweiß und Fett im Gleichgewicht',
        reducedRiskOfDiabetes:
          'Gutes Essen und mehr Bewegung können das Risiko für Typ-2-Diabetes senken',
      },
      cheatMeal: {
        title: 'Möchten Sie am Wochenende etwas mehr essen?',
        description:
          'Manchmal hilft ein Cheat-Meal am Wochenende, den eigenen Zielen treu zu bleiben. Aber das ist nur eine Idee <bold>— Ihr Plan, Ihre Regeln!</bold>',
        saturdaysSundays: 'Ja, samstags und sonntags',
        fridaysSaturdaysSundays: 'Ja, freitags, samstags und sonntags',
        fridaysSaturdays: 'Ja, freitags und samstags',
        noIdRatherNot: 'Nein, lieber nicht',
        notSureMaybe: 'Vielleicht',
      },
      weekdays: {
        title: 'Keine Sorge, wir helfen Ihnen dranzubleiben!',
        description:
          'Am Wochenende liegt Ihr Kalorienziel höher, wenn Ihr Plan es erlaubt. Genießen Sie Ihre freie Zeit! Das Abnehmen dauert dann länger.',
        keepingDescription:
          'Wenn Ihr Plan es erlaubt, liegt Ihr Kalorienziel am Wochenende höher und an den anderen Tagen etwas niedriger. Genießen Sie Ihre freie Zeit!',
        gainingDescription:
          'Am Wochenende liegt Ihr Kalorienziel höher. Genießen Sie Ihre freie Zeit!',
        cool: 'Cool',
        weekendCalorieGoals: 'Kalorienziele fürs Wochenende',
      },
      review: {
        title: 'Gefällt Ihnen Dovu?',
        appRatingBadge: {
          title: 'Gesamtbewertung im Store',
          description: '100.000+ Bewertungen',
        },
        subtitle: 'Dovu ist für Menschen wie Sie gemacht',
        description: 'Vertraut von über 3.000.000+ Nutzern',
        textOne:
          'Bisher habe ich jedes Ernährungstagebuch nach drei Tagen aufgegeben. Jetzt mache ich ein Foto 📸 und mein Mittagessen ist eingetragen! Kein Wiegen, kein Suchen. Dovu gebe ich nicht mehr her!',
        textTwo:
          'Die Fotoerkennung von Dovu schafft sogar Omas Eintopf! Ab und zu korrigiere ich eine Zutat, das war’s. Inzwischen nutzt die ganze Familie die App.',
        textThree:
          'Ein Foto vor dem ersten Bissen, mehr ist es nicht! Mit Dovu dauert das ein paar Sekunden. Endlich weiß ich, was ich esse.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Wie oft haben Sie letzte Woche ballaststoffreich gegessen?',
        everyDay: 'Jeden Tag',
        aFewTimes: 'Ein paar Mal',
        rarely: 'Selten',
        hardToRemember: 'Schwer zu sagen',
      },
      energyDipsFrequency: {
        title: 'Haben Sie oft Energietiefs?',
        daily: 'Täglich',
        fewTimesWeek: 'Ein paar Mal pro Woche',
        rarely: 'Selten',
        notSure: 'Bin mir nicht sicher',
      },
      wakeRested: {
        title: 'Wachen Sie ausgeruht auf?',
        almostAlways: 'Fast immer',
        often: 'Oft',
        sometimes: 'Manchmal',
        rarely: 'Selten',
        never: 'Nie',
      },
      dietAffectsSleep: {
        title: 'Wirkt sich Ihr Essen auf Ihren Schlaf aus?',
        yes: 'Ja',
        sometimes: 'Manchmal',
        no: 'Nein',
        dontKnow: 'Weiß ich nicht',
      },
      goalApproach: {
        title: 'Wie möchten Sie Ihr Ziel erreichen?',
        onMyOwn: 'Allein',
        withPartner: 'Zu zweit',
        inGroup: 'In einer Gruppe',
        notSureYet: 'Noch unentschlossen',
      },
      healthData: {
        button: 'Sync aktivieren',
        later: 'Später',
        descriptionAndroid:
          'Verbinden Sie Health Connect, um Aktivität, Schritte und verbrannte Kalorien automatisch zu erfassen – so erhalten Sie genaue Daten, behalten Ihre Ernährung besser im Griff und erreichen Ihre Ziele schneller',
      },
      healthConditions: {
        title: 'Trifft eines der Folgenden auf Sie zu?',
        description: 'Wenn ja: Plan vor dem Start ärztlich prüfen lassen',
        depression: 'Depression / Angststörung',
        highBloodPressure: 'Bluthochdruck',
        highCholesterol: 'Hoher Cholesterinspiegel',
        heartDesease: 'Herzerkrankung',
        other: 'Andere Erkrankung',
        noneOfTheAbove: 'Nichts davon',
      },
      diabetes: {
        title: 'Wurde bei Ihnen Diabetes festgestellt?',
        type1: 'Typ 1',
        type2: 'Typ 2',
        preDiabetes: 'Prädiabetes',
        no: 'Nein',
      },
      weightLossMedication: {
        title: 'Nehmen Sie Medikamente zum Abnehmen?',
        description: 'Dazu zählen z. B. Ozempic oder Wegovy',
        yes: 'Ja',
        no: 'Nein',
        consideringIt: 'Ich denke darüber nach',
      },
      eatingDisorder: {
        title: 'Haben Sie derzeit eine diagnostizierte Essstörung?',
        description: 'Dazu zählen z. B. Bulimie oder Anorexie',
        yes: 'Ja',
        no: 'Nein',
      },
      empathy: {
        title: 'Danke für Ihr Vertrauen',
        description:
          'Ihr Körper und Ihr Ziel bestimmen Ihren Plan; zeigen Sie ihn auch Ihrem Arzt. Dovu hilft Ihnen, gesündere Gewohnheiten aufzubauen – Mahlzeit für Mahlzeit.',
      },
      camera: {
        note: 'Der ganze Teller gehört in den Rahmen',
      },
      logFirstMeal: {
        title: 'Los, Ihr Ziel wartet!\n<green>Tragen Sie Ihre erste Mahlzeit ein!</green>',
        description: 'Fotografieren Sie einfach Ihre nächste Mahlzeit. Das Zählen übernimmt Dovu.',
        addFirstMeal: 'Erste Mahlzeit hinzufügen',
      },
      magicPhotoWaiting: {
        title: 'Einen Moment bitte',
        settingThingsInMotion: 'Gleich geht’s los',
        adjustingThePlan: 'Wir passen den Plan an',
        gettingDovuReadyForYou: 'Wir richten Dovu für Sie ein',
      },
    },
    mini: {
      intro: {
        title: 'Sie sind drin!\nJetzt machen wir Ihren Plan fertig',
        description: 'Für Ihr Profil brauchen wir noch ein paar Angaben',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Ihre Kamera ist jetzt ein Ernährungs-Tracker',
        },
        longTerm: {
          title: 'Vergiss das Zählen.\nMach einfach ein Foto.',
          description:
            'Kein Wiegen, kein Suchen, kein Tippen — Dovu erfasst Kalorien und Makros mit einem einzigen Foto',
        },
        unhealthyHealthy: {
          title: '„Ungesund“ heißt nicht immer mehr Kalorien',
          description:
            'Dovu zeigt Ihnen, was wirklich in Ihrem Essen steckt — und Sie müssen auf weniger verzichten, als Sie dachten',
        },
        weAreHere: {
          title: 'der Dovu-Nutzer*innen sind nach sechs Monaten noch dabei',
          footnote: 'Nach einer Umfrage unter Dovu-Nutzer*innen, 2026',
        },
      },
    },
    goalAndFocus: 'Ziel & Fokus',
    bodyData: 'Körperdaten',
    lifestyle: 'Lebensstil',
    eatingHabits: 'Essgewohnheiten',
  },
  gotIt: 'Verstanden',
  custom: 'Individuell',
  barrierDifficulties: {
    question1: {
      title: 'Was fällt Ihnen beim gesunden Essen am schwersten?',
      foodCravings: 'Heißhunger',
      lateNightSnacking: 'Spätes Snacken',
      unhealthyHabits: 'Ungesunde Gewohnheiten',
      test: 'Ausprobieren',
    },
    question2: {
      title: 'Was hält Sie am ehesten davon ab, dranzubleiben?',
      busySchedule: 'Ein voller Terminkalender',
      tooManyRestrictions: 'Zu viele Verbote',
      lackOfSupport: 'Fehlende Unterstützung',
    },
    question3: {
      title: 'Was ist Ihre größte Herausforderung?',
      lackOfTime: 'Zu wenig Zeit',
      cravings: 'Heißhunger',
      stayingConsistent: 'Dranzubleiben',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Bei welchen Süßigkeiten fällt Ihnen der Verzicht am schwersten?',
      sodaOrSweetDrinks: 'Limo oder gezuckerte Getränke',
      junkFoodSnacks: 'Ungesunde Snacks',
      chocolateAndCandy: 'Schokolade und Süßigkeiten',
    },
    question2: {
      title: 'Welche Gewohnheit passt am besten zu Ihnen?',
      saltySnackCravings: 'Lust auf salzige Snacks',
      lateNightSnacking: 'Spätes Snacken',
      eatingWhenStressed: 'Essen bei Stress',
    },
    question3: {
      title: 'Was passiert Ihnen am häufigsten?',
      tendToOvereat: 'Ich esse mehr, als ich wollte',
      portionsGetTooBig: 'Meine Portionen sind größer als nötig',
      snackTooOften: 'Ich snacke zu oft',
    },
    question4: {
      title: 'Wie oft trinken Sie Alkohol?',
      alcoholOften: 'Oft',
      alcoholSometimes: 'Manchmal',
      alcoholRarelyOrNever: 'Selten oder nie',
    },
  },
  eatingOutChallenge: {
    title: 'Was ist für Sie beim Essengehen am schwierigsten?',
    fewHealthy: 'Wenig gesunde Auswahl',
    nothingFine: 'Nichts, alles bestens',
    notKnowingCalories: 'Ich kenne die Kalorien nicht',
    portionsTooBig: 'Die Portionen sind zu groß',
  },
  calorieGuessing: {
    title: 'Wie leicht können Sie die Kalorien einer Mahlzeit schätzen?',
    haveNoIdea: 'Keine Ahnung',
    easy: 'Leicht',
    moreOrLess: 'Mehr oder weniger',
    hard: 'Schwer',
  },
  orderingStyle: {
    title: 'Wonach wählen Sie beim Bestellen aus?',
    balance: 'Geschmack und Gesundheit zählen',
    healthiestOption: 'Ich nehme das Gesündeste',
    goForTaste: 'Der Geschmack entscheidet',
    dependsOnMood: 'Je nach Laune',
  },
  alcoholRegularity: {
    title: 'Wie oft trinken Sie Alkohol?',
    moreThanOnce: 'Mehr als einmal pro Woche',
    fewAMonth: 'Ein paar Mal im Monat',
    fewAYear: 'Ein paar Mal im Jahr',
    doNotRemember: 'Weiß nicht mehr, wann zuletzt',
  },
  alcoholAmount: {
    title: 'Wenn Sie Alkohol trinken, wie viel ist es meist?',
    oneDrink: 'Nur ein Drink',
    twoToThree: 'Zwei oder drei',
    more: 'Mehr als drei',
    doNotDrink: 'Ich trinke keinen Alkohol',
  },
  alcoholInsight: {
    title: 'Drinks zählen doppelt',
    subtitle:
      'Alkohol hat selbst Kalorien, und dazu isst man oft mehr. Beides übersieht man leicht.',
    note: 'Quelle: Kwok et al., British Journal of Nutrition (2019)',
  },
};
