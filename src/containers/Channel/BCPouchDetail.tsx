/*
 * Lists a creator's cosmetics in one category, with chips above to narrow them further. The route
 * gives the opening category, the chosen chip replaces it in state, and `useBCItems` asks for the
 * goods of whatever is chosen. The rows are the same `Item` as on the channel page, and they find
 * the creator through `BCInfoContext`.
 */
import { useMemo, useRef, useState } from 'react';
import type { ChannelGoods } from '@/api/endpoints/channels';
import type { Id } from '@/api/endpoints/shapes';
import { Blank } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import { RecyclingList, type FlashListRef } from '@/components/RecyclingList';
import type { ScreenProps } from '@/components/screens';
import { TabBar } from '@/components/TabBar';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { Filter } from './Filter';
import { Item } from './items/BCPouch';
import { ListEmpty } from './items/ListEmpty';
import { apiType, BCInfoContext, DEFAULT_CREATOR, goodsKey } from './model';
import { loadCategory } from './requests';
import { useBCItems } from './useBCItems';

/** All that a creator uses of one category. */
export default function BCPouchDetail({ route }: ScreenProps<'BCPouchDetail'>) {
  const { bcId = DEFAULT_CREATOR, name = '', cateId = 10, cateNm } = route.params;
  const creator = useMemo(() => ({ bcId, name }), [bcId, name]);
  // Starts as the category that was opened, made a number: '12' becomes 12.
  const [category, setCategory] = useState<Id>(Number(cateId));
  const goods = useBCItems(apiType.goods, bcId, category);
  // Asks with the opened category and not the chosen one, so that pressing a chip does not replace
  // the row of chips itself.
  const { data: chips } = useLoad(() => loadCategory(bcId, Number(cateId)));
  // Lets a press on a chip bring the list back to its top. It is null while `Waiting` stands in
  // for the list, hence the optional call.
  const list = useRef<FlashListRef<ChannelGoods>>(null);

  return (
    <BCInfoContext value={creator}>
      <Page title={`${t('BC/usedGoods1')} ${cateNm} ${t('BC/usedGoods2')}`} showHeaderBottom={false}>
        {chips && (
          <Filter
            filter={chips}
            selectedFilter={category}
            setSelectedFilter={setCategory}
            topScroll={() => list.current?.scrollToOffset({ offset: 0 })}
          />
        )}
        {goods.data ? (
          <RecyclingList
            role="list"
            ref={list}
            pages={goods}
            data={goods.data}
            keyExtractor={goodsKey}
            renderItem={({ item, index }) => (
              <Item item={item} idx={index} length={goods.data?.length ?? 0} type="more" />
            )}
            ListEmptyComponent={<ListEmpty tab="pouch" />}
            ListFooterComponent={<Blank size={unit2x(40)} />}
            showsVerticalScrollIndicator={false}
            onEndReachedThreshold={0.9}
          />
        ) : (
          <Waiting error={goods.hasFailed} onRetry={goods.retry} />
        )}
        <TabBar />
      </Page>
    </BCInfoContext>
  );
}
