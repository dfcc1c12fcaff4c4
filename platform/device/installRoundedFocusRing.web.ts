const getRadius = (element: Element) => getComputedStyle(element).borderRadius;

/** Ignores differences of up to a border's width. */
function hasSameBounds(a: DOMRect, b: DOMRect) {
  const pairs = [
    [a.left, b.left],
    [a.top, b.top],
    [a.right, b.right],
    [a.bottom, b.bottom],
  ] as const;
  return pairs.every(([one, other]) => Math.abs(one - other) < 3);
}

/** Rounds the focus ring like the visible corners, which are often those of a parent or child. */
export function installRoundedFocusRing() {
  document.addEventListener('focusin', ({ target }) => {
    const element = target as HTMLElement;
    if (!element.matches(':focus-visible') || getRadius(element) !== '0px') return;
    const bounds = element.getBoundingClientRect();
    const ancestors = [element.parentElement, element.parentElement?.parentElement];
    const roundedElement = [...element.querySelectorAll('div'), ...ancestors].find(
      other =>
        other && getRadius(other) !== '0px' && hasSameBounds(other.getBoundingClientRect(), bounds),
    );
    if (roundedElement) element.style.borderRadius = getRadius(roundedElement);
  });
}
