export { Weight } from './Weight';
export { LogWeight } from './LogWeight/LogWeight';
