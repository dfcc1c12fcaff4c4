import { createServer } from 'node:http';
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { createVisionModelClient } from './visionModel.mjs';
import { createRecognitionApi } from './recognition.mjs';

const PHOTO = [{ ext: 'jpg', base64: '/9j/aGVsbG8=' }];
const SOUP = {
  name: 'Linsensuppe',
  healthinessFromOneToTen: 8,
  diet: 'meat',
  allergens: ['gluten'],
  foods: [
    {
      name: 'Linsen',
      unit: 'g',
      amount: 200,
      kcal: 232,
      protein: 18,
      fats: 0.8,
      carbs: 40,
      fiber: 16,
      sugar: 3.6,
      water: 140,
      sodiumInMilligrams: 400,
    },
  ],
};

const SECRET = 'secret/key+1';

const servers = [];
/** Requests to the simulated model, and its response. */
let requests = [];
let respond;

async function listen(handleRequest) {
  const server = createServer(handleRequest);
  servers.push(server);
  await new Promise(done => server.listen(0, '127.0.0.1', done));
  return `http://127.0.0.1:${server.address().port}`;
}

let address;
let modelAddress;

beforeAll(async () => {
  modelAddress = await listen(async (req, res) => {
    const body = JSON.parse(Buffer.concat(await req.toArray()));
    requests.push({ path: req.url, headers: req.headers, body });
    await respond(res, body);
  });
  const settings = { url: `${modelAddress}/v1/`, name: 'seer', key: SECRET };
  const api = createRecognitionApi(undefined, { model: createVisionModelClient(settings) });
  address = await listen((req, res) => void api(req, res));
});

const respondWith = content => res =>
  res.end(JSON.stringify({ choices: [{ message: { role: 'assistant', content } }] }));

beforeEach(() => {
  requests = [];
  respond = respondWith(JSON.stringify(SOUP));
});

afterAll(() => servers.forEach(server => server.close()));

const sendRequest = (endpoint, promptParams, images, headers = {}) =>
  fetch(`${address}/dovu/api/v1/${endpoint}`, {
    method: 'POST',
    headers,
    body: JSON.stringify({ locale: 'de', promptParams, images, userId: 'me' }),
  });
const requestJson = async (...request) => (await sendRequest(...request)).json();

function expectStrictSchema({ type, properties, items, ...rest }) {
  if (type === 'object') {
    expect(rest).toEqual({ required: Object.keys(properties), additionalProperties: false });
    Object.values(properties).forEach(expectStrictSchema);
  } else if (type === 'array') expectStrictSchema(items);
  else expect(Object.keys(rest).filter(key => key !== 'enum')).toEqual([]);
}

it('recognises a photo in the user’s language, and sends a correction with the previous response', async () => {
  const meal = await requestJson('get-calories-by-photo', { comment: '' }, PHOTO);
  expect(meal).toMatchObject({ foodName: 'Linsensuppe', amountInUnits: 200, kcalPerUnit: 1.16 });
  expect(meal.ingredients).toMatchObject([{ name: 'Linsen', sodiumPerUnit: 0.002 }]);
  expect(meal.dietaryTags).toContainEqual({ title: 'Gluten', status: 'attention' });

  const [{ path, headers, body }] = requests;
  expect(path).toBe('/v1/chat/completions');
  expect(headers.authorization).toBe(`Bearer ${SECRET}`);
  expect(Object.keys(body)).toEqual(['model', 'messages', 'response_format']);
  expectStrictSchema(body.response_format.json_schema.schema);
  const [{ text }, { image_url }] = body.messages[0].content;
  expect(text).toContain('German');
  expect(image_url.url).toBe(`data:image/jpeg;base64,${PHOTO[0].base64}`);

  await requestJson('get-calories-by-photo', { comment: 'nur die Hälfte' }, PHOTO);
  const [first, answer, correction] = requests[1].body.messages;
  expect(first).toEqual(body.messages[0]);
  expect(answer).toEqual({ role: 'assistant', content: JSON.stringify(SOUP) });
  expect(correction.content).toContain('nur die Hälfte');
});

it('handles the other endpoints, and does not send barcodes to the model', async () => {
  expect(await requestJson('get-calories-by-text', { userText: 'Linsensuppe' })).toMatchObject({
    foodName: 'Linsensuppe',
  });
  const ingredient = { name: 'Linsen', amount: 100 };
  expect(await requestJson('get-calories-by-ingredient', { ingredient })).toMatchObject({
    ingredient: { amountInUnits: 100, kcalPerUnit: 1.16 },
  });
  const { dietaryTags } = await requestJson('classify-dietary-tags', { ingredients: ['Linsen'] });
  expect(dietaryTags).toContainEqual({ title: 'Gluten', status: 'attention' });
  respond = respondWith(
    '<think>Is it {cycling}?</think> ```json\n{"name": "Radfahren", "minutes": 45, "kcal": 400}\n```',
  );
  expect(await requestJson('get-calories-by-activity', { text: '45 Min. Rad' })).toEqual({
    activityName: 'Radfahren',
    durationInMinutes: 45,
    kcal: 400,
  });
  requests.forEach(({ body }) => expectStrictSchema(body.response_format.json_schema.schema));
  const before = requests.length;
  await requestJson('get-calories-by-barcode', { barcode: '2000000000107', type: 'ean-13' });
  expect(requests).toHaveLength(before);
});

