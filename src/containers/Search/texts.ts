/**
 * Holds the Korean wording of the search, brand and product request screens, grouped by where it
 * shows. A text is found by its exact key, so a key has to change together with its callers, while
 * the wording can change alone. `{0}` keeps the place of a value: with 30 in it,
 * 'commerce/search/category' reads "30개 상품 보기". The `[[color=...]]` pair in 'youtube/review/count'
 * encloses the part to be coloured and has to stay balanced around the number. The `\n` in
 * 'search/empty/notice/withFilter' is a real line break and splits that notice into two lines.
 */
export const texts = {
  // The field and its home
  'search/input/placeholder': '화장품, 브랜드, 영상을 검색해 보세요',
  'search/suggestions': '추천 검색어',
  searchText8: '바로가기',
  searchText3: '전체 삭제',
  'search/shoppingTab/empty/category': '추천 카테고리',
  'searchText/popularKeyword': '인기 검색어',

  // Results
  searchText13: '영상',
  searchText14: '크리에이터',
  searchText18: '조회수',
  'search/products': '쇼핑 상품',
  'search/goToCategory': '카테고리 바로가기',
  'commerce/commerceEvent': '기획전',
  'search/onSale': '쇼핑에서 판매 중',
  stopSale: '단종',
  'youtube/review/count': '영상 리뷰 [[color=#222222]]{0}[[/color]]개',
  'search/cosmetics/button/review': '리뷰 보기',
  'search/cosmetics/button/reviewByOption': '옵션별 리뷰 보기',
  'search/toShopping': '쇼핑 상품 보러 가기',
  'search/empty/notice': '{0} 검색 결과가 없어요',
  'search/empty/notice/withFilter': '조건에 맞는 {0} 검색 결과가 없어요\n필터를 바꿔 보세요',
  'search/goods': '제품 등록 요청하기',

  // Filters
  searchText21: '정확도순',
  searchText23: '최신순',
  searchText26: '인기순',
  'sort/discountedPrice': '낮은 가격순',
  'commerce/search/category': '{0}개 상품 보기',
  'search/wholeCategory': '{0} 전체',
  'search/clearCategories': '카테고리 모두 지우기',

  // Whole lists of creators and brands
  searchedCreator: '크리에이터 목록',
  searchText24: '검색 결과가 없어요',
  searchText25: '철자를 확인하거나 다른 말로 검색해 보세요',
  searchText28: '찾는 게 없다면 알려 주세요',
  questionCosmetic3: '어떤 점이 불편했나요?',
  actionSearchOpt1: '검색 결과가 나오지 않아요',
  questionNoSearch: '검색 결과 없음 문의',

  // Asking for a cosmetic
  'product/request': '제품 등록 요청',
  'product/request/new': '매칭할 제품 등록 요청',
  'product/request/notice': '찾는 화장품의 브랜드와 제품 이름을 적어 주세요. 확인하는 대로 등록해 드릴게요.',
  descPlaceholder: '내용을 입력해 주세요',
  'email/notice': '답변을 받을 주소예요',
  submitSuccess: '잘 전달했어요. 알려 주셔서 고마워요!',
  'search/sendFailed': '보내지 못했어요. 다시 시도해 주세요.',

  // Brands
  'brand/like': '브랜드 찜하기',
  'brand/unknown': '브랜드를 찾을 수 없어요',
  'brand/notInShop': '아직 브랜드 숍이 열리지 않았어요',
  requestBrand: '입점 요청',
  'toast/request/brand': '브랜드 입점을 요청했어요',
  'brand/empty/product': '아직 등록된 화장품이 없어요',
  'empty/brand/products': '판매 중인 상품이 없어요',
  'brandProducts/empty': '매칭할 수 있는 화장품이 아직 없어요',
  'searchBrand/title': '브랜드 찾기',
  'searchBrand/placeholder': '브랜드 이름을 검색해 보세요',
  'searchBrand/index': '첫 글자로 찾기',
  'search/brand/empty': '찾는 브랜드가 없어요',
};
