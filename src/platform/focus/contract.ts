import type { BlurEvent, View, ViewProps } from 'react-native';

/**
 * Brings the focus of a keyboard or a screen reader into a layer that has opened above the rest. Returns the
 * function that gives it back to where it came from.
 */
export type HoldFocus = (layer: View) => () => void;

/** Whether the focus came to something by a key: it may lie out of sight, where nobody could have pressed it. */
export type CameByKey = (target: unknown) => boolean;

/** Whether the focus goes on to something else inside the view that hears of the loss. */
export type StaysInside = (event: BlurEvent) => boolean;

/**
 * The properties of a view that lies out of sight or under something else at times, where no finger reaches it:
 * then it isn't read out either, and no key leads there.
 */
export type OutOfReach = (isOut: boolean) => Pick<ViewProps, 'aria-hidden'>;

/** Tells whether a screen reader is on, now and whenever that changes. A browser doesn't know. */
export type FollowScreenReader = (tell: (isOn: boolean) => void) => () => void;
