import type { ViewStyle } from 'react-native';

/** For a view in which others wait beside the window: nothing may bring them into sight. Phones never do. */
export const unscrollable: ViewStyle = {};
