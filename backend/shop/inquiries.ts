/*
 * Handles the help boards, a member's inquiries to the shop and questions about products. Lists of
 * inquiries and questions share newest, which filters by period, sorts and passes the rows on for
 * paging; the board articles keep their own order. Creating either kind checks the text and what
 * it refers to, then adds a record without an answer. The views read the state from that: no
 * answer yet means open.
 */
import { Hono } from 'hono';
import { shopEndpoints } from '../../src/api/shop/endpoints';
import type { PeriodQuery } from '../../src/api/shop/records/common';
import { answer, answerMember } from '../answer';
import { now, stamp, world } from '../world';
import { nicknameOf } from '../world/derive';
import { faqBoard } from '../world/shop/faq';
import { inquiryTypes, type ProductQuestion } from '../world/shop/inquiries';
import { escapeHtml, originOf, pictureOf } from './cards';
import { ordersOf } from './holdings';
import { refuse } from './refusal';
import { isInPeriod, toShopPage } from './search';

/** The shop's customer service. */
export const inquiryRoutes = new Hono();

type Asked = PeriodQuery & { pageNumber?: string; pageSize?: string };

/**
 * Works for any row with a time. The filter makes a new array, so the sort doesn't disturb the
 * order of the rows passed in.
 */
function newest<Row extends { at: number }, View>(
  rows: readonly Row[],
  asked: Asked,
  view: (row: Row) => View,
) {
  const found = rows.filter(isInPeriod(asked)).sort((a, b) => b.at - a.at);
  return toShopPage(found, asked, view);
}

/**
 * An unknown board is refused here, so the board routes can read categories and articles without a
 * check.
 */
const boardOf = (boardNo?: string) => faqBoard(boardNo) ?? refuse('없는 게시판이에요.', 404);
const typeOf = (typeNo: number) => inquiryTypes.find(({ inquiryTypeNo }) => inquiryTypeNo === typeNo);

answer(inquiryRoutes, shopEndpoints.boardCategories, ({ boardNo }) => boardOf(boardNo).categories);

answer(inquiryRoutes, shopEndpoints.boardArticles, ({ boardNo, categoryNo, ...page }) => {
  // Without a category all articles of the board stay. The number arrives as text and is converted
  // before it is compared.
  const found = boardOf(boardNo).articles.filter(
    (one) => !categoryNo || one.categoryNo === Number(categoryNo),
  );
  return toShopPage(found, page, ({ articleNo, categoryLabel, title }) => ({
    articleNo,
    // As somebody typed it.
    categoryLabel: ` ${categoryLabel} `,
    title,
  }));
});

answer(
  inquiryRoutes,
  shopEndpoints.boardArticle,
  ({ boardNo, articleNo }) =>
    boardOf(boardNo).articles.find((one) => one.articleNo === Number(articleNo)) ??
    refuse('없는 글이에요.', 404),
);

// The status isn't stored but follows from whether there is an answer. The product is optional:
// without one, or with one that can't be found, the name ends up undefined instead of failing.
answerMember(inquiryRoutes, shopEndpoints.inquiries, (asked, person) =>
  newest(world.inquiries.where('userId', person.id), asked, (inquiry) => ({
    inquiryType: typeOf(inquiry.typeNo),
    inquiryStatus: inquiry.answer ? 'ANSWERED' : 'ISSUED',
    productName: escapeHtml(world.products.get(inquiry.productId ?? 0)?.name ?? '') || undefined,
    orderNo: inquiry.orderNo,
    inquiryTitle: inquiry.title,
    inquiryContent: inquiry.content,
    imageUrls: inquiry.imageUrl ? [inquiry.imageUrl] : undefined,
    registerYmdt: stamp(inquiry.at),
    answer: inquiry.answer ? { answerContent: inquiry.answer } : undefined,
  })),
);

answerMember(inquiryRoutes, shopEndpoints.createInquiry, (sent, person) => {
  // The type must be one of the known ones, because the list later looks it up by number to show
  // it.
  if (!typeOf(sent.inquiryTypeNo) || !sent.inquiryTitle || !sent.inquiryContent)
    refuse('문의 내용을 확인해 주세요.');
  // The number is looked for among the person's own orders, so somebody else's order is refused
  // just like one that doesn't exist. An inquiry without an order passes.
  if (sent.orderNo && !ordersOf(person.id).some(({ id }) => id === sent.orderNo)) refuse('없는 주문이에요.');
  world.inquiries.add({
    id: world.inquiries.nextId(),
    userId: person.id,
    typeNo: sent.inquiryTypeNo,
    title: sent.inquiryTitle,
    content: sent.inquiryContent,
    orderNo: sent.orderNo,
    productId: sent.productNo,
    imageUrl: sent.uploadedFileName,
    at: now(),
  });
  return null;
});

/**
 * The answer is renamed to reply because answer is already the function that registers routes.
 * Both product lists use this view and add their own fields to it.
 */
const questionView = ({ title, content, answer: reply, at }: ProductQuestion) => ({
  registerYmdt: stamp(at),
  replied: !!reply,
  title: title || undefined,
  content,
  answers: reply ? [{ content: reply }] : undefined,
});

answerMember(inquiryRoutes, shopEndpoints.memberProductInquiries, (asked, person, c) =>
  newest(world.productQuestions.where('userId', person.id), asked, (question) => {
    // Unlike an inquiry, a question always belongs to a product, and creating one checks that it
    // exists. The product must therefore stay in the world as long as its questions.
    const product = world.products.get(question.productId)!;
    return {
      ...questionView(question),
      type: 'PRODUCT',
      productName: escapeHtml(product.name),
      imageUrl: pictureOf(product, originOf(c)),
    };
  }),
);

// This list is open to visitors and covers everybody's questions on one product, so it names the
// writer by nickname, which a member's own list leaves out.
answer(inquiryRoutes, shopEndpoints.productInquiries, (asked) =>
  newest(world.productQuestions.where('productId', Number(asked.productNo)), asked, (question) => ({
    ...questionView(question),
    inquiryNo: question.id,
    registerName: nicknameOf(question.userId),
  })),
);

answerMember(inquiryRoutes, shopEndpoints.createProductInquiry, ({ productNo, title, content }, person) => {
  // It stands in the address, so it arrives as text.
  const product =
    world.products.find(({ id }) => String(id) === String(productNo)) ?? refuse('없는 상품이에요.', 404);
  // Only the content is required; an empty title is stored as it is and left out by questionView.
  if (!content) refuse('문의 내용을 입력해 주세요.');
  const id = world.productQuestions.nextId();
  world.productQuestions.add({ id, userId: person.id, productId: product.id, title, content, at: now() });
  return null;
});
