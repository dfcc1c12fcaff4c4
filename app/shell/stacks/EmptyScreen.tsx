import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';

const styles = StyleSheet.create({ header: { alignItems: 'flex-end', padding: 16 } });

/** Stands where a screen is still to come; it can be left. */
export function EmptyScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.header, { marginTop: top }]}>
      <IconButton
        Icon={Icons.px24.AppearanceCross}
        accessibilityLabel={t('accessibility.closeButtonLabel')}
        onPress={navigation.goBack}
      />
    </View>
  );
}
