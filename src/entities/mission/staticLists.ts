/*
 * Turns a compact table of stickers into full definitions, once, when the module loads, and
 * exports them together with two imported lists. Small helpers build the options and button
 * targets that many rows share. Hidden rows stay in the table but are filtered out of the result.
 */
import { prohibitionWord } from '@/store/validators/prohibitionWord';
import { whiteList } from '../person/whiteList';

/** A badge to collect. */
interface StickerDefinition {
  uid: number;
  name: string;
  desc: string;
  /**
   * Every option may be missing, and a missing flag counts as not set.
   */
  option: Partial<
    Record<'banner' | 'has' | 'special' | 'hide', boolean> & Record<'pageName' | 'extraParam', string>
  >;
  /** The button that leads to where it is earned. */
  navigation?: { title: string; page: string; params?: object };
}

const special = { special: true };
/**
 * Shared objects: a change to one at run time would show in each row that uses it directly, such
 * as 2002. The `event` helper copies this one into a new object.
 */
const seasonal = { banner: true, has: true };
/**
 * `event(218)` adds the page "EventDetail" and the text `{"idx":218}`. The number is packed as
 * JSON because `extraParam` has to be a string.
 */
const event = (idx: number) => ({
  ...seasonal,
  pageName: 'EventDetail',
  extraParam: JSON.stringify({ idx }),
});
/**
 * The title comes last because few rows need their own. A row with a title but no params passes
 * undefined between them, as 153 does.
 */
const to = (page: string, params?: object, title = 'sticker/goToPage') => ({ title, page, params });
const lesson = (chapterId: number) => to('BeautyClassDetail', { chapterId });

/**
 * Read by position: uid, name, description, option, navigation. A row with a button but no options
 * needs an empty object in fourth place, as 112 has; otherwise its button would be taken for the
 * options.
 */
type Row = [number, string, string, StickerDefinition['option']?, StickerDefinition['navigation']?];

// oxfmt-ignore
const rows: Row[] = [
  [2005, '쿼벨 투어', '2주년 스페셜 1탄!\n5일 연속 출석해요.\n매일 만나서 반가워요.', event(218)],
  [2006, '틴트 천재', '2주년 스페셜 2탄!\n내 틴트 찾기 클래스 영상 3개를 봐요.\n인생 틴트가 기다려요.', event(217), lesson(100000054)],
  [2007, '눈꾸 천재', '7월 스페셜!\n내 팔레트 찾기 클래스 영상 3개를 봐요.\n눈매가 달라질 거예요.', event(230), lesson(100000055)],
  [2008, '쿼벨 가을투어', '가을 스페셜!\n5일 연속 출석해요.\n가을 산책을 함께해요.', event(246)],
  [2002, '큅플레이어', '기간 안에 모든 미션을 마쳐요.\n끝까지 응원할게요.', seasonal],
  [111, '소통의 기쁨', '영상에 첫 댓글을 남겨요.\n한마디가 큰 힘이 돼요.', {}, to('VideoDetail', { item: { memId: 10007, movId: 10223 } }, 'stickerVideoJumpButtonTitle')],
  [112, '활발한 소통', '영상에 댓글 10개를 남겨요.\n이야기를 이어 가 보세요.', {}, to('VideoDetail', { item: { memId: 10014, movId: 10362 } })],
  [113, '러블리 토커', '피드에 댓글 10개를 남겨요.\n다정한 말을 기다려요.', {}, to('Feed')],
  [153, '쇼미더태그', '성별, 나이, 피부타입, 퍼스널컬러, 눈 모양을 입력해요.\n추천이 더 잘 맞아요.', special, to('UserTagInput', undefined, 'stickerEditProfileJumpButtonTitle')],
  [121, '바른 정주행 생활', '크리에이터 리뷰에서 타임점프를 20번 해요.\n궁금한 장면만 골라 보세요.', special, to('CosmeticsMultiTab', { shopId: 12, goodsNo: 10109 })],
  [131, '순간이동', '메이크업 타임점프를 처음 써 봐요.\n원하는 단계로 바로 가요.'],
  [103, '넌 나의 스타', '뷰티 크리에이터 한 명을 찜해요.\n나만의 스타를 찾아보세요.', special],
  [141, '호기심 해결의 시작', '처음으로 검색해요.\n무엇이든 찾아보세요.'],
  [122, '큅플리뷰어', '써 본 제품의 로조자 리뷰 10개를 써요.\n솔직한 후기가 도움이 돼요.'],
  [151, '반짝이는 첫인상', '프로필 사진을 등록해요.\n멋진 모습을 보여 주세요.'],
  [152, '슬기로운 알림 생활', '마케팅 알림 수신에 동의해요.\n혜택을 놓치지 마세요.'],
  [161, '자유로운 탐험가', '7일 연속 출석해요.\n일주일만 함께해요.'],
  [162, '열정적인 활동가 ', '28일 연속 출석해요.\n꾸준함이 빛날 거예요.'],
  [171, '화알못 탈출', '뷰티 클래스 강의 5개를 봐요.\n금방 늘 거예요.'],
  [172, '퍼스널 컬러', '퍼스널컬러 클래스 영상 3개를 봐요.\n내 색을 찾아보세요.', {}, lesson(100000029)],
  [173, '홈 헤어살롱', '홈 헤어살롱 클래스 영상 3개를 봐요.\n집에서도 할 수 있어요.', {}, lesson(100000034)],
  [183, '마이큅꾸', '프로필 배경 사진과 테마 색을 정해요.\n나답게 꾸며 보세요.', {}, to('EditUserProfile')],
  [2001, '마스코트 산타', '크리스마스 메이크업 강의 3개를 봐요.\n반짝이는 연말 보내세요.', event(184)],
  [2003, '마스코트 큐피트', '밸런타인데이 메이크업 영상 3개를 봐요.\n설레는 하루 보내세요.', event(196)],
  [2004, '이모티콘', '목록에 나오지 않는 스티커예요.', { has: true, hide: true }],
];

/**
 * The default for `option` lets the filter read `hide` on rows that have none, such as 131. The
 * order of the table is kept.
 */
const definitionsOfSticker = rows
  .map(([uid, name, desc, option = {}, navigation]): StickerDefinition => ({
    uid,
    name,
    desc,
    option,
    navigation,
  }))
  .filter(({ option }) => !option.hide);

/** The lists that change only with a new version of the app. */
export const staticLists = { whiteList, prohibitionWord, definitionsOfSticker };
