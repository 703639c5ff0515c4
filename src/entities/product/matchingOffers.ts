import { useQuery } from '@tanstack/react-query';
import { graphqlApi, needed } from '@/api/graphql';
import { useIsShown } from '@/store/hooks/useIsShown';
import { freshFor, minutesToMilliSeconds, queryClient, screenRead } from '@/store/queryCache';
import type { CouponStanding } from '../coupon/coupon';
import { couponsKey, getMyCoupons } from '../coupon/service';
import type { HomeProduct } from './homeProducts';
import { offerOf, type MatchingEventItem, type MatchingOffer } from './matchingDiscount';
import { applyDiscount, getDiscountRate } from './price';
import type { Product } from './product';

type Offers = ReadonlyMap<number, MatchingOffer | undefined>;

/** By product. Rejects when it can't be read what the person holds. */
async function readMatchingOffers(): Promise<Offers> {
  const entries = await needed(graphqlApi.shopListMatchCoupon());
  const taken = entries.filter(({ myCoupon }) => myCoupon);
  const couponNos = taken.flatMap((entry) => entry.couponNos);
  const own = taken.length > 0 && (await getMyCoupons({ pageNumber: 1, pageSize: taken.length, couponNos }));
  if (own && own.hasFailed) throw new Error('The coupons did not come');
  const eventsOf = (productNo: number) => entries.filter((entry) => entry.productNo === productNo);
  return new Map(
    entries.map(({ productNo }) => [productNo, offerOf(eventsOf(productNo), own ? own.coupons : [])]),
  );
}

// Many cards share one reading: not each that scrolls into sight asks anew.
const reading = {
  ...screenRead,
  staleTime: freshFor(minutesToMilliSeconds(5)),
  retryOnMount: false,
  queryKey: [...couponsKey, 'matching'],
  queryFn: readMatchingOffers,
};

interface CardPrice {
  originalPrice: number;
  price: number;
  /** In per cent, off the original price. */
  rate: number;
  /** Where the price counts on the best matching coupon: the price without it. */
  priceWithoutCoupon?: number;
}

/** The price that this person can have, and what the matching coupon in it still is to them. */
export function useOwnPrice(
  productId: number,
  { originalPrice, price, rate, priceWithoutCoupon }: CardPrice,
): { price: number; rate: number; standing: CouponStanding } {
  const countsOnCoupon = priceWithoutCoupon !== undefined;
  const { data: offer } = useQuery(
    {
      ...reading,
      enabled: useIsShown() && countsOnCoupon,
      select: (offers: Offers) => offers.get(productId),
    },
    queryClient,
  );
  if (!countsOnCoupon || !offer || offer.standing === 'open') return { price, rate, standing: 'open' };
  const own = applyDiscount(priceWithoutCoupon, offer.rate);
  return { price: own, rate: getDiscountRate(originalPrice, own), standing: offer.standing };
}

export const useOwnItemPrice = (item: MatchingEventItem) =>
  useOwnPrice(item.productId, {
    originalPrice: item.originalPrice,
    price: item.maxExpectedDiscountedPrice,
    rate: item.maxExpectedDiscountRate,
    priceWithoutCoupon: item.actualPrice,
  });

export const useOwnProductPrice = (product: Product) =>
  useOwnPrice(product.productId, {
    ...product,
    price: product.discountedPrice,
    rate: product.discountedRate,
  });

export function useOwnHomePrice(product: HomeProduct) {
  const own = useOwnPrice(product.id, { ...product, rate: product.discountRate });
  /** The price counts on a coupon that the person has yet to earn. */
  return { ...own, isUpTo: product.isMatchingDiscount && own.standing === 'open' };
}
