export const fastingTexts = {
  fasting: {
    title: 'Oruç',
    plan: 'Plan {{value}}',
    yourFasts: 'Oruçlarınız',
    hereWillBeYourFastingHistory: 'Oruç geçmişiniz burada görünecek',
    startFast: 'Oruca başla',
    endFast: 'Orucu bitir',
    youFastEndsIn: 'Orucunuzun bitmesine kalan',
    extraFastingTime: 'Fazladan oruç süresi',
    youFastedFor: 'Oruç süreniz',
    untilNextFasting: 'Sonraki oruca kalan',
    sinceLastFasting: 'Son oruçtan bu yana',
    timeToFast: 'Oruç zamanı',
    fastingUntil: '{{fastingHours}} sa oruç, bitiş {{fastingUntil}}',
    fastingEnded: '{{fastingHours}} sa oruç, bitti: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}} sa yeme, bitiş {{eatingUntil}}',
    eatingEnded: '{{eatingHours}} sa yeme, bitti: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: 'Vücudunuzun yağ yakımına geçmesine ~{{hours}} sa kaldı',
    yourBodySwitchesToFatBurning: 'Vücudunuz yağ yakımına geçiyor',
    fatBurningHours: '~{{hours}} sa yağ yakımı',
    enjoyYourMealsAndStart: 'Öğünlerinizin tadını çıkarın ve hazır olduğunuzda oruca başlayın',
    startFastWhenYouReady: 'Hazır olduğunuzda oruca başlayın',
    nowEat: '🍎 Yiyin!',
    nowFast: '🔥 Oruç!',
    enableNotificationsToReachYourFastingGoals:
      'Oruç hedeflerinize ulaşmak için <bold>bildirimleri açın</bold>',
    fastingPlans: 'Oruç Planları',
    modals: {
      intro: {
        title: 'Oruca başlamak için en iyi zaman akşamdır',
        gotIt: 'Anladım',
        description:
          'Bir ana öğünü atlayın, işin çoğunu geceye bırakın. Orucunuzun en uzun bölümünü uyuyarak geçirirsiniz.',
      },
      fastingStartTime: {
        title: 'Oruç, son öğününüz bitince başlar',
        todayAt: 'Bugün {{at}}',
        anotherTime: 'Başka bir zaman',
      },
      lastEating: {
        title: 'En son ne zaman yediniz?',
        description: 'Bu, bir sonraki orucunuzun başlangıç saati olacak',
      },
      fastingEnd: {
        title: 'Orucunuz ne zaman bitti?',
        description: 'Bu, yeme aralığının başlangıç saati olacak',
        recordFast: 'Orucu kaydet',
      },
      fastingLessGoal: {
        description:
          'Hedefinize henüz ulaşmadınız. Orucunuzu bitirmek istediğinizden emin misiniz?',
      },
      fastingLess9: {
        description:
          'Öğünler arasındaki süre 9 saatten azsa oruç sayılmaz ve geçmişinizde görünmez.',
        cancelThisFast: 'Bu orucu iptal et',
      },
      longFasting: {
        title: 'Çok uzun oruç süresi',
        description:
          'Gerçekten son {{hours}} saattir oruç mu tutuyorsunuz? Bu kadar uzun oruçlar doktor gözetimi gerektirir.',
        yes: 'Evet',
      },
    },
    endThisFast: 'Bu oruç bitirilsin mi?',
    continueFast: 'Oruca devam et',
    changeEndTime: 'Bitiş saatini değiştir',
    totalFastingTime: 'Toplam Oruç Süresi',
    hrsMin: '<mono>{{hrs}}</mono> sa  <mono>{{min}}</mono> dk',
    fatBurnDuration: 'Son ~{{hours}}<mono>{{minutes}}</mono> dk 🔥 yağ yaktınız',
    hrs: '<mono>{{hours}}</mono> sa  ',
    goalNotReached: 'Aralıklı oruç hedefinize ulaşmadınız',
    great: 'Harika!',
    alert: {
      title: 'Yemek kaydetmek istediğinizden emin misiniz?',
      description: 'Şu anda aralıklı orucunuzun oruç aralığındasınız',
    },
    notifications: {
      fasting: {
        completeTitle: 'Oruç süresi bitti💯',
        completeDescription: 'Yemeğe erişim açıldı',
      },
      eating: {
        completeTitle: 'Oruç zamanı🔥',
        completeDescription: 'İstediğiniz sonuçlara ulaşmak için oruca başlayın',
      },
    },
    onboarding: {
      title: 'Aralıklı Oruç',
      pages: {
        about: {
          title: 'Oruçta önemli olan ne yediğiniz değil, ne zaman yediğinizdir',
          include: 'Uyku',
          sleepTime: 'dâhil',
          fastingPeriod: 'Oruç süresi',
          avoidConsuming: 'Kalori almaktan kaçının',
          eatingPeriod: 'Yeme süresi',
          enjoyMeals: 'Öğünlerin tadını çıkarın',
          supportedBy: '<bold>16.473</bold> uzman tarafından destekleniyor',
          description:
            'Aralıklı oruç, oruç ve yeme sürelerinin düzenli olarak birbirini izlediği bir beslenme biçimidir',
          weOffer: 'Burada bilime dayanan ve size göre uyarlanmış bilgiler bulacaksınız',
        },
        stages: {
          title: 'Oruç süresinin aşamaları',
          description: 'Oruç sırasında vücut çeşitli aşamalardan geçer',
          '11ofFasting': '11–12 sa oruç',
          transition: 'Oruç Moduna Geçiş',
          '12ofFasting': '12+ sa oruç',
          deepFasting: 'Derin Oruç ve Ketozis',
          whenTheBody: 'Vücudunuz son öğünden gelen glikozu tükettiğinde yağ depolarına yönelir',
          theBodyEnters:
            'Vücudunuz yavaş yavaş yağı keton cisimlerine dönüştürüp enerji olarak kullanmaya başlar. Tam ketozise geçiş çoğu zaman bir günden uzun sürer.',
          rememberThat:
            'Bu aşamalar sizde daha erken veya daha geç başlayabilir. 18 yaşından küçükseniz, hamileyseniz, emziriyorsanız veya yeme bozukluğu yaşadıysanız oruç tutmayın; diyabetiniz varsa veya ilaç kullanıyorsanız önce doktorunuza danışın.',
        },
        plans: {
          title: 'Oruç planınızı seçin',
          descriptionTwo: 'Sizin orucunuz, sizin kurallarınız. Size en uygun olanı seçin',
          recommended: 'Önerilen',
          sixteenEight:
            'En popüler ve dengeli oruç planı. 16 saat oruç, 8 saat yeme. Oruca stressiz alışmanızı sağlayan kolay bir ritim',
          fourteenTen: 'Oruca kolay bir başlangıç: 14 saat oruç, 10 saatlik yeme aralığı',
          twentyFour: '20 saat oruç. 4 saatlik aralıkta günde 1–2 öğün',
          twentyTwoTwo: '22 saat oruç. 2 saatlik aralıkta günde tek öğün',
        },
        schedule: {
          title: 'Oruç programınız',
          fasting: 'Oruç',
          eating: 'Yeme',
          eatingWindowStart: 'Yeme aralığının başlangıcı',
          mostOften:
            'Çoğu kişi plana göre kahvaltıyı veya akşam yemeğini atlar ya da günde yalnızca bir iki kez yer. Hangi öğünü atlayacağınızı görmek için önce ilk öğününüzün saatini seçin.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Oruca kolay bir başlangıç: 14 saat oruç, 10 saatlik yeme aralığı',
    },
    sixteenEight: {
      description: 'En popüler planımız! 16 saat oruç, 8 saat yeme',
    },
    twentyFour: {
      description: '20 saat oruç. 4 saatlik aralıkta günde 1–2 öğün',
    },
    twentyTwoTwo: {
      description: '22 saat oruç. 2 saatlik aralıkta günde tek öğün',
    },
    sixOne: {
      description: 'Haftada bir oruç günü. Oruç gününde en fazla 500 kcal',
    },
    fiveTwo: {
      description: 'Haftada iki oruç günü. Oruçlar arasında iki gün ara. Su içmeyi unutmayın',
    },
  },
};
