import { createServer } from 'node:http';
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { createDevServer, createProxy } from './devServer.mjs';

const BISCUITS = {
  product_name: 'Galletas &quot;María&quot;',
  product_name_de: 'Butterkekse',
  nutriments: {
    'energy-kcal_100g': 450,
    'energy-kj_100g': 1883,
    energy_100g: 1883,
    proteins_100g: 7,
    fat_100g: '15.5',
    carbohydrates_100g: 70,
    sugars_100g: 24,
    sodium_100g: 0.4,
  },
  serving_quantity: '25',
  nutriscore_grade: 'd',
  allergens_tags: ['en:gluten'],
  traces_tags: ['en:nuts'],
  ingredients_analysis_tags: ['en:palm-oil-free', 'en:non-vegan', 'en:vegetarian'],
};

const servers = [];
/** Requests to the simulated database, and its response. */
let requests = [];
let respond;
let address;
/** Aborts the latest request. Tests don't use the real timeout, which a busy machine could exceed. */
let timeout;

async function listen(handleRequest) {
  const server = createServer(handleRequest);
  servers.push(server);
  await new Promise(done => server.listen(0, '127.0.0.1', done));
  return `http://127.0.0.1:${server.address().port}`;
}

const respondWith = product => res => res.end(JSON.stringify({ status: 1, product }));

beforeAll(async () => {
  const url = await listen((req, res) => {
    requests.push(req);
    respond(res);
  });
  const handleRequest = createDevServer({ products: { url, contact: 'cook@example.com' } });
  const backEnd = await listen((req, res) => void handleRequest(req, res));
  // As in `npm run dev`, where the app connects through the bundler.
  const proxy = createProxy(backEnd);
  address = await listen(async (req, res) => (await proxy(req, res)) || res.writeHead(418).end());
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(AbortSignal, 'timeout').mockImplementation(() => {
    timeout = new AbortController();
    return timeout.signal;
  });
});

beforeEach(() => {
  requests = [];
  respond = respondWith(BISCUITS);
});

afterAll(() => {
  vi.restoreAllMocks();
  servers.forEach(server => (server.closeAllConnections(), server.close()));
});

/** Each test scans a new barcode, since products are cached. */
let lastCode = 400000000000;
function newCode() {
  const digits = String(++lastCode);
  const sum = [...digits].reduce((total, digit, index) => total + digit * (index % 2 ? 3 : 1), 0);
  return digits + ((10 - (sum % 10)) % 10);
}

async function scan(barcode, { locale = 'en', ...others } = {}) {
  const promptParams = { type: 'ean-13', comment: '', barcode, ...others };
  const body = JSON.stringify({ locale, promptParams });
  const url = `${address}/dovu/api/v1/get-calories-by-barcode`;
  return (await fetch(url, { method: 'POST', body })).json();
}

it('returns a product from the database, and caches it', async () => {
  const code = newCode();
  const meal = await scan(code);
  expect(meal).toMatchObject({
    foodName: 'Galletas "María"',
    healthinessFromOneToTen: 4,
    unit: 'g',
    amountInUnits: 25,
    kcalPerUnit: 4.5,
    fatsPerUnit: 0.155,
    fiberPerUnit: 0,
    sodiumPerUnit: 0.004,
  });
  expect(meal.dietaryTags.map(({ title, status }) => `${title} ${status}`).join(', ')).toContain(
    'Vegetarian verified, Lactose verified, Gluten attention, Nuts attention',
  );
  const [{ url, headers }] = requests;
  expect(url).toMatch(new RegExp(`^/api/v2/product/${code}\\?fields=product_name,`));
  expect(headers['user-agent']).toMatch(/^Dovu\/[\d.]+ \(cook@example\.com\)$/);

  expect(await scan(code, { comment: '100 g' })).toMatchObject({ amountInUnits: 100 });
  expect(requests).toHaveLength(1);
  expect(await scan(code, { locale: 'de' })).toMatchObject({ foodName: 'Butterkekse' });
});

const { nutriments } = BISCUITS;

