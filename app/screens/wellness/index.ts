export { ActivityHistory } from './activity/ActivityHistory';
export { AddActivity } from './activity/AddActivity';
export { HealthSync, syncHealthSilently } from './health/HealthSync';
export { StepTrackerModal } from './StepTrackerModal/StepTrackerModal';
export { StoriesInner } from './stories/StoriesInner';
export { useAddWater } from './water/useAddWater';
export { WaterLog } from './water/WaterLog';
export { Wellness } from './tab/Wellness';
export { WellnessSync } from './health/WellnessSync';
