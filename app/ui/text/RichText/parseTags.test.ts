import { expect, test } from 'vitest';
import { fillPlaceholders, parseTags, stripTags } from './parseTags';

test.each([
  ['plain', [{ text: 'plain' }]],
  ['a <b>c</b>', [{ text: 'a ' }, { tag: 'b', text: 'c' }]],
  [
    '<b>two\nlines</b><i>x</i>!',
    [{ tag: 'b', text: 'two\nlines' }, { tag: 'i', text: 'x' }, { text: '!' }],
  ],
  ['5 < 6 and <b>open', [{ text: '5 < 6 and <b>open' }]],
])('parses the tags of %j', (text, runs) => {
  expect(parseTags(text)).toEqual(runs);
  expect(stripTags(text)).toBe(runs.map(run => run.text).join(''));
});

test('fills placeholders that have a value and keeps the others', () => {
  expect(fillPlaceholders('{{a}} of {{b}}', { a: '<b>$&</b>' })).toBe('<b>$&</b> of {{b}}');
});
