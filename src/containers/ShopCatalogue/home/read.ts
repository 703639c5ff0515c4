/*
 * Reads the Store's root record and turns it into tabs and home blocks. The blocks written by the
 * operators are built side by side in order of their sequence, then the best products of each
 * department are added at the end. A block that fails becomes null instead of failing the page,
 * and those nulls decide whether another try is worth it before they are dropped. Neighbouring
 * blocks are merged last.
 */
import { graphqlApi } from '@/api/graphql';
import { getShopEvent } from '@/api/shop';
import { getCategoriesByDepth } from '@/entities/product/categories';
import { loadEventItems } from '@/entities/product/matchingEvents';
import {
  getProductSearchRequest,
  getSearchSummaryRequest,
  searchCommerceProduct,
  type ProductSearchCondition,
} from '@/entities/product/search';
import { getProductSectionNo, getShopEventNo, type PushLink } from '@/shared/links';
import { isForMe } from '@/store/constants/banners';
import { t } from '@/store/texts';
import { getShopHomeUri } from '@/store/urls/content';
import { csvToArray, safeJsonParse } from '@/store/utils/parse';
import { convertShopEventSections } from '../exhibition/model';
import { getProductSectionDetail } from '../products/section';
import { chooseExhibitionProducts, mergeContents, type StoreBanner, type StoreHomeContent } from './contents';

export type StoreTabRoute = { key: string; title: string; type: 'home' | 'exhibition' };

type ContentRecord = { id: number; dtype: string; data: string | null; sequence: number };

/** What the operators may write into a block; each kind reads some of it. */
interface Entry {
  link?: PushLink;
  image?: string;
  title?: string;
  subTitle?: string;
  exhibition?: number;
  showType?: string;
  showOsType?: string;
  hideAndroidVersion?: string;
  hideIosVersion?: string;
}

/**
 * Anything but an array gives undefined. The entries themselves are not checked against the type,
 * which is why its fields are all optional and readers supply defaults.
 */
function entriesOf({ data }: ContentRecord) {
  const entries = safeJsonParse<unknown>(data);
  return Array.isArray(entries) ? (entries as Entry[]) : undefined;
}

/**
 * The id is the record's, not the entry's: several banners written in one record share it.
 */
const toBanner = ({ id }: ContentRecord, { title = '', subTitle, image = '', link }: Entry): StoreBanner => ({
  id: String(id),
  title,
  subTitle,
  image: { uri: getShopHomeUri(image) },
  navigationParams: link,
});

/** Null: the block could not be built. */
type Built = StoreHomeContent | null;

async function parseSection(record: ContentRecord): Promise<Built> {
  const entry = entriesOf(record)?.[0];
  const id = entry?.link && getProductSectionNo(entry.link);
  const section = id && (await getProductSectionDetail(id)).productSection;
  // A link that names no section ends here as well, and counts as a block that could not be built.
  if (!id || !section) return null;
  const shown = { title: section.sectionTitle, products: section.sectionProducts };
  // The 'MD' form holds a list, so neighbours of that kind merge into one block; the other form
  // holds a single object and stays by itself.
  return entry.subTitle === 'MD'
    ? { type: 'ProductSection', content: [{ id, ...shown }], imagePriority: 'high' }
    : { type: 'ProductList', content: { sectionId: id, ...shown }, imagePriority: 'low' };
}

/** The coupons of its page, and their settings file, show only there. */
export async function createExhibition(record: ContentRecord): Promise<Built> {
  const entry = entriesOf(record)?.[0];
  const id = entry?.link && getShopEventNo(entry.link);
  const event = id ? await getShopEvent(id) : undefined;
  // The value is read only after this check, so a failed answer gives null and not an exception.
  if (!id || !event?.isOk()) return null;
  const { image, title } = toBanner(record, entry);
  // For an exhibition the subtitle is no text to show: it lists the pinned product numbers, parted
  // by commas, in the order in which they should appear.
  const products = chooseExhibitionProducts(
    convertShopEventSections(event.value().section).map((section) => section.products),
    csvToArray(entry.subTitle).map(Number),
  );
  return {
    type: 'Exhibition',
    content: { id, mainImage: image, mainTitle: title, products },
    imagePriority: 'low',
  };
}

