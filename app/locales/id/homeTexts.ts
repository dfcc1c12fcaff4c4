export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Target: {{value}}',
      left: 'Sisa',
      overBy: 'Lebih',
      eaten: 'Dimakan',
    },
    goalTooltip: {
      title: 'Target hari ini lebih tinggi!',
      more: 'Selengkapnya',
    },
    loggedFood: 'Makanan Tercatat',
    deleteAlert: {
      title: 'Hapus Makanan?',
      description: 'Yakin ingin menghapus makanan ini? Tindakan ini tidak bisa dibatalkan.',
    },
    health: {
      connectToAppleHealth: 'Hubungkan ke Apple Health',
      connectToHealthConnect: 'Hubungkan ke Health Connect',
      connect: 'Hubungkan',
    },
  },
  dailyLog: {
    looksLike: 'Sepertinya masih kosong di sini',
    tapPlus: 'Ketuk + untuk menambah makanan pertama Anda hari ini',
    logged: 'Tercatat: {{count}}',
    loggedFoods: 'Makanan Tercatat',
    trackAgain: 'Catat Lagi',
    hurryUp: 'Catat sesuatu yang lezat untuk mengisinya!',
    timepicker: {
      title: 'Pilih waktu makan Anda',
      description: 'Agar tercatat di waktu yang tepat',
    },
  },
  goalModal: {
    title: 'Cara kami menghitung target harian',
    subtitle:
      'Target harian Anda tidak tetap — menyesuaikan kebutuhan dasar, rencana cheat meal, dan tingkat aktivitas Anda',
    labelBaseGoal: 'Target Dasar',
    labelCheatMeal: 'Cheat Meal',
    labelBurnedCalories: 'Kalori Terbakar',
    totalLabel: 'Total',
    totalValue: '{{value}} kkal',
    gotIt: 'Mengerti',
  },
  tabs: {
    home: 'Beranda',
    fasting: 'Puasa',
    weight: 'Berat',
    wellness: 'Kebugaran',
    statistics: 'Statistik',
    profile: 'Profil',
  },
  cheatMeal: 'Cheat Meal',
  wellness: {
    todayHealth: 'Kesehatan Hari Ini',
    sync: {
      title: 'Sinkronkan dengan Apple Health',
      titleAndroid: 'Sinkronkan dengan Health Connect',
      connectAppleHealth:
        'Hubungkan Apple Health untuk melacak aktivitas, langkah, dan kalori terbakar secara otomatis — data Anda jadi akurat, pola makan lebih terkendali, dan tujuan lebih cepat tercapai',
      connectHealthConnect:
        'Hubungkan Health Connect untuk melacak aktivitas, langkah, dan kalori terbakar secara otomatis — data Anda jadi akurat, pola makan lebih terkendali, dan tujuan lebih cepat tercapai',
      button: 'Izinkan dan Hubungkan',
    },
    waterIntake: {
      title: 'Asupan Air',
      water: 'Air',
      yourDailyGoal: 'Target Harian Anda',
      weSetAnIdealDaily:
        'Jumlah harian yang baik bagi kebanyakan orang dewasa. Jika dokter memberi Anda batas, batas itulah yang berlaku',
      todayTotal: 'Total Hari Ini: {{value}}',
      selectedDateTotal: 'Total {{date}}: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Tambah Air',
        description: 'Pilih berapa banyak yang Anda minum',
      },
      waterEntrySaved: 'Catatan Air Tersimpan',
    },
  },
  steps: 'Langkah',
  goalSteps: 'Target: {{value}} langkah',
  activity: 'Aktivitas',
  caloriesBurned: 'Kalori terbakar',
  syncWithAppleHealthTileDescription:
    'Sinkronkan dengan Apple Health untuk melacak aktivitas, langkah, dan kalori terbakar secara otomatis',
  syncWithHealthConnectTileDescription:
    'Sinkronkan dengan Health Connect untuk melacak aktivitas, langkah, dan kalori terbakar secara otomatis',
  stepTrackerModal: {
    title: 'Pelacak Langkah',
    dailyGoal: 'Target Harian',
    description:
      'Target harian yang baik bagi kebanyakan orang dewasa, dan langkah yang lebih sedikit pun bermanfaat',
    button: 'Mengerti',
  },
  addActivity: {
    title: 'Pelacak Aktivitas',
    description: 'Tuliskan <bold>Jenis Olahraga</bold> dan <bold>durasinya</bold>',
    inputPlaceholder: 'Contoh: bersepeda 45 menit',
    addActivity: 'Tambah Aktivitas',
    orSelectFromTheList: 'atau pilih dari daftar',
    gptProgress: 'Memperkirakan intensitas, menghitung kalori...',
    gptErrorTitle: 'Aduh! Gagal dianalisis',
    gptErrorDescription:
      'Mungkin deskripsi aktivitasnya kurang jelas, atau koneksi internet lemah atau terputus.',
    activitySaved: 'Aktivitas Tersimpan',
  },
  physicalActivityDurationModal: {
    description: 'Pilih durasi untuk mencatat aktivitas ini',
    hrs: 'jam',
    min: 'menit',
  },
  activityHistory: {
    title: 'Riwayat Aktivitas',
    totalBurnedToday: 'Total Terbakar Hari Ini: {{value}} kkal',
    totalBurnedOnDate: 'Total Terbakar {{date}}: {{value}} kkal',
    today: 'Hari Ini',
    steps: 'Langkah',
    stepsKcal: '{{steps}} • {{kcal}} kkal',
  },
  physicalActivities: {
    walking: 'Berjalan',
    running: 'Berlari',
    cycling: 'Bersepeda',
    elliptical: 'Elliptical',
    traditionalStrengthTraining: 'Latihan Kekuatan',
    swimming: 'Berenang',
    stairStepper: 'Stair-Stepper',
    highIntensityIntervalTraining: 'Latihan Interval (HIIT)',
    jumpRope: 'Lompat Tali',
    yoga: 'Yoga',
    functionalStrengthTraining: 'Latihan Fungsional',
    mixedCardio: 'Kardio Campuran',
    coreTraining: 'Latihan Otot Inti',
    indoorRowing: 'Mendayung Indoor',
    hiking: 'Hiking',
    pilates: 'Pilates',
    dance: 'Menari',
  },
  appleHealthPermissionsAlert: {
    title: 'Izin Apple Health',
    description:
      'Untuk mengubah izin Apple Health, buka Pengaturan > App > Kesehatan > Akses Data & Perangkat > Dovu',
    openSettings: 'Buka Pengaturan',
  },
  healthConnectPermissionsAlert: {
    title: 'Izin Health Connect',
    description:
      'Untuk mengubah izin, buka aplikasi Health Connect > Izin aplikasi > Pilih aplikasi > Izinkan semua',
    openSettings: 'Buka Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Perlu Health Connect',
    description:
      'Untuk menyinkronkan data kesehatan, Anda perlu memasang aplikasi Google Health Connect. Ini aplikasi resmi Google untuk berbagi data kesehatan antaraplikasi dengan aman.',
  },
  photoWeightExampleModal: {
    title: 'Sebelum melanjutkan',
    description:
      'Agar progres terlihat jelas, ambil foto close-up atau seluruh badan secara rutin di depan cermin atau dengan bantuan orang lain',
    goodExample: 'Contoh foto yang baik',
    gotIt: 'Mengerti',
    badExample: 'Contoh foto yang buruk',
  },
  goalEqual: 'Target = {{value}}',
  burnedKcal: 'Terbakar: {{kcal}} kkal',
  cheatMealGoal: 'Cheat meal! Target hari ini lebih tinggi!',
  activeCaloriesModal: {
    trackActivity: 'Lacak Aktivitas',
    title: 'Kalori Aktif',
    includeTheBurned:
      'Catat aktivitas Anda untuk melihat berapa kalori yang terbakar. Tambahkan ke batas harian jika Anda ingin “isi ulang”.',
    thisAmountWill: 'Jumlah ini akan ditambahkan ke batas kalori harian Anda',
    toRefuelToday:
      'Anda membakar {{kcal}} kkal hari ini. Agar Anda bisa isi ulang, jumlah itu ditambahkan ke batas kalori harian',
    addThemToYour:
      'Anda membakar {{kcal}} kkal hari ini. Tambahkan ke target harian untuk isi ulang',
    addBurnedCalories: 'Tambahkan Kalori Terbakar',
    base: 'Dasar',
    totalGoal: 'Total Target',
    burned: 'Terbakar',
    awesome: 'Hebat',
  },
};
