/*
 * Collects the waiting and failure displays in one page: spinners, a loading window over a button,
 * a skeleton and error messages with or without a retry. The displays get fixed props, so nothing
 * is really loaded. One counter ties two of them together and shows that their retry buttons work.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import {
  BottomSpinner,
  CommonError,
  LoadingSpinner,
  LoadingWindow,
  ScaleCircle,
  ScaleRect,
  Skeleton,
} from '@/components/Loading';
import { Waiting } from '@/components/Page';
import { Page, Shelf } from '@/components/Shelf';
import { bg, c, font, unit2x } from '@/theme';

export const title = '기다림과 오류';

/**
 * The skeleton numbers fit together: a circle with centre 35 and radius 35 spans 0 to 70, the two
 * short bars start at 86, and the wide bar ends at 86 + 54 = 140, the number used for the height.
 */
export function Content() {
  // Raised by the failed `Waiting` and by the "badRequest" error, but displayed below the latter.
  // The first `Waiting` has an empty handler and leaves it alone.
  const [tries, setTries] = useState(0);
  return (
    <Page>
      <Shelf name="Waiting">
        <Waiting onRetry={() => {}} />
      </Shelf>
      <Shelf name="Waiting error">
        <Waiting error={new Error('no answer')} onRetry={() => setTries(tries + 1)} />
      </Shelf>
      <Shelf name="LoadingSpinner">
        <View style={styles.row}>
          <LoadingSpinner />
          <LoadingSpinner size="small" />
        </View>
      </Shelf>
      <Shelf name="LoadingWindow">
        <View style={[styles.window, bg.gray_10]}>
          <Pressable role="button">
            <Text style={[font.baseR28, c.black3]}>기다리는 동안에는 눌리지 않아요</Text>
          </Pressable>
          <LoadingWindow size="small" />
        </View>
      </Shelf>
      <Shelf name="BottomSpinner">
        <BottomSpinner />
      </Shelf>
      <Shelf name="Skeleton, ScaleRect, ScaleCircle">
        <Skeleton width={unit2x(330)} height={unit2x(140)}>
          <ScaleCircle cx={35} cy={35} r={35} />
          <ScaleRect x={86} y={12} width={160} height={16} rx={4} />
          <ScaleRect x={86} y={38} width={100} height={14} rx={4} />
          <ScaleRect x={0} y={86} width={330} height={54} rx={12} />
        </Skeleton>
      </Shelf>
      <Shelf name="CommonError">
        <CommonError error="badRequest" onRetry={() => setTries(tries + 1)} />
        <Text style={[font.baseR24, c.gray_400, styles.tries]}>{tries}번 다시 시도했어요</Text>
      </Shelf>
      <Shelf name="CommonError error=commerce">
        <CommonError error="commerce" />
      </Shelf>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: unit2x(24) },
  window: { height: unit2x(80), borderRadius: unit2x(12), alignItems: 'center', justifyContent: 'center' },
  tries: { textAlign: 'center', marginTop: unit2x(8) },
});
