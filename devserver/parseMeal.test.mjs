import { expect, it } from 'vitest';
import { foodsByName } from './foods.mjs';
import { parseMeal } from './parseMeal.mjs';
import { createDietaryTags } from './recognitionHandlers.mjs';

const describeItems = items =>
  items.map(({ name, amount, food }) => `${name} ${amount}${food.unit}`).join(', ') || 'none';

it.each([
  // Amounts
  ['en', 'two eggs burger fries coke', 'Eggs 100g, Burger 205g, Fries 120g, Coke 330ml'],
  ['en', 'chicken 200 g rice 100 g', 'Chicken 200g, Rice 100g'],
  ['en', '1 1/2 cups of milk and half an avocado', 'Milk 360ml, Avocado 75g'],
  ['en', 'a hundred grams of cheddar, sushi, 8 pieces', 'Cheddar 100g, Sushi 200g'],
  ['en', 'chilli for 4, ate 1 portion', 'Chilli 300g'],
  [
    'en',
    '12 inch pizza, pizza slices 3, 3 cheese cubes',
    'Pizza 300g, Pizza 321g, Cheese cubes 30g',
  ],
  ['en', '150 rice and 500 kcal of pizza', 'Rice 150g, Pizza 188g'],
  ['en', '2-3 cookies, 1-1/2 cups of milk', 'Cookies 45g, Milk 360ml'],
  ['en', '.5 l milk', 'Milk 500ml'],
  ['ar', '١٫٥ لتر حليب، ۲۵۰ غرام أرز', 'حليب 1500ml, أرز 250g'],
  ['de', '1’500 g Kartoffeln', 'Kartoffel 1500g'],
  ['en', '12:30 two eggs, toast at 4:15', 'Eggs 100g, Toast 60g'],
  ['en', 'around nine a sandwich, toast at 8', 'Sandwich 150g, Toast 60g'],
  ['ru', 'банан в 10', 'Банан 120g'],
  ['fr', 'un croissant à huit heures', 'Croissant 60g'],
  ['en', 'a pint of milk, 2 or 3 cookies', 'Milk 500ml, Cookies 45g'],
  ['es', 'una taza y media de arroz', 'Arroz 237g'],
  ['de', 'Bier 0,5 und anderthalb Liter Wasser', 'Bier 500ml, Wasser 1500ml'],
  ['it', 'un etto e mezzo di pane', 'Pane 150g'],
  ['pl', 'kromka chleba i pół litra kefiru', 'Chleb 30g, Kefir 500ml'],
  ['ru', 'полстакана кефира, гречка с маслом 200 г', 'Кефир 125ml, Гречка 200g, Масло 10g'],
  ['sr', '10 ћевапа', 'Ћевапи 300g'],
  ['zh', '二十五个饺子', '饺子 625g'],
  ['ja', 'クッキー3枚', 'クッキー 45g'],
  ['en', '2x banana, 2 pcs chicken', 'Banana 240g, Chicken 300g'],
  ['ru', 'банан х2', 'Банан 240g'],
  ['pt', '2 x-burger', 'X-burger 460g'],
  // Several foods without a word between them
  ['en', 'ham egg chips', 'Ham 50g, Egg 50g, Chips 120g'],
  ['de', 'Schnitzel Pommes', 'Schnitzel 180g, Pommes 120g'],
  ['pl', 'schabowy frytki', 'Schabowy 180g, Frytki 120g'],
  ['tr', 'tavuk pilav', 'Tavuk 150g, Pilav 180g'],
  // What is in a dish is less than a portion
  [
    'en',
    '3 chicken tacos with salsa, soup with noodles',
    'Chicken 30g, Tacos 300g, Salsa 30g, Soup 300g, Noodles 30g',
  ],
  ['en', '3 egg omlette with spinach', 'Omelette 150g, Spinach 30g'],
  ['en', 'chicken caesar salad', 'Caesar salad 285g'],
  ['en', 'tuna salad sandwich', 'Tuna salad 30g, Sandwich 120g'],
  ['en', 'wrap with greek salad, cup of crisps', 'Wrap 220g, Greek salad 390g, Crisps 45g'],
  ['en', 'fried eggs with sausage', 'Fried eggs 100g, Sausage 100g'],
  ['en', 'steak, chicken and leek pie', 'Steak 200g, Chicken 30g, Leek 30g, Pie 125g'],
  ['es', 'huevos fritos con patatas', 'Huevos fritos 100g, Patata 200g'],
  ['ru', 'вареники с картошкой 10 штук', 'Вареники 250g, Картошка 30g'],
  ['nl', 'koffie met melk', 'Koffie 200ml, Melk 30ml'],
  ['en', 'coffee with milk and orange juice', 'Coffee 200ml, Milk 30ml, Orange juice 250ml'],
  ['da', 'en skål havregryn med mælk', 'Havregryn 50g, Mælk 125ml'],
  // Words with another meaning
  ['es', 'un tercio de pizza', 'Pizza 100g'],
  ['it', 'pollo cotto, spaghetti alle vongole', 'Pollo cotto 150g, Spaghetti 80g, Vongole 120g'],
  ['pl', 'lody włoskie', 'Lody 100g'],
  ['cs', 'kuře s nudlemi', 'Kuře 150g, Nudle 200g'],
  ['tr', 'bal kaymak', 'Bal 15g, Kaymak 30g'],
  ['fr', 'une assiette de pâtes à la bolognaise', 'Bolognaise 400g'],
  ['ro', 'un măr bun', 'Măr bun 180g'],
  // Endings, typos and compounds
  ['en', 'chiken sandwhich', 'Chicken sandwich 180g'],
  ['en', 'chese, coffe, protien shake', 'Cheese 30g, Coffee 200ml, Protein shake 300ml'],
  ['ru', 'пиво с чипсами', 'Пиво 330ml, Чипсы 30g'],
  ['fr', 'deux parts de pizza', 'Pizza 214g'],
  ['de', 'Couscoussalat mit Spagetti', 'Couscous 180g, Salat 120g, Spaghetti 200g'],
  ['de', 'Brötchen mit Erdbeermarmelade', 'Brötchen 50g, Erdbeeren 30g, Marmelade 20g'],
  ['de', 'Salamipizza', 'Salami pizza 300g'],
  ['ar', 'بيضتين وخبز', 'بيضتين 100g, خبز 60g'],
  ['ar', 'فراخ ورز وبطاطس مقلية', 'فراخ 150g, رز 180g, بطاطس مقلية 120g'],
  ['ar', 'خبز وجبنة', 'خبز 60g, جبن 30g'],
  ['he', 'לחם ותה', 'לחם 60g, תה 250ml'],
  ['ko', '된장찌개에 밥 반 공기', '된장찌개 350g, 밥 100g'],
  // Words that resemble a food
  ['en', 'last night a meal of fried prawns with my brother', 'Prawns 120g'],
  ['da', 'suppe med ham', 'Suppe 300g'],
  ['sv', 'igår kväll åt jag soppa, tack', 'Soppa 300g'],
  ['fr', 'pizza parce que j’avais faim', 'Pizza 300g'],
  // What wasn’t eaten
  ['en', 'coffee, no sugar or milk', 'Coffee 200ml'],
  ['en', 'burger without sauce or onions', 'Bun 70g, Beef patty 110g'],
  ['en', 'steak, not well done', 'Steak 200g'],
  ['tr', 'menemen, ekmek yemedim', 'Menemen 300g'],
  ['en', 'my kids left half a pizza so I finished it', 'Pizza 150g'],
  ['en', 'a burger, but I left half', 'Burger 102.5g'],
])('parses in %s: %s', (language, text, foods) =>
  expect(describeItems(parseMeal(text, { language }).items)).toBe(foods),
);

