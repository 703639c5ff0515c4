/*
 * Draws the dark top of the matching tab: a bar with the logo and the toggle, the shortcut
 * carousel, and the rounded upper edge of the white sheet that follows. The one state here is
 * whether the user has opened the carousel. Without a result it is expanded regardless, and the
 * toggle is not drawn.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useThrottled } from '@/store/hooks/useThrottled';
import { t } from '@/store/texts';
import { color, getStatusBarHeight, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { MatchingKind } from '../structure';
import { ShortcutCarousel } from './ShortcutCarousel';

interface HeaderProps {
  data: readonly MatchingKind[];
  /** Who has no result yet is invited in full, and can't fold the invitations away. */
  hasNoResult: boolean;
  /**
   * Handed on to the carousel, where a film plays only while this is true.
   */
  inViewPort: boolean;
}

export function Header({ data, hasNoResult, inViewPort }: HeaderProps) {
  // Stays false while there is no result, so once `hasNoResult` turns false the carousel folds and
  // the toggle appears.
  const [isOpened, setOpened] = useState(false);
  // At most one turn in 500 ms, which leaves the carousel's 200 ms animation time to finish before
  // the next.
  const toggle = useThrottled(() => setOpened((was) => !was), 500);
  return (
    <View style={styles.header}>
      <View style={styles.ground} />
      <View style={styles.bar}>
        <Image source={images.light_quorvel} style={styles.logo} />
        {!hasNoResult && (
          <Pressable
            role="button"
            aria-label={t('matching/toggle')}
            aria-expanded={isOpened}
            hitSlop={layout.hitSlop}
            onPress={() => toggle()}
          >
            <Image source={images.rotation_1} style={[styles.toggle, isOpened && styles.folds]} />
          </Pressable>
        )}
      </View>
      <ShortcutCarousel
        data={data}
        expand={hasNoResult || isOpened}
        inViewPort={inViewPort}
        defaultExpand={hasNoResult}
      />
      <View style={styles.sheet} />
    </View>
  );
}

/**
 * `ground` is drawn first and `sheet` last, so the dark colour shows through at the sheet's
 * rounded corners.
 */
const styles = StyleSheet.create({
  header: { paddingTop: getStatusBarHeight(), overflow: 'hidden' },
  // Only as far as the sheet's corners: at its lower edge the ground would show as a line.
  ground: { ...StyleSheet.absoluteFill, bottom: unit2x(4), backgroundColor: color.black3 },
  bar: {
    ...layout.flexRow,
    justifyContent: 'space-between',
    height: unit2x(60),
    marginBottom: unit2x(6),
    paddingHorizontal: unit2x(15),
  },
  logo: { width: unit2x(106), height: unit2x(18) },
  toggle: { width: unit2x(34), height: unit2x(34) },
  folds: { transform: [{ rotate: '180deg' }] },
  sheet: {
    height: unit2x(26),
    marginTop: unit2x(20),
    borderTopLeftRadius: unit2x(22),
    borderTopRightRadius: unit2x(22),
    backgroundColor: color.white,
  },
});
