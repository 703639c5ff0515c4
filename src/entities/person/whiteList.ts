/** Members who carry the partner badge without having a creator's channel. */
export const whiteList: readonly number[] = [1025, 1031];

export const isWhiteListUser = (userId: number | string | null | undefined) =>
  whiteList.includes(Number(userId));
