/*
 * Writes a checked person into the session, the auth data and analytics, and takes them out again
 * at logout. The session is filled synchronously, so callers can read it as soon as
 * setUserLoginContext returns, while handing over the device goes on in the background.
 */
import { amplitudeLogger } from '@/api/logging/analytics';
import { loggingDate } from '@/store/dates';
import { tellUserChange } from '@/store/session';
import { setUserAuthData } from '@/store/session/authData';
import { forgetSession, session, updateSession } from '@/store/session/context';
import { handDeviceTo } from './lastPerson';

/** What the token check says about the person. */
interface LoginProfile {
  userType?: string | number;
  regDate?: string | null;
  nickname?: string;
  days?: number;
  created?: boolean;
  tutorial?: unknown;
  authYn?: string;
  signType?: string;
  skinMatch?: string | number | null;
  personalColor?: string | number | null;
}

export function setUserLoginContext(userId: number, accessToken: string, profile: LoginProfile): void {
  const registered = profile.regDate?.slice(0, 10);
  // '2026-03-04 05:06:07' gives the day '2026-03-04' and regDate '20260304'. Without a
  // registration time today's date stands in, but regFullDate keeps the empty value.
  const day = registered || loggingDate();
  const regDate = day.replaceAll('-', '');
  updateSession({
    userId,
    accessToken,
    nickname: profile.nickname ?? '',
    userType: profile.userType,
    regDate,
    regFullDate: registered,
    regTimestamp: profile.regDate ?? undefined,
    postDays: profile.days ?? 0,
    createdUser: Boolean(profile.created),
    isOpenTutorial: profile.tutorial,
    signType: profile.signType ?? '',
    skinMatch: profile.skinMatch,
    personalColor: profile.personalColor,
  });
  setUserAuthData(accessToken, profile.signType);

  const [signup_year, signup_month, signup_day] = day.split('-');
  amplitudeLogger.setUser(userId);
  amplitudeLogger.setUserProfileAttachObject({
    joinedData: regDate,
    contact_link: profile.authYn,
    signup_year,
    signup_month,
    signup_day,
  });
  void handDeviceTo(userId);
}

export async function logout(): Promise<void> {
  // Read before the session is forgotten, because analytics needs the id of whoever leaves.
  const { userId } = session();
  forgetSession();
  await amplitudeLogger.logout(userId);
  // 0 means that nobody is left, which makes the listener in lastPerson empty the log and drop the
  // push token.
  await tellUserChange(0);
}
