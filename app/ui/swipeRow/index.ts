export { SwipeToDeleteRow } from './SwipeToDeleteRow';
export { collapseRow, type RowSwipeState, useRowSwipeState } from './rowSwipeState';
export { SwipeableRow } from './SwipeableRow';
export { type RowLayout } from './useRowAnimation';
