import { afterEach, expect, it, vi } from 'vitest';
import { ALLERGENS } from '@/app/state/meals/allergens';
import { DietType, EatingStyle } from '@/app/state/userProperties/enums';
import { MealPlanCatalog } from './catalog/MealPlanCatalog';
import { MealPlanGenerator, type PlanPreferences } from './MealPlanGenerator';
import { MealSlot, type MealPlanDay } from './types';

const preferences = (overrides: Partial<PlanPreferences> = {}): PlanPreferences => ({
  calorieNorm: 2000,
  dietType: DietType.balanced,
  eatingStyle: EatingStyle.everything,
  foodAllergies: [],
  ...overrides,
});

const planFor = (overrides?: Partial<PlanPreferences> & { previousDays?: MealPlanDay[] }) =>
  MealPlanGenerator.generate({ startDate: '2026-03-27', ...preferences(), ...overrides });

const dishesOf = (plan: MealPlanDay[], ...slots: MealSlot[]) =>
  plan.flatMap(day =>
    day.entries.filter(entry => slots.includes(entry.slot)).map(entry => entry.dishId),
  );

afterEach(() => vi.useRealTimers());

const calorieNorms = [1200, 1500, 1800, 2000, 2300, 2600, 3000, 4000];

const allPreferences = Object.values(DietType).flatMap(dietType =>
  Object.values(EatingStyle).map(eatingStyle => ({ dietType, eatingStyle })),
);

const DISALLOWED_TAGS: Record<EatingStyle, string[]> = {
  [EatingStyle.everything]: [],
  [EatingStyle.pescatarian]: ['Meat'],
  [EatingStyle.vegetarian]: ['Meat', 'Fish'],
  [EatingStyle.vegan]: ['Meat', 'Fish', 'Vegetarian'],
};

/** Counts the dishes that match the preferences, regardless of their calories. */
function countMatchingDishes(
  prefix: string,
  { dietType, eatingStyle }: (typeof allPreferences)[number],
) {
  const diet = dietType === DietType.custom ? DietType.balanced : dietType;
  return MealPlanCatalog.filter(
    dish =>
      dish.id.startsWith(prefix) &&
      dish.diets[diet] &&
      !dish.dietaryTags.some(({ title }) => DISALLOWED_TAGS[eatingStyle].includes(title)),
  ).length;
}

it.each(allPreferences)('plans a varied week for $dietType, $eatingStyle', dietPreferences => {
  const slotsByIdPrefix = { bf: MealSlot.breakfast, mn: MealSlot.lunch, sn: MealSlot.snack };
  for (const calorieNorm of calorieNorms) {
    const plan = planFor({ ...dietPreferences, calorieNorm });
    for (const [prefix, slot] of Object.entries(slotsByIdPrefix)) {
      if (countMatchingDishes(prefix, dietPreferences) < 2) continue;
      const dishes = dishesOf(plan, slot);
      const repeated = dishes.filter((dish, day) => dish === dishes[day + 1]);
      expect({ calorieNorm, slot, repeated }).toEqual({ calorieNorm, slot, repeated: [] });
    }
  }
});

const allergyCombinations = Array.from({ length: 2 ** ALLERGENS.length }, (_, bitmask) =>
  ALLERGENS.filter((_allergen, index) => bitmask & (1 << index)),
);

