import { type ConfigPlugin, withPodfile } from 'expo/config-plugins';

const DISABLE_LOCATION = "ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'";

/** Removes OneSignal's location code. It is unused, and Apple would require a reason for it. */
const withoutOneSignalLocation: ConfigPlugin = config =>
  withPodfile(config, podfile => {
    const { contents } = podfile.modResults;
    if (!contents.includes(DISABLE_LOCATION))
      podfile.modResults.contents = `${DISABLE_LOCATION}\n${contents}`;
    return podfile;
  });

export default withoutOneSignalLocation;
