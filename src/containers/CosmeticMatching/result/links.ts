import navigation from '@/store/navigation';

type Goods = { shopId: number; goodsNo: number };

export const openCosmetic = ({ shopId, goodsNo }: Goods, option: number) =>
  navigation.push('CosmeticsDetail', { shopId, goodsNo, selectedOpt: Math.max(0, option) });

/** Opens the inquiry form with the matter already named. */
export const askAbout = ({ shopId, goodsNo }: Goods, optionDesc: string) =>
  navigation.push('Question', {
    item: { type: 'G', type2: 'products', id1: shopId, id2: goodsNo, optionDesc },
  });
