/** Browsers move with the device. */
export const isZoneStale = () => false;

export const restartApp = async () => location.reload();
