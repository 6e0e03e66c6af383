export { InputView, type InputViewProps } from './InputView';
