import { useRef } from 'react';
import type { View } from 'react-native';
import { setPosition } from '@/store/hooks/positions';

const SETTLE = 500;

/** Spread on a view: it tells guides where it stands, once the list around it has settled. */
export function usePublishedPosition(name: string) {
  const ref = useRef<View>(null);
  const publish = () => ref.current?.measure((_x, _y, _width, _height, x, y) => setPosition(name, { x, y }));
  return { ref, collapsable: false, onLayout: () => void setTimeout(publish, SETTLE) };
}
