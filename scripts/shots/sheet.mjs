import { readFile } from 'node:fs/promises';

const COLUMNS = 8;

const figure = async ({ name, path, hasProblem }) => `
  <figure>
    <img src="data:image/png;base64,${(await readFile(path)).toString('base64')}">
    <figcaption style="color: ${hasProblem ? '#d00' : '#222'}">${name}</figcaption>
  </figure>`;

/** Puts pictures side by side on one. */
export async function makeSheet(browser, shots, path) {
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
