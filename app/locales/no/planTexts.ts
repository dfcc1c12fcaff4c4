import { type TextParts } from '../textParts';

export const planTexts: TextParts['planTexts'] = {
  mealPlan: {
    navTitle: 'Måltidsplan',
    title: 'Planen din er klar!',
    startPlan: 'Start planen',
    regenerate: 'Lag ny plan',
    regenerationsLeft: '({{count}} igjen)',
    nextPlanNotice: 'Den neste planen din er klar {{date}}',
    forecast: {
      loss: 'Forventet vekttap denne uken ≈ {{value}} {{unit}}',
      gain: 'Forventet vektøkning denne uken ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Frokost',
      lunch: 'Lunsj',
      dinner: 'Middag',
      snack: 'Mellommåltid',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Bytt ut dette måltidet',
    caloriesAndMacros: 'Kalorier og makroer',
    ingredients: 'Ingredienser',
    instructions: 'Fremgangsmåte',
    prepTime: 'Tilberedningstid: {{count}} min',
    toTaste: 'Etter smak',
    banner: {
      title: 'Måltidsplan',
      promoTitle: 'Din egen måltidsplan er klar!',
      getPlan: 'Få planen',
      open: 'Åpne måltidsplan',
      dayComplete: 'Dagen er i mål',
      dayCompleteDescription: 'Du har spist alle dagens måltider',
    },
    push: {
      breakfast: 'God morgen! Dagens frokost: {{name}}',
      lunch: 'Lunsjtid! I dag: {{name}}. Husk å loggføre 🍽️',
      dinner: 'Dagens middag: {{name}}. Hvordan var dagen din?',
      comeBack: 'Måltidsplanen din venter på deg',
      planEnding: 'Den nye planen din er klar! Se ukens måltider',
    },
    activeTitle: 'Måltidsplanen din',
    logMeal: 'Loggfør {{name}}',
  },
  yoga: {
    slimmingYoga: 'Slankende yoga',
    warmUpsAndBreathing: 'Oppvarming og pust',
    couplesForYou: 'Yogakurs for deg',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Forbrenn {{kcalValue}} kcal',
    expectedResult: 'Forventet resultat',
    startTraining: 'Start trening',
    exerciseList: 'Øvelsesliste',
    fullScreen: 'Det er enklere å følge videoene i fullskjerm',
    gotIt: 'Skjønner',
    alert: {
      title: 'Avslutte økten?',
      description: 'Er du sikker på at du vil avslutte dette kurset?',
      no: 'Nei, gå tilbake',
      yes: 'Ja, jeg er sikker',
    },
    warmUp: {
      title: 'Oppvarming',
      subtitle: 'Program for oppvarming',
      description:
        'En myk start for hele kroppen. Rolige strekk og bøyninger vekker musklene, får i gang lymfen og gir stoffskiftet et dytt. Gjør dem om morgenen eller før en lengre økt.',
      results: {
        1: 'Varmer opp musklene.',
        2: 'Setter i gang lymfestrømmen.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Inntrekking av magen og pusteteknikk',
      description:
        'En klassisk pusteteknikk fra hatha-yoga. Pust helt ut, hold pusten og trekk magen inn og opp under ribbeina. Øv på tom mage og stopp når du trenger luft. Hopp over øvelsen hvis du er gravid eller har høyt blodtrykk, hjertesykdom, magesår, grønn stær eller brokk.',
      results: {
        1: 'Masserer mageorganene.',
        2: 'Øker blodtilførselen til magen.',
        3: 'Strammer opp bukveggen.',
      },
    },
    agilityAndLightness: {
      title: 'Smidighet og letthet',
      subtitle: 'Styrker musklene og renser kroppen',
      description:
        'Flytende bevegelser som tar ryggraden i alle retninger. De styrker rygg, skuldre og hofter og holder lymfen i gang, så kroppen føles lettere. Pust jevnt og la hver stilling gli over i den neste.',
      results: {
        1: 'Gjør ryggraden mer bevegelig.',
        2: 'Styrker kjernemuskulatur, rygg, skulderbue og hofter.',
      },
    },
    strengthAndFlexibility: {
      title: 'Styrke og bevegelighet',
      subtitle: 'Styrker og bygger opp musklene',
      description:
        'Du holder stillingene lenger og bygger styrke, og strekkene imellom holder deg myk. Du trener kjernemuskulatur, rygg og bein helt uten utstyr. Velg en lettere variant av stillingen når du trenger det.',
      results: {
        1: 'Styrker kjernemuskulaturen.',
        2: 'Gjør ryggraden mykere.',
        3: 'Styrker musklene i hele kroppen.',
      },
    },
    toneAndBalance: {
      title: 'Spenst og balanse',
      subtitle: 'Bedrer koordinasjon og muskeltonus',
      description:
        'Stående stillinger som krever ro og et stødig blikk. Små muskler i føtter, bein og mage lærer å samarbeide, og hele kroppen kan bli fastere. Å vakle litt hører med.',
      results: {
        1: 'Gir bedre balanse og koordinasjon.',
        2: 'Bedrer muskeltonus i hele kroppen.',
        3: 'Styrker magemuskler og rygg.',
      },
    },
    balanceAndEndurance: {
      title: 'Balanse og utholdenhet',
      subtitle: 'Styrker musklene og øker utholdenheten',
      description:
        'Det mest krevende av kursene. Balanser og utfall følger tett på hverandre. Det trener utholdenheten, åpner hoftene og kan gi fart på stoffskiftet. Hold pusten rolig, så følger kroppen med.',
      results: {
        1: 'Øker utholdenheten.',
        2: 'Bedrer koordinasjon og balanse.',
        3: 'Strammer opp kroppen.',
        4: 'Gjør hofteleddet mer bevegelig.',
      },
    },
  },
  statistics: {
    title: 'Statistikk',
    daysOfTracking: 'Dager med kalorisporing',
    daysWithGoal: 'Dager med nådd mål',
    currentStreak: 'Nåværende rekke',
    longestStreak: 'Lengste rekke',
    dailyCalorieIntake: 'Daglig kaloriinntak',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Kalorier forbrent i aktivitet',
    dailyWaterIntake: 'Daglig vanninntak',
    waterGoal: 'Vannmål',
    trackWater: 'Loggfør vann',
    trackYourFirstWater: 'Loggfør det første glasset vann for å se fremgangen din',
    trackActivity: 'Loggfør aktivitet',
    trackActivityDescription: 'Loggfør den første aktiviteten for å se fremgangen din',
    streaks: {
      title: 'Rekker',
      modal: {
        title1: 'Hva er en rekke?',
        title2: 'Hvorfor er rekker viktige?',
        title3: 'Hvordan fungerer rekker?',
        description1:
          'En rekke teller hvor mange dager på rad du har loggført et måltid. Den begynner på null og øker med én for hver dag du loggfører maten din.',
        description2:
          'Rekker hjelper deg å holde fast ved rutinen. Etter en stund er loggføringen bare en del av dagen.',
        description3_1: 'Rekken begynner når du loggfører det første måltidet.',
        description3_2: 'Et bilde er nok: Ta bilde av måltidet, så teller dagen.',
        description3_3:
          'For hver dag du loggfører, øker rekken med én. Hopper du over en dag, går den tilbake til null.',
        description3_4: 'Glemte du en dag? Fyll den ut senere, så lever rekken videre.',
      },
    },
    yourStatsWillShow: 'Her kommer statistikken din',
    trackYourFirstFood: 'Loggfør det første måltidet for å se fremgangen din',
  },
  streak: {
    title: 'dager på rad',
    titleForOneDay: 'dag på rad',
    description: 'Fantastisk! Hver dag tar deg nærmere målet!',
    descriptionForZero: 'Det er en god start likevel!',
    takeALook: 'Ta en titt',
    yourReward: 'Belønningen din',
    rewardSkin: 'Kanin-utseende for 7 dager på rad',
    gotIt: 'Skjønner',
    notifications: {
      title: 'Dag {{dayNumber}} av utfordringen din!',
      body: 'Loggfør et måltid i dag – rekken din venter',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Dag 1-merke',
    sevenDayStreakBadge: '7-dagersmerke',
    lastBadge: 'Siste merke',
    specialBadge: 'Spesialmerke',
    infoDescription: 'Loggfør måltidene dine 7 dager på rad for å få dette spesialmerket!',
    newBadgeEarned: 'Nytt merke vunnet',
    oneDayDescription:
      'Flott! Du har fått Dag 1-merket. Loggfør 7 dager på rad for å få det neste spesialmerket!',
    completedDescription:
      'Fantastisk! Du har fått 7-dagersmerket. Del fremgangen din og hold vanen i gang!',
    oneDayModalDescription: 'Du fikk dette merket ved å loggføre ditt første måltid i Dovu',
    sevenDayModalDescription: 'Du fikk dette merket ved å loggføre 7 dager på rad',
    day7Badge: '7-dagersmerke',
  },
  nutritionGoals: 'Ernæringsmål',
  foodPreferences: {
    title: 'Matpreferanser',
    eatingStyle: {
      title: 'Spisestil',
      whatsYourEatingStyle: 'Hvordan spiser du?',
      Everything: 'Jeg spiser alt',
      Pescatarian: 'Pescetariansk',
      Vegetarian: 'Vegetarisk',
      Vegan: 'Vegansk',
    },
    allergies: {
      title: 'Allergier og intoleranser',
      anyAllergies: 'Har du allergier eller intoleranser?',
      selectAllThatApply: 'Velg alt som gjelder deg',
      Lactose: 'Laktose',
      Gluten: 'Gluten',
      Nuts: 'Nøtter, peanøtter',
      none: 'Ingen',
    },
  },
  nutritionGoalsModal: {
    title: 'Makronæringsstoffer',
    total: 'Totalt',
    mustEqual100: 'Må være 100 %',
    calorieGoal: 'Kalorimål',
    updatedCalorieGoal: 'Oppdatert kalorimål',
    defaultGoal: 'Standardmål: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Lagre',
    currentKcal: 'Nå: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Varsler',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Ny versjon tilgjengelig',
      description: 'Forbedringer og nye funksjoner gjør appen enda bedre å bruke',
    },
    hard: {
      title: 'Vennligst oppdater appen',
      description: 'Den nyeste versjonen trengs for at appen skal være trygg og rask',
    },
    buttonTitle: 'Oppdater nå',
  },
  socialPromise: {
    promiseYourself: 'Gi deg selv et løfte',
    pledge: 'Jeg lover å telle kalorier og holde kursen til jeg når ønsket vekt',
    holdToConfirm: 'Hold inne for å bekrefte',
  },
};
