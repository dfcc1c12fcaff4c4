export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Matlamat: {{value}}',
      left: 'Baki',
      overBy: 'Lebih sebanyak',
      eaten: 'Dimakan',
    },
    goalTooltip: {
      title: 'Sasaran lebih tinggi hari ini!',
      more: 'Ketahui lagi',
    },
    loggedFood: 'Makanan Dilog',
    deleteAlert: {
      title: 'Padam Hidangan?',
      description:
        'Adakah anda pasti mahu memadam hidangan ini? Tindakan ini tidak boleh dibatalkan.',
    },
    health: {
      connectToAppleHealth: 'Sambung ke Apple Health',
      connectToHealthConnect: 'Sambung ke Health Connect',
      connect: 'Sambung',
    },
  },
  dailyLog: {
    looksLike: 'Nampaknya masih kosong di sini',
    tapPlus: 'Ketik + untuk menambah hidangan pertama anda hari ini',
    logged: 'Dilog: {{count}}',
    loggedFoods: 'Makanan Dilog',
    trackAgain: 'Log semula',
    hurryUp: 'Log sesuatu yang sedap untuk mengisinya!',
    timepicker: {
      title: 'Pilih waktu makan anda',
      description: 'Supaya ia dilog pada masa yang betul',
    },
  },
  goalModal: {
    title: 'Cara kami kira sasaran harian',
    subtitle:
      'Sasaran harian anda tidak tetap — ia berubah mengikut keperluan asas, ‘cheat meal’ yang dirancang dan tahap aktiviti anda',
    labelBaseGoal: 'Sasaran Asas',
    labelCheatMeal: 'Cheat Meal',
    labelBurnedCalories: 'Kalori Dibakar',
    totalLabel: 'Jumlah',
    totalValue: '{{value}} kcal',
    gotIt: 'Faham',
  },
  tabs: {
    home: 'Utama',
    fasting: 'Puasa',
    weight: 'Berat',
    wellness: 'Kesihatan',
    statistics: 'Statistik',
    profile: 'Profil',
  },
  cheatMeal: 'Cheat Meal',
  wellness: {
    todayHealth: 'Kesihatan Hari Ini',
    sync: {
      title: 'Segerakkan dengan Apple Health',
      titleAndroid: 'Segerakkan dengan Health Connect',
      connectAppleHealth:
        'Sambungkan Apple Health untuk menjejaki aktiviti, langkah dan kalori dibakar secara automatik — data anda lebih tepat, pemakanan lebih terkawal dan matlamat lebih cepat tercapai',
      connectHealthConnect:
        'Sambungkan Health Connect untuk menjejaki aktiviti, langkah dan kalori dibakar secara automatik — data anda lebih tepat, pemakanan lebih terkawal dan matlamat lebih cepat tercapai',
      button: 'Benarkan dan Sambung',
    },
    waterIntake: {
      title: 'Pengambilan Air',
      water: 'Air',
      yourDailyGoal: 'Matlamat Harian Anda',
      weSetAnIdealDaily:
        'Jumlah harian yang baik bagi kebanyakan orang dewasa. Jika doktor telah menetapkan had untuk anda, ikutlah had itu',
      todayTotal: 'Jumlah Hari Ini: {{value}}',
      selectedDateTotal: 'Jumlah {{date}}: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Tambah Air',
        description: 'Pilih berapa banyak yang anda minum',
      },
      waterEntrySaved: 'Catatan Air Disimpan',
    },
  },
  steps: 'Langkah',
  goalSteps: 'Matlamat: {{value}} langkah',
  activity: 'Aktiviti',
  caloriesBurned: 'Kalori dibakar',
  syncWithAppleHealthTileDescription:
    'Segerakkan dengan Apple Health untuk menjejaki aktiviti, langkah dan kalori dibakar secara automatik',
  syncWithHealthConnectTileDescription:
    'Segerakkan dengan Health Connect untuk menjejaki aktiviti, langkah dan kalori dibakar secara automatik',
  stepTrackerModal: {
    title: 'Penjejak Langkah',
    dailyGoal: 'Matlamat Harian',
    description:
      'Sasaran harian yang baik bagi kebanyakan orang dewasa, dan langkah yang kurang pun tetap bermanfaat',
    button: 'Faham',
  },
  addActivity: {
    title: 'Penjejak Aktiviti',
    description: 'Huraikan <bold>Jenis Senaman</bold> dan <bold>tempohnya</bold>',
    inputPlaceholder: 'Contoh: berbasikal 45 min',
    addActivity: 'Tambah Aktiviti',
    orSelectFromTheList: 'atau pilih daripada senarai',
    gptProgress: 'Menganggar usaha, mengira kalori...',
    gptErrorTitle: 'Alamak! Analisis gagal',
    gptErrorDescription:
      'Mungkin huraian aktiviti kurang jelas, atau sambungan internet lemah atau terputus.',
    activitySaved: 'Aktiviti Disimpan',
  },
  physicalActivityDurationModal: {
    description: 'Pilih tempoh untuk log aktiviti ini',
    hrs: 'jam',
    min: 'minit',
  },
  activityHistory: {
    title: 'Sejarah Aktiviti',
    totalBurnedToday: 'Jumlah Dibakar Hari Ini: {{value}} kcal',
    totalBurnedOnDate: 'Jumlah Dibakar {{date}}: {{value}} kcal',
    today: 'Hari ini',
    steps: 'Langkah',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Berjalan',
    running: 'Berlari',
    cycling: 'Berbasikal',
    elliptical: 'Eliptikal',
    traditionalStrengthTraining: 'Latihan Kekuatan',
    swimming: 'Berenang',
    stairStepper: 'Mesin Tangga',
    highIntensityIntervalTraining: 'Latihan Interval Intensiti Tinggi (HIIT)',
    jumpRope: 'Lompat Tali',
    yoga: 'Yoga',
    functionalStrengthTraining: 'Latihan Fungsian',
    mixedCardio: 'Kardio Campuran',
    coreTraining: 'Latihan Otot Teras',
    indoorRowing: 'Mesin Mendayung',
    hiking: 'Mendaki',
    pilates: 'Pilates',
    dance: 'Menari',
  },
  appleHealthPermissionsAlert: {
    title: 'Kebenaran Apple Health',
    description:
      'Untuk menukar kebenaran Apple Health, pergi ke Tetapan > Apl > Health > Akses Data & Peranti > Dovu',
    openSettings: 'Buka Tetapan',
  },
  healthConnectPermissionsAlert: {
    title: 'Kebenaran Health Connect',
    description:
      'Untuk menukar kebenaran, pergi ke aplikasi Health Connect > Kebenaran apl > Pilih apl > Benarkan semua',
    openSettings: 'Buka Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Memerlukan Health Connect',
    description:
      'Untuk menyegerakkan data kesihatan anda, anda perlu memasang aplikasi Google Health Connect. Ini aplikasi rasmi Google untuk berkongsi data kesihatan antara aplikasi dengan selamat.',
  },
  photoWeightExampleModal: {
    title: 'Sebelum Meneruskan',
    description:
      'Untuk menjejaki kemajuan dengan berkesan, ambil foto close-up atau seluruh badan secara tetap di hadapan cermin atau dengan bantuan orang lain',
    goodExample: 'Contoh foto yang baik',
    gotIt: 'Faham',
    badExample: 'Contoh foto yang tidak baik',
  },
  goalEqual: 'Matlamat = {{value}}',
  burnedKcal: 'Dibakar: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Sasaran lebih tinggi hari ini!',
  activeCaloriesModal: {
    trackActivity: 'Jejak Aktiviti',
    title: 'Kalori Aktif',
    includeTheBurned:
      'Log aktiviti anda untuk melihat berapa kalori yang anda bakar. Tambahkannya pada had harian jika anda mahu ‘refuel’.',
    thisAmountWill: 'Jumlah ini akan ditambah pada had kalori harian anda',
    toRefuelToday:
      'Anda telah membakar {{kcal}} kcal hari ini. Untuk pulihkan tenaga, jumlah itu ditambah pada had kalori harian anda',
    addThemToYour:
      'Anda telah membakar {{kcal}} kcal hari ini. Tambahkannya pada sasaran harian untuk pulihkan tenaga',
    addBurnedCalories: 'Tambah Kalori Dibakar',
    base: 'Asas',
    totalGoal: 'Jumlah Sasaran',
    burned: 'Dibakar',
    awesome: 'Hebat',
  },
};
