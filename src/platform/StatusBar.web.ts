export { StatusBar } from 'react-native';

export const isUnderStatusBar = false;
