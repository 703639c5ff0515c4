/** Members who wear the partner badge without a partner account. */
export const whiteList: readonly number[] = [1012, 1027];

export const isWhiteListUser = (userId: number | string) => whiteList.includes(Number(userId));
