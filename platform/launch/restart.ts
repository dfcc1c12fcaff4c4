import { reloadAppAsync } from 'expo';
import { File, Paths } from 'expo-file-system';
import { getDeviceSettings } from '@/platform/device/deviceSettings';

const restartFlag = new File(Paths.cache, 'restarted');
const initialTimeZone = getDeviceSettings().timeZone;

/** Hermes keeps using the time zone of the launch. */
export const hasTimeZoneChanged = () => getDeviceSettings().timeZone !== initialTimeZone;

/** Reloads the app. The deep link that launched it isn't opened again. */
export async function restartApp() {
  restartFlag.create({ overwrite: true });
  await reloadAppAsync();
}

/** Whether `restartApp` started this session. Clears the flag. */
export function consumeRestartFlag(): boolean {
  const { exists } = restartFlag;
  if (exists) restartFlag.delete();
  return exists;
}
