/*
 * Carries out what can be done with a matched creator: open the channel or a video, like or
 * unlike, and share the result. Each action takes the member's row and reports to analytics, and
 * the video and a new like also report a client action. Liking and sharing wait for an answer
 * first, and show a toast if it is a refusal or no link comes.
 */
import type { FaceMatchMember } from '@/api/endpoints/matching';
import { logEvent } from '@/api/logging/analytics';
import { addLike, deleteLike } from '@/api/rest/likes';
import { likesKey } from '@/entities/like/keys';
import { creatorLikes } from '@/entities/like/switches';
import { actionTypes, clientAction } from '@/entities/mission/context';
import { generateUri, previewFactories, shareSystem } from '@/shared/links';
import { showShortToast, toastForPress, toastRefusal } from '@/shared/toasts';
import navigation from '@/store/navigation';
import { outdate } from '@/store/queryCache';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { getMatchFBMShareImgUri } from '@/store/urls/content';
import type { FaceMatchVideo } from './model';

const creatorOf = ({ MEM_ID, MEM_NM }: FaceMatchMember) => ({ bc_id: MEM_ID, bc_name: MEM_NM });

/**
 * `more` is spread last, so its fields win over those of the same name.
 */
const logClick = (member: FaceMatchMember, more: object) =>
  logEvent('click_report_facematch', { match_percentage: member.CONF_ID, ...creatorOf(member), ...more });

export const heartOf = (member: FaceMatchMember) => ({
  memId: member.MEM_ID,
  isLike: member.ME === 1,
  record: member,
});

export function openPouch(member: FaceMatchMember) {
  navigation.navigate('Channel', { bcId: member.MEM_ID, defaultTab: 'pouch', scrollToSticky: true });
  logClick(member, { type: 'bc_home' });
}

export function openVideo(member: FaceMatchMember, { MEM_ID, MOV_ID, MOV_NM }: FaceMatchVideo) {
  logClick(member, { type: 'video', mov_id: MOV_ID, mov_name: MOV_NM });
  // Both ids come from the video, not from the member: creator 3 and video 9 give "3_9".
  clientAction(actionTypes.FACE_VIDEO, `${MEM_ID}_${MOV_ID}`);
  navigation.push('VideoDetail', { item: { memId: MEM_ID, movId: MOV_ID } });
}

/** The heart turns once the server has agreed. */
export async function setLiked(member: FaceMatchMember, isLiked: boolean) {
  const toast = toastForPress();
  if (!(await (isLiked ? addLike : deleteLike)(member.MEM_ID, 0, getUserId(), 'B'))) {
    toastRefusal(t('error/share'));
    return;
  }
  // `heartOf` still carries the old `ME`; the new state is the second argument.
  creatorLikes.set(heartOf(member), isLiked);
  void outdate(likesKey('B'));
  // An unlike ends here: the event, the client action and the toast are for new likes.
  if (!isLiked) return;
  logEvent('wish_creator', { ...creatorOf(member), place: 'FaceMatch', ce_name: 'wish_creator' });
  clientAction(actionTypes.FACE_LIKE, String(member.MEM_ID));
  toast(t('addLike/creator'));
}

export async function share({ MEM_ID }: FaceMatchMember, isShown: () => boolean) {
  const link = await generateUri(
    previewFactories.selfie(t('shareMatchTitle'), getMatchFBMShareImgUri(MEM_ID)),
  );
  // The link may take a while. Once the screen is no longer shown, neither the share sheet nor the
  // error toast may appear over another one.
  if (!isShown()) return;
  if (link) {
    logEvent('share_all', { type: 'FacematchResult' });
    await shareSystem('', link);
  } else showShortToast(t('error/share'));
}
