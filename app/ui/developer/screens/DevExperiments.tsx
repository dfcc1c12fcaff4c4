import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { abExperiments } from '@/framework/experiments/ABTesting';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { HorizontalSeparator, PBSegmentedControl } from '@/app/ui/developer/controls';
import { DevScreen } from './DevScreen';
import { ExperimentConfigRow } from './ExperimentConfigRow';
import { ExperimentMembershipRow } from './ExperimentMembershipRow';

const GREEN = 'rgba(48, 209, 88, 1)';

function ConfigTab() {
  const { bottom } = useSafeAreaInsets();
  const [experiments] = useState(abExperiments);
  const [expandedId, setExpandedId] = useState<string>();

  return (
    <FlatList
      data={experiments}
      extraData={expandedId}
      keyExtractor={({ id }) => id}
      ItemSeparatorComponent={HorizontalSeparator}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      renderItem={({ item }) => (
        <ExperimentConfigRow
          experiment={item}
          isExpanded={item.id === expandedId}
          onToggle={() => setExpandedId(item.id === expandedId ? undefined : item.id)}
        />
      )}
    />
  );
}

function StoreTab() {
  const { bottom } = useSafeAreaInsets();
  const memberships = useAppSelector(Selectors.ABTesting.selectAll);

  return (
    <FlatList
      data={memberships}
      keyExtractor={({ id }) => id}
      ItemSeparatorComponent={HorizontalSeparator}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      renderItem={({ item }) => <ExperimentMembershipRow {...item} />}
    />
  );
}

export function DevExperiments() {
  const [tab, setTab] = useState(0);

  return (
    <DevScreen title="Experiments">
      <PBSegmentedControl
        items={['Config', 'Store']}
        selectedIndex={tab}
        onSelectionChange={setTab}
        colors={{ selection: GREEN }}
        style={styles.tabs}
      />
      {tab === 0 ? <ConfigTab /> : <StoreTab />}
    </DevScreen>
  );
}

const styles = StyleSheet.create({
  tabs: { marginTop: 8, marginHorizontal: 16, alignSelf: 'auto' },
  content: { paddingTop: 24, paddingHorizontal: 16 },
});
