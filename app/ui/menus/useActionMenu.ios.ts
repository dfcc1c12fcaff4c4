import { useTranslation } from 'react-i18next';
import { ActionSheetIOS } from 'react-native';
import { type MenuAction } from './types';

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
