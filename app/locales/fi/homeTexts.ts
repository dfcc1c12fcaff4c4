export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Tavoite: {{value}}',
      left: 'Jäljellä',
      overBy: 'Yli',
      eaten: 'Syöty',
    },
    goalTooltip: {
      title: 'Tavoite on tänään suurempi!',
      more: 'Lue lisää',
    },
    loggedFood: 'Kirjatut ruoat',
    deleteAlert: {
      title: 'Poistetaanko ateria?',
      description: 'Haluatko varmasti poistaa tämän aterian? Tätä ei voi kumota.',
    },
    health: {
      connectToAppleHealth: 'Yhdistä Apple Healthiin',
      connectToHealthConnect: 'Yhdistä Health Connectiin',
      connect: 'Yhdistä',
    },
  },
  dailyLog: {
    looksLike: 'Täällä näyttää olevan tyhjää',
    tapPlus: 'Lisää päivän ensimmäinen ateriasi napauttamalla +',
    logged: 'Kirjattu: {{count}}',
    loggedFoods: 'Kirjatut ruoat',
    trackAgain: 'Kirjaa uudelleen',
    hurryUp: 'Kirjaa jotain herkullista, niin asia korjaantuu!',
    timepicker: {
      title: 'Valitse aterian aika',
      description: 'Näin se päätyy oikeaan kohtaan päivääsi',
    },
  },
  goalModal: {
    title: 'Näin laskemme päivän tavoitteen',
    subtitle:
      'Päivän tavoitteesi ei ole kiinteä — se mukautuu perustarpeesi, suunniteltujen herkutteluaterioiden ja aktiivisuutesi mukaan',
    labelBaseGoal: 'Perustavoite',
    labelCheatMeal: 'Herkutteluateria',
    labelBurnedCalories: 'Kulutetut kalorit',
    totalLabel: 'Yhteensä',
    totalValue: '{{value}} kcal',
    gotIt: 'Selvä',
  },
  tabs: {
    home: 'Koti',
    fasting: 'Paasto',
    weight: 'Paino',
    wellness: 'Hyvinvointi',
    statistics: 'Tilastot',
    profile: 'Profiili',
  },
  cheatMeal: 'Herkutteluateria',
  wellness: {
    todayHealth: 'Terveytesi tänään',
    sync: {
      title: 'Synkronoi Apple Healthin kanssa',
      titleAndroid: 'Synkronoi Health Connectin kanssa',
      connectAppleHealth:
        'Yhdistä Apple Health, niin aktiivisuutesi, askeleesi ja poltetut kalorit kirjautuvat automaattisesti — saat tarkat tiedot, hallitset ruokavaliotasi paremmin ja saavutat tavoitteesi nopeammin',
      connectHealthConnect:
        'Yhdistä Health Connect, niin aktiivisuutesi, askeleesi ja poltetut kalorit kirjautuvat automaattisesti — saat tarkat tiedot, hallitset ruokavaliotasi paremmin ja saavutat tavoitteesi nopeammin',
      button: 'Salli ja yhdistä',
    },
    waterIntake: {
      title: 'Vedenjuonti',
      water: 'Vesi',
      yourDailyGoal: 'Päivätavoitteesi',
      weSetAnIdealDaily:
        'Sopiva määrä päivässä useimmille aikuisille. Jos lääkärisi on asettanut sinulle rajan, noudata sitä',
      todayTotal: 'Tänään yhteensä: {{value}}',
      selectedDateTotal: '{{date}} yhteensä: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Lisää vettä',
        description: 'Valitse, kuinka paljon joit',
      },
      waterEntrySaved: 'Vesi kirjattu',
    },
  },
  steps: 'Askelten määrä',
  goalSteps: 'Tavoite: {{value}} askelta',
  activity: 'Liikunta',
  caloriesBurned: 'Poltetut kalorit',
  syncWithAppleHealthTileDescription:
    'Synkronoi Apple Healthin kanssa, niin aktiivisuus, askeleet ja poltetut kalorit kirjautuvat automaattisesti',
  syncWithHealthConnectTileDescription:
    'Synkronoi Health Connectin kanssa, niin aktiivisuus, askeleet ja poltetut kalorit kirjautuvat automaattisesti',
  stepTrackerModal: {
    title: 'Askelten seuranta',
    dailyGoal: 'Päivätavoite',
    description: 'Hyvä päivätavoite useimmille aikuisille, ja vähemmistäkin askelista on hyötyä',
    button: 'Selvä',
  },
  addActivity: {
    title: 'Aktiivisuuden seuranta',
    description: 'Kuvaile <bold>liikunnan laji</bold> ja <bold>kesto</bold>',
    inputPlaceholder: 'Esim. 45 min pyöräilyä',
    addActivity: 'Lisää aktiivisuus',
    orSelectFromTheList: 'tai valitse listasta',
    gptProgress: 'Arvioidaan tehoa, lasketaan kaloreita…',
    gptErrorTitle: 'Hups! Tämä ei onnistunut',
    gptErrorDescription: 'Kuvaus saattoi olla epäselvä, tai nettiyhteys on heikko tai poikki.',
    activitySaved: 'Aktiivisuus tallennettu',
  },
  physicalActivityDurationModal: {
    description: 'Valitse aktiivisuuden kesto',
    hrs: 'h',
    min: 'min',
  },
  activityHistory: {
    title: 'Aktiivisuushistoria',
    totalBurnedToday: 'Poltettu tänään: {{value}} kcal',
    totalBurnedOnDate: 'Poltettu {{date}}: {{value}} kcal',
    today: 'Tänään',
    steps: 'Askeleet',
    stepsKcal: '{{steps}} askelta • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Kävely',
    running: 'Juoksu',
    cycling: 'Pyöräily',
    elliptical: 'Crosstrainer',
    traditionalStrengthTraining: 'Perinteinen voimaharjoittelu',
    swimming: 'Uinti',
    stairStepper: 'Stepper',
    highIntensityIntervalTraining: 'Intervalliharjoittelu (HIIT)',
    jumpRope: 'Naruhyppely',
    yoga: 'Jooga',
    functionalStrengthTraining: 'Toiminnallinen voimaharjoittelu',
    mixedCardio: 'Monipuolinen cardio',
    coreTraining: 'Keskivartalotreeni',
    indoorRowing: 'Sisäsoutu',
    hiking: 'Vaellus',
    pilates: 'Pilates',
    dance: 'Tanssi',
  },
  appleHealthPermissionsAlert: {
    title: 'Apple Health -luvat',
    description:
      'Muuta Apple Health -lupia: Asetukset > Apit > Terveys > Tietojen käyttö ja laitteet > Dovu',
    openSettings: 'Avaa asetukset',
  },
  healthConnectPermissionsAlert: {
    title: 'Health Connect -oikeudet',
    description:
      'Muuta oikeuksia: Health Connect > Sovellusten käyttöoikeudet > Valitse sovellus > Salli kaikki',
    openSettings: 'Avaa Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Vaatii Health Connectin',
    description:
      'Terveystietojesi synkronointiin tarvitaan Health Connect -sovellus. Se on Googlen virallinen sovellus, jolla terveystietoja jaetaan turvallisesti sovellusten välillä.',
  },
  photoWeightExampleModal: {
    title: 'Ennen jatkamista',
    description:
      'Ota säännöllisesti lähikuva tai kokovartalokuva peilin edessä tai kaverin avulla, niin voit seurata kehitystäsi',
    goodExample: 'Hyviä esimerkkikuvia',
    gotIt: 'Selvä',
    badExample: 'Huonoja esimerkkikuvia',
  },
  goalEqual: 'Tavoite = {{value}}',
  burnedKcal: 'Poltettu: {{kcal}} kcal',
  cheatMealGoal: 'Herkutteluateria! Tänään tavoite on korkeampi!',
  activeCaloriesModal: {
    trackActivity: 'Kirjaa aktiivisuus',
    title: 'Aktiiviset kalorit',
    includeTheBurned:
      'Kirjaa aktiivisuutesi, niin näet, paljonko kaloreita olet polttanut. Lisää ne päivän rajaasi, jos haluat “tankata”.',
    thisAmountWill: 'Tämä määrä lisätään päivän kalorirajaasi',
    toRefuelToday:
      'Olet polttanut tänään {{kcal}} kcal. Jotta voit tankata, ne lisättiin päivän kalorirajaasi',
    addThemToYour: 'Olet polttanut tänään {{kcal}} kcal. Lisää ne päivätavoitteeseesi ja tankkaa',
    addBurnedCalories: 'Lisää poltetut kalorit',
    base: 'Perus',
    totalGoal: 'Kokonaistavoite',
    burned: 'Poltettu',
    awesome: 'Mahtavaa',
  },
};
