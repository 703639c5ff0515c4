export { FirstSplashScreen } from './FirstSplashScreen';
export { SplashReCountingTextProps, virtualRatio } from './look';
export { ReCountingNumber } from './ReCountingNumber';
export { ReCountingText } from './ReCountingText';
export { VirtualScreen } from './VirtualScreen';
