/** Browsers move with the device. */
export const hasTimeZoneChanged = () => false;

export const restartApp = async () => location.reload();
