import { createServer, type Server } from 'node:http';
import { type AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { corruptResponse } from '@/devserver/corruptResponse.mjs';
import { createRecognitionApi } from '@/devserver/recognition.mjs';
import { getErrorTextKey } from '@/app/state/getErrorTextKey';
import { toMealRecord } from '@/app/state/meals/toMealRecord';
import { MealDisplayMode } from '@/app/state/meals/types';
import { parseMealResponse } from './parseMealResponse';
import { requestRecognition } from './requestRecognition';

const settings = vi.hoisted(() => ({ DOVU_API_BASE_URL: '', DOVU_API_KEY: 'key' }));
vi.mock('@/platform/settings', () => ({ settings }));
vi.mock('@/platform/errors/errors', () => ({ reportError: vi.fn() }));

let server: Server;
let address = '';

beforeAll(async () => {
  const handleRequest = createRecognitionApi();
  server = createServer((req, res) => void handleRequest(req, res));
  await new Promise<void>(resolve => server.listen(0, resolve));
  address = `http://localhost:${(server.address() as AddressInfo).port}`;
  settings.DOVU_API_BASE_URL = `${address}/dovu/api/v1/`;
});
afterAll(() => void server.close());

const setServerBehaviour = (behaviour: object) =>
  fetch(`${address}/dev/behaviour`, { method: 'POST', body: JSON.stringify(behaviour) });

const describeMeal = (signal = new AbortController().signal) =>
  requestRecognition({
    endpoint: 'get-calories-by-text',
    promptParams: { userText: '200 g rice and 100 g chicken breast' },
    signal,
  });

it('parses JSON responses with and without a code fence', async () => {
  await setServerBehaviour({});
  const meal = parseMealResponse(await describeMeal());
  expect(meal).toMatchObject({ amount: 300, units: 'g' });
  expect(meal.ingredients).toHaveLength(2);
  await setServerBehaviour({ answer: 'fenced' });
  expect(parseMealResponse(await describeMeal())).toEqual(meal);
});

it('accepts ingredients below one gram, but not whole meals', async () => {
  await setServerBehaviour({});
  const answer = (await describeMeal()) as { ingredients: object[] };
  const [rice] = answer.ingredients;
  const salted = { ...answer, ingredients: [rice, { ...rice, name: 'salt', amountInUnits: 0.3 }] };
  expect(parseMealResponse(salted).ingredients).toMatchObject([{}, { name: 'Salt', amount: 0.3 }]);
  expect(() => parseMealResponse({ ...answer, amountInUnits: 0.3 })).toThrow();
});

it('accepts the calories of a piece, but not the same per gram of a plate', async () => {
  await setServerBehaviour({});
  const answer = (await describeMeal()) as { ingredients: object[] };
  const egg = { ...answer.ingredients[0], amountInUnits: 1, kcalPerUnit: 150 };
  const parse = (ingredient: object) => parseMealResponse({ ...answer, ingredients: [ingredient] });
  expect(parse(egg).ingredients).toMatchObject([{ amount: 1, macrosPerUnit: { kcal: 150 } }]);
  expect(() => parse({ ...egg, amountInUnits: 300 })).toThrow();
});

it.each([
  ['status500', 'auth.genericError'],
  ['dropped', 'auth.connectionError'],
  // Like the sign-in page of a public network
  ['html', 'auth.connectionError'],
  ['empty', 'auth.genericError'],
  ['truncated', 'auth.genericError'],
])('rejects the response "%s" with the text %s', async (answer, textKey) => {
  await setServerBehaviour({ answer });
  const result = describeMeal().then(parseMealResponse);
  expect(await result.catch(getErrorTextKey)).toBe(textKey);
});

it('distinguishes aborted requests from timeouts', async () => {
  await setServerBehaviour({ delayMs: 300 });
  const controller = new AbortController();
  const aborted = describeMeal(controller.signal);
  controller.abort();
  await expect(aborted).rejects.toThrow(expect.objectContaining({ name: 'AbortError' }));

  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const timedOut = describeMeal();
  vi.advanceTimersByTime(60_000);
  vi.useRealTimers();
  await expect(timedOut).rejects.toThrow('no answer in time');
});

it('parses corrupted responses into valid meals or rejects them', async () => {
  await setServerBehaviour({});
  const answer = (await describeMeal()) as object;
  let parsedCount = 0;
  for (let seed = 0; seed < 10_000; seed++) {
    let recognized;
    try {
      recognized = parseMealResponse(JSON.parse(JSON.stringify(corruptResponse(answer, seed))));
    } catch {
      continue;
    }
    parsedCount++;
    const datetime = '2026-05-04 12:00:00';
    const meal = toMealRecord(
      { ...recognized, datetime, displayMode: MealDisplayMode.amount },
      'meal',
    );
    const parts = [meal, ...(meal.ingredients ?? [])];
    const numbers = parts.flatMap(part => [part.amount, ...Object.values(part.macrosTotal)]);
    const areNumbersValid = numbers.every(number => number >= 0 && number <= 1e7);
    // Always fails, and prints the invalid meal with its seed.
    if (!areNumbersValid || parts.some(({ name }) => !name.trim()))
      expect(recognized, `${seed}`).toBeNull();
  }
  expect(parsedCount).toBeGreaterThan(500);
});
