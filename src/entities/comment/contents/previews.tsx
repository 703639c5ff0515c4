/*
 * Draws the cards for shared cosmetics, videos, events and trends. Each preview arranges its own
 * picture and text inside Card, which supplies the frame and the press that opens the link. The
 * previews keep no state and take whatever part of the description there is, so a missing title or
 * picture leaves a gap but not an error in their own code.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { CachedImage, type ImageSource } from '@/components/Pictures/CachedImage';
import { openNotificationLink, type PushLink } from '@/shared/links';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { getRootStoreState } from '@/store/rootStore';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CosmeticOptionIcon, type CosmeticOption } from '../../cosmetic/CosmeticOptionIcon';

/**
 * Everything is optional, because these values come out of the stored text of a comment, where any
 * of them may be absent.
 */
interface PreviewProps {
  link?: PushLink | null;
  imageSource?: ImageSource;
  title?: string;
  subTitle?: string;
}

type CardProps = Pick<PreviewProps, 'link'> & { style: StyleProp<ViewStyle>; children: ReactNode };

function Card({ link, style, children }: CardProps) {
  const navigation = useNavigation();
  // Reads the store at the moment of the press, so the card needs no subscription and still passes
  // on the current login state and screen name. Without a link the press does nothing; without a
  // current route the name passed on is ''.
  const open = useDebouncedPress(() => {
    const state = getRootStoreState();
    if (link) openNotificationLink(state?.auth, link, state?.routing.current?.name ?? '', navigation);
  });
  return (
    <Pressable role="link" hitSlop={layout.hitSlop} style={[styles.card, style]} onPress={open}>
      {children}
    </Pressable>
  );
}

/**
 * The option line appears only if an option was shared. The subtitle stands in bold before the
 * title within the same Text, so the two wrap together and share the limit of two lines.
 */
export const CosmeticsPreview = ({
  imageSource,
  title,
  subTitle,
  link,
  option,
}: PreviewProps & { option?: CosmeticOption }) => (
  <Card link={link} style={styles.cosmetics}>
    <CachedImage source={imageSource} style={styles.square} />
    <View style={styles.column}>
      {option && <CosmeticOptionIcon option={option} optionNameStyle={styles.note} />}
      <Text numberOfLines={2} style={styles.title}>
        {!!subTitle && <Text style={font.baseB26}>{subTitle} </Text>}
        {title}
      </Text>
    </View>
  </Card>
);

export const VideoPreview = ({ imageSource, title, subTitle, link }: PreviewProps) => (
  <Card link={link} style={styles.video}>
    <CachedImage source={imageSource} style={styles.still} />
    <View style={styles.caption}>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text numberOfLines={1} style={styles.note}>
        {subTitle}
      </Text>
    </View>
  </Card>
);

/**
 * Leaves out the subtitle: the strip has room for one line of title beside the small picture.
 */
export const EventDetailPreview = ({ imageSource, title, link }: PreviewProps) => (
  <Card link={link} style={[styles.strip, layout.center]}>
    <Text numberOfLines={1} style={[styles.title, styles.eventTitle]}>
      {title}
    </Text>
    <CachedImage source={imageSource} style={styles.eventPicture} />
  </Card>
);

/**
 * Takes its picture from the app's own images and not from the description: 'S' selects the survey
 * picture, any other trendType the general one. Subtitle 'New' and title 'Spring' read '[New]
 * Spring'; with no subtitle the title stands alone.
 */
export const TrendPreview = ({ title, subTitle, link, trendType }: PreviewProps & { trendType?: string }) => (
  <Card link={link} style={styles.strip}>
    <CachedImage
      source={trendType === 'S' ? images.img_trend_survey : images.img_trend}
      style={styles.square}
    />
    <Text numberOfLines={2} style={[styles.title, styles.column]}>
      {subTitle === undefined ? title : `[${subTitle}] ${title ?? ''}`}
    </Text>
  </Card>
);

/**
 * The widths depend on one another. In the cosmetics card, padding 4, picture 60, gap 10 and
 * column 150 make 224 of 240; in the trend strip, 60, 10 and 150 make 220 of 230. Widening the
 * column, which both use, soon pushes text past the edge, where overflow cuts it off.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: unit2x(10),
    borderWidth: 1,
    borderColor: color.gray_90,
    backgroundColor: color.white,
  },
  cosmetics: {
    ...layout.flexRow,
    width: unit2x(240),
    height: unit2x(68),
    paddingLeft: unit2x(4),
    gap: unit2x(10),
  },
  strip: { ...layout.flexRow, width: unit2x(230), height: unit2x(60), gap: unit2x(10) },
  video: { width: unit2x(230) },
  square: { width: unit2x(60), height: unit2x(60) },
  still: { height: unit2x(130), borderBottomWidth: 1, borderColor: color.gray_90 },
  caption: { padding: unit2x(10), gap: unit2x(2) },
  column: { width: unit2x(150), gap: unit2x(2) },
  title: { ...font.baseR26, ...line2x(18), color: color.black3 },
  note: { ...font.baseR24, color: color.gray_400 },
  eventTitle: { maxWidth: unit2x(155) },
  eventPicture: { width: unit2x(37), height: unit2x(37), borderRadius: unit2x(5) },
});
