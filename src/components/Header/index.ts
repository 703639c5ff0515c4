export { BackButton, HeaderIcon, HomeButton, ShareButton } from './buttons';
export { HeaderBar, type HeaderBarProps } from './HeaderBar';
export {
  HeaderWithoutSafeArea,
  NavigationEmptyTitleHeader,
  NavigationTitleCenter,
  NavigationTitleCenterWithButtons,
  NavigationTitleCenterWithTextButton,
} from './titles';
