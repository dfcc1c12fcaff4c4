import { foodsByName } from './foods.mjs';

/**
 * Packaged foods by EAN-13: code; name; food; portion and package size in g or ml. The codes are
 * from the range for in-store use, so they never match a real product.
 */
const TABLE = `
2000000000015; Rolled Oats; rolled oats; 50; 500
2000000000022; Crunchy Granola; granola; 50; 500
2000000000039; Whole Milk; whole milk; 250; 1000
2000000000046; Greek Yogurt Natural; greek yogurt; 150; 500
2000000000053; Cottage Cheese; cottage cheese; 200; 200
2000000000060; Wholegrain Bread; wholegrain bread; 64; 500
2000000000077; Peanut Butter Smooth; peanut butter; 20; 350
2000000000084; Dark Chocolate; dark chocolate; 20; 100
2000000000091; Salted Potato Chips; potato chips; 30; 150
2000000000107; Cola; cola; 330; 330
2000000000114; Orange Juice; orange juice; 250; 1000
2000000000121; Canned Tuna in Water; canned tuna; 120; 120
2000000000138; Baked Beans in Tomato Sauce; baked beans; 200; 400
2000000000145; Hummus; hummus; 50; 200
2000000000152; Protein Bar; protein bar; 50; 50
2000000000169; Oat Drink; oat milk; 250; 1000
2000000000176; Frozen Pizza Margherita; cheese pizza; 330; 330
2000000000183; Mixed Nuts; mixed nuts; 30; 200
2000000000190; Rice Cakes; rice cake; 18; 130
2000000000206; Vanilla Ice Cream; ice cream; 100; 500
`;

export const PRODUCTS = new Map(
  TABLE.trim()
    .split('\n')
    .map(line => line.split('; '))
    .map(([code, name, foodName, portion, size]) => {
      const food = foodsByName.get(foodName);
      const measures = { ...food.measures, bag: Number(size) };
      const isUncertain = !food.isIngredient;
      return [code, { food: { ...food, measures }, name, amount: Number(portion), isUncertain }];
    }),
);

/** Expands UPC-E to UPC-A. The last digit before the check digit determines where zeros go. */
export function expandUpcE(code) {
  const [, system, body, last, check] = /^(\d)(\d{5})(\d)(\d)$/.exec(code) ?? [];
  if (!check) return code;
  const cut = Math.min(Math.max(last, 2), 5);
  const head = body.slice(0, cut) + (last < 3 ? last : '');
  const tail = body.slice(cut) + (last > 4 ? last : '');
  return system + head.padEnd(10 - tail.length, '0') + tail + check;
}

export function isValidBarcode(code) {
  if (!/^(\d{8}|\d{12,13})$/.test(code)) return false;
  const sum = [...code]
    .reverse()
    .reduce((total, digit, index) => total + Number(digit) * (index % 2 ? 3 : 1), 0);
  return sum % 10 === 0;
}
