import dayjs from 'dayjs';
import { EXCHANGE_UNIT } from '@/api/shop/constants';
import { serverTime, type DateInput } from '@/store/dates';
import { t } from '@/store/texts';
import { forceEnterNumber, toCommaNumber } from '@/store/utils/text';

/** For what people type: everything but digits is dropped. */
export const applyThousandSeparator = (text: string) => toCommaNumber(forceEnterNumber(text));

export const moneyWon = (amount: number) => t('commerce/priceWon', toCommaNumber(amount));

export const attachCountUnit = (count: number | string) => t('commerce/count', count);

/** Less than one unit stays as it is. */
export const floorNumberOnUnit = (amount: number, unit = EXCHANGE_UNIT) =>
  amount >= unit ? Math.floor(amount / unit) * unit : amount;

const unbuyable = new Map([
  ['READY', 'unbuyableReason/ready'],
  ['FINISHED', 'unbuyableReason/finished'],
  ['STOP', 'unbuyableReason/stop'],
  ['PROHIBITION', 'unbuyableReason/prohibition'],
]);

/** The text key that says why a product is not on sale. */
export const getSaleStatusKey = (state: string) => unbuyable.get(state);

/** The state of the sale counts before the stock. */
export function getUnbuyable({ saleStatusType, soldout }: { saleStatusType: string; soldout: boolean }) {
  const key = getSaleStatusKey(saleStatusType) ?? (soldout ? 'soldOut' : undefined);
  return { canBuy: !key, unbuyableReason: key && t(key) };
}

/** What is no date gives an empty text. */
export function convertDate(date: DateInput, pattern = 'YYYY-MM-DD') {
  const day = dayjs(date ?? null);
  return day.isValid() ? day.format(pattern) : '';
}

/** The last day of a coupon as the number YYYYMMDD; one without an end lasts some days from its download. */
export const getCouponEndDate = (useEndYmdt: string | null | undefined, useDays: number) =>
  Number(convertDate(useEndYmdt || serverTime().add(useDays, 'day'), 'YYYYMMDD'));

const characters: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'" };

export const unescapeText = (text: string) =>
  text.replace(/&(amp|lt|gt|quot|#39);/g, (entity, name: string) => characters[name] ?? entity);

/** The platform leaves the protocol out of some addresses. */
export const attachHttpsToUri = (uri: string) => (uri.startsWith('http') ? uri : `https:${uri}`);

export const attachHttpsToHtml = (html: string) => html.replaceAll('src="//', 'src="https://');

/** A picture of the platform as an image source; of several the first, and nothing where there is none. */
export function toShopImage(uris: string | readonly string[] | null | undefined) {
  const uri = typeof uris === 'string' ? uris : uris?.[0];
  return uri ? { uri: attachHttpsToUri(uri) } : undefined;
}
