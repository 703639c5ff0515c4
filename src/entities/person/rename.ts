import { apiV4Key } from '@/api/v4';
import { updateHomeRefresh } from '@/store/actions';
import { contentRefresh, refreshPostLists } from '@/store/buses/refresh';
import { outdate } from '@/store/queryCache';
import { dispatchStore } from '@/store/rootStore';
import { FOLLOWS } from './keys';

/** After a new nickname: what people wrote, and lists of people, carry their names and are read anew. */
export function followRename() {
  dispatchStore(updateHomeRefresh(true));
  refreshPostLists();
  contentRefresh.refresh('rozozaReviewAll');
  contentRefresh.refresh('renamed');
  void outdate([FOLLOWS]);
  void outdate(apiV4Key('widget'));
}
