import { createServer } from 'node:http';
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { createDevServer } from './devServer.mjs';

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
  address = await listen((req, res) => void handleRequest(req, res));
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
    { unit: 'g', amountInUnits: 56 },
  ],
  [
    'units only in texts',
    {
      ...{ serving_quantity: 200, serving_size: '1 mug (200 ml)', quantity: '400 g' },
    },
    { unit: 'g', amountInUnits: 56 },
  ],
  ['a name in two lines', { product_name: 'Oat\r\nbiscuits ' }, { foodName: 'Oat biscuits' }],
  ['only a brand', { product_name: ' ', brands: 'Hornig' }, { foodName: 'Hornig' }],
])('reads an entry with %s', async (_, product, meal) => {
  respond = respondWith({ ...BISCUITS, ...product });
  const response = await scan(newCode());
  expect({ ...response, kcalPerUnit: Number(response.kcalPerUnit.toFixed(2)) }).toMatchObject(meal);
});

it.each([
  ['the stated serving', { serving_quantity: 15, product_quantity: 400 }, 450, 15],
  ['100 g as the serving, like the nutrients', { serving_quantity: 100 }, 540, 46],
  ['a serving larger than the packet', { serving_quantity: 1000, product_quantity: 51 }, 490, 51],
  ['a spread', { product_quantity: 500, categories_tags: ['en:spreads', 'en:honeys'] }, 320, 15],
  ['a salad', { product_quantity: 250 }, 155, 250],
  ['oats', { product_quantity: 500 }, 370, 68],
  ['rice pudding in a large tub', { product_quantity: 1000 }, 110, 100],
  ['a carton of milk', { product_quantity: 1000, product_quantity_unit: 'ml' }, 64, 250],
  ['cans of cola', { quantity: '6 x 33 cl', product_quantity: 1980 }, 42, 330],
  ['no size', {}, 42, 100],
])('chooses a portion for a packet with %s', async (_, packet, kcal, amountInUnits) => {
  const nutriments = { 'energy-kcal_100g': kcal };
  respond = respondWith({ ...BISCUITS, serving_quantity: undefined, ...packet, nutriments });
  expect(await scan(newCode())).toMatchObject({ amountInUnits });
});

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

it.each([
  { ingredients_analysis_tags: ['en:palm-oil-free', 'en:vegetarian-status-unknown'] },
  { allergens_tags: [], traces_tags: [] },
  { allergens_tags: ['en:eggs', 'de:Milch (einschließlich Laktose)'] },
])('reports unknown dietary tags as not checked: %j', async fields => {
  respond = respondWith({ ...BISCUITS, ...fields });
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
});
