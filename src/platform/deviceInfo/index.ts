/*
 * Passes each question on to the native device library at the moment it is asked; nothing is kept
 * here.
 */
import { Platform } from 'react-native';
import * as Info from 'react-native-device-info';
import type { DeviceInfo } from './contract';

export const deviceInfo: DeviceInfo = {
  id: () => Info.getUniqueId(),
  model: () => Info.getModel(),
  osVersion: () => Info.getSystemVersion(),
  // React Native types the version as a number or a string; on Android it is the API level.
  apiLevel: () => Number(Platform.Version),
  ipAddress: () => Info.getIpAddress(),
  totalMemory: () => Info.getTotalMemory(),
  usedMemory: () => Info.getUsedMemory(),
  isEmulator: () => Info.isEmulatorSync(),
};
