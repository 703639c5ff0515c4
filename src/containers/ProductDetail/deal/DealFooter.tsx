/*
 * Draws the closing part of a deal: recommended videos, a looping carousel of the coming deals and
 * a banner that leads to the past ones. DealFooter takes three values of a Deal and leaves out a
 * part that has nothing to show, so no heading stands over an empty space. NextDeal opens the link
 * kept in a deal's content, while PastDeal pushes a fixed screen; both go through a debounced
 * press.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { Blank } from '@/components/Layout';
import { Progress } from '@/components/Parallax';
import { CachedImage } from '@/components/Pictures';
import type { DealSectionContent } from '@/entities/deal/items';
import type { DealSection } from '@/entities/deal/service';
import { convertDate } from '@/entities/product/formats';
import { RecommendedVideo } from '@/entities/video/RecommendedVideo';
import { useOpenLink } from '@/shared/links/useOpenLink';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { safeJsonParse } from '@/store/utils/parse';
import { color, font, isIPhoneX, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { Deal } from './useDeal';

/**
 * The carousel and the banner of past deals share this size through styles.card, so a change here
 * resizes both.
 */
const WIDTH = unit2x(330);
const HEIGHT = unit2x(150);

function NextDeal({ deals }: { deals: DealSection[] }) {
  const openLink = useOpenLink('CommerceHome');
  // The link is looked up at the press, so drawing the slides parses no content.
  const press = useDebouncedPress(({ content }: DealSection) => {
    // The content is JSON text, and the empty object stands in when it can't be parsed. The type
    // is Partial because a good parse may still lack a link.
    const { link } = safeJsonParse<Partial<DealSectionContent>>(content, {});
    // A deal without a link looks like the others, but pressing it does nothing.
    if (link?.link) openLink(link);
  }, debounceDefaultTime());

  // Slides are indexed from 0 and the badge counts from 1: of three deals the first gets current 1
  // and max 3, the last 3 and 3. A deal without a picture passes undefined as the source, not an
  // object with an empty uri.
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.heading}>
        {t('deal/next')}
      </Text>
      <Carousel
        loop
        data={deals}
        width={WIDTH}
        height={HEIGHT}
        style={styles.card}
        renderItem={({ item, index }) => (
          <Pressable role="link" onPress={() => press(item)} style={styles.slide}>
            <CachedImage source={item.image ? { uri: item.image } : undefined} style={styles.thumbnail} />
            <View style={layout.flex}>
              <Text style={styles.begin}>{convertDate(item.begin, 'MM월 DD일 HH시')}</Text>
              <Text numberOfLines={2} style={styles.title}>
                {item.title}
              </Text>
            </View>
            <View style={styles.badge}>
              <Progress current={index + 1} max={deals.length} />
            </View>
          </Pressable>
        )}
      />
    </View>
  );
}

function PastDeal() {
  const open = useDebouncedPress(() => navigation.push('EventHistory'));
  return (
    <View style={styles.block}>
      <View>
        <Text role="heading" style={styles.heading}>
          {t('deal/past')}
        </Text>
        <Text style={styles.subTitle}>{t('deal/past/subTitle')}</Text>
      </View>
      <Pressable role="link" aria-label={t('deal/past')} onPress={open}>
        <Image source={images.past_deal_banner} style={styles.card} />
      </Pressable>
    </View>
  );
}

/**
 * The closing blank belongs to the last two parts: with videos alone the footer ends right at
 * their white block. Otherwise it adds 40 units, or 60 where isIPhoneX says so.
 */
export const DealFooter = ({ videos, nextDeals, hasPastDeals }: Deal) => (
  <View style={styles.footer}>
    {videos.length > 0 && (
      <View style={styles.videos}>
        <Text role="heading" style={[styles.heading, styles.inset]}>
          {t('commerceHome/videoTitle')}
        </Text>
        {videos.map((video, index) => (
          <RecommendedVideo key={index} {...video} />
        ))}
      </View>
    )}
    {nextDeals.length > 0 && <NextDeal deals={nextDeals} />}
    {hasPastDeals && <PastDeal />}
    {(nextDeals.length > 0 || hasPastDeals) && <Blank size={unit2x(isIPhoneX() ? 60 : 40)} />}
  </View>
);

/**
 * The badge lies over the slide, so it takes no width from the title. The thumbnail's radius is
 * half its side, 52 of 104, which makes it round.
 */
const styles = StyleSheet.create({
  footer: { backgroundColor: color.gray_50 },
  videos: { paddingTop: unit2x(32), rowGap: unit2x(14), backgroundColor: color.white },
  inset: { marginHorizontal: unit2x(15) },
  block: { marginTop: unit2x(32), paddingHorizontal: unit2x(15), rowGap: unit2x(14) },
  heading: { ...font.baseB40, color: color.defaultFontColor },
  subTitle: { ...font.baseR26, marginTop: unit2x(4), color: color.gray_400 },
  card: { width: WIDTH, height: HEIGHT, borderRadius: unit2x(10), overflow: 'hidden' },
  slide: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(18),
    paddingHorizontal: unit2x(20),
    backgroundColor: color.white,
  },
  thumbnail: { width: unit2x(104), height: unit2x(104), borderRadius: unit2x(52) },
  begin: { ...font.baseB28, color: color.primary_pink },
  title: { ...font.baseB34, marginTop: unit2x(4), color: color.defaultFontColor },
  badge: { position: 'absolute', top: unit2x(12), right: unit2x(12) },
});
