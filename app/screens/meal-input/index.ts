export { getKeptEntry } from './useKeptEntry';
