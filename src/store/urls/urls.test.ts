/*
 * Pins down the addresses that the content and media builders give, and which foreign addresses
 * ownPicture accepts. The tables cover names that are encoded, damaged or full of dot parts.
 */
import { settings } from '@/config/settings';
import { ownPicture } from './address';
import * as content from './content';
import * as media from './media';

/**
 * Cuts off the site so that the table can list bare paths; an address elsewhere would stay whole
 * and fail the comparison.
 */
const path = (url: string) => url.replace(`${settings.CONTENT_URL}/`, '');

// Decoding has to come before splitting: "..%2F..%2Fsettings/a.jpg" first becomes
// "../../settings/a.jpg", and only then can its dot parts be dropped. "100%.jpg" can't be decoded,
// so it is taken as it is and its percent sign becomes "%25".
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
  // Some names are kept as addresses have them.
  [media.makeReviewImageUrl('%EB%B4%84%20%231.jpg?v=2'), 'reviews/%EB%B4%84%20%231.jpg?v=2'],
  [media.makeReviewImageUrl('100%.jpg'), 'reviews/100%25.jpg'],
  [media.makeReviewVideoThumbnail('r12-a.mp4?v=2'), 'outputs/r12-a.jpg'],
  // Names from outside stay in their folder.
  [media.makeReviewImageUrl('..%2F..%2Fsettings/a.jpg'), 'reviews/settings/a.jpg'],
  [media.makeReviewImageUrl('../../settings/봄?.jpg#1'), 'reviews/settings/%EB%B4%84%3F.jpg%231'],
  [media.makeReviewImageUrl('봄\ud83c.jpg'), 'reviews/%EB%B4%84%EF%BF%BD.jpg'],
])('%s', (url, expected) => expect(path(url)).toBe(expected));

const still = `${settings.YOUTUBE_IMAGE_URL}/abc-_123/0.jpg`;

// The site is compared together with the slash behind it, so a longer host that merely begins with
// ours gives undefined. Only whole "." and ".." parts are dropped: a tab between two dots or a
// backslash behind them makes an ordinary name, which is encoded.
test.each([
  [content.getProductImgUri(10, 7), content.getProductImgUri(10, 7)],
  [
    `${settings.CONTENT_URL.replace('http:', '')}//reviews/봄 1.jpg?v=2`,
    media.makeReviewImageUrl('봄%201.jpg?v=2'),
  ],
  [`${settings.CONTENT_URL}/x/../%2E%2e/.\t./..\\a.jpg`, `${settings.CONTENT_URL}/x/.%09./..%5Ca.jpg`],
  [still, still],
  ['https://img.youtube.com/vi/abc-_123/0.jpg', still],
  ['//I.ytimg.com/vi/abc-_123/0.jpg', still],
  ['https://stranger.example/a.jpg', undefined],
  [`https://stranger.example/${settings.CONTENT_URL}/a.jpg`, undefined],
  [`${settings.CONTENT_URL}.stranger.example/a.jpg`, undefined],
  ['https://img.youtube.com.stranger.example/vi/a/0.jpg', undefined],
])('a card with %j shows %j', (address, shown) => expect(ownPicture(address)).toBe(shown));

test('an uploaded review photo is read where it was put', () => {
  // The folder is "10003/2539/77"; its slashes must survive a second pass through toPath.
  const folder = media.makeReviewUploadImageUrl(10003, 2539, 77);
  expect(media.makeReviewImageUrl(`${folder}/0.jpg`)).toBe(
    `${content.Cloudfront}/${media.getImageReviewName()}/${folder}/0.jpg`,
  );
});

// Each form must yield the same id, with parameters before or behind it left out.
test.each([
  'https://www.youtube.com/watch?t=1&v=abc-_123',
  'https://youtu.be/abc-_123?t=5',
  'https://www.youtube.com/shorts/abc-_123',
  'abc-_123',
])('%s has a thumbnail', (video) =>
  expect(content.getYoutubeThumbnailUrl(video)).toBe(`${settings.YOUTUBE_IMAGE_URL}/abc-_123/hqdefault.jpg`),
);
