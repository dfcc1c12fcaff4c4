import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Ekle',
  skip: 'Atla',
  later: 'Daha sonra',
  height: 'Boy',
  nutrition: 'Beslenme',
  yearsOld: '{{value}} yaşında',
  goalEqual: 'Hedef = {{value}}',
  burnedKcal: 'Yakılan: {{kcal}} kcal',
  cheatMealGoal: 'Kaçamak öğün! Bugün hedef daha yüksek!',
  lowHealthScore: 'Düşük Sağlık Puanı',
  mediumHealthScore: 'Orta Sağlık Puanı',
  highHealthScore: 'Yüksek Sağlık Puanı',
  whatsNew: 'Yenilikler',
  updateDetails: 'Detayları Güncelle',
  updateDetailsDescription:
    'Sonucu netleştirmek ister misiniz? “Detayları Güncelle”ye dokunun ve bize söyleyin!',
  viewMoreDetails: 'Daha Fazla Detay Gör',
  locked: 'Kilitli',
  catReview: 'Bir yoruma ne dersiniz? Miyav miyav...',
  tryNewLook: 'Yeni bir görünüm deneyin!',
  customizeYourTracking: 'Takibinizi kişiselleştirin',
  customizeYourTrackingFirstDescription:
    'Ördeğin yeni arkadaşları var! Kunduza, kapibaraya, pandaya, kediye ve uzaylıya merhaba deyin.',
  customizeYourTrackingDescriptionSecond2:
    '“Pati” düğmesine dokunun ve favori görünümünüzü seçin — hadi başlayalım!',
  settings: {
    fastingReminders: 'Oruç Hatırlatmaları',
    macrosView: {
      title: 'Makro görünümü',
      description: 'Makro dağılımınızı görmek için karaktere dokunun',
    },
  },
  deleteAccount: {
    description: 'Fotoğraflarınız ve hesabınız da silinir.',
  },
  onboarding: {
    goalAndFocus: 'Hedef ve Odak',
    bodyData: 'Vücut verileri',
    lifestyle: 'Yaşam tarzı',
    eatingHabits: 'Beslenme alışkanlıkları',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Tek başına',
        withDovuDesc: 'Dovu ile',
      },
      habit: {
        gotIt: 'Anladım!',
      },
      clock: {
        gotIt: 'Anladım!',
      },
      weekdays: {
        weekendCalorieGoals: 'Hafta sonu kalori hedefleri',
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
  },
  barrierDifficulties: {
    question1: {
      test: 'Dene',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Programınız size göre hazırlanıyor',
      customizingHealthPlan: 'Sağlık planı kişiselleştiriliyor',
      applyingBmrFormula: 'BMR formülü uygulanıyor',
      estimatingYourMetabolicAge: 'Metabolik yaşınız tahmin ediliyor',
      finalizingResults: 'Sonuçlar tamamlanıyor',
    },
  },
  errorBanner: {
    title: 'Eyvah! Tarama Başarısız',
    description:
      'Fotoğraf bulanık veya karanlık, bağlantı zayıf olabilir ya da görüntüde yemek yoktur.',
    altDescription: 'Barkod zor okunuyor, bağlantı zayıf veya ürün bizim için yeni olabilir.',
    retry: 'Tekrar Dene',
    close: 'Kapat',
    support: 'Destekle İletişime Geç',
  },
  screenError: {
    title: 'Bu ekran gösterilemiyor',
    description: 'Kaydettikleriniz güvende. Ekranı yeniden açın veya başka bir yerden devam edin.',
    reopen: 'Yeniden Aç',
  },
  productCancelAlert: {
    title: 'Kaydetmeden çıkılsın mı?',
    description: 'Bu yemek henüz gününüze eklenmedi.',
    discard: 'Çık',
    keep: 'Kal',
  },
  productConfirmAlert: {
    title: 'Yenen yenmiştir!',
    description: 'Bu yemek bugünün kayıtlarına eklensin mi?',
    yes: 'Evet, kaydet',
    no: 'Şimdi değil',
    dontShowAgain: 'Bir daha gösterme',
  },
  activeCaloriesModal: {
    trackActivity: 'Aktivite Takibi',
    title: 'Aktif Kaloriler',
    includeTheBurned:
      'Kaç kalori yaktığınızı görmek için aktivitenizi kaydedin. “Enerji almak” isterseniz bunları günlük sınırınıza ekleyin.',
    thisAmountWill: 'Bu miktar günlük kalori sınırınıza eklenecek',
    toRefuelToday:
      'Bugün {{kcal}} kcal yaktınız. Enerji almanız için günlük kalori sınırınıza eklendi',
    addThemToYour:
      'Bugün {{kcal}} kcal yaktınız. Enerji almak için bunları günlük hedefinize ekleyin',
    addBurnedCalories: 'Yakılan Kalorileri Ekle',
    base: 'Temel',
    totalGoal: 'Toplam Hedef',
    burned: 'Yakılan',
    awesome: 'Müthiş',
  },
  cameraTutorial: {
    title: 'Net bir fotoğraf çekin',
    description: 'Telefonunuzu tabağın üzerinde tutun, iyi ışık bulun ve tüm yemeği kadrajda tutun',
  },
  describeFood: 'Yemeği Tarif Et',
  describeFoodDescription: 'Porsiyon, boyut veya malzeme gibi ayrıntıları ekleyin',
  scan: 'Tara',
  dailyLog: {
    logged: 'Kaydedilen: {{count}}',
    loggedFoods: 'Kaydedilen Yemekler',
    trackAgain: 'Tekrar Kaydet',
    hurryUp: 'Bunu değiştirmek için lezzetli bir şey kaydedin!',
    timepicker: {
      title: 'Öğün saatinizi seçin',
      description: 'Böylece gününüzde doğru yere yerleşir',
    },
  },
  fixScreen: {
    buttonText: 'Güncelle',
  },
  nutritionGoalsModal: {
    currentKcal: 'Şu anki: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'İstatistikler',
    profile: 'Profil',
  },
  statistics: {
    yourStatsWillShow: 'İstatistikleriniz burada görünecek',
    trackYourFirstFood: 'İlerlemenizi görmek için ilk öğününüzü kaydedin',
  },
  wellness: {
    sync: {
      button: 'İzin Ver ve Bağlan',
    },
  },
  streak: {
    notifications: {
      title: 'Meydan okumanızın {{dayNumber}}. günü!',
      body: 'Bugün bir öğün kaydedin — seriniz sizi bekliyor',
    },
  },
  newYearChallenge: {
    day7Badge: '7 Günlük Seri Rozeti',
  },
  mealEdit: {
    continue: 'Devam Et',
    done: 'Tamam',
  },
  mealPlan: {
    activeTitle: 'Öğün Planınız',
    logMeal: 'Kaydet: {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Kötü fotoğraf örnekleri',
  },
};
