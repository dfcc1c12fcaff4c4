export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Zabkása bogyós gyümölcsökkel és mézzel',
    ingredients: {
      0: 'zabpehely',
      1: 'tej',
      2: 'bogyós gyümölcsök',
      3: 'természetes méz',
      4: 'só',
    },
    steps: {
      0: 'A zabpehelyre öntjük a tejet, és hozzáadunk egy csipet sót.',
      1: 'Kis lángon, kevergetve 5 percig főzzük.',
      2: 'Levesszük a tűzről, és 1 percig hagyjuk sűrűsödni.',
      3: 'Tálba tesszük, rászórjuk a bogyós gyümölcsöket, és meglocsoljuk egy kis mézzel.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Görög joghurt granolával és gyümölccsel',
    ingredients: {
      0: 'natúr görög joghurt',
      1: 'granola',
      2: 'őszibarack vagy bogyós gyümölcsök',
    },
    steps: {
      0: 'A joghurtot egy tálba kanalazzuk.',
      1: 'A gyümölcsöt megmossuk, és falatnyi darabokra vágjuk.',
      2: 'A granolát a joghurtra szórjuk.',
      3: 'Hozzáadjuk a gyümölcsöt, és tálaljuk, amíg a granola ropogós.',
    },
  },
  bfEggsAvocado: {
    name: 'Tükörtojás avokádóval',
    ingredients: {
      0: 'tojás',
      1: 'avokádó',
      2: 'olívaolaj',
      3: 'só, bors',
    },
    steps: {
      0: 'Az olajat egy serpenyőben, közepes lángon felforrósítjuk.',
      1: 'Beleütjük a tojásokat, és 3-4 percig sütjük, amíg a fehérjük megszilárdul.',
      2: 'Az avokádót félbevágjuk, kivesszük a magját, és felszeleteljük a húsát.',
      3: 'Egy kis sóval és borssal együtt tálaljuk.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omlett sajttal és spenóttal',
    ingredients: {
      0: 'tojás',
      1: 'kemény sajt',
      2: 'spenót',
      3: 'vaj',
      4: 'só, bors',
    },
    steps: {
      0: 'A tojásokat egy csipet sóval és borssal felverjük.',
      1: 'A vajat felolvasztjuk, és a spenótot 1 percig pároljuk rajta, amíg összeesik.',
      2: 'Ráöntjük a tojást, és megszórjuk a reszelt sajttal.',
      3: 'Lefedve, kis lángon 3-4 percig sütjük, majd félbehajtjuk.',
    },
  },
  bfCottageBerries: {
    name: 'Túró bogyós gyümölcsökkel',
    ingredients: {
      0: 'túró 5%',
      1: 'bogyós gyümölcsök',
    },
    steps: {
      0: 'A túrót egy tálba kanalazzuk.',
      1: 'A bogyós gyümölcsöket leöblítjük, és szárazra töröljük.',
      2: 'A gyümölcsöt a tetejére szórjuk.',
    },
  },
  bfProteinPancakes: {
    name: 'Fehérjés palacsinta',
    ingredients: {
      0: 'tojás',
      1: 'zabpehely',
      2: 'borsófehérje-por',
      3: 'banán',
      4: 'sütőpor',
      5: 'olaj a sütéshez',
    },
    steps: {
      0: 'A tojást, a banánt és a zabpelyhet simára turmixoljuk.',
      1: 'Belekeverjük a fehérjeport és a sütőport; ha túl sűrű, vízzel hígítjuk.',
      2: 'Egy tapadásmentes serpenyőben pár csepp olajat hevítünk.',
      3: 'Kis palacsintákat sütünk, oldalanként 2 percig.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Avokádós pirítós buggyantott tojással',
    ingredients: {
      0: 'búzakenyér',
      1: 'avokádó',
      2: 'tojás',
      3: 'ecet',
      4: 'citrom, só, bors',
    },
    steps: {
      0: 'Vizet forralunk egy löttyintésnyi ecettel, hogy épp csak gyöngyözzön.',
      1: 'Óvatosan beleengedjük a tojást, 3 percig főzzük, majd kiemeljük.',
      2: 'A kenyeret aranybarnára pirítjuk.',
      3: 'Az avokádót a pirítósra nyomkodjuk. Rátesszük a tojást, és fűszerezzük.',
    },
  },
  bfChiaPudding: {
    name: 'Chiapuding kókusztejjel és bogyós gyümölcsökkel',
    ingredients: {
      0: 'chiamag',
      1: 'kókusztej',
      2: 'bogyós gyümölcsök (málna, áfonya)',
      3: 'vanília',
    },
    steps: {
      0: 'Előző este a chiamagot és a vaníliát a kókusztejbe keverjük.',
      1: 'Várunk 5 percet, és újra átkeverjük, hogy ne legyen csomós.',
      2: 'Lefedve egy éjszakára hűtőbe tesszük.',
      3: 'Közvetlenül tálalás előtt rászórjuk a gyümölcsöt.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Pácolt lazac krémsajttal',
    ingredients: {
      0: 'pácolt lazac',
      1: 'krémsajt',
      2: 'uborka',
      3: 'kapor',
      4: 'citrom',
    },
    steps: {
      0: 'Az uborkát vékony szalagokra vágjuk.',
      1: 'A lazacszeleteket megkenjük a krémsajttal.',
      2: 'Rátesszük az uborkát, és feltekerjük.',
      3: 'Kaporral és egy kis citromlével ízesítjük.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Tojásfehérje-omlett zöldségekkel',
    ingredients: {
      0: 'tojásfehérje',
      1: 'kaliforniai paprika',
      2: 'paradicsom',
      3: 'olaj',
      4: 'só, fűszernövények',
    },
    steps: {
      0: 'A paprikát és a paradicsomot felkockázzuk.',
      1: 'Az olajon 3 percig puhítjuk.',
      2: 'A tojásfehérjét a sóval és a fűszernövényekkel felverjük, és ráöntjük.',
      3: 'Lefedve 3-4 percig sütjük, amíg éppen megszilárdul.',
    },
  },
  mnChickenSalad: {
    name: 'Grillezett csirkemell zöldsalátával',
    ingredients: {
      0: 'csirkemell',
      1: 'salátalevelek',
      2: 'uborka',
      3: 'olívaolaj',
      4: 'citrom, só, bors',
    },
    steps: {
      0: 'A csirkét szárazra töröljük, sózzuk és borsozzuk.',
      1: 'Oldalanként 6-7 percig grillezzük, amíg tiszta lé jön belőle.',
      2: 'A salátát tépkedjük, az uborkát felszeleteljük.',
      3: 'A salátát olajjal és citromlével ízesítjük, és rátesszük a csirkét.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Sült csirke zöldségekkel',
    ingredients: {
      0: 'csirkemell',
      1: 'cukkini',
      2: 'kaliforniai paprika',
      3: 'brokkoli',
      4: 'olívaolaj',
      5: 'fűszerek',
    },
    steps: {
      0: 'A sütőt 200°C-ra előmelegítjük.',
      1: 'A csirkét és a zöldségeket falatnyi darabokra vágjuk.',
      2: 'Egy tepsiben mindent összeforgatunk az olajjal és a fűszerekkel.',
      3: '20-25 percig sütjük, amíg a csirke átsül.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Lazac brokkolival',
    ingredients: {
      0: 'lazacfilé',
      1: 'brokkoli',
      2: 'olívaolaj',
      3: 'citrom, só',
    },
    steps: {
      0: 'A brokkolit 5-6 percig pároljuk, hogy kissé roppanós maradjon.',
      1: 'A lazacot szárazra töröljük, és mindkét oldalát megsózzuk.',
      2: 'Az olajon oldalanként 3-4 percig sütjük.',
      3: 'A brokkolival és egy kis citromlével tálaljuk.',
    },
  },
  mnSteakVeg: {
    name: 'Steak grillezett zöldségekkel',
    ingredients: {
      0: 'marhasteak',
      1: 'cukkini',
      2: 'kaliforniai paprika',
      3: 'olívaolaj',
      4: 'só, bors, rozmaring',
    },
    steps: {
      0: 'A húst szárazra töröljük, és bedörzsöljük a fűszerekkel.',
      1: 'Az olajat egy serpenyőben forróra hevítjük.',
      2: 'A steaket oldalanként 3-4 percig sütjük.',
      3: '5 percig pihentetjük a húst. Közben felszeleteljük és megsütjük a zöldségeket.',
    },
  },
  mnBeefStirfry: {
    name: 'Pirított marhahús zöldségekkel',
    ingredients: {
      0: 'marhahús',
      1: 'kaliforniai paprika',
      2: 'brokkoli',
      3: 'zöldbab',
      4: 'szójaszósz',
      5: 'olaj',
      6: 'fokhagyma, gyömbér',
    },
    steps: {
      0: 'A marhahúst a rostokra merőlegesen vékony csíkokra vágjuk.',
      1: 'Nagyon forró olajon 2-3 percig pirítjuk, és félretesszük.',
      2: 'A zöldségeket 5 percig kevergetve pirítjuk, majd hozzáadjuk a fokhagymát és a gyömbért.',
      3: 'Visszatesszük a húst, ráöntjük a szójaszószt, és 1 percig összeforgatjuk.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Csirke rizzsel és zöldségekkel',
    ingredients: {
      0: 'csirkemell',
      1: 'nyers rizs',
      2: 'kaliforniai paprika',
      3: 'brokkoli',
      4: 'olaj',
      5: 'só, bors, kurkuma',
    },
    steps: {
      0: 'A rizst kb. 15 percig főzzük, amíg megpuhul.',
      1: 'A csirkét felkockázzuk és fűszerezzük.',
      2: 'Az olajon 6-7 percig sütjük, amíg aranybarna lesz.',
      3: 'Hozzáadjuk a zöldségeket, még 5 percig sütjük, és a rizsen tálaljuk.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Pulykahúsgolyók cukkinivel',
    ingredients: {
      0: 'darált pulykahús',
      1: 'cukkini',
      2: 'paradicsom',
      3: 'olaj',
      4: 'fokhagyma, só, bors',
    },
    steps: {
      0: 'A darált húst fűszerezzük, és diónyi golyókat formázunk belőle.',
      1: 'Az olajon 5-6 percig pirítjuk, gyakran forgatva.',
      2: 'Hozzáadjuk a szeletelt cukkinit és az apróra vágott paradicsomot.',
      3: 'Lefedve 10 percig pároljuk, amíg a hús átsül.',
    },
  },
  mnShrimpZucchini: {
    name: 'Garnéla cukkinivel és olívaolajjal',
    ingredients: {
      0: 'tisztított garnéla',
      1: 'cukkini',
      2: 'olívaolaj',
      3: 'fokhagyma',
      4: 'citrom, petrezselyem',
    },
    steps: {
      0: 'A cukkinit félholdakra, a fokhagymát vékony szeletekre vágjuk.',
      1: 'A fokhagymát 30 mp-ig melegítjük az olajon.',
      2: 'Hozzáadjuk a cukkinit, és 4-5 percig sütjük.',
      3: 'Hozzáadjuk a garnélát, 3 percig sütjük, amíg rózsaszín lesz, és citrommal meg petrezselyemmel ízesítjük.',
    },
  },
  mnPorkCauliflower: {
    name: 'Sertéskaraj karfiolpürével',
    ingredients: {
      0: 'sertéskaraj',
      1: 'karfiol',
      2: 'tejszín',
      3: 'vaj',
      4: 'só, bors, szerecsendió',
    },
    steps: {
      0: 'A karfiolt 10-12 percig főzzük, amíg megpuhul.',
      1: 'Jól lecsepegtetjük, és a tejszínnel, a vajjal meg a szerecsendióval pürésítjük.',
      2: 'A karajt fűszerezzük, és oldalanként 5-6 percig sütjük.',
      3: '3 percig pihentetjük, és a pürével tálaljuk.',
    },
  },
  mnTunaSalad: {
    name: 'Tonhalsaláta olívaolajjal',
    ingredients: {
      0: 'tonhalkonzerv sós lében',
      1: 'tojás',
      2: 'salátalevelek',
      3: 'uborka',
      4: 'paradicsom',
      5: 'olívaolaj',
      6: 'citrom',
    },
    steps: {
      0: 'A tojást 9 percig főzzük, és hideg víz alatt lehűtjük.',
      1: 'A salátát tépkedjük, az uborkát és a paradicsomot feldaraboljuk.',
      2: 'A tonhalat lecsepegtetjük, és apró darabokra szedjük.',
      3: 'Mindent összekeverünk, a tojást négyfelé vágjuk, és olajjal meg citromlével ízesítjük.',
    },
  },
  mnCaesarChicken: {
    name: 'Csirkés cézársaláta kruton nélkül',
    ingredients: {
      0: 'csirkemell',
      1: 'római saláta',
      2: 'parmezán',
      3: 'cézárdresszing',
      4: 'só, bors',
    },
    steps: {
      0: 'A csirkét fűszerezzük, és oldalanként 6-7 percig grillezzük.',
      1: 'Pihentetjük 5 percig, és csíkokra vágjuk.',
      2: 'A salátát egy nagy tálba tépkedjük.',
      3: 'Hozzáadjuk a csirkét, meglocsoljuk a dresszinggel, és ráreszeljük a parmezánt.',
    },
  },
  mnCodQuinoa: {
    name: 'Tőkehal quinoával és zöldségekkel',
    ingredients: {
      0: 'tőkehalfilé',
      1: 'quinoa',
      2: 'cukkini',
      3: 'koktélparadicsom',
      4: 'olívaolaj',
      5: 'citrom, kapor',
    },
    steps: {
      0: 'A quinoát leöblítjük, és 15 percig főzzük, amíg pelyhes lesz.',
      1: 'A szeletelt cukkinit és a paradicsomot 5 percig puhítjuk az olajon.',
      2: 'Ráfektetjük a tőkehalat, és lefedve 7-8 percig pároljuk.',
      3: 'A quinoán tálaljuk, citrommal és kaporral.',
    },
  },
  mnTurkeyChili: {
    name: 'Pulykás chili babbal',
    ingredients: {
      0: 'darált pulykahús',
      1: 'vörösbab, főtt',
      2: 'paradicsom',
      3: 'vöröshagyma',
      4: 'olaj',
      5: 'pirospaprika, római kömény, chili',
    },
    steps: {
      0: 'A hagymát felaprítjuk, és 3 percig puhítjuk az olajon.',
      1: 'Hozzáadjuk a darált húst, és 5 percig pirítjuk, közben szétnyomkodjuk.',
      2: 'Belekeverjük a fűszereket, az apróra vágott paradicsomot és a babot.',
      3: '15 percig főzzük, néha megkeverve.',
    },
  },
  mnTofuRice: {
    name: 'Tofu rizzsel és zöldségekkel',
    ingredients: {
      0: 'tofu',
      1: 'nyers rizs',
      2: 'kaliforniai paprika',
      3: 'brokkoli',
      4: 'olaj',
      5: 'szójaszósz',
    },
    steps: {
      0: 'A rizst ~15 percig főzzük, amíg megpuhul.',
      1: 'A tofut szárazra nyomkodjuk, és felkockázzuk.',
      2: 'Az olajon 5-6 percig sütjük, amíg körben aranybarna lesz.',
      3: 'Hozzáadjuk a zöldségeket és a szójaszószt, és még 4 percig pirítjuk.',
    },
  },
  mnLentilSoup: {
    name: 'Lencseleves zöldségekkel',
    ingredients: {
      0: 'vörös lencse',
      1: 'sárgarépa',
      2: 'zeller',
      3: 'vöröshagyma',
      4: 'olaj',
      5: 'víz',
      6: 'római kömény, só, bors',
    },
    steps: {
      0: 'A sárgarépát, a zellert és a hagymát apróra vágjuk.',
      1: 'A római köménnyel együtt 5 percig puhítjuk az olajon.',
      2: 'A lencsét leöblítjük, és a vízzel együtt hozzáadjuk.',
      3: '15 percig főzzük, amíg a lencse szétfő, majd ízesítjük.',
    },
  },
  mnChickpeaCurry: {
    name: 'Csicseriborsó-curry rizzsel',
    ingredients: {
      0: 'csicseriborsó, főtt',
      1: 'nyers rizs',
      2: 'kókusztej',
      3: 'paradicsom',
      4: 'vöröshagyma',
      5: 'currypor, só',
    },
    steps: {
      0: 'A rizst 15 percig főzzük, amíg megpuhul.',
      1: 'Az apróra vágott hagymát egy kevés kókusztejben puhítjuk.',
      2: 'Hozzáadjuk a curryport, a csicseriborsót, a paradicsomot és a maradék kókusztejet.',
      3: '10 percig főzzük, megsózzuk, és a rizsre kanalazzuk.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer spenóttal és rizzsel',
    ingredients: {
      0: 'paneer sajt',
      1: 'spenót',
      2: 'nyers rizs',
      3: 'tejszín',
      4: 'olaj',
      5: 'garam masala, gyömbér',
    },
    steps: {
      0: 'A rizst 15 percig főzzük, amíg megpuhul.',
      1: 'A paneert felkockázzuk, és az olajon 3-4 percig sütjük, amíg aranybarna lesz.',
      2: 'Hozzáadjuk a spenótot, a gyömbért és a garam masalát, és hagyjuk összeesni.',
      3: 'Belekeverjük a tejszínt, átmelegítjük, és a rizzsel tálaljuk.',
    },
  },
  mnBurritoBowl: {
    name: 'Burritótál babbal és zöldségekkel',
    ingredients: {
      0: 'fekete bab, főtt',
      1: 'nyers rizs',
      2: 'kukorica',
      3: 'paradicsom',
      4: 'avokádó',
      5: 'lime, koriander, só',
    },
    steps: {
      0: 'A rizst 12 percig főzzük, és villával fellazítjuk.',
      1: 'A babot és a kukoricát együtt 3 percig melegítjük.',
      2: 'A paradicsomot és az avokádót felkockázzuk, és lime-mal meg sóval összeforgatjuk.',
      3: 'Mindent a rizsre rendezünk, és megszórjuk korianderrel.',
    },
  },
  mnMushroomRisotto: {
    name: 'Gombás rizottó',
    ingredients: {
      0: 'arborio rizs',
      1: 'gomba',
      2: 'parmezán',
      3: 'vaj',
      4: 'vöröshagyma',
      5: 'zöldségalaplé',
    },
    steps: {
      0: 'A hagymát felaprítjuk, és a vaj felén puhítjuk.',
      1: 'Hozzáadjuk a szeletelt gombát, és barnára pirítjuk.',
      2: 'Belekeverjük a nyers rizst, és 1 percig pirítjuk.',
      3: 'Merőkanalanként hozzáadjuk a forró alaplevet, és körülbelül 18 percig kevergetjük.',
      4: 'Beleforgatjuk a parmezánt és a maradék vajat, és rövid ideig pihentetjük.',
    },
  },
  mnEggplantFeta: {
    name: 'Sült padlizsán fetával',
    ingredients: {
      0: 'padlizsán',
      1: 'paradicsom',
      2: 'feta',
      3: 'olívaolaj',
      4: 'fokhagyma, oregánó',
    },
    steps: {
      0: 'A sütőt 200°C-ra előmelegítjük.',
      1: 'A padlizsánt és a paradicsomot felszeleteljük.',
      2: 'Egy sütőtálban rétegezzük az olajjal, a fokhagymával és az oregánóval.',
      3: '20 percig sütjük, majd rámorzsoljuk a fetát, és még 5 percig sütjük.',
    },
  },
  mnHalloumiSalad: {
    name: 'Grillezett halloumi salátával',
    ingredients: {
      0: 'halloumi',
      1: 'salátalevelek',
      2: 'uborka',
      3: 'paradicsom',
      4: 'olívaolaj',
      5: 'citrom, menta',
    },
    steps: {
      0: 'A halloumit körülbelül egy centiméter vastag szeletekre vágjuk.',
      1: 'Oldalanként 2 percig grillezzük, amíg aranybarna lesz.',
      2: 'A salátát tépkedjük, az uborkát és a paradicsomot feldaraboljuk.',
      3: 'Összeforgatjuk az olajjal, a citromlével és a mentával, és rátesszük a meleg sajtot.',
    },
  },
  snNutMix: {
    name: 'Vegyes diófélék',
    ingredients: {
      0: 'diófélék (mandula, dió, kesudió)',
    },
    steps: {
      0: 'Kimérjük az adagot.',
      1: 'Ízlés szerint száraz serpenyőben megpirítjuk, hogy ízesebb legyen.',
    },
  },
  snCottageCucumber: {
    name: 'Túró uborkával',
    ingredients: {
      0: 'túró 5%',
      1: 'uborka',
      2: 'kapor',
      3: 'só, bors',
    },
    steps: {
      0: 'Az uborkát felkockázzuk.',
      1: 'Belekeverjük a túróba.',
      2: 'Kaporral, sóval és borssal ízesítjük.',
    },
  },
  snYogurtHoney: {
    name: 'Görög joghurt mézzel',
    ingredients: {
      0: 'natúr görög joghurt',
      1: 'természetes méz',
    },
    steps: {
      0: 'A joghurtot egy tálba kanalazzuk.',
      1: 'A mézet a tetejére csorgatjuk.',
    },
  },
  snBoiledEggs: {
    name: 'Főtt tojás',
    ingredients: {
      0: 'tojás',
      1: 'só',
    },
    steps: {
      0: 'A tojásokat gyöngyöző vízbe engedjük, és 8-9 percig főzzük.',
      1: 'Hideg folyó víz alatt lehűtjük.',
      2: 'Meghámozzuk, és megszórjuk egy kis sóval.',
    },
  },
  snCheeseCubes: {
    name: 'Sajtkockák',
    ingredients: {
      0: 'kemény sajt',
    },
    steps: {
      0: 'A sajtot 1 cm-es kockákra vágjuk.',
      1: 'Hagyjuk kicsit szobahőmérsékleten, hogy teltebb legyen az íze.',
    },
  },
  snCapreseSkewers: {
    name: 'Caprese nyársak',
    ingredients: {
      0: 'mini mozzarella',
      1: 'koktélparadicsom',
      2: 'bazsalikom',
      3: 'olívaolaj',
    },
    steps: {
      0: 'A mozzarellát lecsepegtetjük, a paradicsomot megmossuk.',
      1: 'Nyársra húzzuk őket, közéjük bazsalikomlevelet teszünk.',
      2: 'Meglocsoljuk az olívaolajjal.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Uborkacsónakok tonhallal',
    ingredients: {
      0: 'uborka',
      1: 'tonhalkonzerv sós lében',
      2: 'natúr görög joghurt',
      3: 'krémsajt',
      4: 'citrom, bors',
    },
    steps: {
      0: 'Az uborkát hosszában félbevágjuk, és kikaparjuk a magját.',
      1: 'A tonhalat jól lecsepegtetjük.',
      2: 'A joghurttal, a krémsajttal, a citrommal és a borssal összetörjük.',
      3: 'A tölteléket az uborkafelekbe kanalazzuk.',
    },
  },
  snHummusVeg: {
    name: 'Humusz zöldséghasábokkal',
    ingredients: {
      0: 'humusz',
      1: 'sárgarépa',
      2: 'uborka',
      3: 'kaliforniai paprika',
    },
    steps: {
      0: 'A sárgarépát meghámozzuk, a többi zöldséget megmossuk.',
      1: 'Mindet ujjnyi hosszú hasábokra vágjuk.',
      2: 'Humusszal tálaljuk, abba mártogatjuk.',
    },
  },
  snBerriesCream: {
    name: 'Bogyós gyümölcsök tejszínhabbal',
    ingredients: {
      0: 'bogyós gyümölcsök',
      1: 'habtejszín 33%',
      2: 'vanília',
    },
    steps: {
      0: 'A hideg tejszínt a vaníliával ~2 percig verjük.',
      1: 'A gyümölcsöt leöblítjük, és óvatosan szárazra töröljük.',
      2: 'A habot a gyümölcsre kanalazzuk.',
    },
  },
  snBeefJerky: {
    name: 'Szárított marhahús',
    ingredients: {
      0: 'szárított marhahús',
    },
    steps: {
      0: 'Kimérjük az adagot – egy pohár vízzel a legjobb.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamamehüvely',
      1: 'só',
    },
    steps: {
      0: 'A hüvelyeket 4-5 percig főzzük, amíg a babszemek megpuhulnak.',
      1: 'Leszűrjük, és megszórjuk egy kis sóval.',
      2: 'Evéskor kinyomjuk a babszemeket. A hüvelyt nem esszük meg.',
    },
  },
  snBanana: {
    name: 'Banán',
    ingredients: {
      0: 'banán',
    },
    steps: {
      0: 'Meghámozzuk, és úgy esszük, ahogy van: minél érettebb, annál édesebb.',
    },
  },
  snDarkChocolate: {
    name: 'Étcsokoládé 85%',
    ingredients: {
      0: 'étcsokoládé 85%',
    },
    steps: {
      0: 'Letörjük az adagot, és hagyjuk lassan elolvadni.',
    },
  },
  snApplePeanut: {
    name: 'Alma mogyoróvajjal',
    ingredients: {
      0: 'alma',
      1: 'mogyoróvaj',
    },
    steps: {
      0: 'Az almát megmossuk, és kivágjuk a magházát.',
      1: 'Cikkekre vágjuk.',
      2: 'A cikkeket a mogyoróvajba mártjuk.',
    },
  },
  snRiceCakesCottage: {
    name: 'Puffasztott rizsszelet túróval',
    ingredients: {
      0: 'puffasztott rizsszelet',
      1: 'zsírmentes túró',
      2: 'fűszernövények',
    },
    steps: {
      0: 'A túrót a rizsszeletekre kenjük.',
      1: 'Megszórjuk az apróra vágott fűszernövényekkel, és addig esszük, amíg ropogós.',
    },
  },
  snApplesauce: {
    name: 'Almapüré',
    ingredients: {
      0: 'cukrozatlan almapüré',
    },
    steps: {
      0: 'Az almapürét egy kis tálba kanalazzuk.',
      1: 'Ízlés szerint egy csipet fahéjat adunk hozzá.',
    },
  },
  snPineapple: {
    name: 'Ananászdarabok',
    ingredients: {
      0: 'friss ananász',
    },
    steps: {
      0: 'A héját és a torzsáját levágjuk, a többit darabokra vágjuk.',
    },
  },
};
