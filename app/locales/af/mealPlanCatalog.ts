export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Hawermout met bessies en heuning',
    ingredients: {
      0: 'hawermoutvlokkies',
      1: 'melk',
      2: 'bessies',
      3: 'heuning',
      4: 'sout',
    },
    steps: {
      0: "Gooi die melk oor die hawermout en voeg 'n knippie sout by.",
      1: 'Kook 5 min oor lae hitte terwyl jy roer.',
      2: 'Haal dit van die hitte af en laat dit 1 min verdik.',
      3: "Skep dit in 'n bakkie, voeg die bessies by en drup heuning oor.",
    },
  },
  bfGreekYogurtGranola: {
    name: 'Griekse jogurt met granola en vrugte',
    ingredients: {
      0: 'gewone Griekse jogurt',
      1: 'granola',
      2: 'perske of bessies',
    },
    steps: {
      0: "Skep die jogurt in 'n bakkie.",
      1: 'Spoel die vrugte af en sny dit in happiegrootte stukke.',
      2: 'Strooi die granola oor die jogurt.',
      3: 'Voeg die vrugte by en sit voor terwyl die granola nog bros is.',
    },
  },
  bfEggsAvocado: {
    name: 'Gebakte eiers met avokado',
    ingredients: {
      0: 'eiers',
      1: 'avokado',
      2: 'olyfolie',
      3: 'sout, peper',
    },
    steps: {
      0: "Verhit die olie in 'n pan oor medium hitte.",
      1: 'Breek die eiers in en bak dit 3–4 min, tot die wit gestol het.',
      2: 'Halveer die avokado, haal die pit uit en sny die vleis in skywe.',
      3: "Sit saam voor met 'n bietjie sout en peper.",
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omelet met kaas en spinasie',
    ingredients: {
      0: 'eiers',
      1: 'harde kaas',
      2: 'spinasie',
      3: 'botter',
      4: 'sout, peper',
    },
    steps: {
      0: "Klits die eiers met 'n knippie sout en peper.",
      1: 'Smelt die botter en soteer die spinasie 1 min, tot dit verlep.',
      2: 'Gooi die eiers in en strooi die gerasperde kaas oor.',
      3: 'Bedek, bak 3–4 min oor lae hitte en vou dit dan in die helfte.',
    },
  },
  bfCottageBerries: {
    name: 'Maaskaas met bessies',
    ingredients: {
      0: 'maaskaas 5%',
      1: 'bessies',
    },
    steps: {
      0: "Skep die maaskaas in 'n bakkie.",
      1: 'Spoel die bessies af en druk dit droog.',
      2: 'Strooi die bessies bo-oor.',
    },
  },
  bfProteinPancakes: {
    name: 'Proteïenpannekoeke',
    ingredients: {
      0: 'eier',
      1: 'hawermoutvlokkies',
      2: 'ertjieproteïenpoeier',
      3: 'piesang',
      4: 'bakpoeier',
      5: 'olie vir bak',
    },
    steps: {
      0: "Meng die eier, piesang en hawermout in 'n menger tot glad.",
      1: 'Roer die proteïen en bakpoeier in; verdun met water as dit styf is.',
      2: "Verhit 'n paar druppels olie in 'n kleefvrye pan.",
      3: 'Bak klein pannekoeke 2 min per kant.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Avokado-roosterbrood met geposjeerde eier',
    ingredients: {
      0: 'koringbrood',
      1: 'avokado',
      2: 'eier',
      3: 'asyn',
      4: 'suurlemoen, sout, peper',
    },
    steps: {
      0: "Laat water met 'n skeut asyn liggies prut.",
      1: 'Laat die eier in die water gly, posjeer dit 3 min en skep dit uit.',
      2: 'Rooster die brood tot goudbruin.',
      3: 'Druk die avokado op die roosterbrood fyn, sit die eier op en geur.',
    },
  },
  bfChiaPudding: {
    name: 'Chiapoeding met klappermelk en bessies',
    ingredients: {
      0: 'chia sade',
      1: 'klappermelk',
      2: 'bessies (frambose, bloubessies)',
      3: 'vanielje',
    },
    steps: {
      0: 'Die vorige aand: roer die chia sade en vanielje by die klappermelk in.',
      1: 'Wag 5 min en roer weer, sodat geen klonte vorm nie.',
      2: 'Bedek en verkoel oornag.',
      3: 'Sit die bessies op net voor jy dit voorsit.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Gedroogde salm met roomkaas',
    ingredients: {
      0: 'gedroogde salm',
      1: 'roomkaas',
      2: 'komkommer',
      3: 'dille',
      4: 'suurlemoen',
    },
    steps: {
      0: 'Sny die komkommer in dun linte.',
      1: 'Smeer die roomkaas op die salmskywe.',
      2: 'Sit die komkommer bo-op en rol dit op.',
      3: "Rond af met dille en 'n bietjie suurlemoensap.",
    },
  },
  bfEggWhiteOmelette: {
    name: 'Eierwitomelet met groente',
    ingredients: {
      0: 'eierwitte',
      1: 'soetrissie',
      2: 'tamaties',
      3: 'olie',
      4: 'sout, kruie',
    },
    steps: {
      0: 'Sny die soetrissie en tamaties in blokkies.',
      1: 'Braai dit 3 min in die olie tot sag.',
      2: 'Klits die eierwitte met die sout en kruie en gooi dit in.',
      3: 'Bedek en bak 3–4 min, tot dit net gestol het.',
    },
  },
  mnChickenSalad: {
    name: 'Geroosterde hoenderborsie met groen slaai',
    ingredients: {
      0: 'hoenderborsie',
      1: 'slaaiblare',
      2: 'komkommer',
      3: 'olyfolie',
      4: 'suurlemoen, sout, peper',
    },
    steps: {
      0: 'Druk die hoender droog en geur dit met sout en peper.',
      1: 'Rooster 6–7 min per kant, tot die sappe helder uitloop.',
      2: 'Skeur die blare en sny die komkommer in skywe.',
      3: 'Meng die slaai met olie en suurlemoensap en sit die hoender bo-op.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Gebakte hoender met groente',
    ingredients: {
      0: 'hoenderborsie',
      1: 'courgette',
      2: 'soetrissie',
      3: 'broccoli',
      4: 'olyfolie',
      5: 'speserye',
    },
    steps: {
      0: 'Voorverhit die oond tot 200°C.',
      1: 'Sny die hoender en groente in happiegrootte stukke.',
      2: "Meng alles met die olie en speserye op 'n bakplaat.",
      3: 'Bak 20–25 min, tot die hoender deurgaar is.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Salm met broccoli',
    ingredients: {
      0: 'salmfilet',
      1: 'broccoli',
      2: 'olyfolie',
      3: 'suurlemoen, sout',
    },
    steps: {
      0: "Stoom die broccoli 5–6 min, sodat dit nog 'n bietjie byt het.",
      1: 'Druk die salm droog en sout dit aan albei kante.',
      2: 'Braai dit 3–4 min per kant in die olie.',
      3: "Sit voor met die broccoli en 'n bietjie suurlemoensap.",
    },
  },
  mnSteakVeg: {
    name: 'Steak met geroosterde groente',
    ingredients: {
      0: 'biefstuk',
      1: 'courgette',
      2: 'soetrissie',
      3: 'olyfolie',
      4: 'sout, peper, roosmaryn',
    },
    steps: {
      0: 'Druk die biefstuk droog en vryf dit met die geurmiddels in.',
      1: "Verhit die olie in 'n pan tot dit blink.",
      2: 'Braai die biefstuk 3–4 min per kant.',
      3: 'Laat dit 5 min rus. Rooster intussen die gesnyde groente.',
    },
  },
  mnBeefStirfry: {
    name: 'Roerbraai-beesvleis met groente',
    ingredients: {
      0: 'beesvleis',
      1: 'soetrissie',
      2: 'broccoli',
      3: 'groenbone',
      4: 'sojasous',
      5: 'olie',
      6: 'knoffel, gemmer',
    },
    steps: {
      0: 'Sny die beesvleis dwars oor die draad in dun repe.',
      1: 'Verseël dit 2–3 min in baie warm olie en sit dit eenkant.',
      2: 'Roerbraai die groente 5 min; voeg die knoffel en gemmer by.',
      3: 'Sit die vleis terug, gooi die sojasous by en meng 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Hoender met rys en groente',
    ingredients: {
      0: 'hoenderborsie',
      1: 'ongekookte rys',
      2: 'soetrissie',
      3: 'broccoli',
      4: 'olie',
      5: 'sout, peper, borrie',
    },
    steps: {
      0: 'Kook die rys ~15 min, tot sag.',
      1: 'Sny die hoender in blokkies en geur dit.',
      2: 'Braai dit 6–7 min in die olie, tot goudbruin.',
      3: 'Voeg die groente by, braai nog 5 min en sit op die rys voor.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Kalkoen frikkadelle met zucchini',
    ingredients: {
      0: 'kalkoenmaalvleis',
      1: 'courgette',
      2: 'tamaties',
      3: 'olie',
      4: 'knoffel, sout, peper',
    },
    steps: {
      0: 'Geur die maalvleis; rol dit in balletjies so groot soos okkerneute.',
      1: 'Verbruin dit 5–6 min in die olie en draai dit gereeld.',
      2: 'Voeg die gesnyde courgette en gekapte tamaties by.',
      3: 'Bedek en prut 10 min, tot die vleis deurgaar is.',
    },
  },
  mnShrimpZucchini: {
    name: 'Garnale met zucchini in olyfolie',
    ingredients: {
      0: 'afgedopte garnale',
      1: 'courgette',
      2: 'olyfolie',
      3: 'knoffel',
      4: 'suurlemoen, pietersielie',
    },
    steps: {
      0: 'Sny die courgette in halfmane en die knoffel in dun skyfies.',
      1: 'Verhit die knoffel 30 sek in die olie.',
      2: 'Voeg die courgette by en braai 4–5 min.',
      3: 'Voeg die garnale by, braai 3 min tot pienk en rond af met suurlemoen en pietersielie.',
    },
  },
  mnPorkCauliflower: {
    name: 'Varktjop met blomkoolmash',
    ingredients: {
      0: 'varktjop',
      1: 'blomkool',
      2: 'room',
      3: 'botter',
      4: 'sout, peper, neutmuskaat',
    },
    steps: {
      0: 'Kook die blomkool 10–12 min, tot sag.',
      1: 'Dreineer dit goed en maak dit fyn met die room, botter en neutmuskaat.',
      2: 'Geur die tjop en braai dit 5–6 min per kant.',
      3: 'Laat dit 3 min rus en sit dit saam met die blomkoolmash voor.',
    },
  },
  mnTunaSalad: {
    name: 'Tuna slaai met olyfolie',
    ingredients: {
      0: 'ingemaakte tuna in pekel',
      1: 'eier',
      2: 'slaaiblare',
      3: 'komkommer',
      4: 'tamaties',
      5: 'olyfolie',
      6: 'suurlemoen',
    },
    steps: {
      0: 'Kook die eier 9 min en koel dit onder koue water af.',
      1: 'Skeur die blare en kap die komkommer en tamaties.',
      2: 'Dreineer die tuna en breek dit in vlokkies.',
      3: 'Meng alles, sny die eier in kwarte en sprinkel olie en suurlemoensap oor.',
    },
  },
  mnCaesarChicken: {
    name: 'Hoender-Caesarslaai sonder croutons',
    ingredients: {
      0: 'hoenderborsie',
      1: 'romaine blaarslaai',
      2: 'parmesaankaas',
      3: 'caesar dressing',
      4: 'sout, peper',
    },
    steps: {
      0: 'Geur die hoender en rooster dit 6–7 min per kant.',
      1: 'Laat dit 5 min rus en sny dit in repe.',
      2: "Skeur die blaarslaai in 'n groot bak.",
      3: 'Voeg die hoender by, drup die dressing oor en rasper die parmesaankaas bo-op.',
    },
  },
  mnCodQuinoa: {
    name: 'Kabeljou met quinoa en groente',
    ingredients: {
      0: 'kabeljoufilet',
      1: 'quinoa',
      2: 'courgette',
      3: 'kersietamaties',
      4: 'olyfolie',
      5: 'suurlemoen, dille',
    },
    steps: {
      0: 'Spoel die quinoa af en prut dit 15 min, tot dit donsig is.',
      1: 'Braai die gesnyde courgette en die tamaties 5 min in die olie tot sag.',
      2: 'Sit die kabeljou bo-op, bedek en stoom 7–8 min.',
      3: 'Sit op die quinoa voor, met suurlemoen en dille.',
    },
  },
  mnTurkeyChili: {
    name: 'Kalkoen-chili met bone',
    ingredients: {
      0: 'kalkoenmaalvleis',
      1: 'rooi bone, gaar',
      2: 'tamaties',
      3: 'ui',
      4: 'olie',
      5: 'paprika, komyn, brandrissie',
    },
    steps: {
      0: 'Kap die ui en braai dit 3 min in die olie tot sag.',
      1: 'Voeg die maalvleis by en verbruin dit 5 min terwyl jy dit losmaak.',
      2: 'Roer die speserye, gekapte tamaties en bone in.',
      3: 'Prut 15 min en roer af en toe.',
    },
  },
  mnTofuRice: {
    name: 'Tofu met rys en groente',
    ingredients: {
      0: 'tofu',
      1: 'ongekookte rys',
      2: 'soetrissie',
      3: 'broccoli',
      4: 'olie',
      5: 'sojasous',
    },
    steps: {
      0: 'Kook die rys ~15 min, tot sag.',
      1: 'Druk die tofu droog en sny dit in blokkies.',
      2: 'Braai dit 5–6 min in die olie, tot oral goudbruin.',
      3: 'Voeg die groente en sojasous by en roerbraai nog 4 min.',
    },
  },
  mnLentilSoup: {
    name: 'Lensiesop met groente',
    ingredients: {
      0: 'rooi lensies',
      1: 'wortel',
      2: 'seldery',
      3: 'ui',
      4: 'olie',
      5: 'water',
      6: 'komyn, sout, peper',
    },
    steps: {
      0: 'Kap die wortel, seldery en ui fyn.',
      1: 'Braai dit 5 min saam met die komyn in die olie tot sag.',
      2: 'Spoel die lensies af en voeg dit saam met die water by.',
      3: 'Prut 15 min, tot die lensies uitmekaarval, en geur.',
    },
  },
  mnChickpeaCurry: {
    name: 'Kekerertjie-kerrie met rys',
    ingredients: {
      0: 'kekerertjies, gaar',
      1: 'ongekookte rys',
      2: 'klappermelk',
      3: 'tamaties',
      4: 'ui',
      5: 'kerriepoeier, sout',
    },
    steps: {
      0: 'Kook die rys 15 min, tot sag.',
      1: "Maak die gekapte ui sag in 'n bietjie van die klappermelk.",
      2: 'Voeg die kerriepoeier, kekerertjies, tamaties en die res van die klappermelk by.',
      3: 'Prut 10 min, voeg sout by en skep oor die rys.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer met spinasie en rys',
    ingredients: {
      0: 'paneer',
      1: 'spinasie',
      2: 'ongekookte rys',
      3: 'room',
      4: 'olie',
      5: 'garam masala, gemmer',
    },
    steps: {
      0: 'Kook die rys 15 min, tot sag.',
      1: 'Sny die paneer in blokkies en braai dit 3–4 min in die olie, tot goudbruin.',
      2: 'Voeg die spinasie, gemmer en garam masala by en laat alles verlep.',
      3: 'Roer die room in, verhit dit deur en sit saam met die rys voor.',
    },
  },
  mnBurritoBowl: {
    name: 'Burrito bak met bone en groente',
    ingredients: {
      0: 'swart bone, gaar',
      1: 'ongekookte rys',
      2: 'mielies',
      3: 'tamaties',
      4: 'avokado',
      5: 'lemmetjie, koljander, sout',
    },
    steps: {
      0: "Kook die rys 12 min en maak dit met 'n vurk los.",
      1: 'Verhit die bone en mielies 3 min saam.',
      2: 'Sny die tamaties en avokado in blokkies en meng dit met lemmetjiesap en sout.',
      3: 'Rangskik alles op die rys en strooi koljander oor.',
    },
  },
  mnMushroomRisotto: {
    name: 'Sampioen risotto',
    ingredients: {
      0: 'arborio rys',
      1: 'sampioene',
      2: 'parmesaankaas',
      3: 'botter',
      4: 'ui',
      5: 'groenteaftreksel',
    },
    steps: {
      0: 'Kap die ui en maak dit sag in die helfte van die botter.',
      1: 'Voeg die gesnyde sampioene by en braai tot dit verbruin.',
      2: 'Roer die droë rys in en rooster dit 1 min.',
      3: "Voeg warm aftreksel by, 'n skeplepel op 'n slag, en roer vir ~18 min.",
      4: 'Vou die parmesaankaas en die res van die botter in en laat dit kort rus.',
    },
  },
  mnEggplantFeta: {
    name: 'Gebakte eiervrug met feta',
    ingredients: {
      0: 'eiervrug',
      1: 'tamaties',
      2: 'feta',
      3: 'olyfolie',
      4: 'knoffel, origanum',
    },
    steps: {
      0: 'Voorverhit die oond tot 200°C.',
      1: 'Sny die eiervrug en tamaties in skywe.',
      2: "Pak dit in lae in 'n oondbak met die olie, knoffel en origanum.",
      3: 'Bak 20 min; krummel die feta oor en bak nog 5 min.',
    },
  },
  mnHalloumiSalad: {
    name: 'Slaai met geroosterde halloumi',
    ingredients: {
      0: 'halloumi',
      1: 'slaaiblare',
      2: 'komkommer',
      3: 'tamaties',
      4: 'olyfolie',
      5: 'suurlemoen, kruisement',
    },
    steps: {
      0: "Sny die halloumi in skywe van omtrent 'n sentimeter dik.",
      1: 'Rooster dit 2 min per kant, tot goudbruin.',
      2: 'Skeur die blare en kap die komkommer en tamaties.',
      3: 'Meng met olie, suurlemoensap en kruisement en sit die warm kaas bo-op.',
    },
  },
  snNutMix: {
    name: 'Neutemengsel',
    ingredients: {
      0: 'neute (amandels, okkerneute, kasjoeneute)',
    },
    steps: {
      0: 'Meet jou porsie af.',
      1: "As jy wil, rooster dit in 'n droë pan vir meer smaak.",
    },
  },
  snCottageCucumber: {
    name: 'Maaskaas met komkommer',
    ingredients: {
      0: 'maaskaas 5%',
      1: 'komkommer',
      2: 'dille',
      3: 'sout, peper',
    },
    steps: {
      0: 'Sny die komkommer in blokkies.',
      1: 'Roer dit by die maaskaas in.',
      2: 'Geur met dille, sout en peper.',
    },
  },
  snYogurtHoney: {
    name: 'Griekse jogurt met heuning',
    ingredients: {
      0: 'gewone Griekse jogurt',
      1: 'heuning',
    },
    steps: {
      0: "Skep die jogurt in 'n bakkie.",
      1: 'Drup die heuning bo-oor.',
    },
  },
  snBoiledEggs: {
    name: 'Gekookte eiers',
    ingredients: {
      0: 'eiers',
      1: 'sout',
    },
    steps: {
      0: 'Sit die eiers in water wat prut en kook dit 8–9 min.',
      1: 'Koel dit onder koue lopende water af.',
      2: "Dop dit af en strooi 'n bietjie sout oor.",
    },
  },
  snCheeseCubes: {
    name: 'Kaasblokkies',
    ingredients: {
      0: 'harde kaas',
    },
    steps: {
      0: 'Sny die kaas in 1 cm-blokkies.',
      1: "Laat dit 'n rukkie buite die yskas staan vir 'n voller smaak.",
    },
  },
  snCapreseSkewers: {
    name: 'Caprese spiese',
    ingredients: {
      0: 'mini mozzarella',
      1: 'kersietamaties',
      2: 'basiliekruid',
      3: 'olyfolie',
    },
    steps: {
      0: 'Dreineer die mozzarella en spoel die tamaties af.',
      1: 'Ryg dit op spiese in met die basiliekruidblare tussenin.',
      2: 'Drup die olyfolie oor.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Tuna komkommer bote',
    ingredients: {
      0: 'komkommer',
      1: 'ingemaakte tuna in pekel',
      2: 'gewone Griekse jogurt',
      3: 'roomkaas',
      4: 'suurlemoen, peper',
    },
    steps: {
      0: 'Halveer die komkommer in die lengte en skep die pitte uit.',
      1: 'Dreineer die tuna goed.',
      2: 'Druk dit fyn met die jogurt, roomkaas, suurlemoen en peper.',
      3: 'Skep die vulsel in die komkommerhelftes.',
    },
  },
  snHummusVeg: {
    name: 'Hummus met groentestokkies',
    ingredients: {
      0: 'hummus',
      1: 'wortel',
      2: 'komkommer',
      3: 'soetrissie',
    },
    steps: {
      0: 'Skil die wortel en spoel die ander groente af.',
      1: 'Sny alles in vingerlange stokkies.',
      2: 'Sit saam met die hummus voor om in te doop.',
    },
  },
  snBerriesCream: {
    name: 'Bessies met slagroom',
    ingredients: {
      0: 'bessies',
      1: 'suiwel slagroom met 33% vet',
      2: 'vanielje',
    },
    steps: {
      0: 'Klop die koue room ~2 min met die vanielje.',
      1: 'Spoel die bessies af en druk dit saggies droog.',
      2: 'Skep die room oor die bessies.',
    },
  },
  snBeefJerky: {
    name: 'Bees jerky',
    ingredients: {
      0: 'bees jerky',
    },
    steps: {
      0: "Meet jou porsie af. Dis die lekkerste met 'n glas water.",
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamame peule',
      1: 'sout',
    },
    steps: {
      0: 'Kook die peule 4–5 min, tot die bone sag is.',
      1: "Dreineer en strooi 'n bietjie sout oor.",
      2: 'Druk die bone uit om dit te eet; los die peule.',
    },
  },
  snBanana: {
    name: 'Piesang',
    ingredients: {
      0: 'piesang',
    },
    steps: {
      0: 'Skil dit en eet dit net so: hoe ryper, hoe soeter.',
    },
  },
  snDarkChocolate: {
    name: 'Donker sjokolade 85%',
    ingredients: {
      0: 'donker sjokolade 85%',
    },
    steps: {
      0: 'Breek jou porsie af en laat dit stadig smelt.',
    },
  },
  snApplePeanut: {
    name: 'Appel met grondboontjiebotter',
    ingredients: {
      0: 'appel',
      1: 'grondboontjiebotter',
    },
    steps: {
      0: 'Spoel die appel af en sny die kern uit.',
      1: 'Sny dit in skywe.',
      2: 'Doop die skywe in die grondboontjiebotter.',
    },
  },
  snRiceCakesCottage: {
    name: 'Ryskoekies met maaskaas',
    ingredients: {
      0: 'ryskoekies',
      1: 'vetvrye maaskaas',
      2: 'kruie',
    },
    steps: {
      0: 'Smeer die maaskaas op die ryskoekies.',
      1: 'Strooi gekapte kruie bo-oor en eet terwyl die koekies bros is.',
    },
  },
  snApplesauce: {
    name: 'Appelmoes',
    ingredients: {
      0: 'onversoete appelmoes',
    },
    steps: {
      0: "Skep die appelmoes in 'n klein bakkie.",
      1: "Voeg 'n knippie kaneel by as jy wil.",
    },
  },
  snPineapple: {
    name: 'Pynappelstukke',
    ingredients: {
      0: 'vars pynappel',
    },
    steps: {
      0: 'Sny die skil en kern weg en die res in stukke.',
    },
  },
};
