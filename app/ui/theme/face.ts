/** Phones pass over to their own fonts for letters that a face lacks. */
export const face = (name: string) => name;
