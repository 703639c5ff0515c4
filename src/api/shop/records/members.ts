import type { PageQuery, PeriodQuery } from './common';

/** What the shop gives for a signed-in member's back-end token. */
export type ShopToken = { accessToken?: string; refreshToken?: string; expireIn: number };

export type MallMeta = { inquiryType?: { inquiryTypeNo: number; inquiryTypeName: string }[] | null };

export type ShopProfile = {
  memberNo: number;
  memberName: string;
  memberId: string;
  mobileNo: string;
  nickname: string;
  email?: string | null;
};

export type BoardCategory = { categoryNo: number; label: string };
export type BoardQuery = PageQuery & { categoryNo?: number };
export type BoardArticle = { articleNo: number; categoryLabel: string; title: string };

export type InquiryQuery = PageQuery & PeriodQuery & { inquiryStatuses?: string; searchType?: string };

/** A private question to the shop. */
export type Inquiry = {
  inquiryType?: { inquiryTypeName?: string | null } | null;
  /** "ANSWERED", or one of several before that. */
  inquiryStatus: string;
  productName?: string | null;
  orderNo?: string | null;
  inquiryTitle: string;
  inquiryContent: string;
  imageUrls?: string[] | null;
  registerYmdt: string;
  /** HTML. */
  answer?: { answerContent?: string | null } | null;
};

export type AskedOfProduct = {
  registerYmdt: string;
  replied: boolean;
  title?: string | null;
  content: string;
  /** HTML. */
  answers?: { content: string }[] | null;
};

/** A question as everybody reads it below its product. */
export type ProductInquiry = AskedOfProduct & { inquiryNo: number; registerName?: string | null };

/** The same as whoever asked it finds it. */
export type MyProductInquiry = AskedOfProduct & {
  type: string;
  productName: string;
  imageUrl?: string | null;
};

/** By type of terms; the contents are HTML. */
export type ShopTerms = Record<string, { contents: string }>;

export type NewInquiry = {
  inquiryTitle: string;
  answerEmailSendYn: 'Y' | 'N';
  originalFileName?: string;
  uploadedFileName?: string;
  orderNo?: string;
  inquiryTypeNo: number;
  answerSmsSendYn: 'Y' | 'N';
  inquiryContent: string;
  productNo?: number;
};
