export const settingsTexts = {
  settings: {
    title: 'Pengaturan',
    viewStatistics: 'Lihat Statistik',
    viewAll: 'Lihat Semua',
    healthData: 'Data Kesehatan',
    appSettings: 'Pengaturan Aplikasi',
    beginAgain: {
      title: 'Mulai dari Awal',
      alert: {
        title: 'Mulai dari awal?',
        description:
          'Progres dan semua catatan Anda akan dihapus, lalu target kalori Anda dihitung ulang. Yakin ingin melanjutkan?',
        startFresh: 'Hapus & Mulai',
      },
    },
    stopFastingTracker: {
      title: 'Hentikan Pelacak Puasa',
      alert: {
        title: 'Hentikan Pelacak Puasa?',
        description:
          'Rencana puasa yang aktif akan dihentikan. Anda bisa memulainya lagi kapan saja',
        stopPlan: 'Hentikan',
      },
    },
    burnedCalories: {
      title: 'Kalori Terbakar',
      description: 'Tambahkan aktivitas ke target harian Anda',
    },
    metricSystem: {
      title: 'Sistem metrik',
      switch: {
        turnOff: 'Matikan untuk memakai satuan imperial',
        turnOn: 'Nyalakan untuk memakai satuan metrik',
      },
    },
    language: 'Bahasa',
    speech: 'Bahasa Suara',
    account: 'Akun',
    signIn: 'Masuk',
    profile: 'Profil',
    signOut: 'Keluar',
    wantToSignOut: 'Yakin ingin keluar?',
    other: 'LAINNYA',
    rate: 'Beri nilai aplikasi',
    support: 'Hubungi Dukungan',
    termsConditions: 'Syarat dan Ketentuan',
    confidentiality: 'Kebijakan Privasi',
    supportError: {
      title: 'Aplikasi email Anda belum diatur',
      openMail: 'Buka email',
    },
    calorieGoal: {
      title: 'Target Kalori',
      description:
        'Mengubah target kalori secara manual bisa memengaruhi penurunan berat atau tujuan kesehatan Anda secara umum.',
      kcalDay: 'kkal / hari',
      save: 'Simpan',
      alert: {
        title: 'Target Terlalu Rendah',
        description:
          'Demi kesehatan, target kalori harian minimal 1500 kkal untuk wanita dan 1800 kkal untuk pria. Silakan pilih target yang lebih tinggi untuk melanjutkan.',
        gotIt: 'Mengerti',
      },
      unsafe:
        'Dengan target harian saat ini, berat Anda bisa turun terlalu banyak bagi kesehatan Anda.',
      raise: 'Naikkan ke {{value}}',
      keep: 'Pertahankan {{value}}',
    },
    fastingReminders: 'Pengingat Puasa',
    macrosView: {
      title: 'Tampilan makro',
      description: 'Ketuk maskot untuk melihat rincian makro Anda',
    },
  },
  deleteAccount: {
    title: 'Hapus akun',
    areYouSure: 'Apakah Anda yakin ingin menghapus akun Anda?',
    intro: 'Semua data Anda di aplikasi akan langsung dihapus dan tidak bisa dipulihkan lagi.',
    deviceTitle: 'Hapus semua data di perangkat ini?',
    accountStays:
      'Jika Anda punya akun, akun itu tetap ada. Untuk menghapusnya juga, masuklah dulu.',
    signedOutTitle: 'Anda telah keluar dari akun',
    signedOutDescription:
      'Akun Anda belum dihapus, dan semuanya masih ada di sini. Masuk lagi, lalu hapus akun Anda.',
    errorTitle: 'Terjadi kesalahan saat menghapus akun Anda.',
    errorOk: 'Oke',
    errorSupport: 'Dukungan',
    description: 'Foto dan akun Anda juga ikut dihapus.',
  },
  catReview: 'Bagaimana kalau beri ulasan? Meong-meong...',
  tryNewLook: 'Coba tampilan baru!',
  customizeYourTracking: 'Atur pelacakan sesuka Anda',
  customizeYourTrackingFirstDescription:
    'Bebek punya teman baru! Sapa berang-berang, kapibara, panda, kucing, dan alien.',
  customizeYourTrackingDescriptionSecond2:
    'Ketuk tombol “Tapak Kaki” dan pilih tampilan favorit Anda — ayo!',
};
