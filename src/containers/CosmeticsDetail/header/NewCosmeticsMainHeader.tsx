import { useState } from 'react';
import { unit2x } from '@/theme';
import { Blank, Separator } from '@/components/Layout';
import { getCurrentOption } from '@/entities/cosmetic/options/rules';
import { CosmeticsColorOption } from './CosmeticsColorOption';
import { CosmeticsColorOptionTab } from './CosmeticsColorOptionTab';
import { NewCosmeticsHeader, type NewCosmeticsHeaderProps } from './NewCosmeticsHeader';
import { NewCosmeticsSkinInfo } from './NewCosmeticsSkinInfo';

type MainHeaderProps = NewCosmeticsHeaderProps & { handleClickColorChip: (chasu: number) => void };

/** The pictures of a cosmetic, over what it does for the skin or over its shades. */
export function NewCosmeticsMainHeader({ handleClickColorChip, ...props }: MainHeaderProps) {
  const { detail, selectOptionChasu } = props;
  const [selectColorTab, setSelectColorTab] = useState(0);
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
          <CosmeticsColorOption option={getCurrentOption(detail.options, selectOptionChasu)} />
          <Blank size={unit2x(20)} />
        </>
      )}
      <Separator thickness={unit2x(12)} />
    </>
  );
}
