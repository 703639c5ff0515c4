import type { ReactNode } from 'react';
import { Pressable, type PressableProps } from 'react-native';
import { labelWithCount } from '@/store/utils/text';
import { unit2x } from '@/theme';
import type { PackagedImage } from '@/theme/images';
import { CachedImage } from '../Pictures/CachedImage';
import { Like } from './Like';

interface ToggleMarkProps extends Pick<PressableProps, 'onPress' | 'hitSlop' | 'style'> {
  /** What a screen reader calls it, unless the children say so. */
  label?: string;
  /** Read out after the label, for children that show it. */
  count?: number;
  isOn: boolean;
  on: PackagedImage;
  off: PackagedImage;
  /** The pictures' side, in points of the design. */
  size: number;
  /** In rows that are used again: whose mark it is, so that it does not pop for the next item. */
  owner?: string | number;
  /** Beside the mark. */
  children?: ReactNode;
}

/** A heart, thumb or bookmark to press: a check box that pops when it turns on. */
export function ToggleMark({
  label,
  count,
  isOn,
  on,
  off,
  size,
  owner,
  children,
  ...press
}: ToggleMarkProps) {
  const square = { width: unit2x(size), height: unit2x(size) };
  return (
    <Pressable
      role="checkbox"
      aria-label={label && labelWithCount(label, count)}
      aria-checked={isOn}
      {...press}
    >
      <Like
        key={owner}
        isOn={isOn}
        onComponent={<CachedImage source={on} style={square} />}
        offComponent={<CachedImage source={off} style={square} />}
      />
      {children}
    </Pressable>
  );
}
