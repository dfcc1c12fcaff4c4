export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Havermout met bessen en honing',
    ingredients: {
      0: 'havervlokken',
      1: 'melk',
      2: 'bessen',
      3: 'honing',
      4: 'zout',
    },
    steps: {
      0: 'Giet de melk over de havervlokken en voeg een snufje zout toe.',
      1: 'Laat al roerend 5 min zachtjes koken.',
      2: 'Haal van het vuur en laat 1 min indikken.',
      3: 'Schep in een kom, leg de bessen erop en besprenkel met honing.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Griekse yoghurt met granola en fruit',
    ingredients: {
      0: 'Griekse yoghurt naturel',
      1: 'granola',
      2: 'perzik of bessen',
    },
    steps: {
      0: 'Schep de yoghurt in een kom.',
      1: 'Was het fruit en snijd het in hapklare stukjes.',
      2: 'Strooi de granola over de yoghurt.',
      3: 'Leg het fruit erop en serveer terwijl de granola nog knapperig is.',
    },
  },
  bfEggsAvocado: {
    name: 'Gebakken eieren met avocado',
    ingredients: {
      0: 'eieren',
      1: 'avocado',
      2: 'olijfolie',
      3: 'zout, peper',
    },
    steps: {
      0: 'Verhit de olie in een pan op middelhoog vuur.',
      1: 'Breek de eieren erin en bak ze 3–4 min, tot het eiwit gestold is.',
      2: 'Halveer de avocado, verwijder de pit en snijd het vruchtvlees in plakjes.',
      3: 'Serveer samen met een beetje zout en peper.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omelet met kaas en spinazie',
    ingredients: {
      0: 'eieren',
      1: 'harde kaas',
      2: 'spinazie',
      3: 'boter',
      4: 'zout, peper',
    },
    steps: {
      0: 'Klop de eieren los met een snufje zout en peper.',
      1: 'Smelt de boter en bak de spinazie 1 min, tot die geslonken is.',
      2: 'Giet de eieren erbij en strooi de geraspte kaas erover.',
      3: 'Bak met het deksel op de pan 3–4 min op laag vuur en vouw dubbel.',
    },
  },
  bfCottageBerries: {
    name: 'Hüttenkäse met bessen',
    ingredients: {
      0: 'hüttenkäse 5%',
      1: 'bessen',
    },
    steps: {
      0: 'Schep de hüttenkäse in een kom.',
      1: 'Was de bessen en dep ze droog.',
      2: 'Strooi de bessen erover.',
    },
  },
  bfProteinPancakes: {
    name: 'Eiwitpannenkoekjes',
    ingredients: {
      0: 'ei',
      1: 'havervlokken',
      2: 'erwteneiwitpoeder',
      3: 'banaan',
      4: 'bakpoeder',
      5: 'olie om in te bakken',
    },
    steps: {
      0: 'Pureer het ei, de banaan en de havervlokken tot een glad beslag.',
      1: 'Meng het eiwitpoeder en bakpoeder erdoor; verdun dik beslag met water.',
      2: 'Verhit een paar druppels olie in een antiaanbakpan.',
      3: 'Bak kleine pannenkoekjes, 2 min per kant.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Avocadotoast met gepocheerd ei',
    ingredients: {
      0: 'tarwebrood',
      1: 'avocado',
      2: 'ei',
      3: 'azijn',
      4: 'citroen, zout, peper',
    },
    steps: {
      0: 'Breng water met een scheutje azijn tegen de kook aan.',
      1: 'Laat het ei erin glijden, pocheer het 3 min en schep het eruit.',
      2: 'Rooster het brood goudbruin.',
      3: 'Prak de avocado op de toast, leg het ei erop en breng op smaak.',
    },
  },
  bfChiaPudding: {
    name: 'Chiapudding met kokosmelk en bessen',
    ingredients: {
      0: 'chiazaad',
      1: 'kokosmelk',
      2: 'bessen (frambozen, blauwe bessen)',
      3: 'vanille',
    },
    steps: {
      0: 'Roer de avond van tevoren het chiazaad en de vanille door de kokosmelk.',
      1: 'Wacht 5 min en roer nog eens, zodat er geen klontjes ontstaan.',
      2: 'Dek af en zet een nacht in de koelkast.',
      3: 'Leg de bessen er vlak voor het serveren op.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Gezouten zalm met roomkaas',
    ingredients: {
      0: 'gezouten zalm',
      1: 'roomkaas',
      2: 'komkommer',
      3: 'dille',
      4: 'citroen',
    },
    steps: {
      0: 'Snijd de komkommer in dunne linten.',
      1: 'Besmeer de plakken zalm met de roomkaas.',
      2: 'Leg de komkommer erop en rol ze op.',
      3: 'Maak af met dille en een kneepje citroen.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Eiwitomelet met groenten',
    ingredients: {
      0: 'eiwitten',
      1: 'paprika',
      2: 'tomaten',
      3: 'olie',
      4: 'zout, kruiden',
    },
    steps: {
      0: 'Snijd de paprika en tomaten in blokjes.',
      1: 'Bak ze 3 min zachtjes in de olie.',
      2: 'Klop de eiwitten los met het zout en de kruiden en giet ze erbij.',
      3: 'Bak met het deksel op de pan 3–4 min, tot het net gestold is.',
    },
  },
  mnChickenSalad: {
    name: 'Gegrilde kipfilet met groene salade',
    ingredients: {
      0: 'kipfilet',
      1: 'slablaadjes',
      2: 'komkommer',
      3: 'olijfolie',
      4: 'citroen, zout, peper',
    },
    steps: {
      0: 'Dep de kip droog en bestrooi met zout en peper.',
      1: 'Gril 6–7 min per kant, tot het vocht helder is.',
      2: 'Scheur de sla en snijd de komkommer in plakjes.',
      3: 'Maak de salade aan met olie en citroen en leg de kip erop.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Kip met groenten uit de oven',
    ingredients: {
      0: 'kipfilet',
      1: 'courgette',
      2: 'paprika',
      3: 'broccoli',
      4: 'olijfolie',
      5: 'specerijen',
    },
    steps: {
      0: 'Verwarm de oven voor op 200 °C.',
      1: 'Snijd de kip en groenten in hapklare stukken.',
      2: 'Schep alles op een bakplaat om met de olie en specerijen.',
      3: 'Bak 20–25 min, tot de kip gaar is.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Zalm met broccoli',
    ingredients: {
      0: 'zalmfilet',
      1: 'broccoli',
      2: 'olijfolie',
      3: 'citroen, zout',
    },
    steps: {
      0: 'Stoom de broccoli 5–6 min, zodat die beetgaar blijft.',
      1: 'Dep de zalm droog en bestrooi beide kanten met zout.',
      2: 'Bak 3–4 min per kant in de olie.',
      3: 'Serveer met de broccoli en een kneepje citroen.',
    },
  },
  mnSteakVeg: {
    name: 'Biefstuk met gegrilde groenten',
    ingredients: {
      0: 'biefstuk',
      1: 'courgette',
      2: 'paprika',
      3: 'olijfolie',
      4: 'zout, peper, rozemarijn',
    },
    steps: {
      0: 'Dep de biefstuk droog en wrijf die in met de kruiden.',
      1: 'Verhit de olie in een pan tot die glanst.',
      2: 'Bak de biefstuk 3–4 min per kant.',
      3: 'Laat 5 min rusten. Gril intussen de gesneden groenten.',
    },
  },
  mnBeefStirfry: {
    name: 'Geroerbakt rundvlees met groenten',
    ingredients: {
      0: 'rundvlees',
      1: 'paprika',
      2: 'broccoli',
      3: 'sperziebonen',
      4: 'sojasaus',
      5: 'olie',
      6: 'knoflook, gember',
    },
    steps: {
      0: 'Snijd het rundvlees dwars op de draad in dunne reepjes.',
      1: 'Schroei het 2–3 min dicht in zeer hete olie en zet apart.',
      2: 'Roerbak de groenten 5 min; voeg de knoflook en gember toe.',
      3: 'Doe het rundvlees terug, giet de sojasaus erbij en schep 1 min om.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Kip met rijst en groenten',
    ingredients: {
      0: 'kipfilet',
      1: 'ongekookte rijst',
      2: 'paprika',
      3: 'broccoli',
      4: 'olie',
      5: 'zout, peper, kurkuma',
    },
    steps: {
      0: 'Kook de rijst in ~15 min gaar.',
      1: 'Snijd de kip in blokjes en breng op smaak.',
      2: 'Bak de kip in 6–7 min goudbruin in de olie.',
      3: 'Voeg de groenten toe, bak nog 5 min en serveer op de rijst.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Kalkoengehaktballetjes met courgette',
    ingredients: {
      0: 'kalkoengehakt',
      1: 'courgette',
      2: 'tomaten',
      3: 'olie',
      4: 'knoflook, zout, peper',
    },
    steps: {
      0: 'Kruid het gehakt; draai er balletjes van ter grootte van een walnoot.',
      1: 'Bak ze in 5–6 min rondom bruin in de olie.',
      2: 'Voeg de gesneden courgette en tomaten toe.',
      3: 'Laat met het deksel op de pan 10 min pruttelen, tot het vlees gaar is.',
    },
  },
  mnShrimpZucchini: {
    name: 'Garnalen met courgette in olijfolie',
    ingredients: {
      0: 'gepelde garnalen',
      1: 'courgette',
      2: 'olijfolie',
      3: 'knoflook',
      4: 'citroen, peterselie',
    },
    steps: {
      0: 'Snijd de courgette in halve plakken en de knoflook in dunne plakjes.',
      1: 'Verwarm de knoflook 30 sec in de olie.',
      2: 'Voeg de courgette toe en bak 4–5 min.',
      3: 'Bak de garnalen 3 min mee tot ze roze zijn en maak af met citroen en peterselie.',
    },
  },
  mnPorkCauliflower: {
    name: 'Karbonade met bloemkoolpuree',
    ingredients: {
      0: 'karbonade',
      1: 'bloemkool',
      2: 'room',
      3: 'boter',
      4: 'zout, peper, nootmuskaat',
    },
    steps: {
      0: 'Kook de bloemkool in 10–12 min zacht.',
      1: 'Giet goed af en pureer met de room, boter en nootmuskaat.',
      2: 'Kruid de karbonade en bak die 5–6 min per kant.',
      3: 'Laat 3 min rusten en serveer met de puree.',
    },
  },
  mnTunaSalad: {
    name: 'Tonijnsalade met olijfolie',
    ingredients: {
      0: 'tonijn uit blik in pekel',
      1: 'ei',
      2: 'slablaadjes',
      3: 'komkommer',
      4: 'tomaten',
      5: 'olijfolie',
      6: 'citroen',
    },
    steps: {
      0: 'Kook het ei 9 min en laat het schrikken onder koud water.',
      1: 'Scheur de sla en snijd de komkommer en tomaten klein.',
      2: 'Laat de tonijn uitlekken en trek die in vlokken uiteen.',
      3: 'Meng alles, snijd het ei in vieren en maak aan met olie en citroen.',
    },
  },
  mnCaesarChicken: {
    name: 'Caesarsalade met kip zonder croutons',
    ingredients: {
      0: 'kipfilet',
      1: 'romaine sla',
      2: 'parmezaan',
      3: 'caesardressing',
      4: 'zout, peper',
    },
    steps: {
      0: 'Kruid de kip en gril 6–7 min per kant.',
      1: 'Laat 5 min rusten en snijd in reepjes.',
      2: 'Scheur de sla boven een grote kom.',
      3: 'Voeg de kip toe, besprenkel met dressing en rasp de parmezaan erover.',
    },
  },
  mnCodQuinoa: {
    name: 'Kabeljauw met quinoa en groenten',
    ingredients: {
      0: 'kabeljauwfilet',
      1: 'quinoa',
      2: 'courgette',
      3: 'kerstomaten',
      4: 'olijfolie',
      5: 'citroen, dille',
    },
    steps: {
      0: 'Spoel de quinoa af en laat die in 15 min luchtig koken.',
      1: 'Bak de gesneden courgette en de tomaten 5 min zachtjes in de olie.',
      2: 'Leg de kabeljauw erop en stoom 7–8 min met het deksel op de pan.',
      3: 'Serveer op de quinoa met citroen en dille.',
    },
  },
  mnTurkeyChili: {
    name: 'Chili met kalkoen en bonen',
    ingredients: {
      0: 'kalkoengehakt',
      1: 'gekookte rode bonen',
      2: 'tomaten',
      3: 'ui',
      4: 'olie',
      5: 'paprikapoeder, komijn, chilipoeder',
    },
    steps: {
      0: 'Snipper de ui en bak die 3 min zachtjes in de olie.',
      1: 'Voeg het gehakt toe en bak het in 5 min rul en bruin.',
      2: 'Roer de specerijen, gesneden tomaten en bonen erdoor.',
      3: 'Laat 15 min pruttelen en roer af en toe.',
    },
  },
  mnTofuRice: {
    name: 'Tofu met rijst en groenten',
    ingredients: {
      0: 'tofu',
      1: 'ongekookte rijst',
      2: 'paprika',
      3: 'broccoli',
      4: 'olie',
      5: 'sojasaus',
    },
    steps: {
      0: 'Kook de rijst in ~15 min gaar.',
      1: 'Druk het vocht uit de tofu en snijd die in blokjes.',
      2: 'Bak de tofu in 5–6 min rondom goudbruin in de olie.',
      3: 'Voeg de groenten en sojasaus toe en roerbak nog 4 min.',
    },
  },
  mnLentilSoup: {
    name: 'Linzensoep met groenten',
    ingredients: {
      0: 'rode linzen',
      1: 'wortel',
      2: 'bleekselderij',
      3: 'ui',
      4: 'olie',
      5: 'water',
      6: 'komijn, zout, peper',
    },
    steps: {
      0: 'Snijd de wortel, bleekselderij en ui fijn.',
      1: 'Bak ze 5 min zachtjes in de olie met de komijn.',
      2: 'Spoel de linzen af en voeg ze met het water toe.',
      3: 'Laat 15 min pruttelen, tot de linzen uiteenvallen, en breng op smaak.',
    },
  },
  mnChickpeaCurry: {
    name: 'Kikkererwtencurry met rijst',
    ingredients: {
      0: 'gekookte kikkererwten',
      1: 'ongekookte rijst',
      2: 'kokosmelk',
      3: 'tomaten',
      4: 'ui',
      5: 'kerriepoeder, zout',
    },
    steps: {
      0: 'Kook de rijst in 15 min gaar.',
      1: 'Smoor de gesnipperde ui in een beetje van de kokosmelk.',
      2: 'Voeg het kerriepoeder, de kikkererwten, tomaten en rest van de kokosmelk toe.',
      3: 'Laat 10 min pruttelen, voeg zout toe en schep over de rijst.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer met spinazie en rijst',
    ingredients: {
      0: 'paneer',
      1: 'spinazie',
      2: 'ongekookte rijst',
      3: 'room',
      4: 'olie',
      5: 'garam masala, gember',
    },
    steps: {
      0: 'Kook de rijst in 15 min gaar.',
      1: 'Snijd de paneer in blokjes en bak ze in 3–4 min goudbruin in de olie.',
      2: 'Voeg de spinazie, gember en garam masala toe en laat alles slinken.',
      3: 'Roer de room erdoor, warm even door en serveer met de rijst.',
    },
  },
  mnBurritoBowl: {
    name: 'Burritobowl met bonen en groenten',
    ingredients: {
      0: 'gekookte zwarte bonen',
      1: 'ongekookte rijst',
      2: 'mais',
      3: 'tomaten',
      4: 'avocado',
      5: 'limoen, koriander, zout',
    },
    steps: {
      0: 'Kook de rijst 12 min en maak die los met een vork.',
      1: 'Verwarm de bonen en mais samen 3 min.',
      2: 'Snijd de tomaten en avocado in blokjes en meng met limoen en zout.',
      3: 'Schik alles op de rijst en bestrooi met koriander.',
    },
  },
  mnMushroomRisotto: {
    name: 'Paddenstoelenrisotto',
    ingredients: {
      0: 'arboriorijst',
      1: 'paddenstoelen',
      2: 'parmezaan',
      3: 'boter',
      4: 'ui',
      5: 'groentebouillon',
    },
    steps: {
      0: 'Snipper de ui en bak die zacht in de helft van de boter.',
      1: 'Voeg de gesneden paddenstoelen toe en bak ze bruin.',
      2: 'Roer de droge rijst erdoor en bak 1 min mee.',
      3: 'Voeg al roerend in ~18 min lepel voor lepel de hete bouillon toe.',
      4: 'Schep de parmezaan en de rest van de boter erdoor en laat even rusten.',
    },
  },
  mnEggplantFeta: {
    name: 'Aubergine met feta uit de oven',
    ingredients: {
      0: 'aubergine',
      1: 'tomaten',
      2: 'feta',
      3: 'olijfolie',
      4: 'knoflook, oregano',
    },
    steps: {
      0: 'Verwarm de oven voor op 200 °C.',
      1: 'Snijd de aubergine en tomaten in plakken.',
      2: 'Leg ze in lagen in een ovenschaal met de olie, knoflook en oregano.',
      3: 'Bak 20 min; verkruimel de feta erover en bak nog 5 min.',
    },
  },
  mnHalloumiSalad: {
    name: 'Salade met gegrilde halloumi',
    ingredients: {
      0: 'halloumi',
      1: 'slablaadjes',
      2: 'komkommer',
      3: 'tomaten',
      4: 'olijfolie',
      5: 'citroen, munt',
    },
    steps: {
      0: 'Snijd de halloumi in plakken van ongeveer een centimeter dik.',
      1: 'Gril ze 2 min per kant, tot ze goudbruin zijn.',
      2: 'Scheur de sla en snijd de komkommer en tomaten klein.',
      3: 'Maak de salade aan met olie, citroen en munt en leg de warme kaas erop.',
    },
  },
  snNutMix: {
    name: 'Gemengde noten',
    ingredients: {
      0: 'noten (amandelen, walnoten, cashewnoten)',
    },
    steps: {
      0: 'Weeg de portie af.',
      1: 'Rooster de noten eventueel in een droge pan voor meer smaak.',
    },
  },
  snCottageCucumber: {
    name: 'Hüttenkäse met komkommer',
    ingredients: {
      0: 'hüttenkäse 5%',
      1: 'komkommer',
      2: 'dille',
      3: 'zout, peper',
    },
    steps: {
      0: 'Snijd de komkommer in blokjes.',
      1: 'Roer de komkommer door de hüttenkäse.',
      2: 'Breng op smaak met dille, zout en peper.',
    },
  },
  snYogurtHoney: {
    name: 'Griekse yoghurt met honing',
    ingredients: {
      0: 'Griekse yoghurt naturel',
      1: 'honing',
    },
    steps: {
      0: 'Schep de yoghurt in een kom.',
      1: 'Sprenkel de honing erover.',
    },
  },
  snBoiledEggs: {
    name: 'Gekookte eieren',
    ingredients: {
      0: 'eieren',
      1: 'zout',
    },
    steps: {
      0: 'Laat de eieren in zacht kokend water zakken en kook ze 8–9 min.',
      1: 'Laat ze schrikken onder koud stromend water.',
      2: 'Pel ze en bestrooi met een beetje zout.',
    },
  },
  snCheeseCubes: {
    name: 'Kaasblokjes',
    ingredients: {
      0: 'harde kaas',
    },
    steps: {
      0: 'Snijd de kaas in blokjes van 1 cm.',
      1: 'Laat ze op temperatuur komen voor een vollere smaak.',
    },
  },
  snCapreseSkewers: {
    name: 'Caprese-spiesjes',
    ingredients: {
      0: 'minimozzarella',
      1: 'kerstomaten',
      2: 'basilicum',
      3: 'olijfolie',
    },
    steps: {
      0: 'Laat de mozzarella uitlekken en was de tomaten.',
      1: 'Rijg ze aan spiesjes met de basilicumblaadjes ertussen.',
      2: 'Besprenkel met de olijfolie.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Komkommerbootjes met tonijn',
    ingredients: {
      0: 'komkommer',
      1: 'tonijn uit blik in pekel',
      2: 'Griekse yoghurt naturel',
      3: 'roomkaas',
      4: 'citroen, peper',
    },
    steps: {
      0: 'Halveer de komkommer in de lengte en schep de zaadjes eruit.',
      1: 'Laat de tonijn goed uitlekken.',
      2: 'Prak de tonijn met de yoghurt, roomkaas, citroen en peper.',
      3: 'Schep de vulling in de komkommerhelften.',
    },
  },
  snHummusVeg: {
    name: 'Hummus met groentesticks',
    ingredients: {
      0: 'hummus',
      1: 'wortel',
      2: 'komkommer',
      3: 'paprika',
    },
    steps: {
      0: 'Schil de wortel en was de andere groenten.',
      1: 'Snijd alles in vingerlange reepjes.',
      2: 'Serveer met de hummus als dip.',
    },
  },
  snBerriesCream: {
    name: 'Bessen met slagroom',
    ingredients: {
      0: 'bessen',
      1: 'slagroom 33%',
      2: 'vanille',
    },
    steps: {
      0: 'Klop de koude slagroom met de vanille in ~2 min stijf.',
      1: 'Was de bessen en dep ze voorzichtig droog.',
      2: 'Schep de slagroom over de bessen.',
    },
  },
  snBeefJerky: {
    name: 'Beef jerky',
    ingredients: {
      0: 'beef jerky',
    },
    steps: {
      0: 'Weeg de portie af. Lekker met een glas water.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamame in de peul',
      1: 'zout',
    },
    steps: {
      0: 'Kook de peulen 4–5 min, tot de boontjes gaar zijn.',
      1: 'Giet af en bestrooi met een beetje zout.',
      2: 'Druk de boontjes eruit om ze te eten. Laat de peulen liggen.',
    },
  },
  snBanana: {
    name: 'Banaan',
    ingredients: {
      0: 'banaan',
    },
    steps: {
      0: 'Pel de banaan en eet hem zo op: hoe rijper, hoe zoeter.',
    },
  },
  snDarkChocolate: {
    name: 'Pure chocolade 85%',
    ingredients: {
      0: 'pure chocolade 85%',
    },
    steps: {
      0: 'Breek de portie af en laat langzaam smelten in de mond.',
    },
  },
  snApplePeanut: {
    name: 'Appel met pindakaas',
    ingredients: {
      0: 'appel',
      1: 'pindakaas',
    },
    steps: {
      0: 'Was de appel en verwijder het klokhuis.',
      1: 'Snijd de appel in partjes.',
      2: 'Dip de partjes in de pindakaas.',
    },
  },
  snRiceCakesCottage: {
    name: 'Rijstwafels met hüttenkäse',
    ingredients: {
      0: 'rijstwafels',
      1: 'magere hüttenkäse',
      2: 'kruiden',
    },
    steps: {
      0: 'Besmeer de rijstwafels met de hüttenkäse.',
      1: 'Bestrooi met gehakte kruiden en eet ze op terwijl de wafels knapperig zijn.',
    },
  },
  snApplesauce: {
    name: 'Appelmoes',
    ingredients: {
      0: 'ongezoete appelmoes',
    },
    steps: {
      0: 'Schep de appelmoes in een schaaltje.',
      1: 'Voeg eventueel een snufje kaneel toe.',
    },
  },
  snPineapple: {
    name: 'Stukjes ananas',
    ingredients: {
      0: 'verse ananas',
    },
    steps: {
      0: 'Verwijder de schil en de harde kern en snijd de rest in stukjes.',
    },
  },
};
