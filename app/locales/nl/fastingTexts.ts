export const fastingTexts = {
  fasting: {
    title: 'Vasten',
    plan: 'Plan {{value}}',
    yourFasts: 'Uw vastenperiodes',
    hereWillBeYourFastingHistory: 'Hier verschijnt uw vastengeschiedenis',
    startFast: 'Vasten starten',
    endFast: 'Vasten stoppen',
    youFastEndsIn: 'Uw vasten eindigt over',
    extraFastingTime: 'Extra vastentijd',
    youFastedFor: 'U vast al',
    untilNextFasting: 'Tot de volgende vastenperiode',
    sinceLastFasting: 'Sinds de laatste vastenperiode',
    timeToFast: 'Tijd om te vasten',
    fastingUntil: '{{fastingHours}}u vasten, tot {{fastingUntil}}',
    fastingEnded: '{{fastingHours}}u vasten, einde: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}}u eten, tot {{eatingUntil}}',
    eatingEnded: '{{eatingHours}}u eten, einde: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning:
      'Nog ~{{hours}}u voordat uw lichaam overschakelt op vetverbranding',
    yourBodySwitchesToFatBurning: 'Uw lichaam schakelt over op vetverbranding',
    fatBurningHours: 'Al ~{{hours}}u vetverbranding',
    enjoyYourMealsAndStart:
      'Geniet van uw maaltijden en start met vasten wanneer u er klaar voor bent',
    startFastWhenYouReady: 'Start met vasten wanneer u er klaar voor bent',
    nowEat: '🍎 Eten!',
    nowFast: '🔥 Vasten!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Schakel meldingen in</bold> om uw vastendoelen te halen',
    fastingPlans: 'Vastenplannen',
    modals: {
      intro: {
        title: 'De avond is het beste moment om te beginnen met vasten',
        gotIt: 'Begrepen',
        description:
          'Sla één hoofdmaaltijd over en laat de nacht het meeste werk doen. Het langste deel van het vasten slaapt u gewoon.',
      },
      fastingStartTime: {
        title: 'Het vasten begint na uw laatste maaltijd',
        todayAt: 'Vandaag om {{at}}',
        anotherTime: 'Ander tijdstip',
      },
      lastEating: {
        title: 'Wanneer nam u uw laatste hap?',
        description: 'Dit wordt de begintijd van uw volgende vastenperiode',
      },
      fastingEnd: {
        title: 'Wanneer eindigde uw vasten?',
        description: 'Dit wordt de begintijd van uw eetperiode',
        recordFast: 'Vasten vastleggen',
      },
      fastingLessGoal: {
        description:
          'U heeft uw doel nog niet bereikt. Weet u zeker dat u wilt stoppen met vasten?',
      },
      fastingLess9: {
        description:
          'Zit er minder dan 9 uur tussen twee maaltijden, dan telt dat niet als vasten en komt het niet in uw geschiedenis.',
        cancelThisFast: 'Vasten annuleren',
      },
      longFasting: {
        title: 'Heel lange vastenperiode',
        description:
          'Heeft u echt de afgelopen {{hours}} uur gevast? Voor zo lang vasten is begeleiding van een arts nodig.',
        yes: 'Ja',
      },
    },
    endThisFast: 'Stoppen met vasten?',
    continueFast: 'Doorgaan met vasten',
    changeEndTime: 'Eindtijd wijzigen',
    totalFastingTime: 'Totale vastentijd',
    hrsMin: '<mono>{{hrs}}</mono> uur  <mono>{{min}}</mono> min',
    fatBurnDuration:
      'In de laatste ~{{hours}}<mono>{{minutes}}</mono>\u00a0min verbrandde u 🔥 vet',
    hrs: '<mono>{{hours}}</mono>\u00a0uur\u00a0\u00a0',
    goalNotReached: 'U heeft uw doel voor intermitterend vasten nog niet bereikt',
    great: 'Geweldig!',
    alert: {
      title: 'Weet u zeker dat u een maaltijd wilt loggen?',
      description: 'U zit nu in uw vastenperiode',
    },
    notifications: {
      fasting: {
        completeTitle: 'De vastenperiode zit erop💯',
        completeDescription: 'Toegang tot eten ontgrendeld',
      },
      eating: {
        completeTitle: 'Tijd om te vasten🔥',
        completeDescription: 'Begin met vasten om het gewenste resultaat te bereiken',
      },
    },
    onboarding: {
      title: 'Intermitterend vasten',
      pages: {
        about: {
          title: 'Bij vasten gaat het om wanneer u eet, niet om wat u eet',
          include: 'Inclusief',
          sleepTime: 'Slaaptijd',
          fastingPeriod: 'Vastenperiode',
          avoidConsuming: 'Geen calorieën innemen',
          eatingPeriod: 'Eetperiode',
          enjoyMeals: 'Geniet van uw maaltijden',
          supportedBy: 'Gesteund door <bold>16.473</bold> experts',
          description:
            'Intermitterend vasten is een vast eetpatroon waarin periodes van vasten en eten elkaar afwisselen',
          weOffer: 'Wat u hier vindt, is gebaseerd op wetenschap en afgestemd op u',
        },
        stages: {
          title: 'Fasen van het vasten',
          description: 'Tijdens het vasten doorloopt het lichaam verschillende fasen',
          '11ofFasting': '11–12 u vasten',
          transition: 'Overgang naar de vastenstand',
          '12ofFasting': '12+ u vasten',
          deepFasting: 'Diep vasten & ketose',
          whenTheBody:
            'Als uw lichaam de glucose van uw laatste maaltijd heeft verbruikt, spreekt het de vetreserves aan',
          theBodyEnters:
            'Uw lichaam begint langzaam vet om te zetten in ketonen en gebruikt die als energie. Het duurt vaak langer dan een dag tot de ketose volledig is.',
          rememberThat:
            'Bij u kunnen deze fasen eerder of later beginnen. Vast niet als u jonger bent dan 18, zwanger bent, borstvoeding geeft of een eetstoornis heeft gehad. Overleg bij diabetes of medicijngebruik eerst met uw arts.',
        },
        plans: {
          title: 'Kies uw vastenplan',
          descriptionTwo: 'Uw vasten, uw regels. Kies wat het best bij u past',
          recommended: 'Aanbevolen',
          sixteenEight:
            'Het populairste en meest evenwichtige vastenplan. 16 uur vasten, 8 uur eten. Een rustig ritme waarmee u zonder stress went aan vasten',
          fourteenTen: 'Een rustig begin: 14 uur vasten en eten binnen een periode van 10 uur',
          twentyFour: '20 uur vasten. 1–2 maaltijden per dag binnen een periode van 4 uur',
          twentyTwoTwo: '22 uur vasten. Eén maaltijd per dag binnen een periode van 2 uur',
        },
        schedule: {
          title: 'Uw vastenschema',
          fasting: 'Vasten',
          eating: 'Eten',
          eatingWindowStart: 'Begin van de eetperiode',
          mostOften:
            'De meeste mensen slaan het ontbijt of het diner over, of eten maar één of twee keer per dag, afhankelijk van het plan. Kies eerst de tijd van uw eerste maaltijd om te zien welke u kunt overslaan.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Een rustig begin: 14 uur vasten en eten binnen een periode van 10 uur',
    },
    sixteenEight: {
      description: 'Onze populairste tracker! 16 uur vasten, 8 uur eten',
    },
    twentyFour: {
      description: '20 uur vasten. 1–2 maaltijden per dag binnen een periode van 4 uur',
    },
    twentyTwoTwo: {
      description: '22 uur vasten. Eén maaltijd per dag binnen een periode van 2 uur',
    },
    sixOne: {
      description: 'Eén vastendag per week. Niet meer dan 500 calorieën op een vastendag',
    },
    fiveTwo: {
      description:
        'Twee vastendagen per week, met twee dagen pauze ertussen. Vergeet niet water te drinken',
    },
  },
};
