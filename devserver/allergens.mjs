/** Each allergen's dietary tag, its letter in the food table, and its tags in Open Food Facts. */
export const ALLERGENS = [
  { title: 'Lactose', mark: 'L', packetTags: ['en:milk'] },
  { title: 'Gluten', mark: 'G', packetTags: ['en:gluten'] },
  { title: 'Nuts', mark: 'N', packetTags: ['en:nuts', 'en:peanuts'] },
];
