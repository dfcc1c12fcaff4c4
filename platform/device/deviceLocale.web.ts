/**
 * Language tag, for example `pt-BR`. On Linux, WebKit can return invalid ones, such as `C` or
 * `de-DE@euro`, for which `Intl` would throw.
 */
export function getDeviceLocale(): string {
  try {
    return new Intl.Locale(navigator.language.replace(/@.*/, '')).toString();
  } catch {
    return 'en';
  }
}
