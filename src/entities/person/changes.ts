import { apiV4Key } from '@/api/v4';
import { updateHomeRefresh } from '@/store/actions';
import { outdate } from '@/store/queryCache';
import { dispatchStore } from '@/store/rootStore';
import { getUserId } from '@/store/session';
import { commentsChanged } from '../comment/changes';
import { postsChanged } from '../post/changes';
import { reviewsChanged } from '../review/changes';
import { FOLLOWS, followsKey, OWN_PAGE } from './keys';

/** After a new nickname or a block: what people wrote, and lists of people, are read anew. */
export function peopleChanged() {
  dispatchStore(updateHomeRefresh(true));
  postsChanged();
  reviewsChanged();
  commentsChanged();
  void outdate([FOLLOWS]);
  void outdate(apiV4Key('widget'));
}

/** After the signed-in person changed what is known of them. Their name stands wherever they wrote. */
export function profileChanged(isRenamed = false) {
  void outdate([OWN_PAGE]);
  if (isRenamed) peopleChanged();
}

/** After the signed-in person followed somebody, or no longer does: both have other lists, and they another count. */
export function followsChanged(userId: number) {
  for (const person of [getUserId(), userId]) void outdate(followsKey(person));
  void outdate([OWN_PAGE]);
}