it.each(allPreferences)(
  'only plans allowed dishes for $dietType, $eatingStyle and any allergies',
  dietPreferences => {
    const isMeatless = dietPreferences.dietType === DietType.vegetarian;
    for (const foodAllergies of allergyCombinations) {
      const allowed = MealPlanCatalog.filter(
        ({ diets, dietaryTags, allergens }) =>
          (!isMeatless || diets.Vegetarian) &&
          !dietaryTags.some(({ title }) =>
            DISALLOWED_TAGS[dietPreferences.eatingStyle].includes(title),
          ) &&
          !allergens.some(allergen => foodAllergies.includes(allergen)),
      ).map(({ id }) => id);
      const countAllowed = (prefix: string) => allowed.filter(id => id.startsWith(prefix)).length;

      for (const calorieNorm of calorieNorms) {
        const plan = planFor({ ...dietPreferences, calorieNorm, foodAllergies });
        const all = plan.flatMap(day => day.entries);
        const planned = [...new Set(all.map(entry => entry.dishId))];
        const count = (prefix: string) => planned.filter(id => id.startsWith(prefix)).length;
        expect(all.map(entry => entry.slot)).toEqual(Array(7).fill(Object.values(MealSlot)).flat());
        expect(planned.filter(id => !allowed.includes(id))).toEqual([]);
        expect(count('mn')).toBeGreaterThanOrEqual(Math.min(countAllowed('mn'), 4));
        expect(count('bf')).toBeGreaterThanOrEqual(Math.min(countAllowed('bf'), 2));
        expect(count('sn')).toBeGreaterThanOrEqual(Math.min(countAllowed('sn'), 2));

        const nextPlan = planFor({
          ...dietPreferences,
          calorieNorm,
          foodAllergies,
          previousDays: plan.slice(0, 1),
        });
        expect(dishesOf(nextPlan, MealSlot.lunch)[0]).not.toBe(dishesOf(plan, MealSlot.lunch)[0]);
      }
    }
  },
);

it('plans all matching main dishes before it repeats one', () => {
  const mainDishes = dishesOf(planFor(), MealSlot.lunch, MealSlot.dinner);
  expect(new Set(mainDishes).size).toBe(14);
  // Even its largest portion has too few calories.
  expect(mainDishes).not.toContain('mn_chicken_salad');
});

it.each([
  [{ eatingStyle: EatingStyle.vegan }, MealSlot.breakfast, ['bf_chia_pudding']],
  // The only vegetarian keto main dish, and the three closest to that diet.
  [
    { eatingStyle: EatingStyle.vegetarian, dietType: DietType.keto },
    MealSlot.lunch,
    ['mn_eggplant_feta', 'mn_halloumi_salad', 'mn_paneer_spinach', 'mn_tofu_rice'],
  ],
  // No vegan main dish is keto: the diet is relaxed, the eating style isn't.
  [
    { eatingStyle: EatingStyle.vegan, dietType: DietType.keto },
    MealSlot.dinner,
    ['mn_burrito_bowl', 'mn_chickpea_curry', 'mn_lentil_soup', 'mn_tofu_rice'],
  ],
])('plans from the dishes that are left for %j', (overrides, slot, dishes) => {
  const planned = Array.from({ length: 20 }, () => dishesOf(planFor(overrides), slot)).flat();
  expect([...new Set(planned)].sort()).toEqual(dishes);
});

it('plans consecutive calendar days when daylight saving time starts', () => {
  expect(planFor().map(day => day.date)).toEqual(
    ['03-27', '03-28', '03-29', '03-30', '03-31', '04-01', '04-02'].map(day => `2026-${day}`),
  );
});

it('scales a dish by its multiplier', () => {
  const meal = MealPlanGenerator.resolveMeal({
    slot: MealSlot.breakfast,
    dishId: 'bf_oatmeal_berries',
    multiplier: 0.97,
  });
  expect(meal).toMatchObject({ kcal: 374, protein: 14, fat: 7.8, carbs: 61, portionGrams: 330 });
  expect(meal?.ingredients[0]).toMatchObject({ kcal: 221, protein: 7.6, fat: 4.1, carbs: 35 });
  expect(meal?.ingredients[0]?.amount).toBeCloseTo(58.2);

  const editable = MealPlanGenerator.toEditableMeal(meal!, key => key, '2026-03-27');
  expect(Math.round(editable.macrosPerUnit.kcal * editable.amount)).toBe(374);
  expect(editable.ingredients?.at(-1)).toMatchObject({ amount: 1, units: 'g' });
});

it('skips dishes that are no longer in the catalogue', () => {
  const entries = [{ slot: MealSlot.lunch, dishId: 'mn_gone', multiplier: 1 }];
  const day = { date: '2026-03-27', entries };
  expect(MealPlanGenerator.resolveDay(day)).toEqual({ date: day.date, kcal: 0, meals: [] });
});

