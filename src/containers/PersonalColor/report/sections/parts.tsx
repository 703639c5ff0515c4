/*
 * Building blocks that the report's sections share: headings, lead texts and links. `SIDE` gives
 * the texts one common margin, which other sections also use to line up their own content. `Exit`
 * spreads the caller's props before its own `onPress`, so a caller may replace the role or the hit
 * area but can't bypass the debounce.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, type PressableProps } from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { debounceLongTime } from '@/store/utils/debounce';
import { c, color, font, getHitslop, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** Left and right of the sections' texts. */
export const SIDE = unit2x(30);

/** `accent`, usually the colour's name, comes first and in pink. */
export const Title = ({ accent, children }: { accent?: string; children: ReactNode }) => (
  <Text role="heading" style={styles.title}>
    <Text style={c.primary_pink}>{accent}</Text>
    {children}
  </Text>
);

/**
 * Takes a plain string, unlike `Title`, whose children may be any node.
 */
export const Lead = ({ children }: { children: string }) => <Text style={styles.lead}>{children}</Text>;

/** Leads out of the report, once however fast it is tapped. */
export const Exit = ({ onPress, ...props }: Omit<PressableProps, 'onPress'> & { onPress: () => void }) => (
  <Pressable
    role="link"
    hitSlop={getHitslop(10, 10, 10, 10)}
    {...props}
    onPress={useDebouncedPress(() => onPress(), debounceLongTime())}
  />
);

/**
 * The press goes through `Exit`, so callers pass a bare handler and needn't debounce it again.
 */
export const NavigationButton = ({ buttonText, onClick }: { buttonText: string; onClick: () => void }) => (
  <Exit onPress={onClick} style={styles.button}>
    <Text style={styles.label}>{buttonText}</Text>
    <Image source={images.ic_8_next_dark} style={styles.arrow} />
  </Exit>
);

/**
 * Title and lead carry the side margins themselves, so a section that holds them needs no
 * horizontal padding. Adding some would indent them twice.
 */
const styles = StyleSheet.create({
  title: { ...font.baseB40, marginHorizontal: SIDE, lineHeight: unit2x(28), color: color.black3 },
  lead: {
    ...font.baseR28,
    marginHorizontal: SIDE,
    marginTop: unit2x(8),
    lineHeight: unit2x(21),
    color: color.gray_700,
  },
  button: {
    ...layout.flexRow,
    justifyContent: 'center',
    alignSelf: 'center',
    gap: unit2x(3),
    width: unit2x(300),
    height: unit2x(48),
    borderRadius: unit2x(8),
    backgroundColor: color.primary_pink,
  },
  label: { ...font.baseB30, color: color.white },
  arrow: { width: unit2x(9), height: unit2x(9) },
});
