export { localRemoteConfig as remoteConfigClient } from './localRemoteConfig';
