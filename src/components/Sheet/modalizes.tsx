import type { ReactNode } from 'react';
import { getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { Blank } from '../Layout';
import { Sheet } from './Sheet';
import type { SheetProps } from './types';

/** The general bottom sheet: its content is the caller's. */
export const CustomModalize = Sheet;

interface BasicModalizeProps extends Omit<
  SheetProps,
  | 'children'
  | 'HeaderComponent'
  | 'FooterComponent'
  | 'flatListProps'
  | 'additionalScrollViewProps'
  | 'isUsingPortal'
> {
  modalizeHeader?: ReactNode;
  contents?: ReactNode;
  scrollMaxHeight?: number;
  /** Lets the content bounce at its ends. */
  scrollModal?: boolean;
  showBodyBlank?: boolean;
  showBottomSpace?: boolean;
}

/** A bottom sheet with a gap on top and the phone's own space at the bottom. */
export const BasicModalize = ({
  modalizeHeader,
  contents,
  scrollMaxHeight,
  scrollModal = false,
  showBodyBlank = true,
  showBottomSpace = true,
  ...sheet
}: BasicModalizeProps) => (
  <Sheet
    {...sheet}
    HeaderComponent={showBodyBlank && <Blank size={unit2x(40)} />}
    FooterComponent={showBottomSpace && <Blank size={getBottomSpaceForIPhoneX()} />}
    additionalScrollViewProps={{ style: { maxHeight: scrollMaxHeight }, bounces: scrollModal }}
  >
    {modalizeHeader}
    {contents}
  </Sheet>
);

/** A slow sheet that can't be dragged. */
export const SlidePopup = (props: SheetProps) => (
  <Sheet {...props} openAnimationDuration={600} panGestureEnabled={false} withHandle={false} />
);
