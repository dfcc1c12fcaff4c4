/**
 * Holds the Italian names, ingredients and cooking steps of the meal plan recipes, keyed by a
 * recipe id whose prefix is bf, mn or sn. Ingredients and steps are objects with number keys
 * counting up from 0, not arrays, so they have no length or map; Object.keys lists such keys in
 * ascending order, as strings. Sizes differ by recipe: mnMushroomRisotto has ingredients 0 to 5
 * and steps 0 to 4, while snBanana has only entry 0 in both. Step order carries meaning, because
 * later steps refer back with pronouns to food prepared earlier. Ingredient entries give no
 * portion amounts, so inserting or reordering one shifts the index that identifies it.
 */
export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Porridge con frutti di bosco e miele',
    ingredients: {
      0: "fiocchi d'avena",
      1: 'latte',
      2: 'frutti di bosco',
      3: "miele d'api",
      4: 'sale',
    },
    steps: {
      0: "Versare il latte sull'avena e aggiungere un pizzico di sale.",
      1: 'Cuocere a fuoco basso per 5 min, mescolando.',
      2: 'Togliere dal fuoco e lasciare addensare per 1 min.',
      3: 'Versare in una ciotola, aggiungere i frutti di bosco e un filo di miele.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Yogurt greco con granola e frutta',
    ingredients: {
      0: 'yogurt greco naturale',
      1: 'granola',
      2: 'pesca o frutti di bosco',
    },
    steps: {
      0: 'Mettere lo yogurt in una ciotola.',
      1: 'Sciacquare la frutta e tagliarla a pezzetti.',
      2: 'Distribuire la granola sullo yogurt.',
      3: 'Aggiungere la frutta e servire finché la granola è croccante.',
    },
  },
  bfEggsAvocado: {
    name: 'Uova al tegamino con avocado',
    ingredients: {
      0: 'uova',
      1: 'avocado',
      2: "olio d'oliva",
      3: 'sale, pepe',
    },
    steps: {
      0: "Scaldare l'olio in padella a fuoco medio.",
      1: "Rompere le uova in padella e cuocerle per 3–4 min, finché l'albume è rappreso.",
      2: "Dividere l'avocado a metà, togliere il nocciolo e affettare la polpa.",
      3: "Servire tutto insieme con un po' di sale e pepe.",
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omelette con formaggio e spinaci',
    ingredients: {
      0: 'uova',
      1: 'formaggio a pasta dura',
      2: 'spinaci',
      3: 'burro',
      4: 'sale, pepe',
    },
    steps: {
      0: 'Sbattere le uova con un pizzico di sale e pepe.',
      1: 'Sciogliere il burro e saltare gli spinaci per 1 min, finché appassiscono.',
      2: 'Versare le uova e cospargere con il formaggio grattugiato.',
      3: 'Coprire e cuocere a fuoco basso per 3–4 min, poi piegare a metà.',
    },
  },
  bfCottageBerries: {
    name: 'Fiocchi di latte con frutti di bosco',
    ingredients: {
      0: 'fiocchi di latte 5%',
      1: 'frutti di bosco',
    },
    steps: {
      0: 'Mettere i fiocchi di latte in una ciotola.',
      1: 'Sciacquare i frutti di bosco e asciugarli con delicatezza.',
      2: 'Distribuirli sopra i fiocchi di latte.',
    },
  },
  bfProteinPancakes: {
    name: 'Pancake proteici',
    ingredients: {
      0: 'uovo',
      1: "fiocchi d'avena",
      2: 'proteine di pisello in polvere',
      3: 'banana',
      4: 'lievito per dolci',
      5: 'olio per friggere',
    },
    steps: {
      0: "Frullare l'uovo, la banana e l'avena fino a ottenere un composto liscio.",
      1: 'Unire le proteine e il lievito; se è troppo denso, aggiungere acqua.',
      2: "Scaldare qualche goccia d'olio in una padella antiaderente.",
      3: 'Cuocere dei piccoli pancake per 2 min per lato.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Toast con avocado e uovo in camicia',
    ingredients: {
      0: 'pane di frumento',
      1: 'avocado',
      2: 'uovo',
      3: 'aceto',
      4: 'limone, sale, pepe',
    },
    steps: {
      0: "Portare a leggero bollore dell'acqua con un goccio di aceto.",
      1: "Far scivolare l'uovo nell'acqua, cuocerlo per 3 min e scolarlo.",
      2: 'Tostare il pane finché è dorato.',
      3: "Schiacciare l'avocado sul pane, aggiungere l'uovo e condire.",
    },
  },
  bfChiaPudding: {
    name: 'Chia pudding con latte di cocco e frutti di bosco',
    ingredients: {
      0: 'semi di chia',
      1: 'latte di cocco',
      2: 'frutti di bosco (lamponi, mirtilli)',
      3: 'vaniglia',
    },
    steps: {
      0: 'La sera prima, mescolare i semi di chia e la vaniglia al latte di cocco.',
      1: 'Aspettare 5 min e mescolare di nuovo, così non si formano grumi.',
      2: 'Coprire e lasciare in frigo per tutta la notte.',
      3: 'Aggiungere i frutti di bosco appena prima di servire.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Salmone marinato con formaggio spalmabile',
    ingredients: {
      0: 'salmone marinato',
      1: 'formaggio spalmabile',
      2: 'cetriolo',
      3: 'aneto',
      4: 'limone',
    },
    steps: {
      0: 'Tagliare il cetriolo a nastri sottili.',
      1: 'Spalmare il formaggio sulle fette di salmone.',
      2: 'Adagiare sopra il cetriolo e arrotolare.',
      3: "Completare con l'aneto e qualche goccia di limone.",
    },
  },
  bfEggWhiteOmelette: {
    name: 'Omelette di albumi con verdure',
    ingredients: {
      0: 'albumi',
      1: 'peperone',
      2: 'pomodori',
      3: 'olio',
      4: 'sale, erbe aromatiche',
    },
    steps: {
      0: 'Tagliare a dadini il peperone e i pomodori.',
      1: "Farli ammorbidire nell'olio per 3 min.",
      2: 'Sbattere gli albumi con il sale e le erbe e versarli in padella.',
      3: 'Coprire e cuocere per 3–4 min, finché sono appena rappresi.',
    },
  },
  mnChickenSalad: {
    name: 'Petto di pollo alla griglia con insalata verde',
    ingredients: {
      0: 'petto di pollo',
      1: 'insalata in foglie',
      2: 'cetriolo',
      3: "olio d'oliva",
      4: 'limone, sale, pepe',
    },
    steps: {
      0: 'Asciugare il pollo e condirlo con sale e pepe.',
      1: 'Grigliarlo per 6–7 min per lato, finché il succo è trasparente.',
      2: "Spezzettare l'insalata e affettare il cetriolo.",
      3: "Condire l'insalata con olio e limone e adagiarvi sopra il pollo.",
    },
  },
  mnChickenBakedVeg: {
    name: 'Pollo al forno con verdure',
    ingredients: {
      0: 'petto di pollo',
      1: 'zucchine',
      2: 'peperone',
      3: 'broccoli',
      4: "olio d'oliva",
      5: 'spezie',
    },
    steps: {
      0: 'Preriscaldare il forno a 200°C.',
      1: 'Tagliare il pollo e le verdure a bocconcini.',
      2: "Mescolare tutto con l'olio e le spezie su una teglia.",
      3: 'Infornare per 20–25 min, finché il pollo è ben cotto.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Salmone con broccoli',
    ingredients: {
      0: 'filetto di salmone',
      1: 'broccoli',
      2: "olio d'oliva",
      3: 'limone, sale',
    },
    steps: {
      0: 'Cuocere i broccoli al vapore per 5–6 min, in modo che restino sodi.',
      1: 'Asciugare il salmone e salarlo da entrambi i lati.',
      2: "Cuocerlo in padella con l'olio per 3–4 min per lato.",
      3: 'Servirlo con i broccoli e qualche goccia di limone.',
    },
  },
  mnSteakVeg: {
    name: 'Bistecca con verdure grigliate',
    ingredients: {
      0: 'bistecca di manzo',
      1: 'zucchine',
      2: 'peperone',
      3: "olio d'oliva",
      4: 'sale, pepe, rosmarino',
    },
    steps: {
      0: 'Asciugare la bistecca e strofinarla con il condimento.',
      1: "Scaldare bene l'olio in padella.",
      2: 'Cuocere la bistecca per 3–4 min per lato.',
      3: 'Lasciarla riposare per 5 min; intanto grigliare le verdure a fette.',
    },
  },
  mnBeefStirfry: {
    name: 'Manzo saltato con verdure',
    ingredients: {
      0: 'manzo',
      1: 'peperone',
      2: 'broccoli',
      3: 'fagiolini',
      4: 'salsa di soia',
      5: 'olio',
      6: 'aglio, zenzero',
    },
    steps: {
      0: 'Tagliare il manzo a striscioline, contro la fibra.',
      1: 'Rosolarlo in olio molto caldo per 2–3 min e metterlo da parte.',
      2: 'Saltare le verdure per 5 min; aggiungere aglio e zenzero.',
      3: 'Rimettere il manzo in padella, versare la salsa di soia e saltare per 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Pollo con riso e verdure',
    ingredients: {
      0: 'petto di pollo',
      1: 'riso crudo',
      2: 'peperone',
      3: 'broccoli',
      4: 'olio',
      5: 'sale, pepe, curcuma',
    },
    steps: {
      0: 'Cuocere il riso per ~15 min, finché è tenero.',
      1: 'Tagliare il pollo a dadini e condirlo.',
      2: "Cuocerlo in padella con l'olio per 6–7 min, finché è dorato.",
      3: 'Aggiungere le verdure, cuocere per altri 5 min e servire sul riso.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Polpette di tacchino con zucchine',
    ingredients: {
      0: 'macinato di tacchino',
      1: 'zucchine',
      2: 'pomodori',
      3: 'olio',
      4: 'aglio, sale, pepe',
    },
    steps: {
      0: 'Condire il macinato e formare polpette grandi come una noce.',
      1: "Rosolarle nell'olio per 5–6 min, girandole spesso.",
      2: 'Aggiungere le zucchine a fette e i pomodori a pezzetti.',
      3: 'Coprire e cuocere a fuoco lento per 10 min, finché la carne è ben cotta.',
    },
  },
  mnShrimpZucchini: {
    name: "Gamberi con zucchine all'olio d'oliva",
    ingredients: {
      0: 'gamberi sgusciati',
      1: 'zucchine',
      2: "olio d'oliva",
      3: 'aglio',
      4: 'limone, prezzemolo',
    },
    steps: {
      0: "Tagliare le zucchine a mezzelune e l'aglio a fettine sottili.",
      1: "Scaldare l'aglio nell'olio per 30 sec.",
      2: 'Aggiungere le zucchine e cuocerle per 4–5 min.',
      3: 'Unire i gamberi, cuocere per 3 min finché sono rosa e completare con limone e prezzemolo.',
    },
  },
  mnPorkCauliflower: {
    name: 'Braciola di maiale con purè di cavolfiore',
    ingredients: {
      0: 'braciola di maiale',
      1: 'cavolfiore',
      2: 'panna fresca',
      3: 'burro',
      4: 'sale, pepe, noce moscata',
    },
    steps: {
      0: 'Lessare il cavolfiore per 10–12 min, finché è morbido.',
      1: 'Scolarlo bene e frullarlo con la panna, il burro e la noce moscata.',
      2: 'Condire la braciola e cuocerla in padella per 5–6 min per lato.',
      3: 'Lasciarla riposare per 3 min e servirla con il purè.',
    },
  },
  mnTunaSalad: {
    name: "Insalata di tonno all'olio d'oliva",
    ingredients: {
      0: 'tonno in scatola al naturale',
      1: 'uovo',
      2: 'insalata in foglie',
      3: 'cetriolo',
      4: 'pomodori',
      5: "olio d'oliva",
      6: 'limone',
    },
    steps: {
      0: "Far bollire l'uovo per 9 min e raffreddarlo sotto l'acqua fredda.",
      1: "Spezzettare l'insalata e tagliare a pezzetti il cetriolo e i pomodori.",
      2: 'Scolare il tonno e sbriciolarlo.',
      3: "Unire tutto, tagliare l'uovo in quattro e condire con olio e limone.",
    },
  },
  mnCaesarChicken: {
    name: 'Caesar salad di pollo senza crostini',
    ingredients: {
      0: 'petto di pollo',
      1: 'lattuga romana',
      2: 'parmigiano',
      3: 'salsa Caesar',
      4: 'sale, pepe',
    },
    steps: {
      0: 'Condire il pollo e grigliarlo per 6–7 min per lato.',
      1: 'Lasciarlo riposare per 5 min e tagliarlo a strisce.',
      2: 'Spezzettare la lattuga in una ciotola grande.',
      3: 'Aggiungere il pollo, la salsa e una grattugiata di parmigiano.',
    },
  },
  mnCodQuinoa: {
    name: 'Merluzzo con quinoa e verdure',
    ingredients: {
      0: 'filetto di merluzzo',
      1: 'quinoa',
      2: 'zucchine',
      3: 'pomodorini',
      4: "olio d'oliva",
      5: 'limone, aneto',
    },
    steps: {
      0: 'Sciacquare la quinoa e cuocerla a fuoco lento per 15 min, finché è soffice.',
      1: "Ammorbidire nell'olio per 5 min le zucchine a fette e i pomodorini.",
      2: 'Adagiarvi sopra il merluzzo, coprire e cuocere al vapore per 7–8 min.',
      3: 'Servire sulla quinoa con limone e aneto.',
    },
  },
  mnTurkeyChili: {
    name: 'Chili di tacchino con fagioli',
    ingredients: {
      0: 'macinato di tacchino',
      1: 'fagioli rossi cotti',
      2: 'pomodori',
      3: 'cipolla',
      4: 'olio',
      5: 'paprica, cumino, peperoncino',
    },
    steps: {
      0: "Tritare la cipolla e ammorbidirla nell'olio per 3 min.",
      1: 'Aggiungere il macinato e rosolarlo per 5 min, sgranandolo.',
      2: 'Unire le spezie, i pomodori a pezzetti e i fagioli.',
      3: 'Cuocere a fuoco lento per 15 min, mescolando ogni tanto.',
    },
  },
  mnTofuRice: {
    name: 'Tofu con riso e verdure',
    ingredients: {
      0: 'tofu',
      1: 'riso crudo',
      2: 'peperone',
      3: 'broccoli',
      4: 'olio',
      5: 'salsa di soia',
    },
    steps: {
      0: 'Cuocere il riso per ~15 min, finché è tenero.',
      1: 'Premere il tofu per asciugarlo e tagliarlo a cubetti.',
      2: "Cuocerlo in padella con l'olio per 5–6 min, finché è tutto dorato.",
      3: 'Aggiungere le verdure e la salsa di soia e saltare per altri 4 min.',
    },
  },
  mnLentilSoup: {
    name: 'Zuppa di lenticchie con verdure',
    ingredients: {
      0: 'lenticchie rosse',
      1: 'carota',
      2: 'sedano',
      3: 'cipolla',
      4: 'olio',
      5: 'acqua',
      6: 'cumino, sale, pepe',
    },
    steps: {
      0: 'Tritare finemente la carota, il sedano e la cipolla.',
      1: "Ammorbidirli nell'olio con il cumino per 5 min.",
      2: "Sciacquare le lenticchie e aggiungerle con l'acqua.",
      3: 'Cuocere a fuoco lento per 15 min, finché le lenticchie si disfano, e condire.',
    },
  },
  mnChickpeaCurry: {
    name: 'Curry di ceci con riso',
    ingredients: {
      0: 'ceci cotti',
      1: 'riso crudo',
      2: 'latte di cocco',
      3: 'pomodori',
      4: 'cipolla',
      5: 'curry in polvere, sale',
    },
    steps: {
      0: 'Cuocere il riso per 15 min, finché è tenero.',
      1: "Ammorbidire la cipolla tritata in un po' di latte di cocco.",
      2: 'Aggiungere il curry, i ceci, i pomodori e il resto del latte di cocco.',
      3: 'Cuocere a fuoco lento per 10 min, salare e versare sul riso.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer con spinaci e riso',
    ingredients: {
      0: 'paneer',
      1: 'spinaci',
      2: 'riso crudo',
      3: 'panna fresca',
      4: 'olio',
      5: 'garam masala, zenzero',
    },
    steps: {
      0: 'Cuocere il riso per 15 min, finché è tenero.',
      1: "Tagliare il paneer a cubetti e cuocerlo nell'olio per 3–4 min, finché è dorato.",
      2: 'Aggiungere gli spinaci, lo zenzero e il garam masala e far appassire tutto.',
      3: 'Unire la panna, scaldare e servire con il riso.',
    },
  },
  mnBurritoBowl: {
    name: 'Burrito bowl con fagioli e verdure',
    ingredients: {
      0: 'fagioli neri cotti',
      1: 'riso crudo',
      2: 'mais',
      3: 'pomodori',
      4: 'avocado',
      5: 'lime, coriandolo, sale',
    },
    steps: {
      0: 'Cuocere il riso per 12 min e sgranarlo con una forchetta.',
      1: 'Scaldare insieme i fagioli e il mais per 3 min.',
      2: "Tagliare a dadini i pomodori e l'avocado e condirli con lime e sale.",
      3: 'Disporre tutto sul riso e cospargere di coriandolo.',
    },
  },
  mnMushroomRisotto: {
    name: 'Risotto ai funghi',
    ingredients: {
      0: 'riso Arborio',
      1: 'funghi',
      2: 'parmigiano',
      3: 'burro',
      4: 'cipolla',
      5: 'brodo vegetale',
    },
    steps: {
      0: 'Tritare la cipolla e ammorbidirla in metà del burro.',
      1: 'Aggiungere i funghi a fette e cuocerli finché sono dorati.',
      2: 'Unire il riso crudo e tostarlo per 1 min.',
      3: 'Aggiungere il brodo caldo un mestolo alla volta, mescolando, per ~18 min.',
      4: 'Mantecare con il parmigiano e il resto del burro e lasciare riposare un momento.',
    },
  },
  mnEggplantFeta: {
    name: 'Melanzana al forno con feta',
    ingredients: {
      0: 'melanzana',
      1: 'pomodori',
      2: 'feta',
      3: "olio d'oliva",
      4: 'aglio, origano',
    },
    steps: {
      0: 'Preriscaldare il forno a 200°C.',
      1: 'Affettare la melanzana e i pomodori.',
      2: "Disporli a strati in una pirofila con l'olio, l'aglio e l'origano.",
      3: 'Infornare per 20 min; sbriciolare sopra la feta e cuocere per altri 5 min.',
    },
  },
  mnHalloumiSalad: {
    name: 'Insalata con halloumi alla griglia',
    ingredients: {
      0: 'halloumi',
      1: 'insalata in foglie',
      2: 'cetriolo',
      3: 'pomodori',
      4: "olio d'oliva",
      5: 'limone, menta',
    },
    steps: {
      0: "Tagliare l'halloumi a fette di circa un centimetro.",
      1: 'Grigliarle per 2 min per lato, finché sono dorate.',
      2: "Spezzettare l'insalata e tagliare a pezzetti il cetriolo e i pomodori.",
      3: 'Condire con olio, limone e menta e adagiarvi sopra il formaggio caldo.',
    },
  },
  snNutMix: {
    name: 'Frutta a guscio mista',
    ingredients: {
      0: 'frutta a guscio (mandorle, noci, anacardi)',
    },
    steps: {
      0: 'Pesare la porzione.',
      1: 'A piacere, tostarla in una padella asciutta: avrà più sapore.',
    },
  },
  snCottageCucumber: {
    name: 'Fiocchi di latte con cetriolo',
    ingredients: {
      0: 'fiocchi di latte 5%',
      1: 'cetriolo',
      2: 'aneto',
      3: 'sale, pepe',
    },
    steps: {
      0: 'Tagliare il cetriolo a dadini.',
      1: 'Mescolarlo ai fiocchi di latte.',
      2: 'Condire con aneto, sale e pepe.',
    },
  },
  snYogurtHoney: {
    name: 'Yogurt greco con miele',
    ingredients: {
      0: 'yogurt greco naturale',
      1: "miele d'api",
    },
    steps: {
      0: 'Mettere lo yogurt in una ciotola.',
      1: 'Completare con un filo di miele.',
    },
  },
  snBoiledEggs: {
    name: 'Uova sode',
    ingredients: {
      0: 'uova',
      1: 'sale',
    },
    steps: {
      0: 'Immergere le uova in acqua che sobbolle e cuocerle per 8–9 min.',
      1: "Raffreddarle sotto l'acqua corrente fredda.",
      2: 'Sgusciarle e aggiungere un pizzico di sale.',
    },
  },
  snCheeseCubes: {
    name: 'Cubetti di formaggio',
    ingredients: {
      0: 'formaggio a pasta dura',
    },
    steps: {
      0: 'Tagliare il formaggio a cubetti di 1 cm.',
      1: 'Lasciarli a temperatura ambiente per qualche minuto: avranno più sapore.',
    },
  },
  snCapreseSkewers: {
    name: 'Spiedini alla caprese',
    ingredients: {
      0: 'mozzarelline',
      1: 'pomodorini',
      2: 'basilico',
      3: "olio d'oliva",
    },
    steps: {
      0: 'Scolare le mozzarelline e sciacquare i pomodorini.',
      1: 'Infilzarli sugli spiedini, alternandoli con le foglie di basilico.',
      2: "Completare con un filo d'olio d'oliva.",
    },
  },
  snTunaCucumberBoats: {
    name: 'Barchette di cetriolo con tonno',
    ingredients: {
      0: 'cetriolo',
      1: 'tonno in scatola al naturale',
      2: 'yogurt greco naturale',
      3: 'formaggio spalmabile',
      4: 'limone, pepe',
    },
    steps: {
      0: 'Dividere il cetriolo a metà per il lungo e togliere i semi.',
      1: 'Scolare bene il tonno.',
      2: 'Schiacciarlo con lo yogurt, il formaggio spalmabile, il limone e il pepe.',
      3: 'Riempire con questa crema le metà del cetriolo.',
    },
  },
  snHummusVeg: {
    name: 'Hummus con bastoncini di verdure',
    ingredients: {
      0: 'hummus',
      1: 'carota',
      2: 'cetriolo',
      3: 'peperone',
    },
    steps: {
      0: 'Pelare la carota e sciacquare le altre verdure.',
      1: 'Tagliare tutto a bastoncini lunghi un dito.',
      2: "Servire con l'hummus in cui intingerli.",
    },
  },
  snBerriesCream: {
    name: 'Frutti di bosco con panna montata',
    ingredients: {
      0: 'frutti di bosco',
      1: 'panna fresca da montare 33%',
      2: 'vaniglia',
    },
    steps: {
      0: 'Montare la panna fredda con la vaniglia per ~2 min.',
      1: 'Sciacquare i frutti di bosco e asciugarli con delicatezza.',
      2: 'Distribuire la panna sui frutti di bosco.',
    },
  },
  snBeefJerky: {
    name: 'Carne secca di manzo',
    ingredients: {
      0: 'carne secca di manzo',
    },
    steps: {
      0: "Pesare la porzione. È ottima con un bicchiere d'acqua.",
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamame in baccello',
      1: 'sale',
    },
    steps: {
      0: 'Lessare i baccelli per 4–5 min, finché i fagioli sono teneri.',
      1: 'Scolarli e aggiungere un pizzico di sale.',
      2: 'Premere i baccelli per far uscire i fagioli e mangiare solo quelli.',
    },
  },
  snBanana: {
    name: 'Banana',
    ingredients: {
      0: 'banana',
    },
    steps: {
      0: "Sbucciarla e mangiarla così com'è: più è matura, più è dolce.",
    },
  },
  snDarkChocolate: {
    name: 'Cioccolato fondente 85%',
    ingredients: {
      0: 'cioccolato fondente 85%',
    },
    steps: {
      0: 'Spezzare la porzione e lasciarla sciogliere lentamente.',
    },
  },
  snApplePeanut: {
    name: 'Mela con burro di arachidi',
    ingredients: {
      0: 'mela',
      1: 'burro di arachidi',
    },
    steps: {
      0: 'Sciacquare la mela e togliere il torsolo.',
      1: 'Tagliarla a spicchi.',
      2: 'Intingere gli spicchi nel burro di arachidi.',
    },
  },
  snRiceCakesCottage: {
    name: 'Gallette di riso con fiocchi di latte',
    ingredients: {
      0: 'gallette di riso',
      1: 'fiocchi di latte magri',
      2: 'erbe aromatiche',
    },
    steps: {
      0: 'Distribuire i fiocchi di latte sulle gallette di riso.',
      1: 'Aggiungere le erbe tritate e mangiarle finché sono croccanti.',
    },
  },
  snApplesauce: {
    name: 'Purea di mele',
    ingredients: {
      0: 'purea di mele senza zucchero',
    },
    steps: {
      0: 'Versare la purea di mele in una ciotolina.',
      1: 'A piacere, aggiungere un pizzico di cannella.',
    },
  },
  snPineapple: {
    name: 'Ananas a pezzi',
    ingredients: {
      0: 'ananas fresco',
    },
    steps: {
      0: 'Togliere la buccia e il torsolo e tagliare il resto a pezzi.',
    },
  },
};
