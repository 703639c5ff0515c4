import type { ProfileFields, ProfileRow } from '@/api/endpoints/profile';
import { withFields } from '@/api/rest/profile';
import { apiV4Key } from '@/api/v4';
import { updateHomeRefresh } from '@/store/actions';
import { contentRefresh } from '@/store/buses/refresh';
import { outdate, queryClient } from '@/store/queryCache';
import { dispatchStore } from '@/store/rootStore';
import { getUserId } from '@/store/session';
import { commentsChanged } from '../comment/changes';
import { postsChanged } from '../post/changes';
import { reviewsChanged } from '../review/changes';
import { FOLLOWS, followsKey, OWN_PAGE, ownProfileKey } from './keys';

/** After a new nickname or a block: what people wrote, and lists of people, are read anew. */
export function peopleChanged(blocked?: number) {
  if (blocked) contentRefresh.refresh('blocked', blocked);
  dispatchStore(updateHomeRefresh(true));
  postsChanged();
  reviewsChanged();
  commentsChanged();
  void outdate([FOLLOWS]);
  void outdate(apiV4Key('widget'));
}

/**
 * After the signed-in person saved something of their profile. It is known at once, because a form may send the address
 * before it is read anew; a new nickname stands wherever they wrote.
 */
export function profileChanged(saved: ProfileFields = {}, isRenamed = false) {
  queryClient.setQueryData<ProfileRow>(ownProfileKey, (row) => row && withFields(row, saved));
  void outdate([OWN_PAGE]);
  if (isRenamed) peopleChanged();
}

/** After the signed-in person followed somebody, or no longer does: both have other lists, and they another count. */
export function followsChanged(userId: number) {
  for (const person of [getUserId(), userId]) void outdate(followsKey(person));
  void outdate([OWN_PAGE]);
}
