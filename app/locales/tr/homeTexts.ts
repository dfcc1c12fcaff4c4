export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Hedef: {{value}}',
      left: 'Kalan',
      overBy: 'Aşılan',
      eaten: 'Alınan',
    },
    goalTooltip: {
      title: 'Bugün hedef daha yüksek!',
      more: 'Daha fazla bilgi',
    },
    loggedFood: 'Kaydedilen Yemekler',
    deleteAlert: {
      title: 'Öğün silinsin mi?',
      description: 'Bu öğünü silmek istediğinizden emin misiniz? Bu işlem geri alınamaz.',
    },
    health: {
      connectToAppleHealth: 'Apple Health’e Bağlan',
      connectToHealthConnect: 'Health Connect’e Bağlan',
      connect: 'Bağlan',
    },
  },
  dailyLog: {
    looksLike: 'Burası henüz boş görünüyor',
    tapPlus: 'Bugünkü ilk öğününüzü eklemek için + simgesine dokunun',
    logged: 'Kaydedilen: {{count}}',
    loggedFoods: 'Kaydedilen Yemekler',
    trackAgain: 'Tekrar Kaydet',
    hurryUp: 'Bunu değiştirmek için lezzetli bir şey kaydedin!',
    timepicker: {
      title: 'Öğün saatinizi seçin',
      description: 'Böylece gününüzde doğru yere yerleşir',
    },
  },
  goalModal: {
    title: 'Günlük hedefi nasıl hesaplıyoruz?',
    subtitle:
      'Günlük hedefiniz sabit değildir — temel ihtiyacınıza, planlı kaçamak öğünlerinize ve aktivite düzeyinize göre değişir',
    labelBaseGoal: 'Temel Hedef',
    labelCheatMeal: 'Kaçamak Öğün',
    labelBurnedCalories: 'Yakılan Kaloriler',
    totalLabel: 'Toplam',
    totalValue: '{{value}} kcal',
    gotIt: 'Anladım',
  },
  tabs: {
    home: 'Ana Sayfa',
    fasting: 'Oruç',
    weight: 'Kilo',
    wellness: 'Zindelik',
    statistics: 'İstatistikler',
    profile: 'Profil',
  },
  cheatMeal: 'Kaçamak Öğün',
  wellness: {
    todayHealth: 'Bugünkü Sağlığınız',
    sync: {
      title: 'Apple Health ile Eşitle',
      titleAndroid: 'Health Connect ile Eşitle',
      connectAppleHealth:
        'Aktivitenizi, adımlarınızı ve yaktığınız kalorileri otomatik takip etmek için Apple Health’i bağlayın — böylece doğru verilere ulaşır, beslenmenizi daha iyi kontrol eder ve hedeflerinize daha hızlı varırsınız',
      connectHealthConnect:
        'Aktivitenizi, adımlarınızı ve yaktığınız kalorileri otomatik takip etmek için Health Connect’i bağlayın — böylece doğru verilere ulaşır, beslenmenizi daha iyi kontrol eder ve hedeflerinize daha hızlı varırsınız',
      button: 'İzin Ver ve Bağlan',
    },
    waterIntake: {
      title: 'Su Tüketimi',
      water: 'Su',
      yourDailyGoal: 'Günlük Hedefiniz',
      weSetAnIdealDaily:
        'Çoğu yetişkin için iyi bir günlük miktar. Doktorunuz size bir sınır koyduysa geçerli olan odur',
      todayTotal: 'Bugün Toplam: {{value}}',
      selectedDateTotal: '{{date}} Toplam: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Su Ekle',
        description: 'Ne kadar su içtiğinizi seçin',
      },
      waterEntrySaved: 'Su Kaydedildi',
    },
  },
  steps: 'Adım',
  goalSteps: 'Hedef: {{value}} adım',
  activity: 'Aktivite',
  caloriesBurned: 'Yakılan kalori',
  syncWithAppleHealthTileDescription:
    'Aktivitenizi, adımlarınızı ve yaktığınız kalorileri otomatik takip etmek için Apple Health ile eşitleyin',
  syncWithHealthConnectTileDescription:
    'Aktivitenizi, adımlarınızı ve yaktığınız kalorileri otomatik takip etmek için Health Connect ile eşitleyin',
  stepTrackerModal: {
    title: 'Adım Takibi',
    dailyGoal: 'Günlük Hedef',
    description: 'Çoğu yetişkin için iyi bir günlük hedef; daha az adım da işe yarar',
    button: 'Anladım',
  },
  addActivity: {
    title: 'Aktivite Takibi',
    description: '<bold>Egzersiz türünü</bold> ve <bold>süresini</bold> yazın',
    inputPlaceholder: 'Örnek: 45 dk bisiklet',
    addActivity: 'Aktivite Ekle',
    orSelectFromTheList: 'veya listeden seçin',
    gptProgress: 'Efor tahmin ediliyor, kaloriler hesaplanıyor...',
    gptErrorTitle: 'Eyvah! Bu Sefer Olmadı',
    gptErrorDescription:
      'Aktivite açıklaması yeterince net olmayabilir ya da internet bağlantısı zayıf veya kesik olabilir.',
    activitySaved: 'Aktivite Kaydedildi',
  },
  physicalActivityDurationModal: {
    description: 'Bu aktivitenin süresini seçin',
    hrs: 'sa',
    min: 'dk',
  },
  activityHistory: {
    title: 'Aktivite Geçmişi',
    totalBurnedToday: 'Bugün Yakılan Toplam: {{value}} kcal',
    totalBurnedOnDate: '{{date}} Yakılan Toplam: {{value}} kcal',
    today: 'Bugün',
    steps: 'Adım',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Yürüyüş',
    running: 'Koşu',
    cycling: 'Bisiklet',
    elliptical: 'Eliptik Bisiklet',
    traditionalStrengthTraining: 'Klasik Kuvvet Antrenmanı',
    swimming: 'Yüzme',
    stairStepper: 'Merdiven Aleti',
    highIntensityIntervalTraining: 'Aralıklı Antrenman (HIIT)',
    jumpRope: 'İp Atlama',
    yoga: 'Yoga',
    functionalStrengthTraining: 'Fonksiyonel Kuvvet Antrenmanı',
    mixedCardio: 'Karma Kardiyo',
    coreTraining: 'Merkez Bölge Antrenmanı',
    indoorRowing: 'Kürek Aleti',
    hiking: 'Doğa Yürüyüşü',
    pilates: 'Pilates',
    dance: 'Dans',
  },
  appleHealthPermissionsAlert: {
    title: 'Apple Health İzinleri',
    description:
      'Apple Health izinlerini değiştirmek için Ayarlar > Uygulamalar > Sağlık > Veri Erişimi ve Aygıtlar > Dovu yolunu izleyin',
    openSettings: 'Ayarları Aç',
  },
  healthConnectPermissionsAlert: {
    title: 'Health Connect İzinleri',
    description:
      'İzinleri değiştirmek için Health Connect uygulaması > Uygulama izinleri > Uygulamayı seçin > Tümüne izin ver yolunu izleyin',
    openSettings: 'Health Connect’i Aç',
  },
  healthConnectNotInstalledAlert: {
    title: 'Health Connect Gerekli',
    description:
      'Sağlık verilerinizi eşitlemek için Google Health Connect uygulamasını yüklemeniz gerekir. Bu, sağlık verilerini uygulamalar arasında güvenle paylaşan resmî Google uygulamasıdır.',
  },
  photoWeightExampleModal: {
    title: 'Devam Etmeden Önce',
    description:
      'İlerlemenizi iyi takip edebilmek için aynada ya da birinin yardımıyla düzenli olarak yakından veya boydan fotoğraf çekin',
    goodExample: 'İyi fotoğraf örnekleri',
    gotIt: 'Anladım',
    badExample: 'Kötü fotoğraf örnekleri',
  },
  goalEqual: 'Hedef = {{value}}',
  burnedKcal: 'Yakılan: {{kcal}} kcal',
  cheatMealGoal: 'Kaçamak öğün! Bugün hedef daha yüksek!',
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
};
