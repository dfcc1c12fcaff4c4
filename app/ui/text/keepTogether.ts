/** Keeps a figure on one line with its unit, as in "<mono>30</mono> min". */
export const keepTogether = (text: string) => text.replace(/(\d(?:<\/\w+>)?) /g, '$1\u00a0');
