import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** Tells its content whether its screen is in front, so that a video can pause under another screen. */
export const Focusable = ({ render }: { render: (isFocused: boolean) => ReactNode }) =>
  render(useIsFocused());
