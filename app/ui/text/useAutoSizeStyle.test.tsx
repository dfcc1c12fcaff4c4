import { renderToStaticMarkup } from 'react-dom/server';
import { expect, it } from 'vitest';
import { AutoSizeText } from './AutoSizeText';

it('keeps text readable, even if a word doesn’t fit', () => {
  // Without a browser, the window has no width.
  const html = renderToStaticMarkup(<AutoSizeText style={{ fontSize: 20 }}>Soup</AutoSizeText>);
  expect(html).toContain('font-size:10px');
});
