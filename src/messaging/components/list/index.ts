export { ImKitList } from './ImKitList';
export { ImKitListItem } from './ImKitListItem';
