/*
 * Holds what the result sections share: text and button styles, the pill-shaped title, the joined
 * name of a type with its concerns, and the percentage bar. The bar has no state; its caller
 * switches it from empty to filled through onPlayAnimation.
 */
import { StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';

export const sectionStyles = StyleSheet.create({
  section: { alignItems: 'center', gap: unit2x(16), paddingHorizontal: unit2x(15) },
  title: { ...font.baseB40, lineHeight: unit2x(28), color: color.gray_900, textAlign: 'center' },
  text: { ...font.baseR28, lineHeight: unit2x(22), color: color.gray_700, textAlign: 'center' },
  button: { height: unit2x(46), paddingHorizontal: unit2x(28) },
});

export const ResultItemTitle = ({ title }: { title: string }) => (
  <View style={styles.pill}>
    <Text role="heading" style={styles.name}>
      {title}
    </Text>
  </View>
);

/** A type's name with its concerns, if it has any. */
export const withConcerns = (name: string, concerns: string) =>
  [name, concerns && t('skinMatching/result/concernType', concerns)].filter(Boolean).join(' - ');

interface BarProps {
  /** In per cent. A score may be above 100, but no bar is longer than its track. */
  share: number;
  graphColor: string;
  /**
   * Turning this on mounts the fill, and mounting is what starts its growth.
   */
  onPlayAnimation: boolean;
  /**
   * The edge that the fill grows from and the label stands at.
   */
  side?: 'left' | 'right';
  /**
   * In per cent from the left edge, whichever side the fill starts from.
   */
  averageValue?: number;
}

export function Bar({ share, graphColor, onPlayAnimation, side = 'left', averageValue }: BarProps) {
  // Only the drawn width is held between 0 and 100. A share of 130 fills the track and is still
  // labelled 130%.
  const width = `${Math.min(100, Math.max(0, share))}%` as const;
  // Filling in both directions holds the width at 0% during the 100 ms delay and at its final
  // value after the end. Without it the bar would show at its natural width before or after the
  // run.
  const growing = {
    animationName: { from: { width: '0%' }, to: { width } },
    animationDelay: 100,
    animationDuration: 1000,
    animationFillMode: 'both',
  } as const;
  // The average is compared with undefined, so an average of 0 still gets its mark.
  return (
    <View style={styles.track}>
      {onPlayAnimation && (
        <Animated.View style={[styles.fill, { [side]: 0, backgroundColor: graphColor }, growing]} />
      )}
      {averageValue !== undefined && <View style={[styles.averageValue, { left: `${averageValue}%` }]} />}
      <Text style={[styles.share, { textAlign: side }]}>{`${onPlayAnimation ? Math.round(share) : 0}%`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    ...layout.center,
    height: unit2x(34),
    paddingHorizontal: unit2x(18),
    borderRadius: unit2x(17),
    borderWidth: 1.5,
    borderColor: color.gray_900,
  },
  name: { ...font.baseB28, color: color.gray_900 },
  track: {
    justifyContent: 'center',
    height: unit2x(24),
    borderRadius: unit2x(12),
    overflow: 'hidden',
    backgroundColor: color.gray_90,
  },
  fill: { position: 'absolute', height: '100%', borderRadius: unit2x(12) },
  averageValue: { position: 'absolute', width: 2, height: '100%', backgroundColor: color.gray_800 },
  share: { ...font.baseB24, paddingHorizontal: unit2x(10), color: color.white },
});
