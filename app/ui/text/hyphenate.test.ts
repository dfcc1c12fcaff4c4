import { expect, test } from 'vitest';
import { hyphenate } from './hyphenate';

test.each([
  ['Süßkartoffelpommes mit Dip', 'Süß-kar-tof-fel-pom-mes mit Dip'],
  ['Fleischtaschen', 'Fleisch-ta-schen'],
  ['φυστικοβούτυρο', 'φυσ-τι-κο-βού-τυρο'],
  ['Proteinpfannkuchen', 'Pro-tein-pfann-ku-chen'],
  ['Putenhackfleisch', 'Pu-ten-hack-fleisch'],
  ['Flødekartoffelgratin', 'Flø-de-kar-tof-fel-gra-tin'],
  ['Töltöttkáposztaleves', 'Töl-tött-ká-posz-ta-le-ves'],
  ['Свежезамороженная', 'Све-же-за-мо-ро-жен-ная'],
  ['Zemesriekstkūkas', 'Ze-mes-riekst-kū-kas'],
  ['Chicken breast', 'Chicken breast'],
  ['שקשוקה חריפה במיוחדבמיוחד', 'שקשוקה חריפה במיוחדבמיוחד'],
])('hyphenates %s', (name, hyphenated) => {
  expect(hyphenate(name)?.replaceAll('\u00ad', '-')).toBe(hyphenated);
});
