export { AtModal } from './AtModal';
export { AtModalAction, AtModalContent, AtModalHeader, ModalButton } from './modalParts';
export { Popup } from './Popup';
