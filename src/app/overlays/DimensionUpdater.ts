import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { followWindow } from '@/theme';

/** Keeps the scaling in step with the window. */
export function DimensionUpdater() {
  const { width, height } = useWindowDimensions();
  useEffect(() => followWindow(width, height), [width, height]);
  return null;
}
