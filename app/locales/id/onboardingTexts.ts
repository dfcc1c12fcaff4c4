export const onboardingTexts = {
  onboarding: {
    next: 'Lanjut',
    skip: 'Lewati',
    pagesUpdated: {
      intro: {
        title: 'Pelacak Nutrisi Dovu',
        description: 'Foto makanan Anda, dan kalori serta makronya langsung tercatat.',
        subDescription: 'Tanpa perlu mengetik!',
        thatGood: 'Mantap!',
        alreadyHaveAccount: 'Sudah punya akun?',
        signIn: 'Masuk',
      },
      gender: {
        title: 'Pilih jenis kelamin Anda',
        description:
          'Informasi ini membantu kami memperkirakan kebutuhan kalori dengan lebih akurat',
        male: 'Pria',
        female: 'Wanita',
        preferNotToAnswer: 'Memilih tidak menjawab',
      },
      activityLevel: {
        title: 'Seberapa aktif hari-hari Anda biasanya?',
        description: 'Ini membantu kami memperkirakan kalori yang dibakar tubuh Anda setiap hari',
        sedentary: {
          title: 'Kebanyakan duduk',
          description: 'Kerja di meja, sedikit bergerak',
        },
        lowActive: {
          title: 'Aktivitas ringan',
          description: 'Sedikit jalan kaki, belanja, pekerjaan rumah',
        },
        active: {
          title: 'Aktif',
          description: 'Hampir seharian berdiri atau berjalan',
        },
        veryActive: {
          title: 'Sangat aktif',
          description: 'Kerja fisik atau latihan berat setiap hari',
        },
      },
      before: {
        title: 'Pernahkah Anda melacak kalori?',
        tried: 'Sudah pernah mencoba',
        never: 'Belum pernah',
        stillDoing: 'Sedang saya lakukan',
      },
      goal: {
        title: 'Apa tujuan utama Anda?',
        loseWeight: 'Menurunkan Berat',
        maintainCurrentWeight: 'Menjaga Berat',
        gainWeight: 'Menaikkan Berat',
      },
      motivation: {
        title: 'Apa yang ingin Anda tingkatkan?',
        lookBetter: 'Tampil lebih baik',
        feelMoreConfident: 'Lebih percaya diri',
        improveOverallHealth: 'Lebih sehat secara keseluruhan',
        haveMoreEnergy: 'Lebih berenergi',
        reduceStress: 'Mengurangi stres',
        supportMyImmuneHealth: 'Menjaga daya tahan tubuh',
        improveFocusAndClarity: 'Lebih fokus dan jernih berpikir',
        detoxAndReset: 'Detoks dan reset',
        prepareForSpecialEvent: 'Bersiap untuk acara istimewa',
      },
      weAreHere: {
        title: 'Kami ada untuk Anda!',
        soundsGreat: 'Kedengarannya bagus',
        description:
          'Ada hari yang mudah, ada juga yang tidak. Kami menemani Anda di keduanya, sampai tujuan Anda tercapai.',
      },
      longTerm: {
        title: 'Dovu memberi efek jangka panjang',
        subDescription: '80% pengguna Dovu tetap menjaga progresnya bahkan setelah enam bulan',
      },
      birthday: {
        title: 'Tahun berapa Anda lahir?',
        description: 'Dengan usia Anda, kami bisa menyesuaikan rencana puasa khusus untuk Anda',
      },
      units: {
        title: 'Satuan apa yang Anda pakai?',
        description: 'Sistem satuan yang Anda pilih berlaku untuk semua ukuran di aplikasi',
        metric: 'Metrik (m, kg, ml)',
        imperial: 'Imperial (ft, lb, fl oz)',
      },
      height: {
        title: 'Berapa tinggi Anda?',
        description: 'Perkiraan saja sudah cukup',
      },
      weight: {
        title: 'Berapa berat Anda?',
        description: 'Perkiraan saja sudah cukup',
      },
      targetWeight: {
        title: 'Masukkan target berat Anda',
        description: 'Ini memudahkan Anda melacak progres',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Turun <highlight>{{value}}</highlight> adalah target yang realistis — dan lebih mudah dari yang Anda kira',
          gainWeight:
            'Naik <highlight>{{value}}</highlight> adalah target yang realistis — dan lebih mudah dari yang Anda kira',
          maintainCurrentWeight:
            'Bertahan di <highlight>{{value}}</highlight> lebih mudah dari yang Anda kira',
        },
        description:
          '92% pengguna mengatakan progres mereka dengan Dovu terasa nyata dan hasilnya bertahan',
        imReadyToStart: 'Saya Siap Mulai',
      },
      workouts: {
        title: 'Seberapa sering Anda berolahraga?',
        description:
          'Ini membantu kami menghitung kebutuhan kalori harian Anda dengan lebih akurat',
        regularly: {
          title: 'Rutin',
          description: '3–5 kali seminggu atau lebih',
        },
        sometimes: {
          title: 'Kadang-kadang',
          description: '1–2 kali seminggu',
        },
        rarelyOrNever: {
          title: 'Jarang atau tidak pernah',
          description: 'Kurang dari sekali seminggu',
        },
      },
      speed: {
        titles: {
          default: 'Seberapa cepat Anda ingin mencapai target?',
          maintainCurrentWeight: 'Berat Anda wajar bila naik turun',
        },
        sliderTitles: {
          loseWeight: 'Laju penurunan berat per minggu',
          gainWeight: 'Laju kenaikan berat per minggu',
        },
        slow: 'Lambat',
        recommended: 'Disarankan',
        optimal: 'Optimal',
        fast: 'Cepat',
        dangerous: 'Berbahaya',
        notes: {
          loseWeight:
            'Turun {{value}} per minggu adalah laju yang aman dan bisa dijaga bagi kebanyakan orang',
          gainWeight:
            'Kenaikan berat yang cepat ({{value}}/minggu) memberi hasil lebih cepat, tetapi bisa menambah lemak tubuh',
          maintainCurrentWeight:
            'Berat bisa berubah {{value}} dalam seminggu. Bagi orang sehat, ini normal dan bukan berarti lemak bertambah atau berkurang',
        },
      },
      addCalories: {
        title: 'Perlu kami sesuaikan kalori saat Anda berolahraga?',
        description: 'Ini mencegah Anda kurang makan di hari-hari aktif',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Dengan pendampingan, berat turun lebih banyak daripada sendirian',
          gainWeight: 'Dengan pendampingan, berat naik lebih banyak daripada sendirian',
          maintainCurrentWeight:
            'Dengan pendampingan, menjaga berat dua kali lebih mudah daripada sendirian',
        },
        description:
          'Anggota kami bercerita bahwa aplikasi ini membantu mereka menurunkan berat untuk jangka panjang.',
        note: 'Dovu membantu Anda mengikuti rencana dan tetap konsisten',
        goingSoloDesc: 'Sendirian',
        withDovuDesc: 'Bersama Dovu',
      },
      trackNutrition: {
        title: 'Seberapa konsisten Anda ingin melakukannya?',
        description: 'Streak pendek pun membangun kebiasaan yang kuat',
        days50: {
          title: '50 hari berturut-turut',
          description: 'Luar biasa',
        },
        days30: {
          title: '30 hari berturut-turut',
          description: 'Hebat',
        },
        days14: {
          title: '14 hari berturut-turut',
          descriptionUpd: 'Keren',
        },
        days7: {
          title: '7 hari berturut-turut',
          description: 'Bagus',
        },
      },
      habit: {
        title: 'Konsistensi membangun kebiasaan',
        description:
          'Pilih satu waktu untuk mencatat, lalu jaga setiap hari. Tak lama lagi rasanya sebiasa menyikat gigi.',
        gotIt: 'Mengerti!',
      },
      trackMeals: {
        title: 'Bagaimana Anda ingin mencatat makanan?',
        everyMeal: {
          title: 'Setiap kali makan',
          description: 'Termasuk camilan dan minuman',
        },
        onlyMainMeals: {
          title: 'Hanya makanan utama',
          description: 'Sarapan, makan siang, dan makan malam',
        },
        whenIRemember: {
          title: 'Kalau saya ingat',
          description: 'Satu atau dua pengingat akan membantu',
        },
        occasionally: {
          title: 'Sesekali',
          description: 'Sekadar mengecek dari waktu ke waktu',
        },
      },
      ultimateChoice: {
        title: 'Lebih dari <highlight>200 JUTA</highlight> catatan makanan melatih AI Dovu',
        description: 'Catatan pengguna nyata membuat perkiraan kalori Dovu 92% akurat',
      },
      badEatingHabits: {
        title: 'Kebiasaan mana yang ingin Anda perbaiki?',
        iLoveChocolateAndCandy: 'Saya suka banget cokelat dan permen',
        sodaIsMyBestFriend: 'Soda adalah sahabat saya',
        iConsumeALotOfSaltyFood: 'Saya sering makan yang asin-asin',
        imAMidnightSnacker: 'Saya suka ngemil tengah malam',
        junkFoodIsMyGuiltyPleasure: 'Junk food adalah guilty pleasure saya',
        iEatWheneverIFeelBad: 'Saya makan setiap kali merasa sedih',
        iTendToOvereat: 'Saya cenderung makan berlebihan',
        iWantsSayNoToADrink: 'Saya sulit menolak minuman beralkohol',
        noneOfTheAbove: 'Tidak ada yang sesuai',
      },
      dietType: {
        title: 'Apa jenis diet Anda?',
        description: 'Ini dipakai untuk menyesuaikan rencana khusus Anda',
        balanced: {
          title: 'Seimbang',
          description: 'Sedikit dari semuanya, tanpa pantangan',
        },
        lowCarb: {
          title: 'Rendah karbohidrat',
          description: 'Lebih sedikit roti, pasta, dan gula',
        },
        keto: {
          title: 'Keto',
          description: 'Hampir tanpa karbohidrat, banyak lemak',
        },
        highProtein: {
          title: 'Tinggi protein',
          description: 'Lebih banyak daging, ikan, telur, dan kacang',
        },
        lowFat: {
          title: 'Rendah lemak',
          description: 'Makanan rendah lemak, sedikit minyak dan mentega',
        },
        vegetarian: {
          title: 'Vegetarian',
          description: 'Tanpa daging atau ikan',
        },
        balancedDescription: 'Mudah dijalani, di rumah maupun saat makan di luar',
        lowCarbDescription: 'Energi stabil, dengan lebih sedikit makanan manis dan pati',
        ketoDescription: 'Rencana ketat bagi yang tidak merindukan roti',
        highProteinDescription: 'Kenyang lebih lama dan baik untuk otot',
        lowFatDescription: 'Makanan lebih ringan dengan porsi lebih besar',
      },
      dietaryRestriction: {
        title: 'Apakah Anda punya pantangan makanan yang perlu kami ketahui?',
        lactoseFree: 'Bebas laktosa',
        sugarFree: 'Bebas gula',
        glutenFree: 'Bebas gluten',
        nutFree: 'Bebas kacang tanah & pohon',
        none: 'Tidak ada',
      },
      clock: {
        title: 'Cara kita makan sama pentingnya dengan waktunya',
        description:
          'Dengan jam makan teratur, Anda duduk di meja makan dalam keadaan lapar, bukan kelaparan.',
        gotIt: 'Mengerti!',
      },
      countMeals: {
        title: 'Berapa kali Anda makan dalam sehari?',
      },
      fasting: {
        title: 'Sudah pernah mencoba puasa intermiten?',
        yeahIMDoingItNow: 'Ya, sedang saya jalani',
        yeahTriedItButNotAnymore: 'Ya, pernah, tapi sekarang tidak lagi',
        noButSoundsCool: 'Belum, tapi kedengarannya menarik',
        nopeNoIdeaWhatThatIs: 'Belum, saya tidak tahu apa itu',
        nopeAndIMNotInterested: 'Belum, dan saya tidak tertarik',
      },
      mealRouting: {
        title: 'Kapan biasanya Anda makan pertama dan terakhir dalam sehari?',
        firstMeal: 'Makan pertama',
        lastMeal: 'Makan terakhir',
      },
      where: {
        title: 'Apakah Anda makan di luar?',
        onlyAtHome: 'Hanya di rumah',
        sometimes: 'Kadang-kadang',
        often: 'Sering',
      },
      notification: {
        title: 'Capai tujuan Anda lebih cepat dan mudah 🚀',
        allowNotifications: 'Izinkan Notifikasi',
        description:
          'Satu pengingat singkat di jam makan sudah cukup agar Anda terus mencatat. Aktifkan pengingat, dan kami akan mengirimkannya.',
      },
      magic: {
        title: 'Menyusun program Anda',
        customizingHealthPlan: 'Menyesuaikan rencana kesehatan',
        applyingBmrFormula: 'Menerapkan rumus BMR',
        estimatingYourMetabolicAge: 'Memperkirakan usia metabolik Anda',
        finalizingResults: 'Merampungkan hasil',
      },
      personalPlan: {
        title: 'Selamat!',
        description: 'Rencana kesehatan pribadi Anda sudah siap!',
        youCanReach: 'Anda bisa mencapai',
        reachDate: '{{value}} pada {{date}}!',
        kcalDay: 'kkal / hari',
        carbsPercent: 'Karbohidrat ({{value}}%)',
        proteinPercent: 'Protein ({{value}}%)',
        fatPercent: 'Lemak ({{value}}%)',
        youCanEditThisAnytime: 'Anda bisa mengubahnya kapan saja',
        howToReachYourGoals: 'Cara mencapai tujuan Anda',
        howToKeepYourWeight: 'Cara menjaga berat badan Anda',
        youSeePositiveEffects: 'Anda akan segera merasakan manfaatnya bagi kesehatan',
        letsGetStarted: 'Ayo Mulai!',
        trackYourFood: 'Catat makanan Anda — jadikan kebiasaan',
        followYourDailyCalorieRecommendation: 'Ikuti anjuran kalori harian Anda',
        balanceYourCarbs: 'Seimbangkan karbohidrat, protein, dan lemak',
        reducedRiskOfDiabetes:
          'Makan sehat dan lebih banyak bergerak bisa menurunkan risiko diabetes tipe 2',
      },
      cheatMeal: {
        title: 'Mau makan sedikit lebih banyak di akhir pekan?',
        description:
          'Terkadang cheat meal di akhir pekan membuat Anda lebih mudah menjaga tujuan. Ini sekadar ide <bold>— rencana Anda, aturan Anda!</bold>',
        saturdaysSundays: 'Ya, setiap Sabtu dan Minggu',
        fridaysSaturdaysSundays: 'Ya, setiap Jumat, Sabtu, dan Minggu',
        fridaysSaturdays: 'Ya, setiap Jumat dan Sabtu',
        noIdRatherNot: 'Tidak, lebih baik jangan',
        notSureMaybe: 'Belum yakin, mungkin',
      },
      weekdays: {
        title: 'Tenang, kami bantu Anda tetap di jalur!',
        description:
          'Di akhir pekan, target kalori Anda lebih tinggi jika rencana Anda memungkinkan, jadi nikmati waktu libur Anda! Dengan begitu, menurunkan berat butuh waktu lebih lama.',
        keepingDescription:
          'Jika rencana Anda memungkinkan, target kalori Anda lebih tinggi di akhir pekan dan sedikit lebih rendah di hari lain. Nikmati waktu libur Anda!',
        gainingDescription:
          'Di akhir pekan, target kalori Anda lebih tinggi, jadi nikmati waktu libur Anda!',
        cool: 'Oke',
        weekendCalorieGoals: 'Target kalori akhir pekan',
      },
      review: {
        title: 'Dukung kami dengan ulasan Anda',
        appRatingBadge: {
          title: 'Nilai keseluruhan di toko aplikasi',
          description: '100k+ ulasan aplikasi',
        },
        subtitle: 'Dovu dibuat untuk orang seperti Anda',
        description: 'Dipercaya oleh 3.000.000+ pengguna',
        textOne:
          'Dulu saya selalu menyerah mengisi buku harian makanan setelah tiga hari. Sekarang tinggal foto 📸 dan makan siang saya tercatat! Tanpa menimbang, tanpa mencari-cari. Saya ketagihan!',
        textTwo:
          'Pencatatan foto Dovu bahkan bisa mengenali semur buatan nenek saya! Sesekali saya betulkan satu bahan, beres. Sekarang sekeluarga pakai ini.',
        textThree:
          'Saya foto piring saya sebelum suapan pertama — cuma itu! Hanya beberapa detik. Akhirnya saya tahu apa yang saya makan.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Seberapa sering Anda makan makanan kaya serat minggu lalu?',
        everyDay: 'Setiap hari',
        aFewTimes: 'Beberapa kali',
        rarely: 'Jarang',
        hardToRemember: 'Sulit diingat',
      },
      energyDipsFrequency: {
        title: 'Apakah Anda sering tiba-tiba lemas?',
        daily: 'Setiap hari',
        fewTimesWeek: 'Beberapa kali seminggu',
        rarely: 'Jarang',
        notSure: 'Tidak yakin',
      },
      wakeRested: {
        title: 'Apakah Anda bangun dengan tubuh segar?',
        almostAlways: 'Hampir selalu',
        often: 'Sering',
        sometimes: 'Kadang-kadang',
        rarely: 'Jarang',
        never: 'Tidak pernah',
      },
      dietAffectsSleep: {
        title: 'Apakah pola makan memengaruhi tidur Anda?',
        yes: 'Ya',
        sometimes: 'Kadang-kadang',
        no: 'Tidak',
        dontKnow: 'Saya tidak tahu',
      },
      goalApproach: {
        title: 'Bagaimana Anda ingin mencapai tujuan?',
        onMyOwn: 'Sendiri',
        withPartner: 'Bersama pasangan',
        inGroup: 'Bersama kelompok',
        notSureYet: 'Belum yakin',
      },
      healthData: {
        button: 'Aktifkan Sinkronisasi',
        later: 'Nanti',
        descriptionAndroid:
          'Hubungkan dengan Health Connect untuk melacak aktivitas, langkah, dan kalori terbakar secara otomatis — data Anda jadi akurat, pola makan lebih terkendali, dan tujuan lebih cepat tercapai',
      },
      healthConditions: {
        title: 'Apakah Anda memiliki salah satu kondisi berikut?',
        description: 'Jika ada, tunjukkan rencana Anda kepada dokter sebelum mulai',
        depression: 'Depresi / gangguan kecemasan',
        highBloodPressure: 'Tekanan darah tinggi',
        highCholesterol: 'Kolesterol tinggi',
        heartDesease: 'Penyakit jantung',
        other: 'Lainnya',
        noneOfTheAbove: 'Tidak ada yang sesuai',
      },
      diabetes: {
        title: 'Pernahkah Anda didiagnosis menderita diabetes?',
        type1: 'Tipe 1',
        type2: 'Tipe 2',
        preDiabetes: 'Pradiabetes',
        no: 'Tidak',
      },
      weightLossMedication: {
        title: 'Apakah Anda sedang memakai obat penurun berat badan?',
        description: 'Seperti Ozempic, Wegovy, atau sejenisnya',
        yes: 'Ya',
        no: 'Tidak',
        consideringIt: 'Sedang dipertimbangkan',
      },
      eatingDisorder: {
        title: 'Apakah Anda saat ini didiagnosis mengalami gangguan makan?',
        description: 'Termasuk bulimia, anoreksia, atau sejenisnya',
        yes: 'Ya',
        no: 'Tidak',
      },
      empathy: {
        title: 'Terima kasih sudah berbagi',
        description:
          'Rencana Anda dibentuk oleh tubuh dan tujuan Anda; tunjukkan juga kepada dokter Anda. Dovu membantu Anda membangun kebiasaan yang lebih sehat, setiap kali makan.',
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
    mini: {
      intro: {
        title: 'Anda sudah masuk!\nSekarang selesaikan rencana Anda',
        description: 'Kami perlu beberapa detail lagi untuk menyiapkan profil Anda',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Kamera Anda kini pelacak nutrisi',
        },
        longTerm: {
          title: 'Lupakan hitung manual.\nCukup foto makanan Anda.',
          description:
            'Tak perlu lagi menimbang, mencari, atau mengetik — Dovu mencatat kalori dan makro dari satu foto',
        },
        unhealthyHealthy: {
          title: '“Tidak sehat” tak selalu berarti lebih banyak kalori',
          description:
            'Dovu menunjukkan isi makanan Anda yang sebenarnya — jadi Anda tetap bisa makan yang tadinya Anda kira harus ditinggalkan',
        },
        weAreHere: {
          title: 'pengguna Dovu tetap di jalurnya setelah enam bulan',
          footnote: 'Berdasarkan survei pengguna Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Tujuan & Fokus',
    bodyData: 'Data tubuh',
    lifestyle: 'Gaya hidup',
    eatingHabits: 'Kebiasaan makan',
  },
  gotIt: 'Mengerti',
  custom: 'Khusus',
  barrierDifficulties: {
    question1: {
      title: 'Apa yang paling sulit bagi Anda dalam makan sehat?',
      foodCravings: 'Ngidam makanan',
      lateNightSnacking: 'Ngemil larut malam',
      unhealthyHabits: 'Kebiasaan tidak sehat',
      test: 'Coba',
    },
    question2: {
      title: 'Apa yang paling menyulitkan Anda untuk konsisten?',
      busySchedule: 'Jadwal yang padat',
      tooManyRestrictions: 'Terlalu banyak larangan',
      lackOfSupport: 'Kurang dukungan',
    },
    question3: {
      title: 'Apa tantangan terbesar Anda?',
      lackOfTime: 'Tidak cukup waktu',
      cravings: 'Ngidam',
      stayingConsistent: 'Tetap konsisten',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Makanan manis apa yang paling sulit Anda kurangi?',
      sodaOrSweetDrinks: 'Soda atau minuman manis',
      junkFoodSnacks: 'Camilan tidak sehat',
      chocolateAndCandy: 'Cokelat dan permen',
    },
    question2: {
      title: 'Kebiasaan mana yang paling mirip dengan Anda?',
      saltySnackCravings: 'Ngidam camilan asin',
      lateNightSnacking: 'Ngemil larut malam',
      eatingWhenStressed: 'Makan saat saya stres',
    },
    question3: {
      title: 'Apa yang paling sering Anda alami?',
      tendToOvereat: 'Saya sering makan lebih banyak dari niat awal',
      portionsGetTooBig: 'Porsi saya sering lebih besar dari yang saya perlukan',
      snackTooOften: 'Saya terlalu sering ngemil',
    },
    question4: {
      title: 'Seberapa sering Anda minum alkohol?',
      alcoholOften: 'Sering',
      alcoholSometimes: 'Kadang-kadang',
      alcoholRarelyOrNever: 'Jarang atau tidak pernah',
    },
  },
  eatingOutChallenge: {
    title: 'Apa yang paling sulit saat Anda makan di luar?',
    fewHealthy: 'Sedikit pilihan sehat',
    nothingFine: 'Tidak ada, aman-aman saja',
    notKnowingCalories: 'Tidak tahu kalorinya',
    portionsTooBig: 'Porsinya terlalu besar',
  },
  calorieGuessing: {
    title: 'Seberapa mudah bagi Anda menebak kalori makanan?',
    haveNoIdea: 'Saya tidak tahu sama sekali',
    easy: 'Mudah',
    moreOrLess: 'Lumayan',
    hard: 'Sulit',
  },
  orderingStyle: {
    title: 'Saat memesan makanan, bagaimana Anda memilih?',
    balance: 'Saya menyeimbangkan rasa dan kesehatan',
    healthiestOption: 'Saya memilih yang paling sehat',
    goForTaste: 'Saya mengutamakan rasa',
    dependsOnMood: 'Tergantung suasana hati',
  },
  alcoholRegularity: {
    title: 'Seberapa sering Anda minum alkohol?',
    moreThanOnce: 'Lebih dari sekali seminggu',
    fewAMonth: 'Beberapa kali sebulan',
    fewAYear: 'Beberapa kali setahun',
    doNotRemember: 'Tidak ingat kapan terakhir kali',
  },
  alcoholAmount: {
    title: 'Kalau minum alkohol, biasanya seberapa banyak?',
    oneDrink: 'Satu gelas saja',
    twoToThree: 'Dua atau tiga gelas',
    more: 'Lebih dari itu',
    doNotDrink: 'Saya tidak minum alkohol',
  },
  alcoholInsight: {
    title: 'Alkohol dihitung dua kali',
    subtitle:
      'Alkohol menambah kalori dari minumannya dan dari makanan yang menyertainya. Keduanya mudah terlewat.',
    note: 'Sumber: Kwok dkk., British Journal of Nutrition (2019)',
  },
};
