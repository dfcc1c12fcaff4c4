import { StyleSheet, Text, View } from 'react-native';
import { ABTesting, abExperiments } from '@/framework/experiments/ABTesting';
import { type ExperimentConfig } from '@/framework/experiments/types';
import { PBToggleButton } from '@/app/ui/developer/controls';
import { SelectionGroup } from '@/app/ui/selection';
import { PBPalettes, PBTypography } from '@/app/ui/theme';

interface ExperimentMembershipRowProps {
  id: string;
  group: string;
}

const formatPercent = (percent: number) => String(Math.round(percent * 10) / 10);

function getGroups(experiment: ExperimentConfig) {
  const { id, isRemote, isABN } = experiment;
  const remoteValue = isRemote ? ABTesting.getRemoteExperimentValue(id) : undefined;
  const percents = ABTesting.getExperimentGroupPercents(experiment, remoteValue);
  return {
    names: ABTesting.getExperimentGroups(experiment),
    getTitle: (name: string) => {
      const suffix = isABN && name.startsWith('Control_') ? ' [Control]' : '';
      return `${name}${suffix} (${formatPercent(percents[name] ?? 0)}%)`;
    },
  };
}

/** Shows this install's group of an experiment and allows changing it. */
export function ExperimentMembershipRow({ id, group }: ExperimentMembershipRowProps) {
  const experiment = abExperiments.find(config => config.id === id);
  if (!experiment) return <Text style={styles.title}>{id}</Text>;
  const { names, getTitle } = getGroups(experiment);

  return (
    <View style={styles.row}>
      <Text style={styles.title}>{id}</Text>
      <SelectionGroup
        singleSelection
        userCanUnselectItem={false}
        itemsDistribution="row"
        ItemComponent={PBToggleButton}
        data={names}
        getItemData={name => ({ title: getTitle(name) })}
        selectedValues={[group]}
        onChangeSelection={([next = group]) => ABTesting.update(experiment, next)}
      />
    </View>
  );
}

const { C3: textColor } = PBPalettes.dev;

const styles = StyleSheet.create({
  row: { gap: 12 },
  title: { ...PBTypography.Headline17Medium, color: textColor },
});
