export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Kalorite ja makrode jälgimine.\nLihtsalt.',
    },
    getStarted: 'Alustame',
    gender: {
      title: 'Mis on sinu sugu?',
      description:
        'Bioloogiline sugu aitab tulemusi kohandada, sest ainevahetus, lihasmass ja hormoonid on erinevad',
    },
    height: {
      title: 'Kui pikk sa oled?',
    },
    weight: {
      title: 'Mis on sinu praegune kaal?',
    },
    targetWeight: {
      title: 'Mis on sinu soovitud kaal?',
    },
    bmr: {
      title: 'Sinu hinnanguline põhiainevahetus',
      description:
        'BMR on kalorite hulk, mida keha vajab puhkeolekus ainuüksi elutegevuseks. Liikumine ja treening tulevad sellele lisaks.',
    },
    activityLevel: {
      title: 'Milline on sinu aktiivsustase?',
      description:
        'Vali oma päevane aktiivsustase ilma treeninguta, näiteks töö, hobid ja igapäevane liikumine',
      sedentary: {
        title: 'Vähe liikuv',
        description: 'Tavaliselt alla 5000 sammu päevas',
      },
      moderately: {
        title: 'Mõõdukalt aktiivne',
        description: 'Tavaliselt 5000–15 000 sammu päevas',
      },
      veryActive: {
        title: 'Väga aktiivne',
        description: 'Tavaliselt üle 15 000 sammu päevas',
      },
    },
    stepGoal: {
      title: 'Sea päevane sammueesmärk',
      description: 'Soovitame umbes 10 000 sammu päevas, et püsida aktiivne ja toetada tervist',
      unit: 'Sammu',
    },
    exercise: {
      title: 'Kui tihti sa treenid?',
      description: 'Vali, mitu spordi-, kardio- või jõutreeningut plaanid igal nädalal teha',
      sessionsAWeek: {
        zero: '0 treeningut nädalas',
        oneToThree: '1–3 treeningut nädalas',
        fourToSix: '4–6 treeningut nädalas',
        sevenPlus: '7+ treeningut nädalas',
      },
    },
    training: {
      title: 'Kas sa treenid praegu või plaanid alustada?',
      description: 'Ilma surveta — kasutame seda sinu kalori- ja aktiivsuseesmärkide kohandamiseks',
      relaxedActivity: 'Ei treeni või liigun rahulikult',
      lifting: 'Jõutreening',
      cardio: 'Kardio või harrastussport',
      cardioAndLifting: 'Kardio ja jõutreening',
    },
    amr: {
      title: 'Sinu hinnanguline päevane koguenergiakulu',
      description:
        'TDEE on kalorite hulk, mille põletad terve päevaga, liikumine ja treening kaasa arvatud. Nii palju vajad, et praegust kaalu hoida.',
    },
    workouts: {
      title: 'Kas arvestada treeningu kalorid päevaeesmärgi sisse?',
      include: {
        title: 'Jah, arvesta treeningu kalorid',
        description: 'Päevaeesmärk muutub treeningul põletatud kalorite järgi',
      },
      keepSeparate: {
        title: 'Ei, hoia need eraldi',
        description:
          'Päevaeesmärk jääb samaks ja lähtub sinu hinnangulisest aktiivsustasemest. Põletatud kalorid logitakse siiski.',
      },
    },
    diet: {
      title: 'Milline on sinu toitumisviis?',
      balanced: {
        title: 'Tasakaalustatud',
        description: 'Võrdselt süsivesikuid, valku ja rasva',
      },
      lowCarb: {
        title: 'Vähe süsivesikuid',
        description: 'Vähem süsivesikuid, rohkem valku ja rasva',
      },
      keto: {
        title: 'Keto',
        description: 'Väga vähe süsivesikuid, palju rasva',
      },
      highProtein: {
        title: 'Palju valku',
        description: 'Lisavalk lihaste kasvatamiseks ja hoidmiseks',
      },
      lowFat: {
        title: 'Vähe rasva',
        description: 'Vähem rasva, kergemad eined',
      },
      vegetarian: {
        title: 'Taimetoitlus',
        description: 'Taimne toitumine ilma liha ja kalata',
      },
    },
    recommended: 'Soovitatud',
    mealRouting: {
      title: 'Millal sa tavaliselt päeva esimest ja viimast korda sööd?',
    },
    speed: {
      recommendation: 'Soovitatud tempo järgib täiskasvanutele mõeldud rahvatervise juhiseid.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analüüsime sinu andmeid...',
        creatingPersonalizedPlan: 'Loome sinu isiklikku plaani...',
        allSet: 'Kõik valmis',
        planReady: 'Sinu plaan on valmis!',
      },
      title: 'Koostame sinu programmi',
      customizingHealthPlan: 'Kohandame terviseplaani',
      applyingBmrFormula: 'Rakendame BMR-valemit',
      estimatingYourMetabolicAge: 'Hindame sinu ainevahetuslikku vanust',
      finalizingResults: 'Viimistleme tulemusi',
    },
  },
};
