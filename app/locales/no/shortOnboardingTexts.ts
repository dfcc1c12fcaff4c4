export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Kalori- og makrosporing.\nEnkelt gjort.',
    },
    getStarted: 'Kom i gang',
    gender: {
      title: 'Hva er ditt biologiske kjønn?',
      description:
        'Stoffskifte, muskelmasse og hormoner varierer med biologisk kjønn, så svaret ditt gjør resultatene mer nøyaktige',
    },
    height: {
      title: 'Hvor høy er du?',
    },
    weight: {
      title: 'Hva veier du nå?',
    },
    targetWeight: {
      title: 'Hva er målvekten din?',
    },
    bmr: {
      title: 'Din beregnede basale forbrenning',
      description:
        'BMR er antallet kalorier kroppen trenger i hvile, bare for å fungere. Bevegelse og trening kommer i tillegg.',
    },
    activityLevel: {
      title: 'Hvor aktiv er du?',
      description:
        'Velg aktivitetsnivået ditt utenom trening: jobb, hobbyer og bevegelse i hverdagen',
      sedentary: {
        title: 'Stillesittende',
        description: 'Vanligvis under 5\u00a0000 skritt/dag',
      },
      moderately: {
        title: 'Moderat aktiv',
        description: 'Vanligvis 5\u00a0000–15\u00a0000 skritt/dag',
      },
      veryActive: {
        title: 'Veldig aktiv',
        description: 'Vanligvis over 15\u00a0000 skritt/dag',
      },
    },
    stepGoal: {
      title: 'Sett ditt daglige skrittmål',
      description:
        'Vi anbefaler rundt 10\u00a0000 skritt om dagen for å holde deg aktiv og ta vare på helsen',
      unit: 'Skritt',
    },
    exercise: {
      title: 'Hvor ofte trener du?',
      description:
        'Velg hvor mange økter med idrett, kondisjon eller styrke du har tenkt å ta i uken',
      sessionsAWeek: {
        zero: '0 økter/uke',
        oneToThree: '1–3 økter/uke',
        fourToSix: '4–6 økter/uke',
        sevenPlus: '7+ økter/uke',
      },
    },
    training: {
      title: 'Trener du nå, eller har du tenkt å begynne?',
      description: 'Ingen press — vi bruker dette til å tilpasse kalori- og aktivitetsmålene dine',
      relaxedActivity: 'Ingen eller rolig aktivitet',
      lifting: 'Styrketrening',
      cardio: 'Kondisjon eller mosjonsidrett',
      cardioAndLifting: 'Kondisjon og styrketrening',
    },
    amr: {
      title: 'Din beregnede totale daglige energiforbrenning',
      description:
        'TDEE er antallet kalorier du forbrenner på en hel dag, inkludert bevegelse og trening. Så mye trenger du for å holde vekten du har nå.',
    },
    workouts: {
      title: 'Skal treningskalorier telle med i dagsmålet ditt?',
      include: {
        title: 'Ja, ta med treningskalorier',
        description: 'Dagsmålet følger kaloriene du forbrenner når du trener',
      },
      keepSeparate: {
        title: 'Nei, hold dem atskilt',
        description:
          'Dagsmålet ligger fast ut fra det beregnede aktivitetsnivået ditt. Forbrente kalorier blir fortsatt loggført.',
      },
    },
    diet: {
      title: 'Hvilken kostholdstype følger du?',
      balanced: {
        title: 'Balansert',
        description: 'En jevn blanding av karbohydrater, protein og fett',
      },
      lowCarb: {
        title: 'Lavkarbo',
        description: 'Færre karbohydrater, mer protein og fett',
      },
      keto: {
        title: 'Ketogen',
        description: 'Svært lite karbohydrater, mye fett',
      },
      highProtein: {
        title: 'Høyprotein',
        description: 'Ekstra protein for å bygge og bevare muskler',
      },
      lowFat: {
        title: 'Lavfett',
        description: 'Mindre fett, lettere måltider',
      },
      vegetarian: {
        title: 'Vegetarisk',
        description: 'Plantebasert kosthold uten kjøtt og fisk',
      },
    },
    recommended: 'Anbefalt',
    mealRouting: {
      title: 'Når spiser du vanligvis dagens første og siste måltid?',
    },
    speed: {
      recommendation: 'Det anbefalte tempoet følger offentlige helseråd for voksne.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analyserer opplysningene dine...',
        creatingPersonalizedPlan: 'Lager din personlige plan...',
        allSet: 'Alt er klart',
        planReady: 'Planen din er klar!',
      },
      title: 'Skreddersyr programmet ditt',
      customizingHealthPlan: 'Tilpasser helseplanen',
      applyingBmrFormula: 'Bruker BMR-formel',
      estimatingYourMetabolicAge: 'Anslår metabolsk alder',
      finalizingResults: 'Gjør resultatet ferdig',
    },
  },
};
