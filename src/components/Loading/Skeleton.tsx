import { LinearGradient } from 'expo-linear-gradient';
import { createContext, use, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getUsedWidthRatio, unit2x, windowH, windowW } from '@/theme';
import { Endless } from './Endless';

const factor = (windowW() * getUsedWidthRatio()) / 360;
/** The same factor for what must never shrink below its design. */
export const ratio = Math.max(1, factor);
export const BASE_HEIGHT = 24;

interface Look {
  width: number;
  /** The colour of the shapes, */
  backgroundColor: string;
  /** and of the light that passes over them. */
  foregroundColor: string;
  /** Seconds that it takes. */
  speed: number;
}

const usual = { width: unit2x(360), backgroundColor: '#f3f3f3', foregroundColor: '#dbdbdb', speed: 1 };
const LookContext = createContext<Look>(usual);

/** Shows where things will stand while they load. Holds `ScaleRect` and `ScaleCircle`. */
export const Skeleton = ({
  height = windowH(),
  children,
  ...look
}: Partial<Look> & { height?: number; children: ReactNode }) => {
  const page = { ...usual, ...look };
  return (
    <LookContext value={page}>
      <View aria-hidden style={[styles.page, { width: page.width, height }]}>
        {children}
      </View>
    </LookContext>
  );
};

interface RectProps {
  x: number;
  y: number;
  width: number;
  height: number;
  rx?: number;
  ry?: number;
}

/** A rectangle of a skeleton, in points of the 360-wide design. */
export function ScaleRect({ x, y, width, height, rx = 0, ry = rx }: RectProps) {
  const page = use(LookContext);
  return (
    <View
      style={{
        position: 'absolute',
        left: x * factor,
        top: y * factor,
        width: width * factor,
        height: height * factor,
        borderRadius: Math.max(rx, ry) * factor,
        overflow: 'hidden',
        backgroundColor: page.backgroundColor,
      }}
    >
      {/* As wide as the page and set back to its edge, so that one light seems to pass over all shapes. */}
      <Endless
        property="translateX"
        from={-page.width}
        to={page.width}
        duration={page.speed * 1000}
        style={[styles.light, { left: -x * factor, width: page.width }]}
      >
        <LinearGradient
          colors={[page.backgroundColor, page.foregroundColor, page.backgroundColor]}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={StyleSheet.absoluteFill}
        />
      </Endless>
    </View>
  );
}

export const ScaleCircle = ({ cx, cy, r }: { cx: number; cy: number; r: number }) => (
  <ScaleRect x={cx - r} y={cy - r} width={2 * r} height={2 * r} rx={r} />
);

const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  light: { position: 'absolute', top: 0, bottom: 0 },
});
