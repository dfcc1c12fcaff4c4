export { SwipeToDeleteRow } from './SwipeToDeleteRow';
export { collapseRow, getRowSwipeState, type RowSwipeState } from './rowSwipeState';
export { SwipeableRow } from './SwipeableRow';
export { type RowLayout } from './useRowAnimation';
