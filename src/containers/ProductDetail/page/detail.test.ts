/*
 * Checks the delivery text, the product information and the average rating against small inputs,
 * including empty and unreadable ones.
 */
import { addTexts } from '@/store/texts';
import { texts } from '../texts';
import { getDeliveryDateText, getProductInfos } from './detail';
import { getAveragePoint } from './reviewTab';

// The expected sentences come from these texts, so they are added before the tests run.
addTexts(texts);

// Five days after purchase read as a range that begins a day earlier, 4~5.
test('the delivery is promised in days', () =>
  expect(getDeliveryDateText({ deliveryDate: { daysAfterPurchase: 5 } })).toBe(
    '결제 후 4~5일 안에 도착해요',
  ));

test('duty information that says nothing is left out', () => {
  const partner = { companyName: '', ownerName: '', businessRegistrationNo: '', phone: '' };
  expect(getProductInfos('{"contents":[{"용량":"50ml"},{}]}', partner)[0]?.descriptions).toEqual([
    { title: '용량', content: '50ml' },
  ]);
  // Unreadable duty information leaves the seller's section standing, even with all its fields
  // empty.
  expect(getProductInfos('no JSON', partner).map(({ title }) => title)).toEqual(['판매자 정보']);
});

test('cosmetics weigh as much as they have reviews', () => {
  // 10 reviews at 4 and 30 at 5 make 190 points over 40 reviews, so 4.75; the plain mean would be
  // 4.5. The item without a stat adds nothing.
  expect(
    getAveragePoint([
      { stat: { totalReview: 10, pointAverage: 4 } },
      { stat: { totalReview: 30, pointAverage: 5 } },
      {},
    ]),
  ).toBe(4.75);
  // Without reviews there is nothing to divide by, and the result is 0 and not NaN.
  expect(getAveragePoint([{}])).toBe(0);
});
