export { readMealAnswer, type RecognisedMeal } from './readMealAnswer';
export { readAmount, readMacrosPerUnit } from './readNutrients';
export { RefusedRequest, requestRecognition, type RecognitionEndpoint } from './requestRecognition';
export { RecognitionFailure, useForegroundRequest } from './useForegroundRequest';
export { StayNote } from './StayNote';
export { tellTesters } from './tellTesters';
