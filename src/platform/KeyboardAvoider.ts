export { KeyboardAvoidingView as KeyboardAvoider } from 'react-native';
