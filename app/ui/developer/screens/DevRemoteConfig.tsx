import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { RemoteConfig } from '@/framework/remoteConfig/RemoteConfig';
import { REMOTE_CONFIG_KEYS } from '@/framework/shared';
import { PBTypography, PBPalettes } from '@/app/ui/theme';
import { DevRows } from './DevRows';
import { DevScreen } from './DevScreen';

function readConfig() {
  const values = RemoteConfig.getAll();
  return {
    status: RemoteConfig.getLastFetchingStatus() ?? 'none yet',
    rows: REMOTE_CONFIG_KEYS.map(key => ({ title: key, value: values[key] })),
  };
}

export function DevRemoteConfig() {
  const [{ status, rows }] = useState(readConfig);

  return (
    <DevScreen title="Remote config">
      <DevRows
        rows={rows}
        header={<Text style={styles.status}>Last fetch status: {status}</Text>}
      />
    </DevScreen>
  );
}

const { C3: textColor } = PBPalettes.dev;

const styles = StyleSheet.create({
  status: { ...PBTypography.Headline17Semibold, color: textColor, marginBottom: 24 },
});
