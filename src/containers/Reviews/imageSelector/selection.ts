import { isVideoAsset, type LibraryAsset } from '@/components/PhotoAlbums/library';
import { MAX_IMAGE_ATTACHMENTS, MAX_VIDEO_SIZE } from '@/store/constants/app';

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

const isChosen = ({ chosen }: Selection, asset: LibraryAsset) => chosen.some(({ uri }) => uri === asset.uri);

const added = ({ chosen }: Selection, asset: LibraryAsset): Selection => ({
  chosen: [...chosen, asset],
  previewed: asset,
});

function removed({ chosen, previewed }: Selection, asset: LibraryAsset): Selection {
  const others = chosen.filter(({ uri }) => uri !== asset.uri);
  return { chosen: others, previewed: others.at(-1) ?? previewed };
}

function selectPhoto(selection: Selection, photo: LibraryAsset) {
  // A chosen photo is first brought to the preview, and only taken out from there.
  if (isChosen(selection, photo))
    return selection.previewed?.uri === photo.uri
      ? removed(selection, photo)
      : { ...selection, previewed: photo };
  return photosOf(selection.chosen).length < MAX_IMAGE_ATTACHMENTS
    ? added(selection, photo)
    : 'rozozaPick/descTitle';
}

function onSelectVideo(selection: Selection, video: LibraryAsset) {
  if (isChosen(selection, video)) return removed(selection, video);
  if (selection.chosen.some(isVideoAsset)) return 'rozozaReview/limitVideoToastMsg';
  return (video.fileSize ?? 0) > MAX_VIDEO_SIZE ? 'rozozaReview/uploadVideo/fail' : added(selection, video);
}

/** The selection after a tap on a cell, or the text key of the reason why it stays. */
export const tapAsset = (selection: Selection, asset: LibraryAsset): Selection | string =>
  (isVideoAsset(asset) ? onSelectVideo : selectPhoto)(selection, asset);
