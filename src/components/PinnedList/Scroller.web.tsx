import { cloneElement } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import type { ScrollerProps } from './contract';

// React Native has no type for what only browsers can do.
const stuck = { position: 'sticky', top: 0, zIndex: 1 } as unknown as ViewStyle;

/** A browser pins a view by its style alone. Only the last one, or the taller ones before it would show below. */
export const Scroller = ({ above, pinned, children, ...props }: ScrollerProps) => (
  <ScrollView {...props}>
    {above.map((view, place) =>
      place === pinned.at(-1) ? cloneElement(view, { style: [view.props.style, stuck] }) : view,
    )}
    {children}
  </ScrollView>
);
