/*
 * Reports a finished sign-up to analytics, with the account type both on the user's profile and in
 * the event. Kakao accounts add a second event, which nobody waits for.
 */
import { amplitudeLogger, logEvent } from '@/api/logging/analytics';
import { getUserAgeGroup } from '@/entities/person/ageGroup';
import { getKakaoUserInfo } from '@/shared/signIn';
import { getAccountTypeKorean } from '@/store/session/authData';

/** Kakao knows the year of birth of people who let it tell. */
async function logProfileAboutKakaoUser() {
  // No user info and info without a year leave by the same exit below.
  const { birthyear } = (await getKakaoUserInfo()) ?? {};
  if (!birthyear) return;
  logEvent('Join_enter_user_info', {
    birthYear: birthyear,
    ageGroup: getUserAgeGroup(Number(birthyear)),
  });
}

export function loggingEvent(accountType: string) {
  const label = getAccountTypeKorean(accountType);
  amplitudeLogger.setUserProfile({ account_type: label });
  logEvent('Join_signup_success', { accountType: label });
  if (accountType === 'kakao') void logProfileAboutKakaoUser();
}
