export const planTexts = {
  mealPlan: {
    navTitle: 'Ateriasuunnitelma',
    title: 'Suunnitelmasi on valmis!',
    startPlan: 'Aloita suunnitelma',
    regenerate: 'Luo suunnitelma uudelleen',
    regenerationsLeft: '({{count}} jäljellä)',
    nextPlanNotice: 'Seuraava suunnitelmasi valmistuu {{date}}',
    forecast: {
      loss: 'Odotettu pudotus tällä viikolla ≈ {{value}} {{unit}}',
      gain: 'Odotettu nousu tällä viikolla ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Aamiainen',
      lunch: 'Lounas',
      dinner: 'Päivällinen',
      snack: 'Välipala',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Vaihda tämä ateria',
    caloriesAndMacros: 'Kalorit ja makrot',
    ingredients: 'Ainesosat',
    instructions: 'Ohjeet',
    prepTime: 'Valmistusaika: {{count}} min',
    toTaste: 'Maun mukaan',
    banner: {
      title: 'Ateriasuunnitelma',
      promoTitle: 'Ateria\u00adsuunnitelmasi on valmis!',
      getPlan: 'Hae suunnitelma',
      open: 'Avaa ateriasuunnitelma',
      dayComplete: 'Päivä valmis',
      dayCompleteDescription: 'Olet syönyt kaikki tämän päivän ateriat',
    },
    push: {
      breakfast: 'Hyvää huomenta! Tänään aamiaiseksi: {{name}}',
      lunch: 'Lounasaika! Tänään: {{name}}. Muista kirjata 🍽️',
      dinner: 'Päivällinen: {{name}}. Miten päiväsi meni?',
      comeBack: 'Ateriasuunnitelmasi odottaa sinua',
      planEnding: 'Uusi suunnitelmasi on valmis! Katso viikon ateriat',
    },
    activeTitle: 'Ateriasuunnitelmasi',
    logMeal: 'Kirjaa {{name}}',
  },
  yoga: {
    slimmingYoga: 'Hoikistava jooga',
    warmUpsAndBreathing: 'Lämmittelyt ja hengitys',
    couplesForYou: 'Kurssit sinulle',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Polta {{kcalValue}} kcal',
    expectedResult: 'Odotettu tulos',
    startTraining: 'Aloita harjoitus',
    exerciseList: 'Harjoituslista',
    fullScreen: 'Videoita on mukavampi katsoa koko näytöllä',
    gotIt: 'Selvä',
    alert: {
      title: 'Lopetetaanko harjoitus?',
      description: 'Haluatko varmasti lopettaa tämän kurssin?',
      no: 'Ei, palaa takaisin',
      yes: 'Kyllä, olen varma',
    },
    warmUp: {
      title: 'Lämmittely',
      subtitle: 'Lämmittelykokonaisuus',
      description:
        'Lempeä alku koko keholle. Hitaat venytykset ja taivutukset herättelevät lihakset, panevat imunesteen liikkeelle ja vauhdittavat aineenvaihduntaa. Tee ne aamulla tai ennen pidempää harjoitusta.',
      results: {
        1: 'Lämmittää lihakset.',
        2: 'Aktivoi imunestekiertoa.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Vatsan sisäänveto ja hengitystekniikka',
      description:
        'Hatha-joogan klassinen hengitystekniikka. Hengitä ulos kokonaan, pidätä hengitystä ja vedä vatsa sisään ja ylös kylkiluiden alle. Harjoittele tyhjällä vatsalla ja lopeta, kun tarvitset ilmaa. Jätä harjoitus väliin, jos olet raskaana tai sinulla on korkea verenpaine, sydänsairaus, maha- tai pohjukaissuolihaava, glaukooma tai tyrä.',
      results: {
        1: 'Hieroo vatsan alueen elimiä.',
        2: 'Vilkastuttaa vatsan verenkiertoa.',
        3: 'Kiinteyttää vatsanpeitteitä.',
      },
    },
    agilityAndLightness: {
      title: 'Ketteryys ja keveys',
      subtitle: 'Kehon lihasten vahvistaminen ja puhdistaminen',
      description:
        'Soljuvia liikkeitä, jotka vievät selkärankaa joka suuntaan. Ne vahvistavat selkää, hartioita ja lantiota ja pitävät imunesteen liikkeessä, joten kehosi tuntuu kevyemmältä. Hengitä tasaisesti ja anna jokaisen asennon johtaa seuraavaan.',
      results: {
        1: 'Lisää selkärangan liikkuvuutta.',
        2: 'Vahvistaa keskivartalon, selän, hartiaseudun ja lantion lihaksia.',
      },
    },
    strengthAndFlexibility: {
      title: 'Voima ja notkeus',
      subtitle: 'Lihasten vahvistaminen ja tukeminen',
      description:
        'Pitkät pidot kasvattavat voimaa, ja niiden väliset venytykset pitävät sinut notkeana. Keskivartalo, selkä ja jalat saavat töitä ilman välineitä. Valitse asennosta helpompi versio aina, kun tarvitset.',
      results: {
        1: 'Vahvistaa keskivartaloa.',
        2: 'Lisää selkärangan notkeutta.',
        3: 'Vahvistaa koko kehon lihaksia.',
      },
    },
    toneAndBalance: {
      title: 'Kiinteys ja tasapaino',
      subtitle: 'Parantaa koordinaatiota ja lihasjäntevyyttä',
      description:
        'Seisoma-asentoja, jotka vaativat rauhaa ja vakaata katsetta. Jalkaterien, jalkojen ja vatsan pienet lihakset oppivat tekemään yhteistyötä, ja koko keho kiinteytyy. Horjuminen kuuluu harjoitukseen.',
      results: {
        1: 'Kehittää tasapainoa ja koordinaatiota.',
        2: 'Parantaa koko kehon lihasjäntevyyttä.',
        3: 'Vahvistaa vatsa- ja selkälihaksia.',
      },
    },
    balanceAndEndurance: {
      title: 'Tasapaino ja kestävyys',
      subtitle: 'Lihasten vahvistaminen ja kestävyyden parantaminen',
      description:
        'Kursseista vaativin. Tasapainoasennot ja askelkyykyt seuraavat toisiaan lyhyin tauoin, mikä kasvattaa kestävyyttä, avaa lantiota ja vauhdittaa aineenvaihduntaa. Pidä hengitys hitaana, niin keho seuraa mukana.',
      results: {
        1: 'Lisää kestävyyttä.',
        2: 'Parantaa koordinaatiota ja tasapainoa.',
        3: 'Kiinteyttää kehoa.',
        4: 'Lisää lonkkanivelen liikkuvuutta.',
      },
    },
  },
  statistics: {
    title: 'Tilastot',
    daysOfTracking: 'Kalori\u00adseuranta\u00adpäiviä',
    daysWithGoal: 'Päiviä tavoitteessa',
    currentStreak: 'Nykyinen putki',
    longestStreak: 'Pisin putki',
    dailyCalorieIntake: 'Päivittäinen kalorimäärä',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Aktiivisuudessa kulutetut kalorit',
    dailyWaterIntake: 'Päivittäinen vedenjuonti',
    waterGoal: 'Vesitavoite',
    trackWater: 'Kirjaa vettä',
    trackYourFirstWater: 'Kirjaa ensimmäinen vesilasillisesi, niin näet edistymisesi',
    trackActivity: 'Kirjaa aktiivisuus',
    trackActivityDescription: 'Kirjaa ensimmäinen aktiivisuutesi, niin näet edistymisesi',
    streaks: {
      title: 'Putket',
      modal: {
        title1: 'Mitä putket ovat?',
        title2: 'Miksi putket ovat tärkeitä?',
        title3: 'Miten putket toimivat?',
        description1:
          'Putki kertoo, kuinka monena päivänä peräkkäin olet kirjannut aterian. Se alkaa nollasta ja kasvaa yhdellä joka päivä, kun kirjaat ruokasi.',
        description2:
          'Putket auttavat pitämään rutiinista kiinni. Jonkin ajan kuluttua kirjaaminen on luonteva osa päivääsi.',
        description3_1: 'Putkesi alkaa ensimmäisestä kirjaamastasi ateriasta.',
        description3_2: 'Kuva riittää: nappaa ateriastasi kuva, niin se lasketaan mukaan.',
        description3_3:
          'Jokainen päivä, jona kirjaat, lisää putkeesi yhden päivän. Jos jätät päivän väliin, putki palaa nollaan.',
        description3_4: 'Unohtuiko päivä? Täydennä se jälkikäteen, niin putkesi jatkuu.',
      },
    },
    yourStatsWillShow: 'Tilastosi näkyvät täällä',
    trackYourFirstFood: 'Kirjaa ensimmäinen ateriasi, niin näet edistymisesi',
  },
  streak: {
    title: 'päivän putki',
    titleForOneDay: 'päivän putki',
    description: 'Mahtavaa! Jokainen päivä vie sinua kohti tavoitettasi!',
    descriptionForZero: 'No, tästäkin on hyvä aloittaa!',
    takeALook: 'Katso',
    yourReward: 'Palkintosi',
    rewardSkin: 'Pupu-ulkoasu 7 päivän putkesta',
    gotIt: 'Selvä',
    notifications: {
      title: 'Haasteesi päivä {{dayNumber}}!',
      body: 'Kirjaa ateria tänään — putkesi odottaa',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Päivä 1 -kirjaamismerkki',
    sevenDayStreakBadge: '7 päivän putkimerkki',
    lastBadge: 'Viimeisin merkki',
    specialBadge: 'Erikoismerkki',
    infoDescription:
      'Pysy vauhdissa ja kirjaa ateriasi 7 päivää putkeen, niin ansaitset tämän erikoismerkin!',
    newBadgeEarned: 'Uusi merkki ansaittu',
    oneDayDescription:
      'Hienoa! Ansaitsit Päivä 1 -kirjaamismerkin. Kerää 7 päivän putki, niin ansaitset seuraavan erikoismerkin!',
    completedDescription:
      'Mahtavaa! Ansaitsit 7 päivän putkimerkin. Jaa edistymisesi ja pidä tapa yllä!',
    oneDayModalDescription: 'Ansaitsit tämän merkin kirjaamalla ensimmäisen ateriasi Dovussa',
    sevenDayModalDescription: 'Ansaitsit tämän merkin pitämällä yllä 7 päivän kirjausputken',
    day7Badge: '7 päivän putkimerkki',
  },
  nutritionGoals: 'Ravitsemustavoitteet',
  foodPreferences: {
    title: 'Ruokamieltymykset',
    eatingStyle: {
      title: 'Ruokavalio',
      whatsYourEatingStyle: 'Mikä on ruokavaliosi?',
      Everything: 'Syön kaikkea',
      Pescatarian: 'Pescovegetaarinen',
      Vegetarian: 'Vegetaarinen',
      Vegan: 'Vegaaninen',
    },
    allergies: {
      title: 'Allergiat ja intoleranssit',
      anyAllergies: 'Onko sinulla allergioita tai intoleransseja?',
      selectAllThatApply: 'Valitse kaikki, jotka koskevat sinua',
      Lactose: 'Laktoosi',
      Gluten: 'Gluteeni',
      Nuts: 'Pähkinät, maapähkinät',
      none: 'Ei',
    },
  },
  nutritionGoalsModal: {
    title: 'Makroravinteet',
    total: 'Yhteensä',
    mustEqual100: 'Summan on oltava 100 %',
    calorieGoal: 'Kaloritavoite',
    updatedCalorieGoal: 'Päivitetty kaloritavoite',
    defaultGoal: 'Oletustavoite: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Tallenna',
    currentKcal: 'Nykyinen: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Ilmoitukset',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Uusi versio saatavilla',
      description:
        'Mukana on parannuksia ja uusia ominaisuuksia, jotka tekevät käytöstä entistä mukavampaa',
    },
    hard: {
      title: 'Päivitä sovellus',
      description: 'Uusin versio tarvitaan turvallisuuden ja toimivuuden vuoksi',
    },
    buttonTitle: 'Päivitä nyt',
  },
  socialPromise: {
    promiseYourself: 'Anna itsellesi lupaus',
    pledge: 'Lupaan laskea kalorit ja pysyä suunnitelmassa, kunnes saavutan tavoitepainoni',
    holdToConfirm: 'Pidä pohjassa vahvistaaksesi',
  },
};
