import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { changeDimensions } from '@/theme';

/** Keeps the scaling in step with the window. */
export function DimensionUpdater() {
  const { width, height } = useWindowDimensions();
  useEffect(() => changeDimensions(width, height), [width, height]);
  return null;
}
