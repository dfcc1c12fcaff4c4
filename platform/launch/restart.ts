import { reloadAppAsync } from 'expo';
import { File, Paths } from 'expo-file-system';
import { getDeviceSettings } from '@/platform/device/deviceSettings';

const mark = new File(Paths.cache, 'restarted');
const zoneAtStart = getDeviceSettings().timeZone;

/** Whether the device has come to another time zone. The phones' engine stays in that of its start. */
export const hasTimeZoneChanged = () => getDeviceSettings().timeZone !== zoneAtStart;

/** Starts the app's code anew. What had launched the app isn't followed again. */
export async function restartApp() {
  mark.create({ overwrite: true });
  await reloadAppAsync();
}

/** Whether the code started by itself; tells it once. */
export function consumeRestartFlag(): boolean {
  const { exists } = mark;
  if (exists) mark.delete();
  return exists;
}
