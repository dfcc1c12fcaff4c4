export const fastingTexts = {
  fasting: {
    title: 'Postenje',
    plan: 'Načrt {{value}}',
    yourFasts: 'Vaši posti',
    hereWillBeYourFastingHistory: 'Tukaj boste videli zgodovino svojih postov',
    startFast: 'Začni post',
    endFast: 'Zaključi post',
    youFastEndsIn: 'Vaš post se konča čez',
    extraFastingTime: 'Dodatni čas posta',
    youFastedFor: 'Postite se že',
    untilNextFasting: 'Do naslednjega posta',
    sinceLastFasting: 'Od zadnjega posta',
    timeToFast: 'Čas za post',
    fastingUntil: '{{fastingHours}} h posta, do {{fastingUntil}}',
    fastingEnded: '{{fastingHours}} h posta, konec: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}} h prehranjevanja, do {{eatingUntil}}',
    eatingEnded: '{{eatingHours}} h prehranjevanja, konec: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}} h do preklopa na kurjenje maščob',
    yourBodySwitchesToFatBurning: 'Vaše telo preklaplja na kurjenje maščob',
    fatBurningHours: '~{{hours}} h je kurjenje maščob',
    enjoyYourMealsAndStart: 'Uživajte v obrokih in začnite post, ko boste pripravljeni',
    startFastWhenYouReady: 'Začnite post, ko boste pripravljeni',
    nowEat: '🍎 Jej!',
    nowFast: '🔥 Post!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Vklopite obvestila</bold>, da lažje dosežete cilje postenja',
    fastingPlans: 'Načrti postenja',
    modals: {
      intro: {
        title: 'Večer je najboljši čas za začetek posta',
        gotIt: 'Razumem',
        description:
          'Izpustite en glavni obrok in večino dela prepustite noči. Najdaljši del posta boste preprosto prespali.',
      },
      fastingStartTime: {
        title: 'Post se začne, ko končate zadnji obrok',
        todayAt: 'Danes ob {{at}}',
        anotherTime: 'Drug čas',
      },
      lastEating: {
        title: 'Kdaj ste nazadnje jedli?',
        description: 'Od takrat bomo šteli vaš post',
      },
      fastingEnd: {
        title: 'Kdaj se je vaš post končal?',
        description: 'Takrat se je začelo okno za hranjenje',
        recordFast: 'Zabeleži post',
      },
      fastingLessGoal: {
        description: 'Svojega cilja še niste dosegli. Ali res želite zaključiti post?',
      },
      fastingLess9: {
        description:
          'Če je med obrokoma manj kot 9 ur, se to ne šteje za post in se ne prikaže v vaši zgodovini.',
        cancelThisFast: 'Prekliči ta post',
      },
      longFasting: {
        title: 'Zelo dolg post',
        description:
          'Ali se res postite že {{hours}} ur? Tako dolg post sodi pod zdravniški nadzor.',
        yes: 'Da',
      },
    },
    endThisFast: 'Želite zaključiti post?',
    continueFast: 'Nadaljuj post',
    changeEndTime: 'Spremeni čas konca',
    totalFastingTime: 'Skupni čas posta',
    hrsMin: '<mono>{{hrs}}</mono> h <mono>{{min}}</mono> min',
    fatBurnDuration: 'Zadnjih ~{{hours}}<mono>{{minutes}}</mono> min ste 🔥 kurili maščobe',
    hrs: '<mono>{{hours}}</mono> h ',
    goalNotReached: 'Cilja prekinitvenega posta še niste dosegli',
    great: 'Odlično!',
    alert: {
      title: 'Ali res želite zabeležiti hrano?',
      description: 'Trenutno ste v oknu prekinitvenega posta',
    },
    notifications: {
      fasting: {
        completeTitle: 'Obdobje posta je končano💯',
        completeDescription: 'Dostop do hrane je odklenjen',
      },
      eating: {
        completeTitle: 'Čas za post🔥',
        completeDescription: 'Začnite post in se približajte želenim rezultatom',
      },
    },
    onboarding: {
      title: 'Prekinitveni post',
      pages: {
        about: {
          title: 'Pri postu gre za to, kdaj jeste, ne kaj jeste',
          include: 'Vključuje',
          sleepTime: 'čas spanja',
          fastingPeriod: 'Obdobje posta',
          avoidConsuming: 'Ne uživajte kalorij',
          eatingPeriod: 'Obdobje hranjenja',
          enjoyMeals: 'Uživajte v obrokih',
          supportedBy: 'Podprto s strani <bold>16.473</bold> strokovnjakov',
          description:
            'Prekinitveni post je način prehranjevanja, pri katerem se redno izmenjujejo obdobja posta in hranjenja',
          weOffer: 'Vse, kar najdete tukaj, temelji na znanosti in je prilagojeno vam',
        },
        stages: {
          title: 'Faze posta',
          description: 'Med postom gre telo skozi različne faze',
          '11ofFasting': '11–12 h posta',
          transition: 'Prehod v način postenja',
          '12ofFasting': '12+ h posta',
          deepFasting: 'Globok post in ketoza',
          whenTheBody:
            'Ko telo porabi glukozo iz zadnjega obroka, poseže po svojih zalogah maščobe',
          theBodyEnters:
            'Telo počasi začne pretvarjati maščobo v ketonska telesca in jih uporabljati kot energijo. Do popolne ketoze pogosto mine več kot en dan.',
          rememberThat:
            'Te faze se lahko pri vas začnejo prej ali pozneje. Ne postite se pred 18. letom, med nosečnostjo in dojenjem ali po motnji hranjenja; če imate sladkorno bolezen ali jemljete zdravila, najprej vprašajte zdravnika.',
        },
        plans: {
          title: 'Izberite svoj načrt postenja',
          descriptionTwo: 'Vaš post, vaša pravila. Izberite, kar vam najbolj ustreza',
          recommended: 'Priporočeno',
          sixteenEight:
            'Najbolj priljubljen in uravnotežen načrt postenja. 16 ur posta, 8 ur prehranjevanja. Preprost ritem, s katerim se na post navadite brez stresa',
          fourteenTen: 'Lahek začetek: 14 ur posta in obroki v 10‑urnem oknu',
          twentyFour: '20 ur posta. 1–2 obroka na dan v 4‑urnem oknu',
          twentyTwoTwo: '22 ur posta. En obrok na dan v 2‑urnem oknu',
        },
        schedule: {
          title: 'Vaš urnik postenja',
          fasting: 'Post',
          eating: 'Hranjenje',
          eatingWindowStart: 'Začetek okna za hranjenje',
          mostOften:
            'Večina ljudi izpusti zajtrk ali večerjo oziroma glede na načrt je le enkrat ali dvakrat na dan. Izberite čas svojega prvega obroka in izvedeli boste, kateri obrok izpustiti.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Lahek začetek: 14 ur posta in obroki v 10‑urnem oknu',
    },
    sixteenEight: {
      description: 'Naš najbolj priljubljen načrt! 16 ur posta, 8 ur prehranjevanja',
    },
    twentyFour: {
      description: '20 ur posta. 1–2 obroka na dan v 4‑urnem oknu',
    },
    twentyTwoTwo: {
      description: '22 ur posta. En obrok na dan v 2‑urnem oknu',
    },
    sixOne: {
      description: 'En postni dan na teden. Največ 500 kalorij na postni dan',
    },
    fiveTwo: {
      description:
        'Dva postna dneva na teden. Med njima naj bosta dva dneva premora. Ne pozabite piti vode',
    },
  },
};
