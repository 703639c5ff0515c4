import type { Cosmetic, CosmeticOption } from '../cosmetics';
import type { Person } from '../people';
import { Table } from '../table';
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

/** What the shop sells and offers, and what people hold of it. */
export function seedShop(people: Person[], cosmetics: Cosmetic[], shades: CosmeticOption[], start: number) {
  const { products, options } = seedProducts(cosmetics, shades, start);
  const packs = seedPacks(cosmetics, products, start);
  const { coupons, issuedCoupons, matchingEvents } = seedCoupons(people, products, start);
  const { deals, sections } = seedDeals(products, options, start);
  const { inquiries, productQuestions } = seedInquiries(people, products, start);
  return {
    shopCategories: new Table(shopCategories),
    partners: new Table(partners),
    deliveryGroups: new Table(deliveryGroups),
    products: new Table([...products, ...packs.products]),
    productOptions: new Table([...options, ...packs.options]),
    productSections: new Table([...seedSections(products), ...sections]),
    exhibitions: new Table(seedExhibitions(products, start)),
    storeBlocks: new Table(seedStoreBlocks()),
    deals: new Table(deals),
    coupons: new Table(coupons),
    issuedCoupons: new Table(issuedCoupons),
    matchingEvents: new Table(matchingEvents),
    moneyEntries: new Table(seedMoney(people, start)),
    pointEntries: new Table(seedPoints(people, start)),
    cartLines: new Table(seedCart(people, products, options, start)),
    addresses: new Table(seedAddresses(people, start)),
    orderSheets: new Table<OrderSheet>(),
    payments: new Table<Payment>(),
    reviewTickets: new Table<ReviewTicket>(),
    orders: new Table(seedOrders(people, { products, options, coupons }, start)),
    wishes: new Table(
      withLongList(seedWishes(5, 0.04, people, products, start), people[1]!, products, start),
    ),
    viewedProducts: new Table(seedWishes(51, 0.04, people.slice(0, 2), products, start)),
    inquiries: new Table(inquiries),
    productQuestions: new Table(productQuestions),
    productEncores: new Table<Wish>(),
  };
}
