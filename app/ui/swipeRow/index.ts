export { SwipeToDeleteRow } from './SwipeToDeleteRow';
export { collapseRow, getRowSwipeState, type RowSwipeState } from './rowMotion';
export { SwipeableRow } from './SwipeableRow';
export { type RowLayout } from './useRowAnimation';
