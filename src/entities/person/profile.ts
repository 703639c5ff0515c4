/*
 * Turns the server's replies about a person into what profile pages show: the relation, the skin
 * match, a name and an age group. The profile types are derived from the queries' own return
 * types, so they follow a change there.
 */
import type { graphqlApi, GraphqlErrorResult } from '@/api/graphql';
import { getSkinMatchingResult } from '../skinType/skinType';

export const NICKNAME_MAX_LENGTH = 10;
export const INTRO_MAX_LENGTH = 45;
/** With this many followers or followings another's list doesn't open. */
export const EMPTY_COUNT = 0;

/**
 * Errors and missing replies are excluded, so a caller must rule them out first.
 */
type ReplyOf<Name extends 'userProfile' | 'getAllMyQiv'> = Exclude<
  Awaited<ReturnType<(typeof graphqlApi)[Name]>>,
  GraphqlErrorResult | undefined
>;
type Reply = ReplyOf<'userProfile'> | ReplyOf<'getAllMyQiv'>;

export function toUserProfileInfo<Given extends Reply>({ getRelation, ...rest }: Given) {
  // A match of 0 still gets a result; only null and undefined give null.
  const skinMatch = (rest as Pick<Reply, 'userTags'>).userTags?.skinMatch;
  return {
    ...rest,
    userRelation: getRelation as Given['getRelation'],
    skinMatchingResult:
      skinMatch === null || skinMatch === undefined ? null : getSkinMatchingResult(skinMatch),
  };
}

export type OtherProfileInfo = ReturnType<typeof toUserProfileInfo<ReplyOf<'userProfile'>>>;
export type MyProfileInfo = ReturnType<typeof toUserProfileInfo<ReplyOf<'getAllMyQiv'>>>;
export type UserProfileInfo = OtherProfileInfo | MyProfileInfo;

type Named = { nick?: string | null; partner?: { memNm?: string | null } | null };
/**
 * A partner's name goes before the nickname, and an empty one is passed over like a missing one.
 */
export const displayNameOf = (profile?: Named | null) => profile?.partner?.memNm || profile?.nick || '';

/** The decade of the Korean counted age; only teens, twenties and thirties are told apart. */
export function userAgePeriod(birthYear?: number | null) {
  if (!birthYear) return null;
  // In 2025 a birth year of 1997 counts as 29 and gives 20, while 1985 counts as 41 and gives
  // null.
  const decade = Math.floor((new Date().getFullYear() - birthYear + 1) / 10) * 10;
  return decade >= 10 && decade <= 30 ? decade : null;
}
