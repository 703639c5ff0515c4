/*
 * Lays out the liked-product cell and the empty views on shelves for looking at them. The cells
 * use rows loaded for the signed-in user and are always editable, with the ticks held in local
 * state, so ticking can be tried out without deleting anything. The empty views are drawn in their
 * finished state, not as spinners.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { LikedCosmeticRow } from '@/api/endpoints/likes';
import { loadLikeCosmetics, rowsOf } from '@/api/rest';
import { Page, Shelf } from '@/components/Shelf';
import { useLoad } from '@/store/hooks/useLoad';
import { getUserId } from '@/store/session';
import { layout } from '@/theme';
import { clickDeletedItem, filterDeletedItem } from '../lists/selection';
import { EmptyWatchedCosmetics, EmptyWatchedVideo, emptyViews, EmptyZZimVideo } from './empty';
import { ZZimCosmeticsListItem } from './ZZimCosmeticsListItem';

export const title = '찜한 화장품 칸과 빈 목록';

export function Content() {
  // The rows are undefined until the load ends, and the shelf stays empty until then.
  const { data: rows } = useLoad(() => rowsOf(loadLikeCosmetics(1, 2, getUserId())));
  const [ticked, setTicked] = useState<LikedCosmeticRow[]>([]);
  // Whether a row is ticked is asked of the selection helper, with C02 as the field to go by, the
  // one the cell uses as goodsNo.
  const isTicked = (row: LikedCosmeticRow) => clickDeletedItem(true, 'C02', ticked, row);
  // Takes a ticked row out, or puts an unticked one at the end. Adding builds a new array, because
  // React would skip the update if the same one were changed in place.
  const toggle = (row: LikedCosmeticRow) =>
    setTicked(isTicked(row) ? filterDeletedItem(true, ticked, row) : [...ticked, row]);
  return (
    <Page>
      <Shelf name="ZZimCosmeticsListItem" isWide>
        <View style={[layout.flexRow, { gap: 12 }]}>
          {rows?.map((row, index) => (
            <ZZimCosmeticsListItem
              key={index}
              item={row}
              index={index}
              from="zzim"
              editable
              isChecked={isTicked(row)}
              onClickDeleteItem={toggle}
            />
          ))}
        </View>
      </Shelf>
      <Shelf name="EmptyZZimVideo, EmptyWatchedCosmetics, EmptyWatchedVideo">
        <EmptyZZimVideo />
        <EmptyWatchedCosmetics />
        <EmptyWatchedVideo />
      </Shelf>
      {Object.entries(emptyViews).map(([tab, draw]) => (
        <Shelf key={tab} name={`emptyViews.${tab}`}>
          {draw(false)}
        </Shelf>
      ))}
    </Page>
  );
}
