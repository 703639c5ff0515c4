import { succeeded, unwrap } from './answer';
import { graphqlClient, queryWrapper, setContext } from './client';
import { graphqlDocuments as documents } from './documents';

type Text = number | string;

const filledGroup = <Group extends { goods: unknown[] | null }>(group: Group) => ({
  ...group,
  goods: (group.goods ?? []) as NonNullable<Group['goods']>,
});

/** All that the server has for one person's Home. A person may lack any part of it. */
export async function loadHomeAll() {
  const answer = await queryWrapper(documents.HOME_ALL);
  if (!succeeded(answer)) return answer;
  const { homeContents, homeVideo, homeReview, homeSkinMatchGoods } = answer;
  return {
    homeContents: homeContents ?? [],
    homeVideo: homeVideo?.map(filledGroup) ?? [],
    homeReview: homeReview ?? [],
    homeSkinMatchGoods: homeSkinMatchGoods && filledGroup(homeSkinMatchGoods),
  };
}

export const loadHomeContent = (kind: string) =>
  unwrap(queryWrapper(documents.HOME_CONTENT, { kind }), 'homeContents');

export const loadHomeGoods = (kind: 'like' | 'click') => queryWrapper(documents.HOME_GOODS, { kind });

export const loadHomeUserGoods = () => queryWrapper(documents.HOME_USER_GOODS);

/** The one request whose answers are kept: a video page is asked for once in a process. */
export async function videoDetail(
  bcId: number,
  movId: number,
  userId: Text,
  ditc: Text = '',
  ditcCd1: Text = '',
  ditcCd2: Text = '',
) {
  const variables = { bcId, movId, userId, args: [ditc, ditcCd1, ditcCd2].map(String) };
  try {
    const client = await graphqlClient();
    return await client.query({
      query: documents.VIDEO_DETAIL,
      variables,
      fetchPolicy: 'cache-first',
      ...setContext(),
    });
  } catch {
    return undefined;
  }
}
