export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Ovesná kaše s ovocem a medem',
    ingredients: {
      0: 'ovesné vločky',
      1: 'mléko',
      2: 'lesní ovoce',
      3: 'přírodní včelí med',
      4: 'sůl',
    },
    steps: {
      0: 'Vločky zalijte mlékem a přidejte špetku soli.',
      1: 'Vařte na mírném ohni 5 minut a míchejte.',
      2: 'Odstavte z ohně a nechte 1 minutu zhoustnout.',
      3: 'Přendejte do misky, přidejte ovoce a pokapejte medem.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Řecký jogurt s granolou a ovocem',
    ingredients: {
      0: 'bílý řecký jogurt',
      1: 'granola',
      2: 'broskev nebo lesní ovoce',
    },
    steps: {
      0: 'Jogurt dejte do misky.',
      1: 'Ovoce opláchněte a nakrájejte na malé kousky.',
      2: 'Jogurt posypte granolou.',
      3: 'Přidejte ovoce a podávejte, dokud granola křupe.',
    },
  },
  bfEggsAvocado: {
    name: 'Volská oka s avokádem',
    ingredients: {
      0: 'vejce',
      1: 'avokádo',
      2: 'olivový olej',
      3: 'sůl, pepř',
    },
    steps: {
      0: 'Na pánvi rozehřejte olej na středním ohni.',
      1: 'Rozklepněte vejce a smažte 3–4 minuty, dokud bílky neztuhnou.',
      2: 'Avokádo rozpulte, vyndejte pecku a dužinu nakrájejte.',
      3: 'Podávejte společně, lehce osolené a opepřené.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omeleta se sýrem a špenátem',
    ingredients: {
      0: 'vejce',
      1: 'tvrdý sýr',
      2: 'špenát',
      3: 'máslo',
      4: 'sůl, pepř',
    },
    steps: {
      0: 'Vejce rozšlehejte se špetkou soli a pepře.',
      1: 'Na rozpuštěném másle duste špenát 1 minutu, až zavadne.',
      2: 'Vlijte vejce a posypte strouhaným sýrem.',
      3: 'Přikryjte, pečte na mírném ohni 3–4 minuty a přeložte napůl.',
    },
  },
  bfCottageBerries: {
    name: 'Tvaroh s lesním ovocem',
    ingredients: {
      0: 'tvaroh 5%',
      1: 'lesní ovoce',
    },
    steps: {
      0: 'Tvaroh dejte do misky.',
      1: 'Ovoce opláchněte a osušte.',
      2: 'Posypte jím tvaroh.',
    },
  },
  bfProteinPancakes: {
    name: 'Proteinové lívance',
    ingredients: {
      0: 'vejce',
      1: 'ovesné vločky',
      2: 'hrachový protein v prášku',
      3: 'banán',
      4: 'prášek do pečiva',
      5: 'olej na smažení',
    },
    steps: {
      0: 'Vejce, banán a vločky rozmixujte dohladka.',
      1: 'Vmíchejte protein a prášek do pečiva; husté těsto zřeďte vodou.',
      2: 'Na nepřilnavé pánvi rozehřejte pár kapek oleje.',
      3: 'Smažte malé lívance 2 minuty z každé strany.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Avokádový toast se ztraceným vejcem',
    ingredients: {
      0: 'pšeničný chléb',
      1: 'avokádo',
      2: 'vejce',
      3: 'ocet',
      4: 'citron, sůl, pepř',
    },
    steps: {
      0: 'Vodu s trochou octa přiveďte k mírnému varu.',
      1: 'Vejce opatrně vpusťte do vody, vařte 3 minuty a vyndejte.',
      2: 'Chléb opečte dozlatova.',
      3: 'Avokádo rozmačkejte na toast, přidejte vejce a dochuťte.',
    },
  },
  bfChiaPudding: {
    name: 'Chia pudink s kokosovým mlékem a lesním ovocem',
    ingredients: {
      0: 'chia semínka',
      1: 'kokosové mléko',
      2: 'lesní ovoce (maliny, borůvky)',
      3: 'vanilka',
    },
    steps: {
      0: 'Večer předem vmíchejte chia semínka a vanilku do kokosového mléka.',
      1: 'Počkejte 5 minut a znovu promíchejte, aby nevznikly hrudky.',
      2: 'Přikryjte a nechte přes noc v lednici.',
      3: 'Těsně před podáváním ozdobte ovocem.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Solený losos se smetanovým sýrem',
    ingredients: {
      0: 'solený losos',
      1: 'smetanový sýr',
      2: 'okurka',
      3: 'kopr',
      4: 'citron',
    },
    steps: {
      0: 'Okurku nakrájejte na tenké pásky.',
      1: 'Plátky lososa potřete smetanovým sýrem.',
      2: 'Navrch položte okurku a srolujte.',
      3: 'Dokončete koprem a pár kapkami citronu.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Omeleta z bílků se zeleninou',
    ingredients: {
      0: 'vaječné bílky',
      1: 'paprika',
      2: 'rajčata',
      3: 'olej',
      4: 'sůl, bylinky',
    },
    steps: {
      0: 'Papriku a rajčata nakrájejte na kostky.',
      1: 'Duste je na oleji 3 minuty do změknutí.',
      2: 'Bílky rozšlehejte se solí a bylinkami a vlijte na zeleninu.',
      3: 'Přikryjte a pečte 3–4 minuty, dokud bílky neztuhnou.',
    },
  },
  mnChickenSalad: {
    name: 'Grilovaná kuřecí prsa se zeleným salátem',
    ingredients: {
      0: 'kuřecí prsa',
      1: 'listový salát',
      2: 'okurka',
      3: 'olivový olej',
      4: 'citron, sůl, pepř',
    },
    steps: {
      0: 'Maso osušte, osolte a opepřete.',
      1: 'Grilujte 6–7 minut z každé strany, dokud není šťáva čirá.',
      2: 'Salát natrhejte a okurku nakrájejte.',
      3: 'Salát pokapejte olejem a citronem a navrch položte maso.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Pečené kuře se zeleninou',
    ingredients: {
      0: 'kuřecí prsa',
      1: 'cuketa',
      2: 'paprika',
      3: 'brokolice',
      4: 'olivový olej',
      5: 'koření',
    },
    steps: {
      0: 'Troubu předehřejte na 200°C.',
      1: 'Maso a zeleninu nakrájejte na menší kousky.',
      2: 'Na plechu všechno promíchejte s olejem a kořením.',
      3: 'Pečte 20–25 minut, dokud není maso propečené.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Losos s brokolicí',
    ingredients: {
      0: 'filet z lososa',
      1: 'brokolice',
      2: 'olivový olej',
      3: 'citron, sůl',
    },
    steps: {
      0: 'Brokolici vařte v páře 5–6 minut, ať zůstane na skus.',
      1: 'Lososa osušte a osolte z obou stran.',
      2: 'Opékejte ho na oleji 3–4 minuty z každé strany.',
      3: 'Podávejte s brokolicí a pár kapkami citronu.',
    },
  },
  mnSteakVeg: {
    name: 'Steak s grilovanou zeleninou',
    ingredients: {
      0: 'hovězí steak',
      1: 'cuketa',
      2: 'paprika',
      3: 'olivový olej',
      4: 'sůl, pepř, rozmarýn',
    },
    steps: {
      0: 'Steak osušte a potřete solí, pepřem a rozmarýnem.',
      1: 'Na pánvi pořádně rozpalte olej.',
      2: 'Steak opékejte 3–4 minuty z každé strany.',
      3: 'Nechte ho 5 minut odpočinout a mezitím ugrilujte nakrájenou zeleninu.',
    },
  },
  mnBeefStirfry: {
    name: 'Restované hovězí se zeleninou',
    ingredients: {
      0: 'hovězí maso',
      1: 'paprika',
      2: 'brokolice',
      3: 'zelené fazolky',
      4: 'sójová omáčka',
      5: 'olej',
      6: 'česnek, zázvor',
    },
    steps: {
      0: 'Maso nakrájejte na tenké nudličky napříč vlákny.',
      1: 'Prudce ho opečte na horkém oleji 2–3 minuty a dejte stranou.',
      2: 'Zeleninu restujte 5 minut, potom přidejte česnek a zázvor.',
      3: 'Vraťte maso, přilijte sójovou omáčku a 1 minutu promíchávejte.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Kuře s rýží a zeleninou',
    ingredients: {
      0: 'kuřecí prsa',
      1: 'neuvařená rýže',
      2: 'paprika',
      3: 'brokolice',
      4: 'olej',
      5: 'sůl, pepř, kurkuma',
    },
    steps: {
      0: 'Rýži vařte doměkka, ~15 minut.',
      1: 'Maso nakrájejte na kostky a okořeňte.',
      2: 'Opékejte ho na oleji 6–7 minut dozlatova.',
      3: 'Přidejte zeleninu, duste ještě 5 minut a podávejte na rýži.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Krůtí kuličky s cuketou',
    ingredients: {
      0: 'mleté krůtí maso',
      1: 'cuketa',
      2: 'rajčata',
      3: 'olej',
      4: 'česnek, sůl, pepř',
    },
    steps: {
      0: 'Maso dochuťte a vytvarujte kuličky velké jako vlašský ořech.',
      1: 'Opékejte je na oleji 5–6 minut a často obracejte.',
      2: 'Přidejte nakrájenou cuketu a rajčata.',
      3: 'Přikryjte a duste 10 minut, dokud není maso hotové.',
    },
  },
  mnShrimpZucchini: {
    name: 'Krevety s cuketou na olivovém oleji',
    ingredients: {
      0: 'loupané krevety',
      1: 'cuketa',
      2: 'olivový olej',
      3: 'česnek',
      4: 'citron, petržel',
    },
    steps: {
      0: 'Cuketu nakrájejte na půlměsíčky a česnek na plátky.',
      1: 'Česnek 30 sekund prohřívejte na oleji.',
      2: 'Přidejte cuketu a opékejte 4–5 minut.',
      3: 'Přidejte krevety, vařte 3 minuty dorůžova, pokapejte citronem a posypte petrželí.',
    },
  },
  mnPorkCauliflower: {
    name: 'Vepřová kotleta s květákovým pyré',
    ingredients: {
      0: 'vepřová kotleta',
      1: 'květák',
      2: 'mléčná smetana',
      3: 'máslo',
      4: 'sůl, pepř, muškátový oříšek',
    },
    steps: {
      0: 'Květák vařte 10–12 minut doměkka.',
      1: 'Dobře ho sceďte a rozmixujte se smetanou, máslem a muškátem.',
      2: 'Kotletu osolte, opepřete a opékejte 5–6 minut z každé strany.',
      3: 'Nechte ji 3 minuty odpočinout a podávejte s pyré.',
    },
  },
  mnTunaSalad: {
    name: 'Tuňákový salát s olivovým olejem',
    ingredients: {
      0: 'tuňák v konzervě, ve vlastní šťávě',
      1: 'vejce',
      2: 'listový salát',
      3: 'okurka',
      4: 'rajčata',
      5: 'olivový olej',
      6: 'citron',
    },
    steps: {
      0: 'Vejce vařte 9 minut a zchlaďte ve studené vodě.',
      1: 'Salát natrhejte, okurku a rajčata nakrájejte.',
      2: 'Tuňáka sceďte a rozdělte na kousky.',
      3: 'Všechno smíchejte, přidejte čtvrtky vejce, olej a citron.',
    },
  },
  mnCaesarChicken: {
    name: 'Kuřecí Caesar bez krutonů',
    ingredients: {
      0: 'kuřecí prsa',
      1: 'římský salát',
      2: 'parmazán',
      3: 'dresink Caesar',
      4: 'sůl, pepř',
    },
    steps: {
      0: 'Maso osolte, opepřete a grilujte 6–7 minut z každé strany.',
      1: 'Nechte ho 5 minut odpočinout a nakrájejte na proužky.',
      2: 'Salát natrhejte do velké mísy.',
      3: 'Přidejte maso, přelijte dresinkem a posypte parmazánem.',
    },
  },
  mnCodQuinoa: {
    name: 'Treska s quinoou a zeleninou',
    ingredients: {
      0: 'filet z tresky',
      1: 'quinoa',
      2: 'cuketa',
      3: 'cherry rajčata',
      4: 'olivový olej',
      5: 'citron, kopr',
    },
    steps: {
      0: 'Quinou propláchněte a vařte 15 minut, dokud není nadýchaná.',
      1: 'Nakrájenou cuketu a rajčata duste na oleji 5 minut.',
      2: 'Navrch položte tresku, přikryjte a duste 7–8 minut.',
      3: 'Podávejte na quinoe s citronem a koprem.',
    },
  },
  mnTurkeyChili: {
    name: 'Krůtí chilli s fazolemi',
    ingredients: {
      0: 'mleté krůtí maso',
      1: 'červené fazole, vařené',
      2: 'rajčata',
      3: 'cibule',
      4: 'olej',
      5: 'mletá paprika, římský kmín, chilli',
    },
    steps: {
      0: 'Cibuli nakrájejte a 3 minuty duste na oleji.',
      1: 'Přidejte maso, rozdrobte ho a opékejte 5 minut.',
      2: 'Vmíchejte koření, nakrájená rajčata a fazole.',
      3: 'Vařte na mírném ohni 15 minut a občas promíchejte.',
    },
  },
  mnTofuRice: {
    name: 'Tofu s rýží a zeleninou',
    ingredients: {
      0: 'tofu',
      1: 'neuvařená rýže',
      2: 'paprika',
      3: 'brokolice',
      4: 'olej',
      5: 'sójová omáčka',
    },
    steps: {
      0: 'Rýži vařte doměkka, ~15 minut.',
      1: 'Z tofu vymačkejte vodu a nakrájejte ho na kostky.',
      2: 'Opékejte ho na oleji 5–6 minut ze všech stran dozlatova.',
      3: 'Přidejte zeleninu a sójovou omáčku a restujte ještě 4 minuty.',
    },
  },
  mnLentilSoup: {
    name: 'Čočková polévka se zeleninou',
    ingredients: {
      0: 'červená čočka',
      1: 'mrkev',
      2: 'řapíkatý celer',
      3: 'cibule',
      4: 'olej',
      5: 'voda',
      6: 'římský kmín, sůl, pepř',
    },
    steps: {
      0: 'Mrkev, celer a cibuli nakrájejte nadrobno.',
      1: 'Duste je na oleji s kmínem 5 minut.',
      2: 'Čočku propláchněte a přidejte i s vodou.',
      3: 'Vařte 15 minut, dokud se čočka nerozvaří, a dochuťte.',
    },
  },
  mnChickpeaCurry: {
    name: 'Cizrnové kari s rýží',
    ingredients: {
      0: 'cizrna, vařená',
      1: 'neuvařená rýže',
      2: 'kokosové mléko',
      3: 'rajčata',
      4: 'cibule',
      5: 'kari koření, sůl',
    },
    steps: {
      0: 'Rýži vařte 15 minut doměkka.',
      1: 'Nakrájenou cibuli poduste na trošce kokosového mléka.',
      2: 'Přidejte kari koření, cizrnu, rajčata a zbytek kokosového mléka.',
      3: 'Vařte na mírném ohni 10 minut, osolte a podávejte na rýži.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer se špenátem a rýží',
    ingredients: {
      0: 'paneer',
      1: 'špenát',
      2: 'neuvařená rýže',
      3: 'mléčná smetana',
      4: 'olej',
      5: 'garam masala, zázvor',
    },
    steps: {
      0: 'Rýži vařte 15 minut doměkka.',
      1: 'Paneer nakrájejte na kostky a opékejte na oleji 3–4 minuty dozlatova.',
      2: 'Přidejte špenát, zázvor a garam masalu a nechte špenát zavadnout.',
      3: 'Vmíchejte smetanu, prohřejte a podávejte s rýží.',
    },
  },
  mnBurritoBowl: {
    name: 'Burrito miska s fazolemi a zeleninou',
    ingredients: {
      0: 'černé fazole, vařené',
      1: 'neuvařená rýže',
      2: 'kukuřice',
      3: 'rajčata',
      4: 'avokádo',
      5: 'limetka, koriandr, sůl',
    },
    steps: {
      0: 'Rýži vařte 12 minut a načechrejte vidličkou.',
      1: 'Fazole a kukuřici společně prohřívejte 3 minuty.',
      2: 'Rajčata a avokádo nakrájejte na kostky a promíchejte s limetkou a solí.',
      3: 'Všechno rozložte na rýži a posypte koriandrem.',
    },
  },
  mnMushroomRisotto: {
    name: 'Houbové rizoto',
    ingredients: {
      0: 'neuvařená rýže arborio',
      1: 'houby',
      2: 'parmazán',
      3: 'máslo',
      4: 'cibule',
      5: 'zeleninový vývar',
    },
    steps: {
      0: 'Cibuli nakrájejte a poduste na polovině másla.',
      1: 'Přidejte nakrájené houby a opečte je dohněda.',
      2: 'Vsypte suchou rýži a 1 minutu ji opékejte.',
      3: 'Po naběračkách přilévejte horký vývar a míchejte, ~18 minut.',
      4: 'Vmíchejte parmazán a zbytek másla a nechte chvíli odstát.',
    },
  },
  mnEggplantFeta: {
    name: 'Pečený lilek s fetou',
    ingredients: {
      0: 'lilek',
      1: 'rajčata',
      2: 'feta',
      3: 'olivový olej',
      4: 'česnek, oregano',
    },
    steps: {
      0: 'Troubu předehřejte na 200°C.',
      1: 'Lilek a rajčata nakrájejte na plátky.',
      2: 'Navrstvěte je do pekáče s olejem, česnekem a oreganem.',
      3: 'Pečte 20 minut, posypte rozdrobenou fetou a pečte ještě 5 minut.',
    },
  },
  mnHalloumiSalad: {
    name: 'Salát s grilovaným halloumi',
    ingredients: {
      0: 'halloumi',
      1: 'listový salát',
      2: 'okurka',
      3: 'rajčata',
      4: 'olivový olej',
      5: 'citron, máta',
    },
    steps: {
      0: 'Halloumi nakrájejte na plátky silné asi 1 cm.',
      1: 'Grilujte je 2 minuty z každé strany dozlatova.',
      2: 'Salát natrhejte, okurku a rajčata nakrájejte.',
      3: 'Promíchejte s olejem, citronem a mátou a navrch položte teplý sýr.',
    },
  },
  snNutMix: {
    name: 'Směs ořechů',
    ingredients: {
      0: 'ořechy (mandle, vlašské ořechy, kešu)',
    },
    steps: {
      0: 'Odměřte si svou porci.',
      1: 'Pro výraznější chuť je můžete opražit na suché pánvi.',
    },
  },
  snCottageCucumber: {
    name: 'Tvaroh s okurkou',
    ingredients: {
      0: 'tvaroh 5%',
      1: 'okurka',
      2: 'kopr',
      3: 'sůl, pepř',
    },
    steps: {
      0: 'Okurku nakrájejte na kostky.',
      1: 'Vmíchejte ji do tvarohu.',
      2: 'Dochuťte koprem, solí a pepřem.',
    },
  },
  snYogurtHoney: {
    name: 'Řecký jogurt s medem',
    ingredients: {
      0: 'bílý řecký jogurt',
      1: 'přírodní včelí med',
    },
    steps: {
      0: 'Jogurt dejte do misky.',
      1: 'Navrch ho pokapejte medem.',
    },
  },
  snBoiledEggs: {
    name: 'Vařená vejce',
    ingredients: {
      0: 'vejce',
      1: 'sůl',
    },
    steps: {
      0: 'Vejce vložte do mírně vroucí vody a vařte 8–9 minut.',
      1: 'Zchlaďte je pod studenou tekoucí vodou.',
      2: 'Oloupejte a lehce osolte.',
    },
  },
  snCheeseCubes: {
    name: 'Sýrové kostky',
    ingredients: {
      0: 'tvrdý sýr',
    },
    steps: {
      0: 'Sýr nakrájejte na kostky o hraně 1 cm.',
      1: 'Nechte je chvíli mimo lednici, budou mít plnější chuť.',
    },
  },
  snCapreseSkewers: {
    name: 'Caprese špízy',
    ingredients: {
      0: 'mini mozzarella',
      1: 'cherry rajčata',
      2: 'bazalka',
      3: 'olivový olej',
    },
    steps: {
      0: 'Mozzarellu sceďte a rajčata opláchněte.',
      1: 'Napíchejte je na špejle a prokládejte lístky bazalky.',
      2: 'Pokapejte olivovým olejem.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Okurkové lodičky s tuňákem',
    ingredients: {
      0: 'okurka',
      1: 'tuňák v konzervě, ve vlastní šťávě',
      2: 'bílý řecký jogurt',
      3: 'smetanový sýr',
      4: 'citron, pepř',
    },
    steps: {
      0: 'Okurku podélně rozpulte a vydlabejte semínka.',
      1: 'Tuňáka dobře sceďte.',
      2: 'Rozmačkejte ho s jogurtem, smetanovým sýrem, citronem a pepřem.',
      3: 'Směsí naplňte půlky okurky.',
    },
  },
  snHummusVeg: {
    name: 'Hummus se zeleninovými tyčinkami',
    ingredients: {
      0: 'hummus',
      1: 'mrkev',
      2: 'okurka',
      3: 'paprika',
    },
    steps: {
      0: 'Mrkev oškrábejte a ostatní zeleninu opláchněte.',
      1: 'Všechno nakrájejte na tyčinky dlouhé jako prst.',
      2: 'Podávejte s hummusem na namáčení.',
    },
  },
  snBerriesCream: {
    name: 'Lesní ovoce se šlehačkou',
    ingredients: {
      0: 'lesní ovoce',
      1: 'mléčná smetana ke šlehání 33%',
      2: 'vanilka',
    },
    steps: {
      0: 'Studenou smetanu s vanilkou šlehejte ~2 minuty.',
      1: 'Ovoce opláchněte a opatrně osušte.',
      2: 'Navrch dejte šlehačku.',
    },
  },
  snBeefJerky: {
    name: 'Sušené hovězí maso',
    ingredients: {
      0: 'sušené hovězí maso',
    },
    steps: {
      0: 'Odměřte si svou porci. Nejlépe chutná se sklenicí vody.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'lusky edamame',
      1: 'sůl',
    },
    steps: {
      0: 'Lusky vařte 4–5 minut, dokud fazolky nezměknou.',
      1: 'Sceďte a lehce osolte.',
      2: 'Fazolky vymačkávejte z lusků a jezte; lusky nechte.',
    },
  },
  snBanana: {
    name: 'Banán',
    ingredients: {
      0: 'banán',
    },
    steps: {
      0: 'Oloupejte ho a jezte jen tak: čím zralejší, tím sladší.',
    },
  },
  snDarkChocolate: {
    name: 'Hořká čokoláda 85%',
    ingredients: {
      0: 'hořká čokoláda 85%',
    },
    steps: {
      0: 'Odlomte si svou porci a nechte ji pomalu rozplynout na jazyku.',
    },
  },
  snApplePeanut: {
    name: 'Jablko s arašídovým máslem',
    ingredients: {
      0: 'jablko',
      1: 'arašídové máslo',
    },
    steps: {
      0: 'Jablko opláchněte a vykrojte jádřinec.',
      1: 'Nakrájejte ho na měsíčky.',
      2: 'Namáčejte je do arašídového másla.',
    },
  },
  snRiceCakesCottage: {
    name: 'Rýžové chlebíčky s tvarohem',
    ingredients: {
      0: 'rýžové chlebíčky',
      1: 'odtučněný tvaroh',
      2: 'bylinky',
    },
    steps: {
      0: 'Chlebíčky potřete tvarohem.',
      1: 'Posypte nasekanými bylinkami a jezte, dokud křupou.',
    },
  },
  snApplesauce: {
    name: 'Jablečné pyré',
    ingredients: {
      0: 'neslazené jablečné pyré',
    },
    steps: {
      0: 'Pyré dejte do malé misky.',
      1: 'Podle chuti přidejte špetku skořice.',
    },
  },
  snPineapple: {
    name: 'Kousky ananasu',
    ingredients: {
      0: 'čerstvý ananas',
    },
    steps: {
      0: 'Odkrojte slupku a tvrdý střed a zbytek nakrájejte na kousky.',
    },
  },
};
