import { Pressable, type PressableProps } from 'react-native';

/**
 * For fingers only: a backdrop, or more room around a control. Screen readers and the keyboard pass through it
 * to its children, so a named control nearby must do the same.
 */
export const TouchArea = (props: PressableProps) => (
  <Pressable role="none" accessible={false} tabIndex={-1} {...props} />
);
