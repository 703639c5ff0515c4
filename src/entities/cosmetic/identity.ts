declare const known: unique symbol;

/** A cosmetic or one of its options. Only `toCosmeticId` makes one, so no row's own number can stand in for it. */
export interface CosmeticId {
  shopId: number;
  goodsNo: number;
  /** The option's number; 0 is the cosmetic as a whole. */
  chasu: number & { readonly [known]: true };
}

/** What rows say of it. For the cosmetic as a whole servers write 0, -1, null or nothing. */
export type IdColumns = Omit<CosmeticId, 'chasu'> & {
  chasu: number | string | null | undefined;
};

export const toCosmeticId = ({ shopId, goodsNo, chasu }: IdColumns): CosmeticId => ({
  shopId,
  goodsNo,
  chasu: Math.max(0, Number(chasu) || 0) as CosmeticId['chasu'],
});

export const keyOfCosmetic = ({ shopId, goodsNo, chasu }: CosmeticId) => `${shopId}_${goodsNo}_${chasu}`;

export const isSameCosmetic = (one: CosmeticId, other: CosmeticId) =>
  keyOfCosmetic(one) === keyOfCosmetic(other);
