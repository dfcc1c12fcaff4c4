export { takeKeptEntry } from './useKeptEntry';
