import { View } from 'react-native';

/** What is left after a change of the language: screens opened from here on have the new texts. */
export const EmptyScreen = () => <View />;
