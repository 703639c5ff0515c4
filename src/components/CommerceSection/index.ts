export { Dropdown } from './Dropdown';
export { Frame, PinkDefaultButton, SectionCard, SectionHeading, Separator } from './sections';
export { SlidePopup } from '../Sheet';
