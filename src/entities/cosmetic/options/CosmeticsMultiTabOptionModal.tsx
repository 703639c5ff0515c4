/*
 * Joins the option bar and the sheet that lists the options, and gives both the same sorted list,
 * chosen option and likes. The host owns the chosen option: a choice in either place goes through
 * `selectOption`, which reports the new number upwards. The sheet opens from the bar's button and
 * closes once a title in it is pressed.
 */
import { useRef } from 'react';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { contentCode } from '@/store/constants/codes';
import { REP_OPTION } from '@/store/constants/cosmetics';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { t } from '@/store/texts';
import type { GoodsDetailResult } from '../../review/record';
import { useOptionLikes } from './likes';
import { onCosmeticLikeLog, onSelectedOptionLogEvent } from './logs';
import { OptionPopup } from './OptionPopup';
import { OptionSelectPopup } from './OptionSelectPopup';
import { byName, categoryRowOf, showsColorChips, type GoodsKey } from './rules';

interface OptionModalProps extends GoodsKey {
  goodsDetailResult: GoodsDetailResult;
  optionId: number;
  onChangeOption: (chasu: number) => void;
  isFullSize: boolean;
  shouldHide: boolean;
  /** The host's name in analytics. */
  place: string;
  isPlayLikeMotion?: boolean;
}

/** The option bar and its sheet. Choosing the chosen option again goes back to all of them. */
export function CosmeticsMultiTabOptionModal({
  goodsDetailResult,
  optionId,
  onChangeOption,
  place,
  ...bar
}: OptionModalProps) {
  const sheet = useRef<SheetHandle>(null);
  const cosmetic = goodsDetailResult.detail?.info;
  // Copied first, because `sort` reorders in place and the list belongs to the host's record.
  const options = [...(goodsDetailResult.detail?.options ?? [])].sort(byName);
  const likes = useOptionLikes(bar, options, goodsDetailResult.likes);
  const categories = useCodeRows(contentCode.cosmeticCategoryInfo);
  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (!cosmetic) return null;
  const showOptionColor = showsColorChips(categoryRowOf(categories, cosmetic));

  // With 3 chosen, pressing 3 reports `REP_OPTION` and logs nothing; pressing 5 reports 5 and logs
  // it.
  const selectOption = (chasu: number) => {
    onChangeOption(chasu === optionId ? REP_OPTION : chasu);
    if (chasu !== optionId) onSelectedOptionLogEvent(place, chasu, cosmetic, options);
  };
  // Only a like is logged, not its removal.
  const onSelectPopupToggleLike = (chasu: number) =>
    likes.toggleLike(chasu, (isLiked) => isLiked && onCosmeticLikeLog(place, chasu, cosmetic, options));

  return (
    <>
      <OptionSelectPopup
        {...bar}
        optionlist={options}
        selectedOptionId={optionId}
        likeOptions={likes.likeOptions}
        goodsName={cosmetic.goodsNm}
        showOptionColorChip={showOptionColor}
        onClickOption={selectOption}
        onChangeLike={onSelectPopupToggleLike}
        onClickPopupButton={() => sheet.current?.open()}
      />
      <CustomModalize ref={sheet} aria-label={t('searchText20')} panGestureEnabled={options.length <= 6}>
        <OptionPopup
          cosmetic={cosmetic}
          optionList={options}
          selectedOption={optionId}
          likes={likes}
          showOptionColorChip={showOptionColor}
          onClickOptionTitle={(chasu) => {
            // The toggle holds here as well, so pressing the chosen title clears the choice and
            // still closes the sheet.
            selectOption(chasu);
            sheet.current?.close();
          }}
        />
      </CustomModalize>
    </>
  );
}
