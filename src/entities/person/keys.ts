/** What the signed-in person reads of themselves, counts included. */
export const OWN_PAGE = 'myQiv';
export const ownProfileKey = [OWN_PAGE, 'profile'];

/** What is known of anybody's follows. */
export const FOLLOWS = 'follows';

/** Whom a person follows, and who follows them. */
export const followsKey = (userId: number, ...part: string[]) => [FOLLOWS, userId, ...part];
