export { HealthSync, syncHealthSilently } from './health/HealthSync';
export { StepTrackerModal } from './StepTrackerModal/StepTrackerModal';
