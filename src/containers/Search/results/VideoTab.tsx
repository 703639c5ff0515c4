/*
 * Runs the video tab of a search: a list of videos with a strip of creators and a sort filter
 * above it. One search call asks for both kinds, and they are shown together once neither is
 * loading; until then the previous pair stays on screen. Presses go to the handlers of
 * useResultPresses, which stay the same for one keyword and so let memoized rows skip a redraw.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { attachWebCache } from '@/store/webCache';
import { color, font, unit2x } from '@/theme';
import { QuorvelOnlySortFilter } from '../filters/QuorvelSearchFilter';
import { markedWords } from '../model/marks';
import type { SearchedVideo } from '../model/records';
import { defaultQuorvelFilters, useOnlyQuorvelSearch, type QuorvelFilters } from '../model/shareSearch';
import { MarkedText } from '../parts/MarkedText';
import { Tap } from '../parts/Tap';
import { NoSearchResult } from './NoSearchResult';
import { ResultList } from './ResultList';
import { foundIn, getEmptyPageText } from './rules';
import { CreatorList } from './strips';
import { retryAll, retryBeside, useSettled, useTabFilters, type TabProps } from './tabHooks';
import { useResultPresses } from './useResultPresses';

function useSearchVideoTab(tab: TabProps) {
  const { quorvelCreatorContext: creators, quorvelVideoContext: videos, search } = useOnlyQuorvelSearch();
  // Creators and videos share the call and its filters, so a change of the sort asks for the
  // creators again too.
  const searchVideoTab = (filters: QuorvelFilters) => search(['Creator', 'Video'], tab.keyword, filters);
  // Only the sort outlives a change of keyword; the other filters return to their defaults.
  const filtering = useTabFilters<SearchedVideo, QuorvelFilters>(
    tab,
    defaultQuorvelFilters,
    ({ sort }) => ({ ...defaultQuorvelFilters, sort }),
    searchVideoTab,
  );
  const isLoading = creators.isLoading || videos.isLoading;
  // If the creators fail while there are videos, retryCreators is set and the strip gives way to a
  // retry button. If the videos have no data either, it is undefined and the strip is left out;
  // the frame's onRetry then asks again for whichever of the two failed.
  const searchResult = useSettled(
    {
      creators: foundIn(creators),
      retryCreators: retryBeside(videos, creators),
      videos: videos.data,
    },
    isLoading,
  );
  return {
    ...filtering,
    searchResult,
    frame: { pages: videos, isLoading, onRetry: retryAll(videos, creators) },
  };
}

/**
 * Row keys join both ids, so videos that share one of them stay distinct, and the underscore keeps
 * the pairs apart: 1 and 23 give 1_23, while 12 and 3 give 12_3.
 */
export function VideoTab(tab: TabProps) {
  const { keyword } = tab;
  const { list, filters, changeFilters, searchResult, frame } = useSearchVideoTab(tab);
  const { creators = [] } = searchResult ?? {};
  // Used for the header alone. The filter depends on this count only, without the exception for a
  // changed filter that the shopping tab makes.
  const videos = searchResult?.videos ?? [];
  const { goToVideo, goToCreator, goToSearchCreator } = useResultPresses(keyword);
  const tabName = t('searchText13');

  return (
    <ResultList
      {...frame}
      list={list}
      data={searchResult?.videos}
      keyExtractor={({ id }) => `${id.movId}_${id.memId}`}
      renderItem={({ item }) => <VideoItem video={item} onPressItem={goToVideo} />}
      empty={<NoSearchResult onlyText noticeText={getEmptyPageText(tabName)} />}
      header={
        <>
          <CreatorList
            creators={creators}
            onRetry={searchResult?.retryCreators}
            onPressItem={goToCreator}
            onPressMore={goToSearchCreator}
          />
          {videos.length > 0 && (
            <QuorvelOnlySortFilter
              filters={filters}
              onChangeFilters={changeFilters}
              logProps={{ keyword, tabName }}
            />
          )}
        </>
      }
    />
  );
}

/**
 * The memo pays off only while onPressItem keeps its identity, so pass the handler itself and not
 * an arrow made in renderItem.
 */
const VideoItem = memo(function VideoItem({
  video,
  onPressItem,
}: {
  video: SearchedVideo;
  onPressItem: (video: SearchedVideo) => void;
}) {
  return (
    <Tap role="link" onPress={() => onPressItem(video)} style={styles.row}>
      <CachedImage source={attachWebCache(video.thumbnail)} style={styles.thumbnail} />
      <View style={styles.texts}>
        <MarkedText
          numberOfLines={2}
          runs={markedWords(video.title)}
          markStyle={font.baseB28}
          style={styles.title}
        />
        <Text numberOfLines={1} style={styles.small}>
          {video.producer}
        </Text>
        <Text style={styles.small}>{`${t('searchText18')} ${video.viewCount}`}</Text>
      </View>
    </Tap>
  );
});

/**
 * A row takes 15 + 156 + 15 + 156 + 15 = 357 units across. The text column has a fixed width,
 * which makes a long title wrap and be cut after two lines instead of widening the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: unit2x(15), marginTop: unit2x(15), marginHorizontal: unit2x(15) },
  thumbnail: {
    width: unit2x(156),
    height: unit2x(86),
    borderRadius: unit2x(5),
    backgroundColor: color.gray_50,
  },
  texts: { width: unit2x(156), rowGap: unit2x(3) },
  title: { ...font.baseR28, color: color.gray_800 },
  small: { ...font.baseR24, color: color.gray_400 },
});
