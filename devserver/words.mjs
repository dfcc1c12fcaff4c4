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
    pretzel: Brezel, Breze; muesli: Müsli; oats: Haferflocken; oatmeal: Haferbrei; rice: Reis; pasta: Nudeln, Pasta, Spaghetti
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
    football: Fußball; gardening: Gartenarbeit; cleaning: putzen, geputzt, Hausarbeit; skiing: Ski; climbing: klettern`,
  es: `
    and: y, e, además, también; with: con, en; after: después de, antes de; only: solo, sólo; of: de, del, al, a la, a las, a los; or: o
    a: un, una, unos, unas; the: el, la, los, las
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
    strength training: pesas, gimnasio; football: fútbol; tennis: tenis; gardening: jardinería; cleaning: limpiar, limpieza; skiing: esquí
    climbing: escalada`,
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
    cleaning: ménage; skiing: ski; climbing: escalade`,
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
    beef patty: котлета; sausage: сосиска, колбаса, сосиски; ham: ветчина; fish: рыба; salmon: лосось, сёмга; tuna: тунец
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
    swimming: плавал, плавала, бассейн; dancing: танцевал, танцевала; strength training: силовая, тренировка, тренажёрный зал, качалка
    football: футбол; tennis: теннис; cleaning: уборка; gardening: работа в саду; skiing: лыжи; hiking: поход`,
  ja: `
    and: と, や, それと, および; with: に, を, が, は, も; of: の; a: 一つ, ひとつ, 1つ; or: または, か; only: だけ, しか
    without: なし, 抜き, ぬき, 無し, 除いて; instead of: ではなく, じゃなくて, の代わりに, のかわりに
    this is: これは, です, でした, だった; add: 追加, 足して, プラス
    half: 半分, 半, 半分の; double: 2倍, 倍, 二倍; third: 三分の一; quarter: 四分の一
    one: 一; two: 二, 二つ, ふたつ; three: 三, 三つ, みっつ; four: 四; five: 五; hundred: 百
    cup: カップ; glass: グラス; bowl: 丼, お椀, 膳, 皿; slice: 枚, 切れ; piece: 個, 本, つ, 匹, こ, 貫; bottle: 瓶; can: 缶
    tbsp: 大さじ; tsp: 小さじ; portion: 人前, 人分, 杯, 杯分; small: 小; large: 大盛り, 大盛
    the: 今日, 昨日, 食べた, 食べました, 飲んだ, 飲みました, 朝食, 昼食, 夕食, 朝ごはん, 昼ごはん, 晩ごはん, お, 少し, くらい, ぐらい, 約, 残した, 残しました, して, ください, した, しました
    egg: 卵, 玉子, たまご, ゆで卵; fried egg: 目玉焼き; omelette: オムレツ, 卵焼き; milk: 牛乳, ミルク; yogurt: ヨーグルト; cheese: チーズ
    butter: バター; bread: パン, 食パン, トースト; rice: ご飯, ごはん, 白米, ライス; rice ball: おにぎり; fried rice: チャーハン, 炒飯
    curry rice: カレーライス, カレー; ramen: ラーメン; noodles: うどん, そば, 焼きそば; pasta: パスタ, スパゲッティ, スパゲティ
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
    walking the dog: 犬の散歩; strength training: 筋トレ, ジム; stretching: ストレッチ; football: サッカー; tennis: テニス; golf: ゴルフ; baseball: 野球; cleaning: 掃除; hiking: 登山`,
  af: `
    and: en; with: met; without: sonder; half: helfte; shrimp taco: garnale-taco’s; coleslaw: slaai; pineapple juice: pynappelsap
    a: ’n; one: een; two: twee; three: drie; glass: glas; cup: koppie; slice: sny; bread: brood; rice: rys; chicken: hoender; cheese: kaas; potato: aartappel; salad: slaai; soup: sop; coffee: koffie; tea: tee`,
  ar: `
    and: و; with: مع; without: بدون; half: نصف; shrimp taco: تاكو روبيان; coleslaw: كولسلو; pineapple juice: عصير أناناس; cycling: ركوب دراجة, دراجة
    one: واحد; two: اثنان; three: ثلاثة; glass: كوب, كأس; cup: فنجان; slice: شريحة; bread: خبز; rice: أرز, رز; chicken: دجاج; cheese: جبن, جبنة; potato: بطاطس; salad: سلطة; soup: حساء, شوربة; coffee: قهوة; tea: شاي`,
  bg: `
    and: и; with: с, със; without: без; half: половин; taco: тако; shrimp: скариди; coleslaw: салата коулслоу; pineapple juice: сок от ананас
    one: един, една, едно; two: две, два; three: три; glass: чаша; slice: филия, парче; bread: хляб; rice: ориз; chicken: пиле, пилешко; cheese: сирене, кашкавал; potato: картоф; salad: салата; soup: супа; coffee: кафе; tea: чай`,
  cs: `
    and: a; with: s, se; without: bez; half: půl, polovina; taco: tacos; shrimp: krevetami; coleslaw: zelný salát; pineapple juice: ananasový džus; cycling: na kole
    one: jeden, jedna, jedno; two: dva, dvě; three: tři; glass: sklenice; cup: hrnek, šálek; slice: plátek, krajíc; bread: chléb, chleba; rice: rýže; chicken: kuře, kuřecí; cheese: sýr; potato: brambor; salad: salát; soup: polévka; coffee: káva; tea: čaj`,
  da: `
    and: og; with: med; without: uden; half: halv, halvdelen; shrimp taco: reje-tacos; coleslaw: kålsalat; pineapple juice: ananasjuice
    a: en, et; two: to; three: tre; glass: glas; cup: kop; slice: skive; bread: brød; rice: ris; chicken: kylling; cheese: ost; potato: kartoffel; salad: salat; soup: suppe; coffee: kaffe; tea: te`,
  el: `
    and: και; with: με; without: χωρίς; half: μισό, μισή; taco: tacos; shrimp: γαρίδες; coleslaw: σαλάτα coleslaw; pineapple juice: χυμό ανανά, χυμός ανανά
    a: ένα, ένας, μία; two: δύο, δυο; three: τρία, τρεις; glass: ποτήρι; cup: φλιτζάνι; slice: φέτα, φέτες; bread: ψωμί; rice: ρύζι; chicken: κοτόπουλο; cheese: τυρί; potato: πατάτα, πατάτες; salad: σαλάτα; soup: σούπα; coffee: καφές, καφέ; tea: τσάι`,
  et: `
    and: ja; with: koos; without: ilma; half: pool; shrimp taco: krevetitacot; coleslaw: kapsasalatiga; pineapple juice: ananassimahl; cycling: rattasõitu
    one: üks; two: kaks; three: kolm; glass: klaas, klaasi; cup: tass; slice: viil, viilu; bread: leib, sai; rice: riis, riisi; chicken: kana; cheese: juust, juustu; potato: kartul; salad: salat; soup: supp; coffee: kohv, kohvi; tea: tee; egg: muna`,
  fi: `
    and: ja, sekä; with: kanssa; without: ilman; half: puoli, puolet; shrimp taco: katkaraputacoa; coleslaw: coleslaw’ta; pineapple juice: ananasmehua; cycling: pyöräilyä
    one: yksi; two: kaksi; three: kolme; glass: lasi, lasillinen; cup: kuppi; slice: viipale, siivu; bread: leipä, leipää; rice: riisi, riisiä; chicken: kana, kanaa; cheese: juusto, juustoa; potato: peruna, perunaa; salad: salaatti; soup: keitto; coffee: kahvi, kahvia; tea: tee, teetä; egg: muna, munaa; milk: maito, maitoa`,
  he: `
    and: ו; with: עם; without: בלי, ללא; half: חצי; shrimp taco: טאקו שרימפס; coleslaw: סלט כרוב; pineapple juice: מיץ אננס; minutes: דקות, דקה; hour: שעה, שעות; cycling: רכיבה
    one: אחד, אחת; two: שני, שתי, שתיים; three: שלוש, שלושה; glass: כוס; slice: פרוסה, פרוסות; bread: לחם; rice: אורז; chicken: עוף; cheese: גבינה; potato: תפוח אדמה; salad: סלט; soup: מרק; coffee: קפה; tea: תה`,
  hu: `
    and: és; without: nélkül; half: fél; shrimp taco: garnélás taco; coleslaw: káposztasalátával; pineapple juice: ananászlé
    a: egy; the: a, az; two: két, kettő; three: három; glass: pohár; cup: csésze; slice: szelet; bread: kenyér; rice: rizs; chicken: csirke; cheese: sajt; potato: krumpli, burgonya; salad: saláta; soup: leves; coffee: kávé; tea: tea; egg: tojás`,
  id: `
    and: dan; with: dengan; without: tanpa; half: setengah; shrimp taco: taco udang; coleslaw: salad kol; pineapple juice: jus nanas
    a: sebuah, sebutir; one: satu; two: dua; three: tiga; glass: gelas; cup: cangkir; slice: potong, iris; bread: roti; rice: nasi; chicken: ayam; cheese: keju; potato: kentang; salad: salad; soup: sup; coffee: kopi; tea: teh; fried rice: nasi goreng`,
  it: `
    and: e, ed; with: con; of: di, d, del, della, al, alla; a: un, una, uno; without: senza; half: mezzo, mezza, metà; shrimp taco: tacos di gamberi; coleslaw: insalata di cavolo; pineapple juice: succo d’ananas; cycling: bicicletta
    the: il, la, lo, i, gli, le; two: due; three: tre; glass: bicchiere; cup: tazza; slice: fetta; bread: pane; rice: riso; chicken: pollo; cheese: formaggio; potato: patata, patate; salad: insalata; soup: zuppa, minestra; tomato: pomodoro, pomodori; carbonara: spaghetti alla carbonara, pasta alla carbonara; coffee: caffè; tea: tè; egg: uovo, uova`,
  ko: `
    and: 와, 과, 하고; with: 랑, 을, 를; without: 없이, 빼고; half: 반, 절반; piece: 개; shrimp taco: 새우 타코; coleslaw: 코울슬로; pineapple juice: 파인애플 주스; cycling: 자전거
    one: 한; two: 두; three: 세; glass: 잔, 컵; slice: 조각, 장; bread: 빵; rice: 밥; chicken: 닭고기, 치킨; cheese: 치즈; potato: 감자; salad: 샐러드; soup: 국, 수프; coffee: 커피; tea: 차; egg: 계란, 달걀`,
  lt: `
    and: ir; with: su; without: be; half: pusė; taco: takai; shrimp: krevetėmis; coleslaw: kopūstų salotomis; pineapple juice: ananasų sultys; cycling: važiavau dviračiu, dviračiu
    one: vienas, viena; two: du, dvi; three: trys; glass: stiklinė; cup: puodelis; slice: riekė; bread: duona; rice: ryžiai; chicken: vištiena; cheese: sūris; potato: bulvė, bulvės; salad: salotos; soup: sriuba; coffee: kava; tea: arbata; egg: kiaušinis, kiaušiniai`,
  lv: `
    and: un; with: ar; without: bez; half: puse; taco: tako; shrimp: garnelēm; coleslaw: kāpostu salātiem; pineapple juice: ananasu sula; cycling: velosipēdu
    one: viens, viena; two: divi, divas; three: trīs; glass: glāze; cup: tase; slice: šķēle; bread: maize; rice: rīsi; chicken: vista; cheese: siers; potato: kartupelis, kartupeļi; salad: salāti; soup: zupa; coffee: kafija; tea: tēja; egg: ola, olas`,
  ms: `
    and: dan; with: dengan; without: tanpa; half: separuh; shrimp taco: taco udang; pineapple juice: jus nanas
    a: sebiji, sebuah; one: satu; two: dua; three: tiga; glass: gelas; cup: cawan; slice: keping, hirisan; bread: roti; rice: nasi; chicken: ayam; cheese: keju; potato: kentang; salad: salad; soup: sup; coffee: kopi; tea: teh; egg: telur`,
  nl: `
    and: en; with: met; of: van; a: een; without: zonder; half: halve, helft; taco: taco’s; shrimp: garnalen; coleslaw: koolsla; pineapple juice: ananassap
    two: twee; three: drie; the: de, het; glass: glas; cup: kopje, kop; slice: snee, plak, boterham; bread: brood; rice: rijst; chicken: kip; cheese: kaas; potato: aardappel, aardappelen; french fries: friet, patat; salad: salade; soup: soep; coffee: koffie; tea: thee; egg: ei, eieren`,
  no: `
    and: og; with: med; without: uten; half: halv, halvparten; shrimp: reker; coleslaw: kålsalat; pineapple juice: ananasjuice
    a: en, et, ei; two: to; three: tre; glass: glass; cup: kopp; slice: skive; bread: brød; rice: ris; chicken: kylling; cheese: ost; potato: potet; salad: salat; soup: suppe; coffee: kaffe; tea: te`,
  pl: `
    and: i, oraz; with: z, ze; without: bez; half: pół, połowa; taco: tacos; shrimp: krewetkami; coleslaw: surówką, surówka; pineapple juice: sok ananasowy; cycling: jazdy na rowerze, rower
    one: jeden, jedna, jedno; two: dwa, dwie; three: trzy; glass: szklanka; cup: filiżanka, kubek; slice: kromka, plaster; bread: chleb; rice: ryż; chicken: kurczak; cheese: ser; potato: ziemniak; salad: sałatka; soup: zupa; coffee: kawa; tea: herbata; egg: jajko, jajka; butter: masło`,
  pt: `
    and: e; with: com; of: de, do, da; a: um, uma; without: sem; half: meio, meia, metade; shrimp taco: tacos de camarão; coleslaw: salada de couve, salada de repolho; pineapple juice: sumo de ananás, suco de abacaxi; cycling: bicicleta
    the: o, a, os, as; two: dois, duas; three: três; glass: copo; cup: xícara, chávena; slice: fatia; bread: pão; rice: arroz; chicken: frango; beans: feijão; cheese: queijo; potato: batata; salad: salada; soup: sopa; coffee: café; tea: chá; egg: ovo`,
  ro: `
    and: și; with: cu; of: de; a: un, o; without: fără; half: jumătate; shrimp: creveți; coleslaw: salată de varză; pineapple juice: suc de ananas
    one: unu; two: doi, două; three: trei; glass: pahar; cup: cană, ceașcă; slice: felie, felii; bread: pâine; rice: orez; chicken: pui; cheese: brânză, cașcaval; potato: cartof, cartofi; salad: salată; soup: supă, ciorbă; coffee: cafea; tea: ceai; egg: ou, ouă`,
  sk: `
    and: a; with: s, so; without: bez; half: pol, polovica; taco: tacos; shrimp: krevetami; coleslaw: šalát coleslaw; pineapple juice: ananásový džús; cycling: na bicykli, bicykel
    one: jeden, jedna, jedno; two: dva, dve; three: tri; glass: pohár; cup: šálka; slice: plátok, krajec; bread: chlieb; rice: ryža; chicken: kura, kuracie; cheese: syr; potato: zemiak; salad: šalát; soup: polievka; coffee: káva; tea: čaj`,
  sl: `
    and: in; with: s, z; without: brez; half: pol, polovica; taco: takosa; shrimp: kozicami; coleslaw: zeljna solata; pineapple juice: ananasov sok; cycling: kolesarjenja
    one: en, ena, eno; two: dva, dve; three: tri; glass: kozarec; cup: skodelica; slice: rezina; bread: kruh; rice: riž; chicken: piščanec; cheese: sir; potato: krompir; salad: solata; soup: juha; coffee: kava; tea: čaj; egg: jajce, jajca`,
  sr: `
    and: и; with: са; without: без; half: пола, половина; taco: такоса; shrimp: шкампима; coleslaw: купус салата; pineapple juice: сок од ананаса; cycling: вожње бицикла, бицикл
    one: један, једна, једно; two: два, две; three: три; glass: чаша; cup: шоља; slice: кришка, парче; bread: хлеб; rice: пиринач; chicken: пилетина; cheese: сир; potato: кромпир; salad: салата; soup: супа, чорба; coffee: кафа; tea: чај; egg: јаје, јаја`,
  sv: `
    and: och; with: med; without: utan; half: halv, hälften; taco: tacos; shrimp: räkor; coleslaw: kålsallad; pineapple juice: ananasjuice
    a: en, ett; two: två; three: tre; glass: glas; cup: kopp; slice: skiva; bread: bröd; rice: ris; chicken: kyckling; cheese: ost; potato: potatis; salad: sallad; soup: soppa; coffee: kaffe; tea: te`,
  th: `
    and: และ; with: กับ; without: ไม่ใส่; half: ครึ่ง; piece: ชิ้น; shrimp taco: ทาโก้กุ้ง; coleslaw: สลัดกะหล่ำปลี; pineapple juice: น้ำสับปะรด
    one: หนึ่ง; two: สอง; three: สาม; glass: แก้ว; cup: ถ้วย; slice: แผ่น; bread: ขนมปัง; rice: ข้าว; fried rice: ข้าวผัด; pad thai: ผัดไทย; chicken: ไก่; cheese: ชีส; potato: มันฝรั่ง; salad: สลัด; soup: ซุป, ต้ม; coffee: กาแฟ; tea: ชา; egg: ไข่, ฟอง`,
  tr: `
    and: ve; without: olmadan; half: yarım, yarısı; shrimp taco: karidesli tako; coleslaw: lahana salatası; pineapple juice: ananas suyu
    a: bir; two: iki; three: üç; glass: bardak; cup: fincan; slice: dilim; bread: ekmek; rice: pilav, pirinç; chicken: tavuk; cheese: peynir; potato: patates; salad: salata; soup: çorba; coffee: kahve; tea: çay; egg: yumurta`,
  uk: `
    and: і, й, та; with: з, із; without: без; half: половина, пів; taco: тако; shrimp: креветками; coleslaw: салат коул-слоу; pineapple juice: ананасовий сік; cycling: на велосипеді
    one: один, одна, одне; two: два, дві; three: три; glass: склянка; cup: чашка; slice: шматок, скибка; bread: хліб; rice: рис; chicken: курка; cheese: сир; potato: картопля; salad: салат; soup: суп; coffee: кава; tea: чай; egg: яйце, яйця, яєць`,
  vi: `
    and: và; with: với; without: không; half: nửa; shrimp taco: taco tôm; coleslaw: salad bắp cải; pineapple juice: nước ép dứa
    one: một; two: hai; three: ba; glass: ly, cốc; cup: tách; bowl: bát, tô; slice: lát; bread: bánh mì; rice: cơm; pho: phở; chicken: gà; cheese: phô mai; potato: khoai tây; salad: salad; soup: súp, canh; coffee: cà phê; tea: trà; egg: trứng, quả trứng`,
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
