export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Obiectiv: {{value}}',
      left: 'Rămase',
      overBy: 'În plus',
      eaten: 'Consumate',
    },
    goalTooltip: {
      title: 'Azi obiectivul e mai mare!',
      more: 'Află mai multe',
    },
    loggedFood: 'Mese înregistrate',
    deleteAlert: {
      title: 'Ștergi masa înregistrată?',
      description: 'Sigur vrei să ștergi această masă din jurnal? Acțiunea nu poate fi anulată.',
    },
    health: {
      connectToAppleHealth: 'Conectează Apple Health',
      connectToHealthConnect: 'Conectează Health Connect',
      connect: 'Conectează',
    },
  },
  dailyLog: {
    looksLike: 'Aici nu e nimic deocamdată',
    tapPlus: 'Atinge + ca să adaugi prima masă de azi',
    logged: 'Înregistrate: {{count}}',
    loggedFoods: 'Mese înregistrate',
    trackAgain: 'Înregistrează din nou',
    hurryUp: 'Înregistrează ceva gustos ca să schimbi asta!',
    timepicker: {
      title: 'Alege ora mesei',
      description: 'Ca să ajungă la locul potrivit în ziua ta',
    },
  },
  goalModal: {
    title: 'Cum calculăm obiectivul zilnic',
    subtitle:
      'Obiectivul tău zilnic nu e fix — se adaptează la necesarul tău de bază, la mesele de răsfăț planificate și la nivelul de activitate',
    labelBaseGoal: 'Obiectiv de bază',
    labelCheatMeal: 'Masă de răsfăț',
    labelBurnedCalories: 'Calorii arse',
    totalLabel: 'Total',
    totalValue: '{{value}} kcal',
    gotIt: 'Am înțeles',
  },
  tabs: {
    home: 'Acasă',
    fasting: 'Post',
    weight: 'Greutate',
    wellness: 'Sănătate',
    statistics: 'Statistici',
    profile: 'Profil',
  },
  cheatMeal: 'Masă de răsfăț',
  wellness: {
    todayHealth: 'Sănătatea ta azi',
    sync: {
      title: 'Sincronizează cu Apple Health',
      titleAndroid: 'Sincronizează cu Health Connect',
      connectAppleHealth:
        'Conectează Apple Health ca să-ți urmărești automat activitatea, pașii și caloriile arse — vei avea date exacte, îți vei controla mai bine alimentația și îți vei atinge mai repede obiectivele',
      connectHealthConnect:
        'Conectează Health Connect ca să-ți urmărești automat activitatea, pașii și caloriile arse — vei avea date exacte, îți vei controla mai bine alimentația și îți vei atinge mai repede obiectivele',
      button: 'Permite și conectează',
    },
    waterIntake: {
      title: 'Consum de apă',
      water: 'Apă',
      yourDailyGoal: 'Obiectivul tău zilnic',
      weSetAnIdealDaily:
        'O cantitate zilnică bună pentru cei mai mulți adulți. Dacă medicul ți-a stabilit o limită, aceea contează',
      todayTotal: 'Total azi: {{value}}',
      selectedDateTotal: 'Total {{date}}: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Adaugă apă',
        description: 'Alege cât ai băut',
      },
      waterEntrySaved: 'Apa a fost înregistrată',
    },
  },
  steps: 'Pași',
  goalSteps: 'Obiectiv de pași: {{value}}',
  activity: 'Activitate',
  caloriesBurned: 'Calorii arse',
  syncWithAppleHealthTileDescription:
    'Sincronizează cu Apple Health ca să-ți urmărești automat activitatea, pașii și caloriile arse',
  syncWithHealthConnectTileDescription:
    'Sincronizează cu Health Connect ca să-ți urmărești automat activitatea, pașii și caloriile arse',
  stepTrackerModal: {
    title: 'Urmărire pași',
    dailyGoal: 'Obiectiv zilnic',
    description:
      'Un obiectiv zilnic bun pentru cei mai mulți adulți, dar contează și mai puțini pași',
    button: 'Am înțeles',
  },
  addActivity: {
    title: 'Urmărire activitate',
    description: 'Descrie <bold>tipul de exercițiu</bold> și <bold>durata</bold>',
    inputPlaceholder: 'Exemplu: 45 min de ciclism',
    addActivity: 'Adaugă activitatea',
    orSelectFromTheList: 'sau alege din listă',
    gptProgress: 'Estimăm efortul, calculăm caloriile...',
    gptErrorTitle: 'Hopa! Nu a mers',
    gptErrorDescription:
      'Poate că descrierea activității nu era destul de clară sau conexiunea la internet e slabă ori lipsește.',
    activitySaved: 'Activitate salvată',
  },
  physicalActivityDurationModal: {
    description: 'Alege durata activității',
    hrs: 'h',
    min: 'min',
  },
  activityHistory: {
    title: 'Istoricul activității',
    totalBurnedToday: 'Total arse azi: {{value}} kcal',
    totalBurnedOnDate: 'Total arse {{date}}: {{value}} kcal',
    today: 'Azi',
    steps: 'Pași',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Mers pe jos',
    running: 'Alergare',
    cycling: 'Ciclism',
    elliptical: 'Bicicletă eliptică',
    traditionalStrengthTraining: 'Antrenament de forță',
    swimming: 'Înot',
    stairStepper: 'Stepper',
    highIntensityIntervalTraining: 'Antrenament pe intervale (HIIT)',
    jumpRope: 'Sărit coarda',
    yoga: 'Yoga',
    functionalStrengthTraining: 'Antrenament funcțional',
    mixedCardio: 'Cardio mixt',
    coreTraining: 'Antrenament pentru trunchi',
    indoorRowing: 'Vâslit la aparat',
    hiking: 'Drumeție',
    pilates: 'Pilates',
    dance: 'Dans',
  },
  appleHealthPermissionsAlert: {
    title: 'Permisiuni Apple Health',
    description:
      'Ca să schimbi permisiunile Apple Health, mergi la Configurări > Aplicații > Sănătate > Acces la date și dispozitive > Dovu',
    openSettings: 'Deschide Configurări',
  },
  healthConnectPermissionsAlert: {
    title: 'Permisiuni Health Connect',
    description:
      'Ca să schimbi permisiunile, mergi la aplicația Health Connect > Permisiunile aplicațiilor > Alege aplicația > Permite tot',
    openSettings: 'Deschide Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Ai nevoie de Health Connect',
    description:
      'Ca să-ți sincronizezi datele de sănătate, instalează aplicația Google Health Connect. E aplicația oficială Google pentru partajarea în siguranță a datelor de sănătate între aplicații.',
  },
  photoWeightExampleModal: {
    title: 'Înainte să continui',
    description:
      'Ca să-ți urmărești bine progresul, fă-ți regulat o poză de aproape sau din cap până în picioare, în oglindă sau cu ajutorul cuiva',
    goodExample: 'Așa da',
    gotIt: 'Am înțeles',
    badExample: 'Așa nu',
  },
  goalEqual: 'Obiectiv = {{value}}',
  burnedKcal: 'Arse: {{kcal}} kcal',
  cheatMealGoal: 'Masă de răsfăț! Azi obiectivul e mai mare!',
  activeCaloriesModal: {
    trackActivity: 'Înregistrează activitatea',
    title: 'Calorii active',
    includeTheBurned:
      'Înregistrează-ți activitatea ca să vezi câte calorii ai ars. Adaugă-le la limita zilnică dacă vrei să „faci plinul”.',
    thisAmountWill: 'Această cantitate se va adăuga la limita ta zilnică de calorii',
    toRefuelToday:
      'Azi ai ars {{kcal}} kcal. Ca să-ți refaci energia, le-am adăugat la limita ta zilnică de calorii',
    addThemToYour:
      'Azi ai ars {{kcal}} kcal. Adaugă-le la obiectivul zilnic ca să-ți refaci energia',
    addBurnedCalories: 'Adaugă caloriile arse',
    base: 'De bază',
    totalGoal: 'Obiectiv total',
    burned: 'Arse',
    awesome: 'Super',
  },
};
