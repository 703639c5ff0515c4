import type { ReactNode, Ref } from 'react';
import type { FlatListProps, ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export interface SheetHandle {
  open: () => void;
  close: () => void;
}

export interface SheetProps<Item = unknown> {
  ref?: Ref<SheetHandle>;
  children?: ReactNode;
  /** What a screen reader calls the sheet. */
  'aria-label'?: string;
  /** Stay in place above and below the body, which scrolls. */
  HeaderComponent?: ReactNode;
  FooterComponent?: ReactNode;
  /** Makes the body a list in place of the children. */
  flatListProps?: FlatListProps<Item>;
  /** Merged over the settings of the body's scroll view. */
  additionalScrollViewProps?: ScrollViewProps;

  /** A fixed height; without one the sheet is as tall as its content. */
  modalHeight?: number;
  /** False fills all the height up to the top offset. */
  adjustToContentHeight?: boolean;
  /** How near the sheet may come to the top of the screen. */
  modalTopOffset?: number;
  modalStyle?: StyleProp<ViewStyle>;
  overlayStyle?: StyleProp<ViewStyle>;
  handleStyle?: StyleProp<ViewStyle>;
  withHandle?: boolean;

  panGestureEnabled?: boolean;
  /** Milliseconds, for closing too. */
  openAnimationDuration?: number;
  /** Follows the sheet: how far it lies below its open place, in points. */
  modalizeAnimated?: SharedValue<number>;
  /** False draws the sheet where it stands in the screen, below the tab bar. */
  isUsingPortal?: boolean;

  onOpened?: () => void;
  /** Runs after each way of closing, and when `close` finds the sheet closed. */
  onClosed?: () => void;
}
