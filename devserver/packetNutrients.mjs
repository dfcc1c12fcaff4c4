const KJ_PER_KCAL = 4.184;
/** In kcal per g, slightly above pure fat. */
const MAX_ENERGY = 9.5;

const NUTRIENTS = {
  ...{ protein: 'proteins', fats: 'fat', carbs: 'carbohydrates', fiber: 'fiber', sugar: 'sugars' },
  sodium: 'sodium',
};
const MAIN_NUTRIENTS = ['proteins', 'fat', 'carbohydrates'];

/** Accepts numbers and numeric strings. Returns undefined for anything else. */
export function parseNumber(value) {
  const number = typeof value === 'string' ? parseFloat(value) : value;
  return typeof number === 'number' && !Number.isNaN(number) ? number : undefined;
}

/** Per g or ml. Throws if protein, fat or carbs are impossible; other impossible values count as 0. */
function readAmounts(readPerUnit) {
  const amounts = Object.entries(NUTRIENTS).map(([nutrient, name]) => {
    // Labels may omit nutrients with negligible amounts.
    const amount = readPerUnit(name) ?? 0;
    if (amount >= 0 && amount <= 1.1) return [nutrient, amount];
    if (MAIN_NUTRIENTS.includes(name)) throw new TypeError(`${name} can't be ${amount * 100}`);
    return [nutrient, 0];
  });
  return Object.fromEntries(amounts);
}

/** In kcal per g. Some entries have only kJ, and some have kJ in the field for kcal. */
function readEnergies(readPerUnit) {
  const kcal = readPerUnit('energy-kcal');
  const kj = readPerUnit('energy-kj') ?? readPerUnit('energy');
  return [kj > 0 && kcal >= kj ? undefined : kcal, kj / KJ_PER_KCAL].filter(
    energy => energy >= 0 && energy <= MAX_ENERGY,
  );
}

/**
 * Energy and nutrients per g or ml of an entry in Open Food Facts. If they contradict each other,
 * returns the possible interpretations, the most likely first. `amounts` is missing if only the
 * energy is known. `isGuess` if a similar food has to confirm the energy.
 * @param {object} nutriments
 * @param {'_100g' | '_prepared_100g'} suffix
 * @param {boolean} isAlcoholic
 * @returns {{ kcal: number, amounts?: Record<string, number>, isGuess?: boolean }[]}
 */
export function readNutrients(nutriments, suffix, isAlcoholic) {
  const readPerUnit = name => {
    const number = parseNumber(nutriments[name + suffix]);
    return number === undefined ? undefined : number / 100;
  };
  const amounts = readAmounts(readPerUnit);
  const { protein, carbs, fats, fiber } = amounts;
  if (protein + carbs + fats > 1.1) throw new TypeError('its nutrients are more than fit in it');

  const energies = readEnergies(readPerUnit).filter(kcal => kcal > 0 || !isAlcoholic);
  const knownNutrients = MAIN_NUTRIENTS.filter(name => readPerUnit(name) !== undefined);
  if (!knownNutrients.length) return energies.slice(0, 1).map(kcal => ({ kcal }));

  const energyOfNutrients = 4 * (protein + carbs) + 9 * fats;
  // Fiber has less energy than other carbs, and some sweeteners have none.
  const minEnergy = energyOfNutrients - 4 * Math.min(fiber + (readPerUnit('polyols') ?? 0), carbs);
  const hasAllMainNutrients = knownNutrients.length === MAIN_NUTRIENTS.length;
  const maxEnergy =
    hasAllMainNutrients && energyOfNutrients && !isAlcoholic
      ? 3 * energyOfNutrients + 0.5
      : MAX_ENERGY;
  const consistentEnergy = energies.find(
    kcal => kcal >= 0.5 * minEnergy - 0.1 && kcal <= maxEnergy,
  );
  if (consistentEnergy !== undefined) return [{ kcal: consistentEnergy, amounts }];
  if (!hasAllMainNutrients) return [];

  // Either the energy is in kJ, or the nutrients are those of a portion.
  const excessiveEnergy = energies.find(kcal => kcal > maxEnergy);
  const isInKj =
    Math.abs(excessiveEnergy / KJ_PER_KCAL - energyOfNutrients) < 0.2 * energyOfNutrients;
  const byNutrients = {
    kcal: energyOfNutrients,
    amounts,
    isGuess: excessiveEnergy !== undefined && !isInKj,
  };
  return excessiveEnergy === undefined
    ? [byNutrients]
    : [byNutrients, { kcal: excessiveEnergy, isGuess: true }];
}
