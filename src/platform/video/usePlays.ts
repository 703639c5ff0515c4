import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { appState } from '../appState';
import type { VideoViewProps } from './contract';

const isInFront = () => appState.current() !== 'background';

/** Whether a video plays right now. On a hidden screen it never does. */
export function usePlays({
  paused = false,
  playInBackground = false,
}: Pick<VideoViewProps, 'paused' | 'playInBackground'>) {
  const [inFront, setInFront] = useState(isInFront);
  useEffect(() => appState.onChange(() => setInFront(isInFront())), []);
  return useIsFocused() && !paused && (inFront || playInBackground);
}
