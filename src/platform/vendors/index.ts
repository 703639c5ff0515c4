import { isProduction } from '@/config/environment';
import { settings } from '@/config/settings';
import type { Vendors } from './contract';

const amplitudeKey = isProduction() ? settings.AMPLITUDE_PRODUCTION_KEY : settings.AMPLITUDE_KEY;

// Without its keys a library's native half is left out of the app (tools/device/services.js), and loading
// the other half would fail.
export const vendors: Vendors = {
  ...(settings.KAKAO_APP_KEY && require('./kakao')),
  ...(settings.GOOGLE_CLIENT_ID && require('./google')),
  ...(settings.APPLE_CLIENT_ID && settings.APPLE_REDIRECT_URL && require('./apple')),
  ...(settings.FACEBOOK_APP_ID && settings.FACEBOOK_CLIENT_TOKEN && require('./facebook')),
  ...(settings.FIREBASE_FILE && require('./firebase')),
  ...(/[^0]/.test(amplitudeKey) && require('./amplitude')),
};
