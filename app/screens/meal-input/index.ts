export { getMealInputDraft } from './useMealInputDraft';
