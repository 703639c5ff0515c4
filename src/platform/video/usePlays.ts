import { useEffect, useState } from 'react';
import { appState } from '../appState';
import type { VideoViewProps } from './contract';

const isInFront = () => appState.current() !== 'background';

/** Whether a video plays right now. */
export function usePlays({
  paused = false,
  playInBackground = false,
}: Pick<VideoViewProps, 'paused' | 'playInBackground'>) {
  const [inFront, setInFront] = useState(isInFront);
  useEffect(() => appState.onChange(() => setInFront(isInFront())), []);
  return !paused && (inFront || playInBackground);
}
