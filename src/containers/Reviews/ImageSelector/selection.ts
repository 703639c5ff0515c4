import { MAX_IMAGE_ATTACHMENTS, MAX_VIDEO_SIZE } from '@/store/constants/app';
import { isVideoAsset, type LibraryAsset } from '@/components/PhotoAlbums/library';

export interface Selection {
  /** In the order of choosing. */
  chosen: LibraryAsset[];
  previewed?: LibraryAsset;
}

export const photosOf = (chosen: readonly LibraryAsset[]) => chosen.filter((asset) => !isVideoAsset(asset));

/** What goes back to the writer: the video first. */
export const resultOf = ({ chosen }: Selection) => [...chosen.filter(isVideoAsset), ...photosOf(chosen)];

export const toSelection = (chosen: LibraryAsset[]): Selection => ({
  chosen,
  previewed: photosOf(chosen).at(-1) ?? chosen[0],
});

/** The selection after a tap on a cell, or the text key of the reason why it stays. */
export function tapAsset({ chosen, previewed }: Selection, asset: LibraryAsset): Selection | string {
  const isVideo = isVideoAsset(asset);
  const others = chosen.filter(({ uri }) => uri !== asset.uri);
  if (others.length < chosen.length) {
    // A chosen photo is first brought to the preview, and only taken out from there.
    if (!isVideo && previewed?.uri !== asset.uri) return { chosen, previewed: asset };
    return { chosen: others, previewed: others.at(-1) ?? previewed };
  }
  if (isVideo && chosen.some(isVideoAsset)) return 'rozozaReview/limitVideoToastMsg';
  if (isVideo && (asset.fileSize ?? 0) > MAX_VIDEO_SIZE) return 'rozozaReview/uploadVideo/fail';
  if (!isVideo && photosOf(chosen).length >= MAX_IMAGE_ATTACHMENTS) return 'rozozaPick/descTitle';
  return { chosen: [...chosen, asset], previewed: asset };
}
