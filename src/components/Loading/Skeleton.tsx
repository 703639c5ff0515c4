import { createContext, useContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { getUsedWidthRatio, unit2x, windowH, windowW } from '@/theme';
import { Endless } from './Endless';

const factor = (windowW() * getUsedWidthRatio()) / 360;
/** The same factor for what must never shrink below its design. */
export const ratio = Math.max(1, factor);
export const BASE_HEIGHT = 24;

const ShapeColor = createContext('#f3f3f3');

interface SkeletonProps {
  width?: number;
  height?: number;
  /** The colour of the shapes. */
  backgroundColor?: string;
  /** The light that passes over them; on a white page it shows on the shapes alone. */
  light?: string;
  children: ReactNode;
}

/** Shows where things will stand while they load. Holds `ScaleRect` and `ScaleCircle`. */
export const Skeleton = ({
  width = unit2x(360),
  height = windowH(),
  backgroundColor = '#f3f3f3',
  light = 'rgba(255, 255, 255, 0.7)',
  children,
}: SkeletonProps) => (
  <View aria-hidden style={[styles.page, { width, height }]}>
    <ShapeColor value={backgroundColor}>{children}</ShapeColor>
    <Endless property="translateX" from={-width} to={width} duration={1400} style={StyleSheet.absoluteFill}>
      <LinearGradient
        colors={['rgba(255, 255, 255, 0)', light, 'rgba(255, 255, 255, 0)']}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={StyleSheet.absoluteFill}
      />
    </Endless>
  </View>
);

interface RectProps {
  x: number;
  y: number;
  width: number;
  height: number;
  rx?: number;
  ry?: number;
}

/** A rectangle of a skeleton, in points of the 360-wide design. */
export const ScaleRect = ({ x, y, width, height, rx = 0, ry = rx }: RectProps) => (
  <View
    style={{
      position: 'absolute',
      left: x * factor,
      top: y * factor,
      width: width * factor,
      height: height * factor,
      borderRadius: Math.max(rx, ry) * factor,
      backgroundColor: useContext(ShapeColor),
    }}
  />
);

export const ScaleCircle = ({ cx, cy, r }: { cx: number; cy: number; r: number }) => (
  <ScaleRect x={cx - r} y={cy - r} width={2 * r} height={2 * r} rx={r} />
);

const styles = StyleSheet.create({ page: { overflow: 'hidden' } });