it.each([
  ['only kJ', { nutriments: { energy_100g: 1883 } }, { kcalPerUnit: 4.5, proteinPerUnit: 0 }],
  [
    'kJ in the field for kcal',
    { nutriments: { 'energy-kcal_100g': 1883, energy_100g: 1883 } },
    { kcalPerUnit: 4.5 },
  ],
  [
    'only the values of the prepared food',
    { nutriments: { 'energy-kcal_prepared_100g': 60 } },
    { kcalPerUnit: 0.6 },
  ],
  [
    'kJ in all energy fields',
    {
      nutriments: {
        ...{ 'energy-kcal_100g': 400, energy_100g: 1674 },
        ...{ proteins_100g: 4, carbohydrates_100g: 13, fat_100g: 3 },
      },
    },
    { kcalPerUnit: 0.95 },
  ],
  [
    'no energy in 20 g of fat',
    {
      nutriments: {
        ...{ 'energy-kcal_100g': 0, energy_100g: 0 },
        ...{ proteins_100g: 5, carbohydrates_100g: 65, fat_100g: 20 },
      },
    },
    { kcalPerUnit: 4.6 },
  ],
  [
    'the nutrients of a portion instead of 100 g',
    {
      categories_tags: ['en:biscuits'],
      nutriments: {
        ...{ 'energy-kcal_100g': 480, energy_100g: 2008 },
        ...{ proteins_100g: 1, carbohydrates_100g: 10, fat_100g: 3 },
      },
    },
    { kcalPerUnit: 4.8, carbsPerUnit: expect.closeTo(0.64, 1) },
  ],
  [
    'only kcal',
    { categories_tags: ['en:biscuits'], nutriments: { 'energy-kcal_100g': 488 } },
    { kcalPerUnit: 4.88, fatsPerUnit: 0.24 },
  ],
  [
    'a powder and the serving size of the drink',
    {
      ...{ serving_quantity: 200, serving_quantity_unit: 'ml', product_quantity_unit: 'g' },
      nutriments: { ...BISCUITS.nutriments, 'energy-kcal_prepared_100g': 78 },
    },
    { unit: 'ml', amountInUnits: 200, kcalPerUnit: 0.78 },
  ],
  [
    'a powder and the serving size of a drink with unknown energy',
    {
      ...{ serving_quantity: 200, serving_quantity_unit: 'ml', product_quantity_unit: 'g' },
      categories_tags: ['en:beverages', 'en:chocolate-powders'],
    },
    { unit: 'g', amountInUnits: 20 },
  ],
  [
    'units only in texts',
    {
      ...{ serving_quantity: 200, serving_size: '1 mug (200 ml)', quantity: '400 g' },
      categories_tags: ['en:cocoa-and-chocolate-powders'],
    },
    { unit: 'g', amountInUnits: 20 },
  ],
  ['a name in two lines', { product_name: 'Oat\r\nbiscuits ' }, { foodName: 'Oat biscuits' }],
  ['a path as its language', { lang: '../../devserver' }, { amountInUnits: 25 }],
  ['only a brand', { product_name: ' ', brands: 'Hornig' }, { foodName: 'Hornig' }],
])('reads an entry with %s', async (_, product, meal) => {
  respond = respondWith({ ...BISCUITS, ...product });
  const response = await scan(newCode());
  expect({ ...response, kcalPerUnit: Number(response.kcalPerUnit.toFixed(2)) }).toMatchObject(meal);
});

/**
 * Packets without a serving size: language and name; categories; kcal, protein, carbs, fat and
 * optionally sodium per 100 g; package size; range of plausible portions.
 */
