/** Lets a text begin where its neighbours do, whatever its letters. Phones turn "left" with the layout. */
export const TEXT_START = 'left';
/** Lets a text end where its neighbours do. */
export const TEXT_END = 'right';
