import { useActionSheet } from '@expo/react-native-action-sheet';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography, useTheme } from '@/app/ui/theme';

interface MenuAction {
  title: string;
  onPress: () => void;
}

/** Offers a few things to do, and a way out, from the bottom of the screen. */
export function useActionMenu() {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { showActionSheetWithOptions } = useActionSheet();

  return (actions: MenuAction[]) =>
    showActionSheetWithOptions(
      {
        options: [...actions.map(({ title }) => title), t('cancel')],
        cancelButtonIndex: actions.length,
        userInterfaceStyle: 'light',
        textStyle: { ...Typography.Body17Medium, color: colors.text },
        containerStyle: {
          paddingTop: 8,
          paddingBottom: bottom + 16,
          borderTopStartRadius: 24,
          borderTopEndRadius: 24,
        },
      },
      index => (index === undefined ? undefined : actions[index]?.onPress()),
    );
}
