export { ExpandableContent } from './ExpandableContent';
export { HorizontalSeparator } from './HorizontalSeparator';
export { PBIcons } from './PBIcons';
export { PBNavBar } from './PBNavBar';
export { PBSegmentedControl } from './PBSegmentedControl';
export { PBToggleButton } from './PBToggleButton';
export { SegmentedControl } from './SegmentedControl';
