export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Havregrød med bær og honning',
    ingredients: {
      0: 'havregryn',
      1: 'mælk',
      2: 'bær',
      3: 'honning',
      4: 'salt',
    },
    steps: {
      0: 'Hæld mælken over havregrynene, og tilsæt en knivspids salt.',
      1: 'Kog ved svag varme i 5 min under omrøring.',
      2: 'Tag gryden af varmen, og lad grøden tykne i 1 min.',
      3: 'Kom havregrøden i en skål. Læg bærrene på, og hæld lidt honning over.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Græsk yoghurt med granola og frugt',
    ingredients: {
      0: 'græsk yoghurt naturel',
      1: 'granola',
      2: 'fersken eller bær',
    },
    steps: {
      0: 'Kom yoghurten i en skål.',
      1: 'Skyl frugten, og skær den i mundrette stykker.',
      2: 'Drys granolaen over yoghurten.',
      3: 'Tilsæt frugten, og server, mens granolaen stadig er sprød.',
    },
  },
  bfEggsAvocado: {
    name: 'Spejlæg med avocado',
    ingredients: {
      0: 'æg',
      1: 'avocado',
      2: 'olivenolie',
      3: 'salt, peber',
    },
    steps: {
      0: 'Varm olien på en pande ved middel varme.',
      1: 'Slå æggene ud på panden, og steg dem i 3-4 minutter, til hviderne er stivnet.',
      2: 'Halver avocadoen, fjern stenen, og skær kødet i skiver.',
      3: 'Server sammen med lidt salt og peber.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omelet med ost og spinat',
    ingredients: {
      0: 'æg',
      1: 'fast ost',
      2: 'spinat',
      3: 'smør',
      4: 'salt, peber',
    },
    steps: {
      0: 'Pisk æggene med en knivspids salt og peber.',
      1: 'Smelt smørret, og sauter spinaten i 1 min, til den falder sammen.',
      2: 'Hæld æggene over, og drys med revet ost.',
      3: 'Læg låg på, steg ved svag varme i 3-4 minutter, og fold så omeletten på midten.',
    },
  },
  bfCottageBerries: {
    name: 'Hytteost med bær',
    ingredients: {
      0: 'hytteost 5%',
      1: 'bær',
    },
    steps: {
      0: 'Kom hytteosten i en skål.',
      1: 'Skyl bærrene, og dup dem forsigtigt tørre med køkkenrulle.',
      2: 'Fordel bærrene ovenpå.',
    },
  },
  bfProteinPancakes: {
    name: 'Proteinpandekager',
    ingredients: {
      0: 'æg',
      1: 'havregryn',
      2: 'ærteproteinpulver',
      3: 'banan',
      4: 'bagepulver',
      5: 'olie til stegning',
    },
    steps: {
      0: 'Blend æg, banan og havregryn, til dejen er glat.',
      1: 'Rør protein og bagepulver i; tilsæt lidt vand, hvis dejen er for fast.',
      2: 'Varm et par dråber olie på en slip-let-pande.',
      3: 'Steg små pandekager i 2 min på hver side.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Avocadotoast med pocheret æg',
    ingredients: {
      0: 'hvedebrød',
      1: 'avocado',
      2: 'æg',
      3: 'eddike',
      4: 'citron, salt, peber',
    },
    steps: {
      0: 'Bring vand med et skvæt eddike i let kog.',
      1: 'Lad ægget glide forsigtigt ned i vandet, pocher det i 3 minutter, og tag det op af vandet.',
      2: 'Rist brødet, til det er gyldent.',
      3: 'Mos avocadoen, og smør den på toasten. Læg ægget på, og krydr.',
    },
  },
  bfChiaPudding: {
    name: 'Chiagrød med kokosmælk og bær',
    ingredients: {
      0: 'chiafrø',
      1: 'kokosmælk',
      2: 'bær (hindbær, blåbær)',
      3: 'vanilje',
    },
    steps: {
      0: 'Aftenen før: Rør chiafrø og vanilje i kokosmælken.',
      1: 'Vent 5 min, og rør igen, så der ikke kommer klumper.',
      2: 'Læg låg på, og stil på køl natten over.',
      3: 'Pynt med bærrene lige før servering.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Speget laks med flødeost',
    ingredients: {
      0: 'speget laks',
      1: 'flødeost',
      2: 'agurk',
      3: 'dild',
      4: 'citron',
    },
    steps: {
      0: 'Skær agurken i tynde bånd.',
      1: 'Smør flødeosten på laksen.',
      2: 'Læg agurken på, og rul det hele sammen.',
      3: 'Slut af med dild og et skvæt citron.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Æggehvideomelet med grøntsager',
    ingredients: {
      0: 'æggehvider',
      1: 'peberfrugt',
      2: 'tomater',
      3: 'olie',
      4: 'salt, krydderurter',
    },
    steps: {
      0: 'Skær peberfrugt og tomater i tern.',
      1: 'Steg dem bløde i olien i 3 min.',
      2: 'Pisk æggehviderne med salt og krydderurter, og hæld dem over.',
      3: 'Læg låg på, og steg i 3-4 minutter, til omeletten lige er stivnet.',
    },
  },
  mnChickenSalad: {
    name: 'Grillet kyllingebryst med grøn salat',
    ingredients: {
      0: 'kyllingebryst',
      1: 'salatblade',
      2: 'agurk',
      3: 'olivenolie',
      4: 'citron, salt, peber',
    },
    steps: {
      0: 'Dup kyllingebrystet tørt med køkkenrulle, og krydr med salt og peber.',
      1: 'Grill i 6–7 min på hver side, til kødsaften er klar.',
      2: 'Riv salatbladene i stykker, og skær agurken i skiver.',
      3: 'Vend salaten med olie og citronsaft, og læg kyllingen på.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Bagt kylling med grøntsager',
    ingredients: {
      0: 'kyllingebryst',
      1: 'zucchini',
      2: 'peberfrugt',
      3: 'broccoli',
      4: 'olivenolie',
      5: 'krydderier',
    },
    steps: {
      0: 'Forvarm ovnen til 200°C.',
      1: 'Skær kylling og grøntsager i mundrette stykker.',
      2: 'Vend det hele med olie og krydderier på en bageplade.',
      3: 'Bages i 20-25 minutter, til kyllingen er gennemstegt.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Laks med broccoli',
    ingredients: {
      0: 'laksefilet',
      1: 'broccoli',
      2: 'olivenolie',
      3: 'citron, salt',
    },
    steps: {
      0: 'Damp broccolien i 5-6 minutter, så den stadig er let sprød.',
      1: 'Dup laksen tør med køkkenrulle, og drys salt på begge sider.',
      2: 'Steg den på panden i olien i 3-4 minutter på hver side.',
      3: 'Server med broccolien og et skvæt citron.',
    },
  },
  mnSteakVeg: {
    name: 'Bøf med grillede grøntsager',
    ingredients: {
      0: 'oksebøf',
      1: 'zucchini',
      2: 'peberfrugt',
      3: 'olivenolie',
      4: 'salt, peber, rosmarin',
    },
    steps: {
      0: 'Dup bøffen tør, og gnid den med krydderierne.',
      1: 'Varm olien på en pande, til den er rigtig varm.',
      2: 'Steg bøffen på panden i 3-4 minutter på hver side.',
      3: 'Lad bøffen hvile i 5 min. Skær grøntsagerne i skiver, og grill dem imens.',
    },
  },
  mnBeefStirfry: {
    name: 'Wokket oksekød med grøntsager',
    ingredients: {
      0: 'oksekød',
      1: 'peberfrugt',
      2: 'broccoli',
      3: 'grønne bønner',
      4: 'sojasauce',
      5: 'olie',
      6: 'hvidløg, ingefær',
    },
    steps: {
      0: 'Skær oksekødet i tynde strimler på tværs af fibrene.',
      1: 'Brun det i meget varm olie i 2–3 min, og læg det til side.',
      2: 'Wok grøntsagerne i 5 min; tilsæt hvidløg og ingefær.',
      3: 'Kom kødet tilbage, hæld sojasaucen ved, og vend rundt i 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Kylling med ris og grøntsager',
    ingredients: {
      0: 'kyllingebryst',
      1: 'ukogte ris',
      2: 'peberfrugt',
      3: 'broccoli',
      4: 'olie',
      5: 'salt, peber, gurkemeje',
    },
    steps: {
      0: 'Kog risene i ~15 min, til de er møre.',
      1: 'Skær kyllingen i tern, og krydr den.',
      2: 'Steg den i olien i 6-7 minutter, til den er gylden.',
      3: 'Tilsæt grøntsagerne, steg i 5 min mere, og server på risene.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Kalkunfrikadeller med zucchini',
    ingredients: {
      0: 'hakket kalkunkød',
      1: 'zucchini',
      2: 'tomater',
      3: 'olie',
      4: 'hvidløg, salt, peber',
    },
    steps: {
      0: 'Krydr kødet, og tril det til boller på størrelse med valnødder.',
      1: 'Brun dem i olien i 5-6 minutter, og vend dem ofte.',
      2: 'Tilsæt zucchini i skiver og hakkede tomater.',
      3: 'Læg låg på, og lad det simre i 10 min, til kødet er gennemstegt.',
    },
  },
  mnShrimpZucchini: {
    name: 'Rejer med zucchini i olivenolie',
    ingredients: {
      0: 'pillede rejer',
      1: 'zucchini',
      2: 'olivenolie',
      3: 'hvidløg',
      4: 'citron, persille',
    },
    steps: {
      0: 'Skær zucchinien i halvmåner og hvidløget i tynde skiver.',
      1: 'Varm hvidløget i olien i 30 sek.',
      2: 'Tilsæt zucchinien, og steg i 4-5 minutter.',
      3: 'Tilsæt rejerne, steg i 3 min, til de er lyserøde, og slut af med citron og persille.',
    },
  },
  mnPorkCauliflower: {
    name: 'Svinekotelet med blomkålsmos',
    ingredients: {
      0: 'svinekotelet',
      1: 'blomkål',
      2: 'fløde',
      3: 'smør',
      4: 'salt, peber, muskatnød',
    },
    steps: {
      0: 'Kog blomkålen i 10-12 minutter, til den er blød.',
      1: 'Lad den dryppe godt af, og blend den med fløde, smør og muskatnød.',
      2: 'Krydr koteletten, og steg den i 5-6 minutter på hver side.',
      3: 'Lad den hvile i 3 min, og server den med mosen.',
    },
  },
  mnTunaSalad: {
    name: 'Tunsalat med olivenolie',
    ingredients: {
      0: 'tun på dåse i lage',
      1: 'æg',
      2: 'salatblade',
      3: 'agurk',
      4: 'tomater',
      5: 'olivenolie',
      6: 'citron',
    },
    steps: {
      0: 'Kog ægget i 9 min, og køl det under koldt vand.',
      1: 'Riv salatbladene i stykker, og skær agurk og tomater ud.',
      2: 'Hæld væsken fra tunen, og del den i små flager.',
      3: 'Bland det hele, skær ægget i fire, og tilsæt olie og citronsaft.',
    },
  },
  mnCaesarChicken: {
    name: 'Kyllingcæsar uden croutoner',
    ingredients: {
      0: 'kyllingebryst',
      1: 'romainesalat',
      2: 'parmesan',
      3: 'caesardressing',
      4: 'salt, peber',
    },
    steps: {
      0: 'Krydr kyllingen, og grill den i 6-7 minutter på hver side.',
      1: 'Lad den stegte kylling hvile i 5 min, og skær den i strimler.',
      2: 'Riv romainesalaten ned i en stor skål.',
      3: 'Tilsæt kyllingen, hæld lidt salatdressing over, og riv parmesanost ovenpå.',
    },
  },
  mnCodQuinoa: {
    name: 'Torsk med quinoa og grøntsager',
    ingredients: {
      0: 'torskefilet',
      1: 'quinoa',
      2: 'zucchini',
      3: 'cherrytomater',
      4: 'olivenolie',
      5: 'citron, dild',
    },
    steps: {
      0: 'Skyl quinoaen, og lad den simre i 15 min, til den er luftig.',
      1: 'Steg zucchini i skiver og tomater bløde i olien i 5 min.',
      2: 'Læg torsken ovenpå, sæt låg på, og damp i 7-8 minutter.',
      3: 'Server på quinoaen med citron og dild.',
    },
  },
  mnTurkeyChili: {
    name: 'Kalkunchili med bønner',
    ingredients: {
      0: 'hakket kalkunkød',
      1: 'røde bønner, kogte',
      2: 'tomater',
      3: 'løg',
      4: 'olie',
      5: 'paprika, spidskommen, chili',
    },
    steps: {
      0: 'Hak løget, og svits det i olien i 3 min.',
      1: 'Tilsæt kødet, og brun det i 5 min, mens du deler det i småstykker.',
      2: 'Rør krydderier, hakkede tomater og bønner i.',
      3: 'Lad det simre i 15 min, og rør en gang imellem.',
    },
  },
  mnTofuRice: {
    name: 'Tofu med ris og grøntsager',
    ingredients: {
      0: 'tofu',
      1: 'ukogte ris',
      2: 'peberfrugt',
      3: 'broccoli',
      4: 'olie',
      5: 'sojasauce',
    },
    steps: {
      0: 'Kog risene i ~15 min, til de er møre.',
      1: 'Pres tofuen tør, og skær den i tern.',
      2: 'Steg den i olien i 5-6 minutter, til den er gylden hele vejen rundt.',
      3: 'Tilsæt grøntsager og sojasauce, og wok i 4 min mere.',
    },
  },
  mnLentilSoup: {
    name: 'Linsesuppe med grøntsager',
    ingredients: {
      0: 'røde linser',
      1: 'gulerod',
      2: 'selleri',
      3: 'løg',
      4: 'olie',
      5: 'vand',
      6: 'spidskommen, salt, peber',
    },
    steps: {
      0: 'Hak gulerod, selleri og løg fint.',
      1: 'Steg dem bløde i olien med spidskommen i 5 min.',
      2: 'Skyl linserne, og tilsæt dem sammen med vandet.',
      3: 'Lad det simre i 15 min, til linserne koger ud, og smag til.',
    },
  },
  mnChickpeaCurry: {
    name: 'Kikærtekarry med ris',
    ingredients: {
      0: 'kogte kikærter',
      1: 'ukogte ris',
      2: 'kokosmælk',
      3: 'tomater',
      4: 'løg',
      5: 'karrypulver, salt',
    },
    steps: {
      0: 'Kog risene i 15 min, til de er møre.',
      1: 'Steg det hakkede løg blødt i lidt af kokosmælken.',
      2: 'Tilsæt karry, kikærter, tomater og resten af kokosmælken.',
      3: 'Lad det simre i 10 min, tilsæt salt, og server over risene.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer med spinat og ris',
    ingredients: {
      0: 'paneer',
      1: 'spinat',
      2: 'ukogte ris',
      3: 'fløde',
      4: 'olie',
      5: 'garam masala, ingefær',
    },
    steps: {
      0: 'Kog risene i 15 min, til de er møre.',
      1: 'Skær paneeren i tern, og steg den gylden i olien i 3-4 minutter.',
      2: 'Tilsæt spinat, ingefær og garam masala, og lad det hele falde sammen.',
      3: 'Rør fløden i, varm igennem, og server med risene.',
    },
  },
  mnBurritoBowl: {
    name: 'Burrito bowl med bønner og grøntsager',
    ingredients: {
      0: 'sorte bønner, kogte',
      1: 'ukogte ris',
      2: 'majs',
      3: 'tomater',
      4: 'avocado',
      5: 'lime, koriander, salt',
    },
    steps: {
      0: 'Kog risene i 12 min, og løsn dem med en gaffel.',
      1: 'Varm bønner og majs sammen i 3 min.',
      2: 'Skær tomater og avocado i tern, og vend dem med lime og salt.',
      3: 'Anret det hele på risene, og drys med koriander.',
    },
  },
  mnMushroomRisotto: {
    name: 'Svamperisotto',
    ingredients: {
      0: 'arborioris',
      1: 'svampe',
      2: 'parmesan',
      3: 'smør',
      4: 'løg',
      5: 'grøntsagsbouillon',
    },
    steps: {
      0: 'Hak løget, og svits det i halvdelen af smørret.',
      1: 'Tilsæt svampene i skiver, og steg dem, til de er brune.',
      2: 'Rør de ukogte ris i, og rist dem i 1 min.',
      3: 'Tilsæt den varme bouillon til risene, en øse ad gangen, under konstant omrøring i cirka 18 minutter.',
      4: 'Rør smør og parmesan i risottoen, og lad den hvile et par minutter.',
    },
  },
  mnEggplantFeta: {
    name: 'Bagt aubergine med feta',
    ingredients: {
      0: 'aubergine',
      1: 'tomater',
      2: 'feta',
      3: 'olivenolie',
      4: 'hvidløg, oregano',
    },
    steps: {
      0: 'Forvarm ovnen til 200°C.',
      1: 'Skær aubergine og tomater i skiver.',
      2: 'Læg dem lagvis i et ovnfast fad med olie, hvidløg og oregano.',
      3: 'Bages i 20 min; smuldr fetaen over, og bag i 5 min mere.',
    },
  },
  mnHalloumiSalad: {
    name: 'Salat med grillet halloumi',
    ingredients: {
      0: 'halloumi',
      1: 'salatblade',
      2: 'agurk',
      3: 'tomater',
      4: 'olivenolie',
      5: 'citron, mynte',
    },
    steps: {
      0: 'Skær halloumien i skiver på cirka 1 cm.',
      1: 'Grill dem i 2 min på hver side, til de er gyldne.',
      2: 'Riv salatbladene i stykker, og skær agurk og tomater ud.',
      3: 'Vend med olie, citronsaft og mynte, og læg den varme ost ovenpå.',
    },
  },
  snNutMix: {
    name: 'Blandede nødder',
    ingredients: {
      0: 'nødder (mandler, valnødder, cashewnødder)',
    },
    steps: {
      0: 'Mål din portion af.',
      1: 'Rist dem på en tør pande, hvis du vil have mere smag.',
    },
  },
  snCottageCucumber: {
    name: 'Hytteost med agurk',
    ingredients: {
      0: 'hytteost 5%',
      1: 'agurk',
      2: 'dild',
      3: 'salt, peber',
    },
    steps: {
      0: 'Skær agurken i tern.',
      1: 'Rør den i hytteosten.',
      2: 'Smag til med dild, salt og peber.',
    },
  },
  snYogurtHoney: {
    name: 'Græsk yoghurt med honning',
    ingredients: {
      0: 'græsk yoghurt naturel',
      1: 'honning',
    },
    steps: {
      0: 'Kom yoghurten i en skål.',
      1: 'Dryp honningen over.',
    },
  },
  snBoiledEggs: {
    name: 'Kogte æg',
    ingredients: {
      0: 'æg',
      1: 'salt',
    },
    steps: {
      0: 'Læg æggene i kogende vand, og kog dem i 8-9 minutter.',
      1: 'Køl dem under koldt rindende vand.',
      2: 'Pil dem, og drys med lidt salt.',
    },
  },
  snCheeseCubes: {
    name: 'Ostetern',
    ingredients: {
      0: 'fast ost',
    },
    steps: {
      0: 'Skær osten i tern på 1 cm.',
      1: 'Lad dem stå lidt ved stuetemperatur, så smager de af mere.',
    },
  },
  snCapreseSkewers: {
    name: 'Caprese-spyd',
    ingredients: {
      0: 'minimozzarella',
      1: 'cherrytomater',
      2: 'basilikum',
      3: 'olivenolie',
    },
    steps: {
      0: 'Lad mozzarellaen dryppe af, og skyl tomaterne.',
      1: 'Sæt dem på spyd med basilikumblade imellem.',
      2: 'Dryp med olivenolien.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Agurkebåde med tun',
    ingredients: {
      0: 'agurk',
      1: 'tun på dåse i lage',
      2: 'græsk yoghurt naturel',
      3: 'flødeost',
      4: 'citron, peber',
    },
    steps: {
      0: 'Halver agurken på langs, og skrab kernerne ud.',
      1: 'Lad tunen dryppe godt af.',
      2: 'Mos den med yoghurt, flødeost, citron og peber.',
      3: 'Fyld blandingen i agurkehalvdelene.',
    },
  },
  snHummusVeg: {
    name: 'Hummus med grøntsagsstænger',
    ingredients: {
      0: 'hummus',
      1: 'gulerod',
      2: 'agurk',
      3: 'peberfrugt',
    },
    steps: {
      0: 'Skræl guleroden, og skyl de andre grøntsager.',
      1: 'Skær det hele i fingerlange stænger.',
      2: 'Server med hummusen til at dyppe i.',
    },
  },
  snBerriesCream: {
    name: 'Bær med flødeskum',
    ingredients: {
      0: 'bær',
      1: 'piskefløde med 33% fedt',
      2: 'vanilje',
    },
    steps: {
      0: 'Pisk den kolde fløde med vaniljen i ~2 min.',
      1: 'Skyl bærrene, og dup dem forsigtigt tørre med køkkenrulle.',
      2: 'Kom flødeskummet på bærrene.',
    },
  },
  snBeefJerky: {
    name: 'Beef jerky',
    ingredients: {
      0: 'beef jerky',
    },
    steps: {
      0: 'Mål din portion af - den smager bedst med et glas vand til.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamamebælge',
      1: 'salt',
    },
    steps: {
      0: 'Kog bælgene i 4-5 minutter, til bønnerne er møre.',
      1: 'Hæld vandet fra, og drys med et nip salt.',
      2: 'Tryk bønnerne ud for at spise dem. Lad bælgene ligge.',
    },
  },
  snBanana: {
    name: 'Banan',
    ingredients: {
      0: 'banan',
    },
    steps: {
      0: 'Skræl den, og spis den, som den er: jo mere moden, jo sødere.',
    },
  },
  snDarkChocolate: {
    name: 'Mørk chokolade 85%',
    ingredients: {
      0: 'mørk chokolade 85%',
    },
    steps: {
      0: 'Bræk din portion af, og lad den smelte langsomt.',
    },
  },
  snApplePeanut: {
    name: 'Æble med peanutbutter',
    ingredients: {
      0: 'æble',
      1: 'peanutbutter',
    },
    steps: {
      0: 'Skyl æblet, og skær kernehuset ud.',
      1: 'Skær det i både.',
      2: 'Dyp bådene i peanutbutteren.',
    },
  },
  snRiceCakesCottage: {
    name: 'Riskiks med hytteost',
    ingredients: {
      0: 'riskiks',
      1: 'fedtfri hytteost',
      2: 'krydderurter',
    },
    steps: {
      0: 'Smør hytteosten på riskiksene.',
      1: 'Drys med hakkede krydderurter, og spis, mens kiksene er sprøde.',
    },
  },
  snApplesauce: {
    name: 'Æblemos',
    ingredients: {
      0: 'usødet æblemos',
    },
    steps: {
      0: 'Kom æblemosen i en lille skål.',
      1: 'Tilsæt en knivspids kanel, hvis du har lyst.',
    },
  },
  snPineapple: {
    name: 'Ananasbidder',
    ingredients: {
      0: 'frisk ananas',
    },
    steps: {
      0: 'Skær skræl og stok væk, og skær resten i mundrette stykker.',
    },
  },
};
