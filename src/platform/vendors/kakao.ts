import { initializeKakaoSDK } from '@react-native-kakao/core';
import { login, logout, me } from '@react-native-kakao/user';
import { settings } from '@/config/settings';
import { cancelled, type SignInProviders } from '../signIn/contract';
import { codeOf, quietly } from './calls';

/** The window was closed, or left by the way out of its page of consents. */
const GIVEN_UP: unknown[] = ['Cancelled', 'AccessDenied'];

void quietly(() => initializeKakaoSDK(settings.KAKAO_APP_KEY));

export const kakao: SignInProviders['kakao'] = {
  async login() {
    try {
      return await login();
    } catch (error) {
      throw GIVEN_UP.includes(codeOf(error)) ? cancelled() : error;
    }
  },
  logout: () => quietly(logout),
  getProfile: async () => ({ birthyear: (await me()).birthyear ?? undefined }),
};
