export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Kalorien und Makros tracken.\nGanz einfach.',
    },
    getStarted: 'Los geht’s',
    gender: {
      title: 'Welches biologische Geschlecht haben Sie?',
      description:
        'Stoffwechsel, Muskelmasse und Hormone unterscheiden sich je nach Geschlecht – so passen Ihre Ergebnisse besser zu Ihnen',
    },
    height: {
      title: 'Wie groß sind Sie?',
    },
    weight: {
      title: 'Wie viel wiegen Sie aktuell?',
    },
    targetWeight: {
      title: 'Wie hoch ist Ihr Zielgewicht?',
    },
    bmr: {
      title: 'Ihr geschätzter Grundumsatz',
      description:
        'Der Grundumsatz (BMR) ist die Energie, die Ihr Körper in Ruhe braucht, nur um zu funktionieren. Bewegung und Training kommen noch dazu.',
    },
    activityLevel: {
      title: 'Wie aktiv sind Sie?',
      description: 'Gemeint ist Ihr Alltag ohne Sport: Arbeit, Hobbys und Wege',
      sedentary: {
        title: 'Wenig aktiv',
        description: 'Meist unter 5.000 Schritte/Tag',
      },
      moderately: {
        title: 'Mäßig aktiv',
        description: 'Meist 5.000–15.000 Schritte/Tag',
      },
      veryActive: {
        title: 'Sehr aktiv',
        description: 'Meist über 15.000 Schritte/Tag',
      },
    },
    stepGoal: {
      title: 'Legen Sie Ihr tägliches Schrittziel fest',
      description:
        'Rund 10.000 Schritte am Tag halten Sie in Bewegung und tun Ihrer Gesundheit gut',
      unit: 'Schritte',
    },
    exercise: {
      title: 'Wie oft trainieren Sie?',
      description: 'Wie viele Einheiten Sport, Cardio oder Krafttraining planen Sie pro Woche?',
      sessionsAWeek: {
        zero: '0 Einheiten/Woche',
        oneToThree: '1–3 Einheiten/Woche',
        fourToSix: '4–6 Einheiten/Woche',
        sevenPlus: '7+ Einheiten/Woche',
      },
    },
    training: {
      title: 'Trainieren Sie gerade oder haben Sie es vor?',
      description: 'Ganz ohne Druck – wir passen damit nur Ihre Kalorien- und Aktivitätsziele an',
      relaxedActivity: 'Gar nicht oder ganz entspannt',
      lifting: 'Krafttraining',
      cardio: 'Cardio oder Freizeitsport',
      cardioAndLifting: 'Cardio & Krafttraining',
    },
    amr: {
      title: 'Ihr geschätzter Gesamtumsatz',
      description:
        'Der Gesamtumsatz (TDEE) ist die Energie, die Sie an einem ganzen Tag verbrauchen, Bewegung und Training inbegriffen. So viel brauchen Sie, um Ihr Gewicht zu halten.',
    },
    workouts: {
      title: 'Trainingskalorien ins Tagesziel einrechnen?',
      include: {
        title: 'Ja, Trainingskalorien einrechnen',
        description: 'Ihr Tagesziel steigt mit den Kalorien, die Sie beim Training verbrennen',
      },
      keepSeparate: {
        title: 'Nein, getrennt lassen',
        description:
          'Ihr Tagesziel bleibt gleich und richtet sich nach Ihrer geschätzten Aktivität. Verbrannte Kalorien werden trotzdem erfasst.',
      },
    },
    diet: {
      title: 'Wie ernähren Sie sich?',
      balanced: {
        title: 'Ausgewogen',
        description: 'Kohlenhydrate, Eiweiß und Fett im Gleichgewicht',
      },
      lowCarb: {
        title: 'Low Carb',
        description: 'Weniger Kohlenhydrate, mehr Eiweiß und Fett',
      },
      keto: {
        title: 'Keto',
        description: 'Sehr wenig Kohlenhydrate, viel Fett',
      },
      highProtein: {
        title: 'Eiweißreich',
        description: 'Mehr Eiweiß für Aufbau und Erhalt der Muskeln',
      },
      lowFat: {
        title: 'Fettarm',
        description: 'Weniger Fett, leichtere Mahlzeiten',
      },
      vegetarian: {
        title: 'Vegetarisch',
        description: 'Pflanzlich, ohne Fleisch und Fisch',
      },
    },
    recommended: 'Empfohlen',
    mealRouting: {
      title: 'Wann essen Sie meist Ihre erste und Ihre letzte Mahlzeit?',
    },
    speed: {
      recommendation:
        'Das empfohlene Tempo folgt offiziellen Gesundheitsleitlinien für Erwachsene.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Wir analysieren Ihre Angaben...',
        creatingPersonalizedPlan: 'Wir erstellen Ihren persönlichen Plan...',
        allSet: 'Alles bereit',
        planReady: 'Ihr Plan ist fertig!',
      },
      title: 'Wir stellen Ihr Programm zusammen',
      customizingHealthPlan: 'Ihr Gesundheitsplan entsteht',
      applyingBmrFormula: 'Ihr Grundumsatz wird berechnet',
      estimatingYourMetabolicAge: 'Ihr Stoffwechselalter wird geschätzt',
      finalizingResults: 'Letzter Feinschliff',
    },
  },
};
