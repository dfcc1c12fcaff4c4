export { takeKeptDescription } from './Describe/useKeptDescription';
