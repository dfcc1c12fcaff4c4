export const stories = {
  1: {
    title: 'Apakah Gula Benar-Benar Buruk?',
    slides: {
      1: {
        title: 'Gula Bukan Racun',
        textOne:
          'Tubuh Anda bekerja dengan glukosa, sejenis gula sederhana. Tubuh membuatnya dari buah, roti, nasi, dan susu, bukan hanya dari permen.',
        textTwo:
          'Yang penting adalah seberapa banyak, seberapa sering, dan bersama apa Anda memakannya. Sesendok gula di kopi tidak merusak hari yang baik.',
      },
      2: {
        title: 'Alami atau Tambahan?',
        text: 'Gula dalam apel datang bersama air dan serat, jadi masuk ke darah perlahan dan membuat Anda kenyang. Gula dalam soda datang nyaris tanpa apa-apa: Anda bisa meminum gula beberapa apel dalam semenit dan masih lapar. Karena itu dokter khawatir soal gula tambahan, bukan soal buah.',
      },
      3: {
        title: 'Tempat Gula Bersembunyi',
        textOne:
          'Saus tomat, yogurt berperisa, granola, saus salad, dan teh kemasan sering lebih manis daripada rasanya.',
        textTwo:
          'Bacalah daftar bahannya. Sirop, madu, konsentrat jus, dan kebanyakan kata yang berakhiran “osa” adalah gula. Jika salah satunya ada di urutan atas, yang Anda pegang adalah makanan penutup.',
      },
      4: {
        title: 'Mengapa Anda Ingin Lagi',
        textOne:
          'Makanan manis adalah energi cepat, dan otak memberi Anda hadiah karena menemukannya. Itu berguna ketika manis berarti buah beri matang. Di depan lemari jajanan, tidak terlalu.',
        textTwo:
          'Ngidam paling kuat saat Anda lelah, stres, atau melewatkan makan. Tidur dan makan siang yang cukup lebih ampuh daripada tekad.',
      },
      5: {
        title: 'Keseimbangan yang Manis',
        textOne:
          'Nikmati makanan penutup setelah makan, bukan sendirian. Anda akan puas dengan lebih sedikit, dan gula darah naik lebih pelan.',
        textTwo:
          'Kurangi sedikit demi sedikit, misalnya gula di kopi setiap minggu. Lidah Anda menyesuaikan diri, dan suatu hari takaran lama akan terasa terlalu manis.',
      },
    },
  },
  2: {
    title: 'Mitos Puasa dan Fakta Sebenarnya',
    slides: {
      1: {
        title: 'Mitos: Anda Akan Kelaparan',
        textOne:
          'Semalaman tanpa makanan adalah hal yang dilakukan tubuh Anda setiap hari. Tubuh menyimpan energi dari makanan justru untuk itu.',
        textTwo:
          'Rasa lapar datang bergelombang dan sering hilang sendiri. Air putih, teh, atau kopi hitam membantu Anda melewatinya. Jika Anda pusing atau tidak enak badan, berhentilah dan makan.',
      },
      2: {
        title: 'Mitos: Otot Menyusut',
        textOne:
          'Puasa enam belas jam tidak akan menghabiskan otot Anda. Tubuh lebih dulu memakai simpanan gula dan lemak.',
        textTwo:
          'Otot berkurang jika Anda makan terlalu sedikit selama berminggu-minggu dan jarang bergerak. Cukupi protein saat makan, dan teruslah mengangkat beban, membawa barang, dan naik tangga.',
      },
      3: {
        title: 'Mitos: Bebas Makan Apa Saja',
        textOne:
          'Puasa mengatur waktu makan, bukan isinya. Delapan jam lebih dari cukup untuk menghabiskan keripik jatah sehari penuh.',
        textTwo:
          'Jika puasa membantu soal berat badan, itu karena orang makan lebih sedikit dalam waktu yang lebih singkat. Sayuran, protein, dan biji-bijian utuh membuatnya lebih mudah.',
      },
      4: {
        title: 'Mitos: Makin Lama Makin Baik',
        text: 'Puasa yang bisa Anda ulangi lebih berharga daripada puasa heroik yang Anda takuti. Banyak orang merasa nyaman dengan dua belas hingga enam belas jam, separuhnya sambil tidur. Puasa yang sangat panjang bisa membuat Anda lemas dan berakhir dengan menyerbu kulkas. Cobalah hanya jika dokter Anda setuju.',
      },
      5: {
        title: 'Fakta: Tidak untuk Semua Orang',
        textOne:
          'Puasa bukan untuk anak-anak dan remaja, ibu hamil atau menyusui, atau siapa pun yang pernah mengalami gangguan makan.',
        textTwo:
          'Jika Anda menderita diabetes atau minum obat bersama makanan, tanyakan dulu kepada dokter. Dan jika puasa tidak cocok untuk Anda, makan teratur juga mengantar Anda ke tujuan.',
      },
    },
  },
  3: {
    title: 'Makan Bersama Orang Tersayang',
    slides: {
      1: {
        title: 'Lebih dari Sekadar Makanan',
        textOne:
          'Makan bersama adalah jeda, percakapan, dan alasan untuk duduk. Isi piringnya hampir nomor dua.',
        textTwo:
          'Tak perlu hidangan mewah. Sup dan roti bersama orang yang Anda sukai sudah jadi malam yang indah, dan tak ada yang ingat apakah serbetnya serasi.',
      },
      2: {
        title: 'Anda Makan Lebih Pelan',
        text: 'Sulit bercerita sambil melahap makan malam. Di antara dua cerita, sendok Anda beristirahat, dan perut punya waktu untuk memberi tahu otak bahwa sudah cukup. Itu perlu beberapa saat, dan piring yang dihabiskan sendirian di depan layar sering sudah kosong sebelum itu.',
      },
      3: {
        title: 'Anda Memasak Lebih Baik',
        textOne:
          'Jarang ada yang memanggang seloyang sayuran hanya untuk diri sendiri. Untuk dua atau empat orang, tiba-tiba masuk akal.',
        textTwo:
          'Bagi juga pekerjaannya. Satu memotong, satu mengaduk, satu menata meja. Anda saling belajar trik, dan mungkin ada sisa untuk makan siang besok.',
      },
      4: {
        title: 'Anak-Anak Memperhatikan',
        textOne:
          'Anak belajar makan dengan melihat orang lain. Orang tua yang menikmati brokoli lebih meyakinkan daripada ceramah apa pun tentangnya.',
        textTwo:
          'Biarkan mereka mengambil sendiri dan menentukan seberapa banyak. Makanan baru sering perlu dicoba berkali-kali, jadi teruslah menawarkannya tanpa memaksa.',
      },
      5: {
        title: 'Ponsel Tidak Diundang',
        text: 'Taruh ponsel di ruangan lain, atau setidaknya telungkupkan. Beberapa menit terasa aneh, lalu obrolan pun dimulai. Jika Anda ingin mencatat makanan, ambil fotonya sebelum duduk. Semua yang lain di dalamnya bisa menunggu sampai piring kosong.',
      },
      6: {
        title: 'Mulai dengan Satu Kali Makan',
        textOne:
          'Jika jadwal Anda sekeluarga tidak cocok, tentukan satu waktu makan tetap per minggu. Sarapan hari Minggu sama nilainya dengan makan malam.',
        textTwo:
          'Tinggal sendiri? Undang tetangga, makan siang bersama rekan kerja, atau telepon teman sambil sama-sama memasak. Kebersamaan perlu direncanakan, seperti halnya belanja.',
      },
    },
  },
  4: {
    title: 'Bagaimana Memilih Camilan Cerdas?',
    slides: {
      1: {
        title: 'Apakah Anda Lapar?',
        textOne:
          'Sebelum membuka lemari, tanyakan pada diri sendiri apakah Anda mau makan apel biasa sekarang. Jika jawabannya ya, Anda memang lapar.',
        textTwo:
          'Jika yang Anda mau hanya kue, mungkin Anda lelah, bosan, atau haus. Minumlah segelas air, hirup udara segar beberapa menit, lalu rasakan lagi.',
      },
      2: {
        title: 'Pikirkan Berpasangan',
        textOne:
          'Camilan yang baik punya dua bagian: sesuatu yang berserat dan sesuatu yang berprotein atau berlemak. Bersama-sama, keduanya membuat Anda tahan sampai makan malam.',
        textTwo:
          'Cobalah apel dan selai kacang, wortel dan hummus, buah beri dan yogurt, atau biskuit asin dan keju. Masing-masing siap dalam semenit.',
      },
      3: {
        title: 'Perhatikan Porsinya',
        textOne:
          'Kacang adalah makanan yang sangat baik, dan sangat mudah dimakan berlebihan. Segenggam kecil adalah camilan, sedangkan setengah bungkus adalah makan besar.',
        textTwo:
          'Taruh porsi Anda di mangkuk dan simpan bungkusnya. Rasanya lebih nikmat daripada makan langsung dari bungkus, karena Anda sadar sedang makan.',
      },
      4: {
        title: 'Jangan Tertipu',
        textOne:
          'Banyak snack bar, smoothie, dan keripik sayur tampak sehat padahal mirip permen. Bagian depan kemasan adalah iklan.',
        textTwo:
          'Baliklah kemasannya. Daftar pendek berisi bahan yang biasa ada di dapur adalah tanda baik. Begitu juga serat dan protein yang lebih banyak daripada gula.',
      },
      5: {
        title: 'Simpan dalam Jangkauan',
        textOne:
          'Kita makan apa yang pertama terlihat. Taruh buah di meja dan sayuran potong di bagian depan kulkas. Kue-kue boleh tinggal di rak paling atas.',
        textTwo:
          'Bawalah sesuatu untuk hari yang panjang, seperti kacang, pisang, atau telur rebus. Lebih murah daripada toko roti, dan Anda sudah memilih dengan baik.',
      },
    },
  },
  5: {
    title: 'Berbuka Puasa dengan Lembut',
    slides: {
      1: {
        title: 'Pelan-Pelan Saja',
        textOne:
          'Setelah berjam-jam tanpa makanan, perut Anda ingin awal yang tenang. Mulailah dengan segelas air dan porsi kecil.',
        textTwo:
          'Makanlah perlahan dan tunggu beberapa menit sebelum menambah. Bisa jadi yang Anda butuhkan jauh lebih sedikit daripada yang diinginkan mata yang lapar.',
      },
      2: {
        title: 'Suapan Pertama yang Baik',
        text: 'Pilih yang lembut dan sederhana: yogurt dengan buah beri, telur orak-arik, oatmeal, sup sayuran, atau pisang dengan sedikit kacang. Semuanya mudah dicerna dan mengandung protein atau serat. Makan besar bisa menyusul sejam kemudian, saat nafsu makan Anda sudah tenang.',
      },
      3: {
        title: 'Yang Bisa Menunggu',
        textOne:
          'Gorengan, makanan pedas, dan setumpuk sayuran mentah bisa membuat perut kosong kram.',
        textTwo:
          'Makanan manis dan jus membuat gula darah melonjak lalu turun lagi, dan Anda segera lapar kembali. Alkohol juga terasa lebih keras, jadi tunda atau lewatkan saja.',
      },
      4: {
        title: 'Rencanakan Sebelumnya',
        text: 'Waktu terburuk untuk memutuskan mau makan apa adalah saat Anda sudah boleh makan. Siapkan makanan pertama selagi Anda masih santai: rendam oat di malam hari, rebus beberapa telur, atau bekukan sup per porsi. Dengan begitu, akhir puasa menjadi kenikmatan, bukan keadaan darurat.',
      },
      5: {
        title: 'Makan Selanjutnya',
        textOne:
          'Anda tidak perlu mengganti jam makan yang terlewat. Makanlah seperti biasa sampai kenyang dengan nyaman.',
        textTwo:
          'Isi separuh piring dengan sayuran, lalu tambahkan protein, biji-bijian utuh, dan sedikit minyak. Anda akan tidur lebih nyenyak, dan puasa berikutnya lebih mudah dimulai.',
      },
    },
  },
  6: {
    title: 'Makan Baik, Lebih Percaya Diri',
    slides: {
      1: {
        title: 'Makanan Bukan Ujian',
        textOne:
          'Anda tidak jadi baik karena makan salad, dan tidak jadi buruk karena makan kentang goreng. Makanan tidak menilai Anda.',
        textTwo:
          'Orang yang melepaskan rasa bersalah sering merasa lebih mudah makan dengan baik. Tak ada yang perlu dilawan, dan tak ada yang perlu ditebus.',
      },
      2: {
        title: 'Makanan dan Suasana Hati',
        textOne:
          'Otak Anda butuh pasokan energi yang stabil. Makan teratur menghindarkan Anda dari jam gemetar dan mudah marah sebelum makan malam.',
        textTwo:
          'Ikan, kacang, polong-polongan, dan sayuran hijau membawa bahan pembangun otak dan saraf Anda.',
        textThree:
          'Dan memasak makan malam yang layak hanya untuk diri sendiri berarti Anda memang pantas mendapatkannya.',
      },
      3: {
        title: 'Janji Kecil Itu Berarti',
        textOne:
          'Rasa percaya diri tumbuh saat Anda menepati janji pada diri sendiri. Jadi, buatlah janji yang bisa ditepati di hari yang buruk.',
        textTwo:
          '“Sayuran di setiap makan malam” sudah cukup. “Tidak makan cokelat lagi selamanya” tidak akan berhasil. Setiap janji kecil yang ditepati membuat janji berikutnya lebih mudah.',
      },
      4: {
        title: 'Jaga Kata-Kata Anda',
        textOne:
          'Dengarkan bagaimana Anda bicara pada diri sendiri setelah makan banyak. Akankah Anda berkata begitu kepada teman?',
        textTwo:
          'Gantilah penghakiman dengan fakta biasa. “Saya makan lebih dari yang saya butuhkan, dan saya sedang stres” bisa Anda olah. “Saya tidak disiplin” bahkan tidak benar.',
      },
      5: {
        title: 'Ukuran Anda Sendiri',
        textOne:
          'Tubuh-tubuh di linimasa Anda sudah diatur pose dan cahayanya, lalu diedit. Membandingkan diri dengan mereka adalah permainan tanpa pemenang.',
        textTwo:
          'Bandingkan diri dengan Anda bulan lalu. Apakah Anda tidur lebih nyenyak? Apakah tangga terasa lebih pendek? Itu juga hasil, dan tak ada timbangan yang menunjukkannya.',
      },
      6: {
        title: 'Berpihaklah pada Diri Anda',
        textOne:
          'Akan ada hari-hari ketika semuanya meleset dari rencana. Hari seperti itu bagian dari setiap perubahan yang bertahan.',
        textTwo:
          'Makanlah berikutnya seolah tak terjadi apa-apa. Jika pikiran tentang makanan atau tubuh menyita banyak waktu Anda, bicaralah dengan orang yang Anda percaya atau dokter. Itu juga kekuatan.',
      },
    },
  },
  7: {
    title: 'Cara Belanja Bahan Makanan yang Sehat',
    slides: {
      1: {
        title: 'Makan Dulu, Baru Belanja',
        textOne:
          'Perut kosong membuat keranjang penuh. Saat lapar, semuanya tampak seperti ide bagus, terutama yang bisa langsung dimakan di jalan.',
        textTwo:
          'Makanlah camilan sebelum berangkat. Ini cara termurah untuk membawa pulang lebih sedikit kue, dan sama sekali tidak butuh tekad.',
      },
      2: {
        title: 'Tulis Daftar',
        textOne:
          'Rencanakan tiga atau empat makan malam, lihat apa yang sudah ada di kulkas, lalu tulis sisanya. Daftar itu yang berpikir untuk Anda.',
        textTwo:
          'Kosongkan satu malam untuk makanan sisa. Lebih sedikit yang terbuang, dan Anda akan bersyukur di hari ketika semuanya molor.',
      },
      3: {
        title: 'Mulai dari yang Hijau',
        textOne:
          'Mulailah di bagian buah dan sayur, dan isi sebagian besar keranjang Anda di sana. Yang sedang musim paling enak dan lebih murah.',
        textTwo:
          'Ambil satu yang jarang Anda beli. Sebonggol adas atau sebungkus lentil bisa menghidupkan kembali menu yang membosankan.',
      },
      4: {
        title: 'Beku Juga Baik',
        textOne:
          'Sayuran beku dipetik saat matang dan segera dibekukan, jadi sebagian besar vitaminnya terjaga. Sayuran itu juga sabar menunggu sampai Anda perlukan.',
        textTwo:
          'Begitu pula kacang, tomat, dan ikan kaleng. Pilih yang tanpa gula tambahan dan rendah garam.',
      },
      5: {
        title: 'Baca Bagian Belakang',
        textOne:
          'Bahan ditulis menurut beratnya, yang terbanyak di depan. Tiga bahan pertama sudah memberi tahu hampir semua yang perlu Anda ketahui.',
        textTwo:
          'Untuk membandingkan dua produk, lihat nilai per 100 gram. Ukuran porsi di kemasan sering lebih kecil daripada porsi siapa pun yang sebenarnya.',
      },
      6: {
        title: 'Permudah di Rumah',
        textOne:
          'Yang tidak ada di dapur tidak bisa memanggil Anda malam-malam. Jika es krim sulit ditolak, belilah satu saja saat Anda menginginkannya.',
        textTwo:
          'Cuci dan potong sayuran begitu Anda tiba di rumah. Sepuluh menit sekarang, dan pilihan sehat jadi pilihan cepat sepanjang minggu.',
      },
    },
  },
  8: {
    title: 'Lewati Sarapan atau Makan Malam?',
    slides: {
      1: {
        title: 'Jawaban Singkatnya',
        text: 'Lewati makan yang tidak terlalu Anda rindukan. Jika Anda berpuasa enam belas jam, biasanya satu makan utama harus hilang, dan keduanya bisa berhasil. Yang akhirnya menentukan adalah nafsu makan, pekerjaan, dan orang-orang yang makan bersama Anda. Rencana yang cocok dengan hidup Anda adalah rencana yang masih Anda jalani bulan depan.',
      },
      2: {
        title: 'Tanpa Sarapan',
        textOne:
          'Ini cocok jika Anda tidak pernah lapar di pagi hari. Kopi atau teh tanpa susu dan gula menemani Anda sampai makan pertama yang lebih siang.',
        textTwo:
          'Anda tetap bisa makan malam bersama keluarga atau teman. Pastikan saja makan siangnya cukup, atau malam Anda berubah menjadi ngemil panjang.',
      },
      3: {
        title: 'Tanpa Makan Malam',
        textOne:
          'Ini cocok untuk orang yang bangun pagi dalam keadaan lapar. Anda makan saat aktif dan tidur dengan perut ringan.',
        textTwo:
          'Tubuh juga sedikit lebih baik mengolah karbohidrat di awal hari. Yang sulit adalah sisi sosialnya, karena kebanyakan undangan jatuh di malam hari.',
      },
      4: {
        title: 'Dengarkan Hari Anda',
        textOne:
          'Apakah Anda berolahraga pagi? Sarapan sesudahnya akan baik untuk Anda. Apakah Anda bekerja sampai malam? Makan terakhir yang terlalu awal akan berat.',
        textTwo:
          'Coba satu cara selama seminggu atau dua, dan catat bagaimana tidur, kerja, dan perasaan Anda. Lalu coba cara lainnya. Catatan sendiri lebih baik daripada aturan apa pun.',
      },
      5: {
        title: 'Tidak Keduanya Juga Baik',
        text: 'Anda tidak harus melewatkan apa pun untuk menurunkan berat. Tiga kali makan dengan porsi lebih kecil bisa memberi hasil yang sama, dan bagi banyak orang lebih mudah dijalani. Jika melewatkan makan membuat Anda memikirkan makanan seharian, itu alasan yang baik untuk memilih cara lain.',
      },
      6: {
        title: 'Agar Berhasil',
        textOne:
          'Jaga jam makan Anda kurang lebih sama setiap hari, termasuk akhir pekan. Rasa lapar akan hafal jadwalnya dalam sekitar seminggu.',
        textTwo:
          'Masukkan protein dan sayuran ke makanan yang tersisa, karena tugasnya kini lebih besar. Dan minumlah cukup, sebab haus suka menyamar sebagai lapar.',
      },
    },
  },
  9: {
    title: 'Baikkah Minum Saat Makan?',
    slides: {
      1: {
        title: 'Peringatan Lama',
        textOne:
          'Mungkin Anda pernah mendengar bahwa minum saat makan mengencerkan asam lambung dan mengganggu pencernaan. Kedengarannya masuk akal.',
        textTwo:
          'Tetapi lambung bukan gelas dengan campuran tetap. Lambung membuat asam sebanyak yang diperlukan makanan, dan segelas air tidak menghentikan kerjanya.',
      },
      2: {
        title: 'Apa yang Dilakukan Air',
        text: 'Air melunakkan makanan dan melancarkan perjalanannya. Air juga memberi jeda: seteguk di antara suapan memperlambat Anda, dan Anda lebih cepat sadar sudah kenyang. Jika Anda makan banyak serat, air makin diperlukan, karena serat hanya bisa bekerja bila ada yang diserapnya.',
      },
      3: {
        title: 'Sebelum Makan',
        textOne:
          'Segelas air sesaat sebelum makan bisa meredakan lapar. Sebagian orang jadi makan sedikit lebih sedikit.',
        textTwo:
          'Trik sederhana ini tidak merugikan bagi kebanyakan orang. Jika minum banyak membuat Anda kembung, minumlah sedikit-sedikit sepanjang hari.',
      },
      4: {
        title: 'Awasi Kalorinya',
        textOne:
          'Jus, soda, bir, dan kopi manis membawa kalori yang nyaris tidak mengenyangkan. Dua gelas saat makan malam bisa setara dengan tambah satu porsi.',
        textTwo:
          'Jadikan air minuman sehari-hari, dan anggap yang lain sebagaimana adanya. Lemon, daun mint, atau mentimun membantu jika air putih terasa membosankan.',
      },
      5: {
        title: 'Kopi dan Teh',
        textOne:
          'Kopi serta teh hitam atau hijau membuat tubuh lebih sulit menyerap zat besi dari tumbuhan. Ini penting jika zat besi Anda rendah.',
        textTwo:
          'Minumlah sekitar satu jam setelah makan. Sedikit jus jeruk atau paprika bersama lentil berefek sebaliknya dan membantu zat besi terserap.',
      },
      6: {
        title: 'Jadi, Mari Minum!',
        text: 'Minumlah saat makan jika Anda suka, dan jangan jika tidak. Di kebanyakan hari, rasa haus adalah panduan yang baik. Di hari panas, saat berolahraga, dan saat usia bertambah, minumlah sedikit sebelum merasa haus. Jika dokter memberi Anda batas, batas itulah yang berlaku.',
      },
    },
  },
  10: {
    title: 'Manfaat Puasa untuk Tubuh dan Pikiran',
    slides: {
      1: {
        title: 'Jam-Jam Pertama',
        textOne:
          'Setelah makan, tubuh hidup dari yang baru Anda makan dan menyimpan sisanya. Insulin, hormon yang mengurus penyimpanan, sedang tinggi.',
        textTwo:
          'Beberapa jam kemudian insulin turun, dan jalan ke cadangan Anda terbuka. Anda tidak akan banyak merasakannya, kecuali mungkin perut keroncongan.',
      },
      2: {
        title: 'Peralihan Besar',
        textOne:
          'Saat gula simpanan di hati menipis, tubuh membakar lebih banyak lemak. Bagi banyak orang, itu dimulai setelah sekitar dua belas jam.',
        textTwo:
          'Sebagian lemak menjadi keton, yang bisa dipakai otak sebagai bahan bakar. Seberapa cepat ini terjadi tergantung makan terakhir Anda dan seberapa banyak Anda bergerak.',
      },
      3: {
        title: 'Waktunya Beres-Beres',
        textOne:
          'Sel membongkar bagian yang sudah aus dan memakainya lagi. Puasa tampaknya mendorong pembersihan itu, setidaknya pada hewan.',
        textTwo:
          'Seberapa besar pengaruh puasa harian pada manusia masih diteliti. Gagasannya bagus, tetapi bukan alasan untuk menahan lapar lebih lama dari yang terasa wajar.',
      },
      4: {
        title: 'Pikiran Lebih Jernih?',
        textOne:
          'Sebagian orang merasa segar dan fokus saat berpuasa. Yang lain sakit kepala dan mudah marah, terutama di minggu pertama.',
        textTwo:
          'Keduanya umum terjadi. Minumlah cukup, dan pilih puasa yang lebih pendek jika tidak mereda. Jika Anda gemetar, pusing seperti mau pingsan, atau linglung, hentikan puasa dan segera makan sesuatu yang manis.',
      },
      5: {
        title: 'Nafsu Makan yang Lebih Tenang',
        textOne:
          'Jam yang tetap mengakhiri pertanyaan tanpa henti tentang perlu ngemil atau tidak. Bagi banyak orang, itulah bagian terbaiknya.',
        textTwo:
          'Anda juga belajar bahwa lapar bukan alarm. Lapar datang, lapar pergi, dan Anda yang memutuskan apa yang dilakukan. Itu juga membantu di hari tanpa puasa.',
      },
    },
  },
};
