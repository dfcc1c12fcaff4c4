import { ISO2_BY_ISO3 } from '@/platform/device/countryCodes';

export const CountryCodeUtils = {
  /** "DE" for "DEU"; nothing for a code that doesn't exist. */
  ISO3toISO2: (code: string) => ISO2_BY_ISO3.get(code),
};
