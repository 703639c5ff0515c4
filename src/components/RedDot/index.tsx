/*
 * Draws the marks that tell of something new, either a bare dot or an icon with a mark laid over
 * it. `RedDot`, `IconWithRedDot` and `IconWithNewRedDot` read a value that the phone remembers
 * under a name, while `IconWithServerRedDot` reads the server's flag. The icons decide on their
 * mark and leave the layout to `MarkedIcon`. Nothing here clears a mark: that takes the second
 * value of the hooks, which are exported too.
 */
import { Image, StyleSheet, View } from 'react-native';
import { unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { useRedDot } from './useRedDot';
import { useServerRedDot } from './useServerRedDot';

export { redDotNames } from './names';
export { useCommonCodeRedDot } from './useCommonCodeRedDot';
export { useRedDot, useServerRedDot };

type RedDotProps = { name: string; defaultValue?: unknown; visibleChecker?: (value: unknown) => unknown };

export function RedDot({ name, defaultValue = true, visibleChecker = (value) => value }: RedDotProps) {
  const [value] = useRedDot(name, defaultValue);
  // With nothing stored the value is `defaultValue`, so the dot shows until something falsy such
  // as false or 0 is stored.
  return visibleChecker(value) ? <Image source={images.icon_red_dot} style={styles.redDot} /> : null;
}

type IconProps = { source: PackagedImage | undefined; redDotTarget: string };

/** An icon with a dot while something about it is new. */
export function IconWithRedDot({
  source,
  redDotTarget,
  defaultValue = true,
}: IconProps & { defaultValue?: boolean }) {
  const [value] = useRedDot<unknown>(redDotTarget, defaultValue);
  return <MarkedIcon source={source} mark={value ? <View style={styles.dot} /> : null} />;
}

export function IconWithServerRedDot({ source, redDotTarget }: IconProps) {
  const [flag] = useServerRedDot(redDotTarget);
  // The flag is a string and '0' would be truthy, hence the comparison. A name without a server
  // entry reads as '0'.
  return <MarkedIcon source={source} mark={flag === '1' ? <View style={styles.dot} /> : null} />;
}

export function IconWithNewRedDot({
  source,
  redDotTarget,
  defaultValue = true,
}: IconProps & { defaultValue?: boolean }) {
  const [value] = useRedDot<unknown>(redDotTarget, defaultValue);
  return (
    <MarkedIcon source={source} mark={value ? <Image source={images.gnb_new} style={styles.new} /> : null} />
  );
}

/**
 * The mark follows the image, so it is painted above it, and its absolute position counts from the
 * icon's box.
 */
function MarkedIcon({ source, mark }: { source: PackagedImage | undefined; mark: React.ReactNode }) {
  return (
    <View style={styles.icon}>
      <Image source={source} style={styles.icon} />
      {mark}
    </View>
  );
}

const styles = StyleSheet.create({
  redDot: { width: unit2x(5), height: unit2x(5) },
  icon: { width: unit2x(24), height: unit2x(24) },
  dot: {
    position: 'absolute',
    top: unit2x(-4),
    right: unit2x(-6),
    width: unit2x(5.5),
    height: unit2x(5.5),
    borderRadius: unit2x(3),
    backgroundColor: '#f917f9',
  },
  new: { position: 'absolute', top: 0, right: unit2x(-7), width: unit2x(14), height: unit2x(14) },
});
