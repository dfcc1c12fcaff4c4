export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Kalorien ja makrojen seuranta.\nHelposti.',
    },
    getStarted: 'Aloitetaan',
    gender: {
      title: 'Mikä on biologinen sukupuolesi?',
      description:
        'Biologinen sukupuoli auttaa räätälöimään tuloksesi, koska aineenvaihdunta, lihasmassa ja hormonit vaihtelevat sen mukaan',
    },
    height: {
      title: 'Kuinka pitkä olet?',
    },
    weight: {
      title: 'Mikä on nykyinen painosi?',
    },
    targetWeight: {
      title: 'Mikä on tavoitepainosi?',
    },
    bmr: {
      title: 'Arvioitu perusaineenvaihduntasi',
      description:
        'BMR on kalorimäärä, jonka kehosi tarvitsee levossa pelkkiin elintoimintoihin. Liikkuminen ja liikunta tulevat sen päälle.',
    },
    activityLevel: {
      title: 'Mikä on aktiivisuustasosi?',
      description:
        'Valitse päivittäinen aktiivisuustasosi ilman liikuntaa: työ, harrastukset ja arjen liikkuminen',
      sedentary: {
        title: 'Vähän liikkuva',
        description: 'Yleensä alle 5 000 askelta/päivä',
      },
      moderately: {
        title: 'Kohtalaisen aktiivinen',
        description: 'Yleensä 5 000–15 000 askelta/päivä',
      },
      veryActive: {
        title: 'Erittäin aktiivinen',
        description: 'Yleensä yli 15 000 askelta/päivä',
      },
    },
    stepGoal: {
      title: 'Aseta päivän askeltavoite',
      description:
        'Suosittelemme noin 10 000 askelta päivässä, jotta pysyt aktiivisena ja tuet terveyttäsi',
      unit: 'Askelta',
    },
    exercise: {
      title: 'Kuinka usein harrastat liikuntaa?',
      description:
        'Valitse, kuinka monta urheilu-, cardio- tai voimaharjoitusta aiot tehdä viikossa',
      sessionsAWeek: {
        zero: '0 kertaa/viikko',
        oneToThree: '1–3 kertaa/viikko',
        fourToSix: '4–6 kertaa/viikko',
        sevenPlus: '7+ kertaa/viikko',
      },
    },
    training: {
      title: 'Treenaatko nyt tai aiotko aloittaa?',
      description: 'Ei paineita — käytämme tätä kalori- ja aktiivisuustavoitteidesi räätälöintiin',
      relaxedActivity: 'Ei liikuntaa tai kevyttä liikuntaa',
      lifting: 'Voimaharjoittelu',
      cardio: 'Cardio tai kuntoliikunta',
      cardioAndLifting: 'Cardio ja voimaharjoittelu',
    },
    amr: {
      title: 'Arvioitu päivittäinen kokonaisenergiankulutuksesi',
      description:
        'TDEE on kalorimäärä, jonka kulutat koko päivän aikana, liikkuminen ja liikunta mukaan lukien. Tällä määrällä paino pysyy yleensä ennallaan.',
    },
    workouts: {
      title: 'Lasketaanko treenin kalorit päivätavoitteeseesi?',
      include: {
        title: 'Kyllä, laske treenin kalorit mukaan',
        description: 'Päivätavoitteesi mukautuu liikunnassa poltettujen kalorien mukaan',
      },
      keepSeparate: {
        title: 'Ei, pidä ne erillään',
        description:
          'Päivätavoitteesi pysyy samana ja perustuu arvioituun aktiivisuustasoosi. Poltetut kalorit kirjataan silti.',
      },
    },
    diet: {
      title: 'Mikä on ruokavaliosi?',
      balanced: {
        title: 'Tasapainoinen',
        description: 'Sopivasti hiilihydraatteja, proteiinia ja rasvaa',
      },
      lowCarb: {
        title: 'Vähähiilihydraattinen',
        description: 'Vähemmän hiilihydraatteja, enemmän proteiinia ja rasvaa',
      },
      keto: {
        title: 'Ketogeeninen',
        description: 'Hyvin vähän hiilihydraatteja, paljon rasvaa',
      },
      highProtein: {
        title: 'Runsasproteiininen',
        description: 'Lisää proteiinia lihasten kasvattamiseen ja ylläpitoon',
      },
      lowFat: {
        title: 'Vähärasvainen',
        description: 'Vähemmän rasvaa, kevyempiä aterioita',
      },
      vegetarian: {
        title: 'Kasvissyöjä',
        description: 'Kasvipohjainen ruokavalio ilman lihaa ja kalaa',
      },
    },
    recommended: 'Suositeltu',
    mealRouting: {
      title: 'Milloin syöt yleensä päivän ensimmäisen ja viimeisen aterian?',
    },
    speed: {
      recommendation: 'Suositeltu vauhti noudattaa aikuisten virallisia terveyssuosituksia.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analysoidaan tietojasi…',
        creatingPersonalizedPlan: 'Luodaan henkilökohtaista suunnitelmaasi…',
        allSet: 'Valmista',
        planReady: 'Suunnitelmasi on valmis!',
      },
      title: 'Räätälöidään ohjelmaasi',
      customizingHealthPlan: 'Räätälöidään terveyssuunnitelmaa',
      applyingBmrFormula: 'Sovelletaan BMR-kaavaa',
      estimatingYourMetabolicAge: 'Arvioidaan metabolista ikääsi',
      finalizingResults: 'Viimeistellään tuloksia',
    },
  },
};
