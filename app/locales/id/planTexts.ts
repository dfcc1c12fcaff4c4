export const planTexts = {
  mealPlan: {
    navTitle: 'Rencana Makan',
    title: 'Rencana Anda sudah siap!',
    startPlan: 'Mulai Rencana',
    regenerate: 'Buat ulang rencana',
    regenerationsLeft: '(sisa {{count}})',
    nextPlanNotice: 'Rencana Anda berikutnya siap pada {{date}}',
    forecast: {
      loss: 'Perkiraan turun minggu ini ≈ {{value}} {{unit}}',
      gain: 'Perkiraan naik minggu ini ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Sarapan',
      lunch: 'Makan Siang',
      dinner: 'Makan Malam',
      snack: 'Camilan',
    },
    kcalTime: '{{kcal}} kkal • {{min}} mnt',
    swap: 'Ganti makanan ini',
    caloriesAndMacros: 'Kalori & Makro',
    ingredients: 'Bahan',
    instructions: 'Cara Membuat',
    prepTime: 'Waktu persiapan: {{count}} menit',
    toTaste: 'Secukupnya',
    banner: {
      title: 'Rencana Makan',
      promoTitle: 'Rencana makan Anda siap!',
      getPlan: 'Lihat Rencana',
      open: 'Buka rencana makan',
      dayComplete: 'Hari Ini Selesai',
      dayCompleteDescription: 'Semua makanan Anda untuk hari ini sudah tercatat',
    },
    push: {
      breakfast: 'Selamat pagi! Sarapan hari ini: {{name}}',
      lunch: 'Waktunya makan siang! Hari ini: {{name}}. Jangan lupa mencatat 🍽️',
      dinner: 'Rencana makan malam: {{name}}. Bagaimana hari Anda?',
      comeBack: 'Rencana makan Anda sudah menunggu',
      planEnding: 'Rencana baru Anda sudah siap! Lihat menu Anda untuk minggu ini',
    },
    activeTitle: 'Rencana Makan Anda',
    logMeal: 'Catat {{name}}',
  },
  yoga: {
    slimmingYoga: 'Yoga Pelangsing',
    warmUpsAndBreathing: 'Pemanasan dan Pernapasan',
    couplesForYou: 'Kelas untuk Anda',
    min: '{{value}} Menit',
    minBurnKcal: '{{time}} menit • Bakar {{kcalValue}} kkal',
    expectedResult: 'Hasil yang Diharapkan',
    startTraining: 'Mulai Latihan',
    exerciseList: 'Daftar Latihan',
    fullScreen: 'Video lebih nyaman ditonton dalam mode layar penuh',
    gotIt: 'Mengerti',
    alert: {
      title: 'Akhiri latihan?',
      description: 'Yakin ingin mengakhiri kelas ini?',
      no: 'Tidak, kembali',
      yes: 'Ya, saya yakin',
    },
    warmUp: {
      title: 'Pemanasan',
      subtitle: 'Rangkaian gerakan pemanasan',
      description:
        'Awal yang lembut untuk seluruh tubuh. Regangan dan tekukan perlahan membangunkan otot, melancarkan aliran limfa, dan memacu metabolisme Anda. Lakukan di pagi hari atau sebelum latihan yang lebih panjang.',
      results: {
        1: 'Menghangatkan otot Anda.',
        2: 'Melancarkan aliran limfa.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Teknik menarik perut dan pernapasan',
      description:
        'Teknik pernapasan klasik dari Hatha Yoga. Embuskan napas sepenuhnya, tahan, lalu tarik perut ke dalam dan ke atas di bawah rusuk. Berlatihlah saat perut kosong dan berhenti saat perlu udara. Jangan lakukan saat hamil atau jika Anda memiliki tekanan darah tinggi, penyakit jantung, tukak lambung atau usus, glaukoma, atau hernia.',
      results: {
        1: 'Memijat organ perut.',
        2: 'Melancarkan aliran darah ke perut.',
        3: 'Mengencangkan dinding perut.',
      },
    },
    agilityAndLightness: {
      title: 'Kelincahan dan Keringanan',
      subtitle: 'Menguatkan otot dan membersihkan tubuh',
      description:
        'Gerakan mengalir yang membawa tulang punggung Anda ke segala arah. Punggung, bahu, dan pinggul jadi lebih kuat, limfa terus mengalir, dan tubuh terasa lebih ringan. Bernapaslah teratur dan biarkan satu pose mengalir ke pose berikutnya.',
      results: {
        1: 'Meningkatkan kelenturan tulang punggung.',
        2: 'Menguatkan otot inti, punggung, bahu, dan pinggul.',
      },
    },
    strengthAndFlexibility: {
      title: 'Kekuatan dan Kelenturan',
      subtitle: 'Menguatkan dan memperkukuh otot',
      description:
        'Pose yang ditahan lebih lama membangun kekuatan, dan regangan di antaranya menjaga tubuh tetap lentur. Anda melatih otot inti, punggung, dan kaki tanpa alat apa pun. Pilih versi pose yang lebih mudah kapan pun Anda perlu.',
      results: {
        1: 'Menguatkan otot inti.',
        2: 'Meningkatkan kelenturan tulang punggung.',
        3: 'Melatih otot seluruh tubuh.',
      },
    },
    toneAndBalance: {
      title: 'Tonus Otot dan Keseimbangan',
      subtitle: 'Melatih koordinasi dan tonus otot',
      description:
        'Pose berdiri yang menuntut ketenangan dan pandangan yang mantap. Otot-otot kecil di telapak kaki, tungkai, dan perut belajar bekerja sama, dan seluruh tubuh Anda jadi lebih kencang. Goyah adalah bagian dari latihan.',
      results: {
        1: 'Melatih keseimbangan dan koordinasi.',
        2: 'Meningkatkan tonus otot di seluruh tubuh.',
        3: 'Menguatkan otot perut dan punggung.',
      },
    },
    balanceAndEndurance: {
      title: 'Keseimbangan dan Daya Tahan',
      subtitle: 'Menguatkan otot dan menambah daya tahan',
      description:
        'Kelas yang paling menantang. Pose satu kaki dan lunge silih berganti dengan sedikit istirahat. Ini melatih stamina, membuka pinggul, dan mempercepat metabolisme Anda. Jaga napas tetap pelan, dan tubuh Anda akan mengikuti.',
      results: {
        1: 'Meningkatkan stamina.',
        2: 'Melatih koordinasi dan keseimbangan.',
        3: 'Meningkatkan tonus otot.',
        4: 'Meningkatkan kelenturan sendi pinggul.',
      },
    },
  },
  statistics: {
    title: 'Statistik',
    daysOfTracking: 'Hari melacak kalori',
    daysWithGoal: 'Hari target tercapai',
    currentStreak: 'Streak saat ini',
    longestStreak: 'Streak terpanjang',
    dailyCalorieIntake: 'Asupan Kalori Harian',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Kalori Terbakar dari Aktivitas',
    dailyWaterIntake: 'Asupan Air Harian',
    waterGoal: 'Target Air',
    trackWater: 'Lacak Air',
    trackYourFirstWater: 'Catat air pertama yang Anda minum untuk melihat progres',
    trackActivity: 'Lacak Aktivitas',
    trackActivityDescription: 'Catat aktivitas pertama Anda untuk melihat progres',
    streaks: {
      title: 'Streak',
      modal: {
        title1: 'Apa itu streak?',
        title2: 'Mengapa streak penting?',
        title3: 'Bagaimana cara kerja streak?',
        description1:
          'Streak menghitung hari berturut-turut saat Anda mencatat makanan. Mulainya dari nol dan bertambah satu setiap hari Anda mencatat.',
        description2:
          'Streak membantu Anda menjaga rutinitas. Lama-lama, mencatat menjadi bagian dari hari Anda.',
        description3_1: 'Streak Anda dimulai dari makanan pertama yang Anda catat.',
        description3_2: 'Satu foto sudah cukup: foto makanan Anda, dan hari itu dihitung.',
        description3_3:
          'Setiap hari Anda mencatat menambah satu ke streak. Lewat sehari, streak kembali ke nol.',
        description3_4: 'Lupa sehari? Isi nanti, dan streak Anda tetap berlanjut.',
      },
    },
    yourStatsWillShow: 'Statistik Anda akan muncul di sini',
    trackYourFirstFood: 'Catat makanan pertama Anda untuk melihat progres',
  },
  streak: {
    title: 'hari beruntun',
    titleForOneDay: 'hari beruntun',
    description: 'Luar biasa! Setiap hari membawa Anda lebih dekat ke tujuan!',
    descriptionForZero: 'Ini tetap awal yang baik!',
    takeALook: 'Lihat',
    yourReward: 'Hadiah Anda',
    rewardSkin: 'Skin Kelinci untuk streak 7 hari',
    gotIt: 'Mengerti',
    notifications: {
      title: 'Hari ke-{{dayNumber}} tantangan Anda!',
      body: 'Catat makanan hari ini — streak Anda menunggu',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Lencana Catatan Hari Pertama',
    sevenDayStreakBadge: 'Lencana Streak 7 Hari',
    lastBadge: 'Lencana Terakhir',
    specialBadge: 'Lencana Spesial',
    infoDescription:
      'Tetap konsisten dan catat makanan Anda 7 hari berturut-turut untuk meraih Lencana Spesial ini!',
    newBadgeEarned: 'Lencana baru diraih',
    oneDayDescription:
      'Hebat! Anda meraih Lencana Catatan Hari Pertama. Bangun streak 7 hari untuk meraih Lencana Spesial berikutnya!',
    completedDescription:
      'Luar biasa! Anda meraih Lencana Streak 7 Hari. Bagikan progres Anda dan terus jaga kebiasaan ini!',
    oneDayModalDescription: 'Anda meraih lencana ini karena mencatat makanan pertama di Dovu',
    sevenDayModalDescription: 'Anda meraih Lencana ini karena mencatat 7 hari berturut-turut',
    day7Badge: 'Lencana Streak 7 Hari',
  },
  nutritionGoals: 'Target Nutrisi',
  foodPreferences: {
    title: 'Preferensi Makanan',
    eatingStyle: {
      title: 'Pola Makan',
      whatsYourEatingStyle: 'Bagaimana pola makan Anda?',
      Everything: 'Saya makan semuanya',
      Pescatarian: 'Pescatarian',
      Vegetarian: 'Vegetarian',
      Vegan: 'Vegan',
    },
    allergies: {
      title: 'Alergi & Intoleransi',
      anyAllergies: 'Punya alergi atau intoleransi makanan?',
      selectAllThatApply: 'Pilih semua yang sesuai',
      Lactose: 'Laktosa',
      Gluten: 'Gluten',
      Nuts: 'Kacang tanah & kacang pohon',
      none: 'Tidak ada',
    },
  },
  nutritionGoalsModal: {
    title: 'Makronutrien',
    total: 'Total',
    mustEqual100: 'Harus berjumlah 100%',
    calorieGoal: 'Target Kalori',
    updatedCalorieGoal: 'Target Kalori Baru',
    defaultGoal: 'Target default: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Simpan',
    currentKcal: 'Saat ini: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Notifikasi',
  },
  minKcal: '{{min}} menit • {{kcal}} kkal',
  updateRequest: {
    soft: {
      title: 'Versi baru tersedia',
      description: 'Kami menambahkan perbaikan dan fitur baru agar pengalaman Anda lebih baik',
    },
    hard: {
      title: 'Perbarui aplikasi ini',
      description: 'Versi terbaru diperlukan untuk peningkatan keamanan dan performa',
    },
    buttonTitle: 'Perbarui sekarang',
  },
  socialPromise: {
    promiseYourself: 'Berjanjilah pada diri sendiri',
    pledge:
      'Saya berjanji menghitung kalori dan tetap konsisten sampai mencapai berat yang saya inginkan',
    holdToConfirm: 'Tahan untuk konfirmasi',
  },
};
