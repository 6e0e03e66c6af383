export { ChatDetail } from './ChatDetail';
export { ImInputItem as InputItem } from './ImInputItem';
