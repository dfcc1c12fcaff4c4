/** Browsers follow the device's time zone. */
export const hasTimeZoneChanged = () => false;

export const restartApp = async () => location.reload();
