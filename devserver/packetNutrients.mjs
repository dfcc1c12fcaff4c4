const KJ_PER_KCAL = 4.184;
/** In kcal per g, slightly above pure fat. */
const MAX_ENERGY = 9.5;

const NUTRIENTS = {
  ...{ protein: 'proteins', fats: 'fat', carbs: 'carbohydrates', fiber: 'fiber', sugar: 'sugars' },
  sodium: 'sodium',
};
const MAIN = ['proteins', 'fat', 'carbohydrates'];

/** Accepts numeric strings. Returns undefined for anything else. */
export function parseNumber(value) {
  const figure = typeof value === 'string' ? parseFloat(value) : value;
  return typeof figure === 'number' && !Number.isNaN(figure) ? figure : undefined;
}

/** In g per g. Throws if protein, fat or carbs are impossible; other impossible values count as 0. */
function readAmounts(read) {
  const amounts = Object.entries(NUTRIENTS).map(([nutrient, name]) => {
    // Labels may omit nutrients with negligible amounts.
    const amount = read(name) ?? 0;
    if (amount >= 0 && amount <= 1.1) return [nutrient, amount];
    if (MAIN.includes(name)) throw new TypeError(`${name} can't be ${amount * 100}`);
    return [nutrient, 0];
  });
  return Object.fromEntries(amounts);
}

/** In kcal per g. Some entries have only kJ, and some have kJ in the field for kcal. */
function readEnergies(read) {
  const kcal = read('energy-kcal');
  const kj = read('energy-kj') ?? read('energy');
  return [kj > 0 && kcal >= kj ? undefined : kcal, kj / KJ_PER_KCAL].filter(
    energy => energy >= 0 && energy <= MAX_ENERGY,
  );
}

/**
 * Energy and nutrients per g or ml of an entry in Open Food Facts. If they contradict each other,
 * returns the possible interpretations, the most likely first. `amounts` is missing if only the
 * energy is known.
 * @param {object} nutriments
 * @param {'_100g' | '_prepared_100g'} end
 * @param {boolean} isAlcoholic
 * @returns {{ kcal: number, amounts?: Record<string, number>, isGuess?: boolean }[]}
 */
export function readNutrients(nutriments, end, isAlcoholic) {
  const read = name => {
    const figure = parseNumber(nutriments[name + end]);
    return figure === undefined ? undefined : figure / 100;
  };
  const amounts = readAmounts(read);
  const { protein, carbs, fats, fiber } = amounts;
  if (protein + carbs + fats > 1.1) throw new TypeError('its nutrients are more than fit in it');

  const energies = readEnergies(read).filter(kcal => kcal > 0 || !isAlcoholic);
  const named = MAIN.filter(name => read(name) !== undefined);
  if (!named.length) return energies.slice(0, 1).map(kcal => ({ kcal }));

  const held = 4 * (protein + carbs) + 9 * fats;
  // Fiber has less energy than other carbs, and some sweeteners have none.
  const least = held - 4 * Math.min(fiber + (read('polyols') ?? 0), carbs);
  const isWhole = named.length === MAIN.length;
  const most = isWhole && held && !isAlcoholic ? 3 * held + 0.5 : MAX_ENERGY;
  const agreed = energies.find(kcal => kcal >= 0.5 * least - 0.1 && kcal <= most);
  if (agreed !== undefined) return [{ kcal: agreed, amounts }];
  if (!isWhole) return [];

  // Either the energy is in kJ, or the nutrients are per portion.
  const excess = energies.find(kcal => kcal > most);
  const isInKj = Math.abs(excess / KJ_PER_KCAL - held) < 0.2 * held;
  const byNutrients = { kcal: held, amounts, isGuess: excess !== undefined && !isInKj };
  return excess === undefined ? [byNutrients] : [byNutrients, { kcal: excess, isGuess: true }];
}
