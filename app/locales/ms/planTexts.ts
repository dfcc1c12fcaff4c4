export const planTexts = {
  mealPlan: {
    navTitle: 'Pelan Pemakanan',
    title: 'Pelan anda sudah sedia!',
    startPlan: 'Mulakan Pelan',
    regenerate: 'Jana semula pelan',
    regenerationsLeft: '({{count}} lagi)',
    nextPlanNotice: 'Pelan anda yang seterusnya akan sedia pada {{date}}',
    forecast: {
      loss: 'Jangkaan turun minggu ini ≈ {{value}} {{unit}}',
      gain: 'Jangkaan naik minggu ini ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Sarapan',
      lunch: 'Makan tengah hari',
      dinner: 'Makan malam',
      snack: 'Snek',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Gantikan hidangan ini',
    caloriesAndMacros: 'Kalori & Makro',
    ingredients: 'Bahan-bahan',
    instructions: 'Cara Penyediaan',
    prepTime: 'Masa penyediaan: {{count}} min',
    toTaste: 'Secukup rasa',
    banner: {
      title: 'Pelan Pemakanan',
      promoTitle: 'Pelan pemakanan anda sudah sedia!',
      getPlan: 'Lihat Pelan',
      open: 'Buka pelan pemakanan',
      dayComplete: 'Hari Ini Selesai',
      dayCompleteDescription: 'Semua hidangan anda untuk hari ini sudah dilog',
    },
    push: {
      breakfast: 'Selamat pagi! Sarapan hari ini: {{name}}',
      lunch: 'Masa makan tengah hari! Hari ini: {{name}}. Jangan lupa log 🍽️',
      dinner: 'Pelan makan malam: {{name}}. Bagaimana hari anda?',
      comeBack: 'Pelan pemakanan anda sedang menunggu',
      planEnding: 'Pelan baharu anda sudah sedia! Lihat hidangan anda untuk minggu ini',
    },
    activeTitle: 'Pelan Pemakanan Anda',
    logMeal: 'Log {{name}}',
  },
  yoga: {
    slimmingYoga: 'Yoga Pelangsingan',
    warmUpsAndBreathing: 'Pemanasan dan Pernafasan',
    couplesForYou: 'Kelas untuk Anda',
    min: '{{value}} Minit',
    minBurnKcal: '{{time}} min • Bakar {{kcalValue}} Kcal',
    expectedResult: 'Hasil yang Dijangka',
    startTraining: 'Mulakan Latihan',
    exerciseList: 'Senarai Senaman',
    fullScreen: 'Video lebih selesa ditonton dalam mod skrin penuh',
    gotIt: 'Faham',
    alert: {
      title: 'Tamatkan latihan?',
      description: 'Adakah anda pasti mahu menamatkan kelas ini?',
      no: 'Tidak, kembali',
      yes: 'Ya, saya pasti',
    },
    warmUp: {
      title: 'Pemanasan',
      subtitle: 'Rangkaian gerakan pemanasan',
      description:
        'Permulaan yang lembut untuk seluruh badan. Regangan dan bengkokan perlahan membangunkan otot, melancarkan aliran limfa dan merangsang metabolisme anda. Lakukannya pada waktu pagi, atau sebelum latihan yang lebih panjang.',
      results: {
        1: 'Memanaskan otot anda.',
        2: 'Melancarkan aliran limfa.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Teknik menarik perut dan pernafasan',
      description:
        'Teknik pernafasan klasik daripada Hatha Yoga. Hembus nafas sepenuhnya, tahan, dan tarik perut ke dalam dan ke atas di bawah rusuk. Berlatih ketika perut kosong dan berhenti apabila anda perlukan udara. Jangan lakukannya semasa hamil atau jika anda menghidap tekanan darah tinggi, penyakit jantung, ulser, glaukoma atau hernia.',
      results: {
        1: 'Mengurut organ abdomen.',
        2: 'Melancarkan aliran darah ke abdomen.',
        3: 'Menegangkan dinding abdomen.',
      },
    },
    agilityAndLightness: {
      title: 'Ketangkasan dan Keringanan',
      subtitle: 'Menguatkan otot dan membersihkan badan',
      description:
        'Pergerakan mengalir yang membawa tulang belakang anda ke setiap arah. Belakang, bahu dan pinggul menjadi lebih kuat, limfa terus mengalir dan badan terasa lebih ringan. Bernafas dengan sekata dan biarkan satu posisi mengalir ke posisi seterusnya.',
      results: {
        1: 'Meningkatkan kelenturan tulang belakang.',
        2: 'Menguatkan otot teras, belakang, bahu dan pinggul.',
      },
    },
    strengthAndFlexibility: {
      title: 'Kekuatan dan Kelenturan',
      subtitle: 'Menguatkan dan mengukuhkan otot',
      description:
        'Posisi yang ditahan lebih lama membina kekuatan, dan regangan di antaranya mengekalkan kelenturan badan. Anda melatih otot teras, belakang dan kaki tanpa sebarang alat. Pilih versi posisi yang lebih mudah apabila perlu.',
      results: {
        1: 'Menguatkan otot teras.',
        2: 'Meningkatkan kelenturan tulang belakang.',
        3: 'Memperbaiki otot seluruh badan.',
      },
    },
    toneAndBalance: {
      title: 'Ton Otot dan Keseimbangan',
      subtitle: 'Memperbaiki koordinasi dan ton otot',
      description:
        'Posisi berdiri yang memerlukan ketenangan dan pandangan yang tetap. Otot-otot kecil di tapak kaki, kaki dan perut belajar bekerjasama, dan seluruh badan anda menjadi lebih tegap. Bergoyang ialah sebahagian daripada latihan.',
      results: {
        1: 'Membina keseimbangan dan koordinasi yang lebih baik.',
        2: 'Meningkatkan ton otot seluruh badan.',
        3: 'Menguatkan otot perut dan belakang.',
      },
    },
    balanceAndEndurance: {
      title: 'Keseimbangan dan Daya Tahan',
      subtitle: 'Menguatkan otot dan menambah daya tahan',
      description:
        'Kelas yang paling mencabar. Posisi atas satu kaki dan lunge silih berganti dengan sedikit rehat. Ini melatih stamina, membuka pinggul dan mempercepat metabolisme anda. Pastikan nafas perlahan, dan badan anda akan mengikut.',
      results: {
        1: 'Meningkatkan stamina.',
        2: 'Memperbaiki koordinasi dan keseimbangan.',
        3: 'Menguatkan ton otot badan.',
        4: 'Meningkatkan kelenturan sendi pinggul.',
      },
    },
  },
  statistics: {
    title: 'Statistik',
    daysOfTracking: 'Hari menjejaki kalori',
    daysWithGoal: 'Hari sasaran dicapai',
    currentStreak: 'Rentetan semasa',
    longestStreak: 'Rentetan terpanjang',
    dailyCalorieIntake: 'Pengambilan Kalori Harian',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Kalori Dibakar daripada Aktiviti',
    dailyWaterIntake: 'Pengambilan Air Harian',
    waterGoal: 'Sasaran Air',
    trackWater: 'Jejak Air',
    trackYourFirstWater: 'Log air pertama yang anda minum untuk melihat kemajuan',
    trackActivity: 'Jejak Aktiviti',
    trackActivityDescription: 'Log aktiviti pertama anda untuk melihat kemajuan',
    streaks: {
      title: 'Rentetan',
      modal: {
        title1: 'Apakah rentetan?',
        title2: 'Mengapakah rentetan penting?',
        title3: 'Bagaimanakah rentetan berfungsi?',
        description1:
          'Rentetan mengira hari berturut-turut anda log hidangan. Ia bermula dari sifar dan bertambah satu setiap hari anda log makanan anda.',
        description2:
          'Rentetan membantu anda mengekalkan rutin. Lama-kelamaan, log menjadi sebahagian daripada hari anda.',
        description3_1: 'Rentetan anda bermula dengan hidangan pertama yang anda log.',
        description3_2: 'Satu foto sudah cukup: ambil gambar hidangan anda, dan hari itu dikira.',
        description3_3:
          'Setiap hari anda log menambah satu pada rentetan anda. Terlepas sehari, ia kembali ke sifar.',
        description3_4: 'Terlupa sehari? Isi kemudian, dan rentetan anda diteruskan.',
      },
    },
    yourStatsWillShow: 'Statistik anda akan muncul di sini',
    trackYourFirstFood: 'Log hidangan pertama anda untuk melihat kemajuan',
  },
  streak: {
    title: 'hari berturut-turut',
    titleForOneDay: 'hari berturut-turut',
    description: 'Hebat! Setiap hari membawa anda lebih dekat kepada matlamat!',
    descriptionForZero: 'Ini tetap permulaan yang baik!',
    takeALook: 'Lihat',
    yourReward: 'Ganjaran Anda',
    rewardSkin: 'Skin Bunny untuk Rentetan 7 Hari',
    gotIt: 'Faham',
    notifications: {
      title: 'Hari ke-{{dayNumber}} cabaran anda!',
      body: 'Log hidangan hari ini — rentetan anda sedang menunggu',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Lencana Log Hari 1',
    sevenDayStreakBadge: 'Lencana Rentetan 7 Hari',
    lastBadge: 'Lencana Terakhir',
    specialBadge: 'Lencana Istimewa',
    infoDescription:
      'Kekal konsisten dan log hidangan anda 7 hari berturut-turut untuk mendapat Lencana Istimewa ini!',
    newBadgeEarned: 'Lencana baharu diperoleh',
    oneDayDescription:
      'Hebat! Anda telah memperoleh Lencana Log Hari 1. Bina rentetan 7 hari untuk mendapat Lencana Istimewa seterusnya!',
    completedDescription:
      'Syabas! Anda telah memperoleh Lencana Rentetan 7 Hari. Kongsi kemajuan anda dan teruskan tabiat ini!',
    oneDayModalDescription: 'Anda memperoleh lencana ini kerana log hidangan pertama anda di Dovu',
    sevenDayModalDescription: 'Anda memperoleh Lencana ini kerana log 7 hari berturut-turut',
    day7Badge: 'Lencana Rentetan 7 Hari',
  },
  nutritionGoals: 'Sasaran Nutrisi',
  foodPreferences: {
    title: 'Pilihan Makanan',
    eatingStyle: {
      title: 'Gaya Pemakanan',
      whatsYourEatingStyle: 'Apakah gaya pemakanan anda?',
      Everything: 'Saya makan semua',
      Pescatarian: 'Peskatarian',
      Vegetarian: 'Vegetarian',
      Vegan: 'Vegan',
    },
    allergies: {
      title: 'Alahan & Intoleransi',
      anyAllergies: 'Ada alahan atau intoleransi makanan?',
      selectAllThatApply: 'Pilih semua yang berkenaan',
      Lactose: 'Laktosa',
      Gluten: 'Gluten',
      Nuts: 'Kacang tanah & pokok',
      none: 'Tiada',
    },
  },
  nutritionGoalsModal: {
    title: 'Makronutrien',
    total: 'Jumlah',
    mustEqual100: 'Mesti berjumlah 100%',
    calorieGoal: 'Sasaran Kalori',
    updatedCalorieGoal: 'Sasaran Kalori Dikemas Kini',
    defaultGoal: 'Sasaran Lalai: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Simpan',
    currentKcal: 'Semasa: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Pemberitahuan',
  },
  minKcal: '{{min}} minit • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Versi baharu tersedia',
      description: 'Kami telah menambah penambahbaikan dan ciri baharu untuk pengalaman lebih baik',
    },
    hard: {
      title: 'Sila kemas kini aplikasi',
      description: 'Versi terkini diperlukan untuk penambahbaikan keselamatan dan prestasi',
    },
    buttonTitle: 'Kemas kini sekarang',
  },
  socialPromise: {
    promiseYourself: 'Berjanji pada diri sendiri',
    pledge:
      'Saya berjanji untuk mengira kalori dan kekal di landasan sehingga mencapai berat yang saya ingini',
    holdToConfirm: 'Tekan lama untuk sahkan',
  },
};
