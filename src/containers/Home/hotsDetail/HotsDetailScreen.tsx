/*
 * Shows the hot contents as a looping carousel, one page per content, above a dark tab bar.
 * `useHotsPager` supplies the contents, the current page and the retry, while this component adds
 * the measured height and the animation. Until contents and height are both there, only the header
 * stands in the carousel's place, joined by a retry view after a failure.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { FocusAwareStatusBar } from '@/components/Header/FocusAwareStatusBar';
import { Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { TabBar } from '@/components/TabBar';
import { IsIOS } from '@/config/environment';
import { useCube3dAnimation } from '@/shared/carouselAnimation';
import { color, layout, unit2x } from '@/theme';
import { Header } from './Header';
import { Item } from './Item';
import { useHotsPager } from './useHotsPager';

/** The hot contents, a page each, to be turned like a magazine. */
export default function HotsDetailScreen({ route }: ScreenProps<'HotsDetail'>) {
  const { contents, hasFailed, retry, current, initialIndex, settle, showsHint } = useHotsPager(
    route.params?.initialId,
  );
  // The carousel takes its height as a number, so it waits for the first layout; 0 means not
  // measured yet.
  const [height, setHeight] = useState(0);
  // Called on both platforms, as hooks may not be conditional, but used on iOS only.
  const cube = useCube3dAnimation();

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <View style={layout.flex} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {contents.length > 0 && height > 0 ? (
          <Carousel
            data={contents}
            width={unit2x(360)}
            height={height}
            loop
            defaultIndex={initialIndex}
            itemAnimation={IsIOS ? cube : undefined}
            onSnapToItem={settle}
            renderItem={({ item, index }) => (
              <Item item={item} pause={index !== current} isVisibleNext={showsHint(index)} />
            )}
          />
        ) : (
          <>
            <Header />
            {hasFailed && <Waiting error isDark onRetry={retry} />}
          </>
        )}
      </View>
      <TabBar theme="dark" />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.black2 } });
