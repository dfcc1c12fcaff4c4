import { isReachable } from './setAccessibilityFocus.web';

/** Groups with a roving tabindex: Tab enters a group once, the arrow keys move inside it. */
const MENU = '[role="menu"]';
const GROUPS = `[role="radiogroup"], [role="tablist"], [role="toolbar"], ${MENU}`;
const RADIO = '[role="radio"]';
const MENU_ITEM = '[role^="menuitem"]';
const ITEMS = `button, ${RADIO}, [role="tab"], ${MENU_ITEM}`;
/** Tab focuses the selected item of a group, or else the first. */
const SELECTED = ['checked', 'selected', 'pressed', 'current']
  .map(state => `[aria-${state}="true"]`)
  .join(', ');

const getItems = (group: Element) =>
  Array.from(group.querySelectorAll<HTMLElement>(ITEMS)).filter(
    item => isReachable(item) && !item.matches(':disabled, [aria-disabled="true"]'),
  );

const findTabStop = (items: HTMLElement[]) =>
  items.find(item => item === document.activeElement) ??
  items.find(item => item.matches(SELECTED)) ??
  items[0];

/** Runs on each press of Tab, since items may have just been added. */
function updateTabIndexes(group: Element) {
  const items = getItems(group);
  const tabStop = findTabStop(items);
  for (const item of items) item.tabIndex = item === tabStop ? 0 : -1;
}

/** Ignores an overlap of a single pixel, which rounding can cause. */
function overlapsHorizontally(element: Element, other: Element) {
  const [a, b] = [element.getBoundingClientRect(), other.getBoundingClientRect()];
  return a.left < b.right - 1 && b.left < a.right - 1;
}

function findNext(group: Element, from: HTMLElement, key: string) {
  const items = getItems(group);
  if (key === 'Home') return items[0];
  if (key === 'End') return items.at(-1);
  if (!items.includes(from)) return findTabStop(items);

  const isHorizontal = key === 'ArrowLeft' || key === 'ArrowRight';
  const isMirrored = isHorizontal && getComputedStyle(group).direction === 'rtl';
  const step = (key === 'ArrowRight' || key === 'ArrowDown') === isMirrored ? -1 : 1;
  const column = items.filter(item => overlapsHorizontally(item, from));
  // In a single row, all arrow keys move along it.
  const candidates = isHorizontal || column.length === 1 ? items : column;
  const next = candidates.indexOf(from) + step;
  const wraps = from.matches(`${RADIO}, ${MENU_ITEM}`);
  return wraps ? candidates.at(next % candidates.length) : candidates[next];
}

const KEYS = new Set(['ArrowLeft', 'ArrowRight', 'ArrowUp', 'ArrowDown', 'Home', 'End']);

/** Makes each group a single tab stop, and moves the focus inside it with the arrow keys. */
export function installRovingTabIndex() {
  document.addEventListener(
    'keydown',
    event => {
      const { target, key } = event;
      if (key === 'Tab') document.querySelectorAll(GROUPS).forEach(updateTabIndexes);
      if (!KEYS.has(key) || event.altKey || event.ctrlKey || event.metaKey) return;
      if (!(target instanceof HTMLElement)) return;
      // A menu that has just opened has no focused item yet.
      const group = target.matches(ITEMS) ? target.closest(GROUPS) : target.querySelector(MENU);
      const next = group && findNext(group, target, key);
      if (!next) return;
      // Prevents scrolling. `focus()` scrolls to the element itself.
      event.preventDefault();
      next.focus();
      if (next.matches(RADIO)) next.click();
    },
    // Text fields stop the event's propagation.
    { capture: true },
  );
}
