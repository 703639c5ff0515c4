/*
 * Works out the offset between two views from their places on the screen, measuring again whenever
 * either is laid out.
 */
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { yieldFor } from '../utils/wait';
import type { Position } from './positions';

const SETTLE = 100;

const locate = (view: View) =>
  new Promise<Position>((resolve) => view.measure((_x, _y, _width, _height, x, y) => resolve({ x, y })));

/** How far one view stands from another, once both are laid out. Spread the two records on them. */
export function useRelativePosition() {
  const source = useRef<View>(null);
  const destination = useRef<View>(null);
  const [position, setPosition] = useState<Position>();

  async function measure() {
    await yieldFor(SETTLE);
    // Checked after the wait, during which a view may have gone.
    if (!source.current || !destination.current) return;
    const [from, to] = await Promise.all([locate(source.current), locate(destination.current)]);
    // From (20, 100) to (50, 340) gives (30, 240).
    const [x, y] = [to.x - from.x, to.y - from.y];
    // One missing or NaN coordinate spoils the sum, and the last good position stays.
    if (Number.isFinite(x + y)) setPosition({ x, y });
  }
  const onLayout = () => void measure();
  return { sourceProps: { ref: source, onLayout }, destProps: { ref: destination, onLayout }, position };
}
