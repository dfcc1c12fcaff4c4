/** The splash screen is part of `public/index.html`. */
export const keepSplashScreen = () => {};

export function hideSplashScreen() {
  const splashScreen = document.getElementById('launch');
  if (!splashScreen) return;
  splashScreen.style.opacity = '0';
  splashScreen.style.pointerEvents = 'none';
  splashScreen.addEventListener('transitionend', () => splashScreen.remove());
}
