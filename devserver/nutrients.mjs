/** Nutrients of several foods together, per gram or millilitre. */
export function totalPerUnit(items) {
  const amount = items.reduce((sum, item) => sum + item.amount, 0);
  const total = {};
  for (const { food, amount: part } of items) {
    for (const [nutrient, value] of Object.entries(food.perUnit)) {
      total[nutrient] = (total[nutrient] ?? 0) + (value * part) / amount;
    }
  }
  return total;
}
