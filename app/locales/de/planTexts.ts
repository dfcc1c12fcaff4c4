export const planTexts = {
  mealPlan: {
    navTitle: 'Essensplan',
    title: 'Ihr Plan ist fertig!',
    startPlan: 'Plan starten',
    regenerate: 'Neuen Plan erstellen',
    regenerationsLeft: '(noch {{count}})',
    nextPlanNotice: 'Ihr nächster Plan ist am {{date}} fertig',
    forecast: {
      loss: 'Erwartete Abnahme diese Woche ≈ {{value}} {{unit}}',
      gain: 'Erwartete Zunahme diese Woche ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Frühstück',
      lunch: 'Mittag',
      dinner: 'Abend',
      snack: 'Snack',
    },
    kcalTime: '{{kcal}} kcal • {{min}} Min.',
    swap: 'Mahlzeit austauschen',
    caloriesAndMacros: 'Kalorien & Makros',
    ingredients: 'Zutaten',
    instructions: 'Zubereitung',
    prepTime: 'Zubereitungszeit: {{count}} Min.',
    toTaste: 'Nach Geschmack',
    banner: {
      title: 'Essensplan',
      promoTitle: 'Ihr neuer Essensplan ist fertig!',
      getPlan: 'Plan holen',
      open: 'Essensplan öffnen',
      dayComplete: 'Tag geschafft',
      dayCompleteDescription: 'Sie haben heute alle Mahlzeiten gegessen',
    },
    push: {
      breakfast: 'Guten Morgen! Heute zum Frühstück: {{name}}',
      lunch: 'Mittagszeit! Heute: {{name}}. Eintragen nicht vergessen 🍽️',
      dinner: 'Heute zum Abendessen: {{name}}. Wie war Ihr Tag?',
      comeBack: 'Ihr Essensplan wartet auf Sie',
      planEnding: 'Ihr neuer Plan ist fertig! Sehen Sie sich Ihre Mahlzeiten für die Woche an',
    },
    activeTitle: 'Ihr Essensplan',
    logMeal: '{{name}} eintragen',
  },
  yoga: {
    slimmingYoga: 'Yoga zum Abnehmen',
    warmUpsAndBreathing: 'Aufwärmen und Atmen',
    couplesForYou: 'Kurse für Sie',
    min: '{{value}} Min.',
    minBurnKcal: '{{time}} Min. • {{kcalValue}} kcal verbrennen',
    expectedResult: 'Das erreichen Sie',
    startTraining: 'Training starten',
    exerciseList: 'Übungsliste',
    fullScreen: 'Im Vollbild sehen Sie die Videos am besten',
    gotIt: 'Verstanden',
    alert: {
      title: 'Übung beenden?',
      description: 'Möchten Sie diesen Kurs wirklich beenden?',
      no: 'Nein, zurück',
      yes: 'Ja, beenden',
    },
    warmUp: {
      title: 'Aufwärmen',
      subtitle: 'Eine Übungsfolge zum Aufwärmen',
      description:
        'Ein sanfter Start für den ganzen Körper. Langsames Dehnen und Beugen weckt Ihre Muskeln, bringt die Lymphe in Fluss und gibt dem Stoffwechsel einen Schubs. Am besten morgens oder vor einer längeren Einheit.',
      results: {
        1: 'Wärmt Ihre Muskeln auf.',
        2: 'Bringt die Lymphe in Fluss.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Bauch einziehen und richtig atmen',
      description:
        'Eine klassische Atemtechnik aus dem Hatha-Yoga. Atmen Sie ganz aus, halten Sie den Atem an und ziehen Sie den Bauch nach innen und oben unter die Rippen. Üben Sie mit leerem Magen und hören Sie auf, wenn Sie Luft brauchen. Lassen Sie die Übung weg in der Schwangerschaft und bei Bluthochdruck, Herzerkrankungen, Magen- oder Darmgeschwüren, grünem Star oder einem Eingeweidebruch.',
      results: {
        1: 'Massiert die Bauchorgane.',
        2: 'Fördert die Durchblutung des Bauchraums.',
        3: 'Strafft die Bauchdecke.',
      },
    },
    agilityAndLightness: {
      title: 'Beweglichkeit und Leichtigkeit',
      subtitle: 'Kräftigt und reinigt den Körper',
      description:
        'Fließende Bewegungen, die Ihre Wirbelsäule in alle Richtungen führen. Sie kräftigen Rücken, Schultern und Hüften und halten die Lymphe in Bewegung – Ihr Körper fühlt sich leichter an. Atmen Sie ruhig und lassen Sie jede Haltung in die nächste übergehen.',
      results: {
        1: 'Macht die Wirbelsäule beweglicher.',
        2: 'Kräftigt Rumpf, Rücken, Schultergürtel und Hüften.',
      },
    },
    strengthAndFlexibility: {
      title: 'Kraft und Flexibilität',
      subtitle: 'Stärkt und festigt die Muskeln',
      description:
        'Länger gehaltene Positionen bauen Kraft auf, die Dehnungen dazwischen halten Sie geschmeidig. Sie trainieren Rumpf, Rücken und Beine ganz ohne Geräte. Wählen Sie jederzeit eine leichtere Variante.',
      results: {
        1: 'Kräftigt die Rumpfmuskeln.',
        2: 'Macht die Wirbelsäule geschmeidiger.',
        3: 'Stärkt die Muskeln im ganzen Körper.',
      },
    },
    toneAndBalance: {
      title: 'Spannkraft und Balance',
      subtitle: 'Verbessert Koordination und Körperspannung',
      description:
        'Haltungen im Stehen, die Ruhe und einen festen Blick verlangen. Die kleinen Muskeln in Füßen, Beinen und Bauch lernen zusammenzuarbeiten, und der ganze Körper gewinnt an Spannkraft. Wackeln gehört dazu.',
      results: {
        1: 'Verbessert Gleichgewicht und Koordination.',
        2: 'Strafft die Muskeln am ganzen Körper.',
        3: 'Kräftigt Bauch und Rücken.',
      },
    },
    balanceAndEndurance: {
      title: 'Balance und Ausdauer',
      subtitle: 'Kräftigt die Muskeln und steigert die Ausdauer',
      description:
        'Der anspruchsvollste Kurs. Balanceübungen und Ausfallschritte folgen mit wenig Pause aufeinander: Das trainiert die Ausdauer, öffnet die Hüften und kurbelt den Stoffwechsel an. Atmen Sie langsam weiter, dann folgt der Körper.',
      results: {
        1: 'Steigert die Ausdauer.',
        2: 'Verbessert Koordination und Gleichgewicht.',
        3: 'Strafft den ganzen Körper.',
        4: 'Macht die Hüftgelenke beweglicher.',
      },
    },
  },
  statistics: {
    title: 'Statistiken',
    daysOfTracking: 'Tage mit Kalorien\u00adtracking',
    daysWithGoal: 'Tage mit erreichtem Ziel',
    currentStreak: 'Aktuelle Serie',
    longestStreak: 'Längste Serie',
    dailyCalorieIntake: 'Kalorien pro Tag',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Durch Aktivität verbrannt',
    dailyWaterIntake: 'Wasser pro Tag',
    waterGoal: 'Wasserziel',
    trackWater: 'Wasser tracken',
    trackYourFirstWater: 'Tracken Sie Ihr erstes Glas Wasser, um Ihren Fortschritt zu sehen',
    trackActivity: 'Aktivität tracken',
    trackActivityDescription: 'Tracken Sie Ihre erste Aktivität, um Ihren Fortschritt zu sehen',
    streaks: {
      title: 'Ihre Serie',
      modal: {
        title1: 'Was ist eine Serie?',
        title2: 'Warum lohnt sie sich?',
        title3: 'Wie funktioniert sie?',
        description1:
          'Eine Serie zählt, wie viele Tage in Folge Sie Mahlzeiten eingetragen haben. Sie beginnt bei null und wächst mit jedem Tag, an dem Sie Ihr Essen eintragen.',
        description2:
          'Ihre Serie hilft Ihnen, dranzubleiben. Nach einer Weile gehört das Eintragen einfach zu Ihrem Tag.',
        description3_1: 'Ihre Serie beginnt mit dem ersten Essen, das Sie tracken.',
        description3_2: 'Ein Foto genügt: Mahlzeit fotografieren, und der Tag zählt.',
        description3_3:
          'Jeder getrackte Tag verlängert Ihre Serie. Lassen Sie einen Tag aus, beginnt sie wieder bei null.',
        description3_4:
          'Einen Tag vergessen? Tragen Sie ihn später nach, und Ihre Serie geht weiter.',
      },
    },
    yourStatsWillShow: 'Hier erscheinen Ihre Statistiken',
    trackYourFirstFood: 'Tracken Sie Ihre erste Mahlzeit, um Ihren Fortschritt zu sehen',
  },
  streak: {
    title: 'Tage in Serie',
    titleForOneDay: 'Tag in Serie',
    description: 'Fantastisch! Jeder Tag bringt Sie Ihrem Ziel näher!',
    descriptionForZero: 'Auch das ist ein guter Anfang!',
    takeALook: 'Ansehen',
    yourReward: 'Ihre Belohnung',
    rewardSkin: 'Hasen-Look für 7 Tage in Serie',
    gotIt: 'Verstanden',
    notifications: {
      title: 'Tag {{dayNumber}} Ihrer Challenge!',
      body: 'Tragen Sie heute eine Mahlzeit ein – Ihre Serie wartet',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Badge für Tag 1',
    sevenDayStreakBadge: 'Badge für 7 Tage in Serie',
    lastBadge: 'Neuestes Badge',
    specialBadge: 'Spezial-Badge',
    infoDescription:
      'Bleiben Sie dran und tragen Sie 7 Tage in Folge Ihre Mahlzeiten ein, um dieses Spezial-Badge zu erhalten!',
    newBadgeEarned: 'Neues Badge erhalten',
    oneDayDescription:
      'Super! Sie haben das Badge für Tag 1. Schaffen Sie 7 Tage in Serie, um das nächste Spezial-Badge zu erhalten!',
    completedDescription:
      'Fantastisch! Sie haben das Badge für 7 Tage in Serie. Teilen Sie Ihren Fortschritt und bleiben Sie dran!',
    oneDayModalDescription: 'Dieses Badge gab es für Ihre erste Mahlzeit in Dovu',
    sevenDayModalDescription: 'Dieses Badge gab es für 7 Tage in Serie',
    day7Badge: 'Badge für 7 Tage in Serie',
  },
  nutritionGoals: 'Ernährungsziele',
  foodPreferences: {
    title: 'Essensvorlieben',
    eatingStyle: {
      title: 'Ernährungsweise',
      whatsYourEatingStyle: 'Wie ernähren Sie sich?',
      Everything: 'Ich esse alles',
      Pescatarian: 'Pescetarisch',
      Vegetarian: 'Vegetarisch',
      Vegan: 'Vegan',
    },
    allergies: {
      title: 'Allergien & Unverträglichkeiten',
      anyAllergies: 'Haben Sie Allergien oder Unverträglichkeiten?',
      selectAllThatApply: 'Wählen Sie alles aus, was zutrifft',
      Lactose: 'Laktose',
      Gluten: 'Gluten',
      Nuts: 'Nüsse, Erdnüsse',
      none: 'Keine',
    },
  },
  nutritionGoalsModal: {
    title: 'Makronährstoffe',
    total: 'Gesamt',
    mustEqual100: 'Muss 100 % ergeben',
    calorieGoal: 'Kalorienziel',
    updatedCalorieGoal: 'Neues Kalorienziel',
    defaultGoal: 'Standardziel: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Speichern',
    currentKcal: 'Aktuell: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Benachrichtigungen',
  },
  minKcal: '{{min}} Min. • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Neue Version verfügbar',
      description: 'Freuen Sie sich auf Verbesserungen und neue Funktionen',
    },
    hard: {
      title: 'Bitte aktualisieren Sie die App',
      description: 'Die neueste Version ist für Sicherheit und Leistung erforderlich',
    },
    buttonTitle: 'Jetzt aktualisieren',
  },
  socialPromise: {
    promiseYourself: 'Versprechen Sie es sich selbst',
    pledge:
      'Ich verspreche, Kalorien zu zählen und dranzubleiben, bis ich mein Zielgewicht erreicht habe',
    holdToConfirm: 'Zum Bestätigen halten',
  },
};
