export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Porridge aux fruits rouges et au miel',
    ingredients: {
      0: "flocons d'avoine",
      1: 'lait',
      2: 'fruits rouges',
      3: 'miel naturel',
      4: 'sel',
    },
    steps: {
      0: "Versez le lait sur les flocons d'avoine et ajoutez une pincée de sel.",
      1: 'Faites cuire à feu doux pendant 5 min en remuant.',
      2: 'Retirez du feu et laissez épaissir 1 min.',
      3: 'Versez dans un bol et ajoutez les fruits rouges. Terminez par un filet de miel.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Yaourt grec au granola et aux fruits',
    ingredients: {
      0: 'yaourt grec nature',
      1: 'granola',
      2: 'pêche ou fruits rouges',
    },
    steps: {
      0: 'Versez le yaourt dans un bol.',
      1: 'Rincez les fruits et coupez-les en petits morceaux.',
      2: 'Parsemez le yaourt de granola.',
      3: 'Ajoutez les fruits et servez tant que le granola est croustillant.',
    },
  },
  bfEggsAvocado: {
    name: "Œufs au plat à l'avocat",
    ingredients: {
      0: 'œufs',
      1: 'avocat',
      2: "huile d'olive",
      3: 'sel, poivre',
    },
    steps: {
      0: "Faites chauffer l'huile dans une poêle à feu moyen.",
      1: "Cassez-y les œufs et faites-les cuire 3 à 4 min, jusqu'à ce que le blanc soit pris.",
      2: "Coupez l'avocat en deux, retirez le noyau et tranchez la chair.",
      3: 'Servez le tout avec un peu de sel et de poivre.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omelette au fromage et aux épinards',
    ingredients: {
      0: 'œufs',
      1: 'fromage à pâte dure',
      2: 'épinards',
      3: 'beurre',
      4: 'sel, poivre',
    },
    steps: {
      0: 'Battez les œufs avec une pincée de sel et de poivre.',
      1: "Faites fondre le beurre et revenir les épinards 1 min, le temps qu'ils tombent.",
      2: 'Versez les œufs et parsemez de fromage râpé.',
      3: "Couvrez et laissez cuire à feu doux 3 à 4 min, puis pliez l'omelette en deux.",
    },
  },
  bfCottageBerries: {
    name: 'Cottage cheese aux fruits rouges',
    ingredients: {
      0: 'cottage cheese à 5%',
      1: 'fruits rouges',
    },
    steps: {
      0: 'Versez le cottage cheese dans un bol.',
      1: 'Rincez les fruits rouges et séchez-les délicatement.',
      2: 'Parsemez le cottage cheese de fruits rouges.',
    },
  },
  bfProteinPancakes: {
    name: 'Pancakes protéinés',
    ingredients: {
      0: 'œuf',
      1: "flocons d'avoine",
      2: 'protéines de pois en poudre',
      3: 'banane',
      4: 'levure chimique',
      5: 'huile de cuisson',
    },
    steps: {
      0: "Mixez l'œuf, la banane et les flocons d'avoine jusqu'à obtenir une pâte lisse.",
      1: "Incorporez les protéines et la levure ; allongez avec un peu d'eau si la pâte est épaisse.",
      2: "Faites chauffer quelques gouttes d'huile dans une poêle antiadhésive.",
      3: 'Faites cuire de petits pancakes 2 min de chaque côté.',
    },
  },
  bfAvocadoToastEgg: {
    name: "Toast à l'avocat et œuf poché",
    ingredients: {
      0: 'pain de blé',
      1: 'avocat',
      2: 'œuf',
      3: 'vinaigre',
      4: 'citron, sel, poivre',
    },
    steps: {
      0: "Portez à frémissement de l'eau avec un trait de vinaigre.",
      1: "Glissez-y l'œuf, pochez-le 3 min et sortez-le de l'eau.",
      2: "Faites griller le pain jusqu'à ce qu'il soit doré.",
      3: "Écrasez l'avocat sur le pain grillé. Déposez l'œuf dessus et assaisonnez.",
    },
  },
  bfChiaPudding: {
    name: 'Pudding de chia au lait de coco',
    ingredients: {
      0: 'graines de chia',
      1: 'lait de coco',
      2: 'fruits rouges (framboises, myrtilles)',
      3: 'vanille',
    },
    steps: {
      0: 'La veille au soir, mélangez les graines de chia et la vanille au lait de coco.',
      1: 'Attendez 5 minutes et remuez à nouveau pour éviter les grumeaux.',
      2: 'Couvrez et laissez au frais toute la nuit.',
      3: 'Garnissez de fruits rouges juste avant de servir.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Saumon gravlax au fromage frais',
    ingredients: {
      0: 'saumon gravlax',
      1: 'fromage frais',
      2: 'concombre',
      3: 'aneth',
      4: 'citron',
    },
    steps: {
      0: 'Taillez le concombre en fins rubans.',
      1: 'Étalez le fromage frais sur les tranches de saumon.',
      2: 'Disposez le concombre dessus et roulez les tranches.',
      3: "Terminez par l'aneth et un filet de citron.",
    },
  },
  bfEggWhiteOmelette: {
    name: "Omelette de blancs d'œufs aux légumes",
    ingredients: {
      0: "blancs d'œufs",
      1: 'poivron',
      2: 'tomates',
      3: 'huile',
      4: 'sel, fines herbes',
    },
    steps: {
      0: 'Coupez le poivron et les tomates en dés.',
      1: "Faites-les revenir 3 min dans l'huile.",
      2: "Fouettez les blancs d'œufs avec le sel et les fines herbes, puis versez-les dans la poêle.",
      3: "Couvrez et laissez cuire 3 à 4 min, jusqu'à ce que l'omelette soit juste prise.",
    },
  },
  mnChickenSalad: {
    name: 'Blanc de poulet grillé et salade verte',
    ingredients: {
      0: 'blanc de poulet',
      1: 'feuilles de salade',
      2: 'concombre',
      3: "huile d'olive",
      4: 'citron, sel, poivre',
    },
    steps: {
      0: 'Épongez le poulet, puis salez-le et poivrez-le.',
      1: "Faites griller le poulet 6 à 7 min de chaque côté, jusqu'à ce que le jus soit clair.",
      2: 'Déchirez les feuilles de salade et tranchez le concombre.',
      3: "Assaisonnez la salade d'huile et de citron, puis posez le poulet dessus.",
    },
  },
  mnChickenBakedVeg: {
    name: 'Poulet au four et ses légumes',
    ingredients: {
      0: 'blanc de poulet',
      1: 'courgette',
      2: 'poivron',
      3: 'brocoli',
      4: "huile d'olive",
      5: 'épices',
    },
    steps: {
      0: 'Préchauffez le four à 200°C.',
      1: 'Coupez le poulet et les légumes en petits morceaux.',
      2: "Mélangez le tout avec l'huile et les épices sur une plaque de cuisson.",
      3: "Enfournez pour 20 à 25 min, jusqu'à ce que le poulet soit bien cuit.",
    },
  },
  mnSalmonBroccoli: {
    name: 'Saumon au brocoli',
    ingredients: {
      0: 'filet de saumon',
      1: 'brocoli',
      2: "huile d'olive",
      3: 'citron, sel',
    },
    steps: {
      0: "Faites cuire le brocoli à la vapeur 5 à 6 min, pour qu'il reste un peu croquant.",
      1: 'Épongez le saumon et salez-le des deux côtés.',
      2: "Faites-le cuire dans l'huile 3 à 4 min de chaque côté.",
      3: 'Servez avec le brocoli et un filet de citron.',
    },
  },
  mnSteakVeg: {
    name: 'Steak et légumes grillés',
    ingredients: {
      0: 'steak de bœuf',
      1: 'courgette',
      2: 'poivron',
      3: "huile d'olive",
      4: 'sel, poivre, romarin',
    },
    steps: {
      0: "Épongez le steak et frottez-le avec l'assaisonnement.",
      1: "Faites chauffer l'huile dans une poêle jusqu'à ce qu'elle frémisse.",
      2: 'Saisissez le steak 3 à 4 min de chaque côté.',
      3: 'Laissez-le reposer 5 minutes. Pendant ce temps, faites griller les légumes en tranches.',
    },
  },
  mnBeefStirfry: {
    name: 'Émincé de bœuf sauté aux légumes',
    ingredients: {
      0: 'bœuf',
      1: 'poivron',
      2: 'brocoli',
      3: 'haricots verts',
      4: 'sauce soja',
      5: 'huile',
      6: 'ail, gingembre',
    },
    steps: {
      0: 'Émincez le bœuf en fines lanières, perpendiculairement aux fibres.',
      1: "Saisissez la viande 2 à 3 min dans l'huile très chaude, puis réservez-la.",
      2: "Faites sauter les légumes 5 min ; ajoutez l'ail et le gingembre.",
      3: 'Remettez la viande, versez la sauce soja et faites sauter encore 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Poulet au riz et aux légumes',
    ingredients: {
      0: 'blanc de poulet',
      1: 'riz cru',
      2: 'poivron',
      3: 'brocoli',
      4: 'huile',
      5: 'sel, poivre, curcuma',
    },
    steps: {
      0: "Faites cuire le riz ~15 minutes, jusqu'à ce qu'il soit tendre.",
      1: 'Coupez le poulet en dés et assaisonnez-le.',
      2: "Faites-le revenir 6 à 7 min dans l'huile, jusqu'à ce qu'il soit doré.",
      3: 'Ajoutez les légumes, laissez cuire encore 5 min et servez sur le riz.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Boulettes de dinde aux courgettes',
    ingredients: {
      0: 'dinde hachée',
      1: 'courgette',
      2: 'tomates',
      3: 'huile',
      4: 'ail, sel, poivre',
    },
    steps: {
      0: "Assaisonnez la viande hachée ; formez des boulettes de la taille d'une noix.",
      1: "Faites dorer les boulettes 5 à 6 min dans l'huile en les retournant souvent.",
      2: 'Ajoutez la courgette en rondelles et les tomates en morceaux.',
      3: "Couvrez et laissez mijoter 10 minutes, jusqu'à ce que la viande soit bien cuite.",
    },
  },
  mnShrimpZucchini: {
    name: "Crevettes aux courgettes à l'huile d'olive",
    ingredients: {
      0: 'crevettes décortiquées',
      1: 'courgette',
      2: "huile d'olive",
      3: 'ail',
      4: 'citron, persil',
    },
    steps: {
      0: "Coupez la courgette en demi-rondelles et l'ail en fines lamelles.",
      1: "Faites chauffer l'ail dans l'huile pendant 30 sec.",
      2: 'Ajoutez la courgette et faites-la revenir 4 à 5 min.',
      3: "Ajoutez les crevettes, faites-les cuire 3 min pour qu'elles rosissent, puis terminez par le citron et le persil.",
    },
  },
  mnPorkCauliflower: {
    name: 'Côte de porc et purée de chou-fleur',
    ingredients: {
      0: 'côte de porc',
      1: 'chou-fleur',
      2: 'crème',
      3: 'beurre',
      4: 'sel, poivre, muscade',
    },
    steps: {
      0: "Faites cuire le chou-fleur à l'eau 10 à 12 min, jusqu'à ce qu'il soit fondant.",
      1: 'Égouttez bien le chou-fleur, puis mixez-le avec la crème, le beurre et la muscade.',
      2: 'Assaisonnez la côte et faites-la cuire à la poêle 5 à 6 min de chaque côté.',
      3: 'Laissez-la reposer 3 minutes et servez-la avec la purée.',
    },
  },
  mnTunaSalad: {
    name: "Salade de thon à l'huile d'olive",
    ingredients: {
      0: 'thon au naturel en boîte',
      1: 'œuf',
      2: 'feuilles de salade',
      3: 'concombre',
      4: 'tomates',
      5: "huile d'olive",
      6: 'citron',
    },
    steps: {
      0: "Faites cuire l'œuf 9 minutes dans l'eau bouillante et refroidissez-le sous l'eau froide.",
      1: 'Déchirez les feuilles de salade et coupez le concombre et les tomates en morceaux.',
      2: 'Égouttez le thon et émiettez-le.',
      3: "Mélangez le tout, coupez l'œuf en quatre et assaisonnez d'huile et de citron.",
    },
  },
  mnCaesarChicken: {
    name: 'Salade César au poulet sans croûtons',
    ingredients: {
      0: 'blanc de poulet',
      1: 'laitue romaine',
      2: 'parmesan',
      3: 'sauce César',
      4: 'sel, poivre',
    },
    steps: {
      0: 'Assaisonnez le poulet et faites-le griller 6 à 7 min de chaque côté.',
      1: 'Laissez reposer le poulet 5 minutes, puis coupez-le en lanières.',
      2: 'Déchirez la romaine dans un grand saladier.',
      3: 'Ajoutez le poulet, nappez de sauce et râpez le parmesan par-dessus.',
    },
  },
  mnCodQuinoa: {
    name: 'Cabillaud au quinoa et aux légumes',
    ingredients: {
      0: 'filet de cabillaud',
      1: 'quinoa',
      2: 'courgette',
      3: 'tomates cerises',
      4: "huile d'olive",
      5: 'citron, aneth',
    },
    steps: {
      0: "Rincez le quinoa et laissez-le mijoter 15 minutes, jusqu'à ce qu'il soit léger.",
      1: "Faites revenir la courgette en rondelles et les tomates 5 min dans l'huile.",
      2: 'Posez le cabillaud dessus, couvrez et laissez cuire à la vapeur 7 à 8 min.',
      3: "Servez sur le quinoa avec le citron et l'aneth.",
    },
  },
  mnTurkeyChili: {
    name: 'Chili de dinde aux haricots rouges',
    ingredients: {
      0: 'dinde hachée',
      1: 'haricots rouges cuits',
      2: 'tomates',
      3: 'oignon',
      4: 'huile',
      5: 'paprika, cumin, piment',
    },
    steps: {
      0: "Hachez l'oignon et faites-le revenir 3 min dans l'huile.",
      1: "Ajoutez la viande hachée et faites-la dorer 5 min en l'émiettant.",
      2: 'Incorporez les épices, les tomates en morceaux et les haricots.',
      3: 'Laissez mijoter 15 minutes en remuant de temps en temps.',
    },
  },
  mnTofuRice: {
    name: 'Tofu au riz et aux légumes',
    ingredients: {
      0: 'tofu',
      1: 'riz cru',
      2: 'poivron',
      3: 'brocoli',
      4: 'huile',
      5: 'sauce soja',
    },
    steps: {
      0: "Faites cuire le riz ~15 minutes, jusqu'à ce qu'il soit tendre.",
      1: "Pressez le tofu pour l'égoutter et coupez-le en cubes.",
      2: "Faites-le revenir 5 à 6 min dans l'huile, jusqu'à ce qu'il soit doré de tous les côtés.",
      3: 'Ajoutez les légumes et la sauce soja et faites sauter encore 4 min.',
    },
  },
  mnLentilSoup: {
    name: 'Soupe de lentilles aux légumes',
    ingredients: {
      0: 'lentilles corail',
      1: 'carotte',
      2: 'céleri',
      3: 'oignon',
      4: 'huile',
      5: 'eau',
      6: 'cumin, sel, poivre',
    },
    steps: {
      0: "Hachez finement la carotte, le céleri et l'oignon.",
      1: "Faites revenir les légumes 5 min dans l'huile avec le cumin.",
      2: "Rincez les lentilles et ajoutez-les avec l'eau.",
      3: "Laissez mijoter 15 minutes, jusqu'à ce que les lentilles se défassent, puis assaisonnez.",
    },
  },
  mnChickpeaCurry: {
    name: 'Curry de pois chiches au riz',
    ingredients: {
      0: 'pois chiches cuits',
      1: 'riz cru',
      2: 'lait de coco',
      3: 'tomates',
      4: 'oignon',
      5: 'curry en poudre, sel',
    },
    steps: {
      0: "Faites cuire le riz 15 minutes, jusqu'à ce qu'il soit tendre.",
      1: "Faites fondre l'oignon haché dans un peu de lait de coco.",
      2: 'Ajoutez le curry, les pois chiches, les tomates et le reste du lait de coco.',
      3: 'Laissez mijoter 10 minutes, salez et versez sur le riz.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer aux épinards et au riz',
    ingredients: {
      0: 'fromage paneer',
      1: 'épinards',
      2: 'riz cru',
      3: 'crème',
      4: 'huile',
      5: 'garam masala, gingembre',
    },
    steps: {
      0: "Faites cuire le riz 15 minutes, jusqu'à ce qu'il soit tendre.",
      1: "Coupez le paneer en cubes et faites-le dorer 3 à 4 min dans l'huile.",
      2: 'Ajoutez les épinards, le gingembre et le garam masala et laissez tomber les épinards.',
      3: 'Incorporez la crème, réchauffez et servez avec le riz.',
    },
  },
  mnBurritoBowl: {
    name: 'Burrito bowl aux haricots et aux légumes',
    ingredients: {
      0: 'haricots noirs cuits',
      1: 'riz cru',
      2: 'maïs',
      3: 'tomates',
      4: 'avocat',
      5: 'citron vert, coriandre, sel',
    },
    steps: {
      0: 'Faites cuire le riz 12 minutes et égrenez-le à la fourchette.',
      1: 'Réchauffez les haricots et le maïs ensemble pendant 3 min.',
      2: "Coupez les tomates et l'avocat en dés et mélangez-les avec le citron vert et le sel.",
      3: 'Disposez le tout sur le riz et parsemez de coriandre.',
    },
  },
  mnMushroomRisotto: {
    name: 'Risotto aux champignons',
    ingredients: {
      0: 'riz arborio',
      1: 'champignons',
      2: 'parmesan',
      3: 'beurre',
      4: 'oignon',
      5: 'bouillon de légumes',
    },
    steps: {
      0: "Hachez l'oignon et faites-le fondre dans la moitié du beurre.",
      1: 'Ajoutez les champignons émincés et faites-les dorer.',
      2: 'Versez le riz cru et faites-le nacrer 1 min en remuant.',
      3: 'Ajoutez le bouillon chaud louche après louche, en remuant, pendant ~18 minutes.',
      4: 'Incorporez le parmesan et le reste du beurre, puis laissez reposer un instant.',
    },
  },
  mnEggplantFeta: {
    name: 'Aubergines au four à la feta',
    ingredients: {
      0: 'aubergine',
      1: 'tomates',
      2: 'feta',
      3: "huile d'olive",
      4: 'ail, origan',
    },
    steps: {
      0: 'Préchauffez le four à 200°C.',
      1: "Tranchez l'aubergine et les tomates.",
      2: "Disposez-les en couches dans un plat à four avec l'huile, l'ail et l'origan.",
      3: 'Enfournez pour 20 minutes ; émiettez la feta dessus et remettez au four 5 minutes.',
    },
  },
  mnHalloumiSalad: {
    name: 'Salade au halloumi grillé',
    ingredients: {
      0: 'halloumi',
      1: 'feuilles de salade',
      2: 'concombre',
      3: 'tomates',
      4: "huile d'olive",
      5: 'citron, menthe',
    },
    steps: {
      0: "Coupez le halloumi en tranches d'environ un centimètre d'épaisseur.",
      1: "Faites griller les tranches 2 min de chaque côté, jusqu'à ce qu'elles soient dorées.",
      2: 'Déchirez les feuilles de salade et coupez le concombre et les tomates en morceaux.',
      3: "Mélangez avec l'huile, le citron et la menthe, puis posez le fromage chaud dessus.",
    },
  },
  snNutMix: {
    name: 'Mélange de fruits à coque',
    ingredients: {
      0: 'fruits à coque (amandes, noix, noix de cajou)',
    },
    steps: {
      0: 'Pesez votre portion.',
      1: 'Faites-les griller à sec dans une poêle, si vous voulez plus de goût.',
    },
  },
  snCottageCucumber: {
    name: 'Cottage cheese au concombre',
    ingredients: {
      0: 'cottage cheese à 5%',
      1: 'concombre',
      2: 'aneth',
      3: 'sel, poivre',
    },
    steps: {
      0: 'Coupez le concombre en dés.',
      1: 'Mélangez le concombre au cottage cheese.',
      2: "Assaisonnez d'aneth, de sel et de poivre.",
    },
  },
  snYogurtHoney: {
    name: 'Yaourt grec au miel',
    ingredients: {
      0: 'yaourt grec nature',
      1: 'miel naturel',
    },
    steps: {
      0: 'Versez le yaourt dans un bol.',
      1: "Arrosez d'un filet de miel.",
    },
  },
  snBoiledEggs: {
    name: 'Œufs durs',
    ingredients: {
      0: 'œufs',
      1: 'sel',
    },
    steps: {
      0: "Plongez les œufs dans l'eau frémissante et faites-les cuire 8 à 9 min.",
      1: "Refroidissez-les sous l'eau froide.",
      2: "Écalez-les et saupoudrez d'un peu de sel.",
    },
  },
  snCheeseCubes: {
    name: 'Dés de fromage',
    ingredients: {
      0: 'fromage à pâte dure',
    },
    steps: {
      0: 'Coupez le fromage en cubes de 1 cm.',
      1: 'Laissez-les revenir à température ambiante pour plus de saveur.',
    },
  },
  snCapreseSkewers: {
    name: 'Brochettes caprese',
    ingredients: {
      0: 'billes de mozzarella',
      1: 'tomates cerises',
      2: 'basilic',
      3: "huile d'olive",
    },
    steps: {
      0: 'Égouttez la mozzarella et rincez les tomates.',
      1: 'Enfilez-les sur des brochettes en intercalant les feuilles de basilic.',
      2: "Arrosez d'un filet d'huile d'olive.",
    },
  },
  snTunaCucumberBoats: {
    name: 'Barquettes de concombre au thon',
    ingredients: {
      0: 'concombre',
      1: 'thon au naturel en boîte',
      2: 'yaourt grec nature',
      3: 'fromage frais',
      4: 'citron, poivre',
    },
    steps: {
      0: 'Coupez le concombre en deux dans la longueur et retirez les graines.',
      1: 'Égouttez bien le thon.',
      2: 'Écrasez-le avec le yaourt, le fromage frais, le citron et le poivre.',
      3: 'Garnissez les demi-concombres de cette préparation.',
    },
  },
  snHummusVeg: {
    name: 'Houmous et bâtonnets de légumes',
    ingredients: {
      0: 'houmous',
      1: 'carotte',
      2: 'concombre',
      3: 'poivron',
    },
    steps: {
      0: 'Épluchez la carotte et rincez les autres légumes.',
      1: "Coupez-les tous en bâtonnets de la longueur d'un doigt.",
      2: 'Servez avec le houmous pour les y tremper.',
    },
  },
  snBerriesCream: {
    name: 'Fruits rouges à la crème fouettée',
    ingredients: {
      0: 'fruits rouges',
      1: 'crème liquide 33%',
      2: 'vanille',
    },
    steps: {
      0: 'Fouettez la crème bien froide avec la vanille pendant ~2 min.',
      1: 'Rincez les fruits rouges et séchez-les délicatement.',
      2: 'Déposez la crème sur les fruits rouges.',
    },
  },
  snBeefJerky: {
    name: 'Bœuf séché',
    ingredients: {
      0: 'bœuf séché',
    },
    steps: {
      0: "Pesez votre portion, à déguster de préférence avec un verre d'eau.",
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamame en cosses',
      1: 'sel',
    },
    steps: {
      0: "Faites cuire les cosses à l'eau 4 à 5 min, jusqu'à ce que les fèves soient tendres.",
      1: "Égouttez et saupoudrez d'un peu de sel.",
      2: 'Pressez les cosses pour en sortir les fèves. Ne mangez pas les cosses.',
    },
  },
  snBanana: {
    name: 'Banane',
    ingredients: {
      0: 'banane',
    },
    steps: {
      0: 'Épluchez-la et mangez-la telle quelle : plus elle est mûre, plus elle est sucrée.',
    },
  },
  snDarkChocolate: {
    name: 'Chocolat noir 85%',
    ingredients: {
      0: 'chocolat noir 85%',
    },
    steps: {
      0: 'Cassez votre portion et laissez-la fondre lentement jusqu’au bout.',
    },
  },
  snApplePeanut: {
    name: 'Pomme au beurre de cacahuète',
    ingredients: {
      0: 'pomme',
      1: 'beurre de cacahuète',
    },
    steps: {
      0: 'Rincez la pomme et retirez le cœur.',
      1: 'Coupez-la en quartiers.',
      2: 'Trempez les quartiers dans le beurre de cacahuète.',
    },
  },
  snRiceCakesCottage: {
    name: 'Galettes de riz au cottage cheese',
    ingredients: {
      0: 'galettes de riz',
      1: 'cottage cheese maigre',
      2: 'fines herbes',
    },
    steps: {
      0: 'Tartinez les galettes de riz de cottage cheese.',
      1: 'Parsemez de fines herbes hachées et mangez tant que les galettes sont croustillantes.',
    },
  },
  snApplesauce: {
    name: 'Compote de pommes',
    ingredients: {
      0: 'compote de pommes sans sucre ajouté',
    },
    steps: {
      0: 'Versez la compote dans un petit bol.',
      1: 'Ajoutez une pincée de cannelle si vous aimez.',
    },
  },
  snPineapple: {
    name: 'Ananas en morceaux',
    ingredients: {
      0: 'ananas frais',
    },
    steps: {
      0: "Retirez l'écorce et le cœur, puis coupez la chair en morceaux.",
    },
  },
};
