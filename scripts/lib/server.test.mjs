import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { serve } from './server.mjs';

const parent = mkdtempSync(join(tmpdir(), 'server-'));
let server;

beforeAll(async () => {
  const folder = join(parent, 'app');
  mkdirSync(folder);
  writeFileSync(join(parent, 'secret.txt'), 'secret');
  writeFileSync(join(folder, 'index.html'), '<script>start()</script>');
  writeFileSync(join(folder, 'index-1.js'), 'start();'.repeat(1000));
  server = await serve({ folder });
});

afterAll(() => {
  server.close();
  rmSync(parent, { recursive: true });
});

/** Unlike `fetch`, keeps `..` in the path. */
const send = (path, headers) =>
  new Promise((resolve, reject) => {
    const { port } = new URL(server.address);
    request({ host: '127.0.0.1', port, path, headers }, async res => {
      const body = Buffer.concat(await res.toArray());
      resolve({ status: res.statusCode, headers: res.headers, body });
    })
      .on('error', reject)
      .end();
  });

it('serves the page for the app’s routes, which only runs its own scripts', async () => {
  for (const path of ['/', '/settings/language', '/%zz']) {
    const { headers, body } = await send(path);
    expect(String(body)).toBe('<script>start()</script>');
    expect(headers['content-security-policy']).toMatch(/script-src 'self' .*'sha256-/);
    expect(headers['cache-control']).toBe('no-cache');
  }
});

it('compresses files and lets browsers cache them', async () => {
  const { headers, body } = await send('/index-1.js', { 'Accept-Encoding': 'gzip, br' });
  expect(headers).toMatchObject({ 'content-encoding': 'br' });
  expect(headers['cache-control']).toContain('immutable');
  expect(body.length).toBeLessThan(100);
});

it.each([
  '/missing.js',
  '/../secret.txt',
  '/%2e%2e/secret.txt',
  '/..%2fsecret.txt',
  '//secret.txt',
])('does not find %s', async path => expect((await send(path)).status).toBe(404));

it.each(['http://[', '//a@[#'])('rejects the invalid URL %s', async url =>
  expect((await send(url)).status).toBe(400),
);
