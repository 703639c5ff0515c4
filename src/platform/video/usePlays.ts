import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { appState } from '../appState';
import type { VideoViewProps } from './contract';

/** Whether a video plays right now. On a hidden screen it never does. */
export function usePlays({
  paused = false,
  playInBackground = false,
  playWhenInactive = false,
}: Pick<VideoViewProps, 'paused' | 'playInBackground' | 'playWhenInactive'>) {
  const [state, setState] = useState(appState.current);
  useEffect(() => appState.onChange(setState), []);
  const inFront = state === 'inactive' ? playWhenInactive : state !== 'background';
  return useIsFocused() && !paused && (inFront || playInBackground);
}
