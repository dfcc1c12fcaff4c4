import { useState } from 'react';
import {
  ExpandableContent,
  HorizontalSeparator,
  PBNavBar,
  PBSegmentedControl,
  PBToggleButton,
} from '@/app/ui/developer/controls';
import { DevButtons } from '@/app/ui/developer/DevButtons';
import { SegmentedControl } from '@/app/ui/fields';
import { SelectionGroup } from '@/app/ui/selection';
import { GallerySection } from './GallerySection';

const TABS = ['Day', 'Week', 'Month'];

export function FrameworkPage() {
  const [tab, setTab] = useState(1);
  const [chips, setChips] = useState(['Test']);

  return (
    <>
      <GallerySection title="PBNavBar, PBSegmentedControl, PBToggleButton">
        <PBNavBar title="Title" />
        <PBSegmentedControl items={TABS} selectedIndex={tab} onSelectionChange={setTab} />
        <SegmentedControl items={TABS} onSelectionChange={setTab} />
        <SelectionGroup
          singleSelection
          itemsDistribution="row"
          ItemComponent={PBToggleButton}
          data={['Control', 'Test']}
          getItemData={title => ({ title })}
          selectedValues={chips}
          onChangeSelection={setChips}
        />
      </GallerySection>
      <GallerySection title="ExpandableContent, HorizontalSeparator">
        <ExpandableContent title="Unfolds" content="What was folded" />
        <HorizontalSeparator style={{ marginVertical: 8 }} />
      </GallerySection>
      <DevButtons buttons={[{ title: 'A screen’s own', onPress: () => {} }]} />
    </>
  );
}
