/*
 * Describes each social sign-in as data, its look together with its login function, and exports
 * those the platform offers. The screen draws one button per entry.
 */
import { isOffered } from '@/platform/signIn';
import { appleLogin, facebookLogin, googleLogin, kakaoLogin } from '@/shared/signIn';
import type { SignInType } from '@/store/storage';
import type { ColorName } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';

export type SocialType = Exclude<SignInType, 'email'>;

export interface SocialButton {
  loginType: SocialType;
  /**
   * A key for `t`, not the text itself.
   */
  label: string;
  loginTextColor: ColorName;
  iconImage: PackagedImage;
  backgroundColor: string;
  hasBorder?: boolean;
  /**
   * False or a rejection ends the attempt and its spinner. True means the wait for the sign-in
   * result goes on.
   */
  login: () => Promise<boolean>;
}

/**
 * The order here is the order on the screen.
 */
const all: SocialButton[] = [
  {
    loginType: 'kakao',
    label: 'kakaoStart',
    loginTextColor: 'kakakoText',
    iconImage: images.icon_kakaotalk,
    backgroundColor: '#fde400',
    login: kakaoLogin,
  },
  {
    loginType: 'facebook',
    label: 'facebookStart',
    loginTextColor: 'white',
    iconImage: images.icon_facebook,
    backgroundColor: '#0f7ee9',
    login: facebookLogin,
  },
  {
    loginType: 'google',
    label: 'googleStart',
    loginTextColor: 'gray_800',
    iconImage: images.icon_google,
    backgroundColor: '#ffffff',
    hasBorder: true,
    login: googleLogin,
  },
  {
    loginType: 'apple',
    label: 'appleStart',
    loginTextColor: 'white',
    iconImage: images.icon_apple,
    backgroundColor: '#111111',
    login: appleLogin,
  },
];

/**
 * Runs once, when the module loads, so a later change in what is offered has no effect.
 */
export const socialButtons = all.filter(({ loginType }) => isOffered(loginType));