it.each([
  ['en', '4 slices of pizza', 'I only had 2', 'Pizza 214g'],
  ['en', '2 bananas', 'half a banana', 'Bananas 60g'],
  ['en', '2 eggs and toast', 'one more egg, no toast', 'Eggs 150g'],
  ['en', '100 g tuna', 'also a glass of water', 'Tuna 100g, Water 250ml'],
  ['en', '3 eggs and toast', 'two eggs, not three', 'Eggs 100g, Toast 60g'],
  ['en', '3 eggs and toast', '2 eggs, not 3 eggs', 'Eggs 100g, Toast 60g'],
  ['en', '3 eggs and toast', '2 not 3 eggs', 'Eggs 100g, Toast 60g'],
  ['en', '2 slices of pizza', 'three instead of two', 'Pizza 321g'],
  ['en', '200 g rice', 'it was 2 servings', 'Rice 400g'],
  ['en', '30 g cereal', 'two servings', 'Cereal 60g'],
  ['en', 'burger and fries', 'two servings', 'Burger 410g, Fries 240g'],
  ['en', 'rice', 'it was 250', 'Rice 250g'],
  ['en', 'burger and fries', '500', 'Burger 315.4g, Fries 184.6g'],
  ['en', 'a bowl of soup', 'it was 400', 'Soup 400g'],
  ['en', 'eggs', 'it was 3', 'Eggs 150g'],
  ['en', '200 g steak', 'it was two', 'Steak 400g'],
  ['en', 'a latte', '1/2', 'Latte 125ml'],
  ['en', '4 slices of pizza', 'half\nit was 3', 'Pizza 321g'],
  ['en', '2 beers', 'one more', 'Beers 990ml'],
  ['en', '2 eggs and toast', 'one more\none more', 'Eggs 200g, Toast 120g'],
  ['en', 'pizza', 'another slice', 'Pizza 407g'],
  ['en', '2 apples', 'more like three', 'Apples 540g'],
  ['es', 'una pizza', 'una más pequeña', 'Pizza 225g'],
  ['fr', '2 bières', 'encore une', 'Bière 990ml'],
  ['it', '2 birre', 'ancora una', 'Birra 990ml'],
  ['ja', '卵2個', 'もう1個', '卵 150g'],
  ['tr', '2 bira', 'bir tane daha', 'Bira 990ml'],
  ['en', '6 wings', 'gave 2 to my kid and had a cola', 'Wings 140g, Cola 330ml'],
  ['de', '3 Eier und Toast', 'nicht 3 sondern 2 Eier', 'Eier 100g, Toast 60g'],
  ['es', '300 g de arroz', '200 g de arroz, no 300', 'Arroz 200g'],
  ['sv', '3 ägg och bröd', 'inte 3 utan 2 ägg', 'Ägg 100g, Bröd 60g'],
  ['tr', '3 yumurta ve ekmek', 'iki yumurta, üç değil', 'Yumurta 100g, Ekmek 60g'],
  ['ja', '卵3個とパン', '卵は3個じゃなくて2個', '卵 100g, パン 60g'],
  ['en', 'rice and beef', "it's chicken, not beef", 'Rice 180g, Chicken 150g'],
  ['en', 'steak and fries', 'salad instead of the fries', 'Steak 200g, Salad 120g'],
  ['en', 'burger and fries', 'I left half the fries', 'Burger 205g, Fries 60g'],
  ['en', 'chicken and rice', 'double the rice', 'Chicken 150g, Rice 360g'],
  ['en', '2 apples and rice', 'half an apple, half the rice', 'Apples 90g, Rice 90g'],
  ['en', 'pizza and cola', 'it was a burger and fries', 'Burger 205g, Cola 330ml, Fries 120g'],
  ['en', 'brown rice and salmon', '100 g rice, half the fish', 'Brown rice 100g, Salmon 75g'],
  ['en', 'coffee with milk', 'it was oat milk', 'Coffee 200ml, Oat milk 30ml'],
  ['en', 'fish and chips', "I didn't eat the chips", 'Fried fish 180g'],
  ['en', 'cheese sandwich', 'it was ham', 'Cheese sandwich 150g, Ham 50g'],
  ['en', 'burger and fries', 'only a salad', 'Salad 120g'],
  ['en', 'pizza', '3 slices\nno make that 2', 'Pizza 214g'],
  ['en', 'pizza', 'it was 399 calories', 'Pizza 150g'],
  ['en', 'soup', 'fewer noodles', 'Soup 300g'],
  ['en', '3 eggs, rice and peas', 'one egg less, remove the rice and peas', 'Eggs 100g'],
  ['en', 'rice and beef', 'no rice and more beef', 'Beef 225g'],
  ['en', '4 slices of pizza and rice', 'a bit less rice', 'Pizza 428g, Rice 90g'],
  ['en', '4 slices of pizza', 'one slice less', 'Pizza 321g'],
  ['en', 'rice and beef', 'it tasted great', 'none'],
  ['en', 'rice and beef', 'the calories are too high', 'none'],
  ['en', 'burger', 'it was a qwerty', 'none'],
  ['en', 'a big qwerty', 'a burger', 'Burger 205g'],
  ['de', '2 Brötchen mit Käse', 'es war nur eins', 'Brötchen 50g, Käse 15g'],
  ['de', 'Schnitzel mit Pommes', 'statt Pommes Salat', 'Schnitzel 180g, Salat 120g'],
  ['de', 'Müsli mit Milch', 'mit Hafermilch statt Milch', 'Müsli 50g, Hafermilch 125ml'],
  ['es', 'arroz, pollo y pan', 'sin arroz ni pan', 'Pollo 150g'],
  ['tr', 'tavuk ve pilav', 'pilav yok', 'Tavuk 150g'],
  ['ru', 'борщ с хлебом', 'хлеба не было', 'Борщ 350g'],
  ['hu', 'csirke rizzsel', 'hal volt, nem csirke', 'Hal 150g, Rizs 180g'],
  ['ja', '鶏肉とご飯', 'ご飯の代わりにパスタ', '鶏肉 150g, パスタ 200g'],
  ['ja', 'カレーライス', 'ご飯少なめ', 'ご飯 100g, カレールー 250g'],
  ['fi', 'kana ja riisi', 'pastaa riisin sijaan', 'Kana 150g, Pasta 200g'],
  ['fr', 'soupe et pain', 'il y avait aussi une salade', 'Soupe 300g, Pain 60g, Salade 120g'],
  ['pl', 'jajecznica z trzech jajek', 'z dwóch jajek', 'Jajecznica 100g'],
])('corrects in %s "%s" with "%s"', (language, text, correction, foods) =>
  expect(describeItems(parseMeal(`${text}\n${correction}`, { language }).items)).toBe(foods),
);

