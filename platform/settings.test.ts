import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';

const findNames = (file: string) => readFileSync(file, 'utf8').match(/EXPO_PUBLIC_\w+/g) ?? [];

it('`.env.example` lists all settings', () => {
  expect(findNames('.env.example')).toEqual(
    expect.arrayContaining(findNames('platform/settings.ts')),
  );
});
