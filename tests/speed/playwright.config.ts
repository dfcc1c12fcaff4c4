import journeys from '../journeys/playwright.config';

export default { ...journeys, testDir: '.', workers: 1, retries: 0, reporter: 'line' };
