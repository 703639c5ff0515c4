/*
 * Answers what the app asks about a single cosmetic, named by shopId and goodsNo: its details,
 * ingredients, warnings and clinical notes. The key leads to a world cosmetic, from which the
 * views are built; a key that leads nowhere gives empty lists, or null for the details unless it
 * is the withdrawn duplicate. Asking for the details also records a visit of the caller. The views
 * of options and ranks are costly enough to be put off until the query selects them.
 */
import { efficacyDict } from '../../../src/entities/cosmetic/efficacy';
import { unlessEmpty } from '../../paging';
import { productsHolding } from '../../shop/holdings';
import { DAY } from '../../time';
import { now, world } from '../../world';
import { personalColors } from '../../world/codes/traits';
import { colorFit } from '../../world/colorTypes';
import { withdrawnDuplicate, type Cosmetic } from '../../world/cosmetics';
import { isLiked, optionsOf, picturesOf, reviewsOf } from '../../world/derive';
import { efficaciesOf, formulaOf } from '../../world/ingredients';
import { ranking, videosOf } from '../../world/rankings';
import { hashtagsOf } from '../../world/reviewTexts';
import type { Resolvers } from '../resolverTypes';

export type GoodsKey = { shopId: number; goodsNo: number };

/**
 * Cosmetics are stored under both numbers joined, so shop 1 and goods 2 are found as 1_2.
 */
export const cosmeticOf = ({ shopId, goodsNo }: GoodsKey) => world.cosmetics.get(`${shopId}_${goodsNo}`);

/**
 * An unknown cosmetic gets an empty formula, so the three resolvers that use it need no check of
 * their own.
 */
function formulaAt(key: GoodsKey) {
  const cosmetic = cosmeticOf(key);
  return cosmetic ? formulaOf(cosmetic) : { ingredients: [], clinical: [] };
}

/** What every view of a cosmetic names. */
export const namesOf = (cosmetic: Cosmetic) => ({
  shopId: cosmetic.shopId,
  goodsNo: cosmetic.goodsNo,
  goodsNm: cosmetic.name,
  goodsBrand: world.brands.get(cosmetic.brandId)?.name ?? '',
  goodsBrandId: cosmetic.brandId,
  goodsCate: world.categories.get(cosmetic.categoryId)?.name ?? '',
  goodsCateId: cosmetic.categoryId,
  reviews: reviewsOf(cosmetic.id).length,
  endYn: cosmetic.isDiscontinued ? 'D' : 'N',
});

const NEW_FOR = 60 * DAY;
/**
 * Compared with the world's clock. At exactly 60 days a cosmetic is no longer new.
 */
const isNew = ({ launchedAt }: Cosmetic) => now() - launchedAt < NEW_FOR;

/**
 * endYn is set again after the spread and must stay below it: here 'N' is kept for new cosmetics
 * and others get an empty text, while namesOf gives 'N' to all that are not discontinued.
 */
const infoOf = (cosmetic: Cosmetic) => ({
  ...namesOf(cosmetic),
  endYn: cosmetic.isDiscontinued ? 'D' : isNew(cosmetic) ? 'N' : '',
  goodsDesc: `${cosmetic.name} ${cosmetic.volume}\n${hashtagsOf(cosmetic.categoryId)
    .slice(0, 3)
    .map((word) => `#${word}`)
    .join(' ')}`,
  goodsImg: '0.jpg',
  goodsNote: [1, 2].map((page) => `${cosmetic.shopId}${cosmetic.goodsNo}_${page}.jpg`).join(','),
  goodsAmt: cosmetic.price,
  flags: cosmetic.flags,
  rCnt: videosOf(cosmetic),
  saleYn: productsHolding(cosmetic.id).length > 0 ? 'Y' : 'N',
  useYn: 'Y',
});

/**
 * Several colour codes can share a season, so the Set names each season once among the codes with
 * a fit above 0.
 */
const optionViews = (cosmetic: Cosmetic) =>
  optionsOf(cosmetic.id).map(({ chasu, name, rgb, image, colorImage, status }) => ({
    chasu,
    colorNm: name,
    useYn: status,
    personalColor: [
      ...new Set(personalColors.filter(({ code }) => colorFit(rgb, code) > 0).map(({ season }) => season)),
    ].join(','),
    rgbCd: rgb,
    colorImg: colorImage,
    goodsChasuImg: picturesOf({ chasu, image }),
  }));

const RANKED = 10;

/**
 * The ranking lists options, so one cosmetic can hold several places: at positions 0 and 4 it gets
 * ranks 1 and 5. The comparison is by identity, so the ranking must hold the world's own objects.
 */
const ranksOf = (cosmetic: Cosmetic) =>
  ranking('C', String(cosmetic.categoryId))
    .slice(0, RANKED)
    .flatMap((ranked, index) =>
      ranked.cosmetic === cosmetic
        ? { chasu: ranked.chasu, rank: index + 1, cateNm: namesOf(cosmetic).goodsCate }
        : [],
    );

/**
 * The duplicate has no row of its own. Its answer borrows the original's info, marked as not for
 * sale and with useYn 'X', and leaves out options, ranks and likes.
 */
function withdrawnAt({ shopId, goodsNo }: GoodsKey) {
  if (shopId !== withdrawnDuplicate.shopId || goodsNo !== withdrawnDuplicate.goodsNo) return null;
  const original = world.cosmetics.get(withdrawnDuplicate.originalId)!;
  const info = { ...infoOf(original), saleYn: 'N', useYn: 'X' };
  return { detail: { info } };
}

export const cosmeticResolvers = {
  goodsDetail(key, me) {
    const cosmetic = cosmeticOf(key);
    // Leaves before the visit is recorded, so unknown and withdrawn cosmetics add none.
    if (!cosmetic) return withdrawnAt(key);
    // The id joins person and cosmetic, so a repeated visit falls on the same id.
    world.goodsVisits.add({
      id: `${me.id}_${cosmetic.id}`,
      userId: me.id,
      cosmeticId: cosmetic.id,
      at: now(),
    });
    // Each number is tested for a like of its own. With options 1 and 2 and likes on 0 and 2, the
    // answer is [0, 2].
    const options = [0, ...optionsOf(cosmetic.id).map(({ chasu }) => chasu)];
    return {
      // Functions are worked out only for whoever asks for them.
      detail: {
        info: infoOf(cosmetic),
        // GraphQL's default resolver calls a property that is a function, and only when its field
        // is selected.
        options: () => unlessEmpty(optionViews(cosmetic)),
        ranks: () => unlessEmpty(ranksOf(cosmetic)),
      },
      likes: options.filter((extra) =>
        isLiked(me.id, { kind: 'C', id1: key.shopId, id2: key.goodsNo, extra }),
      ),
      efficacy: efficaciesOf(cosmetic).map(({ efficacy }) => efficacy),
    };
  },

  goodsIngredients: (key) =>
    formulaAt(key).ingredients.map(({ name, efficacy }) => ({
      ingredNm: name,
      efficacyCd: efficacy,
      tag: efficacyDict[efficacy ?? 0]?.color,
    })),

  goodsWarnIngredients: (key) =>
    formulaAt(key).ingredients.flatMap(({ name, warning }) =>
      warning ? { cateId: warning, ingredient: { ingredNm: name } } : [],
    ),

  goodsClinical: (key) => formulaAt(key).clinical,
} satisfies Partial<Resolvers>;
