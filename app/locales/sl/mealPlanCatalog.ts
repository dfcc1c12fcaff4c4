export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Ovsena kaša s sadjem in medom',
    ingredients: {
      0: 'ovseni kosmiči',
      1: 'mleko',
      2: 'jagodičevje',
      3: 'naravni čebelji med',
      4: 'sol',
    },
    steps: {
      0: 'Kosmiče prelijte z mlekom in dodajte ščepec soli.',
      1: 'Kuhajte na nizkem ognju 5 min in mešajte.',
      2: 'Odstavite z ognja in pustite 1 min, da se zgosti.',
      3: 'Preložite v skledo, dodajte jagodičevje in pokapajte z medom.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Grški jogurt z granolo in sadjem',
    ingredients: {
      0: 'navadni grški jogurt',
      1: 'granola',
      2: 'breskev ali jagodičevje',
    },
    steps: {
      0: 'Jogurt dajte v skledo.',
      1: 'Sadje operite in narežite na grižljaje.',
      2: 'Jogurt potresite z granolo.',
      3: 'Dodajte sadje in postrezite, dokler je granola hrustljava.',
    },
  },
  bfEggsAvocado: {
    name: 'Jajca na oko z avokadom',
    ingredients: {
      0: 'jajca',
      1: 'avokado',
      2: 'olivno olje',
      3: 'sol, poper',
    },
    steps: {
      0: 'V ponvi na srednjem ognju segrejte olje.',
      1: 'Ubijte jajca in pecite 3–4 min, da beljak zakrkne.',
      2: 'Avokado prerežite, odstranite koščico in narežite meso.',
      3: 'Postrezite skupaj, rahlo solite in poprajte.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omleta s sirom in špinačo',
    ingredients: {
      0: 'jajca',
      1: 'trdi sir',
      2: 'špinača',
      3: 'maslo',
      4: 'sol, poper',
    },
    steps: {
      0: 'Jajca razžvrkljajte s ščepcem soli in popra.',
      1: 'Na stopljenem maslu dušite špinačo 1 min, da uveni.',
      2: 'Prilijte jajca in potresite z naribanim sirom.',
      3: 'Pokrijte, pecite na nizkem ognju 3–4 min in prepognite na pol.',
    },
  },
  bfCottageBerries: {
    name: 'Skuta z jagodičevjem',
    ingredients: {
      0: 'skuta 5%',
      1: 'jagodičevje',
    },
    steps: {
      0: 'Skuto dajte v skledo.',
      1: 'Jagodičevje operite in osušite.',
      2: 'Potresite ga po skuti.',
    },
  },
  bfProteinPancakes: {
    name: 'Beljakovinske palačinke',
    ingredients: {
      0: 'jajce',
      1: 'ovseni kosmiči',
      2: 'grahove beljakovine v prahu',
      3: 'banana',
      4: 'pecilni prašek',
      5: 'olje za peko',
    },
    steps: {
      0: 'Jajce, banano in kosmiče gladko zmiksajte.',
      1: 'Vmešajte beljakovine in pecilni prašek; gosto testo razredčite z vodo.',
      2: 'V ponvi s premazom segrejte nekaj kapljic olja.',
      3: 'Majhne palačinke pecite 2 min na vsaki strani.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Avokadov toast s poširanim jajcem',
    ingredients: {
      0: 'pšenični kruh',
      1: 'avokado',
      2: 'jajce',
      3: 'kis',
      4: 'limona, sol, poper',
    },
    steps: {
      0: 'Vodo s kančkom kisa segrejte do rahlega vretja.',
      1: 'Vanjo spustite jajce, kuhajte 3 min in ga poberite ven.',
      2: 'Kruh zlato popecite.',
      3: 'Avokado pretlačite na toast, dodajte jajce in začinite.',
    },
  },
  bfChiaPudding: {
    name: 'Chia puding s kokosovim mlekom in jagodičevjem',
    ingredients: {
      0: 'chia semena',
      1: 'kokosovo mleko',
      2: 'jagodičevje (maline, borovnice)',
      3: 'vanilja',
    },
    steps: {
      0: 'Večer prej vmešajte chia semena in vaniljo v kokosovo mleko.',
      1: 'Počakajte 5 min in znova premešajte, da ne nastanejo grudice.',
      2: 'Pokrijte in pustite čez noč v hladilniku.',
      3: 'Tik pred serviranjem dodajte jagodičevje.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Soljeni losos s kremnim sirom',
    ingredients: {
      0: 'soljeni losos',
      1: 'kremni sir',
      2: 'kumara',
      3: 'koper',
      4: 'limona',
    },
    steps: {
      0: 'Kumaro narežite na tanke trakove.',
      1: 'Rezine lososa namažite s kremnim sirom.',
      2: 'Nanje položite kumaro in jih zvijte.',
      3: 'Dodajte koper in nekaj kapljic limone.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Omleta iz beljakov z zelenjavo',
    ingredients: {
      0: 'jajčni beljaki',
      1: 'paprika',
      2: 'paradižnik',
      3: 'olje',
      4: 'sol, zelišča',
    },
    steps: {
      0: 'Papriko in paradižnik narežite na kocke.',
      1: 'Na olju ju dušite 3 min, da se zmehčata.',
      2: 'Beljake razžvrkljajte s soljo in zelišči ter jih prilijte.',
      3: 'Pokrijte in pecite 3–4 min, da ravno zakrknejo.',
    },
  },
  mnChickenSalad: {
    name: 'Piščančje prsi na žaru z zeleno solato',
    ingredients: {
      0: 'piščančje prsi',
      1: 'listnata solata',
      2: 'kumara',
      3: 'olivno olje',
      4: 'limona, sol, poper',
    },
    steps: {
      0: 'Meso osušite, solite in poprajte.',
      1: 'Pecite na žaru 6–7 min na vsaki strani, da sok postane bister.',
      2: 'Solato natrgajte in kumaro narežite.',
      3: 'Solato začinite z oljem in limono, nanjo položite meso.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Pečen piščanec z zelenjavo',
    ingredients: {
      0: 'piščančje prsi',
      1: 'bučke',
      2: 'paprika',
      3: 'brokoli',
      4: 'olivno olje',
      5: 'začimbe',
    },
    steps: {
      0: 'Pečico segrejte na 200°C.',
      1: 'Meso in zelenjavo narežite na grižljaje.',
      2: 'Na pekaču vse premešajte z oljem in začimbami.',
      3: 'Pecite 20–25 min, da je meso pečeno do konca.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Losos z brokolijem',
    ingredients: {
      0: 'file lososa',
      1: 'brokoli',
      2: 'olivno olje',
      3: 'limona, sol',
    },
    steps: {
      0: 'Brokoli kuhajte na pari 5–6 min, da ostane čvrst.',
      1: 'Lososa osušite in solite z obeh strani.',
      2: 'Na olju ga pecite 3–4 min na vsaki strani.',
      3: 'Postrezite z brokolijem in nekaj kapljicami limone.',
    },
  },
  mnSteakVeg: {
    name: 'Zrezek z zelenjavo na žaru',
    ingredients: {
      0: 'goveji zrezek',
      1: 'bučke',
      2: 'paprika',
      3: 'olivno olje',
      4: 'sol, poper, rožmarin',
    },
    steps: {
      0: 'Zrezek osušite in ga natrite s soljo, poprom in rožmarinom.',
      1: 'V ponvi močno segrejte olje.',
      2: 'Zrezek pecite 3–4 min na vsaki strani.',
      3: 'Naj počiva 5 min. Medtem na žaru specite narezano zelenjavo.',
    },
  },
  mnBeefStirfry: {
    name: 'Popražena govedina z zelenjavo',
    ingredients: {
      0: 'govedina',
      1: 'paprika',
      2: 'brokoli',
      3: 'stročji fižol',
      4: 'sojina omaka',
      5: 'olje',
      6: 'česen, ingver',
    },
    steps: {
      0: 'Govedino narežite na tanke trakove prečno na vlakna.',
      1: 'Na zelo vročem olju jo hitro popecite 2–3 min in odstavite.',
      2: 'Zelenjavo pražite 5 min; dodajte česen in ingver.',
      3: 'Vrnite govedino, prilijte sojino omako in mešajte 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Piščanec z rižem in zelenjavo',
    ingredients: {
      0: 'piščančje prsi',
      1: 'nekuhan riž',
      2: 'paprika',
      3: 'brokoli',
      4: 'olje',
      5: 'sol, poper, kurkuma',
    },
    steps: {
      0: 'Riž kuhajte ~15 min, da se zmehča.',
      1: 'Meso narežite na kocke in začinite.',
      2: 'Na olju ga zlato popecite, 6–7 min.',
      3: 'Dodajte zelenjavo, dušite še 5 min in postrezite na rižu.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Puranje mesne kroglice z bučkami',
    ingredients: {
      0: 'mleto puranje meso',
      1: 'bučke',
      2: 'paradižnik',
      3: 'olje',
      4: 'česen, sol, poper',
    },
    steps: {
      0: 'Meso začinite; oblikujte kroglice v velikosti oreha.',
      1: 'Na olju jih pecite 5–6 min in pogosto obračajte.',
      2: 'Dodajte narezane bučke in paradižnik.',
      3: 'Pokrijte in dušite 10 min, da je meso pečeno do konca.',
    },
  },
  mnShrimpZucchini: {
    name: 'Kozice z bučkami na olivnem olju',
    ingredients: {
      0: 'oluščene kozice',
      1: 'bučke',
      2: 'olivno olje',
      3: 'česen',
      4: 'limona, peteršilj',
    },
    steps: {
      0: 'Bučke narežite na polkroge, česen pa na tanke lističe.',
      1: 'Česen na olju segrevajte 30 sek.',
      2: 'Dodajte bučke in pecite 4–5 min.',
      3: 'Dodajte kozice, pecite 3 min, da postanejo rožnate, in pokapajte z limono ter potresite s peteršiljem.',
    },
  },
  mnPorkCauliflower: {
    name: 'Svinjski kotlet s cvetačnim pirejem',
    ingredients: {
      0: 'svinjski kotlet',
      1: 'cvetača',
      2: 'mlečna smetana',
      3: 'maslo',
      4: 'sol, poper, muškatni orešček',
    },
    steps: {
      0: 'Cvetačo kuhajte 10–12 min, da se zmehča.',
      1: 'Dobro jo odcedite in zmiksajte s smetano, maslom in muškatom.',
      2: 'Kotlet začinite in pecite 5–6 min na vsaki strani.',
      3: 'Naj počiva 3 min, nato ga postrezite s pirejem.',
    },
  },
  mnTunaSalad: {
    name: 'Tunina solata z olivnim oljem',
    ingredients: {
      0: 'tuna v slanici, iz pločevinke',
      1: 'jajce',
      2: 'listnata solata',
      3: 'kumara',
      4: 'paradižnik',
      5: 'olivno olje',
      6: 'limona',
    },
    steps: {
      0: 'Jajce kuhajte 9 min in ga ohladite v mrzli vodi.',
      1: 'Solato natrgajte, kumaro in paradižnik narežite.',
      2: 'Tuno odcedite in razdelite na koščke.',
      3: 'Vse zmešajte, jajce narežite na četrtine ter začinite z oljem in limono.',
    },
  },
  mnCaesarChicken: {
    name: 'Piščančja cezarjeva solata brez krutonov',
    ingredients: {
      0: 'piščančje prsi',
      1: 'rimska solata',
      2: 'parmezan',
      3: 'cezarjev preliv',
      4: 'sol, poper',
    },
    steps: {
      0: 'Meso začinite in pecite na žaru 6–7 min na vsaki strani.',
      1: 'Naj počiva 5 min, nato ga narežite na trakove.',
      2: 'Solato natrgajte v veliko skledo.',
      3: 'Dodajte meso, prelijte s prelivom in naribajte parmezan.',
    },
  },
  mnCodQuinoa: {
    name: 'Trska s kvinojo in zelenjavo',
    ingredients: {
      0: 'file trske',
      1: 'kvinoja',
      2: 'bučke',
      3: 'češnjev paradižnik',
      4: 'olivno olje',
      5: 'limona, koper',
    },
    steps: {
      0: 'Kvinojo sperite in kuhajte 15 min, da je rahla.',
      1: 'Narezane bučke in paradižnik na olju dušite 5 min.',
      2: 'Nanje položite trsko, pokrijte in dušite 7–8 min.',
      3: 'Postrezite na kvinoji z limono in koprom.',
    },
  },
  mnTurkeyChili: {
    name: 'Puranji čili s fižolom',
    ingredients: {
      0: 'mleto puranje meso',
      1: 'rdeči fižol, kuhan',
      2: 'paradižnik',
      3: 'čebula',
      4: 'olje',
      5: 'mleta paprika, kumin, čili',
    },
    steps: {
      0: 'Čebulo sesekljajte in na olju dušite 3 min.',
      1: 'Dodajte meso, ga razdrobite in pecite 5 min.',
      2: 'Vmešajte začimbe, narezan paradižnik in fižol.',
      3: 'Kuhajte na nizkem ognju 15 min in občasno premešajte.',
    },
  },
  mnTofuRice: {
    name: 'Tofu z rižem in zelenjavo',
    ingredients: {
      0: 'tofu',
      1: 'nekuhan riž',
      2: 'paprika',
      3: 'brokoli',
      4: 'olje',
      5: 'sojina omaka',
    },
    steps: {
      0: 'Riž kuhajte ~15 min, da se zmehča.',
      1: 'Iz tofuja iztisnite vodo in ga narežite na kocke.',
      2: 'Na olju ga pecite 5–6 min, da z vseh strani zlato porumeni.',
      3: 'Dodajte zelenjavo in sojino omako ter pražite še 4 min.',
    },
  },
  mnLentilSoup: {
    name: 'Lečina juha z zelenjavo',
    ingredients: {
      0: 'rdeča leča',
      1: 'korenje',
      2: 'stebelna zelena',
      3: 'čebula',
      4: 'olje',
      5: 'voda',
      6: 'kumin, sol, poper',
    },
    steps: {
      0: 'Korenje, zeleno in čebulo drobno sesekljajte.',
      1: 'Na olju jih s kuminom dušite 5 min.',
      2: 'Lečo sperite in jo dodajte skupaj z vodo.',
      3: 'Kuhajte 15 min, da leča razpade, in začinite.',
    },
  },
  mnChickpeaCurry: {
    name: 'Čičerikin kari z rižem',
    ingredients: {
      0: 'čičerika, kuhana',
      1: 'nekuhan riž',
      2: 'kokosovo mleko',
      3: 'paradižnik',
      4: 'čebula',
      5: 'kari v prahu, sol',
    },
    steps: {
      0: 'Riž kuhajte 15 min, da se zmehča.',
      1: 'Sesekljano čebulo podušite na malo kokosovega mleka.',
      2: 'Dodajte kari, čičeriko, paradižnik in preostalo kokosovo mleko.',
      3: 'Kuhajte na nizkem ognju 10 min, solite in postrezite na rižu.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer s špinačo in rižem',
    ingredients: {
      0: 'sir paneer',
      1: 'špinača',
      2: 'nekuhan riž',
      3: 'mlečna smetana',
      4: 'olje',
      5: 'garam masala, ingver',
    },
    steps: {
      0: 'Riž kuhajte 15 min, da se zmehča.',
      1: 'Paneer narežite na kocke in na olju zlato popecite, 3–4 min.',
      2: 'Dodajte špinačo, ingver in garam masalo ter pustite, da špinača uveni.',
      3: 'Vmešajte smetano, pogrejte in postrezite z rižem.',
    },
  },
  mnBurritoBowl: {
    name: 'Burrito skleda s fižolom in zelenjavo',
    ingredients: {
      0: 'črni fižol, kuhan',
      1: 'nekuhan riž',
      2: 'koruza',
      3: 'paradižnik',
      4: 'avokado',
      5: 'limeta, koriander, sol',
    },
    steps: {
      0: 'Riž kuhajte 12 min in ga zrahljajte z vilicami.',
      1: 'Fižol in koruzo skupaj pogrevajte 3 min.',
      2: 'Paradižnik in avokado narežite na kocke ter premešajte z limeto in soljo.',
      3: 'Vse razporedite po rižu in potresite s koriandrom.',
    },
  },
  mnMushroomRisotto: {
    name: 'Gobova rižota',
    ingredients: {
      0: 'nekuhan riž arborio',
      1: 'gobe',
      2: 'parmezan',
      3: 'maslo',
      4: 'čebula',
      5: 'zelenjavna jušna osnova',
    },
    steps: {
      0: 'Čebulo sesekljajte in podušite na polovici masla.',
      1: 'Dodajte narezane gobe in jih rjavo popecite.',
      2: 'Vmešajte suh riž in ga pražite 1 min.',
      3: 'Po zajemalkah prilivajte vročo osnovo in mešajte, ~18 min.',
      4: 'Vmešajte parmezan in preostalo maslo ter pustite, da kratko počiva.',
    },
  },
  mnEggplantFeta: {
    name: 'Pečen jajčevec s feto',
    ingredients: {
      0: 'jajčevec',
      1: 'paradižnik',
      2: 'feta',
      3: 'olivno olje',
      4: 'česen, origano',
    },
    steps: {
      0: 'Pečico segrejte na 200°C.',
      1: 'Jajčevec in paradižnik narežite na rezine.',
      2: 'Zložite ju v pekač z oljem, česnom in origanom.',
      3: 'Pecite 20 min; po vrhu nadrobite feto in pecite še 5 min.',
    },
  },
  mnHalloumiSalad: {
    name: 'Solata s halumijem na žaru',
    ingredients: {
      0: 'sir halumi',
      1: 'listnata solata',
      2: 'kumara',
      3: 'paradižnik',
      4: 'olivno olje',
      5: 'limona, meta',
    },
    steps: {
      0: 'Halumi narežite na približno centimeter debele rezine.',
      1: 'Na žaru jih zlato popecite, 2 min na vsaki strani.',
      2: 'Solato natrgajte, kumaro in paradižnik narežite.',
      3: 'Premešajte z oljem, limono in meto ter na vrh položite topel sir.',
    },
  },
  snNutMix: {
    name: 'Mešanica oreščkov',
    ingredients: {
      0: 'oreščki (mandlji, orehi, indijski oreščki)',
    },
    steps: {
      0: 'Odmerite svojo porcijo.',
      1: 'Za bolj poln okus jih lahko popražite v suhi ponvi.',
    },
  },
  snCottageCucumber: {
    name: 'Skuta s kumaro',
    ingredients: {
      0: 'skuta 5%',
      1: 'kumara',
      2: 'koper',
      3: 'sol, poper',
    },
    steps: {
      0: 'Kumaro narežite na kocke.',
      1: 'Vmešajte jo v skuto.',
      2: 'Začinite s koprom, soljo in poprom.',
    },
  },
  snYogurtHoney: {
    name: 'Grški jogurt z medom',
    ingredients: {
      0: 'navadni grški jogurt',
      1: 'naravni čebelji med',
    },
    steps: {
      0: 'Jogurt dajte v skledo.',
      1: 'Po vrhu ga pokapajte z medom.',
    },
  },
  snBoiledEggs: {
    name: 'Kuhana jajca',
    ingredients: {
      0: 'jajca',
      1: 'sol',
    },
    steps: {
      0: 'Jajca položite v rahlo vrelo vodo in kuhajte 8–9 min.',
      1: 'Ohladite jih pod mrzlo tekočo vodo.',
      2: 'Olupite in rahlo solite.',
    },
  },
  snCheeseCubes: {
    name: 'Sirne kocke',
    ingredients: {
      0: 'trdi sir',
    },
    steps: {
      0: 'Sir narežite na 1 cm velike kocke.',
      1: 'Pustite jih nekaj časa zunaj hladilnika, da bo okus polnejši.',
    },
  },
  snCapreseSkewers: {
    name: 'Caprese nabodala',
    ingredients: {
      0: 'mini mocarela',
      1: 'češnjev paradižnik',
      2: 'bazilika',
      3: 'olivno olje',
    },
    steps: {
      0: 'Mocarelo odcedite in paradižnik operite.',
      1: 'Nabodite ju na palčke, vmes dajte liste bazilike.',
      2: 'Pokapajte z olivnim oljem.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Kumarični čolnički s tuno',
    ingredients: {
      0: 'kumara',
      1: 'tuna v slanici, iz pločevinke',
      2: 'navadni grški jogurt',
      3: 'kremni sir',
      4: 'limona, poper',
    },
    steps: {
      0: 'Kumaro po dolžini prerežite in izdolbite semena.',
      1: 'Tuno dobro odcedite.',
      2: 'Pretlačite jo z jogurtom, kremnim sirom, limono in poprom.',
      3: 'Z nadevom napolnite polovici kumare.',
    },
  },
  snHummusVeg: {
    name: 'Humus z zelenjavnimi palčkami',
    ingredients: {
      0: 'humus',
      1: 'korenje',
      2: 'kumara',
      3: 'paprika',
    },
    steps: {
      0: 'Korenje olupite, drugo zelenjavo operite.',
      1: 'Vse narežite na palčke, dolge kot prst.',
      2: 'Postrezite s humusom za pomakanje.',
    },
  },
  snBerriesCream: {
    name: 'Jagodičevje s stepeno smetano',
    ingredients: {
      0: 'jagodičevje',
      1: 'mlečna smetana za stepanje s 33% maščobe',
      2: 'vanilja',
    },
    steps: {
      0: 'Hladno smetano z vaniljo stepajte ~2 min.',
      1: 'Jagodičevje operite in nežno osušite.',
      2: 'Nanj naložite smetano.',
    },
  },
  snBeefJerky: {
    name: 'Sušena govedina',
    ingredients: {
      0: 'sušena govedina',
    },
    steps: {
      0: 'Odmerite svojo porcijo. Najbolj tekne s kozarcem vode.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'stroki edamame',
      1: 'sol',
    },
    steps: {
      0: 'Stroke kuhajte 4–5 min, da se zrna zmehčajo.',
      1: 'Odcedite in rahlo solite.',
      2: 'Zrna iztisnite iz strokov in pojejte. Stroke zavrzite.',
    },
  },
  snBanana: {
    name: 'Banana',
    ingredients: {
      0: 'banana',
    },
    steps: {
      0: 'Olupite jo in pojejte kar tako: bolj ko je zrela, slajša je.',
    },
  },
  snDarkChocolate: {
    name: 'Temna čokolada 85%',
    ingredients: {
      0: 'temna čokolada 85%',
    },
    steps: {
      0: 'Odlomite svojo porcijo in pustite, da se počasi topi v ustih.',
    },
  },
  snApplePeanut: {
    name: 'Jabolko z arašidovim maslom',
    ingredients: {
      0: 'jabolko',
      1: 'arašidovo maslo',
    },
    steps: {
      0: 'Jabolko operite in izrežite peščišče.',
      1: 'Narežite ga na krhlje.',
      2: 'Pomakajte jih v arašidovo maslo.',
    },
  },
  snRiceCakesCottage: {
    name: 'Riževi vaflji s skuto',
    ingredients: {
      0: 'riževi vaflji',
      1: 'pusta skuta',
      2: 'zelišča',
    },
    steps: {
      0: 'Vaflje namažite s skuto.',
      1: 'Potresite s sesekljanimi zelišči in jejte, dokler so hrustljavi.',
    },
  },
  snApplesauce: {
    name: 'Jabolčna čežana',
    ingredients: {
      0: 'nesladkana jabolčna čežana',
    },
    steps: {
      0: 'Čežano dajte v majhno skledo.',
      1: 'Po okusu dodajte ščepec cimeta.',
    },
  },
  snPineapple: {
    name: 'Koščki ananasa',
    ingredients: {
      0: 'svež ananas',
    },
    steps: {
      0: 'Odrežite lupino in trdo sredico, ostalo narežite na koščke.',
    },
  },
};
