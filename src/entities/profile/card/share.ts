/*
 * Turns a drawn card into a shared link in two steps. First the card is captured to a picture
 * file; then that file is uploaded, a link is made with the stored picture as its preview, and
 * title and link go to the system's share function. Failures in either step are logged, and the
 * person is told through one common alert.
 */
import type { View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { mediaUploader } from '@/api/uploads';
import { captureView } from '@/platform/capture';
import { previewFactories } from '@/shared/links/previews';
import { generateUri, shareSystem } from '@/shared/links/share';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { stickerAction } from '../../mission/stickers';

interface SharedProfile {
  userId: number;
  nick: string;
  isMyQiv: boolean;
  /** False once the page was left: then nothing more is shown. */
  isShown: () => boolean;
}

const sayFailed = () => alertWithOK(t('share/profileImage/fail/text'));

/**
 * An empty uri has already raised the alert when undefined comes back, so the caller only has to
 * stop there.
 */
export async function getShareProfileCaptureUri(card: View | null) {
  const uri = await captureView(card, { quality: 0.9 }).catch((error: unknown) =>
    logError('profile_share_Image_Error', error),
  );
  if (!uri) sayFailed();
  return uri || undefined;
}

export async function shareProfile(file: string, { userId, nick, isMyQiv, isShown }: SharedProfile) {
  try {
    // The upload comes first because the link's preview is built from the picture it returns.
    const picture = await mediaUploader.uploadProfileSharingImage(file);
    if (!picture) throw new Error('The card was not stored');
    const title = t('share/myQiv/title', nick);
    const link = { link: 'yourqiv', yourId: userId };
    const url = await generateUri(previewFactories.myQiv(link, picture, title, t('share/myQiv/subTitle')));
    if (!url) throw new Error('No link was made');
    // Uploading and making the link take time, and the page may have been left meanwhile. Checking
    // before the event and the sticker keeps an abandoned share from being recorded as one.
    if (!isShown()) return;

    const type = isMyQiv ? 'Profile' : 'YourQiv';
    logEvent('share_all', { shared_user_id: userId, shared_user_name: nick, type });
    void stickerAction('share_profile');
    await shareSystem(title, url);
  } catch (error) {
    logError('S3Controller_uploadProfileSharingImage_Error', error);
    // A failure is logged even after the page was left; only the alert depends on it still being
    // shown.
    if (isShown()) sayFailed();
  }
}
