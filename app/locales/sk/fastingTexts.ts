export const fastingTexts = {
  fasting: {
    title: 'Pôst',
    plan: 'Plán {{value}}',
    yourFasts: 'Vaše pôsty',
    hereWillBeYourFastingHistory: 'Tu uvidíte históriu svojich pôstov',
    startFast: 'Začať pôst',
    endFast: 'Ukončiť pôst',
    youFastEndsIn: 'Do konca pôstu',
    extraFastingTime: 'Extra čas pôstu',
    youFastedFor: 'Ste na pôste už',
    untilNextFasting: 'Do ďalšieho pôstu',
    sinceLastFasting: 'Od posledného pôstu',
    timeToFast: 'Čas na pôst',
    fastingUntil: '{{fastingHours}} h pôstu, do {{fastingUntil}}',
    fastingEnded: '{{fastingHours}} h pôstu, koniec: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}} h jedenia, do {{eatingUntil}}',
    eatingEnded: '{{eatingHours}} h jedenia, koniec: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}} h do prepnutia na spaľovanie tukov',
    yourBodySwitchesToFatBurning: 'Vaše telo sa prepína na spaľovanie tukov',
    fatBurningHours: '~{{hours}} h je spaľovanie tukov',
    enjoyYourMealsAndStart: 'Užite si jedlo a začnite pôst, keď budete pripravení',
    startFastWhenYouReady: 'Začnite pôst, keď budete pripravení',
    nowEat: '🍎 Jedenie!',
    nowFast: '🔥 Pôst!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Povoľte upozornenia</bold> a dosiahnite svoje pôstne ciele',
    fastingPlans: 'Pôstne plány',
    modals: {
      intro: {
        title: 'Pôst je najlepšie začať večer',
        gotIt: 'Chápem',
        description:
          'Vynechajte jedno hlavné jedlo a zvyšok nechajte na noc. Najdlhšiu časť pôstu jednoducho prespíte.',
      },
      fastingStartTime: {
        title: 'Pôst sa začína, keď dojete posledné jedlo',
        todayAt: 'Dnes o {{at}}',
        anotherTime: 'Iný čas',
      },
      lastEating: {
        title: 'Kedy ste naposledy jedli?',
        description: 'Od tohto času sa bude počítať váš pôst',
      },
      fastingEnd: {
        title: 'Kedy sa váš pôst skončil?',
        description: 'Od tohto času sa bude počítať okno jedenia',
        recordFast: 'Zaznamenať pôst',
      },
      fastingLessGoal: {
        description: 'Ešte ste nedosiahli svoj cieľ. Naozaj chcete pôst ukončiť?',
      },
      fastingLess9: {
        description:
          'Ak je medzi jedlami menej ako 9 hodín, neráta sa to ako pôst a vo vašej histórii sa nezobrazí.',
        cancelThisFast: 'Zrušiť tento pôst',
      },
      longFasting: {
        title: 'Veľmi dlhý pôst',
        description:
          'Naozaj sa postíte už {{hours}} hodín? Taký dlhý pôst patrí pod dohľad lekára.',
        yes: 'Áno',
      },
    },
    endThisFast: 'Ukončiť tento pôst?',
    continueFast: 'Pokračovať v pôste',
    changeEndTime: 'Zmeniť čas ukončenia',
    totalFastingTime: 'Celkový čas pôstu',
    hrsMin: '<mono>{{hrs}}</mono> hod <mono>{{min}}</mono> min',
    fatBurnDuration: 'Posledných ~{{hours}}<mono>{{minutes}}</mono> min ste 🔥 spaľovali tuk',
    hrs: '<mono>{{hours}}</mono> hod ',
    goalNotReached: 'Ešte ste nedosiahli cieľ prerušovaného pôstu',
    great: 'Super!',
    alert: {
      title: 'Naozaj chcete zaznamenať jedlo?',
      description: 'Práve ste v pôstnom okne prerušovaného pôstu',
    },
    notifications: {
      fasting: {
        completeTitle: 'Pôstne obdobie je na konci💯',
        completeDescription: 'Okno jedenia je otvorené',
      },
      eating: {
        completeTitle: 'Čas na pôst🔥',
        completeDescription: 'Začnite pôst a priblížte sa k výsledkom, ktoré chcete',
      },
    },
    onboarding: {
      title: 'Prerušovaný pôst',
      pages: {
        about: {
          title: 'Pri pôste ide o to, kedy jete, nie čo jete',
          include: 'Zahŕňa',
          sleepTime: 'Čas spánku',
          fastingPeriod: 'Obdobie pôstu',
          avoidConsuming: 'Neprijímajte kalórie',
          eatingPeriod: 'Obdobie jedenia',
          enjoyMeals: 'Užívajte si jedlo',
          supportedBy: 'Podporené <bold>16 473</bold> odborníkmi',
          description:
            'Prerušovaný pôst je spôsob stravovania, pri ktorom sa pravidelne striedajú obdobia pôstu a jedenia',
          weOffer: 'Všetko, čo tu nájdete, vychádza z vedy a je prispôsobené vám',
        },
        stages: {
          title: 'Fázy pôstu',
          description: 'Telo prechádza počas pôstu rôznymi fázami',
          '11ofFasting': '11–12 h pôstu',
          transition: 'Prechod do režimu pôstu',
          '12ofFasting': '12+ h pôstu',
          deepFasting: 'Hlboký pôst a ketóza',
          whenTheBody:
            'Keď telo spotrebuje glukózu z posledného jedla, siahne po svojich tukových zásobách',
          theBodyEnters:
            'Telo pomaly začína meniť tuk na ketolátky a využívať ich ako energiu. K plnej ketóze často dôjde až po viac než jednom dni.',
          rememberThat:
            'U vás sa tieto fázy môžu začať skôr alebo neskôr. Nedržte pôst, ak ešte nemáte 18 rokov, v tehotenstve, pri dojčení ani po poruche príjmu potravy; ak máte cukrovku alebo užívate lieky, najprv sa poraďte s lekárom.',
        },
        plans: {
          title: 'Vyberte si pôstny plán',
          descriptionTwo: 'Váš pôst, vaše pravidlá. Vyberte si, čo vám najviac vyhovuje',
          recommended: 'Odporúčané',
          sixteenEight:
            'Najobľúbenejší a najvyváženejší pôstny plán. 16 hodín pôstu, 8 hodín jedenia. Ľahký rytmus, s ktorým si na pôst zvyknete bez stresu',
          fourteenTen: 'Ľahký začiatok: 14 hodín pôstu a jedenie v 10‑hodinovom okne',
          twentyFour: '20 hodín pôstu. 1–2 jedlá denne v 4‑hodinovom okne',
          twentyTwoTwo: '22 hodín pôstu. Jedno jedlo denne v 2‑hodinovom okne',
        },
        schedule: {
          title: 'Váš rozvrh pôstu',
          fasting: 'Pôst',
          eating: 'Jedenie',
          eatingWindowStart: 'Začiatok okna jedenia',
          mostOften:
            'Väčšina ľudí vynecháva raňajky alebo večeru, alebo je podľa plánu len raz či dvakrát denne. Vyberte čas svojho prvého jedla a zistíte, ktoré jedlo vynechať.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Ľahký začiatok: 14 hodín pôstu a jedenie v 10‑hodinovom okne',
    },
    sixteenEight: {
      description: 'Náš najobľúbenejší plán! 16 hodín pôstu, 8 hodín jedenia',
    },
    twentyFour: {
      description: '20 hodín pôstu. 1–2 jedlá denne v 4‑hodinovom okne',
    },
    twentyTwoTwo: {
      description: '22 hodín pôstu. Jedno jedlo denne v 2‑hodinovom okne',
    },
    sixOne: {
      description: 'Jeden pôstny deň v týždni. V pôstny deň max. 500 kalórií',
    },
    fiveTwo: {
      description: 'Dva pôstne dni v týždni. Medzi nimi majte 2 dni pauzu. Pite vodu',
    },
  },
};
