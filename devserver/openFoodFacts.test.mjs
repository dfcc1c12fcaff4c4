import { createServer } from 'node:http';
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { createBackEnd, createRelay } from './backEnd.mjs';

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
/** What the played database was asked, and what it says. */
let asked = [];
let say;
let address;

async function listen(answer) {
  const server = createServer(answer);
  servers.push(server);
  await new Promise(done => server.listen(0, '127.0.0.1', done));
  return `http://127.0.0.1:${server.address().port}`;
}

const saying = product => res => res.end(JSON.stringify({ status: 1, product }));

beforeAll(async () => {
  const url = await listen((req, res) => {
    asked.push(req);
    say(res);
  });
  const answer = createBackEnd({ products: { url, contact: 'cook@example.com' } });
  const backEnd = await listen((req, res) => void answer(req, res));
  // As in `npm run dev`, where the app reaches it through the bundler.
  const relay = createRelay(backEnd);
  address = await listen(async (req, res) => (await relay(req, res)) || res.writeHead(418).end());
  vi.spyOn(console, 'log').mockReturnValue();
});

beforeEach(() => {
  asked = [];
  say = saying(BISCUITS);
});

afterAll(() => {
  vi.restoreAllMocks();
  servers.forEach(server => (server.closeAllConnections(), server.close()));
});

/** Each test scans another packet: what is known isn't asked again. */
let last = 400000000000;
function newCode() {
  const digits = String(++last);
  const sum = [...digits].reduce((total, digit, at) => total + digit * (at % 2 ? 3 : 1), 0);
  return digits + ((10 - (sum % 10)) % 10);
}

async function scan(barcode, { locale = 'en', ...others } = {}) {
  const promptParams = { type: 'ean-13', comment: '', barcode, ...others };
  const body = JSON.stringify({ locale, promptParams });
  const url = `${address}/dovu/api/v1/get-calories-by-barcode`;
  return (await fetch(url, { method: 'POST', body })).json();
}

it('knows a real packet, and asks for it once', async () => {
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
  expect(meal.dietaryTags.map(({ title, status }) => `${title} ${status}`)).toEqual([
    ...['Vegetarian verified', 'Lactose verified', 'Gluten attention', 'Nuts attention'],
  ]);
  const [{ url, headers }] = asked;
  expect(url).toMatch(new RegExp(`^/api/v2/product/${code}\\?fields=product_name,`));
  expect(headers['user-agent']).toMatch(/^Dovu\/[\d.]+ \(cook@example\.com\)$/);

  expect(await scan(code, { comment: '100 g' })).toMatchObject({ amountInUnits: 100 });
  expect(asked).toHaveLength(1);
  expect(await scan(code, { locale: 'de' })).toMatchObject({ foodName: 'Butterkekse' });
});

const { nutriments } = BISCUITS;

it.each([
  ['only kJ', { nutriments: { energy_100g: 1883 } }, { kcalPerUnit: 4.5, proteinPerUnit: 0 }],
  [
    'kJ for kcal',
    { nutriments: { 'energy-kcal_100g': 1883, energy_100g: 1883 } },
    { kcalPerUnit: 4.5 },
  ],
  [
    'values of what is cooked',
    { nutriments: { 'energy-kcal_prepared_100g': 60 } },
    { kcalPerUnit: 0.6 },
  ],
  [
    'a can',
    { serving_quantity: '', product_quantity: '330', product_quantity_unit: 'ml' },
    { unit: 'ml', amountInUnits: 330 },
  ],
  [
    'a sack',
    { serving_quantity: undefined, product_quantity: 5000 },
    { unit: 'g', amountInUnits: 100 },
  ],
  ['a brand alone', { product_name: ' ', brands: 'Hornig' }, { foodName: 'Hornig' }],
])('takes an entry with %s', async (_, product, meal) => {
  say = saying({ ...BISCUITS, ...product });
  const answer = await scan(newCode());
  expect({ ...answer, kcalPerUnit: Number(answer.kcalPerUnit.toFixed(2)) }).toMatchObject(meal);
});

it('calls nothing free of what nobody has checked', async () => {
  say = saying({ ...BISCUITS, ingredients_analysis_tags: ['en:vegetarian-status-unknown'] });
  const { dietaryTags } = await scan(newCode());
  expect(dietaryTags.filter(({ status }) => status === 'verified')).toEqual([]);
});

it.each([
  ['has no such packet', res => res.writeHead(404).end('{"status":0}')],
  ['is busy', res => res.writeHead(503).end()],
  ['is gone', res => res.socket.destroy()],
  ['never answers', () => {}],
  ['talks nonsense', res => res.end('<html>')],
  ['holds a text for a packet', saying('biscuits')],
  ['lacks the energy', saying({ ...BISCUITS, nutriments: { fat_100g: 3 } })],
  ['lacks a name', saying({ ...BISCUITS, product_name: undefined })],
  ['names 5000 kcal', saying({ ...BISCUITS, nutriments: { 'energy-kcal_100g': 5000 } })],
  ['names less than no fat', saying({ ...BISCUITS, nutriments: { ...nutriments, fat_100g: -3 } })],
  [
    'names kJ as kcal',
    saying({
      ...BISCUITS,
      nutriments: {
        ...{ 'energy-kcal_100g': 400, energy_100g: 1674 },
        ...{ proteins_100g: 4, carbohydrates_100g: 13, fat_100g: 3 },
      },
    }),
  ],
  [
    'has more in it than fits',
    saying({ ...BISCUITS, nutriments: { ...nutriments, fat_100g: 90 } }),
  ],
  ['has an endless name', saying({ ...BISCUITS, product_name: 'o'.repeat(10_000) })],
])('doesn’t know a packet when the database %s, and asks again', async (_, answer) => {
  say = answer;
  const code = newCode();
  expect(await scan(code)).toMatchObject({ error: true });
  say = saying(BISCUITS);
  expect(await scan(code)).toMatchObject({ amountInUnits: 25 });
});

it('asks for nothing but barcodes, and widens the short American ones', async () => {
  for (const barcode of ['../../x', '4000000000007', '40000000000060', '']) {
    expect(await scan(barcode)).toMatchObject({ error: true });
  }
  expect(asked).toHaveLength(0);
  for (const barcode of ['04252614', '01234531', '01234543', '01234558']) {
    await scan(barcode, { type: 'upc-e' });
  }
  const widened = ['042100005264', '012300000451', '012340000053', '012345000058'];
  expect(asked.map(({ url }) => /\d{8,}/.exec(url)[0])).toEqual(widened);
});

it('asks nobody unless it is told whom', async () => {
  const request = vi.spyOn(globalThis, 'fetch');
  const answer = createBackEnd();
  const quiet = await listen((req, res) => void answer(req, res));
  const body = JSON.stringify({ promptParams: { barcode: newCode() } });
  const url = `${quiet}/dovu/api/v1/get-calories-by-barcode`;
  expect(await (await fetch(url, { method: 'POST', body })).json()).toMatchObject({ error: true });
  expect(request.mock.calls.map(([asking]) => asking)).toEqual([url]);
  expect((await fetch(`${address}/index.bundle?dev=true`)).status).toBe(418);
});
