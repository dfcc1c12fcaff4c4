export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Owsianka z owocami i miodem',
    ingredients: {
      0: 'płatki owsiane',
      1: 'mleko',
      2: 'owoce jagodowe',
      3: 'naturalny miód pszczeli',
      4: 'sól',
    },
    steps: {
      0: 'Zalej płatki mlekiem i dodaj szczyptę soli.',
      1: 'Gotuj na małym ogniu 5 min, mieszając.',
      2: 'Zdejmij z ognia i odstaw na 1 min, aby zgęstniała.',
      3: 'Przełóż do miski, dodaj owoce i polej miodem.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Jogurt grecki z granolą i owocami',
    ingredients: {
      0: 'naturalny jogurt grecki',
      1: 'granola',
      2: 'brzoskwinia lub owoce jagodowe',
    },
    steps: {
      0: 'Przełóż jogurt do miski.',
      1: 'Opłucz owoce i pokrój je na małe kawałki.',
      2: 'Posyp jogurt granolą.',
      3: 'Dodaj owoce i podaj, póki granola chrupie.',
    },
  },
  bfEggsAvocado: {
    name: 'Jajka sadzone z awokado',
    ingredients: {
      0: 'jajka',
      1: 'awokado',
      2: 'oliwa z oliwek',
      3: 'sól, pieprz',
    },
    steps: {
      0: 'Rozgrzej oliwę na patelni na średnim ogniu.',
      1: 'Wbij jajka i smaż 3–4 min, aż białka się zetną.',
      2: 'Przekrój awokado, usuń pestkę i pokrój miąższ w plastry.',
      3: 'Podaj razem, dopraw odrobiną soli i pieprzu.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omlet z serem i szpinakiem',
    ingredients: {
      0: 'jajka',
      1: 'twardy ser',
      2: 'szpinak',
      3: 'masło',
      4: 'sól, pieprz',
    },
    steps: {
      0: 'Roztrzep jajka ze szczyptą soli i pieprzu.',
      1: 'Rozpuść masło i podsmaż szpinak 1 min, aż zwiędnie.',
      2: 'Wlej jajka i posyp startym serem.',
      3: 'Przykryj, smaż na małym ogniu 3–4 min i złóż na pół.',
    },
  },
  bfCottageBerries: {
    name: 'Serek wiejski z owocami jagodowymi',
    ingredients: {
      0: 'serek wiejski 5%',
      1: 'owoce jagodowe',
    },
    steps: {
      0: 'Przełóż serek do miski.',
      1: 'Opłucz owoce i osusz je.',
      2: 'Posyp serek owocami.',
    },
  },
  bfProteinPancakes: {
    name: 'Placuszki białkowe',
    ingredients: {
      0: 'jajko',
      1: 'płatki owsiane',
      2: 'białko grochu w proszku',
      3: 'banan',
      4: 'proszek do pieczenia',
      5: 'olej do smażenia',
    },
    steps: {
      0: 'Zmiksuj jajko, banana i płatki na gładką masę.',
      1: 'Wmieszaj białko i proszek do pieczenia; gęste ciasto rozrzedź wodą.',
      2: 'Rozgrzej kilka kropli oleju na nieprzywierającej patelni.',
      3: 'Smaż małe placuszki po 2 min z każdej strony.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Tost z awokado i jajkiem w koszulce',
    ingredients: {
      0: 'chleb pszenny',
      1: 'awokado',
      2: 'jajko',
      3: 'ocet',
      4: 'cytryna, sól, pieprz',
    },
    steps: {
      0: 'Zagotuj wodę z odrobiną octu i zmniejsz ogień, by lekko bulgotała.',
      1: 'Wsuń jajko, gotuj 3 min i wyjmij.',
      2: 'Opiecz chleb na złoto.',
      3: 'Rozgnieć awokado na toście, połóż jajko i dopraw.',
    },
  },
  bfChiaPudding: {
    name: 'Pudding chia z mlekiem kokosowym i owocami',
    ingredients: {
      0: 'nasiona chia',
      1: 'mleko kokosowe',
      2: 'owoce jagodowe (maliny, borówki)',
      3: 'wanilia',
    },
    steps: {
      0: 'Poprzedniego wieczoru wmieszaj nasiona chia i wanilię w mleko kokosowe.',
      1: 'Odczekaj 5 min i zamieszaj jeszcze raz, żeby nie było grudek.',
      2: 'Przykryj i wstaw na noc do lodówki.',
      3: 'Tuż przed podaniem dodaj owoce.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Solony łosoś z serkiem śmietankowym',
    ingredients: {
      0: 'solony łosoś',
      1: 'serek śmietankowy',
      2: 'ogórek',
      3: 'koperek',
      4: 'cytryna',
    },
    steps: {
      0: 'Pokrój ogórek w cienkie wstążki.',
      1: 'Posmaruj plastry łososia serkiem.',
      2: 'Połóż na nich ogórek i zwiń.',
      3: 'Posyp koperkiem i skrop cytryną.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Omlet z białek z warzywami',
    ingredients: {
      0: 'białka jaj',
      1: 'papryka',
      2: 'pomidory',
      3: 'olej',
      4: 'sól, zioła',
    },
    steps: {
      0: 'Pokrój paprykę i pomidory w kostkę.',
      1: 'Duś je na oleju 3 min, aż zmiękną.',
      2: 'Roztrzep białka z solą i ziołami i wlej na patelnię.',
      3: 'Przykryj i smaż 3–4 min, aż masa się zetnie.',
    },
  },
  mnChickenSalad: {
    name: 'Grillowana pierś z kurczaka z sałatą',
    ingredients: {
      0: 'pierś z kurczaka',
      1: 'mieszanka sałat',
      2: 'ogórek',
      3: 'oliwa z oliwek',
      4: 'cytryna, sól, pieprz',
    },
    steps: {
      0: 'Osusz kurczaka i dopraw solą i pieprzem.',
      1: 'Grilluj po 6–7 min z każdej strony, aż sok będzie przejrzysty.',
      2: 'Porwij sałatę i pokrój ogórek w plasterki.',
      3: 'Skrop sałatę oliwą i cytryną i połóż na niej kurczaka.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Pieczony kurczak z warzywami',
    ingredients: {
      0: 'pierś z kurczaka',
      1: 'cukinia',
      2: 'papryka',
      3: 'brokuł',
      4: 'oliwa z oliwek',
      5: 'przyprawy',
    },
    steps: {
      0: 'Rozgrzej piekarnik do 200°C.',
      1: 'Pokrój kurczaka i warzywa na małe kawałki.',
      2: 'Wymieszaj wszystko na blasze z oliwą i przyprawami.',
      3: 'Piecz 20–25 min, aż kurczak będzie w środku upieczony.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Łosoś z brokułem',
    ingredients: {
      0: 'filet z łososia',
      1: 'brokuł',
      2: 'oliwa z oliwek',
      3: 'cytryna, sól',
    },
    steps: {
      0: 'Gotuj brokuł na parze 5–6 min, żeby pozostał jędrny.',
      1: 'Osusz łososia i posól z obu stron.',
      2: 'Smaż go na oliwie po 3–4 min z każdej strony.',
      3: 'Podaj z brokułem i skrop cytryną.',
    },
  },
  mnSteakVeg: {
    name: 'Stek z grillowanymi warzywami',
    ingredients: {
      0: 'stek wołowy',
      1: 'cukinia',
      2: 'papryka',
      3: 'oliwa z oliwek',
      4: 'sól, pieprz, rozmaryn',
    },
    steps: {
      0: 'Osusz stek i natrzyj go przyprawami.',
      1: 'Mocno rozgrzej oliwę na patelni.',
      2: 'Smaż stek po 3–4 min z każdej strony.',
      3: 'Odstaw go na 5 min. W tym czasie upiecz na grillu pokrojone warzywa.',
    },
  },
  mnBeefStirfry: {
    name: 'Wołowina z woka z warzywami',
    ingredients: {
      0: 'wołowina',
      1: 'papryka',
      2: 'brokuł',
      3: 'fasolka szparagowa',
      4: 'sos sojowy',
      5: 'olej',
      6: 'czosnek, imbir',
    },
    steps: {
      0: 'Pokrój wołowinę w cienkie paski w poprzek włókien.',
      1: 'Obsmaż ją na bardzo gorącym oleju 2–3 min i odłóż.',
      2: 'Smaż warzywa 5 min, mieszając; dodaj czosnek i imbir.',
      3: 'Dodaj wołowinę i sos sojowy i mieszaj na ogniu 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Kurczak z ryżem i warzywami',
    ingredients: {
      0: 'pierś z kurczaka',
      1: 'suchy ryż',
      2: 'papryka',
      3: 'brokuł',
      4: 'olej',
      5: 'sól, pieprz, kurkuma',
    },
    steps: {
      0: 'Gotuj ryż ~15 min, aż będzie miękki.',
      1: 'Pokrój kurczaka w kostkę i dopraw.',
      2: 'Smaż go na oleju 6–7 min na złoto.',
      3: 'Dodaj warzywa, smaż jeszcze 5 min i podaj na ryżu.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Klopsiki z indyka z cukinią',
    ingredients: {
      0: 'mielone mięso z indyka',
      1: 'cukinia',
      2: 'pomidory',
      3: 'olej',
      4: 'czosnek, sól, pieprz',
    },
    steps: {
      0: 'Dopraw mięso i uformuj kulki wielkości orzecha włoskiego.',
      1: 'Obsmażaj je na oleju 5–6 min, często obracając.',
      2: 'Dodaj cukinię w plasterkach i posiekane pomidory.',
      3: 'Duś pod przykryciem 10 min, aż mięso będzie gotowe.',
    },
  },
  mnShrimpZucchini: {
    name: 'Krewetki z cukinią na oliwie',
    ingredients: {
      0: 'obrane krewetki',
      1: 'cukinia',
      2: 'oliwa z oliwek',
      3: 'czosnek',
      4: 'cytryna, natka pietruszki',
    },
    steps: {
      0: 'Pokrój cukinię w półplasterki, a czosnek w cienkie plasterki.',
      1: 'Podgrzewaj czosnek na oliwie 30 sek.',
      2: 'Dodaj cukinię i smaż 4–5 min.',
      3: 'Dodaj krewetki, smaż 3 min, aż się zaróżowią, skrop cytryną i posyp natką pietruszki.',
    },
  },
  mnPorkCauliflower: {
    name: 'Kotlet ze schabu z purée z kalafiora',
    ingredients: {
      0: 'kotlet ze schabu',
      1: 'kalafior',
      2: 'śmietanka mleczna',
      3: 'masło',
      4: 'sól, pieprz, gałka muszkatołowa',
    },
    steps: {
      0: 'Gotuj kalafior 10–12 min do miękkości.',
      1: 'Dobrze go odcedź i zmiksuj ze śmietanką, masłem i gałką.',
      2: 'Dopraw kotlet i smaż po 5–6 min z każdej strony.',
      3: 'Odstaw go na 3 min i podaj z purée.',
    },
  },
  mnTunaSalad: {
    name: 'Sałatka z tuńczykiem i oliwą',
    ingredients: {
      0: 'tuńczyk z puszki w sosie własnym',
      1: 'jajko',
      2: 'mieszanka sałat',
      3: 'ogórek',
      4: 'pomidory',
      5: 'oliwa z oliwek',
      6: 'cytryna',
    },
    steps: {
      0: 'Gotuj jajko 9 min i ostudź pod zimną wodą.',
      1: 'Porwij sałatę, pokrój ogórek i pomidory.',
      2: 'Odsącz tuńczyka i rozdrobnij go widelcem.',
      3: 'Połącz wszystko, dodaj jajko w ćwiartkach, skrop oliwą i cytryną.',
    },
  },
  mnCaesarChicken: {
    name: 'Sałatka Cezar z kurczakiem bez grzanek',
    ingredients: {
      0: 'pierś z kurczaka',
      1: 'sałata rzymska',
      2: 'parmezan',
      3: 'sos Cezar',
      4: 'sól, pieprz',
    },
    steps: {
      0: 'Dopraw kurczaka i grilluj po 6–7 min z każdej strony.',
      1: 'Odstaw go na 5 min i pokrój w paski.',
      2: 'Porwij sałatę do dużej miski.',
      3: 'Dodaj kurczaka, polej sosem i posyp startym parmezanem.',
    },
  },
  mnCodQuinoa: {
    name: 'Dorsz z komosą ryżową i warzywami',
    ingredients: {
      0: 'filet z dorsza',
      1: 'komosa ryżowa',
      2: 'cukinia',
      3: 'pomidorki koktajlowe',
      4: 'oliwa z oliwek',
      5: 'cytryna, koperek',
    },
    steps: {
      0: 'Opłucz komosę i gotuj 15 min, aż będzie sypka.',
      1: 'Duś cukinię w plasterkach i pomidorki na oliwie 5 min.',
      2: 'Połóż na nich dorsza, przykryj i duś 7–8 min.',
      3: 'Podaj na komosie z cytryną i koperkiem.',
    },
  },
  mnTurkeyChili: {
    name: 'Chili z indykiem i fasolą',
    ingredients: {
      0: 'mielone mięso z indyka',
      1: 'czerwona fasola, gotowana',
      2: 'pomidory',
      3: 'cebula',
      4: 'olej',
      5: 'papryka w proszku, kmin rzymski, chili',
    },
    steps: {
      0: 'Posiekaj cebulę i duś na oleju 3 min.',
      1: 'Dodaj mięso i smaż 5 min, rozdrabniając je.',
      2: 'Wmieszaj przyprawy, posiekane pomidory i fasolę.',
      3: 'Duś 15 min, mieszając od czasu do czasu.',
    },
  },
  mnTofuRice: {
    name: 'Tofu z ryżem i warzywami',
    ingredients: {
      0: 'tofu',
      1: 'suchy ryż',
      2: 'papryka',
      3: 'brokuł',
      4: 'olej',
      5: 'sos sojowy',
    },
    steps: {
      0: 'Gotuj ryż ~15 min, aż będzie miękki.',
      1: 'Odciśnij tofu z wody i pokrój w kostkę.',
      2: 'Smaż je na oleju 5–6 min, aż zarumieni się z każdej strony.',
      3: 'Dodaj warzywa i sos sojowy i smaż jeszcze 4 min, mieszając.',
    },
  },
  mnLentilSoup: {
    name: 'Zupa z soczewicy z warzywami',
    ingredients: {
      0: 'czerwona soczewica',
      1: 'marchew',
      2: 'seler naciowy',
      3: 'cebula',
      4: 'olej',
      5: 'woda',
      6: 'kmin rzymski, sól, pieprz',
    },
    steps: {
      0: 'Drobno posiekaj marchew, seler i cebulę.',
      1: 'Duś je na oleju z kminem 5 min.',
      2: 'Opłucz soczewicę i dodaj ją razem z wodą.',
      3: 'Gotuj 15 min, aż soczewica się rozpadnie, i dopraw.',
    },
  },
  mnChickpeaCurry: {
    name: 'Curry z ciecierzycą i ryżem',
    ingredients: {
      0: 'ciecierzyca (cieciorka), gotowana',
      1: 'suchy ryż',
      2: 'mleko kokosowe',
      3: 'pomidory',
      4: 'cebula',
      5: 'curry w proszku, sól',
    },
    steps: {
      0: 'Gotuj ryż 15 min, aż będzie miękki.',
      1: 'Duś posiekaną cebulę w odrobinie mleka kokosowego.',
      2: 'Dodaj curry, ciecierzycę, pomidory i resztę mleka kokosowego.',
      3: 'Gotuj na małym ogniu 10 min, posól i podaj na ryżu.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer ze szpinakiem i ryżem',
    ingredients: {
      0: 'ser paneer',
      1: 'szpinak',
      2: 'suchy ryż',
      3: 'śmietanka mleczna',
      4: 'olej',
      5: 'garam masala, imbir',
    },
    steps: {
      0: 'Gotuj ryż 15 min, aż będzie miękki.',
      1: 'Pokrój paneer w kostkę i smaż na oleju 3–4 min na złoto.',
      2: 'Dodaj szpinak, imbir i garam masalę i poczekaj, aż szpinak zwiędnie.',
      3: 'Wlej śmietankę, podgrzej i podaj z ryżem.',
    },
  },
  mnBurritoBowl: {
    name: 'Miska burrito z fasolą i warzywami',
    ingredients: {
      0: 'czarna fasola, gotowana',
      1: 'suchy ryż',
      2: 'kukurydza',
      3: 'pomidory',
      4: 'awokado',
      5: 'limonka, kolendra, sól',
    },
    steps: {
      0: 'Gotuj ryż 12 min i spulchnij go widelcem.',
      1: 'Podgrzewaj fasolę z kukurydzą 3 min.',
      2: 'Pokrój pomidory i awokado w kostkę, wymieszaj z limonką i solą.',
      3: 'Ułóż wszystko na ryżu i posyp kolendrą.',
    },
  },
  mnMushroomRisotto: {
    name: 'Risotto z pieczarkami',
    ingredients: {
      0: 'ryż arborio',
      1: 'pieczarki',
      2: 'parmezan',
      3: 'masło',
      4: 'cebula',
      5: 'bulion warzywny',
    },
    steps: {
      0: 'Posiekaj cebulę i duś na połowie masła.',
      1: 'Dodaj pieczarki w plasterkach i smaż, aż się zrumienią.',
      2: 'Wsyp suchy ryż i praż go 1 min, mieszając.',
      3: 'Dolewaj gorący bulion po jednej chochli, mieszając, przez około 18 min.',
      4: 'Wmieszaj parmezan i resztę masła i odstaw na chwilę.',
    },
  },
  mnEggplantFeta: {
    name: 'Pieczony bakłażan z fetą',
    ingredients: {
      0: 'bakłażan',
      1: 'pomidory',
      2: 'feta',
      3: 'oliwa z oliwek',
      4: 'czosnek, oregano',
    },
    steps: {
      0: 'Rozgrzej piekarnik do 200°C.',
      1: 'Pokrój bakłażana i pomidory w plastry.',
      2: 'Ułóż je warstwami w naczyniu z oliwą, czosnkiem i oregano.',
      3: 'Piecz 20 min; posyp pokruszoną fetą i piecz jeszcze 5 min.',
    },
  },
  mnHalloumiSalad: {
    name: 'Sałatka z grillowanym halloumi',
    ingredients: {
      0: 'halloumi',
      1: 'mieszanka sałat',
      2: 'ogórek',
      3: 'pomidory',
      4: 'oliwa z oliwek',
      5: 'cytryna, mięta',
    },
    steps: {
      0: 'Pokrój halloumi w plastry grubości około centymetra.',
      1: 'Grilluj je po 2 min z każdej strony na złoto.',
      2: 'Porwij sałatę, pokrój ogórek i pomidory.',
      3: 'Wymieszaj z oliwą, cytryną i miętą i połóż na wierzchu ciepły ser.',
    },
  },
  snNutMix: {
    name: 'Mieszanka orzechów',
    ingredients: {
      0: 'orzechy (migdały, orzechy włoskie, nerkowce)',
    },
    steps: {
      0: 'Odmierz swoją porcję.',
      1: 'Dla pełniejszego smaku możesz je uprażyć na suchej patelni.',
    },
  },
  snCottageCucumber: {
    name: 'Serek wiejski z ogórkiem',
    ingredients: {
      0: 'serek wiejski 5%',
      1: 'ogórek',
      2: 'koperek',
      3: 'sól, pieprz',
    },
    steps: {
      0: 'Pokrój ogórek w kostkę.',
      1: 'Wymieszaj go z serkiem.',
      2: 'Dopraw koperkiem, solą i pieprzem.',
    },
  },
  snYogurtHoney: {
    name: 'Jogurt grecki z miodem',
    ingredients: {
      0: 'naturalny jogurt grecki',
      1: 'naturalny miód pszczeli',
    },
    steps: {
      0: 'Przełóż jogurt do miski.',
      1: 'Polej go miodem.',
    },
  },
  snBoiledEggs: {
    name: 'Jajka na twardo',
    ingredients: {
      0: 'jajka',
      1: 'sól',
    },
    steps: {
      0: 'Włóż jajka do lekko wrzącej wody i gotuj 8–9 min.',
      1: 'Ostudź je pod zimną bieżącą wodą.',
      2: 'Obierz i posyp odrobiną soli.',
    },
  },
  snCheeseCubes: {
    name: 'Ser w kostkach',
    ingredients: {
      0: 'twardy ser',
    },
    steps: {
      0: 'Pokrój ser w kostkę o boku 1 cm.',
      1: 'Odstaw na chwilę z lodówki, aby smak był pełniejszy.',
    },
  },
  snCapreseSkewers: {
    name: 'Szaszłyki Caprese',
    ingredients: {
      0: 'mini mozzarella',
      1: 'pomidorki koktajlowe',
      2: 'bazylia',
      3: 'oliwa z oliwek',
    },
    steps: {
      0: 'Odsącz mozzarellę i opłucz pomidorki.',
      1: 'Nabijaj je na patyczki na przemian z listkami bazylii.',
      2: 'Skrop oliwą.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Łódeczki z ogórka z tuńczykiem',
    ingredients: {
      0: 'ogórek',
      1: 'tuńczyk z puszki w sosie własnym',
      2: 'naturalny jogurt grecki',
      3: 'serek śmietankowy',
      4: 'cytryna, pieprz',
    },
    steps: {
      0: 'Przekrój ogórek wzdłuż i wydrąż pestki.',
      1: 'Dobrze odsącz tuńczyka.',
      2: 'Rozgnieć go z jogurtem, serkiem, cytryną i pieprzem.',
      3: 'Nałóż farsz do połówek ogórka.',
    },
  },
  snHummusVeg: {
    name: 'Hummus ze słupkami warzyw',
    ingredients: {
      0: 'hummus',
      1: 'marchew',
      2: 'ogórek',
      3: 'papryka',
    },
    steps: {
      0: 'Obierz marchew i opłucz pozostałe warzywa.',
      1: 'Pokrój wszystkie w słupki długości palca.',
      2: 'Podaj z hummusem do maczania.',
    },
  },
  snBerriesCream: {
    name: 'Owoce jagodowe z bitą śmietaną',
    ingredients: {
      0: 'owoce jagodowe',
      1: 'śmietanka mleczna do ubijania 33%',
      2: 'wanilia',
    },
    steps: {
      0: 'Ubijaj zimną śmietankę z wanilią ~2 min.',
      1: 'Opłucz owoce i delikatnie je osusz.',
      2: 'Nałóż śmietanę na owoce.',
    },
  },
  snBeefJerky: {
    name: 'Suszona wołowina',
    ingredients: {
      0: 'suszona wołowina',
    },
    steps: {
      0: 'Odmierz swoją porcję. Najlepsza ze szklanką wody.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'strąki edamame',
      1: 'sól',
    },
    steps: {
      0: 'Gotuj strąki 4–5 min, aż ziarna będą miękkie.',
      1: 'Odcedź i posyp odrobiną soli.',
      2: 'Wyciskaj ziarna i jedz tylko je. Strąków się nie je.',
    },
  },
  snBanana: {
    name: 'Banan',
    ingredients: {
      0: 'banan',
    },
    steps: {
      0: 'Obierz i zjedz po prostu: im dojrzalszy, tym słodszy.',
    },
  },
  snDarkChocolate: {
    name: 'Gorzka czekolada 85%',
    ingredients: {
      0: 'gorzka czekolada 85%',
    },
    steps: {
      0: 'Odłam swoją porcję i pozwól jej powoli się rozpuścić.',
    },
  },
  snApplePeanut: {
    name: 'Jabłko z masłem orzechowym',
    ingredients: {
      0: 'jabłko',
      1: 'masło orzechowe',
    },
    steps: {
      0: 'Opłucz jabłko i wytnij gniazdo nasienne.',
      1: 'Pokrój je w cząstki.',
      2: 'Maczaj cząstki w maśle orzechowym.',
    },
  },
  snRiceCakesCottage: {
    name: 'Wafle ryżowe z serkiem wiejskim',
    ingredients: {
      0: 'wafle ryżowe',
      1: 'beztłuszczowy serek wiejski',
      2: 'zioła',
    },
    steps: {
      0: 'Posmaruj wafle serkiem.',
      1: 'Posyp posiekanymi ziołami i jedz, póki wafle chrupią.',
    },
  },
  snApplesauce: {
    name: 'Mus jabłkowy',
    ingredients: {
      0: 'niesłodzony mus jabłkowy',
    },
    steps: {
      0: 'Przełóż mus do miseczki.',
      1: 'Jeśli lubisz, dodaj szczyptę cynamonu.',
    },
  },
  snPineapple: {
    name: 'Kawałki ananasa',
    ingredients: {
      0: 'świeży ananas',
    },
    steps: {
      0: 'Odkrój skórkę i środek, a resztę pokrój na kawałki.',
    },
  },
};
