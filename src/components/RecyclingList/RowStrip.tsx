import { use, useLayoutEffect, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { RowStates } from './rowState';

interface RowStripProps extends Omit<ScrollViewProps, 'horizontal' | 'onScroll'> {
  /** The row that it belongs to. */
  owner: string | number;
}

function Strip({ owner, ...strip }: RowStripProps) {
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
      ref={view}
      horizontal
      showsHorizontalScrollIndicator={false}
      onScroll={({ nativeEvent }) => {
        // A browser tells the end of a swipe late: a strip that has gone by then stands at 0.
        if (view.current) states?.set(place, nativeEvent.contentOffset.x);
      }}
    />
  );
}

/** Scrolls sideways in a row of a `RecyclingList`, which finds it again where the person left it. */
export const RowStrip = (props: RowStripProps) => <Strip key={props.owner} {...props} />;
