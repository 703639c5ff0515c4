/*
 * Posts sample feeds, votes and reviews built from fixed test data. Feeds go either through
 * FeedsRegister, which takes chained settings and one submit, or by hand through graphqlApi. The
 * hand-made feeds and the reviews share one shape: a first call gives an id, the media is uploaded
 * or named, and a closing call reports the result under that id. The closing call can't be made
 * without the id, so the steps must stay in this order.
 */
import { graphqlApi, needed } from '@/api/graphql';
import { modifyCroppedPath } from '@/api/media';
import { mediaUploader } from '@/api/uploads';
import { FeedsRegister } from '@/entities/post/FeedsRegister';
import { photoLibrary, photoPickers, type PickedFile } from '@/platform/photos';
import { getUserId } from '@/store/session';
import { makeReviewUploadImageUrl } from '@/store/urls/media';

/** The feed's first room. */
const ROOM = 1;

export const testReview = (text: string) => ({
  userId: getUserId(),
  shopId: 10003,
  goodsNo: 2539,
  chasu: 7,
  point: 5,
  text,
  scores: [5, 4, 3, 2],
});

export async function postTextFeeds() {
  await FeedsRegister.createFeeds(ROOM, [])
    .setText('[qa] My Feeds (only Text)', 'with FeedsRegister')
    .submit();
  await FeedsRegister.createVotes(ROOM, [])
    .setText('[qa] My Vote', 'with Text only')
    .setVotes(['Vote # 1', 'Vote # 2', 'Vote # 3'])
    .submit();
}

export async function postImageFeeds(images: string[]) {
  await FeedsRegister.createVotes(ROOM, [])
    .setText('[qa] 이미지 대결 투표!!! (현재는 이미지 투표는 Versus)', '투표 가상 디테일 처리')
    .setImages(images)
    .setVotes(['A: 파운데이션', 'B: 립스틱'])
    .submit();
  await FeedsRegister.createFeeds(ROOM, [])
    .setText('[qa] 이미지 피드!!!', '이미지 포한 피드')
    .setImages(images)
    .submit();
}

export async function postByHand(images: string[]) {
  const feedId = await needed(
    graphqlApi.preFeeds({ hasMedia: true, title: 'SAMPLE-IMAGE-VOTE', note: 'VERSUS', votes: ['A', 'B'] }),
  );
  // Promise.all keeps the order of the images and rejects as soon as one upload fails, so endFeeds
  // is reached only when all of them went through.
  const uploads = await Promise.all(
    images.map((path, index) =>
      mediaUploader.feedsMedia(
        { uri: modifyCroppedPath(path), name: `${index}.JPG`, type: 'image/jpg' },
        '1000',
      ),
    ),
  );
  // Two images give the names feedId/0.JPG and feedId/1.JPG, and done is 2.
  await graphqlApi.endFeeds({
    feedId,
    images: images.map((_, index) => `${feedId}/${index}.JPG`),
    done: uploads.length,
  });
}

/** Names the pictures and uploads none. */
async function onSelectedImage(files: PickedFile[], text: string) {
  // An empty choice ends here, before preReview is asked for an id.
  if (!files.length) return;
  const request = {
    ...testReview(text || 'Upload'),
    images: files.map(({ uri }) => uri.split('/').pop() ?? ''),
  };
  const id = await needed(graphqlApi.preReview(request));
  const images = files.map(() => makeReviewUploadImageUrl(10003, 2539, id));
  await graphqlApi.endReview({ ...request, images }, id, files.length);
}

export const onUploadImage = async (text: string) =>
  onSelectedImage(await photoPickers.pickPhotos({ limit: 1 }), text);

export async function onUploadMultiImage(text: string) {
  await photoLibrary.read({ first: 10 });
  await onSelectedImage(await photoPickers.pickPhotos({ limit: 10 }), text);
}

async function processVideoReview(uri: string) {
  // Later keys win over the spread ones, so goodsNo 1000 and chasu 6 replace the 2539 and 7 of
  // testReview.
  const request = { ...testReview('Upload Video'), goodsNo: 1000, chasu: 6, video: [''] };
  const id = await needed(graphqlApi.preReview(request));
  await mediaUploader.uploadVideoToBucket(
    { uri, name: 'user_video.mp4', type: 'video/mp4' },
    makeReviewUploadImageUrl(10003, 2539, id),
  );
  await graphqlApi.endReview(request, id, 1);
}

export async function onUploadVideo() {
  const video = await photoPickers.pickVideo();
  // Without a video no review is begun.
  if (video) await processVideoReview(video.uri);
}

/** In megabytes. */
export const mediaSize = async (path: string) =>
  Math.round((await (await fetch(modifyCroppedPath(path))).blob()).size / 10_000) / 100;

export async function processUploadMedia(signedUrl: string, localPath: string) {
  await mediaSize(localPath);
  await mediaUploader.uploadSignedUri(signedUrl, localPath, 'xxxxxxx.jpg');
}
