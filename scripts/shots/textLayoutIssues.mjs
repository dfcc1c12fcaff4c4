// Runs in the page.

/** The page's texts that can't be read as they are written, each with what is wrong with it. */
export function findTextLayoutIssues() {
  const SMALLEST = 10;
  // These part their words anywhere, or where only they know.
  const hasWords = !/^(ja|th)/.test(document.documentElement.lang);

  /** An ellipsis, a lost line, or letters outside of their box. */
  function isCut(element) {
    const { left, right } = element.getBoundingClientRect();
    const isHidden = getComputedStyle(element).overflowY !== 'visible';
    return (
      (right > 0 && left < innerWidth && element.scrollWidth > element.clientWidth + 1) ||
      (isHidden && element.scrollHeight > element.clientHeight + 6)
    );
  }

  /** A word that goes on in the next line without a hyphen. */
  function findBroken(node) {
    const text = node.textContent;
    const range = document.createRange();
    const lineOf = at => {
      range.setStart(node, at);
      range.setEnd(node, at + 1);
      return range.getBoundingClientRect().bottom;
    };
    return [...text.matchAll(/\p{L}{2,}/gu)].some(({ 0: word, index }) => {
      const last = index + word.length - 1;
      return lineOf(last) - lineOf(index) > 4;
    });
  }

  function findTextNodes(element) {
    const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
    const nodes = [];
    while (walker.nextNode()) nodes.push(walker.currentNode);
    return nodes;
  }

  const texts = [...document.querySelectorAll('[dir]')].filter(
    element =>
      element.checkVisibility({ opacityProperty: true }) &&
      !element.querySelector('[dir]') &&
      // What only decorates, such as digits that roll behind a window; a button's label names its title.
      (!element.closest('[aria-hidden=true]') ||
        element.closest('[aria-label]')?.ariaLabel === element.textContent),
  );
  return texts.flatMap(element => {
    const text = element.textContent;
    const nodes = findTextNodes(element);
    const size = parseFloat(getComputedStyle(element).fontSize);
    return [
      isCut(element) && `cut: ${text}`,
      text.trim() && size < SMALLEST && `${size} points: ${text}`,
      hasWords && nodes.some(findBroken) && `broken word: ${text}`,
    ].filter(Boolean);
  });
}
