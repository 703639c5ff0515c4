/*
 * `above` comes first, so the places in `pinned` are also the ScrollView's child indices.
 */
import { ScrollView } from 'react-native';
import type { ScrollerProps } from './contract';

export const Scroller = ({ above, pinned, children, ...props }: ScrollerProps) => (
  <ScrollView {...props} stickyHeaderIndices={[...pinned]}>
    {above}
    {children}
  </ScrollView>
);
