export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Havregrøt med bær og honning',
    ingredients: {
      0: 'havregryn',
      1: 'melk',
      2: 'bær',
      3: 'naturlig bihonning',
      4: 'salt',
    },
    steps: {
      0: 'Hell melken over havregrynene og tilsett en klype salt.',
      1: 'Kok på svak varme i 5 min mens du rører.',
      2: 'Ta grøten av varmen og la den tykne i 1 min.',
      3: 'Ha grøten i en bolle, legg på bærene og hell over litt honning.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Gresk yoghurt med granola og frukt',
    ingredients: {
      0: 'gresk yoghurt naturell',
      1: 'granola',
      2: 'fersken eller bær',
    },
    steps: {
      0: 'Ha yoghurten i en bolle.',
      1: 'Skyll frukten og skjær den i passe biter.',
      2: 'Strø granolaen over yoghurten.',
      3: 'Legg på frukten og server mens granolaen fortsatt er sprø.',
    },
  },
  bfEggsAvocado: {
    name: 'Speilegg med avokado',
    ingredients: {
      0: 'egg',
      1: 'avokado',
      2: 'olivenolje',
      3: 'salt, pepper',
    },
    steps: {
      0: 'Varm oljen i en panne på middels varme.',
      1: 'Knekk eggene i pannen og stek dem i 3–4 min, til hvitene har stivnet.',
      2: 'Del avokadoen i to, ta ut steinen og skjær kjøttet i skiver.',
      3: 'Server sammen med litt salt og pepper.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Oste- og spinatomelett',
    ingredients: {
      0: 'egg',
      1: 'hard ost',
      2: 'spinat',
      3: 'smør',
      4: 'salt, pepper',
    },
    steps: {
      0: 'Pisk eggene med en klype salt og pepper.',
      1: 'Smelt smøret og fres spinaten i 1 min, til den faller sammen.',
      2: 'Hell over eggene og strø på revet ost.',
      3: 'Legg på lokk, stek på svak varme i 3–4 min og brett omeletten i to.',
    },
  },
  bfCottageBerries: {
    name: 'Hytteost med bær',
    ingredients: {
      0: 'cottage cheese 5 %',
      1: 'bær',
    },
    steps: {
      0: 'Ha cottage cheesen i en bolle.',
      1: 'Skyll bærene og klapp dem tørre.',
      2: 'Strø bærene over.',
    },
  },
  bfProteinPancakes: {
    name: 'Proteinpannekaker',
    ingredients: {
      0: 'egg',
      1: 'havregryn',
      2: 'erteproteinpulver',
      3: 'banan',
      4: 'bakepulver',
      5: 'olje til steking',
    },
    steps: {
      0: 'Kjør egg, banan og havregryn glatt i en blender.',
      1: 'Tilsett protein og bakepulver. Spe med litt vann hvis røren er for tykk.',
      2: 'Varm noen dråper olje i en slippbelagt panne.',
      3: 'Stek små pannekaker i 2 min på hver side.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Avokadotoast med posjert egg',
    ingredients: {
      0: 'hvetebrød',
      1: 'avokado',
      2: 'egg',
      3: 'eddik',
      4: 'sitron, salt, pepper',
    },
    steps: {
      0: 'La vann med en skvett eddik så vidt småkoke.',
      1: 'La egget gli ned i vannet, posjer det i 3 min og løft det ut.',
      2: 'Rist brødet gyllent.',
      3: 'Mos avokadoen på brødet, legg på egget og krydre.',
    },
  },
  bfChiaPudding: {
    name: 'Chiapudding med kokosmelk og bær',
    ingredients: {
      0: 'chiafrø',
      1: 'kokosmelk',
      2: 'bær (bringebær, blåbær)',
      3: 'vanilje',
    },
    steps: {
      0: 'Kvelden før: Rør chiafrøene og vaniljen inn i kokosmelken.',
      1: 'Vent i 5 min og rør igjen, så det ikke blir klumper.',
      2: 'Dekk til og sett kaldt over natten.',
      3: 'Legg på bærene rett før servering.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Gravlaks med kremost',
    ingredients: {
      0: 'gravlaks',
      1: 'kremost',
      2: 'agurk',
      3: 'dill',
      4: 'sitron',
    },
    steps: {
      0: 'Skjær agurken i tynne bånd.',
      1: 'Smør kremosten på lakseskivene.',
      2: 'Legg agurken oppå og rull dem sammen.',
      3: 'Topp med dill og en skvis sitron.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Eggehviteomelett med grønnsaker',
    ingredients: {
      0: 'eggehviter',
      1: 'paprika',
      2: 'tomater',
      3: 'olje',
      4: 'salt, urter',
    },
    steps: {
      0: 'Skjær paprikaen og tomatene i terninger.',
      1: 'Stek dem myke i oljen i 3 min.',
      2: 'Pisk eggehvitene med salt og urter og hell dem over.',
      3: 'Legg på lokk og stek i 3–4 min, til omeletten akkurat har stivnet.',
    },
  },
  mnChickenSalad: {
    name: 'Grillet kyllingbryst med grønn salat',
    ingredients: {
      0: 'kyllingbryst',
      1: 'salatblader',
      2: 'agurk',
      3: 'olivenolje',
      4: 'sitron, salt, pepper',
    },
    steps: {
      0: 'Tørk kyllingen med kjøkkenpapir og krydre med salt og pepper.',
      1: 'Grill i 6–7 min på hver side, til kraften er klar.',
      2: 'Riv salatbladene og skjær agurken i skiver.',
      3: 'Vend salaten med olje og sitronsaft og legg kyllingen på toppen.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Ovnsbakt kylling med grønnsaker',
    ingredients: {
      0: 'kyllingbryst',
      1: 'zucchini',
      2: 'paprika',
      3: 'brokkoli',
      4: 'olivenolje',
      5: 'krydder',
    },
    steps: {
      0: 'Forvarm ovnen til 200°C.',
      1: 'Skjær kyllingen og grønnsakene i passe biter.',
      2: 'Vend alt med olje og krydder på et stekebrett.',
      3: 'Stek i 20–25 min, til kyllingen er gjennomstekt.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Laks med brokkoli',
    ingredients: {
      0: 'laksefilet',
      1: 'brokkoli',
      2: 'olivenolje',
      3: 'sitron, salt',
    },
    steps: {
      0: 'Damp brokkolien i 5–6 min, så den fortsatt har litt tyggemotstand.',
      1: 'Tørk laksen med kjøkkenpapir og salt den på begge sider.',
      2: 'Stek den i oljen i 3–4 min på hver side.',
      3: 'Server med brokkolien og en skvis sitron.',
    },
  },
  mnSteakVeg: {
    name: 'Biff med grillede grønnsaker',
    ingredients: {
      0: 'biff',
      1: 'zucchini',
      2: 'paprika',
      3: 'olivenolje',
      4: 'salt, pepper, rosmarin',
    },
    steps: {
      0: 'Klapp biffen tørr og gni den inn med krydderet.',
      1: 'Varm oljen i en panne til den er skikkelig varm.',
      2: 'Stek biffen i 3–4 min på hver side.',
      3: 'La den hvile i 5 min. Grill grønnsakene i skiver imens.',
    },
  },
  mnBeefStirfry: {
    name: 'Biffwok med grønnsaker',
    ingredients: {
      0: 'biff',
      1: 'paprika',
      2: 'brokkoli',
      3: 'grønne bønner',
      4: 'soyasaus',
      5: 'olje',
      6: 'hvitløk, ingefær',
    },
    steps: {
      0: 'Skjær biffen i tynne strimler på tvers av fibrene.',
      1: 'Brun den i svært varm olje i 2–3 min og legg den til side.',
      2: 'Wok grønnsakene i 5 min. Tilsett hvitløk og ingefær.',
      3: 'Ha biffen tilbake, hell i soyasausen og vend rundt i 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Kylling med ris og grønnsaker',
    ingredients: {
      0: 'kyllingbryst',
      1: 'ukokt ris',
      2: 'paprika',
      3: 'brokkoli',
      4: 'olje',
      5: 'salt, pepper, gurkemeie',
    },
    steps: {
      0: 'Kok risen i ~15 min, til den er mør.',
      1: 'Skjær kyllingen i terninger og krydre den.',
      2: 'Stek den gyllen i oljen i 6–7 min.',
      3: 'Tilsett grønnsakene, stek i 5 min til og server over risen.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Kalkunboller med zucchini',
    ingredients: {
      0: 'kalkunkjøttdeig',
      1: 'zucchini',
      2: 'tomater',
      3: 'olje',
      4: 'hvitløk, salt, pepper',
    },
    steps: {
      0: 'Krydre kjøttdeigen og trill den til boller på størrelse med valnøtter.',
      1: 'Brun dem i oljen i 5–6 min og snu dem ofte.',
      2: 'Tilsett zucchini i skiver og hakkede tomater.',
      3: 'Legg på lokk og la det småkoke i 10 min, til kjøttet er gjennomstekt.',
    },
  },
  mnShrimpZucchini: {
    name: 'Reker med zucchini i olivenolje',
    ingredients: {
      0: 'pillede reker',
      1: 'zucchini',
      2: 'olivenolje',
      3: 'hvitløk',
      4: 'sitron, persille',
    },
    steps: {
      0: 'Skjær zucchinien i halvmåner og hvitløken i tynne skiver.',
      1: 'Varm hvitløken i oljen i 30 sek.',
      2: 'Tilsett zucchinien og stek i 4–5 min.',
      3: 'Tilsett rekene, stek i 3 min til de er rosa, og avslutt med sitron og persille.',
    },
  },
  mnPorkCauliflower: {
    name: 'Svinekotelett med blomkålmos',
    ingredients: {
      0: 'svinekotelett',
      1: 'blomkål',
      2: 'fløte',
      3: 'smør',
      4: 'salt, pepper, muskat',
    },
    steps: {
      0: 'Kok blomkålen i 10–12 min, til den er myk.',
      1: 'La den renne godt av og kjør den til mos med fløte, smør og muskat.',
      2: 'Krydre koteletten og stek den i 5–6 min på hver side.',
      3: 'La den hvile i 3 min og server den med mosen.',
    },
  },
  mnTunaSalad: {
    name: 'Tunasalat med olivenolje',
    ingredients: {
      0: 'tunfisk på boks i saltlake',
      1: 'egg',
      2: 'salatblader',
      3: 'agurk',
      4: 'tomater',
      5: 'olivenolje',
      6: 'sitron',
    },
    steps: {
      0: 'Kok egget i 9 min og avkjøl det i kaldt vann.',
      1: 'Riv salatbladene og skjær opp agurken og tomatene.',
      2: 'Hell av laken og del tunfisken i flak.',
      3: 'Bland alt, del egget i fire og ha over olje og sitronsaft.',
    },
  },
  mnCaesarChicken: {
    name: 'Kyllingcæsar uten krutonger',
    ingredients: {
      0: 'kyllingbryst',
      1: 'romanosalat',
      2: 'parmesan',
      3: 'cæsardressing',
      4: 'salt, pepper',
    },
    steps: {
      0: 'Krydre kyllingen og grill den i 6–7 min på hver side.',
      1: 'La den hvile i 5 min og skjær den i strimler.',
      2: 'Riv romanosalaten i en stor bolle.',
      3: 'Legg på kyllingen, hell over dressing og riv parmesan på toppen.',
    },
  },
  mnCodQuinoa: {
    name: 'Torsk med quinoa og grønnsaker',
    ingredients: {
      0: 'torskefilet',
      1: 'quinoa',
      2: 'zucchini',
      3: 'cherrytomater',
      4: 'olivenolje',
      5: 'sitron, dill',
    },
    steps: {
      0: 'Skyll quinoaen og la den småkoke i 15 min, til den er luftig.',
      1: 'Stek zucchini i skiver og tomatene myke i oljen i 5 min.',
      2: 'Legg torsken oppå, sett på lokk og damp i 7–8 min.',
      3: 'Server over quinoaen med sitron og dill.',
    },
  },
  mnTurkeyChili: {
    name: 'Kalkunchili med bønner',
    ingredients: {
      0: 'kalkunkjøttdeig',
      1: 'røde bønner, kokte',
      2: 'tomater',
      3: 'løk',
      4: 'olje',
      5: 'paprika, spisskummen, chili',
    },
    steps: {
      0: 'Hakk løken og stek den myk i oljen i 3 min.',
      1: 'Tilsett kjøttdeigen og brun den i 5 min mens du deler den opp.',
      2: 'Rør inn krydderet, hakkede tomater og bønnene.',
      3: 'Småkok i 15 min og rør av og til.',
    },
  },
  mnTofuRice: {
    name: 'Tofu med ris og grønnsaker',
    ingredients: {
      0: 'tofu',
      1: 'ukokt ris',
      2: 'paprika',
      3: 'brokkoli',
      4: 'olje',
      5: 'soyasaus',
    },
    steps: {
      0: 'Kok risen i ~15 min, til den er mør.',
      1: 'Press tofuen tørr og skjær den i terninger.',
      2: 'Stek den i oljen i 5–6 min, til den er gyllen på alle sider.',
      3: 'Tilsett grønnsakene og soyasausen og wok i 4 min til.',
    },
  },
  mnLentilSoup: {
    name: 'Linsesuppe med grønnsaker',
    ingredients: {
      0: 'røde linser',
      1: 'gulrot',
      2: 'stangselleri',
      3: 'løk',
      4: 'olje',
      5: 'vann',
      6: 'spisskummen, salt, pepper',
    },
    steps: {
      0: 'Finhakk gulroten, sellerien og løken.',
      1: 'Stek dem myke i oljen med spisskummen i 5 min.',
      2: 'Skyll linsene og tilsett dem sammen med vannet.',
      3: 'Småkok i 15 min, til linsene koker ut, og smak til.',
    },
  },
  mnChickpeaCurry: {
    name: 'Kikertcurry med ris',
    ingredients: {
      0: 'kikerter, kokte',
      1: 'ukokt ris',
      2: 'kokosmelk',
      3: 'tomater',
      4: 'løk',
      5: 'karri, salt',
    },
    steps: {
      0: 'Kok risen i 15 min, til den er mør.',
      1: 'La den hakkede løken bli myk i litt av kokosmelken.',
      2: 'Tilsett karri, kikerter, tomater og resten av kokosmelken.',
      3: 'Småkok i 10 min, tilsett salt og server over risen.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer med spinat og ris',
    ingredients: {
      0: 'paneer',
      1: 'spinat',
      2: 'ukokt ris',
      3: 'fløte',
      4: 'olje',
      5: 'garam masala, ingefær',
    },
    steps: {
      0: 'Kok risen i 15 min, til den er mør.',
      1: 'Skjær paneeren i terninger og stek den gyllen i oljen i 3–4 min.',
      2: 'Tilsett spinat, ingefær og garam masala og la alt falle sammen.',
      3: 'Rør inn fløten, varm gjennom og server med risen.',
    },
  },
  mnBurritoBowl: {
    name: 'Burritobolle med bønner og grønnsaker',
    ingredients: {
      0: 'svarte bønner, kokte',
      1: 'ukokt ris',
      2: 'mais',
      3: 'tomater',
      4: 'avokado',
      5: 'lime, koriander, salt',
    },
    steps: {
      0: 'Kok risen i 12 min og løsne den med en gaffel.',
      1: 'Varm bønnene og maisen sammen i 3 min.',
      2: 'Skjær tomatene og avokadoen i terninger og vend dem med lime og salt.',
      3: 'Legg alt over risen og strø på koriander.',
    },
  },
  mnMushroomRisotto: {
    name: 'Sopprisotto',
    ingredients: {
      0: 'arborioris',
      1: 'sopp',
      2: 'parmesan',
      3: 'smør',
      4: 'løk',
      5: 'grønnsaksbuljong',
    },
    steps: {
      0: 'Hakk løken og stek den myk i halvparten av smøret.',
      1: 'Tilsett soppen i skiver og stek til den blir brun.',
      2: 'Rør inn den tørre risen og rist den i 1 min.',
      3: 'Tilsett varm buljong, én øse om gangen, mens du rører i ca. 18 min.',
      4: 'Vend inn parmesanen og resten av smøret og la risottoen hvile litt.',
    },
  },
  mnEggplantFeta: {
    name: 'Ovnsbakt aubergine med feta',
    ingredients: {
      0: 'aubergine',
      1: 'tomater',
      2: 'feta',
      3: 'olivenolje',
      4: 'hvitløk, oregano',
    },
    steps: {
      0: 'Forvarm ovnen til 200°C.',
      1: 'Skjær auberginen og tomatene i skiver.',
      2: 'Legg dem lagvis i en ildfast form med olje, hvitløk og oregano.',
      3: 'Stek i 20 min. Smuldre fetaen over og stek i 5 min til.',
    },
  },
  mnHalloumiSalad: {
    name: 'Salat med grillet halloumi',
    ingredients: {
      0: 'halloumi',
      1: 'salatblader',
      2: 'agurk',
      3: 'tomater',
      4: 'olivenolje',
      5: 'sitron, mynte',
    },
    steps: {
      0: 'Skjær halloumien i omtrent centimetertykke skiver.',
      1: 'Grill dem i 2 min på hver side, til de er gylne.',
      2: 'Riv salatbladene og skjær opp agurken og tomatene.',
      3: 'Vend med olje, sitronsaft og mynte og legg den varme osten på toppen.',
    },
  },
  snNutMix: {
    name: 'Blandede nøtter',
    ingredients: {
      0: 'nøtter (mandler, valnøtter, cashewnøtter)',
    },
    steps: {
      0: 'Mål opp porsjonen din.',
      1: 'Rist dem gjerne i en tørr panne for mer smak.',
    },
  },
  snCottageCucumber: {
    name: 'Hytteost med agurk',
    ingredients: {
      0: 'cottage cheese 5 %',
      1: 'agurk',
      2: 'dill',
      3: 'salt, pepper',
    },
    steps: {
      0: 'Skjær agurken i terninger.',
      1: 'Rør den inn i cottage cheesen.',
      2: 'Smak til med dill, salt og pepper.',
    },
  },
  snYogurtHoney: {
    name: 'Gresk yoghurt med honning',
    ingredients: {
      0: 'gresk yoghurt naturell',
      1: 'naturlig bihonning',
    },
    steps: {
      0: 'Ha yoghurten i en bolle.',
      1: 'Hell honningen over.',
    },
  },
  snBoiledEggs: {
    name: 'Kokte egg',
    ingredients: {
      0: 'egg',
      1: 'salt',
    },
    steps: {
      0: 'Legg eggene i småkokende vann og kok dem i 8–9 min.',
      1: 'Avkjøl dem under kaldt rennende vann.',
      2: 'Skrell dem og dryss på litt salt.',
    },
  },
  snCheeseCubes: {
    name: 'Osteterninger',
    ingredients: {
      0: 'hard ost',
    },
    steps: {
      0: 'Skjær osten i terninger på 1 cm.',
      1: 'La dem bli litt romvarme, så smaker de mer.',
    },
  },
  snCapreseSkewers: {
    name: 'Capresespyd',
    ingredients: {
      0: 'minimozzarella',
      1: 'cherrytomater',
      2: 'basilikum',
      3: 'olivenolje',
    },
    steps: {
      0: 'La mozzarellaen renne av og skyll tomatene.',
      1: 'Tre dem på spyd med basilikumblader imellom.',
      2: 'Drypp over olivenoljen.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Agurkbåter med tunfisk',
    ingredients: {
      0: 'agurk',
      1: 'tunfisk på boks i saltlake',
      2: 'gresk yoghurt naturell',
      3: 'kremost',
      4: 'sitron, pepper',
    },
    steps: {
      0: 'Del agurken på langs og skrap ut frøene.',
      1: 'La tunfisken renne godt av.',
      2: 'Mos den med yoghurt, kremost, sitron og pepper.',
      3: 'Fyll blandingen i agurkhalvdelene.',
    },
  },
  snHummusVeg: {
    name: 'Hummus med grønnsaksstaver',
    ingredients: {
      0: 'hummus',
      1: 'gulrot',
      2: 'agurk',
      3: 'paprika',
    },
    steps: {
      0: 'Skrell gulroten og skyll de andre grønnsakene.',
      1: 'Skjær alt i fingerlange staver.',
      2: 'Server med hummusen til å dyppe i.',
    },
  },
  snBerriesCream: {
    name: 'Bær med pisket krem',
    ingredients: {
      0: 'bær',
      1: 'kremfløte 33 %',
      2: 'vanilje',
    },
    steps: {
      0: 'Pisk den kalde fløten med vaniljen i ~2 min.',
      1: 'Skyll bærene og klapp dem forsiktig tørre.',
      2: 'Ha kremen over bærene.',
    },
  },
  snBeefJerky: {
    name: 'Beef jerky',
    ingredients: {
      0: 'beef jerky',
    },
    steps: {
      0: 'Mål opp porsjonen din. Den er best med et glass vann til.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamamebelger',
      1: 'salt',
    },
    steps: {
      0: 'Kok belgene i 4–5 min, til bønnene er møre.',
      1: 'Hell av vannet og dryss på litt salt.',
      2: 'Klem ut bønnene når du spiser dem. La belgene ligge.',
    },
  },
  snBanana: {
    name: 'Banan',
    ingredients: {
      0: 'banan',
    },
    steps: {
      0: 'Skrell den og spis den som den er: jo modnere, desto søtere.',
    },
  },
  snDarkChocolate: {
    name: 'Mørk sjokolade 85 %',
    ingredients: {
      0: 'mørk sjokolade 85 %',
    },
    steps: {
      0: 'Brekk av porsjonen din og la den smelte langsomt.',
    },
  },
  snApplePeanut: {
    name: 'Eple med peanøttsmør',
    ingredients: {
      0: 'eple',
      1: 'peanøttsmør',
    },
    steps: {
      0: 'Skyll eplet og skjær ut kjernehuset.',
      1: 'Skjær det i båter.',
      2: 'Dypp båtene i peanøttsmøret.',
    },
  },
  snRiceCakesCottage: {
    name: 'Riskaker med cottage cheese',
    ingredients: {
      0: 'riskaker',
      1: 'fettfri cottage cheese',
      2: 'urter',
    },
    steps: {
      0: 'Smør cottage cheesen på riskakene.',
      1: 'Strø på hakkede urter og spis mens kakene er sprø.',
    },
  },
  snApplesauce: {
    name: 'Eplemos',
    ingredients: {
      0: 'usøtet eplemos',
    },
    steps: {
      0: 'Ha eplemosen i en liten bolle.',
      1: 'Tilsett en klype kanel hvis du vil.',
    },
  },
  snPineapple: {
    name: 'Ananasbiter',
    ingredients: {
      0: 'fersk ananas',
    },
    steps: {
      0: 'Skjær bort skallet og stokken og del resten i biter.',
    },
  },
};
