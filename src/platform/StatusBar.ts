export { StatusBar } from 'react-native';

/** Whether the top of a page lies under the system's own bar. */
export const isUnderStatusBar = true;
