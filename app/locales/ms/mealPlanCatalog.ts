export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Oatmeal dengan beri dan madu',
    ingredients: {
      0: 'emping oat',
      1: 'susu',
      2: 'beri',
      3: 'madu lebah asli',
      4: 'garam',
    },
    steps: {
      0: 'Tuangkan susu ke atas oat dan tambah secubit garam.',
      1: 'Masak dengan api perlahan selama 5 minit sambil dikacau.',
      2: 'Angkat dari api dan biarkan pekat selama 1 minit.',
      3: 'Sudukan ke dalam mangkuk, tambah beri dan titiskan madu.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Yogurt Yunani, granola dan buah',
    ingredients: {
      0: 'yogurt Yunani kosong',
      1: 'granola',
      2: 'pic atau beri',
    },
    steps: {
      0: 'Sudukan yogurt ke dalam mangkuk.',
      1: 'Bilas buah dan potong sebesar sekali suap.',
      2: 'Taburkan granola di atas yogurt.',
      3: 'Tambah buah dan hidangkan sementara granola masih rangup.',
    },
  },
  bfEggsAvocado: {
    name: 'Telur goreng dengan avokado',
    ingredients: {
      0: 'telur',
      1: 'avokado',
      2: 'minyak zaitun',
      3: 'garam, lada sulah',
    },
    steps: {
      0: 'Panaskan minyak dalam kuali dengan api sederhana.',
      1: 'Pecahkan telur dan goreng 3–4 minit hingga putihnya masak.',
      2: 'Belah avokado, buang bijinya dan hiris isinya.',
      3: 'Hidangkan bersama dengan sedikit garam dan lada sulah.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Telur dadar keju dan bayam',
    ingredients: {
      0: 'telur',
      1: 'keju keras',
      2: 'bayam',
      3: 'mentega',
      4: 'garam, lada sulah',
    },
    steps: {
      0: 'Pukul telur dengan secubit garam dan lada sulah.',
      1: 'Cairkan mentega dan tumis bayam 1 minit hingga layu.',
      2: 'Tuangkan telur dan taburkan keju parut di atasnya.',
      3: 'Tutup dan masak dengan api perlahan 3–4 minit, kemudian lipat dua.',
    },
  },
  bfCottageBerries: {
    name: 'Keju kotej dengan beri',
    ingredients: {
      0: 'keju kotej 5%',
      1: 'beri',
    },
    steps: {
      0: 'Sudukan keju kotej ke dalam mangkuk.',
      1: 'Bilas beri dan keringkan dengan tisu dapur.',
      2: 'Taburkan beri di atasnya.',
    },
  },
  bfProteinPancakes: {
    name: 'Penkek protein',
    ingredients: {
      0: 'telur',
      1: 'emping oat',
      2: 'serbuk protein kacang pis',
      3: 'pisang',
      4: 'serbuk penaik',
      5: 'minyak untuk menggoreng',
    },
    steps: {
      0: 'Kisar telur, pisang dan oat hingga halus.',
      1: 'Masukkan protein dan serbuk penaik; cairkan dengan air jika pekat.',
      2: 'Panaskan beberapa titik minyak dalam kuali tak melekat.',
      3: 'Goreng penkek kecil 2 minit setiap sisi.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Roti avokado dengan telur poached',
    ingredients: {
      0: 'roti gandum',
      1: 'avokado',
      2: 'telur',
      3: 'cuka',
      4: 'lemon, garam, lada sulah',
    },
    steps: {
      0: 'Didihkan air dengan sedikit cuka hingga berbuih perlahan.',
      1: 'Masukkan telur tanpa kulit, masak 3 minit dan angkat.',
      2: 'Bakar roti hingga keemasan.',
      3: 'Lecek avokado di atas roti, letakkan telur dan perasakan.',
    },
  },
  bfChiaPudding: {
    name: 'Puding chia santan dan beri',
    ingredients: {
      0: 'biji chia',
      1: 'santan',
      2: 'beri (raspberi, beri biru)',
      3: 'vanila',
    },
    steps: {
      0: 'Pada malam sebelumnya, kacau biji chia dan vanila ke dalam santan.',
      1: 'Tunggu 5 minit dan kacau lagi supaya tidak berketul.',
      2: 'Tutup dan sejukkan semalaman.',
      3: 'Letakkan beri di atasnya sejurus sebelum dihidangkan.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Salmon masin dengan keju krim',
    ingredients: {
      0: 'salmon masin',
      1: 'keju krim',
      2: 'timun',
      3: 'dill',
      4: 'lemon',
    },
    steps: {
      0: 'Hiris timun menjadi jalur nipis.',
      1: 'Sapukan keju krim pada hirisan salmon.',
      2: 'Letakkan timun di atasnya dan gulung.',
      3: 'Akhiri dengan dill dan perahan lemon.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Dadar putih telur dengan sayuran',
    ingredients: {
      0: 'putih telur',
      1: 'lada benggala',
      2: 'tomato',
      3: 'minyak',
      4: 'garam, herba',
    },
    steps: {
      0: 'Potong dadu lada benggala dan tomato.',
      1: 'Tumis dalam minyak selama 3 minit hingga lembut.',
      2: 'Pukul putih telur dengan garam dan herba, kemudian tuangkan.',
      3: 'Tutup dan masak 3–4 minit hingga baru masak.',
    },
  },
  mnChickenSalad: {
    name: 'Ayam panggang dengan salad hijau',
    ingredients: {
      0: 'dada ayam',
      1: 'daun salad',
      2: 'timun',
      3: 'minyak zaitun',
      4: 'lemon, garam, lada sulah',
    },
    steps: {
      0: 'Keringkan ayam dengan tisu dapur dan perasakan dengan garam dan lada sulah.',
      1: 'Panggang 6–7 minit setiap sisi hingga jusnya jernih.',
      2: 'Carikkan daun salad dan hiris timun.',
      3: 'Gaulkan salad dengan minyak dan lemon, kemudian letakkan ayam di atasnya.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Ayam bakar dengan sayuran',
    ingredients: {
      0: 'dada ayam',
      1: 'zucchini',
      2: 'lada benggala',
      3: 'brokoli',
      4: 'minyak zaitun',
      5: 'rempah',
    },
    steps: {
      0: 'Panaskan ketuhar hingga 200°C.',
      1: 'Potong ayam dan sayur-sayuran sebesar sekali suap.',
      2: 'Gaulkan semuanya dengan minyak dan rempah di atas dulang pembakar.',
      3: 'Bakar 20–25 minit hingga ayam masak sepenuhnya.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Salmon dengan brokoli',
    ingredients: {
      0: 'filet salmon',
      1: 'brokoli',
      2: 'minyak zaitun',
      3: 'lemon, garam',
    },
    steps: {
      0: 'Kukus brokoli 5–6 minit supaya masih sedikit rangup.',
      1: 'Keringkan salmon dengan tisu dapur dan garamkan kedua-dua sisi.',
      2: 'Goreng dalam minyak 3–4 minit setiap sisi.',
      3: 'Hidangkan dengan brokoli dan perahan lemon.',
    },
  },
  mnSteakVeg: {
    name: 'Stik dengan sayuran panggang',
    ingredients: {
      0: 'stik daging lembu',
      1: 'zucchini',
      2: 'lada benggala',
      3: 'minyak zaitun',
      4: 'garam, lada sulah, rosemary',
    },
    steps: {
      0: 'Keringkan stik dengan tisu dapur dan lumurkan dengan perasa.',
      1: 'Panaskan minyak dalam kuali hingga berkilau.',
      2: 'Goreng stik 3–4 minit setiap sisi.',
      3: 'Rehatkan stik 5 minit. Sementara itu, panggang hirisan sayur-sayuran.',
    },
  },
  mnBeefStirfry: {
    name: 'Daging lembu goreng sayuran',
    ingredients: {
      0: 'daging lembu',
      1: 'lada benggala',
      2: 'brokoli',
      3: 'kacang buncis',
      4: 'kicap',
      5: 'minyak',
      6: 'bawang putih, halia',
    },
    steps: {
      0: 'Hiris nipis daging lembu melawan urat.',
      1: 'Goreng dalam minyak yang sangat panas 2–3 minit, kemudian ketepikan.',
      2: 'Goreng sayur-sayuran 5 minit; masukkan bawang putih dan halia.',
      3: 'Masukkan semula daging, tuangkan kicap dan gaul selama 1 minit.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Ayam dengan nasi dan sayuran',
    ingredients: {
      0: 'dada ayam',
      1: 'beras',
      2: 'lada benggala',
      3: 'brokoli',
      4: 'minyak',
      5: 'garam, lada sulah, kunyit',
    },
    steps: {
      0: 'Masak beras ~15 minit hingga lembut.',
      1: 'Potong dadu ayam dan perasakan.',
      2: 'Goreng dalam minyak 6–7 minit hingga keemasan.',
      3: 'Masukkan sayur-sayuran, masak 5 minit lagi dan hidangkan di atas nasi.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Bebola ayam belanda zucchini',
    ingredients: {
      0: 'ayam belanda kisar',
      1: 'zucchini',
      2: 'tomato',
      3: 'minyak',
      4: 'bawang putih, garam, lada sulah',
    },
    steps: {
      0: 'Perasakan daging kisar; bentukkan bebola sebesar bebola ikan kecil.',
      1: 'Goreng dalam minyak 5–6 minit hingga perang sambil kerap dibalikkan.',
      2: 'Masukkan hirisan zucchini dan tomato cincang.',
      3: 'Tutup dan reneh 10 minit hingga daging masak sepenuhnya.',
    },
  },
  mnShrimpZucchini: {
    name: 'Udang zucchini minyak zaitun',
    ingredients: {
      0: 'udang kupas',
      1: 'zucchini',
      2: 'minyak zaitun',
      3: 'bawang putih',
      4: 'lemon, pasli',
    },
    steps: {
      0: 'Hiris zucchini bentuk separuh bulan dan bawang putih nipis-nipis.',
      1: 'Panaskan bawang putih dalam minyak selama 30 saat.',
      2: 'Masukkan zucchini dan goreng 4–5 minit.',
      3: 'Masukkan udang, masak 3 minit hingga merah jambu dan akhiri dengan lemon dan pasli.',
    },
  },
  mnPorkCauliflower: {
    name: 'Pork chop dengan kubis bunga lecek',
    ingredients: {
      0: 'pork chop',
      1: 'kubis bunga',
      2: 'krim tenusu',
      3: 'mentega',
      4: 'garam, lada sulah, buah pala',
    },
    steps: {
      0: 'Rebus kubis bunga 10–12 minit hingga lembut.',
      1: 'Toskan dan kisar dengan krim, mentega dan buah pala.',
      2: 'Perasakan daging dan goreng 5–6 minit setiap sisi.',
      3: 'Rehatkan 3 minit dan hidangkan dengan kubis bunga lecek.',
    },
  },
  mnTunaSalad: {
    name: 'Salad tuna dengan minyak zaitun',
    ingredients: {
      0: 'tuna dalam tin dengan air garam',
      1: 'telur',
      2: 'daun salad',
      3: 'timun',
      4: 'tomato',
      5: 'minyak zaitun',
      6: 'lemon',
    },
    steps: {
      0: 'Rebus telur 9 minit dan sejukkan dengan air sejuk.',
      1: 'Carikkan daun salad dan potong timun serta tomato.',
      2: 'Toskan air tuna dan leraikan isinya.',
      3: 'Gaulkan semuanya, potong telur kepada empat dan tambah minyak serta lemon.',
    },
  },
  mnCaesarChicken: {
    name: 'Ayam caesar tanpa crouton',
    ingredients: {
      0: 'dada ayam',
      1: 'salad romaine',
      2: 'parmesan',
      3: 'sos caesar',
      4: 'garam, lada sulah',
    },
    steps: {
      0: 'Perasakan ayam dan panggang 6–7 minit setiap sisi.',
      1: 'Rehatkan ayam 5 minit dan potong memanjang.',
      2: 'Carikkan salad romaine ke dalam mangkuk besar.',
      3: 'Masukkan ayam, titiskan sos dan parut parmesan di atasnya.',
    },
  },
  mnCodQuinoa: {
    name: 'Ikan kod, quinoa dan sayuran',
    ingredients: {
      0: 'filet ikan kod',
      1: 'quinoa',
      2: 'zucchini',
      3: 'tomato ceri',
      4: 'minyak zaitun',
      5: 'lemon, dill',
    },
    steps: {
      0: 'Bilas quinoa dan reneh 15 minit hingga gebu.',
      1: 'Tumis hirisan zucchini dan tomato dalam minyak 5 minit hingga lembut.',
      2: 'Letakkan ikan kod di atasnya, tutup dan kukus 7–8 minit.',
      3: 'Hidangkan di atas quinoa dengan lemon dan dill.',
    },
  },
  mnTurkeyChili: {
    name: 'Cili ayam belanda kacang merah',
    ingredients: {
      0: 'ayam belanda kisar',
      1: 'kacang merah, dimasak',
      2: 'tomato',
      3: 'bawang',
      4: 'minyak',
      5: 'paprika, jintan putih, cili',
    },
    steps: {
      0: 'Cincang bawang dan tumis dalam minyak 3 minit hingga lembut.',
      1: 'Masukkan daging kisar dan masak 5 minit sambil dileraikan.',
      2: 'Masukkan rempah, tomato cincang dan kacang merah.',
      3: 'Reneh 15 minit sambil sesekali dikacau.',
    },
  },
  mnTofuRice: {
    name: 'Tahu dengan nasi dan sayur-sayuran',
    ingredients: {
      0: 'tahu',
      1: 'beras',
      2: 'lada benggala',
      3: 'brokoli',
      4: 'minyak',
      5: 'kicap',
    },
    steps: {
      0: 'Masak beras ~15 minit hingga lembut.',
      1: 'Tekan tahu hingga kering dan potong dadu.',
      2: 'Goreng dalam minyak 5–6 minit hingga keemasan merata.',
      3: 'Masukkan sayur-sayuran dan kicap, kemudian goreng 4 minit lagi.',
    },
  },
  mnLentilSoup: {
    name: 'Sup lentil dengan sayuran',
    ingredients: {
      0: 'lentil merah',
      1: 'lobak merah',
      2: 'saderi',
      3: 'bawang',
      4: 'minyak',
      5: 'air',
      6: 'jintan putih, garam, lada sulah',
    },
    steps: {
      0: 'Cincang halus lobak merah, saderi dan bawang.',
      1: 'Tumis dalam minyak dengan jintan putih 5 minit hingga lembut.',
      2: 'Bilas lentil dan masukkan bersama air.',
      3: 'Reneh 15 minit hingga lentil hancur, kemudian perasakan.',
    },
  },
  mnChickpeaCurry: {
    name: 'Kari kacang kuda dengan nasi',
    ingredients: {
      0: 'kacang kuda, dimasak',
      1: 'beras',
      2: 'santan',
      3: 'tomato',
      4: 'bawang',
      5: 'serbuk kari, garam',
    },
    steps: {
      0: 'Masak beras 15 minit hingga lembut.',
      1: 'Masak bawang cincang dalam sedikit santan hingga lembut.',
      2: 'Masukkan serbuk kari, kacang kuda, tomato dan baki santan.',
      3: 'Reneh 10 minit, tambah garam dan sudukan ke atas nasi.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer dengan bayam dan nasi',
    ingredients: {
      0: 'paneer',
      1: 'bayam',
      2: 'beras',
      3: 'krim tenusu',
      4: 'minyak',
      5: 'garam masala, halia',
    },
    steps: {
      0: 'Masak beras 15 minit hingga lembut.',
      1: 'Potong dadu paneer dan goreng dalam minyak 3–4 minit hingga keemasan.',
      2: 'Masukkan bayam, halia dan garam masala, kemudian masak hingga layu.',
      3: 'Kacau krim ke dalamnya, panaskan dan hidangkan dengan nasi.',
    },
  },
  mnBurritoBowl: {
    name: 'Mangkuk Burrito dengan kacang dan sayur-sayuran',
    ingredients: {
      0: 'kacang hitam, dimasak',
      1: 'beras',
      2: 'jagung',
      3: 'tomato',
      4: 'avokado',
      5: 'limau nipis, daun ketumbar, garam',
    },
    steps: {
      0: 'Masak beras 12 minit dan gemburkan dengan garpu.',
      1: 'Panaskan kacang dan jagung bersama selama 3 minit.',
      2: 'Potong dadu tomato dan avokado, kemudian gaul dengan limau nipis dan garam.',
      3: 'Susun semuanya di atas nasi dan taburkan daun ketumbar.',
    },
  },
  mnMushroomRisotto: {
    name: 'Risotto cendawan',
    ingredients: {
      0: 'beras arborio',
      1: 'cendawan',
      2: 'parmesan',
      3: 'mentega',
      4: 'bawang',
      5: 'stok sayur-sayuran',
    },
    steps: {
      0: 'Cincang bawang dan tumis dalam separuh mentega hingga lembut.',
      1: 'Masukkan hirisan cendawan dan goreng hingga perang.',
      2: 'Masukkan beras kering dan goreng 1 minit.',
      3: 'Tuangkan stok panas sesenduk demi sesenduk sambil dikacau, ~18 minit.',
      4: 'Gaulkan parmesan dan baki mentega, kemudian rehatkan sebentar.',
    },
  },
  mnEggplantFeta: {
    name: 'Terung bakar dengan feta',
    ingredients: {
      0: 'terung',
      1: 'tomato',
      2: 'feta',
      3: 'minyak zaitun',
      4: 'bawang putih, oregano',
    },
    steps: {
      0: 'Panaskan ketuhar hingga 200°C.',
      1: 'Hiris terung dan tomato.',
      2: 'Susun berlapis dalam bekas pembakar dengan minyak, bawang putih dan oregano.',
      3: 'Bakar 20 minit; leraikan feta di atasnya dan bakar 5 minit lagi.',
    },
  },
  mnHalloumiSalad: {
    name: 'Salad halloumi panggang',
    ingredients: {
      0: 'halloumi',
      1: 'daun salad',
      2: 'timun',
      3: 'tomato',
      4: 'minyak zaitun',
      5: 'lemon, daun pudina',
    },
    steps: {
      0: 'Hiris halloumi setebal kira-kira satu sentimeter.',
      1: 'Panggang 2 minit setiap sisi hingga keemasan.',
      2: 'Carikkan daun salad dan potong timun serta tomato.',
      3: 'Gaulkan dengan minyak, lemon dan pudina, kemudian letakkan keju hangat di atasnya.',
    },
  },
  snNutMix: {
    name: 'Kacang campuran',
    ingredients: {
      0: 'kacang (badam, walnut, gajus)',
    },
    steps: {
      0: 'Sukat bahagian anda.',
      1: 'Jika suka, sangai dalam kuali kering supaya lebih wangi.',
    },
  },
  snCottageCucumber: {
    name: 'Keju kotej dengan timun',
    ingredients: {
      0: 'keju kotej 5%',
      1: 'timun',
      2: 'dill',
      3: 'garam, lada sulah',
    },
    steps: {
      0: 'Potong dadu timun.',
      1: 'Gaulkan ke dalam keju kotej.',
      2: 'Perasakan dengan dill, garam dan lada sulah.',
    },
  },
  snYogurtHoney: {
    name: 'Yogurt Yunani dengan madu',
    ingredients: {
      0: 'yogurt Yunani kosong',
      1: 'madu lebah asli',
    },
    steps: {
      0: 'Sudukan yogurt ke dalam mangkuk.',
      1: 'Titiskan madu di atasnya.',
    },
  },
  snBoiledEggs: {
    name: 'Telur rebus',
    ingredients: {
      0: 'telur',
      1: 'garam',
    },
    steps: {
      0: 'Masukkan telur ke dalam air yang mereneh dan masak 8–9 minit.',
      1: 'Sejukkan di bawah air paip yang mengalir.',
      2: 'Kupas dan taburkan sedikit garam.',
    },
  },
  snCheeseCubes: {
    name: 'Kiub keju',
    ingredients: {
      0: 'keju keras',
    },
    steps: {
      0: 'Potong keju menjadi kiub 1 cm.',
      1: 'Biarkan hingga tidak terlalu sejuk supaya rasanya lebih enak.',
    },
  },
  snCapreseSkewers: {
    name: 'Cucuk Caprese',
    ingredients: {
      0: 'mini mozzarella',
      1: 'tomato ceri',
      2: 'selasih',
      3: 'minyak zaitun',
    },
    steps: {
      0: 'Toskan mozzarella dan bilas tomato.',
      1: 'Cucuk berselang-seli dengan daun selasih.',
      2: 'Titiskan minyak zaitun.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Bot timun berinti tuna',
    ingredients: {
      0: 'timun',
      1: 'tuna dalam tin dengan air garam',
      2: 'yogurt Yunani kosong',
      3: 'keju krim',
      4: 'lemon, lada sulah',
    },
    steps: {
      0: 'Belah timun memanjang dan buang bijinya.',
      1: 'Toskan air tuna sepenuhnya.',
      2: 'Lecek dengan yogurt, keju krim, lemon dan lada sulah.',
      3: 'Sudukan inti ke dalam belahan timun.',
    },
  },
  snHummusVeg: {
    name: 'Hummus dengan batang sayuran',
    ingredients: {
      0: 'hummus',
      1: 'lobak merah',
      2: 'timun',
      3: 'lada benggala',
    },
    steps: {
      0: 'Kupas lobak merah dan bilas sayur-sayuran lain.',
      1: 'Potong semuanya sepanjang jari.',
      2: 'Hidangkan dengan hummus sebagai cecahan.',
    },
  },
  snBerriesCream: {
    name: 'Beri dengan krim putar',
    ingredients: {
      0: 'beri',
      1: 'krim putar tenusu 33%',
      2: 'vanila',
    },
    steps: {
      0: 'Putar krim sejuk dengan vanila selama ~2 minit.',
      1: 'Bilas beri dan keringkan perlahan-lahan dengan tisu dapur.',
      2: 'Sudukan krim ke atas beri.',
    },
  },
  snBeefJerky: {
    name: 'Dendeng lembu',
    ingredients: {
      0: 'dendeng lembu',
    },
    steps: {
      0: 'Sukat bahagian anda. Paling sedap dengan segelas air.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamame berkulit',
      1: 'garam',
    },
    steps: {
      0: 'Rebus edamame 4–5 minit hingga bijinya lembut.',
      1: 'Toskan dan taburkan sedikit garam.',
      2: 'Picit keluar bijinya untuk dimakan. Kulitnya tidak dimakan.',
    },
  },
  snBanana: {
    name: 'Pisang',
    ingredients: {
      0: 'pisang',
    },
    steps: {
      0: 'Kupas dan makan begitu sahaja: lebih masak, lebih manis.',
    },
  },
  snDarkChocolate: {
    name: 'Coklat gelap 85%',
    ingredients: {
      0: 'coklat gelap 85%',
    },
    steps: {
      0: 'Patahkan bahagian anda dan biarkan ia cair perlahan-lahan di dalam mulut.',
    },
  },
  snApplePeanut: {
    name: 'Epal dengan mentega kacang',
    ingredients: {
      0: 'epal',
      1: 'mentega kacang',
    },
    steps: {
      0: 'Bilas epal dan buang bahagian tengahnya.',
      1: 'Potong menjadi beberapa hirisan.',
      2: 'Cecahkan hirisan epal ke dalam mentega kacang.',
    },
  },
  snRiceCakesCottage: {
    name: 'Biskut beras dengan keju kotej',
    ingredients: {
      0: 'biskut beras',
      1: 'keju kotej tanpa lemak',
      2: 'herba',
    },
    steps: {
      0: 'Sapukan keju kotej pada biskut beras.',
      1: 'Taburkan herba cincang dan makan sementara biskut masih rangup.',
    },
  },
  snApplesauce: {
    name: 'Sos epal',
    ingredients: {
      0: 'sos epal tanpa gula',
    },
    steps: {
      0: 'Sudukan sos epal ke dalam mangkuk kecil.',
      1: 'Tambah secubit kayu manis jika anda suka.',
    },
  },
  snPineapple: {
    name: 'Ketulan nanas',
    ingredients: {
      0: 'nanas segar',
    },
    steps: {
      0: 'Buang kulit dan bahagian tengah nanas, kemudian potong selebihnya.',
    },
  },
};
