import type { PageQuery, PeriodQuery } from './common';

/** What the shop gives for a signed-in member's back-end token. */
export type ShopToken = { accessToken?: string; refreshToken?: string; expireIn: number };

export type MallMeta = { inquiryType: { inquiryTypeNo: number; inquiryTypeName: string }[] };

export type ShopProfile = {
  memberNo: number;
  memberName: string;
  memberId: string;
  mobileNo: string;
  nickname: string;
  email: string;
};

export type BoardCategory = { categoryNo: number; label: string };
export type BoardQuery = PageQuery & { categoryNo?: number };
export type BoardArticle = { articleNo: number; categoryLabel: string; title: string };

export type InquiryQuery = PageQuery & PeriodQuery & { inquiryStatuses?: string; searchType?: string };

export type Inquiry = {
  inquiryNo: number;
  inquiryType: { inquiryTypeName: string };
  inquiryStatus: 'ISSUED' | 'ASKED' | 'IN_PROGRESS' | 'ANSWERED';
  productName: string;
  orderNo: string;
  inquiryTitle: string;
  inquiryContent: string;
  imageUrls: string[];
  registerYmdt: string;
  answer?: { answerContent: string };
};

export type ProductInquiry = {
  inquiryNo: number;
  registerName: string;
  registerYmdt: string;
  replied: boolean;
  title: string;
  content: string;
  type: string;
  productName: string;
  imageUrl: string;
  answers: { content: string }[];
};

/** By type of terms; the contents are HTML. */
export type ShopTerms = Record<string, { contents: string }>;

export type NewInquiry = {
  inquiryTitle: string;
  answerEmailSendYn: boolean;
  originalFileName?: string;
  uploadedFileName?: string;
  orderNo?: string;
  inquiryTypeNo: number;
  answerSmsSendYn: boolean;
  inquiryContent: string;
  productNo?: number;
};