it.each([
  ['returns no JSON', respondWith('I am only a language model.')],
  ['returns impossible nutrients', respondWith(JSON.stringify(SOUP).replace('232', '9999'))],
  [
    'returns an impossible amount',
    respondWith(JSON.stringify(SOUP).replace('"amount":200', '"amount":90000')),
  ],
  ['finds no food', respondWith(JSON.stringify({ ...SOUP, foods: [] }))],
  ['rejects the key', res => res.writeHead(401).end(`Wrong key: ${SECRET}`)],
  ['quotes the key escaped', res => res.writeHead(401).end('{"error":"secret\\/key\\u002B1"}')],
  ['quotes the key where the error is truncated', res => res.end(`${'.'.repeat(290)}${SECRET}`)],
  ['returns only the key', res => res.end(SECRET)],
  ['quotes the key in another error', res => res.writeHead(500).end(`key: ${SECRET}`)],
  ['returns a huge response', res => res.end(' '.repeat(6e6) + JSON.stringify(SOUP))],
  ['closes the connection', res => res.socket.destroy()],
])('fails when the model %s, without exposing the key', async (name, sendResponse) => {
  const log = vi.spyOn(console, 'log').mockReturnValue();
  respond = sendResponse;
  expect(await requestJson('get-calories-by-text', { userText: name })).toMatchObject({
    error: true,
  });
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
  log.mockRestore();
  // A failed request isn't cached.
  respond = respondWith(JSON.stringify(SOUP));
  expect(await requestJson('get-calories-by-text', { userText: name })).not.toHaveProperty('error');
});

it('accepts numeric strings, other names of allergens, and a content of several parts', async () => {
  const meal = { ...SOUP, allergens: ['Gluten', 'peanuts', 'milk'] };
  const text = JSON.stringify(meal).replace(/:(\d[\d.]*)/g, ':"$1"');
  respond = respondWith([{ type: 'thinking' }, { type: 'text', text }]);
  expect(await requestJson('get-calories-by-text', { userText: 'texts' })).toMatchObject({
    amountInUnits: 200,
    kcalPerUnit: 1.16,
    healthinessFromOneToTen: 8,
    dietaryTags: ['attention', 'notChecked', 'attention', 'attention'].map(status => ({ status })),
  });
});

it('does not guess what an unknown diet contains', async () => {
  const tags = { diet: 'plant-based', allergens: ['nuts'] };
  respond = respondWith(JSON.stringify(tags));
  const { dietaryTags } = await requestJson('classify-dietary-tags', { ingredients: ['Curry'] });
  const statuses = dietaryTags.map(({ status }) => status);
  expect(statuses).toEqual(['notChecked', 'notChecked', 'notChecked', 'attention']);
});

it('accepts a piece as the amount', async () => {
  respond = respondWith(JSON.stringify(SOUP).replace('"amount":200', '"amount":1'));
  const ingredient = { name: 'Ei', amount: 1 };
  expect(await requestJson('get-calories-by-ingredient', { ingredient })).toMatchObject({
    ingredient: { amountInUnits: 1, kcalPerUnit: 232 },
  });
});

it('shares one response between repeated requests, since the app gives up before a slow model', async () => {
  let pendingResponse;
  respond = res => void (pendingResponse = res);
  const photo = [{ base64: 'slow' }];
  const send = () => requestJson('get-calories-by-photo', { comment: '' }, photo);
  const answers = [send()];
  await vi.waitFor(() => expect(pendingResponse).toBeDefined());
  answers.push(send());
  respondWith(JSON.stringify(SOUP))(pendingResponse);
  answers.push(send());
  for (const answer of answers) expect(await answer).toMatchObject({ foodName: 'Linsensuppe' });
  expect(await send()).toMatchObject({ foodName: 'Linsensuppe' });
  expect(requests).toHaveLength(1);
});

it.each([
  ['get-calories-by-photo', 'comment', [{ base64: 'corrected' }]],
  ['get-calories-by-text', 'userText', undefined],
])('sends the meal that the user has confirmed to %s', async (endpoint, field, photo) => {
  const send = (...lines) => requestJson(endpoint, { [field]: lines.join('\n') }, photo);
  const getLastMessages = () => requests.at(-1).body.messages;
  await send(field === 'comment' ? '' : 'Linsensuppe mit Brot');
  const confirmedMeal = 'Only this may change: {"ingredients":[{"name":"Linsen","amount":150}]}';
  await send(confirmedMeal, 'nur die Hälfte');
  const { content } = getLastMessages().at(-1);
  expect(content).toContain(confirmedMeal);
  expect(content).toContain('nur die Hälfte');

  // After a failed request, the correction still refers to the last response.
  const count = getLastMessages().length;
  const log = vi.spyOn(console, 'log').mockReturnValue();
  respond = res => res.socket.destroy();
  await send(confirmedMeal, 'nur die Hälfte', 'und Brot');
  log.mockRestore();
  respond = respondWith(JSON.stringify(SOUP));
  await send(confirmedMeal, 'nur die Hälfte', 'und Brot');
  expect(getLastMessages()).toHaveLength(count + 2);
  expect(getLastMessages().at(-1).content).toMatch(/: und Brot$/);
});

it('times out when the model never responds', async () => {
  respond = () => {};
  const log = vi.spyOn(console, 'log').mockReturnValue();
  const model = createVisionModelClient({ url: `${modelAddress}/v1`, timeoutMs: 50 });
  const request = { promptParams: { userText: 'soup' }, language: 'en' };
  await expect(model.recognize('get-calories-by-text', request)).rejects.toThrow('gave no answer');
  log.mockRestore();
});

it('rejects requests from pages of other sites', async () => {
  const statusFrom = async origin =>
    (
      await sendRequest('get-calories-by-text', { userText: `from ${origin}` }, undefined, {
        origin,
      })
    ).status;
  expect(await statusFrom('https://other.example')).toBe(403);
  expect(await statusFrom('null')).toBe(403);
  // The previous test's request can still arrive on a slow machine.
  expect(JSON.stringify(requests)).not.toContain('from ');
  expect(await statusFrom(address)).toBe(200);
});
