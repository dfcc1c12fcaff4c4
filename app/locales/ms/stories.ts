export const stories = {
  1: {
    title: 'Benarkah Gula Tidak Baik untuk Anda?',
    slides: {
      1: {
        title: 'Gula Bukan Racun',
        textOne:
          'Badan anda berfungsi dengan glukosa, sejenis gula ringkas. Badan menghasilkannya daripada buah, roti, nasi dan susu, bukan hanya daripada gula-gula.',
        textTwo:
          'Yang penting ialah berapa banyak, berapa kerap dan bersama apa anda memakannya. Sesudu gula dalam kopi tidak merosakkan hari yang baik.',
      },
      2: {
        title: 'Semula Jadi atau Ditambah?',
        text: 'Gula dalam epal datang bersama air dan serat, jadi ia masuk ke darah perlahan-lahan dan mengenyangkan anda. Gula dalam minuman bergas datang hampir sendirian: anda boleh minum gula beberapa biji epal dalam seminit dan masih lapar. Sebab itu doktor risau tentang gula tambahan, bukan tentang buah.',
      },
      3: {
        title: 'Tempat Gula Bersembunyi',
        textOne:
          'Sos tomato, yogurt berperisa, granola, sos salad dan teh ais sering lebih manis daripada rasanya.',
        textTwo:
          'Baca senarai bahannya. Sirap, madu, pekatan jus dan kebanyakan perkataan yang berakhir dengan “osa” ialah gula. Jika salah satunya berada di atas senarai, anda sedang memegang pencuci mulut.',
      },
      4: {
        title: 'Mengapa Anda Mahu Lagi',
        textOne:
          'Makanan manis ialah tenaga segera, dan otak memberi anda ganjaran kerana menemuinya. Itu berguna ketika manis bermaksud beri yang masak. Di hadapan mesin layan diri, tidak begitu.',
        textTwo:
          'Rasa mengidam paling kuat apabila anda letih, tertekan atau terlepas makan. Tidur dan makan tengah hari yang cukup lebih berkesan daripada tekad.',
      },
      5: {
        title: 'Keseimbangan yang Manis',
        textOne:
          'Nikmati pencuci mulut selepas makan, bukan secara berasingan. Anda akan puas dengan sedikit sahaja, dan gula darah naik lebih perlahan.',
        textTwo:
          'Kurangkan sedikit demi sedikit, misalnya gula dalam kopi setiap minggu. Deria rasa anda menyesuaikan diri, dan suatu hari nanti sukatan lama terasa terlalu manis.',
      },
    },
  },
  2: {
    title: 'Mitos dan Fakta tentang Puasa',
    slides: {
      1: {
        title: 'Mitos: Anda Akan Kebuluran',
        textOne:
          'Semalaman tanpa makanan ialah sesuatu yang badan anda lakukan setiap hari. Badan menyimpan tenaga daripada hidangan anda memang untuk tujuan ini.',
        textTwo:
          'Rasa lapar datang berombak dan sering hilang sendiri. Air, teh atau kopi kosong membantu anda melaluinya. Jika anda pening atau tidak sihat, berhenti dan makan.',
      },
      2: {
        title: 'Mitos: Otot Menyusut',
        textOne:
          'Puasa enam belas jam tidak akan menghabiskan otot anda. Badan menggunakan simpanan gula dan lemak dahulu.',
        textTwo:
          'Otot berkurang apabila anda makan terlalu sedikit selama berminggu-minggu dan jarang bergerak. Ambil protein yang cukup ketika makan, dan teruskan mengangkat beban, membawa barang dan naik tangga.',
      },
      3: {
        title: 'Mitos: Makan Apa Sahaja',
        textOne:
          'Puasa menetapkan waktu makan, bukan isinya. Lapan jam cukup lama untuk menghabiskan kerepek sehari suntuk.',
        textTwo:
          'Apabila puasa membantu berat badan, itu kerana orang makan lebih sedikit dalam tempoh yang lebih pendek. Sayur-sayuran, protein dan bijirin penuh memudahkannya.',
      },
      4: {
        title: 'Mitos: Lebih Lama Lebih Baik',
        text: 'Puasa yang boleh anda ulangi lebih bernilai daripada puasa hebat yang anda takuti. Ramai orang selesa dengan dua belas hingga enam belas jam, separuh daripadanya ketika tidur. Puasa yang sangat lama boleh membuat anda lemah dan berakhir dengan serbuan ke peti sejuk. Cuba hanya jika doktor anda bersetuju.',
      },
      5: {
        title: 'Fakta: Bukan untuk Semua Orang',
        textOne:
          'Puasa bukan untuk kanak-kanak dan remaja, ibu hamil atau menyusu, atau sesiapa yang pernah mengalami gangguan makan.',
        textTwo:
          'Jika anda menghidap diabetes atau mengambil ubat bersama makanan, tanya doktor dahulu. Dan jika puasa tidak sesuai dengan anda, waktu makan yang tetap juga membawa anda ke matlamat.',
      },
    },
  },
  3: {
    title: 'Makan Bersama Orang Tersayang',
    slides: {
      1: {
        title: 'Lebih daripada Makanan',
        textOne:
          'Makan bersama ialah rehat, perbualan dan alasan untuk duduk. Apa yang ada di pinggan hampir menjadi perkara kedua.',
        textTwo:
          'Tak perlu kenduri. Sup dan roti bersama orang yang anda suka sudah menjadi malam yang indah, dan tiada siapa ingat sama ada napkinnya sepadan.',
      },
      2: {
        title: 'Anda Makan Lebih Perlahan',
        text: 'Sukar bercerita sambil menelan makan malam dengan gelojoh. Di antara dua cerita, sudu anda berehat, dan perut sempat memberitahu otak bahawa ia sudah cukup. Itu mengambil masa, dan pinggan yang dihabiskan sendirian di depan skrin sering sudah kosong sebelum itu.',
      },
      3: {
        title: 'Anda Memasak Lebih Baik',
        textOne:
          'Jarang orang membakar sedulang sayur hanya untuk diri sendiri. Untuk dua atau empat orang, tiba-tiba ia berbaloi.',
        textTwo:
          'Kongsi juga kerjanya. Seorang memotong, seorang mengacau, seorang menyediakan meja. Anda belajar petua masing-masing, dan mungkin ada lebihan untuk makan tengah hari esok.',
      },
      4: {
        title: 'Anak-Anak Sedang Melihat',
        textOne:
          'Kanak-kanak belajar makan dengan melihat orang lain. Ibu bapa yang menikmati brokoli lebih meyakinkan daripada apa-apa syarahan tentangnya.',
        textTwo:
          'Biarkan mereka ambil sendiri dan tentukan berapa banyak. Makanan baharu sering perlu dicuba berkali-kali, jadi terus tawarkan tanpa memaksa.',
      },
      5: {
        title: 'Telefon Tidak Dijemput',
        text: 'Letakkan telefon di bilik lain, atau sekurang-kurangnya tertangkup. Beberapa minit terasa janggal, kemudian perbualan bermula. Jika anda mahu log hidangan, ambil gambarnya sebelum duduk. Semua yang lain di dalamnya boleh menunggu hingga pinggan kosong.',
      },
      6: {
        title: 'Mula dengan Satu Hidangan',
        textOne:
          'Jika jadual anda sekeluarga tidak sepadan, pilih satu waktu makan tetap seminggu. Sarapan hari Ahad sama nilainya dengan makan malam.',
        textTwo:
          'Tinggal sendirian? Jemput jiran, makan tengah hari dengan rakan sekerja, atau telefon kawan sambil sama-sama memasak. Kebersamaan perlu dirancang, seperti membeli-belah.',
      },
    },
  },
  4: {
    title: 'Bagaimana Memilih Snek yang Bijak?',
    slides: {
      1: {
        title: 'Adakah Anda Lapar?',
        textOne:
          'Sebelum membuka almari, tanya diri sama ada anda mahu makan sebiji epal biasa sekarang. Jika jawapannya ya, anda memang lapar.',
        textTwo:
          'Jika yang anda mahu hanya biskut, mungkin anda letih, bosan atau dahaga. Minum segelas air, hirup udara segar beberapa minit, kemudian lihat apa yang anda rasa.',
      },
      2: {
        title: 'Fikir Secara Berpasangan',
        textOne:
          'Snek yang baik ada dua bahagian: sesuatu yang berserat dan sesuatu yang berprotein atau berlemak. Bersama-sama, ia menahan lapar anda hingga makan malam.',
        textTwo:
          'Cuba epal dan mentega kacang, lobak merah dan hummus, beri dan yogurt, atau biskut kering dan keju. Setiap satu siap dalam kira-kira seminit.',
      },
      3: {
        title: 'Jaga Bahagiannya',
        textOne:
          'Kacang ialah makanan yang sangat baik, dan sangat mudah dimakan berlebihan. Segenggam kecil ialah snek, manakala separuh bungkus ialah satu hidangan.',
        textTwo:
          'Letakkan bahagian anda dalam mangkuk dan simpan bungkusannya. Ia lebih nikmat daripada makan terus dari bungkusan, kerana anda sedar anda sedang makan.',
      },
      4: {
        title: 'Jangan Tertipu',
        textOne:
          'Banyak bar snek, smoothie dan kerepek sayur nampak sihat tetapi hampir seperti gula-gula. Bahagian depan bungkusan ialah iklan.',
        textTwo:
          'Pusingkan bungkusannya. Senarai pendek bahan yang biasa ada di dapur ialah petanda baik. Begitu juga serat dan protein yang melebihi gula.',
      },
      5: {
        title: 'Simpan dalam Jangkauan',
        textOne:
          'Kita makan apa yang kita nampak dahulu. Letakkan buah di atas meja dan sayur potong di bahagian depan peti sejuk. Biskut boleh tinggal di rak paling atas.',
        textTwo:
          'Bawa sesuatu untuk hari yang panjang, seperti kacang, pisang atau telur rebus. Ia lebih murah daripada kedai roti, dan anda sudah memilih dengan baik.',
      },
    },
  },
  5: {
    title: 'Berbuka Puasa dengan Lembut',
    slides: {
      1: {
        title: 'Perlahan-Lahan',
        textOne:
          'Selepas berjam-jam tanpa makanan, perut anda mahukan permulaan yang tenang. Mulakan dengan segelas air dan bahagian kecil.',
        textTwo:
          'Makan perlahan-lahan dan tunggu beberapa minit sebelum menambah. Mungkin anda perlu jauh lebih sedikit daripada yang disangka oleh mata yang lapar.',
      },
      2: {
        title: 'Suapan Pertama yang Baik',
        text: 'Pilih sesuatu yang lembut dan ringkas: yogurt dengan beri, telur hancur, oatmeal, sup sayur, atau pisang dengan sedikit kacang. Semuanya mudah dihadam dan membawa sedikit protein atau serat. Hidangan sebenar boleh menyusul sejam kemudian, apabila selera anda sudah tenang.',
      },
      3: {
        title: 'Yang Boleh Menunggu',
        textOne:
          'Makanan goreng, rempah pedas dan timbunan sayur mentah boleh menyebabkan kekejangan apabila perut kosong.',
        textTwo:
          'Manisan dan jus membuat gula darah melonjak dan jatuh semula, dan anda cepat lapar lagi. Alkohol juga lebih kuat kesannya, jadi tangguhkan atau tinggalkan sahaja.',
      },
      4: {
        title: 'Rancang Sebelumnya',
        text: 'Masa paling buruk untuk memutuskan apa yang hendak dimakan ialah saat anda sudah boleh makan. Sediakan hidangan pertama ketika anda masih tenang: rendam oat pada waktu malam, rebus beberapa biji telur, atau bekukan sup mengikut bahagian. Barulah akhir puasa menjadi nikmat, bukan kecemasan.',
      },
      5: {
        title: 'Hidangan Selepasnya',
        textOne:
          'Anda tidak perlu mengganti jam makan yang terlepas. Makan seperti biasa hingga kenyang dengan selesa.',
        textTwo:
          'Penuhkan separuh pinggan dengan sayur-sayuran, dan tambah protein, bijirin penuh dan sedikit minyak. Anda akan tidur lebih lena, dan puasa seterusnya lebih mudah dimulakan.',
      },
    },
  },
  6: {
    title: 'Makan Baik, Lebih Yakin Diri',
    slides: {
      1: {
        title: 'Makanan Bukan Ujian',
        textOne:
          'Anda tidak menjadi baik kerana makan salad, dan tidak menjadi buruk kerana makan kentang goreng. Makanan tiada pendapat tentang anda.',
        textTwo:
          'Orang yang melepaskan rasa bersalah sering mendapati lebih mudah makan dengan baik. Tiada apa yang perlu dilawan, dan tiada apa yang perlu ditebus.',
      },
      2: {
        title: 'Makanan dan Perasaan Anda',
        textOne:
          'Otak anda memerlukan bekalan tenaga yang stabil. Waktu makan yang tetap mengelakkan jam menggeletar dan mudah marah sebelum makan malam.',
        textTwo:
          'Ikan, kacang, kekacang dan sayur berdaun hijau membawa bahan binaan otak dan saraf anda.',
        textThree:
          'Dan memasak makan malam yang elok hanya untuk diri sendiri bermakna anda memang berbaloi diraikan.',
      },
      3: {
        title: 'Janji Kecil Itu Penting',
        textOne:
          'Keyakinan tumbuh apabila anda menepati janji kepada diri sendiri. Jadi buatlah janji yang boleh ditepati pada hari yang buruk.',
        textTwo:
          '“Sayur dengan setiap makan malam” sudah memadai. “Takkan makan coklat lagi” tidak akan menjadi. Setiap janji kecil yang ditepati memudahkan janji seterusnya.',
      },
      4: {
        title: 'Jaga Kata-Kata Anda',
        textOne:
          'Dengar cara anda bercakap dengan diri sendiri selepas makan banyak. Adakah anda akan berkata begitu kepada kawan?',
        textTwo:
          'Cuba fakta biasa sebagai ganti hukuman. “Saya makan lebih daripada yang saya perlukan, dan saya tertekan” boleh anda tangani. “Saya tiada disiplin” pun tidak benar.',
      },
      5: {
        title: 'Ukuran Anda Sendiri',
        textOne:
          'Badan di media sosial anda sudah digayakan, disuluh cahaya dan disunting. Membandingkan diri dengannya ialah permainan tanpa pemenang.',
        textTwo:
          'Bandingkan diri dengan anda bulan lepas. Adakah anda tidur lebih lena? Adakah tangga terasa lebih pendek? Itu juga hasil, dan tiada penimbang yang menunjukkannya.',
      },
      6: {
        title: 'Sokong Diri Anda',
        textOne:
          'Akan ada hari yang tidak mengikut rancangan. Hari begitu sebahagian daripada setiap perubahan yang kekal.',
        textTwo:
          'Makan hidangan seterusnya seolah-olah tiada apa yang berlaku. Jika fikiran tentang makanan atau badan menguasai hari anda, bercakaplah dengan orang yang anda percaya atau doktor. Itu juga kekuatan.',
      },
    },
  },
  7: {
    title: 'Membeli Barang Dapur yang Sihat',
    slides: {
      1: {
        title: 'Makan Dahulu, Kemudian Beli',
        textOne:
          'Perut kosong memenuhkan troli. Apabila anda lapar, semuanya nampak seperti idea baik, terutama yang boleh dimakan dalam kereta.',
        textTwo:
          'Makan snek sebelum keluar. Itulah cara paling murah untuk membawa pulang kurang biskut, dan ia langsung tidak memerlukan tekad.',
      },
      2: {
        title: 'Tulis Senarai',
        textOne:
          'Rancang tiga atau empat makan malam, lihat apa yang sudah ada dalam peti sejuk, dan tulis selebihnya. Senarai itu berfikir untuk anda.',
        textTwo:
          'Kosongkan satu malam untuk lebihan makanan. Kurang yang dibuang, dan anda akan lega pada hari semuanya menjadi lambat.',
      },
      3: {
        title: 'Mula dengan Sayur Hijau',
        textOne:
          'Mula di bahagian buah dan sayur, dan isi sebahagian besar troli anda di situ. Yang sedang musim paling sedap dan lebih murah.',
        textTwo:
          'Pilih satu benda yang jarang anda beli. Sebiji adas atau sebungkus lentil boleh menghidupkan semula menu yang membosankan.',
      },
      4: {
        title: 'Beku Pun Baik',
        textOne:
          'Sayur beku dipetik ketika masak dan dibekukan tidak lama kemudian, jadi kebanyakan vitaminnya kekal. Ia juga sabar menunggu hingga anda memerlukannya.',
        textTwo:
          'Begitu juga kacang, tomato dan ikan dalam tin. Pilih yang tanpa gula tambahan dan kurang garam.',
      },
      5: {
        title: 'Baca Bahagian Belakang',
        textOne:
          'Bahan disenaraikan mengikut berat, yang terbanyak di hadapan. Tiga yang pertama memberitahu hampir semua yang anda perlu tahu.',
        textTwo:
          'Untuk membandingkan dua produk, lihat nilai bagi setiap 100 gram. Saiz hidangan pada bungkusan sering lebih kecil daripada bahagian sebenar sesiapa pun.',
      },
      6: {
        title: 'Mudahkan di Rumah',
        textOne:
          'Apa yang tiada di dapur tidak dapat memanggil anda pada waktu malam. Jika aiskrim sukar ditolak, beli satu sahaja apabila anda teringin.',
        textTwo:
          'Basuh dan potong sayur sebaik sahaja anda pulang. Sepuluh minit sekarang, dan pilihan sihat menjadi pilihan pantas sepanjang minggu.',
      },
    },
  },
  8: {
    title: 'Langkau Sarapan atau Makan Malam?',
    slides: {
      1: {
        title: 'Jawapan Ringkas',
        text: 'Langkau hidangan yang kurang anda rindui. Jika anda berpuasa enam belas jam, satu hidangan utama biasanya perlu ditinggalkan, dan kedua-dua cara boleh berjaya. Yang menentukan akhirnya ialah selera, kerja dan orang yang anda suka makan bersama. Pelan yang sesuai dengan hidup anda ialah pelan yang masih anda ikut bulan depan.',
      },
      2: {
        title: 'Tanpa Sarapan',
        textOne:
          'Ini sesuai jika anda tidak pernah lapar pada waktu pagi. Kopi atau teh tanpa susu dan gula menemani anda hingga hidangan pertama yang lewat.',
        textTwo:
          'Anda masih makan malam dengan keluarga atau kawan. Cuma pastikan makan tengah hari ialah hidangan sebenar, atau malam anda menjadi satu snek yang panjang.',
      },
      3: {
        title: 'Tanpa Makan Malam',
        textOne:
          'Ini sesuai untuk orang yang bangun awal dan lapar. Anda makan ketika aktif dan tidur dengan perut yang ringan.',
        textTwo:
          'Badan juga mengurus karbohidrat sedikit lebih baik pada awal hari. Yang sukar ialah sudut sosial, kerana kebanyakan jemputan pada waktu malam.',
      },
      4: {
        title: 'Dengar Hari Anda',
        textOne:
          'Adakah anda bersenam pada waktu pagi? Sarapan selepasnya baik untuk anda. Adakah anda bekerja hingga lewat? Maka hidangan terakhir yang awal akan menjadi sukar.',
        textTwo:
          'Cuba satu cara selama seminggu dua, dan catat bagaimana anda tidur, bekerja dan rasa. Kemudian cuba cara satu lagi. Catatan anda sendiri lebih baik daripada apa-apa peraturan.',
      },
      5: {
        title: 'Tanpa Melangkau Pun Boleh',
        text: 'Anda tidak perlu melangkau apa-apa untuk menurunkan berat. Tiga hidangan yang lebih kecil sehari boleh membawa hasil yang sama, dan bagi ramai orang lebih mudah dijalani. Jika melangkau makan membuat anda memikirkan makanan sepanjang hari, itu alasan yang baik untuk memilih cara lain.',
      },
      6: {
        title: 'Supaya Ia Berjaya',
        textOne:
          'Kekalkan waktu makan lebih kurang sama setiap hari, termasuk hujung minggu. Rasa lapar akan belajar jadualnya dalam seminggu atau lebih.',
        textTwo:
          'Masukkan protein dan sayur-sayuran ke dalam hidangan yang tinggal, kerana tugasnya kini lebih besar. Dan minum secukupnya, kerana dahaga suka menyamar sebagai lapar.',
      },
    },
  },
  9: {
    title: 'Elokkah Minum Semasa Makan?',
    slides: {
      1: {
        title: 'Amaran Lama',
        textOne:
          'Mungkin anda pernah mendengar bahawa air ketika makan mencairkan jus perut dan mengganggu penghadaman. Bunyinya logik.',
        textTwo:
          'Tetapi perut anda bukan gelas dengan campuran tetap. Ia menghasilkan asid sebanyak yang diperlukan, dan segelas minuman tidak menghalang kerjanya.',
      },
      2: {
        title: 'Apa yang Air Lakukan',
        text: 'Air melembutkan makanan dan melancarkan perjalanannya. Ia juga memberi ruang untuk berhenti: seteguk di antara suapan memperlahankan anda, dan anda lebih cepat sedar sudah kenyang. Jika anda makan banyak serat, anda lebih memerlukan air, kerana serat hanya boleh bekerja apabila ada yang diserapnya.',
      },
      3: {
        title: 'Sebelum Makan',
        textOne:
          'Segelas air sejurus sebelum makan boleh meredakan rasa lapar. Sesetengah orang makan sedikit kurang dengan cara itu.',
        textTwo:
          'Helah mudah ini tiada keburukan bagi kebanyakan kita. Jika minum banyak membuat anda kembung, minum sedikit-sedikit sepanjang hari.',
      },
      4: {
        title: 'Awasi Kalorinya',
        textOne:
          'Jus, minuman bergas, bir dan kopi manis membawa kalori yang hampir tidak mengenyangkan. Dua gelas dengan makan malam boleh menyamai satu pinggan tambahan.',
        textTwo:
          'Jadikan air minuman harian anda, dan anggap yang lain seadanya. Lemon, pudina atau timun membantu jika air kosong membosankan anda.',
      },
      5: {
        title: 'Kopi dan Teh',
        textOne:
          'Kopi dan teh hitam atau hijau menyukarkan badan menyerap zat besi daripada tumbuhan. Itu penting jika zat besi anda rendah.',
        textTwo:
          'Minumnya kira-kira sejam selepas makan. Sedikit jus oren atau lada benggala dengan lentil memberi kesan sebaliknya dan membantu zat besi diserap.',
      },
      6: {
        title: 'Jadi, Minumlah!',
        text: 'Minum semasa makan jika anda suka, dan tidak perlu jika anda tidak mahu. Dahaga ialah panduan yang baik pada kebanyakan hari. Pada hari panas, ketika bersenam, dan apabila usia meningkat, minum sedikit sebelum rasa dahaga. Jika doktor telah menetapkan had untuk anda, ikutlah had itu.',
      },
    },
  },
  10: {
    title: 'Kesan Puasa pada Badan dan Minda',
    slides: {
      1: {
        title: 'Jam-Jam Pertama',
        textOne:
          'Selepas makan, badan hidup dengan apa yang baru anda makan dan menyimpan selebihnya. Insulin, hormon yang mengurus penyimpanan, sedang tinggi.',
        textTwo:
          'Beberapa jam kemudian ia turun, dan jalan ke simpanan anda terbuka. Anda tidak akan rasa banyak perubahan, kecuali mungkin perut yang berbunyi.',
      },
      2: {
        title: 'Peralihan Besar',
        textOne:
          'Apabila gula yang disimpan dalam hati berkurang, badan membakar lebih banyak lemak. Bagi ramai orang, itu bermula selepas kira-kira dua belas jam.',
        textTwo:
          'Sebahagian lemak menjadi keton, yang boleh digunakan otak sebagai bahan api. Secepat mana ia berlaku bergantung pada hidangan terakhir anda dan sebanyak mana anda bergerak.',
      },
      3: {
        title: 'Masa untuk Berkemas',
        textOne:
          'Sel meleraikan bahagian yang usang dan menggunakannya semula. Puasa nampaknya menggalakkan pembersihan itu, sekurang-kurangnya pada haiwan.',
        textTwo:
          'Sebanyak mana puasa harian memberi kesan pada manusia masih dikaji. Ia idea yang menarik, tetapi bukan alasan untuk berlapar lebih lama daripada yang terasa wajar.',
      },
      4: {
        title: 'Fikiran Lebih Jernih?',
        textOne:
          'Sesetengah orang rasa segar dan fokus ketika berpuasa. Yang lain sakit kepala dan cepat marah, terutama pada minggu pertama.',
        textTwo:
          'Kedua-duanya biasa berlaku. Minum secukupnya, dan pilih puasa yang lebih pendek jika tidak reda. Jika anda menggeletar, rasa hendak pitam atau keliru, hentikan puasa dan segera makan sesuatu yang manis.',
      },
      5: {
        title: 'Selera yang Lebih Tenang',
        textOne:
          'Waktu yang tetap menamatkan persoalan berterusan sama ada perlu makan sedikit sesuatu. Bagi ramai orang, itulah bahagian terbaik.',
        textTwo:
          'Anda juga belajar bahawa lapar bukan penggera. Ia datang, ia pergi, dan anda yang memutuskan tindakannya. Itu membantu pada hari tanpa puasa juga.',
      },
    },
  },
};
