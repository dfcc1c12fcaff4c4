/*
 * Checks which selection a press reports. The table runs the rules on strings, and the last test
 * uses objects to tell comparison by identity from comparison by content.
 */
import { expect, test } from 'vitest';
import { handleSelectionItemPress } from './handleSelectionItemPress';

/**
 * `NONE` is exclusive just in the rows that pass `exclusive`; the function knows nothing of its
 * text.
 */
const [A, B, NONE] = ['milk', 'eggs', 'none'];
const exclusive = { singleSelectionItems: [NONE] };
const noUnselect = { userCanUnselectItem: false };

// Columns: name, selection before the press, pressed item, additional rule props, expected
// selection.
test.each([
  ['adds an item', [A], B, {}, [A, B]],
  ['removes a selected item', [A, B], A, {}, [B]],
  ['keeps a selected item that can’t be deselected', [A, B], A, noUnselect, [A, B]],
  ['single selection: replaces the item', [A], B, { singleSelection: true }, [B]],
  ['single selection: removes the item', [A], A, { singleSelection: true }, []],
  [
    'single selection: keeps an item that can’t be deselected',
    [A],
    A,
    { singleSelection: true, ...noUnselect },
    [A],
  ],
  ['an exclusive item replaces all others', [A, B], NONE, exclusive, [NONE]],
  ['another item replaces an exclusive one', [NONE], A, exclusive, [A]],
  ['removes an exclusive item', [NONE], NONE, exclusive, []],
])('%s', (_, selected, pressedItem, rule, expected) => {
  let reported: string[] = [];
  // The frozen array makes the test throw if the caller's selection is changed in place.
  handleSelectionItemPress({
    selectedValues: Object.freeze(selected),
    pressedItem,
    onChangeSelection: next => (reported = next),
    ...rule,
  });
  expect(reported).toEqual(expected);
});

test('compares selected objects by identity and exclusive ones by content', () => {
  // Collects one entry per call, so the final check also proves that each press reports once.
  const reported: object[][] = [];
  const press = (pressedItem: object, selectedValues: object[], exclusiveItem?: object) =>
    handleSelectionItemPress({
      selectedValues,
      pressedItem,
      singleSelectionItems: exclusiveItem && [exclusiveItem],
      onChangeSelection: next => reported.push(next),
    });

  // Same content but another object, so it counts as unselected and is added.
  press({ id: 1 }, [{ id: 1 }]);
  // The key order differs from the exclusive item's, yet the press still replaces `{ id: 2 }`.
  press({ id: 1, tags: ['a'] }, [{ id: 2 }], { tags: ['a'], id: 1 });
  expect(reported).toEqual([[{ id: 1 }, { id: 1 }], [{ id: 1, tags: ['a'] }]]);
});
