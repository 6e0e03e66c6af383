/** `imKit`: the widgets that only messaging has. */
export { Badge, type BadgeProps } from './Badge';
export { ImKitNavbar } from './ImKitNavbar';
export { TabButton, type TabButtonProps } from './TabButton';
export { AtActivityIndicator } from './loading/AtActivityIndicator';
export { AntResult } from './result/AntResult';
export {
  AtModal,
  AtModalAction,
  AtModalContent,
  AtModalHeader,
  ModalButton,
  Popup,
} from './overlay';
export { AtSearchBar } from './AtSearchBar';
export { ImKitList, ImKitListItem } from './list';
