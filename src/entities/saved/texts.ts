/**
 * Korean texts for the saved lists and for what stands in their place when they are empty. `{0}`
 * is the placeholder for the count.
 */
export const texts = {
  defaultFolderName: '기본 폴더',
  'myZZim/listCount': '총 {0}개',
  'save/list/edit': '편집',
  'myQiv/emptyBrandTitle': '아직 찜한 브랜드가 없어요',
  'myQiv/emptyBCTitle': '아직 찜한 크리에이터가 없어요',
  'myQiv/emptyVideoTitle': '아직 찜한 영상이 없어요',
  'myQiv/emptyVideoDesc': '다시 보고 싶은 영상을 모아 보세요',
  'myQiv/buttonTitleGoHome': '영상 보러 가기',
  'empty/watchedCosmetics/title': '최근 본 화장품이 없어요',
  'empty/watchedCosmetics/desc': '요즘 인기 있는 화장품부터 둘러보세요',
  'myQiv/buttonTitleProducts': '화장품 보러 가기',
  'save/scrap/empty/desc': '아직 모아 둔 영상이 없어요',
};
