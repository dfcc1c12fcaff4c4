import { createServer } from 'node:http';
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { FOODS } from './foods.mjs';
import { PRODUCTS, isValidBarcode } from './products.mjs';
import { createRecognitionApi } from './recognition.mjs';

let server;
let address;

beforeAll(async () => {
  const api = createRecognitionApi();
  server = createServer((req, res) => api(req, res) || res.writeHead(418).end());
  await new Promise(done => server.listen(0, '127.0.0.1', done));
  address = `http://127.0.0.1:${server.address().port}`;
});

afterAll(() => server.close());

const post = (path, body) =>
  fetch(address + path, {
    method: 'POST',
    headers: { Authorization: 'key', 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });

const setBehaviour = behaviour => post('/dev/behaviour', behaviour);

const sendRequest = (endpoint, promptParams, images) =>
  post(`/dovu/api/v1/${endpoint}`, { locale: 'en', promptParams, images, userId: 'me' });

const requestJson = async (...request) => (await sendRequest(...request)).json();

beforeEach(() => setBehaviour({}));

it('has foods whose energy matches their nutrients', () => {
  const names = FOODS.flatMap(food => food.names);
  expect(new Set(names).size).toBe(names.length);
  const alcoholic = /beer|wine|vodka|cocktail|cider/i;
  const inconsistentFoods = FOODS.filter(({ name, perUnit }) => {
    const energy = 4 * (perUnit.protein + perUnit.carbs) + 9 * perUnit.fats - 2 * perUnit.fiber;
    const mass = perUnit.protein + perUnit.carbs + perUnit.fats + perUnit.water;
    const isOff = Math.abs(energy - perUnit.kcal) > 0.12 * perUnit.kcal + 0.08;
    return !alcoholic.test(name) && (isOff || mass > 1.06 || perUnit.sugar > perUnit.carbs + 0.004);
  });
  expect(inconsistentFoods.map(food => food.name)).toEqual([]);
});

it.each([
  ['two eggs and a slice of toast', ['Eggs 100g', 'Toast 30g'], 223],
  ['200 g rice', ['Rice 200g'], 260],
  ['rice 200 g, chicken breast (150 g)', ['Rice 200g', 'Chicken breast 150g'], 508],
  ['a cup of milk', ['Milk 240ml'], 120],
  ['1 1/2 cups of milk and half an avocado', ['Milk 360ml', 'Avocado 75g'], 300],
  ['30 almonds', ['Almonds 36g'], 208],
  ['rice and chicken breast\nno rice\n2 tomatoes', ['Chicken breast 150g', 'Tomatoes 240g'], 291],
  ['rice and chicken breast\nit was 660 g', ['Rice 360g', 'Chicken breast 300g'], 963],
])('parses %j', async (userText, foods, kcal) => {
  const meal = await requestJson('get-calories-by-text', { userText });
  expect(
    meal.ingredients.map(({ name, amountInUnits, unit }) => `${name} ${amountInUnits}${unit}`),
  ).toEqual(foods);
  expect(Math.round(meal.kcalPerUnit * meal.amountInUnits)).toBe(kcal);
});

it('understands another language than that of the app', async () => {
  const meal = await requestJson('get-calories-by-text', { userText: 'борщ со сметаной' });
  expect(meal.ingredients.map(({ name }) => name)).toEqual(['Борщ', 'Сметана']);
});

it('returns the same sample for the same photo, and applies corrections', async () => {
  const photo = [{ ext: 'jpg', base64: 'aGVsbG8=' }];
  const meal = await requestJson('get-calories-by-photo', { comment: '' }, photo);
  expect(meal.foodName).toMatch(/^Sample: /);
  expect(await requestJson('get-calories-by-photo', { comment: '' }, photo)).toEqual(meal);
  const added = await requestJson('get-calories-by-photo', { comment: 'and 3 kiwis' }, photo);
  expect(added.amountInUnits).toBe(meal.amountInUnits + 225);
  const comment = 'only half\nthis is lentil soup';
  expect(await requestJson('get-calories-by-photo', { comment }, photo)).toMatchObject({
    foodName: 'Lentil soup',
  });
  const failed = { error: true };
  expect(await requestJson('get-calories-by-photo', { comment: 'a qwerty' }, photo)).toMatchObject(
    failed,
  );
  expect(await requestJson('get-calories-by-photo', { comment: '' })).toMatchObject(failed);
});

it.each([
  ['only half', 'en', ['Rice 50g 65', 'Mum’s sauce 20g 50'], 'Lunch'],
  ['nur die Hälfte', 'de', ['Rice 50g 65', 'Mum’s sauce 20g 50'], 'Lunch'],
  ['also a cola', 'en', ['Rice 100g 130', 'Mum’s sauce 40g 100', 'Cola 330ml 139']],
  ['no rice', 'en', ['Mum’s sauce 40g 100']],
  ['kein Reis', 'de', ['Mum’s sauce 40g 100']],
  ['rice 200 g\nit was 120 g', 'en', ['Rice 100g 130', 'Mum’s sauce 20g 50'], 'Lunch'],
])('corrects a confirmed meal with %j', async (correction, locale, foods, foodName) => {
  const rice = { name: 'Rice', unit: 'g', amount: 100, kcal: 130, carbs: 28 };
  // The table lacks this food.
  const sauce = { name: 'Mum’s sauce', unit: 'g', amount: 40, kcal: 100, carbs: 4 };
  const meal = JSON.stringify({ name: 'Lunch', ingredients: [rice, sauce] });
  const text = `The user has confirmed this meal: ${meal}\n${correction}`;
  const image = { ext: 'jpg', base64: 'aGVsbG8=' };
  for (const [endpoint, promptParams] of [
    ['text', { userText: text }],
    ['photo', { comment: text }],
    ['barcode', { barcode: '2000000000107', type: 'ean-13', comment: text }],
  ]) {
    const response = await post(`/dovu/api/v1/get-calories-by-${endpoint}`, {
      locale,
      promptParams,
      images: [image],
    });
    const { ingredients, dietaryTags, ...result } = await response.json();
    expect(
      ingredients.map(
        ({ name, unit, amountInUnits, kcalPerUnit }) =>
          `${name} ${amountInUnits}${unit} ${Math.round(amountInUnits * kcalPerUnit)}`,
      ),
    ).toEqual(foods);
    if (foodName) expect(result.foodName).toBe(foodName);
    expect(dietaryTags).toContainEqual({ title: 'Nuts', status: 'notChecked' });
  }
});

it('finds products by valid barcodes, and fails for unknown ones', async () => {
  expect([...PRODUCTS.keys()].filter(code => !isValidBarcode(code))).toEqual([]);
  const scan = barcode => requestJson('get-calories-by-barcode', { barcode, type: 'ean-13' });
  expect(await scan('2000000000107')).toMatchObject({ foodName: 'Cola', unit: 'ml' });
  expect(await scan('2000000000108')).toMatchObject({ error: true });
  expect(await scan('4000000000006')).toMatchObject({ error: true });
});

it('analyses an ingredient with the values that the user has entered', async () => {
  const ingredient = { name: 'orange juice', amount: 200, kcal: 100 };
  const answer = await requestJson('get-calories-by-ingredient', { meal: {}, ingredient });
  expect(answer.ingredient).toMatchObject({ amountInUnits: 200, unit: 'ml', kcalPerUnit: 0.5 });
  expect(answer.ingredient.carbsPerUnit).toBeCloseTo(0.104);
  const unknown = await requestJson('get-calories-by-ingredient', {
    ingredient: { name: 'qwerty' },
  });
  expect(unknown.error).toBe(true);
});

it.each([
  [['Rice', 'Tofu'], 'Vegan verified, Lactose verified, Gluten verified, Nuts verified'],
  [['Pesto', 'Shrimp'], 'Fish attention, Lactose attention, Gluten notChecked, Nuts attention'],
  // Unknown foods must never be reported as free of nuts.
  [
    ['Milk', 'Qwerty'],
    'Vegetarian notChecked, Lactose attention, Gluten notChecked, Nuts notChecked',
  ],
  [['Shrimp', 'Qwerty'], 'Fish attention, Lactose notChecked, Gluten notChecked, Nuts notChecked'],
])('tags %j', async (ingredients, tags) => {
  const { dietaryTags } = await requestJson('classify-dietary-tags', { ingredients });
  expect(dietaryTags.map(tag => `${tag.title} ${tag.status}`).join(', ')).toContain(tags);
});

it.each([
  ['45 min cycling', 'Cycling', 45, 394],
  ['I went for a run for 1h 30', 'Running', 90, 1029],
  ['a 10 km run', 'Running', 60, 686],
  ['half an hour of yoga', 'Yoga', 30, 88],
  ['10,000 steps', 'Walking', 100, 408],
])('estimates %j', async (text, activityName, durationInMinutes, kcal) => {
  const estimate = await requestJson('get-calories-by-activity', { text, weight: 70 });
  expect({ ...estimate, kcal: Math.round(estimate.kcal) }).toEqual({
    activityName,
    durationInMinutes,
    kcal,
  });
});

it('simulates the configured failure for the given number of requests', async () => {
  const meal = () => sendRequest('get-calories-by-text', { userText: 'an apple' });
  const first = await (await meal()).json();

  await setBehaviour({ answer: 'status500', times: 1 });
  expect((await meal()).status).toBe(500);
  expect((await meal()).status).toBe(200);

  await setBehaviour({ answer: 'dropped' });
  await expect(meal()).rejects.toThrow('fetch failed');

  await setBehaviour({ answer: 'truncated' });
  await expect(meal().then(res => res.json())).rejects.toThrow(SyntaxError);

  await setBehaviour({ answer: 'fenced' });
  const fenced = await meal();
  expect(fenced.headers.get('content-type')).not.toContain('json');
  expect(await fenced.text()).toBe(`\`\`\`json\n${JSON.stringify(first)}\n\`\`\``);

  await setBehaviour({ answer: 'malformed' });
  const malformed = [await (await meal()).json(), await (await meal()).json()];
  expect(malformed[0]).not.toEqual(first);
  expect(malformed[1]).not.toEqual(malformed[0]);

  await setBehaviour({ answer: 'html', endpoint: 'get-calories-by-photo' });
  expect(await (await meal()).json()).toEqual(first);

  expect((await setBehaviour({ answer: 'rudely' })).status).toBe(400);
});

it('allows requests from other local ports, and ignores other paths', async () => {
  const preflight = origin =>
    fetch(`${address}/dovu/api/v1/account/delete`, { method: 'OPTIONS', headers: { origin } });
  const allowed = await preflight('http://localhost:8081');
  expect(allowed.headers.get('access-control-allow-origin')).toBe('http://localhost:8081');
  expect((await preflight('https://example.com')).headers.has('access-control-allow-origin')).toBe(
    false,
  );
  const removal = await fetch(`${address}/dovu/api/v1/account/delete`, { method: 'DELETE' });
  expect(removal.status).toBe(200);
  expect((await fetch(`${address}/index.html`)).status).toBe(418);
});

it('rejects behaviour changes from other sites', async () => {
  const body = JSON.stringify({ answer: 'status500' });
  const postBehaviour = headers =>
    fetch(`${address}/dev/behaviour`, { method: 'POST', body, headers });
  for (const origin of ['https://other.example', 'http://localhost:1', 'null']) {
    expect((await postBehaviour({ origin })).status).toBe(403);
  }
  const { status } = await sendRequest('get-calories-by-text', { userText: 'an apple' });
  expect(status).toBe(200);
  expect((await postBehaviour({ origin: address })).status).toBe(200);
});
