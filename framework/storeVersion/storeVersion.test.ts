import { beforeEach, expect, test, vi } from 'vitest';
import { PBStore } from '@/framework/redux/PBRedux';
import { setSharedValues } from '@/framework/shared';
import { compareVersions } from '@/platform/appStore/compareVersions';
import { checkStoreVersion } from '@/platform/appStore/storeVersion';
import { StoreVersion } from './StoreVersion';

vi.mock('@/platform/appStore/storeVersion');

const check = vi.mocked(checkStoreVersion);
const versions = { local: '1.0.0', remote: '1.0.0' };

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  setSharedValues({ store: PBStore, IS_TESTING_OR_DEV_VERSION: false });
});

test.each([
  ['2.3.1.45', '2.3.1'],
  ['2.3.1', '2.3.1'],
  ['2.3', '2.3'],
  ['1.2.3.4.5', '1.2.3'],
])('shortens %s to %s', (version, trimmed) => {
  expect(StoreVersion.trimVersion(version)).toBe(trimmed);
});

test.each([
  ['1.10.0', '1.9.9', 1],
  ['1.2', '1.2.0', 0],
  ['1.2', '1.2.1', -1],
])('compares %s with %s', (a, b, sign) => {
  expect(Math.sign(compareVersions(a, b))).toBe(sign);
});

test.each([
  { answer: 'old' as const, isTesting: false, isReviewer: true },
  { answer: 'old' as const, isTesting: true, isReviewer: false },
  { answer: 'equal' as const, isTesting: false, isReviewer: false },
  { answer: undefined, isTesting: false, isReviewer: false },
])(
  'detects a store review (store version: $answer, testing build: $isTesting)',
  async ({ answer, isTesting, isReviewer }) => {
    setSharedValues({ IS_TESTING_OR_DEV_VERSION: isTesting });
    if (answer) check.mockResolvedValueOnce({ ...versions, result: answer });
    else check.mockRejectedValueOnce(new Error('offline'));

    await StoreVersion.checkStoreAndSetVersionForReview();
    expect(StoreVersion.isAppStoreReviewer()).toBe(isReviewer);
  },
);
