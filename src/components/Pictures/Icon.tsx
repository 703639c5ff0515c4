import { Image, type ImageProps } from 'react-native';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';

interface IconProps extends Pick<ImageProps, 'style' | 'tintColor' | 'resizeMode'> {
  name: keyof typeof images;
  /** Points of the design: a square's side, or width and height. */
  size: number | readonly [width: number, height: number];
  /** What the picture says. Without it screen readers pass it by. */
  label?: string;
}

/** A packaged picture in a size of the design. */
export function Icon({ name, size, label, style, ...look }: IconProps) {
  const [width, height] = typeof size === 'number' ? [size, size] : size;
  return (
    <Image
      source={images[name]}
      role={label ? 'img' : undefined}
      aria-label={label}
      {...look}
      style={[{ width: unit2x(width), height: unit2x(height) }, style]}
    />
  );
}
