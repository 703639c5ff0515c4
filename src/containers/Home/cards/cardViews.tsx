/*
 * Draws the cards that stand among the sections of Home and tells how much height each will take.
 * A card's type picks a component from the exported map, the component hands its items to
 * renderItem, and Frame puts the result in a box of fixed height. getCardHeight works from the
 * same frames table and the same cut of the item list, so a change to what is drawn has to be
 * matched there.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { CardViewContent, CardViewItem } from '@/api/v4/cards';
import { Box, Button } from '@/components/HomeBlock';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { sectionStyles } from '../sections/parts';
import { isKnownItem, renderItem } from './itemViews';
import { logCardItem } from './logCardItem';

// In units of the design.
const GAP = 20;
const PADDING = 20;
/**
 * Height of the box with its padding but without the gap above it: SINGLE leaves 550 - 40 = 510
 * for its content and counts as 570 in getCardHeight. A type without an entry here gets the height
 * 0.
 */
const frames = { SINGLE: 550, SINGLE_SHORT: 467, CARD_TESTER: 698 };
const MOST_TESTERS = 5;

const Frame = ({ height, children }: { height: number; children: ReactNode }) => (
  <Box marginTop={unit2x(GAP)} innerBorder={false} style={styles.frame}>
    <View style={{ height: unit2x(height - 2 * PADDING) }}>{children}</View>
  </Box>
);

const logContent = (item: CardViewItem) => logCardItem.UserContent(item)('Home_click_mktcontents');

/**
 * An item of an unknown type draws as null, and testing the result before framing it keeps an
 * empty box off the screen.
 */
function Single({ item, height }: { item: CardViewItem | undefined; height: number }) {
  const drawn = item && renderItem({ ...item, log: item.type === 'USER_CONTENT' ? logContent : undefined });
  return drawn ? <Frame height={height}>{drawn}</Frame> : null;
}

const SingleCard = ({ itemList }: CardViewContent) => <Single item={itemList?.[0]} height={frames.SINGLE} />;

/**
 * The empty itemList makes UserContent leave out its shelf of sub-items; this frame is 83 units
 * lower than that of SINGLE.
 */
const SingleShortCard = ({ itemList }: CardViewContent) => (
  <Single item={itemList?.[0] && { ...itemList[0], itemList: [] }} height={frames.SINGLE_SHORT} />
);

function CardTester({ title, itemList }: CardViewContent) {
  const openTrends = useDebouncedPress(() => navigation.push('Trend'));
  return (
    <Frame height={frames.CARD_TESTER}>
      <Text role="heading" numberOfLines={1} style={[sectionStyles.title, styles.title]}>
        {title}
      </Text>
      <View style={styles.testers}>
        {itemList
          ?.slice(0, MOST_TESTERS)
          .map((item, index) => renderItem({ ...item, containerStyle: styles.tester }, index))}
      </View>
      <Button onPress={openTrends} containerStyle={styles.button}>
        {t('home/card/trend/button')}
      </Button>
    </Frame>
  );
}

/**
 * The keys have to match those of frames, because the drawing is looked up here and the height
 * there.
 */
export const CardViewComponent = new Map<string, ComponentType<CardViewContent>>([
  ['SINGLE', SingleCard],
  ['SINGLE_SHORT', SingleShortCard],
  ['CARD_TESTER', CardTester],
]);

/** With the gap above the card, in units of the design. */
const CardViewHeight = new Map(Object.entries(frames).map(([type, height]) => [type, GAP + height]));

/** None for a card that shows nothing this version knows. */
export const getCardHeight = ({ type, itemList }: CardViewContent) =>
  itemList?.slice(0, type === 'CARD_TESTER' ? MOST_TESTERS : 1).some(isKnownItem)
    ? unit2x(CardViewHeight.get(type) ?? 0)
    : 0;

const styles = StyleSheet.create({
  frame: { paddingVertical: unit2x(PADDING), paddingHorizontal: unit2x(15) },
  title: { height: unit2x(24), marginBottom: unit2x(16) },
  testers: { flex: 1 },
  tester: { marginBottom: unit2x(12) },
  button: { height: unit2x(36), marginTop: unit2x(4) },
});
