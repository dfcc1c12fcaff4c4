export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Selamat pagi! 🌞',
    description: 'Catat sarapan Anda selagi kopinya masih panas. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Rencanakan dari sekarang! 📅',
    description: 'Pikirkan makan siang sekarang. 🥪 Camilan di tas juga membantu. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Bawa camilan! 🥜',
    description: 'Kacang atau buah lebih baik dari jajanan. Rencanakan camilan Anda. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Foto dulu, baru makan! 📸',
    description: 'Foto sarapan Anda sebelum mulai makan. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Telur atau oat? 🥚',
    description: 'Apa pun pilihan Anda, catat dan rasakan seberapa lama kenyangnya. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Sarapan lebih enak dengan rencana',
    description: 'Mari susun menu hari ini, dari suapan pertama hingga terakhir. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Siapkan makan malam sekarang',
    description: 'Keluarkan dari freezer sebelum berangkat. 🧊 Mau masak apa?',
  },
  gpt_breakfast_8: {
    title: 'Mulai pelan-pelan tak apa. 🐢',
    description: 'Makanlah saat Anda lapar, lalu catat saat itu juga. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Sudah lapar? 👋',
    description: 'Catat sarapan dulu, baru pikirkan makan siang. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Ingin yang manis hari ini? 🍦',
    description: 'Masukkan ke rencana sekarang dan nikmati tanpa ragu. 😋',
  },
  gpt_breakfast_11: {
    title: 'Bangun & catat! 🌅',
    description: 'Sarapan butuh beberapa menit. Mencatatnya hanya beberapa detik. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Pola pikir pagi! 🤙',
    description: 'Tentukan menu Anda sekarang, sebelum terlalu lapar untuk memilih. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Isi tenaga sebelum berangkat! 🚴‍♂️',
    description: 'Sarapan yang cukup menemani Anda sepanjang pagi. Catat dulu. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Tambahkan warna! 🌈',
    description: 'Buah beri, tomat, atau bayam membuat sarapan lebih baik. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Mulai dengan protein! 🍳',
    description: 'Telur, yogurt, atau kacang saat sarapan bikin kenyang lebih lama. 💪',
  },
  gpt_breakfast_16: {
    title: 'Hari ini bakal sibuk! 💼',
    description: 'Pilih makan siang sekarang, jangan biarkan kesibukan yang memilih. 📌',
  },
  gpt_breakfast_17: {
    title: 'Siasati sore hari! 🍫',
    description: 'Ngidam datang saat Anda telat makan. Siapkan camilan untuk nanti. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Coba trik kecil ini! 🪄✨',
    description: 'Catat sarapan sebelum memakannya. Trik mungil yang jadi kebiasaan. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Air putih dulu! 💧🥛',
    description: 'Minum segelas, lalu sarapan, lalu catat sebentar. ✅',
  },
  gpt_breakfast_20: {
    title: 'Ingat alasan Anda.',
    description: 'Ingat alasan Anda memulai saat merencanakan menu hari ini.',
  },
  gpt_track_calories_1: {
    title: 'Catatan kecil, gambaran besar! 🧩',
    description: 'Setiap makanan yang dicatat makin menunjukkan pola makan Anda. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Anda pasti bisa! 💪',
    description: 'Catat makanan hari ini, dan target Anda sehari lebih dekat. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Selangkah demi selangkah. 📊',
    description: 'Begitulah target berat tercapai. Catat makanan Anda berikutnya. 👣',
  },
  gpt_track_calories_4: {
    title: 'Ada makanan yang terlewat? 🤷',
    description: 'Catat sekarang seingat Anda. Perkiraan kasar lebih baik daripada kosong.',
  },
  gpt_track_calories_5: {
    title: 'Yuk, jalan kaki! 🚶‍♀️',
    description: 'Lalu catat. Setiap gerakan adalah bagian dari hari Anda. 👟',
  },
  gpt_track_calories_6: {
    title: 'Minyak juga dihitung! 🫒',
    description: 'Sesendok di wajan pun berarti. Catat bersama makanannya. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Jaga ritme Anda! 🥁',
    description: 'Catat langsung setelah makan, dan tak ada yang perlu dikejar. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Tak perlu hari yang sempurna! 🙂',
    description: 'Satu makan malam besar tak merusak seminggu. Catat, lalu lanjutkan.',
  },
  gpt_track_calories_9: {
    title: 'Trik untuk hari sibuk! ⚡️',
    description: 'Simpan makanan yang sering Anda makan, lalu catat lagi sekali ketuk. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Lihat sejauh apa Anda melangkah! 🏔️',
    description: 'Buka statistik dan lihat semua hari yang sudah Anda catat. 📈',
  },
  gpt_track_calories_11: {
    title: 'Makan di luar malam ini? 🍝',
    description: 'Foto piringnya sebelum suapan pertama, lalu nikmati. 📸',
  },
  gpt_track_calories_12: {
    title: 'Catatan Anda tidak dinilai siapa pun. 🤝',
    description: 'Catatan yang jujur paling membantu Anda. Masukkan juga kuenya. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Lapar? Makan saja! 🍽️',
    description: 'Kalau cuma bosan, jalan kaki sebentar lebih membantu. Catat yang Anda makan.',
  },
  gpt_track_calories_14: {
    title: 'Terus melaju! 🚴‍♂️',
    description: 'Streak Anda bertambah setiap hari Anda mencatat. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Tetap terinspirasi! 🌈',
    description: 'Coba sayuran yang belum pernah Anda masak, lalu catat hasilnya. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Luwes lebih baik daripada ketat! 🤸‍♀️',
    description: 'Sisakan ruang untuk makanan kesukaan. Rencana begitu bisa Anda jaga. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Hitung juga minuman Anda! 🥤',
    description: 'Jus, latte, bir: mudah terlupa, cepat dicatat. ☕',
  },
  gpt_track_calories_18: {
    title: 'Cari tahu apa yang bikin Anda kenyang.',
    description: 'Jawabannya ada di catatan Anda. Lihat beberapa hari terakhir. 👀',
  },
  gpt_track_calories_19: {
    title: 'Sabar & terus maju! ⏳',
    description: 'Berat Anda naik dan turun. Yang terpenting adalah kebiasaan Anda.',
  },
  gpt_track_calories_20: {
    title: 'Sudah tercatat semua? ✅',
    description:
      'Tambahkan yang Anda makan sejak catatan terakhir, dan catatan hari ini lengkap sampai saat ini.',
  },
  features_push_1: {
    title: 'Waktunya mencatat makanan 🍽️',
    description: 'Foto makanan di depan Anda - selesai dalam hitungan detik.',
  },
  features_push_1_test_has_log: {
    title: 'Awal yang bagus 👌',
    description: 'Makanan pertama sudah tercatat — catat yang berikutnya saat Anda mulai makan.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Hampir selesai 💪',
    description: 'Anda sudah mulai mencatat makanan. Ayo selesaikan.',
  },
  features_push_1_test_not_started_log: {
    title: 'Kapan pun Anda siap',
    description: 'Satu makanan saja cukup untuk memulai rencana Anda.',
  },
  features_push_3_test_has_log: {
    title: 'Teruskan kebiasaan ini',
    description: 'Kemarin Anda sudah mencatat. Mulai hari ini dengan cara sama, dari sarapan.',
  },
  features_push_3_test_no_logs: {
    title: 'Hari baru, awal baru 🌱',
    description: 'Catat makanan pertama Anda hari ini — cukup dengan satu foto.',
  },
  features_push_2: {
    title: 'Rencana berat badan Anda sudah siap 🎯',
    description: 'Rencana ini dibuat untuk Anda dan sudah menunggu - lihat sekarang.',
  },
  features_push_3: {
    title: 'Hari ini perlu dicatat juga 📝',
    description: 'Catat semua yang sudah Anda makan, termasuk camilan.',
  },
  features_push_4: {
    title: 'Penasaran dengan puasa? 🌙',
    description: 'Sebagian besarnya berlalu saat Anda tidur - ketuk untuk melihat apakah cocok.',
  },
  features_push_5: {
    title: 'Piring Anda = progres 🥗',
    description: 'Catat isinya - begitulah Anda tahu apa yang berhasil.',
  },
  features_push_6: {
    title: 'Makan cerdas 💡',
    description: 'Tips makan pribadi Anda sudah siap - ketuk untuk membacanya.',
  },
  features_push_7: {
    title: 'Lihat hasil lebih cepat 📈',
    description: 'Lacak kalori Anda, dan Anda lebih awal tahu apa yang perlu disesuaikan.',
  },
  features_push_8: {
    title: 'Waktunya menimbang ⚖️',
    description: 'Timbang setiap hari, dan naik turunnya akan membentuk tren.',
  },
  features_push_9: {
    title: 'Merasa lelah? ⚡',
    description: 'Bisa jadi karena makanan Anda — catat dan cari tahu.',
  },
  features_push_10: {
    title: 'Satu langkah cukup hari ini 👣',
    description: 'Melangkahlah ke arah tujuan Anda - rencana Anda menunjukkan caranya.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Minggu baru, timbang lagi ⚖️',
      description: 'Catat berat Anda hari ini dan pantau progresnya.',
    },
    friday: {
      title: 'Lihat progres mingguan Anda 📊',
      description: 'Timbang sekarang dan bandingkan dengan Senin',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Catat makanan dengan satu foto',
    description: 'Foto piring Anda — Dovu menghitung kalorinya untuk Anda',
  },
  easyTracking_push_1_unfinished: {
    title: 'Sedikit lagi 👍',
    description: 'Ambil fotonya — Dovu yang menghitung',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Siap untuk hari ini?',
    description: 'Foto sarapan Anda dan lihat rencana {{caloriesTotal}} kkal Anda',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Mulai dengan satu foto 📷',
    description: 'Foto sarapan Anda — Dovu menghitung kalorinya',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Sisa {{caloriesLeft}} kkal hari ini',
    description: 'Tambahkan makan siang Anda — satu foto cukup',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Rencana Anda hari ini: {{caloriesTotal}} kkal',
    description: 'Foto makan siang adalah awal yang baik',
  },
  easyTracking_push_4_active: {
    title: 'Pertahankan',
    description: 'Foto sarapan Anda dan lihat {{caloriesTotal}} kkal untuk hari ini',
  },
  easyTracking_push_4_lapsed: {
    title: 'Lanjutkan dari yang terakhir',
    description: 'Foto makanan untuk melihat {{caloriesTotal}} kkal Anda hari ini',
  },
  easyTracking_push_4_never_logged: {
    title: 'Satu foto saja cukup 📷',
    description: 'Tanpa mengetik, tanpa mencari — Dovu menghitung kalorinya',
  },
  easyTracking_push_5_active: {
    title: 'Sarapan, satu foto',
    description: 'Mencatat kini hanya beberapa detik — foto dan lihat {{caloriesTotal}} kkal Anda',
  },
  weightLoss_push_1_not_logged: {
    title: 'Rencana Anda dimulai dari satu makanan',
    description: 'Catat satu untuk mulai menuju {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Langkah pertama Anda sudah separuh',
    description: 'Selesaikan catatan makanan untuk menjalankan rencana Anda',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Sehari lebih dekat',
    description: 'Catat makanan hari ini agar tetap di jalur menuju {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Hari ini waktu yang baik untuk mulai',
    description: 'Mulai mencatat hari ini untuk mencapai {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Anda sudah di jalurnya',
    description: 'Catat makan siang untuk terus bergerak menuju {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Tetap di jalur menuju {{goalWeight}}',
    description: 'Catat makan siang dan lihat bagaimana hari Anda berjalan',
  },
  weightLoss_push_4_active: {
    title: 'Usaha Anda terus bertambah',
    description: 'Catat hari ini agar tetap di jalur menuju {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Terlewat sehari itu biasa',
    description: 'Catat satu makanan untuk kembali menuju {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Cukup satu makanan untuk mulai',
    description: 'Catat dan buat progres pertama Anda menuju {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Kebiasaan Anda mulai terbentuk',
    description: 'Terus mencatat untuk mencapai {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Insight pertama Anda tinggal satu makanan lagi',
    description: 'Catat, dan Dovu mulai mempelajari pola makan Anda',
  },
  insights_push_1_unfinished: {
    title: 'Insight pertama Anda sudah dekat',
    description: 'Selesaikan catatan Anda agar Dovu bisa mencari polanya',
  },
  insights_push_2_logged_yesterday: {
    title: 'Sebuah pola mulai terbentuk',
    description: 'Catat makanan hari ini untuk melihat lebih jelas',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Insight Anda sudah menunggu',
    description: 'Catat sarapan Anda, dan Dovu mulai bekerja',
  },
  insights_push_3_has_log_today: {
    title: 'Sisa {{caloriesLeft}} kkal hari ini',
    description: 'Catat makan siang untuk melengkapi gambarannya',
  },
  insights_push_3_no_log_today: {
    title: 'Hari ini masih halaman kosong',
    description: 'Catat makan siang, dan Dovu bisa belajar darinya',
  },
  insights_push_4_active: {
    title: 'Data dua hari',
    description: 'Catat hari ini, dan polanya makin jelas',
  },
  insights_push_4_lapsed: {
    title: 'Insight Anda sedang dijeda',
    description: 'Catat satu makanan untuk melanjutkannya',
  },
  insights_push_4_never_logged: {
    title: 'Penasaran bagaimana pola makan Anda sebenarnya?',
    description: 'Catat satu makanan, dan Dovu akan mulai memberi tahu Anda',
  },
  insights_push_5_active: {
    title: 'Pola 3 hari Anda sudah siap',
    description: 'Lihat apa yang Dovu temukan di makanan Anda',
  },
};
