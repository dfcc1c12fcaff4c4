/** The browser would set letters that a face lacks in its serif font; this names better ones. */
export const face = (name: string) => `${name}, system-ui, sans-serif`;
