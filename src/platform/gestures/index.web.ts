import '../browser/presses';

/** A browser feels gestures anywhere, so the library can wait for the first screen that has some. */
export { View as GestureRoot } from 'react-native';
