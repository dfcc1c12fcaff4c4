export const fastingTexts = {
  fasting: {
    title: 'Böjt',
    plan: '{{value}} terv',
    yourFasts: 'Böjtjeid',
    hereWillBeYourFastingHistory: 'Itt jelennek meg a korábbi böjtjeid',
    startFast: 'Böjt indítása',
    endFast: 'Böjt befejezése',
    youFastEndsIn: 'A böjtöd végéig',
    extraFastingTime: 'Extra böjtidő',
    youFastedFor: 'Ennyi ideje böjtölsz',
    untilNextFasting: 'A következő böjtig',
    sinceLastFasting: 'A legutóbbi böjt óta',
    timeToFast: 'Ideje böjtölni',
    fastingUntil: '{{fastingHours}} óra böjt eddig: {{fastingUntil}}',
    fastingEnded: '{{fastingHours}} óra böjt, vége: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}} óra étkezés eddig: {{eatingUntil}}',
    eatingEnded: '{{eatingHours}} óra étkezés, vége: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}} óra, és a tested zsírégetésre vált',
    yourBodySwitchesToFatBurning: 'A tested zsírégetésre vált',
    fatBurningHours: '~{{hours}} óra zsírégetés',
    enjoyYourMealsAndStart: 'Élvezd az étkezéseket, és kezdj böjtölni, amikor készen állsz',
    startFastWhenYouReady: 'Kezdj böjtölni, amikor készen állsz',
    nowEat: '🍎 Egyél!',
    nowFast: '🔥 Böjtölj!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Kapcsold be az értesítéseket</bold>, hogy elérd a böjtcéljaidat',
    fastingPlans: 'Böjttervek',
    modals: {
      intro: {
        title: 'Az este a legjobb idő a böjt elkezdésére',
        gotIt: 'Értem',
        description:
          'Hagyj ki egy főétkezést, a többit bízd az éjszakára. A böjt leghosszabb részét egyszerűen átalszod.',
      },
      fastingStartTime: {
        title: 'A böjt az utolsó étkezésed végén kezdődik',
        todayAt: 'Ma, {{at}}',
        anotherTime: 'Másik időpont',
      },
      lastEating: {
        title: 'Mikor volt az utolsó falat?',
        description: 'Ekkor kezdődik a következő böjtöd',
      },
      fastingEnd: {
        title: 'Mikor ért véget a böjtöd?',
        description: 'Ekkor kezdődik az étkezési ablakod',
        recordFast: 'Böjt rögzítése',
      },
      fastingLessGoal: {
        description: 'Még nem érted el a célodat. Biztosan befejezed a böjtöt?',
      },
      fastingLess9: {
        description:
          'Ha két étkezés között 9 óránál kevesebb telik el, az nem számít böjtnek, és nem jelenik meg az előzményeidben.',
        cancelThisFast: 'Böjt megszakítása',
      },
      longFasting: {
        title: 'Nagyon hosszú böjt',
        description:
          'Tényleg végigböjtölted az elmúlt {{hours}} órát? Az ilyen hosszú böjthöz orvosi felügyelet kell.',
        yes: 'Igen',
      },
    },
    endThisFast: 'Befejezed ezt a böjtöt?',
    continueFast: 'Böjt folytatása',
    changeEndTime: 'Befejezés módosítása',
    totalFastingTime: 'Teljes böjtidő',
    hrsMin: '<mono>{{hrs}}</mono> óra  <mono>{{min}}</mono> perc',
    fatBurnDuration: 'Az utolsó ~{{hours}}<mono>{{minutes}}</mono> perc: 🔥 zsírégetés',
    hrs: '<mono>{{hours}}</mono> óra  ',
    goalNotReached: 'Nem érted el az időszakos böjtöd célját',
    great: 'Nagyszerű!',
    alert: {
      title: 'Biztosan naplóznál ételt?',
      description: 'Az időszakos böjtöd most éppen tart',
    },
    notifications: {
      fasting: {
        completeTitle: 'Vége a böjtnek💯',
        completeDescription: 'Újra ehetsz',
      },
      eating: {
        completeTitle: 'Ideje böjtölni🔥',
        completeDescription: 'Kezdd el a böjtöt, és kerülj közelebb a célodhoz',
      },
    },
    onboarding: {
      title: 'Időszakos böjt',
      pages: {
        about: {
          title: 'A böjtnél az számít, mikor eszel, nem az, hogy mit',
          include: 'Része',
          sleepTime: 'Alvásidő',
          fastingPeriod: 'Böjtidőszak',
          avoidConsuming: 'Ne fogyassz kalóriát',
          eatingPeriod: 'Étkezési időszak',
          enjoyMeals: 'Élvezd az ételt',
          supportedBy: '<bold>16 473</bold> szakértő támogatja',
          description:
            'Az időszakos böjt olyan étkezési ritmus, amelyben a böjt és az étkezés időszakai váltják egymást',
          weOffer: 'Amit itt találsz, tudományos alapokon nyugszik, és rád van szabva',
        },
        stages: {
          title: 'A böjt szakaszai',
          description: 'A böjt során a test több szakaszon megy át',
          '11ofFasting': '11–12 óra böjt',
          transition: 'Átállás böjtölésre',
          '12ofFasting': '12+ óra böjt',
          deepFasting: 'Mély böjt és ketózis',
          whenTheBody:
            'Amikor a tested elhasználta az utolsó étkezésből származó cukrot, a zsírtartalékaihoz nyúl',
          theBodyEnters:
            'A tested lassan elkezd zsírból ketontesteket képezni, és azokból nyerni energiát. A teljes ketózishoz gyakran egy napnál is több kell.',
          rememberThat:
            'Nálad előbb vagy később is kezdődhetnek ezek a szakaszok. Ne böjtölj 18 év alatt, várandósság és szoptatás idején vagy evészavar után; ha cukorbeteg vagy, vagy gyógyszert szedsz, előbb kérdezd meg az orvosodat.',
        },
        plans: {
          title: 'Válaszd ki a böjttervedet',
          descriptionTwo: 'A te böjtöd, a te szabályaid. Válaszd, ami neked a legjobb',
          recommended: 'Ajánlott',
          sixteenEight:
            'A legnépszerűbb és legkiegyensúlyozottabb böjtterv. 16 óra böjt, 8 óra étkezés. Könnyű ritmus, amellyel stressz nélkül belejöhetsz a böjtölésbe',
          fourteenTen: 'Könnyű kezdés: 14 óra böjt, étkezés egy 10 órás ablakban',
          twentyFour: '20 óra böjt. Napi 1–2 étkezés egy 4 órás ablakban',
          twentyTwoTwo: '22 óra böjt. Napi egy étkezés egy 2 órás ablakban',
        },
        schedule: {
          title: 'A böjtöd időbeosztása',
          fasting: 'Böjt',
          eating: 'Étkezés',
          eatingWindowStart: 'Az étkezési ablak kezdete',
          mostOften:
            'A legtöbben a reggelit vagy a vacsorát hagyják ki, vagy a tervtől függően naponta csak egyszer-kétszer esznek. Hogy kiderüljön, nálad melyik maradjon ki, először válaszd ki az első étkezésed időpontját.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Könnyű kezdés: 14 óra böjt, étkezés egy 10 órás ablakban',
    },
    sixteenEight: {
      description: 'A legnépszerűbb tervünk! 16 óra böjt, 8 óra étkezés',
    },
    twentyFour: {
      description: '20 óra böjt. Napi 1–2 étkezés egy 4 órás ablakban',
    },
    twentyTwoTwo: {
      description: '22 óra böjt. Napi egy étkezés egy 2 órás ablakban',
    },
    sixOne: {
      description: 'Heti egy böjtnap. Legfeljebb 500 kalória a böjtnapon',
    },
    fiveTwo: {
      description: 'Heti két böjtnap, közöttük két nap szünettel. Ne felejts el vizet inni',
    },
  },
};
