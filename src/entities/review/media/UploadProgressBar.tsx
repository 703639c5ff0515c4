/*
 * Shows a bar that fills over `endTime` and reports its end through `onChangeConvert`, either when
 * the timed run completes with `autoFinish` or when `isFinished` turns true.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { t } from '@/store/texts';
import { color, unit2x } from '@/theme';

interface UploadProgressBarProps {
  /** Runs to the end by itself; otherwise it stops at 95 % until `isFinished`. */
  autoFinish?: boolean;
  isFinished?: boolean;
  /** Milliseconds. */
  endTime: number;
  onChangeConvert: () => void;
}

export function UploadProgressBar({
  autoFinish,
  isFinished,
  endTime,
  onChangeConvert,
}: UploadProgressBarProps) {
  const [progress] = useState(() => new Animated.Value(0));
  // Effect events read the latest props without being dependencies, so a new callback or `endTime`
  // doesn't restart the bar.
  const finish = useEffectEvent(onChangeConvert);
  // The width is a layout property, which the native driver can't animate. `finished` is false for
  // a run that was stopped, so unmounting reports nothing.
  const handleSetAnimationValue = useEffectEvent(() =>
    Animated.timing(progress, {
      toValue: autoFinish ? 1 : 0.95,
      duration: endTime,
      useNativeDriver: false,
    }).start(({ finished }) => finished && autoFinish && finish()),
  );

  useEffect(() => {
    handleSetAnimationValue();
    return () => progress.stopAnimation();
  }, [progress]);
  useEffect(() => {
    if (!isFinished) return;
    // Setting the value also stops the timed run, so the bar doesn't slide back.
    progress.setValue(1);
    finish();
  }, [isFinished, progress]);

  const width = progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View role="progressbar" aria-label={t('review/video/converting')} style={styles.track}>
      <Animated.View style={[styles.fill, { width }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: unit2x(4),
    backgroundColor: color.gray_100,
  },
  fill: { height: '100%', backgroundColor: color.primary_pink },
});
