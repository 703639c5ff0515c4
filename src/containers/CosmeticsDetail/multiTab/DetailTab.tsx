/*
 * Shows a cosmetic's description pictures in one scrolling column and lets the parent scroll it to
 * the top.
 */
import { useImperativeHandle, useRef } from 'react';
import { ScrollView } from 'react-native';
import { DynamicHeightImage } from '@/components/Pictures';
import type { SceneProps } from './scene';

/**
 * Each address is also its picture's key, so the list must hold no duplicates.
 */
export function DetailTab({ ref, uris, onScroll }: SceneProps & { uris: readonly string[] }) {
  const view = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({ scrollToTop: () => view.current?.scrollTo({ y: 0, animated: true }) }));
  return (
    <ScrollView ref={view} showsVerticalScrollIndicator={false} scrollEventThrottle={50} onScroll={onScroll}>
      {uris.map((uri) => (
        <DynamicHeightImage key={uri} uri={uri} additionalHeight={1} />
      ))}
    </ScrollView>
  );
}
