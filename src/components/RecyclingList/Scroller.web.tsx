import { cloneElement } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import type { ScrollerProps } from './contract';

// React Native has no type for what only browsers can do.
const stuck = { position: 'sticky', top: 0, zIndex: 1 } as unknown as ViewStyle;

/**
 * Milliseconds between two reports. Without a number the view reports only where scrolling begins and ends, and
 * the list draws no row in between. A report in every frame leaves a slow phone no time to draw them.
 */
const EVERY_OTHER_FRAME = 25;

/** A browser pins a view by its style alone. Only the last one, or the taller ones before it would show below. */
export const Scroller = ({ above, pinned, children, ...props }: ScrollerProps) => (
  <ScrollView scrollEventThrottle={EVERY_OTHER_FRAME} {...props}>
    {above.map((view, place) =>
      place === pinned.at(-1) ? cloneElement(view, { style: [view.props.style, stuck] }) : view,
    )}
    {children}
  </ScrollView>
);
