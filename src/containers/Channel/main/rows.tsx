/*
 * Lets one list hold videos or pouch groups. The presence of movId tells the two apart, and keys,
 * item types and renderers all rest on that test.
 */
import type { ChannelVideo, GoodsGroup } from '@/api/endpoints/channels';
import { BCPouch } from '../items/BCPouch';
import { BCVideo } from '../items/BCVideo';

export type Row = ChannelVideo | GoodsGroup;
type Placed = { item: Row; index: number };

export const keyExtractor = (row: Row) =>
  'movId' in row ? `${row.memId}_${row.movId}` : `${row.cateId}_${row.cateNm}`;
export const getItemType = (row: Row) => ('movId' in row ? 'video' : 'pouch');

/**
 * A row of the other kind draws nothing instead of reaching a component that lacks its fields.
 */
const renderVideo = ({ item, index }: Placed) =>
  'movId' in item ? <BCVideo item={item} index={index} /> : null;
const renderPouch = ({ item }: Placed) => ('movId' in item ? null : <BCPouch item={item} />);

/** What the one list holds under each tab. */
export const getFlatListItems = (videos: readonly Row[], pouch: readonly Row[]) => ({
  video: { item: videos, renderFn: renderVideo },
  pouch: { item: pouch, renderFn: renderPouch },
});
