import { Fragment, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OpacityAnimator } from '@/components/Animation';
import { color, layout } from '@/theme';

interface UnderFadeProps {
  /** With another one the children are made anew. */
  id: string | undefined;
  /** Of each of the two halves. */
  duration: number;
  children: ReactNode;
}

/** Goes to black, exchanges its children, and clears again. The first children come without a fade. */
export function UnderFade({ id, duration, children }: UnderFadeProps) {
  const [shown, setShown] = useState({ id, children });
  const isChanging = shown.id !== id;
  if (!isChanging && shown.children !== children) setShown({ id, children });

  const change = useEffectEvent(() => setShown({ id, children }));
  useEffect(() => {
    if (!isChanging) return undefined;
    const timer = setTimeout(() => change(), duration);
    return () => clearTimeout(timer);
  }, [isChanging, duration]);

  return (
    <View style={layout.flex}>
      <Fragment key={shown.id}>{shown.children}</Fragment>
      <View style={styles.layer}>
        <OpacityAnimator isVisible={isChanging} duration={duration} style={styles.black} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  black: { flex: 1, backgroundColor: color.black },
});
