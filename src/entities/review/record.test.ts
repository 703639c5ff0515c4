/*
 * Pins down the rules for marked files, for approval with its points, and for when a review's
 * modify button shows.
 */
import { approvedReview, filterReviewUploadFiles, showReviewModifyButton } from './record';

// "c.delete" contains the mark but doesn't end in it, so it stays. The null is dropped as well.
test('only a name that ends in the mark is taken out, and thumbnails raise no notice', () => {
  expect(filterReviewUploadFiles(['a.jpg', 'b.jpg.del', 'c.delete', null], ['v'], ['t.del'])).toEqual({
    uploadImages: ['a.jpg', 'c.delete'],
    uploadVideos: ['v'],
    uploadThumbnails: [],
    hasDeleteContent: true,
  });
  expect(filterReviewUploadFiles(['a.jpg'], [], ['t.del']).hasDeleteContent).toBe(false);
});

// The comparison is strict: midnight itself earns no points, one second later does. A date that
// can't be parsed compares as false.
test.each([
  [null, '2022-12-22 00:00:00', true, false],
  [null, '2022-12-22 00:00:01', true, true],
  [null, 'some day', true, false],
  ['Y', '2019-01-01 10:00:00', true, true],
  ['N', '2024-01-01 10:00:00', false, false],
  [undefined, '2024-01-01 10:00:00', false, false],
])('flag %s on %s: approved %s, points %s', (agree, date, isApproved, getPoint) => {
  expect(approvedReview(agree, date)).toEqual({ isApproved, getPoint });
});

// Each row overrides a base review that has earned points and is therefore closed. The purchase
// from 2022-12-01 has none, yet stays closed because it isn't rejected.
test.each([
  [{ updateAt: '2022-12-01 10:00:00' }, true],
  [{ agree: 'Y' }, false],
  [{ agree: 'Y', reviewer: '1' }, true],
  [{ agree: 'N', orderId: '1_2_3' }, true],
  [{ updateAt: '2022-12-01 10:00:00', orderId: '1_2_3' }, false],
  [{ agree: 'Y', useYn: 'X' }, true],
])('%j can be modified on the own list: %s, and never on another', (fields, shows) => {
  const review = {
    agree: null,
    updateAt: '2024-01-01 10:00:00',
    orderId: '0',
    reviewer: null,
    useYn: 'Y',
    ...fields,
  };
  expect([showReviewModifyButton(review, false), showReviewModifyButton(review, true)]).toEqual([
    shows,
    false,
  ]);
});
