/** Each allergen's dietary tag, its letter in the food table, and its tags in Open Food Facts. */
export const ALLERGENS = [
  { title: 'Lactose', letter: 'L', packetTags: ['en:milk'] },
  { title: 'Gluten', letter: 'G', packetTags: ['en:gluten'] },
  { title: 'Nuts', letter: 'N', packetTags: ['en:nuts', 'en:peanuts'] },
];
