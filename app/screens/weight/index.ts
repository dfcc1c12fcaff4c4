export { Weight } from './Weight';
