/*
 * Serves fixed pages and one computed page as HTML. The page objects are built once at load and
 * listed by path in `pages`; a loop turns that table into routes, and `webPage` wraps the title
 * and body at request time. The font routes join the same router, since the CSS of these pages
 * points at them.
 */
import { Hono } from 'hono';
import { businessContact, creatorPolicy, privacy, terms } from './documents';
import { fontRoutes } from './fonts';
import { sends, webPage } from './page';
import { sharedColorPage } from './sharedColor';

/**
 * `sends` writes its message as JSON into a single-quoted attribute, so an apostrophe in the share
 * texts would end that attribute early.
 */
const playGuide = {
  title: '쿼벨 사용법',
  body: `<h1>쿼벨, 이렇게 즐겨요</h1>
    <h2>나와 닮은 뷰튜버 찾기</h2><p>셀카 한 장이면 닮은 크리에이터와 그가 쓰는 화장품을 알려드려요.</p>
    ${sends('셀카 찍으러 가기', { data: 'SelfieCamera' })}
    <h2>혼자 보기 아깝다면</h2><p>친구에게도 알려주세요.</p>
    ${sends('친구에게 공유하기', { data: 'kakao', share: { title: '쿼벨 사용법', desc: '쿼벨, 이렇게 즐겨요' } })}`,
};

const dealNotice = {
  title: '다음 딜을 준비하고 있어요',
  body: `<h1>다음 딜을 준비하고 있어요</h1><p>지금은 진행 중인 딜이 없어요. 곧 더 좋은 가격으로 찾아올게요.</p>
    ${sends('돌아가기', { data: 'close' })}`,
};

const survey = {
  title: '사용감 설문',
  body: `<h1>써 보니 어땠나요?</h1><p>가장 가까운 답을 골라 주세요.</p>
    ${['아주 좋았어요', '무난했어요', '아쉬웠어요'].map((answer) => sends(answer, { data: 'close' })).join(' ')}`,
};

const parcel = { title: '배송 조회', body: '<h1>배송이 끝났어요</h1><p>체험 제품을 문 앞에 두었어요.</p>' };

const elsewhere = {
  title: 'SNS',
  body: '<h1>SNS 프로필</h1><p>샘플 회원의 계정이에요. 실제 서비스에서는 회원의 SNS로 이동해요.</p>',
};

const priceSearch = {
  title: '가격 비교',
  body: '<h1>가격 비교</h1><p>쇼핑 검색 결과가 보이는 자리예요.</p>',
};

const partner = {
  title: '제휴사',
  body: '<h1>제휴사 페이지</h1><p>샘플 이벤트예요. 실제 서비스에서는 제휴사의 앱이나 사이트로 이동해요.</p>',
};

const pages = {
  '/web/event/partner': partner,
  '/web/prices/search/all': priceSearch,
  '/web/trend/survey': survey,
  '/web/trend/parcel': parcel,
  '/web/sns/:site/:account': elsewhere,
  '/web': playGuide,
  '/web/playguide': playGuide,
  '/web/faceEvent/web': playGuide,
  '/web/policy': terms,
  '/web/privacy': privacy,
  '/web/creator/inapp': businessContact,
  '/web/commerce/zozidudNotice': dealNotice,
  '/api/v1/bo/policy/A': terms,
  '/api/v1/bo/policy/B': privacy,
  '/api/v1/bo/policy/C': creatorPolicy,
};

/** The product's web site, and the policy pages of the back end. */
export const webRoutes = new Hono();

// Both methods get the same answer, and path parameters are ignored: any `:site` and `:account`
// show `elsewhere`.
for (const [path, { title, body }] of Object.entries(pages))
  webRoutes.on(['GET', 'POST'], path, (c) => c.html(webPage(title, body)));

// Mounted at the root because the font paths already begin with `/web/fonts`.
webRoutes.route('/', fontRoutes);

webRoutes.get('/web/personalColorMatch/', async (c) => {
  const page = await sharedColorPage(c.req.query());
  // `undefined` means that the colour code has no guide.
  return page ? c.html(page) : c.notFound();
});
