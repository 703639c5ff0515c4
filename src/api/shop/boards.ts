import { requestChange, requestGet, requestGetWithoutAlert } from './client';
import { shopEndpoints } from './endpoints';
import type { BoardQuery, InquiryQuery } from './records/members';

export const getBoardCategory = (boardNo: string) => requestGet(shopEndpoints.boardCategories, { boardNo });
export const getBoardArticles = (boardNo: string, query: BoardQuery) =>
  requestGetWithoutAlert(shopEndpoints.boardArticles, { boardNo, ...query });
export const getDetailArticles = (boardNo: string, articleNo: number) =>
  requestGetWithoutAlert(shopEndpoints.boardArticle, { boardNo, articleNo });

export const getInquiry = (query: InquiryQuery) => requestGetWithoutAlert(shopEndpoints.inquiries, query);
export const getMyProductInquiries = (query: InquiryQuery) =>
  requestGetWithoutAlert(shopEndpoints.memberProductInquiries, query);
export const getProductInquiries = (productNo: number, pageNumber: number, pageSize: number) =>
  requestGetWithoutAlert(shopEndpoints.productInquiries, { productNo, pageNumber, pageSize });
export const registerProductInquiry = (productNo: number, content: string, title: string) =>
  requestChange(shopEndpoints.createProductInquiry, { productNo, content, title });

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
  requestChange(shopEndpoints.createInquiry, {
    inquiryTitle,
    answerEmailSendYn,
    originalFileName: fileName,
    uploadedFileName: fileName,
    orderNo,
    inquiryTypeNo,
    answerSmsSendYn,
    inquiryContent,
    productNo,
  });
