import { GOODS_MATCH_FLAG, SKIN_MATCH_POSSIBLE_CATE_CODES } from '@/store/constants/app';
import { getCosmeticBrandImage, makeGoodsRepImage } from '@/store/urls/media';
import { bitwise, csvToArray } from '@/store/utils/parse';
import { MATCHING_EVENT_BIT_FLAG } from '../product/constants';

type Id = string | number;

/** An option's picture, or the cosmetic's own when the option has none. */
export const getGoodsRepImage = makeGoodsRepImage;

/** Whether a cosmetic can be matched with a person's skin: by its category, and by a bit of its flags. */
export const getShowCosmeticMatchingStatus = (
  categoryId: Id | null | undefined,
  flags: Id | null | undefined,
) =>
  SKIN_MATCH_POSSIBLE_CATE_CODES.includes(Number(categoryId)) &&
  // Cards show the discount's label for its flag alone, so that flag must allow the matching too.
  (bitwise(flags, GOODS_MATCH_FLAG) || bitwise(flags, MATCHING_EVENT_BIT_FLAG));

export const getShowSkinMatchButtonStatus = getShowCosmeticMatchingStatus;

/** An option's colour as six digits, to be written behind "#"; white when the servers have none. */
export const getOptionColor = (rgbCd: string | null | undefined) =>
  /[\da-f]{6}/i.exec(rgbCd ?? '')?.[0] ?? 'ffffff';

/** The personal colours that an option suits, as hashtags. */
export const convertOptionPersonalColor = (names: string | null | undefined) =>
  csvToArray(names)
    .filter(Boolean)
    .map((name) => `#${name}`);

/** A brand's own logo, or the one that the content network keeps under its id. */
export const getBrandLogo = (image: string | null | undefined, brandId: Id) =>
  image || getCosmeticBrandImage(brandId);
