/** The splash screen is part of `public/index.html`. */
export const keepSplashScreen = () => {};

export function hideSplashScreen() {
  const launch = document.getElementById('launch');
  if (!launch) return;
  launch.style.opacity = '0';
  launch.style.pointerEvents = 'none';
  launch.addEventListener('transitionend', () => launch.remove());
}
