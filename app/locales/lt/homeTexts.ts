export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Tikslas: {{value}}',
      left: 'Liko',
      overBy: 'Viršyta',
      eaten: 'Suvalgyta',
    },
    goalTooltip: {
      title: 'Šiandien tikslas didesnis!',
      more: 'Sužinoti daugiau',
    },
    loggedFood: 'Užregistruotas maistas',
    deleteAlert: {
      title: 'Ištrinti valgį?',
      description: 'Ar tikrai norite ištrinti šį valgį? Šio veiksmo atšaukti negalima.',
    },
    health: {
      connectToAppleHealth: 'Susieti su Apple Health',
      connectToHealthConnect: 'Susieti su Health Connect',
      connect: 'Susieti',
    },
  },
  dailyLog: {
    looksLike: 'Kol kas čia tuščia',
    tapPlus: 'Bakstelėkite +, kad pridėtumėte pirmą šios dienos valgį',
    logged: 'Užregistruota: {{count}}',
    loggedFoods: 'Užregistruoti valgiai',
    trackAgain: 'Registruoti dar kartą',
    hurryUp: 'Užregistruokite ką nors skanaus!',
    timepicker: {
      title: 'Pasirinkite valgio laiką',
      description: 'Taip jis atsidurs tinkamoje dienos vietoje',
    },
  },
  goalModal: {
    title: 'Kaip skaičiuojame dienos tikslą',
    subtitle:
      'Jūsų dienos tikslas nėra pastovus – jis priklauso nuo bazinio poreikio, suplanuotų „cheat meal“ ir aktyvumo',
    labelBaseGoal: 'Bazinis tikslas',
    labelCheatMeal: 'Cheat meal',
    labelBurnedCalories: 'Sudegintos kalorijos',
    totalLabel: 'Iš viso',
    totalValue: '{{value}} kcal',
    gotIt: 'Supratau',
  },
  tabs: {
    home: 'Pradžia',
    fasting: 'Pasninkas',
    weight: 'Svoris',
    wellness: 'Savijauta',
    statistics: 'Statistika',
    profile: 'Profilis',
  },
  cheatMeal: 'Cheat meal',
  wellness: {
    todayHealth: 'Šiandienos sveikata',
    sync: {
      title: 'Sinchronizuoti su Apple Health',
      titleAndroid: 'Sinchronizuoti su Health Connect',
      connectAppleHealth:
        'Susiekite Apple Health, kad automatiškai sektumėte aktyvumą, žingsnius ir sudegintas kalorijas – turėsite tikslius duomenis, geriau valdysite mitybą ir greičiau pasieksite tikslus',
      connectHealthConnect:
        'Susiekite Health Connect, kad automatiškai sektumėte aktyvumą, žingsnius ir sudegintas kalorijas – turėsite tikslius duomenis, geriau valdysite mitybą ir greičiau pasieksite tikslus',
      button: 'Leisti ir susieti',
    },
    waterIntake: {
      title: 'Išgertas vanduo',
      water: 'Vanduo',
      yourDailyGoal: 'Jūsų dienos tikslas',
      weSetAnIdealDaily:
        'Geras dienos kiekis daugumai suaugusiųjų. Jei gydytojas jums nustatė ribą, laikykitės jos',
      todayTotal: 'Šiandien iš viso: {{value}}',
      selectedDateTotal: '{{date}} iš viso: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Pridėti vandens',
        description: 'Pasirinkite, kiek išgėrėte',
      },
      waterEntrySaved: 'Vanduo užregistruotas',
    },
  },
  steps: 'Žingsniai',
  goalSteps: 'Žingsnių tikslas: {{value}}',
  activity: 'Aktyvumas',
  caloriesBurned: 'Sudeginta, kcal',
  syncWithAppleHealthTileDescription:
    'Sinchronizuokite su Apple Health ir automatiškai sekite aktyvumą, žingsnius ir sudegintas kalorijas',
  syncWithHealthConnectTileDescription:
    'Sinchronizuokite su Health Connect ir automatiškai sekite aktyvumą, žingsnius ir sudegintas kalorijas',
  stepTrackerModal: {
    title: 'Žingsniamatis',
    dailyGoal: 'Dienos tikslas',
    description: 'Geras dienos tikslas daugumai suaugusiųjų, bet naudinga ir mažiau žingsnių',
    button: 'Supratau',
  },
  addActivity: {
    title: 'Aktyvumo sekimas',
    description: 'Aprašykite <bold>treniruotės tipą</bold> ir <bold>trukmę</bold>',
    inputPlaceholder: 'Pvz.: 45 min važiavau dviračiu',
    addActivity: 'Pridėti aktyvumą',
    orSelectFromTheList: 'arba pasirinkite iš sąrašo',
    gptProgress: 'Vertiname krūvį, skaičiuojame kalorijas...',
    gptErrorTitle: 'Oi! Atpažinti nepavyko',
    gptErrorDescription:
      'Galbūt aktyvumas aprašytas neaiškiai, o gal interneto ryšys silpnas arba jo nėra.',
    activitySaved: 'Aktyvumas išsaugotas',
  },
  physicalActivityDurationModal: {
    description: 'Pasirinkite šio aktyvumo trukmę',
    hrs: 'h',
    min: 'min',
  },
  activityHistory: {
    title: 'Aktyvumo istorija',
    totalBurnedToday: 'Šiandien iš viso sudeginta: {{value}} kcal',
    totalBurnedOnDate: '{{date}} iš viso sudeginta: {{value}} kcal',
    today: 'Šiandien',
    steps: 'Žingsniai',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Ėjimas',
    running: 'Bėgimas',
    cycling: 'Važiavimas dviračiu',
    elliptical: 'Elipsinis treniruoklis',
    traditionalStrengthTraining: 'Klasikinė jėgos treniruotė',
    swimming: 'Plaukimas',
    stairStepper: 'Steperis',
    highIntensityIntervalTraining: 'Didelio intensyvumo intervalinė treniruotė (HIIT)',
    jumpRope: 'Šokinėjimas per virvutę',
    yoga: 'Joga',
    functionalStrengthTraining: 'Funkcinė jėgos treniruotė',
    mixedCardio: 'Mišri kardio treniruotė',
    coreTraining: 'Liemens raumenų treniruotė',
    indoorRowing: 'Irklavimo treniruoklis',
    hiking: 'Žygiavimas',
    pilates: 'Pilatesas',
    dance: 'Šokiai',
  },
  appleHealthPermissionsAlert: {
    title: 'Apple Health leidimai',
    description:
      'Norėdami pakeisti Apple Health leidimus, atidarykite Nustatymai > Programos > Sveikata > Duomenų prieiga ir įrenginiai > Dovu',
    openSettings: 'Atidaryti nustatymus',
  },
  healthConnectPermissionsAlert: {
    title: 'Health Connect leidimai',
    description:
      'Norėdami pakeisti leidimus, atidarykite programą Health Connect > Programų leidimai > Pasirinkite programą > Leisti viską',
    openSettings: 'Atidaryti Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Reikia Health Connect',
    description:
      'Norėdami sinchronizuoti sveikatos duomenis, įdiekite programą Google Health Connect. Tai oficiali „Google“ programa, leidžianti programoms saugiai dalytis sveikatos duomenimis.',
  },
  photoWeightExampleModal: {
    title: 'Prieš pradedant',
    description:
      'Kad matytumėte pažangą, reguliariai fotografuokitės iš arti arba visu ūgiu – veidrodyje ar kitam padedant',
    goodExample: 'Gerų nuotraukų pavyzdžiai',
    gotIt: 'Supratau',
    badExample: 'Blogų nuotraukų pavyzdžiai',
  },
  goalEqual: 'Tikslas = {{value}}',
  burnedKcal: 'Sudeginta: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Šiandien tikslas didesnis!',
  activeCaloriesModal: {
    trackActivity: 'Registruoti aktyvumą',
    title: 'Aktyvumo kalorijos',
    includeTheBurned:
      'Registruokite aktyvumą ir matykite, kiek kalorijų sudeginote. Pridėkite jas prie dienos ribos, jei norite „pasipildyti kuro“.',
    thisAmountWill: 'Šis kiekis bus pridėtas prie jūsų dienos kalorijų ribos',
    toRefuelToday:
      'Šiandien sudeginote {{kcal}} kcal. Kad atgautumėte jėgas, pridėjome jas prie dienos kalorijų ribos',
    addThemToYour:
      'Šiandien sudeginote {{kcal}} kcal. Pridėkite jas prie dienos tikslo ir atgaukite jėgas',
    addBurnedCalories: 'Pridėti sudegintas kalorijas',
    base: 'Bazinis',
    totalGoal: 'Bendras tikslas',
    burned: 'Sudeginta',
    awesome: 'Puiku',
  },
};
