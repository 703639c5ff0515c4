/*
 * Draws the horizontal row of links that lead from the feed's home to its other lists. Four fixed
 * tabs come first, then one for each hash tag with a positive number in its cdNote, in rising
 * order of that number. The item marked firstTab is taken out and drawn ahead of the rest, with
 * the red dot. A press is logged before the navigation starts.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useRedDot } from '@/components/RedDot';
import { useHashTagCodes } from '@/entities/post/pickers';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { registerFeedClickMainLog } from '../logs';

/** The tags that the operators gave a place in the row. */
const useHashTagTab = () =>
  useHashTagCodes()
    .filter(({ cdNote }) => Number(cdNote) > 0)
    .sort((a, b) => Number(a.cdNote) - Number(b.cdNote))
    .map(({ cdNm }) => cdNm);

/**
 * The text is what the reader sees and also the React key, so no two items may share it. The tab
 * is the name that goes to the log.
 */
interface TabItem {
  text: string;
  tab: string;
  open: () => void;
  firstTab?: boolean;
  hasRedDot?: boolean;
}

const getFirstTab = (items: readonly TabItem[]) => items.find(({ firstTab }) => firstTab);
const firstTabExcludeTabItems = (items: readonly TabItem[]) => items.filter(({ firstTab }) => !firstTab);

function TabButton({ text, tab, open, hasRedDot }: TabItem) {
  function press() {
    // Hash tags log the same tab, 'feed', as the recent list; only tab_name, such as '#name',
    // tells them apart.
    registerFeedClickMainLog({ type: 'tab', tab, tab_name: text });
    open();
  }
  return (
    <Pressable role="link" onPress={press} style={styles.chip}>
      <Text style={styles.text}>{text}</Text>
      {hasRedDot && <Image source={images.ic_etc_new} style={styles.dot} />}
    </Pressable>
  );
}

/** The ways to the feed's other lists. */
export function Tab() {
  const [hasNewReviews] = useRedDot('review', false);
  const items: TabItem[] = [
    { text: t('review'), tab: 'review', open: () => navigation.navigate('ReviewFeed'), firstTab: true },
    { text: t('feed/category/recent'), tab: 'feed', open: () => navigation.navigate('FeedMain') },
    { text: t('feed/ask'), tab: 'question', open: () => navigation.navigate('FeedWorryCategory') },
    { text: t('following'), tab: 'following', open: () => navigation.navigate('FeedFollowing') },
    ...useHashTagTab().map((hashTag): TabItem => ({
      text: `#${hashTag}`,
      tab: 'feed',
      // The tag travels without its '#', which belongs to the label alone.
      open: () => navigation.navigate('FeedMain', { hashTag }),
    })),
  ];
  // The dot's state is joined to this item when it is drawn and isn't kept in the list.
  const first = getFirstTab(items);

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.chips}
    >
      {first && <TabButton {...first} hasRedDot={hasNewReviews} />}
      {firstTabExcludeTabItems(items).map((item) => (
        <TabButton key={item.text} {...item} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, height: unit2x(44) },
  chips: { paddingHorizontal: unit2x(6) },
  chip: { justifyContent: 'center', paddingHorizontal: unit2x(9) },
  text: { ...font.baseB30, color: color.gray_800 },
  dot: { position: 'absolute', top: unit2x(3), right: unit2x(-4), width: unit2x(14), height: unit2x(14) },
});
