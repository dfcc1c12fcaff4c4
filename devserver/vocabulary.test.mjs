import { expect, it } from 'vitest';
import { locales } from '@/app/locales';
import { estimateActivity } from './activities.mjs';
import { parseMeal } from './parseMeal.mjs';
import { translateFoodName } from './foodWords.mjs';

const describeMeal = (text, language) =>
  parseMeal(text, { language })
    .items.map(({ name, amount, food }) => `${name} ${amount}${food.unit}`)
    .join(', ') || 'unknown';

it.each([
  [
    'en',
    '2 shrimp tacos with slaw and pineapple juice',
    'Shrimp tacos 200g, Slaw 120g, Pineapple juice 250ml',
  ],
  ['en', '4 beef dumplings', 'Beef dumplings 100g'],
  ['en', 'chicken 200 g rice 100 g', 'Chicken 200g, Rice 100g'],
  ['en', 'turkey sandwich on rye, jam on toast', 'Turkey sandwich on rye 180g, Jam 20g, Toast 60g'],
  ['en', 'a hundred grams of cheddar, sushi, 8 pieces', 'Cheddar 100g, Sushi 200g'],
  ['en', 'steak with salt, pepper', 'Steak 200g, Salt 1g, Pepper 1g'],
  ['en', 'a bar of chocolate and a pint of beer', 'Chocolate 100g, Beer 500ml'],
  ['en', 'tea with a splash of milk', 'Tea 250ml, Milk 30ml'],
  ['en', 'greek yoghurt with wallnuts', 'Greek yoghurt 170g, Walnut 30g'],
  ['en', 'soup with chicken and noodles', 'Soup 300g, Chicken 60g, Noodles 60g'],
  ['en', 'leek and potato soup, apple slices', 'Leek and potato soup 300g, Apple 180g'],
  ['en', 'two eggs burger fries coke', 'Eggs 100g, Burger 205g, Fries 120g, Coke 330ml'],
  ['en', 'omelette with 3 eggs and cheese', 'Omelette 150g, Cheese 30g'],
  ['en', '10 fries, a few nachos, 2 bites of pizza', 'Fries 40g, Nachos 50g, Pizza 30g'],
  ['en', '12 cornflakes and a large fries', 'Cornflakes 35g, Fries 150g'],
  ['en', 'coffee with a little milk, a sip of wine', 'Coffee 200ml, Milk 30ml, Wine 20ml'],
  ['en', 'a bowl of crisps, soup and a half sandwich', 'Crisps 45g, Soup 300g, Sandwich 75g'],
  ['en', 'half a chicken breast with salad', 'Chicken breast 75g, Salad 120g'],
  ['en', '3 cheese cubes, pizza slices 3', 'Cheese 30g, Pizza 321g'],
  ['en', 'half a baguette, a piece of baguette', 'Baguette 125g, Baguette 60g'],
  ['en', 'pizza margherita, egg fried rice', 'Pizza margherita 300g, Egg fried rice 250g'],
  [
    'en',
    'caesar salad with chicken, latte with oat milk',
    'Caesar salad 285g, Latte (oat milk) 250ml',
  ],
  ['en', 'skipped lunch', 'unknown'],
  ['en', 'half a chicken wrap', 'Chicken wrap 110g'],
  ['ja', 'クッキー3枚', 'クッキー 45g'],
  ['tr', 'çorba ve yarım ekmek', 'Çorba 300g, Yarım ekmek 125g'],
  ['de', 'halbe Pizza und 2 Eier', 'Pizza 150g, Eier 100g'],
  ['de', 'Zitronenkuchen', 'Zitronenkuchen 90g'],
  ['pt', 'arroz e feijão com um ovo', 'Arroz 180g, Feijão 170g, Ovo 50g'],
  ['es', 'dos magdalenas', 'Magdalenas 60g'],
  ['ru', 'полстакана кефира', 'Кефир 125ml'],
  ['zh', '一口披萨', '披萨 15g'],
  ['tr', 'peynirli omlet ve çay', 'Peynirli omlet 140g, Çay 250ml'],
  ['ar', 'بيضتين مع خبز', 'بيضتين 100g, خبز 60g'],
  ['hi', 'आलू पराठा दही के साथ', 'आलू पराठा 100g, दही 150g'],
  ['es', 'un vaso de leche, dos huevos fritos', 'Leche 250ml, Huevos fritos 100g'],
  ['fr', '150 g de saumon avec du riz', 'Saumon 150g, Riz 180g'],
  ['ru', 'рис с курицей', 'Рис 180g, Курица 150g'],
  ['ja', '鶏むね肉150gとりんご半分', '鶏むね肉 150g, りんご 90g'],
  ['ko', '된장찌개에 밥 반 공기', '된장찌개 350g, 밥 100g'],
  ['pl', '20 dag kurczaka i pół litra kefiru', 'Kurczak 200g, Kefir 500ml'],
  ['bg', '40 г бисквити', 'Бисквита 40g'],
  ['nl', 'anderhalf ons ham', 'Ham 150g'],
  ['it', 'un etto e mezzo di pane', 'Pane 150g'],
  [
    'en',
    '2 stuffed peppers, 2 stuffed vine leaves',
    'Stuffed peppers 300g, Stuffed vine leaves 50g',
  ],
  ['el', 'δύο σουβλάκια κοτόπουλο με πίτα', 'Σουβλάκι κοτόπουλο 150g, Πίτα 60g'],
  ['de', 'zweihundert Gramm Hähnchen, ein halbes Pfund Erdbeeren', 'Hähnchen 200g, Erdbeeren 250g'],
  ['zh', '半个西瓜', '西瓜 1500g'],
  // An amount after a side dish belongs to the main dish.
  ['ru', 'вареники с картошкой 10 штук', 'Вареники с картошкой 250g'],
  ['en', 'crackers with hummus, 6 pieces', 'Crackers 24g, Hummus 60g'],
  ['ru', 'гречка с маслом 200 г', 'Гречка 200g, Масло 10g'],
  ['de', 'Gemüsesuppe mit Nudeln, zwei Teller', 'Gemüsesuppe 600g, Nudeln 60g'],
  // Numbers in names and percentages aren't amounts.
  ['ru', 'творог 5% 180 г', 'Творог 180g'],
  ['it', 'pizza 4 stagioni, 80 g di pasta', 'Pizza 4 stagioni 300g, Pasta 80g'],
  // Two words that are foods themselves can name a single dish.
  ['ru', '30 г грецких орехов', 'Грецкий орех 30g'],
  ['tr', 'dürüm tavuk döner', 'Dürüm tavuk döner 350g'],
  ['ru', 'шаурма с курицей', 'Шаурма с курицей 350g'],
  ['es', 'lentejas estofadas 300 g', 'Lentejas 300g'],
  // Unknown compound words are split into their foods.
  ['de', 'Couscoussalat', 'Couscous 180g, Salat 120g'],
  // Inflected words are shown in their base form. “Paczki” are packs, “pączki” are doughnuts.
  ['pl', 'makaron z krewetkami, pół paczki ciastek', 'Makaron 200g, Krewetki 120g, Ciastko 50g'],
  ['uk', 'чай з цукром', 'Чай 250ml, Цукор 5g'],
  ['uk', 'чай з двома ложками цукру', 'Чай 250ml, Цукор 8g'],
  // A partly known name can be an unknown food.
  ['en', 'rice krispies with milk', 'unknown'],
  ['en', 'waldorf salad', 'unknown'],
  ['pt', 'bacalhau à narcisa', 'unknown'],
  // A meal with an unknown main dish isn't recognized.
  ['hu', 'qwerty kenyérrel', 'unknown'],
])('parses in %s: %s', (language, text, foods) => expect(describeMeal(text, language)).toBe(foods));

