const getRadius = (element: Element) => getComputedStyle(element).borderRadius;

/** Whether two boxes are equal, apart from a border. */
function hasSameBounds(a: DOMRect, b: DOMRect) {
  const pairs = [
    [a.left, b.left],
    [a.top, b.top],
    [a.right, b.right],
    [a.bottom, b.bottom],
  ] as const;
  return pairs.every(([one, other]) => Math.abs(one - other) < 3);
}

/** Adapts the focus ring to the visible corners, often those of a parent or child. */
export function roundFocusRing() {
  document.addEventListener('focusin', ({ target }) => {
    const element = target as HTMLElement;
    if (!element.matches(':focus-visible') || getRadius(element) !== '0px') return;
    const box = element.getBoundingClientRect();
    const ancestors = [element.parentElement, element.parentElement?.parentElement];
    const roundedElement = [...element.querySelectorAll('div'), ...ancestors].find(
      other =>
        other && getRadius(other) !== '0px' && hasSameBounds(other.getBoundingClientRect(), box),
    );
    if (roundedElement) element.style.borderRadius = getRadius(roundedElement);
  });
}
