import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Lisää',
  skip: 'Ohita',
  later: 'Myöhemmin',
  height: 'Pituus',
  nutrition: 'Ravitsemus',
  yearsOld: '{{value}}-vuotias',
  goalEqual: 'Tavoite = {{value}}',
  burnedKcal: 'Poltettu: {{kcal}} kcal',
  cheatMealGoal: 'Herkutteluateria! Tänään tavoite on korkeampi!',
  lowHealthScore: 'Alhainen terveystaso',
  mediumHealthScore: 'Keskitasoinen terveystaso',
  highHealthScore: 'Korkea terveystaso',
  whatsNew: 'Mitä uutta',
  updateDetails: 'Päivitä tiedot',
  updateDetailsDescription: 'Haluatko tarkentaa tulosta? Napauta “Päivitä tiedot” ja kerro meille!',
  viewMoreDetails: 'Näytä lisätietoja',
  locked: 'Lukittu',
  catReview: 'Miten olisi arvostelu? Miau, miau…',
  tryNewLook: 'Kokeile uutta ulkoasua!',
  customizeYourTracking: 'Tee seurannasta omannäköisesi',
  customizeYourTrackingFirstDescription:
    'Ankka on saanut uusia ystäviä! Sano hei majavalle, kapybaralle, pandalle, kissalle ja avaruusoliolle.',
  customizeYourTrackingDescriptionSecond2:
    'Napauta "Tassu"-painiketta ja valitse suosikkisi — menoksi!',
  settings: {
    fastingReminders: 'Paastomuistutukset',
    macrosView: {
      title: 'Makronäkymä',
      description: 'Napauta hahmoa, niin näet makrojesi jakauman',
    },
  },
  deleteAccount: {
    description: 'Myös kuvasi ja tilisi poistetaan.',
  },
  onboarding: {
    goalAndFocus: 'Tavoite ja painopiste',
    bodyData: 'Kehotiedot',
    lifestyle: 'Elämäntapa',
    eatingHabits: 'Ruokailutottumukset',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Yksin',
        withDovuDesc: 'Dovun kanssa',
      },
      habit: {
        gotIt: 'Selvä!',
      },
      clock: {
        gotIt: 'Selvä!',
      },
      weekdays: {
        weekendCalorieGoals: 'Viikonlopun kaloritavoitteet',
      },
      camera: {
        note: 'Sovita koko lautanen kuvaan',
      },
      logFirstMeal: {
        title: 'Pane tavoitteesi liikkeelle!\n<green>Kirjaa ensimmäinen ateriasi!</green>',
        description: 'Ota kuva siitä, mitä syöt seuraavaksi. Dovu hoitaa laskemisen.',
        addFirstMeal: 'Lisää ensimmäinen ateria',
      },
      magicPhotoWaiting: {
        title: 'Hetkinen vain',
        settingThingsInMotion: 'Pannaan asiat liikkeelle',
        adjustingThePlan: 'Säädetään suunnitelmaa',
        gettingDovuReadyForYou: 'Valmistellaan Dovua sinulle',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Kokeile',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Räätälöidään ohjelmaasi',
      customizingHealthPlan: 'Räätälöidään terveyssuunnitelmaa',
      applyingBmrFormula: 'Sovelletaan BMR-kaavaa',
      estimatingYourMetabolicAge: 'Arvioidaan metabolista ikääsi',
      finalizingResults: 'Viimeistellään tuloksia',
    },
  },
  errorBanner: {
    title: 'Hups! Skannaus epäonnistui',
    description: 'Kuva voi olla epäterävä tai tumma, yhteys heikko, tai kuvassa ei ole ruokaa.',
    altDescription: 'Viivakoodi voi olla vaikea lukea, yhteys heikko tai tuote meille uusi.',
    retry: 'Yritä uudelleen',
    close: 'Sulje',
    support: 'Ota yhteyttä tukeen',
  },
  screenError: {
    title: 'Tätä näkymää ei voi näyttää',
    description: 'Kirjauksesi ovat tallessa. Avaa näkymä uudelleen tai jatka muualla.',
    reopen: 'Avaa uudelleen',
  },
  productCancelAlert: {
    title: 'Poistutaanko kirjaamatta?',
    description: 'Tätä ruokaa ei ole vielä lisätty päivääsi.',
    discard: 'Hylkää',
    keep: 'Säilytä',
  },
  productConfirmAlert: {
    title: 'Mikä on syöty, se on syöty!',
    description: 'Lisätäänkö tämä ruoka tämän päivän kirjauksiin?',
    yes: 'Kyllä, kirjaa',
    no: 'Ei nyt',
    dontShowAgain: 'Älä näytä uudelleen',
  },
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
  cameraTutorial: {
    title: 'Ota selkeä kuva',
    description: 'Pidä puhelinta lautasen yläpuolella, etsi hyvä valo ja pidä kaikki ruoka kuvassa',
  },
  describeFood: 'Kuvaile ruoka',
  describeFoodDescription: 'Kerro esimerkiksi annos, koko tai ainesosat',
  scan: 'Skannaa',
  dailyLog: {
    logged: 'Kirjattu: {{count}}',
    loggedFoods: 'Kirjatut ruoat',
    trackAgain: 'Kirjaa uudelleen',
    hurryUp: 'Kirjaa jotain herkullista, niin asia korjaantuu!',
    timepicker: {
      title: 'Valitse aterian aika',
      description: 'Näin se päätyy oikeaan kohtaan päivääsi',
    },
  },
  fixScreen: {
    buttonText: 'Päivitä',
  },
  nutritionGoalsModal: {
    currentKcal: 'Nykyinen: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Tilastot',
    profile: 'Profiili',
  },
  statistics: {
    yourStatsWillShow: 'Tilastosi näkyvät täällä',
    trackYourFirstFood: 'Kirjaa ensimmäinen ateriasi, niin näet edistymisesi',
  },
  wellness: {
    sync: {
      button: 'Salli ja yhdistä',
    },
  },
  streak: {
    notifications: {
      title: 'Haasteesi päivä {{dayNumber}}!',
      body: 'Kirjaa ateria tänään — putkesi odottaa',
    },
  },
  newYearChallenge: {
    day7Badge: '7 päivän putkimerkki',
  },
  mealEdit: {
    continue: 'Jatka',
    done: 'Valmis',
  },
  mealPlan: {
    activeTitle: 'Ateriasuunnitelmasi',
    logMeal: 'Kirjaa {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Huonoja esimerkkikuvia',
  },
};
