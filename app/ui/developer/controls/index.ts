export { ExpandableContent } from './ExpandableContent';
export { HorizontalSeparator } from './HorizontalSeparator';
export { PBNavBar } from './PBNavBar';
export { PBSegmentedControl } from './PBSegmentedControl';
export { PBToggleButton } from './PBToggleButton';
