import { useNavigation } from '@react-navigation/native';
import { setStringAsync } from 'expo-clipboard';
import { type StyleProp, type ViewStyle } from 'react-native';
import { INSTALL_ID } from '@/framework/shared';
import { showAlert } from '@/platform/alerts/alert';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { DevRowButton } from './DevRowButton';
import { DevRowButtonsGroup } from './DevRowButtonsGroup';

interface DevButtonsProps {
  /** Additional rows above the default ones. */
  buttons?: readonly { title: string; onPress: () => void }[];
  style?: StyleProp<ViewStyle>;
}

const SCREENS = [
  ['Redux', NavigatorScreens.DevStore],
  ['Notifications', NavigatorScreens.DevNotifications],
  ['Remote config', NavigatorScreens.DevRemoteConfig],
  ['Experiments', NavigatorScreens.DevExperiments],
  ['StoreVersion', NavigatorScreens.DevStoreVersion],
] as const;

async function copyInstallId() {
  // Browsers may deny access to the clipboard.
  if (await setStringAsync(INSTALL_ID)) showAlert('Done', 'installID copied to clipboard');
  else showAlert('Not copied', INSTALL_ID);
}

/** Opens the developer screens. Render it only if `shouldShowDevButtons` returns true. */
export function DevButtons({ buttons = [], style }: DevButtonsProps) {
  const navigation = useNavigation();

  return (
    <DevRowButtonsGroup title="Developer" style={style}>
      {buttons.map((button, index) => (
        <DevRowButton key={`custom-dev-button-${index}`} {...button} />
      ))}
      {SCREENS.map(([title, screen]) => (
        <DevRowButton key={screen} title={title} onPress={() => navigation.navigate(screen)} />
      ))}
      <DevRowButton title="Copy installID to clipboard" onPress={() => void copyInstallId()} />
    </DevRowButtonsGroup>
  );
}
