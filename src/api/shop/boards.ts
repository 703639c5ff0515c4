import { requestChange, requestGet, requestGetWithoutAlert } from './client';
import { shopEndpoints } from './endpoints';
import { filled, fillPage } from './filled';
import type { BoardQuery, Inquiry, InquiryQuery, MyProductInquiry } from './records/members';
import { known } from './result';

/** So many of a person's inquiries are looked through for one whose answer was lost. */
const NEWEST = 10;

export const getBoardCategory = (boardNo: string) => requestGet(shopEndpoints.boardCategories, { boardNo });
export const getBoardArticles = (boardNo: string, query: BoardQuery) =>
  filled(requestGetWithoutAlert(shopEndpoints.boardArticles, { boardNo, ...query }), fillPage);
export const getDetailArticles = (boardNo: string, articleNo: number) =>
  requestGetWithoutAlert(shopEndpoints.boardArticle, { boardNo, articleNo });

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
      async find(isNewer) {
        const newest = await known(getMyProductInquiries({ pageNumber: 1, pageSize: NEWEST }));
        const isSame = (row: MyProductInquiry) =>
          row.title === title && row.content === content && isNewer(row.registerYmdt);
        return newest?.items.some(isSame) ? {} : undefined;
      },
    },
  );

export const registerOneToOneInquiry = (
  inquiryContent: string,
  inquiryTypeNo: number,
  answerEmailSendYn: boolean,
  answerSmsSendYn: boolean,
  inquiryTitle: string,
  orderNo?: string,
  productNo?: number,
  fileName?: string,
) =>
  requestChange(
    shopEndpoints.createInquiry,
    {
      inquiryTitle,
      answerEmailSendYn,
      originalFileName: fileName,
      uploadedFileName: fileName,
      orderNo,
      inquiryTypeNo,
      answerSmsSendYn,
      inquiryContent,
      productNo,
    },
    {
      async find(isNewer) {
        const newest = await known(getInquiry({ pageNumber: 1, pageSize: NEWEST }));
        const isSame = (row: Inquiry) =>
          row.inquiryTitle === inquiryTitle &&
          row.inquiryContent === inquiryContent &&
          isNewer(row.registerYmdt);
        return newest?.items.some(isSame) ? {} : undefined;
      },
    },
  );
