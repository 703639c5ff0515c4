/*
 * Reads a person's product and order inquiries of the last year, page by page, and turns the API's
 * items into flat rows for display. Each hook gives useShopPages a reader that maps a page's
 * items, and idOf to key them. Both query keys begin with inquiriesKey, so the two lists can be
 * matched by that one prefix.
 */
import * as shop from '@/api/shop';
import { INQUIRY_REPLY_STATUS, PRODUCT_INQUIRY_TYPE } from '@/entities/product/constants';
import { convertDate, toShopImage, unescapeText } from '@/entities/product/formats';
import { extractInquiryTag } from '../inquiryTag';
import { rowsOfPage, useShopPages } from '../useShopPages';

/** A person's own inquiries come without a number. */
const idOfAll = (...facts: unknown[]) => JSON.stringify(facts);

/**
 * The id is a JSON array of facts, in which a missing order number becomes null. A status that the
 * table does not hold counts as unanswered, and a missing order number or answer becomes an empty
 * string, which the row tests for.
 */
const toOrderInquiryRow = (item: shop.Inquiry) => ({
  id: idOfAll(item.registerYmdt, item.orderNo, item.inquiryTitle, item.inquiryContent),
  replyStatus: INQUIRY_REPLY_STATUS[item.inquiryStatus] ?? false,
  inquiryType: extractInquiryTag(item.inquiryType?.inquiryTypeName?.trim()).text,
  inquiryRegisterDate: convertDate(item.registerYmdt, shop.DOT_DATE_FORMAT),
  productName: unescapeText(item.productName ?? ''),
  inquiryOrderNo: item.orderNo ?? '',
  inquiryTitle: item.inquiryTitle,
  inquiryContent: item.inquiryContent,
  inquiryContentImage: toShopImage(item.imageUrls),
  answers: item.answer?.answerContent ?? '',
});

/**
 * Several answers may come; the first one is shown, and a missing one gives an empty string.
 */
const toProductInquiryRow = (item: shop.MyProductInquiry) => ({
  id: idOfAll(item.registerYmdt, item.productName, item.title, item.content),
  replied: item.replied,
  inquiryType: PRODUCT_INQUIRY_TYPE[item.type] ?? '',
  inquiryRegisterDate: convertDate(item.registerYmdt, shop.DOT_DATE_FORMAT),
  productName: unescapeText(item.productName),
  productImage: toShopImage(item.imageUrl),
  inquiryTitle: item.title ?? '',
  inquiryContent: item.content,
  answers: item.answers?.[0]?.content ?? '',
});

/**
 * Follows the mapper's result, so a field added there reaches the row's type by itself.
 */
export type OrderInquiryRow = ReturnType<typeof toOrderInquiryRow>;
export type ProductInquiryRow = ReturnType<typeof toProductInquiryRow>;

const getOrderInquiry = (page: number, size: number) =>
  rowsOfPage(shop.getInquiry(shop.inquiriesOfLastYear(page, size)), toOrderInquiryRow);

const getMyProductInquiry = (page: number, size: number) =>
  rowsOfPage(shop.getMyProductInquiries(shop.ofLastYear(page, size)), toProductInquiryRow);

const idOf = ({ id }: { id: string }) => id;

/** All that is read of inquiries. */
export const inquiriesKey = ['inquiries'] as const;

export const useMyOrderInquiry = () =>
  useShopPages({
    pageSize: 10,
    read: getOrderInquiry,
    keyOf: idOf,
    queryKey: [...inquiriesKey, 'my orders'],
  });

export const useMyProductInquiry = () =>
  useShopPages({
    pageSize: 10,
    read: getMyProductInquiry,
    keyOf: idOf,
    queryKey: [...inquiriesKey, 'my products'],
  });
