/*
 * Puts together the top part of the cosmetic page: the picture row, then either the skin
 * information or the colour options, then the button for the pouch. The chosen option comes from
 * the parent and changes through its handlers. What the lower blocks need, such as the matching
 * link and the option's own data, is worked out here.
 */
import { useState } from 'react';
import { Band, Blank } from '@/components/Layout';
import { getCurrentOption } from '@/entities/cosmetic/options/rules';
import { unit2x } from '@/theme';
import type { OnClickHeaderContent } from '../model/tabs';
import { useGoToMatching } from '../page/useGoToMatching';
import type { Detail } from '../page/useNewCosmetics';
import { CosmeticsColorOption } from './CosmeticsColorOption';
import { CosmeticsColorOptionTab } from './CosmeticsColorOptionTab';
import { DailyGoodsAddButton } from './DailyGoodsAddButton';
import { NewCosmeticsHeader } from './NewCosmeticsHeader';
import { NewCosmeticsSkinInfo } from './NewCosmeticsSkinInfo';

interface MainHeaderProps {
  detail: Detail;
  selectOptionChasu: number;
  isLikeOption: boolean;
  handleClickLikeOption: (chasu: number) => void;
  handleClickHeaderItem: OnClickHeaderContent;
  handleClickColorChip: (chasu: number) => void;
}

/** The pictures of a cosmetic, over what it does for the skin or over its shades. */
export function NewCosmeticsMainHeader({
  handleClickLikeOption,
  handleClickHeaderItem,
  handleClickColorChip,
  ...props
}: MainHeaderProps) {
  // The props stay whole because the picture row takes them by spread; the handlers are pulled out
  // since it knows them by other names.
  const { detail, selectOptionChasu } = props;
  // Kept apart from the chosen option: picking a colour chip does not change the open tab here.
  const [selectColorTab, setSelectColorTab] = useState(0);
  const { shopId, goodsNo, goodsNm, goodsBrand } = detail.cosmetics;
  const handleClickCosmeticMatching = useGoToMatching(detail.cosmetics);
  // Undefined when nothing in the list fits the selection, hence the optional reads below.
  const option = getCurrentOption(detail.options, selectOptionChasu);
  // The pouch button asks for a choice only if there is something to choose: three options and
  // none chosen give needsOption true, while a cosmetic without options gives false and can be
  // added with its option fields undefined.
  return (
    <>
      <NewCosmeticsHeader
        {...props}
        onClickLikeOption={handleClickLikeOption}
        onClickHeaderContent={handleClickHeaderItem}
      />
      {detail.cosmeticOptionStates.showSkinTag ? (
        <NewCosmeticsSkinInfo
          {...detail.cosmeticOptionStates}
          onClickGoToCosmeticMatching={handleClickCosmeticMatching}
        />
      ) : (
        <>
          <CosmeticsColorOptionTab
            detail={detail}
            selectColorTab={selectColorTab}
            selectOptionChasu={selectOptionChasu}
            onClickColorTab={setSelectColorTab}
            onClickColorChip={handleClickColorChip}
          />
          <CosmeticsColorOption option={option} />
          <Blank size={unit2x(20)} />
        </>
      )}
      <DailyGoodsAddButton
        needsOption={detail.options.length > 0 && !option}
        pick={{
          shopId,
          goodsNo,
          goodsNm,
          goodsBrand,
          option: selectOptionChasu,
          goodsChasuImg: option?.goodsChasuImg,
          optionName: option?.colorNm,
          optionColor: option?.rgbCd,
          optionColorImg: option?.colorImg,
        }}
      />
      <Band />
    </>
  );
}
