export { IntroScreen } from './IntroScreen';
export { postCheckServiceInBackground } from './serviceFlags';
