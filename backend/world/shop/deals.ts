/*
 * Seeds four short sales and, under the same numbers, the sections with their products. seedDeals
 * picks well-discounted products without option labels, places the sales around `start` and shares
 * the products out. It also lowers the stock of two of the options it is given, so whatever reads
 * them afterwards sees the new stock.
 */
import { DAY, HOUR } from '../../time';
import { couponNo } from './coupons';
import type { ProductSection } from './exhibitions';
import type { ProductOption, ShopProduct } from './products';

/** A sale for a short time. Its products are those of the section with its number. */
export type Deal = {
  id: number;
  title: string;
  image: string;
  beginsAt: number;
  endsAt: number;
  content: object;
};

const picture = (path: string, height: number, link?: object) => ({ path, width: 720, height, link });
const exhibition = (eventNo: number) => ({ link: 'shopEvent', eventNo });

/** Products take the places that the parts leave free. */
const details = [
  { type: 'image', sequence: 0, paths: [picture('title_deal.jpg', 640)] },
  { type: 'expiration_button', sequence: 1 },
  {
    type: 'coupon_download',
    sequence: 4,
    paths: [picture('strip_dealCoupons.jpg', 280)],
    coupon_ids: [couponNo.deal, couponNo.dealCart],
  },
  {
    type: 'slider',
    sequence: 30,
    paths: [picture('strip_serum.jpg', 280, exhibition(1)), picture('strip_lips.jpg', 280, exhibition(2))],
  },
];

/** Pages of pictures alone. */
export const couponPages = [{ template: 1, details }];

export function seedDeals(products: ShopProduct[], options: ProductOption[], start: number) {
  const optionsOf = (productId: number) => options.filter((option) => option.productId === productId);
  // The discount has to be more than 20 per cent: 8,000 instead of 10,000 is not enough.
  const plain = products.filter(
    ({ id, price, salePrice, optionLabels }) =>
      id > 120_000_100 && salePrice < price * 0.8 && !optionLabels.length,
  );
  const inStock = plain
    .map(({ id }) => id)
    .filter((id) => optionsOf(id)[0]?.stock)
    .toReversed();
  // At least three products are needed, or the stock changes below throw.
  const productIds = inStock.slice(0, 13);
  // Of the second product little is left, of the third nothing.
  optionsOf(productIds[1]!)[0]!.stock = 7;
  // The products were chosen before this, so the sold-out one stays in the section.
  optionsOf(productIds[2]!)[0]!.stock = 0;

  // Cut to the full hour, so that sales begin and end on one.
  const hour = Math.floor(start / HOUR) * HOUR;
  // Each sale lasts three days from its offset: -8 ended five days ago, -1 runs for two more days,
  // and 6 is still to come. `shows` only chooses the icon.
  const deal = (id: number, title: string, shows: number, days: number, link: object): Deal => ({
    id,
    title,
    image: `icon_${shows}.png`,
    beginsAt: hour + days * DAY,
    endsAt: hour + (days + 3) * DAY,
    content: { details, bg: 'e0457b', gradation_color: 'pink', link },
  });
  const deals = [
    deal(401, '환절기 보습 타임딜', 4020, -8, { link: 'productSection', sectionNo: 401 }),
    deal(402, '이번 주 타임딜', 4030, -1, { link: 'commerceHome' }),
    deal(403, '베스트 틴트 타임딜', 2020, 6, exhibition(2)),
    deal(404, '선케어 타임딜', 8020, 13, exhibition(3)),
  ];
  // The running sale gets the first 13 products. The others get four each from behind those, at 13
  // to 16, 21 to 24 and 25 to 28, so no product is in two sections; with too few in stock they get
  // shorter.
  const sections = deals.map(({ id, title }, index): ProductSection => ({
    id,
    label: title,
    productIds: index === 1 ? productIds : inStock.slice(13 + index * 4, 17 + index * 4),
  }));
  return { deals, sections };
}
