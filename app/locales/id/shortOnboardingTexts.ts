export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Lacak kalori dan makro.\nJadi mudah.',
    },
    getStarted: 'Mulai',
    gender: {
      title: 'Apa jenis kelamin Anda?',
      description:
        'Jenis kelamin biologis membantu kami menyesuaikan hasil Anda, karena metabolisme, massa otot, dan hormon berbeda-beda',
    },
    height: {
      title: 'Berapa tinggi Anda?',
    },
    weight: {
      title: 'Berapa berat Anda saat ini?',
    },
    targetWeight: {
      title: 'Berapa target berat Anda?',
    },
    bmr: {
      title: 'Perkiraan Basal Metabolic Rate Anda',
      description:
        'BMR adalah jumlah kalori yang dibutuhkan tubuh Anda saat istirahat, sekadar untuk tetap berfungsi. Gerak dan olahraga menambah jumlah ini.',
    },
    activityLevel: {
      title: 'Seberapa aktif Anda?',
      description:
        'Pilih tingkat aktivitas harian Anda di luar olahraga, seperti kerja, hobi, dan gerak sehari-hari',
      sedentary: {
        title: 'Jarang bergerak',
        description: 'Biasanya di bawah 5.000 langkah/hari',
      },
      moderately: {
        title: 'Cukup aktif',
        description: 'Biasanya 5.000–15.000 langkah/hari',
      },
      veryActive: {
        title: 'Sangat aktif',
        description: 'Biasanya di atas 15.000 langkah/hari',
      },
    },
    stepGoal: {
      title: 'Tentukan target langkah harian Anda',
      description: 'Kami menyarankan sekitar 10.000 langkah sehari agar Anda tetap aktif dan sehat',
      unit: 'Langkah',
    },
    exercise: {
      title: 'Seberapa sering Anda berolahraga?',
      description:
        'Pilih berapa sesi olahraga, kardio, atau latihan kekuatan yang Anda rencanakan setiap minggu',
      sessionsAWeek: {
        zero: '0 sesi/minggu',
        oneToThree: '1–3 sesi/minggu',
        fourToSix: '4–6 sesi/minggu',
        sevenPlus: '7+ sesi/minggu',
      },
    },
    training: {
      title: 'Apakah Anda sedang berlatih atau berencana mulai?',
      description:
        'Santai saja — kami memakainya untuk menyesuaikan target kalori dan aktivitas Anda',
      relaxedActivity: 'Tidak ada atau aktivitas santai',
      lifting: 'Angkat beban',
      cardio: 'Kardio atau olahraga rekreasi',
      cardioAndLifting: 'Kardio & angkat beban',
    },
    amr: {
      title: 'Perkiraan Total Daily Energy Expenditure Anda',
      description:
        'TDEE adalah jumlah kalori yang Anda bakar dalam sehari penuh, termasuk gerak dan olahraga. Sebanyak inilah yang Anda butuhkan agar berat saat ini tetap.',
    },
    workouts: {
      title: 'Sertakan kalori olahraga dalam target harian Anda?',
      include: {
        title: 'Ya, sertakan kalori olahraga',
        description: 'Target harian Anda menyesuaikan kalori yang terbakar saat olahraga',
      },
      keepSeparate: {
        title: 'Tidak, hitung terpisah',
        description:
          'Target harian Anda tetap, berdasarkan perkiraan tingkat aktivitas Anda. Kalori terbakar tetap dilacak.',
      },
    },
    diet: {
      title: 'Apa jenis diet Anda?',
      balanced: {
        title: 'Seimbang',
        description: 'Karbohidrat, protein & lemak seimbang',
      },
      lowCarb: {
        title: 'Rendah karbohidrat',
        description: 'Sedikit karbohidrat, lebih banyak protein & lemak',
      },
      keto: {
        title: 'Keto',
        description: 'Sangat rendah karbohidrat, tinggi lemak',
      },
      highProtein: {
        title: 'Tinggi protein',
        description: 'Protein ekstra untuk membangun & menjaga otot',
      },
      lowFat: {
        title: 'Rendah lemak',
        description: 'Lebih sedikit lemak, makanan lebih ringan',
      },
      vegetarian: {
        title: 'Vegetarian',
        description: 'Pola makan nabati tanpa daging dan ikan',
      },
    },
    recommended: 'Disarankan',
    mealRouting: {
      title: 'Kapan biasanya Anda makan pertama dan terakhir dalam sehari?',
    },
    speed: {
      recommendation:
        'Laju yang disarankan mengikuti pedoman kesehatan masyarakat untuk orang dewasa.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Menganalisis informasi Anda...',
        creatingPersonalizedPlan: 'Menyusun rencana pribadi Anda...',
        allSet: 'Selesai',
        planReady: 'Rencana Anda sudah siap!',
      },
      title: 'Menyusun program Anda',
      customizingHealthPlan: 'Menyesuaikan rencana kesehatan',
      applyingBmrFormula: 'Menerapkan rumus BMR',
      estimatingYourMetabolicAge: 'Memperkirakan usia metabolik Anda',
      finalizingResults: 'Merampungkan hasil',
    },
  },
};
