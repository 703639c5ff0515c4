/*
 * Lists the reviews of one person and reads or changes the traits that a member has told about
 * themselves. The list is filtered by visibility and cosmetic, then sorted, cut to a page and put
 * in the app's form.
 */
import { Hono } from 'hono';
import { cosmetics } from '../../src/api/endpoints/cosmetics';
import { profile } from '../../src/api/endpoints/profile';
import { answerMember } from '../answer';
import { world } from '../world';
import { pageOfReviews, sortReviews } from '../world/reviewViews';

export const reviewRoutes = new Hono();

/** Only its writer sees a review that was taken down. */
answerMember(reviewRoutes, cosmetics.getGoodsAnsPage, ({ shopId, goodsNo, userId, page, size }, me) => {
  // Without a `goodsNo` the reviews of all cosmetics pass. Filtering comes before paging, so
  // hidden reviews leave no gaps in a page.
  const reviews = world.reviews
    .where('userId', userId)
    .filter(({ useYn }) => useYn === 'Y' || (useYn === 'X' && userId === me.id))
    .filter(({ cosmeticId }) => !goodsNo || cosmeticId === `${shopId}_${goodsNo}`);
  const rows = pageOfReviews(sortReviews(reviews), { page, limit: size }, me);
  // An empty image list goes out as null, together with the thumbnails and an empty video list. A
  // row with images keeps its values.
  return {
    result: true,
    response: rows.map((row) => ({
      ...row,
      ID: row.id,
      ...(row.images?.length === 0 && {
        images: null,
        thumbnails: null,
        video: row.video?.length ? row.video : null,
      }),
    })),
  };
});

answerMember(reviewRoutes, profile.findUserCollect, (_, me) => ({
  list: [
    {
      GENDER: me.gender,
      BIRTH_YY: me.birthYear,
      SKIN_TYPE: me.skinTag && Number(me.skinTag),
      PERSONAL_COLOR: me.personalColor && Number(me.personalColor),
      EYE_SHAPE: me.eyeShape,
    },
  ],
}));

/** What is left empty stays as it was. */
answerMember(
  reviewRoutes,
  profile.addUserCollect,
  ({ gender, birthYY, skinType, personalColor, eyeShape }, me) => {
    // A gender other than F or M keeps the old one. So does a birth year that is empty or no
    // number, as `Number` then gives 0 or NaN.
    world.people.update(me.id, {
      gender: gender === 'F' || gender === 'M' ? gender : me.gender,
      birthYear: Number(birthYY) || me.birthYear,
      skinTag: skinType || undefined,
      personalColor: personalColor || undefined,
      eyeShape: eyeShape || undefined,
    });
    return {};
  },
);
