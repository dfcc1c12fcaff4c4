export { NAV_BAR_HEIGHT, NavBar } from './NavBar';
export { PageTitle } from './PageTitle';
export { ScrollLine } from './ScrollLine';
export { SheetNavBar } from './SheetNavBar';
