/**
 * Finds truncated, tiny and badly broken texts. Runs in the browser, so it can't use anything
 * outside of this function.
 */
export function findTextLayoutIssues() {
  const MIN_FONT_SIZE = 10;
  // Japanese and Thai have no spaces: lines break between any characters.
  const hasWords = !/^(ja|th)/.test(document.documentElement.lang);

  /** Whether a text has an ellipsis, a hidden line, or overflows its box. */
  function isTruncated(element) {
    const { left, right } = element.getBoundingClientRect();
    const isHidden = getComputedStyle(element).overflowY !== 'visible';
    return (
      (right > 0 && left < innerWidth && element.scrollWidth > element.clientWidth + 1) ||
      (isHidden && element.scrollHeight > element.clientHeight + 6)
    );
  }

  /** Whether a word continues on the next line without a hyphen. */
  function hasBrokenWord(node) {
    const text = node.textContent;
    const range = document.createRange();
    const lineOf = index => {
      range.setStart(node, index);
      range.setEnd(node, index + 1);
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

  // React Native Web sets `dir` on the outermost element of each text.
  const texts = [...document.querySelectorAll('[dir]')].filter(
    element =>
      element.checkVisibility({ opacityProperty: true }) &&
      !element.querySelector('[dir]') &&
      // Ignore decoration such as rolling digits, but not the title of a labelled button.
      (!element.closest('[aria-hidden=true]') ||
        element.closest('[aria-label]')?.ariaLabel === element.textContent),
  );
  return texts.flatMap(element => {
    const text = element.textContent;
    const nodes = findTextNodes(element);
    const size = parseFloat(getComputedStyle(element).fontSize);
    return [
      isTruncated(element) && `cut: ${text}`,
      text.trim() && size < MIN_FONT_SIZE && `${size} points: ${text}`,
      hasWords && nodes.some(hasBrokenWord) && `broken word: ${text}`,
    ].filter(Boolean);
  });
}
