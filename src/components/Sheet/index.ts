export { BasicModalize, CustomModalize, SlidePopup } from './modalizes';
export type { SheetHandle, SheetProps } from './types';
export { SlideUp, SortModal } from './SlideUp';
