export const fastingTexts = {
  fasting: {
    title: 'Půst',
    plan: 'Plán {{value}}',
    yourFasts: 'Vaše půsty',
    hereWillBeYourFastingHistory: 'Tady uvidíte historii svých půstů',
    startFast: 'Začít půst',
    endFast: 'Ukončit půst',
    youFastEndsIn: 'Půst končí za',
    extraFastingTime: 'Extra čas půstu',
    youFastedFor: 'Půst držíte už',
    untilNextFasting: 'Do dalšího půstu',
    sinceLastFasting: 'Od posledního půstu',
    timeToFast: 'Čas na půst',
    fastingUntil: '{{fastingHours}} h půst, do {{fastingUntil}}',
    fastingEnded: '{{fastingHours}} h půst, konec: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}} h jídla, do {{eatingUntil}}',
    eatingEnded: '{{eatingHours}} h jídla, konec: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}} h do přepnutí na spalování tuku',
    yourBodySwitchesToFatBurning: 'Vaše tělo přepíná na spalování tuku',
    fatBurningHours: '~{{hours}} h: spalování tuku',
    enjoyYourMealsAndStart: 'Užijte si jídlo a půst začněte, až budete chtít',
    startFastWhenYouReady: 'Půst začněte, až budete chtít',
    nowEat: '🍎 Jíst!',
    nowFast: '🔥 Půst!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Povolte oznámení</bold> a dosáhněte svých půstních cílů',
    fastingPlans: 'Půstní plány',
    modals: {
      intro: {
        title: 'Půst je nejlepší začít večer',
        gotIt: 'Rozumím',
        description:
          'Vynechte jedno hlavní jídlo a zbytek nechte na noci. Nejdelší část půstu prostě prospíte.',
      },
      fastingStartTime: {
        title: 'Půst začíná, když dojíte poslední jídlo',
        todayAt: 'Dnes {{at}}',
        anotherTime: 'Jiný čas',
      },
      lastEating: {
        title: 'Kdy jste naposledy jedl/a?',
        description: 'Od této doby se začne počítat váš půst',
      },
      fastingEnd: {
        title: 'Kdy váš půst skončil?',
        description: 'Od této doby se začne počítat jídelní okno',
        recordFast: 'Zapsat půst',
      },
      fastingLessGoal: {
        description: 'Ještě jste nedosáhl/a svého cíle. Opravdu chcete půst ukončit?',
      },
      fastingLess9: {
        description:
          'Když je mezi jídly méně než 9 hodin, nepočítá se to jako půst a v historii se neobjeví.',
        cancelThisFast: 'Zrušit tento půst',
      },
      longFasting: {
        title: 'Velmi dlouhý půst',
        description:
          'Opravdu se postíte už {{hours}} hodin? Tak dlouhý půst patří pod dohled lékaře.',
        yes: 'Ano',
      },
    },
    endThisFast: 'Ukončit tento půst?',
    continueFast: 'Pokračovat v půstu',
    changeEndTime: 'Změnit čas konce',
    totalFastingTime: 'Celková doba půstu',
    hrsMin: '<mono>{{hrs}}</mono> hod <mono>{{min}}</mono> min',
    fatBurnDuration: 'Posledních ~{{hours}}<mono>{{minutes}}</mono> min jste spaloval/a tuk 🔥',
    hrs: '<mono>{{hours}}</mono> hod ',
    goalNotReached: 'Cíle přerušovaného půstu jste ještě nedosáhl/a',
    great: 'Skvělé!',
    alert: {
      title: 'Opravdu chcete zapsat jídlo?',
      description: 'Právě jste v půstním okně přerušovaného půstu',
    },
    notifications: {
      fasting: {
        completeTitle: 'Půstní období skončilo💯',
        completeDescription: 'Přístup k jídlu je odemčený',
      },
      eating: {
        completeTitle: 'Čas na půst🔥',
        completeDescription: 'Začněte půst a přibližte se výsledkům, které chcete',
      },
    },
    onboarding: {
      title: 'Přerušovaný půst',
      pages: {
        about: {
          title: 'U půstu jde o to, kdy jíte, ne co jíte',
          include: 'Zahrnuje',
          sleepTime: 'Dobu spánku',
          fastingPeriod: 'Období půstu',
          avoidConsuming: 'Nepřijímejte kalorie',
          eatingPeriod: 'Období jídla',
          enjoyMeals: 'Užívejte si jídlo',
          supportedBy: 'Podporuje <bold>16 473</bold> odborníků',
          description:
            'Přerušovaný půst je způsob stravování, při kterém se pravidelně střídají období půstu a jídla',
          weOffer: 'Všechno, co tu najdete, vychází z vědy a je přizpůsobené vám',
        },
        stages: {
          title: 'Fáze půstu',
          description: 'Během půstu prochází tělo různými fázemi',
          '11ofFasting': '11–12 hodin půstu',
          transition: 'Přechod do půstního režimu',
          '12ofFasting': '12+ hodin půstu',
          deepFasting: 'Hluboký půst a ketóza',
          whenTheBody:
            'Když tělo spotřebuje glukózu z posledního jídla, sáhne po tukových zásobách',
          theBodyEnters:
            'Tělo pomalu začíná měnit tuk na ketolátky a využívat je jako energii. K plné ketóze často dojde až po více než jednom dni.',
          rememberThat:
            'U vás tyto fáze mohou začít dřív nebo později. Nedržte půst, pokud vám ještě není 18 let, v těhotenství, při kojení ani po poruše příjmu potravy; s cukrovkou nebo při užívání léků se nejdřív poraďte s lékařem.',
        },
        plans: {
          title: 'Vyberte si půstní plán',
          descriptionTwo: 'Váš půst, vaše pravidla. Vyberte si, co vám nejvíc vyhovuje',
          recommended: 'Doporučeno',
          sixteenEight:
            'Nejoblíbenější a nejvyváženější půstní plán. 16 hodin půstu, 8 hodin jídla. Snadný rytmus, se kterým si na půst zvyknete bez stresu',
          fourteenTen: 'Snadný začátek: 14hodinový půst a jídlo v 10hodinovém okně',
          twentyFour: '20 hodin půstu. 1–2 jídla denně ve 4hodinovém okně',
          twentyTwoTwo: '22 hodin půstu. Jedno jídlo denně ve 2hodinovém okně',
        },
        schedule: {
          title: 'Váš rozvrh půstu',
          fasting: 'Půst',
          eating: 'Jídlo',
          eatingWindowStart: 'Začátek jídelního okna',
          mostOften:
            'Většina lidí vynechává snídani nebo večeři, případně podle plánu jí jen jednou či dvakrát denně. Vyberte čas svého prvního jídla a zjistíte, které jídlo vynechat.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Snadný začátek: 14hodinový půst a jídlo v 10hodinovém okně',
    },
    sixteenEight: {
      description: 'Náš nejoblíbenější plán! 16 hodin půstu, 8 hodin jídla',
    },
    twentyFour: {
      description: '20 hodin půstu. 1–2 jídla denně ve 4hodinovém okně',
    },
    twentyTwoTwo: {
      description: '22 hodin půstu. Jedno jídlo denně ve 2hodinovém okně',
    },
    sixOne: {
      description: '1 půstní den týdně. V půstní den max. 500 kalorií',
    },
    fiveTwo: {
      description:
        '2 půstní dny týdně. Mezi půsty si dopřejte dva dny pauzu. Nezapomínejte pít vodu',
    },
  },
};
