export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Cel: {{value}}',
      left: 'Pozostało',
      overBy: 'Przekroczono o',
      eaten: 'Zjedzone',
    },
    goalTooltip: {
      title: 'Dziś masz wyższy cel!',
      more: 'Dowiedz się więcej',
    },
    loggedFood: 'Zapisane produkty',
    deleteAlert: {
      title: 'Usunąć posiłek?',
      description: 'Czy na pewno chcesz usunąć ten posiłek? Tej czynności nie można cofnąć.',
    },
    health: {
      connectToAppleHealth: 'Połącz z Apple Health',
      connectToHealthConnect: 'Połącz z Health Connect',
      connect: 'Połącz',
    },
  },
  dailyLog: {
    looksLike: 'Na razie nic tu nie ma',
    tapPlus: 'Stuknij +, aby dodać dziś swój pierwszy posiłek',
    logged: 'Zapisano: {{count}}',
    loggedFoods: 'Zapisane posiłki',
    trackAgain: 'Zapisz ponownie',
    hurryUp: 'Zapisz coś pysznego, aby to zmienić!',
    timepicker: {
      title: 'Wybierz porę posiłku',
      description: 'Dzięki temu trafi we właściwe miejsce dnia',
    },
  },
  goalModal: {
    title: 'Jak obliczamy dzienny cel',
    subtitle:
      'Twój dzienny cel nie jest stały — zależy od podstawowego zapotrzebowania, zaplanowanych cheat meali i poziomu aktywności',
    labelBaseGoal: 'Cel bazowy',
    labelCheatMeal: 'Cheat meal',
    labelBurnedCalories: 'Spalone kalorie',
    totalLabel: 'Razem',
    totalValue: '{{value}} kcal',
    gotIt: 'Rozumiem',
  },
  tabs: {
    home: 'Start',
    fasting: 'Post',
    weight: 'Waga',
    wellness: 'Wellness',
    statistics: 'Statystyki',
    profile: 'Profil',
  },
  cheatMeal: 'Cheat meal',
  wellness: {
    todayHealth: 'Dzisiejsze zdrowie',
    sync: {
      title: 'Synchronizuj z Apple Health',
      titleAndroid: 'Synchronizuj z Health Connect',
      connectAppleHealth:
        'Połącz Apple Health, aby automatycznie śledzić aktywność, kroki i spalone kalorie — zyskasz dokładne dane, lepszą kontrolę nad dietą i szybciej osiągniesz cele',
      connectHealthConnect:
        'Połącz Health Connect, aby automatycznie śledzić aktywność, kroki i spalone kalorie — zyskasz dokładne dane, lepszą kontrolę nad dietą i szybciej osiągniesz cele',
      button: 'Zezwól i połącz',
    },
    waterIntake: {
      title: 'Spożycie wody',
      water: 'Woda',
      yourDailyGoal: 'Twój dzienny cel',
      weSetAnIdealDaily:
        'Dobra dzienna ilość dla większości dorosłych. Jeśli lekarz wyznaczył Ci limit, to on obowiązuje',
      todayTotal: 'Dziś łącznie: {{value}}',
      selectedDateTotal: 'Łącznie {{date}}: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Dodaj wodę',
        description: 'Wybierz wypitą ilość, aby śledzić spożycie wody',
      },
      waterEntrySaved: 'Zapisano wodę',
    },
  },
  steps: 'Kroki',
  goalSteps: 'Cel: {{value}} kroków',
  activity: 'Ruch',
  caloriesBurned: 'Spalone kalorie',
  syncWithAppleHealthTileDescription:
    'Synchronizuj z Apple Health, aby automatycznie śledzić aktywność, kroki i spalone kalorie',
  syncWithHealthConnectTileDescription:
    'Synchronizuj z Health Connect, aby automatycznie śledzić aktywność, kroki i spalone kalorie',
  stepTrackerModal: {
    title: 'Licznik kroków',
    dailyGoal: 'Dzienny cel',
    description: 'Dobry dzienny cel dla większości dorosłych, ale mniej kroków też się liczy',
    button: 'Rozumiem',
  },
  addActivity: {
    title: 'Śledzenie aktywności',
    description: 'Opisz <bold>rodzaj ćwiczeń</bold> i <bold>czas trwania</bold>',
    inputPlaceholder: 'Np. 45 min jazdy na rowerze',
    addActivity: 'Dodaj aktywność',
    orSelectFromTheList: 'lub wybierz z listy',
    gptProgress: 'Szacujemy wysiłek, liczymy kalorie...',
    gptErrorTitle: 'Ups! Skanowanie się nie udało',
    gptErrorDescription:
      'Możliwe przyczyny: opis aktywności był niejasny albo połączenie z internetem jest słabe lub go brak.',
    activitySaved: 'Zapisano aktywność',
  },
  physicalActivityDurationModal: {
    description: 'Wybierz czas trwania, aby zapisać tę aktywność',
    hrs: 'godz',
    min: 'min',
  },
  activityHistory: {
    title: 'Historia aktywności',
    totalBurnedToday: 'Dziś łącznie spalono: {{value}} kcal',
    totalBurnedOnDate: 'Łącznie spalono {{date}}: {{value}} kcal',
    today: 'Dziś',
    steps: 'Kroki',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Spacer',
    running: 'Bieganie',
    cycling: 'Jazda na rowerze',
    elliptical: 'Orbitrek',
    traditionalStrengthTraining: 'Trening siłowy (klasyczny)',
    swimming: 'Pływanie',
    stairStepper: 'Stepper',
    highIntensityIntervalTraining: 'Trening interwałowy (HIIT)',
    jumpRope: 'Skakanka',
    yoga: 'Joga',
    functionalStrengthTraining: 'Trening siłowy funkcjonalny',
    mixedCardio: 'Cardio mieszane',
    coreTraining: 'Trening core',
    indoorRowing: 'Wiosłowanie (indoor)',
    hiking: 'Wędrówki',
    pilates: 'Pilates',
    dance: 'Taniec',
  },
  appleHealthPermissionsAlert: {
    title: 'Uprawnienia Apple Health',
    description:
      'Aby zmienić uprawnienia Apple Health, otwórz Ustawienia > Aplikacje > Zdrowie > Dostęp do danych i urządzenia > Dovu',
    openSettings: 'Otwórz ustawienia',
  },
  healthConnectPermissionsAlert: {
    title: 'Uprawnienia Health Connect',
    description:
      'Aby zmienić uprawnienia, otwórz aplikację Health Connect > Uprawnienia aplikacji > Wybierz aplikację > Zezwól na wszystko',
    openSettings: 'Otwórz Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Wymagana aplikacja Health Connect',
    description:
      'Aby synchronizować dane zdrowotne, zainstaluj aplikację Google Health Connect. To oficjalna aplikacja Google do bezpiecznego udostępniania danych zdrowotnych między aplikacjami.',
  },
  photoWeightExampleModal: {
    title: 'Zanim zaczniesz',
    description:
      'Aby skutecznie śledzić postępy, regularnie rób zdjęcie z bliska lub całej sylwetki — w lustrze albo z pomocą drugiej osoby',
    goodExample: 'Przykłady dobrych zdjęć',
    gotIt: 'Rozumiem',
    badExample: 'Przykłady złych zdjęć',
  },
  goalEqual: 'Cel = {{value}}',
  burnedKcal: 'Spalone: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Dziś masz wyższy cel!',
  activeCaloriesModal: {
    trackActivity: 'Śledź aktywność',
    title: 'Aktywne kalorie',
    includeTheBurned:
      'Zapisuj aktywność, aby widzieć, ile kalorii spaliłeś/aś. Dodaj je do dziennego limitu, jeśli chcesz „uzupełnić paliwo”.',
    thisAmountWill: 'Ta ilość zostanie dodana do Twojego dziennego limitu kalorii',
    toRefuelToday:
      'Spaliłeś/aś dziś {{kcal}} kcal. Dodaliśmy je do dziennego limitu kalorii, aby uzupełnić Twoją energię',
    addThemToYour:
      'Spaliłeś/aś dziś {{kcal}} kcal. Dodaj je do dziennego celu, aby uzupełnić energię',
    addBurnedCalories: 'Dodaj spalone kalorie',
    base: 'Bazowy',
    totalGoal: 'Cel łącznie',
    burned: 'Spalone',
    awesome: 'Super',
  },
};
