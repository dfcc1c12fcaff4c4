export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Kaerapuder marjade ja meega',
    ingredients: {
      0: 'kaerahelbed',
      1: 'piim',
      2: 'marjad',
      3: 'naturaalne mesi',
      4: 'sool',
    },
    steps: {
      0: 'Vala piim kaerahelvestele ja lisa näputäis soola.',
      1: 'Keeda madalal kuumusel 5 min, pidevalt segades.',
      2: 'Tõsta tulelt ja lase 1 min pakseneda.',
      3: 'Tõsta kaussi, lisa marjad ja nirista peale mett.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Kreeka jogurt granola ja puuviljadega',
    ingredients: {
      0: 'maitsestamata kreeka jogurt',
      1: 'granola',
      2: 'virsik või marjad',
    },
    steps: {
      0: 'Tõsta jogurt kaussi.',
      1: 'Loputa puuviljad ja lõika need suupärasteks tükkideks.',
      2: 'Puista granola jogurtile.',
      3: 'Lisa puuviljad ja serveeri, kuni granola on veel krõbe.',
    },
  },
  bfEggsAvocado: {
    name: 'Praemunad avokaadoga',
    ingredients: {
      0: 'munad',
      1: 'avokaado',
      2: 'oliiviõli',
      3: 'sool, pipar',
    },
    steps: {
      0: 'Kuumuta õli pannil keskmisel kuumusel.',
      1: 'Löö munad pannile ja prae 3–4 min, kuni valged hüübivad.',
      2: 'Poolita avokaado, eemalda kivi ja viiluta viljaliha.',
      3: 'Serveeri koos, peal veidi soola ja pipart.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Juustu-spinatiomlett',
    ingredients: {
      0: 'munad',
      1: 'kõva juust',
      2: 'spinat',
      3: 'või',
      4: 'sool, pipar',
    },
    steps: {
      0: 'Klopi munad näputäie soola ja pipraga lahti.',
      1: 'Sulata või ja kuumuta spinatit 1 min, kuni see närbub.',
      2: 'Vala peale munad ja puista üle riivitud juustuga.',
      3: 'Kata kaanega, küpseta madalal kuumusel 3–4 min ja murra pooleks.',
    },
  },
  bfCottageBerries: {
    name: 'Kodujuust marjadega',
    ingredients: {
      0: 'kodujuust 5%',
      1: 'marjad',
    },
    steps: {
      0: 'Tõsta kodujuust kaussi.',
      1: 'Loputa marjad ja tupsuta kuivaks.',
      2: 'Puista marjad peale.',
    },
  },
  bfProteinPancakes: {
    name: 'Valgupannkoogid',
    ingredients: {
      0: 'muna',
      1: 'kaerahelbed',
      2: 'hernevalgupulber',
      3: 'banaan',
      4: 'küpsetuspulber',
      5: 'õli praadimiseks',
    },
    steps: {
      0: 'Blenderda muna, banaan ja kaerahelbed ühtlaseks.',
      1: 'Sega hulka valgu- ja küpsetuspulber; kui tainas on paks, vedelda veega.',
      2: 'Kuumuta paar tilka õli mittenakkuval pannil.',
      3: 'Prae väikesi pannkooke 2 min kummaltki poolt.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Avokaado-röstsai pošeeritud munaga',
    ingredients: {
      0: 'nisuleib',
      1: 'avokaado',
      2: 'muna',
      3: 'äädikas',
      4: 'sidrun, sool, pipar',
    },
    steps: {
      0: 'Kuumuta vesi koos sortsu äädikaga õrnalt podisema.',
      1: 'Libista muna vette, pošeeri 3 min ja tõsta välja.',
      2: 'Rösti leib kuldseks.',
      3: 'Muljuta avokaado röstsaiale, lisa muna ja maitsesta.',
    },
  },
  bfChiaPudding: {
    name: 'Chia-puding kookospiima ja marjadega',
    ingredients: {
      0: 'chia-seemned',
      1: 'kookospiim',
      2: 'marjad (vaarikad, mustikad)',
      3: 'vanill',
    },
    steps: {
      0: 'Sega eelmisel õhtul chia-seemned ja vanill kookospiima sisse.',
      1: 'Oota 5 min ja sega uuesti, et ei tekiks tükke.',
      2: 'Kata ja jahuta üle öö.',
      3: 'Lisa marjad vahetult enne serveerimist.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Soolalõhe toorjuustuga',
    ingredients: {
      0: 'soolalõhe',
      1: 'toorjuust',
      2: 'kurk',
      3: 'till',
      4: 'sidrun',
    },
    steps: {
      0: 'Lõika kurk õhukesteks ribadeks.',
      1: 'Määri lõheviiludele toorjuustu.',
      2: 'Pane kurk peale ja keera rulli.',
      3: 'Viimistle tilli ja sidrunimahlaga.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Munavalgeomlett köögiviljadega',
    ingredients: {
      0: 'munavalged',
      1: 'paprika',
      2: 'tomatid',
      3: 'õli',
      4: 'sool, maitseroheline',
    },
    steps: {
      0: 'Tükelda paprika ja tomatid.',
      1: 'Kuumuta neid õlis 3 min pehmeks.',
      2: 'Klopi munavalged soola ja maitserohelisega ning vala pannile.',
      3: 'Kata kaanega ja küpseta 3–4 min, kuni omlett on just hüübinud.',
    },
  },
  mnChickenSalad: {
    name: 'Grillitud kanarind rohelise salatiga',
    ingredients: {
      0: 'kanarind',
      1: 'salatilehed',
      2: 'kurk',
      3: 'oliiviõli',
      4: 'sidrun, sool, pipar',
    },
    steps: {
      0: 'Tupsuta kanarind kuivaks ning maitsesta soola ja pipraga.',
      1: 'Grilli 6–7 min kummaltki poolt, kuni lihamahl on selge.',
      2: 'Rebi salatilehed tükkideks ja viiluta kurk.',
      3: 'Maitsesta salat õli ja sidrunimahlaga ning tõsta kana peale.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Küpsetatud kana köögiviljadega',
    ingredients: {
      0: 'kanarind',
      1: 'suvikõrvits',
      2: 'paprika',
      3: 'brokoli',
      4: 'oliiviõli',
      5: 'maitseained',
    },
    steps: {
      0: 'Kuumuta ahi 200°C-ni.',
      1: 'Lõika kana ja köögiviljad suupärasteks tükkideks.',
      2: 'Sega kõik ahjuplaadil õli ja maitseainetega.',
      3: 'Küpseta 20–25 min, kuni kana on läbi küpsenud.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Lõhe brokoliga',
    ingredients: {
      0: 'lõhefilee',
      1: 'brokoli',
      2: 'oliiviõli',
      3: 'sidrun, sool',
    },
    steps: {
      0: 'Auruta brokolit 5–6 min, nii et see jääb kergelt krõmpsuv.',
      1: 'Tupsuta lõhe kuivaks ja soola mõlemalt poolt.',
      2: 'Prae seda õlis 3–4 min kummaltki poolt.',
      3: 'Serveeri koos brokoli ja sidrunimahlaga.',
    },
  },
  mnSteakVeg: {
    name: 'Steik grillitud köögiviljadega',
    ingredients: {
      0: 'veisesteik',
      1: 'suvikõrvits',
      2: 'paprika',
      3: 'oliiviõli',
      4: 'sool, pipar, rosmariin',
    },
    steps: {
      0: 'Tupsuta steik kuivaks ja hõõru maitseainetega.',
      1: 'Kuumuta õli pannil, kuni see hakkab virvendama.',
      2: 'Prae steiki 3–4 min kummaltki poolt.',
      3: 'Lase 5 min puhata ja grilli samal ajal viilutatud köögiviljad.',
    },
  },
  mnBeefStirfry: {
    name: 'Veiseliha-vokiroog köögiviljadega',
    ingredients: {
      0: 'veiseliha',
      1: 'paprika',
      2: 'brokoli',
      3: 'rohelised oad',
      4: 'sojakaste',
      5: 'õli',
      6: 'küüslauk, ingver',
    },
    steps: {
      0: 'Lõika liha ristikiudu õhukesteks ribadeks.',
      1: 'Pruunista seda väga kuumas õlis 2–3 min ja tõsta kõrvale.',
      2: 'Prae köögivilju segades 5 min; lisa küüslauk ja ingver.',
      3: 'Pane liha tagasi pannile, vala juurde sojakaste ja sega 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Kana riisi ja köögiviljadega',
    ingredients: {
      0: 'kanarind',
      1: 'keetmata riis',
      2: 'paprika',
      3: 'brokoli',
      4: 'õli',
      5: 'sool, pipar, kurkum',
    },
    steps: {
      0: 'Keeda riisi ~15 min, kuni see on pehme.',
      1: 'Lõika kana kuubikuteks ja maitsesta.',
      2: 'Prae seda õlis 6–7 min kuldseks.',
      3: 'Lisa köögiviljad, küpseta veel 5 min ja serveeri riisi peal.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Kalkunilihapallid suvikõrvitsaga',
    ingredients: {
      0: 'kalkunihakkliha',
      1: 'suvikõrvits',
      2: 'tomatid',
      3: 'õli',
      4: 'küüslauk, sool, pipar',
    },
    steps: {
      0: 'Maitsesta hakkliha ja veereta sellest kreeka pähkli suurused pallid.',
      1: 'Pruunista neid õlis 5–6 min, tihti keerates.',
      2: 'Lisa viilutatud suvikõrvits ja tükeldatud tomatid.',
      3: 'Hauta kaane all 10 min, kuni liha on läbi küpsenud.',
    },
  },
  mnShrimpZucchini: {
    name: 'Krevetid suvikõrvitsaga oliiviõlis',
    ingredients: {
      0: 'kooritud krevetid',
      1: 'suvikõrvits',
      2: 'oliiviõli',
      3: 'küüslauk',
      4: 'sidrun, petersell',
    },
    steps: {
      0: 'Lõika suvikõrvits poolkuudeks ja küüslauk õhukesteks viiludeks.',
      1: 'Soojenda küüslauku õlis 30 sek.',
      2: 'Lisa suvikõrvits ja prae 4–5 min.',
      3: 'Lisa krevetid, küpseta 3 min roosaks ja viimistle sidruni ja peterselliga.',
    },
  },
  mnPorkCauliflower: {
    name: 'Seakarbonaad lillkapsapüreega',
    ingredients: {
      0: 'seakarbonaad',
      1: 'lillkapsas',
      2: 'rõõsk koor',
      3: 'või',
      4: 'sool, pipar, muskaatpähkel',
    },
    steps: {
      0: 'Keeda lillkapsast 10–12 min, kuni see on pehme.',
      1: 'Nõruta hästi ja püreesta koore, või ja muskaatpähkliga.',
      2: 'Maitsesta karbonaad ja prae 5–6 min kummaltki poolt.',
      3: 'Lase 3 min puhata ja serveeri püreega.',
    },
  },
  mnTunaSalad: {
    name: 'Tuunikalasalat oliiviõliga',
    ingredients: {
      0: 'tuunikala soolvees (konserv)',
      1: 'muna',
      2: 'salatilehed',
      3: 'kurk',
      4: 'tomatid',
      5: 'oliiviõli',
      6: 'sidrun',
    },
    steps: {
      0: 'Keeda muna 9 min ja jahuta külmas vees.',
      1: 'Rebi salatilehed tükkideks ning haki kurk ja tomatid.',
      2: 'Nõruta tuunikala ja tee see kahvliga tükkideks.',
      3: 'Sega kõik kokku, lõika muna neljaks ning lisa õli ja sidrunimahl.',
    },
  },
  mnCaesarChicken: {
    name: 'Kana-Caesari salat ilma krutoonideta',
    ingredients: {
      0: 'kanarind',
      1: 'rooma salat',
      2: 'parmesan',
      3: 'Caesari kaste',
      4: 'sool, pipar',
    },
    steps: {
      0: 'Maitsesta kana ja grilli 6–7 min kummaltki poolt.',
      1: 'Lase 5 min puhata ja lõika ribadeks.',
      2: 'Rebi rooma salat suurde kaussi.',
      3: 'Lisa kana, nirista peale kastet ja riivi üle parmesaniga.',
    },
  },
  mnCodQuinoa: {
    name: 'Tursk kinoa ja köögiviljadega',
    ingredients: {
      0: 'tursafilee',
      1: 'kinoa',
      2: 'suvikõrvits',
      3: 'kirsstomatid',
      4: 'oliiviõli',
      5: 'sidrun, till',
    },
    steps: {
      0: 'Loputa kinoa ja keeda tasasel tulel 15 min kohevaks.',
      1: 'Kuumuta viilutatud suvikõrvitsat ja tomateid õlis 5 min.',
      2: 'Pane tursk peale, kata kaanega ja auruta 7–8 min.',
      3: 'Serveeri kinoa peal koos sidruni ja tilliga.',
    },
  },
  mnTurkeyChili: {
    name: 'Kalkuni-chili ubadega',
    ingredients: {
      0: 'kalkunihakkliha',
      1: 'punased oad, keedetud',
      2: 'tomatid',
      3: 'sibul',
      4: 'õli',
      5: 'paprikapulber, vürtsköömen, tšilli',
    },
    steps: {
      0: 'Haki sibul ja kuumuta seda õlis 3 min pehmeks.',
      1: 'Lisa hakkliha ja pruunista 5 min, samal ajal peenestades.',
      2: 'Sega hulka maitseained, tükeldatud tomatid ja oad.',
      3: 'Hauta 15 min, vahepeal segades.',
    },
  },
  mnTofuRice: {
    name: 'Tofu riisi ja köögiviljadega',
    ingredients: {
      0: 'tofu',
      1: 'keetmata riis',
      2: 'paprika',
      3: 'brokoli',
      4: 'õli',
      5: 'sojakaste',
    },
    steps: {
      0: 'Keeda riisi ~15 min, kuni see on pehme.',
      1: 'Pressi tofu kuivaks ja lõika kuubikuteks.',
      2: 'Prae seda õlis 5–6 min igast küljest kuldseks.',
      3: 'Lisa köögiviljad ja sojakaste ning prae segades veel 4 min.',
    },
  },
  mnLentilSoup: {
    name: 'Läätsesupp köögiviljadega',
    ingredients: {
      0: 'punased läätsed',
      1: 'porgand',
      2: 'seller',
      3: 'sibul',
      4: 'õli',
      5: 'vesi',
      6: 'vürtsköömen, sool, pipar',
    },
    steps: {
      0: 'Haki porgand, seller ja sibul peeneks.',
      1: 'Kuumuta neid õlis koos vürtsköömnega 5 min.',
      2: 'Loputa läätsed ja lisa need koos veega.',
      3: 'Keeda tasasel tulel 15 min, kuni läätsed lagunevad, ja maitsesta.',
    },
  },
  mnChickpeaCurry: {
    name: 'Kikerhernekarri riisiga',
    ingredients: {
      0: 'kikerherned, keedetud',
      1: 'keetmata riis',
      2: 'kookospiim',
      3: 'tomatid',
      4: 'sibul',
      5: 'karripulber, sool',
    },
    steps: {
      0: 'Keeda riisi 15 min, kuni see on pehme.',
      1: 'Kuumuta hakitud sibulat vähese kookospiimaga pehmeks.',
      2: 'Lisa karripulber, kikerherned, tomatid ja ülejäänud kookospiim.',
      3: 'Hauta 10 min, lisa sool ja tõsta riisi peale.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer spinati ja riisiga',
    ingredients: {
      0: 'paneer',
      1: 'spinat',
      2: 'keetmata riis',
      3: 'rõõsk koor',
      4: 'õli',
      5: 'garam masala, ingver',
    },
    steps: {
      0: 'Keeda riisi 15 min, kuni see on pehme.',
      1: 'Lõika paneer kuubikuteks ja prae õlis 3–4 min kuldseks.',
      2: 'Lisa spinat, ingver ja garam masala ning lase spinatil närbuda.',
      3: 'Sega hulka koor, kuumuta läbi ja serveeri riisiga.',
    },
  },
  mnBurritoBowl: {
    name: 'Burrito-kauss ubade ja köögiviljadega',
    ingredients: {
      0: 'mustad oad, keedetud',
      1: 'keetmata riis',
      2: 'mais',
      3: 'tomatid',
      4: 'avokaado',
      5: 'laim, koriander, sool',
    },
    steps: {
      0: 'Keeda riisi 12 min ja sega kahvliga kohevaks.',
      1: 'Soojenda ube ja maisi koos 3 min.',
      2: 'Tükelda tomatid ja avokaado ning sega laimi ja soolaga.',
      3: 'Lao kõik riisi peale ja puista üle koriandriga.',
    },
  },
  mnMushroomRisotto: {
    name: 'Seenerisoto',
    ingredients: {
      0: 'arborio riis',
      1: 'seened',
      2: 'parmesan',
      3: 'või',
      4: 'sibul',
      5: 'köögiviljapuljong',
    },
    steps: {
      0: 'Haki sibul ja kuumuta seda pooles võis pehmeks.',
      1: 'Lisa viilutatud seened ja prae, kuni need pruunistuvad.',
      2: 'Sega hulka kuiv riis ja rösti 1 min.',
      3: 'Lisa kuuma puljongit kulbitäis korraga, pidevalt segades, umbes 18 min.',
      4: 'Sega hulka parmesan ja ülejäänud või ning lase veidi seista.',
    },
  },
  mnEggplantFeta: {
    name: 'Küpsetatud baklažaan fetaga',
    ingredients: {
      0: 'baklažaan',
      1: 'tomatid',
      2: 'feta',
      3: 'oliiviõli',
      4: 'küüslauk, pune',
    },
    steps: {
      0: 'Kuumuta ahi 200°C-ni.',
      1: 'Viiluta baklažaan ja tomatid.',
      2: 'Lao need ahjuvormi kihiti õli, küüslaugu ja punega.',
      3: 'Küpseta 20 min, murenda peale feta ja küpseta veel 5 min.',
    },
  },
  mnHalloumiSalad: {
    name: 'Grillitud halloumi salat',
    ingredients: {
      0: 'halloumi',
      1: 'salatilehed',
      2: 'kurk',
      3: 'tomatid',
      4: 'oliiviõli',
      5: 'sidrun, münt',
    },
    steps: {
      0: 'Lõika halloumi umbes 1 cm paksusteks viiludeks.',
      1: 'Grilli neid 2 min kummaltki poolt kuldseks.',
      2: 'Rebi salatilehed tükkideks ning haki kurk ja tomatid.',
      3: 'Sega õli, sidrunimahla ja mündiga ning tõsta soe juust peale.',
    },
  },
  snNutMix: {
    name: 'Pähklisegu',
    ingredients: {
      0: 'pähklid (mandlid, kreeka pähklid, kašupähklid)',
    },
    steps: {
      0: 'Mõõda oma portsjon välja.',
      1: 'Soovi korral rösti neid kuival pannil, et maitset oleks rohkem.',
    },
  },
  snCottageCucumber: {
    name: 'Kodujuust kurgiga',
    ingredients: {
      0: 'kodujuust 5%',
      1: 'kurk',
      2: 'till',
      3: 'sool, pipar',
    },
    steps: {
      0: 'Lõika kurk kuubikuteks.',
      1: 'Sega see kodujuustu hulka.',
      2: 'Maitsesta tilli, soola ja pipraga.',
    },
  },
  snYogurtHoney: {
    name: 'Kreeka jogurt meega',
    ingredients: {
      0: 'maitsestamata kreeka jogurt',
      1: 'naturaalne mesi',
    },
    steps: {
      0: 'Tõsta jogurt kaussi.',
      1: 'Nirista mesi peale.',
    },
  },
  snBoiledEggs: {
    name: 'Keedetud munad',
    ingredients: {
      0: 'munad',
      1: 'sool',
    },
    steps: {
      0: 'Pane munad tasaselt keevasse vette ja keeda 8–9 min.',
      1: 'Jahuta neid külma jooksva vee all.',
      2: 'Koori ja puista peale veidi soola.',
    },
  },
  snCheeseCubes: {
    name: 'Juustukuubikud',
    ingredients: {
      0: 'kõva juust',
    },
    steps: {
      0: 'Lõika juust 1 cm kuubikuteks.',
      1: 'Lase neil veidi soojeneda, siis on maitse täidlasem.',
    },
  },
  snCapreseSkewers: {
    name: 'Caprese vardad',
    ingredients: {
      0: 'mini mozzarella',
      1: 'kirsstomatid',
      2: 'basiilik',
      3: 'oliiviõli',
    },
    steps: {
      0: 'Nõruta mozzarella ja loputa tomatid.',
      1: 'Lükka need varrastele, basiilikulehed vahel.',
      2: 'Nirista peale oliiviõli.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Kurgipaadid tuunikalaga',
    ingredients: {
      0: 'kurk',
      1: 'tuunikala soolvees (konserv)',
      2: 'maitsestamata kreeka jogurt',
      3: 'toorjuust',
      4: 'sidrun, pipar',
    },
    steps: {
      0: 'Poolita kurk pikuti ja kraabi seemned välja.',
      1: 'Nõruta tuunikala korralikult.',
      2: 'Muljuta see jogurti, toorjuustu, sidruni ja pipraga läbi.',
      3: 'Tõsta täidis kurgipoolikutesse.',
    },
  },
  snHummusVeg: {
    name: 'Hummus köögiviljapulkadega',
    ingredients: {
      0: 'hummus',
      1: 'porgand',
      2: 'kurk',
      3: 'paprika',
    },
    steps: {
      0: 'Koori porgand ja loputa teised köögiviljad.',
      1: 'Lõika kõik sõrmepikkusteks pulkadeks.',
      2: 'Serveeri hummusega, kuhu pulki kasta.',
    },
  },
  snBerriesCream: {
    name: 'Marjad vahukoorega',
    ingredients: {
      0: 'marjad',
      1: 'vahukoor 33%',
      2: 'vanill',
    },
    steps: {
      0: 'Vahusta külma koort vanilliga ~2 min.',
      1: 'Loputa marjad ja tupsuta õrnalt kuivaks.',
      2: 'Tõsta vahukoor marjade peale.',
    },
  },
  snBeefJerky: {
    name: 'Kuivatatud veiseliha',
    ingredients: {
      0: 'kuivatatud veiseliha',
    },
    steps: {
      0: 'Mõõda oma portsjon välja. Kõige parem on see klaasi veega.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamame kaunad',
      1: 'sool',
    },
    steps: {
      0: 'Keeda kaunu 4–5 min, kuni oad on pehmed.',
      1: 'Nõruta ja puista peale veidi soola.',
      2: 'Pigista oad söömiseks välja; kaunu ära söö.',
    },
  },
  snBanana: {
    name: 'Banaan',
    ingredients: {
      0: 'banaan',
    },
    steps: {
      0: 'Koori ja söö niisama: mida küpsem, seda magusam.',
    },
  },
  snDarkChocolate: {
    name: 'Tume šokolaad 85%',
    ingredients: {
      0: 'tume šokolaad 85%',
    },
    steps: {
      0: 'Murra oma portsjon ja lase sel aeglaselt suus sulada.',
    },
  },
  snApplePeanut: {
    name: 'Õun maapähklivõiga',
    ingredients: {
      0: 'õun',
      1: 'maapähklivõi',
    },
    steps: {
      0: 'Loputa õun ja lõika südamik välja.',
      1: 'Lõika õun sektoriteks.',
      2: 'Kasta sektorid maapähklivõisse.',
    },
  },
  snRiceCakesCottage: {
    name: 'Riisigaletid kodujuustuga',
    ingredients: {
      0: 'riisigaletid',
      1: 'rasvavaba kodujuust',
      2: 'maitseroheline',
    },
    steps: {
      0: 'Määri kodujuust riisigalettidele.',
      1: 'Lisa hakitud maitseroheline ja söö, kuni galetid on krõbedad.',
    },
  },
  snApplesauce: {
    name: 'Õunapüree',
    ingredients: {
      0: 'suhkruta õunapüree',
    },
    steps: {
      0: 'Tõsta õunapüree väikesesse kaussi.',
      1: 'Soovi korral lisa näputäis kaneeli.',
    },
  },
  snPineapple: {
    name: 'Ananassitükid',
    ingredients: {
      0: 'värske ananass',
    },
    steps: {
      0: 'Lõika koor ja südamik ära ning tükelda ülejäänu.',
    },
  },
};
