export const onboardingTexts = {
  onboarding: {
    next: 'Seterusnya',
    skip: 'Langkau',
    pagesUpdated: {
      intro: {
        title: 'Dovu Penjejak Nutrisi',
        description: 'Ambil gambar hidangan anda, dan kalori serta makronya terus dilog.',
        subDescription: 'Tak perlu isi secara manual!',
        thatGood: 'Bagus!',
        alreadyHaveAccount: 'Sudah ada akaun?',
        signIn: 'Log Masuk',
      },
      gender: {
        title: 'Pilih jantina anda',
        description: 'Maklumat ini membantu kami menganggar keperluan kalori dengan lebih tepat',
        male: 'Lelaki',
        female: 'Perempuan',
        preferNotToAnswer: 'Saya lebih suka tidak menjawab',
      },
      activityLevel: {
        title: 'Seaktif mana hari biasa anda?',
        description: 'Ini membantu kami menganggar kalori yang dibakar badan anda setiap hari',
        sedentary: {
          title: 'Kebanyakannya duduk',
          description: 'Kerja di meja, kurang bergerak',
        },
        lowActive: {
          title: 'Pergerakan ringan',
          description: 'Berjalan sedikit, membeli-belah, kerja rumah',
        },
        active: {
          title: 'Aktif',
          description: 'Berdiri atau berjalan hampir sepanjang hari',
        },
        veryActive: {
          title: 'Sangat aktif',
          description: 'Kerja fizikal atau latihan berat setiap hari',
        },
      },
      before: {
        title: 'Pernahkah anda menjejaki kalori?',
        tried: 'Saya pernah cuba',
        never: 'Tidak pernah',
        stillDoing: 'Saya sedang melakukannya',
      },
      goal: {
        title: 'Apa matlamat utama anda?',
        loseWeight: 'Turunkan berat badan',
        maintainCurrentWeight: 'Kekalkan berat badan saya',
        gainWeight: 'Tambah berat badan',
      },
      motivation: {
        title: 'Apa yang anda mahu perbaiki?',
        lookBetter: 'Nampak lebih menarik',
        feelMoreConfident: 'Rasa lebih yakin',
        improveOverallHealth: 'Lebih sihat secara keseluruhan',
        haveMoreEnergy: 'Lebih bertenaga',
        reduceStress: 'Kurangkan tekanan',
        supportMyImmuneHealth: 'Kuatkan daya tahan badan',
        improveFocusAndClarity: 'Lebih fokus dan berfikir jelas',
        detoxAndReset: 'Detoks & reset',
        prepareForSpecialEvent: 'Bersedia untuk majlis istimewa',
      },
      weAreHere: {
        title: 'Kami ada untuk anda!',
        soundsGreat: 'Bagus!',
        description:
          'Ada hari yang mudah, ada yang tidak. Kami bersama anda pada kedua-duanya, hingga matlamat anda tercapai.',
      },
      longTerm: {
        title: 'Dovu membantu anda capai hasil jangka panjang',
        subDescription: '80% pengguna Dovu kekalkan kemajuan walaupun selepas 6 bulan',
      },
      birthday: {
        title: 'Tahun berapakah anda lahir?',
        description: 'Umur anda membantu kami menyesuaikan pelan puasa khas untuk anda',
      },
      units: {
        title: 'Apakah unit yang anda guna?',
        description: 'Sistem ukuran yang anda pilih digunakan untuk semua ukuran dalam aplikasi',
        metric: 'Metrik (m, kg, ml)',
        imperial: 'Imperial (ft, lb, fl oz)',
      },
      height: {
        title: 'Berapakah tinggi anda?',
        description: 'Anggaran pun sudah memadai',
      },
      weight: {
        title: 'Berapakah berat anda?',
        description: 'Anggaran pun sudah memadai',
      },
      targetWeight: {
        title: 'Masukkan berat sasaran anda',
        description: 'Ini memudahkan anda menjejaki kemajuan',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Menurunkan <highlight>{{value}}</highlight> ialah sasaran yang realistik — dan lebih mudah daripada yang anda sangka',
          gainWeight:
            'Menambah <highlight>{{value}}</highlight> ialah sasaran yang realistik — dan lebih mudah daripada yang anda sangka',
          maintainCurrentWeight:
            'Mengekalkan <highlight>{{value}}</highlight> lebih mudah daripada yang anda sangka',
        },
        description:
          '92% pengguna berkata kemajuan mereka dengan Dovu jelas kelihatan dan hasilnya kekal',
        imReadyToStart: 'Saya Sedia untuk Mulakan',
      },
      workouts: {
        title: 'Berapa kerap anda bersenam?',
        description: 'Ini membantu kami mengira keperluan kalori harian anda dengan lebih tepat',
        regularly: {
          title: 'Secara tetap',
          description: '3–5 kali seminggu atau lebih',
        },
        sometimes: {
          title: 'Kadang-kadang',
          description: '1–2 kali seminggu',
        },
        rarelyOrNever: {
          title: 'Jarang atau tidak pernah',
          description: 'Kurang daripada sekali seminggu',
        },
      },
      speed: {
        titles: {
          default: 'Berapa cepat anda mahu mencapai matlamat?',
          maintainCurrentWeight: 'Berat anda biasa turun naik',
        },
        sliderTitles: {
          loseWeight: 'Kadar turun berat setiap minggu',
          gainWeight: 'Kadar naik berat setiap minggu',
        },
        slow: 'Perlahan',
        recommended: 'Disyorkan',
        optimal: 'Optimum',
        fast: 'Cepat',
        dangerous: 'Berbahaya',
        notes: {
          loseWeight:
            'Turun {{value}} seminggu ialah kadar yang selamat dan boleh dikekalkan bagi kebanyakan orang',
          gainWeight:
            'Kenaikan berat yang cepat ({{value}}/minggu) boleh mempercepat hasil, tetapi mungkin menambah lemak badan',
          maintainCurrentWeight:
            'Berat boleh berubah {{value}} sepanjang minggu. Bagi orang yang sihat, ini normal dan tidak bermakna lemak bertambah atau berkurang',
        },
      },
      addCalories: {
        title: 'Perlukah kami melaraskan kalori apabila anda bersenam?',
        description: 'Ini mengelakkan anda kurang makan pada hari aktif',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Dengan bimbingan, lebih banyak berat dapat diturunkan berbanding sendirian',
          gainWeight: 'Dengan bimbingan, lebih banyak berat dapat ditambah berbanding sendirian',
          maintainCurrentWeight:
            'Dengan bimbingan, mengekalkan berat dua kali lebih mudah berbanding sendirian',
        },
        description:
          'Ahli kami melaporkan bahawa aplikasi ini membantu mereka mencapai penurunan berat jangka panjang.',
        note: 'Dovu membantu anda mengikut pelan dan kekal dengannya',
        goingSoloDesc: 'Sendirian',
        withDovuDesc: 'Dengan Dovu',
      },
      trackNutrition: {
        title: 'Sejauh mana anda mahu konsisten?',
        description: 'Rentetan pendek pun membina tabiat yang kuat',
        days50: {
          title: '50 hari berturut-turut',
          description: 'Luar biasa',
        },
        days30: {
          title: '30 hari berturut-turut',
          description: 'Mengagumkan',
        },
        days14: {
          title: '14 hari berturut-turut',
          descriptionUpd: 'Hebat',
        },
        days7: {
          title: '7 hari berturut-turut',
          description: 'Bagus',
        },
      },
      habit: {
        title: 'Konsisten membina tabiat',
        description:
          'Pilih satu masa untuk log, dan kekalkannya setiap hari. Tak lama lagi ia terasa biasa seperti memberus gigi.',
        gotIt: 'Faham!',
      },
      trackMeals: {
        title: 'Bagaimana anda mahu menjejaki hidangan anda?',
        everyMeal: {
          title: 'Setiap hidangan',
          description: 'Termasuk snek dan minuman',
        },
        onlyMainMeals: {
          title: 'Hidangan utama sahaja',
          description: 'Sarapan, makan tengah hari dan makan malam',
        },
        whenIRemember: {
          title: 'Apabila saya ingat',
          description: 'Satu dua peringatan akan membantu',
        },
        occasionally: {
          title: 'Sekali-sekala',
          description: 'Sekadar menyemak dari semasa ke semasa',
        },
      },
      ultimateChoice: {
        title: 'Lebih <highlight>200 JUTA</highlight> log makanan menguatkan AI Dovu',
        description: 'Log pengguna sebenar membantu Dovu menganggar kalori dengan ketepatan 92%',
      },
      badEatingHabits: {
        title: 'Tabiat mana yang anda mahu perbaiki?',
        iLoveChocolateAndCandy: 'Saya suka coklat dan gula-gula',
        sodaIsMyBestFriend: 'Minuman bergas kawan baik saya',
        iConsumeALotOfSaltyFood: 'Saya banyak makan makanan masin',
        imAMidnightSnacker: 'Saya suka makan snek tengah malam',
        junkFoodIsMyGuiltyPleasure: 'Makanan segera kelemahan saya',
        iEatWheneverIFeelBad: 'Saya makan setiap kali rasa sedih',
        iTendToOvereat: 'Saya cenderung makan berlebihan',
        iWantsSayNoToADrink: 'Saya sukar menolak minuman beralkohol',
        noneOfTheAbove: 'Tiada satu pun di atas',
      },
      dietType: {
        title: 'Apakah jenis diet anda?',
        description: 'Ini digunakan untuk menyesuaikan pelan khas anda',
        balanced: {
          title: 'Seimbang',
          description: 'Sedikit daripada semuanya, tiada pantang',
        },
        lowCarb: {
          title: 'Rendah karbohidrat',
          description: 'Kurang roti, pasta dan gula',
        },
        keto: {
          title: 'Keto',
          description: 'Hampir tiada karbohidrat, banyak lemak',
        },
        highProtein: {
          title: 'Tinggi protein',
          description: 'Lebih banyak daging, ikan, telur dan kacang',
        },
        lowFat: {
          title: 'Rendah lemak',
          description: 'Makanan kurang lemak, sedikit minyak dan mentega',
        },
        vegetarian: {
          title: 'Vegetarian',
          description: 'Tanpa daging atau ikan',
        },
        balancedDescription: 'Mudah dikekalkan, di rumah dan semasa makan di luar',
        lowCarbDescription: 'Tenaga stabil, dengan kurang manisan dan kanji',
        ketoDescription: 'Pelan ketat untuk mereka yang tak rindukan roti',
        highProteinDescription: 'Kenyang lebih lama dan baik untuk otot',
        lowFatDescription: 'Hidangan lebih ringan dengan bahagian lebih besar',
      },
      dietaryRestriction: {
        title: 'Ada sekatan diet yang kami perlu tahu?',
        lactoseFree: 'Bebas laktosa',
        sugarFree: 'Bebas gula',
        glutenFree: 'Bebas gluten',
        nutFree: 'Bebas kacang tanah & pokok',
        none: 'Tiada',
      },
      clock: {
        title: 'Cara kita makan sama pentingnya dengan masa kita makan',
        description:
          'Waktu makan yang tetap membuat anda tiba di meja dalam keadaan lapar, bukan kebuluran.',
        gotIt: 'Faham!',
      },
      countMeals: {
        title: 'Berapa kali anda makan dalam sehari?',
      },
      fasting: {
        title: 'Pernahkah anda mencuba puasa berkala?',
        yeahIMDoingItNow: 'Ya, saya sedang melakukannya',
        yeahTriedItButNotAnymore: 'Pernah cuba, tapi berhenti',
        noButSoundsCool: 'Tidak, tapi macam menarik',
        nopeNoIdeaWhatThatIs: 'Tidak, saya tak tahu apa itu',
        nopeAndIMNotInterested: 'Tidak, dan saya tak berminat',
      },
      mealRouting: {
        title: 'Bilakah anda biasanya makan kali pertama dan kali terakhir dalam sehari?',
        firstMeal: 'Makan pertama',
        lastMeal: 'Makan terakhir',
      },
      where: {
        title: 'Adakah anda makan di luar?',
        onlyAtHome: 'Di rumah sahaja',
        sometimes: 'Kadang-kadang',
        often: 'Kerap',
      },
      notification: {
        title: 'Capai matlamat anda lebih cepat dan mudah 🚀',
        allowNotifications: 'Benarkan Pemberitahuan',
        description:
          'Satu peringatan ringkas pada waktu makan sudah cukup untuk terus log. Hidupkan peringatan, dan kami akan menghantarnya.',
      },
      magic: {
        title: 'Menyediakan program anda',
        customizingHealthPlan: 'Menyesuaikan pelan kesihatan',
        applyingBmrFormula: 'Menggunakan formula BMR',
        estimatingYourMetabolicAge: 'Menganggar umur metabolik anda',
        finalizingResults: 'Memuktamadkan hasil',
      },
      personalPlan: {
        title: 'Tahniah!',
        description: 'Pelan kesihatan peribadi anda sudah sedia!',
        youCanReach: 'Anda boleh mencapai',
        reachDate: '{{value}} menjelang {{date}}!',
        kcalDay: 'kkal / hari',
        carbsPercent: 'Karbohidrat ({{value}}%)',
        proteinPercent: 'Protein ({{value}}%)',
        fatPercent: 'Lemak ({{value}}%)',
        youCanEditThisAnytime: 'Anda boleh mengubahnya pada bila-bila masa',
        howToReachYourGoals: 'Cara mencapai matlamat anda',
        howToKeepYourWeight: 'Cara mengekalkan berat badan anda',
        youSeePositiveEffects: 'Anda akan merasai kesan baik pada kesihatan tak lama lagi',
        letsGetStarted: 'Mari Bermula!',
        trackYourFood: 'Jejaki makanan anda — jadikannya tabiat',
        followYourDailyCalorieRecommendation: 'Ikut saranan kalori harian anda',
        balanceYourCarbs: 'Seimbangkan karbohidrat, protein dan lemak',
        reducedRiskOfDiabetes:
          'Pemakanan sihat dan lebih banyak bergerak boleh mengurangkan risiko diabetes jenis 2',
      },
      cheatMeal: {
        title: 'Nak makan lebih banyak sikit pada hujung minggu?',
        description:
          'Kadangkala ‘cheat meal’ pada hujung minggu memudahkan anda kekal dengan matlamat. Ini cuma cadangan <bold>— pelan anda, peraturan anda!</bold>',
        saturdaysSundays: 'Ya, pada Sabtu dan Ahad',
        fridaysSaturdaysSundays: 'Ya, pada Jumaat, Sabtu dan Ahad',
        fridaysSaturdays: 'Ya, pada Jumaat dan Sabtu',
        noIdRatherNot: 'Tidak, terima kasih',
        notSureMaybe: 'Tak pasti, mungkin',
      },
      weekdays: {
        title: 'Jangan risau, kami bantu anda kekal di landasan!',
        description:
          'Pada hujung minggu, sasaran kalori anda lebih tinggi jika pelan anda membenarkannya, jadi nikmatilah masa lapang anda! Dengan cara itu, penurunan berat mengambil masa lebih lama.',
        keepingDescription:
          'Jika pelan anda membenarkannya, sasaran kalori anda lebih tinggi pada hujung minggu dan lebih rendah sedikit pada hari lain. Nikmatilah masa lapang anda!',
        gainingDescription:
          'Pada hujung minggu, sasaran kalori anda lebih tinggi, jadi nikmatilah masa lapang anda!',
        cool: 'Baik',
        weekendCalorieGoals: 'Sasaran kalori hujung minggu',
      },
      review: {
        title: 'Sokong kami dengan ulasan anda',
        appRatingBadge: {
          title: 'Penilaian keseluruhan di kedai',
          description: '100k+ ulasan aplikasi',
        },
        subtitle: 'Dovu dibuat untuk orang seperti anda',
        description: 'Dipercayai oleh 3,000,000+ pengguna',
        textOne:
          'Dulu saya selalu berhenti mengisi diari makanan selepas tiga hari. Sekarang saya ambil gambar 📸 dan makan tengah hari saya terus dilog! Tak perlu timbang, tak perlu cari. Dah ketagih!',
        textTwo:
          'Log foto Dovu boleh mengenal pasti gulai nenek saya pun! Sekali-sekala saya betulkan satu bahan, itu saja. Sekarang satu keluarga guna.',
        textThree:
          'Saya ambil gambar pinggan sebelum suapan pertama—itu saja! Hanya beberapa saat. Akhirnya saya tahu apa yang saya makan.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Berapa kerap anda makan makanan tinggi serat minggu lepas?',
        everyDay: 'Setiap hari',
        aFewTimes: 'Beberapa kali',
        rarely: 'Jarang',
        hardToRemember: 'Susah nak ingat',
      },
      energyDipsFrequency: {
        title: 'Adakah anda kerap tiba-tiba kurang tenaga?',
        daily: 'Setiap hari',
        fewTimesWeek: 'Beberapa kali seminggu',
        rarely: 'Jarang',
        notSure: 'Tak pasti',
      },
      wakeRested: {
        title: 'Adakah anda bangun dengan rasa segar?',
        almostAlways: 'Hampir selalu',
        often: 'Kerap',
        sometimes: 'Kadang-kadang',
        rarely: 'Jarang',
        never: 'Tidak pernah',
      },
      dietAffectsSleep: {
        title: 'Adakah pemakanan anda mempengaruhi tidur anda?',
        yes: 'Ya',
        sometimes: 'Kadang-kadang',
        no: 'Tidak',
        dontKnow: 'Saya tak tahu',
      },
      goalApproach: {
        title: 'Bagaimana anda mahu mencapai matlamat anda?',
        onMyOwn: 'Sendiri',
        withPartner: 'Bersama pasangan',
        inGroup: 'Bersama kumpulan',
        notSureYet: 'Belum pasti',
      },
      healthData: {
        button: 'Dayakan Penyegerakan',
        later: 'Nanti',
        descriptionAndroid:
          'Sambungkan Health Connect untuk menjejaki aktiviti, langkah dan kalori dibakar secara automatik — data anda lebih tepat, pemakanan lebih terkawal dan matlamat lebih cepat tercapai',
      },
      healthConditions: {
        title: 'Adakah anda mempunyai mana-mana yang berikut?',
        description: 'Jika ada, tunjukkan pelan anda kepada doktor sebelum bermula',
        depression: 'Kemurungan / keresahan',
        highBloodPressure: 'Tekanan darah tinggi',
        highCholesterol: 'Kolesterol tinggi',
        heartDesease: 'Penyakit jantung',
        other: 'Lain-lain',
        noneOfTheAbove: 'Tiada satu pun di atas',
      },
      diabetes: {
        title: 'Pernahkah anda didiagnosis menghidap diabetes?',
        type1: 'Jenis 1',
        type2: 'Jenis 2',
        preDiabetes: 'Pradiabetes',
        no: 'Tidak',
      },
      weightLossMedication: {
        title: 'Adakah anda sedang mengambil ubat penurunan berat badan?',
        description: 'Seperti Ozempic, Wegovy atau yang serupa',
        yes: 'Ya',
        no: 'Tidak',
        consideringIt: 'Sedang mempertimbangkannya',
      },
      eatingDisorder: {
        title: 'Adakah anda kini didiagnosis mengalami gangguan makan?',
        description: 'Ini termasuk bulimia, anoreksia atau yang serupa',
        yes: 'Ya',
        no: 'Tidak',
      },
      empathy: {
        title: 'Terima kasih kerana berkongsi',
        description:
          'Pelan anda dibentuk oleh badan dan matlamat anda; tunjukkannya kepada doktor anda juga. Dovu akan membantu anda membina tabiat lebih sihat, satu hidangan pada satu masa.',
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
    mini: {
      intro: {
        title: 'Anda dah masuk!\nSekarang, jom lengkapkan pelan anda',
        description: 'Kami perlukan beberapa butiran lagi untuk menyediakan profil anda',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Kamera anda kini penjejak nutrisi',
        },
        longTerm: {
          title: 'Lupakan kiraan manual.\nHanya ambil gambar hidangan anda.',
          description:
            'Tak perlu lagi menimbang, mencari atau menaip — Dovu log kalori dan makro daripada satu foto',
        },
        unhealthyHealthy: {
          title: '“Tak sihat” tak semestinya lebih banyak kalori',
          description:
            'Dovu tunjukkan apa yang sebenarnya ada dalam makanan anda — jadi anda boleh terus makan apa yang anda sangka perlu ditinggalkan',
        },
        weAreHere: {
          title: 'pengguna Dovu masih kekal mengikut sasaran selepas enam bulan',
          footnote: 'Berdasarkan tinjauan pengguna Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Matlamat & Fokus',
    bodyData: 'Data badan',
    lifestyle: 'Gaya hidup',
    eatingHabits: 'Tabiat makan',
  },
  gotIt: 'Faham',
  custom: 'Tersuai',
  barrierDifficulties: {
    question1: {
      title: 'Apakah yang paling mencabar bagi anda untuk makan secara sihat?',
      foodCravings: 'Mengidam makanan',
      lateNightSnacking: 'Makan snek lewat malam',
      unhealthyHabits: 'Tabiat tidak sihat',
      test: 'Ujian',
    },
    question2: {
      title: 'Apakah yang paling menyukarkan anda untuk konsisten?',
      busySchedule: 'Jadual yang sibuk',
      tooManyRestrictions: 'Terlalu banyak pantang',
      lackOfSupport: 'Kurang sokongan',
    },
    question3: {
      title: 'Apakah cabaran terbesar anda?',
      lackOfTime: 'Tak cukup masa',
      cravings: 'Mengidam',
      stayingConsistent: 'Kekal konsisten',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Makanan manis mana yang paling sukar anda kurangkan?',
      sodaOrSweetDrinks: 'Minuman bergas atau manis',
      junkFoodSnacks: 'Snek tidak sihat',
      chocolateAndCandy: 'Coklat dan gula-gula',
    },
    question2: {
      title: 'Tabiat mana yang paling serupa dengan anda?',
      saltySnackCravings: 'Mengidam snek masin',
      lateNightSnacking: 'Makan snek lewat malam',
      eatingWhenStressed: 'Makan apabila saya tertekan',
    },
    question3: {
      title: 'Apakah yang paling kerap berlaku kepada anda?',
      tendToOvereat: 'Saya sering makan lebih daripada yang dirancang',
      portionsGetTooBig: 'Bahagian saya sering lebih besar daripada yang saya perlukan',
      snackTooOften: 'Saya terlalu kerap makan snek',
    },
    question4: {
      title: 'Berapa kerap anda minum alkohol?',
      alcoholOften: 'Kerap',
      alcoholSometimes: 'Kadang-kadang',
      alcoholRarelyOrNever: 'Jarang atau tidak pernah',
    },
  },
  eatingOutChallenge: {
    title: 'Apakah yang paling sukar apabila anda makan di luar?',
    fewHealthy: 'Kurang pilihan sihat',
    nothingFine: 'Tiada, semuanya okey',
    notKnowingCalories: 'Tak tahu kalorinya',
    portionsTooBig: 'Bahagiannya terlalu besar',
  },
  calorieGuessing: {
    title: 'Semudah mana anda meneka kalori sesuatu hidangan?',
    haveNoIdea: 'Saya langsung tak tahu',
    easy: 'Mudah',
    moreOrLess: 'Lebih kurang',
    hard: 'Sukar',
  },
  orderingStyle: {
    title: 'Apabila memesan makanan, bagaimana anda memilih?',
    balance: 'Saya seimbangkan rasa dan kesihatan',
    healthiestOption: 'Saya pilih yang paling sihat',
    goForTaste: 'Saya utamakan rasa',
    dependsOnMood: 'Bergantung pada mood saya',
  },
  alcoholRegularity: {
    title: 'Berapa kerap anda minum alkohol?',
    moreThanOnce: 'Lebih daripada sekali seminggu',
    fewAMonth: 'Beberapa kali sebulan',
    fewAYear: 'Beberapa kali setahun',
    doNotRemember: 'Tak ingat kali terakhir',
  },
  alcoholAmount: {
    title: 'Apabila anda minum alkohol, biasanya sebanyak mana?',
    oneDrink: 'Segelas sahaja',
    twoToThree: 'Dua atau tiga gelas',
    more: 'Lebih daripada itu',
    doNotDrink: 'Saya tidak minum alkohol',
  },
  alcoholInsight: {
    title: 'Alkohol dikira dua kali',
    subtitle:
      'Alkohol menambah kalori melalui minuman itu sendiri dan makanan yang mengiringinya. Kedua-duanya mudah terlepas pandang.',
    note: 'Sumber: Kwok et al., British Journal of Nutrition (2019)',
  },
};
