import { createServer } from 'node:http';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { handleVideoRequest } from './videos.mjs';

let server;
let address;

beforeAll(async () => {
  server = createServer((req, res) => handleVideoRequest(req, res) || res.writeHead(418).end());
  await new Promise(done => server.listen(0, '127.0.0.1', done));
  address = `http://127.0.0.1:${server.address().port}`;
});

afterAll(() => server.close());

it('serves videos under both names, with the range requests that iOS requires', async () => {
  const whole = Buffer.from(await (await fetch(`${address}/yoga/warm-up.mp4`)).arrayBuffer());
  const part = await fetch(`${address}/v7/yoga/warm_up.mp4`, { headers: { Range: 'bytes=4-7' } });
  expect(part.status).toBe(206);
  expect(part.headers.get('content-range')).toBe(`bytes 4-7/${whole.length}`);
  expect(await part.text()).toBe('ftyp');
  expect(whole.subarray(4, 8).toString()).toBe('ftyp');
  expect((await fetch(`${address}/yoga/ex_5.mp4`)).status).toBe(418);
});
