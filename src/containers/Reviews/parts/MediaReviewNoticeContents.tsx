/*
 * Shows the photo guide as two carousel pages with a progress mark and a close button. The
 * carousel reports each change of page, and that index goes straight to the progress mark through
 * a ref. The mark and the button stand outside the scroll view, so they stay in place when a low
 * window makes the pages scroll. Closing is left to the caller through `onCloseModal`; the sheet
 * itself isn't known here.
 */
import { useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { SnapProgress, type SnapProgressHandle } from '@/components/Parallax/progress';
import { RichText } from '@/components/RichText';
import { t } from '@/store/texts';
import { color, font, getHitslop, line2x, unit2x, vh } from '@/theme';
import { getImage, images } from '@/theme/images';

/**
 * Each entry is compared in `renderItem`: 'point' gives the first page and any other value the
 * photo page, so a third entry would need a branch of its own. The length also sets the `max` of
 * the progress mark.
 */
const PAGES = ['point', 'photo'];

/** The guide to good photos, in two pages, as the content of a sheet. */
export function MediaReviewNoticeContents({ onCloseModal }: { onCloseModal: () => void }) {
  // A ref and not state, so turning a page moves the mark without rendering both pages again. The
  // optional call lets an index that arrives before the mark is mounted pass without effect.
  const progress = useRef<SnapProgressHandle>(null);
  // The height is capped at the smaller of the two limits. Where `vh(90)` is the smaller one, the
  // scroll view shrinks and its 590 units of carousel are scrolled.
  return (
    <View style={{ maxHeight: Math.min(unit2x(656), vh(90)) }}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <Carousel
          data={PAGES}
          loop={false}
          width={unit2x(360)}
          height={unit2x(590)}
          onIndexChange={(index) => progress.current?.set(index)}
          renderItem={({ item }) =>
            item === 'point' ? <MediaReviewPointNotice /> : <MediaReviewPhotoNotice />
          }
        />
      </ScrollView>
      <View style={styles.progress}>
        <SnapProgress ref={progress} max={PAGES.length} foregroundColor={color.gray_800} />
      </View>
      <Pressable
        role="button"
        aria-label={t('close')}
        hitSlop={getHitslop(10, 10, 15, 20)}
        onPress={onCloseModal}
        style={styles.close}
      >
        <Image source={images.ic_24_close} style={styles.icon} />
      </Pressable>
    </View>
  );
}

/**
 * One number picks both the picture and its caption, so `img_guide_2_3` stands over `desc/3` and
 * the two must be numbered alike. The page leaves 360 - 2 * 30 = 300 units; two tiles of 144 take
 * 288 and a third no longer fits, which makes three rows of two.
 */
const MediaReviewPointNotice = () => (
  <View style={styles.page}>
    <Text role="heading" style={styles.title}>
      {t('mediaReviewInput/upload/tip/example/title')}
    </Text>
    <View style={styles.examples}>
      {[1, 2, 3, 4, 5, 6].map((place) => (
        <View key={place} style={styles.example}>
          <Image source={getImage(`img_guide_2_${place}`)} style={styles.wide} />
          <Text style={styles.caption}>{t(`mediaReviewInput/upload/tip/example/desc/${place}`)}</Text>
        </View>
      ))}
    </View>
    <Text style={styles.note}>{t('mediaReviewInput/upload/tip/example/notice')}</Text>
  </View>
);

/**
 * Blocks count from 0 while texts and pictures count from 1. Block 0 takes `desc/1` with pictures
 * 1 to 3, and block 2 takes `desc/3` with pictures 2 * 3 + 1 = 7 to 9.
 */
const MediaReviewPhotoNotice = () => (
  <View style={styles.page}>
    <Text role="heading" style={styles.title}>
      {t('mediaReviewInput/upload/tip/photo/title')}
    </Text>
    {[0, 1, 2].map((block) => (
      <View key={block} style={styles.block}>
        <RichText text={t(`mediaReviewInput/upload/tip/photo/desc/${block + 1}`)} style={styles.caption} />
        <View style={styles.photos}>
          {[1, 2, 3].map((place) => (
            <Image key={place} source={getImage(`img_guide_1_${block * 3 + place}`)} style={styles.square} />
          ))}
        </View>
      </View>
    ))}
  </View>
);

/**
 * The widths are tied together: a change to the page's padding or to a tile can break the rows of
 * two. A tile of 138 spends 10 on padding, 90 on the picture and 9 on the gap, which leaves 29 for
 * its caption.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: unit2x(30), paddingTop: unit2x(40), gap: unit2x(24) },
  title: { ...font.baseB36, ...line2x(26), color: color.black3, textAlign: 'center' },
  examples: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: unit2x(12) },
  example: {
    width: unit2x(144),
    height: unit2x(138),
    paddingTop: unit2x(10),
    alignItems: 'center',
    gap: unit2x(9),
    borderRadius: unit2x(8),
    backgroundColor: color.gray_10,
  },
  wide: { width: unit2x(124), height: unit2x(90), borderRadius: unit2x(5) },
  caption: { ...font.baseR26, ...line2x(19), color: color.gray_800, textAlign: 'center' },
  note: { ...font.baseR22, color: color.gray_400, textAlign: 'center' },
  block: { gap: unit2x(12), marginBottom: unit2x(10) },
  photos: { flexDirection: 'row', justifyContent: 'space-between' },
  square: { width: unit2x(90), height: unit2x(90), borderRadius: unit2x(8) },
  close: { position: 'absolute', top: unit2x(15), right: unit2x(15) },
  icon: { width: unit2x(24), height: unit2x(24) },
  progress: { alignItems: 'center', paddingTop: unit2x(10), paddingBottom: unit2x(34) },
});
