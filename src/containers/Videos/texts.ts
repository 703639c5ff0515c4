/**
 * Korean texts of the video screens, under the keys that `t` is called with. `{0}` marks the place
 * for a value, and `\n` breaks a line. The order of the report answers is set in `useJumpReport`,
 * not here, so a new answer needs an entry in both.
 */
export const texts = {
  toStartJump: '처음부터',
  'videoDetail/errorThumbnail': '지금은 재생할 수 없는 영상이에요',
  'videoDetail/scrap': '영상 스크랩',
  'videoDetail/openComments': '댓글 보기',
  'videoDetail/shareHint': '링크를 댓글에 붙여 넣으면\n영상 카드로 보여요',
  'videoDetail/related': '함께 보면 좋은 영상',
  'videoDetail/jump': '{0} 장면 보기',
  'videoDetail/goodsInfo': '제품 정보',
  'videoDetail/closeHint': '도움말 닫기',
  'toast/scrap': '영상을 스크랩했어요',
  'toast/alreadyScraped': '스크랩하지 못했어요. 이미 담은 영상일 수 있어요.',

  productInVideo: '영상 속 화장품',
  questionCosmetic4: '제품 정보가 잘못되었나요?',
  timeJumpPolicyTitle: '타임점프 안내',
  timeJumpPolicy:
    '영상 속 화장품과 장면은 쿼벨이 직접 확인해 연결해요. 크리에이터가 쓴 제품과 색상이 조금 다를 수 있어요.',
  actionOpt1: '영상과 다른 제품이에요',
  actionOpt2: '색상이나 옵션이 달라요',
  actionOpt3: '다른 장면으로 넘어가요',
  actionOpt4: '빠진 제품이 있어요',

  realPrice: '정가',
  'cosmetic/moreVideoReview': '영상 리뷰',
  'product/desc': '제품 설명',
  'videoComments/details': '자세히보기',
};
