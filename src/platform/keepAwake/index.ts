/*
 * Hands the wish to the native module and swallows a rejection, so callers needn't wait or catch.
 */
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import type { KeepAwake } from './contract';

export const keepAwake: KeepAwake = (isOn) => {
  (isOn ? activateKeepAwakeAsync() : deactivateKeepAwake()).catch(() => {});
};
