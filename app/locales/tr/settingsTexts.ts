export const settingsTexts = {
  settings: {
    title: 'Ayarlar',
    viewStatistics: 'İstatistikleri görüntüle',
    viewAll: 'Tümünü Gör',
    healthData: 'Sağlık Verileri',
    appSettings: 'Uygulama Ayarları',
    beginAgain: {
      title: 'Yeniden Başla',
      alert: {
        title: 'Yeniden başlamak ister misiniz?',
        description:
          'İlerlemeniz ve tüm kayıtlarınız silinir, kalori hedefiniz yeniden hesaplanır. Devam etmek istediğinizden emin misiniz?',
        startFresh: 'Sıfırdan Başla',
      },
    },
    stopFastingTracker: {
      title: 'Oruç Takibini Durdur',
      alert: {
        title: 'Oruç takibi durdurulsun mu?',
        description: 'Etkin oruç planı durdurulur. İstediğiniz zaman yeniden başlatabilirsiniz',
        stopPlan: 'Planı Durdur',
      },
    },
    burnedCalories: {
      title: 'Yakılan Kaloriler',
      description: 'Aktiviteyi günlük hedefinize ekleyin',
    },
    metricSystem: {
      title: 'Metrik sistem',
      switch: {
        turnOff: 'İngiliz birimlerini kullanmak için kapatın',
        turnOn: 'Metrik birimleri kullanmak için açın',
      },
    },
    language: 'Dil',
    speech: 'Konuşma',
    account: 'Hesap',
    signIn: 'Giriş yap',
    profile: 'Profil',
    signOut: 'Çıkış yap',
    wantToSignOut: 'Çıkış yapmak istiyor musunuz?',
    other: 'DİĞER',
    rate: 'Uygulamayı değerlendir',
    support: 'Destekle İletişime Geç',
    termsConditions: 'Şartlar ve Koşullar',
    confidentiality: 'Gizlilik Politikası',
    supportError: {
      title: 'E-posta uygulamanız ayarlanmamış',
      openMail: 'E-postayı aç',
    },
    calorieGoal: {
      title: 'Kalori Hedefi',
      description:
        'Kalori hedefinizi elle değiştirdiğinizde bunun kilo vermenizi veya genel sağlık hedeflerinizi etkileyebileceğini unutmayın.',
      kcalDay: 'kcal / gün',
      save: 'Kaydet',
      alert: {
        title: 'Hedef Çok Düşük',
        description:
          'Sağlık nedeniyle günlük kalori hedefi kadınlar için en az 1500 kcal, erkekler için en az 1800 kcal olmalıdır. Devam etmek için lütfen daha yüksek bir hedef seçin.',
        gotIt: 'Anladım',
      },
      unsafe:
        'Şu anki günlük hedefinizle sağlığınız için iyi olandan daha fazla kilo verebilirsiniz.',
      raise: '{{value}} Değerine Yükselt',
      keep: '{{value}} Olarak Bırak',
    },
    fastingReminders: 'Oruç Hatırlatmaları',
    macrosView: {
      title: 'Makro görünümü',
      description: 'Makro dağılımınızı görmek için karaktere dokunun',
    },
  },
  deleteAccount: {
    title: 'Hesabı sil',
    areYouSure: 'Hesabınızı silmek istediğinizden emin misiniz?',
    intro: 'Uygulamadaki tüm verileriniz hemen silinir ve geri getirilemez.',
    deviceTitle: 'Bu cihazdaki tüm veriler silinsin mi?',
    accountStays: 'Hesabınız varsa silinmez. Onu da silmek için önce giriş yapın.',
    signedOutTitle: 'Oturumunuz kapatıldı',
    signedOutDescription:
      'Hesabınız silinmedi ve her şey hâlâ burada. Yeniden giriş yapın, sonra hesabı silin.',
    errorTitle: 'Hesabınız silinirken bir hata oluştu.',
    errorOk: 'Tamam',
    errorSupport: 'Destek',
    description: 'Fotoğraflarınız ve hesabınız da silinir.',
  },
  catReview: 'Bir yoruma ne dersiniz? Miyav miyav...',
  tryNewLook: 'Yeni bir görünüm deneyin!',
  customizeYourTracking: 'Takibinizi kişiselleştirin',
  customizeYourTrackingFirstDescription:
    'Ördeğin yeni arkadaşları var! Kunduza, kapibaraya, pandaya, kediye ve uzaylıya merhaba deyin.',
  customizeYourTrackingDescriptionSecond2:
    '“Pati” düğmesine dokunun ve favori görünümünüzü seçin — hadi başlayalım!',
};
