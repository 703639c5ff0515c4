import { graphqlApi } from '@/api/graphql';
import { addEventObserver } from '@/store/buses/likes';

type Kind = 'user_product' | 'user_video';
type Action = 'click' | 'like';

/** Reports in batches which recommended contents a person opened and liked. */
function createRecorder(kind: Kind, action: Action, batchSize = 1) {
  let pending: string[] = [];
  const flush = () => {
    if (pending.length === 0) return;
    // What a failed request held is not sent again: the next visit tells the same.
    void graphqlApi.recordContentViewItems(kind, action, pending);
    pending = [];
  };
  const record = (key: string) => {
    pending.push(key);
    if (pending.length >= batchSize) flush();
  };
  return { record, flush };
}

const videoClicks = createRecorder('user_video', 'click');
const videoLikes = createRecorder('user_video', 'like');
const goodsClicks = createRecorder('user_product', 'click');
const goodsLikes = createRecorder('user_product', 'like');

/** `key`: shop id, goods number and option id, joined by "_". */
export const recordContentGoods = goodsClicks.record;
/** `key`: member id and movie id, joined by "_". */
export const recordContentVideo = videoClicks.record;

export function flushContentActions() {
  for (const recorder of [videoClicks, videoLikes, goodsClicks, goodsLikes]) recorder.flush();
}

addEventObserver((event, key) => {
  if (event === 'like_goods') goodsLikes.record(key);
  if (event === 'like_video') videoLikes.record(key);
});
