import { type DeviceOrientation } from './getDeviceOrientation';

/** Browser windows have no orientation lock, but may be in full screen. */
export async function lockToPortrait() {
  if (document.fullscreenElement) await document.exitFullscreen();
}

/** Shows a landscape video in full screen. Only phones support the orientation lock. */
export async function lockOrientation(deviceOrientation: DeviceOrientation) {
  if (deviceOrientation === 'portrait') return lockToPortrait();
  await document.documentElement.requestFullscreen?.();
  const { orientation } = screen as { orientation?: { lock?: (to: string) => Promise<void> } };
  await orientation?.lock?.('landscape').catch(() => {});
}

export const unlockOrientation = async () => {};

export const onOrientationChange = () => () => {};

export const onDeviceOrientationChange = () => () => {};
