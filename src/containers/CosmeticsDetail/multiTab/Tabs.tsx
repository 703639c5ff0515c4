/*
 * Joins the player, the tab bar, the scenes and the option panel of the dark page. A row chosen in
 * the video tab becomes a jump for the player, and the jump's key goes back to the list to mark
 * the row that plays. The option comes from the parent and flows down to the lists and the panel,
 * and each of them can ask for another. Scrolling in a scene drives the size of the option panel,
 * and loading in a scene drives the spinner.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingSpinner } from '@/components/Loading';
import { useHideByScroll } from '@/components/Scroll';
import { TabView } from '@/components/TabView';
import { ClosableHint } from '@/components/Tooltip/ClosableHint';
import { CosmeticsMultiTabOptionModal } from '@/entities/cosmetic/options/CosmeticsMultiTabOptionModal';
import { useOptionLikes } from '@/entities/cosmetic/options/likes';
import { useOptionHint } from '@/entities/cosmetic/options/OptionSelectPopup';
import { optionNameOf, type CosmeticInfo } from '@/entities/cosmetic/options/rules';
import { actionTypes, clientAction } from '@/entities/mission/context';
import { FanGuideModal } from '@/entities/mission/FanGuideModal';
import { stickerAction } from '@/entities/mission/stickers';
import type { GoodsDetailResult } from '@/entities/review/record';
import { makeGoodsDetailImage } from '@/store/urls/media';
import { csvToArray } from '@/store/utils/parse';
import { layout } from '@/theme';
import type { CosmeticsMultiTabParams } from '../routes';
import { getVideoKey, getVideoKeyWith, type GoodsVideoRow } from '../videos/useNewCosmeticsVideo';
import { TabBar } from './bars';
import { CosmeticsMultiTabVideo, type TimeJump } from './CosmeticsMultiTabVideo';
import { DetailTab } from './DetailTab';
import { useShowCosmeticsZZimAnimation } from './likeGuide';
import {
  getTabBarProps,
  MULTI_TAB_INFO,
  onClickUpperTabLog,
  PLACE,
  useBusy,
  type MultiTabKey,
} from './model';
import { ReviewTab } from './ReviewTab';
import type { SceneHandle, SceneProps } from './scene';
import { useTabHint, VideoTab } from './VideoTab';

interface TabsProps {
  goodsDetailResult: GoodsDetailResult;
  cosmetic: CosmeticInfo;
  params: CosmeticsMultiTabParams;
  optionId: number;
  onChangeOption: (chasu: number) => void;
}

export function Tabs({ goodsDetailResult, cosmetic, params, optionId, onChangeOption }: TabsProps) {
  const options = goodsDetailResult.detail?.options ?? [];
  const tabs = getTabBarProps(cosmetic);
  // A wanted tab that is missing or unknown gives -1, which Math.max turns into the first tab.
  // Later changes of params do not move it.
  const [index, setIndex] = useState(
    Math.max(
      0,
      tabs.findIndex(({ key }) => key === params.initialTab),
    ),
  );
  // Undefined means no player. It lives here, so the video goes on when the tab or the option
  // changes.
  const [jump, setJump] = useState<TimeJump>();
  // Attached to the current scene only, so a call cannot scroll a hidden tab.
  const shownScene = useRef<SceneHandle>(null);
  const optionBar = useHideByScroll();
  const busy = useBusy();
  const { likeOptions } = useOptionLikes(cosmetic, options, goodsDetailResult.likes);
  const guide = useShowCosmeticsZZimAnimation(optionId, options, likeOptions);
  const [showsTabHint, setTabHint] = useTabHint();
  const [, setOptionHint] = useOptionHint();
  // Falls back to 'video' if the index points past the tabs, so the lookups in MULTI_TAB_INFO have
  // a key.
  const current = tabs[index]?.key ?? 'video';
  const subject = { cosmetic, chasu: optionId, optionName: optionNameOf(options, optionId) };

  /** The hints of a first visit follow one another. */
  function closeTabHint() {
    // Only a hint that was showing brings on the next one. This also runs at every tab press,
    // where the condition keeps the option hint from being raised again.
    if (showsTabHint) setOptionHint(true);
    setTabHint(false);
  }
  function onClickTab(next: number, key: MultiTabKey) {
    // A press on the tab already shown scrolls its list to the top. This compares with the index
    // of the present render, so the old value still holds here.
    if (next === index) shownScene.current?.scrollToTop();
    setIndex(next);
    // The scroll offset followed so far belongs to the tab that is left.
    optionBar.reset();
    guide.onPausePlayMotion();
    closeTabHint();
    onClickUpperTabLog(key, subject);
  }
  // Builds a new record at each call, even for the same row, which is what the player takes as a
  // new jump. A row without a second starts at 0.
  const onSelectVideo = (row: GoodsVideoRow) =>
    setJump({
      key: getVideoKey(row),
      videoId: row.video.movUrl,
      videoStartTime: row.sec ?? 0,
      videoOptionId: row.chasu,
    });
  // Runs for a tap on a row, not for the video that VideoTab starts by itself, so the automatic
  // start does not count towards the mission or the sticker.
  function onClickVideo({ chasu }: GoodsVideoRow) {
    guide.onClickVideoPlay(chasu);
    void stickerAction('video_timejump');
    clientAction(actionTypes.VIDEO_TIMEJUMP);
  }

  function renderScene(key: MultiTabKey) {
    const scene: SceneProps = {
      ref: key === current ? shownScene : undefined,
      onScroll: ({ nativeEvent }) => optionBar.update(nativeEvent.contentOffset.y),
    };
    if (key === 'detail')
      return <DetailTab {...scene} uris={csvToArray(cosmetic.goodsNote).map(makeGoodsDetailImage)} />;
    // Shared by the two lists; the picture tab has returned already and reports no loading.
    const list = {
      ...scene,
      subject,
      onChangeOption,
      // Work is kept per tab, so a hidden tab that loads puts no spinner over the one in view.
      onChangeBusy: (isBusy: boolean) => (isBusy ? busy.work(key) : busy.rest(key)),
    };
    // The key mounts VideoTab afresh for each option, so its first scroll and start are tried
    // again. Missing ids become 0 in the wanted key; if no row has that key, VideoTab takes its
    // first row.
    return key === 'review' ? (
      <ReviewTab {...list} optionList={options} initialSortType="pop" />
    ) : (
      <VideoTab
        key={optionId}
        {...list}
        playingVideoKey={jump?.key}
        wantedKey={getVideoKeyWith(
          params.initialMemId ?? 0,
          params.initialMovId ?? 0,
          params.initialOptionId ?? optionId,
        )}
        isFocusedTab={current === 'video'}
        onSelectVideo={onSelectVideo}
        onClickVideo={onClickVideo}
      />
    );
  }

  return (
    <>
      <CosmeticsMultiTabVideo
        goodsDetailResult={goodsDetailResult}
        jump={jump}
        isLarge={MULTI_TAB_INFO[current].isLargeVideo}
        onClickClose={() => setJump(undefined)}
      />
      <View style={layout.flex}>
        <TabView
          lazy
          swipeEnabled={false}
          navigationState={{ index, routes: tabs }}
          onIndexChange={setIndex}
          renderTabBar={() => <TabBar tabs={tabs} selectedIndex={index} onClickTab={onClickTab} />}
          renderScene={({ route }) => renderScene(route.key)}
        />
        {busy.working[current] && (
          <View style={[styles.busy, layout.center]}>
            <LoadingSpinner />
          </View>
        )}
        {showsTabHint && <ClosableHint position="tab" top={-38} left={160} onPress={closeTabHint} />}
      </View>
      <CosmeticsMultiTabOptionModal
        shopId={cosmetic.shopId}
        goodsNo={cosmetic.goodsNo}
        goodsDetailResult={goodsDetailResult}
        optionId={optionId}
        place={PLACE}
        isFullSize={optionBar.isShow}
        shouldHide={!MULTI_TAB_INFO[current].showOptionSelectModal}
        isPlayLikeMotion={guide.isPlayMotion}
        onChangeOption={(chasu) => {
          // A choice in this panel also tells the guide. A change asked for by the lists goes
          // straight to the parent and does not.
          onChangeOption(chasu);
          guide.onClickChasuAddList(chasu);
        }}
      />
      <FanGuideModal missionId="301" actionString={actionTypes.VIDEO_TIMEJUMP} />
    </>
  );
}

/**
 * Touches pass through the spinner's layer, so the list beneath can still be used while it loads.
 */
const styles = StyleSheet.create({ busy: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
