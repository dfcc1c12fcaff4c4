export const fastingTexts = {
  fasting: {
    title: 'Paasto',
    plan: 'Suunnitelma {{value}}',
    yourFasts: 'Paastosi',
    hereWillBeYourFastingHistory: 'Tänne tulee paastohistoriasi',
    startFast: 'Aloita paasto',
    endFast: 'Lopeta paasto',
    youFastEndsIn: 'Paastoa jäljellä',
    extraFastingTime: 'Lisäpaastoaika',
    youFastedFor: 'Olet paastonnut',
    untilNextFasting: 'Seuraavaan paastoon',
    sinceLastFasting: 'Edellisestä paastosta',
    timeToFast: 'Aika paastota',
    fastingUntil: '{{fastingHours}} h paastoa, {{fastingUntil}} asti',
    fastingEnded: '{{fastingHours}} h paastoa, päättyi {{fastingUntil}}',
    eatingUntil: '{{eatingHours}} h syömisikkuna, {{eatingUntil}} asti',
    eatingEnded: '{{eatingHours}} h syömisikkuna, päättyi {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}} h, ennen kuin kehosi siirtyy rasvanpolttoon',
    yourBodySwitchesToFatBurning: 'Kehosi siirtyy rasvanpolttoon',
    fatBurningHours: '~{{hours}} h on rasvanpolttoa',
    enjoyYourMealsAndStart: 'Nauti aterioistasi ja aloita paasto, kun olet valmis',
    startFastWhenYouReady: 'Aloita paasto, kun olet valmis',
    nowEat: '🍎 Syö!',
    nowFast: '🔥 Paasto!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Salli ilmoitukset</bold>, niin saavutat paastotavoitteesi',
    fastingPlans: 'Paastosuunnitelmat',
    modals: {
      intro: {
        title: 'Ilta on paras aika aloittaa paasto',
        gotIt: 'Selvä',
        description:
          'Jätä yksi pääateria väliin ja anna yön hoitaa suurin osa työstä. Paaston pisin osa kuluu nukkuessa.',
      },
      fastingStartTime: {
        title: 'Paasto alkaa, kun viimeinen ateriasi päättyy',
        todayAt: 'Tänään klo {{at}}',
        anotherTime: 'Muu aika',
      },
      lastEating: {
        title: 'Milloin söit viimeksi?',
        description: 'Tästä alkaa seuraava paastosi',
      },
      fastingEnd: {
        title: 'Milloin paastosi päättyi?',
        description: 'Tästä alkaa syömisikkunasi',
        recordFast: 'Tallenna paasto',
      },
      fastingLessGoal: {
        description: 'Et ole vielä saavuttanut tavoitettasi. Haluatko varmasti lopettaa paaston?',
      },
      fastingLess9: {
        description:
          'Jos aterioiden väli on alle 9 tuntia, sitä ei lasketa paastoksi eikä se näy historiassasi.',
        cancelThisFast: 'Peruuta tämä paasto',
      },
      longFasting: {
        title: 'Hyvin pitkä paasto',
        description:
          'Oletko todella paastonnut viimeiset {{hours}} tuntia? Näin pitkä paasto vaatii lääkärin seurantaa.',
        yes: 'Kyllä',
      },
    },
    endThisFast: 'Lopetetaanko paasto?',
    continueFast: 'Jatka paastoa',
    changeEndTime: 'Muuta lopetusaikaa',
    totalFastingTime: 'Paastoaika yhteensä',
    hrsMin: '<mono>{{hrs}}</mono> h <mono>{{min}}</mono> min',
    fatBurnDuration: 'Viimeiset ~{{hours}}<mono>{{minutes}}</mono>\u00a0min: 🔥 rasvanpolttoa',
    hrs: '<mono>{{hours}}</mono>\u00a0h\u00a0\u00a0',
    goalNotReached: 'Et saavuttanut ajoittaisen paaston tavoitettasi',
    great: 'Hienoa!',
    alert: {
      title: 'Haluatko varmasti kirjata ruokaa?',
      description: 'Olet parhaillaan ajoittaisen paaston paastoikkunassa',
    },
    notifications: {
      fasting: {
        completeTitle: 'Paasto on nyt ohi💯',
        completeDescription: 'Ruoka on taas sallittua',
      },
      eating: {
        completeTitle: 'Paaston aika🔥',
        completeDescription: 'Aloita paasto, niin pääset haluamiisi tuloksiin',
      },
    },
    onboarding: {
      title: 'Ajoittainen paasto',
      pages: {
        about: {
          title: 'Paastossa tärkeintä on, milloin syöt – ei mitä syöt',
          include: 'Mukana',
          sleepTime: 'Uniaika',
          fastingPeriod: 'Paastojakso',
          avoidConsuming: 'Vältä kaloreita',
          eatingPeriod: 'Syömis\u00adjakso',
          enjoyMeals: 'Nauti aterioista',
          supportedBy: '<bold>16 473</bold> asiantuntijan tukema',
          description:
            'Ajoittaisessa paastossa paastojaksot ja syömisjaksot vuorottelevat selkeässä rytmissä',
          weOffer: 'Täältä saat tutkittua tietoa, joka on sovitettu sinulle',
        },
        stages: {
          title: 'Paaston vaiheet',
          description: 'Paaston aikana keho käy läpi eri vaiheita',
          '11ofFasting': '11–12 h paastoa',
          transition: 'Siirtyminen paastotilaan',
          '12ofFasting': '12+ h paastoa',
          deepFasting: 'Syvä paasto ja ketoosi',
          whenTheBody:
            'Kun keho on käyttänyt viime aterian glukoosin, se turvautuu rasvavarastoihinsa',
          theBodyEnters:
            'Kehosi alkaa hitaasti muuttaa rasvaa ketoaineiksi ja käyttää niitä energiana. Täyteen ketoosiin pääseminen vie usein yli vuorokauden.',
          rememberThat:
            'Vaiheet voivat alkaa sinulla aiemmin tai myöhemmin. Älä paastoa alle 18-vuotiaana, raskauden tai imetyksen aikana äläkä syömishäiriön jälkeen. Jos sinulla on diabetes tai lääkitys, kysy ensin lääkäriltäsi.',
        },
        plans: {
          title: 'Valitse paastosuunnitelmasi',
          descriptionTwo:
            'Sinun paastosi, sinun sääntösi. Valitse se, mikä sopii sinulle parhaiten',
          recommended: 'Suositeltu',
          sixteenEight:
            'Suosituin ja tasapainoisin paastosuunnitelma. 16 h paastoa, 8 h syömisikkuna. Helppo rytmi, jolla pääset alkuun ilman stressiä',
          fourteenTen: 'Kevyt alku: 14 h paastoa, 10 h syömisikkuna',
          twentyFour: '20 h paastoa. 1–2 ateriaa päivässä 4 tunnin syömisikkunassa',
          twentyTwoTwo: '22 h paastoa. Yksi ateria päivässä 2 tunnin syömisikkunassa',
        },
        schedule: {
          title: 'Paastoaikataulusi',
          fasting: 'Paasto',
          eating: 'Syöminen',
          eatingWindowStart: 'Syömisikkuna alkaa',
          mostOften:
            'Useimmat jättävät väliin aamiaisen tai illallisen, tai syövät suunnitelmasta riippuen vain kerran tai kahdesti päivässä. Valitse ensin ensimmäisen ateriasi aika, niin näet, mikä ateria jää väliin.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Kevyt alku: 14 h paastoa, 10 h syömisikkuna',
    },
    sixteenEight: {
      description: 'Suosituin! 16 h paastoa, 8 h syömisikkuna',
    },
    twentyFour: {
      description: '20 h paastoa. 1–2 ateriaa päivässä 4 tunnin syömisikkunassa',
    },
    twentyTwoTwo: {
      description: '22 h paastoa. Yksi ateria päivässä 2 tunnin syömisikkunassa',
    },
    sixOne: {
      description: 'Yksi paastopäivä viikossa. Paastopäivänä enintään 500 kcal',
    },
    fiveTwo: {
      description: 'Kaksi paastopäivää viikossa, välissä kaksi päivää taukoa. Juo vettä',
    },
  },
};
