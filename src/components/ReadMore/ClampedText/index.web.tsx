/*
 * Compares the text's full size with its visible box to report whether it is cut.
 */
import { useLayoutEffect, useRef } from 'react';
import { Text } from 'react-native';
import type { ClampedTextProps } from './contract';

export function ClampedText({ onCut, ...props }: ClampedTextProps) {
  const text = useRef<Text>(null);
  function measure() {
    const box = text.current;
    if (!props.numberOfLines || !(box instanceof HTMLElement)) return;
    // One pixel of extra height doesn't count: 41 against 40 is whole, 42 is cut.
    onCut(box.scrollHeight > box.clientHeight + 1 || box.scrollWidth > box.clientWidth);
  }
  useLayoutEffect(measure);
  return <Text {...props} ref={text} onLayout={measure} />;
}
