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
  ['trivelon://link?code=1234', 'trivelon://link?code=[removed]'],
  ['Unexpected token: < at position 0', 'Unexpected token: < at position 0'],
])('%s', (text, expected) => {
  expect(redact(text)).toBe(expected);
});

test('fields named like secrets are emptied at any depth, others stay', () => {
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
