export const settingsTexts = {
  settings: {
    title: 'Tetapan',
    viewStatistics: 'Lihat Statistik',
    viewAll: 'Lihat Semua',
    healthData: 'Data Kesihatan',
    appSettings: 'Tetapan Aplikasi',
    beginAgain: {
      title: 'Mulakan Semula',
      alert: {
        title: 'Mulakan semula?',
        description:
          'Kemajuan dan semua rekod anda akan dipadam, kemudian sasaran kalori anda dikira semula. Adakah anda pasti mahu meneruskan?',
        startFresh: 'Padam & Mula',
      },
    },
    stopFastingTracker: {
      title: 'Hentikan Penjejak Puasa',
      alert: {
        title: 'Hentikan Penjejak Puasa?',
        description:
          'Pelan puasa yang aktif akan dihentikan. Anda boleh memulakannya semula pada bila-bila masa',
        stopPlan: 'Hentikan Pelan',
      },
    },
    burnedCalories: {
      title: 'Kalori Dibakar',
      description: 'Tambah aktiviti pada sasaran harian anda',
    },
    metricSystem: {
      title: 'Sistem metrik',
      switch: {
        turnOff: 'Matikan untuk guna unit imperial',
        turnOn: 'Hidupkan untuk guna unit metrik',
      },
    },
    language: 'Bahasa',
    speech: 'Pertuturan',
    account: 'Akaun',
    signIn: 'Log Masuk',
    profile: 'Profil',
    signOut: 'Log Keluar',
    wantToSignOut: 'Mahu log keluar?',
    other: 'LAIN-LAIN',
    rate: 'Nilai aplikasi',
    support: 'Hubungi Sokongan',
    termsConditions: 'Terma dan Syarat',
    confidentiality: 'Dasar Privasi',
    supportError: {
      title: 'Aplikasi e-mel anda belum disediakan',
      openMail: 'Buka e-mel',
    },
    calorieGoal: {
      title: 'Sasaran Kalori',
      description:
        'Menukar sasaran kalori secara manual boleh menjejaskan penurunan berat atau matlamat kesihatan anda secara keseluruhan.',
      kcalDay: 'kkal / hari',
      save: 'Simpan',
      alert: {
        title: 'Sasaran Terlalu Rendah',
        description:
          'Atas sebab kesihatan, sasaran kalori harian mestilah sekurang-kurangnya 1500 kcal untuk wanita dan 1800 kcal untuk lelaki. Sila pilih sasaran yang lebih tinggi untuk meneruskan.',
        gotIt: 'Faham',
      },
      unsafe:
        'Dengan sasaran harian semasa, berat anda mungkin turun lebih daripada yang baik untuk kesihatan anda.',
      raise: 'Naikkan kepada {{value}}',
      keep: 'Kekalkan {{value}}',
    },
    fastingReminders: 'Peringatan Puasa',
    macrosView: {
      title: 'Paparan makro',
      description: 'Ketik maskot untuk melihat pecahan makro anda',
    },
  },
  deleteAccount: {
    title: 'Padam akaun',
    areYouSure: 'Adakah anda pasti mahu memadam akaun anda?',
    intro: 'Semua data anda dalam aplikasi akan dipadam serta-merta dan tidak boleh dipulihkan.',
    deviceTitle: 'Padam semua data pada peranti ini?',
    accountStays: 'Jika anda ada akaun, akaun itu kekal. Untuk memadamnya juga, log masuk dahulu.',
    signedOutTitle: 'Anda telah dilog keluar',
    signedOutDescription:
      'Akaun anda belum dipadam, dan semuanya masih ada di sini. Log masuk semula, kemudian padam akaun anda.',
    errorTitle: 'Ralat berlaku semasa memadam akaun anda.',
    errorOk: 'Baik',
    errorSupport: 'Sokongan',
    description: 'Foto dan akaun anda turut dipadam.',
  },
  catReview: 'Nak beri ulasan aplikasi? Miu-miu...',
  tryNewLook: 'Cuba penampilan baharu!',
  customizeYourTracking: 'Sesuaikan penjejakan anda',
  customizeYourTrackingFirstDescription:
    'Itik ada kawan baharu! Sapa memerang, capybara, panda, kucing dan alien.',
  customizeYourTrackingDescriptionSecond2:
    'Ketik butang “Tapak Kaki” dan pilih penampilan kegemaran anda — jom!',
};
