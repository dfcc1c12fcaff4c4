export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Selamat pagi! 🌞',
    description: 'Rekodkan sarapan anda sementara kopi masih panas. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Rancang awal! 📅',
    description: 'Fikirkan makan tengah hari sekarang. 🥪 Snek dalam beg pun membantu. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Bawa snek! 🥜',
    description: 'Kacang atau buah lebih baik daripada mesin layan diri. Rancang snek anda. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Foto dahulu, kemudian suap! 📸',
    description: 'Ambil gambar sarapan anda sebelum mula makan. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Telur atau oat? 🥚',
    description: 'Apa pun pilihan anda, rekodkan dan lihat berapa lama anda kenyang. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Sarapan lebih baik dengan pelan',
    description: 'Mari rancang hidangan hari ini, dari suapan pertama hingga terakhir. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Sediakan makan malam sekarang',
    description: 'Keluarkan dari peti sejuk beku sebelum keluar. 🧊 Nak masak apa?',
  },
  gpt_breakfast_8: {
    title: 'Mula perlahan-lahan pun tak apa. 🐢',
    description: 'Makan apabila anda lapar, dan rekodkannya ketika itu. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Helo, si lapar! 👋',
    description: 'Mari rekodkan sarapan dahulu, makan tengah hari kemudian. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Nak makan sesuatu manis hari ini? 🍦',
    description: 'Masukkan dalam pelan sekarang dan nikmatinya tanpa ragu. 😋',
  },
  gpt_breakfast_11: {
    title: 'Bangun & rekod! 🌅',
    description: 'Sarapan ambil masa beberapa minit. Merekodkannya beberapa saat saja. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Mindset pagi! 🤙',
    description: 'Tentukan hidangan anda sekarang, sebelum terlalu lapar untuk memilih. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Isi tenaga sebelum bertolak! 🚴‍♂️',
    description: 'Sarapan yang cukup menemani anda sepanjang pagi. Rekodkan dahulu. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Tambah warna! 🌈',
    description: 'Beri, tomato atau bayam menjadikan sarapan lebih baik. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Mula dengan protein! 🍳',
    description: 'Telur, yogurt atau kacang ketika sarapan membuat anda kenyang lebih lama. 💪',
  },
  gpt_breakfast_16: {
    title: 'Hari yang sibuk menanti! 💼',
    description: 'Pilih makan tengah hari sekarang, jangan biar kesibukan yang memilih. 📌',
  },
  gpt_breakfast_17: {
    title: 'Atasi keinginan petang! 🍫',
    description: 'Rasa mengidam datang apabila anda terlepas makan. Rancang snek untuk nanti. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Cuba helah kecil ini! 🪄✨',
    description: 'Rekodkan sarapan sebelum memakannya. Helah kecil yang jadi tabiat. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Air dahulu! 💧🥛',
    description: 'Minum segelas, kemudian sarapan, kemudian rekod sebentar. ✅',
  },
  gpt_breakfast_20: {
    title: 'Ingat sebab anda.',
    description: 'Ingat mengapa anda bermula ketika merancang hidangan hari ini.',
  },
  gpt_track_calories_1: {
    title: 'Catatan kecil, gambaran besar! 🧩',
    description: 'Setiap hidangan yang direkodkan menunjukkan lagi cara anda makan. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Anda boleh! 💪',
    description: 'Rekodkan hidangan hari ini, dan matlamat anda sehari lebih dekat. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Selangkah demi selangkah. 📊',
    description: 'Begitulah matlamat berat dicapai. Rekodkan hidangan anda seterusnya. 👣',
  },
  gpt_track_calories_4: {
    title: 'Terlepas satu hidangan? 🤷',
    description: 'Rekodkan sekarang seingat anda. Anggaran kasar lebih baik daripada kosong.',
  },
  gpt_track_calories_5: {
    title: 'Jom berjalan kaki! 🚶‍♀️',
    description: 'Kemudian rekodkan. Setiap pergerakan ialah sebahagian daripada hari anda. 👟',
  },
  gpt_track_calories_6: {
    title: 'Minyak pun dikira! 🫒',
    description: 'Sesudu dalam kuali pun bermakna. Rekodkan bersama hidangannya. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Kekalkan rentak anda! 🥁',
    description: 'Rekodkan sebaik selepas makan, dan tiada apa yang perlu dikejar. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Hari tak perlu sempurna! 🙂',
    description: 'Satu makan malam besar tak merosakkan seminggu. Rekodkan dan teruskan.',
  },
  gpt_track_calories_9: {
    title: 'Helah untuk hari sibuk! ⚡️',
    description: 'Simpan hidangan yang kerap anda makan, dan rekodkan lagi dengan satu ketik. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Lihat sejauh mana anda telah pergi! 🏔️',
    description: 'Buka statistik anda dan lihat semua hari yang telah dijejaki. 📈',
  },
  gpt_track_calories_11: {
    title: 'Makan di luar malam ini? 🍝',
    description: 'Ambil gambar pinggan sebelum suapan pertama, kemudian nikmatinya. 📸',
  },
  gpt_track_calories_12: {
    title: 'Tiada siapa menilai diari anda. 🤝',
    description: 'Rekod yang jujur paling membantu anda. Masukkan biskut itu juga. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Lapar? Makanlah! 🍽️',
    description:
      'Kalau cuma bosan, berjalan sebentar lebih membantu. Rekodkan apa yang anda makan.',
  },
  gpt_track_calories_14: {
    title: 'Teruskan kayuhan! 🚴‍♂️',
    description: 'Rentetan anda bertambah setiap hari anda merekod. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Kekal bersemangat! 🌈',
    description: 'Cuba sayur yang belum pernah anda masak, dan rekodkan hasilnya. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Fleksibel lebih baik daripada ketat! 🤸‍♀️',
    description: 'Sediakan ruang untuk makanan yang anda suka. Pelan begitu boleh dikekalkan. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Kira minuman anda! 🥤',
    description: 'Jus, latte, bir: mudah dilupakan, cepat direkodkan. ☕',
  },
  gpt_track_calories_18: {
    title: 'Ketahui apa yang mengenyangkan anda.',
    description: 'Jawapannya ada dalam rekod anda. Lihat beberapa hari yang lalu. 👀',
  },
  gpt_track_calories_19: {
    title: 'Sabar & terus maju! ⏳',
    description: 'Berat anda turun naik. Yang penting ialah tabiat anda.',
  },
  gpt_track_calories_20: {
    title: 'Semua sudah direkodkan? ✅',
    description:
      'Tambah apa yang anda makan sejak rekod terakhir, dan rekod hari ini lengkap setakat ini.',
  },
  features_push_1: {
    title: 'Masa untuk rekodkan hidangan 🍽️',
    description: 'Ambil gambar makanan di depan anda - siap dalam beberapa saat.',
  },
  features_push_1_test_has_log: {
    title: 'Permulaan yang baik 👌',
    description: 'Hidangan pertama sudah direkodkan — rekodkan yang seterusnya apabila anda makan.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Hampir siap 💪',
    description: 'Anda sudah mula merekodkan hidangan. Mari selesaikannya.',
  },
  features_push_1_test_not_started_log: {
    title: 'Bila-bila anda sedia',
    description: 'Satu hidangan sudah cukup untuk memulakan pelan anda.',
  },
  features_push_3_test_has_log: {
    title: 'Teruskan tabiat ini',
    description: 'Anda merekod semalam. Mulakan hari ini dengan cara sama, dengan sarapan.',
  },
  features_push_3_test_no_logs: {
    title: 'Hari baharu, permulaan baharu 🌱',
    description: 'Rekodkan hidangan pertama anda hari ini — satu foto sudah cukup.',
  },
  features_push_2: {
    title: 'Pelan berat anda sudah sedia 🎯',
    description: 'Ia dibuat untuk anda dan sedang menunggu - lihat sekarang.',
  },
  features_push_3: {
    title: 'Hari ini pun perlu direkodkan 📝',
    description: 'Rekodkan apa yang telah anda makan, termasuk snek.',
  },
  features_push_4: {
    title: 'Ingin tahu tentang puasa? 🌙',
    description: 'Sebahagian besarnya berlalu semasa tidur - ketik untuk lihat sama ada ia sesuai.',
  },
  features_push_5: {
    title: 'Pinggan anda = kemajuan 🥗',
    description: 'Jejaki isinya - begitulah anda tahu apa yang berkesan.',
  },
  features_push_6: {
    title: 'Makan dengan bijak 💡',
    description: 'Petua pemakanan peribadi anda sudah sedia - ketik untuk membacanya.',
  },
  features_push_7: {
    title: 'Lihat hasil lebih cepat 📈',
    description: 'Jejaki kalori anda, dan anda tahu lebih awal apa yang perlu dilaraskan.',
  },
  features_push_8: {
    title: 'Masa untuk menimbang ⚖️',
    description: 'Timbang setiap hari, dan turun naik itu akan menjadi corak.',
  },
  features_push_9: {
    title: 'Rasa letih? ⚡',
    description: 'Mungkin puncanya makanan anda — rekodkan dan ketahuinya.',
  },
  features_push_10: {
    title: 'Satu langkah cukup hari ini 👣',
    description: 'Melangkahlah ke arah matlamat anda - pelan anda menunjukkan caranya.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Minggu baharu, timbang semula ⚖️',
      description: 'Rekodkan berat anda hari ini dan jejaki kemajuan anda.',
    },
    friday: {
      title: 'Lihat kemajuan mingguan anda 📊',
      description: 'Timbang sekarang untuk dibandingkan dengan Isnin',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Log hidangan dengan satu foto',
    description: 'Ambil gambar pinggan anda — Dovu kira kalori untuk anda',
  },
  easyTracking_push_1_unfinished: {
    title: 'Sedikit lagi 👍',
    description: 'Ambil gambarnya — Dovu yang mengira',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Sedia untuk hari ini?',
    description: 'Ambil gambar sarapan dan lihat pelan {{caloriesTotal}} kcal anda',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Mula dengan satu foto 📷',
    description: 'Ambil gambar sarapan anda — Dovu kira kalorinya',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Baki {{caloriesLeft}} kcal hari ini',
    description: 'Tambah makan tengah hari anda — satu foto sudah cukup',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Pelan anda hari ini: {{caloriesTotal}} kcal',
    description: 'Foto makan tengah hari ialah permulaan yang baik',
  },
  easyTracking_push_4_active: {
    title: 'Teruskan',
    description: 'Ambil gambar sarapan dan lihat {{caloriesTotal}} kcal anda untuk hari ini',
  },
  easyTracking_push_4_lapsed: {
    title: 'Sambung dari tempat anda berhenti',
    description: 'Ambil gambar hidangan untuk lihat {{caloriesTotal}} kcal anda hari ini',
  },
  easyTracking_push_4_never_logged: {
    title: 'Satu foto sudah memadai 📷',
    description: 'Tak perlu menaip, tak perlu mencari — Dovu kira kalorinya',
  },
  easyTracking_push_5_active: {
    title: 'Sarapan, satu foto',
    description:
      'Log kini hanya beberapa saat — ambil gambar dan lihat {{caloriesTotal}} kcal anda',
  },
  weightLoss_push_1_not_logged: {
    title: 'Pelan anda bermula dengan satu hidangan',
    description: 'Log satu untuk mula bergerak ke arah {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Langkah pertama anda separuh siap',
    description: 'Selesaikan log hidangan anda untuk memulakan pelan',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Sehari lebih dekat',
    description: 'Log hidangan hari ini untuk kekal di landasan ke {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Hari ini hari yang baik untuk mula',
    description: 'Mula log hari ini untuk capai {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Anda sudah di landasan',
    description: 'Log makan tengah hari untuk terus bergerak ke arah {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Kekal di landasan ke {{goalWeight}}',
    description: 'Log makan tengah hari dan lihat bagaimana hari anda',
  },
  weightLoss_push_4_active: {
    title: 'Usaha anda semakin terkumpul',
    description: 'Log hari ini untuk kekal di landasan ke {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Terlepas sehari itu perkara biasa',
    description: 'Log satu hidangan untuk kembali ke landasan ke {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Satu hidangan cukup untuk mula',
    description: 'Log hidangan itu dan capai kemajuan pertama menuju {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Tabiat anda mula terbentuk',
    description: 'Teruskan log untuk capai {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Wawasan pertama anda hanya satu hidangan lagi',
    description: 'Log hidangan itu, dan Dovu mula belajar cara anda makan',
  },
  insights_push_1_unfinished: {
    title: 'Wawasan pertama anda sudah dekat',
    description: 'Selesaikan log anda, dan Dovu boleh mencari coraknya',
  },
  insights_push_2_logged_yesterday: {
    title: 'Satu corak mula terbentuk',
    description: 'Log hidangan hari ini untuk melihatnya dengan lebih jelas',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Wawasan anda sedang menunggu',
    description: 'Log sarapan anda, dan Dovu mula bekerja',
  },
  insights_push_3_has_log_today: {
    title: 'Baki {{caloriesLeft}} kcal hari ini',
    description: 'Log makan tengah hari untuk melengkapkan gambaran',
  },
  insights_push_3_no_log_today: {
    title: 'Hari ini masih halaman kosong',
    description: 'Log makan tengah hari, dan Dovu boleh belajar daripadanya',
  },
  insights_push_4_active: {
    title: 'Data dua hari',
    description: 'Log hari ini, dan coraknya semakin jelas',
  },
  insights_push_4_lapsed: {
    title: 'Wawasan anda dijeda',
    description: 'Log satu hidangan untuk menyambungnya',
  },
  insights_push_4_never_logged: {
    title: 'Ingin tahu cara anda sebenarnya makan?',
    description: 'Log satu hidangan, dan Dovu akan mula memberitahu anda',
  },
  insights_push_5_active: {
    title: 'Corak 3 hari anda sudah sedia',
    description: 'Lihat apa yang Dovu temui dalam hidangan anda',
  },
};
