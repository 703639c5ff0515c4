/*
 * Puts the home screen together from its contents, the start-up state and the popups. The refresh
 * function from the contents hook is handed to the start-up hook and also serves pulling down and
 * retrying. Contents are drawn as soon as they exist; without them the screen shows a loading view
 * until the start-up is done, and a retry view after it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { checkShopAuth } from '@/api/shop';
import { FullBanner } from '@/components/Banners';
import { Waiting } from '@/components/Page';
import { RefreshControl } from '@/components/RefreshControl';
import { shouldRemoveContent } from '@/store/buses/contents';
import { useIsShown } from '@/store/hooks/useIsShown';
import { color } from '@/theme';
import { useHomeContents } from './contents/useHomeContents';
import { Home } from './list/Home';
import { Loading } from './list/Loading';
import { MainHeader, TopMenuMargin } from './list/MainHeader';
import { MissionOverlays } from './popups/MissionOverlays';
import { Promotion } from './popups/Promotion';
import { HomeBannerPriority } from './quickMenu/priority';
import { useStartUp } from './useStartUp';

/**
 * Declared outside the component because `useFocusEffect` runs its effect again whenever it gets a
 * new function while the screen is focused. An inline function would log a visit on every render.
 * The shop check is started and not waited for.
 */
function onVisit() {
  void checkShopAuth();
  logEvent('show_home');
  shouldRemoveContent();
}

export default function HomeScreen() {
  const isFocused = useIsShown();
  const { contents, isTopShown, isRefreshing, refresh, onChangeContent } = useHomeContents(isFocused);
  // Two separate signals: `isStarted` ends the loading view, while `mayPopUp` holds back the
  // promotion and is what the mission overlays receive as their `isStarted`.
  const { isStarted, mayPopUp } = useStartUp(refresh);
  useFocusEffect(onVisit);
  const reload = () => void refresh();

  // `Loading` is tied to the start-up alone, so it is rendered beside the contents if they come
  // first. In the view without contents, `Waiting` tells whether a refresh is running, so the
  // pull-down spinner is kept off with `refreshing={false}`; a second sign of the same work would
  // appear otherwise.
  return (
    <View style={styles.screen}>
      <TopMenuMargin />
      {contents ? (
        <>
          <HomeBannerPriority>
            <Home
              contents={contents}
              isTopShown={isTopShown}
              isRefreshing={isRefreshing}
              onRefresh={reload}
              onChangeContent={onChangeContent}
            />
          </HomeBannerPriority>
          <FullBanner />
          {mayPopUp && <Promotion />}
          <MissionOverlays isFocused={isFocused} isStarted={mayPopUp} />
        </>
      ) : (
        isStarted && (
          <ScrollView
            contentContainerStyle={styles.empty}
            refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}
          >
            <MainHeader />
            <Waiting error={!isRefreshing} onRetry={reload} />
          </ScrollView>
        )
      )}
      {!isStarted && <Loading />}
    </View>
  );
}

/**
 * `flexGrow` lets the short content without a list fill the whole scroll view, while taller
 * content can still scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  empty: { flexGrow: 1 },
});
