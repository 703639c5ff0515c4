/*
 * Derives the user's invite code from the user id and puts it into share links and text messages.
 * Both take it from the same function, so they carry the same code.
 */
import { logEvent } from '@/api/logging/analytics';
import { generateInviteCode } from '@/entities/person/inviteCode';
import { composeSms } from '@/platform/sms';
import { previewFactories } from '@/shared/links/previews';
import { generateUri } from '@/shared/links/share';
import { showShortToast } from '@/shared/toasts';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { getFriendInviteImage } from '@/store/urls/media';

export const myInviteCode = () => generateInviteCode(String(getUserId()));

const codeLine = () => `${t('inviteCode')} ${myInviteCode()}`;

export const makeInviteLink = (title: string, picture = 'invite_share.png') =>
  generateUri(
    previewFactories.friendInvite(getFriendInviteImage(picture), title, codeLine(), myInviteCode()),
  );

/** Without a link the message still carries the code, which is all that a friend needs. */
export async function sendSMSCode(
  tel: string,
  setBusyMode: (isBusy: boolean) => void,
  isShown: () => boolean,
) {
  // Busy covers only the making of the link and ends before the message is composed.
  setBusyMode(true);
  const link = await makeInviteLink(t('sms/inviteCode'));
  setBusyMode(false);
  // The person may have left while the link was made; then no message opens and nothing is logged.
  if (!isShown()) return;

  logEvent('Invite_send_invitation', { type: 'sms' });
  // An empty link is filtered out, which leaves no blank first line.
  const body = [link, t('sms/inviteCode'), codeLine()].filter(Boolean).join('\n');
  if (await composeSms({ recipients: [tel], body }).catch(() => false))
    showShortToast(t('contactLink/alert/visitOK'));
}
