export { parseMealResponse, type RecognizedMeal } from './parseMealResponse';
export { parseAmount, parseMacrosPerUnit } from './parseNutrients';
export { HttpError, requestRecognition, type RecognitionEndpoint } from './requestRecognition';
export {
  type ForegroundRequest,
  RecognitionError,
  useForegroundRequest,
} from './useForegroundRequest';
export { KeepAppOpenNotice } from './KeepAppOpenNotice';
export { showTesterAlert } from './showTesterAlert';
