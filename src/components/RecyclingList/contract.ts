/*
 * What each platform's scroller is given: `pinned` holds places within `above`.
 */
import type { ReactElement, Ref } from 'react';
import type { ScrollView, ScrollViewProps, ViewProps } from 'react-native';

export interface ScrollerProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  above: readonly ReactElement<ViewProps>[];
  pinned: readonly number[];
}