const PACKETS = `
Beurre doux; dairies, butters, unsalted-butters; 745 0.7 0.6 82; 250 g; 5-25
Crunchy peanut butter; spreads, legume-butters, peanut-butters; 620 29 12 49; 340 g; 10-35
ru:Масло подсолнечное; ; 899 0 0 99.9; 1000 ml; 5-20
tr:Domates ketçabı; ; 110 1.2 25 0.1; 600 g; 10-40
hu:Teavaj; ; 740 0.5 0.7 82; 100 g; 5-25
vi:Nước mắm; ; 60 13 2 0 10.4; 500 ml; 5-30
sv:Havregryn; ; 370 13 58 7; 750 g; 30-80
ja:カップヌードル; meals, noodles, instant-noodles; 450 13.5 57.7 18.7; 78 g; 78-78
Basmati rice; cereals-and-potatoes, rices, basmati-rices; 351 8.5 77 0.9; 5000 g; 40-125
Red lentils; legumes, lentils, red-lentils; 340 25 55 1.5; 1000 g; 40-120
Dehydrated soup; meals, soups, dehydrated-soups; 340 9 60 6; 200 g; 20-50
ja:即席みそ汁; soups, miso-soups; 180 11 22 5; 160 g; 10-50
Lasagne; meals, pasta-dishes, lasagne; 136 6.9 13 6; 400 g; 400-400
Caesar salad; meals, prepared-salads, caesar-salads; 155 8 7 10; 250 g; 250-250
Yaourt nature; dairies, yogurts, plain-yogurts; 61 4.1 5.2 2.7; 4 x 125 g; 125-125
Fish fingers; seafood, breaded-fish, fish-fingers; 190 13 16 8; 15 x 30 g; 80-180
Lager; beverages, alcoholic-beverages, beers, lagers; 42 0.5 3 0; 6 x 33 cl; 330-330
Diet cola; beverages, sodas, diet-sodas; 0.2 0 0 0; 1500 ml; 250-330
Vodka; beverages, alcoholic-beverages, hard-liquors, vodkas; 222 0 0 0; 700 ml; 20-60
Rice drink; beverages, plant-based-milk-alternatives; 56 0.1 12 0.9; 1000 ml; 150-300
Isotonic powder; beverages, isotonic-drinks; 370 0 90 0; 600 g; 10-50
Instant coffee; beverages, coffees, instant-coffees; 94 16 7 0.3; 95 g; 1-5
Baby milk; baby-foods, baby-milks, baby-milks-in-powder; 510 9.8 57 27; 900 g; 5-40
Whey; dietary-supplements, protein-powders; 395 76 8 6.5; 1000 g; 20-50
Crisps; snacks, salty-snacks, crisps, potato-crisps; 533 6 50 33; 175 g; 25-80
Candy bar; snacks, chocolate-candies, bars-covered-with-chocolate; 490 4.3 60 24; 51 g; 51-51
Chewing gum; snacks, confectioneries, chewing-gum; 157 0 62 0.3; 14 g; 1-5
Black pepper; condiments, spices, peppers, ground-black-pepper; 327 10.4 38.7 3.3; 50 g; 0.3-6
Salt; condiments, salts; 0 0 0 0; 500 g; 0.3-6
Stock cubes; condiments, broths, chicken-bouillon-cubes, bouillon-cubes; 217 4 26 11; 120 g; 2-15
Fruits; plant-based-foods-and-beverages; 60 1 14 0; 800 g; 80-200
`
  .trim()
  .split('\n')
  .map(line => line.split('; '));

it.each(PACKETS)(
  'estimates a plausible portion of %s',
  async (name, categories, values, size, portion) => {
    const [, lang, product_name] = /^(?:(\w\w):)?(.+)$/.exec(name);
    const [kcal, protein, carbs, fat, sodium] = values.split(' ').map(Number);
    const [, count = 1, itemSize, unit] = /(?:(\d+) x )?(\d+) (\w+)/.exec(size);
    respond = respondWith({
      ...{ product_name, lang },
      categories_tags: categories.split(', ').map(category => `en:${category}`),
      quantity: size,
      product_quantity: count * itemSize * (unit === 'cl' ? 10 : 1),
      product_quantity_unit: unit === 'g' ? 'g' : 'ml',
      nutriments: {
        ...{ 'energy-kcal_100g': kcal, proteins_100g: protein },
        ...{ carbohydrates_100g: carbs, fat_100g: fat, sodium_100g: sodium },
      },
    });
    const { amountInUnits } = await scan(newCode());
    const [least, most] = portion.split('-').map(Number);
    expect(amountInUnits).toBeGreaterThanOrEqual(least);
    expect(amountInUnits).toBeLessThanOrEqual(most);
  },
);