it.each([
  ['pizza', 'it was only half', 'Pizza 150g'],
  ['chicken and rice', 'double the rice', 'Chicken 150g, Rice 360g'],
  ['steak and fries', 'salad instead of the fries', 'Steak 200g, Salad 120g'],
  ['steak and fries', 'instead of fries I had 100 g rice', 'Steak 200g, Rice 100g'],
  ['rice and beef', "it's chicken, not beef", 'Rice 180g, Chicken 150g'],
  ['greek salad', 'no feta', 'Greek salad 330g'],
  ['burger', 'add a glass of milk', 'Burger 205g, Milk 250ml'],
  ['pizza', 'I ate 2 slices', 'Pizza 214g'],
  ['pizza', 'it was 399 calories', 'Pizza 150g'],
  ['a glass of cola', 'it was diet', 'Diet cola 250ml'],
  ['coffee with milk', 'it was oat milk', 'Coffee 200ml, Oat milk 30ml'],
  ['pasta with tomato sauce', 'no sauce', 'Pasta 200g'],
  ['pizza', '3 slices\nno make that 2', 'Pizza 214g'],
  ['burger and fries', 'I left half the fries', 'Burger 205g, Fries 60g'],
  ['ham sandwich', 'add egg', 'Ham sandwich 180g, Egg 50g'],
  ['3 shrimp tacos and apple juice', 'only one taco and no juice', 'Shrimp tacos 100g'],
  ['turkey sandwich', 'half the sandwich', 'Turkey sandwich 90g'],
  ['brown rice and salmon', '100 g rice, half the fish', 'Brown rice 100g, Salmon 75g'],
  ['latte', 'it was oat milk', 'Latte (oat milk) 250ml'],
  ['tuna salad and bread', 'it was chicken, not tuna', 'Chicken salad 370g, Bread 60g'],
  ['tuna sandwich', 'it was cheese', 'Cheese sandwich 180g'],
  ['chicken wings', 'there were 8 wings', 'Chicken wings 280g'],
  ['rice and beef', 'the rice was brown', 'Brown rice 180g, Beef 150g'],
  ['2 eggs and toast', 'one more egg, no toast', 'Eggs 150g'],
  ['burger and fries', 'only a salad', 'Salad 120g'],
  ['2 sandwiches with cheese', 'only one sandwich', 'Sandwiches 60g, Cheese 30g'],
  ['pizza and cola', 'it was 2 slices of pizza, not 3 slices of pizza', 'Pizza 214g, Cola 330ml'],
  ['3 pancakes with butter', 'take off one pancake', 'Pancakes 80g, Butter 10g'],
  ['bread and cheese', 'minus one slice of bread, less cheese', 'Bread 30g, Cheese 15g'],
  ['soup', 'fewer noodles', 'Soup 300g'],
  ['nachos with beans', 'I qwertied the beans', 'unknown'],
  ['pizza and cola', 'it was a burger and fries', 'Cola 330ml, Burger 205g, Fries 120g'],
  ['turkey sandwich', 'on white bread', 'Turkey sandwich 180g'],
  ['mixed nuts', '15 almonds', 'Almonds 18g'],
  ['fish and chips', "I didn't eat the chips", 'Fish and chips 180g'],
  ['burger', 'it was a qwerty', 'unknown'],
  // A failed description is replaced by the next line.
  ['a big qwerty', 'a burger', 'Burger 205g'],
])('corrects "%s" with "%s"', (text, correction, foods) =>
  expect(describeMeal(`${text}\n${correction}`)).toBe(foods),
);

