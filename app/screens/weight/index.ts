export { Weight } from './Weight';
export { LogWeight } from './LogWeight/LogWeight';
export { WeightCam } from './WeightCam/WeightCam';
