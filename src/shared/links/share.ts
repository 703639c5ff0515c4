import { requestTrackingLink } from '@/api/partners/trackingLinks';
import { clipboard } from '@/platform/clipboard';
import { share } from '@/platform/share';
import { markScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { wellFormed } from '@/store/utils/encode';
import { showShortToast } from '../toasts';
import { previewTypes, type Preview, type PreviewCard, type PreviewType } from './previews';
import { getSchemeDeeplink } from './shareScheme';

const CHANNEL = 'internal_uri';

const campaigns: Partial<Record<PreviewType, string>> = {
  [previewTypes.Selfie]: 'share_facematch',
  [previewTypes.PersonalColor]: 'share_colormatch',
  [previewTypes.SkinMatchingResult]: 'share_skinmatch',
  [previewTypes.CosmeticMatchingResult]: 'share_cosmeticmatch',
};

function campaignOf({ type, title }: PreviewCard) {
  if (type === previewTypes.eventDetail) {
    return { campaign: 'share_event', ad_group: title, ad_creative: title };
  }
  const name = type && campaigns[type];
  return name ? { campaign: name, ad_group: name, ad_creative: name } : { campaign: 'internal' };
}

/** Encodes what an address lacks; what is encoded already stays. */
const encoded = (address = '') => encodeURI(wellFormed(address)).replaceAll('%25', '%');

/** A short link to what is shared; nothing when the service can't make one. */
export async function generateUri({ link, desc }: Preview): Promise<string | undefined> {
  const card = desc && {
    title: desc.title ?? '',
    description: desc.subTitle || ' ',
    imageUri: encoded(desc.imageUri),
  };
  try {
    const answer = await requestTrackingLink(
      CHANNEL,
      campaignOf(desc ?? {}),
      link && getSchemeDeeplink(link),
      card,
      desc?.redirect,
    );
    return answer.data?.trackingLink?.shortURL;
  } catch {
    return undefined;
  }
}

const previews = new Map<string, Preview>();

/** The card of a link that was shared in this run of the app. */
export const getPreview = (text: string) => previews.get(text);

export const setPreviewStorage = (preview: Preview, link: string) => void previews.set(link, preview);

/** Copies a short link to what is shared and remembers its card. Gives the link once it lies on the clipboard. */
export async function setPreview(preview: Preview): Promise<string | undefined> {
  const link = await generateUri(preview);
  if (!link) return undefined;
  setPreviewStorage(preview, link);
  return (await clipboard.copy(link)) ? link : undefined;
}

/** Opens the share sheet, and tells whether the link was handed on. A preview is remembered even when nothing was shared: the link may be pasted later. */
export async function shareSystem(title: string, url: string | undefined, preview?: Preview) {
  if (!url) {
    showShortToast(t('toast/shareFailed'));
    return false;
  }
  const outcome = await share({ title, url }).catch(() => undefined);
  if (preview?.link || preview?.desc) setPreviewStorage(preview, url);
  return outcome === 'shared';
}

interface ShareOptions {
  /** There is a link, and its sheet opens. */
  onMade?: () => void;
  /** A pasted link shows its card. */
  hasCard?: boolean;
}

/** Makes a link to what is shared and opens its sheet, unless the person has gone elsewhere by then. */
export async function sharePreview(title: string, preview: Preview, { onMade, hasCard }: ShareOptions = {}) {
  const screen = markScreen();
  const url = await generateUri(preview);
  if (!screen.isShown()) return false;
  if (url) onMade?.();
  return shareSystem(title, url, hasCard ? preview : undefined);
}
