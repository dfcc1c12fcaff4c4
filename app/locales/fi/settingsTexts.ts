export const settingsTexts = {
  settings: {
    title: 'Asetukset',
    viewStatistics: 'Näytä tilastot',
    viewAll: 'Näytä kaikki',
    healthData: 'Terveystiedot',
    appSettings: 'Sovelluksen asetukset',
    beginAgain: {
      title: 'Aloita alusta',
      alert: {
        title: 'Aloitetaanko alusta?',
        description:
          'Edistymisesi ja kaikki kirjauksesi poistetaan, ja kaloritavoitteesi lasketaan uudelleen. Haluatko varmasti jatkaa?',
        startFresh: 'Aloita puhtaalta pöydältä',
      },
    },
    stopFastingTracker: {
      title: 'Lopeta paastoseuranta',
      alert: {
        title: 'Lopetetaanko paastoseuranta?',
        description:
          'Käynnissä oleva paastosuunnitelma päättyy. Voit aloittaa sen uudelleen milloin tahansa',
        stopPlan: 'Lopeta suunnitelma',
      },
    },
    burnedCalories: {
      title: 'Kulutetut kalorit',
      description: 'Lisää liikunta osaksi päivätavoitettasi',
    },
    metricSystem: {
      title: 'Metrijärjestelmä',
      switch: {
        turnOff: 'Kytke pois, jos haluat käyttää imperiaaliyksiköitä',
        turnOn: 'Kytke päälle, jos haluat käyttää metrijärjestelmää',
      },
    },
    language: 'Kieli',
    speech: 'Puhe',
    account: 'Tili',
    signIn: 'Kirjaudu sisään',
    profile: 'Profiili',
    signOut: 'Kirjaudu ulos',
    wantToSignOut: 'Haluatko kirjautua ulos?',
    other: 'MUUT',
    rate: 'Arvioi sovellus',
    support: 'Ota yhteyttä tukeen',
    termsConditions: 'Käyttöehdot',
    confidentiality: 'Tietosuojakäytäntö',
    supportError: {
      title: 'Sähköpostisovellusta ei ole määritetty',
      openMail: 'Avaa sähköposti',
    },
    calorieGoal: {
      title: 'Kaloritavoite',
      description:
        'Jos muutat kaloritavoitetta itse, muista, että se voi vaikuttaa painonpudotukseesi tai terveystavoitteisiisi.',
      kcalDay: 'kcal / päivä',
      save: 'Tallenna',
      alert: {
        title: 'Tavoite on liian matala',
        description:
          'Terveyssyistä päivän kaloritavoitteen on oltava vähintään 1500 kcal naisilla ja 1800 kcal miehillä. Valitse korkeampi tavoite, niin pääset jatkamaan.',
        gotIt: 'Selvä',
      },
      unsafe: 'Nykyisellä päivätavoitteellasi saatat laihtua enemmän kuin sinulle on hyväksi.',
      raise: 'Nosta: {{value}}',
      keep: 'Pidä: {{value}}',
    },
    fastingReminders: 'Paastomuistutukset',
    macrosView: {
      title: 'Makronäkymä',
      description: 'Napauta hahmoa, niin näet makrojesi jakauman',
    },
  },
  deleteAccount: {
    title: 'Poista tili',
    areYouSure: 'Haluatko varmasti poistaa tilisi?',
    intro: 'Kaikki tietosi poistetaan sovelluksesta heti, eikä niitä voi palauttaa.',
    deviceTitle: 'Poistetaanko kaikki tiedot tältä laitteelta?',
    accountStays:
      'Jos sinulla on tili, se säilyy. Jos haluat poistaa senkin, kirjaudu ensin sisään.',
    signedOutTitle: 'Sinut on kirjattu ulos',
    signedOutDescription:
      'Tiliäsi ei poistettu, ja kaikki on yhä tallessa täällä. Kirjaudu uudelleen sisään ja poista tili sitten.',
    errorTitle: 'Tilin poistamisessa tapahtui virhe.',
    errorOk: 'Selvä',
    errorSupport: 'Tuki',
    description: 'Myös kuvasi ja tilisi poistetaan.',
  },
  catReview: 'Miten olisi arvostelu? Miau, miau…',
  tryNewLook: 'Kokeile uutta ulkoasua!',
  customizeYourTracking: 'Tee seurannasta omannäköisesi',
  customizeYourTrackingFirstDescription:
    'Ankka on saanut uusia ystäviä! Sano hei majavalle, kapybaralle, pandalle, kissalle ja avaruusoliolle.',
  customizeYourTrackingDescriptionSecond2:
    'Napauta "Tassu"-painiketta ja valitse suosikkisi — menoksi!',
};
