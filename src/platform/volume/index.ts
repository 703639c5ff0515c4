/*
 * Passes on the bare volume of each system event; the returned function removes that subscription.
 */
import { addVolumeListener } from 'react-native-volume-manager';
import type { OnVolumeChange } from './contract';

export const onVolumeChange: OnVolumeChange = (listener) => {
  const subscription = addVolumeListener(({ volume }) => listener(volume));
  return () => subscription.remove();
};
