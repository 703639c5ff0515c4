export { FirstSplashScreen } from './FirstSplashScreen';
export { splashSpacer, SplashReCountingTextProps, virtualRatio } from './look';
export { ReCountingNumber } from './ReCountingNumber';
export { ReCountingText } from './ReCountingText';
export { VirtualScreen } from './VirtualScreen';
