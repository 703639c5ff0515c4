/*
 * Runs the shop's seeders in the order they depend on each other and gathers their results in one
 * object. Products and their options come first, since most other seeders take them; coupons are
 * needed again for the orders. The lists share their product and option objects, so a change by
 * one seeder shows in the others.
 */
import type { Cosmetic, CosmeticOption } from '../cosmetics';
import type { Person } from '../people';
import { seedAddresses } from './addresses';
import { seedCart } from './cart';
import { seedCoupons } from './coupons';
import { seedDeals } from './deals';
import { seedExhibitions, seedSections } from './exhibitions';
import { seedInquiries } from './inquiries';
import { seedMoney } from './money';
import { seedOrders, type OrderSheet, type Payment, type ReviewTicket } from './orders';
import { deliveryGroups, partners } from './partners';
import { seedPoints } from './points';
import { seedPacks, seedProducts } from './products';
import { shopCategories } from './shelves';
import { seedStoreBlocks } from './storeHome';
import { seedWishes, withLongList, type Wish } from './wishes';

export type { ProductOption, ShopProduct } from './products';
export { wishId } from './wishes';

/**
 * At least nine people are needed: the address book takes the first two, and product questions
 * take their askers from the ninth on.
 */
type Sources = { people: Person[]; cosmetics: Cosmetic[]; options: CosmeticOption[] };

/** What the shop sells and offers, and what people hold of it. */
export function seedShop({ people, cosmetics, options: shades }: Sources, start: number) {
  const { products, options } = seedProducts(cosmetics, shades, start);
  // Packs join the products only in the result. Coupons, deals, carts, orders and wishes are
  // seeded without them.
  const packs = seedPacks(cosmetics, products, start);
  // Throws if no product has a matching discount, as the member's last coupon comes from the first
  // matching event.
  const { coupons, issuedCoupons, matchingEvents } = seedCoupons(people, products, start);
  // Has to stay ahead of the cart, which picks options by the stock that this call changes.
  const { deals, sections } = seedDeals(products, options, start);
  const { inquiries, productQuestions } = seedInquiries(people, products, start);
  return {
    shopCategories,
    partners,
    deliveryGroups,
    products: [...products, ...packs.products],
    productOptions: [...options, ...packs.options],
    productSections: [...seedSections(products), ...sections],
    exhibitions: seedExhibitions(products, start),
    storeBlocks: seedStoreBlocks(),
    deals,
    coupons,
    issuedCoupons,
    matchingEvents,
    moneyEntries: seedMoney(people, start),
    pointEntries: seedPoints(people, start),
    cartLines: seedCart(people, products, options, start),
    addresses: seedAddresses(people, start),
    orderSheets: [] as OrderSheet[],
    payments: [] as Payment[],
    reviewTickets: [] as ReviewTicket[],
    orders: seedOrders(people, { products, options, coupons }, start),
    wishes: withLongList(seedWishes(5, 0.04, people, products, start), people[1]!, products, start),
    viewedProducts: seedWishes(51, 0.04, people.slice(0, 2), products, start),
    inquiries,
    productQuestions,
    productEncores: [] as Wish[],
  };
}
