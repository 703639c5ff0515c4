import { settings } from '@/config/settings';
import { isOwnPicture } from './address';
import * as content from './content';
import * as media from './media';

const path = (url: string) => url.replace(`${settings.CONTENT_URL}/`, '');

test.each([
  [content.getRankLoadingIcon('4010'), 'image/rank/230824_loading_4010.webp'],
  [content.getRankMainCategoryIcon('4010'), 'image/rank/230822_4010.webp'],
  [content.getGoodsChasuColorUrl(10003, 2539, 6), 'prodimg/100032539_6C.jpg'],
  [media.getOptionColorChipImage(10003, 2539, 6, 'C'), 'prodimg/100032539_6C.jpg'],
  [media.getNewUserPopup('skinMatchingGuide_v1.png'), 'image/newUser/skinMatchingGuide_v1.png'],
  [media.makeFeedsThumbnailImageUrl('12/0.JPG'), 'feeds/12/TH_0.JPG'],
  [media.makeFeedsThumbnailImageUrl('12/TH_0.JPG'), 'feeds/12/TH_0.JPG'],
  [media.getVideoOutputUrl('r12-a.mp4'), 'outputs/r12-a.mp4'],
  [media.makeReviewVideoThumbnail('r12-a'), 'outputs/r12-a.jpg'],
  // Names from outside stay in their folder.
  [media.makeReviewImageUrl('../../settings/봄?.jpg#1'), 'reviews/settings/%EB%B4%84%3F.jpg%231'],
  [media.makeReviewImageUrl('봄\ud83c.jpg'), 'reviews/%EB%B4%84%EF%BF%BD.jpg'],
])('%s', (url, expected) => expect(path(url)).toBe(expected));

test.each([
  [content.getProductImgUri(10, 7), true],
  [media.makeReviewImageUrl('봄?.jpg#1'), true],
  [`${media.makeVideoStillCutImage(1, 2, 3)}&v=1`, true],
  [content.getYoutubeThumbnailUrl('abc-_123'), true],
  ['https://stranger.example/a.jpg', false],
  [`https://stranger.example/${settings.CONTENT_URL}/a.jpg`, false],
  [`${settings.CONTENT_URL}.stranger.example/a.jpg`, false],
  [`${settings.CONTENT_URL}/../a.jpg`, false],
  [`${settings.CONTENT_URL}/x/.%2E/a.jpg`, false],
  [`${settings.CONTENT_URL}/.\t./a.jpg`, false],
  [`${settings.CONTENT_URL}/..\\a.jpg`, false],
])('is %j a picture of ours? %s', (address, isOurs) => expect(isOwnPicture(address)).toBe(isOurs));

test('an uploaded review photo is read where it was put', () => {
  const folder = media.makeReviewUploadImageUrl(10003, 2539, 77);
  expect(media.makeReviewImageUrl(`${folder}/0.jpg`)).toBe(
    `${content.Cloudfront}/${media.getImageReviewName()}/${folder}/0.jpg`,
  );
});

test.each([
  'https://www.youtube.com/watch?t=1&v=abc-_123',
  'https://youtu.be/abc-_123?t=5',
  'https://www.youtube.com/shorts/abc-_123',
  'abc-_123',
])('%s has a thumbnail', (video) =>
  expect(content.getYoutubeThumbnailUrl(video)).toBe(`${settings.YOUTUBE_IMAGE_URL}/abc-_123/hqdefault.jpg`),
);
