import { type ConfigPlugin, withPodfile } from 'expo/config-plugins';

const SWITCH = "ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'";

/** Removes OneSignal's location code. It is unused, and Apple would require a reason for it. */
const withoutOneSignalLocation: ConfigPlugin = config =>
  withPodfile(config, podfile => {
    const { contents } = podfile.modResults;
    if (!contents.includes(SWITCH)) podfile.modResults.contents = `${SWITCH}\n${contents}`;
    return podfile;
  });

export default withoutOneSignalLocation;
