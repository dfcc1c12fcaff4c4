/** Joins numbers and their units with non-breaking spaces, as in `<mono>30</mono> min`. */
export const keepUnitsTogether = (text: string) => text.replace(/(\d(?:<\/\w+>)?) /g, '$1\u00a0');
