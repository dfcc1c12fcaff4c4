export { HealthSync, syncHealthSilently } from './health/HealthSync';
export { StepTrackerModal } from './StepTrackerModal/StepTrackerModal';
export { useIsHealthStoreSupported } from './health/useIsHealthStoreSupported';
export { useAddWater } from './water/useAddWater';
