import { getDeviceLocale } from './deviceLocale';

/** Country code of the browser's language, for example `DE`. Empty if it has none. */
export const getDeviceRegion = (): string => new Intl.Locale(getDeviceLocale()).region ?? '';
