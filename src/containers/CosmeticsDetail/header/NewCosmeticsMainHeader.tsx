import { useState } from 'react';
import { unit2x } from '@/theme';
import { Band, Blank } from '@/components/Layout';
import { getCurrentOption } from '@/entities/cosmetic/options/rules';
import { DailyGoodsAddButton } from '@/entities/mission/pouch/DailyGoodsAddButton';
import { CosmeticsColorOption } from './CosmeticsColorOption';
import { CosmeticsColorOptionTab } from './CosmeticsColorOptionTab';
import { NewCosmeticsHeader, type NewCosmeticsHeaderProps } from './NewCosmeticsHeader';
import { NewCosmeticsSkinInfo } from './NewCosmeticsSkinInfo';

type MainHeaderProps = NewCosmeticsHeaderProps & { handleClickColorChip: (chasu: number) => void };

/** The pictures of a cosmetic, over what it does for the skin or over its shades. */
export function NewCosmeticsMainHeader({ handleClickColorChip, ...props }: MainHeaderProps) {
  const { detail, selectOptionChasu } = props;
  const [selectColorTab, setSelectColorTab] = useState(0);
  const { shopId, goodsNo, goodsNm, goodsBrand } = detail.cosmetics;
  const option = getCurrentOption(detail.options, selectOptionChasu);
  return (
    <>
      <NewCosmeticsHeader {...props} />
      {detail.showSkinTag ? (
        <NewCosmeticsSkinInfo detail={detail} />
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
