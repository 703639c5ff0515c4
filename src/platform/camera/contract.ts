import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Photo, PhotoEdit } from '../photos/edit';

export type Facing = 'front' | 'back';

export interface CameraHandle {
  /** An upright shot, not mirrored unless `edit` says so. Rejects before the camera is ready. */
  takePicture: (edit?: PhotoEdit) => Promise<Photo>;
}

/** The live picture, covering its box, without flash or sound. Ask for the permission CAMERA before showing it. */
export interface CameraProps {
  ref?: Ref<CameraHandle>;
  /** The front camera shows what a mirror would. */
  facing?: Facing;
  /** For shots that are only measured: some 1000 pixels wide, and taken in a fraction of the time. */
  hasSmallShots?: boolean;
  /** `isSample`: a drawn face stands in for a camera that the computer lacks. */
  onReady?: (camera: { isSample: boolean }) => void;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Lie over the picture. */
  children?: ReactNode;
}

/** What stands in front of a browser's camera, and what goes wrong with it. */
export interface CameraScene {
  /** Takes the drawn face even where there is a camera. */
  isSample: boolean;
  /** Each number is another face, always the same. */
  face: number;
  /** From 0, night, to 1. */
  light: number;
  /** Nobody is in the picture. */
  isAway: boolean;
  /** The phone is held sideways. */
  isLandscape: boolean;
  fails: 'start' | 'shot' | false;
}
