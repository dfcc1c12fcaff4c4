export const fastingTexts = {
  fasting: {
    title: 'Puasa',
    plan: 'Rencana {{value}}',
    yourFasts: 'Puasa Anda',
    hereWillBeYourFastingHistory: 'Riwayat puasa Anda akan muncul di sini',
    startFast: 'Mulai puasa',
    endFast: 'Akhiri puasa',
    youFastEndsIn: 'Puasa Anda berakhir dalam',
    extraFastingTime: 'Waktu puasa tambahan',
    youFastedFor: 'Anda telah berpuasa selama',
    untilNextFasting: 'Menuju puasa berikutnya',
    sinceLastFasting: 'Sejak puasa terakhir',
    timeToFast: 'Waktunya puasa',
    fastingUntil: 'Puasa {{fastingHours}}j, hingga {{fastingUntil}}',
    fastingEnded: 'Puasa {{fastingHours}}j, berakhir {{fastingUntil}}',
    eatingUntil: 'Makan {{eatingHours}}j, hingga {{eatingUntil}}',
    eatingEnded: 'Makan {{eatingHours}}j, berakhir {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}}j lagi tubuh Anda mulai membakar lemak',
    yourBodySwitchesToFatBurning: 'Tubuh Anda mulai membakar lemak',
    fatBurningHours: '~{{hours}}j pembakaran lemak',
    enjoyYourMealsAndStart: 'Nikmati makanan Anda, lalu mulai puasa saat Anda siap',
    startFastWhenYouReady: 'Mulai puasa saat Anda siap',
    nowEat: '🍎 Makan!',
    nowFast: '🔥 Puasa!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Aktifkan notifikasi</bold> untuk mencapai target puasa Anda',
    fastingPlans: 'Rencana Puasa',
    modals: {
      intro: {
        title: 'Malam adalah waktu terbaik untuk mulai puasa',
        gotIt: 'Mengerti',
        description:
          'Lewati satu makanan utama dan biarkan malam mengerjakan sisanya. Bagian terpanjang puasa Anda berlalu saat tidur.',
      },
      fastingStartTime: {
        title: 'Puasa dimulai setelah makan terakhir Anda',
        todayAt: 'Hari ini pukul {{at}}',
        anotherTime: 'Waktu lain',
      },
      lastEating: {
        title: 'Kapan suapan terakhir Anda?',
        description: 'Ini akan menjadi waktu mulai puasa Anda berikutnya',
      },
      fastingEnd: {
        title: 'Kapan puasa Anda berakhir?',
        description: 'Ini akan menjadi waktu mulai jendela makan',
        recordFast: 'Catat puasa',
      },
      fastingLessGoal: {
        description: 'Target Anda belum tercapai. Yakin ingin mengakhiri puasa?',
      },
      fastingLess9: {
        description:
          'Jeda makan kurang dari 9 jam tidak dihitung sebagai puasa dan tidak akan muncul di riwayat Anda.',
        cancelThisFast: 'Batalkan puasa ini',
      },
      longFasting: {
        title: 'Puasa yang sangat panjang',
        description:
          'Benarkah Anda sudah berpuasa selama {{hours}} jam terakhir? Puasa sepanjang ini perlu pengawasan dokter.',
        yes: 'Ya',
      },
    },
    endThisFast: 'Akhiri puasa ini?',
    continueFast: 'Lanjutkan puasa',
    changeEndTime: 'Ubah waktu berakhir',
    totalFastingTime: 'Total Waktu Puasa',
    hrsMin: '<mono>{{hrs}}</mono> jam  <mono>{{min}}</mono> menit',
    fatBurnDuration: '~{{hours}}<mono>{{minutes}}</mono> menit 🔥 pembakaran lemak',
    hrs: '<mono>{{hours}}</mono> jam  ',
    goalNotReached: 'Target puasa intermiten Anda belum tercapai',
    great: 'Hebat!',
    alert: {
      title: 'Yakin ingin mencatat makanan?',
      description: 'Anda sedang dalam jendela puasa intermiten',
    },
    notifications: {
      fasting: {
        completeTitle: 'Waktu puasa sudah selesai💯',
        completeDescription: 'Akses ke makanan sudah dibuka',
      },
      eating: {
        completeTitle: 'Waktunya puasa🔥',
        completeDescription: 'Mulai puasa untuk meraih hasil yang Anda inginkan',
      },
    },
    onboarding: {
      title: 'Puasa Intermiten',
      pages: {
        about: {
          title: 'Puasa adalah soal kapan Anda makan, bukan apa yang Anda makan',
          include: 'Termasuk',
          sleepTime: 'Waktu Tidur',
          fastingPeriod: 'Waktu puasa',
          avoidConsuming: 'Hindari asupan kalori',
          eatingPeriod: 'Waktu makan',
          enjoyMeals: 'Nikmati makanan',
          supportedBy: 'Didukung oleh <bold>16.473</bold> pakar',
          description:
            'Puasa intermiten adalah pola makan teratur yang bergantian antara waktu puasa dan waktu makan',
          weOffer: 'Yang Anda temukan di sini berdasar ilmu pengetahuan dan disesuaikan untuk Anda',
        },
        stages: {
          title: 'Tahapan waktu puasa',
          description: 'Selama puasa, tubuh melewati beberapa tahap',
          '11ofFasting': 'Puasa 11–12 jam',
          transition: 'Peralihan ke Mode Puasa',
          '12ofFasting': 'Puasa 12+ jam',
          deepFasting: 'Puasa Mendalam & Ketosis',
          whenTheBody:
            'Setelah glukosa dari makanan terakhir Anda habis, tubuh beralih ke cadangan lemaknya',
          theBodyEnters:
            'Tubuh Anda perlahan mulai mengubah lemak menjadi badan keton dan memakainya sebagai energi. Ketosis penuh sering baru tercapai setelah lebih dari sehari.',
          rememberThat:
            'Tahap ini bisa dimulai lebih awal atau lebih lambat bagi Anda. Jangan berpuasa jika Anda berusia di bawah 18 tahun, hamil, menyusui, atau pernah mengalami gangguan makan; jika Anda menderita diabetes atau minum obat, tanyakan dulu kepada dokter.',
        },
        plans: {
          title: 'Pilih rencana puasa Anda',
          descriptionTwo: 'Puasa Anda, aturan Anda. Pilih yang paling cocok untuk Anda',
          recommended: 'Disarankan',
          sixteenEight:
            'Rencana puasa paling populer dan seimbang. Puasa 16 jam, makan 8 jam. Ritme ringan untuk mulai berpuasa tanpa stres',
          fourteenTen: 'Mulai pelan-pelan dengan puasa 14 jam dan makan dalam rentang 10 jam',
          twentyFour: 'Puasa 20 jam. 1–2 kali makan sehari dalam rentang 4 jam',
          twentyTwoTwo: 'Puasa 22 jam. Satu kali makan sehari dalam waktu 2 jam',
        },
        schedule: {
          title: 'Jadwal puasa Anda',
          fasting: 'Puasa',
          eating: 'Makan',
          eatingWindowStart: 'Mulai jendela makan',
          mostOften:
            'Kebanyakan orang melewatkan sarapan atau makan malam, atau hanya makan 1–2 kali sehari, tergantung rencananya. Untuk tahu makan mana yang dilewatkan, pilih dulu waktu makan pertama Anda.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Mulai pelan-pelan dengan puasa 14 jam dan makan dalam rentang 10 jam',
    },
    sixteenEight: {
      description: 'Pelacak kami yang paling populer! Puasa 16 jam, makan 8 jam',
    },
    twentyFour: {
      description: 'Puasa 20 jam. 1–2 kali makan sehari dalam rentang 4 jam',
    },
    twentyTwoTwo: {
      description: 'Puasa 22 jam. Satu kali makan sehari dalam waktu 2 jam',
    },
    sixOne: {
      description: 'Satu hari puasa per minggu. Tidak lebih dari 500 kalori di hari puasa',
    },
    fiveTwo: {
      description:
        'Dua hari puasa per minggu. Beri jeda dua hari di antaranya. Jangan lupa minum air',
    },
  },
};
