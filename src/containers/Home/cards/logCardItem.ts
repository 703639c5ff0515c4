/*
 * Turns a tap on a card item into an analytics event. A kind of logCardItem takes the item first
 * and then the event's name with extra fields, so a caller can bind the item early. The link is
 * parsed only at the second call, and nothing is logged when it leads to another page or the
 * reader returns undefined.
 */
import { logEvent, type EventParams } from '@/api/logging/analytics';
import type { CardViewItem } from '@/api/v4/cards';
import { parseLink } from '@/shared/links/appLinks';

/** A tag holds a price as a plain number; "12,900" is none. */
export const toPrice = (text: string | undefined) => Math.trunc(Number(text)) || 0;

/** An item is logged only when its link leads to the page that its kind is about. */
const logger =
  (page: string, read: (item: CardViewItem, params: Record<string, unknown>) => EventParams | undefined) =>
  (item: CardViewItem) =>
  (event: string, extra: EventParams = {}) => {
    const target = parseLink(item.link);
    const fields = target?.page === page ? read(item, target.params) : undefined;
    // The item's own fields come last and win over extras of the same name.
    if (fields) logEvent(event, { ...extra, ...fields });
  };

export const logCardItem = {
  Product: logger('CosmeticsDetail', ({ title, text, tagList }, { shopId, goodsNo, selectedOpt }) => {
    // A missing or unreadable id becomes NaN, which stops the log just as 0 does.
    if (!Number(shopId) || !Number(goodsNo)) return undefined;
    return {
      goods_option_id: `${Number(shopId)}${Number(goodsNo)}_${Number(selectedOpt) || 0}`,
      brand_name: title,
      goods_name: text,
      option_name: tagList?.[0]?.text,
    };
  }),
  Commodity: logger('ProductDetail', ({ title, text, tagList }, { productId }) => {
    if (!Number(productId)) return undefined;
    return {
      product_id: productId,
      brand_name: title,
      product_name: text,
      price: toPrice(tagList?.[1]?.text),
    };
  }),
  UserContent: logger('PageView', ({ title, text }, { contentId }) =>
    contentId === undefined ? undefined : { title, text },
  ),
};
