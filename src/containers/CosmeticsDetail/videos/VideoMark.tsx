/*
 * A pressable on/off mark for a video, drawn as one of two icons with optional content beside it.
 * It holds no state: isOn comes from the caller, and a press only calls onPress.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Like } from '@/components/Animation';
import { Icon } from '@/components/Pictures/Icon';
import { t } from '@/store/texts';
import { labelWithCount } from '@/store/utils/text';
import { getHitslop } from '@/theme';

/**
 * The first icon of each pair is for on, the second for off. The keys also end the text keys, as
 * in "cosmetics/video/scrap", so a new kind needs a text of that name too.
 */
const MARKS = {
  scrap: ['ic_24_scrap_on', 'ic_24_scrap_dark'],
  useful: ['ic_24_reaction_on_new', 'ic_24_reaction_dark'],
} as const;

interface VideoMarkProps {
  kind: keyof typeof MARKS;
  isOn: boolean;
  onPress: () => void;
  size: number;
  /** Of the empty mark, which is drawn for dark pages. */
  tintColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Shown by the children. */
  count?: number;
  children?: ReactNode;
}

export function VideoMark({ kind, count, isOn, onPress, size, tintColor, style, children }: VideoMarkProps) {
  const [on, off] = MARKS[kind];
  // The count reaches only the spoken label, and the tint only the off icon.
  return (
    <Pressable
      role="checkbox"
      aria-label={labelWithCount(t(`cosmetics/video/${kind}`), count)}
      aria-checked={isOn}
      hitSlop={getHitslop(8, 6, 8, 6)}
      onPress={onPress}
      style={style}
    >
      <Like
        isOn={isOn}
        onComponent={<Icon name={on} size={size} />}
        offComponent={<Icon name={off} size={size} tintColor={tintColor} />}
      />
      {children}
    </Pressable>
  );
}
