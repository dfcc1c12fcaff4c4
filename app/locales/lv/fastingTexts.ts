export const fastingTexts = {
  fasting: {
    title: 'Gavēnis',
    plan: 'Plāns {{value}}',
    yourFasts: 'Jūsu gavēņi',
    hereWillBeYourFastingHistory: 'Šeit būs jūsu gavēņu vēsture',
    startFast: 'Sākt gavēni',
    endFast: 'Beigt gavēni',
    youFastEndsIn: 'Gavēnis beigsies pēc',
    extraFastingTime: 'Papildu gavēņa laiks',
    youFastedFor: 'Jūs gavējat jau',
    untilNextFasting: 'Līdz nākamajam gavēnim',
    sinceLastFasting: 'Kopš pēdējā gavēņa',
    timeToFast: 'Laiks gavēt',
    fastingUntil: '{{fastingHours}} h gavēnis, līdz {{fastingUntil}}',
    fastingEnded: '{{fastingHours}} h gavēnis, beidzās {{fastingUntil}}',
    eatingUntil: '{{eatingHours}} h ēšana, līdz {{eatingUntil}}',
    eatingEnded: '{{eatingHours}} h ēšana, beidzās {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}} h, līdz ķermenis sāks dedzināt taukus',
    yourBodySwitchesToFatBurning: 'Jūsu ķermenis pāriet uz tauku dedzināšanu',
    fatBurningHours: 'Tauki tiek dedzināti jau ~{{hours}} h',
    enjoyYourMealsAndStart: 'Baudiet maltītes un sāciet gavēni, kad vēlaties',
    startFastWhenYouReady: 'Sāciet gavēni, kad vēlaties',
    nowEat: '🍎 Ēst!',
    nowFast: '🔥 Gavēt!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Ieslēdziet paziņojumus</bold>, lai sasniegtu gavēņa mērķus',
    fastingPlans: 'Gavēņa plāni',
    modals: {
      intro: {
        title: 'Vakars ir labākais laiks sākt gavēni',
        gotIt: 'Sapratu',
        description:
          'Izlaidiet vienu pamatmaltīti, un lielāko daļu darba paveiks nakts. Garāko gavēņa daļu jūs nogulēsiet.',
      },
      fastingStartTime: {
        title: 'Gavēnis sākas pēdējās maltītes beigās',
        todayAt: 'Šodien {{at}}',
        anotherTime: 'Cits laiks',
      },
      lastEating: {
        title: 'Kad ēdāt pēdējo kumosu?',
        description: 'No šī brīža skaitīsim jūsu gavēni',
      },
      fastingEnd: {
        title: 'Kad beidzās jūsu gavēnis?',
        description: 'No šī brīža sāksies ēšanas logs',
        recordFast: 'Pierakstīt gavēni',
      },
      fastingLessGoal: {
        description: 'Mērķis vēl nav sasniegts. Vai tiešām vēlaties beigt gavēni?',
      },
      fastingLess9: {
        description:
          'Ja starp maltītēm ir mazāk nekā 9 stundas, to neuzskata par gavēni, un vēsturē tas neparādīsies.',
        cancelThisFast: 'Dzēst šo gavēni',
      },
      longFasting: {
        title: 'Ļoti garš gavēnis',
        description:
          'Vai tiešām jūs gavējat jau {{hours}} h? Tik garam gavēnim vajadzīga ārsta uzraudzība.',
        yes: 'Jā',
      },
    },
    endThisFast: 'Beigt šo gavēni?',
    continueFast: 'Turpināt gavēni',
    changeEndTime: 'Mainīt beigu laiku',
    totalFastingTime: 'Kopējais gavēņa laiks',
    hrsMin: '<mono>{{hrs}}</mono> h  <mono>{{min}}</mono> min',
    fatBurnDuration: 'Pēdējās ~{{hours}}<mono>{{minutes}}</mono> min 🔥 dedzinājāt taukus',
    hrs: '<mono>{{hours}}</mono> h  ',
    goalNotReached: 'Periodiskās gavēšanas mērķis nav sasniegts',
    great: 'Lieliski!',
    alert: {
      title: 'Vai tiešām vēlaties pierakstīt ēdienu?',
      description: 'Pašlaik jums ir gavēņa laiks',
    },
    notifications: {
      fasting: {
        completeTitle: 'Gavēnis ir beidzies💯',
        completeDescription: 'Piekļuve ēdienam ir atbloķēta',
      },
      eating: {
        completeTitle: 'Laiks gavēt🔥',
        completeDescription: 'Sāciet gavēni, lai sasniegtu vēlamos rezultātus',
      },
    },
    onboarding: {
      title: 'Periodiskā gavēšana',
      pages: {
        about: {
          title: 'Gavējot svarīgi ir tas, kad ēdat, nevis ko ēdat',
          include: 'Ieskaitot',
          sleepTime: 'miega laiku',
          fastingPeriod: 'Gavēņa laiks',
          avoidConsuming: 'Izvairieties no kalorijām',
          eatingPeriod: 'Ēšanas laiks',
          enjoyMeals: 'Baudiet maltītes',
          supportedBy: 'To atbalsta <bold>16 473</bold> eksperti',
          description:
            'Periodiskā gavēšana ir ēšanas kārtība, kurā gavēņa un ēšanas laiks nomaina viens otru',
          weOffer: 'Viss, ko šeit atradīsiet, balstās zinātnē un ir pielāgots jums',
        },
        stages: {
          title: 'Gavēņa posmi',
          description: 'Gavēņa laikā ķermenis iziet vairākus posmus',
          '11ofFasting': '11–12 h gavēņa',
          transition: 'Pāreja uz gavēņa režīmu',
          '12ofFasting': '12+ h gavēņa',
          deepFasting: 'Dziļš gavēnis un ketoze',
          whenTheBody:
            'Kad pēdējās maltītes glikoze ir izlietota, ķermenis ķeras pie tauku rezervēm',
          theBodyEnters:
            'Ķermenis pamazām sāk pārvērst taukus ketonvielās un izmantot tās enerģijai. Līdz pilnīgai ketozei bieži paiet vairāk nekā diena.',
          rememberThat:
            'Jums šie posmi var sākties agrāk vai vēlāk. Negavējiet, ja jums vēl nav 18 gadu, grūtniecības un zīdīšanas laikā vai pēc ēšanas traucējumiem; ja jums ir diabēts vai lietojat zāles, vispirms jautājiet ārstam.',
        },
        plans: {
          title: 'Izvēlieties gavēņa plānu',
          descriptionTwo: 'Jūsu gavēnis, jūsu noteikumi. Izvēlieties, kas jums der vislabāk',
          recommended: 'Ieteicams',
          sixteenEight:
            'Populārākais un līdzsvarotākais plāns. 16 stundas gavēņa, 8 stundas ēšanai. Viegls ritms, kas palīdz pierast bez stresa',
          fourteenTen: 'Saudzīgs sākums: 14 stundas gavēņa un 10 stundu ēšanas logs',
          twentyFour: '20 stundas gavēņa. 1–2 maltītes dienā 4 stundu logā',
          twentyTwoTwo: '22 stundas gavēņa. Viena maltīte dienā 2 stundu logā',
        },
        schedule: {
          title: 'Jūsu gavēņa grafiks',
          fasting: 'Gavēnis',
          eating: 'Ēšana',
          eatingWindowStart: 'Ēšanas loga sākums',
          mostOften:
            'Lielākā daļa cilvēku izlaiž brokastis vai vakariņas vai arī, atkarībā no plāna, ēd tikai 1–2 reizes dienā. Lai noskaidrotu, kuru maltīti izlaist, izvēlieties pirmās maltītes laiku.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Saudzīgs sākums: 14 stundas gavēņa un 10 stundu ēšanas logs',
    },
    sixteenEight: {
      description: 'Mūsu populārākais plāns! 16 stundas gavēņa, 8 stundas ēšanai',
    },
    twentyFour: {
      description: '20 stundas gavēņa. 1–2 maltītes dienā 4 stundu logā',
    },
    twentyTwoTwo: {
      description: '22 stundas gavēņa. Viena maltīte dienā 2 stundu logā',
    },
    sixOne: {
      description: 'Viena gavēņa diena nedēļā. Gavēņa dienā ne vairāk kā 500 kaloriju',
    },
    fiveTwo: {
      description:
        'Divas gavēņa dienas nedēļā. Starp tām divu dienu pārtraukums. Neaizmirstiet dzert ūdeni',
    },
  },
};
