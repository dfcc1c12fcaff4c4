export const fastingTexts = {
  fasting: {
    title: 'Faste',
    plan: 'Plan {{value}}',
    yourFasts: 'Dine fasteperioder',
    hereWillBeYourFastingHistory: 'Her vises din fastehistorik',
    startFast: 'Start faste',
    endFast: 'Afslut faste',
    youFastEndsIn: 'Din faste slutter om',
    extraFastingTime: 'Ekstra fastetid',
    youFastedFor: 'Du har fastet i',
    untilNextFasting: 'Indtil næste faste',
    sinceLastFasting: 'Siden sidste faste',
    timeToFast: 'Tid til at faste',
    fastingUntil: '{{fastingHours}}t faste, indtil {{fastingUntil}}',
    fastingEnded: '{{fastingHours}}t faste, sluttede {{fastingUntil}}',
    eatingUntil: '{{eatingHours}}t spisning, indtil {{eatingUntil}}',
    eatingEnded: '{{eatingHours}}t spisning, sluttede {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}}t, før din krop skifter til fedtforbrænding',
    yourBodySwitchesToFatBurning: 'Din krop skifter til fedtforbrænding',
    fatBurningHours: '~{{hours}}t er fedtforbrænding',
    enjoyYourMealsAndStart: 'Nyd dine måltider, og start fasten, når du er klar',
    startFastWhenYouReady: 'Start fasten, når du er klar',
    nowEat: '🍎 Spis!',
    nowFast: '🔥 Faste!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Slå notifikationer til</bold> for at nå dine fastemål',
    fastingPlans: 'Fasteplaner',
    modals: {
      intro: {
        title: 'Det er bedst at begynde fasten om aftenen',
        gotIt: 'Forstået',
        description:
          'Spring et hovedmåltid over, og lad natten gøre det meste af arbejdet. Du sover dig igennem den længste del af fasten.',
      },
      fastingStartTime: {
        title: 'Fasten starter, når du er færdig med dit sidste måltid',
        todayAt: 'I dag kl. {{at}}',
        anotherTime: 'Et andet tidspunkt',
      },
      lastEating: {
        title: 'Hvornår tog du din sidste bid?',
        description: 'Din næste faste regnes fra det tidspunkt',
      },
      fastingEnd: {
        title: 'Hvornår sluttede din faste?',
        description: 'Dit spisevindue regnes fra det tidspunkt',
        recordFast: 'Registrer faste',
      },
      fastingLessGoal: {
        description:
          'Du har ikke nået dit mål endnu. Er du sikker på, at du vil afslutte din faste?',
      },
      fastingLess9: {
        description:
          'Går der under 9 timer mellem måltiderne, tæller det ikke som faste og vises ikke i din historik.',
        cancelThisFast: 'Annuller denne faste',
      },
      longFasting: {
        title: 'Meget lang fasteperiode',
        description:
          'Har du virkelig fastet de sidste {{hours}} timer? Så lang en faste kræver, at du bliver fulgt af en læge.',
        yes: 'Ja',
      },
    },
    endThisFast: 'Afslut denne faste?',
    continueFast: 'Fortsæt fasten',
    changeEndTime: 'Ændr sluttidspunkt',
    totalFastingTime: 'Samlet fastetid',
    hrsMin: '<mono>{{hrs}}</mono> t  <mono>{{min}}</mono> min',
    fatBurnDuration: 'De sidste ~{{hours}}<mono>{{minutes}}</mono>\u00a0min: 🔥 fedtforbrænding',
    hrs: '<mono>{{hours}}</mono>\u00a0t\u00a0\u00a0',
    goalNotReached: 'Du har endnu ikke nået dit fastemål',
    great: 'Fantastisk!',
    alert: {
      title: 'Er du sikker på, at du vil tracke mad?',
      description: 'Du er midt i dit fastevindue',
    },
    notifications: {
      fasting: {
        completeTitle: 'Fasteperioden er slut💯',
        completeDescription: 'Du må gerne spise igen',
      },
      eating: {
        completeTitle: 'Tid til at faste🔥',
        completeDescription: 'Start fasten, og kom tættere på dit mål',
      },
    },
    onboarding: {
      title: 'Periodisk faste',
      pages: {
        about: {
          title: 'Faste handler om, hvornår du spiser — ikke hvad du spiser',
          include: 'Inklusive',
          sleepTime: 'Sovetid',
          fastingPeriod: 'Fasteperiode',
          avoidConsuming: 'Undgå at indtage kalorier',
          eatingPeriod: 'Spiseperiode',
          enjoyMeals: 'Nyd måltider',
          supportedBy: 'Støttet af <bold>16.473</bold> eksperter',
          description:
            'Periodisk faste er en spiserytme, hvor du veksler mellem at faste og at spise',
          weOffer: 'Det, du finder her, bygger på videnskab og er tilpasset dig',
        },
        stages: {
          title: 'Faser i fasteperioden',
          description: 'Under fasten går kroppen igennem flere faser',
          '11ofFasting': '11–12 t faste',
          transition: 'Overgang til fastetilstand',
          '12ofFasting': '12+ t faste',
          deepFasting: 'Dybfaste og ketose',
          whenTheBody:
            'Når kroppen har brugt glukosen fra dit sidste måltid, tager den fat på fedtdepoterne',
          theBodyEnters:
            'Kroppen begynder langsomt at omdanne fedt til ketonstoffer og bruge dem som energi. Det tager tit mere end et døgn at nå fuld ketose.',
          rememberThat:
            'Hos dig kan faserne begynde tidligere eller senere. Fast ikke, hvis du er under 18, er gravid, ammer eller har haft en spiseforstyrrelse. Har du diabetes, eller tager du medicin, så spørg din læge først.',
        },
        plans: {
          title: 'Vælg din fasteplan',
          descriptionTwo: 'Din faste, dine regler. Vælg det, der passer dig bedst',
          recommended: 'Anbefalet',
          sixteenEight:
            'Den mest populære og balancerede fasteplan. 16 timers faste, 8 timers spisning. En nem rytme, der får dig i gang uden stress',
          fourteenTen: 'Kom nemt i gang med 14 timers faste og et spisevindue på 10 timer',
          twentyFour: '20 timers faste. 1–2 måltider om dagen inden for et 4-timers vindue',
          twentyTwoTwo: '22 timers faste. Ét måltid om dagen med et 2-timers spisevindue',
        },
        schedule: {
          title: 'Din fasteplan',
          fasting: 'Faste',
          eating: 'Spisning',
          eatingWindowStart: 'Spisevindue starter',
          mostOften:
            'De fleste springer morgenmaden eller aftensmaden over eller spiser kun én eller to gange om dagen, alt efter planen. Vælg tidspunktet for dit første måltid, så ser du, hvilket måltid du skal springe over.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Kom nemt i gang med 14 timers faste og et spisevindue på 10 timer',
    },
    sixteenEight: {
      description: 'Vores mest populære! 16 timers faste, 8 timers spisning',
    },
    twentyFour: {
      description: '20 timers faste. 1–2 måltider om dagen inden for et 4-timers vindue',
    },
    twentyTwoTwo: {
      description: '22 timers faste. Ét måltid om dagen med et 2-timers spisevindue',
    },
    sixOne: {
      description: 'Én fastedag om ugen. Maks. 500 kalorier på en fastedag',
    },
    fiveTwo: {
      description:
        'To fastedage om ugen. Hold to dages pause mellem fastedagene. Husk at drikke vand',
    },
  },
};
