import { expect, test, vi } from 'vitest';
import { createAuthClient } from '@/platform/signIn/authClient';
import { getErrorTextKey } from './getErrorTextKey';

test.each([
  ['no connection', () => Promise.reject(new TypeError('Failed to fetch')), 'connectionError'],
  ['a public network’s sign-in page', () => new Response('<html>'), 'connectionError'],
  ['a server error', () => new Response('{}', { status: 503 }), 'genericError'],
  ['a rejected request', () => new Response('{}', { status: 400 }), 'genericError'],
])('the text for %s when requesting a code', async (_, respond, textKey) => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.stubGlobal('fetch', async () => respond());
  const client = createAuthClient({ supabaseUrl: 'https://auth.example', supabaseAnonKey: 'key' });
  const { error } = await client.signInWithOtp({ email: 'ada@example.com' });
  expect(getErrorTextKey(error)).toBe(`auth.${textKey}`);
});