it.each([
  ['de', 'Hähnchen mit Reis', 'es war Fisch, kein Hähnchen', 'Fisch 150g, Reis 180g'],
  ['tr', 'tavuk ve pilav', 'pilav yok', 'Tavuk 150g'],
  ['de', 'Kuchen und Kaffee', 'zwei Stück Kuchen', 'Kuchen 180g, Kaffee 200ml'],
  ['es', 'ensalada de atún', 'era pollo, no atún', 'Ensalada de pollo 370g'],
  ['pl', 'jajecznica', 'z dwóch jajek', 'Jajecznica 100g'],
  ['ru', 'борщ с хлебом', 'хлеба не было', 'Борщ 350g'],
  ['nl', 'kip met rijst', 'geen kip maar vis', 'Vis 150g, Rijst 180g'],
  ['fr', 'soupe et pain', 'il y avait aussi une salade', 'Soupe 300g, Pain 60g, Salade 120g'],
  ['hu', 'csirke rizzsel', 'hal volt, nem csirke', 'Hal 150g, Rizs 180g'],
  ['ja', '鶏肉とご飯', 'ご飯の代わりにパスタ', '鶏肉 150g, パスタ 200g'],
  [
    'de',
    'Schnitzel mit Pommes',
    'statt Pommes Kartoffelsalat',
    'Schnitzel 180g, Kartoffelsalat 200g',
  ],
  ['it', 'pasta al pesto', 'erano 100 g di pasta', 'Pasta 100g, Pesto 30g'],
  ['nl', 'broodje kaas', 'het was ham', 'Broodje ham 150g'],
  ['fr', 'poulet avec du riz', 'le riz pesait 100 g', 'Poulet 150g, Riz 100g'],
  ['fr', 'salade niçoise', 'sans thon', 'Salade niçoise 275g'],
  ['ja', 'カレーライス', 'ご飯は100gでした', 'カレーライス 350g'],
  ['ja', 'カレーライス', 'ご飯は少なめ', 'カレーライス 350g'],
  ['fi', 'kana ja riisi', 'pastaa riisin sijaan', 'Kana 150g, Pasta 200g'],
])('corrects in %s "%s" with "%s"', (language, text, correction, foods) =>
  expect(describeMeal(`${text}\n${correction}`, language)).toBe(foods),
);

