/*
 * Draws what stands in place of an empty list of posts or reviews. Each comes in two forms: a
 * visitor sees a grey icon with one line of text, while the owner sees that same line as a title
 * with a hint below it. The owner's empty feed also offers a way to write a first post.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { color, font, line2x, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { FeedWrite } from '../../post/FeedWrite';

const NothingOfTheirs = ({ icon, text }: { icon: PackagedImage; text: string }) => (
  <View style={styles.column}>
    <Image source={icon} tintColor={color.gray_150} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

export function EmptyFeed({ isLoading, isNotMyQiv }: { isLoading?: boolean; isNotMyQiv?: boolean }) {
  // Until loading is over nothing is drawn, so that a list isn't called empty too early.
  if (isLoading) return null;
  if (isNotMyQiv) return <NothingOfTheirs icon={images.icon_feed_gray} text={t('empty/yourQiv/feed')} />;
  return (
    <View style={styles.column}>
      <Text style={styles.title}>{t('empty/yourQiv/feed')}</Text>
      <Text style={styles.text}>{t('myQiv/emptyFeed')}</Text>
      <View style={styles.band}>
        <FeedWrite isShow from="myQiv" />
      </View>
    </View>
  );
}

export function EmptyReview({ isNotMyQiv }: { isNotMyQiv?: boolean }) {
  // Read before the early return although only the owner's text uses it: React needs the same
  // hooks to run in each render, whichever form is drawn.
  const nickname = useAppSelector(({ auth }) => auth.nickname);
  if (isNotMyQiv) return <NothingOfTheirs icon={images.icon_feed} text={t('empty/yourQiv/review')} />;
  return (
    <View style={styles.column}>
      <Text style={styles.title}>{t('empty/yourQiv/review')}</Text>
      <Text style={styles.text}>{t('myQiv/emptyReviewDesc', { nickname })}</Text>
    </View>
  );
}

/**
 * The column centres its children at their own width; `band` stretches itself so that the writing
 * row gets the full width.
 */
const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    gap: unit2x(10),
    paddingVertical: unit2x(100),
    backgroundColor: color.white,
  },
  icon: { width: unit2x(40), height: unit2x(40) },
  title: { ...font.baseB32, color: color.gray_800 },
  text: { ...font.baseR28, ...line2x(20), textAlign: 'center', color: color.gray_400 },
  band: { alignSelf: 'stretch', height: unit2x(70) },
});
