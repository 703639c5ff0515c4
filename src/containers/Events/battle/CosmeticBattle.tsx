/*
 * Loads one battle and shows its header and matches in a single scrolling list, moving to a given
 * match if the route names one. A failed load is reported twice: in a popup with the reason, and
 * by the Waiting view, which offers the retry. The screen is exported inside the popup provider
 * because it calls usePopup itself.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { problemOf } from '@/api/v4';
import { Blank, Separator } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import { usePopup, withPopupProvider } from '@/components/Popup';
import { RecyclingList, type FlashListRef } from '@/components/RecyclingList';
import type { ScreenProps } from '@/components/screens';
import { useLoad } from '@/store/hooks/useLoad';
import { bottomSpace } from '@/theme';
import { fetchBattleContent, type BattleMatch } from './battle';
import { BattleHeader, BattleItem } from './BattleItem';

/** Milliseconds in which the list has laid out its rows. */
const SETTLED = 300;

const Hairline = () => <Separator />;

function useCosmeticBattle(contentIdx: number | undefined, onError: (error: unknown) => void) {
  const { data, hasFailed, retry } = useLoad(() =>
    fetchBattleContent(contentIdx).catch((error: unknown) => {
      // The error is passed on after being reported. Swallowing it here would let the load resolve
      // with undefined, as if it had succeeded.
      onError(error);
      throw error;
    }),
  );
  return { battleContent: data, hasFailed, retry };
}

function CosmeticBattle({ route }: ScreenProps<'CosmeticBattle'>) {
  // A route opened without parameters yields undefined for both, which means no given battle and
  // no scrolling.
  const { contentIdx, initScrollToIndex: index } = route.params ?? {};
  const popup = usePopup();
  const list = useRef<FlashListRef<BattleMatch>>(null);
  const { battleContent, hasFailed, retry } = useCosmeticBattle(contentIdx, (error) =>
    popup.show({ title: problemOf(error), onConfirm: popup.hide, onDismiss: popup.hide }),
  );

  useEffect(() => {
    // Waits for the content and ignores an index outside the list: with 3 matches, 5 finds nothing
    // and no timer is started.
    if (index === undefined || !battleContent?.battleItemList[index]) return undefined;
    const timer = setTimeout(() => void list.current?.scrollToIndex({ index, animated: true }), SETTLED);
    // Cancels a pending scroll when the screen goes away or the content or index changes, so that
    // at most one timer is waiting.
    return () => clearTimeout(timer);
  }, [battleContent, index]);

  // The header is passed as part of the list, so it scrolls away with the matches.
  return (
    <Page showHeaderBottom={false}>
      {battleContent ? (
        <RecyclingList
          ref={list}
          bounces={false}
          showsVerticalScrollIndicator={false}
          above={[
            <View key="header">
              <BattleHeader {...battleContent} />
            </View>,
          ]}
          data={battleContent.battleItemList}
          renderItem={({ item }) => <BattleItem item={item} versusId={0} />}
          ItemSeparatorComponent={Hairline}
          ListFooterComponent={<Blank size={bottomSpace} />}
        />
      ) : (
        <Waiting error={hasFailed} onRetry={retry} />
      )}
    </Page>
  );
}

export default withPopupProvider(CosmeticBattle);
