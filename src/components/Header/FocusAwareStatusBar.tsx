import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarProps } from 'react-native';

/** A phone's status bar looks as whoever was drawn last wants it: so each screen speaks again when it comes back. */
export const FocusAwareStatusBar = (props: StatusBarProps) =>
  // oxlint-disable-next-line phone/own-status-bar -- everybody else takes it from here
  useIsFocused() && <StatusBar {...props} />;
