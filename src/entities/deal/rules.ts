/*
 * Decides how a product looks by its stock, and puts durations into days, hours and minutes.
 */
import type { SectionProduct } from '@/api/shop';
import { millisecondsBetween } from '@/store/dates';
import { t } from '@/store/texts';
import { color } from '@/theme';

export const freeDelivery = () => t('cart/delivery/free');

/** Fewer than so many are worth a word. */
const FEW = 10;

/**
 * A stock of 9 is shown, one of 10 is not.
 */
export const getInformationToShow = (soldOut: boolean, stockCnt: number, mainColor: string) => ({
  isShow: !soldOut && stockCnt < FEW,
  buttonText: t(soldOut ? 'deal/request/encore' : 'deal/pick'),
  buttonBackgoundColor: soldOut ? color.black3 : mainColor,
  isDisabledButton: !soldOut,
  priceColor: soldOut ? color.gray_400 : color.black3,
  rateColor: soldOut ? color.gray_400 : mainColor,
});

/** The days count on through the months. */
export function splitDuration(milliseconds: number): [days: number, hours: number, minutes: number] {
  // A time already past counts as 0, and `|| 0` turns the NaN of an unreadable date into 0.
  const minutes = Math.max(0, Math.floor(milliseconds / 60_000)) || 0;
  // 1563 minutes give 1 day, 26 % 24 = 2 hours and 3 minutes.
  return [Math.floor(minutes / 1440), Math.floor(minutes / 60) % 24, minutes % 60];
}

export function getSoldOutInfomation({
  saleStartYmdt,
  saleEndYmdt,
}: Pick<SectionProduct, 'saleStartYmdt' | 'saleEndYmdt'>) {
  // Whole days pick the text: 0 the first, 1 the second, 2 or more the general one.
  const [days] = splitDuration(millisecondsBetween(saleStartYmdt, saleEndYmdt));
  return t(['deal/soldOut/oneDay', 'deal/soldOut/twoDays'][days] ?? 'deal/soldOut');
}
