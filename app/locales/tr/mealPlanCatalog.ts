export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Orman meyveli ve ballı yulaf lapası',
    ingredients: {
      0: 'yulaf ezmesi',
      1: 'süt',
      2: 'orman meyveleri',
      3: 'doğal bal',
      4: 'tuz',
    },
    steps: {
      0: 'Sütü yulafın üzerine dökün ve bir tutam tuz ekleyin.',
      1: 'Kısık ateşte karıştırarak 5 dakika pişirin.',
      2: 'Ocaktan alın ve koyulaşması için 1 dakika bekletin.',
      3: 'Kâseye alın, meyveleri ekleyin ve üzerine bal gezdirin.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Granolalı ve meyveli Yunan yoğurdu',
    ingredients: {
      0: 'sade Yunan yoğurdu',
      1: 'granola',
      2: 'şeftali veya orman meyveleri',
    },
    steps: {
      0: 'Yoğurdu bir kâseye koyun.',
      1: 'Meyveleri yıkayın ve lokmalık parçalara kesin.',
      2: 'Granolayı yoğurdun üzerine serpin.',
      3: 'Meyveleri ekleyin ve granola çıtırken servis edin.',
    },
  },
  bfEggsAvocado: {
    name: 'Avokadolu sahanda yumurta',
    ingredients: {
      0: 'yumurta',
      1: 'avokado',
      2: 'zeytinyağı',
      3: 'tuz, karabiber',
    },
    steps: {
      0: 'Yağı tavada orta ateşte kızdırın.',
      1: 'Yumurtaları kırın ve beyazları katılaşana kadar 3–4 dakika pişirin.',
      2: 'Avokadoyu ikiye bölün, çekirdeğini çıkarın ve dilimleyin.',
      3: 'Biraz tuz ve karabiberle birlikte servis edin.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Peynirli ve ıspanaklı omlet',
    ingredients: {
      0: 'yumurta',
      1: 'sert peynir',
      2: 'ıspanak',
      3: 'tereyağı',
      4: 'tuz, karabiber',
    },
    steps: {
      0: 'Yumurtaları bir tutam tuz ve karabiberle çırpın.',
      1: 'Tereyağını eritin ve ıspanağı sönene kadar 1 dakika soteleyin.',
      2: 'Yumurtaları dökün ve üzerine rendelenmiş peyniri serpin.',
      3: 'Kapağını kapatıp kısık ateşte 3–4 dakika pişirin, sonra ikiye katlayın.',
    },
  },
  bfCottageBerries: {
    name: 'Orman meyveli lor peyniri',
    ingredients: {
      0: 'lor peyniri %5',
      1: 'orman meyveleri',
    },
    steps: {
      0: 'Lor peynirini bir kâseye koyun.',
      1: 'Meyveleri yıkayın ve kurulayın.',
      2: 'Meyveleri üzerine serpin.',
    },
  },
  bfProteinPancakes: {
    name: 'Proteinli pankek',
    ingredients: {
      0: 'yumurta',
      1: 'yulaf ezmesi',
      2: 'bezelye proteini tozu',
      3: 'muz',
      4: 'kabartma tozu',
      5: 'kızartmak için yağ',
    },
    steps: {
      0: 'Yumurtayı, muzu ve yulafı pürüzsüz olana kadar blenderdan geçirin.',
      1: 'Protein ve kabartma tozunu karıştırın; hamur koyuysa suyla açın.',
      2: 'Yapışmaz tavada birkaç damla yağ kızdırın.',
      3: 'Küçük pankeklerin her yüzünü 2 dakika pişirin.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Poşe yumurtalı avokado tostu',
    ingredients: {
      0: 'buğday ekmeği',
      1: 'avokado',
      2: 'yumurta',
      3: 'sirke',
      4: 'limon, tuz, karabiber',
    },
    steps: {
      0: 'Biraz sirke eklediğiniz suyu hafifçe kaynama noktasına getirin.',
      1: 'Yumurtayı suya bırakın, 3 dakika poşe edin ve çıkarın.',
      2: 'Ekmeği altın rengi olana kadar kızartın.',
      3: 'Avokadoyu ezip ekmeğe sürün, yumurtayı koyun ve baharatlayın.',
    },
  },
  bfChiaPudding: {
    name: 'Hindistan cevizi sütlü ve meyveli chia puding',
    ingredients: {
      0: 'chia tohumu',
      1: 'hindistan cevizi sütü',
      2: 'orman meyveleri (ahududu, yaban mersini)',
      3: 'vanilya',
    },
    steps: {
      0: 'Bir akşam önceden chia tohumunu ve vanilyayı hindistan cevizi sütüne karıştırın.',
      1: '5 dakika bekleyin ve topaklanmaması için tekrar karıştırın.',
      2: 'Üzerini kapatın ve gece boyunca soğutun.',
      3: 'Servis etmeden hemen önce meyveleri ekleyin.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Krem peynirli tuzlanmış somon',
    ingredients: {
      0: 'tuzlanmış somon',
      1: 'krem peynir',
      2: 'salatalık',
      3: 'dereotu',
      4: 'limon',
    },
    steps: {
      0: 'Salatalığı ince şeritler hâlinde dilimleyin.',
      1: 'Somon dilimlerine krem peyniri sürün.',
      2: 'Salatalığı üzerine yerleştirip rulo yapın.',
      3: 'Dereotu ve biraz limon suyuyla tamamlayın.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Sebzeli yumurta beyazı omleti',
    ingredients: {
      0: 'yumurta beyazı',
      1: 'dolmalık biber',
      2: 'domates',
      3: 'yağ',
      4: 'tuz, taze otlar',
    },
    steps: {
      0: 'Biberi ve domatesleri küp küp doğrayın.',
      1: 'Yağda 3 dakika yumuşatın.',
      2: 'Yumurta beyazlarını tuz ve otlarla çırpıp üzerine dökün.',
      3: 'Kapağını kapatıp yeni katılaşana kadar 3–4 dakika pişirin.',
    },
  },
  mnChickenSalad: {
    name: 'Yeşil salatalı ızgara tavuk göğsü',
    ingredients: {
      0: 'tavuk göğsü',
      1: 'salata yaprakları',
      2: 'salatalık',
      3: 'zeytinyağı',
      4: 'limon, tuz, karabiber',
    },
    steps: {
      0: 'Tavuğu kurulayın, tuz ve karabiberle tatlandırın.',
      1: 'Suyu berrak akana kadar her yüzünü 6–7 dakika ızgara yapın.',
      2: 'Yaprakları elinizle koparın ve salatalığı dilimleyin.',
      3: 'Salatayı yağ ve limonla soslayın, tavuğu üzerine yerleştirin.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Sebzeli fırın tavuk',
    ingredients: {
      0: 'tavuk göğsü',
      1: 'kabak',
      2: 'dolmalık biber',
      3: 'brokoli',
      4: 'zeytinyağı',
      5: 'baharat',
    },
    steps: {
      0: 'Fırını 200°C’ye ısıtın.',
      1: 'Tavuğu ve sebzeleri lokmalık parçalara kesin.',
      2: 'Fırın tepsisinde her şeyi yağ ve baharatla karıştırın.',
      3: 'Tavuk tamamen pişene kadar 20–25 dakika fırınlayın.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Brokolili somon',
    ingredients: {
      0: 'somon fileto',
      1: 'brokoli',
      2: 'zeytinyağı',
      3: 'limon, tuz',
    },
    steps: {
      0: 'Brokoliyi diri kalacak şekilde 5–6 dakika buharda pişirin.',
      1: 'Somonu kurulayın ve iki yüzünü de tuzlayın.',
      2: 'Her yüzünü yağda 3–4 dakika kızartın.',
      3: 'Brokoli ve biraz limon suyuyla servis edin.',
    },
  },
  mnSteakVeg: {
    name: 'Izgara sebzeli biftek',
    ingredients: {
      0: 'dana biftek',
      1: 'kabak',
      2: 'dolmalık biber',
      3: 'zeytinyağı',
      4: 'tuz, karabiber, biberiye',
    },
    steps: {
      0: 'Bifteği kurulayın ve baharatla ovun.',
      1: 'Yağı tavada parıldayana kadar kızdırın.',
      2: 'Bifteğin her yüzünü 3–4 dakika kızartın.',
      3: '5 dakika dinlendirin. Bu sırada dilimlenmiş sebzeleri ızgara yapın.',
    },
  },
  mnBeefStirfry: {
    name: 'Sebzeli dana eti sote',
    ingredients: {
      0: 'dana eti',
      1: 'dolmalık biber',
      2: 'brokoli',
      3: 'taze fasulye',
      4: 'soya sosu',
      5: 'yağ',
      6: 'sarımsak, zencefil',
    },
    steps: {
      0: 'Eti liflerine dik, ince şeritler hâlinde kesin.',
      1: 'Çok kızgın yağda 2–3 dakika mühürleyip kenara alın.',
      2: 'Sebzeleri 5 dakika soteleyin; sarımsağı ve zencefili ekleyin.',
      3: 'Eti geri koyun, soya sosunu dökün ve 1 dakika karıştırın.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Pilavlı ve sebzeli tavuk',
    ingredients: {
      0: 'tavuk göğsü',
      1: 'pişmemiş pirinç',
      2: 'dolmalık biber',
      3: 'brokoli',
      4: 'yağ',
      5: 'tuz, karabiber, zerdeçal',
    },
    steps: {
      0: 'Pirinci yumuşayana kadar ~15 dakika pişirin.',
      1: 'Tavuğu küp küp doğrayın ve baharatlayın.',
      2: 'Yağda altın rengi olana kadar 6–7 dakika kızartın.',
      3: 'Sebzeleri ekleyin, 5 dakika daha pişirin ve pilavın üzerinde servis edin.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Kabaklı hindi köftesi',
    ingredients: {
      0: 'hindi kıyması',
      1: 'kabak',
      2: 'domates',
      3: 'yağ',
      4: 'sarımsak, tuz, karabiber',
    },
    steps: {
      0: 'Kıymayı baharatlayın; ceviz büyüklüğünde toplar yapın.',
      1: 'Yağda sık sık çevirerek 5–6 dakika kızartın.',
      2: 'Dilimlenmiş kabağı ve doğranmış domatesleri ekleyin.',
      3: 'Kapağını kapatın ve et tamamen pişene kadar kısık ateşte 10 dakika pişirin.',
    },
  },
  mnShrimpZucchini: {
    name: 'Zeytinyağlı kabaklı karides',
    ingredients: {
      0: 'ayıklanmış karides',
      1: 'kabak',
      2: 'zeytinyağı',
      3: 'sarımsak',
      4: 'limon, maydanoz',
    },
    steps: {
      0: 'Kabağı yarım ay, sarımsağı ince ince dilimleyin.',
      1: 'Sarımsağı yağda 30 saniye ısıtın.',
      2: 'Kabağı ekleyin ve 4–5 dakika kızartın.',
      3: 'Karidesi ekleyin, pembeleşene kadar 3 dakika pişirin; limon ve maydanozla tamamlayın.',
    },
  },
  mnPorkCauliflower: {
    name: 'Karnabahar püreli domuz pirzolası',
    ingredients: {
      0: 'domuz pirzolası',
      1: 'karnabahar',
      2: 'süt kreması',
      3: 'tereyağı',
      4: 'tuz, karabiber, muskat',
    },
    steps: {
      0: 'Karnabaharı yumuşayana kadar 10–12 dakika haşlayın.',
      1: 'İyice süzün; krema, tereyağı ve muskatla püre yapın.',
      2: 'Pirzolayı baharatlayın ve her yüzünü 5–6 dakika kızartın.',
      3: '3 dakika dinlendirin ve püreyle servis edin.',
    },
  },
  mnTunaSalad: {
    name: 'Zeytinyağlı ton balığı salatası',
    ingredients: {
      0: 'salamura konserve ton balığı',
      1: 'yumurta',
      2: 'salata yaprakları',
      3: 'salatalık',
      4: 'domates',
      5: 'zeytinyağı',
      6: 'limon',
    },
    steps: {
      0: 'Yumurtayı 9 dakika haşlayın ve soğuk suda soğutun.',
      1: 'Yaprakları elinizle koparın, salatalığı ve domatesleri doğrayın.',
      2: 'Ton balığını süzün ve küçük parçalara ayırın.',
      3: 'Hepsini karıştırın, yumurtayı dörde bölün, yağ ve limonla soslayın.',
    },
  },
  mnCaesarChicken: {
    name: 'Krutonsuz tavuklu Sezar salata',
    ingredients: {
      0: 'tavuk göğsü',
      1: 'marul',
      2: 'parmesan',
      3: 'Sezar sosu',
      4: 'tuz, karabiber',
    },
    steps: {
      0: 'Tavuğu baharatlayın ve her yüzünü 6–7 dakika ızgara yapın.',
      1: '5 dakika dinlendirin ve şeritler hâlinde kesin.',
      2: 'Marulu büyük bir kâseye elinizle koparın.',
      3: 'Tavuğu ekleyin, sosu gezdirin ve üzerine parmesan rendeleyin.',
    },
  },
  mnCodQuinoa: {
    name: 'Kinoalı ve sebzeli morina balığı',
    ingredients: {
      0: 'morina fileto',
      1: 'kinoa',
      2: 'kabak',
      3: 'çeri domates',
      4: 'zeytinyağı',
      5: 'limon, dereotu',
    },
    steps: {
      0: 'Kinoayı yıkayın ve kabarana kadar kısık ateşte 15 dakika pişirin.',
      1: 'Dilimlenmiş kabağı ve domatesleri yağda 5 dakika yumuşatın.',
      2: 'Balığı üzerine koyun, kapağını kapatın ve buharda 7–8 dakika pişirin.',
      3: 'Limon ve dereotuyla kinoanın üzerinde servis edin.',
    },
  },
  mnTurkeyChili: {
    name: 'Fasulyeli hindi chili',
    ingredients: {
      0: 'hindi kıyması',
      1: 'pişmiş kırmızı fasulye',
      2: 'domates',
      3: 'soğan',
      4: 'yağ',
      5: 'toz biber, kimyon, acı biber',
    },
    steps: {
      0: 'Soğanı doğrayın ve yağda 3 dakika yumuşatın.',
      1: 'Kıymayı ekleyin ve ezerek 5 dakika kavurun.',
      2: 'Baharatı, doğranmış domatesleri ve fasulyeyi karıştırın.',
      3: 'Ara sıra karıştırarak kısık ateşte 15 dakika pişirin.',
    },
  },
  mnTofuRice: {
    name: 'Pilavlı ve sebzeli tofu',
    ingredients: {
      0: 'tofu',
      1: 'pişmemiş pirinç',
      2: 'dolmalık biber',
      3: 'brokoli',
      4: 'yağ',
      5: 'soya sosu',
    },
    steps: {
      0: 'Pirinci yumuşayana kadar ~15 dakika pişirin.',
      1: 'Tofunun suyunu bastırarak alın ve küp küp kesin.',
      2: 'Yağda her yanı altın rengi olana kadar 5–6 dakika kızartın.',
      3: 'Sebzeleri ve soya sosunu ekleyin, 4 dakika daha soteleyin.',
    },
  },
  mnLentilSoup: {
    name: 'Sebzeli mercimek çorbası',
    ingredients: {
      0: 'kırmızı mercimek',
      1: 'havuç',
      2: 'kereviz sapı',
      3: 'soğan',
      4: 'yağ',
      5: 'su',
      6: 'kimyon, tuz, karabiber',
    },
    steps: {
      0: 'Havucu, kerevizi ve soğanı ince ince doğrayın.',
      1: 'Kimyonla birlikte yağda 5 dakika yumuşatın.',
      2: 'Mercimeği yıkayın ve suyla birlikte ekleyin.',
      3: 'Mercimekler dağılana kadar kısık ateşte 15 dakika pişirin ve baharatlayın.',
    },
  },
  mnChickpeaCurry: {
    name: 'Pilavlı nohut köri',
    ingredients: {
      0: 'pişmiş nohut',
      1: 'pişmemiş pirinç',
      2: 'hindistan cevizi sütü',
      3: 'domates',
      4: 'soğan',
      5: 'köri tozu, tuz',
    },
    steps: {
      0: 'Pirinci yumuşayana kadar 15 dakika pişirin.',
      1: 'Doğranmış soğanı biraz hindistan cevizi sütünde yumuşatın.',
      2: 'Köri tozunu, nohudu, domatesleri ve kalan hindistan cevizi sütünü ekleyin.',
      3: 'Kısık ateşte 10 dakika pişirin, tuz ekleyin ve pilavın üzerine dökün.',
    },
  },
  mnPaneerSpinach: {
    name: 'Ispanaklı ve pilavlı paneer',
    ingredients: {
      0: 'paneer peyniri',
      1: 'ıspanak',
      2: 'pişmemiş pirinç',
      3: 'süt kreması',
      4: 'yağ',
      5: 'garam masala, zencefil',
    },
    steps: {
      0: 'Pirinci yumuşayana kadar 15 dakika pişirin.',
      1: 'Paneeri küp küp kesin ve yağda altın rengi olana kadar 3–4 dakika kızartın.',
      2: 'Ispanağı, zencefili ve garam masalayı ekleyip ıspanağın sönmesini bekleyin.',
      3: 'Kremayı karıştırın, ısıtın ve pilavla servis edin.',
    },
  },
  mnBurritoBowl: {
    name: 'Fasulyeli ve sebzeli burrito kâsesi',
    ingredients: {
      0: 'pişmiş siyah fasulye',
      1: 'pişmemiş pirinç',
      2: 'mısır',
      3: 'domates',
      4: 'avokado',
      5: 'misket limonu, kişniş, tuz',
    },
    steps: {
      0: 'Pirinci 12 dakika pişirin ve çatalla havalandırın.',
      1: 'Fasulyeyi ve mısırı birlikte 3 dakika ısıtın.',
      2: 'Domatesleri ve avokadoyu doğrayın, misket limonu ve tuzla karıştırın.',
      3: 'Hepsini pilavın üzerine dizin ve kişniş serpin.',
    },
  },
  mnMushroomRisotto: {
    name: 'Mantarlı risotto',
    ingredients: {
      0: 'arborio pirinci',
      1: 'mantar',
      2: 'parmesan',
      3: 'tereyağı',
      4: 'soğan',
      5: 'sebze suyu',
    },
    steps: {
      0: 'Soğanı doğrayın ve tereyağının yarısında yumuşatın.',
      1: 'Dilimlenmiş mantarları ekleyin ve kızarana kadar pişirin.',
      2: 'Kuru pirinci ekleyip 1 dakika kavurun.',
      3: 'Sıcak sebze suyunu ~18 dakika boyunca karıştırarak kepçe kepçe ekleyin.',
      4: 'Parmesanı ve kalan tereyağını karıştırın, kısa süre dinlendirin.',
    },
  },
  mnEggplantFeta: {
    name: 'Fetalı fırın patlıcan',
    ingredients: {
      0: 'patlıcan',
      1: 'domates',
      2: 'feta peyniri',
      3: 'zeytinyağı',
      4: 'sarımsak, kekik',
    },
    steps: {
      0: 'Fırını 200°C’ye ısıtın.',
      1: 'Patlıcanı ve domatesleri dilimleyin.',
      2: 'Yağ, sarımsak ve kekikle birlikte fırın kabına kat kat dizin.',
      3: '20 dakika fırınlayın; üzerine fetayı ufalayın ve 5 dakika daha fırınlayın.',
    },
  },
  mnHalloumiSalad: {
    name: 'Izgara hellim salatası',
    ingredients: {
      0: 'hellim',
      1: 'salata yaprakları',
      2: 'salatalık',
      3: 'domates',
      4: 'zeytinyağı',
      5: 'limon, nane',
    },
    steps: {
      0: 'Hellimi yaklaşık 1 cm kalınlığında dilimleyin.',
      1: 'Altın rengi olana kadar her yüzünü 2 dakika ızgara yapın.',
      2: 'Yaprakları elinizle koparın, salatalığı ve domatesleri doğrayın.',
      3: 'Yağ, limon ve naneyle karıştırın, sıcak peyniri üzerine yerleştirin.',
    },
  },
  snNutMix: {
    name: 'Karışık kuruyemiş',
    ingredients: {
      0: 'kuruyemiş (badem, ceviz, kaju)',
    },
    steps: {
      0: 'Porsiyonunuzu ölçün.',
      1: 'Daha çok lezzet için dilerseniz kuru tavada kavurun.',
    },
  },
  snCottageCucumber: {
    name: 'Salatalıklı lor peyniri',
    ingredients: {
      0: 'lor peyniri %5',
      1: 'salatalık',
      2: 'dereotu',
      3: 'tuz, karabiber',
    },
    steps: {
      0: 'Salatalığı küp küp doğrayın.',
      1: 'Lor peynirine karıştırın.',
      2: 'Dereotu, tuz ve karabiberle tatlandırın.',
    },
  },
  snYogurtHoney: {
    name: 'Ballı Yunan yoğurdu',
    ingredients: {
      0: 'sade Yunan yoğurdu',
      1: 'doğal bal',
    },
    steps: {
      0: 'Yoğurdu bir kâseye koyun.',
      1: 'Balı üzerine gezdirin.',
    },
  },
  snBoiledEggs: {
    name: 'Haşlanmış yumurta',
    ingredients: {
      0: 'yumurta',
      1: 'tuz',
    },
    steps: {
      0: 'Yumurtaları hafifçe kaynayan suya bırakın ve 8–9 dakika pişirin.',
      1: 'Soğuk akan suyun altında soğutun.',
      2: 'Soyun ve üzerine biraz tuz serpin.',
    },
  },
  snCheeseCubes: {
    name: 'Küp peynir',
    ingredients: {
      0: 'sert peynir',
    },
    steps: {
      0: 'Peyniri 1 cm’lik küpler hâlinde kesin.',
      1: 'Daha dolgun bir lezzet için biraz ılımasını bekleyin.',
    },
  },
  snCapreseSkewers: {
    name: 'Caprese şiş',
    ingredients: {
      0: 'mini mozzarella',
      1: 'çeri domates',
      2: 'fesleğen',
      3: 'zeytinyağı',
    },
    steps: {
      0: 'Mozzarellayı süzün ve domatesleri yıkayın.',
      1: 'Aralarına fesleğen yaprağı koyarak şişlere dizin.',
      2: 'Üzerine zeytinyağı gezdirin.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Ton balıklı salatalık kayıkları',
    ingredients: {
      0: 'salatalık',
      1: 'salamura konserve ton balığı',
      2: 'sade Yunan yoğurdu',
      3: 'krem peynir',
      4: 'limon, karabiber',
    },
    steps: {
      0: 'Salatalığı boyuna ikiye bölün ve çekirdeklerini çıkarın.',
      1: 'Ton balığını iyice süzün.',
      2: 'Yoğurt, krem peynir, limon ve karabiberle ezin.',
      3: 'Harcı salatalık yarımlarına doldurun.',
    },
  },
  snHummusVeg: {
    name: 'Sebze çubuklu humus',
    ingredients: {
      0: 'humus',
      1: 'havuç',
      2: 'salatalık',
      3: 'dolmalık biber',
    },
    steps: {
      0: 'Havucu soyun ve diğer sebzeleri yıkayın.',
      1: 'Hepsini parmak uzunluğunda çubuklar hâlinde kesin.',
      2: 'Batırmak için humusla servis edin.',
    },
  },
  snBerriesCream: {
    name: 'Krem şantili orman meyveleri',
    ingredients: {
      0: 'orman meyveleri',
      1: 'süt kreması %33',
      2: 'vanilya',
    },
    steps: {
      0: 'Soğuk kremayı vanilyayla ~2 dakika çırpın.',
      1: 'Meyveleri yıkayın ve nazikçe kurulayın.',
      2: 'Kremayı meyvelerin üzerine koyun.',
    },
  },
  snBeefJerky: {
    name: 'Kurutulmuş dana eti',
    ingredients: {
      0: 'kurutulmuş dana eti',
    },
    steps: {
      0: 'Porsiyonunuzu ölçün. En iyisi yanında bir bardak sudur.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamame (taze soya fasulyesi)',
      1: 'tuz',
    },
    steps: {
      0: 'Kabuklu fasulyeleri yumuşayana kadar 4–5 dakika haşlayın.',
      1: 'Süzün ve üzerine biraz tuz serpin.',
      2: 'Taneleri sıkıp çıkararak yiyin. Kabuklarını yemeyin.',
    },
  },
  snBanana: {
    name: 'Muz',
    ingredients: {
      0: 'muz',
    },
    steps: {
      0: 'Soyun ve olduğu gibi yiyin: ne kadar olgunsa o kadar tatlıdır.',
    },
  },
  snDarkChocolate: {
    name: '%85 bitter çikolata',
    ingredients: {
      0: 'bitter çikolata %85',
    },
    steps: {
      0: 'Porsiyonunuzu kırın ve ağzınızda yavaşça erimesini bekleyin.',
    },
  },
  snApplePeanut: {
    name: 'Yer fıstığı ezmeli elma',
    ingredients: {
      0: 'elma',
      1: 'yer fıstığı ezmesi',
    },
    steps: {
      0: 'Elmayı yıkayın ve göbeğini çıkarın.',
      1: 'Dilimlere kesin.',
      2: 'Dilimleri yer fıstığı ezmesine batırın.',
    },
  },
  snRiceCakesCottage: {
    name: 'Lor peynirli pirinç patlağı',
    ingredients: {
      0: 'pirinç patlağı',
      1: 'yağsız lor peyniri',
      2: 'taze otlar',
    },
    steps: {
      0: 'Lor peynirini pirinç patlaklarına sürün.',
      1: 'Üzerine doğranmış otları ekleyin ve çıtırken yiyin.',
    },
  },
  snApplesauce: {
    name: 'Elma püresi',
    ingredients: {
      0: 'şekersiz elma püresi',
    },
    steps: {
      0: 'Elma püresini küçük bir kâseye koyun.',
      1: 'Dilerseniz bir tutam tarçın ekleyin.',
    },
  },
  snPineapple: {
    name: 'Dilimlenmiş ananas',
    ingredients: {
      0: 'taze ananas',
    },
    steps: {
      0: 'Kabuğunu ve göbeğini çıkarın, kalanını parçalara kesin.',
    },
  },
};