it.each([
  ['en', '1:30 h running', 'Running', 90],
  ['en', 'two hours of hiking', 'Hiking', 120],
  ['en', 'walked the dog half an hour', 'Walking the dog', 30],
  ['en', '45 min cycling and 20 min stretching', 'Cycling and Stretching', 65],
  ['en', '45 min cycling and 20 min qwerty', undefined],
  ['en', '25 hours running', undefined],
  ['en', '5 km run in 28 minutes', 'Running', 28],
  ['en', '30 min of cycling at 25 km/h', 'Cycling', 30],
  ['en', '60 push ups', 'Push-ups', 3],
  ['en', 'ran 10 km in 1:05', 'Running', 65],
  ['en', 'took the stairs, 10 floors', 'Stairs', 3],
  ['en', 'ran for the bus', 'Running', 2],
  ['en', '3 sets of 12 squats', 'Squats', 6],
  ['en', '10k steps', 'Walking', 100],
  ['en', 'cycled 10 miles, then 15 min of weights', 'Cycling and Weights', 63],
  ['it', '30 min di cyclette e 15 di addominali', 'Cyclette e Addominali', 45],
  ['ru', '10 000 шагов', 'Ходьба', 100],
  ['fr', 'une heure et demie de natation', 'Natation', 90],
  ['es', 'una hora y cuarto de pádel', 'Pádel', 75],
  ['ar', 'كرة قدم ساعة ونصف', 'كرة قدم', 90],
  ['ja', 'ヨガ1時間半', 'ヨガ', 90],
])('estimates in %s: %s', (language, text, activityName, durationInMinutes) => {
  const estimate = estimateActivity({ text, language });
  if (activityName) expect(estimate).toMatchObject({ activityName, durationInMinutes });
  else expect(estimate).toBeUndefined();
});

it.each(Object.keys(locales).filter(language => language !== 'en'))(
  'translates the ingredients of a burger to %s',
  language => {
    const names = ['Bun', 'Beef patty'].map(name => translateFoodName(language, name));
    expect(names).not.toContain('Beef patty');
    // The English name of buns in the food table
    expect(names).not.toContain('Bread roll');
  },
);

it.each(Object.keys(locales))('understands the example placeholders in %s', async language => {
  const { default: texts } = await locales[language]();
  const meal = texts.mealDescribe.hint.replace(/^(?:例：|예: |เช่น |\D*)/, '');
  const { items } = parseMeal(meal, { language });
  // Two tacos and the juice
  expect(items.map(({ amount }) => amount)).toEqual(expect.arrayContaining([200, 250]));
  expect(items.length).toBeGreaterThan(2);
  const activity = texts.addActivity.inputPlaceholder.replace(/^[^:：.]*[:：.]+\s*/, '');
  expect(estimateActivity({ text: activity, language })).toMatchObject({
    durationInMinutes: 45,
    kcal: 393.8,
  });
});
