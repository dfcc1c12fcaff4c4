export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Mērķis: {{value}}',
      left: 'Atlicis',
      overBy: 'Pārsniegts par',
      eaten: 'Apēsts',
    },
    goalTooltip: {
      title: 'Šodien mērķis ir augstāks!',
      more: 'Uzzināt vairāk',
    },
    loggedFood: 'Pierakstītais ēdiens',
    deleteAlert: {
      title: 'Dzēst maltīti?',
      description: 'Vai tiešām vēlaties dzēst šo maltīti? Šo darbību nevar atsaukt.',
    },
    health: {
      connectToAppleHealth: 'Savienot ar Apple Health',
      connectToHealthConnect: 'Savienot ar Health Connect',
      connect: 'Savienot',
    },
  },
  dailyLog: {
    looksLike: 'Pagaidām šeit ir tukšs',
    tapPlus: 'Pieskarieties +, lai pievienotu šodienas pirmo maltīti',
    logged: 'Pierakstīts: {{count}}',
    loggedFoods: 'Pierakstītās maltītes',
    trackAgain: 'Pierakstīt vēlreiz',
    hurryUp: 'Pierakstiet ko gardu, lai to mainītu!',
    timepicker: {
      title: 'Izvēlieties maltītes laiku',
      description: 'Tad tā nonāks īstajā dienas vietā',
    },
  },
  goalModal: {
    title: 'Kā mēs aprēķinām dienas mērķi',
    subtitle:
      'Jūsu dienas mērķis nav nemainīgs — tas atkarīgs no pamatvajadzībām, plānotajiem čītmīliem un aktivitātes',
    labelBaseGoal: 'Pamatmērķis',
    labelCheatMeal: 'Čītmīls',
    labelBurnedCalories: 'Sadedzinātās kalorijas',
    totalLabel: 'Kopā',
    totalValue: '{{value}} kcal',
    gotIt: 'Sapratu',
  },
  tabs: {
    home: 'Sākums',
    fasting: 'Gavēnis',
    weight: 'Svars',
    wellness: 'Labsajūta',
    statistics: 'Statistika',
    profile: 'Profils',
  },
  cheatMeal: 'Čītmīls',
  wellness: {
    todayHealth: 'Šodienas veselība',
    sync: {
      title: 'Sinhronizēt ar Apple Health',
      titleAndroid: 'Sinhronizēt ar Health Connect',
      connectAppleHealth:
        'Savienojiet Apple Health, lai automātiski sekotu aktivitātei, soļiem un sadedzinātajām kalorijām — iegūsiet precīzus datus, labāk pārvaldīsiet uzturu un ātrāk sasniegsiet mērķus',
      connectHealthConnect:
        'Savienojiet Health Connect, lai automātiski sekotu aktivitātei, soļiem un sadedzinātajām kalorijām — iegūsiet precīzus datus, labāk pārvaldīsiet uzturu un ātrāk sasniegsiet mērķus',
      button: 'Atļaut un savienot',
    },
    waterIntake: {
      title: 'Izdzertais ūdens',
      water: 'Ūdens',
      yourDailyGoal: 'Jūsu dienas mērķis',
      weSetAnIdealDaily:
        'Labs dienas daudzums vairumam pieaugušo. Ja ārsts jums noteicis robežu, jāievēro tā',
      todayTotal: 'Šodien kopā: {{value}}',
      selectedDateTotal: '{{date}} kopā: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Pievienot ūdeni',
        description: 'Izvēlieties, cik daudz izdzērāt',
      },
      waterEntrySaved: 'Ūdens pierakstīts',
    },
  },
  steps: 'Soļi',
  goalSteps: 'Soļu mērķis: {{value}}',
  activity: 'Aktivitāte',
  caloriesBurned: 'Sadedzināts, kcal',
  syncWithAppleHealthTileDescription:
    'Sinhronizējiet ar Apple Health, lai automātiski sekotu aktivitātei, soļiem un sadedzinātajām kalorijām',
  syncWithHealthConnectTileDescription:
    'Sinhronizējiet ar Health Connect, lai automātiski sekotu aktivitātei, soļiem un sadedzinātajām kalorijām',
  stepTrackerModal: {
    title: 'Soļu skaitītājs',
    dailyGoal: 'Dienas mērķis',
    description: 'Labs dienas mērķis vairumam pieaugušo, un skaitās arī mazāk soļu',
    button: 'Sapratu',
  },
  addActivity: {
    title: 'Aktivitāšu pieraksts',
    description: 'Aprakstiet <bold>treniņa veidu</bold> un <bold>ilgumu</bold>',
    inputPlaceholder: 'Piemēram: 45 min ar velosipēdu',
    addActivity: 'Pievienot aktivitāti',
    orSelectFromTheList: 'vai izvēlieties no saraksta',
    gptProgress: 'Vērtējam slodzi, rēķinām kalorijas...',
    gptErrorTitle: 'Ak vai! Neizdevās atpazīt',
    gptErrorDescription:
      'Iespējams, aktivitāte aprakstīta neskaidri vai interneta savienojums ir vājš vai tā nav.',
    activitySaved: 'Aktivitāte saglabāta',
  },
  physicalActivityDurationModal: {
    description: 'Izvēlieties šīs aktivitātes ilgumu',
    hrs: 'h',
    min: 'min',
  },
  activityHistory: {
    title: 'Aktivitāšu vēsture',
    totalBurnedToday: 'Šodien kopā sadedzināts: {{value}} kcal',
    totalBurnedOnDate: '{{date}} kopā sadedzināts: {{value}} kcal',
    today: 'Šodien',
    steps: 'Soļi',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Iešana',
    running: 'Skriešana',
    cycling: 'Riteņbraukšana',
    elliptical: 'Eliptiskais trenažieris',
    traditionalStrengthTraining: 'Klasiskais spēka treniņš',
    swimming: 'Peldēšana',
    stairStepper: 'Steperis',
    highIntensityIntervalTraining: 'Augstas intensitātes intervālu treniņš (HIIT)',
    jumpRope: 'Lecamaukla',
    yoga: 'Joga',
    functionalStrengthTraining: 'Funkcionālais spēka treniņš',
    mixedCardio: 'Jaukts kardio treniņš',
    coreTraining: 'Korpusa muskuļu treniņš',
    indoorRowing: 'Airēšanas trenažieris',
    hiking: 'Pārgājieni',
    pilates: 'Pilates',
    dance: 'Dejas',
  },
  appleHealthPermissionsAlert: {
    title: 'Apple Health atļaujas',
    description:
      'Lai mainītu Apple Health atļaujas, atveriet Iestatījumi > Lietotnes > Veselība > Piekļuve datiem un ierīces > Dovu',
    openSettings: 'Atvērt iestatījumus',
  },
  healthConnectPermissionsAlert: {
    title: 'Health Connect atļaujas',
    description:
      'Lai mainītu atļaujas, atveriet lietotni Health Connect > Lietotņu atļaujas > Izvēlieties lietotni > Atļaut visu',
    openSettings: 'Atvērt Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Nepieciešama Health Connect',
    description:
      'Lai sinhronizētu veselības datus, instalējiet lietotni Google Health Connect. Tā ir oficiāla Google lietotne drošai veselības datu apmaiņai starp lietotnēm.',
  },
  photoWeightExampleModal: {
    title: 'Pirms turpināt',
    description:
      'Lai redzētu progresu, regulāri fotografējieties tuvplānā vai visā augumā — spogulī vai ar kāda palīdzību',
    goodExample: 'Labu fotoattēlu piemēri',
    gotIt: 'Sapratu',
    badExample: 'Sliktu fotoattēlu piemēri',
  },
  goalEqual: 'Mērķis = {{value}}',
  burnedKcal: 'Sadedzināts: {{kcal}} kcal',
  cheatMealGoal: 'Čītmīls! Šodien mērķis ir augstāks!',
  activeCaloriesModal: {
    trackActivity: 'Pierakstīt aktivitāti',
    title: 'Aktivitātes kalorijas',
    includeTheBurned:
      'Pierakstiet aktivitātes un redziet, cik kaloriju sadedzinājāt. Pieskaitiet tās dienas limitam, ja vēlaties “uzpildīties”.',
    thisAmountWill: 'Šis daudzums tiks pieskaitīts jūsu dienas kaloriju limitam',
    toRefuelToday:
      'Šodien sadedzinājāt {{kcal}} kcal. Lai atgūtu spēkus, tās ir pieskaitītas dienas kaloriju limitam',
    addThemToYour:
      'Šodien sadedzinājāt {{kcal}} kcal. Pieskaitiet tās dienas mērķim, lai atgūtu spēkus',
    addBurnedCalories: 'Pieskaitīt sadedzinātās kalorijas',
    base: 'Pamata',
    totalGoal: 'Kopējais mērķis',
    burned: 'Sadedzināts',
    awesome: 'Lieliski',
  },
};
