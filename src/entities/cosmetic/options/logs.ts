/*
 * Builds the payloads for option clicks and likes and sends them with `logEvent`. The builders
 * stack up: `goodsNames` is widened by `goodsLog`, then by `goodsOptionLog`, and `optionLog` adds
 * the option's name and personal colours. A change in a lower builder therefore reaches all events
 * above it.
 */
import { logEvent } from '@/api/logging/analytics';
import { csvToArray } from '@/store/utils/parse';
import { goodsIds } from '../wishing';
import { getClickOptionPersonalColorAndOptionName, type CosmeticInfo, type Option } from './rules';

/**
 * Values for the `place` field, which tells the popup apart from the default place.
 */
export const optionSelectLogPlace = { popup: 'Cosmetics_option_popup', default: 'CosmeticsDetail' };

/** What every event of a cosmetic's pages says of it. */
export const goodsNames = ({ shopId, goodsNo, goodsBrandId, goodsNm, goodsBrand }: CosmeticInfo) => ({
  goods_id: `${shopId}${goodsNo}`,
  brand_id: String(goodsBrandId),
  goods_name: goodsNm,
  brand_name: goodsBrand,
});

export const goodsLog = (cosmetic: CosmeticInfo) => ({
  ...goodsNames(cosmetic),
  goods_category_sub: cosmetic.goodsCate,
});

/**
 * The ids are spread last, so they replace fields of the same name. `chasu` is set after
 * `cosmetic` for the same reason.
 */
export const goodsOptionLog = (cosmetic: CosmeticInfo, chasu: number) => ({
  ...goodsLog(cosmetic),
  ...goodsIds({ ...cosmetic, chasu }),
});

/**
 * Empty or missing names give null, not an empty array.
 */
export const personalColorLog = (names: string | null | undefined) => (names ? csvToArray(names) : null);

/**
 * An id that is not in `options` still gives a payload, with `option_name` '' and `personalColor`
 * null.
 */
function optionLog(cosmetic: CosmeticInfo, options: readonly Option[], chasu: number) {
  const { personalColor, optionName } = getClickOptionPersonalColorAndOptionName(options, chasu);
  return {
    ...goodsOptionLog(cosmetic, chasu),
    personalColor: personalColorLog(personalColor),
    option_name: optionName,
  };
}

export const onSelectedOptionLogEvent = (
  place: string,
  chasu: number,
  cosmetic: CosmeticInfo,
  options: readonly Option[],
) => logEvent('Cosmetics_click_option', { ...optionLog(cosmetic, options, chasu), place });

/**
 * Carries the event's name a second time, as `ce_name`.
 */
export const onCosmeticLikeLog = (
  place: string,
  chasu: number,
  cosmetic: CosmeticInfo,
  options: readonly Option[],
) => logEvent('wish_cosmetics', { ...optionLog(cosmetic, options, chasu), place, ce_name: 'wish_cosmetics' });

/** The option popup names the option that its host shows, not the one that was liked. */
export const onPopupLikeLog = (cosmetic: CosmeticInfo, option: Option, currentOptionName: string) =>
  logEvent('wish_cosmetics', {
    ...goodsNames(cosmetic),
    ...goodsIds({ ...cosmetic, chasu: option.chasu }),
    brand_id: cosmetic.goodsBrandId,
    personalColor: personalColorLog(option.personalColor),
    place: optionSelectLogPlace.popup,
    option_name: currentOptionName,
    ce_name: 'wish_cosmetics',
  });
