export { InputItem, type InputItemProps } from './InputItem';
export { PlaceholderText } from './PlaceholderText';
export { SearchBar, type SearchBarProps } from './SearchBar';
export { SearchField } from './SearchField';
export { inputItemStyles, textAreaStyles } from './styles';
export { TextAreaItem, type TextAreaItemProps } from './TextAreaItem';
