export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Oatmeal dengan buah beri dan madu',
    ingredients: {
      0: 'oat',
      1: 'susu',
      2: 'buah beri',
      3: 'madu murni',
      4: 'garam',
    },
    steps: {
      0: 'Tuang susu ke atas oat dan tambahkan sejumput garam.',
      1: 'Masak dengan api kecil selama 5 menit sambil diaduk.',
      2: 'Angkat dari api dan diamkan 1 menit hingga mengental.',
      3: 'Tuang ke mangkuk. Tambahkan buah beri dan kucuri madu.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Yogurt Yunani, granola, dan buah',
    ingredients: {
      0: 'yogurt Yunani tawar',
      1: 'granola',
      2: 'persik atau buah beri',
    },
    steps: {
      0: 'Tuang yogurt ke mangkuk.',
      1: 'Cuci buah dan potong seukuran sekali suap.',
      2: 'Taburkan granola di atas yogurt.',
      3: 'Tambahkan buah dan sajikan selagi granola masih renyah.',
    },
  },
  bfEggsAvocado: {
    name: 'Telur goreng dengan alpukat',
    ingredients: {
      0: 'telur',
      1: 'alpukat',
      2: 'minyak zaitun',
      3: 'garam, merica',
    },
    steps: {
      0: 'Panaskan minyak di wajan dengan api sedang.',
      1: 'Pecahkan telur dan goreng 3–4 menit hingga putihnya matang.',
      2: 'Belah alpukat, buang bijinya, dan iris dagingnya.',
      3: 'Sajikan bersama sedikit garam dan merica.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omelet keju dan bayam',
    ingredients: {
      0: 'telur',
      1: 'keju keras',
      2: 'bayam',
      3: 'mentega',
      4: 'garam, merica',
    },
    steps: {
      0: 'Kocok telur dengan sejumput garam dan merica.',
      1: 'Lelehkan mentega dan tumis bayam 1 menit hingga layu.',
      2: 'Tuang telur dan taburkan keju parut di atasnya.',
      3: 'Tutup dan masak dengan api kecil 3–4 menit, lalu lipat dua.',
    },
  },
  bfCottageBerries: {
    name: 'Keju cottage dengan buah beri',
    ingredients: {
      0: 'keju cottage 5%',
      1: 'buah beri',
    },
    steps: {
      0: 'Tuang keju cottage ke mangkuk.',
      1: 'Cuci buah beri dan keringkan dengan tisu.',
      2: 'Taburkan buah beri di atasnya.',
    },
  },
  bfProteinPancakes: {
    name: 'Pancake protein',
    ingredients: {
      0: 'telur',
      1: 'oat',
      2: 'bubuk protein kacang polong',
      3: 'pisang',
      4: 'baking powder',
      5: 'minyak untuk menggoreng',
    },
    steps: {
      0: 'Blender telur, pisang, dan oat hingga halus.',
      1: 'Campurkan protein dan baking powder; encerkan dengan air jika terlalu kental.',
      2: 'Panaskan beberapa tetes minyak di wajan antilengket.',
      3: 'Goreng pancake kecil 2 menit per sisi.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Roti alpukat dan telur ceplok air',
    ingredients: {
      0: 'roti gandum',
      1: 'alpukat',
      2: 'telur',
      3: 'cuka',
      4: 'lemon, garam, merica',
    },
    steps: {
      0: 'Didihkan air dengan sedikit cuka hingga bergelembung pelan.',
      1: 'Masukkan telur tanpa cangkang, rebus 3 menit, lalu angkat.',
      2: 'Panggang roti hingga keemasan.',
      3: 'Lumatkan alpukat di atas roti. Tambahkan telur dan bumbui.',
    },
  },
  bfChiaPudding: {
    name: 'Puding chia santan dan buah beri',
    ingredients: {
      0: 'biji chia',
      1: 'santan',
      2: 'buah beri (rasberi, bluberi)',
      3: 'vanila',
    },
    steps: {
      0: 'Malam sebelumnya, aduk biji chia dan vanila ke dalam santan.',
      1: 'Tunggu 5 menit dan aduk lagi agar tidak menggumpal.',
      2: 'Tutup dan dinginkan semalaman.',
      3: 'Tambahkan buah beri tepat sebelum disajikan.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Salmon asin dengan keju krim',
    ingredients: {
      0: 'salmon asin',
      1: 'keju krim',
      2: 'mentimun',
      3: 'daun dill',
      4: 'lemon',
    },
    steps: {
      0: 'Iris mentimun menjadi pita tipis.',
      1: 'Olesi irisan salmon dengan keju krim.',
      2: 'Letakkan mentimun di atasnya, lalu gulung.',
      3: 'Beri daun dill dan perasan lemon.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Omelet putih telur dengan sayuran',
    ingredients: {
      0: 'putih telur',
      1: 'paprika',
      2: 'tomat',
      3: 'minyak',
      4: 'garam, daun rempah',
    },
    steps: {
      0: 'Potong dadu paprika dan tomat.',
      1: 'Tumis dengan minyak selama 3 menit hingga lunak.',
      2: 'Kocok putih telur dengan garam dan daun rempah, lalu tuang.',
      3: 'Tutup dan masak 3–4 menit hingga baru saja matang.',
    },
  },
  mnChickenSalad: {
    name: 'Ayam panggang dengan salad hijau',
    ingredients: {
      0: 'dada ayam',
      1: 'daun selada',
      2: 'mentimun',
      3: 'minyak zaitun',
      4: 'lemon, garam, merica',
    },
    steps: {
      0: 'Keringkan ayam dengan tisu, lalu bumbui garam dan merica.',
      1: 'Panggang 6–7 menit per sisi hingga cairannya bening.',
      2: 'Sobek daun selada dan iris mentimun.',
      3: 'Siram salad dengan minyak dan lemon, lalu letakkan ayam di atasnya.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Ayam oven dengan sayuran',
    ingredients: {
      0: 'dada ayam',
      1: 'zukini',
      2: 'paprika',
      3: 'brokoli',
      4: 'minyak zaitun',
      5: 'rempah',
    },
    steps: {
      0: 'Panaskan oven hingga 200°C.',
      1: 'Potong ayam dan sayuran seukuran sekali suap.',
      2: 'Aduk semuanya dengan minyak dan rempah di loyang.',
      3: 'Panggang 20–25 menit hingga ayam matang sempurna.',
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
      0: 'Kukus brokoli 5–6 menit agar masih sedikit renyah.',
      1: 'Keringkan salmon dengan tisu dan garami kedua sisinya.',
      2: 'Goreng dengan minyak 3–4 menit per sisi.',
      3: 'Sajikan dengan brokoli dan perasan lemon.',
    },
  },
  mnSteakVeg: {
    name: 'Steak dengan sayuran panggang',
    ingredients: {
      0: 'steak sapi',
      1: 'zukini',
      2: 'paprika',
      3: 'minyak zaitun',
      4: 'garam, merica, rosemary',
    },
    steps: {
      0: 'Keringkan steak dengan tisu dan lumuri dengan bumbu.',
      1: 'Panaskan minyak di wajan hingga berkilau.',
      2: 'Goreng steak 3–4 menit per sisi.',
      3: 'Diamkan steak 5 menit. Sementara itu, panggang irisan sayuran.',
    },
  },
  mnBeefStirfry: {
    name: 'Tumis daging sapi dengan sayuran',
    ingredients: {
      0: 'daging sapi',
      1: 'paprika',
      2: 'brokoli',
      3: 'buncis',
      4: 'kecap asin',
      5: 'minyak',
      6: 'bawang putih, jahe',
    },
    steps: {
      0: 'Iris tipis daging sapi melawan arah serat.',
      1: 'Tumis dengan minyak sangat panas 2–3 menit, lalu sisihkan.',
      2: 'Tumis sayuran 5 menit; tambahkan bawang putih dan jahe.',
      3: 'Masukkan kembali daging, tuang kecap asin, dan aduk 1 menit.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Ayam dengan nasi dan sayuran',
    ingredients: {
      0: 'dada ayam',
      1: 'beras mentah',
      2: 'paprika',
      3: 'brokoli',
      4: 'minyak',
      5: 'garam, merica, kunyit',
    },
    steps: {
      0: 'Masak beras ~15 menit hingga empuk.',
      1: 'Potong dadu ayam dan bumbui.',
      2: 'Goreng dengan minyak 6–7 menit hingga keemasan.',
      3: 'Tambahkan sayuran, masak 5 menit lagi, dan sajikan di atas nasi.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Bola daging kalkun dengan zukini',
    ingredients: {
      0: 'daging kalkun giling',
      1: 'zukini',
      2: 'tomat',
      3: 'minyak',
      4: 'bawang putih, garam, merica',
    },
    steps: {
      0: 'Bumbui daging giling; bentuk bola sebesar bakso kecil.',
      1: 'Goreng dengan minyak 5–6 menit hingga kecokelatan sambil dibalik.',
      2: 'Tambahkan irisan zukini dan tomat cincang.',
      3: 'Tutup dan masak pelan 10 menit hingga daging matang sempurna.',
    },
  },
  mnShrimpZucchini: {
    name: 'Udang zukini dengan minyak zaitun',
    ingredients: {
      0: 'udang kupas',
      1: 'zukini',
      2: 'minyak zaitun',
      3: 'bawang putih',
      4: 'lemon, peterseli',
    },
    steps: {
      0: 'Iris zukini bentuk setengah lingkaran dan bawang putih tipis-tipis.',
      1: 'Hangatkan bawang putih dalam minyak selama 30 detik.',
      2: 'Tambahkan zukini dan goreng 4–5 menit.',
      3: 'Masukkan udang, masak 3 menit hingga merah muda, lalu beri lemon dan peterseli.',
    },
  },
  mnPorkCauliflower: {
    name: 'Daging babi dan pure kembang kol',
    ingredients: {
      0: 'daging babi bertulang',
      1: 'kembang kol',
      2: 'krim susu',
      3: 'mentega',
      4: 'garam, merica, pala',
    },
    steps: {
      0: 'Rebus kembang kol 10–12 menit hingga lunak.',
      1: 'Tiriskan, lalu blender dengan krim, mentega, dan pala.',
      2: 'Bumbui daging dan goreng 5–6 menit per sisi.',
      3: 'Diamkan 3 menit dan sajikan dengan pure.',
    },
  },
  mnTunaSalad: {
    name: 'Salad tuna dengan minyak zaitun',
    ingredients: {
      0: 'tuna kaleng dalam air garam',
      1: 'telur',
      2: 'daun selada',
      3: 'mentimun',
      4: 'tomat',
      5: 'minyak zaitun',
      6: 'lemon',
    },
    steps: {
      0: 'Rebus telur 9 menit dan dinginkan dengan air dingin.',
      1: 'Sobek daun selada, lalu potong mentimun dan tomat.',
      2: 'Tiriskan tuna dan suwir.',
      3: 'Campur semuanya, belah telur jadi empat, dan beri minyak serta lemon.',
    },
  },
  mnCaesarChicken: {
    name: 'Caesar ayam tanpa crouton',
    ingredients: {
      0: 'dada ayam',
      1: 'selada romaine',
      2: 'parmesan',
      3: 'saus caesar',
      4: 'garam, merica',
    },
    steps: {
      0: 'Bumbui ayam dan panggang 6–7 menit per sisi.',
      1: 'Diamkan 5 menit, lalu iris memanjang.',
      2: 'Sobek selada romaine ke mangkuk besar.',
      3: 'Tambahkan ayam, kucuri saus, dan parut parmesan di atasnya.',
    },
  },
  mnCodQuinoa: {
    name: 'Ikan kod, quinoa, dan sayuran',
    ingredients: {
      0: 'filet ikan kod',
      1: 'quinoa',
      2: 'zukini',
      3: 'tomat ceri',
      4: 'minyak zaitun',
      5: 'lemon, daun dill',
    },
    steps: {
      0: 'Cuci quinoa dan masak pelan 15 menit hingga mengembang.',
      1: 'Tumis irisan zukini dan tomat dengan minyak 5 menit hingga lunak.',
      2: 'Letakkan ikan kod di atasnya, tutup, dan kukus 7–8 menit.',
      3: 'Sajikan di atas quinoa dengan lemon dan daun dill.',
    },
  },
  mnTurkeyChili: {
    name: 'Chili kalkun dengan kacang merah',
    ingredients: {
      0: 'daging kalkun giling',
      1: 'kacang merah matang',
      2: 'tomat',
      3: 'bawang bombai',
      4: 'minyak',
      5: 'bubuk paprika, jintan, cabai',
    },
    steps: {
      0: 'Cincang bawang bombai dan tumis dengan minyak 3 menit hingga layu.',
      1: 'Tambahkan daging dan masak 5 menit sambil dihancurkan.',
      2: 'Aduk rempah, tomat cincang, dan kacang merah.',
      3: 'Masak pelan 15 menit sambil sesekali diaduk.',
    },
  },
  mnTofuRice: {
    name: 'Tahu dengan nasi dan sayuran',
    ingredients: {
      0: 'tahu',
      1: 'beras mentah',
      2: 'paprika',
      3: 'brokoli',
      4: 'minyak',
      5: 'kecap asin',
    },
    steps: {
      0: 'Masak beras ~15 menit hingga empuk.',
      1: 'Tekan tahu hingga kering dan potong dadu.',
      2: 'Goreng dengan minyak 5–6 menit hingga keemasan merata.',
      3: 'Tambahkan sayuran dan kecap asin, lalu tumis 4 menit lagi.',
    },
  },
  mnLentilSoup: {
    name: 'Sup lentil dengan sayuran',
    ingredients: {
      0: 'lentil merah',
      1: 'wortel',
      2: 'seledri',
      3: 'bawang bombai',
      4: 'minyak',
      5: 'air',
      6: 'jintan, garam, merica',
    },
    steps: {
      0: 'Cincang halus wortel, seledri, dan bawang bombai.',
      1: 'Tumis dengan minyak dan jintan 5 menit hingga lunak.',
      2: 'Cuci lentil dan masukkan bersama air.',
      3: 'Masak pelan 15 menit hingga lentil hancur, lalu bumbui.',
    },
  },
  mnChickpeaCurry: {
    name: 'Kari kacang arab dengan nasi',
    ingredients: {
      0: 'kacang arab matang',
      1: 'beras mentah',
      2: 'santan',
      3: 'tomat',
      4: 'bawang bombai',
      5: 'bubuk kari, garam',
    },
    steps: {
      0: 'Masak beras 15 menit hingga empuk.',
      1: 'Masak bawang bombai cincang dengan sedikit santan hingga lunak.',
      2: 'Tambahkan bubuk kari, kacang arab, tomat, dan sisa santan.',
      3: 'Masak pelan 10 menit, beri garam, dan tuang di atas nasi.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer dengan bayam dan nasi',
    ingredients: {
      0: 'paneer',
      1: 'bayam',
      2: 'beras mentah',
      3: 'krim susu',
      4: 'minyak',
      5: 'garam masala, jahe',
    },
    steps: {
      0: 'Masak beras 15 menit hingga empuk.',
      1: 'Potong dadu paneer dan goreng dengan minyak 3–4 menit hingga keemasan.',
      2: 'Tambahkan bayam, jahe, dan garam masala, lalu masak hingga layu.',
      3: 'Aduk krim, hangatkan, dan sajikan dengan nasi.',
    },
  },
  mnBurritoBowl: {
    name: 'Burrito bowl kacang dan sayuran',
    ingredients: {
      0: 'kacang hitam matang',
      1: 'beras mentah',
      2: 'jagung',
      3: 'tomat',
      4: 'alpukat',
      5: 'jeruk nipis, daun ketumbar, garam',
    },
    steps: {
      0: 'Masak beras 12 menit dan aduk dengan garpu agar pulen.',
      1: 'Hangatkan kacang dan jagung bersama 3 menit.',
      2: 'Potong dadu tomat dan alpukat, lalu aduk dengan jeruk nipis dan garam.',
      3: 'Tata semuanya di atas nasi dan taburi daun ketumbar.',
    },
  },
  mnMushroomRisotto: {
    name: 'Risotto jamur',
    ingredients: {
      0: 'beras arborio',
      1: 'jamur',
      2: 'parmesan',
      3: 'mentega',
      4: 'bawang bombai',
      5: 'kaldu sayuran',
    },
    steps: {
      0: 'Cincang bawang bombai dan tumis dengan setengah mentega hingga lunak.',
      1: 'Tambahkan irisan jamur dan goreng hingga kecokelatan.',
      2: 'Masukkan beras kering dan sangrai 1 menit.',
      3: 'Tuang kaldu panas sesendok sayur demi sesendok sambil diaduk, ~18 menit.',
      4: 'Aduk parmesan dan sisa mentega, lalu diamkan sebentar.',
    },
  },
  mnEggplantFeta: {
    name: 'Terong panggang dengan feta',
    ingredients: {
      0: 'terong',
      1: 'tomat',
      2: 'feta',
      3: 'minyak zaitun',
      4: 'bawang putih, oregano',
    },
    steps: {
      0: 'Panaskan oven hingga 200°C.',
      1: 'Iris terong dan tomat.',
      2: 'Susun di pinggan tahan panas dengan minyak, bawang putih, dan oregano.',
      3: 'Panggang 20 menit; remahkan feta di atasnya dan panggang 5 menit lagi.',
    },
  },
  mnHalloumiSalad: {
    name: 'Salad halloumi panggang',
    ingredients: {
      0: 'halloumi',
      1: 'daun selada',
      2: 'mentimun',
      3: 'tomat',
      4: 'minyak zaitun',
      5: 'lemon, daun mint',
    },
    steps: {
      0: 'Iris halloumi setebal sekitar satu sentimeter.',
      1: 'Panggang 2 menit per sisi hingga keemasan.',
      2: 'Sobek daun selada, lalu potong mentimun dan tomat.',
      3: 'Aduk dengan minyak, lemon, dan mint, lalu letakkan keju hangat di atasnya.',
    },
  },
  snNutMix: {
    name: 'Campuran kacang',
    ingredients: {
      0: 'kacang (almon, walnut, mete)',
    },
    steps: {
      0: 'Takar porsi Anda.',
      1: 'Jika suka, sangrai di wajan kering agar lebih harum.',
    },
  },
  snCottageCucumber: {
    name: 'Keju cottage dengan mentimun',
    ingredients: {
      0: 'keju cottage 5%',
      1: 'mentimun',
      2: 'daun dill',
      3: 'garam, merica',
    },
    steps: {
      0: 'Potong dadu mentimun.',
      1: 'Aduk ke dalam keju cottage.',
      2: 'Bumbui dengan daun dill, garam, dan merica.',
    },
  },
  snYogurtHoney: {
    name: 'Yogurt Yunani dengan madu',
    ingredients: {
      0: 'yogurt Yunani tawar',
      1: 'madu murni',
    },
    steps: {
      0: 'Tuang yogurt ke mangkuk.',
      1: 'Kucuri madu di atasnya.',
    },
  },
  snBoiledEggs: {
    name: 'Telur rebus',
    ingredients: {
      0: 'telur',
      1: 'garam',
    },
    steps: {
      0: 'Masukkan telur ke air yang mendidih pelan dan masak 8–9 menit.',
      1: 'Dinginkan di bawah air mengalir.',
      2: 'Kupas dan taburi sedikit garam.',
    },
  },
  snCheeseCubes: {
    name: 'Keju potong dadu',
    ingredients: {
      0: 'keju keras',
    },
    steps: {
      0: 'Potong keju menjadi dadu 1 cm.',
      1: 'Biarkan sampai tidak terlalu dingin agar rasanya lebih keluar.',
    },
  },
  snCapreseSkewers: {
    name: 'Sate caprese',
    ingredients: {
      0: 'mozzarella mini',
      1: 'tomat ceri',
      2: 'daun basil',
      3: 'minyak zaitun',
    },
    steps: {
      0: 'Tiriskan mozzarella dan cuci tomat.',
      1: 'Tusuk berselang-seling dengan daun basil.',
      2: 'Kucuri minyak zaitun.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Perahu mentimun isi tuna',
    ingredients: {
      0: 'mentimun',
      1: 'tuna kaleng dalam air garam',
      2: 'yogurt Yunani tawar',
      3: 'keju krim',
      4: 'lemon, merica',
    },
    steps: {
      0: 'Belah mentimun memanjang dan keruk bijinya.',
      1: 'Tiriskan tuna dengan baik.',
      2: 'Lumatkan dengan yogurt, keju krim, lemon, dan merica.',
      3: 'Isikan ke belahan mentimun.',
    },
  },
  snHummusVeg: {
    name: 'Hummus dengan stik sayuran',
    ingredients: {
      0: 'hummus',
      1: 'wortel',
      2: 'mentimun',
      3: 'paprika',
    },
    steps: {
      0: 'Kupas wortel dan cuci sayuran lainnya.',
      1: 'Potong semuanya menjadi stik sepanjang jari.',
      2: 'Sajikan dengan hummus untuk cocolan.',
    },
  },
  snBerriesCream: {
    name: 'Buah beri dengan krim kocok',
    ingredients: {
      0: 'buah beri',
      1: 'krim susu untuk dikocok 33%',
      2: 'vanila',
    },
    steps: {
      0: 'Kocok krim dingin dengan vanila selama ~2 menit.',
      1: 'Cuci buah beri dan keringkan perlahan dengan tisu.',
      2: 'Sendokkan krim ke atas buah beri.',
    },
  },
  snBeefJerky: {
    name: 'Dendeng sapi',
    ingredients: {
      0: 'dendeng sapi',
    },
    steps: {
      0: 'Takar porsi Anda. Paling nikmat dengan segelas air.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamame berkulit',
      1: 'garam',
    },
    steps: {
      0: 'Rebus edamame 4–5 menit hingga bijinya empuk.',
      1: 'Tiriskan dan taburi sedikit garam.',
      2: 'Pencet bijinya keluar untuk dimakan. Kulitnya tidak dimakan.',
    },
  },
  snBanana: {
    name: 'Pisang',
    ingredients: {
      0: 'pisang',
    },
    steps: {
      0: 'Kupas dan makan begitu saja: makin matang, makin manis.',
    },
  },
  snDarkChocolate: {
    name: 'Cokelat hitam 85%',
    ingredients: {
      0: 'cokelat hitam 85%',
    },
    steps: {
      0: 'Patahkan porsi Anda dan biarkan meleleh perlahan di mulut.',
    },
  },
  snApplePeanut: {
    name: 'Apel dengan selai kacang',
    ingredients: {
      0: 'apel',
      1: 'selai kacang',
    },
    steps: {
      0: 'Cuci apel dan buang bagian tengahnya.',
      1: 'Potong menjadi beberapa irisan.',
      2: 'Celupkan irisan apel ke selai kacang.',
    },
  },
  snRiceCakesCottage: {
    name: 'Biskuit beras dengan keju cottage',
    ingredients: {
      0: 'biskuit beras',
      1: 'keju cottage tanpa lemak',
      2: 'daun rempah',
    },
    steps: {
      0: 'Oleskan keju cottage di atas biskuit beras.',
      1: 'Taburi daun rempah cincang dan makan selagi biskuit renyah.',
    },
  },
  snApplesauce: {
    name: 'Saus apel',
    ingredients: {
      0: 'saus apel tanpa gula',
    },
    steps: {
      0: 'Tuang saus apel ke mangkuk kecil.',
      1: 'Tambahkan sejumput kayu manis jika Anda suka.',
    },
  },
  snPineapple: {
    name: 'Nanas potong',
    ingredients: {
      0: 'nanas segar',
    },
    steps: {
      0: 'Kupas nanas, buang bagian tengahnya, dan potong sisanya.',
    },
  },
};
