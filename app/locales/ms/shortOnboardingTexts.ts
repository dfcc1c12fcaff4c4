export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Jejak kalori dan makro.\nSemudah itu.',
    },
    getStarted: 'Mulakan',
    gender: {
      title: 'Apakah jantina biologi anda?',
      description:
        'Jantina biologi membantu kami memperibadikan hasil anda dengan mengambil kira perbezaan metabolisme, jisim otot dan hormon',
    },
    height: {
      title: 'Berapakah tinggi anda?',
    },
    weight: {
      title: 'Berapakah berat semasa anda?',
    },
    targetWeight: {
      title: 'Berapakah berat sasaran anda?',
    },
    bmr: {
      title: 'Anggaran Basal Metabolic Rate anda',
      description:
        'BMR ialah jumlah kalori yang badan anda perlukan semasa berehat, sekadar untuk terus berfungsi. Pergerakan dan senaman menambah lagi jumlah ini.',
    },
    activityLevel: {
      title: 'Apakah tahap aktiviti anda?',
      description:
        'Pilih tahap aktiviti harian anda di luar senaman, seperti kerja, hobi dan pergerakan harian',
      sedentary: {
        title: 'Sedentari',
        description: 'Biasanya bawah 5,000 langkah/hari',
      },
      moderately: {
        title: 'Aktif sederhana',
        description: 'Biasanya 5,000–15,000 langkah/hari',
      },
      veryActive: {
        title: 'Sangat aktif',
        description: 'Biasanya melebihi 15,000 langkah/hari',
      },
    },
    stepGoal: {
      title: 'Tetapkan sasaran langkah harian anda',
      description:
        'Kami mengesyorkan sekitar 10,000 langkah sehari untuk kekal aktif dan menyokong kesihatan anda',
      unit: 'Langkah',
    },
    exercise: {
      title: 'Berapa kerap anda bersenam?',
      description:
        'Pilih berapa sesi sukan, kardio atau latihan kekuatan yang anda rancang setiap minggu',
      sessionsAWeek: {
        zero: '0 sesi / minggu',
        oneToThree: '1–3 sesi / minggu',
        fourToSix: '4–6 sesi / minggu',
        sevenPlus: '7+ sesi / minggu',
      },
    },
    training: {
      title: 'Adakah anda sedang berlatih atau merancang untuk mula?',
      description:
        'Tiada tekanan — kami akan guna ini untuk memperibadikan sasaran kalori dan aktiviti anda',
      relaxedActivity: 'Tiada atau aktiviti santai',
      lifting: 'Angkat berat',
      cardio: 'Kardio atau sukan rekreasi',
      cardioAndLifting: 'Kardio & angkat berat',
    },
    amr: {
      title: 'Anggaran Total Daily Energy Expenditure anda',
      description:
        'TDEE ialah jumlah kalori yang anda bakar dalam sehari penuh, termasuk pergerakan dan senaman. Inilah yang anda perlukan untuk mengekalkan berat semasa.',
    },
    workouts: {
      title: 'Masukkan kalori senaman dalam sasaran harian anda?',
      include: {
        title: 'Ya, masukkan kalori senaman',
        description: 'Sasaran harian anda berubah mengikut kalori yang dibakar semasa bersenam',
      },
      keepSeparate: {
        title: 'Tidak, asingkan',
        description:
          'Sasaran harian anda kekal tetap, berdasarkan anggaran tahap aktiviti anda. Kalori dibakar masih dijejaki.',
      },
    },
    diet: {
      title: 'Apakah jenis diet anda?',
      balanced: {
        title: 'Seimbang',
        description: 'Karbohidrat, protein & lemak yang sekata',
      },
      lowCarb: {
        title: 'Rendah karbohidrat',
        description: 'Kurang karbohidrat, lebih protein & lemak',
      },
      keto: {
        title: 'Diet keto',
        description: 'Sangat rendah karbohidrat, tinggi lemak',
      },
      highProtein: {
        title: 'Tinggi protein',
        description: 'Protein tambahan untuk membina & mengekalkan otot',
      },
      lowFat: {
        title: 'Rendah lemak',
        description: 'Kurang lemak, hidangan lebih ringan',
      },
      vegetarian: {
        title: 'Vegetarian',
        description: 'Diet berasaskan tumbuhan tanpa daging dan ikan',
      },
    },
    recommended: 'Disyorkan',
    mealRouting: {
      title: 'Bilakah anda biasanya makan kali pertama dan kali terakhir dalam sehari?',
    },
    speed: {
      recommendation:
        'Kadar yang disyorkan mengikut garis panduan kesihatan awam untuk orang dewasa.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Menganalisis maklumat anda...',
        creatingPersonalizedPlan: 'Menyediakan pelan peribadi anda...',
        allSet: 'Siap',
        planReady: 'Pelan anda sudah sedia!',
      },
      title: 'Menyediakan program anda',
      customizingHealthPlan: 'Menyesuaikan pelan kesihatan',
      applyingBmrFormula: 'Menggunakan formula BMR',
      estimatingYourMetabolicAge: 'Menganggar umur metabolik anda',
      finalizingResults: 'Memuktamadkan hasil',
    },
  },
};
