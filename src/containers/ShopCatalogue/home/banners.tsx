/*
 * Draws the two banner kinds at the home's top: a looping carousel with a page counter, and a row
 * of round shortcuts that scrolls sideways. Both take the same list of banners and leave logging
 * and link opening to a press hook, which receives the banner that was pressed. Neither loads
 * anything itself.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { CachedImage } from '@/components/Pictures';
import { memo } from '@/platform/memo';
import { color, font, unit2x } from '@/theme';
import { Thumbnail } from '@/video-player/Thumbnail';
import type { ImagePriority } from '../products/layouts';
import type { StoreBanner } from './contents';
import { useBannerPress, useShortcutPress } from './presses';

type BannersProps = { banners: StoreBanner[]; imageLoadingPriority?: ImagePriority };

const WIDTH = unit2x(360);
const HEIGHT = unit2x(174);

export const StoreMainBanner = memo(function StoreMainBanner({
  banners,
  imageLoadingPriority,
}: BannersProps) {
  // Kept by the carousel's index callback and used for the counter alone. The list may shrink
  // while the index stays, so the counter is capped: index 4 with three banners left reads "3/3",
  // not "5/3".
  const [index, setIndex] = useState(0);
  const press = useBannerPress();
  // An empty list is a normal case, for instance when no banner was meant for this device or
  // person, and then nothing is drawn, counter included.
  if (banners.length === 0) return null;
  return (
    <View>
      <Carousel
        loop
        data={banners}
        width={WIDTH}
        height={HEIGHT}
        onIndexChange={setIndex}
        renderItem={({ item }) => (
          <Thumbnail
            backgroundSource={item.image}
            isHighPriority={imageLoadingPriority === 'high'}
            foregroundComponent={null}
            onClick={() => press(item)}
            coverComponent={
              <View style={styles.caption}>
                <Text style={styles.title}>{item.title}</Text>
                <Text style={styles.subTitle}>{item.subTitle}</Text>
              </View>
            }
          />
        )}
      />
      <Text style={styles.counter}>{`${Math.min(index + 1, banners.length)}/${banners.length}`}</Text>
    </View>
  );
});

/**
 * Counted after neighbouring shortcut blocks were merged into one list; those past the tenth are
 * dropped without a sign.
 */
const MOST_SHORTCUTS = 10;

/**
 * The title sits in a box 75 wide under a column of 50. As the column centres its children, the
 * box reaches 12.5 beyond either side, which leaves more room for the single line without moving
 * the icons apart.
 */
export function StoreShortcuts({ banners, imageLoadingPriority }: BannersProps) {
  const press = useShortcutPress();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.shortcuts}>
      {banners.slice(0, MOST_SHORTCUTS).map((shortcut) => (
        <Pressable key={shortcut.id} role="link" onPress={() => press(shortcut)} style={styles.shortcut}>
          <CachedImage source={{ ...shortcut.image, priority: imageLoadingPriority }} style={styles.icon} />
          <View style={styles.labelBox}>
            <Text numberOfLines={1} style={styles.label}>
              {shortcut.title}
            </Text>
          </View>
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * The counter's `overflow: 'hidden'` is needed for its rounded corners, since iOS does not
 * otherwise clip a Text's background to the radius.
 */
const styles = StyleSheet.create({
  caption: { rowGap: unit2x(4) },
  title: { ...font.baseB44, lineHeight: unit2x(26), color: color.white },
  subTitle: { ...font.baseR28, lineHeight: unit2x(18), color: color.white },
  counter: {
    ...font.baseM24,
    position: 'absolute',
    top: unit2x(12),
    right: unit2x(12),
    paddingHorizontal: unit2x(8),
    lineHeight: unit2x(20),
    borderRadius: unit2x(10),
    overflow: 'hidden',
    color: color.white,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  shortcuts: { paddingHorizontal: unit2x(16), paddingVertical: unit2x(20), columnGap: unit2x(12) },
  shortcut: { width: unit2x(50), alignItems: 'center', rowGap: unit2x(6) },
  icon: { width: unit2x(50), height: unit2x(50), borderRadius: unit2x(25), backgroundColor: color.gray_10 },
  labelBox: { width: unit2x(75) },
  label: { ...font.baseM24, textAlign: 'center', color: color.gray_800 },
});
