export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Avena con frutos rojos y miel',
    ingredients: {
      0: 'copos de avena',
      1: 'leche',
      2: 'frutos rojos',
      3: 'miel de abeja natural',
      4: 'sal',
    },
    steps: {
      0: 'Verter la leche sobre la avena y añadir una pizca de sal.',
      1: 'Cocer a fuego lento 5 min, removiendo.',
      2: 'Retirar del fuego y dejar espesar 1 min.',
      3: 'Servir en un bol, añadir los frutos rojos y un hilo de miel.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Yogur griego con granola y fruta',
    ingredients: {
      0: 'yogur griego natural',
      1: 'granola',
      2: 'melocotón o frutos rojos',
    },
    steps: {
      0: 'Poner el yogur en un bol.',
      1: 'Lavar la fruta y cortarla en trozos de un bocado.',
      2: 'Repartir la granola sobre el yogur.',
      3: 'Añadir la fruta y servir mientras la granola está crujiente.',
    },
  },
  bfEggsAvocado: {
    name: 'Huevos fritos con aguacate',
    ingredients: {
      0: 'huevos',
      1: 'aguacate',
      2: 'aceite de oliva',
      3: 'sal, pimienta',
    },
    steps: {
      0: 'Calentar el aceite en una sartén a fuego medio.',
      1: 'Cascar los huevos y freírlos 3–4 min, hasta que cuaje la clara.',
      2: 'Partir el aguacate, quitar el hueso y cortar la pulpa en láminas.',
      3: 'Servir todo junto con un poco de sal y pimienta.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Tortilla de queso y espinacas',
    ingredients: {
      0: 'huevos',
      1: 'queso curado',
      2: 'espinacas',
      3: 'mantequilla',
      4: 'sal, pimienta',
    },
    steps: {
      0: 'Batir los huevos con una pizca de sal y pimienta.',
      1: 'Derretir la mantequilla y saltear las espinacas 1 min, hasta que se ablanden.',
      2: 'Verter los huevos y repartir el queso rallado por encima.',
      3: 'Tapar, cocinar a fuego lento 3–4 min y doblar por la mitad.',
    },
  },
  bfCottageBerries: {
    name: 'Requesón con frutos rojos',
    ingredients: {
      0: 'requesón 5%',
      1: 'frutos rojos',
    },
    steps: {
      0: 'Poner el requesón en un bol.',
      1: 'Lavar los frutos rojos y secarlos con cuidado.',
      2: 'Repartirlos por encima.',
    },
  },
  bfProteinPancakes: {
    name: 'Tortitas proteicas',
    ingredients: {
      0: 'huevo',
      1: 'copos de avena',
      2: 'proteína de guisante en polvo',
      3: 'plátano',
      4: 'levadura química',
      5: 'aceite para freír',
    },
    steps: {
      0: 'Triturar el huevo, el plátano y la avena hasta obtener una masa fina.',
      1: 'Incorporar la proteína y la levadura; si queda espesa, añadir agua.',
      2: 'Calentar unas gotas de aceite en una sartén antiadherente.',
      3: 'Hacer tortitas pequeñas, 2 min por lado.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Tostada de aguacate con huevo escalfado',
    ingredients: {
      0: 'pan de trigo',
      1: 'aguacate',
      2: 'huevo',
      3: 'vinagre',
      4: 'limón, sal, pimienta',
    },
    steps: {
      0: 'Calentar agua con un chorrito de vinagre hasta que hierva suavemente.',
      1: 'Deslizar el huevo en el agua, escalfarlo 3 min y sacarlo.',
      2: 'Tostar el pan hasta que esté dorado.',
      3: 'Aplastar el aguacate sobre la tostada, poner el huevo y sazonar.',
    },
  },
  bfChiaPudding: {
    name: 'Pudin de chía con leche de coco y frutos rojos',
    ingredients: {
      0: 'semillas de chía',
      1: 'leche de coco',
      2: 'frutos rojos (frambuesas, arándanos)',
      3: 'vainilla',
    },
    steps: {
      0: 'La noche anterior, mezclar las semillas de chía y la vainilla con la leche de coco.',
      1: 'Esperar 5 min y volver a remover para que no se formen grumos.',
      2: 'Tapar y dejar en la nevera toda la noche.',
      3: 'Añadir los frutos rojos justo antes de servir.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Salmón curado con queso crema',
    ingredients: {
      0: 'salmón curado',
      1: 'queso crema',
      2: 'pepino',
      3: 'eneldo',
      4: 'limón',
    },
    steps: {
      0: 'Cortar el pepino en tiras finas.',
      1: 'Untar las lonchas de salmón con el queso crema.',
      2: 'Colocar el pepino encima y enrollarlas.',
      3: 'Terminar con eneldo y un chorrito de limón.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Tortilla de claras con verduras',
    ingredients: {
      0: 'claras de huevo',
      1: 'pimiento morrón',
      2: 'tomates',
      3: 'aceite',
      4: 'sal, hierbas',
    },
    steps: {
      0: 'Cortar el pimiento y los tomates en dados.',
      1: 'Sofreírlos en el aceite 3 min.',
      2: 'Batir las claras con la sal y las hierbas y verterlas en la sartén.',
      3: 'Tapar y cocinar 3–4 min, hasta que apenas cuajen.',
    },
  },
  mnChickenSalad: {
    name: 'Pechuga de pollo a la plancha con ensalada verde',
    ingredients: {
      0: 'pechuga de pollo',
      1: 'hojas de ensalada',
      2: 'pepino',
      3: 'aceite de oliva',
      4: 'limón, sal, pimienta',
    },
    steps: {
      0: 'Secar el pollo y sazonarlo con sal y pimienta.',
      1: 'Hacerlo a la plancha 6–7 min por lado, hasta que suelte un jugo claro.',
      2: 'Trocear las hojas y cortar el pepino en rodajas.',
      3: 'Aliñar la ensalada con aceite y limón y poner el pollo encima.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Pollo al horno con verduras',
    ingredients: {
      0: 'pechuga de pollo',
      1: 'calabacín',
      2: 'pimiento morrón',
      3: 'brócoli',
      4: 'aceite de oliva',
      5: 'especias',
    },
    steps: {
      0: 'Precalentar el horno a 200°C.',
      1: 'Cortar el pollo y las verduras en trozos de un bocado.',
      2: 'Mezclarlo todo con el aceite y las especias en una bandeja de horno.',
      3: 'Hornear 20–25 min, hasta que el pollo esté bien hecho.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Salmón con brócoli',
    ingredients: {
      0: 'filete de salmón',
      1: 'brócoli',
      2: 'aceite de oliva',
      3: 'limón, sal',
    },
    steps: {
      0: 'Cocer el brócoli al vapor 5–6 min, para que quede algo firme.',
      1: 'Secar el salmón y salarlo por ambos lados.',
      2: 'Freírlo en el aceite 3–4 min por lado.',
      3: 'Servir con el brócoli y un chorrito de limón.',
    },
  },
  mnSteakVeg: {
    name: 'Bistec con verduras a la plancha',
    ingredients: {
      0: 'bistec de ternera',
      1: 'calabacín',
      2: 'pimiento morrón',
      3: 'aceite de oliva',
      4: 'sal, pimienta, romero',
    },
    steps: {
      0: 'Secar el bistec y frotarlo con los condimentos.',
      1: 'Calentar el aceite en una sartén hasta que brille.',
      2: 'Freír el bistec 3–4 min por lado.',
      3: 'Dejarlo reposar 5 min; mientras, hacer a la plancha las verduras en rodajas.',
    },
  },
  mnBeefStirfry: {
    name: 'Salteado de ternera con verduras',
    ingredients: {
      0: 'ternera',
      1: 'pimiento morrón',
      2: 'brócoli',
      3: 'judías verdes',
      4: 'salsa de soja',
      5: 'aceite',
      6: 'ajo, jengibre',
    },
    steps: {
      0: 'Cortar la ternera en tiras finas, en sentido contrario a la fibra.',
      1: 'Dorarla en aceite muy caliente 2–3 min y reservarla.',
      2: 'Saltear las verduras 5 min; añadir el ajo y el jengibre.',
      3: 'Devolver la ternera a la sartén, verter la salsa de soja y saltear 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Pollo con arroz y verduras',
    ingredients: {
      0: 'pechuga de pollo',
      1: 'arroz crudo',
      2: 'pimiento morrón',
      3: 'brócoli',
      4: 'aceite',
      5: 'sal, pimienta, cúrcuma',
    },
    steps: {
      0: 'Cocer el arroz ~15 min, hasta que esté tierno.',
      1: 'Cortar el pollo en dados y sazonarlo.',
      2: 'Freírlo en el aceite 6–7 min, hasta que se dore.',
      3: 'Añadir las verduras, cocinar 5 min más y servir sobre el arroz.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Albóndigas de pavo con calabacín',
    ingredients: {
      0: 'carne picada de pavo',
      1: 'calabacín',
      2: 'tomates',
      3: 'aceite',
      4: 'ajo, sal, pimienta',
    },
    steps: {
      0: 'Sazonar la carne y formar bolas del tamaño de una nuez.',
      1: 'Dorarlas en el aceite 5–6 min, dándoles la vuelta a menudo.',
      2: 'Añadir el calabacín en rodajas y los tomates troceados.',
      3: 'Tapar y cocinar a fuego lento 10 min, hasta que la carne esté bien hecha.',
    },
  },
  mnShrimpZucchini: {
    name: 'Gambas con calabacín en aceite de oliva',
    ingredients: {
      0: 'gambas peladas',
      1: 'calabacín',
      2: 'aceite de oliva',
      3: 'ajo',
      4: 'limón, perejil',
    },
    steps: {
      0: 'Cortar el calabacín en medias lunas y el ajo en láminas finas.',
      1: 'Calentar el ajo en el aceite 30 seg.',
      2: 'Añadir el calabacín y freír 4–5 min.',
      3: 'Añadir las gambas, cocinar 3 min hasta que estén rosadas y terminar con limón y perejil.',
    },
  },
  mnPorkCauliflower: {
    name: 'Chuleta de cerdo con puré de coliflor',
    ingredients: {
      0: 'chuleta de cerdo',
      1: 'coliflor',
      2: 'nata',
      3: 'mantequilla',
      4: 'sal, pimienta, nuez moscada',
    },
    steps: {
      0: 'Hervir la coliflor 10–12 min, hasta que esté blanda.',
      1: 'Escurrirla bien y triturarla con la nata, la mantequilla y la nuez moscada.',
      2: 'Sazonar la chuleta y freírla 5–6 min por lado.',
      3: 'Dejarla reposar 3 min y servirla con el puré.',
    },
  },
  mnTunaSalad: {
    name: 'Ensalada de atún con aceite de oliva',
    ingredients: {
      0: 'atún enlatado en salmuera',
      1: 'huevo',
      2: 'hojas de ensalada',
      3: 'pepino',
      4: 'tomates',
      5: 'aceite de oliva',
      6: 'limón',
    },
    steps: {
      0: 'Hervir el huevo 9 min y enfriarlo en agua fría.',
      1: 'Trocear las hojas y picar el pepino y los tomates.',
      2: 'Escurrir el atún y desmenuzarlo.',
      3: 'Mezclarlo todo, cortar el huevo en cuartos y aliñar con aceite y limón.',
    },
  },
  mnCaesarChicken: {
    name: 'César de pollo sin picatostes',
    ingredients: {
      0: 'pechuga de pollo',
      1: 'lechuga romana',
      2: 'parmesano',
      3: 'salsa césar',
      4: 'sal, pimienta',
    },
    steps: {
      0: 'Sazonar el pollo y hacerlo a la plancha 6–7 min por lado.',
      1: 'Dejarlo reposar 5 min y cortarlo en tiras.',
      2: 'Trocear la lechuga en un bol grande.',
      3: 'Añadir el pollo, un chorrito de salsa y parmesano rallado.',
    },
  },
  mnCodQuinoa: {
    name: 'Bacalao con quinoa y verduras',
    ingredients: {
      0: 'filete de bacalao',
      1: 'quinoa',
      2: 'calabacín',
      3: 'tomates cherry',
      4: 'aceite de oliva',
      5: 'limón, eneldo',
    },
    steps: {
      0: 'Enjuagar la quinoa y cocerla a fuego lento 15 min, hasta que quede suelta.',
      1: 'Sofreír el calabacín en rodajas y los tomates en el aceite 5 min.',
      2: 'Poner el bacalao encima, tapar y cocer al vapor 7–8 min.',
      3: 'Servir sobre la quinoa con limón y eneldo.',
    },
  },
  mnTurkeyChili: {
    name: 'Chile de pavo con frijoles',
    ingredients: {
      0: 'carne picada de pavo',
      1: 'frijoles rojos, cocidos',
      2: 'tomates',
      3: 'cebolla',
      4: 'aceite',
      5: 'pimentón, comino, chile',
    },
    steps: {
      0: 'Picar la cebolla y sofreírla en el aceite 3 min.',
      1: 'Añadir la carne y dorarla 5 min, desmenuzándola.',
      2: 'Incorporar las especias, los tomates troceados y los frijoles.',
      3: 'Cocinar a fuego lento 15 min, removiendo de vez en cuando.',
    },
  },
  mnTofuRice: {
    name: 'Tofu con arroz y verduras',
    ingredients: {
      0: 'tofu',
      1: 'arroz crudo',
      2: 'pimiento morrón',
      3: 'brócoli',
      4: 'aceite',
      5: 'salsa de soja',
    },
    steps: {
      0: 'Cocer el arroz ~15 min, hasta que esté tierno.',
      1: 'Prensar el tofu para secarlo y cortarlo en dados.',
      2: 'Freírlo en el aceite 5–6 min, hasta que se dore por todos los lados.',
      3: 'Añadir las verduras y la salsa de soja y saltear 4 min más.',
    },
  },
  mnLentilSoup: {
    name: 'Sopa de lentejas con verduras',
    ingredients: {
      0: 'lentejas rojas',
      1: 'zanahoria',
      2: 'apio',
      3: 'cebolla',
      4: 'aceite',
      5: 'agua',
      6: 'comino, sal, pimienta',
    },
    steps: {
      0: 'Picar finamente la zanahoria, el apio y la cebolla.',
      1: 'Sofreírlos en el aceite con el comino 5 min.',
      2: 'Enjuagar las lentejas y añadirlas con el agua.',
      3: 'Cocer a fuego lento 15 min, hasta que se deshagan, y sazonar.',
    },
  },
  mnChickpeaCurry: {
    name: 'Curry de garbanzos con arroz',
    ingredients: {
      0: 'garbanzos, cocidos',
      1: 'arroz crudo',
      2: 'leche de coco',
      3: 'tomates',
      4: 'cebolla',
      5: 'curry en polvo, sal',
    },
    steps: {
      0: 'Cocer el arroz 15 min, hasta que esté tierno.',
      1: 'Sofreír la cebolla picada en un poco de la leche de coco.',
      2: 'Añadir el curry, los garbanzos, los tomates y el resto de la leche de coco.',
      3: 'Cocinar a fuego lento 10 min, salar y servir sobre el arroz.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer con espinacas y arroz',
    ingredients: {
      0: 'paneer',
      1: 'espinacas',
      2: 'arroz crudo',
      3: 'nata',
      4: 'aceite',
      5: 'garam masala, jengibre',
    },
    steps: {
      0: 'Cocer el arroz 15 min, hasta que esté tierno.',
      1: 'Cortar el paneer en dados y freírlo en el aceite 3–4 min, hasta que se dore.',
      2: 'Añadir las espinacas, el jengibre y el garam masala y dejar que se ablanden.',
      3: 'Incorporar la nata, calentar y servir con el arroz.',
    },
  },
  mnBurritoBowl: {
    name: 'Tazón de burrito con frijoles y verduras',
    ingredients: {
      0: 'frijoles negros, cocidos',
      1: 'arroz crudo',
      2: 'maíz',
      3: 'tomates',
      4: 'aguacate',
      5: 'lima, cilantro, sal',
    },
    steps: {
      0: 'Cocer el arroz 12 min y soltarlo con un tenedor.',
      1: 'Calentar juntos los frijoles y el maíz 3 min.',
      2: 'Cortar los tomates y el aguacate en dados y mezclarlos con lima y sal.',
      3: 'Colocarlo todo sobre el arroz y esparcir el cilantro.',
    },
  },
  mnMushroomRisotto: {
    name: 'Risotto de setas',
    ingredients: {
      0: 'arroz arborio',
      1: 'setas',
      2: 'parmesano',
      3: 'mantequilla',
      4: 'cebolla',
      5: 'caldo de verduras',
    },
    steps: {
      0: 'Picar la cebolla y sofreírla en la mitad de la mantequilla.',
      1: 'Añadir las setas laminadas y freírlas hasta que se doren.',
      2: 'Incorporar el arroz crudo y tostarlo 1 min.',
      3: 'Añadir el caldo caliente cazo a cazo, removiendo, durante ~18 min.',
      4: 'Mezclar el parmesano y el resto de la mantequilla y dejar reposar un momento.',
    },
  },
  mnEggplantFeta: {
    name: 'Berenjena al horno con feta',
    ingredients: {
      0: 'berenjena',
      1: 'tomates',
      2: 'queso feta',
      3: 'aceite de oliva',
      4: 'ajo, orégano',
    },
    steps: {
      0: 'Precalentar el horno a 200°C.',
      1: 'Cortar la berenjena y los tomates en rodajas.',
      2: 'Colocarlos por capas en una fuente con el aceite, el ajo y el orégano.',
      3: 'Hornear 20 min; desmenuzar el feta por encima y hornear 5 min más.',
    },
  },
  mnHalloumiSalad: {
    name: 'Ensalada de halloumi a la plancha',
    ingredients: {
      0: 'halloumi',
      1: 'hojas de ensalada',
      2: 'pepino',
      3: 'tomates',
      4: 'aceite de oliva',
      5: 'limón, menta',
    },
    steps: {
      0: 'Cortar el halloumi en lonchas de aproximadamente un centímetro.',
      1: 'Hacerlas a la plancha 2 min por lado, hasta que se doren.',
      2: 'Trocear las hojas y picar el pepino y los tomates.',
      3: 'Aliñar con aceite, limón y menta y poner el queso caliente encima.',
    },
  },
  snNutMix: {
    name: 'Mezcla de frutos secos',
    ingredients: {
      0: 'frutos secos (almendras, nueces, anacardos)',
    },
    steps: {
      0: 'Medir la ración.',
      1: 'Si se quiere más sabor, tostarlos en una sartén sin aceite.',
    },
  },
  snCottageCucumber: {
    name: 'Requesón con pepino',
    ingredients: {
      0: 'requesón 5%',
      1: 'pepino',
      2: 'eneldo',
      3: 'sal, pimienta',
    },
    steps: {
      0: 'Cortar el pepino en dados.',
      1: 'Mezclarlo con el requesón.',
      2: 'Sazonar con eneldo, sal y pimienta.',
    },
  },
  snYogurtHoney: {
    name: 'Yogur griego con miel',
    ingredients: {
      0: 'yogur griego natural',
      1: 'miel de abeja natural',
    },
    steps: {
      0: 'Poner el yogur en un bol.',
      1: 'Verter un hilo de miel por encima.',
    },
  },
  snBoiledEggs: {
    name: 'Huevos cocidos',
    ingredients: {
      0: 'huevos',
      1: 'sal',
    },
    steps: {
      0: 'Meter los huevos en agua hirviendo a fuego suave y cocerlos 8–9 min.',
      1: 'Enfriarlos bajo el grifo con agua fría.',
      2: 'Pelarlos y añadir un poco de sal.',
    },
  },
  snCheeseCubes: {
    name: 'Dados de queso',
    ingredients: {
      0: 'queso curado',
    },
    steps: {
      0: 'Cortar el queso en dados de 1 cm.',
      1: 'Dejar que pierdan el frío para que tengan más sabor.',
    },
  },
  snCapreseSkewers: {
    name: 'Brochetas caprese',
    ingredients: {
      0: 'mini mozzarella',
      1: 'tomates cherry',
      2: 'albahaca',
      3: 'aceite de oliva',
    },
    steps: {
      0: 'Escurrir la mozzarella y lavar los tomates.',
      1: 'Ensartarlos en brochetas, con hojas de albahaca entre ellos.',
      2: 'Rociar con el aceite de oliva.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Barcos de pepino y atún',
    ingredients: {
      0: 'pepino',
      1: 'atún enlatado en salmuera',
      2: 'yogur griego natural',
      3: 'queso crema',
      4: 'limón, pimienta',
    },
    steps: {
      0: 'Partir el pepino a lo largo y vaciar las semillas.',
      1: 'Escurrir bien el atún.',
      2: 'Aplastarlo con el yogur, el queso crema, el limón y la pimienta.',
      3: 'Rellenar con la mezcla las mitades de pepino.',
    },
  },
  snHummusVeg: {
    name: 'Hummus con palitos de verdura',
    ingredients: {
      0: 'hummus',
      1: 'zanahoria',
      2: 'pepino',
      3: 'pimiento morrón',
    },
    steps: {
      0: 'Pelar la zanahoria y lavar las demás verduras.',
      1: 'Cortarlas todas en palitos del largo de un dedo.',
      2: 'Servir con el hummus para mojar.',
    },
  },
  snBerriesCream: {
    name: 'Frutos rojos con nata montada',
    ingredients: {
      0: 'frutos rojos',
      1: 'nata para montar 33%',
      2: 'vainilla',
    },
    steps: {
      0: 'Montar la nata fría con la vainilla durante ~2 min.',
      1: 'Lavar los frutos rojos y secarlos con cuidado.',
      2: 'Poner la nata sobre los frutos rojos.',
    },
  },
  snBeefJerky: {
    name: 'Carne seca',
    ingredients: {
      0: 'carne seca de ternera',
    },
    steps: {
      0: 'Medir la ración. Sabe mejor con un vaso de agua.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'vainas de edamame',
      1: 'sal',
    },
    steps: {
      0: 'Hervir las vainas 4–5 min, hasta que los granos estén tiernos.',
      1: 'Escurrir y añadir un poco de sal.',
      2: 'Apretar las vainas para sacar los granos; las vainas no se comen.',
    },
  },
  snBanana: {
    name: 'Plátano',
    ingredients: {
      0: 'plátano',
    },
    steps: {
      0: 'Pelarlo y comerlo tal cual: cuanto más maduro, más dulce.',
    },
  },
  snDarkChocolate: {
    name: 'Chocolate negro 85%',
    ingredients: {
      0: 'chocolate negro 85%',
    },
    steps: {
      0: 'Partir la ración y dejar que se derrita despacio en la boca.',
    },
  },
  snApplePeanut: {
    name: 'Manzana con crema de cacahuete',
    ingredients: {
      0: 'manzana',
      1: 'crema de cacahuete',
    },
    steps: {
      0: 'Lavar la manzana y quitar el corazón.',
      1: 'Cortarla en gajos.',
      2: 'Mojar los gajos en la crema de cacahuete.',
    },
  },
  snRiceCakesCottage: {
    name: 'Tortitas de arroz con requesón',
    ingredients: {
      0: 'tortitas de arroz',
      1: 'requesón sin grasa',
      2: 'hierbas',
    },
    steps: {
      0: 'Untar las tortitas con el requesón.',
      1: 'Añadir hierbas picadas y comer mientras están crujientes.',
    },
  },
  snApplesauce: {
    name: 'Puré de manzana',
    ingredients: {
      0: 'puré de manzana sin azúcar',
    },
    steps: {
      0: 'Poner el puré de manzana en un bol pequeño.',
      1: 'Añadir una pizca de canela, si se quiere.',
    },
  },
  snPineapple: {
    name: 'Trozos de piña',
    ingredients: {
      0: 'piña fresca',
    },
    steps: {
      0: 'Quitar la cáscara y el corazón y cortar el resto en trozos.',
    },
  },
};
