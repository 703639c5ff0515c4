/*
 * Shows a list of one hundred numbered rows whose scroll offset drives two overlays, a button back
 * to the top and a sliding footer. The scroll handler passes one offset to the hook's `update`,
 * which goes with the `isShow` flag of the footer, and to a comparison that sets `isFar` for the
 * button. The list ref closes the loop, as a press on the button scrolls the list to offset 0.
 */
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { SlideAnimator } from '@/components/Animation';
import { AnimatedTopButton } from '@/components/Header';
import { SCROLL_OFFSET, useHideByScroll } from '@/components/Scroll';
import { bg, c, font, unit2x } from '@/theme';

export const title = '스크롤';

/**
 * Adding 1 makes the rows run from 1 to 100 without repeats, so `String` of a row can serve as its
 * key.
 */
const rows = Array.from({ length: 100 }, (_, index) => index + 1);

export function Content() {
  const list = useRef<FlatList>(null);
  const [isFar, setFar] = useState(false);
  const { isShow, update } = useHideByScroll(true, true);
  return (
    <View style={styles.fill}>
      <FlatList
        ref={list}
        data={rows}
        keyExtractor={String}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          update(nativeEvent.contentOffset.y);
          // The comparison is strict, so an offset of exactly SCROLL_OFFSET still hides the
          // button.
          setFar(nativeEvent.contentOffset.y > SCROLL_OFFSET);
        }}
        renderItem={({ item }) => <Text style={[font.baseR28, c.black3, styles.row]}>{item}번째 줄</Text>}
      />
      <AnimatedTopButton
        isVisibleButton={isFar}
        onScrollToTop={() => list.current?.scrollToOffset({ offset: 0 })}
      />
      <SlideAnimator isVisible={isShow} style={[styles.footer, bg.gray_800]}>
        <Text style={[font.baseM28, c.white]}>내려가면 숨고, 올라가면 보여요</Text>
      </SlideAnimator>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { paddingHorizontal: unit2x(15), paddingVertical: unit2x(14) },
  footer: {
    position: 'absolute',
    left: unit2x(15),
    right: unit2x(64),
    bottom: unit2x(10),
    height: unit2x(40),
    borderRadius: unit2x(20),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
