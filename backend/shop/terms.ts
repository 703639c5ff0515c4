/*
 * Serves the texts that a buyer agrees to when ordering, as HTML built from titles and paragraphs.
 * The request names the wanted types, and the answer maps each known type to its contents.
 */
import { Hono } from 'hono';
import { shopEndpoints } from '../../src/api/shop/endpoints';
import { answer } from '../answer';

export const termRoutes = new Hono();

const sections = (...parts: [title: string, text: string][]) =>
  parts.map(([title, text]) => `<h3>${title}</h3><p>${text}</p>`).join('');

/** The app writes the names of an order's sellers where QUORVEL_SELLER stands. */
const terms = {
  ORDER_INFO_AGREE: sections(
    ['주문 내용 확인', '주문할 상품의 이름, 가격, 배송 정보를 확인했으며 구매에 동의합니다.'],
    ['판매자', '상품과 배송에 대한 책임은 판매자(QUORVEL_SELLER)에게 있습니다.'],
  ),
  PI_SELLER_PROVISION: sections(
    ['제공받는 자', 'QUORVEL_SELLER'],
    ['제공 목적', 'QUORVEL_SELLER의 상품 배송, 고객 상담과 교환·반품 처리'],
    ['제공 항목', '주문자와 받는 사람의 이름, 휴대폰 번호, 배송지 주소'],
    ['보유 기간', '구매확정 후 3개월. 동의하지 않을 수 있으나 이 경우 주문할 수 없습니다.'],
  ),
  PI_COLLECTION_AND_USE_ON_ORDER: sections(
    ['수집 목적', '주문 접수, 결제와 배송, 문의 응대'],
    ['수집 항목', '이름, 이메일, 휴대폰 번호, 배송지 주소, 결제 기록'],
    ['보유 기간', '관계 법령에 따라 5년간 보관한 뒤 파기합니다.'],
  ),
};

// Types are matched whole, between commas, and unknown ones are passed over. If none are asked
// for, the answer is an empty object. The order is that of the terms, not of the request.
answer(termRoutes, shopEndpoints.terms, ({ termsTypes = '' }) =>
  Object.fromEntries(
    Object.entries(terms)
      .filter(([type]) => termsTypes.split(',').includes(type))
      .map(([type, contents]) => [type, { contents }]),
  ),
);
