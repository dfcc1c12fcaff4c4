import { expect, test } from 'vitest';
import { redact, redactFields } from './redact';

test.each([
  ['No account for ann.lee+x@mail.example.org yet', 'No account for [removed] yet'],
  [
    'trivelon://login#access_token=abc.def&refresh_token=xyz&type=magic',
    'trivelon://login#access_token=[removed]&refresh_token=[removed]&type=magic',
  ],
  ['https://a.example/x?to=help%40a.example&su=Hi', 'https://a.example/x?to=[removed]&su=Hi'],
  ['Authorization: Bearer abc-123.x failed', 'Authorization: Bearer [removed] failed'],
  ['{"id_token": "abc", "status": 400}', '{"id_token": "[removed]", "status": 400}'],
  ['refreshToken=abc, clientSecret=d', 'refreshToken=[removed] clientSecret=[removed]'],
  ['{"refreshToken":"a\\"b","n":1}', '{"refreshToken":"[removed]","n":1}'],
  [
    JSON.stringify({ body: JSON.stringify({ accessToken: 'a"b', n: 1 }) }),
    JSON.stringify({ body: JSON.stringify({ accessToken: '[removed]', n: 1 }) }),
  ],
  [
    `https://a.example/?next=${encodeURIComponent('trivelon://x?code=12&access_token=ab&n=1')}`,
    'https://a.example/?next=trivelon%3A%2F%2Fx%3Fcode%3D[removed]%26access_token%3D[removed]%26n%3D1',
  ],
  ['trivelon://link?code=1234', 'trivelon://link?code=[removed]'],
  ['Unexpected token: < at position 0', 'Unexpected token: < at position 0'],
])('redacts secrets in %s', (text, expected) => {
  expect(redact(text)).toBe(expected);
});

test('redacts fields with secret names at any depth', () => {
  expect(
    redactFields({
      user: { email: 'a@b.example', id: '7' },
      accessToken: 'x',
      hasToken: true,
      at: new Date(0),
    }),
  ).toEqual({
    user: { email: '[removed]', id: '7' },
    accessToken: '[removed]',
    hasToken: true,
    at: '1970-01-01T00:00:00.000Z',
  });
});

test.each(['a', 'a_', 'eyJ-', 'token', 'token\\"', '%25', 'a@a', 'Bearer '])(
  'redacts a long text of “%s” quickly',
  part => {
    const text = part.repeat(200_000 / part.length);
    expect(redact(text).length).toBeGreaterThan(0);
  },
  5000,
);
