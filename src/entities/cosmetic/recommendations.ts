/*
 * Turns the recommendation groups of the GraphQL answers into items for the home page, and loads
 * replacements for single sections. The extractors pass each group through `toItem`, which yields
 * either a filled item or an `Empty` one. The refresh functions load again, run the same
 * extractors and return one item, so a refreshed section has the same shape as the first.
 */
import { graphqlApi } from '@/api/graphql';
import { succeeded } from '@/api/graphql/answer';
import { getNickname } from '@/store/session';
import { formatText, t } from '@/store/texts';
import { shuffled } from '@/store/utils/lists';
import { toCosmetics, type HomeCosmetics, type HomeGoodsRow } from './homeCosmetics';

/** The most cards that one recommendation shows. */
export const SUGGEST_HOME_GOODS_SLICE = 4;

interface RecommendContext {
  context?: string | null;
  model?: string | null;
  category?: string | null;
}

interface GoodsGroup extends RecommendContext {
  parent?: HomeGoodsRow | null;
  goods?: readonly HomeGoodsRow[] | null;
}

/** Names the loader that finds a section something new. */
export interface RefreshInfo {
  /**
   * For `homeGoods` sections this is built from the context, such as `homeGoods_click`, with
   * `apiParams` 'click'.
   */
  type: string;
  apiParams?: string;
}

export interface RecommendedCosmeticsContent {
  contextForRecommend: RecommendContext;
  /** May hold style markup. */
  title: string;
  cosmetics: readonly HomeCosmetics[];
  /** What the recommendation started from. */
  parentCosmetic?: HomeCosmetics;
}

export interface RecommendedCosmeticsItem {
  type: 'RecommendedCosmetics';
  refresh: RefreshInfo;
  content: RecommendedCosmeticsContent;
}

type EmptyItem = { type: 'Empty' };

/** Stands for a section with nothing to show. */
export const getEmptyContent = (): EmptyItem => ({ type: 'Empty' });

/**
 * Shared by both kinds of groups; the callers supply the words and the refresh information, which
 * differ between them.
 */
function toItem(
  { parent, goods }: GoodsGroup,
  refresh: RefreshInfo,
  words: Pick<RecommendedCosmeticsContent, 'title' | 'contextForRecommend'>,
): RecommendedCosmeticsItem | EmptyItem {
  // Missing and empty goods are treated alike, whether or not the group has a parent.
  if (!goods?.length) return getEmptyContent();
  // Cut before the conversion: of 6 rows, the first 4 become cards.
  const cosmetics = goods.slice(0, SUGGEST_HOME_GOODS_SLICE).map(toCosmetics);
  return {
    type: 'RecommendedCosmetics',
    refresh,
    content: { ...words, cosmetics, ...(parent && { parentCosmetic: toCosmetics(parent) }) },
  };
}

/**
 * A context found here is a known kind with a translated title. One that is missing serves as the
 * title's text itself.
 */
const titleKeys = new Map([
  ['click', 'home/recommendedCosmetics/click'],
  ['nonClick', 'home/recommendedCosmetics/nonclick'],
  ['like', 'home/recommendedCosmetics/like'],
  ['nonLike', 'home/recommendedCosmetics/nonlike'],
]);

type HomeGoodsData = { homeGoods?: readonly GoodsGroup[] | null };

/**
 * Keeps one item per group, including `Empty` ones, so the result lines up with the answer by
 * index.
 */
export const extractHomeGoods = ({ homeGoods }: HomeGoodsData) =>
  (homeGoods ?? []).map((group) => {
    const { model, category } = group;
    const context = group.context ?? '';
    const key = titleKeys.get(context);
    // The order matters, as the values are passed by position: nickname first, then the parent's
    // category, or '' without a parent.
    const values = [getNickname(), group.parent?.goodsCate ?? ''];
    return toItem(
      group,
      { type: `homeGoods_${context}`, apiParams: context },
      {
        title: key ? t(key, ...values) : formatText(context, ...values),
        contextForRecommend: { context, model, category },
      },
    );
  });

/**
 * `Empty` items must go first, since they have no `content` for the second filter to read.
 */
const withContexts =
  (...contexts: string[]) =>
  (data: HomeGoodsData) =>
    extractHomeGoods(data)
      .filter((item) => item.type !== 'Empty')
      .filter(({ content }) => contexts.includes(content.contextForRecommend.context ?? ''));

export const extractHomeGoodsWithClick = withContexts('click', 'nonClick');
export const extractHomeGoodsWithLike = withContexts('like', 'nonLike');

/**
 * Unlike `homeGoods`, this is a single group, and its context is a value within the title rather
 * than a key to it.
 */
export function extractHomeUserGoods({ homeUserGoods: group }: { homeUserGoods?: GoodsGroup | null }) {
  if (!group) return getEmptyContent();
  return toItem(
    group,
    { type: 'homeUserGoods' },
    {
      title: t('home/recommendedCosmetics/title', getNickname(), group.context ?? ''),
      contextForRecommend: { model: group.model, category: group.category },
    },
  );
}

export async function getRefreshHomeUserGoods() {
  const answer = await graphqlApi.loadHomeUserGoods();
  // A failed answer is replaced by an empty object, which comes out as an `Empty` item.
  return extractHomeUserGoods(succeeded(answer) ? answer : {});
}

/**
 * Picks one matching item at random. A failed answer or one without matching items gives
 * undefined, not an `Empty` item, so callers must handle that case.
 */
async function drawOne(kind: 'click' | 'like', extract: typeof extractHomeGoodsWithClick) {
  const answer = await graphqlApi.loadHomeGoods(kind);
  return succeeded(answer) ? shuffled(extract(answer))[0] : undefined;
}

export const getRefreshHomeClickGoods = () => drawOne('click', extractHomeGoodsWithClick);
export const getRefreshHomeLikeGoods = () => drawOne('like', extractHomeGoodsWithLike);
