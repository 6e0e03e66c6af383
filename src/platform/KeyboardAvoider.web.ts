/** The keyboard makes the browser's page smaller; see index.html. */
export { View as KeyboardAvoider } from 'react-native';
