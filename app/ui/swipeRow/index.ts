export { DeletableRow } from './DeletableRow';
export { foldUp, getRowMotion, type RowMotion } from './rowMotion';
export { SwipeRow } from './SwipeRow';
export { type RowLook } from './useRowMotion';
