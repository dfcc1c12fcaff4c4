import { describe, expect, it } from 'vitest';
import { type Colors, createSemanticColors } from './semanticColors';
import { themes } from './themes';

type Names = (keyof Colors)[];

const LIGHT_BACKGROUNDS: Names = [
  'card',
  'background',
  'backgroundHome',
  'sky',
  'field',
  'fieldInvalid',
  'border',
  'fill',
  'track',
  'brandPale',
  'successLight',
  'tag',
  'tagWarning',
];

/** Colours of text and the backgrounds they are used on. The contrast has to be at least 4.5. */
const TEXT_BACKGROUNDS: [texts: Names, backgrounds: Names][] = [
  [
    [
      'text',
      'textStrong',
      'textSecondary',
      'textAccent',
      'textSuccess',
      'textDanger',
      'textHighlight',
      'textWater',
      'textTag',
      'gift',
    ],
    LIGHT_BACKGROUNDS,
  ],
  [
    ['text', 'textStrong'],
    ['brand', 'success', 'error'],
  ],
  [
    ['onDark', 'brand'],
    ['dark', 'darkStrong', 'darkSoft', 'black'],
  ],
];

type Channels = [red: number, green: number, blue: number, alpha: number];

function parseColor(color: string): Channels {
  const hex = color.match(/^#(..)(..)(..)$/)?.slice(1);
  const [red = 0, green = 0, blue = 0, alpha = 1] = hex
    ? hex.map(channel => parseInt(channel, 16))
    : (color.match(/[\d.]+/g) ?? []).map(Number);
  return [red, green, blue, alpha];
}

function blend(color: string, background: Channels): Channels {
  const [red, green, blue, alpha] = parseColor(color);
  const mix = (top: number, bottom: number) => top * alpha + bottom * (1 - alpha);
  return [mix(red, background[0]), mix(green, background[1]), mix(blue, background[2]), 1];
}

/** Relative luminance as defined by WCAG. */
function getLuminance([red, green, blue]: Channels) {
  const linear = (channel: number) => {
    const value = channel / 255;
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue);
}

function getContrast(text: string, background: string) {
  const below = blend(background, [255, 255, 255, 1]);
  const [dark = 0, light = 0] = [getLuminance(below), getLuminance(blend(text, below))].sort(
    (a, b) => a - b,
  );
  return (light + 0.05) / (dark + 0.05);
}

describe.each(Object.entries(themes))('Text colours of the %s palette', (_, palette) => {
  const colors = createSemanticColors(palette);

  it('have enough contrast on their backgrounds', () => {
    const illegible = TEXT_BACKGROUNDS.flatMap(([texts, backgrounds]) =>
      texts.flatMap(text =>
        backgrounds.map(background => ({
          text,
          background,
          contrast: getContrast(colors[text], colors[background]),
        })),
      ),
    ).filter(({ contrast }) => contrast < 4.5);
    expect(illegible).toEqual([]);
  });
});
