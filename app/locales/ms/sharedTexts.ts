import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Tambah',
  skip: 'Langkau',
  later: 'Nanti',
  height: 'Ketinggian',
  nutrition: 'Nutrisi',
  yearsOld: '{{value}} tahun',
  goalEqual: 'Matlamat = {{value}}',
  burnedKcal: 'Dibakar: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Sasaran lebih tinggi hari ini!',
  lowHealthScore: 'Skor Kesihatan Rendah',
  mediumHealthScore: 'Skor Kesihatan Sederhana',
  highHealthScore: 'Skor Kesihatan Tinggi',
  whatsNew: 'Apa yang baharu',
  updateDetails: 'Kemas kini butiran',
  updateDetailsDescription:
    'Nak perincikan hasil anda? Ketik “Kemas kini butiran” dan beritahu kami!',
  viewMoreDetails: 'Lihat butiran lanjut',
  locked: 'Dikunci',
  catReview: 'Nak beri ulasan aplikasi? Miu-miu...',
  tryNewLook: 'Cuba penampilan baharu!',
  customizeYourTracking: 'Sesuaikan penjejakan anda',
  customizeYourTrackingFirstDescription:
    'Itik ada kawan baharu! Sapa memerang, capybara, panda, kucing dan alien.',
  customizeYourTrackingDescriptionSecond2:
    'Ketik butang “Tapak Kaki” dan pilih penampilan kegemaran anda — jom!',
  settings: {
    fastingReminders: 'Peringatan Puasa',
    macrosView: {
      title: 'Paparan makro',
      description: 'Ketik maskot untuk melihat pecahan makro anda',
    },
  },
  deleteAccount: {
    description: 'Foto dan akaun anda turut dipadam.',
  },
  onboarding: {
    goalAndFocus: 'Matlamat & Fokus',
    bodyData: 'Data badan',
    lifestyle: 'Gaya hidup',
    eatingHabits: 'Tabiat makan',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Sendirian',
        withDovuDesc: 'Dengan Dovu',
      },
      habit: {
        gotIt: 'Faham!',
      },
      clock: {
        gotIt: 'Faham!',
      },
      weekdays: {
        weekendCalorieGoals: 'Sasaran kalori hujung minggu',
      },
      camera: {
        note: 'Pastikan seluruh pinggan berada dalam bingkai',
      },
      logFirstMeal: {
        title: 'Mulakan langkah ke matlamat anda!\n<green>Log hidangan pertama anda!</green>',
        description: 'Ambil gambar apa sahaja yang anda makan nanti. Dovu akan mengiranya.',
        addFirstMeal: 'Tambah Hidangan Pertama',
      },
      magicPhotoWaiting: {
        title: 'Sila tunggu sebentar',
        settingThingsInMotion: 'Memulakan semuanya',
        adjustingThePlan: 'Melaraskan pelan',
        gettingDovuReadyForYou: 'Menyediakan Dovu untuk anda',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Ujian',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Menyediakan program anda',
      customizingHealthPlan: 'Menyesuaikan pelan kesihatan',
      applyingBmrFormula: 'Menggunakan formula BMR',
      estimatingYourMetabolicAge: 'Menganggar umur metabolik anda',
      finalizingResults: 'Memuktamadkan hasil',
    },
  },
  errorBanner: {
    title: 'Alamak! Imbasan Gagal',
    description: 'Mungkin foto kabur atau gelap, sambungan lemah, atau tiada makanan dalam gambar.',
    altDescription:
      'Mungkin kod bar sukar dibaca, sambungan lemah, atau produk itu baharu bagi kami.',
    retry: 'Cuba lagi',
    close: 'Tutup',
    support: 'Hubungi Sokongan',
  },
  screenError: {
    title: 'Skrin ini tidak dapat dipaparkan',
    description:
      'Apa yang anda log masih selamat. Buka semula skrin ini, atau teruskan di skrin lain.',
    reopen: 'Buka Semula',
  },
  productCancelAlert: {
    title: 'Keluar tanpa log?',
    description: 'Makanan ini belum ditambah pada hari anda.',
    discard: 'Buang',
    keep: 'Kekal di Sini',
  },
  productConfirmAlert: {
    title: 'Yang dah dimakan, dah dimakan!',
    description: 'Tambah makanan ini pada log hari ini?',
    yes: 'Ya, log',
    no: 'Bukan sekarang',
    dontShowAgain: 'Jangan tunjuk lagi',
  },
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
  cameraTutorial: {
    title: 'Ambil foto yang jelas',
    description:
      'Pegang telefon di atas pinggan, cari cahaya yang baik dan pastikan semua makanan dalam bingkai',
  },
  describeFood: 'Huraikan makanan',
  describeFoodDescription: 'Sertakan butiran seperti bahagian, saiz atau bahan',
  scan: 'Imbas',
  dailyLog: {
    logged: 'Dilog: {{count}}',
    loggedFoods: 'Makanan Dilog',
    trackAgain: 'Log semula',
    hurryUp: 'Log sesuatu yang sedap untuk mengisinya!',
    timepicker: {
      title: 'Pilih waktu makan anda',
      description: 'Supaya ia dilog pada masa yang betul',
    },
  },
  fixScreen: {
    buttonText: 'Kemas Kini',
  },
  nutritionGoalsModal: {
    currentKcal: 'Semasa: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistik',
    profile: 'Profil',
  },
  statistics: {
    yourStatsWillShow: 'Statistik anda akan muncul di sini',
    trackYourFirstFood: 'Log hidangan pertama anda untuk melihat kemajuan',
  },
  wellness: {
    sync: {
      button: 'Benarkan dan Sambung',
    },
  },
  streak: {
    notifications: {
      title: 'Hari ke-{{dayNumber}} cabaran anda!',
      body: 'Log hidangan hari ini — rentetan anda sedang menunggu',
    },
  },
  newYearChallenge: {
    day7Badge: 'Lencana Rentetan 7 Hari',
  },
  mealEdit: {
    continue: 'Teruskan',
    done: 'Selesai',
  },
  mealPlan: {
    activeTitle: 'Pelan Pemakanan Anda',
    logMeal: 'Log {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Contoh foto yang tidak baik',
  },
};
