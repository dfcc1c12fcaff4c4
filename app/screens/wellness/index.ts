export { HealthSync, syncHealthSilently } from './health/HealthSync';
