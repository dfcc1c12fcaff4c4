import { readFile } from 'node:fs/promises';

const COLUMNS = 8;

const figure = async ({ name, path, hasProblem }) => `
  <figure>
    <img src="data:image/png;base64,${(await readFile(path)).toString('base64')}">
    <figcaption style="color: ${hasProblem ? '#d00' : '#222'}">${name}</figcaption>
  </figure>`;

export async function makeContactSheet(browser, shots, path) {
  const page = await browser.newPage({ viewport: { width: COLUMNS * 260 + 20, height: 800 } });
  const figures = await Promise.all(shots.map(figure));
  await page.setContent(`
    <style>
      body { display: grid; grid-template-columns: repeat(${COLUMNS}, 1fr); gap: 16px; margin: 20px;
        font: 14px sans-serif; background: #ddd }
      figure { margin: 0 }
      img { width: 100%; border-radius: 12px }
    </style>${figures.join('')}`);
  await page.screenshot({ path, fullPage: true });
  await page.close();
}

/** Combines screenshots in one row, for the README. */
export async function makeRow(browser, shots, path) {
  const page = await browser.newPage({ viewport: { width: 800, height: 600 } });
  const images = await Promise.all(shots.map(shot => readFile(shot.path, 'base64')));
  await page.setContent(`<!doctype html>
    <style>
      body { display: flex; gap: 28px; width: max-content; margin: 0; padding: 14px; background: #e8ecee }
      img { flex: none; border-radius: 12px }
    </style>${images.map(image => `<img src="data:image/png;base64,${image}">`).join('')}`);
  await page.locator('body').screenshot({ path, quality: 85 });
  await page.close();
}