it('uses the package size for the whole packet', async () => {
  respond = respondWith({ ...BISCUITS, product_quantity: 200 });
  const code = newCode();
  for (const [comment, locale] of [
    ['the whole packet', 'en'],
    ['toute la boîte', 'fr'],
    ['всю пачку', 'ru'],
    ['całe opakowanie', 'pl'],
  ]) {
    expect(await scan(code, { comment, locale })).toMatchObject({ amountInUnits: 200 });
  }
  expect(await scan(code, { comment: 'half the packet' })).toMatchObject({ amountInUnits: 100 });
  const builtInOats = '2000000000015';
  expect(await scan(builtInOats, { comment: 'the whole packet' })).toMatchObject({
    amountInUnits: 500,
  });
  // This entry has no package size.
  respond = respondWith(BISCUITS);
  expect(await scan(newCode(), { comment: 'the whole packet' })).toMatchObject({ error: true });
});

it('reports unknown dietary tags as not checked', async () => {
  respond = respondWith({
    ...BISCUITS,
    ingredients_analysis_tags: ['en:vegetarian-status-unknown'],
  });
  const { dietaryTags } = await scan(newCode());
  expect(dietaryTags.filter(({ status }) => status === 'verified')).toEqual([]);
});

it.each([
  ['does not contain the barcode', res => res.writeHead(404).end('{"status":0}')],
  ['is overloaded', res => res.writeHead(503).end()],
  ['closes the connection', res => res.socket.destroy()],
  ['does not respond', () => timeout.abort()],
  ['returns invalid JSON', res => res.end('<html>')],
  ['returns a string instead of a product', respondWith('biscuits')],
  ['returns no energy', respondWith({ ...BISCUITS, nutriments: { fat_100g: 3 } })],
  ['returns no name', respondWith({ ...BISCUITS, product_name: undefined })],
  ['returns 5000 kcal', respondWith({ ...BISCUITS, nutriments: { 'energy-kcal_100g': 5000 } })],
  [
    'returns a negative amount of fat',
    respondWith({ ...BISCUITS, nutriments: { ...nutriments, fat_100g: -3 } }),
  ],
  [
    'returns 0 kcal for biscuits',
    respondWith({ ...BISCUITS, nutriments: { 'energy-kcal_100g': 0 } }),
  ],
  [
    'returns nutrients that weigh more than the food',
    respondWith({ ...BISCUITS, nutriments: { ...nutriments, fat_100g: 90 } }),
  ],
  ['returns a very long name', respondWith({ ...BISCUITS, product_name: 'o'.repeat(10_000) })],
])('fails when the database %s, and retries on the next scan', async (_, sendResponse) => {
  respond = sendResponse;
  const code = newCode();
  expect(await scan(code)).toMatchObject({ error: true });
  respond = respondWith(BISCUITS);
  expect(await scan(code)).toMatchObject({ amountInUnits: 25 });
});

it('only looks up valid barcodes, and expands UPC-E codes', async () => {
  for (const barcode of ['../../x', '4000000000007', '40000000000060', '']) {
    expect(await scan(barcode)).toMatchObject({ error: true });
  }
  expect(requests).toHaveLength(0);
  for (const barcode of ['04252614', '01234531', '01234543', '01234558']) {
    await scan(barcode, { type: 'upc-e' });
  }
  const expandedCodes = ['042100005264', '012300000451', '012340000053', '012345000058'];
  expect(requests.map(({ url }) => /\d{8,}/.exec(url)[0])).toEqual(expandedCodes);
});

it('makes no network requests unless a product database is configured', async () => {
  const request = vi.spyOn(globalThis, 'fetch');
  const handleRequest = createDevServer();
  const offlineAddress = await listen((req, res) => void handleRequest(req, res));
  const body = JSON.stringify({ promptParams: { barcode: newCode() } });
  const url = `${offlineAddress}/dovu/api/v1/get-calories-by-barcode`;
  expect(await (await fetch(url, { method: 'POST', body })).json()).toMatchObject({ error: true });
  expect(request.mock.calls.map(([requestedUrl]) => requestedUrl)).toEqual([url]);
  // The proxy leaves other requests to the bundler.
  expect((await fetch(`${address}/index.bundle?dev=true`)).status).toBe(418);
});