async function createContent(record: ContentRecord): Promise<Built | 'NotPrepared'> {
  const entries = entriesOf(record);
  const first = entries?.[0];
  switch (record.dtype) {
    case 'section':
      return parseSection(record);
    case 'exhibition':
      return createExhibition(record);
    case 'matching': {
      // A missing answer is a failure, but an empty list still makes a block, which its section
      // then draws as nothing.
      const item = await loadEventItems(false);
      if (!item) return null;
      return {
        type: 'MatchingSection',
        content: { item, link: first?.link ?? {}, title: first?.title ?? '' },
        imagePriority: 'high',
      };
    }
    case 'banner2': {
      // Entries that cannot be read give null and so ask for a refresh. If they can be read but
      // none passes the filter, the block is built with an empty list, and no refresh is asked
      // for.
      const visible = entries?.filter(isForMe);
      return visible
        ? {
            type: 'MainBanner',
            content: visible.map((entry) => toBanner(record, entry)),
            imagePriority: 'high',
          }
        : null;
    }
    case 'shortcut':
      // Each record gives one shortcut; the row on the screen comes from merging the neighbours.
      return first ? { type: 'Shortcut', content: [toBanner(record, first)], imagePriority: 'high' } : null;
    case 'sale':
      return { type: 'Sale', content: undefined, imagePriority: 'low' };
    default:
      // Kept apart from null on purpose: a kind unknown here, or 'gnb', which only feeds the tabs,
      // would fail again at each try and must not ask for a refresh.
      return 'NotPrepared';
  }
}

/** A block that fails leaves null in its place. */
const createSequencedContent = (records: readonly ContentRecord[]) =>
  Promise.all(
    [...records]
      .sort((a, b) => a.sequence - b.sequence)
      .map((record) => createContent(record).catch(() => null)),
  );

const popular: ProductSearchCondition = {
  keyword: '',
  isFreeDeliveryOnly: false,
  isDiscountedOnly: false,
  sort: 'Popular',
};

/** The best of each department; null in the place of one that did not come. */
export async function createThemeContents() {
  // A failure here rejects the whole call, unlike that of a single department below.
  const categories = await getCategoriesByDepth(getSearchSummaryRequest(popular), 1);
  return Promise.all(
    categories.map(async (category): Promise<Built> => {
      const request = getProductSearchRequest({ ...popular, categories: [category] }, 1, 10);
      // Caught for each department, so one failed search does not take the others with it.
      const products = await searchCommerceProduct(request).catch(() => null);
      const title = t('commerce/productList/titleFormat', category.categoryName);
      // An empty list is truthy, so a department without products still gives a block; only a
      // failed search gives null.
      return products && { type: 'ProductList', content: { title, products } };
    }),
  );
}

/**
 * The home tab comes first and does not depend on the records. One 'gnb' record can give several
 * tabs, and one that cannot be read gives none.
 */
const toTabs = (records: readonly ContentRecord[]): StoreTabRoute[] => [
  { key: 'home', title: t('gnb/home'), type: 'home' },
  ...records
    .flatMap((record) => (record.dtype === 'gnb' && entriesOf(record)) || [])
    .map(({ exhibition, title = '' }) => ({ key: String(exhibition), title, type: 'exhibition' as const })),
];

/**
 * The Store's tabs and blocks. `refresh`: a block is missing, so another try is worth it.
 * `isCutOff`: it is one of the shelves at the end.
 */
export async function read() {
  const root = await graphqlApi.shopRoot();
  if (!root) throw new Error('commerce home data is empty.');
  // A closed shop is an answer, not an exception: the caller gets the address to show instead, and
  // no block is loaded. Only an explicit false closes it.
  if (root.meta?.open === false) return { error: true, url: root.meta.url } as const;

  const built = await createSequencedContent(root.contents);
  const blocks = built.filter((block) => block !== null && block !== 'NotPrepared');
  // When even the departments cannot be listed, one null stands for all of them, so the operators'
  // blocks still appear and the list counts as cut off.
  const themes = await createThemeContents().catch((): Built[] => [null]);
  const isCutOff = themes.includes(null);
  // Merging after the nulls are gone lets two banner blocks join when the block between them
  // failed.
  const contents = mergeContents([...blocks, ...themes.filter((theme) => theme !== null)]);
  // `refresh` looks at `built`, not at `blocks`, because the nulls are already filtered out of the
  // latter.
  return {
    error: false,
    refresh: built.includes(null) || isCutOff,
    result: { tabs: toTabs(root.contents), contents, isCutOff },
  } as const;
}
