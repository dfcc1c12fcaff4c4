export { HealthSync, syncHealthSilently } from './health/HealthSync';
export { StepTrackerModal } from './StepTrackerModal/StepTrackerModal';
export { useAddWater } from './water/useAddWater';
