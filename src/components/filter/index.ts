export { FilterMenu, type FilterMenuProps, type FilterReport } from './FilterMenu';
export { FilterSelectedBar, type FilterSelectedBarProps } from './FilterSelectedBar';
export { FilterSubMenuList, type FilterSubMenuListProps } from './FilterSubMenuList';
export { copyOf, type FilterMenuNode } from './filterTree';
export { clearTicks, tickEntry } from './ticks';
