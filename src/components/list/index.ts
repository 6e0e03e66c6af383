export { Brief, type BriefProps } from './Brief';
export { List, type ListProps } from './List';
export { ListItem, type ListItemProps } from './ListItem';
export { listStyles, type ListStyles } from './styles';
