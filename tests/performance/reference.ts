import { type Page } from '@playwright/test';

const ROWS = 750;
const ROUNDS = 5;

/** Browsers don't report shorter tasks. */
const LONG_TASK_MS = 50;

/**
 * Milliseconds that this machine takes to create and lay out a long list, without the app. Limits
 * are multiples of it, so that they hold on fast and slow machines. Uses the median of several
 * rounds, since the browser slows the processor down unevenly.
 */
export const measureReference = (page: Page) =>
  page.evaluate(
    ({ rows, rounds }) => {
      const measure = () => {
        const list = document.createElement('div');
        list.style.cssText = 'position: fixed; inset: 0; overflow: hidden; visibility: hidden';
        const start = performance.now();
        for (let index = 0; index < rows; index++) {
          const row = document.createElement('div');
          row.style.cssText = `display: flex; gap: 8px; padding: ${index % 16}px; border-radius: 8px`;
          for (const text of ['Breakfast', JSON.stringify({ index, kcal: index * 7 })]) {
            const cell = document.createElement('span');
            cell.style.cssText = 'flex: 1; line-height: 20px';
            cell.textContent = text;
            row.append(cell);
          }
          list.append(row);
        }
        document.body.append(list);
        list.getBoundingClientRect();
        const time = performance.now() - start;
        list.remove();
        return time;
      };
      const times = Array.from({ length: rounds }, measure).sort((a, b) => a - b);
      return times[rounds >> 1] ?? NaN;
    },
    { rows: ROWS, rounds: ROUNDS },
  );

/** Milliseconds for which the app may block the page without stuttering noticeably. */
export const getLongTaskLimit = async (page: Page) =>
  Math.max(LONG_TASK_MS, 3 * (await measureReference(page)));
