/** Android draws the keyboard over the app. */
export { AboveKeyboard as KeyboardAvoider } from './AboveKeyboard';
