import type { ImageStyle, StyleProp, ViewProps } from 'react-native';
import type { PackagedImage } from '@/theme/images';

export interface RemoteImage {
  uri: string;
  priority?: 'low' | 'normal' | 'high';
  /** "web": the picture may change behind its address. */
  cache?: 'web';
}

export type ImageSource = PackagedImage | RemoteImage;

export interface CachedImageProps extends Omit<ViewProps, 'style' | 'children'> {
  source: ImageSource | null | undefined;
  style?: StyleProp<ImageStyle>;
  contentFit?: 'cover' | 'contain' | 'fill';
  onLoad?: () => void;
  onError?: () => void;
  /** After either of the two. */
  onLoadEnd?: () => void;
}
