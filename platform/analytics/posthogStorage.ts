/** The SDK's default: a file on the device. */
export const posthogStorage = undefined;
