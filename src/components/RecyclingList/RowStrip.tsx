import { use, useLayoutEffect, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { RowStates } from './rowState';

interface RowStripProps extends Omit<ScrollViewProps, 'horizontal' | 'onScroll'> {
  /** The row that it belongs to. */
  owner: string | number;
}

/** Scrolls sideways in a row of a `RecyclingList`, which finds it again where the person left it. */
export function RowStrip({ owner, ...strip }: RowStripProps) {
  const states = use(RowStates);
  const view = useRef<ScrollView>(null);
  const place = `strip/${owner}`;
  useLayoutEffect(() => {
    const x = states?.get(place) as number | undefined;
    if (x) view.current?.scrollTo({ x, animated: false });
  }, [states, place]);
  return (
    <ScrollView
      {...strip}
      key={place}
      ref={view}
      horizontal
      showsHorizontalScrollIndicator={false}
      onScroll={({ nativeEvent }) => states?.set(place, nativeEvent.contentOffset.x)}
    />
  );
}