it.each([
  ['en', 'no stew', 'Rice 180g'],
  ['en', 'half the stew', 'Mum’s green stew 200g, Rice 180g'],
  ['en', 'only 100 g of Mum’s green stew', 'Mum’s green stew 100g, Rice 180g'],
  ['en', 'no rice', 'Mum’s green stew 400g'],
  ['de', 'ohne Reis', 'Mum’s green stew 400g'],
])('corrects foods that the user has edited, in %s: %s', (language, correction, foods) => {
  const rice = foodsByName.get('rice');
  const perUnit = { ...rice.perUnit, kcal: 2 };
  const name = 'Mum’s green stew';
  const stew = { name, names: [name], unit: 'g', portion: 400, measures: {}, perUnit };
  const previousItems = [
    { food: stew, name, amount: 400 },
    { food: { ...rice, perUnit }, name: 'Rice', amount: 180 },
  ];
  const { items } = parseMeal(correction, { language, previousItems });
  expect(describeItems(items)).toBe(foods);
  expect(items.every(({ food }) => food.perUnit.kcal === 2)).toBe(true);
});

it('reports words that may be foods', () => {
  const { items, unknown } = parseMeal('crunchy apple, rice and a qwerty');
  expect(describeItems(items)).toBe('Crunchy apple 180g, Rice 180g');
  expect(unknown).toEqual(['qwerty']);
});

