export const fastingTexts = {
  fasting: {
    title: 'Paast',
    plan: 'Plaan {{value}}',
    yourFasts: 'Sinu paastud',
    hereWillBeYourFastingHistory: 'Siia tuleb sinu paastude ajalugu',
    startFast: 'Alusta paastu',
    endFast: 'Lõpeta paast',
    youFastEndsIn: 'Paastu lõpuni',
    extraFastingTime: 'Paastuaeg üle eesmärgi',
    youFastedFor: 'Oled paastunud',
    untilNextFasting: 'Järgmise paastuni',
    sinceLastFasting: 'Viimasest paastust',
    timeToFast: 'Aeg paastuda',
    fastingUntil: '{{fastingHours}} h paastu, kuni {{fastingUntil}}',
    fastingEnded: '{{fastingHours}} h paastu, lõppes {{fastingUntil}}',
    eatingUntil: '{{eatingHours}} h söömist, kuni {{eatingUntil}}',
    eatingEnded: '{{eatingHours}} h söömist, lõppes {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}} h, kuni keha lülitub rasvapõletusele',
    yourBodySwitchesToFatBurning: 'Keha lülitub rasvapõletusele',
    fatBurningHours: '~{{hours}} h on rasvapõletust',
    enjoyYourMealsAndStart: 'Naudi oma eineid ja alusta paastu, kui oled valmis',
    startFastWhenYouReady: 'Alusta paastu, kui oled valmis',
    nowEat: '🍎 Söö!',
    nowFast: '🔥 Paast!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Luba teavitused</bold>, et saavutada oma paastueesmärgid',
    fastingPlans: 'Paastuplaanid',
    modals: {
      intro: {
        title: 'Õhtu on parim aeg paastu alustamiseks',
        gotIt: 'Sain aru',
        description:
          'Jäta üks põhieine vahele ja lase ööl suurem osa tööst ära teha. Paastu pikima osa magad lihtsalt maha.',
      },
      fastingStartTime: {
        title: 'Paast algab viimase eine lõpust',
        todayAt: 'Täna kell {{at}}',
        anotherTime: 'Muu aeg',
      },
      lastEating: {
        title: 'Millal sa viimati sõid?',
        description: 'See on sinu järgmise paastu algusaeg',
      },
      fastingEnd: {
        title: 'Millal su paast lõppes?',
        description: 'See on söögiakna algusaeg',
        recordFast: 'Salvesta paast',
      },
      fastingLessGoal: {
        description: 'Sa pole veel oma eesmärki saavutanud. Kas soovid paastu kindlasti lõpetada?',
      },
      fastingLess9: {
        description:
          'Kui einete vahe on alla 9 tunni, ei loeta seda paastuks ja see ei ilmu sinu ajalukku.',
        cancelThisFast: 'Tühista see paast',
      },
      longFasting: {
        title: 'Väga pikk paast',
        description:
          'Kas sa oled tõesti viimased {{hours}} tundi paastunud? Nii pikk paast vajab arsti järelevalvet.',
        yes: 'Jah',
      },
    },
    endThisFast: 'Kas lõpetada paast?',
    continueFast: 'Jätka paastu',
    changeEndTime: 'Muuda lõpuaega',
    totalFastingTime: 'Paastuaeg kokku',
    hrsMin: '<mono>{{hrs}}</mono> tundi <mono>{{min}}</mono> minutit',
    fatBurnDuration: 'Viimased ~{{hours}}<mono>{{minutes}}</mono> min: 🔥 rasvapõletus',
    hrs: '<mono>{{hours}}</mono> h  ',
    goalNotReached: 'Sa ei saavutanud vahelduva paastu eesmärki',
    great: 'Suurepärane!',
    alert: {
      title: 'Kas soovid kindlasti toitu logida?',
      description: 'Sul on praegu vahelduva paastu paastuaeg',
    },
    notifications: {
      fasting: {
        completeTitle: 'Paastuaeg on läbi💯',
        completeDescription: 'Toidule on jälle juurdepääs',
      },
      eating: {
        completeTitle: 'Aeg paastuda🔥',
        completeDescription: 'Alusta paastu, et jõuda soovitud tulemusteni',
      },
    },
    onboarding: {
      title: 'Vahelduv paast',
      pages: {
        about: {
          title: 'Paastu puhul loeb see, millal sa sööd, mitte see, mida sa sööd',
          include: 'Sisaldab',
          sleepTime: 'uneaega',
          fastingPeriod: 'Paastuaeg',
          avoidConsuming: 'Väldi kaloreid',
          eatingPeriod: 'Söögiaeg',
          enjoyMeals: 'Naudi eineid',
          supportedBy: 'Seda toetab <bold>16 473</bold> eksperti',
          description:
            'Vahelduv paast on kindla rütmiga toitumisviis, kus paastuajad ja söögiajad vahelduvad',
          weOffer: 'Siit leiad teaduspõhist infot, mis on kohandatud sinule',
        },
        stages: {
          title: 'Paastu etapid',
          description: 'Paastu ajal läbib keha erinevaid etappe',
          '11ofFasting': '11–12 h paastu',
          transition: 'Üleminek paasturežiimile',
          '12ofFasting': '12+ h paastu',
          deepFasting: 'Sügav paast ja ketoos',
          whenTheBody:
            'Kui keha on viimasest einest saadud glükoosi ära kasutanud, võtab ta kasutusele rasvavarud',
          theBodyEnters:
            'Keha hakkab vähehaaval muutma rasva ketokehadeks ja kasutama neid energiaks. Täieliku ketoosini kulub tihti üle ööpäeva.',
          rememberThat:
            'Sinul võivad need etapid alata varem või hiljem. Ära paastu, kui oled alla 18, rase, toidad rinnaga või sul on olnud söömishäire; kui sul on diabeet või võtad ravimeid, küsi enne arstilt.',
        },
        plans: {
          title: 'Vali oma paastuplaan',
          descriptionTwo: 'Sinu paast, sinu reeglid. Vali see, mis sulle kõige paremini sobib',
          recommended: 'Soovitatud',
          sixteenEight:
            'Kõige populaarsem ja tasakaalustatum paastuplaan. 16 tundi paastu, 8 tundi söömist. Lihtne rütm, millega alustada ilma stressita',
          fourteenTen: 'Kerge algus: 14 tundi paastu ja 10-tunnine söögiaken',
          twentyFour: '20 tundi paastu. 1–2 einet päevas 4-tunnise söögiakna jooksul',
          twentyTwoTwo: '22 tundi paastu. Üks eine päevas 2-tunnise söögiakna jooksul',
        },
        schedule: {
          title: 'Sinu paastu ajakava',
          fasting: 'Paast',
          eating: 'Söömine',
          eatingWindowStart: 'Söögiakna algus',
          mostOften:
            'Enamik inimesi jätab vahele hommiku- või õhtusöögi või sööb plaanist olenevalt vaid korra või paar päevas. Vali esmalt oma esimese eine aeg, siis selgub, milline eine vahele jätta.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Kerge algus: 14 tundi paastu ja 10-tunnine söögiaken',
    },
    sixteenEight: {
      description: 'Meie kõige populaarsem plaan! 16 tundi paastu, 8 tundi söömist',
    },
    twentyFour: {
      description: '20 tundi paastu. 1–2 einet päevas 4-tunnise söögiakna jooksul',
    },
    twentyTwoTwo: {
      description: '22 tundi paastu. Üks eine päevas 2-tunnise söögiakna jooksul',
    },
    sixOne: {
      description: 'Üks paastupäev nädalas. Paastupäeval kuni 500 kcal',
    },
    fiveTwo: {
      description: 'Kaks paastupäeva nädalas, vahel kaks päeva pausi. Joo vett',
    },
  },
};
