import { useTranslation } from 'react-i18next';
import { ActionSheetIOS } from 'react-native';
import { type MenuAction } from './types';

/** Offers a few things to do, and a way out, from the bottom of the screen. */
export function useActionMenu() {
  const { t } = useTranslation();

  return (actions: MenuAction[]) =>
    ActionSheetIOS.showActionSheetWithOptions(
      {
        options: [...actions.map(({ title }) => title), t('cancel')],
        cancelButtonIndex: actions.length,
        userInterfaceStyle: 'light',
      },
      index => actions[index]?.onPress(),
    );
}
