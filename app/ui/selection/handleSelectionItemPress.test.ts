import { expect, test } from 'vitest';
import { handleSelectionItemPress } from './handleSelectionItemPress';

const [A, B, NONE] = ['milk', 'eggs', 'none'];
const exclusive = { singleSelectionItems: [NONE] };
const kept = { userCanUnselectItem: false };

test.each([
  ['adds to several', [A], B, {}, [A, B]],
  ['takes one of several away', [A, B], A, {}, [B]],
  ['keeps what may not be taken away', [A, B], A, kept, [A, B]],
  ['replaces a single one', [A], B, { singleSelection: true }, [B]],
  ['takes a single one away', [A], A, { singleSelection: true }, []],
  ['keeps a single one', [A], A, { singleSelection: true, ...kept }, [A]],
  ['drops all for an exclusive one', [A, B], NONE, exclusive, [NONE]],
  ['drops an exclusive one for another', [NONE], A, exclusive, [A]],
  ['takes an exclusive one away', [NONE], NONE, exclusive, []],
])('%s', (_, selected, pressedItem, rule, expected) => {
  let reported: string[] = [];
  handleSelectionItemPress({
    selectedValues: Object.freeze(selected),
    pressedItem,
    onChangeSelection: next => (reported = next),
    ...rule,
  });
  expect(reported).toEqual(expected);
});

test('compares selected objects by identity and exclusive ones by content', () => {
  const reported: object[][] = [];
  const press = (pressedItem: object, selectedValues: object[], exclusiveItem?: object) =>
    handleSelectionItemPress({
      selectedValues,
      pressedItem,
      singleSelectionItems: exclusiveItem && [exclusiveItem],
      onChangeSelection: next => reported.push(next),
    });

  press({ id: 1 }, [{ id: 1 }]);
  press({ id: 1, tags: ['a'] }, [{ id: 2 }], { tags: ['a'], id: 1 });
  expect(reported).toEqual([[{ id: 1 }, { id: 1 }], [{ id: 1, tags: ['a'] }]]);
});
