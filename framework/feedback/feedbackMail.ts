/*
 * Builds the plain text of a support mail from device data and a given text. The install id is
 * part of it, and a dashed line closes it after the user's instructions.
 */
import { INSTALL_ID } from '@/framework/shared';
import { deviceInfo } from '@/platform/device/deviceInfo';
import { getDeviceSettings } from '@/platform/device/deviceSettings';

/**
 * Joined with a line break, so the request for English starts on its own line.
 */
export const DEFAULT_EXPLANATION = [
  'Write us about your ideas or problem! It is important to us and we will try to solve them. Thank you!',
  "(Please use English if possible, we'll be able to help you faster):",
].join('\n');

/** Information about the device for support, followed by instructions for the user. */
export function buildFeedbackMailBody(explanatoryText: string): string {
  const device = deviceInfo;
  // Read anew for each mail, while `deviceInfo` is one shared object.
  const settings = getDeviceSettings();

  return [
    `Device: ${device.brand} ${device.model}`,
    `OS version: ${device.systemName} ${device.systemVersion}`,
    `APP version: ${device.appVersion} - ${device.buildNumber}`,
    `Language / RTL: ${settings.languageTag} / ${settings.isRightToLeft}`,
    `Calendar: ${settings.calendar}`,
    `Timezone: ${settings.timeZone}`,
    `Time format: ${settings.uses24hourClock ? '24h' : '12h'}`,
    `Metric system: ${settings.isMetric ? 'metric' : 'british'}`,
    '',
    `InstallID: ${INSTALL_ID}`,
    '',
    explanatoryText,
    '------------------',
  ].join('\n');
}
