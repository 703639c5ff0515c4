type FileName = string | null | undefined;

const isMarkedDeleted = (name: FileName) => Boolean(name?.slice(-4).includes('.del'));
const keep = (names: readonly FileName[]) =>
  names.filter((name): name is string => Boolean(name) && !isMarkedDeleted(name));

/** The files of a review that are still there. The servers mark the name of a deleted one. */
export const filterReviewUploadFiles = (
  images: readonly FileName[],
  videos: readonly FileName[],
  thumbnails: readonly FileName[] = [],
) => ({
  uploadImages: keep(images),
  uploadVideos: keep(videos),
  uploadThumbnails: keep(thumbnails),
  hasDeleteContent: [...images, ...videos].some(isMarkedDeleted),
});
