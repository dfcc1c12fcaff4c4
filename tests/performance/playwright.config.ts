import e2eConfig from '../e2e/playwright.config';

export default { ...e2eConfig, testDir: '.', workers: 1, retries: 0, reporter: 'line' };
