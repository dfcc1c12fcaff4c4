export const fastingTexts = {
  fasting: {
    title: 'Fasta',
    plan: 'Plan {{value}}',
    yourFasts: 'Dina fastor',
    hereWillBeYourFastingHistory: 'Här visas din fastehistorik',
    startFast: 'Starta fasta',
    endFast: 'Avsluta fastan',
    youFastEndsIn: 'Din fasta slutar om',
    extraFastingTime: 'Extra fasttid',
    youFastedFor: 'Du har fastat i',
    untilNextFasting: 'Till nästa fasta',
    sinceLastFasting: 'Sedan senaste fasta',
    timeToFast: 'Dags att fasta',
    fastingUntil: '{{fastingHours}}h fasta, till {{fastingUntil}}',
    fastingEnded: '{{fastingHours}}h fasta, slutade {{fastingUntil}}',
    eatingUntil: '{{eatingHours}}h ätfönster, till {{eatingUntil}}',
    eatingEnded: '{{eatingHours}}h ätfönster, slutade {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}}h tills kroppen går över till fettförbränning',
    yourBodySwitchesToFatBurning: 'Kroppen går över till fettförbränning',
    fatBurningHours: '~{{hours}}h är fettförbränning',
    enjoyYourMealsAndStart: 'Njut av maten och starta fastan när du är redo',
    startFastWhenYouReady: 'Starta fastan när du är redo',
    nowEat: '🍎 Ät!',
    nowFast: '🔥 Fasta!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Slå på aviseringar</bold> för att nå dina fastemål',
    fastingPlans: 'Fasteplaner',
    modals: {
      intro: {
        title: 'Kvällen är bästa tiden att börja fasta',
        gotIt: 'Förstått',
        description:
          'Hoppa över en huvudmåltid och låt natten göra det mesta av jobbet. Du sover dig igenom den längsta delen av fastan.',
      },
      fastingStartTime: {
        title: 'Fastan börjar när du har ätit klart din sista måltid',
        todayAt: 'Idag kl. {{at}}',
        anotherTime: 'En annan tid',
      },
      lastEating: {
        title: 'När tog du din sista tugga?',
        description: 'Din nästa fasta räknas från den tiden',
      },
      fastingEnd: {
        title: 'När slutade din fasta?',
        description: 'Ditt ätfönster räknas från den tiden',
        recordFast: 'Registrera fasta',
      },
      fastingLessGoal: {
        description: 'Du har inte nått ditt mål än. Vill du verkligen avsluta fastan?',
      },
      fastingLess9: {
        description:
          'När det går mindre än 9 timmar mellan måltiderna räknas det inte som fasta och visas inte i din historik.',
        cancelThisFast: 'Avbryt fastan',
      },
      longFasting: {
        title: 'Mycket lång fasteperiod',
        description:
          'Har du verkligen fastat de senaste {{hours}} timmarna? En så lång fasta kräver läkares uppsikt.',
        yes: 'Ja',
      },
    },
    endThisFast: 'Avsluta den här fastan?',
    continueFast: 'Fortsätt fasta',
    changeEndTime: 'Ändra sluttid',
    totalFastingTime: 'Total fasttid',
    hrsMin: '<mono>{{hrs}}</mono> tim <mono>{{min}}</mono> min',
    fatBurnDuration: 'Senaste ~{{hours}}<mono>{{minutes}}</mono>\u00a0min: 🔥 fettförbränning',
    hrs: '<mono>{{hours}}</mono>\u00a0tim\u00a0',
    goalNotReached: 'Du nådde inte ditt mål för den periodiska fastan',
    great: 'Toppen!',
    alert: {
      title: 'Vill du verkligen logga mat?',
      description: 'Du är mitt i ditt fastefönster för periodisk fasta',
    },
    notifications: {
      fasting: {
        completeTitle: 'Fastan är över💯',
        completeDescription: 'Nu får du äta igen',
      },
      eating: {
        completeTitle: 'Dags att fasta🔥',
        completeDescription: 'Starta fastan och kom närmare ditt mål',
      },
    },
    onboarding: {
      title: 'Periodisk fasta',
      pages: {
        about: {
          title: 'Fasta handlar om när du äter, inte vad du äter',
          include: 'Inklusive',
          sleepTime: 'sömn',
          fastingPeriod: 'Fasteperiod',
          avoidConsuming: 'Undvik kalorier',
          eatingPeriod: 'Ätperiod',
          enjoyMeals: 'Njut av maten',
          supportedBy: 'Stöds av <bold>16\u00a0473</bold> experter',
          description:
            'Periodisk fasta är en regelbunden ätrytm där du växlar mellan att fasta och att äta',
          weOffer: 'Det du hittar här bygger på vetenskap och är anpassat för dig',
        },
        stages: {
          title: 'Fasteperiodens faser',
          description: 'Under fastan går kroppen igenom flera faser',
          '11ofFasting': '11–12 timmars fasta',
          transition: 'Övergång till fasteläge',
          '12ofFasting': '12+ timmars fasta',
          deepFasting: 'Djupfasta och ketos',
          whenTheBody:
            'När kroppen har använt glukosen från din senaste måltid tar den av fettreserverna',
          theBodyEnters:
            'Kroppen börjar långsamt göra om fett till ketonkroppar och använda dem som energi. Det tar ofta mer än ett dygn att nå full ketos.',
          rememberThat:
            'För dig kan faserna börja tidigare eller senare. Fasta inte om du är under 18 år, är gravid, ammar eller har haft en ätstörning. Har du diabetes eller tar läkemedel, så fråga din läkare först.',
        },
        plans: {
          title: 'Välj din fasteplan',
          descriptionTwo: 'Din fasta, dina regler. Välj det som passar dig bäst',
          recommended: 'Rekommenderat',
          sixteenEight:
            'Den populäraste och mest balanserade fasteplanen. 16 timmars fasta, 8 timmars ätfönster. En enkel rytm som ger dig en lugn start',
          fourteenTen: 'En mjuk start med 14 timmars fasta och ett 10-timmarsfönster för maten',
          twentyFour: '20 timmars fasta. 1–2 måltider om dagen inom ett 4-timmarsfönster',
          twentyTwoTwo: '22 timmars fasta. En måltid om dagen inom ett 2-timmarsfönster',
        },
        schedule: {
          title: 'Ditt fasteschema',
          fasting: 'Fasta',
          eating: 'Äta',
          eatingWindowStart: 'Ätfönstret börjar',
          mostOften:
            'De flesta hoppar över frukosten eller middagen, eller äter bara en eller två gånger om dagen, beroende på planen. Välj först när du äter din första måltid, så ser du vilken måltid du kan hoppa över.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'En mjuk start med 14 timmars fasta och ett 10-timmarsfönster för maten',
    },
    sixteenEight: {
      description: 'Vår populäraste plan! 16 timmars fasta, 8 timmars ätfönster',
    },
    twentyFour: {
      description: '20 timmars fasta. 1–2 måltider om dagen inom ett 4-timmarsfönster',
    },
    twentyTwoTwo: {
      description: '22 timmars fasta. En måltid om dagen inom ett 2-timmarsfönster',
    },
    sixOne: {
      description: 'En fastedag i veckan. Högst 500 kalorier på fastedagen',
    },
    fiveTwo: {
      description:
        'Två fastedagar i veckan. Två dagars paus mellan fastorna. Glöm inte att dricka vatten',
    },
  },
};
