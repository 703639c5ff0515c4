/*
 * A tooltip with one line of text and a cross that closes it. It keeps no state: the parent
 * decides whether it is there and takes it away in onClose.
 */
import type { ComponentProps } from 'react';
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { Tooltip } from '@/components/Tooltip';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

type HintProps = Omit<ComponentProps<typeof Tooltip>, 'children'> & { textKey: string; onClose: () => void };

/**
 * Placement props go on to Tooltip as they came. ignoreTouch and bubbleStyle stand after the
 * spread, so a caller can't override them.
 */
export const Hint = ({ textKey, onClose, ...place }: HintProps) => (
  <Tooltip {...place} ignoreTouch={false} bubbleStyle={styles.bubble}>
    <Text numberOfLines={1} style={styles.text}>
      {t(textKey)}
    </Text>
    <Pressable
      role="button"
      aria-label={t('myShopping/tooltip/close')}
      hitSlop={layout.largeHitSlop}
      onPress={onClose}
    >
      <Image source={images.button_12_bt_12_delete} tintColor={color.white} style={styles.cross} />
    </Pressable>
  </Tooltip>
);

const styles = StyleSheet.create({
  bubble: { flexDirection: 'row', columnGap: unit2x(6) },
  text: { ...font.baseB24, lineHeight: unit2x(16), color: color.white },
  cross: { width: unit2x(12), height: unit2x(12) },
});
