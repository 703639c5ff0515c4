/*
 * Draws a share of a circle as an SVG stroke, with children laid over its middle. The filled part
 * is a single dash on a full circle, and a pie is the same ring with a stroke as wide as half its
 * size.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

interface PieProps {
  /** Across, in points. */
  size: number;
  /** How much is filled, from 0 to 1, clockwise from the top. */
  share: number;
  color: string;
  trackColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Stands in the middle. */
  children?: ReactNode;
}

interface RingProps extends PieProps {
  thickness: number;
  isRounded?: boolean;
}

export function Ring({
  size,
  share,
  color,
  trackColor,
  thickness,
  isRounded = false,
  style,
  children,
}: RingProps) {
  const middle = size / 2;
  // A stroke lies half on each side of its path, so the radius gives up half the thickness to stay
  // within `size`.
  const circle = { cx: middle, cy: middle, r: middle - thickness / 2, strokeWidth: thickness, fill: 'none' };
  // With size 100 and thickness 10, r is 45 and this about 283, so a share of 0.25 draws a dash of
  // about 71. At 0 no circle is drawn, as round ends could still leave a dot.
  const around = 2 * Math.PI * circle.r;
  return (
    <View style={[styles.frame, { width: size, height: size }, style]}>
      <View style={styles.drawing}>
        <Svg width={size} height={size}>
          {trackColor && <Circle {...circle} stroke={trackColor} />}
          {share > 0 && (
            <Circle
              {...circle}
              stroke={color}
              strokeLinecap={isRounded ? 'round' : 'butt'}
              strokeDasharray={[around * Math.min(share, 1), around]}
            />
          )}
        </Svg>
      </View>
      {children}
    </View>
  );
}

/** A ring so thick that it has no hole. */
export const Pie = (props: PieProps) => <Ring {...props} thickness={props.size / 2} />;

/**
 * A circle's stroke starts at the right; the quarter turn back moves that to the top. The children
 * stay upright, being outside the turned view.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  drawing: { ...StyleSheet.absoluteFill, transform: [{ rotate: '-90deg' }] },
});
