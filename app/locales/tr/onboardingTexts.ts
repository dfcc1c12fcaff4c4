export const onboardingTexts = {
  onboarding: {
    next: 'İleri',
    skip: 'Atla',
    pagesUpdated: {
      intro: {
        title: 'Dovu Beslenme Takibi',
        description:
          'Yemekleri anında kaydetmek, kalori ve makroları analiz etmek için öğününüzün fotoğrafını çekin.',
        subDescription: 'Elle giriş yapmanıza gerek yok!',
        thatGood: 'Harika!',
        alreadyHaveAccount: 'Zaten hesabınız var mı?',
        signIn: 'Giriş yap',
      },
      gender: {
        title: 'Cinsiyetinizi seçin',
        description: 'Bu bilgiyi kalori ihtiyacınızı daha doğru tahmin etmek için kullanırız',
        male: 'Erkek',
        female: 'Kadın',
        preferNotToAnswer: 'Yanıtlamak istemiyorum',
      },
      activityLevel: {
        title: 'Sıradan bir gününüz ne kadar hareketli?',
        description: 'Bu, vücudunuzun günde kaç kalori yaktığını tahmin etmemize yardımcı olur',
        sedentary: {
          title: 'Çoğunlukla oturarak',
          description: 'Masa başı iş, az hareket',
        },
        lowActive: {
          title: 'Hafif hareket',
          description: 'Biraz yürüyüş, günlük işler, ev işi',
        },
        active: {
          title: 'Aktif',
          description: 'Günün çoğunda ayakta',
        },
        veryActive: {
          title: 'Çok aktif',
          description: 'Her gün bedensel iş veya ağır antrenman',
        },
      },
      before: {
        title: 'Daha önce hiç kalori takibi yaptınız mı?',
        tried: 'Daha önce denedim',
        never: 'Hiç yapmadım',
        stillDoing: 'Şu an yapıyorum',
      },
      goal: {
        title: 'Ana hedefiniz nedir?',
        loseWeight: 'Kilo ver',
        maintainCurrentWeight: 'Kilomu korumak',
        gainWeight: 'Kilo al',
      },
      motivation: {
        title: 'Neyi geliştirmek istiyorsunuz?',
        lookBetter: 'Daha iyi görünmek',
        feelMoreConfident: 'Kendime daha çok güvenmek',
        improveOverallHealth: 'Genel sağlığımı iyileştirmek',
        haveMoreEnergy: 'Daha enerjik olmak',
        reduceStress: 'Stresi azaltmak',
        supportMyImmuneHealth: 'Bağışıklığımı desteklemek',
        improveFocusAndClarity: 'Odaklanmayı ve zihin açıklığını artırmak',
        detoxAndReset: 'Arınıp yeniden başlamak',
        prepareForSpecialEvent: 'Özel bir etkinliğe hazırlanmak',
      },
      weAreHere: {
        title: 'Yanınızdayız!',
        soundsGreat: 'Harika!',
        description:
          'Bazı günler kolay olacak, bazıları olmayacak. Hedefinize kadar her ikisinde de yanınızda olacağız.',
      },
      longTerm: {
        title: 'Dovu uzun vadeli etki sağlar',
        subDescription: 'Dovu kullanıcılarının %80’i altı ay sonra bile ilerlemesini koruyor',
      },
      birthday: {
        title: 'Hangi yıl doğdunuz?',
        description:
          'Yaşınızı paylaşmanız, size özel oruç planınızı kişiselleştirmemize yardımcı olur',
      },
      units: {
        title: 'Hangi birimleri kullanıyorsunuz?',
        description: 'Seçtiğiniz ölçü sistemi uygulamadaki tüm ölçümlerde kullanılır',
        metric: 'Metrik (m, kg, ml)',
        imperial: 'İngiliz (ft, lb, fl oz)',
      },
      height: {
        title: 'Boyunuz kaç?',
        description: 'Yaklaşık bir değer yeterli',
      },
      weight: {
        title: 'Kilonuz kaç?',
        description: 'Yaklaşık bir değer yeterli',
      },
      targetWeight: {
        title: 'Hedef kilonuzu girin',
        description: 'Bu, ilerlemenizi takip etmeyi kolaylaştırır',
      },
      greatGoal: {
        titles: {
          loseWeight:
            '<highlight>{{value}}</highlight> vermek gerçekçi bir hedef — düşündüğünüzden de kolay',
          gainWeight:
            '<highlight>{{value}}</highlight> almak gerçekçi bir hedef — düşündüğünüzden de kolay',
          maintainCurrentWeight:
            'Kilonuzu <highlight>{{value}}</highlight> olarak korumak düşündüğünüzden daha kolay',
        },
        description:
          'Kullanıcıların %92’si Dovu ile ilerlemenin fark edildiğini ve sonuçların kalıcı olduğunu söylüyor',
        imReadyToStart: 'Başlamaya hazırım',
      },
      workouts: {
        title: 'Ne sıklıkla egzersiz yapıyorsunuz?',
        description: 'Bu, günlük kalori ihtiyacınızı daha doğru hesaplamamıza yardımcı olur',
        regularly: {
          title: 'Düzenli olarak',
          description: 'Haftada 3–5 kez veya daha fazla',
        },
        sometimes: {
          title: 'Bazen',
          description: 'Haftada 1–2 kez',
        },
        rarelyOrNever: {
          title: 'Nadiren veya hiç',
          description: 'Haftada birden az',
        },
      },
      speed: {
        titles: {
          default: 'Hedefinize ne kadar hızlı ulaşmak istiyorsunuz?',
          maintainCurrentWeight: 'Kilonuz doğal olarak dalgalanabilir',
        },
        sliderTitles: {
          loseWeight: 'Haftalık kilo verme hızı',
          gainWeight: 'Haftalık kilo alma hızı',
        },
        slow: 'Yavaş',
        recommended: 'Önerilen',
        optimal: 'En ideal',
        fast: 'Hızlı',
        dangerous: 'Tehlikeli',
        notes: {
          loseWeight: 'Çoğu kişi için güvenli ve sürdürülebilir hız: haftada {{value}}',
          gainWeight:
            'Hızlı kilo alma ({{value}}/hafta) sonuçları hızlandırabilir; ancak yağlanmayı artırabilir',
          maintainCurrentWeight:
            'Hafta boyunca {{value}} değişebilir. Sağlıklı kişilerde bu normaldir ve yağ aldığınız veya verdiğiniz anlamına gelmez',
        },
      },
      addCalories: {
        title: 'Egzersiz yaptığınızda kalorilerinizi ayarlayalım mı?',
        description: 'Bu, aktif günlerde az yemenizi önler',
      },
      looseTwice: {
        titles: {
          loseWeight: 'İnsanlar rehberlikle tek başlarına olduğundan daha fazla kilo verir',
          gainWeight: 'İnsanlar rehberlikle tek başlarına olduğundan daha fazla kilo alır',
          maintainCurrentWeight:
            'İnsanlar rehberlikle kilolarını tek başlarına olduğundan iki kat daha kolay korur',
        },
        description:
          'Üyelerimiz, uygulamanın uzun süreli kilo verme hedeflerine ulaşmalarına yardımcı olduğunu söylüyor.',
        note: 'Dovu bir plana uymanıza ve ona bağlı kalmanıza yardımcı olur',
        goingSoloDesc: 'Tek başına',
        withDovuDesc: 'Dovu ile',
      },
      trackNutrition: {
        title: 'Ne kadar istikrarlı olmak istiyorsunuz?',
        description: 'Kısa seriler bile güçlü alışkanlıklar oluşturur',
        days50: {
          title: '50 gün üst üste',
          description: 'Muhteşem',
        },
        days30: {
          title: '30 gün üst üste',
          description: 'İnanılmaz',
        },
        days14: {
          title: '14 gün üst üste',
          descriptionUpd: 'Harika',
        },
        days7: {
          title: '7 gün üst üste',
          description: 'İyi',
        },
      },
      habit: {
        title: 'İstikrar alışkanlık yaratır',
        description:
          'Kayıt için bir an seçin ve her gün ona sadık kalın. Yakında diş fırçalamak kadar doğal gelecek.',
        gotIt: 'Anladım!',
      },
      trackMeals: {
        title: 'Öğünlerinizi nasıl takip etmeyi planlıyorsunuz?',
        everyMeal: {
          title: 'Her öğünü',
          description: 'Atıştırmalıklar ve içecekler dâhil',
        },
        onlyMainMeals: {
          title: 'Yalnızca ana öğünleri',
          description: 'Kahvaltı, öğle ve akşam yemeği',
        },
        whenIRemember: {
          title: 'Aklıma geldikçe',
          description: 'Bir iki hatırlatma işe yarar',
        },
        occasionally: {
          title: 'Ara sıra',
          description: 'Yalnızca arada bir göz atmak için',
        },
      },
      ultimateChoice: {
        title: '<highlight>200 MİLYONDAN</highlight> fazla kayıt Dovu AI’yi güçlendiriyor',
        description:
          'Gerçek kullanıcı kayıtları sayesinde Dovu, kalorileri %92 doğrulukla tahmin ediyor',
      },
      badEatingHabits: {
        title: 'Hangi alışkanlıklarınızı iyileştirmek istiyorsunuz?',
        iLoveChocolateAndCandy: 'Çikolata ve şekerlemeye bayılırım',
        sodaIsMyBestFriend: 'Gazoz en iyi arkadaşım',
        iConsumeALotOfSaltyFood: 'Çok tuzlu yerim',
        imAMidnightSnacker: 'Gece yarısı atıştırırım',
        junkFoodIsMyGuiltyPleasure: 'Abur cubur zayıf noktam',
        iEatWheneverIFeelBad: 'Kendimi kötü hissettikçe yerim',
        iTendToOvereat: 'Fazla yemeye yatkınım',
        iWantsSayNoToADrink: 'İçkiye hayır diyemem',
        noneOfTheAbove: 'Hiçbiri',
      },
      dietType: {
        title: 'Diyet türünüz nedir?',
        description: 'Size özel planınızı ayarlamak için kullanılır',
        balanced: {
          title: 'Dengeli',
          description: 'Her şeyden biraz, yasak yok',
        },
        lowCarb: {
          title: 'Düşük karbonhidrat',
          description: 'Daha az ekmek, makarna ve şeker',
        },
        keto: {
          title: 'Ketojenik',
          description: 'Neredeyse sıfır karbonhidrat, bol yağ',
        },
        highProtein: {
          title: 'Yüksek protein',
          description: 'Daha çok et, balık, yumurta ve baklagil',
        },
        lowFat: {
          title: 'Düşük yağ',
          description: 'Yağsız besinler, az sıvı yağ ve tereyağı',
        },
        vegetarian: {
          title: 'Vejetaryen',
          description: 'Et ve balık yok',
        },
        balancedDescription: 'Evde de dışarıda da sürdürmesi kolay',
        lowCarbDescription: 'Daha az tatlı ve nişastayla dengeli enerji',
        ketoDescription: 'Ekmeği özlemeyenler için sıkı bir plan',
        highProteinDescription: 'Daha uzun süre tok tutar ve kaslarınızı destekler',
        lowFatDescription: 'Daha hafif öğünler, daha büyük porsiyonlar',
      },
      dietaryRestriction: {
        title: 'Bilmemiz gereken bir beslenme kısıtlamanız var mı?',
        lactoseFree: 'Laktozsuz',
        sugarFree: 'Şekersiz',
        glutenFree: 'Glutensiz',
        nutFree: 'Sert kabuklu yemişsiz, yer fıstıksız',
        none: 'Yok',
      },
      clock: {
        title: 'Nasıl yediğimiz, ne zaman yediğimiz kadar önemlidir',
        description:
          'Düzenli öğün saatleri sofraya açlıktan bitkin değil, iştahla oturmanıza yardımcı olur.',
        gotIt: 'Anladım!',
      },
      countMeals: {
        title: 'Günde kaç öğün yiyorsunuz?',
      },
      fasting: {
        title: 'Aralıklı orucu denediniz mi?',
        yeahIMDoingItNow: 'Evet, şu an yapıyorum',
        yeahTriedItButNotAnymore: 'Evet, denedim ama bıraktım',
        noButSoundsCool: 'Hayır ama kulağa hoş geliyor',
        nopeNoIdeaWhatThatIs: 'Hayır, ne olduğunu bilmiyorum',
        nopeAndIMNotInterested: 'Hayır, ilgilenmiyorum da',
      },
      mealRouting: {
        title: 'Günün ilk ve son öğününü genellikle ne zaman yersiniz?',
        firstMeal: 'İlk öğün',
        lastMeal: 'Son öğün',
      },
      where: {
        title: 'Dışarıda yemek yer misiniz?',
        onlyAtHome: 'Yalnızca evde',
        sometimes: 'Bazen',
        often: 'Sık sık',
      },
      notification: {
        title: 'Hedefinize daha hızlı ve daha kolay ulaşın 🚀',
        allowNotifications: 'Bildirimlere İzin Ver',
        description:
          'Kayda devam etmek için öğün saatlerinde kısa bir not yeter. Hatırlatmaları açın, size gönderelim.',
      },
      magic: {
        title: 'Programınız size göre hazırlanıyor',
        customizingHealthPlan: 'Sağlık planı kişiselleştiriliyor',
        applyingBmrFormula: 'BMR formülü uygulanıyor',
        estimatingYourMetabolicAge: 'Metabolik yaşınız tahmin ediliyor',
        finalizingResults: 'Sonuçlar tamamlanıyor',
      },
      personalPlan: {
        title: 'Tebrikler!',
        description: 'Kişisel sağlık planınız hazır!',
        youCanReach: 'Ulaşabilirsiniz:',
        reachDate: '{{date}} tarihine kadar {{value}}!',
        kcalDay: 'kcal / gün',
        carbsPercent: 'Karbonhidrat ({{value}}%)',
        proteinPercent: 'Protein (%{{value}})',
        fatPercent: 'Yağ ({{value}}%)',
        youCanEditThisAnytime: 'Bunu istediğiniz zaman düzenleyebilirsiniz',
        howToReachYourGoals: 'Hedeflerinize nasıl ulaşırsınız?',
        howToKeepYourWeight: 'Kilonuzu nasıl korursunuz?',
        youSeePositiveEffects: 'Yakında sağlığınızda olumlu etkiler göreceksiniz',
        letsGetStarted: 'Hadi Başlayalım!',
        trackYourFood: 'Yediklerinizi takip edin — alışkanlık hâline getirin',
        followYourDailyCalorieRecommendation: 'Günlük kalori önerinize uyun',
        balanceYourCarbs: 'Karbonhidrat, protein ve yağı dengeleyin',
        reducedRiskOfDiabetes:
          'İyi beslenmek ve daha çok hareket etmek tip 2 diyabet riskini azaltabilir',
      },
      cheatMeal: {
        title: 'Hafta sonları biraz daha fazla yemek ister misiniz?',
        description:
          'Bazen hafta sonu bir kaçamak öğün, hedeflerinize bağlı kalmanızı kolaylaştırır. Yalnızca bir fikir <bold>— plan sizin, kurallar sizin!</bold>',
        saturdaysSundays: 'Evet, cumartesi ve pazar günleri',
        fridaysSaturdaysSundays: 'Evet, cuma, cumartesi ve pazar günleri',
        fridaysSaturdays: 'Evet, cuma ve cumartesi günleri',
        noIdRatherNot: 'Hayır, istemem',
        notSureMaybe: 'Emin değilim, belki',
      },
      weekdays: {
        title: 'Merak etmeyin, yolunuzda kalmanıza yardımcı olacağız!',
        description:
          'Planınız izin veriyorsa hafta sonları kalori hedefiniz daha yüksek olur; boş zamanınızın tadını çıkarın! Kilo vermek böyle daha uzun sürer.',
        keepingDescription:
          'Planınız izin veriyorsa kalori hedefiniz hafta sonları daha yüksek, diğer günlerde biraz daha düşük olur. Boş zamanınızın tadını çıkarın!',
        gainingDescription:
          'Hafta sonları kalori hedefiniz daha yüksek olur; boş zamanınızın tadını çıkarın!',
        cool: 'Güzel',
        weekendCalorieGoals: 'Hafta sonu kalori hedefleri',
      },
      review: {
        title: 'Bize biraz sevgi gönderin',
        appRatingBadge: {
          title: 'Mağazadaki genel puan',
          description: '100k+ uygulama yorumu',
        },
        subtitle: 'Dovu sizin gibi insanlar için yapıldı',
        description: '3.000.000’dan fazla kullanıcı güveniyor',
        textOne:
          'Eskiden yemek günlüğünü üç günde bırakırdım. Şimdi bir fotoğraf çekiyorum 📸 ve öğle yemeğim kayıtlı! Tartı yok, arama yok. Bağımlısı oldum!',
        textTwo:
          'Dovu ile fotoğraflı kayıt, büyükannemin güvecinde bile işe yarıyor! Arada bir malzemeyi düzeltiyorum, hepsi bu. Artık bütün ailem kullanıyor.',
        textThree:
          'İlk lokmadan önce tabağımın fotoğrafını çekiyorum — bütün işim bu! Birkaç saniye sürüyor. Sonunda ne yediğimi biliyorum.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Geçen hafta lif açısından zengin besinleri ne sıklıkla yediniz?',
        everyDay: 'Her gün',
        aFewTimes: 'Birkaç kez',
        rarely: 'Nadiren',
        hardToRemember: 'Hatırlamak zor',
      },
      energyDipsFrequency: {
        title: 'Sık sık enerji düşüşü yaşıyor musunuz?',
        daily: 'Her gün',
        fewTimesWeek: 'Haftada birkaç kez',
        rarely: 'Nadiren',
        notSure: 'Emin değilim',
      },
      wakeRested: {
        title: 'Dinlenmiş olarak uyanıyor musunuz?',
        almostAlways: 'Neredeyse her zaman',
        often: 'Sık sık',
        sometimes: 'Bazen',
        rarely: 'Nadiren',
        never: 'Hiçbir zaman',
      },
      dietAffectsSleep: {
        title: 'Beslenmeniz uykunuzu etkiliyor mu?',
        yes: 'Evet',
        sometimes: 'Bazen',
        no: 'Hayır',
        dontKnow: 'Bilmiyorum',
      },
      goalApproach: {
        title: 'Hedefinize nasıl ulaşmak istersiniz?',
        onMyOwn: 'Kendi başıma',
        withPartner: 'Bir partnerle',
        inGroup: 'Grupla',
        notSureYet: 'Henüz emin değilim',
      },
      healthData: {
        button: 'Eşitlemeyi Aç',
        later: 'Daha sonra',
        descriptionAndroid:
          'Aktivitenizi, adımlarınızı ve yaktığınız kalorileri otomatik takip etmek için Health Connect’i bağlayın — böylece doğru verilere ulaşır, beslenmenizi daha iyi kontrol eder ve hedeflerinize daha hızlı varırsınız',
      },
      healthConditions: {
        title: 'Aşağıdakilerden herhangi biri sizde var mı?',
        description: 'Varsa, başlamadan önce planınızı doktorunuza gösterin',
        depression: 'Depresyon / anksiyete',
        highBloodPressure: 'Yüksek tansiyon',
        highCholesterol: 'Yüksek kolesterol',
        heartDesease: 'Kalp hastalığı',
        other: 'Diğer',
        noneOfTheAbove: 'Hiçbiri',
      },
      diabetes: {
        title: 'Size diyabet teşhisi kondu mu?',
        type1: 'Tip 1',
        type2: 'Tip 2',
        preDiabetes: 'Prediyabet',
        no: 'Hayır',
      },
      weightLossMedication: {
        title: 'Kilo verme ilacı kullanıyor musunuz?',
        description: 'Ozempic, Wegovy veya benzeri',
        yes: 'Evet',
        no: 'Hayır',
        consideringIt: 'Düşünüyorum',
      },
      eatingDisorder: {
        title: 'Hâlen teşhis edilmiş bir yeme bozukluğunuz var mı?',
        description: 'Bulimia, anoreksiya veya benzerleri buna dâhildir',
        yes: 'Evet',
        no: 'Hayır',
      },
      empathy: {
        title: 'Paylaştığınız için teşekkürler',
        description:
          'Planınızı vücudunuz ve hedefiniz belirler; onu doktorunuza da gösterin. Dovu, her seferinde bir öğünle daha sağlıklı alışkanlıklar edinmenize yardımcı olur.',
      },
      camera: {
        note: 'Tabağın tamamını kadraja sığdırın',
      },
      logFirstMeal: {
        title: 'Hedefinizi harekete geçirin!\n<green>İlk öğününüzü kaydedin!</green>',
        description: 'Bundan sonra ne yerseniz fotoğrafını çekin. Hesabı Dovu yapar.',
        addFirstMeal: 'İlk Öğünü Ekle',
      },
      magicPhotoWaiting: {
        title: 'Bir saniye lütfen',
        settingThingsInMotion: 'Her şey harekete geçiriliyor',
        adjustingThePlan: 'Plan ayarlanıyor',
        gettingDovuReadyForYou: 'Dovu sizin için hazırlanıyor',
      },
    },
    mini: {
      intro: {
        title: 'Aramıza hoş geldiniz!\nŞimdi planınızı tamamlayalım',
        description: 'Profilinizi oluşturmak için birkaç bilgiye daha ihtiyacımız var',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Kameranız artık bir beslenme günlüğü',
        },
        longTerm: {
          title: 'Elle hesaplamayı unutun.\nÖğününüzün fotoğrafını çekin yeter.',
          description:
            'Artık tartmak, aramak veya yazmak yok — Dovu tek bir fotoğraftan kalori ve makroları kaydeder',
        },
        unhealthyHealthy: {
          title: '“Sağlıksız” her zaman daha fazla kalori demek değil',
          description:
            'Dovu yemeğinizde gerçekte ne olduğunu gösterir — böylece bırakmanız gerektiğini sandığınız şeyleri yemeye devam edersiniz',
        },
        weAreHere: {
          title: 'oranında Dovu kullanıcısı altı ay sonra hâlâ yolunda',
          footnote: 'Dovu kullanıcılarıyla yapılan ankete göre, 2026',
        },
      },
    },
    goalAndFocus: 'Hedef ve Odak',
    bodyData: 'Vücut verileri',
    lifestyle: 'Yaşam tarzı',
    eatingHabits: 'Beslenme alışkanlıkları',
  },
  gotIt: 'Anladım',
  custom: 'Özel',
  barrierDifficulties: {
    question1: {
      title: 'Sağlıklı beslenmede sizi en çok ne zorluyor?',
      foodCravings: 'Yemek krizleri',
      lateNightSnacking: 'Gece geç saatte atıştırma',
      unhealthyHabits: 'Sağlıksız alışkanlıklar',
      test: 'Dene',
    },
    question2: {
      title: 'İstikrarlı olmanızı en çok ne zorlaştırıyor?',
      busySchedule: 'Yoğun tempo',
      tooManyRestrictions: 'Çok fazla kısıtlama',
      lackOfSupport: 'Destek eksikliği',
    },
    question3: {
      title: 'En büyük zorluğunuz nedir?',
      lackOfTime: 'Zaman yetersizliği',
      cravings: 'Yeme isteği',
      stayingConsistent: 'İstikrarlı kalmak',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Hangi tatlıları azaltmak sizin için en zoru?',
      sodaOrSweetDrinks: 'Gazoz veya şekerli içecekler',
      junkFoodSnacks: 'Sağlıksız atıştırmalıklar',
      chocolateAndCandy: 'Çikolata ve şekerleme',
    },
    question2: {
      title: 'Hangi alışkanlık sizi en iyi anlatıyor?',
      saltySnackCravings: 'Tuzlu atıştırmalık isteği',
      lateNightSnacking: 'Gece geç saatte atıştırma',
      eatingWhenStressed: 'Stresliyken yemek',
    },
    question3: {
      title: 'Sizde en sık hangisi olur?',
      tendToOvereat: 'Çoğu zaman niyetlendiğimden fazla yerim',
      portionsGetTooBig: 'Porsiyonlarım çoğu zaman ihtiyacımdan büyük',
      snackTooOften: 'Çok sık atıştırırım',
    },
    question4: {
      title: 'Ne sıklıkla alkol alıyorsunuz?',
      alcoholOften: 'Sık sık',
      alcoholSometimes: 'Bazen',
      alcoholRarelyOrNever: 'Nadiren veya hiç',
    },
  },
  eatingOutChallenge: {
    title: 'Dışarıda yemek yerken en zoru nedir?',
    fewHealthy: 'Az sağlıklı seçenek',
    nothingFine: 'Hiçbiri, sorun yok',
    notKnowingCalories: 'Kalorileri bilmemek',
    portionsTooBig: 'Porsiyonların çok büyük olması',
  },
  calorieGuessing: {
    title: 'Bir öğünün kalorisini tahmin etmek sizin için ne kadar kolay?',
    haveNoIdea: 'Hiç fikrim yok',
    easy: 'Kolay',
    moreOrLess: 'Aşağı yukarı',
    hard: 'Zor',
  },
  orderingStyle: {
    title: 'Yemek sipariş ederken nasıl seçersiniz?',
    balance: 'Lezzet ve sağlığı dengelerim',
    healthiestOption: 'En sağlıklı seçeneği alırım',
    goForTaste: 'Lezzete bakarım',
    dependsOnMood: 'Ruh hâlime bağlı',
  },
  alcoholRegularity: {
    title: 'Ne sıklıkla alkol alıyorsunuz?',
    moreThanOnce: 'Haftada birden fazla',
    fewAMonth: 'Ayda birkaç kez',
    fewAYear: 'Yılda birkaç kez',
    doNotRemember: 'Son seferi hatırlamıyorum',
  },
  alcoholAmount: {
    title: 'İçtiğinizde genellikle ne kadar içersiniz?',
    oneDrink: 'Yalnızca bir kadeh',
    twoToThree: 'İki veya üç',
    more: 'Daha fazla',
    doNotDrink: 'Alkol almam',
  },
  alcoholInsight: {
    title: 'İçkiler iki kez sayılır',
    subtitle:
      'Alkol hem kendisiyle hem de yanında yenenlerle kalori ekler. İkisi de kolayca gözden kaçar.',
    note: 'Kaynak: Kwok ve ark., British Journal of Nutrition (2019)',
  },
};
