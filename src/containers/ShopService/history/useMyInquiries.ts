import * as shop from '@/api/shop';
import { INQUIRY_REPLY_STATUS, PRODUCT_INQUIRY_TYPE } from '@/entities/product/constants';
import { convertDate, toShopImage, unescapeText } from '@/entities/product/formats';
import { extractInquiryTag } from '../inquiryTag';
import { useShopPages } from '../useShopPages';

export interface InquiryRow {
  id: number;
  replied: boolean;
  inquiryType: string;
  inquiryRegisterDate: string;
  productName: string;
  productImage?: { uri: string };
  inquiryOrderNo?: string;
  inquiryTitle: string;
  inquiryContent: string;
  inquiryContentImage?: { uri: string };
  /** HTML. */
  answers: string;
}

const toOrderInquiryRow = (item: shop.Inquiry): InquiryRow => ({
  id: item.inquiryNo,
  replied: INQUIRY_REPLY_STATUS[item.inquiryStatus] ?? false,
  inquiryType: extractInquiryTag(item.inquiryType?.inquiryTypeName?.trim()).text,
  inquiryRegisterDate: convertDate(item.registerYmdt, shop.DOT_DATE_FORMAT),
  productName: unescapeText(item.productName ?? ''),
  inquiryOrderNo: item.orderNo,
  inquiryTitle: item.inquiryTitle,
  inquiryContent: item.inquiryContent,
  inquiryContentImage: toShopImage(item.imageUrls?.[0]),
  answers: item.answer?.answerContent ?? '',
});

const toProductInquiryRow = (item: shop.ProductInquiry): InquiryRow => ({
  id: item.inquiryNo,
  replied: item.replied,
  inquiryType: PRODUCT_INQUIRY_TYPE[item.type] ?? '',
  inquiryRegisterDate: convertDate(item.registerYmdt, shop.DOT_DATE_FORMAT),
  productName: unescapeText(item.productName),
  productImage: toShopImage(item.imageUrl),
  inquiryTitle: item.title,
  inquiryContent: item.content,
  answers: item.answers?.[0]?.content ?? '',
});

const ofLastYear = (pageNumber: number, pageSize: number) => ({
  pageNumber,
  pageSize,
  startYmd: shop.getCommerceHistoryRequestDate(),
  endYmd: shop.getCommerceHistoryCurrentDate(),
  hasTotalCount: true,
  searchType: 'ALL',
});

const paging = { pageSize: 10, keyOf: ({ id }: InquiryRow) => id };

export const useMyOrderInquiry = () =>
  useShopPages({
    ...paging,
    request: (page, size) =>
      shop.getInquiry({ ...ofLastYear(page, size), inquiryStatuses: 'ISSUED,ASKED,IN_PROGRESS,ANSWERED' }),
    convert: toOrderInquiryRow,
  });

export const useMyProductInquiry = () =>
  useShopPages({
    ...paging,
    request: (page, size) => shop.getMyProductInquiries(ofLastYear(page, size)),
    convert: toProductInquiryRow,
  });
