/*
 * Draws the items that show editorial content or a tester, each as a link whose tap goes through
 * openItem. A content may hold further items, which are drawn with renderItemView, so this module
 * needs no import of their views. That relies on a filled registry, which renderItem sees to
 * before it draws the outer item.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { isActive, type CardViewItem } from '@/api/v4/cards';
import { CachedImage, WebCacheImage } from '@/components/Pictures';
import { AutoHeightFastImage } from '@/components/Pictures/proportions';
import { RichText } from '@/components/RichText';
import { color, font, unit2x } from '@/theme';
import { logCardItem } from './logCardItem';
import { renderItemView, type ItemViewProps } from './registry';
import { openItem, pictureOf, Tag } from './widgets';

/**
 * The first picture goes along with the link as the one to share; it is undefined for an item
 * without pictures.
 */
const openContent = (item: ItemViewProps) => openItem(item, { shareImageUri: item.image?.[0] });

export function UserContent(item: ItemViewProps) {
  const { title, text, tagList, itemList } = item;
  // Inactive sub-items are dropped before the length is tested, so a list of nothing else leaves
  // no shelf and no margin for one.
  const subItems = itemList?.filter(isActive) ?? [];
  // Reports a product along with the title of the content that holds it. The fields that Product
  // reads have no title among them, so this one isn't overwritten.
  const logProduct = (product: CardViewItem) =>
    logCardItem.Product(product)('Home_click_mktcontents', { title });
  // The shelf stands beside the Pressable and not inside it, so a tap on a sub-item follows that
  // item's link and not the content's.
  return (
    <View style={[styles.content, item.containerStyle]}>
      <Pressable role="link" onPress={() => openContent(item)}>
        <WebCacheImage source={pictureOf(item)} style={styles.square} />
        <RichText numberOfLines={2} text={title} style={styles.title} />
        <RichText numberOfLines={2} text={text} style={styles.text} />
        {tagList?.length ? (
          <ScrollView {...sideways} bounces={false} style={styles.strip} contentContainerStyle={styles.tags}>
            {tagList.map((tag, index) => (
              <Tag key={index}>{tag.text}</Tag>
            ))}
          </ScrollView>
        ) : null}
      </Pressable>
      {subItems.length > 0 && (
        <ScrollView {...sideways} style={styles.shelf} contentContainerStyle={styles.subItems}>
          {subItems.map((sub, index) =>
            renderItemView({ ...sub, log: sub.type === 'PRODUCT_COLOR' ? logProduct : undefined }, index),
          )}
        </ScrollView>
      )}
    </View>
  );
}

export function UserContentSimple(item: ItemViewProps) {
  const picture = pictureOf(item);
  // Without a picture the title and the text are left out too.
  if (!picture) return null;
  return (
    <Pressable role="link" onPress={() => openContent(item)} style={[styles.simple, item.containerStyle]}>
      <RichText text={item.title} style={styles.headline} />
      <AutoHeightFastImage source={picture} style={styles.wide} />
      <RichText text={item.text} style={[styles.text, styles.legend]} />
    </Pressable>
  );
}

/**
 * The log is cleared before the item reaches openItem, so a tap only follows the link, whatever
 * log the caller passed in. A tag without text is skipped, and one with a colour takes it as its
 * background.
 */
export const TesterSimple = (item: ItemViewProps) => (
  <Pressable
    role="link"
    onPress={() => openItem({ ...item, log: undefined })}
    style={[styles.tester, item.containerStyle]}
  >
    <CachedImage source={pictureOf(item)} style={styles.testerPicture} />
    <View style={styles.testerWords}>
      <Text numberOfLines={2} style={styles.testerTitle}>
        {item.title}
      </Text>
      <Text numberOfLines={1} style={styles.testerText}>
        {item.text}
      </Text>
      <View style={styles.testerTags}>
        {item.tagList?.map(({ text, color: ground }, index) =>
          text ? (
            <Tag key={index} containerStyle={ground ? { backgroundColor: ground } : undefined}>
              {text}
            </Tag>
          ) : null,
        )}
      </View>
    </View>
  </Pressable>
);

/**
 * Read only while a view is being drawn, so it can stand below the functions that use it.
 */
const sideways = { horizontal: true, showsHorizontalScrollIndicator: false };

/**
 * A tester row is as high as its picture, 104 units. CardTester adds a margin of 12 below, so a
 * row takes 116 there.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between' },
  square: {
    width: unit2x(300),
    height: unit2x(300),
    borderRadius: unit2x(8),
    backgroundColor: color.gray_10,
  },
  title: { ...font.baseB34, lineHeight: unit2x(22), marginTop: unit2x(13), color: color.black3 },
  text: { ...font.baseR26, lineHeight: unit2x(16), marginTop: unit2x(8), color: color.gray_700 },
  strip: { flexGrow: 0, marginTop: unit2x(8) },
  tags: { columnGap: unit2x(8) },
  shelf: { flexGrow: 0, marginTop: unit2x(6) },
  subItems: { columnGap: unit2x(12) },
  simple: { marginHorizontal: unit2x(16) },
  headline: { ...font.baseB40, marginBottom: unit2x(12), color: color.black3 },
  wide: { width: unit2x(328), borderRadius: unit2x(8) },
  legend: { ...font.baseR28, lineHeight: unit2x(22), marginTop: unit2x(20), textAlign: 'center' },
  tester: { height: unit2x(104), flexDirection: 'row', alignItems: 'center', columnGap: unit2x(16) },
  testerPicture: {
    width: unit2x(104),
    height: unit2x(104),
    borderRadius: unit2x(4),
    backgroundColor: color.gray_10,
  },
  testerWords: { flex: 1 },
  testerTitle: { ...font.baseB28, lineHeight: unit2x(19), color: color.black3 },
  testerText: { ...font.baseR26, marginTop: unit2x(4), color: color.gray_400 },
  testerTags: { flexDirection: 'row', columnGap: unit2x(4), marginTop: unit2x(12) },
});
