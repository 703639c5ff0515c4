import type { View } from 'react-native';

/**
 * Saves what a view shows as a JPEG file and gives its address; rejects when it can't. The view needs
 * `collapsable={false}`. To capture one unseen, move its parent off the screen.
 */
export type CaptureView = (view: View | null, options?: { quality?: number }) => Promise<string>;
