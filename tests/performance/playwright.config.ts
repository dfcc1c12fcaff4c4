import journeys from '../e2e/playwright.config';

export default { ...journeys, testDir: '.', workers: 1, retries: 0, reporter: 'line' };
