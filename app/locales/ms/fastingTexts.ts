export const fastingTexts = {
  fasting: {
    title: 'Puasa',
    plan: 'Pelan {{value}}',
    yourFasts: 'Puasa Anda',
    hereWillBeYourFastingHistory: 'Sejarah puasa anda akan muncul di sini',
    startFast: 'Mulakan puasa',
    endFast: 'Tamatkan puasa',
    youFastEndsIn: 'Puasa anda tamat dalam',
    extraFastingTime: 'Masa puasa tambahan',
    youFastedFor: 'Anda telah berpuasa selama',
    untilNextFasting: 'Sehingga puasa seterusnya',
    sinceLastFasting: 'Sejak puasa terakhir',
    timeToFast: 'Masa untuk berpuasa',
    fastingUntil: 'Puasa {{fastingHours}}j, hingga {{fastingUntil}}',
    fastingEnded: 'Puasa {{fastingHours}}j, tamat pada {{fastingUntil}}',
    eatingUntil: 'Makan {{eatingHours}}j, hingga {{eatingUntil}}',
    eatingEnded: 'Makan {{eatingHours}}j, tamat pada {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}}j lagi badan anda mula membakar lemak',
    yourBodySwitchesToFatBurning: 'Badan anda mula membakar lemak',
    fatBurningHours: '~{{hours}}j ialah pembakaran lemak',
    enjoyYourMealsAndStart: 'Nikmati hidangan anda dan mulakan puasa apabila anda sedia',
    startFastWhenYouReady: 'Mulakan puasa apabila anda sedia',
    nowEat: '🍎 Makan!',
    nowFast: '🔥 Puasa!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Aktifkan pemberitahuan</bold> untuk mencapai sasaran puasa anda',
    fastingPlans: 'Pelan Puasa',
    modals: {
      intro: {
        title: 'Malam ialah masa terbaik untuk mula berpuasa',
        gotIt: 'Faham',
        description:
          'Langkau satu hidangan utama dan biarkan malam melakukan selebihnya. Bahagian terpanjang puasa anda berlalu semasa tidur.',
      },
      fastingStartTime: {
        title: 'Puasa bermula selepas hidangan terakhir anda',
        todayAt: 'Hari ini pada {{at}}',
        anotherTime: 'Masa lain',
      },
      lastEating: {
        title: 'Bilakah suapan terakhir anda?',
        description: 'Ini akan menjadi masa mula puasa anda yang seterusnya',
      },
      fastingEnd: {
        title: 'Bilakah puasa anda tamat?',
        description: 'Ini akan menjadi masa mula tempoh makan',
        recordFast: 'Rekod puasa',
      },
      fastingLessGoal: {
        description: 'Anda belum mencapai sasaran anda. Adakah anda pasti mahu menamatkan puasa?',
      },
      fastingLess9: {
        description:
          'Jarak antara waktu makan yang kurang daripada 9 jam tidak dikira sebagai puasa dan tidak akan muncul dalam sejarah anda.',
        cancelThisFast: 'Batalkan puasa ini',
      },
      longFasting: {
        title: 'Tempoh puasa yang sangat panjang',
        description:
          'Benarkah anda telah berpuasa selama {{hours}} jam? Puasa sepanjang ini perlu dipantau oleh doktor.',
        yes: 'Ya',
      },
    },
    endThisFast: 'Tamatkan puasa ini?',
    continueFast: 'Teruskan puasa',
    changeEndTime: 'Tukar masa tamat',
    totalFastingTime: 'Jumlah Masa Berpuasa',
    hrsMin: '<mono>{{hrs}}</mono> jam <mono>{{min}}</mono> min',
    fatBurnDuration: '~{{hours}}<mono>{{minutes}}</mono> min terakhir anda 🔥 bakar lemak',
    hrs: '<mono>{{hours}}</mono> jam ',
    goalNotReached: 'Anda belum mencapai sasaran puasa berkala anda',
    great: 'Hebat!',
    alert: {
      title: 'Adakah anda pasti mahu log makanan?',
      description: 'Anda kini dalam tempoh puasa untuk puasa berkala',
    },
    notifications: {
      fasting: {
        completeTitle: 'Tempoh puasa sudah tamat💯',
        completeDescription: 'Akses kepada makanan telah dibuka',
      },
      eating: {
        completeTitle: 'Masa berpuasa🔥',
        completeDescription: 'Mulakan puasa untuk mencapai hasil yang anda inginkan',
      },
    },
    onboarding: {
      title: 'Puasa Berkala',
      pages: {
        about: {
          title: 'Puasa ialah tentang bila anda makan, bukan apa yang anda makan',
          include: 'Termasuk',
          sleepTime: 'Masa Tidur',
          fastingPeriod: 'Tempoh puasa',
          avoidConsuming: 'Elakkan pengambilan kalori',
          eatingPeriod: 'Tempoh makan',
          enjoyMeals: 'Nikmati hidangan',
          supportedBy: 'Disokong oleh <bold>16,473</bold> pakar',
          description:
            'Puasa berkala ialah corak makan tersusun yang bersilih ganti antara tempoh puasa dan tempoh makan',
          weOffer: 'Apa yang ada di sini berasaskan sains dan disesuaikan untuk anda',
        },
        stages: {
          title: 'Peringkat tempoh puasa',
          description: 'Semasa berpuasa, badan melalui beberapa peringkat',
          '11ofFasting': '11–12 jam berpuasa',
          transition: 'Peralihan ke Mod Puasa',
          '12ofFasting': '12+ jam berpuasa',
          deepFasting: 'Puasa Mendalam & Ketosis',
          whenTheBody:
            'Setelah glukosa daripada hidangan terakhir anda habis, badan beralih kepada simpanan lemaknya',
          theBodyEnters:
            'Badan anda perlahan-lahan mula menukar lemak menjadi jasad keton dan menggunakannya sebagai tenaga. Ketosis penuh selalunya mengambil masa lebih daripada sehari.',
          rememberThat:
            'Fasa ini mungkin bermula lebih awal atau lebih lewat bagi anda. Jangan berpuasa jika anda berumur bawah 18 tahun, hamil, menyusukan bayi atau pernah mengalami gangguan makan; jika anda menghidap diabetes atau mengambil ubat, tanya doktor dahulu.',
        },
        plans: {
          title: 'Pilih pelan puasa anda',
          descriptionTwo: 'Puasa anda, peraturan anda. Pilih yang paling sesuai untuk anda',
          recommended: 'Disyorkan',
          sixteenEight:
            'Pelan puasa paling popular dan seimbang. 16 jam berpuasa, 8 jam makan. Rentak mudah untuk mula berpuasa tanpa tekanan',
          fourteenTen: 'Mula perlahan-lahan dengan 14 jam berpuasa dan makan dalam tempoh 10 jam',
          twentyFour: '20 jam berpuasa. 1–2 hidangan sehari dalam tempoh 4 jam',
          twentyTwoTwo: '22 jam berpuasa. Satu hidangan sehari dalam tempoh makan 2 jam',
        },
        schedule: {
          title: 'Jadual puasa anda',
          fasting: 'Puasa',
          eating: 'Makan',
          eatingWindowStart: 'Mula tempoh makan',
          mostOften:
            'Kebanyakan orang melangkau sarapan atau makan malam, atau makan hanya sekali dua sehari, bergantung pada pelan. Untuk mengetahui hidangan mana yang dilangkau, pilih dahulu masa hidangan pertama anda.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Mula perlahan-lahan dengan 14 jam berpuasa dan makan dalam tempoh 10 jam',
    },
    sixteenEight: {
      description: 'Penjejak kami yang paling popular! 16 jam berpuasa, 8 jam makan',
    },
    twentyFour: {
      description: '20 jam berpuasa. 1–2 hidangan sehari dalam tempoh 4 jam',
    },
    twentyTwoTwo: {
      description: '22 jam berpuasa. Satu hidangan sehari dalam tempoh makan 2 jam',
    },
    sixOne: {
      description: 'Satu hari puasa seminggu. Tidak lebih daripada 500 kalori pada hari puasa',
    },
    fiveTwo: {
      description: 'Dua hari puasa seminggu. Rehat dua hari di antaranya. Jangan lupa minum air',
    },
  },
};
