import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';

const styles = StyleSheet.create({
  // A sheet leaves its surface to what it shows.
  screen: {
    flex: 1,
    alignItems: 'flex-end',
    padding: 16,
    borderTopStartRadius: 32,
    borderTopEndRadius: 32,
  },
});

/** Stands where a screen is still to come; it can be left. */
export function EmptyScreen() {
  const { t } = useTranslation();
  const { C2 } = useTheme();
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.screen, { backgroundColor: C2, paddingTop: 16 + top }]}>
      <IconButton
        Icon={Icons.px24.AppearanceCross}
        accessibilityLabel={t('accessibility.closeButtonLabel')}
        onPress={navigation.goBack}
      />
    </View>
  );
}
