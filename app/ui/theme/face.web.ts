/**
 * The browser would set letters that a face lacks in its serif font. This names better ones: first
 * the text face of the same weight, which knows Greek, then the device's own font.
 */
export function face(name: string) {
  const inText = name.replace(/Display|Rounded/, 'Text').replace(/-(Heavy|Black).*/, '-Bold');
  return `${name}, ${inText}, system-ui, sans-serif`;
}
