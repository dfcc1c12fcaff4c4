export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Ovsená kaša s ovocím a medom',
    ingredients: {
      0: 'ovsené vločky',
      1: 'mlieko',
      2: 'lesné ovocie',
      3: 'prírodný včelí med',
      4: 'soľ',
    },
    steps: {
      0: 'Vločky zalejte mliekom a pridajte štipku soli.',
      1: 'Varte na miernom ohni 5 min a miešajte.',
      2: 'Odstavte z ohňa a nechajte 1 min zhustnúť.',
      3: 'Preložte do misky, pridajte ovocie a pokvapkajte medom.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Grécky jogurt s granolou a ovocím',
    ingredients: {
      0: 'biely grécky jogurt',
      1: 'granola',
      2: 'broskyňa alebo lesné ovocie',
    },
    steps: {
      0: 'Jogurt dajte do misky.',
      1: 'Ovocie opláchnite a nakrájajte na malé kúsky.',
      2: 'Jogurt posypte granolou.',
      3: 'Pridajte ovocie a podávajte, kým je granola chrumkavá.',
    },
  },
  bfEggsAvocado: {
    name: 'Volské oká s avokádom',
    ingredients: {
      0: 'vajcia',
      1: 'avokádo',
      2: 'olivový olej',
      3: 'soľ, korenie',
    },
    steps: {
      0: 'Na panvici rozohrejte olej na strednom ohni.',
      1: 'Rozbite vajcia a smažte 3–4 min, kým bielka nestuhnú.',
      2: 'Avokádo rozpoľte, vyberte kôstku a dužinu nakrájajte.',
      3: 'Podávajte spolu, jemne osolené a okorenené.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omeleta so syrom a špenátom',
    ingredients: {
      0: 'vajcia',
      1: 'tvrdý syr',
      2: 'špenát',
      3: 'maslo',
      4: 'soľ, korenie',
    },
    steps: {
      0: 'Vajcia vyšľahajte so štipkou soli a korenia.',
      1: 'Na rozpustenom masle duste špenát 1 min, kým nezvädne.',
      2: 'Vlejte vajcia a posypte nastrúhaným syrom.',
      3: 'Prikryte, pečte na miernom ohni 3–4 min a preložte na polovicu.',
    },
  },
  bfCottageBerries: {
    name: 'Tvaroh s lesným ovocím',
    ingredients: {
      0: 'tvaroh 5%',
      1: 'lesné ovocie',
    },
    steps: {
      0: 'Tvaroh dajte do misky.',
      1: 'Ovocie opláchnite a osušte.',
      2: 'Posypte ním tvaroh.',
    },
  },
  bfProteinPancakes: {
    name: 'Proteínové palacinky',
    ingredients: {
      0: 'vajce',
      1: 'ovsené vločky',
      2: 'hrachový proteín v prášku',
      3: 'banán',
      4: 'prášok do pečiva',
      5: 'olej na smaženie',
    },
    steps: {
      0: 'Vajce, banán a vločky rozmixujte dohladka.',
      1: 'Vmiešajte proteín a prášok do pečiva; husté cesto zrieďte vodou.',
      2: 'Na nepriľnavej panvici rozohrejte pár kvapiek oleja.',
      3: 'Smažte malé palacinky 2 min z každej strany.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Avokádový toast so strateným vajcom',
    ingredients: {
      0: 'pšeničný chlieb',
      1: 'avokádo',
      2: 'vajce',
      3: 'ocot',
      4: 'citrón, soľ, korenie',
    },
    steps: {
      0: 'Vodu s trochou octu priveďte k miernemu varu.',
      1: 'Vajce opatrne vpustite do vody, varte 3 min a vyberte.',
      2: 'Chlieb opečte dozlata.',
      3: 'Avokádo roztlačte na toast, pridajte vajce a dochuťte.',
    },
  },
  bfChiaPudding: {
    name: 'Chia puding s kokosovým mliekom a lesným ovocím',
    ingredients: {
      0: 'chia semienka',
      1: 'kokosové mlieko',
      2: 'lesné ovocie (maliny, čučoriedky)',
      3: 'vanilka',
    },
    steps: {
      0: 'Večer predtým vmiešajte chia semienka a vanilku do kokosového mlieka.',
      1: 'Počkajte 5 min a znova premiešajte, aby nevznikli hrudky.',
      2: 'Prikryte a nechajte cez noc v chladničke.',
      3: 'Tesne pred podávaním ozdobte ovocím.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Solený losos so smotanovým syrom',
    ingredients: {
      0: 'solený losos',
      1: 'smotanový syr',
      2: 'uhorka',
      3: 'kôpor',
      4: 'citrón',
    },
    steps: {
      0: 'Uhorku nakrájajte na tenké pásiky.',
      1: 'Plátky lososa natrite smotanovým syrom.',
      2: 'Navrch položte uhorku a zrolujte.',
      3: 'Dokončite kôprom a pár kvapkami citróna.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Omeleta z bielkov so zeleninou',
    ingredients: {
      0: 'vaječné bielka',
      1: 'paprika',
      2: 'paradajky',
      3: 'olej',
      4: 'soľ, bylinky',
    },
    steps: {
      0: 'Papriku a paradajky nakrájajte na kocky.',
      1: 'Duste ich na oleji 3 min do zmäknutia.',
      2: 'Bielka vyšľahajte so soľou a bylinkami a vlejte na zeleninu.',
      3: 'Prikryte a pečte 3–4 min, kým bielka nestuhnú.',
    },
  },
  mnChickenSalad: {
    name: 'Grilované kuracie prsia so zeleným šalátom',
    ingredients: {
      0: 'kuracie prsia',
      1: 'listový šalát',
      2: 'uhorka',
      3: 'olivový olej',
      4: 'citrón, soľ, korenie',
    },
    steps: {
      0: 'Mäso osušte, osoľte a okoreňte.',
      1: 'Grilujte 6–7 min z každej strany, kým šťava nie je číra.',
      2: 'Šalát natrhajte a uhorku nakrájajte.',
      3: 'Šalát pokvapkajte olejom a citrónom a navrch položte mäso.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Pečené kura so zeleninou',
    ingredients: {
      0: 'kuracie prsia',
      1: 'cuketa',
      2: 'paprika',
      3: 'brokolica',
      4: 'olivový olej',
      5: 'korenie',
    },
    steps: {
      0: 'Rúru predhrejte na 200°C.',
      1: 'Mäso a zeleninu nakrájajte na menšie kúsky.',
      2: 'Na plechu všetko premiešajte s olejom a korením.',
      3: 'Pečte 20–25 min, kým nie je mäso prepečené.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Losos s brokolicou',
    ingredients: {
      0: 'filet z lososa',
      1: 'brokolica',
      2: 'olivový olej',
      3: 'citrón, soľ',
    },
    steps: {
      0: 'Brokolicu varte v pare 5–6 min, aby zostala pevná na skus.',
      1: 'Lososa osušte a osoľte z oboch strán.',
      2: 'Opekajte ho na oleji 3–4 min z každej strany.',
      3: 'Podávajte s brokolicou a pár kvapkami citróna.',
    },
  },
  mnSteakVeg: {
    name: 'Steak s grilovanou zeleninou',
    ingredients: {
      0: 'hovädzí steak',
      1: 'cuketa',
      2: 'paprika',
      3: 'olivový olej',
      4: 'soľ, korenie, rozmarín',
    },
    steps: {
      0: 'Steak osušte a potrite soľou, korením a rozmarínom.',
      1: 'Na panvici poriadne rozohrejte olej.',
      2: 'Steak opekajte 3–4 min z každej strany.',
      3: 'Nechajte ho 5 min odpočívať a zatiaľ ugrilujte nakrájanú zeleninu.',
    },
  },
  mnBeefStirfry: {
    name: 'Restované hovädzie so zeleninou',
    ingredients: {
      0: 'hovädzie mäso',
      1: 'paprika',
      2: 'brokolica',
      3: 'zelená fazuľka',
      4: 'sójová omáčka',
      5: 'olej',
      6: 'cesnak, zázvor',
    },
    steps: {
      0: 'Mäso nakrájajte na tenké pásiky naprieč vláknami.',
      1: 'Prudko ho opečte na horúcom oleji 2–3 min a odložte bokom.',
      2: 'Zeleninu restujte 5 min, potom pridajte cesnak a zázvor.',
      3: 'Vráťte mäso, prilejte sójovú omáčku a 1 min premiešavajte.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Kura s ryžou a zeleninou',
    ingredients: {
      0: 'kuracie prsia',
      1: 'nevarená ryža',
      2: 'paprika',
      3: 'brokolica',
      4: 'olej',
      5: 'soľ, korenie, kurkuma',
    },
    steps: {
      0: 'Ryžu uvarte domäkka, trvá to ~15 min.',
      1: 'Mäso nakrájajte na kocky a okoreňte.',
      2: 'Opekajte ho na oleji 6–7 min dozlata.',
      3: 'Pridajte zeleninu, duste ešte 5 min a podávajte na ryži.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Morčacie guľky s cuketou',
    ingredients: {
      0: 'morčacie mleté mäso',
      1: 'cuketa',
      2: 'paradajky',
      3: 'olej',
      4: 'cesnak, soľ, korenie',
    },
    steps: {
      0: 'Mäso dochuťte a vytvarujte guľky veľké ako vlašský orech.',
      1: 'Opekajte ich na oleji 5–6 min a často obracajte.',
      2: 'Pridajte nakrájanú cuketu a paradajky.',
      3: 'Prikryte a duste 10 min, kým nie je mäso hotové.',
    },
  },
  mnShrimpZucchini: {
    name: 'Krevety s cuketou na olivovom oleji',
    ingredients: {
      0: 'lúpané krevety',
      1: 'cuketa',
      2: 'olivový olej',
      3: 'cesnak',
      4: 'citrón, petržlen',
    },
    steps: {
      0: 'Cuketu nakrájajte na polmesiačiky a cesnak natenko.',
      1: 'Cesnak krátko zohrejte na oleji, stačí 30 sek.',
      2: 'Pridajte cuketu a opekajte 4–5 min.',
      3: 'Pridajte krevety, po 3 min, keď zružovejú, pokvapkajte citrónom a posypte petržlenom.',
    },
  },
  mnPorkCauliflower: {
    name: 'Bravčová kotleta s karfiolovým pyré',
    ingredients: {
      0: 'bravčová kotleta',
      1: 'karfiol',
      2: 'mliečna smotana',
      3: 'maslo',
      4: 'soľ, korenie, muškátový oriešok',
    },
    steps: {
      0: 'Karfiol varte 10–12 min domäkka.',
      1: 'Dobre ho sceďte a rozmixujte so smotanou, maslom a muškátom.',
      2: 'Kotletu osoľte, okoreňte a opekajte 5–6 min z každej strany.',
      3: 'Nechajte ju 3 min odpočívať a podávajte s pyré.',
    },
  },
  mnTunaSalad: {
    name: 'Tuniakový šalát s olivovým olejom',
    ingredients: {
      0: 'konzervovaný tuniak vo vlastnej šťave',
      1: 'vajce',
      2: 'listový šalát',
      3: 'uhorka',
      4: 'paradajky',
      5: 'olivový olej',
      6: 'citrón',
    },
    steps: {
      0: 'Vajce varte 9 min a schlaďte v studenej vode.',
      1: 'Šalát natrhajte, uhorku a paradajky nakrájajte.',
      2: 'Tuniaka sceďte a rozdeľte na kúsky.',
      3: 'Všetko zmiešajte, pridajte štvrtky vajca, olej a citrón.',
    },
  },
  mnCaesarChicken: {
    name: 'Kurací šalát cézar bez krutónov',
    ingredients: {
      0: 'kuracie prsia',
      1: 'rímsky šalát',
      2: 'parmezán',
      3: 'dresing Caesar',
      4: 'soľ, korenie',
    },
    steps: {
      0: 'Mäso osoľte, okoreňte a grilujte 6–7 min z každej strany.',
      1: 'Nechajte ho 5 min odpočívať a nakrájajte na pásiky.',
      2: 'Šalát natrhajte do veľkej misy.',
      3: 'Pridajte mäso, polejte dresingom a posypte parmezánom.',
    },
  },
  mnCodQuinoa: {
    name: 'Treska s quinoou a zeleninou',
    ingredients: {
      0: 'filet z tresky',
      1: 'quinoa',
      2: 'cuketa',
      3: 'čerešňové paradajky',
      4: 'olivový olej',
      5: 'citrón, kôpor',
    },
    steps: {
      0: 'Quinou prepláchnite a varte 15 min, kým nie je nadýchaná.',
      1: 'Nakrájanú cuketu a paradajky duste na oleji 5 min.',
      2: 'Navrch položte tresku, prikryte a duste 7–8 min.',
      3: 'Podávajte na quinoi s citrónom a kôprom.',
    },
  },
  mnTurkeyChili: {
    name: 'Morčacie čili s fazuľou',
    ingredients: {
      0: 'morčacie mleté mäso',
      1: 'varená červená fazuľa',
      2: 'paradajky',
      3: 'cibuľa',
      4: 'olej',
      5: 'mletá paprika, rímska rasca, čili',
    },
    steps: {
      0: 'Cibuľu nakrájajte a 3 min duste na oleji.',
      1: 'Pridajte mäso, rozdrobte ho a opekajte 5 min.',
      2: 'Vmiešajte koreniny, nakrájané paradajky a fazuľu.',
      3: 'Varte na miernom ohni 15 min a občas premiešajte.',
    },
  },
  mnTofuRice: {
    name: 'Tofu s ryžou a zeleninou',
    ingredients: {
      0: 'tofu',
      1: 'nevarená ryža',
      2: 'paprika',
      3: 'brokolica',
      4: 'olej',
      5: 'sójová omáčka',
    },
    steps: {
      0: 'Ryžu uvarte domäkka, trvá to ~15 min.',
      1: 'Z tofu vytlačte vodu a nakrájajte ho na kocky.',
      2: 'Opekajte ho na oleji 5–6 min zo všetkých strán dozlata.',
      3: 'Pridajte zeleninu a sójovú omáčku a restujte ešte 4 min.',
    },
  },
  mnLentilSoup: {
    name: 'Šošovicová polievka so zeleninou',
    ingredients: {
      0: 'červená šošovica',
      1: 'mrkva',
      2: 'stopkový zeler',
      3: 'cibuľa',
      4: 'olej',
      5: 'voda',
      6: 'rímska rasca, soľ, korenie',
    },
    steps: {
      0: 'Mrkvu, zeler a cibuľu nakrájajte nadrobno.',
      1: 'Duste ich na oleji s rascou 5 min.',
      2: 'Šošovicu prepláchnite a pridajte aj s vodou.',
      3: 'Varte 15 min, kým sa šošovica nerozvarí, a dochuťte.',
    },
  },
  mnChickpeaCurry: {
    name: 'Cícerové kari s ryžou',
    ingredients: {
      0: 'varený cícer',
      1: 'nevarená ryža',
      2: 'kokosové mlieko',
      3: 'paradajky',
      4: 'cibuľa',
      5: 'kari korenie, soľ',
    },
    steps: {
      0: 'Ryžu varte 15 min domäkka.',
      1: 'Nakrájanú cibuľu poduste na troche kokosového mlieka.',
      2: 'Pridajte kari korenie, cícer, paradajky a zvyšok kokosového mlieka.',
      3: 'Varte na miernom ohni 10 min, osoľte a podávajte na ryži.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer so špenátom a ryžou',
    ingredients: {
      0: 'paneer',
      1: 'špenát',
      2: 'nevarená ryža',
      3: 'mliečna smotana',
      4: 'olej',
      5: 'garam masala, zázvor',
    },
    steps: {
      0: 'Ryžu varte 15 min domäkka.',
      1: 'Paneer nakrájajte na kocky a opekajte na oleji 3–4 min dozlata.',
      2: 'Pridajte špenát, zázvor a garam masalu a nechajte špenát zvädnúť.',
      3: 'Vmiešajte smotanu, prehrejte a podávajte s ryžou.',
    },
  },
  mnBurritoBowl: {
    name: 'Burrito miska s fazuľou a zeleninou',
    ingredients: {
      0: 'varená čierna fazuľa',
      1: 'nevarená ryža',
      2: 'kukurica',
      3: 'paradajky',
      4: 'avokádo',
      5: 'limetka, koriander, soľ',
    },
    steps: {
      0: 'Ryžu varte 12 min a prekyprite vidličkou.',
      1: 'Fazuľu a kukuricu spolu prehrievajte 3 min.',
      2: 'Paradajky a avokádo nakrájajte na kocky a premiešajte s limetkou a soľou.',
      3: 'Všetko rozložte na ryžu a posypte koriandrom.',
    },
  },
  mnMushroomRisotto: {
    name: 'Hubové rizoto',
    ingredients: {
      0: 'nevarená ryža arborio',
      1: 'huby',
      2: 'parmezán',
      3: 'maslo',
      4: 'cibuľa',
      5: 'zeleninový vývar',
    },
    steps: {
      0: 'Cibuľu nakrájajte a poduste na polovici masla.',
      1: 'Pridajte nakrájané huby a opečte ich dohneda.',
      2: 'Vsypte suchú ryžu a 1 min ju opekajte.',
      3: 'Po naberačkách prilievajte horúci vývar a miešajte, ~18 min.',
      4: 'Vmiešajte parmezán a zvyšok masla a nechajte chvíľu postáť.',
    },
  },
  mnEggplantFeta: {
    name: 'Pečený baklažán s fetou',
    ingredients: {
      0: 'baklažán',
      1: 'paradajky',
      2: 'feta',
      3: 'olivový olej',
      4: 'cesnak, oregano',
    },
    steps: {
      0: 'Rúru predhrejte na 200°C.',
      1: 'Baklažán a paradajky nakrájajte na plátky.',
      2: 'Navrstvite ich do pekáča s olejom, cesnakom a oreganom.',
      3: 'Pečte 20 min, posypte rozdrobenou fetou a pečte ešte 5 min.',
    },
  },
  mnHalloumiSalad: {
    name: 'Šalát s grilovaným halloumi',
    ingredients: {
      0: 'halloumi',
      1: 'listový šalát',
      2: 'uhorka',
      3: 'paradajky',
      4: 'olivový olej',
      5: 'citrón, mäta',
    },
    steps: {
      0: 'Halloumi nakrájajte na plátky hrubé asi 1 cm.',
      1: 'Grilujte ich 2 min z každej strany dozlata.',
      2: 'Šalát natrhajte, uhorku a paradajky nakrájajte.',
      3: 'Premiešajte s olejom, citrónom a mätou a navrch položte teplý syr.',
    },
  },
  snNutMix: {
    name: 'Orechová zmes',
    ingredients: {
      0: 'orechy (mandle, vlašské orechy, kešu)',
    },
    steps: {
      0: 'Odmerajte si svoju porciu.',
      1: 'Ak chcete výraznejšiu chuť, opražte ich na suchej panvici.',
    },
  },
  snCottageCucumber: {
    name: 'Tvaroh s uhorkou',
    ingredients: {
      0: 'tvaroh 5%',
      1: 'uhorka',
      2: 'kôpor',
      3: 'soľ, korenie',
    },
    steps: {
      0: 'Uhorku nakrájajte na kocky.',
      1: 'Vmiešajte ju do tvarohu.',
      2: 'Dochuťte kôprom, soľou a korením.',
    },
  },
  snYogurtHoney: {
    name: 'Grécky jogurt s medom',
    ingredients: {
      0: 'biely grécky jogurt',
      1: 'prírodný včelí med',
    },
    steps: {
      0: 'Jogurt dajte do misky.',
      1: 'Navrch ho pokvapkajte medom.',
    },
  },
  snBoiledEggs: {
    name: 'Varené vajcia',
    ingredients: {
      0: 'vajcia',
      1: 'soľ',
    },
    steps: {
      0: 'Vajcia vložte do mierne vriacej vody a varte 8–9 min.',
      1: 'Schlaďte ich pod studenou tečúcou vodou.',
      2: 'Olúpte a jemne osoľte.',
    },
  },
  snCheeseCubes: {
    name: 'Syrové kocky',
    ingredients: {
      0: 'tvrdý syr',
    },
    steps: {
      0: 'Syr nakrájajte na kocky s hranou 1 cm.',
      1: 'Nechajte ich chvíľu mimo chladničky, budú mať plnšiu chuť.',
    },
  },
  snCapreseSkewers: {
    name: 'Caprese špízy',
    ingredients: {
      0: 'mini mozzarella',
      1: 'čerešňové paradajky',
      2: 'bazalka',
      3: 'olivový olej',
    },
    steps: {
      0: 'Mozzarellu sceďte a paradajky opláchnite.',
      1: 'Napichujte ich na špízy a prekladajte lístkami bazalky.',
      2: 'Pokvapkajte olivovým olejom.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Uhorkové lodičky s tuniakom',
    ingredients: {
      0: 'uhorka',
      1: 'konzervovaný tuniak vo vlastnej šťave',
      2: 'biely grécky jogurt',
      3: 'smotanový syr',
      4: 'citrón, korenie',
    },
    steps: {
      0: 'Uhorku pozdĺžne rozpoľte a vydlabte semienka.',
      1: 'Tuniaka dobre sceďte.',
      2: 'Roztlačte ho s jogurtom, smotanovým syrom, citrónom a korením.',
      3: 'Zmesou naplňte polovice uhorky.',
    },
  },
  snHummusVeg: {
    name: 'Hummus so zeleninovými tyčinkami',
    ingredients: {
      0: 'hummus',
      1: 'mrkva',
      2: 'uhorka',
      3: 'paprika',
    },
    steps: {
      0: 'Mrkvu ošúpte a ostatnú zeleninu opláchnite.',
      1: 'Všetko nakrájajte na tyčinky dlhé ako prst.',
      2: 'Podávajte s hummusom na namáčanie.',
    },
  },
  snBerriesCream: {
    name: 'Lesné ovocie so šľahačkou',
    ingredients: {
      0: 'lesné ovocie',
      1: 'mliečna smotana na šľahanie s 33% tuku',
      2: 'vanilka',
    },
    steps: {
      0: 'Studenú smotanu s vanilkou šľahajte ~2 min.',
      1: 'Ovocie opláchnite a opatrne osušte.',
      2: 'Navrch dajte šľahačku.',
    },
  },
  snBeefJerky: {
    name: 'Sušené hovädzie mäso',
    ingredients: {
      0: 'sušené hovädzie mäso',
    },
    steps: {
      0: 'Odmerajte si svoju porciu. Najlepšie chutí s pohárom vody.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'struky edamame',
      1: 'soľ',
    },
    steps: {
      0: 'Struky varte 4–5 min, kým fazuľky nezmäknú.',
      1: 'Sceďte a jemne osoľte.',
      2: 'Fazuľky vytláčajte zo strukov a jedzte; struky nechajte.',
    },
  },
  snBanana: {
    name: 'Banán',
    ingredients: {
      0: 'banán',
    },
    steps: {
      0: 'Ošúpte ho a jedzte len tak: čím zrelší, tým sladší.',
    },
  },
  snDarkChocolate: {
    name: 'Tmavá čokoláda 85%',
    ingredients: {
      0: 'tmavá čokoláda 85%',
    },
    steps: {
      0: 'Odlomte si svoju porciu a nechajte ju pomaly rozplynúť na jazyku.',
    },
  },
  snApplePeanut: {
    name: 'Jablko s arašidovým maslom',
    ingredients: {
      0: 'jablko',
      1: 'arašidové maslo',
    },
    steps: {
      0: 'Jablko opláchnite a vykrojte jadrovník.',
      1: 'Nakrájajte ho na mesiačiky.',
      2: 'Namáčajte ich do arašidového masla.',
    },
  },
  snRiceCakesCottage: {
    name: 'Ryžové chlebíčky s tvarohom',
    ingredients: {
      0: 'ryžové chlebíčky',
      1: 'odtučnený tvaroh',
      2: 'bylinky',
    },
    steps: {
      0: 'Chlebíčky natrite tvarohom.',
      1: 'Posypte nasekanými bylinkami a jedzte, kým sú chrumkavé.',
    },
  },
  snApplesauce: {
    name: 'Jablkové pyré',
    ingredients: {
      0: 'nesladené jablkové pyré',
    },
    steps: {
      0: 'Pyré dajte do malej misky.',
      1: 'Podľa chuti pridajte štipku škorice.',
    },
  },
  snPineapple: {
    name: 'Kúsky ananásu',
    ingredients: {
      0: 'čerstvý ananás',
    },
    steps: {
      0: 'Odkrojte šupku a tvrdý stred a zvyšok nakrájajte na kúsky.',
    },
  },
};
