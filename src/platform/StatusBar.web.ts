export { StatusBar } from 'react-native';

export const isUnderStatusBar = false;

/**
 * Whatever a page usually leaves free, here it is nothing.
 */
export const useTopInset = (_usual: number) => 0;
