/*
 * Reads the shop's boards and inquiries, and registers new inquiries. Pages of a list pass through
 * `fillPage` before a caller sees them. Each registration gives `requestChange` a `find` beside
 * the body, which looks for the inquiry among the person's rows to learn whether a request with a
 * lost answer got through. For that it reads lists silently and unfilled, with the same one-year
 * queries that are exported here.
 */
import { requestChange, requestGet, requestGetSilently, requestGetWithoutAlert } from './client';
import { getCommerceHistoryCurrentDate, getCommerceHistoryRequestDate } from './constants';
import { shopEndpoints } from './endpoints';
import { filled, fillPage } from './filled';
import type { RaggedPage } from './records/common';
import type { AskedOfProduct, BoardQuery, InquiryQuery } from './records/members';
import { known, type CommerceErrorHandler } from './result';

/** So many inquiries are looked through for one whose answer was lost. */
const NEWEST = 10;

/**
 * Gives an empty object as the sign that a row matched, and undefined when none did. Callers must
 * test for undefined, not for content.
 */
async function findAmong<Row>(
  newest: Promise<CommerceErrorHandler<RaggedPage<Row>>>,
  isSame: (row: Row) => boolean,
) {
  // A page that couldn't be had, or one without items, counts as not found. The optional steps are
  // needed because these pages haven't been through `fillPage`.
  return (await known(newest))?.items?.some(isSame) ? {} : undefined;
}

export const getBoardCategory = (boardNo: string) => requestGet(shopEndpoints.boardCategories, { boardNo });
export const getBoardArticles = (boardNo: string, query: BoardQuery) =>
  filled(requestGetWithoutAlert(shopEndpoints.boardArticles, { boardNo, ...query }), fillPage);
export const getDetailArticles = (boardNo: string, articleNo: number) =>
  requestGetWithoutAlert(shopEndpoints.boardArticle, { boardNo, articleNo });

/** A page of a person's questions about products, as the shop is always asked for them. */
export const ofLastYear = (pageNumber: number, pageSize: number): InquiryQuery => ({
  pageNumber,
  pageSize,
  startYmd: getCommerceHistoryRequestDate(),
  endYmd: getCommerceHistoryCurrentDate(),
  hasTotalCount: true,
  searchType: 'ALL',
});
/** The same of their private ones. */
export const inquiriesOfLastYear = (pageNumber: number, pageSize: number): InquiryQuery => ({
  ...ofLastYear(pageNumber, pageSize),
  inquiryStatuses: 'ISSUED,ASKED,IN_PROGRESS,ANSWERED',
});

export const getInquiry = (query: InquiryQuery) =>
  filled(requestGetWithoutAlert(shopEndpoints.inquiries, query), fillPage);
export const getMyProductInquiries = (query: InquiryQuery) =>
  filled(requestGetWithoutAlert(shopEndpoints.memberProductInquiries, query), fillPage);
export const getProductInquiries = (productNo: number, pageNumber: number, pageSize: number) =>
  filled(
    requestGetWithoutAlert(shopEndpoints.productInquiries, { productNo, pageNumber, pageSize }),
    fillPage,
  );
export const registerProductInquiry = (productNo: number, content: string, title: string) =>
  requestChange(
    shopEndpoints.createProductInquiry,
    { productNo, content, title },
    {
      // Both lists must hold a matching row. The product's list is asked only after the person's
      // own has matched, so a miss in the first one costs a single request.
      async find(isNewer) {
        // A missing title equals an empty one, so a question sent with '' is still recognised. The
        // time check keeps an older question with the same words from passing for this one.
        const isSame = (row: AskedOfProduct) =>
          (row.title ?? '') === title && row.content === content && isNewer(row.registerYmdt);
        // The person's own list doesn't tell the product, and the product's doesn't tell the person.
        const own = requestGetSilently(shopEndpoints.memberProductInquiries, ofLastYear(1, NEWEST));
        // One page of ten rows: a match in eleventh place wouldn't be seen.
        const ofProduct = { productNo, pageNumber: 1, pageSize: NEWEST };
        return (
          (await findAmong(own, isSame)) &&
          findAmong(requestGetSilently(shopEndpoints.productInquiries, ofProduct), isSame)
        );
      },
    },
  );

/**
 * The two flags go as letters: `byEmail` true and `bySms` false give "Y" and "N". `fileName` fills
 * both the original and the uploaded name; no file is sent from here.
 */
export const registerOneToOneInquiry = (
  inquiryContent: string,
  inquiryTypeNo: number,
  byEmail: boolean,
  bySms: boolean,
  inquiryTitle: string,
  orderNo?: string,
  productNo?: number,
  fileName?: string,
) =>
  requestChange(
    shopEndpoints.createInquiry,
    {
      inquiryTitle,
      answerEmailSendYn: byEmail ? 'Y' : 'N',
      originalFileName: fileName,
      uploadedFileName: fileName,
      orderNo,
      inquiryTypeNo,
      answerSmsSendYn: bySms ? 'Y' : 'N',
      inquiryContent,
      productNo,
    },
    {
      // One list is enough here, since its rows carry the order number to compare. An inquiry
      // without an order matches a row where the number is null or missing, because both sides
      // fall back to ''.
      find: (isNewer) =>
        findAmong(
          requestGetSilently(shopEndpoints.inquiries, inquiriesOfLastYear(1, NEWEST)),
          (row) =>
            row.inquiryTitle === inquiryTitle &&
            row.inquiryContent === inquiryContent &&
            (row.orderNo ?? '') === (orderNo ?? '') &&
            isNewer(row.registerYmdt),
        ),
    },
  );
