import 'react-native-gesture-handler';

/** The view in which gestures are felt; it lies around the whole app. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
