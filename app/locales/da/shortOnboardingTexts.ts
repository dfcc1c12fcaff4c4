export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Track kalorier og makroer.\nHelt enkelt.',
    },
    getStarted: 'Kom i gang',
    gender: {
      title: 'Hvilket biologisk køn har du?',
      description:
        'Stofskifte, muskelmasse og hormoner varierer med biologisk køn, så dit svar gør resultaterne mere præcise',
    },
    height: {
      title: 'Hvor høj er du?',
    },
    weight: {
      title: 'Hvad vejer du nu?',
    },
    targetWeight: {
      title: 'Hvad vil du gerne veje?',
    },
    bmr: {
      title: 'Dit estimerede hvilestofskifte',
      description:
        'BMR er det antal kalorier, din krop bruger i hvile, bare for at fungere. Bevægelse og træning kommer oveni.',
    },
    activityLevel: {
      title: 'Hvor aktiv er du?',
      description:
        'Vælg dit daglige aktivitetsniveau uden træning: arbejde, hobbyer og bevægelse i hverdagen',
      sedentary: {
        title: 'Stillesiddende',
        description: 'Typisk under 5.000 skridt/dag',
      },
      moderately: {
        title: 'Moderat aktiv',
        description: 'Typisk 5.000–15.000 skridt/dag',
      },
      veryActive: {
        title: 'Meget aktiv',
        description: 'Typisk over 15.000 skridt/dag',
      },
    },
    stepGoal: {
      title: 'Sæt dit daglige skridtmål',
      description:
        'Vi anbefaler omkring 10.000 skridt om dagen, så du holder dig aktiv og styrker dit helbred',
      unit: 'Skridt',
    },
    exercise: {
      title: 'Hvor ofte træner du?',
      description: 'Vælg, hvor mange gange om ugen du vil dyrke sport, cardio eller styrketræning',
      sessionsAWeek: {
        zero: '0 pas/uge',
        oneToThree: '1-3 pas/uge',
        fourToSix: '4-6 pas/uge',
        sevenPlus: '7+ pas/uge',
      },
    },
    training: {
      title: 'Træner du nu, eller har du planer om det?',
      description: 'Intet pres — vi bruger det kun til at tilpasse dine kalorie- og aktivitetsmål',
      relaxedActivity: 'Ingen eller rolig aktivitet',
      lifting: 'Styrketræning',
      cardio: 'Cardio eller motionssport',
      cardioAndLifting: 'Cardio og styrketræning',
    },
    amr: {
      title: 'Dit estimerede daglige energiforbrug',
      description:
        'TDEE er det antal kalorier, du forbrænder på en hel dag, inklusive bevægelse og træning. Så meget skal du spise for at holde din nuværende vægt.',
    },
    workouts: {
      title: 'Skal træningskalorier tælle med i dit daglige mål?',
      include: {
        title: 'Ja, tag træningskalorier med',
        description: 'Dit daglige mål følger de kalorier, du forbrænder, når du træner',
      },
      keepSeparate: {
        title: 'Nej, hold dem adskilt',
        description:
          'Dit daglige mål ligger fast ud fra dit estimerede aktivitetsniveau. Forbrændte kalorier bliver stadig tracket.',
      },
    },
    diet: {
      title: 'Hvilken diættype følger du?',
      balanced: {
        title: 'Balanceret',
        description: 'En jævn blanding af kulhydrater, protein og fedt',
      },
      lowCarb: {
        title: 'Kulhydratfattig',
        description: 'Færre kulhydrater, mere protein og fedt',
      },
      keto: {
        title: 'Keto',
        description: 'Meget få kulhydrater, meget fedt',
      },
      highProtein: {
        title: 'Højt proteinindhold',
        description: 'Ekstra protein til at opbygge og bevare muskler',
      },
      lowFat: {
        title: 'Lavt fedtindhold',
        description: 'Mindre fedt, lettere måltider',
      },
      vegetarian: {
        title: 'Vegetarisk',
        description: 'Plantebaseret kost uden kød og fisk',
      },
    },
    recommended: 'Anbefalet',
    mealRouting: {
      title: 'Hvornår spiser du normalt dagens første og sidste måltid?',
    },
    speed: {
      recommendation: 'Det anbefalede tempo følger de officielle sundhedsanbefalinger for voksne.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analyserer dine oplysninger...',
        creatingPersonalizedPlan: 'Laver din personlige plan...',
        allSet: 'Sådan',
        planReady: 'Din plan er klar!',
      },
      title: 'Vi skræddersyr dit program',
      customizingHealthPlan: 'Tilpasser din sundhedsplan',
      applyingBmrFormula: 'Bruger BMR-formlen',
      estimatingYourMetabolicAge: 'Beregner din metaboliske alder',
      finalizingResults: 'Lægger sidste hånd på resultatet',
    },
  },
};
