import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ABTesting } from '@/framework/experiments/ABTesting';
import { type ExperimentConfig } from '@/framework/experiments/types';
import { showAlert } from '@/platform/alerts/alert';
import { isIOS } from '@/platform/os';
import { IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { PBPalettes, PBTypography } from '@/app/ui/theme';
import { formatJson } from './DevRows';

interface ExperimentConfigRowProps {
  experiment: ExperimentConfig;
  isExpanded: boolean;
  onToggle: () => void;
}

function formatExperiment(experiment: ExperimentConfig) {
  const { id, isRemote } = experiment;
  const record = {
    ...experiment,
    userMeetsConditions: experiment.userMeetsConditions?.() ?? true,
  };
  const remote = `RC key: ${id}\nRC value: ${ABTesting.getRemoteExperimentValue(id)}\n\n`;
  return `${isRemote ? remote : ''}${formatJson(record)}`;
}

/** An experiment's configuration, with a button that starts it regardless of its conditions. */
export function ExperimentConfigRow({
  experiment,
  isExpanded,
  onToggle,
}: ExperimentConfigRowProps) {
  const { id, isRemote, disabled, isABN } = experiment;
  const flags = `${isRemote ? ' [REMOTE]' : ''}${disabled ? ' [DISABLED]' : ''}${isABN ? ' [A/B/N]' : ''}`;

  function start() {
    ABTesting.forceStart(experiment);
    showAlert('Experiment started');
  }

  return (
    <View>
      <View style={styles.header}>
        <Pressable
          accessibilityRole="button"
          aria-expanded={isExpanded}
          hitSlop={4}
          onPress={onToggle}
          style={styles.titles}
        >
          <Text numberOfLines={1} style={styles.title}>
            {id}
            {flags}
          </Text>
          <View style={styles.more}>
            <Text style={styles.moreText}>{isExpanded ? 'SHOW LESS' : 'SHOW MORE'}</Text>
            {isExpanded ? (
              <Icons.px24.Minus width={14} height={14} fill={GREEN} />
            ) : (
              <Icons.px24.Plus width={14} height={14} fill={GREEN} />
            )}
          </View>
        </Pressable>
        <IconButton
          Icon={Icons.px24.Play}
          accessibilityLabel={`Start ${id}`}
          fillColor={backgroundColor}
          hitSlop={4}
          onPress={start}
          style={styles.start}
        />
      </View>
      {isExpanded && (
        <Text onPress={onToggle} style={styles.record}>
          {formatExperiment(experiment)}
        </Text>
      )}
    </View>
  );
}

const MONOSPACED = isIOS() ? 'Menlo' : 'monospace';
const GREEN = 'rgba(48, 209, 88, 1)';
const { C1: backgroundColor, C3: textColor } = PBPalettes.dev;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  titles: { flex: 1, gap: 4 },
  title: { ...PBTypography.Headline17Medium, color: textColor },
  more: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  moreText: { ...PBTypography.Caption12Medium, color: GREEN },
  start: { height: 36, borderRadius: 18, backgroundColor: GREEN },
  record: {
    ...PBTypography.Footnote13Regular,
    fontFamily: MONOSPACED,
    color: textColor,
    marginTop: 12,
  },
});
