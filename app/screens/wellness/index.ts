export { ActivityHistory } from './activity/ActivityHistory';
export { AddActivity } from './activity/AddActivity';
export { HealthSync, syncHealthSilently } from './health/HealthSync';
export { StepTrackerModal } from './StepTrackerModal/StepTrackerModal';
export { SyncWithHealthTile } from './health/SyncWithHealthTile';
export { WellnessSync } from './health/WellnessSync';
