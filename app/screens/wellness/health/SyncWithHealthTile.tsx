import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { isIOS } from '@/platform/os';
import { Switch } from '@/app/ui/fields';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';
import { HealthSync } from './HealthSync';

const HEALTH_APP = isIOS()
  ? ({ Icon: Icons.px48.AppleHealth, text: 'syncWithAppleHealthTileDescription' } as const)
  : ({ Icon: Icons.px48.HealthConnect, text: 'syncWithHealthConnectTileDescription' } as const);

/** Enables the health integration. The parent has to hide the tile afterwards. */
export function SyncWithHealthTile({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const text = t(HEALTH_APP.text);

  return (
    <View style={[styles.tile, style]}>
      {/* Hidden from screen readers: the switch has the same text as its label. */}
      <View aria-hidden style={styles.content}>
        <HEALTH_APP.Icon />
        <Text style={[styles.text, { color: colors.text }]}>{text}</Text>
      </View>
      <Switch selected={false} accessibilityLabel={text} onPress={() => void HealthSync.init()} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 20,
    backgroundColor: 'rgba(52, 152, 219, 0.12)',
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { ...Typography.Footnote13Regular, flex: 1 },
});