it('swaps a dish for one that isn’t planned on that day', () => {
  const [day] = planFor() as [MealPlanDay];
  expect(MealPlanGenerator.canSwap(day, MealSlot.lunch, preferences())).toBe(true);
  for (let attempt = 0; attempt < 50; attempt++) {
    const swapped = MealPlanGenerator.swapEntry(day, MealSlot.lunch, preferences());
    expect(swapped.map(entry => entry.slot)).toEqual(day.entries.map(entry => entry.slot));
    const added = swapped.filter(entry => !day.entries.some(old => old.dishId === entry.dishId));
    expect(added.map(entry => entry.slot)).toEqual([MealSlot.lunch]);
  }
  const vegan = preferences({ eatingStyle: EatingStyle.vegan });
  const [veganDay] = planFor(vegan) as [MealPlanDay];
  expect(MealPlanGenerator.canSwap(veganDay, MealSlot.breakfast, vegan)).toBe(false);
  expect(MealPlanGenerator.swapEntry(veganDay, MealSlot.breakfast, vegan)).toBe(veganDay.entries);
});

it.each([
  // now, first and last day, accepted, start of the new plan
  ['2026-03-27 12:00:00', undefined, undefined, false, '2026-03-27'],
  ['2026-03-27 12:00:00', '2026-03-20', '2026-03-26', true, '2026-03-27'],
  ['2026-03-27 18:29:59', '2026-03-21', '2026-03-27', true, undefined],
  ['2026-03-27 18:30:00', '2026-03-21', '2026-03-27', true, '2026-03-28'],
  ['2026-03-27 12:00:00', '2026-03-26', '2026-04-01', false, '2026-03-27'],
  ['2026-03-27 12:00:00', '2026-03-26', '2026-04-01', true, undefined],
  ['2026-03-27 12:00:00', '2026-03-28', '2026-04-03', false, undefined],
])('at %s, a plan from %s to %s (accepted: %s) is replaced by one from %s', (...row) => {
  const [now, startDate, lastDate, isAccepted, expected] = row;
  vi.useFakeTimers({ now: new Date(now.replace(' ', 'T')) });
  const planDays = lastDate ? [{ date: lastDate, entries: [] }] : [];
  const today = now.slice(0, 10);
  expect(MealPlanGenerator.getGenerationStartDate({ planDays, startDate, isAccepted, today })).toBe(
    expected,
  );
});

it('plans the closest dishes if none reaches the calories', () => {
  const kcal = planFor({ calorieNorm: 3600 }).map(day => MealPlanGenerator.resolveDay(day).kcal);
  expect(Math.min(...kcal)).toBeGreaterThan(0.7 * Math.max(...kcal));
});

it('only replaces disallowed dishes from today on', () => {
  const days = planFor();
  const isMeat = (dishId: string) =>
    MealPlanCatalog.find(({ id }) => id === dishId)!.dietaryTags.some(
      ({ title }) => title === 'Meat',
    );
  const today = days[2]!.date;
  const logged = days[2]!.entries.find(({ dishId }) => isMeat(dishId))?.slot ?? MealSlot.lunch;
  const changed = MealPlanGenerator.replaceDisallowedDishes(
    { days, loggedSlots: { [today]: [logged] } },
    preferences({ dietType: DietType.vegetarian, eatingStyle: EatingStyle.vegetarian }),
    today,
  );
  for (const day of days) {
    const after = changed.find(({ date }) => date === day.date) ?? day;
    day.entries.forEach((entry, index) => {
      const isKept = day.date < today || (day.date === today && entry.slot === logged);
      const isFish = MealPlanCatalog.find(({ id }) => id === entry.dishId)!.dietaryTags.some(
        ({ title }) => title === 'Fish',
      );
      if (isKept || !(isMeat(entry.dishId) || isFish)) expect(after.entries[index]).toBe(entry);
      else expect(isMeat(after.entries[index]!.dishId)).toBe(false);
    });
  }
});
