/**
 * What people say in other languages, beside what the app's own texts call things there: the English
 * word, then theirs; "the" stands before all that say nothing about a meal. The languages with few
 * words here know small ones and those of the app's examples.
 */
const WORDS = {
  de: `
    and: und, dazu, außerdem, sowie; with: mit, auf, im, in; of: von, vom; after: nach, vor, beim, bei; only: nur; or: oder
    a: ein, eine, einen, einem, einer; the: der, die, das, den, dem
    without: ohne, kein, keine, keinen, nicht; instead of: statt, anstatt, anstelle von
    this is: das ist, das war, das sind, es ist, es war, es waren; add: füge hinzu, noch, plus; replace: ersetze, tausche
    half: halb, halbe, halber, halbes, halben, Hälfte, die Hälfte; quarter: Viertel; third: Drittel
    double: doppelt, doppelte, doppelt so viel, zweimal so viel; and a half: einhalb, und eine halbe
    one and a half: anderthalb, eineinhalb; two: zwei; three: drei; four: vier; five: fünf; six: sechs
    seven: sieben; eight: acht; nine: neun; ten: zehn; twelve: zwölf; hundred: hundert; couple: paar
    grams: Gramm; kilo: Kilo; litre: Liter; cup: Tasse, Tassen, Becher; glass: Glas, Gläser
    bowl: Schüssel, Schale; plate: Teller; slice: Scheibe, Scheiben; piece: Stück, Stücke, Stk; bottle: Flasche
    can: Dose; tbsp: Esslöffel, EL; tsp: Teelöffel, TL, Löffel; handful: Handvoll; portion: Portion; bar: Tafel, Riegel
    splash: Schuss, Schluck; small: klein, kleine, kleiner, kleines, kleinen; large: groß, große, großer, großes, großen
    the: heute, gestern, etwas, frisch, frische, Frühstück, Mittagessen, Abendessen, zum, zur, ich, habe, hatte, hat, gegessen, getrunken, gab es, nein, ganze, ganzen, bitte, danke, für, meine, war, ist, so, viel, am, eher, ca, etwa
    egg: Ei, Eier; fried egg: Spiegelei, Spiegeleier; scrambled eggs: Rührei, Rühreier; omelette: Omelett; milk: Milch
    yogurt: Joghurt, Jogurt, Naturjoghurt; cottage cheese: Quark, Magerquark; cheese: Käse; butter: Butter; cream: Sahne
    bread: Brot, Toast, Weißbrot; wholegrain bread: Vollkornbrot; bread roll: Brötchen, Semmel, Schrippe
    soft pretzel: Brezel, Breze, Laugenstange; muesli: Müsli; oats: Haferflocken; oatmeal: Haferbrei; rice: Reis; pasta: Nudeln, Pasta, Spaghetti
    potato: Kartoffel, Kartoffeln, Salzkartoffeln; fried potatoes: Bratkartoffeln; mashed potatoes: Kartoffelpüree, Kartoffelbrei
    french fries: Pommes, Fritten; potato salad: Kartoffelsalat; tuna salad: Thunfischsalat; goulash: Gulasch; oat milk: Hafermilch; potato soup: Kartoffelsuppe; dumpling: Maultaschen
    chicken: Hähnchen, Huhn, Hühnchen; turkey: Pute, Truthahn; beef: Rindfleisch, Rind, Fleisch; pork: Schweinefleisch, Schwein
    ground beef: Hackfleisch; schnitzel: Schnitzel; currywurst: Currywurst; sausage: Wurst, Würstchen, Bratwurst, Würste
    ham: Schinken; bacon: Speck; meatball: Frikadelle, Bulette, Fleischbällchen; fish: Fisch; salmon: Lachs; tuna: Thunfisch
    shrimp: Garnelen, Krabben; apple: Apfel; banana: Banane; orange: Orange; pear: Birne; grapes: Trauben, Weintrauben
    strawberries: Erdbeeren; cherries: Kirschen; fruit: Obst; tomato: Tomate; cucumber: Gurke; carrot: Möhre, Karotte
    salad: Salat; vegetables: Gemüse; mushrooms: Pilze, Champignons; onion: Zwiebel; bell pepper: Paprika; beans: Bohnen
    lentils: Linsen; nuts: Nüsse, Nuss; almonds: Mandeln; soup: Suppe, Gemüsesuppe; lentil soup: Linsensuppe, Linseneintopf
    honey: Honig; jam: Marmelade, Konfitüre; sugar: Zucker; chocolate spread: Nussnougatcreme; chocolate: Schokolade
    dark chocolate: Zartbitterschokolade; ice cream: Eis; cake: Kuchen, Torte; apple pie: Apfelkuchen; cookie: Keks, Kekse
    potato chips: Chips; cheese sandwich: Käsebrot; ham sandwich: Wurstbrot; kebab: Döner; tomato sauce: Tomatensoße
    iced tea: Eistee; coffee: Kaffee; latte: Milchkaffee; tea: Tee; water: Wasser; juice: Saft; orange juice: Orangensaft
    apple juice: Apfelsaft; apple spritzer: Apfelschorle; beer: Bier; wine: Wein, Rotwein; white wine: Weißwein
    diet cola: Cola light, Cola zero; mustard: Senf; oil: Öl; peanut butter: Erdnussbutter; pancake: Pfannkuchen
    salt: Salz; pepper: Pfeffer; shrimp taco: Garnelen-Taco; coleslaw: Krautsalat; pineapple juice: Ananassaft
    hour: Stunde, Stunden, Std, Stündchen; minutes: Minute, Minuten; half an hour: halbe Stunde, halbstündig
    quarter of an hour: Viertelstunde; three quarters of an hour: Dreiviertelstunde; steps: Schritte
    running: joggen, gejoggt, gelaufen, gerannt, rennen, Lauf; cycling: Rad gefahren, Fahrrad, Rad, Fahrradfahren
    walking: spazieren, Spaziergang, spaziert, gegangen, zu Fuß; walking the dog: mit dem Hund, Gassi
    hiking: gewandert, Wanderung; swimming: geschwommen; dancing: getanzt; strength training: Krafttraining, Gewichte, Fitnessstudio
    football: Fußball; gardening: Gartenarbeit; cleaning: putzen, geputzt, Hausarbeit; skiing: Ski; climbing: klettern
    the: alles, allem, schwarz, schwarzer, ne, nen, nem, ner, gemischter, gemischten, paniert, gebraten, gekocht, selbstgemacht; and: aber, danach
    broth: Brühe, Bouillon; wheat beer: Weizenbier, Weizen, Weißbier, Hefeweizen; meat loaf: Leberkäse, Fleischkäse, Hackbraten; meat loaf roll: Leberkässemmel, Leberkäsesemmel, Leberkäsbrötchen
    deli chicken: Hähnchenaufschnitt; stuffed cabbage: Kohlroulade, Krautwickel, Kohlrouladen; croquette: Krokette, Kroketten; pastry: Nussschnecke, Plunder, Zimtschnecke, Schokocroissant; rice pudding: Milchreis, Grießbrei, Pudding; cucumber salad: Gurkensalat; pasta salad: Nudelsalat
    peanut butter: Erdnussmus, Erdnussbutter; coconut milk: Kokosmilch; almond milk: Mandeldrink, Mandelmilch; soy milk: Sojamilch, Sojadrink; sweet potato: Süßkartoffel, Süßkartoffeln; sauerkraut: Sauerkraut; bread: Butterbrot, Stulle; beef: Rindersteak, Steak, Braten; pork: Schweinebraten, Kotelett; cocktail: Aperol Spritz, Cocktail
    dumpling: Knödel, Klöße, Semmelknödel, Spätzle; pumpkin soup: Kürbissuppe; tomato soup: Tomatensuppe; chicken soup: Hühnersuppe, Nudelsuppe; fruit yogurt: Fruchtjoghurt; curd: Kräuterquark; pomegranate: Granatapfel
    greek salad: griechischer Salat, Bauernsalat; caesar salad: Caesar Salad; olives: Oliven; lentil salad: Linsensalat
    greek yogurt: griechischer Joghurt; cereal: Cerealien; muesli: Knuspermüsli; croissant: Hörnchen; rye bread: Roggenbrot, Schwarzbrot, Pumpernickel
    pancake: Eierkuchen; waffle: Waffel, Waffeln; goat cheese: Ziegenkäse; brie: Camembert; fried rice: gebratener Reis
    baked potato: Ofenkartoffel, Folienkartoffel, Backkartoffel; potato chips: Kartoffelchips; chicken thigh: Hähnchenkeule, Hähnchenschenkel, Hühnerkeule
    chicken wings: Hähnchenflügel; fried chicken: Backhendl, Brathähnchen; chicken nuggets: Hähnchennuggets; ground beef: Gehacktes, Mett
    lamb: Lamm, Lammfleisch, Lammkotelett; duck: Ente, Entenbrust; liver: Leber; smoked salmon: Räucherlachs; fish fingers: Fischstäbchen; mackerel: Makrele
    sardines: Sardinen; squid: Tintenfisch, Calamari; mussel: Muscheln, Miesmuscheln; caviar: Kaviar; chickpeas: Kichererbsen; peas: Erbsen
    green beans: grüne Bohnen, Buschbohnen; mandarin: Mandarine, Clementine; grapefruit: Pampelmuse; peach: Pfirsich, Nektarine; plum: Pflaume, Zwetschge
    apricot: Aprikose; cherries: Kirsche; pineapple: Ananas; watermelon: Wassermelone; melon: Honigmelone, Melone; fig: Feige, Feigen; raisins: Rosinen
    dates: Datteln, Dattel; cabbage: Weißkohl, Kohl, Rotkohl, Blaukraut, Wirsing; cauliflower: Blumenkohl, Karfiol; beetroot: Rote Bete, Rote Beete
    asparagus: Spargel; eggplant: Aubergine; spinach: Spinat; corn: Mais, Maiskolben; pumpkin: Kürbis; pickles: Essiggurke, Gewürzgurke, Essiggurken
    broccoli: Brokkoli; hazelnuts: Haselnüsse; pistachios: Pistazien; peanuts: Erdnüsse; cashews: Cashewkerne
    sunflower seeds: Sonnenblumenkerne, Kürbiskerne; mayonnaise: Mayo; chocolate spread: Schokocreme; candy: Gummibärchen, Bonbons, Süßigkeiten
    chocolate bar: Schokoriegel; doughnut: Donut, Krapfen, Berliner; cheesecake: Käsekuchen; apple pie: Apfelstrudel
    protein shake: Proteinshake, Eiweißshake; protein bar: Proteinriegel, Eiweißriegel; granola bar: Müsliriegel
    milkshake: Milchshake, Shake, Bananenshake, Bananenmilch, Schokoshake; hot chocolate: Kakao, heiße Schokolade; energy drink: Energydrink
    latte: Latte Macchiato; spirits: Schnaps, Wodka, Whisky; white wine: Sekt, Prosecco; cheese sandwich: Käsebrötchen, Käsetoast
    ham sandwich: Schinkenbrot, Salamibrot, Wurstbrötchen, Schinkenbrötchen, Leberwurstbrot; tuna sandwich: Thunfischsandwich
    spaghetti bolognese: Nudeln mit Hackfleischsoße; fish soup: Fischsuppe; potato gratin: Kartoffelgratin, Kartoffelauflauf
    beef stew: Rinderroulade, Roulade, Rouladen, Sauerbraten; sweet and sour chicken: Hähnchen süß sauer, Hähnchen süßsauer
    quiche: Flammkuchen, Zwiebelkuchen; curry: Hähnchencurry, Hühnercurry; fried fish: Backfisch, Fischfilet paniert
    spring roll: Frühlingsrolle, Frühlingsrollen; coconut: Kokosnuss; cheese omelette: Käseomelett
    skiing: Skifahren, Ski gefahren, Skilaufen; treadmill: Laufband; stationary bike: Hometrainer, Ergometer; elliptical: Crosstrainer; jumping rope: Seilspringen; lemon: Zitrone; leek: Lauch, Porree; celery: Fenchel, Sellerie
    fruit salad: Obstsalat; scoop: Kugel, Kugeln; pasta bake: Nudelauflauf, Auflauf; fruit: Früchte, Früchten; fried rice: Reispfanne; gravy: Bratensoße, Soße; shepherd's pie: Hackauflauf`,
  es: `
    and: y, e, además, también; with: con, en; after: después de, antes de; only: solo, sólo; of: de, del, al, a la, a las, a los; or: o
    a: un, una; the: el, la, los, las, unos, unas
    without: sin, no, nada de, quita, quitar; instead of: en lugar de, en vez de
    this is: esto es, es, era, eran, fue, son; add: añade, añadir, agrega, agregar, más; replace: cambia, sustituye
    half: medio, media, mitad, la mitad; quarter: cuarto; third: tercio
    double: doble, el doble, dos veces; and a half: y medio, y media
    two: dos; three: tres; four: cuatro; five: cinco; six: seis; seven: siete; eight: ocho; nine: nueve
    ten: diez; twelve: doce; hundred: cien, ciento; couple: par
    grams: gramos, gramo, gr; kilo: kilo; litre: litro; cup: taza; glass: vaso, copa; bowl: bol, tazón, cuenco; plate: plato
    slice: rebanada, loncha, rodaja, porción; piece: trozo, pieza, unidad; bottle: botella; can: lata, bote; tbsp: cucharada
    tsp: cucharadita; handful: puñado; portion: ración; bar: tableta; splash: chorrito; small: pequeño, pequeña, chico; large: grande
    the: hoy, ayer, para, desayuno, desayunar, almuerzo, comida, cena, entero, entera, comí, he comido, bebí, tomé, me, por favor, gracias, fresco, fresca, mi, un poco, poco, unos, casero, casera
    egg: huevo, huevos; scrambled eggs: huevos revueltos; milk: leche; yogurt: yogur; cheese: queso; butter: mantequilla
    bread: pan, tostada, pan tostado; wholegrain bread: pan integral; oatmeal: avena; cereal: cereales; rice: arroz
    pasta: pasta, espaguetis, fideos, macarrones; carbonara: espaguetis a la carbonara, pasta carbonara; potato: patata, papa; french fries: patatas fritas, papas fritas
    mashed potatoes: puré de patatas, puré de papa; spanish omelette: tortilla de patatas, tortilla española
    omelette: tortilla francesa; ham sandwich: bocadillo de jamón; sandwich: bocadillo; burger: hamburguesa; tortilla: tortilla; chicken: pollo; turkey: pavo; beef: ternera, carne, carne de res, res
    steak: filete, bistec; pork: cerdo, lomo; ham: jamón; sausage: salchicha, chorizo; bacon: beicon, tocino
    meatball: albóndiga; fish: pescado, merluza; salmon: salmón; tuna: atún; shrimp: gambas, camarón, camarones, langostinos
    apple: manzana; banana: plátano, banana; orange: naranja; pear: pera; grapes: uvas; strawberries: fresas; fruit: fruta
    tomato: tomate, jitomate; lettuce: lechuga; cucumber: pepino; onion: cebolla; carrot: zanahoria; salad: ensalada
    vegetables: verduras, verdura; mushrooms: champiñones, setas; beans: frijoles, alubias, judías; lentils: lentejas
    chickpeas: garbanzos; nuts: nueces, frutos secos; almonds: almendras; soup: sopa; honey: miel; jam: mermelada; sugar: azúcar
    chocolate: chocolate; ice cream: helado; cake: pastel, tarta, bizcocho; cookie: galleta; potato chips: patatas de bolsa
    coffee: café; latte: café con leche; tea: té; water: agua; juice: zumo, jugo; orange juice: zumo de naranja, jugo de naranja
    beer: cerveza, caña; wine: vino, vino tinto; white wine: vino blanco; diet cola: cola zero, cola light; oil: aceite
    salt: sal; pepper: pimienta; bell pepper: pimiento; coleslaw: ensalada de col; pineapple: piña
    pineapple juice: zumo de piña, jugo de piña; shrimp taco: taco de gambas, taco de camarón
    hour: hora, horas; minutes: minuto, minutos; half an hour: media hora; steps: pasos
    quarter of an hour: cuarto de hora; three quarters of an hour: tres cuartos de hora
    running: corrí, he corrido, corriendo, carrera; cycling: bicicleta, bici; walking: caminé, andar, caminata, paseo, caminando, a pie
    walking the dog: pasear al perro, paseé al perro; swimming: nadar, nadé, nadando; hiking: senderismo; dancing: bailar, bailé
    strength training: entrenamiento de fuerza, pesas, gimnasio, musculación; football: fútbol; tennis: tenis; gardening: jardinería; cleaning: limpiar, limpieza; skiing: esquí
    climbing: escalada
    the: a la plancha, a la parrilla, al horno, hervido, frito, frita, fritas, asado, asada; and: pero, luego
    fried egg: huevo frito, huevo a la plancha; fried eggs: huevos fritos, huevos estrellados; eggs: huevos; chicken breast: pechuga, pechuga de pollo; bean stew: cocido, cocido madrileño, fabada, potaje; olives: aceitunas, aceituna; churro: churros, churro; turnover: empanada, empanadilla; croquette: croquetas, croqueta
    beef: carne asada, carne molida; black beans: frijoles negros, frijoles refritos; ham and cheese sandwich: sándwich mixto, bikini; sandwich: sándwich, torta; tomato soup: gazpacho, salmorejo; papaya: papaya; avocado: aguacate, palta; mango: mango; tuna salad: ensalada de atún; corn tortilla: tortilla de maíz; peanut butter: crema de cacahuete, mantequilla de maní
    white beans: judías blancas; custard: flan, natillas; rice pudding: arroz con leche; cocktail: sangría, tinto de verano; cider: sidra; strength training: gym, gimnasio; walking: caminar
    tomato sauce: salsa de tomate, tomate frito; greek salad: ensalada griega; caesar salad: ensalada césar; poke bowl: poke
    greek yogurt: yogur griego; croissant: cruasán, medialuna; baguette: barra de pan; rye bread: pan de centeno; cracker: galletas saladas
    pancake: tortitas, panqueques, hot cakes; waffle: gofre; goat cheese: queso de cabra; brie: camembert; cream: nata, crema de leche; margarine: margarina
    fried rice: arroz frito, arroz chaufa; baked potato: patata asada, papa al horno, patata al horno; sweet potato: boniato, batata, camote
    potato chips: patatas fritas de bolsa, papitas; chicken thigh: muslo de pollo, contramuslo; chicken wings: alitas, alitas de pollo
    fried chicken: pollo frito; chicken nuggets: nuggets de pollo; ground beef: carne picada; salami: salchichón, fuet; bacon: panceta
    lamb: cordero, chuletas de cordero; duck: pato; liver: hígado; smoked salmon: salmón ahumado; fish fingers: palitos de pescado, varitas de merluza
    mackerel: caballa; sardines: sardinas; squid: calamares, pulpo, chipirones; mussel: mejillones, almejas; peas: guisantes, arvejas, chícharos
    green beans: judías verdes, ejotes; mandarin: mandarina; grapefruit: pomelo, toronja; peach: melocotón, durazno, nectarina; plum: ciruela
    apricot: albaricoque, chabacano, damasco; cherries: cerezas, cereza; watermelon: sandía; melon: melón; pomegranate: granada; fig: higo, higos, breva
    raisins: pasas, uvas pasas; dates: dátiles, dátil; cabbage: col, repollo; sauerkraut: chucrut; cauliflower: coliflor; beetroot: remolacha, betabel
    asparagus: espárragos; zucchini: calabacín, calabacita; eggplant: berenjena; spinach: espinacas, espinaca; corn: maíz, elote, choclo; pumpkin: calabaza
    pickles: pepinillos; broccoli: brócoli, brécol; hazelnuts: avellanas; pistachios: pistachos; peanuts: cacahuetes, cacahuates, maní; cashews: anacardos
    sunflower seeds: pipas, semillas; mayonnaise: mayonesa; ketchup: kétchup, catsup; mustard: mostaza; chocolate spread: crema de cacao, crema de avellanas
    candy: caramelos, gominolas, dulces, chuches; chocolate bar: chocolatina, barrita de chocolate; muffin: magdalena, madalena
    doughnut: dónut, dona, rosquilla; cheesecake: tarta de queso; apple pie: tarta de manzana; protein shake: batido de proteínas, batido de proteína
    protein bar: barrita de proteínas, barrita proteica; granola bar: barrita de cereales
    milkshake: batido, batido de plátano, batido de chocolate, malteada, licuado; hot chocolate: chocolate caliente, cola cao; smoothie: batido de frutas
    iced tea: té helado, té frío; energy drink: bebida energética; cappuccino: capuchino; latte: cortado; apple juice: zumo de manzana, jugo de manzana
    spirits: whisky, ron, ginebra, tequila; white wine: cava; cheese sandwich: sándwich de queso, bocadillo de queso; ham sandwich: sándwich de jamón
    tuna sandwich: sándwich de atún, bocadillo de atún; cheeseburger: hamburguesa con queso
    spaghetti bolognese: espaguetis a la boloñesa, espaguetis boloñesa; chicken soup: sopa de pollo, caldo de pollo; tomato soup: sopa de tomate
    pumpkin soup: crema de calabaza, crema de verduras; fish soup: sopa de pescado; potato salad: ensaladilla rusa, ensaladilla
    potato gratin: patatas gratinadas; beef stew: estofado, guiso de carne, ropa vieja; sweet and sour chicken: pollo agridulce; curry: pollo al curry
    fried fish: pescado frito, pescadito frito; spring roll: rollito de primavera, rollitos de primavera; coconut: coco; cheese omelette: tortilla de queso
    treadmill: cinta, cinta de correr; stationary bike: bicicleta estática; elliptical: elíptica; jumping rope: saltar la cuerda, comba; ceviche: ceviche; arepa: arepa, arepas
    scoop: bola, bolas; enchilada: enchiladas; shakshuka: huevos rancheros; chicken curry: pollo con mole, mole; the: cocida, cocidas, verdes, rojas`,
  fr: `
    and: et, puis, ainsi que, aussi; with: avec, sur; after: après, avant, chez; only: seulement, juste, que; or: ou
    of: de, d, du, des, de la, de l, à, à la, à l, au, aux, en; a: un, une; the: le, la, les, l
    without: sans, pas de, pas d, enlève, retire; instead of: au lieu de, au lieu du, au lieu des, à la place de, plutôt que
    this is: c'est, c'était, ce sont, il y avait; add: ajoute, ajouter, plus, en plus; replace: remplace
    half: demi, demie, moitié, la moitié, la moitié de; quarter: quart; third: tiers
    double: double, le double, deux fois plus; and a half: et demi, et demie
    two: deux; three: trois; four: quatre; five: cinq; six: six; seven: sept; eight: huit; nine: neuf; ten: dix
    twelve: douze; hundred: cent
    grams: gramme, grammes; kilo: kilo; litre: litre; cup: tasse; glass: verre; bowl: bol; plate: assiette
    slice: tranche, part; piece: morceau; bottle: bouteille; can: canette, boîte; tbsp: cuillère à soupe, cuillère
    tsp: cuillère à café; handful: poignée; portion: portion; bar: tablette; splash: nuage, goutte; small: petit, petite; large: grand, grande, gros, grosse
    the: aujourd'hui, hier, pour, petit déjeuner, déjeuner, dîner, goûter, je, ai, n'ai, me, en, reste, non, entier, entière, j'ai bu, j'ai pris, bu, pris, mangé, s'il te plaît, merci, frais, fraîche, mon, ma, mes, un peu, environ
    egg: œuf, œufs; scrambled eggs: œufs brouillés; milk: lait; yogurt: yaourt; cheese: fromage; butter: beurre
    bread: pain, tartine, pain grillé; wholegrain bread: pain complet; oatmeal: porridge; oats: flocons d'avoine
    cereal: céréales; rice: riz; pasta: pâtes, nouilles; carbonara: pâtes à la carbonara, pâtes carbonara; fruit yogurt: yaourt aux fruits; potato: pomme de terre, pommes de terre
    french fries: frites; mashed potatoes: purée; chicken: poulet; turkey: dinde; beef: bœuf, viande; steak: steak, bavette
    pork: porc; ham: jambon; sausage: saucisse; salami: saucisson; bacon: lardons, bacon; fish: poisson; salmon: saumon
    tuna: thon; shrimp: crevettes; apple: pomme; banana: banane; orange: orange; pear: poire; grapes: raisin, raisins
    strawberries: fraises; fruit: fruit; tomato: tomate; cucumber: concombre; onion: oignon; carrot: carotte; cabbage: chou
    salad: salade, salade verte; nicoise salad: salade niçoise; vegetables: légumes; mushrooms: champignons; beans: haricots
    green beans: haricots verts; lentils: lentilles; chickpeas: pois chiches; nuts: noix; almonds: amandes; soup: soupe, potage
    fish soup: soupe de poisson; honey: miel; jam: confiture; sugar: sucre; chocolate: chocolat; hot chocolate: chocolat chaud; spaghetti bolognese: spaghetti bolognaise, bolognaise; ice cream: glace
    cake: gâteau; apple pie: tarte aux pommes, tarte; cookie: biscuit, biscuits; potato chips: chips; pancake: crêpe
    coffee: café; latte: café au lait, café crème; tea: thé; water: eau; juice: jus; orange juice: jus d'orange
    apple juice: jus de pomme; pineapple juice: jus d'ananas; pineapple: ananas; beer: bière; wine: vin, vin rouge
    white wine: vin blanc; diet cola: coca zéro, coca light, cola zéro; cola: coca; mustard: moutarde; oil: huile
    olive oil: huile d'olive; salt: sel; pepper: poivre; bell pepper: poivron; shrimp taco: taco aux crevettes
    hour: heure, heures; minutes: minute, minutes; half an hour: demi-heure, une demi-heure
    quarter of an hour: quart d'heure; three quarters of an hour: trois quarts d'heure; steps: pas
    running: couru, courir, footing, jogging, course; cycling: vélo, bicyclette; walking: marché, marcher, promenade, à pied
    walking the dog: promené le chien, promener le chien; swimming: nagé, nager, piscine; dancing: dansé, danser
    hiking: randonné; strength training: musculation, salle de sport; football: foot, football; gardening: jardinage
    cleaning: ménage; skiing: ski; climbing: escalade
    the: rôti, rôtie, grillé, grillée, cuit, cuite, nature, maison, vapeur, poêlé; and: mais, ensuite
    instead of: à la place des, à la place du; eggs: œufs; fried egg: œuf au plat; fried eggs: œufs au plat, œufs sur le plat; beef patty: steak haché, steaks hachés; beef stew: blanquette, blanquette de veau, bœuf bourguignon, pot-au-feu, ragoût; bean stew: cassoulet; chocolate spread: pâte à tartiner
    chicken breast: blanc de poulet; cottage cheese: fromage blanc, faisselle; omelette: omelette; ham and cheese sandwich: croque-monsieur, croque monsieur; pastry: pain au chocolat, chocolatine, viennoiserie; chocolate mousse: mousse au chocolat; custard: crème brûlée, flan; borek: brick; pasta: coquillettes, spaghettis; tabbouleh: taboulé; cider: cidre; peanut butter: beurre de cacahuète; leek: poireau, poireaux
    tomato sauce: sauce tomate; greek salad: salade grecque; caesar salad: salade César; olives: olives; tuna salad: salade de thon; lentil salad: salade de lentilles
    greek yogurt: yaourt grec, yaourt à la grecque; rye bread: pain de seigle; cracker: crackers; pancake: crêpes, galette, pancakes; waffle: gaufre
    goat cheese: fromage de chèvre, chèvre; brie: camembert; cream: crème, crème fraîche; fried rice: riz cantonais, riz sauté
    baked potato: pomme de terre au four; sweet potato: patate douce; chicken thigh: cuisse de poulet; chicken wings: ailes de poulet
    fried chicken: poulet pané; chicken nuggets: nuggets de poulet; ground beef: viande hachée, bœuf haché; bacon: poitrine fumée
    lamb: agneau, gigot; duck: canard, magret, magret de canard, confit de canard; liver: foie; smoked salmon: saumon fumé
    fish fingers: poisson pané, bâtonnets de poisson; mackerel: maquereau; squid: calamars, encornets; mussel: moules, huîtres; caviar: œufs de poisson
    peas: petits pois, pois; beans: haricots rouges; mandarin: mandarine, clémentine; grapefruit: pamplemousse; peach: pêche, nectarine; plum: prune
    apricot: abricot; cherries: cerises; watermelon: pastèque; pomegranate: grenade; fig: figue, figues; raisins: raisins secs; dates: dattes, datte
    sauerkraut: choucroute; cauliflower: chou-fleur; beetroot: betterave; asparagus: asperges; zucchini: courgette, courgettes
    eggplant: aubergine, aubergines; spinach: épinards; corn: maïs; pumpkin: potiron, courge, citrouille; pickles: cornichons; broccoli: brocoli, brocolis
    hazelnuts: noisettes; pistachios: pistaches; peanuts: cacahuètes; cashews: noix de cajou; sunflower seeds: graines, graines de tournesol
    mayonnaise: mayo; candy: bonbons; chocolate bar: barre chocolatée; muffin: madeleine; doughnut: beignet, donut; cheesecake: gâteau au fromage
    protein shake: shake protéiné; protein bar: barre protéinée; granola bar: barre de céréales; milkshake: milk-shake; hot chocolate: cacao
    iced tea: thé glacé; energy drink: boisson énergisante; spirits: whisky, rhum, pastis; white wine: champagne; cheese sandwich: sandwich au fromage
    ham sandwich: sandwich au jambon, sandwich jambon beurre; tuna sandwich: sandwich au thon; spaghetti bolognese: pâtes bolognaise
    chicken soup: soupe de poulet, bouillon de poule; tomato soup: soupe de tomate, soupe à la tomate; pumpkin soup: velouté de potiron, soupe au potiron
    potato salad: salade de pommes de terre; potato gratin: gratin dauphinois, tartiflette, gratin; sweet and sour chicken: poulet aigre-doux
    quiche: flammekueche; curry: poulet au curry; fried fish: friture, poisson frit; spring roll: nem, nems, rouleau de printemps; coconut: noix de coco
    cheese omelette: omelette au fromage
    treadmill: tapis de course; stationary bike: vélo d’appartement; elliptical: vélo elliptique, elliptique; sausage: merguez, chipolata; the: noir, noire; four cheese pizza: pizza quatre fromages; fruit salad: salade de fruits
    scoop: boule, boules; egg: œuf dur; shepherd's pie: hachis parmentier, parmentier; pasta bake: gratin de pâtes`,
  ru: `
    and: и, а также, ещё, потом; with: с, со, на; of: из, от; after: после, перед; only: только; or: или
    without: без, не, нет, убери, убрать; instead of: вместо
    this is: это, это был, это была, было; add: добавь, добавить, плюс; replace: замени
    half: половина, половину, половинка, пол, половины; quarter: четверть; third: треть
    double: вдвое больше, в два раза больше, двойной, двойная, двойную; and a half: с половиной
    one and a half: полтора, полторы; one: один, одна, одно, одну; two: два, две; three: три; four: четыре; five: пять
    six: шесть; seven: семь; eight: восемь; nine: девять; ten: десять; hundred: сто; couple: пара, пару
    grams: грамм, граммов, гр; kilo: кило, кг; ml: мл; litre: литр, л; cup: чашка, кружка; glass: стакан, бокал; bowl: миска, тарелка
    slice: кусок, кусочек, ломтик; piece: штука, шт, штуки, штук; bottle: бутылка; can: банка; tbsp: столовая ложка, ложка
    tsp: чайная ложка; handful: горсть; portion: порция; bar: плитка; small: маленький, маленькая, маленькое; large: большой, большая, большое
    the: сегодня, вчера, я, съел, съела, целый, целую, выпил, выпила, ел, ела, завтрак, на завтрак, обед, на обед, ужин, на ужин, был, была, было, немного, пожалуйста, спасибо, свежий
    egg: яйцо, яйца, яиц; fried egg: яичница, глазунья; omelette: омлет; milk: молоко; yogurt: йогурт; kefir: кефир
    cottage cheese: творог; cheese: сыр; butter: масло, сливочное масло; sour cream: сметана; bread: хлеб, тост
    dark bread: чёрный хлеб; oatmeal: овсянка, овсяная каша; buckwheat: гречка, гречневая каша; rice: рис; pasta: макароны, паста, лапша
    potato: картофель, картошка, картошку; mashed potatoes: пюре, картофельное пюре; french fries: картошка фри, фри
    chicken: курица, курица гриль, курочка; chicken breast: куриная грудка; turkey: индейка; beef: говядина, мясо; pork: свинина
    beef patty: котлета; meatball: фрикадельки, тефтели; sausage: сосиска, колбаса, сосиски; ham: ветчина; fish: рыба; salmon: лосось, сёмга; tuna: тунец
    herring: селёдка, сельдь; shrimp: креветки; dumplings: пельмени, вареники; pilaf: плов; borscht: борщ; cottage cheese pancake: сырники
    pancake: блины, блин; apple: яблоко; banana: банан; orange: апельсин; pear: груша; grapes: виноград; strawberries: клубника
    fruit: фрукты; tomato: помидор; cucumber: огурец, огурцы, огурца; carrot: морковь; onion: лук; salad: салат; vegetables: овощи
    mushrooms: грибы; nuts: орехи; soup: суп; chicken soup: куриный суп; honey: мёд; jam: варенье, джем; sugar: сахар
    chocolate: шоколад; ice cream: мороженое; cake: торт, пирожное; cookie: печенье; potato chips: чипсы; pizza: пицца; burger: бургер, гамбургер
    coffee: кофе; latte: латте; cappuccino: капучино; tea: чай, чая; water: вода; juice: сок; orange juice: апельсиновый сок
    apple juice: яблочный сок; pineapple juice: ананасовый сок; beer: пиво; wine: вино, красное вино; white wine: белое вино
    cola: кола; lemon: лимон; salt: соль; taco: тако; coleslaw: коул-слоу; toast: бутерброд; sandwich: сэндвич
    hour: час, часа, часов; minutes: минута, минут, минуты; half an hour: полчаса; steps: шаг, шагов, шаги
    quarter of an hour: четверть часа; running: бегал, бегала, пробежка, пробежал, пробежала; cycling: велосипед, на велосипеде
    walking: гулял, гуляла, прогулка, пешком, гулять; walking the dog: гулял с собакой, гуляла с собакой, выгул собаки
    swimming: плавал, плавала, бассейн; dancing: танцевал, танцевала; strength training: силовая тренировка, силовая, тренировка, тренажёрный зал, качалка
    football: футбол; tennis: теннис; cleaning: уборка; gardening: работа в саду; skiing: лыжи; hiking: поход
    the: жареный, жареная, жареное, жареные, варёный, варёная, варёное, свежий, домашний, домашняя, по-домашнему; and: но, затем
    egg: яйцо; eggs: яйца, яиц, варёные яйца; fried potatoes: жареная картошка, жареный картофель; cookie: печеньки, печенька; russian salad: оливье, салат оливье; condensed milk: сгущёнка, сгущённое молоко; spaghetti bolognese: макароны по-флотски, спагетти болоньезе; beetroot soup: свекольник; soup: щи, рассольник, солянка; stuffed cabbage: голубцы; cabbage stew: тушёная капуста
    chicken thigh: куриное бедро, окорочок; kebab: шашлык, шаурма; turnover: пирожок, пирожки, чебурек, беляш; porridge: каша, геркулес; rice pudding: рисовая каша; cake: кекс, пирог; bread roll: булочка, батон; tomato: помидоры; cottage cheese: творожок; lemon: лимон
    tomato sauce: томатный соус; greek salad: греческий салат; caesar salad: цезарь, салат цезарь; olives: оливки, маслины; lentils: чечевица; tuna salad: салат с тунцом
    greek yogurt: греческий йогурт; cereal: хлопья, сухой завтрак; muesli: мюсли; croissant: круассан; baguette: багет; rye bread: ржаной хлеб, бородинский
    cracker: крекер; pancake: оладьи; waffle: вафля, вафли; mozzarella: моцарелла; goat cheese: козий сыр; brie: бри, камамбер; cream: сливки
    margarine: маргарин; fried rice: жареный рис; baked potato: картошка в мундире, запечённая картошка; sweet potato: батат; chicken thigh: куриная ножка
    chicken wings: куриные крылышки, крылышки; fried chicken: жареная курица; chicken nuggets: наггетсы; ground beef: фарш; salami: салями; bacon: бекон
    lamb: баранина; duck: утка; liver: печень; smoked salmon: красная рыба, слабосолёный лосось; fish fingers: рыбные палочки; mackerel: скумбрия
    sardines: сардины, шпроты; squid: кальмар, кальмары; mussel: мидии; caviar: икра, икрой; chickpeas: нут; peas: горошек, зелёный горошек, горох
    beans: фасоль; green beans: стручковая фасоль; mandarin: мандарин, мандарины; grapefruit: грейпфрут; peach: персик, нектарин; plum: слива, сливы
    apricot: абрикос, абрикосы; cherries: черешня, вишня; pineapple: ананас; watermelon: арбуз; melon: дыня; pomegranate: гранат; fig: инжир; raisins: изюм
    dates: финики; cabbage: капуста; sauerkraut: квашеная капуста; cauliflower: цветная капуста; beetroot: свёкла; asparagus: спаржа
    zucchini: кабачок, кабачки, цукини; eggplant: баклажан, баклажаны; spinach: шпинат; corn: кукуруза; pumpkin: тыква
    pickles: солёные огурцы, солёный огурец, маринованные огурцы; broccoli: брокколи; hazelnuts: фундук; pistachios: фисташки; peanuts: арахис
    cashews: кешью; sunflower seeds: семечки; mayonnaise: майонез; ketchup: кетчуп; mustard: горчица; chocolate spread: шоколадная паста
    candy: конфеты, конфета, мармелад; chocolate bar: шоколадный батончик, батончик; muffin: маффин; doughnut: пончик, пончики; cheesecake: чизкейк
    apple pie: яблочный пирог, шарлотка; protein shake: протеиновый коктейль, протеин; protein bar: протеиновый батончик; granola bar: злаковый батончик
    milkshake: молочный коктейль; hot chocolate: какао; smoothie: смузи; iced tea: холодный чай; energy drink: энергетик; latte: раф
    spirits: водка, виски, коньяк; white wine: шампанское
    cheeseburger: чизбургер; chicken soup: куриный бульон, суп-лапша; tomato soup: томатный суп
    pumpkin soup: тыквенный суп, крем-суп; fish soup: уха, рыбный суп; potato salad: картофельный салат; potato gratin: картофельная запеканка
    beef stew: гуляш, рагу, бефстроганов, жаркое; sweet and sour chicken: курица в кисло-сладком соусе; quiche: киш; curry: карри, курица карри
    fried fish: жареная рыба; spring roll: спринг-ролл, фаршированный блин; coconut: кокос; cheese omelette: омлет с сыром
    two: двух; three: трёх; four: четырёх; walking: прошёл, прошла, ходил, ходила; strength training: качался, качалась; swimming: плавание; treadmill: беговая дорожка; stationary bike: велотренажёр; elliptical: эллипс; km: км, километр, километров
    scoop: шарик, шарика; lard: сало; beetroot salad: винегрет, свекольный салат; potato soup: окрошка; pasta: вермишель; russian salad: селёдка под шубой, крабовый салат`,
  ja: `
    and: と, や, それと, および; with: に, を, が, は, も; of: の; a: 一つ, ひとつ, 1つ; or: または, か; only: だけ, しか
    without: なし, 抜き, ぬき, 無し, 除いて; instead of: ではなく, じゃなくて, の代わりに, のかわりに
    this is: これは, です, でした, だった; add: 追加, 足して, プラス
    half: 半分, 半, 半分の; double: 2倍, 倍, 二倍; third: 三分の一; quarter: 四分の一
    one: 一; two: 二, 二つ, ふたつ; three: 三, 三つ, みっつ; four: 四; five: 五; hundred: 百
    cup: カップ; glass: グラス; bowl: お椀, 膳, 皿; slice: 枚, 切れ; piece: 個, 本, つ, 匹, こ, 貫; bottle: 瓶; can: 缶
    tbsp: 大さじ; tsp: 小さじ; portion: 人前, 人分, 杯, 杯分; small: 小; large: 大盛り, 大盛
    the: 今日, 昨日, 食べた, 食べました, 飲んだ, 飲みました, 朝食, 昼食, 夕食, 朝ごはん, 昼ごはん, 晩ごはん, お, 少し, くらい, ぐらい, 約, 残した, 残しました, して, ください, した, しました
    egg: 卵, 玉子, たまご, ゆで卵; fried egg: 目玉焼き; omelette: オムレツ, 卵焼き; milk: 牛乳, ミルク; yogurt: ヨーグルト; cheese: チーズ
    butter: バター; bread: パン, 食パン, トースト; rice: ご飯, ごはん, 白米, ライス; rice ball: おにぎり; fried rice: チャーハン, 炒飯
    curry rice: カレーライス, カレー; ramen: ラーメン; pasta: パスタ, スパゲッティ, スパゲティ; noodles: うどん, そば, 焼きそば
    sushi: 寿司, すし, お寿司; miso soup: 味噌汁, みそ汁; soup: スープ; dumplings: 餃子, ギョーザ; tofu: 豆腐; soy sauce: 醤油
    chicken breast: 鶏むね肉, 鶏胸肉; chicken: 鶏肉, チキン, サラダチキン, 鶏もも肉; fried chicken: 唐揚げ, から揚げ; beef: 牛肉; pork: 豚肉; ham: ハム
    sausage: ソーセージ, ウインナー; meatball: ハンバーグ; steak: ステーキ; fish: 魚, 焼き魚; salmon: サーモン, 鮭; tuna: ツナ, まぐろ
    shrimp: エビ, えび, 海老; apple: りんご, リンゴ; banana: バナナ; orange: オレンジ; mandarin: みかん; strawberries: いちご, イチゴ; fruit: 果物, フルーツ
    tomato: トマト; cucumber: きゅうり; cabbage: キャベツ; carrot: にんじん; onion: 玉ねぎ; broccoli: ブロッコリー; salad: サラダ; vegetables: 野菜
    potato: じゃがいも; french fries: フライドポテト, ポテト; mushrooms: きのこ; nuts: ナッツ; honey: はちみつ; jam: ジャム; sugar: 砂糖
    chocolate: チョコレート, チョコ; ice cream: アイス, アイスクリーム; cake: ケーキ; cookie: クッキー; potato chips: ポテトチップス; pizza: ピザ
    burger: ハンバーガー; sandwich: サンドイッチ; coffee: コーヒー; latte: ラテ, カフェラテ; tea: お茶, 紅茶, 緑茶; water: 水; juice: ジュース
    orange juice: オレンジジュース; pineapple juice: パイナップルジュース; beer: ビール; wine: ワイン; cola: コーラ; taco: タコス; coleslaw: コールスロー
    shrimp taco: エビのタコス; hour: 時間; steps: 歩; half an hour: 半時間
    running: 走った, 走りました, ジョギング, マラソン; walking: 歩いた, 歩きました, 散歩, 徒歩; cycling: 自転車; swimming: 泳いだ, 泳ぎました
    walking the dog: 犬の散歩; strength training: 筋トレ, ジム; stretching: ストレッチ; football: サッカー; tennis: テニス; golf: ゴルフ; baseball: 野球; cleaning: 掃除; hiking: 登山
    natto: 納豆; katsudon: カツ丼, かつ丼; beef bowl: 牛丼, 豚丼; deli chicken: サラダチキン; fried chicken bites: 唐揚げ, から揚げ, ザンギ; grilled fish set meal: 焼き魚定食, 鮭定食, 鮭の塩焼き定食, さばの塩焼き定食; the: 並盛り, 並盛, 並, 焼き, の塩焼き, 塩焼き
    schnitzel: とんかつ, トンカツ, コロッケ; rice bowl with meat: 親子丼, 天丼, 生姜焼き定食; ramen: つけ麺, 味噌ラーメン, とんこつラーメン; cookie: ビスケット, せんべい; pancake: お好み焼き, ホットケーキ, たこ焼き; pork: 生姜焼き, 豚の生姜焼き; beef stew: 肉じゃが, シチュー; coffee: ブラックコーヒー, アイスコーヒー; mandarin: みかん; spirits: 焼酎; white wine: 日本酒
    tomato sauce: トマトソース; greek salad: ギリシャサラダ; caesar salad: シーザーサラダ; olives: オリーブ; lentils: レンズ豆; tuna salad: ツナサラダ
    greek yogurt: ギリシャヨーグルト; cereal: シリアル; muesli: グラノーラ; croissant: クロワッサン; baguette: フランスパン, バゲット; rye bread: ライ麦パン; cracker: クラッカー; pancake: パンケーキ
    waffle: ワッフル; mozzarella: モッツァレラ; goat cheese: ヤギのチーズ; brie: カマンベール; cream: 生クリーム; margarine: マーガリン; baked potato: じゃがバター, ベイクドポテト
    sweet potato: さつまいも, 焼き芋; chicken wings: 手羽先; fried chicken: フライドチキン, チキン南蛮; chicken nuggets: チキンナゲット, ナゲット; ground beef: ひき肉; salami: サラミ; bacon: ベーコン
    lamb: ラム肉, ジンギスカン; duck: 鴨肉; liver: レバー; smoked salmon: スモークサーモン, 刺身; fish fingers: 白身フライ; mackerel: さば, サバ, 鯖; sardines: いわし, イワシ; squid: イカ, いか, たこ
    mussel: あさり, 牡蠣; caviar: いくら, イクラ; chickpeas: ひよこ豆; peas: グリーンピース; beans: 豆; green beans: いんげん; grapefruit: グレープフルーツ; pear: 梨; peach: 桃, もも; plum: プラム
    apricot: あんず; cherries: さくらんぼ; grapes: ぶどう, ブドウ; pineapple: パイナップル; watermelon: スイカ, すいか; melon: メロン; pomegranate: ざくろ; fig: いちじく; raisins: レーズン
    dates: デーツ; cabbage: 白菜; sauerkraut: ザワークラウト; cauliflower: カリフラワー; beetroot: ビーツ; asparagus: アスパラガス, アスパラ; zucchini: ズッキーニ; eggplant: なす, ナス
    spinach: ほうれん草; corn: とうもろこし, コーン; pumpkin: かぼちゃ; pickles: 漬物, ピクルス; hazelnuts: ヘーゼルナッツ; pistachios: ピスタチオ; peanuts: ピーナッツ; cashews: カシューナッツ
    sunflower seeds: ごま; mayonnaise: マヨネーズ; ketchup: ケチャップ; mustard: マスタード, からし; chocolate spread: チョコクリーム; candy: 飴, グミ; chocolate bar: チョコバー; muffin: マフィン
    doughnut: ドーナツ, ドーナッツ; cheesecake: チーズケーキ; apple pie: アップルパイ; protein shake: プロテイン; protein bar: プロテインバー; granola bar: シリアルバー; milkshake: ミルクセーキ, シェイク
    hot chocolate: ココア; smoothie: スムージー; iced tea: アイスティー; energy drink: エナジードリンク; cappuccino: カプチーノ; latte: カフェオレ; apple juice: りんごジュース; spirits: ウイスキー
    white wine: 白ワイン; cheese sandwich: チーズトースト; ham sandwich: ハムサンド, カツサンド; tuna sandwich: ツナサンド; cheeseburger: チーズバーガー; spaghetti bolognese: ミートソース, ボロネーゼ
    chicken soup: チキンスープ; tomato soup: トマトスープ, ミネストローネ; pumpkin soup: かぼちゃスープ, コーンスープ; fish soup: あら汁; potato salad: ポテトサラダ; potato gratin: グラタン
    beef stew: ビーフシチュー; sweet and sour chicken: 酢豚, 酢鶏; quiche: キッシュ; fried fish: アジフライ, 天ぷら; spring roll: 春巻き; coconut: ココナッツ; cheese omelette: チーズオムレツ
    treadmill: ランニングマシン, トレッドミル; km: キロ; seaweed: わかめ, のり, 海苔; chicken: 鶏, 照り焼き; fried eggs: ハムエッグ; beef stew: おでん, 鍋; rice bowl with meat: 丼
    fried noodles: 焼きそば, 焼きうどん; dumplings: 肉まん, たこ焼き, シュウマイ; fried rice: オムライス; noodles: 冷やし中華, そうめん; the: 味噌煮, 煮; sit ups: 腹筋; push ups: 腕立て, 腕立て伏せ; squats: スクワット`,
  af: `
    and: en; with: met; without: sonder; half: helfte; shrimp taco: garnale-taco’s; coleslaw: slaai; pineapple juice: pynappelsap
    a: ’n; one: een; two: twee; three: drie; glass: glas; cup: koppie; slice: sny; bread: brood; rice: rys; chicken: hoender; cheese: kaas; potato: aartappel; salad: slaai; soup: sop; coffee: koffie; tea: tee
    the: ek, het, geëet, gedrink, vandag, gister, ontbyt, middagete, aandete, gekook, gekookte, gebraai, bietjie; and: maar; or: of; of: van; only: net, slegs; this is: dit is, dit was; add: voeg by, nog; instead of: in plaas van; four: vier; five: vyf; grams: gram; piece: stuk; plate: bord; bowl: bak
    egg: eier; eggs: eiers; milk: melk; yogurt: jogurt; butter: botter; peanut butter: grondboontjiebotter; jerky: biltong; sausage: boerewors, wors; beef: vleis, beesvleis; steak: steak; lamb: lam, lamsvleis; porridge: pap; french fries: skyfies, slaptjips; fish: vis; apple: appel; banana: piesang; orange: lemoen; tomato: tamatie; cucumber: komkommer; vegetables: groente; honey: heuning; jam: konfyt; sugar: suiker; chocolate: sjokolade; ice cream: roomys; cake: koek; water: water; juice: sap; beer: bier; wine: wyn; nuts: neute
    hour: uur, ure; minutes: minute, minuut; half an hour: halfuur, half uur; running: hardloop, gehardloop, draf; walking: stap, gestap; cycling: fiets, fietsry; swimming: swem, geswem; strength training: gim; football: sokker`,
  ar: `
    and: و, ثم, لكن; with: مع, في, على; of: من; or: أو; only: فقط, بس
    without: بدون, بلا, من غير, ليس, لا; instead of: بدل, بدلا من, بدلاً من
    this is: هذا, هذه, كان, كانت; add: أضف, اضافة, إضافة, زائد; replace: استبدل, غيّر
    the: اليوم, أمس, الفطور, الغداء, العشاء, أكلت, شربت, تناولت, من فضلك, شكرا, مشوي, مشوية, مسلوق, مسلوقة, مقلي, مقلية, طازج, كمية, الكمية, قليل, حوالي, عربي, حبة, حبات
    half: نصف, نص; quarter: ربع; double: ضعف, ضعفين; and a half: ونصف, ونص
    one: واحد, واحدة; two: اثنان, اثنين, اثنتان; three: ثلاثة, ثلاث; four: أربعة, أربع; five: خمسة, خمس; six: ستة, ست; seven: سبعة, سبع; eight: ثمانية, ثمان; ten: عشرة, عشر; hundred: مئة, مية
    grams: غرام, جرام, غ; kilo: كيلو; litre: لتر; glass: كوب, كأس, كاسة; cup: فنجان; bowl: وعاء, زبدية; plate: صحن, طبق; slice: شريحة, شرائح; piece: قطعة, قطع; portion: حصة; can: علبة; tbsp: ملعقة كبيرة, ملعقة; tsp: ملعقة صغيرة; handful: حفنة; small: صغير, صغيرة; large: كبير, كبيرة
    egg: بيضة, بيض مسلوق; eggs: بيض, بيضتين, بيضتان; fried eggs: بيض مقلي; omelette: أومليت, عجة; shakshuka: شكشوكة; milk: حليب; yogurt: زبادي, لبن, روب; labneh: لبنة; cheese: جبن, جبنة; butter: زبدة; cream: قشطة
    bread: خبز, توست; pita: خبز عربي, رغيف; thyme flatbread: مناقيش, منقوشة, مناقيش زعتر; rice: أرز, رز; pasta: معكرونة, مكرونة; rice with lentils and pasta: كشري; pilaf: كبسة, كبسة لحم, كبسة دجاج, مندي, مقلوبة, برياني; oats: شوفان
    fava beans: فول, فول مدمس; hummus: حمص; falafel: فلافل, طعمية; lentil soup: شوربة عدس; lentils: عدس; stuffed vegetables: محشي, ورق عنب; kebab: شاورما, شاورما دجاج, شاورما لحم, كباب; meatball: كفتة; sandwich: ساندويتش, ساندويش, سندويش; burger: برجر, همبرغر; pizza: بيتزا
    chicken: دجاج, دجاجة, فراخ, صدر دجاج; beef: لحم, لحمة, ستيك; lamb: لحم غنم, خروف; fish: سمك; salmon: سلمون; tuna: تونة; shrimp: روبيان, جمبري; potato: بطاطس, بطاطا; french fries: بطاطس مقلية, بطاطا مقلية; salad: سلطة; fattoush: فتوش, سلطة فتوش; tabbouleh: تبولة
    tomato: طماطم, بندورة; cucumber: خيار; onion: بصل; carrot: جزر; vegetables: خضار, خضروات; olives: زيتون; olive oil: زيت زيتون; apple: تفاح, تفاحة; banana: موز, موزة; orange: برتقال, برتقالة; grapes: عنب; strawberries: فراولة; watermelon: بطيخ; fruit: فواكه, فاكهة; dates: تمر, تمرات, تمرة
    nuts: مكسرات; almonds: لوز; walnuts: جوز; honey: عسل; jam: مربى; sugar: سكر, بسكر, بالسكر; chocolate: شوكولاتة; ice cream: آيس كريم, بوظة; cake: كيك, كعك; baklava: بقلاوة, كنافة; cookie: بسكويت; soup: حساء, شوربة
    coffee: قهوة; tea: شاي; water: ماء, مياه; juice: عصير; orange juice: عصير برتقال; cola: كولا, بيبسي; salt: ملح; pepper: فلفل; shrimp taco: تاكو روبيان; coleslaw: كولسلو; pineapple juice: عصير أناناس
    hour: ساعة, ساعات; couple of hours: ساعتين, ساعتان; minutes: دقيقة, دقائق; half an hour: نصف ساعة, نص ساعة; steps: خطوة, خطوات
    running: جري, جريت, ركض, ركضت; walking: مشي, مشيت; cycling: ركوب دراجة, دراجة, دراجة هوائية; swimming: سباحة, سبحت; strength training: جيم, نادي, حديد, رفع أثقال, تمارين; football: كرة قدم, كرة القدم; basketball: كرة السلة, كرة سلة; dancing: رقص; yoga: يوغا; cleaning: تنظيف
    tomato sauce: صلصة طماطم; greek salad: سلطة يونانية; tuna salad: سلطة تونة; caesar salad: سلطة سيزر
    greek yogurt: زبادي يوناني; cereal: كورن فليكس, رقائق الذرة; muesli: موسلي; croissant: كرواسون; baguette: باغيت; rye bread: خبز الجاودار
    cracker: بسكويت مالح; pancake: بان كيك; waffle: وافل; mozzarella: موزاريلا; goat cheese: جبن ماعز; brie: بري; cream: كريمة; margarine: سمن
    fried rice: أرز مقلي; baked potato: بطاطا مشوية; sweet potato: بطاطا حلوة; potato chips: شيبس, بطاطس شيبس; chicken thigh: فخذ دجاج
    chicken wings: أجنحة دجاج; fried chicken: دجاج مقلي, بروستد; chicken nuggets: ناجتس; ground beef: لحم مفروم; salami: سلامي; bacon: لحم مقدد; duck: بط
    liver: كبدة; smoked salmon: سلمون مدخن; fish fingers: أصابع سمك; mackerel: ماكريل; sardines: سردين; squid: حبار, كاليماري; mussel: بلح البحر
    caviar: كافيار; chickpeas: حمص حب; peas: بازلاء, بازيلا; beans: فاصوليا; green beans: فاصوليا خضراء, لوبيا; mandarin: يوسفي, مندرين
    grapefruit: جريب فروت; pear: كمثرى, إجاص; peach: خوخ, دراق; plum: برقوق; apricot: مشمش; cherries: كرز; pineapple: أناناس; melon: شمام; pomegranate: رمان
    fig: تين; raisins: زبيب; cabbage: ملفوف, كرنب; sauerkraut: مخلل ملفوف; cauliflower: قرنبيط, زهرة; beetroot: شمندر; asparagus: هليون; zucchini: كوسا
    eggplant: باذنجان; spinach: سبانخ; corn: ذرة; pumpkin: قرع, يقطين; pickles: مخلل; broccoli: بروكلي; hazelnuts: بندق; pistachios: فستق
    peanuts: فول سوداني; cashews: كاجو; sunflower seeds: بذور; mayonnaise: مايونيز; ketchup: كاتشب; mustard: خردل; chocolate spread: كريمة شوكولاتة
    candy: حلوى; chocolate bar: لوح شوكولاتة; muffin: مافن; doughnut: دونات; cheesecake: تشيز كيك; apple pie: فطيرة تفاح
    protein shake: بروتين شيك, واي بروتين; protein bar: بروتين بار; granola bar: لوح جرانولا; milkshake: ميلك شيك; hot chocolate: شوكولاتة ساخنة, كاكاو
    smoothie: سموذي; iced tea: شاي مثلج; energy drink: مشروب طاقة; cappuccino: كابتشينو; latte: لاتيه, قهوة بالحليب; apple juice: عصير تفاح; spirits: ويسكي
    white wine: نبيذ أبيض; cheese sandwich: ساندويتش جبنة, ساندويتش جبن; ham sandwich: ساندويتش دجاج; tuna sandwich: ساندويتش تونة; cheeseburger: تشيز برجر
    spaghetti bolognese: سباغيتي بولونيز; chicken soup: شوربة دجاج; tomato soup: شوربة طماطم; pumpkin soup: شوربة قرع; fish soup: شوربة سمك
    potato salad: سلطة بطاطا; potato gratin: بطاطس بالكريمة; beef stew: يخنة; sweet and sour chicken: دجاج حلو وحامض; quiche: كيش; curry: كاري, كاري دجاج
    fried fish: سمك مقلي; spring roll: سبرنغ رول; coconut: جوز هند; cheese omelette: أومليت بالجبن
    treadmill: سير, جهاز المشي; km: كم, كيلومتر
    pilaf: منسف`,
  bg: `
    and: и; with: с, със; without: без; half: половин; taco: тако; shrimp: скариди; coleslaw: салата коулслоу; pineapple juice: сок от ананас
    one: един, една, едно; two: две, два; three: три; glass: чаша; slice: филия, парче; bread: хляб; rice: ориз; chicken: пиле, пилешко; cheese: сирене, кашкавал; potato: картоф; salad: салата; soup: супа; coffee: кафе; tea: чай
    the: ядох, изядох, пих, изпих, днес, вчера, закуска, за закуска, обяд, за обяд, вечеря, за вечеря, варен, варени, печен, печено, пържен, малко; and: но, после; or: или; only: само; this is: това е, беше, бяха; add: добави, плюс; instead of: вместо; half: половината; four: четири; five: пет; ten: десет; grams: грама, грам; piece: бр, броя; plate: чиния; bowl: купа; tbsp: лъжица; tsp: лъжичка
    egg: яйце; eggs: яйца; milk: мляко, прясно мляко; yogurt: кисело мляко; ayran: айрян; butter: масло; borek: баница; greek salad: шопска, шопска салата; meatball: кюфте, кюфтета; kebab: кебапче, кебапчета, дюнер; moussaka: мусака; pasta: паста, макарони, спагети; french fries: пържени картофи; beef: месо, телешко; pork: свинско; ham: шунка; sausage: наденица, луканка; fish: риба; apple: ябълка; banana: банан; orange: портокал; tomato: домат; cucumber: краставица; vegetables: зеленчуци; bean soup: боб чорба; honey: мед; sugar: захар; chocolate: шоколад; ice cream: сладолед; cake: торта; water: вода; juice: сок; beer: бира; wine: вино; nuts: ядки
    hour: час, часа; minutes: минута, минути; half an hour: половин час; running: бягане, тичах, бягах; walking: ходене, разходка, ходих; cycling: колело, велосипед, колоездене; swimming: плуване, плувах; strength training: фитнес, тренировка; football: футбол; km: км, километра`,
  cs: `
    and: a; with: s, se; without: bez; half: půl, polovina; taco: tacos; shrimp: krevetami; coleslaw: zelný salát; pineapple juice: ananasový džus; cycling: na kole
    one: jeden, jedna, jedno; two: dva, dvě; three: tři; glass: sklenice; cup: hrnek, šálek; slice: plátek, krajíc; bread: chléb, chleba; rice: rýže; chicken: kuře, kuřecí; cheese: sýr; potato: brambor; salad: salát; soup: polévka; coffee: káva; tea: čaj
    the: jsem, měl, měla, snědl, snědla, vypil, vypila, dnes, včera, k snídani, snídaně, oběd, k obědu, večeře, vařený, vařená, vařené, smažený, trochu; and: ale, potom; or: nebo; only: jen, pouze; this is: to je, bylo, byl, byla; add: přidej, přidat, plus; instead of: místo; half: polovinu, půlka; one and a half: jeden a půl, půl druhé
    four: čtyři; five: pět; ten: deset; grams: gramů, gram; piece: kus, kusy, ks; plate: talíř; bowl: miska; tbsp: lžíce; tsp: lžička; small: malý, malá, malé; large: velký, velká, velké
    egg: vejce, vajíčko; eggs: vajíčka; milk: mléko; yogurt: jogurt; butter: máslo; bread roll: rohlík, houska; dumpling: knedlík, knedlíky; goulash: guláš; schnitzel: řízek, smažený řízek; pasta: těstoviny, nudle, špagety; french fries: hranolky; mashed potatoes: bramborová kaše; beef: hovězí, maso; pork: vepřové; ham: šunka; sausage: párek, klobása; fish: ryba; fried cheese: smažený sýr; apple: jablko; banana: banán; orange: pomeranč; tomato: rajče, rajčata; cucumber: okurka; vegetables: zelenina; oatmeal: ovesná kaše; honey: med; jam: džem, marmeláda; sugar: cukr; chocolate: čokoláda; ice cream: zmrzlina; cake: dort, koláč; water: voda; juice: džus; beer: pivo; wine: víno; nuts: ořechy
    hour: hodina, hodiny, hodin, hodinu; minutes: minuta, minut, minuty; half an hour: půl hodiny, půlhodina; running: běh, běhal, běhala, běhání; walking: chůze, procházka, chodil, chodila; cycling: kolo, cyklistika; swimming: plavání, plaval, plavala; strength training: posilovna, posilování; football: fotbal; skiing: lyže, lyžování`,
  da: `
    and: og; with: med; without: uden; half: halv, halvdelen; shrimp taco: reje-tacos; coleslaw: kålsalat; pineapple juice: ananasjuice
    a: en, et; two: to; three: tre; glass: glas; cup: kop; slice: skive; bread: brød; rice: ris; chicken: kylling; cheese: ost; potato: kartoffel; salad: salat; soup: suppe; coffee: kaffe; tea: te
    the: jeg, spiste, spist, drak, i dag, i går, morgenmad, frokost, aftensmad, kogt, kogte, stegt, lidt; and: men; or: eller; of: af; only: kun, bare; this is: det var, det er; add: tilføj; instead of: i stedet for; four: fire; five: fem; piece: stk, stykke; bowl: skål; plate: tallerken; one and a half: halvanden, halvandet
    egg: æg; milk: mælk; yogurt: yoghurt, skyr; butter: smør; peanut butter: jordnøddesmør; rye bread: rugbrød; bread: mad, rundstykke; pasta: pasta; meatball: frikadelle, frikadeller; french fries: pommes frites, fritter; beef: oksekød, kød; pork: svinekød, flæskesteg; ham: skinke; sausage: pølse; fish: fisk; salmon: laks; apple: æble, æbler; banana: banan; orange: appelsin; tomato: tomat; cucumber: agurk; vegetables: grøntsager; oatmeal: havregrød; oats: havregryn; jam: marmelade, syltetøj; honey: honning; sugar: sukker; chocolate: chokolade; ice cream: is; cake: kage; water: vand; beer: øl; wine: vin; nuts: nødder
    hour: time, timer, timers; minutes: minut, minutter; half an hour: en halv time, halv time; running: løb, løbet, løbe; walking: gik, gåtur, gå; cycling: cyklet, cyklede, cykling; swimming: svømmede, svømning, svømme; strength training: fitness, styrketræning; football: fodbold
    fruit salad: frugtsalat`,
  el: `
    and: και; with: με; without: χωρίς; half: μισό, μισή; taco: tacos; shrimp: γαρίδες; coleslaw: σαλάτα coleslaw; pineapple juice: χυμό ανανά, χυμός ανανά
    a: ένα, ένας, μία; two: δύο, δυο; three: τρία, τρεις; glass: ποτήρι; cup: φλιτζάνι; slice: φέτα, φέτες; bread: ψωμί; rice: ρύζι; chicken: κοτόπουλο; cheese: τυρί; potato: πατάτα, πατάτες; salad: σαλάτα; soup: σούπα; coffee: καφές, καφέ; tea: τσάι
    the: έφαγα, ήπια, είχα, σήμερα, χθες, πρωινό, για πρωινό, μεσημεριανό, βραδινό, βραστό, βραστά, ψητό, ψητός, τηγανητό, λίγο, τα, το, η, ο, την, τον; and: αλλά, μετά; or: ή; only: μόνο; this is: ήταν, είναι; add: πρόσθεσε, συν; instead of: αντί για; half: μισά, το μισό; one and a half: ενάμιση, μιάμιση
    four: τέσσερα, τέσσερις; five: πέντε; ten: δέκα; grams: γραμμάρια, γρ; piece: κομμάτι, κομμάτια; plate: πιάτο; bowl: μπολ; tbsp: κουταλιά; small: μικρό, μικρή; large: μεγάλο, μεγάλη
    egg: αυγό, αβγό; eggs: αυγά, αβγά; milk: γάλα; greek yogurt: γιαούρτι; butter: βούτυρο; feta: φέτα τυρί, φέτα; greek salad: χωριάτικη, χωριάτικη σαλάτα; moussaka: μουσακάς, παστίτσιο; kebab: γύρος, σουβλάκι, σουβλάκια; borek: τυρόπιτα, σπανακόπιτα, μπουγάτσα; tzatziki: τζατζίκι; pasta: μακαρόνια, ζυμαρικά; french fries: τηγανητές πατάτες, πατάτες τηγανητές; beef: κρέας, μοσχάρι; pork: χοιρινό; meatball: κεφτέδες, μπιφτέκι; ham: ζαμπόν; fish: ψάρι; salmon: σολομός; apple: μήλο; banana: μπανάνα; orange: πορτοκάλι; tomato: ντομάτα; cucumber: αγγούρι; vegetables: λαχανικά; lentils: φακές; olives: ελιές; olive oil: ελαιόλαδο, λάδι; honey: μέλι; sugar: ζάχαρη; chocolate: σοκολάτα; ice cream: παγωτό; cake: κέικ, τούρτα; water: νερό; juice: χυμός; beer: μπύρα, μπίρα; wine: κρασί; nuts: ξηροί καρποί, καρύδια
    hour: ώρα, ώρες; minutes: λεπτά, λεπτό; half an hour: μισή ώρα; running: τρέξιμο, έτρεξα; walking: περπάτημα, περπάτησα, βόλτα; cycling: ποδήλατο; swimming: κολύμπι, κολύμπησα; strength training: γυμναστήριο, βάρη; football: ποδόσφαιρο; km: χλμ`,
  et: `
    and: ja; with: koos; without: ilma; half: pool; shrimp taco: krevetitacot; coleslaw: kapsasalatiga; pineapple juice: ananassimahl; cycling: rattasõitu
    one: üks; two: kaks; three: kolm; glass: klaas, klaasi; cup: tass; slice: viil, viilu; bread: leib, sai; rice: riis, riisi; chicken: kana; cheese: juust, juustu; potato: kartul; salad: salat; soup: supp; coffee: kohv, kohvi; tea: tee; egg: muna
    the: sõin, jõin, täna, eile, hommikusöök, lõuna, õhtusöök, keedetud, praetud, natuke; and: aga, siis; or: või; only: ainult; this is: see on, oli; add: lisa, pluss; instead of: asemel; half: poolik; four: neli; five: viis; grams: grammi; piece: tk, tükk; plate: taldrik, taldrikutäis
    egg: muna; milk: piim, piima; yogurt: jogurt, jogurtit; butter: või; pasta: pasta, makaronid; beef: liha, veiseliha; pork: sealiha; meatball: lihapallid; sausage: vorst, viiner; ham: sink; fish: kala; apple: õun, õuna; banana: banaan, banaani; tomato: tomat; cucumber: kurk; vegetables: köögiviljad; oatmeal: kaerahelbepuder, puder; honey: mesi; sugar: suhkur, suhkruga; chocolate: šokolaad; ice cream: jäätis; cake: kook, tort; water: vesi, vett; juice: mahl; beer: õlu, õlut; wine: vein, veini
    hour: tund, tundi; minutes: minut, minutit; half an hour: pool tundi; running: jooks, jooksin, jooksmine; walking: kõnd, kõndisin, jalutasin, jalutuskäik; swimming: ujumine, ujusin; strength training: jõusaal; football: jalgpall; skiing: suusatamine`,
  fi: `
    and: ja, sekä; with: kanssa; without: ilman; half: puoli, puolet; shrimp taco: katkaraputacoa; coleslaw: coleslaw’ta; pineapple juice: ananasmehua; cycling: pyöräilyä
    one: yksi; two: kaksi; three: kolme; glass: lasi, lasillinen; cup: kuppi; slice: viipale, siivu; bread: leipä, leipää; rice: riisi, riisiä; chicken: kana, kanaa; cheese: juusto, juustoa; potato: peruna, perunaa; salad: salaatti; soup: keitto; coffee: kahvi, kahvia; tea: tee, teetä; egg: muna, munaa; milk: maito, maitoa
    the: söin, join, tänään, eilen, aamupala, aamiainen, lounas, päivällinen, keitetty, keitettyä, paistettu, vähän; and: mutta, sitten; or: tai; only: vain; this is: se oli, oli, on; add: lisää; instead of: sijaan; half: puolikas; two: kaksi, kaksi kappaletta; three: kolme; four: neljä; five: viisi; ten: kymmenen; one and a half: puolitoista; grams: grammaa; piece: kpl, kappaletta; plate: lautanen, lautasellinen; bowl: kulho, kulhollinen
    egg: kananmuna; eggs: kananmunaa, kananmunia; yogurt: jogurtti, jogurttia; butter: voi, voita; rye bread: ruisleipä, ruisleipää; pasta: pasta, pastaa, spagetti; meatball: lihapulla, lihapullia, lihapullat; mashed potatoes: perunamuusi, perunamuusia, muusi; french fries: ranskalaiset, ranskalaisia; beef: liha, lihaa, nauta; pork: porsas, sika; ham: kinkku, kinkkua; sausage: makkara, makkaraa; fish: kala, kalaa; salmon: lohi, lohta; fish soup: lohikeitto, lohikeittoa; apple: omena, omenaa; banana: banaani, banaania; orange: appelsiini; tomato: tomaatti, tomaattia; cucumber: kurkku, kurkkua; vegetables: vihannekset, kasviksia; oatmeal: kaurapuuro, kaurapuuroa, puuro; honey: hunaja, hunajaa; sugar: sokeri, sokeria; chocolate: suklaa, suklaata; ice cream: jäätelö, jäätelöä; cinnamon roll: pulla, korvapuusti; cake: kakku, kakkua; water: vesi, vettä; juice: mehu, mehua; beer: olut, olutta, kalja; wine: viini, viiniä; nuts: pähkinä, pähkinöitä
    hour: tunti, tuntia; minutes: minuutti, minuuttia; half an hour: puoli tuntia; running: juoksu, juoksua, juoksin; walking: kävely, kävelyä, kävelin; cycling: pyöräily, pyöräilin; swimming: uinti, uintia, uin; strength training: kuntosali, salitreeni, punttisali; football: jalkapallo; skiing: hiihto, hiihtoa`,
  he: `
    and: ו; with: עם; without: בלי, ללא; half: חצי; shrimp taco: טאקו שרימפס; coleslaw: סלט כרוב; pineapple juice: מיץ אננס; minutes: דקות, דקה; hour: שעה, שעות; cycling: רכיבה
    one: אחד, אחת; two: שני, שתי, שתיים; three: שלוש, שלושה; glass: כוס; slice: פרוסה, פרוסות; bread: לחם; rice: אורז; chicken: עוף; cheese: גבינה; potato: תפוח אדמה; salad: סלט; soup: מרק; coffee: קפה; tea: תה
    the: אכלתי, שתיתי, היום, אתמול, ארוחת בוקר, ארוחת צהריים, ארוחת ערב, מבושל, מטוגן, בגריל, קצת; and: אבל, אחר כך; or: או; only: רק; of: של; this is: זה, היה, היו, הייתה; add: הוסף, תוסיף, עוד; instead of: במקום; half: חצי מה, מחצית; without: לא; one and a half: אחד וחצי; four: ארבע, ארבעה; five: חמש, חמישה; grams: גרם; plate: צלחת; bowl: קערה; tbsp: כף; tsp: כפית; small: קטן, קטנה; large: גדול, גדולה
    egg: ביצה; eggs: ביצים; omelette: חביתה; shakshuka: שקשוקה; milk: חלב; yogurt: יוגורט; cottage cheese: קוטג'; butter: חמאה; pita: פיתה; hummus: חומוס; falafel: פלאפל; kebab: שווארמה, קבב; borek: בורקס; schnitzel: שניצל; chicken breast: חזה עוף; pasta: פסטה; beef: בשר, בקר; fish: דג; salmon: סלמון; tuna: טונה; french fries: צ'יפס; apple: תפוח; banana: בננה; orange: תפוז; tomato: עגבנייה, עגבניה; cucumber: מלפפון; vegetables: ירקות; honey: דבש; sugar: סוכר; chocolate: שוקולד; ice cream: גלידה; cake: עוגה; water: מים; juice: מיץ; beer: בירה; wine: יין; nuts: אגוזים
    half an hour: חצי שעה; couple of hours: שעתיים; running: ריצה, רצתי; walking: הליכה, הלכתי; cycling: אופניים; swimming: שחייה, שחיתי; strength training: חדר כושר, משקולות, אימון; football: כדורגל; km: קילומטר`,
  hu: `
    and: és; without: nélkül; half: fél; shrimp taco: garnélás taco; coleslaw: káposztasalátával; pineapple juice: ananászlé
    a: egy; the: a, az; two: két, kettő; three: három; glass: pohár; cup: csésze; slice: szelet; bread: kenyér; rice: rizs; chicken: csirke; cheese: sajt; potato: krumpli, burgonya; salad: saláta; soup: leves; coffee: kávé; tea: tea; egg: tojás
    the: ettem, ittam, ma, tegnap, reggelire, reggeli, ebédre, ebéd, vacsorára, vacsora, főtt, sült, grillezett, rántott, kevés, volt, meg; and: plusz, de, aztán; or: vagy; only: csak; add: add hozzá, még; instead of: helyett; half: fele, felét; one and a half: másfél
    one: egy; four: négy; five: öt; ten: tíz; hundred: száz; grams: gramm, dkg; piece: darab, db; plate: tányér; bowl: tál; tbsp: evőkanál, kanál; tsp: teáskanál; small: kicsi, kis; large: nagy
    egg: tojás; fried egg: tükörtojás; scrambled eggs: rántotta; milk: tej, tejjel; yogurt: joghurt; butter: vaj, vajjal; cheese: sajttal; cottage cheese: túró; bread: kenyeret, kenyérrel; bread roll: zsemle, kifli; chicken: csirkemell; goulash: gulyás, pörkölt, gulyásleves; schnitzel: rántott hús; stuffed cabbage: töltött káposzta; pasta: tészta; french fries: sült krumpli; beef: marha, marhahús, hús; pork: sertés, disznóhús; ham: sonka; sausage: kolbász, virsli; fish: hal; salmon: lazac; rice: rizzsel; fried dough: lángos; apple: alma; banana: banán; orange: narancs; tomato: paradicsom; cucumber: uborka; vegetables: zöldség; oatmeal: zabkása; honey: méz; jam: lekvár; sugar: cukor, cukorral; chocolate: csokoládé, csoki; ice cream: fagylalt, fagyi; cake: torta, sütemény; water: víz; juice: gyümölcslé; beer: sör; wine: bor; nuts: dió
    hour: óra, órát; minutes: perc; half an hour: fél óra, fél órát; running: futás, futottam; walking: séta, sétáltam, gyaloglás; cycling: bicikli, bicikliztem, kerékpározás; swimming: úszás, úsztam; strength training: edzés, konditerem, edzőterem; football: foci, fociztam`,
  id: `
    and: dan; with: dengan; without: tanpa; half: setengah; shrimp taco: taco udang; coleslaw: salad kol; pineapple juice: jus nanas
    a: sebuah, sebutir; one: satu; two: dua; three: tiga; glass: gelas; cup: cangkir; slice: potong, iris; bread: roti; rice: nasi; chicken: ayam; cheese: keju; potato: kentang; salad: salad; soup: sup; coffee: kopi; tea: teh; fried rice: nasi goreng
    the: saya, makan, minum, hari ini, kemarin, sarapan, makan siang, makan malam, goreng, bakar, rebus, segar, sedikit, tadi; and: lalu, tapi, plus; or: atau; only: hanya, cuma; this is: ini, itu, adalah; add: tambah, tambahkan; instead of: bukannya, alih-alih; half: separuh, setengahnya; without: tidak pakai, nggak pakai, bukan; one and a half: satu setengah
    a: sepiring, semangkuk, segelas; four: empat; five: lima; ten: sepuluh; grams: gram; piece: buah, butir, biji; skewer: tusuk; bowl: mangkuk, mangkok; plate: piring; tbsp: sendok makan, sendok; tsp: sendok teh; small: kecil; large: besar
    egg: telur, telor, telur rebus; fried egg: telur ceplok, telur mata sapi; omelette: telur dadar; milk: susu; bread: roti tawar, roti bakar; fried chicken: ayam goreng; satay: sate, sate ayam, sate kambing; beef curry: rendang; gado gado: gado-gado, gado gado, pecel; chicken soup: soto, soto ayam; meatball soup: bakso; fried noodles: mie goreng, mi goreng; noodles: mie, mi, mie ayam; tofu: tahu; tempeh: tempe; beef: daging sapi, daging, sapi; fish: ikan; shrimp: udang; vegetables: sayur, sayuran; apple: apel; banana: pisang; orange: jeruk; mango: mangga; papaya: pepaya; cucumber: timun, mentimun; honey: madu; sugar: gula; chocolate: cokelat, coklat; ice cream: es krim; iced tea: es teh, es teh manis; cake: kue; water: air putih, air; juice: jus; orange juice: jus jeruk; beer: bir; nuts: kacang
    hour: jam; minutes: menit; half an hour: setengah jam; running: lari, berlari, joging; walking: jalan kaki, berjalan, jalan; cycling: bersepeda, sepeda; swimming: berenang, renang; strength training: gym, angkat beban; football: sepak bola, futsal; badminton: bulu tangkis, badminton; cleaning: menyapu, bersih-bersih`,
  it: `
    and: e, ed, poi, più, anche, ma; with: con, in, sul, sulla, su; of: di, d, del, della, dei, delle, al, alla, allo, agli, ai, alle; a: un, una, uno; or: o, oppure; after: dopo, prima di; only: solo, soltanto
    without: senza, niente, non, togli, togliere; instead of: invece di, invece del, invece della, al posto di, al posto del, al posto della, al posto delle
    this is: era, erano; add: aggiungi, aggiungere, aggiunto; replace: sostituisci, cambia
    the: il, la, lo, l, i, gli, le, oggi, ieri, a colazione, a pranzo, a cena, colazione, pranzo, cena, spuntino, ho mangiato, ho bevuto, ho preso, mangiato, per favore, grazie, intero, intera, grigliato, grigliata, alla griglia, alla piastra, lesso, fresco, un po', po', circa, mio, mia, c'era
    half: mezzo, mezza, metà, la metà, metà del, metà della; quarter: un quarto; double: doppio, il doppio; and a half: e mezzo, e mezza
    two: due; three: tre; four: quattro; five: cinque; six: sei; seven: sette; eight: otto; nine: nove; ten: dieci; hundred: cento, etto; couple: paio
    grams: grammi, grammo, gr; litre: litro; cup: tazza, tazzina; glass: bicchiere, calice; bowl: ciotola, scodella; plate: piatto; slice: fetta, trancio; piece: pezzo; bottle: bottiglia; can: lattina, scatoletta
    tbsp: cucchiaio; tsp: cucchiaino; handful: manciata; portion: porzione; small: piccolo, piccola; large: grande
    egg: uovo; eggs: uova; fried egg: uovo fritto, uovo al tegamino; scrambled eggs: uova strapazzate; omelette: frittata; milk: latte; yogurt: yogurt; cheese: formaggio, pecorino; butter: burro; cream: panna; mozzarella: mozzarella, bufala; ricotta: ricotta; parmesan: parmigiano, grana
    bread: pane, pane tostato, bruschetta, toast; wholegrain bread: pane integrale; bread roll: panino, rosetta; ham sandwich: panino con prosciutto, panino al prosciutto, tramezzino; flatbread: piadina, focaccia; cracker: grissini, cracker; cereal: cereali; oats: avena, fiocchi d'avena
    rice: riso; pasta: pasta, penne, tagliatelle, fusilli, spaghetti; spaghetti bolognese: pasta al ragù, tagliatelle al ragù, ragù, spaghetti alla bolognese; carbonara: spaghetti alla carbonara, pasta alla carbonara; pesto: pesto; lasagna: lasagne; gnocchi: gnocchi
    potato: patata; french fries: patatine fritte, patate fritte; mashed potatoes: purè; chicken: pollo, petto di pollo; turkey: tacchino; beef: manzo, carne, vitello; steak: bistecca; pork: maiale; ham: prosciutto, prosciutto cotto, prosciutto crudo; sausage: salsiccia, wurstel; salami: salame; schnitzel: cotoletta; meatball: polpetta
    fish: pesce, merluzzo, orata, branzino; salmon: salmone; tuna: tonno; shrimp: gamberi, gamberetti; apple: mela; banana: banana; orange: arancia; pear: pera; peach: pesca; grapes: uva; strawberries: fragola, fragole; fruit: frutta
    tomato: pomodoro, pomodorini; cucumber: cetriolo; onion: cipolla; carrot: carota; lettuce: lattuga; zucchini: zucchina, zucchine; eggplant: melanzana, melanzane; spinach: spinaci; broccoli: broccoli; salad: insalata, insalata mista; caprese salad: insalata caprese, caprese; vegetables: verdure, verdura, contorno; mushrooms: funghi
    beans: fagioli; lentils: lenticchie; chickpeas: ceci; nuts: noci, frutta secca; almonds: mandorle; soup: zuppa, minestra, minestrone; honey: miele; jam: marmellata, confettura; sugar: zucchero; chocolate: cioccolato; ice cream: gelato; cake: torta, dolce; cookie: biscotto, biscotti; croissant: cornetto, brioche
    coffee: caffè, espresso; latte: caffellatte, latte macchiato; tea: tè, the; water: acqua; juice: succo; orange juice: succo d'arancia, spremuta; beer: birra; wine: vino, vino rosso; white wine: vino bianco; cocktail: spritz; diet cola: coca zero; cola: coca cola
    olive oil: olio d'oliva, olio; salt: sale; pepper: pepe; bell pepper: peperone, peperoni; shrimp taco: tacos di gamberi; coleslaw: insalata di cavolo; pineapple juice: succo d’ananas
    hour: ora, ore; minutes: minuto, minuti; half an hour: mezz'ora, mezzora; steps: passi
    running: corsa, correre, ho corso, corso, correndo; walking: camminata, camminato, passeggiata, camminare, a piedi; walking the dog: passeggiata con il cane, portato fuori il cane; cycling: bicicletta, bici, pedalato; swimming: nuoto, nuotato, nuotare
    strength training: palestra, pesi; football: calcio, calcetto; dancing: ballo, ballato, ballare; hiking: escursione; cleaning: pulizie; gardening: giardinaggio; skiing: sci
    tomato sauce: salsa di pomodoro, sugo, pomodoro sugo; greek salad: insalata greca; caesar salad: caesar salad; olives: olive; tuna salad: insalata di tonno; lentil salad: insalata di lenticchie
    greek yogurt: yogurt greco; rye bread: pane di segale; pancake: crêpe, crepes; goat cheese: formaggio di capra, caprino; margarine: margarina
    fried rice: riso alla cantonese, riso fritto; baked potato: patate al forno, patata al forno; sweet potato: patata dolce, patate dolci
    potato chips: patatine, patatine in busta; chicken thigh: coscia di pollo, sovracoscia; chicken wings: alette di pollo; fried chicken: pollo fritto
    chicken nuggets: crocchette di pollo; ground beef: macinato, carne macinata; salami: mortadella; bacon: pancetta, guanciale; lamb: agnello; duck: anatra
    liver: fegato; smoked salmon: salmone affumicato; fish fingers: bastoncini di pesce; mackerel: sgombro; sardines: sardine, alici
    squid: calamari, polpo, seppia; mussel: cozze, vongole; caviar: caviale; peas: piselli; green beans: fagiolini
    mandarin: mandarino, mandarini, clementina; grapefruit: pompelmo; pear: pere; peach: pesche, nettarina; plum: prugna, prugne, susina
    apricot: albicocca, albicocche; cherries: ciliegie; pineapple: ananas; watermelon: anguria, cocomero; melon: melone; pomegranate: melograno
    fig: fico, fichi; raisins: uvetta; dates: datteri; cabbage: cavolo, verza; sauerkraut: crauti; cauliflower: cavolfiore; beetroot: barbabietola
    asparagus: asparagi; corn: mais, pannocchia; pumpkin: zucca; pickles: cetriolini; hazelnuts: nocciole; pistachios: pistacchi; peanuts: arachidi
    cashews: anacardi; sunflower seeds: semi, semi di girasole; mayonnaise: maionese; mustard: senape; chocolate spread: crema di nocciole; candy: caramelle
    chocolate bar: barretta di cioccolato; doughnut: ciambella, bombolone; cheesecake: torta di ricotta; apple pie: torta di mele, strudel
    protein shake: frullato proteico, proteine; protein bar: barretta proteica; granola bar: barretta ai cereali; milkshake: frappè, frullato di latte
    hot chocolate: cioccolata calda; smoothie: frullato; iced tea: tè freddo; energy drink: bevanda energetica; apple juice: succo di mela
    spirits: grappa, amaro, whisky; white wine: prosecco; cheese sandwich: panino al formaggio, panino con formaggio; ham sandwich: panino con mortadella
    tuna sandwich: panino al tonno; chicken soup: brodo di pollo, pastina in brodo; tomato soup: zuppa di pomodoro, pappa al pomodoro
    pumpkin soup: vellutata di zucca; fish soup: zuppa di pesce, cacciucco; potato salad: insalata di patate; potato gratin: patate gratinate
    beef stew: spezzatino, brasato; sweet and sour chicken: pollo in agrodolce; quiche: torta salata; curry: pollo al curry
    fried fish: frittura di pesce, fritto misto; spring roll: involtini primavera; coconut: cocco; cheese omelette: frittata al formaggio
    treadmill: tapis roulant; stationary bike: cyclette; elliptical: ellittica; jumping rope: saltare la corda
    scoop: pallina, palline; moussaka: parmigiana di melanzane; croquette: arancini, arancino, supplì; polenta: polenta`,
  ko: `
    and: 와, 과, 하고, 이랑, 랑, 그리고; with: 을, 를, 에, 이, 가, 은, 는; or: 또는, 나; only: 만; of: 의
    without: 없이, 빼고, 빼, 제외, 말고, 없음; instead of: 대신, 대신에; this is: 이었어요, 였어요, 이에요, 예요, 였어; add: 추가, 더, 추가해
    the: 오늘, 어제, 아침, 점심, 저녁, 먹었어요, 먹었어, 먹음, 마셨어요, 주세요, 해주세요, 했어요, 했어, 조금, 약
    half: 반, 절반, 반만; double: 두 배, 두배, 곱빼기; and a half: 반; one: 한, 하나; two: 두, 둘; three: 세, 셋; four: 네, 넷; five: 다섯; hundred: 백
    grams: 그램; piece: 개, 알, 마리; glass: 잔, 컵; bowl: 그릇, 공기; plate: 접시; slice: 조각, 장, 쪽; can: 캔; bottle: 병; portion: 인분; tbsp: 숟가락, 스푼, 큰술; small: 작은; large: 큰
    egg: 계란, 달걀, 삶은 계란; fried egg: 계란 프라이, 계란후라이; omelette: 계란말이, 오믈렛; milk: 우유; yogurt: 요거트, 요구르트; cheese: 치즈; butter: 버터; bread: 빵, 식빵, 토스트; rice: 밥, 쌀밥, 공기밥; fried rice: 볶음밥, 김치볶음밥; bibimbap: 비빔밥; kimbap: 김밥; rice ball: 주먹밥, 삼각김밥
    kimchi: 김치; kimchi stew: 김치찌개, 된장찌개, 순두부찌개, 부대찌개, 찌개; soup: 국, 수프, 미역국, 탕; goulash: 갈비탕, 설렁탕; ramen: 라면, 라멘; noodles: 국수, 냉면, 칼국수, 짜장면; tteokbokki: 떡볶이; dumplings: 만두; bulgogi: 불고기, 제육볶음; pork belly: 삼겹살; ribs: 갈비; chicken: 닭고기, 닭가슴살; fried chicken: 치킨, 양념치킨
    beef: 소고기; pork: 돼지고기; schnitzel: 돈까스; fish: 생선, 고등어; salmon: 연어; tuna: 참치; shrimp: 새우; tofu: 두부; potato: 감자; sweet potato: 고구마; french fries: 감자튀김; salad: 샐러드; tomato: 토마토; cucumber: 오이; vegetables: 야채, 채소
    apple: 사과; banana: 바나나; orange: 오렌지; mandarin: 귤; pear: 배; grapes: 포도; strawberries: 딸기; watermelon: 수박; fruit: 과일; nuts: 견과류; almonds: 아몬드; honey: 꿀; sugar: 설탕; chocolate: 초콜릿; ice cream: 아이스크림; cake: 케이크; cookie: 쿠키, 과자; pizza: 피자; burger: 햄버거; sandwich: 샌드위치; pasta: 파스타, 스파게티
    coffee: 커피, 아메리카노; latte: 라떼; tea: 차, 녹차; water: 물; juice: 주스; orange juice: 오렌지 주스; cola: 콜라; beer: 맥주; spirits: 소주; shrimp taco: 새우 타코; coleslaw: 코울슬로; pineapple juice: 파인애플 주스
    hour: 시간; minutes: 분; half an hour: 30분, 반 시간; steps: 걸음, 보; running: 달리기, 뛰었어요, 조깅, 러닝; walking: 걷기, 걸었어요, 산책; walking the dog: 강아지 산책; cycling: 자전거; swimming: 수영; strength training: 헬스, 근력운동, 웨이트; hiking: 등산; football: 축구; badminton: 배드민턴; yoga: 요가; cleaning: 청소
    tomato sauce: 토마토소스; greek salad: 그릭 샐러드; tuna salad: 참치 샐러드; lentils: 렌틸콩; olives: 올리브; caesar salad: 시저 샐러드
    greek yogurt: 그릭요거트; cereal: 시리얼; muesli: 그래놀라; croissant: 크루아상; baguette: 바게트; rye bread: 호밀빵; cracker: 크래커; pancake: 팬케이크, 부침개, 전; waffle: 와플
    mozzarella: 모짜렐라; goat cheese: 염소 치즈; brie: 브리치즈; cream: 생크림; margarine: 마가린; baked potato: 구운 감자; potato chips: 감자칩; chicken thigh: 닭다리
    chicken wings: 닭날개, 윙; fried chicken: 후라이드치킨; chicken nuggets: 치킨너겟; ground beef: 다진 소고기; salami: 살라미; bacon: 베이컨; lamb: 양고기, 양꼬치; duck: 오리고기; liver: 간
    smoked salmon: 훈제연어, 회; fish fingers: 생선까스; sardines: 정어리, 멸치; squid: 오징어, 낙지; mussel: 홍합, 조개; caviar: 명란; chickpeas: 병아리콩; peas: 완두콩; beans: 콩
    green beans: 껍질콩; grapefruit: 자몽; peach: 복숭아; plum: 자두; apricot: 살구; cherries: 체리; pineapple: 파인애플; melon: 멜론; pomegranate: 석류; fig: 무화과; raisins: 건포도
    dates: 대추야자; cabbage: 양배추, 배추; sauerkraut: 양배추 절임; cauliflower: 콜리플라워; beetroot: 비트; asparagus: 아스파라거스; zucchini: 애호박, 주키니; eggplant: 가지; spinach: 시금치
    corn: 옥수수; pumpkin: 호박, 단호박; pickles: 피클, 단무지; broccoli: 브로콜리; hazelnuts: 헤이즐넛; pistachios: 피스타치오; peanuts: 땅콩; cashews: 캐슈넛; sunflower seeds: 해바라기씨
    mayonnaise: 마요네즈; ketchup: 케첩; mustard: 머스타드, 겨자; chocolate spread: 초코잼; candy: 사탕, 젤리; chocolate bar: 초코바; muffin: 머핀; doughnut: 도넛, 꽈배기
    cheesecake: 치즈케이크; apple pie: 애플파이; protein shake: 단백질 쉐이크, 프로틴; protein bar: 단백질바; granola bar: 그래놀라바; milkshake: 밀크쉐이크, 바나나우유; hot chocolate: 핫초코, 코코아
    smoothie: 스무디; iced tea: 아이스티; energy drink: 에너지음료; cappuccino: 카푸치노; latte: 카페라떼; apple juice: 사과주스; spirits: 위스키; white wine: 화이트와인, 막걸리
    cheese sandwich: 치즈토스트; ham sandwich: 햄샌드위치; tuna sandwich: 참치샌드위치; cheeseburger: 치즈버거; spaghetti bolognese: 미트소스 스파게티; chicken soup: 삼계탕, 닭곰탕
    tomato soup: 토마토 수프; pumpkin soup: 호박죽; fish soup: 매운탕; potato salad: 감자샐러드; potato gratin: 감자 그라탕; beef stew: 갈비찜; sweet and sour chicken: 탕수육, 깐풍기
    quiche: 키쉬; curry: 카레; fried fish: 생선튀김; spring roll: 춘권; coconut: 코코넛; cheese omelette: 치즈 오믈렛
    treadmill: 런닝머신, 러닝머신; portion: 줄; seaweed: 김, 미역; km: 킬로
    rice bowl with meat: 덮밥, 제육덮밥, 규동`,
  lt: `
    and: ir; with: su; without: be; half: pusė; taco: takai; shrimp: krevetėmis; coleslaw: kopūstų salotomis; pineapple juice: ananasų sultys; cycling: važiavau dviračiu, dviračiu
    one: vienas, viena; two: du, dvi; three: trys; glass: stiklinė; cup: puodelis; slice: riekė; bread: duona; rice: ryžiai; chicken: vištiena; cheese: sūris; potato: bulvė, bulvės; salad: salotos; soup: sriuba; coffee: kava; tea: arbata; egg: kiaušinis, kiaušiniai
    the: valgiau, suvalgiau, gėriau, šiandien, vakar, pusryčiai, pusryčiams, pietūs, pietums, vakarienė, virtas, virti, keptas, truputį; and: bet, tada; or: arba; only: tik; add: pridėk, plius; instead of: vietoj; half: pusę; four: keturi; five: penki; grams: gramų, gramai; piece: vnt, gabalas; plate: lėkštė
    milk: pienas, pieno; yogurt: jogurtas; butter: sviestas; dumplings: cepelinai, koldūnai; borscht: šaltibarščiai, barščiai; pasta: makaronai; beef: jautiena, mėsa; pork: kiauliena; sausage: dešra, dešrelė; fish: žuvis; apple: obuolys; banana: bananas; tomato: pomidoras; cucumber: agurkas; vegetables: daržovės; oatmeal: košė, avižinė košė; honey: medus; sugar: cukrus; chocolate: šokoladas; ice cream: ledai; cake: tortas, pyragas; water: vanduo; juice: sultys; beer: alus; wine: vynas
    hour: valanda, valandos, val; minutes: minučių, minutės; half an hour: pusvalandis, pusė valandos; running: bėgimas, bėgau; walking: ėjimas, vaikščiojau, pasivaikščiojimas; swimming: plaukimas, plaukiau; strength training: sporto salė; football: futbolas; basketball: krepšinis`,
  lv: `
    and: un; with: ar; without: bez; half: puse; taco: tako; shrimp: garnelēm; coleslaw: kāpostu salātiem; pineapple juice: ananasu sula; cycling: velosipēdu
    one: viens, viena; two: divi, divas; three: trīs; glass: glāze; cup: tase; slice: šķēle; bread: maize; rice: rīsi; chicken: vista; cheese: siers; potato: kartupelis, kartupeļi; salad: salāti; soup: zupa; coffee: kafija; tea: tēja; egg: ola, olas
    the: ēdu, apēdu, dzēru, šodien, vakar, brokastis, brokastīs, pusdienas, vakariņas, vārīta, vārītas, cepta, nedaudz; and: bet, tad; or: vai; only: tikai; add: pievieno, plus; instead of: vietā; half: pusi; four: četri, četras; five: pieci, piecas; grams: grami, gramu; piece: gab, gabals; plate: šķīvis
    milk: piens; yogurt: jogurts; butter: sviests; dumplings: pelmeņi; rye bread: rupjmaize; pasta: makaroni; beef: gaļa, liellopu gaļa; pork: cūkgaļa; beef patty: kotlete; sausage: desa, cīsiņš; fish: zivs; apple: ābols, āboli; banana: banāns; tomato: tomāts; cucumber: gurķis; vegetables: dārzeņi; oatmeal: auzu putra, putra; honey: medus; sugar: cukurs; chocolate: šokolāde; ice cream: saldējums; cake: torte, kūka; water: ūdens; juice: sula; beer: alus; wine: vīns
    hour: stunda, stundas; minutes: minūtes, minūte; half an hour: pusstunda, pusstundu; running: skriešana, skrēju; walking: staigāšana, gāju, pastaiga; swimming: peldēšana, peldēju; strength training: sporta zāle; football: futbols`,
  ms: `
    and: dan; with: dengan; without: tanpa; half: separuh; shrimp taco: taco udang; pineapple juice: jus nanas
    a: sebiji, sebuah; one: satu; two: dua; three: tiga; glass: gelas; cup: cawan; slice: keping, hirisan; bread: roti; rice: nasi; chicken: ayam; cheese: keju; potato: kentang; salad: salad; soup: sup; coffee: kopi; tea: teh; egg: telur
    the: saya, makan, minum, hari ini, semalam, sarapan, makan tengah hari, makan malam, goreng, bakar, rebus, sedikit; and: lepas itu, tapi, tambah; or: atau; only: hanya, sahaja; add: tambahkan; half: setengah; a: sepinggan, semangkuk, segelas; four: empat; five: lima; grams: gram; piece: biji, ketul, keping; skewer: cucuk; bowl: mangkuk; plate: pinggan
    milk: susu; fried rice: nasi goreng; rice bowl with meat: nasi lemak, nasi ayam; fried noodles: mi goreng, mee goreng; noodles: mi, mee; paratha: roti canai; satay: satay, sate; fried chicken: ayam goreng; beef curry: rendang; tofu: tauhu; fish: ikan; beef: daging, daging lembu; vegetables: sayur; apple: epal; banana: pisang; orange: oren; honey: madu; sugar: gula; chocolate: coklat; ice cream: aiskrim; cake: kek; water: air kosong, air; flavoured latte: teh tarik; juice: jus
    hour: jam; minutes: minit; half an hour: setengah jam; running: berlari, lari, larian; walking: berjalan, jalan kaki; cycling: berbasikal, basikal; swimming: berenang; strength training: gim; football: bola sepak; badminton: badminton`,
  nl: `
    and: en, plus, ook, daarna, maar; with: met, op, in; of: van; a: een, ’n; or: of; only: alleen, maar; after: na, voor
    without: zonder, geen, niet, haal weg; instead of: in plaats van; this is: dit is, dat is, het was, het waren, het is; add: voeg toe, nog
    the: de, het, vandaag, gisteren, ontbijt, lunch, avondeten, als, ik, heb, had, gegeten, gedronken, hele, gebakken, gekookt, gegrild, verse, beetje, wat, alsjeblieft
    half: halve, half, helft, de helft; quarter: kwart; double: dubbel, dubbele, twee keer zoveel; one and a half: anderhalf, anderhalve
    two: twee; three: drie; four: vier; five: vijf; six: zes; eight: acht; ten: tien; hundred: honderd; couple: paar
    grams: gram; litre: liter; glass: glas; cup: kopje, kop, mok; bowl: kom, bakje, schaaltje; plate: bord; slice: snee, plak, plakje, sneetje; piece: stuk, stuks; bottle: fles; can: blikje, blik; tbsp: eetlepel; tsp: theelepel; handful: handje, handvol; portion: portie; small: klein, kleine; large: groot, grote
    egg: ei, eitje; eggs: eieren; fried egg: gebakken ei, spiegelei; omelette: omelet; milk: melk; yogurt: yoghurt; cottage cheese: kwark; custard: vla; cheese: kaas; butter: boter; cream: slagroom, room; buttermilk: karnemelk
    bread: brood, boterham, boterhammen, boterhammetje, toast; wholegrain bread: volkorenbrood, volkoren boterham; bread roll: broodje, bolletje; cheese sandwich: tosti, broodje kaas; ham sandwich: broodje ham, broodje gezond; rice: rijst; pasta: pasta, spaghetti; oatmeal: havermout; pancake: pannenkoek
    potato: aardappel, aardappelen; french fries: friet, patat, frietjes; mashed potatoes: puree; mash with vegetables: stamppot, stamppot boerenkool, boerenkoolstamppot, hutspot; chicken: kip, kipfilet; beef: rundvlees, vlees, biefstuk; ground beef: gehakt; meatball: gehaktbal, bitterballen; pork: varkensvlees; ham: ham; sausage: worst, rookworst, frikandel; croquette: kroket; bacon: spek; fish: vis; salmon: zalm; tuna: tonijn; herring: haring
    soup: soep; lentil soup: erwtensoep, snert; peanut butter: pindakaas; chocolate: hagelslag, chocolade; apple: appel; banana: banaan; orange: sinaasappel; pear: peer; strawberries: aardbeien; fruit: fruit; tomato: tomaat; cucumber: komkommer; onion: ui; carrot: wortel; salad: salade, sla; vegetables: groente, groenten; green beans: sperziebonen; mushrooms: champignons; nuts: noten; peanuts: pinda
    honey: honing; jam: jam; sugar: suiker; ice cream: ijs, ijsje; cake: taart, gebak, cake; apple pie: appeltaart; cookie: koekje, koekjes, stroopwafel; coffee: koffie; latte: koffie verkeerd; tea: thee; water: water; juice: sap; orange juice: sinaasappelsap, jus; beer: bier, biertje; wine: wijn; taco: taco’s; shrimp: garnalen; coleslaw: koolsla; pineapple juice: ananassap
    hour: uur; minutes: minuut, minuten; half an hour: half uur, halfuur; quarter of an hour: kwartier; steps: stappen
    running: hardlopen, hardgelopen, gerend, rennen; walking: wandelen, gewandeld, gelopen, lopen, wandeling; walking the dog: hond uitgelaten, hond uitlaten, met de hond; cycling: fietsen, gefietst, fiets; swimming: zwemmen, gezwommen; strength training: sportschool, krachttraining; football: voetbal, gevoetbald; dancing: gedanst, dansen; cleaning: schoonmaken; skating: schaatsen, geschaatst
    tomato sauce: tomatensaus; greek salad: griekse salade; olives: olijven; tuna salad: tonijnsalade; lentils: linzen; caesar salad: caesarsalade
    greek yogurt: griekse yoghurt; cereal: ontbijtgranen, cornflakes; muesli: cruesli; baguette: stokbrood; rye bread: roggebrood; cracker: crackers
    pancake: pannenkoeken; waffle: wafel; goat cheese: geitenkaas; margarine: halvarine; fried rice: gebakken rijst, nasi; baked potato: gepofte aardappel
    sweet potato: zoete aardappel; potato chips: chips; chicken thigh: kippenpoot, kippendij; chicken wings: kippenvleugels; fried chicken: gefrituurde kip
    chicken nuggets: kipnuggets; lamb: lamsvlees, lam; duck: eend; liver: lever; smoked salmon: gerookte zalm; fish fingers: vissticks; mackerel: makreel
    sardines: sardientjes; squid: inktvis, calamares; mussel: mosselen; caviar: kaviaar; chickpeas: kikkererwten; peas: erwten, doperwten
    beans: bonen, bruine bonen; mandarin: mandarijn; peach: perzik; plum: pruim; apricot: abrikoos; cherries: kersen; grapes: druiven; pineapple: ananas
    watermelon: watermeloen; melon: meloen; pomegranate: granaatappel; fig: vijg, vijgen; raisins: rozijnen; dates: dadels
    cabbage: kool, rode kool, witte kool; sauerkraut: zuurkool; cauliflower: bloemkool; beetroot: rode biet, bietjes; asparagus: asperges
    zucchini: courgette; eggplant: aubergine; spinach: spinazie; corn: maïs; pumpkin: pompoen; pickles: augurk, augurken; hazelnuts: hazelnoten
    pistachios: pistachenoten; peanuts: pinda's, borrelnootjes; cashews: cashewnoten; sunflower seeds: zonnebloempitten, pitten; mayonnaise: mayonaise, mayo
    mustard: mosterd; chocolate spread: chocoladepasta; candy: snoep, snoepjes, drop; chocolate bar: reep, chocoladereep; doughnut: donut, oliebol
    cheesecake: kwarktaart; protein shake: eiwitshake, proteïneshake; protein bar: eiwitreep, proteïnereep; granola bar: mueslireep
    hot chocolate: chocolademelk, warme chocolademelk; iced tea: ijsthee; energy drink: energiedrank; apple juice: appelsap; spirits: jenever, whisky
    white wine: witte wijn, prosecco; cheese sandwich: boterham met kaas; ham sandwich: broodje kip; tuna sandwich: broodje tonijn; chicken soup: kippensoep
    tomato soup: tomatensoep; pumpkin soup: pompoensoep; fish soup: vissoep; potato salad: aardappelsalade, huzarensalade
    potato gratin: aardappelgratin, gratin; beef stew: hachee, stoofvlees, stoofpot; sweet and sour chicken: kip zoetzuur; curry: kipcurry
    fried fish: lekkerbekje, kibbeling; spring roll: loempia; coconut: kokosnoot; cheese omelette: kaasomelet
    treadmill: loopband; stationary bike: hometrainer; elliptical: crosstrainer
    fruit salad: fruitsalade; scoop: bolletjes`,
  no: `
    and: og; with: med; without: uten; half: halv, halvparten; shrimp: reker; coleslaw: kålsalat; pineapple juice: ananasjuice
    a: en, et, ei; two: to; three: tre; glass: glass; cup: kopp; slice: skive; bread: brød; rice: ris; chicken: kylling; cheese: ost; potato: potet; salad: salat; soup: suppe; coffee: kaffe; tea: te
    the: jeg, spiste, spist, drakk, i dag, i går, frokost, lunsj, middag, kokt, kokte, stekt, litt; and: men; or: eller; of: av; only: bare, kun; this is: det var, det er; add: legg til; instead of: i stedet for; four: fire; five: fem; piece: stk, stykke; bowl: skål, bolle; plate: tallerken; one and a half: halvannen, en og en halv
    egg: egg; milk: melk; yogurt: yoghurt; butter: smør; peanut butter: peanøttsmør; cheese: gulost, brunost; bread: brødskive, brødskiver; crispbread: knekkebrød; pasta: pasta; meatball: kjøttkake, kjøttkaker, kjøttboller; french fries: pommes frites; beef: kjøtt, storfekjøtt; pork: svinekjøtt; ham: skinke; sausage: pølse; fish: fisk; salmon: laks; shrimp: reke, reker; apple: eple, epler; banana: banan; orange: appelsin; tomato: tomat; cucumber: agurk; vegetables: grønnsaker; oatmeal: havregrøt; waffle: vaffel, vafler; jam: syltetøy; honey: honning; sugar: sukker; chocolate: sjokolade; ice cream: is, iskrem; cake: kake; water: vann; beer: øl; wine: vin; nuts: nøtter
    hour: time, timer; minutes: minutt, minutter; half an hour: en halv time, halvtime; running: løp, løping, jogget, løpetur; walking: gikk, gåtur, gange; hiking: fottur, tur; cycling: syklet, sykling, sykle; swimming: svømte, svømming; strength training: trening, styrketrening; football: fotball; skiing: ski, skitur
    fruit salad: fruktsalat`,
  pl: `
    and: i, oraz, a, plus, ale, potem; with: z, ze, na, w, do; or: lub, albo; only: tylko; after: po, przed
    without: bez, nie, usuń, żadnych; instead of: zamiast; this is: to, był, była, było, były, to był, to była, to było; add: dodaj, dodać, jeszcze
    the: dzisiaj, dziś, wczoraj, śniadanie, na śniadanie, obiad, na obiad, kolacja, na kolację, zjadłem, zjadłam, wypiłem, wypiłam, proszę, dziękuję, trochę, cały, cała, na miękko, na twardo, pieczony, gotowany, grillowany, świeży
    half: pół, połowa, połowę, połówka; quarter: ćwierć; double: podwójny, podwójna, dwa razy więcej; one and a half: półtora, półtorej
    one: jeden, jedna, jedno, jedną; two: dwa, dwie; three: trzy; four: cztery; five: pięć; six: sześć; seven: siedem; eight: osiem; ten: dziesięć; hundred: sto
    grams: gram, gramów, gramy; kilo: kilo; litre: litr; glass: szklanka, kieliszek; cup: filiżanka, kubek; bowl: miska; plate: talerz; slice: kromka, plaster, plasterek, kawałek; piece: sztuka, sztuki, sztuk, szt; bottle: butelka; can: puszka; tbsp: łyżka, łyżki; tsp: łyżeczka, łyżeczki; handful: garść; portion: porcja; small: mały, mała, małe; large: duży, duża, duże
    egg: jajko; eggs: jajka, jajek; fried eggs: jajka sadzone; scrambled eggs: jajecznica; omelette: omlet; milk: mleko; yogurt: jogurt; cheese: ser; cottage cheese: twaróg, twarożek, serek wiejski; butter: masło; cream: śmietana; kefir: kefir, maślanka
    bread: chleb, tost; wholegrain bread: chleb pełnoziarnisty, chleb razowy; bread roll: bułka; sandwich: kanapka; rice: ryż; pasta: makaron; buckwheat: kasza gryczana, kasza; oatmeal: owsianka; oats: płatki owsiane; dumplings: pierogi, pierogi ruskie, uszka; pancake: naleśniki, naleśnik; hash browns: placki ziemniaczane
    potato: ziemniak, ziemniaki; french fries: frytki; mashed potatoes: purée, puree; chicken: kurczak, pierś z kurczaka, filet z kurczaka; turkey: indyk; beef: wołowina, mięso; pork: wieprzowina, schab; schnitzel: schabowy, kotlet schabowy; beef patty: kotlet, mielony; ham: szynka; sausage: kiełbasa, parówka; bacon: boczek; cabbage stew: bigos, gołąbki; fish: ryba, dorsz; salmon: łosoś; tuna: tuńczyk; herring: śledź
    soup: zupa, żurek; chicken soup: rosół; borscht: barszcz; tomato soup: pomidorowa, zupa pomidorowa; apple: jabłko; banana: banan; orange: pomarańcza; pear: gruszka; strawberries: truskawki; fruit: owoce; tomato: pomidor; cucumber: ogórek; cucumber salad: mizeria; onion: cebula; carrot: marchewka; salad: sałatka; lettuce: sałata; vegetables: warzywa; mushrooms: grzyby, pieczarki; nuts: orzechy; beans: fasola
    honey: miód; jam: dżem; sugar: cukier; chocolate: czekolada; ice cream: lody; cake: ciasto, tort; cheesecake: sernik; apple pie: szarlotka; doughnut: pączek; cookie: ciastko, ciastka; coffee: kawa; tea: herbata; water: woda; juice: sok; orange juice: sok pomarańczowy; beer: piwo; wine: wino; burger: hamburger; pizza: pizza
    salt: sól; pepper: pieprz; taco: tacos; shrimp: krewetkami; coleslaw: surówką, surówka; pineapple juice: sok ananasowy
    hour: godzina, godziny, godzin, godz; minutes: minuta, minut, minuty; half an hour: pół godziny; steps: kroków, kroki
    running: bieganie, biegałem, biegałam, bieg, biegania; walking: spacer, spacerowałem, spacerowałam, chodzenie, pieszo; walking the dog: spacer z psem; cycling: jazdy na rowerze, rower, na rowerze; swimming: pływanie, pływałem, pływałam, basen; strength training: siłownia, siłowni, trening; football: piłka nożna; dancing: taniec, tańczyłem, tańczyłam; cleaning: sprzątanie; skiing: narty
    tomato sauce: sos pomidorowy; greek salad: sałatka grecka; olives: oliwki; lentils: soczewica; tuna salad: sałatka z tuńczykiem; caesar salad: sałatka cezar
    greek yogurt: jogurt grecki; cereal: płatki śniadaniowe, płatki; muesli: musli; croissant: rogalik; baguette: bagietka; rye bread: chleb żytni
    cracker: krakersy; pancake: racuchy; waffle: gofr; goat cheese: ser kozi; cream: śmietanka; margarine: margaryna; fried rice: ryż smażony
    baked potato: pieczone ziemniaki; sweet potato: batat, bataty; potato chips: chipsy, czipsy; chicken thigh: udko z kurczaka, udko
    chicken wings: skrzydełka, skrzydełka z kurczaka; fried chicken: kurczak panierowany; chicken nuggets: nuggetsy; ground beef: mięso mielone
    bacon: bekon; lamb: jagnięcina, baranina; duck: kaczka; liver: wątróbka; smoked salmon: łosoś wędzony; fish fingers: paluszki rybne; mackerel: makrela
    sardines: sardynki, szprotki; squid: kalmary; mussel: małże; caviar: kawior; chickpeas: ciecierzyca; peas: groszek; beans: fasolka
    green beans: fasolka szparagowa; mandarin: mandarynka, mandarynki; grapefruit: grejpfrut; peach: brzoskwinia, nektarynka; plum: śliwka, śliwki
    apricot: morela, morele; cherries: czereśnie, wiśnie; grapes: winogrona; pineapple: ananas; watermelon: arbuz; pomegranate: granat; fig: figa, figi
    raisins: rodzynki; dates: daktyle; cabbage: kapusta; sauerkraut: kapusta kiszona; cauliflower: kalafior; beetroot: buraki, burak; asparagus: szparagi
    zucchini: cukinia; eggplant: bakłażan; spinach: szpinak; corn: kukurydza; pumpkin: dynia; pickles: ogórek kiszony, ogórki kiszone
    broccoli: brokuły, brokuł; hazelnuts: orzechy laskowe; pistachios: pistacje; peanuts: orzeszki ziemne, orzeszki; cashews: nerkowce
    sunflower seeds: pestki, słonecznik; mayonnaise: majonez; ketchup: keczup; mustard: musztarda; chocolate spread: krem czekoladowy
    candy: cukierki, żelki; chocolate bar: batonik, baton; muffin: muffinka, babeczka; doughnut: donut; protein shake: shake białkowy, odżywka białkowa
    protein bar: baton proteinowy, baton białkowy; granola bar: baton musli; milkshake: koktajl mleczny, shake; hot chocolate: kakao, gorąca czekolada
    smoothie: koktajl; iced tea: mrożona herbata; energy drink: energetyk, napój energetyczny; latte: kawa z mlekiem; apple juice: sok jabłkowy
    spirits: wódka, whisky; white wine: białe wino, szampan
    spaghetti bolognese: spaghetti; pumpkin soup: zupa dyniowa, krem z dyni; fish soup: zupa rybna
    potato salad: sałatka jarzynowa, sałatka ziemniaczana; potato gratin: zapiekanka ziemniaczana; beef stew: gulasz, bitki
    sweet and sour chicken: kurczak słodko-kwaśny; quiche: tarta; curry: kurczak curry; fried fish: ryba smażona; spring roll: sajgonka, sajgonki
    coconut: kokos; cheese omelette: omlet z serem
    two: dwóch; three: trzech; four: czterech; treadmill: bieżnia, bieżni; stationary bike: rower stacjonarny; elliptical: orbitrek; bacon: boczkiem
    scoop: gałka, gałki; potato soup: zupa ogórkowa, ogórkowa; dumplings: pierogi z mięsem, pierogi z kapustą i grzybami, kopytka; vegetable soup: zupa jarzynowa, krupnik`,
  pt: `
    and: e, mais, depois, mas; with: com, no, na, em, sobre; of: de, do, da, dos, das, à, ao; a: um, uma; or: ou; after: após, antes de; only: só, apenas, somente
    without: sem, não, nada de, tira, tirar, retira, retire; instead of: em vez de, em vez da, em vez do, no lugar de, no lugar da, no lugar do, ao invés de
    this is: era, eram, foi, foram, isto é, isso é; add: adiciona, adicione, adicionar, acrescenta, acrescente, junta; replace: troca, troque, substitui
    the: o, a, os, as, uns, umas, hoje, ontem, para, no café da manhã, café da manhã, pequeno-almoço, almoço, jantar, lanche, eu, comi, bebi, tomei, por favor, obrigado, obrigada, inteiro, inteira, grelhado, grelhada, cozido, cozida, assado, assada, caseiro, caseira, fresco, um pouco de, pouco, natural, tinha, havia, minha, meu
    half: meio, meia, metade, a metade, metade do, metade da; quarter: um quarto; double: dobro, o dobro, duas vezes; and a half: e meio, e meia
    two: dois, duas; three: três; four: quatro; five: cinco; six: seis; seven: sete; eight: oito; nine: nove; ten: dez; hundred: cem
    grams: gramas, grama; kilo: quilo; litre: litro; cup: xícara, chávena; glass: copo, taça; bowl: tigela, taça de; plate: prato; slice: fatia, rodela, pedaço; piece: unidade; bottle: garrafa; can: lata
    tbsp: colher de sopa, colher; tsp: colher de chá; handful: punhado, mão-cheia; portion: porção, dose; small: pequeno, pequena; large: grande
    egg: ovo; eggs: ovos; scrambled eggs: ovos mexidos, ovo mexido; fried egg: ovo frito, ovo estrelado; fried eggs: ovos fritos, ovos estrelados; omelette: omelete; milk: leite; yogurt: iogurte; cheese: queijo; butter: manteiga; cream: natas, creme de leite
    cheese bread: pão de queijo; bread: pão, torrada, pão de forma; wholegrain bread: pão integral; bread roll: pão francês, carcaça, papo-seco; oats: aveia; cereal: cereais, cereal; granola: granola; tapioca pancake: tapioca; pancake: panqueca
    rice: arroz; brown rice: arroz integral; pasta: massa, macarrão, esparguete, espaguete; beans: feijão, feijões; lentils: lentilha; chickpeas: grão-de-bico, grão; bean stew: feijoada
    potato: batata; sweet potato: batata doce, batata-doce; french fries: batata frita, batatas fritas; mashed potatoes: purê, puré, purê de batata, puré de batata
    chicken: frango, peito de frango, galinha; turkey: peru; beef: carne, carne de vaca, carne moída; steak: bife; pork: porco, lombo, carne de porco; ham: presunto, fiambre; sausage: linguiça, salsicha, chouriço; bacon: bacon, toucinho
    fish: peixe, pescada; cod: bacalhau; cod in cream: bacalhau com natas; salmon: salmão; tuna: atum; sardines: sardinha; shrimp: camarão; turnover: pastel de carne, pastel, empada, esfiha; croquette: coxinha, rissol, croquete
    apple: maçã; banana: banana; orange: laranja; pear: pera; grapes: uva; strawberries: morango; pineapple: abacaxi, ananás; mango: manga; papaya: mamão; watermelon: melancia; fruit: fruta; acai bowl: açaí, açaí na tigela; avocado: abacate
    tomato: tomate; cucumber: pepino; onion: cebola; carrot: cenoura; lettuce: alface; broccoli: brócolis, brócolos; salad: salada; vegetables: legumes, verduras, vegetais; mushrooms: cogumelos; nuts: nozes, castanhas; almonds: amêndoas; peanuts: amendoim; peanut butter: pasta de amendoim, manteiga de amendoim
    soup: sopa, caldo verde; honey: mel; jam: geleia, compota, doce; sugar: açúcar; chocolate: chocolate; ice cream: sorvete, gelado; cake: bolo; cookie: biscoito, bolacha; candy: brigadeiro; custard: pudim
    ham and cheese sandwich: misto quente, tosta mista, misto; sandwich: sanduíche, sandes; burger: hambúrguer; pizza: pizza; lasagna: lasanha
    coffee: café, cafezinho, bica; latte: café com leite, galão, meia de leite; tea: chá; water: água; juice: suco, sumo; orange juice: suco de laranja, sumo de laranja; beer: cerveja, chope, imperial; wine: vinho, vinho tinto; white wine: vinho branco; diet cola: coca zero; cola: refrigerante
    olive oil: azeite; oil: óleo; salt: sal; pepper: pimenta; coleslaw: salada de couve, salada de repolho; shrimp taco: tacos de camarão; pineapple juice: sumo de ananás, suco de abacaxi
    hour: hora, horas; minutes: minuto, minutos; half an hour: meia hora; quarter of an hour: um quarto de hora; steps: passos
    running: corri, correr, corrida, correndo; walking: caminhei, caminhada, andei, andar, caminhar, a pé; walking the dog: passeei o cachorro, passear o cão, passeio com o cão; cycling: bicicleta, pedalei, pedalar, ciclismo, bike; swimming: nadei, nadar, natação
    strength training: musculação, academia, ginásio, treino, pesos; football: futebol; dancing: dancei, dançar, dança; tennis: ténis, tênis; yoga: ioga; cleaning: limpeza, faxina; gardening: jardinagem; hiking: trilha; surfing: surf
    tomato sauce: molho de tomate; greek salad: salada grega; caesar salad: salada caesar, salada césar; olives: azeitonas; tuna salad: salada de atum
    greek yogurt: iogurte grego; baguette: baguete; rye bread: pão de centeio, broa; cracker: bolacha de água e sal; pancake: panquecas
    mozzarella: mozarela, muçarela; goat cheese: queijo de cabra; margarine: margarina; fried rice: arroz frito; baked potato: batata assada
    potato chips: batatas de pacote; chicken thigh: coxa de frango, sobrecoxa; chicken wings: asas de frango, asinhas; fried chicken: frango frito
    chicken nuggets: nuggets de frango; ground beef: carne picada; salami: salame, calabresa; lamb: cordeiro, borrego; duck: pato; liver: fígado, iscas
    smoked salmon: salmão fumado, salmão defumado; fish fingers: douradinhos; mackerel: cavala; sardines: sardinhas; squid: lulas, polvo
    mussel: mexilhões, amêijoas; peas: ervilhas; green beans: feijão verde, vagem; mandarin: tangerina, mexerica; grapefruit: toranja; peach: pêssego
    plum: ameixa; apricot: damasco, alperce; cherries: cerejas; grapes: uvas; melon: melão; pomegranate: romã; fig: figo, figos
    raisins: passas, uvas passas; dates: tâmaras; cabbage: couve, repolho; sauerkraut: chucrute; cauliflower: couve-flor; beetroot: beterraba
    asparagus: espargos, aspargos; zucchini: curgete, abobrinha; eggplant: berinjela, beringela; spinach: espinafre; corn: milho; pumpkin: abóbora
    hazelnuts: avelãs; pistachios: pistáchios; peanuts: amendoins; cashews: cajus, castanha de caju; sunflower seeds: sementes; mayonnaise: maionese
    mustard: mostarda; chocolate spread: creme de avelã; candy: rebuçados, balas, gomas; chocolate bar: barra de chocolate; muffin: queque
    doughnut: sonho, donut, malassada; apple pie: tarte de maçã, torta de maçã; protein shake: batido de proteína, whey; protein bar: barra de proteína
    granola bar: barra de cereais; milkshake: batido, vitamina, vitamina de banana; hot chocolate: chocolate quente, achocolatado; smoothie: batido de fruta
    iced tea: chá gelado, ice tea; energy drink: bebida energética, energético; apple juice: sumo de maçã, suco de maçã
    spirits: cachaça, whisky, aguardente; white wine: espumante; cheese sandwich: sanduíche de queijo; ham sandwich: sanduíche de presunto, bifana
    tuna sandwich: sanduíche de atum; cheeseburger: x-burger, hambúrguer com queijo; spaghetti bolognese: esparguete à bolonhesa, macarrão à bolonhesa
    chicken soup: canja, sopa de frango, canja de galinha; tomato soup: sopa de tomate; pumpkin soup: sopa de abóbora; fish soup: caldeirada, sopa de peixe
    potato salad: salada de batata; potato gratin: batata gratinada; beef stew: estrogonofe, strogonoff, strogonoff de frango, carne guisada
    sweet and sour chicken: frango agridoce; curry: caril, caril de frango; fried fish: peixe frito; spring roll: rolinho primavera; coconut: coco
    cheese omelette: omelete de queijo
    treadmill: esteira, passadeira; stationary bike: bicicleta ergométrica; elliptical: elíptico; jumping rope: pular corda; green beans: quiabo
    scoop: bolas, bola; the: na chapa; latte: pingado; steak: churrasco, picanha; couscous: farofa; fish soup: moqueca, moqueca de peixe; cola: guaraná; pilaf: arroz de pato`,
  ro: `
    and: și; with: cu; of: de; a: un, o; without: fără; half: jumătate; shrimp: creveți; coleslaw: salată de varză; pineapple juice: suc de ananas
    one: unu; two: doi, două; three: trei; glass: pahar; cup: cană, ceașcă; slice: felie, felii; bread: pâine; rice: orez; chicken: pui; cheese: brânză, cașcaval; potato: cartof, cartofi; salad: salată; soup: supă, ciorbă; coffee: cafea; tea: ceai; egg: ou, ouă
    the: am mâncat, am băut, am avut, azi, ieri, la micul dejun, micul dejun, prânz, la prânz, cină, la cină, fiert, fiartă, fierte, prăjit, prăjită, la grătar, puțin; and: dar, apoi; or: sau; only: doar, numai; this is: este, era, erau, a fost; add: adaugă, plus; instead of: în loc de; half: jumătate de, jumate; one and a half: unu și jumătate
    four: patru; five: cinci; ten: zece; grams: grame, gram; piece: bucată, bucăți; plate: farfurie; bowl: bol, castron; tbsp: lingură; tsp: linguriță; small: mic, mică; large: mare
    egg: ou; eggs: ouă; milk: lapte; yogurt: iaurt; butter: unt; cheese: telemea; polenta: mămăligă; stuffed cabbage: sarmale, sarma; pasta: paste, spaghete; french fries: cartofi prăjiți; mashed potatoes: piure; beef: carne, vită, carne de vită; pork: porc, carne de porc; meatball: chiftele, mici; ham: șuncă; sausage: cârnat, cârnați; fish: pește; salmon: somon; apple: măr, mere; banana: banană; orange: portocală; tomato: roșie, roșii; cucumber: castravete, castraveți; vegetables: legume; honey: miere; jam: gem, dulceață; sugar: zahăr; chocolate: ciocolată; ice cream: înghețată; cake: tort, prăjitură; water: apă; juice: suc; beer: bere; wine: vin; nuts: nuci
    hour: oră, ore; minutes: minut, minute; half an hour: jumătate de oră; running: alergare, alergat; walking: mers pe jos, plimbare, mers; cycling: bicicletă; swimming: înot, înotat; strength training: sală, fitness; football: fotbal`,
  sk: `
    and: a; with: s, so; without: bez; half: pol, polovica; taco: tacos; shrimp: krevetami; coleslaw: šalát coleslaw; pineapple juice: ananásový džús; cycling: na bicykli, bicykel
    one: jeden, jedna, jedno; two: dva, dve; three: tri; glass: pohár; cup: šálka; slice: plátok, krajec; bread: chlieb; rice: ryža; chicken: kura, kuracie; cheese: syr; potato: zemiak; salad: šalát; soup: polievka; coffee: káva; tea: čaj
    the: som, mal, mala, zjedol, zjedla, vypil, vypila, dnes, včera, na raňajky, raňajky, obed, večera, varený, varené, vyprážaný, trochu; and: ale, potom; or: alebo; only: len, iba; this is: to je, bolo, bol, bola; add: pridaj, pridať, plus; instead of: namiesto; half: polovicu; four: štyri; five: päť; grams: gramov, gram; piece: kus, kusy, ks; plate: tanier
    egg: vajce, vajíčko; eggs: vajcia, vajíčka; milk: mlieko; yogurt: jogurt; butter: maslo; bread roll: rožok, žemľa; dumplings: halušky, pirohy; goulash: guláš; schnitzel: rezeň; pasta: cestoviny, špagety; french fries: hranolky; beef: hovädzie, mäso; pork: bravčové; ham: šunka; sausage: párok, klobása; fish: ryba; apple: jablko; banana: banán; orange: pomaranč; tomato: paradajka, paradajky; cucumber: uhorka; vegetables: zelenina; honey: med; sugar: cukor; chocolate: čokoláda; ice cream: zmrzlina; cake: torta, koláč; water: voda; juice: džús; beer: pivo; wine: víno; nuts: orechy
    hour: hodina, hodiny, hodín, hodinu; minutes: minúta, minút, minúty; half an hour: pol hodiny, polhodina; running: beh, behal, behala, behanie; walking: chôdza, prechádzka, chodil; cycling: bicyklovanie; swimming: plávanie, plával, plávala; strength training: posilňovňa, fitko; football: futbal`,
  sl: `
    and: in; with: s, z; without: brez; half: pol, polovica; taco: takosa; shrimp: kozicami; coleslaw: zeljna solata; pineapple juice: ananasov sok; cycling: kolesarjenja
    one: en, ena, eno; two: dva, dve; three: tri; glass: kozarec; cup: skodelica; slice: rezina; bread: kruh; rice: riž; chicken: piščanec; cheese: sir; potato: krompir; salad: solata; soup: juha; coffee: kava; tea: čaj; egg: jajce, jajca
    the: jedel, jedla, pil, pila, danes, včeraj, zajtrk, za zajtrk, kosilo, za kosilo, večerja, kuhano, kuhana, pečeno, malo; and: ampak, potem; or: ali; only: samo; this is: to je, bilo je; add: dodaj, plus; instead of: namesto; half: polovico; four: štiri; five: pet; grams: gramov, gram; piece: kos, kosa, kosi; plate: krožnik
    milk: mleko; yogurt: jogurt; butter: maslo; bread roll: žemlja, štručka; pasta: testenine, špageti; french fries: pomfri; beef: govedina, meso; pork: svinjina; schnitzel: zrezek, dunajski zrezek; ham: šunka; sausage: klobasa; borek: burek; fish: riba; apple: jabolko; banana: banana; orange: pomaranča; tomato: paradižnik; cucumber: kumara; vegetables: zelenjava; honey: med; sugar: sladkor; chocolate: čokolada; ice cream: sladoled; cake: torta, potica; water: voda; juice: sok; beer: pivo; wine: vino; nuts: orehi
    hour: ura, uro, ure; minutes: minut, minuta, minute; half an hour: pol ure; running: tek, tekel, tekla; walking: hoja, sprehod, hodil, hodila; cycling: kolo, kolesarjenje; swimming: plavanje, plaval, plavala; strength training: fitnes; football: nogomet; hiking: pohod`,
  sr: `
    and: и; with: са; without: без; half: пола, половина; taco: такоса; shrimp: шкампима; coleslaw: купус салата; pineapple juice: сок од ананаса; cycling: вожње бицикла, бицикл
    one: један, једна, једно; two: два, две; three: три; glass: чаша; cup: шоља; slice: кришка, парче; bread: хлеб; rice: пиринач; chicken: пилетина; cheese: сир; potato: кромпир; salad: салата; soup: супа, чорба; coffee: кафа; tea: чај; egg: јаје, јаја
    the: јео, јела, пио, пила, данас, јуче, доручак, за доручак, ручак, за ручак, вечера, за вечеру, кувано, кувана, печено, мало; and: али, па; or: или; only: само; this is: то је, било је; add: додај, плус; instead of: уместо; half: половину; four: четири; five: пет; grams: грама, грам; piece: комад, комада; plate: тањир
    milk: млеко; yogurt: јогурт; butter: путер; borek: бурек, пита; kebab: ћевапи, ћевапчићи; burger: пљескавица; stuffed cabbage: сарма; bean stew: пасуљ; pasta: тестенина, шпагете; french fries: помфрит; beef: месо, јунетина; pork: свињетина; ham: шунка; sausage: кобасица, виршла; fish: риба; apple: јабука; banana: банана; orange: поморанџа; tomato: парадајз; cucumber: краставац; vegetables: поврће; honey: мед; sugar: шећер; chocolate: чоколада; ice cream: сладолед; cake: торта, колач; water: вода; juice: сок; beer: пиво; wine: вино; nuts: ораси
    hour: сат, сата, сати; minutes: минут, минута; half an hour: пола сата; running: трчање, трчао, трчала; walking: шетња, ходање, шетао, шетала; swimming: пливање, пливао, пливала; strength training: теретана, тренинг; football: фудбал; km: км, километара`,
  sv: `
    and: och; with: med; without: utan; half: halv, hälften; taco: tacos; shrimp: räkor; coleslaw: kålsallad; pineapple juice: ananasjuice
    a: en, ett; two: två; three: tre; glass: glas; cup: kopp; slice: skiva; bread: bröd; rice: ris; chicken: kyckling; cheese: ost; potato: potatis; salad: sallad; soup: soppa; coffee: kaffe; tea: te
    the: jag, åt, ätit, drack, idag, igår, frukost, till frukost, lunch, middag, kokt, kokta, stekt, grillad, lite; and: men, sedan, plus; or: eller; of: av; only: bara, endast; this is: det var, det är; add: lägg till; instead of: istället för, i stället för; half: halva
    four: fyra; five: fem; ten: tio; piece: styck, bit; bowl: skål; plate: tallrik; tbsp: matsked, msk; tsp: tesked, tsk; can: burk; small: liten, litet; large: stor, stort; one and a half: en och en halv
    egg: ägg; milk: mjölk; yogurt: yoghurt, filmjölk, fil; butter: smör; peanut butter: jordnötssmör; sandwich: smörgås; bread: macka, smörgåsar, mackor; crispbread: knäckebröd; pasta: pasta, spaghetti; meatball: köttbulle, köttbullar; mashed potatoes: potatismos, mos; french fries: pommes, pommes frites; beef: kött, nötkött; pork: fläsk; ham: skinka; sausage: korv, falukorv; fish: fisk; salmon: lax; shrimp: räka
    apple: äpple, äpplen; banana: banan; orange: apelsin; tomato: tomat; cucumber: gurka; vegetables: grönsaker; porridge: havregrynsgröt, gröt; pancake: pannkaka, pannkakor; jam: sylt, lingonsylt; honey: honung; sugar: socker; chocolate: choklad; ice cream: glass; cinnamon roll: kanelbulle, bulle; cake: tårta, kaka; water: vatten; juice: juice; beer: öl; wine: vin; nuts: nötter
    hour: timme, timmar; minutes: minut, minuter; half an hour: halvtimme, en halvtimme; running: sprang, löpning, löpa, springa; walking: promenad, promenerade, gick; cycling: cykla, cyklade, cykling; swimming: simma, simmade; strength training: gym, styrketräning; football: fotboll; skiing: skidor
    fruit salad: fruktsallad; scoop: kula, kulor`,
  th: `
    and: และ; with: กับ; without: ไม่ใส่; half: ครึ่ง; piece: ชิ้น; shrimp taco: ทาโก้กุ้ง; coleslaw: สลัดกะหล่ำปลี; pineapple juice: น้ำสับปะรด
    one: หนึ่ง; two: สอง; three: สาม; glass: แก้ว; cup: ถ้วย; slice: แผ่น; bread: ขนมปัง; rice: ข้าว; fried rice: ข้าวผัด; pad thai: ผัดไทย; chicken: ไก่; cheese: ชีส; potato: มันฝรั่ง; salad: สลัด; soup: ซุป, ต้ม; coffee: กาแฟ; tea: ชา; egg: ไข่, ฟอง
    the: ฉัน, ผม, กิน, ดื่ม, วันนี้, เมื่อวาน, มื้อเช้า, มื้อเที่ยง, มื้อเย็น, ทอด, ย่าง, ต้ม; and: แล้วก็; only: แค่; add: เพิ่ม; without: ไม่เอา; half: ครึ่งเดียว; four: สี่; five: ห้า; plate: จาน; bowl: ชาม; piece: ลูก, ใบ, ไม้
    egg: ไข่ต้ม, ไข่ไก่; fried egg: ไข่ดาว; omelette: ไข่เจียว; milk: นม; fried chicken: ไก่ทอด; rice bowl with meat: ข้าวมันไก่, ข้าวกะเพรา, ผัดกะเพรา, กะเพราหมูสับ, ข้าวหมูแดง; soup: ต้มยำ, ต้มยำกุ้ง; curry: แกงเขียวหวาน, แกง; noodle soup: ก๋วยเตี๋ยว; coleslaw: ส้มตำ; sticky rice: ข้าวเหนียว; rice: ข้าวสวย, ข้าวเปล่า, ข้าวเหนียว; pork: หมู; beef: เนื้อ; fish: ปลา; shrimp: กุ้ง; satay: หมูปิ้ง, สะเต๊ะ; vegetables: ผัก; banana: กล้วย; mango: มะม่วง; orange: ส้ม; apple: แอปเปิ้ล; watermelon: แตงโม; sugar: น้ำตาล; ice cream: ไอศกรีม; iced tea: ชาเย็น; water: น้ำ, น้ำเปล่า; beer: เบียร์
    hour: ชั่วโมง; minutes: นาที; half an hour: ครึ่งชั่วโมง; running: วิ่ง; walking: เดิน; cycling: ปั่นจักรยาน; swimming: ว่ายน้ำ; strength training: ยกน้ำหนัก, ฟิตเนส; football: ฟุตบอล; badminton: แบดมินตัน; km: กม, กิโลเมตร`,
  tr: `
    and: ve, ile, artı, sonra, ama, bir de; with: yanında, üstüne, üzerine; a: bir; or: veya, ya da; only: sadece, yalnızca
    without: olmadan, yok, hariç, değil, çıkar, yoktu; instead of: yerine
    this is: bu, idi, vardı, oldu, aslında; add: ekle, ekleyin, ilave; replace: değiştir
    the: bugün, dün, kahvaltı, kahvaltıda, öğle, öğlen, öğle yemeği, akşam, akşam yemeği, ben, yedim, içtim, yemek, lütfen, teşekkürler, ızgara, haşlanmış, kızarmış, taze, sade, şekersiz, sıcak, soğuk, biraz, az, bütün, tane, adet, yaptım
    half: yarım, yarısı, yarısını, yarı; quarter: çeyrek; double: iki kat, iki katı, duble; and a half: buçuk; one and a half: bir buçuk
    one: bir; two: iki; three: üç; four: dört; five: beş; six: altı; seven: yedi; eight: sekiz; nine: dokuz; ten: on; hundred: yüz
    grams: gram, gr; kilo: kilo; litre: litre; glass: bardak, su bardağı, kadeh; cup: fincan, kupa; bowl: kase; plate: tabak; slice: dilim; portion: porsiyon; bottle: şişe; can: kutu; tbsp: yemek kaşığı, kaşık; tsp: çay kaşığı, tatlı kaşığı; handful: avuç; small: küçük; large: büyük
    egg: yumurta, haşlanmış yumurta; fried egg: sahanda yumurta; omelette: omlet; cheese omelette: peynirli omlet; shakshuka: menemen; milk: süt; yogurt: yoğurt; cheese: peynir, kaşar; feta: beyaz peynir; butter: tereyağı; cream: kaymak, krema; ayran: ayran
    bread: ekmek, tost ekmeği; cheese sandwich: tost, kaşarlı tost; sandwich: sandviç; wholegrain bread: tam buğday ekmeği; sesame ring: simit; turnover: poğaça; borek: börek, su böreği; meat flatbread: lahmacun; pizza: pide; flatbread: lavaş, bazlama
    rice: pilav, pirinç; bulgur: bulgur, bulgur pilavı; pasta: makarna; dumplings: mantı; white bean stew: kuru fasulye; green beans: taze fasulye; chickpeas: nohut; lentils: mercimek; lentil soup: mercimek çorbası, ezogelin; soup: çorba; chicken soup: tavuk çorbası; stuffed vegetables: dolma, sarma, yaprak sarma
    chicken: tavuk, tavuk göğsü, piliç; beef: et, dana, biftek; ground beef: kıyma; lamb: kuzu; meatball: köfte; kebab: döner, kebap, adana, dürüm; kebab with yogurt: iskender; sausage: sucuk, sosis; fish: balık, levrek, çipura; salmon: somon; tuna: ton balığı
    potato: patates; french fries: patates kızartması, kızartma; mashed potatoes: patates püresi; salad: salata, çoban salata; tomato: domates; cucumber: salatalık; onion: soğan; carrot: havuç; bell pepper: biber; eggplant: patlıcan; spinach: ıspanak; vegetables: sebze; olives: zeytin; olive oil: zeytinyağı
    apple: elma; banana: muz; orange: portakal; pear: armut; grapes: üzüm; strawberries: çilek; watermelon: karpuz; fruit: meyve; walnuts: ceviz; almonds: badem; hazelnuts: fındık; nuts: kuruyemiş; honey: bal; jam: reçel; sugar: şeker
    chocolate: çikolata; ice cream: dondurma; cake: kek, pasta; baklava: baklava; rice pudding: sütlaç; cookie: kurabiye, bisküvi; coffee: kahve, türk kahvesi; latte: sütlü kahve; tea: çay; water: su; juice: meyve suyu; orange juice: portakal suyu; beer: bira; wine: şarap; cola: kola; burger: hamburger
    salt: tuz; pepper: karabiber; shrimp taco: karidesli tako; coleslaw: lahana salatası; pineapple juice: ananas suyu
    hour: saat; minutes: dakika, dk; half an hour: yarım saat; steps: adım
    running: koştum, koşu, koşmak; walking: yürüdüm, yürüyüş, yürümek; walking the dog: köpek gezdirdim, köpek gezdirme; cycling: bisiklet, bisiklete bindim; swimming: yüzdüm, yüzme, yüzmek; strength training: ağırlık, spor salonu, antrenman, fitness; football: futbol; basketball: basketbol; dancing: dans, dans ettim; cleaning: temizlik; gardening: bahçe işleri
    tomato sauce: domates sosu; tuna salad: ton balıklı salata; caesar salad: sezar salata
    greek yogurt: süzme yoğurt; cereal: mısır gevreği; muesli: müsli; croissant: kruvasan; baguette: baget; rye bread: çavdar ekmeği; cracker: kraker
    pancake: krep; goat cheese: keçi peyniri; margarine: margarin; fried rice: kızarmış pilav; baked potato: kumpir, fırında patates
    sweet potato: tatlı patates; potato chips: cips; chicken thigh: tavuk but, but; chicken wings: tavuk kanat, kanat; fried chicken: kızarmış tavuk
    chicken nuggets: tavuk nugget; salami: salam; bacon: pastırma; duck: ördek; liver: ciğer; smoked salmon: füme somon; fish fingers: balık kroket
    mackerel: uskumru; sardines: sardalya, hamsi; squid: kalamar; mussel: midye; caviar: havyar; peas: bezelye; beans: fasulye, barbunya
    mandarin: mandalina; grapefruit: greyfurt; peach: şeftali; plum: erik; apricot: kayısı; cherries: kiraz, vişne; pineapple: ananas; melon: kavun
    pomegranate: nar; fig: incir; raisins: kuru üzüm; dates: hurma; cabbage: lahana; sauerkraut: lahana turşusu; cauliflower: karnabahar; beetroot: pancar
    asparagus: kuşkonmaz; zucchini: kabak; corn: mısır; pumpkin: bal kabağı; pickles: turşu; broccoli: brokoli; pistachios: antep fıstığı
    peanuts: yer fıstığı, fıstık; cashews: kaju; sunflower seeds: çekirdek, ay çekirdeği; mayonnaise: mayonez; ketchup: ketçap; mustard: hardal
    chocolate spread: fındık kreması; candy: lokum; chocolate bar: çikolatalı gofret; doughnut: donut, lokma; cheesecake: san sebastian
    apple pie: elmalı turta; protein shake: protein tozu, protein içeceği; hot chocolate: sıcak çikolata; iced tea: soğuk çay; energy drink: enerji içeceği
    cappuccino: kapuçino; apple juice: elma suyu; spirits: rakı, votka, viski; white wine: beyaz şarap; cheese sandwich: peynirli tost
    ham sandwich: sucuklu tost, karışık tost; tuna sandwich: ton balıklı sandviç; cheeseburger: çizburger; spaghetti bolognese: bolonez, kıymalı makarna
    chicken soup: tavuk suyu çorbası; tomato soup: domates çorbası; pumpkin soup: kabak çorbası; fish soup: balık çorbası; potato salad: patates salatası
    potato gratin: patates graten; beef stew: etli güveç, güveç, tas kebabı; sweet and sour chicken: ekşi tatlı tavuk; quiche: kiş
    curry: köri, körili tavuk; fried fish: balık tava; spring roll: çin böreği; coconut: hindistan cevizi; cheese omelette: kaşarlı omlet
    treadmill: koşu bandı; stationary bike: kondisyon bisikleti; elliptical: eliptik
    scoop: top; bulgur: mercimek köftesi, kısır; moussaka: karnıyarık, musakka; green beans: zeytinyağlı fasulye`,
  uk: `
    and: і, й, та; with: з, із; without: без; half: половина, пів; taco: тако; shrimp: креветками; coleslaw: салат коул-слоу; pineapple juice: ананасовий сік; cycling: на велосипеді
    one: один, одна, одне; two: два, дві; three: три; glass: склянка; cup: чашка; slice: шматок, скибка; bread: хліб; rice: рис; chicken: курка; cheese: сир; potato: картопля; salad: салат; soup: суп; coffee: кава; tea: чай; egg: яйце, яйця, яєць
    the: я, з'їв, з'їла, їв, їла, випив, випила, сьогодні, вчора, на сніданок, сніданок, обід, на обід, вечеря, на вечерю, смажений, смажена, варений, варені, трохи; and: але, потім; or: або; only: тільки, лише; this is: це, було, була, був; add: додай, додати, плюс; instead of: замість; half: половину, половинка; one and a half: півтори, півтора; without: не, немає
    four: чотири; five: п'ять; ten: десять; grams: грам, грамів; litre: літр; glass: стакан, келих; piece: шт, штуки, штук; bowl: миска; plate: тарілка; tbsp: ложка, столова ложка; small: маленький, маленька; large: великий, велика
    egg: яйце; eggs: яйця, яєць; milk: молоко; yogurt: йогурт; kefir: кефір; cottage cheese: сир кисломолочний, творог; butter: масло; sour cream: сметана; borscht: борщ; dumplings: вареники, пельмені; pasta: макарони, паста, локшина; buckwheat: гречка; oatmeal: вівсянка; mashed potatoes: пюре; chicken: курячий, куркою; beef: м'ясо, яловичина; pork: свинина; beef patty: котлета; sausage: ковбаса, сосиска; ham: шинка; fish: риба; pork fat: сало; stuffed cabbage: голубці; cottage cheese pancake: сирники; pancake: млинці, деруни
    apple: яблуко; banana: банан; orange: апельсин; tomato: помідор; cucumber: огірок; vegetables: овочі; honey: мед; jam: варення; sugar: цукор; chocolate: шоколад; ice cream: морозиво; cake: торт; cookie: печиво; water: вода; juice: сік; beer: пиво; wine: вино; nuts: горіхи
    hour: година, години, годин, годину; minutes: хвилина, хвилин, хвилини; half an hour: пів години, півгодини; running: біг, бігав, бігала, пробіжка; walking: ходьба, гуляв, гуляла, прогулянка, пішки; cycling: велосипед; swimming: плавання, плавав, плавала; strength training: тренування, спортзал, тренажерний зал; football: футбол; cleaning: прибирання; km: км, кілометр, кілометрів`,
  vi: `
    and: và; with: với; without: không; half: nửa; shrimp taco: taco tôm; coleslaw: salad bắp cải; pineapple juice: nước ép dứa
    one: một; two: hai; three: ba; glass: ly, cốc; cup: tách; bowl: bát, tô; slice: lát; bread: bánh mì; rice: cơm; pho: phở; chicken: gà; cheese: phô mai; potato: khoai tây; salad: salad; soup: súp, canh; coffee: cà phê; tea: trà; egg: trứng, quả trứng
    the: tôi, ăn, uống, đã, hôm nay, hôm qua, sáng, bữa sáng, trưa, bữa trưa, tối, bữa tối, luộc, chiên, nướng, một ít; and: rồi, nhưng, cùng; or: hoặc; only: chỉ; this is: là, đó là; add: thêm; instead of: thay vì, thay cho; half: một nửa, nửa; without: bỏ, không có
    four: bốn; five: năm; ten: mười; plate: đĩa, dĩa; piece: quả, trái, cái, miếng, chiếc; can: lon; bottle: chai; small: nhỏ; large: lớn
    egg: trứng gà; fried egg: trứng ốp la, trứng chiên; milk: sữa; pho: phở bò, phở gà; ramen: bún bò, bún bò huế, mì, hủ tiếu, bún riêu; ham sandwich: bánh mì thịt, bánh mì kẹp thịt; rice bowl with meat: cơm tấm, cơm tấm sườn, cơm sườn, bún chả, bún thịt nướng, cơm gà; fried rice: cơm chiên, cơm rang; spring roll: chả giò, nem rán, gỏi cuốn; beef: thịt bò, bò; pork: thịt heo, thịt lợn, thịt; fish: cá; shrimp: tôm; tofu: đậu hũ, đậu phụ; vegetables: rau, rau luộc; apple: táo; banana: chuối; orange: cam; mango: xoài; watermelon: dưa hấu; sugar: đường; ice cream: kem; water: nước; coffee: cà phê đen; flavoured latte: cà phê sữa, cà phê sữa đá; orange juice: nước cam; beer: bia
    hour: giờ, tiếng; minutes: phút; half an hour: nửa tiếng, nửa giờ; running: chạy bộ, chạy; walking: đi bộ; cycling: đạp xe; swimming: bơi, bơi lội; strength training: tập gym, tập tạ; football: đá bóng, bóng đá; badminton: cầu lông`,
  hi: `
    and: और, व, फिर, लेकिन; with: के साथ, साथ, वाली, वाला, में; of: की, का, के; or: या; only: सिर्फ, केवल, बस
    without: नहीं, मत, हटाओ, हटा दो; instead of: की जगह, के बजाय; this is: यह, है, था, थी, थे, हैं; add: जोड़ो, जोड़ें, और जोड़ो
    the: आज, कल, नाश्ता, नाश्ते में, दोपहर, रात, खाना, मैंने, खाया, खाई, खाए, पिया, पी, किया, थोड़ा, थोड़ी, उबला, उबले, उबली, गरम, ताज़ा, कृपया, बिना चीनी, बिना चीनी के, पैदल
    half: आधा, आधी, आधे; quarter: चौथाई; double: दोगुना, डबल; one and a half: डेढ़; one: एक; two: दो; three: तीन; four: चार; five: पांच, पाँच; six: छह; seven: सात; eight: आठ; ten: दस; hundred: सौ
    grams: ग्राम; cup: कप; glass: गिलास, ग्लास; bowl: कटोरी, कटोरा; plate: प्लेट, थाली; piece: टुकड़ा, पीस; slice: स्लाइस; tbsp: चम्मच, बड़ा चम्मच; handful: मुट्ठी; small: छोटा, छोटी; large: बड़ा, बड़ी
    egg: अंडा; eggs: अंडे; omelette: आमलेट, ऑमलेट; milk: दूध; yogurt: दही; raita: रायता; lassi: लस्सी, छाछ; cheese: चीज़; paneer: पनीर; paneer curry: पनीर की सब्जी, पालक पनीर, शाही पनीर, मटर पनीर, पनीर सब्जी; butter: मक्खन, घी
    roti: रोटी, चपाती, फुल्का; paratha: पराठा, परांठा, आलू पराठा; naan: नान; bread: ब्रेड, टोस्ट; rice: चावल, भात; pilaf: पुलाव, बिरयानी, चिकन बिरयानी; khichdi: खिचड़ी; poha: पोहा, उपमा; idli: इडली; dosa: डोसा, मसाला डोसा; sambar: सांभर, सांबर; noodles: नूडल्स; oats: ओट्स
    dal: दाल, दाल तड़का; rajma: राजमा, छोले, चना मसाला, चने; vegetable curry: सब्जी, सब्ज़ी, आलू गोभी, भिंडी; chicken: चिकन; chicken curry: चिकन करी, बटर चिकन; fish: मछली; lamb: मटन; potato: आलू; tomato: टमाटर; cucumber: खीरा; onion: प्याज, प्याज़; salad: सलाद; soup: सूप
    samosa: समोसा; pakora: पकोड़ा, पकोड़े, पकौड़े; apple: सेब; banana: केला, केले; mango: आम; orange: संतरा; grapes: अंगूर; watermelon: तरबूज; fruit: फल; almonds: बादाम; nuts: मेवे; peanuts: मूंगफली; honey: शहद; sugar: चीनी, शक्कर; biscuit: बिस्कुट; gulab jamun: गुलाब जामुन; rice pudding: खीर
    tea: चाय; coffee: कॉफी, कॉफ़ी; water: पानी; juice: जूस, रस; lemon: नींबू; salt: नमक
    hour: घंटा, घंटे; minutes: मिनट; half an hour: आधा घंटा, आधे घंटे; steps: कदम; running: दौड़, दौड़ा, दौड़ी, दौड़ना; walking: पैदल चला, पैदल चली, टहलना, सैर, टहला, चला, चलना; cycling: साइकिल, साइकिल चलाई; swimming: तैराकी, तैरना; yoga: योग, योगा; strength training: जिम, कसरत, व्यायाम; cricket: क्रिकेट; football: फुटबॉल; badminton: बैडमिंटन; dancing: डांस, नृत्य; cleaning: सफाई; km: किमी, किलोमीटर
    butter: बटर; vegetable curry: आलू की सब्जी, आलू सब्जी`,
};

/** Pairs of somebody's word and its English one. */
export const smallWordsOf = language =>
  (WORDS[language] ?? '')
    .split(/;|\n/)
    .filter(entry => entry.trim())
    .flatMap(entry => {
      const [english, words] = entry.split(':');
      return words.split(',').map(word => [word.trim(), english.trim()]);
    });
