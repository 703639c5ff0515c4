import '@/platform/gestures';
import { registerRootComponent } from 'expo';
import { AppRegistry, LogBox } from 'react-native';
import { withUpdates } from '@/platform/updates';
import { MainApp } from './App';
import { initSystem } from './initSystem';
import './device';
import './texts';

/** Whether a page that the app shows has led its frame back to the app. It would show that page again, and so on. */
const isInsideItself = Boolean(window.parent) && window.parent !== window;

if (isInsideItself) document.body.replaceChildren();
else {
  LogBox.ignoreAllLogs();
  void initSystem();

  const Root = withUpdates(MainApp);
  AppRegistry.registerComponent('Quorvel', () => Root);
  // Expo's own host, and the browser, start it as "main".
  registerRootComponent(Root);
}
