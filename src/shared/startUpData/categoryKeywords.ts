/*
 * Unfolds a fixed table of cosmetic categories into a flat list of search keywords, each with the
 * place it leads to. A category gives one keyword for itself and one for each subcategory after
 * the first. Positions in the table become the target indexes, so moving a row or a subcategory
 * changes where its keywords lead.
 */
import type { ImageName } from '@/theme/images';

interface Category {
  /**
   * May hold a line break, as the last category's does; it carries over into the keyword names and
   * the header title.
   */
  name: string;
  image: ImageName;
  color: string;
  /**
   * Order matters: the position becomes `subIdx`, and the entry at 0 is left out of the category's
   * query words too.
   */
  subcategories: readonly string[];
}

/** The cosmetic categories as the search box knows them. */
const cosmeticCategories: readonly Category[] = [
  {
    name: '아이',
    image: 'icon_category_eye',
    color: '#d9a6ff',
    subcategories: ['아이섀도우', '아이팔레트', '아이라이너', '마스카라', '아이브로우', '렌즈', '글리터'],
  },
  {
    name: '립',
    image: 'icon_category_lip',
    color: '#ff8396',
    subcategories: ['립스틱', '틴트', '립글로스', '컬러립밤', '립케어', '립라이너', '듀오/팔레트'],
  },
  {
    name: '페이스',
    image: 'icon_category_face',
    color: '#ffc77d',
    subcategories: [
      '메이크업 베이스',
      '프라이머',
      '톤업크림',
      '쿠션',
      '파운데이션/BB/CC',
      '컨실러',
      '파우더',
      '블러셔',
      '쉐딩',
      '하이라이터',
      '멀티 팔레트',
      '메이크업 픽서',
    ],
  },
  {
    name: '스킨케어',
    image: 'icon_category_skincare',
    color: '#5cff7f',
    subcategories: [
      '스킨/토너',
      '로션/크림',
      '에센스/앰플/세럼',
      '페이스오일',
      '미스트',
      '아이케어',
      '팩/마스크',
      '패드',
    ],
  },
  {
    name: '클렌징',
    image: 'icon_category_cleansing',
    color: '#78dbff',
    subcategories: [
      '클렌징 폼/젤',
      '클렌징 오일',
      '클렌징 워터',
      '클렌징 로션/크림/밤',
      '클렌징 스틱/비누',
      '클렌징 티슈/패드',
      '필링/스크럽',
      '리무버',
    ],
  },
  {
    name: '선케어',
    image: 'icon_category_suncare',
    color: '#fffb4c',
    subcategories: ['선스틱', '선크림/선에센스', '선스프레이', '선쿠션'],
  },
  {
    name: '남성',
    image: 'icon_category_man',
    color: '#78dbff',
    subcategories: [
      '맨 쉐이빙/클렌징',
      '맨 스킨/로션/크림',
      '맨 선케어',
      '맨 베이스',
      '맨 메이크업',
      '맨 올인원',
    ],
  },
  {
    name: '미용소품',
    image: 'icon_category_prop',
    color: '#d9a6ff',
    subcategories: ['브러쉬', '스펀지/퍼프', '뷰러', '속눈썹', '분장용품', '기타'],
  },
  {
    name: '헤어바디\n네일향수',
    image: 'category_body',
    color: '#d9a6ff',
    subcategories: [
      '샴푸/린스',
      '트리트먼트/팩/에센스',
      '헤어스타일링',
      '헤어기기',
      '염색/펌',
      '바디로션/오일/크림/미스트',
      '바디워시/스크럼/입욕제',
      '바디세트',
      '핸드/풋케어',
      '제모/슬리밍/데오드란트',
      '여성용품',
      '네일(패디) 컬러/팁',
      '네일(패디) 케어용품',
      '향수/프래그런스',
      '퍼퓸미스트',
    ],
  },
];

interface CategoryKeyword {
  image: ImageName;
  name: string;
  headerTitle: string;
  /**
   * Positions counted from 0: '틴트', second in the second category, gets idx 1 and subIdx 1.
   */
  target: { idx: number; subIdx: number };
  /** The words that find it. */
  query: string[];
}

/** The first subcategory stands for its whole category, so it has no keyword of its own. */
const keywordsOf = ({ image, name, subcategories }: Category, idx: number): CategoryKeyword[] => [
  { image, name, headerTitle: name, target: { idx, subIdx: 0 }, query: subcategories.slice(1) },
  ...subcategories.slice(1).map((subcategory, at) => ({
    image,
    name: `${name} > ${subcategory}`,
    headerTitle: subcategory,
    target: { idx, subIdx: at + 1 },
    query: [subcategory],
  })),
];

/**
 * flatMap passes each row's position on as `idx` and keeps the table's order: the first category's
 * seven subcategories give 1 + 6 = 7 keywords, so the second category starts at index 7.
 */
export const loadCategoryKeywords = () => cosmeticCategories.flatMap(keywordsOf);
