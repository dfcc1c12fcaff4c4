// Takes a screenshot of every screen with sample data, and combines them in a contact sheet:
// npm run shots -- [--language de] [--only meal] [--width 390,320] [--height 568]
// [--text 200] [--built]
// `--built` reuses the last bundle, `--readme` updates the README's screenshots instead.
import { mkdir, rm, writeFile } from 'node:fs/promises';
import { parseArgs } from 'node:util';
import { bundleForTests } from './lib/bundle.mjs';
import { ensureChromium } from './lib/chromium.mjs';
import { installPackages, ROOT } from './lib/install.mjs';
import { exitOnFailure } from './lib/run.mjs';
import { serve } from './lib/server.mjs';

const { values: options } = parseArgs({
  options: {
    built: { type: 'boolean', default: false },
    height: { type: 'string', default: '844' },
    language: { type: 'string', default: 'en' },
    only: { type: 'string', default: '' },
    readme: { type: 'boolean', default: false },
    /** Font size in percent. */
    text: { type: 'string', default: '100' },
    width: { type: 'string', default: '390' },
  },
});

installPackages();
const executablePath = ensureChromium();
const { chromium } = await import('@playwright/test');
const { fillStore, readmeScenes, scenes } = await import('./shots/scenes.mjs');
const { questionnaire } = await import('./shots/questionnaire.mjs');
const { readDishNames } = await import('./shots/readDishNames.mjs');
const { findTextLayoutIssues } = await import('./shots/textLayoutIssues.mjs');
const { makeRow, makeContactSheet } = await import('./shots/contactSheet.mjs');

if (!options.built) exitOnFailure(await bundleForTests());

const views = options.width.split(',').map(width => ({
  size: { width: Number(width), height: Number(options.height) },
  folder: `${ROOT}shots/${options.language}-${width}`,
  shots: [],
  textLayoutIssues: new Set(),
}));
for (const { folder } of views) {
  await rm(folder, { recursive: true, force: true });
  await mkdir(folder, { recursive: true });
}

const server = await serve({ folder: `${ROOT}dist/web` });
const browser = await chromium.launch({
  executablePath,
  args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
});
const context = await browser.newContext({
  viewport: views[0].size,
  locale: options.language.replace('_', '-'),
  hasTouch: true,
  permissions: ['camera', 'microphone'],
});
await context.addInitScript(percent => {
  const styleSheet = new CSSStyleSheet();
  styleSheet.replaceSync(`html { font-size: ${percent}% }`);
  document.adoptedStyleSheets = [styleSheet];
}, options.text);
const page = await context.newPage();
// Drafts are kept in localStorage. Clear them, or they appear in the next scene.
await page.addInitScript(() => localStorage.clear());
const problems = [];
page.on('pageerror', error => problems.push(error.message));
page.on('console', message => message.type() === 'error' && problems.push(message.text()));

await page.goto(server.address);
await page.waitForFunction(() => globalThis.__dovu?.getRoute?.());
const dishNames = readDishNames(options.language);
// Shows whether long words wrap: this one doesn't fit next to a photo on narrow phones.
if (!options.readme) dishNames.set('snApplePeanut', 'Vollkornhaferflockenpfannkuchen');
await fillStore(page, dishNames);

const selectedScenes = options.readme
  ? readmeScenes
  : [...scenes, ...questionnaire].filter(({ name }) => name.includes(options.only));
for (const scene of selectedScenes) {
  const previousProblemCount = problems.length;
  try {
    await page.setViewportSize(views[0].size);
    // The onboarding scenes replace the app's root screen.
    await page.evaluate(() => globalThis.__dovu.dispatch({ type: 'root/update', payload: 'app' }));
    await page.goto(server.address);
    await page.waitForFunction(() => globalThis.__dovu?.getRoute?.());
    await scene.open(page);
    await page.waitForTimeout(scene.wait ?? 700);
  } catch (error) {
    problems.push(`${scene.name}: ${error.message.split('\n')[0]}`);
  }
  const hasProblem = problems.length > previousProblemCount;
  for (const [index, { size, folder, shots, textLayoutIssues }] of views.entries()) {
    if (index > 0) {
      await page.setViewportSize(size);
      await page.waitForTimeout(400);
    }
    const path = `${folder}/${scene.name}.png`;
    await page.screenshot({ path });
    for (const text of await page.evaluate(findTextLayoutIssues))
      textLayoutIssues.add(`${scene.name}: ${text}`);
    shots.push({ name: scene.name, path, hasProblem });
  }
  process.stdout.write(hasProblem ? '!' : '.');
}

for (const { folder, shots } of views)
  await makeContactSheet(browser, shots, `${folder}/sheet.png`);
if (options.readme) await makeRow(browser, views[0].shots, `${ROOT}docs/screens.jpg`);
await writeFile(`${views[0].folder}/problems.txt`, problems.join('\n'));
await browser.close();
server.close();
for (const { folder, textLayoutIssues } of views) {
  console.log(`\n${folder}/sheet.png`);
  if (textLayoutIssues.size)
    console.log(`Texts that can't be read:\n${[...textLayoutIssues].join('\n')}`);
}
if (problems.length) console.log(`${problems.length} problems, see problems.txt beside the first`);
