export { AnimatedTopButton } from './AnimatedTopButton';
export { BackButton, HeaderIcon, HomeButton, ShareButton } from './buttons';
export { CartButton } from './CartButton';
export { CustomHeader } from './CustomHeader';
export { HeaderBar } from './HeaderBar';
export { MainTextTitleHeader } from './MainTextTitleHeader';
export { NotificationButton } from './NotificationButton';
export { SearchButton } from './SearchButton';
export {
  HeaderWithoutSafeArea,
  NavigationEmptyTitleHeader,
  NavigationTitleCenter,
  NavigationTitleCenterWithButtons,
  NavigationTitleCenterWithTextButton,
} from './titles';
export { QuestionHeader } from './QuestionHeader';
