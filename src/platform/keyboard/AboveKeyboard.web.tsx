// A browser brings the field into view by itself.
export { View as AboveKeyboard } from 'react-native';
