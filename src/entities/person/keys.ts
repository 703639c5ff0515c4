/** Whom a person follows, and who follows them. */
export const followsKey = (userId: number, ...part: string[]) => ['follows', userId, ...part];
