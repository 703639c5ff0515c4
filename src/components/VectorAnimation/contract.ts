import type { AnimationObject } from 'lottie-react-native';
import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type AnimationData = AnimationObject;

export interface VectorAnimationHandle {
  /** From the first frame. */
  play: () => void;
  /** Stops on the first frame. */
  reset: () => void;
}

export interface VectorAnimationProps {
  ref?: Ref<VectorAnimationHandle>;
  /** Animation data in the Lottie format, or its address. */
  source: AnimationData | { uri: string };
  /** Otherwise it waits on its first frame. */
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  resizeMode?: 'contain' | 'cover';
  /** It has played to its end, or was to play and can't be loaded: nobody waits for it in vain. */
  onAnimationFinish?: () => void;
  /** It has no size of its own, and takes no touches. */
  style?: StyleProp<ViewStyle>;
}
