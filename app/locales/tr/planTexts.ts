export const planTexts = {
  mealPlan: {
    navTitle: 'Öğün Planı',
    title: 'Planınız hazır!',
    startPlan: 'Planı Başlat',
    regenerate: 'Planı yeniden oluştur',
    regenerationsLeft: '({{count}} hak kaldı)',
    nextPlanNotice: 'Bir sonraki planınız {{date}} tarihinde hazır olacak',
    forecast: {
      loss: 'Bu hafta beklenen kilo kaybı ≈ {{value}} {{unit}}',
      gain: 'Bu hafta beklenen kilo artışı ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Kahvaltı',
      lunch: 'Öğle Yemeği',
      dinner: 'Akşam Yemeği',
      snack: 'Atıştırmalık',
    },
    kcalTime: '{{kcal}} kcal • {{min}} dk',
    swap: 'Bu öğünü değiştir',
    caloriesAndMacros: 'Kaloriler ve Makrolar',
    ingredients: 'Malzemeler',
    instructions: 'Tarif',
    prepTime: 'Hazırlama süresi: {{count}} dk',
    toTaste: 'Damak tadına göre',
    banner: {
      title: 'Öğün Planı',
      promoTitle: 'Kişisel öğün planınız hazır!',
      getPlan: 'Planı Al',
      open: 'Öğün planını aç',
      dayComplete: 'Gün Tamamlandı',
      dayCompleteDescription: 'Bugünkü tüm öğünlerinizi yediniz',
    },
    push: {
      breakfast: 'Günaydın! Bugün kahvaltıda: {{name}}',
      lunch: 'Öğle yemeği zamanı! Bugün: {{name}}. Kaydetmeyi unutmayın 🍽️',
      dinner: 'Akşam yemeği: {{name}}. Gününüz nasıl geçti?',
      comeBack: 'Öğün planınız sizi bekliyor',
      planEnding: 'Yeni planınız hazır! Haftalık öğünlerinize göz atın',
    },
    activeTitle: 'Öğün Planınız',
    logMeal: 'Kaydet: {{name}}',
  },
  yoga: {
    slimmingYoga: 'Zayıflatan Yoga',
    warmUpsAndBreathing: 'Isınma ve Nefes',
    couplesForYou: 'Size Özel Kurslar',
    min: '{{value}} dk',
    minBurnKcal: '{{time}} dk • {{kcalValue}} kcal yakar',
    expectedResult: 'Beklenen Sonuç',
    startTraining: 'Antrenmana Başla',
    exerciseList: 'Egzersiz Listesi',
    fullScreen: 'Videoları tam ekranda izlemek daha rahattır',
    gotIt: 'Anladım',
    alert: {
      title: 'Antrenman bitirilsin mi?',
      description: 'Bu kursu bitirmek istediğinizden emin misiniz?',
      no: 'Hayır, geri dön',
      yes: 'Evet, eminim',
    },
    warmUp: {
      title: 'Isınma',
      subtitle: 'Isınma hareketleri dizisi',
      description:
        'Tüm vücut için yumuşak bir başlangıç. Yavaş esnemeler ve eğilmeler kaslarınızı uyandırır, lenf akışını harekete geçirir ve metabolizmanızı canlandırır. Sabahları veya daha uzun bir çalışmadan önce yapın.',
      results: {
        1: 'Kaslarınızı ısıtır.',
        2: 'Lenf akışını harekete geçirir.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Karın çekme ve nefes tekniği',
      description:
        'Hatha yoganın klasik bir nefes tekniği. Nefesinizi tamamen verin, tutun ve karnınızı içeri ve yukarı, kaburgaların altına çekin. Aç karnına çalışın, havaya ihtiyaç duyduğunuzda durun; hamileyseniz veya yüksek tansiyon, kalp hastalığı, ülser, glokom ya da fıtığınız varsa yapmayın.',
      results: {
        1: 'Karın organlarına masaj yapar.',
        2: 'Karın bölgesinin kan dolaşımını destekler.',
        3: 'Karın duvarını sıkılaştırır.',
      },
    },
    agilityAndLightness: {
      title: 'Çeviklik ve Hafiflik',
      subtitle: 'Vücut kaslarını güçlendirme ve arınma',
      description:
        'Omurganızı her yöne hareket ettiren akıcı hareketler. Sırtınızı, omuzlarınızı ve kalçalarınızı güçlendirir, lenf akışını sürdürür; kendinizi daha hafif hissedersiniz. Düzenli nefes alın ve her pozun bir sonrakine geçmesine izin verin.',
      results: {
        1: 'Omurganın hareketliliğini artırır.',
        2: 'Merkez bölge, sırt, omuz kuşağı ve kalça kaslarını güçlendirir.',
      },
    },
    strengthAndFlexibility: {
      title: 'Güç ve Esneklik',
      subtitle: 'Kasları güçlendirme ve sağlamlaştırma',
      description:
        'Uzun tutuşlar güç kazandırır, aradaki esnemeler sizi esnek tutar. Merkez bölgenizi, sırtınızı ve bacaklarınızı hiçbir alet olmadan çalıştırırsınız. İhtiyaç duyduğunuzda pozun daha kolay hâlini seçin.',
      results: {
        1: 'Merkez bölge kaslarını güçlendirir.',
        2: 'Omurganın esnekliğini artırır.',
        3: 'Tüm vücut kaslarını geliştirir.',
      },
    },
    toneAndBalance: {
      title: 'Sıkılık ve Denge',
      subtitle: 'Koordinasyonu ve kas tonusunu geliştirir',
      description:
        'Sakinlik ve sabit bir bakış isteyen ayakta pozlar. Ayaklarınızdaki, bacaklarınızdaki ve karnınızdaki küçük kaslar birlikte çalışmayı öğrenir, tüm vücudunuz sıkılaşır. Sallanmak çalışmanın bir parçasıdır.',
      results: {
        1: 'Dengeyi ve koordinasyonu geliştirir.',
        2: 'Tüm vücudun kas tonusunu artırır.',
        3: 'Karın ve sırt kaslarını güçlendirir.',
      },
    },
    balanceAndEndurance: {
      title: 'Denge ve Dayanıklılık',
      subtitle: 'Kas güçlendirme ve dayanıklılık geliştirme',
      description:
        'Kursların en zorlusu. Denge ve lunge pozları az dinlenmeyle birbirini izler; bu da dayanıklılığınızı artırır, kalçalarınızı açar ve metabolizmanızı hızlandırır. Nefesinizi yavaş tutun, vücudunuz ona uyar.',
      results: {
        1: 'Dayanıklılığı artırır.',
        2: 'Koordinasyonu ve dengeyi geliştirir.',
        3: 'Vücudu sıkılaştırır.',
        4: 'Kalça ekleminin hareketliliğini artırır.',
      },
    },
  },
  statistics: {
    title: 'İstatistikler',
    daysOfTracking: 'Kalori takibi yapılan gün',
    daysWithGoal: 'Hedefe ulaşılan gün',
    currentStreak: 'Mevcut seri',
    longestStreak: 'En uzun seri',
    dailyCalorieIntake: 'Günlük Kalori Alımı',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Aktiviteyle Yakılan Kalori',
    dailyWaterIntake: 'Günlük Su Tüketimi',
    waterGoal: 'Su Hedefi',
    trackWater: 'Su Takibi',
    trackYourFirstWater: 'İlerlemenizi görmek için ilk bardak suyunuzu kaydedin',
    trackActivity: 'Aktivite Takibi',
    trackActivityDescription: 'İlerlemenizi görmek için ilk aktivitenizi kaydedin',
    streaks: {
      title: 'Seriler',
      modal: {
        title1: 'Seri nedir?',
        title2: 'Seriler neden önemli?',
        title3: 'Seriler nasıl çalışır?',
        description1:
          'Seri, üst üste kaç gün öğün kaydettiğinizi gösterir. Sıfırdan başlar ve yemeğinizi kaydettiğiniz her gün bir artar.',
        description2:
          'Seriler düzeninizi korumanıza yardımcı olur. Bir süre sonra kayıt tutmak gününüzün doğal bir parçası olur.',
        description3_1: 'Seriniz, kaydettiğiniz ilk öğünle başlar.',
        description3_2: 'Bir fotoğraf yeterli: öğününüzün fotoğrafını çekin, sayılır.',
        description3_3:
          'Kayıt tuttuğunuz her gün serinize bir gün ekler. Bir gün kaçırırsanız seri sıfıra döner.',
        description3_4: 'Bir günü unuttunuz mu? Sonradan doldurun, seriniz devam etsin.',
      },
    },
    yourStatsWillShow: 'İstatistikleriniz burada görünecek',
    trackYourFirstFood: 'İlerlemenizi görmek için ilk öğününüzü kaydedin',
  },
  streak: {
    title: 'günlük seri',
    titleForOneDay: 'günlük seri',
    description: 'Harika! Her gün sizi hedefinize yaklaştırır!',
    descriptionForZero: 'Olsun, bu da iyi bir başlangıç!',
    takeALook: 'Göz at',
    yourReward: 'Ödülünüz',
    rewardSkin: '7 Günlük Seri için Tavşan Görünümü',
    gotIt: 'Anladım',
    notifications: {
      title: 'Meydan okumanızın {{dayNumber}}. günü!',
      body: 'Bugün bir öğün kaydedin — seriniz sizi bekliyor',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: '1. Gün Kayıt Rozeti',
    sevenDayStreakBadge: '7 Günlük Seri Rozeti',
    lastBadge: 'Son Rozet',
    specialBadge: 'Özel Rozet',
    infoDescription:
      'İstikrarınızı koruyun ve bu Özel Rozeti kazanmak için 7 gün üst üste öğünlerinizi kaydedin!',
    newBadgeEarned: 'Yeni rozet kazanıldı',
    oneDayDescription:
      'Harika! 1. Gün Kayıt Rozetini kazandınız. Sıradaki Özel Rozeti kazanmak için 7 günlük seri yapın!',
    completedDescription:
      'Müthiş! 7 Günlük Seri Rozetini kazandınız. İlerlemenizi paylaşın ve alışkanlığınızı sürdürün!',
    oneDayModalDescription: 'Bu rozeti Dovu ile ilk öğününüzü kaydederek kazandınız',
    sevenDayModalDescription: 'Bu rozeti 7 günlük kayıt serisiyle kazandınız',
    day7Badge: '7 Günlük Seri Rozeti',
  },
  nutritionGoals: 'Beslenme Hedefleri',
  foodPreferences: {
    title: 'Yemek Tercihleri',
    eatingStyle: {
      title: 'Beslenme Tarzı',
      whatsYourEatingStyle: 'Beslenme tarzınız nedir?',
      Everything: 'Her şeyi yerim',
      Pescatarian: 'Pesketaryen',
      Vegetarian: 'Vejetaryen',
      Vegan: 'Vegan',
    },
    allergies: {
      title: 'Alerjiler ve İntoleranslar',
      anyAllergies: 'Alerjiniz veya intoleransınız var mı?',
      selectAllThatApply: 'Size uyanların tümünü seçin',
      Lactose: 'Laktoz',
      Gluten: 'Gluten',
      Nuts: 'Sert kabuklu yemiş, yer fıstığı',
      none: 'Yok',
    },
  },
  nutritionGoalsModal: {
    title: 'Makro Besinler',
    total: 'Toplam',
    mustEqual100: 'Toplam %100 olmalı',
    calorieGoal: 'Kalori Hedefi',
    updatedCalorieGoal: 'Güncel Kalori Hedefi',
    defaultGoal: 'Varsayılan Hedef: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Kaydet',
    currentKcal: 'Şu anki: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Bildirimler',
  },
  minKcal: '{{min}} dk • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Yeni sürüm hazır',
      description:
        'Deneyiminizi daha iyi hâle getirmek için iyileştirmeler ve yeni özellikler ekledik',
    },
    hard: {
      title: 'Lütfen uygulamayı güncelleyin',
      description: 'Güvenlik ve performans iyileştirmeleri için en son sürüm gereklidir',
    },
    buttonTitle: 'Şimdi güncelle',
  },
  socialPromise: {
    promiseYourself: 'Kendinize söz verin',
    pledge:
      'Hedef kiloma ulaşana kadar kalorilerimi sayacağıma ve yolumdan sapmayacağıma söz veriyorum',
    holdToConfirm: 'Onaylamak için basılı tutun',
  },
};
