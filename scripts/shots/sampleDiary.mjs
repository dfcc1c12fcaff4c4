const DAY_MS = 24 * 60 * 60 * 1000;

const pad = number => String(number).padStart(2, '0');

export function dayKey(daysAgo = 0) {
  const date = new Date(Date.now() - daysAgo * DAY_MS);
  return `${date.getFullYear()}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;
}

/** Dish ID in the meal plan, name, time, grams, kcal, protein, carbs, fats and usefulness. */
const MEALS = [
  ['bf_oatmeal_berries', 'Oatmeal with berries', '08:10', 320, 386, 12.4, 58.1, 11.2, 9],
  ['sn_apple_peanut', 'Apple with peanut butter', '10:45', 180, 214, 5.1, 27.3, 10.4, 8],
  ['mn_salmon_broccoli', 'Baked salmon with broccoli', '13:20', 350, 512, 41.7, 14.2, 32.5, 9],
  ['sn_dark_chocolate', 'Dark chocolate', '16:05', 25, 149, 2.2, 9.1, 11.6, 5],
  ['mn_mushroom_risotto', 'Mushroom risotto', '19:30', 380, 548, 15.3, 78.6, 18.9, 6],
];

/** "bf_oatmeal_berries" has its translations under `mealPlanCatalog.bfOatmealBerries`. */
const toTranslationKey = dish => dish.replace(/_(.)/g, (_, letter) => letter.toUpperCase());

const addMacros = (sum, macros) =>
  Object.fromEntries(
    Object.entries(macros).map(([name, value]) => [name, value + (sum[name] ?? 0)]),
  );

function toMeal(date, [dish, name, time, amount, kcal, protein, carbs, fats, usefulness]) {
  const macrosTotal = {
    kcal,
    protein,
    carbs,
    fats,
    fiber: 4.5,
    sugar: 8.2,
    water: amount * 0.6,
    sodium: 0.4,
  };
  const perUnit = Object.entries(macrosTotal).map(([nutrient, value]) => [
    nutrient,
    value / amount,
  ]);
  return {
    id: `${date}-${dish}`,
    name,
    datetime: `${date} ${time}:00`,
    imgPath: `dish:${dish}`,
    usefulness,
    amount,
    amountPerServing: amount,
    units: 'g',
    displayMode: 'amount',
    macrosTotal,
    macrosPerUnit: Object.fromEntries(perUnit),
    ingredients: [],
  };
}

/** Sample meals for the last days, today first. `dishNames` are those of `readDishNames`. */
export function sampleDays(count, dishNames = new Map()) {
  return Array.from({ length: count }, (_, daysAgo) => {
    const date = dayKey(daysAgo);
    const eatenMeals = daysAgo === 0 ? MEALS.slice(0, 3) : MEALS.slice(daysAgo % 2);
    const meals = eatenMeals.map(([dish, name, ...values]) =>
      toMeal(date, [dish, dishNames.get(toTranslationKey(dish)) ?? name, ...values]),
    );
    const macrosTotal = meals.reduce((sum, meal) => addMacros(sum, meal.macrosTotal), {});
    return { date, macrosTotal, kcalNorm: 2100, meals };
  });
}
