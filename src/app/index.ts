import '@/platform/gestures';
import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { withUpdates } from '@/platform/updates';
import { App } from './App';
import { initSystem } from './initSystem';
import './device';
import './texts';

LogBox.ignoreAllLogs();
void initSystem();
registerRootComponent(withUpdates(App));
