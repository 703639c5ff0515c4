/*
 * Lists the videos of the chosen option and starts one by itself when the tab is in view and
 * nothing plays. A choice goes up to the parent, which makes it the playing video and sends its
 * key back to mark the row. The hints form a chain: choosing a row puts away this list's hint and
 * raises the one over the tabs.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { RecyclingList, type FlashListRef } from '@/components/RecyclingList';
import { useRedDot } from '@/components/RedDot/useRedDot';
import { ClosableHint } from '@/components/Tooltip/ClosableHint';
import { OptionSelectPopupHeight } from '@/entities/cosmetic/options/OptionSelectPopup';
import { REP_OPTION } from '@/store/constants/cosmetics';
import { useAfter } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { onClickVideoItemLogEvent, type Subject } from '../model/logs';
import { EmptyOption } from '../page/EmptyOption';
import { Notice } from '../page/Notice';
import { getVideoKey, useNewCosmeticsVideo, type GoodsVideoRow } from '../videos/useNewCosmeticsVideo';
import { PLACE } from './model';
import { useBusyReport, type SceneProps } from './scene';
import { ROW_HEIGHT, YoutuberReviewItem } from './YoutuberReviewItem';

interface VideoTabProps extends SceneProps {
  subject: Subject;
  /**
   * Undefined while the player is closed, which lets the next visit to this tab start a video
   * again.
   */
  playingVideoKey?: string;
  /** The row to start with, in place of the first. */
  wantedKey?: string;
  isFocusedTab: boolean;
  onChangeOption: (chasu: number) => void;
  onSelectVideo: (row: GoodsVideoRow) => void;
  /** The person has chosen a row. */
  onClickVideo: (row: GoodsVideoRow) => void;
  onChangeBusy: (isBusy: boolean) => void;
}

/**
 * One flag with two users: select sets it here, and Tabs shows and clears it.
 */
export const useTabHint = () => useRedDot('showTab_newTooltip', false);

/** Key it by its option. */
export function VideoTab({ ref, subject, playingVideoKey, wantedKey, isFocusedTab, ...on }: VideoTabProps) {
  const view = useRef<FlashListRef<GoodsVideoRow>>(null);
  const list = useNewCosmeticsVideo(subject.cosmetic, subject.chasu);
  const rows = list.data ?? [];
  const hasRows = rows.length > 0;
  const [showsHint, setHint] = useRedDot('showVideoItem_newTooltip', true);
  const [, setTabHint] = useTabHint();
  // Counts on all rows being ROW_HEIGHT high, so row 3 lies at 3 * ROW_HEIGHT. A row of another
  // height would make the list stop at the wrong place.
  const scrollTo = (index: number) =>
    view.current?.scrollToOffset({ offset: index * ROW_HEIGHT, animated: true });
  // Gives -1 for a key that is undefined or not among the loaded rows.
  const placeOf = (key: string | undefined) => rows.findIndex((row) => getVideoKey(row) === key);
  useImperativeHandle(ref, () => ({ scrollToTop: () => scrollTo(0) }));
  useBusyReport(list.isLoading, on.onChangeBusy);

  // An effect event reads the newest rows and playing key without being rerun by them. As ordinary
  // dependencies they would start a video again as soon as the person closed the player.
  const playFirst = useEffectEvent(() => {
    // A wanted row that is not found gives -1, raised to 0, the first row.
    const first = rows[Math.max(0, placeOf(wantedKey))];
    if (first && !playingVideoKey) on.onSelectVideo(first);
  });
  // Waits for both rows and focus, in whichever order they come, so a tab opened in the background
  // starts nothing.
  useEffect(() => {
    if (hasRows && isFocusedTab) playFirst();
  }, [hasRows, isFocusedTab]);

  function scrollToPlayingVideo() {
    const place = placeOf(playingVideoKey);
    // Leaves the list alone both for the first row, 0, which is at the top already, and for a
    // missing one, -1.
    if (place > 0) scrollTo(place);
  }
  useAfter(500, scrollToPlayingVideo, hasRows);

  function select(row: GoodsVideoRow) {
    // Only the choice that ends this hint raises the next; later choices leave the tab hint alone.
    if (showsHint) setTabHint(true);
    setHint(false);
    on.onSelectVideo(row);
  }

  // An empty list offers another option only if one is chosen and rCnt is not 0; otherwise a plain
  // notice is shown.
  return (
    <RecyclingList
      ref={view}
      isDark
      pages={list}
      waiting={null}
      data={rows}
      keyExtractor={getVideoKey}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: OptionSelectPopupHeight }}
      onScroll={on.onScroll}
      onEndReachedThreshold={0.5}
      ListEmptyComponent={
        subject.chasu !== REP_OPTION && subject.cosmetic.rCnt ? (
          <EmptyOption isDark of="video" onChangeOption={on.onChangeOption} />
        ) : (
          <Notice isDark text={t('CosmeticsDetail/Video/Empty')} />
        )
      }
      renderItem={({ item, index }) => {
        // The hint hangs on the second row, so a list of one row has none. Pressing it selects
        // that row but does not call onClickVideo or log a click.
        const key = getVideoKey(item);
        // Takes the row's own option, which can differ from the one chosen for the list.
        const ofRow = { ...subject, chasu: item.chasu };
        return (
          <View key={key}>
            <YoutuberReviewItem
              row={item}
              subject={ofRow}
              isSelectedVideo={key === playingVideoKey}
              onClickItem={() => {
                select(item);
                on.onClickVideo(item);
                scrollTo(index);
                onClickVideoItemLogEvent(ofRow, item.video, PLACE);
              }}
            />
            {index === 1 && showsHint && (
              <ClosableHint
                position="videoItem"
                showDelayTime={2000}
                top={44}
                left={170}
                onPress={() => select(item)}
              />
            )}
          </View>
        );
      }}
    />
  );
}
