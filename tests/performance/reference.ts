import { type Page } from '@playwright/test';

const ROWS = 750;

/** Milliseconds that this machine takes to create and lay out a long list, without the app. */
export const measureReference = (page: Page) =>
  page.evaluate(rows => {
    const list = document.createElement('div');
    list.style.cssText = 'position: fixed; inset: 0; overflow: hidden; visibility: hidden';
    const start = performance.now();
    for (let at = 0; at < rows; at++) {
      const row = document.createElement('div');
      row.style.cssText = `display: flex; gap: 8px; padding: ${at % 16}px; border-radius: 8px`;
      for (const text of ['Breakfast', JSON.stringify({ at, kcal: at * 7 })]) {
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
  }, ROWS);
