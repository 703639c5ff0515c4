import { contentRefresh, refreshNames } from '@/store/buses/refresh';
import { outdate, queryClient } from '@/store/queryCache';
import { POSTS, postKey, type KnownPost } from './keys';

type PostChange =
  /** It must be seen: the questions leave their filters for it. */
  | { isWritten?: true }
  /** The rows of this post alone, where it is listed. */
  | { id: number; isGone?: true };

/** After a post was written, changed, removed or reported. Without further words all lists are read anew. */
export function postsChanged(change: PostChange = {}) {
  if (!('id' in change)) {
    contentRefresh.refresh(refreshNames.feedMainAll);
    contentRefresh.refresh(refreshNames.genaralFeedAll, change.isWritten ?? false);
    void outdate([POSTS]);
  } else if (change.isGone) {
    queryClient.setQueryData<KnownPost>(postKey(change.id), (old) => old && { ...old, isGone: true });
    contentRefresh.refresh('feedGone', change.id);
  } else {
    contentRefresh.refresh(refreshNames.feedMainOne, change.id);
    contentRefresh.refresh(refreshNames.generalFeedOne, change.id);
  }
}
