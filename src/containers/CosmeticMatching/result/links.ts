import navigation from '@/store/navigation';

type Goods = { shopId: number; goodsNo: number };

export const openCosmetic = ({ shopId, goodsNo }: Goods, option: number) =>
  navigation.push('CosmeticsDetail', { shopId, goodsNo, selectedOpt: Math.max(0, option) });
