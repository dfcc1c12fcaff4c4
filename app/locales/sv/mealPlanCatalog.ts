export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Havregrynsgröt med bär och honung',
    ingredients: {
      0: 'havregryn',
      1: 'mjölk',
      2: 'bär',
      3: 'honung',
      4: 'salt',
    },
    steps: {
      0: 'Häll mjölken över havregrynen och tillsätt en nypa salt.',
      1: 'Koka på låg värme i 5 min under omrörning.',
      2: 'Ta gröten från värmen och låt den tjockna i 1 min.',
      3: 'Lägg upp i en skål, strö över bären och ringla på honung.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Grekisk yoghurt med granola och frukt',
    ingredients: {
      0: 'naturell grekisk yoghurt',
      1: 'granola',
      2: 'persika eller bär',
    },
    steps: {
      0: 'Lägg yoghurten i en skål.',
      1: 'Skölj frukten och skär den i lagom stora bitar.',
      2: 'Strö granolan över yoghurten.',
      3: 'Lägg på frukten och servera medan granolan är krispig.',
    },
  },
  bfEggsAvocado: {
    name: 'Stekta ägg med avokado',
    ingredients: {
      0: 'ägg',
      1: 'avokado',
      2: 'olivolja',
      3: 'salt, peppar',
    },
    steps: {
      0: 'Hetta upp oljan i en stekpanna på medelvärme.',
      1: 'Knäck äggen i pannan och stek i 3–4 min, tills vitorna har stelnat.',
      2: 'Dela avokadon, ta ur kärnan och skiva köttet.',
      3: 'Servera tillsammans med lite salt och peppar.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omelett med ost och spenat',
    ingredients: {
      0: 'ägg',
      1: 'hårdost',
      2: 'spenat',
      3: 'smör',
      4: 'salt, peppar',
    },
    steps: {
      0: 'Vispa äggen med en nypa salt och peppar.',
      1: 'Smält smöret och fräs spenaten i 1 min, tills den sjunker ihop.',
      2: 'Häll över äggen och strö på riven ost.',
      3: 'Lägg på lock, stek på låg värme i 3–4 min och vik omeletten på mitten.',
    },
  },
  bfCottageBerries: {
    name: 'Keso med bär',
    ingredients: {
      0: 'keso 5 %',
      1: 'bär',
    },
    steps: {
      0: 'Lägg keson i en skål.',
      1: 'Skölj bären och klappa dem torra.',
      2: 'Strö bären över.',
    },
  },
  bfProteinPancakes: {
    name: 'Proteinpannkakor',
    ingredients: {
      0: 'ägg',
      1: 'havregryn',
      2: 'ärtproteinpulver',
      3: 'banan',
      4: 'bakpulver',
      5: 'olja till stekning',
    },
    steps: {
      0: 'Mixa ägg, banan och havregryn till en slät smet.',
      1: 'Rör ner protein och bakpulver. Späd med lite vatten om smeten är för tjock.',
      2: 'Hetta upp några droppar olja i en non-stick-panna.',
      3: 'Stek små pannkakor i 2 min på varje sida.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Avokadotoast med pocherat ägg',
    ingredients: {
      0: 'vetebröd',
      1: 'avokado',
      2: 'ägg',
      3: 'vinäger',
      4: 'citron, salt, peppar',
    },
    steps: {
      0: 'Låt vatten med en skvätt vinäger sjuda lätt.',
      1: 'Låt ägget glida ner, pochera det i 3 min och lyft upp det.',
      2: 'Rosta brödet gyllene.',
      3: 'Mosa avokadon på brödet, lägg på ägget och krydda.',
    },
  },
  bfChiaPudding: {
    name: 'Chiapudding med kokosmjölk och bär',
    ingredients: {
      0: 'chiafrön',
      1: 'kokosmjölk',
      2: 'bär (hallon, blåbär)',
      3: 'vanilj',
    },
    steps: {
      0: 'Kvällen före: Rör ner chiafröna och vaniljen i kokosmjölken.',
      1: 'Vänta i 5 min och rör igen så att det inte blir klumpar.',
      2: 'Täck över och ställ kallt över natten.',
      3: 'Lägg på bären precis före servering.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Gravad lax med färskost',
    ingredients: {
      0: 'gravad lax',
      1: 'färskost',
      2: 'gurka',
      3: 'dill',
      4: 'citron',
    },
    steps: {
      0: 'Skär gurkan i tunna band.',
      1: 'Bred färskosten på laxskivorna.',
      2: 'Lägg på gurkan och rulla ihop dem.',
      3: 'Avsluta med dill och lite pressad citron.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Äggviteomelett med grönsaker',
    ingredients: {
      0: 'äggvitor',
      1: 'paprika',
      2: 'tomater',
      3: 'olja',
      4: 'salt, örter',
    },
    steps: {
      0: 'Tärna paprikan och tomaterna.',
      1: 'Fräs dem mjuka i oljan i 3 min.',
      2: 'Vispa äggvitorna med salt och örter och häll dem över.',
      3: 'Lägg på lock och stek i 3–4 min, tills omeletten precis har stelnat.',
    },
  },
  mnChickenSalad: {
    name: 'Grillat kycklingbröst med grönsallad',
    ingredients: {
      0: 'kycklingbröst',
      1: 'salladsblad',
      2: 'gurka',
      3: 'olivolja',
      4: 'citron, salt, peppar',
    },
    steps: {
      0: 'Torka kycklingen med hushållspapper och krydda med salt och peppar.',
      1: 'Grilla i 6–7 min per sida, tills köttsaften är klar.',
      2: 'Riv salladsbladen och skiva gurkan.',
      3: 'Vänd salladen med olja och citronsaft och lägg kycklingen ovanpå.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Ugnsbakad kyckling med grönsaker',
    ingredients: {
      0: 'kycklingbröst',
      1: 'zucchini',
      2: 'paprika',
      3: 'broccoli',
      4: 'olivolja',
      5: 'kryddor',
    },
    steps: {
      0: 'Värm ugnen till 200°C.',
      1: 'Skär kycklingen och grönsakerna i lagom stora bitar.',
      2: 'Blanda allt med olja och kryddor på en plåt.',
      3: 'Baka i 20–25 min, tills kycklingen är genomstekt.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Lax med broccoli',
    ingredients: {
      0: 'laxfilé',
      1: 'broccoli',
      2: 'olivolja',
      3: 'citron, salt',
    },
    steps: {
      0: 'Ånga broccolin i 5–6 min så att den har lite tuggmotstånd kvar.',
      1: 'Torka laxen med hushållspapper och salta båda sidorna.',
      2: 'Stek den i oljan i 3–4 min per sida.',
      3: 'Servera med broccolin och lite pressad citron.',
    },
  },
  mnSteakVeg: {
    name: 'Biff med grillade grönsaker',
    ingredients: {
      0: 'biff',
      1: 'zucchini',
      2: 'paprika',
      3: 'olivolja',
      4: 'salt, peppar, rosmarin',
    },
    steps: {
      0: 'Klappa biffen torr och gnid in den med kryddorna.',
      1: 'Hetta upp oljan i en stekpanna tills den är riktigt varm.',
      2: 'Stek biffen i 3–4 min per sida.',
      3: 'Låt den vila i 5 min. Grilla de skivade grönsakerna under tiden.',
    },
  },
  mnBeefStirfry: {
    name: 'Wokat nötkött med grönsaker',
    ingredients: {
      0: 'nötkött',
      1: 'paprika',
      2: 'broccoli',
      3: 'gröna bönor',
      4: 'sojasås',
      5: 'olja',
      6: 'vitlök, ingefära',
    },
    steps: {
      0: 'Skär nötköttet i tunna strimlor tvärs över fibrerna.',
      1: 'Bryn det i mycket het olja i 2–3 min och lägg det åt sidan.',
      2: 'Woka grönsakerna i 5 min. Tillsätt vitlök och ingefära.',
      3: 'Lägg tillbaka köttet, häll i sojasåsen och rör om i 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Kyckling med ris och grönsaker',
    ingredients: {
      0: 'kycklingbröst',
      1: 'okokt ris',
      2: 'paprika',
      3: 'broccoli',
      4: 'olja',
      5: 'salt, peppar, gurkmeja',
    },
    steps: {
      0: 'Koka riset i ~15 min, tills det är mjukt.',
      1: 'Tärna kycklingen och krydda den.',
      2: 'Stek den gyllene i oljan i 6–7 min.',
      3: 'Tillsätt grönsakerna, stek i 5 min till och servera över riset.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Kalkonfärsbullar med zucchini',
    ingredients: {
      0: 'kalkonfärs',
      1: 'zucchini',
      2: 'tomater',
      3: 'olja',
      4: 'vitlök, salt, peppar',
    },
    steps: {
      0: 'Krydda färsen och rulla den till bollar stora som valnötter.',
      1: 'Bryn dem i oljan i 5–6 min och vänd dem ofta.',
      2: 'Tillsätt skivad zucchini och hackade tomater.',
      3: 'Lägg på lock och låt sjuda i 10 min, tills köttet är genomstekt.',
    },
  },
  mnShrimpZucchini: {
    name: 'Räkor med zucchini i olivolja',
    ingredients: {
      0: 'skalade räkor',
      1: 'zucchini',
      2: 'olivolja',
      3: 'vitlök',
      4: 'citron, persilja',
    },
    steps: {
      0: 'Skär zucchinin i halvmånar och vitlöken i tunna skivor.',
      1: 'Värm vitlöken i oljan i 30 sek.',
      2: 'Tillsätt zucchinin och stek i 4–5 min.',
      3: 'Tillsätt räkorna, stek i 3 min tills de är rosa och avsluta med citron och persilja.',
    },
  },
  mnPorkCauliflower: {
    name: 'Fläskkotlett med blomkålsmos',
    ingredients: {
      0: 'fläskkotlett',
      1: 'blomkål',
      2: 'grädde',
      3: 'smör',
      4: 'salt, peppar, muskot',
    },
    steps: {
      0: 'Koka blomkålen i 10–12 min, tills den är mjuk.',
      1: 'Låt den rinna av väl och mixa den med grädde, smör och muskot.',
      2: 'Krydda kotletten och stek den i 5–6 min per sida.',
      3: 'Låt den vila i 3 min och servera med moset.',
    },
  },
  mnTunaSalad: {
    name: 'Tonfisksallad med olivolja',
    ingredients: {
      0: 'konserverad tonfisk i saltlake',
      1: 'ägg',
      2: 'salladsblad',
      3: 'gurka',
      4: 'tomater',
      5: 'olivolja',
      6: 'citron',
    },
    steps: {
      0: 'Koka ägget i 9 min och kyl det i kallt vatten.',
      1: 'Riv salladsbladen och hacka gurkan och tomaterna.',
      2: 'Häll av tonfisken och dela den i flagor.',
      3: 'Blanda allt, dela ägget i fyra och ringla över olja och citronsaft.',
    },
  },
  mnCaesarChicken: {
    name: 'Caesarsallad med kyckling utan krutonger',
    ingredients: {
      0: 'kycklingbröst',
      1: 'romansallad',
      2: 'parmesan',
      3: 'caesardressing',
      4: 'salt, peppar',
    },
    steps: {
      0: 'Krydda kycklingen och grilla den i 6–7 min per sida.',
      1: 'Låt den vila i 5 min och skär den i strimlor.',
      2: 'Riv romansalladen i en stor skål.',
      3: 'Lägg på kycklingen, ringla över dressingen och riv på parmesan.',
    },
  },
  mnCodQuinoa: {
    name: 'Torsk med quinoa och grönsaker',
    ingredients: {
      0: 'torskfilé',
      1: 'quinoa',
      2: 'zucchini',
      3: 'körsbärstomater',
      4: 'olivolja',
      5: 'citron, dill',
    },
    steps: {
      0: 'Skölj quinoan och låt den sjuda i 15 min, tills den är fluffig.',
      1: 'Fräs skivad zucchini och tomater mjuka i oljan i 5 min.',
      2: 'Lägg torsken ovanpå, täck med lock och ånga i 7–8 min.',
      3: 'Servera över quinoan med citron och dill.',
    },
  },
  mnTurkeyChili: {
    name: 'Kalkonchili med bönor',
    ingredients: {
      0: 'kalkonfärs',
      1: 'röda bönor, kokta',
      2: 'tomater',
      3: 'lök',
      4: 'olja',
      5: 'paprikapulver, spiskummin, chili',
    },
    steps: {
      0: 'Hacka löken och fräs den mjuk i oljan i 3 min.',
      1: 'Tillsätt färsen och bryn den i 5 min medan du finfördelar den.',
      2: 'Rör ner kryddorna, hackade tomater och bönorna.',
      3: 'Låt sjuda i 15 min och rör om då och då.',
    },
  },
  mnTofuRice: {
    name: 'Tofu med ris och grönsaker',
    ingredients: {
      0: 'tofu',
      1: 'okokt ris',
      2: 'paprika',
      3: 'broccoli',
      4: 'olja',
      5: 'sojasås',
    },
    steps: {
      0: 'Koka riset i ~15 min, tills det är mjukt.',
      1: 'Pressa tofun torr och skär den i tärningar.',
      2: 'Stek den i oljan i 5–6 min, tills den är gyllene runt om.',
      3: 'Tillsätt grönsakerna och sojasåsen och woka i 4 min till.',
    },
  },
  mnLentilSoup: {
    name: 'Linssoppa med grönsaker',
    ingredients: {
      0: 'röda linser',
      1: 'morot',
      2: 'selleri',
      3: 'lök',
      4: 'olja',
      5: 'vatten',
      6: 'spiskummin, salt, peppar',
    },
    steps: {
      0: 'Finhacka moroten, sellerin och löken.',
      1: 'Fräs dem mjuka i oljan med spiskummin i 5 min.',
      2: 'Skölj linserna och tillsätt dem tillsammans med vattnet.',
      3: 'Låt sjuda i 15 min, tills linserna faller sönder, och smaka av.',
    },
  },
  mnChickpeaCurry: {
    name: 'Kikärtscurry med ris',
    ingredients: {
      0: 'kikärter, kokta',
      1: 'okokt ris',
      2: 'kokosmjölk',
      3: 'tomater',
      4: 'lök',
      5: 'currypulver, salt',
    },
    steps: {
      0: 'Koka riset i 15 min, tills det är mjukt.',
      1: 'Låt den hackade löken mjukna i lite av kokosmjölken.',
      2: 'Tillsätt curry, kikärter, tomater och resten av kokosmjölken.',
      3: 'Låt sjuda i 10 min, salta och servera över riset.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer med spenat och ris',
    ingredients: {
      0: 'paneer',
      1: 'spenat',
      2: 'okokt ris',
      3: 'grädde',
      4: 'olja',
      5: 'garam masala, ingefära',
    },
    steps: {
      0: 'Koka riset i 15 min, tills det är mjukt.',
      1: 'Tärna paneern och stek den gyllene i oljan i 3–4 min.',
      2: 'Tillsätt spenat, ingefära och garam masala och låt allt sjunka ihop.',
      3: 'Rör ner grädden, värm upp och servera med riset.',
    },
  },
  mnBurritoBowl: {
    name: 'Burritobowl med bönor och grönsaker',
    ingredients: {
      0: 'svarta bönor, kokta',
      1: 'okokt ris',
      2: 'majs',
      3: 'tomater',
      4: 'avokado',
      5: 'lime, koriander, salt',
    },
    steps: {
      0: 'Koka riset i 12 min och luckra upp det med en gaffel.',
      1: 'Värm bönorna och majsen tillsammans i 3 min.',
      2: 'Tärna tomaterna och avokadon och vänd dem med lime och salt.',
      3: 'Lägg allt över riset och strö på koriander.',
    },
  },
  mnMushroomRisotto: {
    name: 'Svamprisotto',
    ingredients: {
      0: 'arborioris',
      1: 'svamp',
      2: 'parmesan',
      3: 'smör',
      4: 'lök',
      5: 'grönsaksbuljong',
    },
    steps: {
      0: 'Hacka löken och fräs den mjuk i hälften av smöret.',
      1: 'Tillsätt den skivade svampen och stek tills den får färg.',
      2: 'Rör ner det torra riset och rosta det i 1 min.',
      3: 'Tillsätt varm buljong, en slev i taget, under omrörning i ~18 min.',
      4: 'Vänd ner parmesanen och resten av smöret och låt vila en kort stund.',
    },
  },
  mnEggplantFeta: {
    name: 'Ugnsbakad aubergine med feta',
    ingredients: {
      0: 'aubergine',
      1: 'tomater',
      2: 'feta',
      3: 'olivolja',
      4: 'vitlök, oregano',
    },
    steps: {
      0: 'Värm ugnen till 200°C.',
      1: 'Skiva auberginen och tomaterna.',
      2: 'Varva dem i en ugnsform med olja, vitlök och oregano.',
      3: 'Baka i 20 min. Smula över fetan och baka i 5 min till.',
    },
  },
  mnHalloumiSalad: {
    name: 'Sallad med grillad halloumi',
    ingredients: {
      0: 'halloumi',
      1: 'salladsblad',
      2: 'gurka',
      3: 'tomater',
      4: 'olivolja',
      5: 'citron, mynta',
    },
    steps: {
      0: 'Skär halloumin i ungefär centimetertjocka skivor.',
      1: 'Grilla dem i 2 min per sida, tills de är gyllene.',
      2: 'Riv salladsbladen och hacka gurkan och tomaterna.',
      3: 'Vänd med olja, citronsaft och mynta och lägg den varma osten ovanpå.',
    },
  },
  snNutMix: {
    name: 'Nötblandning',
    ingredients: {
      0: 'nötter (mandlar, valnötter, cashewnötter)',
    },
    steps: {
      0: 'Mät upp din portion.',
      1: 'Rosta dem i en torr panna om du vill ha mer smak.',
    },
  },
  snCottageCucumber: {
    name: 'Keso med gurka',
    ingredients: {
      0: 'keso 5 %',
      1: 'gurka',
      2: 'dill',
      3: 'salt, peppar',
    },
    steps: {
      0: 'Tärna gurkan.',
      1: 'Rör ner den i keson.',
      2: 'Smaka av med dill, salt och peppar.',
    },
  },
  snYogurtHoney: {
    name: 'Grekisk yoghurt med honung',
    ingredients: {
      0: 'naturell grekisk yoghurt',
      1: 'honung',
    },
    steps: {
      0: 'Lägg yoghurten i en skål.',
      1: 'Ringla honungen över.',
    },
  },
  snBoiledEggs: {
    name: 'Kokta ägg',
    ingredients: {
      0: 'ägg',
      1: 'salt',
    },
    steps: {
      0: 'Lägg äggen i sjudande vatten och koka i 8–9 min.',
      1: 'Kyl dem under kallt rinnande vatten.',
      2: 'Skala och strö på lite salt.',
    },
  },
  snCheeseCubes: {
    name: 'Ostkuber',
    ingredients: {
      0: 'hårdost',
    },
    steps: {
      0: 'Skär osten i kuber på 1 cm.',
      1: 'Låt dem bli lite rumsvarma så smakar de mer.',
    },
  },
  snCapreseSkewers: {
    name: 'Capresespett',
    ingredients: {
      0: 'minimozzarella',
      1: 'körsbärstomater',
      2: 'basilika',
      3: 'olivolja',
    },
    steps: {
      0: 'Låt mozzarellan rinna av och skölj tomaterna.',
      1: 'Trä upp dem på spett med basilikablad emellan.',
      2: 'Ringla över olivoljan.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Gurkbåtar med tonfisk',
    ingredients: {
      0: 'gurka',
      1: 'konserverad tonfisk i saltlake',
      2: 'naturell grekisk yoghurt',
      3: 'färskost',
      4: 'citron, peppar',
    },
    steps: {
      0: 'Dela gurkan på längden och skrapa ur kärnorna.',
      1: 'Låt tonfisken rinna av väl.',
      2: 'Mosa den med yoghurt, färskost, citron och peppar.',
      3: 'Fyll gurkhalvorna med röran.',
    },
  },
  snHummusVeg: {
    name: 'Hummus med grönsaksstavar',
    ingredients: {
      0: 'hummus',
      1: 'morot',
      2: 'gurka',
      3: 'paprika',
    },
    steps: {
      0: 'Skala moroten och skölj de andra grönsakerna.',
      1: 'Skär allt i fingerlånga stavar.',
      2: 'Servera med hummusen att doppa i.',
    },
  },
  snBerriesCream: {
    name: 'Bär med vispad grädde',
    ingredients: {
      0: 'bär',
      1: 'vispgrädde med 33 % fett',
      2: 'vanilj',
    },
    steps: {
      0: 'Vispa den kalla grädden med vaniljen i ~2 min.',
      1: 'Skölj bären och klappa dem försiktigt torra.',
      2: 'Klicka grädden över bären.',
    },
  },
  snBeefJerky: {
    name: 'Beef jerky',
    ingredients: {
      0: 'beef jerky',
    },
    steps: {
      0: 'Mät upp din portion. Den är godast med ett glas vatten till.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamamebönor i skida',
      1: 'salt',
    },
    steps: {
      0: 'Koka skidorna i 4–5 min, tills bönorna är mjuka.',
      1: 'Häll av vattnet och strö på lite salt.',
      2: 'Tryck ut bönorna när du äter dem. Lämna skidorna.',
    },
  },
  snBanana: {
    name: 'Banan',
    ingredients: {
      0: 'banan',
    },
    steps: {
      0: 'Skala den och ät den som den är: ju mognare, desto sötare.',
    },
  },
  snDarkChocolate: {
    name: 'Mörk choklad 85 %',
    ingredients: {
      0: 'mörk choklad 85 %',
    },
    steps: {
      0: 'Bryt av din portion och låt den smälta långsamt.',
    },
  },
  snApplePeanut: {
    name: 'Äpple med jordnötssmör',
    ingredients: {
      0: 'äpple',
      1: 'jordnötssmör',
    },
    steps: {
      0: 'Skölj äpplet och skär ut kärnhuset.',
      1: 'Skär det i klyftor.',
      2: 'Doppa klyftorna i jordnötssmöret.',
    },
  },
  snRiceCakesCottage: {
    name: 'Riskakor med keso',
    ingredients: {
      0: 'riskakor',
      1: 'fettfri keso',
      2: 'örter',
    },
    steps: {
      0: 'Bred keson på riskakorna.',
      1: 'Strö på hackade örter och ät medan kakorna är krispiga.',
    },
  },
  snApplesauce: {
    name: 'Äppelmos',
    ingredients: {
      0: 'osötat äppelmos',
    },
    steps: {
      0: 'Lägg äppelmoset i en liten skål.',
      1: 'Tillsätt en nypa kanel om du vill.',
    },
  },
  snPineapple: {
    name: 'Ananasbitar',
    ingredients: {
      0: 'färsk ananas',
    },
    steps: {
      0: 'Skär bort skalet och kärnan och dela resten i bitar.',
    },
  },
};
