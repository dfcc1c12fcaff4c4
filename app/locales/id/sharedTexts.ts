import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Tambah',
  skip: 'Lewati',
  later: 'Nanti',
  height: 'Tinggi',
  nutrition: 'Nutrisi',
  yearsOld: '{{value}} tahun',
  goalEqual: 'Target = {{value}}',
  burnedKcal: 'Terbakar: {{kcal}} kkal',
  cheatMealGoal: 'Cheat meal! Target hari ini lebih tinggi!',
  lowHealthScore: 'Skor Kesehatan Rendah',
  mediumHealthScore: 'Skor Kesehatan Sedang',
  highHealthScore: 'Skor Kesehatan Tinggi',
  whatsNew: 'Yang baru',
  updateDetails: 'Perbarui Detail',
  updateDetailsDescription: 'Ingin hasil lebih tepat? Ketuk “Perbarui Detail” dan beri tahu kami!',
  viewMoreDetails: 'Lihat Detail Lainnya',
  locked: 'Terkunci',
  catReview: 'Bagaimana kalau beri ulasan? Meong-meong...',
  tryNewLook: 'Coba tampilan baru!',
  customizeYourTracking: 'Atur pelacakan sesuka Anda',
  customizeYourTrackingFirstDescription:
    'Bebek punya teman baru! Sapa berang-berang, kapibara, panda, kucing, dan alien.',
  customizeYourTrackingDescriptionSecond2:
    'Ketuk tombol “Tapak Kaki” dan pilih tampilan favorit Anda — ayo!',
  settings: {
    fastingReminders: 'Pengingat Puasa',
    macrosView: {
      title: 'Tampilan makro',
      description: 'Ketuk maskot untuk melihat rincian makro Anda',
    },
  },
  deleteAccount: {
    description: 'Foto dan akun Anda juga ikut dihapus.',
  },
  onboarding: {
    goalAndFocus: 'Tujuan & Fokus',
    bodyData: 'Data tubuh',
    lifestyle: 'Gaya hidup',
    eatingHabits: 'Kebiasaan makan',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Sendirian',
        withDovuDesc: 'Bersama Dovu',
      },
      habit: {
        gotIt: 'Mengerti!',
      },
      clock: {
        gotIt: 'Mengerti!',
      },
      weekdays: {
        weekendCalorieGoals: 'Target kalori akhir pekan',
      },
      camera: {
        note: 'Pastikan seluruh piring masuk bingkai',
      },
      logFirstMeal: {
        title: 'Wujudkan tujuan Anda!\n<green>Catat makanan pertama Anda!</green>',
        description: 'Foto apa pun yang Anda makan berikutnya. Dovu yang menghitung.',
        addFirstMeal: 'Tambah Makanan Pertama',
      },
      magicPhotoWaiting: {
        title: 'Mohon tunggu sebentar',
        settingThingsInMotion: 'Memulai semuanya',
        adjustingThePlan: 'Menyesuaikan rencana',
        gettingDovuReadyForYou: 'Menyiapkan Dovu untuk Anda',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Coba',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Menyusun program Anda',
      customizingHealthPlan: 'Menyesuaikan rencana kesehatan',
      applyingBmrFormula: 'Menerapkan rumus BMR',
      estimatingYourMetabolicAge: 'Memperkirakan usia metabolik Anda',
      finalizingResults: 'Merampungkan hasil',
    },
  },
  errorBanner: {
    title: 'Aduh! Pemindaian gagal',
    description:
      'Mungkin fotonya buram atau gelap, koneksi lemah, atau tidak ada makanan di gambar.',
    altDescription:
      'Mungkin barcode sulit terbaca, koneksi lemah, atau produknya belum kami kenal.',
    retry: 'Coba Lagi',
    close: 'Tutup',
    support: 'Hubungi Dukungan',
  },
  screenError: {
    title: 'Layar ini tidak bisa ditampilkan',
    description:
      'Yang sudah Anda catat tetap aman. Buka lagi layar ini, atau lanjutkan di layar lain.',
    reopen: 'Buka Lagi',
  },
  productCancelAlert: {
    title: 'Keluar tanpa mencatat?',
    description: 'Makanan ini belum ditambahkan ke hari Anda.',
    discard: 'Buang',
    keep: 'Tetap di Sini',
  },
  productConfirmAlert: {
    title: 'Yang sudah dimakan, ya sudah!',
    description: 'Tambahkan makanan ini ke catatan hari ini?',
    yes: 'Ya, catat',
    no: 'Jangan sekarang',
    dontShowAgain: 'Jangan tampilkan lagi',
  },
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
  cameraTutorial: {
    title: 'Ambil foto yang jelas',
    description:
      'Pegang ponsel di atas piring, cari cahaya yang baik, dan pastikan semua makanan masuk bingkai',
  },
  describeFood: 'Deskripsikan Makanan',
  describeFoodDescription: 'Sertakan detail seperti porsi, ukuran, atau bahan',
  scan: 'Pindai',
  dailyLog: {
    logged: 'Tercatat: {{count}}',
    loggedFoods: 'Makanan Tercatat',
    trackAgain: 'Catat Lagi',
    hurryUp: 'Catat sesuatu yang lezat untuk mengisinya!',
    timepicker: {
      title: 'Pilih waktu makan Anda',
      description: 'Agar tercatat di waktu yang tepat',
    },
  },
  fixScreen: {
    buttonText: 'Perbarui',
  },
  nutritionGoalsModal: {
    currentKcal: 'Saat ini: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistik',
    profile: 'Profil',
  },
  statistics: {
    yourStatsWillShow: 'Statistik Anda akan muncul di sini',
    trackYourFirstFood: 'Catat makanan pertama Anda untuk melihat progres',
  },
  wellness: {
    sync: {
      button: 'Izinkan dan Hubungkan',
    },
  },
  streak: {
    notifications: {
      title: 'Hari ke-{{dayNumber}} tantangan Anda!',
      body: 'Catat makanan hari ini — streak Anda menunggu',
    },
  },
  newYearChallenge: {
    day7Badge: 'Lencana Streak 7 Hari',
  },
  mealEdit: {
    continue: 'Lanjutkan',
    done: 'Selesai',
  },
  mealPlan: {
    activeTitle: 'Rencana Makan Anda',
    logMeal: 'Catat {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Contoh foto yang buruk',
  },
};
