/*
 * Sends the analytics events of the report. Presses inside it share one event and differ by their
 * type, while showing, sharing and the second half of a save use events of their own. Callers pass
 * the goods, creator or video as they have it, and the field names of the events are set here.
 */
import { logEvent, type EventParams } from '@/api/logging/analytics';
import { goodsIds } from '@/entities/cosmetic/wishing';
import type { Creator, GoodsReference, PersonalColorVideo } from './result';

/**
 * The extra fields are spread last, so one named type or pcolor would replace the value given.
 */
const click = (type: string, pcolor: string, more?: EventParams) =>
  logEvent('ColorMatch_report_click', { type, pcolor, ...more });

const goodsParams = ({ id, name, brandId, brandName }: GoodsReference) => ({
  ...goodsIds(id),
  goods_name: name,
  brand_id: brandId,
  brand_name: brandName,
});

/** `pcolor` is the name of the report's colour, also where a press leads to another. */
export const personalColorResultLog = {
  enterScreen: (personalColor: string) => logEvent('ColorMatch_show_report', { personalColor }),
  clickShare: (name: string) => logEvent('share_all', { type: 'ColorMatchReport', personalColor_name: name }),
  // One press sends two events, and only the second says where it came from.
  clickSavePersonalColor(pcolor: string, from: string) {
    click('save_color', pcolor);
    logEvent('colormatch_save_color', { from });
  },
  // A card without an option sends no option_name at all, as spreading undefined adds nothing.
  clickRecommendCosmetics: (pcolor: string, goods: GoodsReference) =>
    click('cosmetics_recommend', pcolor, {
      ...goodsParams(goods),
      ...(goods.option && { option_name: goods.option.name }),
    }),
  clickMakeupTipImage: (pcolor: string, goods: GoodsReference) =>
    click('cosmetics_pic', pcolor, goodsParams(goods)),
  clickCreator: (pcolor: string, { memId, memNm }: Creator) =>
    click('bc', pcolor, { bc_id: memId, bc_name: memNm }),
  clickVideo: (pcolor: string, { videoId, creator, title }: PersonalColorVideo) =>
    click('video', pcolor, {
      bc_id: videoId.memId,
      bc_name: creator,
      mov_id: videoId.movId,
      mov_name: title,
    }),
  clickGoToRank: (pcolor: string) => click('rank', pcolor),
  clickGoToSearch: (pcolor: string) => click('search', pcolor),
};
