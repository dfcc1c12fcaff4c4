/**
 * The browser would set letters that a face lacks in its serif font. This names better ones: first
 * the text face of the same weight, which knows Greek, then the device's own font.
 */
export function face(name: string) {
  const [, weight] = name.split('-');
  const textWeight = /Heavy|Black/.test(weight) ? 'Bold' : weight;
  return `${name}, SFProText-${textWeight}, system-ui, sans-serif`;
}
