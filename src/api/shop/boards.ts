import { requestChange, requestGet, requestGetWithoutAlert } from './client';
import { shopEndpoints } from './endpoints';
import { filled, fillPage } from './filled';
import type { BoardQuery, InquiryQuery } from './records/members';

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
