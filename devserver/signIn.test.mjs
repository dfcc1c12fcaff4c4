import { createServer } from 'node:http';
import { connect } from 'node:net';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { createDevServer } from './devServer.mjs';

let server;
let address;
const consoleLog = vi.spyOn(console, 'log').mockImplementation(() => {});

beforeAll(async () => {
  const handleRequest = createDevServer();
  server = createServer(
    async (req, res) => (await handleRequest(req, res)) || res.writeHead(418).end(),
  );
  await new Promise(done => server.listen(0, '127.0.0.1', done));
  address = `http://127.0.0.1:${server.address().port}`;
});

afterAll(() => server.close());

async function sendRequest(method, path, body, token) {
  const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` };
  const res = await fetch(address + path, { method, headers, body: body && JSON.stringify(body) });
  const text = await res.text();
  return { status: res.status, body: text && JSON.parse(text) };
}

it('signs in with a code, returns only the user’s own answers from the website, and rejects deleted accounts', async () => {
  const email = 'ada@example.com';
  expect((await sendRequest('POST', '/auth/v1/otp', { email })).status).toBe(200);
  const secondRequest = await sendRequest('POST', '/auth/v1/otp', { email });
  expect(secondRequest.body.msg).toMatch(/after \d+ seconds/);
  const token = /\d{6}$/.exec(consoleLog.mock.lastCall[0])[0];

  const session = (await sendRequest('POST', '/auth/v1/verify', { email, token })).body;
  for (const usedOrMissingCode of [{ token }, {}, { token: null }]) {
    const body = { email, ...usedOrMissingCode };
    expect((await sendRequest('POST', '/auth/v1/verify', body)).status).toBe(403);
  }
  const fetchWeb2appUsers = id =>
    sendRequest('GET', `/rest/v1/web2app_users?id=eq.${id}`, undefined, session.access_token);
  expect((await fetchWeb2appUsers(session.user.id)).body).toMatchObject([
    { web2wave_user_id: 'funnel-ada' },
  ]);
  expect((await fetchWeb2appUsers('other')).body).toEqual([]);

  const remove = () =>
    sendRequest('DELETE', '/dovu/api/v1/account/delete', undefined, session.access_token);
  expect((await remove()).status).toBe(200);
  const { body } = await sendRequest('GET', '/auth/v1/user', undefined, session.access_token);
  expect(body.error_code).toBe('user_not_found');
  expect((await remove()).status).toBe(401);
});

it('accepts an install token once', async () => {
  const exchange = () =>
    sendRequest('POST', '/functions/v1/web2app-install-token-exchange', { installToken: 'ben-1' });
  expect((await exchange()).body.session.user.email).toBe('ben+1@example.com');
  expect(await exchange()).toMatchObject({
    status: 400,
    body: { error: expect.stringMatching(/used/) },
  });
});

it('survives incomplete bodies and broken connections', async () => {
  for (const body of [undefined, {}, [], 'text', { email: {}, token: {}, data: 1 }]) {
    for (const path of ['otp', 'verify', 'token', 'logout']) {
      const { status } = await sendRequest('POST', `/auth/v1/${path}`, body);
      expect(status, `${path} ${JSON.stringify(body)}`).toBeLessThan(500);
    }
  }
  const { hostname, port } = new URL(address);
  const socket = connect(port, hostname);
  const received = new Promise(resolve => server.once('request', resolve));
  socket.write('POST /auth/v1/verify HTTP/1.1\r\nHost: localhost\r\nContent-Length: 99\r\n\r\n{');
  const req = await received;
  socket.destroy();
  await new Promise(resolve => req.once('close', resolve));
  expect((await sendRequest('GET', '/auth/v1/user')).status).toBe(403);
});
