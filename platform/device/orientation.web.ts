import { type DeviceOrientation } from './getDeviceOrientation';

/** A browser's window keeps the form that the person gives it, but it can leave full screen. */
export async function lockToPortrait() {
  if (document.fullscreenElement) await document.exitFullscreen();
}

/** A film is wide where the page has the whole screen; phones turn it then, others refuse. */
export async function lockOrientation(hold: DeviceOrientation) {
  if (hold === 'portrait') return lockToPortrait();
  await document.documentElement.requestFullscreen?.();
  const { orientation } = screen as { orientation?: { lock?: (to: string) => Promise<void> } };
  await orientation?.lock?.('landscape').catch(() => {});
}

export const unlockOrientation = async () => {};

export const onOrientationChange = () => () => {};

export const onDeviceOrientationChange = () => () => {};
