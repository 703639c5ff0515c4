/*
 * Lists tour rows for settings, profile editing, verification, addresses, leaving and
 * announcements. Most rows just open a route; variants come from another account, a staging
 * setting, a notification permission or a few button presses.
 */
import { tour, type Hands } from './guide';

/**
 * Clicks the named buttons one by one, in the order given. The 'year' row relies on this: it
 * presses '계속하기' and then '태어난 해', and the second click waits until its button can be pressed.
 */
const press =
  (...names: string[]) =>
  async ({ page }: Hands) => {
    for (const name of names) await page.getByRole('button', { name, exact: true }).click();
  };

/**
 * The answer travels as an argument of `evaluate`, because the callback runs in the browser and
 * cannot see variables of this file.
 */
const notifications =
  (answer: 'granted' | 'blocked') =>
  ({ page }: Hands) =>
    page.evaluate((given) => window.device.permission('POST_NOTIFICATIONS', given), answer);

tour([
  { route: 'ProfileSetting' },
  { route: 'ProfileSetting', name: 'staging', as: 'fresh member', settings: { STAGE: 'staging' } },
  { route: 'EditUserInfo' },
  { route: 'EditUserInfo', name: 'unverified', as: 'friend' },
  { route: 'ServiceNotification', before: notifications('granted') },
  { route: 'ServiceNotification', name: 'blocked', before: notifications('blocked') },
  { route: 'EditPassword' },
  { route: 'EditUserName' },
  { route: 'EditNickName' },
  { route: 'EditUserIntro' },
  { route: 'EditSNSAccount' },
  { route: 'EditUserProfile' },
  { route: 'EditProfile' },
  { route: 'BeautyProfile' },
  { route: 'BeautyProfile', name: 'intro', as: 'fresh member' },
  { route: 'BeautyProfile', name: 'year', as: 'fresh member', step: press('계속하기', '태어난 해') },
  { route: 'VerifyPhone', step: press('인증 요청') },
  { route: 'EditAddress' },
  { route: 'EventSearchAddress' },
  { route: 'WithdrawalGuide' },
  { route: 'WithdrawalTextGuide' },
  { route: 'UnSubscribe' },
  { route: 'Announcelist' },
  { route: 'Announce', params: { idx: 325 } },
  { route: 'Announce', name: 'old', params: { idx: '147' } },
  { route: 'RecommendAppUpdate' },
  { route: 'UserInfoUpdate' },
  { route: 'GodomallPostman' },
  { route: 'CropPickerDemo' },
]);
