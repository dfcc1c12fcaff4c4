export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Kalori ve makro takibi.\nArtık çok kolay.',
    },
    getStarted: 'Başlayın',
    gender: {
      title: 'Biyolojik cinsiyetiniz nedir?',
      description:
        'Biyolojik cinsiyet; metabolizma, kas kütlesi ve hormon farklarını hesaba katarak sonuçlarınızı kişiselleştirmemize yardımcı olur',
    },
    height: {
      title: 'Boyunuz kaç?',
    },
    weight: {
      title: 'Mevcut kilonuz kaç?',
    },
    targetWeight: {
      title: 'Hedef kilonuz kaç?',
    },
    bmr: {
      title: 'Tahmini bazal metabolizma hızınız',
      description:
        'BMR, vücudunuzun dinlenirken yalnızca çalışmayı sürdürmek için ihtiyaç duyduğu kalori miktarıdır. Hareket ve egzersiz buna eklenir.',
    },
    activityLevel: {
      title: 'Aktivite düzeyiniz nedir?',
      description:
        'İş, hobiler ve günlük hareketler gibi, egzersiz dışındaki günlük aktivite düzeyinizi seçin',
      sedentary: {
        title: 'Hareketsiz',
        description: 'Genellikle günde 5.000 adımın altında',
      },
      moderately: {
        title: 'Orta düzey aktif',
        description: 'Genellikle günde 5.000–15.000 adım',
      },
      veryActive: {
        title: 'Çok aktif',
        description: 'Genellikle günde 15.000 adımın üzerinde',
      },
    },
    stepGoal: {
      title: 'Günlük adım hedefinizi belirleyin',
      description:
        'Aktif kalmak ve sağlığınızı desteklemek için günde yaklaşık 10.000 adım öneriyoruz',
      unit: 'Adım',
    },
    exercise: {
      title: 'Ne sıklıkla egzersiz yapıyorsunuz?',
      description:
        'Her hafta yapmayı planladığınız spor, kardiyo veya kuvvet antrenmanı sayısını seçin',
      sessionsAWeek: {
        zero: 'Haftada 0 seans',
        oneToThree: 'Haftada 1–3 seans',
        fourToSix: 'Haftada 4–6 seans',
        sevenPlus: 'Haftada 7+ seans',
      },
    },
    training: {
      title: 'Şu anda antrenman yapıyor musunuz veya başlamayı planlıyor musunuz?',
      description:
        'Baskı yok — bunu kalori ve aktivite hedeflerinizi kişiselleştirmek için kullanacağız',
      relaxedActivity: 'Hiç veya hafif aktivite',
      lifting: 'Ağırlık antrenmanı',
      cardio: 'Kardiyo veya hobi amaçlı spor',
      cardioAndLifting: 'Kardiyo ve ağırlık',
    },
    amr: {
      title: 'Tahmini günlük toplam enerji harcamanız',
      description:
        'TDEE, hareket ve egzersiz dâhil, tam bir günde yaktığınız kalori miktarıdır. Mevcut kilonuzu korumak için ihtiyacınız olan budur.',
    },
    workouts: {
      title: 'Antrenman kalorileri günlük hedefinize eklensin mi?',
      include: {
        title: 'Evet, antrenman kalorilerini ekle',
        description: 'Günlük hedefiniz egzersizde yakılan kalorilere göre ayarlanır',
      },
      keepSeparate: {
        title: 'Hayır, ayrı tut',
        description:
          'Günlük hedefiniz, tahmini aktivite düzeyinize göre sabit kalır. Yakılan kaloriler yine de kaydedilir.',
      },
    },
    diet: {
      title: 'Diyet türünüz nedir?',
      balanced: {
        title: 'Dengeli',
        description: 'Dengeli karbonhidrat, protein ve yağ',
      },
      lowCarb: {
        title: 'Düşük karbonhidrat',
        description: 'Daha az karbonhidrat, daha çok protein ve yağ',
      },
      keto: {
        title: 'Ketojenik',
        description: 'Çok düşük karbonhidrat, yüksek yağ',
      },
      highProtein: {
        title: 'Yüksek protein',
        description: 'Kas yapmak ve korumak için ek protein',
      },
      lowFat: {
        title: 'Düşük yağ',
        description: 'Daha az yağ, daha hafif öğünler',
      },
      vegetarian: {
        title: 'Vejetaryen',
        description: 'Et ve balık içermeyen bitki bazlı beslenme',
      },
    },
    recommended: 'Önerilen',
    mealRouting: {
      title: 'Günün ilk ve son öğününü genellikle ne zaman yersiniz?',
    },
    speed: {
      recommendation: 'Önerilen hız, yetişkinlere yönelik halk sağlığı kılavuzlarına uyar.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Bilgileriniz analiz ediliyor...',
        creatingPersonalizedPlan: 'Kişisel planınız oluşturuluyor...',
        allSet: 'Her şey hazır',
        planReady: 'Planınız hazır!',
      },
      title: 'Programınız size göre hazırlanıyor',
      customizingHealthPlan: 'Sağlık planı kişiselleştiriliyor',
      applyingBmrFormula: 'BMR formülü uygulanıyor',
      estimatingYourMetabolicAge: 'Metabolik yaşınız tahmin ediliyor',
      finalizingResults: 'Sonuçlar tamamlanıyor',
    },
  },
};
