import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { StoreVersion } from '@/framework/storeVersion/StoreVersion';
import { HorizontalSeparator } from '@/app/ui/developer/controls';
import { PBPalettes, PBTypography } from '@/app/ui/theme';
import { formatJson } from './DevRows';
import { DevScreen } from './DevScreen';

export function DevStoreVersion() {
  const [checkResult, setCheckResult] = useState<unknown>({});
  const version = StoreVersion.getReadableVersion();

  useEffect(() => {
    StoreVersion.getResultOfCheckVersion().then(setCheckResult, error =>
      setCheckResult({ error: String(error) }),
    );
  }, []);

  return (
    <DevScreen title="Store Version Hack">
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.heading}>Local version (deviceInfo)</Text>
        <Text style={styles.text}>{version}</Text>
        <Text style={styles.text}>with trim {StoreVersion.trimVersion(version)}</Text>
        <Text style={styles.text}>
          in store review: {String(StoreVersion.isAppStoreReviewer())}
        </Text>
        <HorizontalSeparator />
        <Text style={styles.heading}>Remote version info</Text>
        <Text style={styles.text}>{formatJson(checkResult)}</Text>
      </ScrollView>
    </DevScreen>
  );
}

const { C3: textColor } = PBPalettes.dev;

const styles = StyleSheet.create({
  content: { paddingVertical: 24, paddingHorizontal: 16 },
  heading: { ...PBTypography.Headline17Semibold, color: textColor, marginBottom: 8 },
  text: { ...PBTypography.Subheadline15Regular, color: textColor },
});
