import { DAY } from '../../time';
import type { Person } from '../people';
import { sampleOrder } from './orders';
import { sampleProducts, type ShopProduct } from './products';

/** Its answer is HTML. */
type Asked = { id: number; userId: number; title: string; content: string; answer?: string; at: number };

/** A private question to the shop. */
type ShopInquiry = Asked & { typeNo: number; orderNo?: string; productId?: number; imageUrl?: string };

/** A question that everybody can read on a product's page. */
export type ProductQuestion = Asked & { productId: number };

/** The tags in front say what a type is about; the app asks for an order by them. */
export const inquiryTypes = [
  '상품 문의',
  '[delivery]배송 문의',
  '[order,payment]주문·결제 문의',
  '[cancel,return]취소·교환·반품 문의',
  '[benefit]쿠폰·쇼핑머니 문의',
  '기타 문의',
].map((inquiryTypeName, index) => ({ inquiryTypeNo: index + 1, inquiryTypeName }));

const questions = [
  [
    '사용 기한이 궁금해요',
    '지금 주문하면 사용 기한이 언제까지인가요?',
    '<p>안녕하세요, 판매자예요.</p><p>사용 기한이 <b>18개월</b> 넘게 남은 제품으로 보내 드려요.</p>',
  ],
  [
    '민감성 피부도 괜찮을까요?',
    '쉽게 붉어지는 편이라 걱정돼요.',
    '피부 자극 테스트를 마친 제품이에요.<br>처음에는 귀 뒤에 조금 발라 보세요.',
  ],
  ['', '선물 포장도 되나요?', '아쉽지만 선물 포장은 아직 준비 중이에요.'],
  ['향이 강한가요?', '향에 예민해서 여쭤봐요.', '바를 때만 은은하게 나고 금방 사라져요.'],
  ['보관 방법', '냉장고에 넣어 두어도 되나요?', '직사광선을 피해 실온에 두시는 게 가장 좋아요.'],
  ['샘플 문의', '체험용 샘플도 같이 오나요?', '샘플은 행사 기간에만 함께 보내 드려요.'],
] as const;

/** The product with coupons has more than a page of questions, and the newest waits for its answer. */
function seedProductQuestions(people: Person[], products: ShopProduct[], start: number): ProductQuestion[] {
  const askers = people.slice(8, 30);
  return products
    .flatMap(({ id: productId }, place) =>
      Array.from({ length: productId === sampleProducts.withCoupons ? 17 : place % 4 }, (_, index) => {
        const [title, content, answer] = questions[(place + index) % questions.length]!;
        const isMember = place < 4 && index === place % 2;
        return {
          productId,
          userId: isMember ? people[0]!.id : askers[(place + index) % askers.length]!.id,
          title,
          content,
          answer: index ? answer : undefined,
          at: start - (1 + (place % 3) + index * 6) * DAY,
        };
      }),
    )
    .map((question, index) => ({ id: index + 1, ...question }));
}

export function seedInquiries(people: Person[], products: ShopProduct[], start: number) {
  const userId = people[0]!.id;
  const inquiries: ShopInquiry[] = [
    {
      id: 1,
      userId,
      typeNo: 5,
      title: '쿠폰과 쇼핑머니를 같이 쓸 수 있나요?',
      content: '한 주문에 둘 다 쓰고 싶어요.',
      answer:
        '<p>안녕하세요, 쿼벨 스토어예요.</p><p>네, <b>함께 쓸 수 있어요.</b> 주문서에서 쿠폰을 고른 뒤 쇼핑머니를 입력해 주세요.</p>',
      at: start - 40 * DAY,
    },
    {
      id: 2,
      userId,
      typeNo: 2,
      orderNo: sampleOrder('delivered').orderNo,
      title: '상자가 찌그러져서 왔어요',
      content: '제품은 괜찮아 보이는데 그대로 써도 될까요?',
      at: start - DAY / 4,
    },
  ];
  return { inquiries, productQuestions: seedProductQuestions(people, products, start) };
}
