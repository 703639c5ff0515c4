/*
 * Reads one page of a product's inquiries and turns each into a flat row for a list, keeping the
 * first answer. A failed request rejects in rowsOfPage rather than passing as an empty page.
 */
import { getProductInquiries, type ProductInquiry } from '@/api/shop';
import { rowsOfPage } from '../useShopPages';

const toProductInquiryItem = (inquiry: ProductInquiry) => ({
  id: inquiry.inquiryNo,
  nickname: inquiry.registerName ?? '',
  date: inquiry.registerYmdt,
  answerType: inquiry.replied ? 'finish' : 'wait',
  title: inquiry.title,
  question: inquiry.content,
  answer: inquiry.answers?.[0]?.content,
});

export type ProductInquiryItem = ReturnType<typeof toProductInquiryItem>;

export const getProductInquiryItems = (productNo: number, pageNumber: number, pageSize: number) =>
  rowsOfPage(getProductInquiries(productNo, pageNumber, pageSize), toProductInquiryItem);
