/*
 * Shows two ways of jumping to a place: by index in a ChildrenList, and by a named anchor in a
 * plain ScrollView. Each has a button that starts the jump through a ref, and a window of fixed
 * height so that there is something to scroll.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { PressRow } from '@/components/PressRow';
import { ChildrenList, ContentAnchor, HomeAnchorHandler } from '@/components/Scroll';
import { Page, Shelf } from '@/components/Shelf';
import { bg, c, font, unit2x } from '@/theme';

export const title = '목록과 자리';

const cards = Array.from({ length: 20 }, (_, index) => index + 1);
const Card = ({ text }: { text: string }) => (
  <View style={[styles.card, bg.gray_10]}>
    <Text style={[font.baseM28, c.black3]}>{text}</Text>
  </View>
);

export function Content() {
  // The header is item 0, so index 12 lands on the card numbered 12.
  const list = useRef<FlashListRef<ReactNode>>(null);
  // Holds the keys of the items in view, cut to what follows the last `$`: `.1:$card@3` reads
  // `card@3`. An item counts once half of it has been visible for 300 ms.
  const [viewable, setViewable] = useState('');
  const scroller = useRef<ScrollView>(null);
  // The initializer makes one handler for the life of the section, so the anchor registered under
  // `reason` is still there when the button is pressed. A handler made on each render would lose
  // it.
  const [anchors] = useState(() => new HomeAnchorHandler());
  return (
    <Page>
      <Shelf name="ChildrenList">
        <PressRow
          text="12번 카드로"
          onPress={() => void list.current?.scrollToIndex({ index: 12, animated: true })}
        />
        <View style={styles.window}>
          <ChildrenList
            ref={list}
            viewabilityConfig={{ minimumViewTime: 300, itemVisiblePercentThreshold: 50 }}
            onViewableItemsChanged={({ viewableItems }) =>
              setViewable(viewableItems.map(({ key }) => key.split('$').at(-1)).join(', '))
            }
          >
            <Card key="header" text="맨 위" />
            {cards.map((card) => (
              <Card key={`card@${card}`} text={`${card}번 카드`} />
            ))}
          </ChildrenList>
        </View>
        <Text style={[font.baseR24, c.gray_400]}>보이는 것: {viewable}</Text>
      </Shelf>
      <Shelf name="ContentAnchor, HomeAnchorHandler">
        <PressRow
          text="사유 적는 곳으로"
          onPress={() => anchors.scrollToAnchor('reason', scroller.current, 'scrollView')}
        />
        <ScrollView ref={scroller} nestedScrollEnabled style={styles.window}>
          {cards.map((card) => (
            <View key={card}>
              <Card text={`${card}번 문항`} />
            </View>
          ))}
          <ContentAnchor keyName="reason" onAnchor={anchors.register} />
          <Card text="사유를 적어 주세요" />
          <View style={styles.window} />
        </ScrollView>
      </Shelf>
    </Page>
  );
}

/**
 * `window` also sizes the blank view at the end of the ScrollView. That space lets the `reason`
 * anchor scroll up to the top edge instead of stopping where the content ends.
 */
const styles = StyleSheet.create({
  window: { height: unit2x(200) },
  card: { height: unit2x(48), justifyContent: 'center', padding: unit2x(12), marginBottom: unit2x(8) },
});
