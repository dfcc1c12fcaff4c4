import { type ConfigPlugin, withPodfile } from 'expo/config-plugins';

const SWITCH = "ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'";

/** Leaves out the push package's code for places: nobody calls it, and Apple asks for its reason. */
const withoutOneSignalLocation: ConfigPlugin = config =>
  withPodfile(config, podfile => {
    const { contents } = podfile.modResults;
    if (!contents.includes(SWITCH)) podfile.modResults.contents = `${SWITCH}\n${contents}`;
    return podfile;
  });

export default withoutOneSignalLocation;
