/*
 * Holds the Korean wording of the cosmetic matching screens as one flat object, from the home and
 * the search to the request for a cosmetic that can't be matched yet. The wording of the result is
 * merged in from its own module. Keys are plain strings, mostly paths with slashes, so a wording
 * can change freely while a renamed key has to be changed wherever it is looked up.
 */
import { resultTexts } from './result/texts';

/**
 * The result texts are spread first, so a key that is repeated below would win over theirs without
 * a warning. Numbered slots such as {0} and {1} are places for values and must survive a
 * rewording: with 30 in its slot, '~{0}%' reads '~30%'. The [[color=…]] and [[/color]] marks
 * belong together as a pair around the coloured words, and \n fixes where a line breaks.
 */
export const texts = {
  ...resultTexts,

  // The home
  'matching/Cosmetics': '화장품매칭',
  'cosmeticMatching/subContent': '이 화장품, 내 피부에 잘 맞을까요?\n성분을 읽고 바로 알려 드려요',
  'cosmeticMatching/doing': '어떤 제품이 궁금하세요?',
  'cosmeticMatching/possible': '스킨케어와 선케어 제품을 매칭할 수 있어요',
  'matchingDiscount/home/title': '"{0}"이면 [[color=#F917F9]]최대 {1}% 할인[[/color]]',
  'matchingDiscount/event/go': '매칭할인 알아보기',
  'matchingDiscount/eventItem/range': '~{0}%',
  'matchingDiscount/issue/done': '쿠폰 받음',
  'matchingDiscount/firstComeFirstGet': '선착순 마감',
  'skinCare/popularity/brand': '스킨케어 인기 브랜드',
  'use/frequent/brand': '자주 쓰는 브랜드부터 매칭해 보세요',
  'search/brand': '브랜드 검색하기',
  'cosmeticMatching/popularity/total': '전체 인기 매칭',
  'cosmeticMatching/popularity': '인기',
  'cosmeticMatching/current': '내가 매칭한 제품 보기',

  // The search and the history
  'search/cosmetic': '제품 검색',
  'matchedHistory/header': '매칭한 제품',
  'matchedHistory/empty': '아직 매칭한 제품이 없어요',

  // On the way to a result
  'cosmeticMatching/offer': '내 피부와 잘 맞을까요?',
  'cosmeticMatching/begin': '매칭해 보기',
  'cosmeticMatching/going': '화장품매칭 중',
  'cosmeticMatching/going/content': '성분을 읽고\n내 피부와 맞춰 보고 있어요',
  'error/cosmeticMatching': '제품 정보를 불러오지 못했어요',
  'error/network': '연결이 원활하지 않아요. 잠시 후 다시 시도해 주세요.',
  'goingSkinMatching/modal/guide/title': '스킨매칭을 먼저 하면\n훨씬 정확해져요',
  'goingSkinMatching/modal/guide/btn/wantMatching': '스킨매칭 하러 가기',
  disallow: '다음에 할게요',
  'goingCosmeticMatching/modal/lite/subtitle': '간단 매칭',
  'goingCosmeticMatching/modal/lite/title': '내 피부는 어디에\n가장 가까운가요?',
  'goingCosmeticMatching/modal/lite/footer': '간단 매칭은 결과의 일부만 보여 드려요',
  'skinMatching/result/type/dry': '건성',
  'skinMatching/result/type/intellect': '지성',
  'liteCosmeticsMatching/noWaterNoOil': '수분부족 건성',
  'liteCosmeticsMatching/noWaterOil': '수분부족 지성',
  'liteMatching/dry/waterDry': '수분충분 건성',
  'liteMatching/dry/waterOil': '수분충분 지성',
  'liteMatching/dry/noWaterDry': '수분부족 건성',
  'liteMatching/dry/noWaterOil': '수분부족 지성',

  // A cosmetic that can't be matched yet
  'cosmeticsMatchingMissing/request/title': '아직 매칭 준비 중이에요',
  'cosmeticsMatchingMissing/request/desc': '요청해 주시면 성분을 먼저 살펴보고\n준비되는 대로 알려 드릴게요',
  'cosmeticsMatchingMissing/request/button': '이 제품 매칭 요청하기',
  'cosmeticsMatchingMissing/complete/alert': '매칭 요청을 보냈어요',
  'cosmeticsMatchingMissing/alreadyRegisters': '이미 요청한 제품이에요',
  'cosmeticsMatchingMissing/contact/button': '알림 받을 번호 바꾸기',
  'cosmeticsMatchingMissing/contact/button/register': '알림 받을 번호를 등록했어요',
  'cosmeticsMatchingMissing/contact/button/modified': '알림 받을 번호를 바꿨어요',
  'cosmeticsMatchingMissing/contact/title': '알림 받을 번호',
  'cosmeticsMatchingMissing/contact/desc': '매칭이 준비되면 이 번호로 알려 드려요.',
  'cosmeticsMatchingMissing/contact/fold': '접기',
  'cosmeticsMatchingMissing/noti': '성분 정보가 없는 제품은 매칭이 어려울 수 있어요',
};