it.each([
  [
    'en',
    'I had 2 eggs and apples for breakfast',
    'Vegetarian verified, Lactose verified, Gluten verified, Nuts verified',
  ],
  ['de', 'Reis mit Tofu', 'Vegan verified, Lactose verified, Gluten verified, Nuts verified'],
  ['es', 'un platano', 'Vegan verified, Lactose verified, Gluten verified, Nuts verified'],
  ['en', '2x banana', 'Vegan verified, Lactose verified, Gluten verified, Nuts verified'],
  ['pl', 'dwa jabłka', 'Vegan verified, Lactose verified, Gluten verified, Nuts verified'],
  // The ingredients of dishes, and what similar or unknown words mean, aren't known.
  [
    'en',
    'vegetable soup',
    'Vegan notChecked, Lactose notChecked, Gluten notChecked, Nuts notChecked',
  ],
  [
    'en',
    'apple qwerty',
    'Vegan notChecked, Lactose notChecked, Gluten notChecked, Nuts notChecked',
  ],
  ['de', 'panierte Pute', 'Meat attention, Lactose notChecked, Gluten notChecked, Nuts notChecked'],
  ['tr', 'tavuklu pilav', 'Meat attention, Lactose notChecked, Gluten notChecked, Nuts notChecked'],
  [
    'tr',
    'yoğurtlu makarna',
    'Vegetarian notChecked, Lactose attention, Gluten attention, Nuts notChecked',
  ],
  ['pt', 'paçoca', 'Vegan notChecked, Lactose notChecked, Gluten notChecked, Nuts attention'],
])('tags in %s: %s', (language, text, tags) => {
  const { items } = parseMeal(text, { language });
  const isCertain = !items.some(item => item.isUncertain);
  const dietaryTags = createDietaryTags(
    items.map(({ food }) => food),
    isCertain,
  );
  expect(dietaryTags.map(({ title, status }) => `${title} ${status}`).join(', ')).toBe(tags);
});

it.each([
  ['en', 'white americano'],
  ['en', 'lemon chicken'],
  ['en', 'potato bites'],
  ['en', 'potato with everything'],
  ['en', 'a cuppa'],
  ['en', 'tea with a splash'],
  ['de', 'gebackener Camembert'],
  ['hu', 'almás'],
  ['id', 'nasi campur'],
  ['no', 'glasert potet'],
])('is uncertain about the ingredients in %s: %s', (language, text) => {
  const { items } = parseMeal(text, { language });
  expect(items.map(item => item.isUncertain)).toContain(true);
});

it('names ingredients so that they stay uncertain', () => {
  const { items } = parseMeal('a white americano and 2 apples');
  expect(describeItems(items)).toBe('White americano 200ml, Apples 360g');
});
