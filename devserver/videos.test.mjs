import { createServer } from 'node:http';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { handleVideoRequest, readRange } from './videos.mjs';

let server;
let address;

beforeAll(async () => {
  server = createServer((req, res) => handleVideoRequest(req, res) || res.writeHead(418).end());
  await new Promise(done => server.listen(0, '127.0.0.1', done));
  address = `http://127.0.0.1:${server.address().port}`;
});

afterAll(() => server.close());

it.each([
  [undefined, undefined],
  ['bytes=0-', { start: 0, end: 99 }],
  ['bytes=10-19', { start: 10, end: 19 }],
  ['bytes=90-500', { start: 90, end: 99 }],
  ['bytes=-5', { start: 95, end: 99 }],
  ['seconds=1-2', undefined],
])('parses the range %s of 100 bytes', (header, range) => {
  expect(readRange(header, 100)).toEqual(range);
});

it('serves a range of a video under both names', async () => {
  const whole = Buffer.from(await (await fetch(`${address}/yoga/warm-up.mp4`)).arrayBuffer());
  const part = await fetch(`${address}/v7/yoga/warm_up.mp4`, { headers: { Range: 'bytes=4-7' } });
  expect(part.status).toBe(206);
  expect(part.headers.get('content-range')).toBe(`bytes 4-7/${whole.length}`);
  expect(await part.text()).toBe('ftyp');
  expect(whole.subarray(4, 8).toString()).toBe('ftyp');
});

it('responds with 416 to an invalid range, and ignores other paths', async () => {
  const headers = { Range: 'bytes=999999999-' };
  expect((await fetch(`${address}/yoga/cool_down.mp4`, { headers })).status).toBe(416);
  expect((await fetch(`${address}/yoga/ex_5.mp4`)).status).toBe(418);
});
