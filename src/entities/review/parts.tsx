/*
 * Supplies the pieces that review cards and pages are put together from: the writer's row, the
 * rating line, the text, the option chip and the tags. They keep no state of their own and draw
 * from the props they get. The rules about a review, such as who is a partner or what counts as a
 * purchase, come from the record module, so the badges here follow it. Dark pages pass `isDark`,
 * which turns the text white.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import {
  Image,
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { ReadMoreText } from '@/components/ReadMore';
import { getPropsForParsedText, ParsedText } from '@/components/RichText';
import { goToYourQiv } from '@/shared/links/helpers';
import { COSMETIC_OPTION_COLOR_IMAGE } from '@/store/constants/app';
import { RATING } from '@/store/constants/cosmetics';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { getProfileImgUri } from '@/store/urls/content';
import { debounceLongTime } from '@/store/utils/debounce';
import { attachWebCache } from '@/store/webCache';
import { c, color, font, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { GoodsOption } from '../cosmetic/GoodsOption';
import { isWhiteListUser } from '../person/whiteList';
import { isOrderReview, isPartner, reviewUserNickName, type Review, type ReviewOptionRow } from './record';

export { getUserSkinTypeText as getReviewUserSkinTypeText } from '../skinType/skinType';

type Maybe = string | null | undefined;

/** Lies over the default picture, which shows where a person has none. */
export const renderProfileImage = (memImg: Maybe, memId: Maybe, userId: number | string) => (
  <CachedImage
    source={attachWebCache({ uri: memImg && isPartner(memImg, memId) ? memImg : getProfileImgUri(userId) })}
    style={[styles.face, styles.over]}
  />
);

/**
 * Takes any value, since `isOrderReview` accepts only a non-empty string other than
 * REVIEW_EMPTY_ORDER_ID; a number or null draws nothing.
 */
export const showProductReviewTag = (orderId: unknown) =>
  isOrderReview(orderId) ? (
    <Image role="img" source={images.productReview} aria-label={t('orderReview')} style={styles.orderTag} />
  ) : null;

interface ReviewWriterProps {
  review: Pick<Review, 'userId' | 'nickname' | 'memId' | 'memImg' | 'memNm'>;
  isDark?: boolean;
  /** Off where the row lies in something else that takes the press. */
  opensProfile?: boolean;
  /** Under the name. */
  children?: ReactNode;
}

/** The writer's picture and name, with the badge of partners. */
export function ReviewWriter({ review, isDark, opensProfile = true, children }: ReviewWriterProps) {
  // A partner has both `memImg` and `memId`, neither of them null. An empty `memImg` still earns
  // the badge, but the picture then falls back to the one found by `userId`.
  const { userId, nickname, memId, memImg, memNm } = review;
  const navigation = useNavigation();
  // Called even when `opensProfile` is false, because hooks can't be conditional. The debounce
  // keeps quick repeated presses from opening the profile more than once.
  const openProfile = useDebouncedPress(() => goToYourQiv(navigation, userId), debounceLongTime());
  // `memNm` goes first and `nickname` steps in only for null or undefined, so an empty `memNm`
  // stays empty.
  const name = reviewUserNickName(memNm, nickname);
  // Built once for both wrappers below, so the row looks the same whether or not it can be
  // pressed.
  const content = (
    <>
      <View>
        <Image source={images.default_profile} style={styles.face} />
        {renderProfileImage(memImg, memId, userId)}
      </View>
      <View style={styles.names}>
        <View style={styles.nameLine}>
          <Text numberOfLines={1} style={[styles.name, isDark && c.white]}>
            {name}
          </Text>
          {(isPartner(memImg, memId) || isWhiteListUser(userId)) && (
            <Image source={images.icon_partner} style={styles.small} />
          )}
        </View>
        {children}
      </View>
    </>
  );
  // A plain View leaves the press to whatever lies around the row; a Pressable here would take it.
  return opensProfile ? (
    <Pressable role="link" onPress={() => openProfile()} style={styles.writer}>
      {content}
    </Pressable>
  ) : (
    <View style={styles.writer}>{content}</View>
  );
}

/** The purchase badge and the stars, and what follows them in their line. */
export const ReviewRatingLine = ({
  review,
  children,
}: {
  /**
   * A star is lit when its value is at most `point`: with 3, star 3 is lit and star 4 is grey.
   * `orderId` decides on the purchase badge.
   */
  review: Pick<Review, 'point' | 'orderId'>;
  children?: ReactNode;
}) => (
  <View style={styles.rating}>
    {showProductReviewTag(review.orderId)}
    <View role="img" aria-label={t('review/stars', review.point)} style={styles.stars}>
      {RATING.map((star) => (
        <Image
          key={star}
          source={
            star <= review.point ? images.icon_rozoza_review_small_star : images.icon_rozoza_review_gray_star
          }
          style={styles.small}
        />
      ))}
    </View>
    {children}
  </View>
);

/**
 * The bold font comes last and so wins over the font in `style`. Without a headline nothing is
 * rendered, and the gap of the surrounding column leaves no empty space.
 */
export const ReviewHeadline = ({ style, children }: { style: StyleProp<TextStyle>; children: Maybe }) =>
  children ? (
    <Text numberOfLines={2} style={[style, font.baseB28]}>
      {children}
    </Text>
  ) : null;

interface ReviewTextProps {
  text: string;
  /** The headline. */
  comment?: Maybe;
  isDark?: boolean;
  /**
   * Limits the parsed text itself, apart from the folding that `owner` turns on.
   */
  numberOfLines?: number;
  /** Its review, in a list: there a long text is folded. */
  owner?: number;
}

/**
 * Compares `owner` with undefined rather than testing its truth, so an owner of 0 would fold the
 * text too.
 */
export function ReviewText({ text, comment, isDark, numberOfLines, owner }: ReviewTextProps) {
  const navigation = useNavigation();
  const style = [styles.text, isDark && c.white];
  // Trimmed, so blank lines at either end take up no room and don't count towards `numberOfLines`.
  const words = (
    <ParsedText parse={getPropsForParsedText(navigation)} numberOfLines={numberOfLines} style={style}>
      {text.trim()}
    </ParsedText>
  );
  return (
    <View style={styles.texts}>
      <ReviewHeadline style={style}>{comment}</ReviewHeadline>
      {owner === undefined ? (
        words
      ) : (
        <ReadMoreText owner={owner} style={style}>
          {words}
        </ReadMoreText>
      )}
    </View>
  );
}

/**
 * Every field may be missing: an empty object gives a chip named "-" without a suffix.
 */
export type OptionLook = Partial<Pick<ReviewOptionRow, 'colorNm' | 'colorImg' | 'rgbCd' | 'useYn'>>;

interface ReviewOptionChipProps {
  shopId: number;
  goodsNo: number;
  chasu: number;
  option: OptionLook;
  numberOfLines?: number;
  isDark?: boolean;
}

/**
 * `identity` is what remains of the props, namely `shopId`, `goodsNo` and `chasu`. A new prop must
 * be taken out by name or it ends up in there. The identity is passed as the image only when
 * `colorImg` equals COSMETIC_OPTION_COLOR_IMAGE; otherwise the chip gets null and has `rgb` to go
 * by. A `useYn` of "D" adds the suffix.
 */
export const ReviewOptionChip = ({ option, numberOfLines, isDark, ...identity }: ReviewOptionChipProps) => (
  <GoodsOption
    name={option.colorNm || '-'}
    imgPath={option.colorImg === COSMETIC_OPTION_COLOR_IMAGE ? identity : null}
    rgb={option.rgbCd}
    suffix={option.useYn === 'D' ? t('EOL2') : ''}
    numberOfLines={numberOfLines}
    containerStyle={styles.option}
    optionNameStyle={isDark && c.white}
  />
);

interface ReviewTagsProps {
  /**
   * Each tag is also its React key, so the list must not hold the same one twice.
   */
  hashTags: readonly string[];
  customContainerStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
}

/** A category offers fewer. */
const MOST_TAGS = 10;

/**
 * Tags past the tenth are dropped without a hint: twelve show as ten. The custom styles come after
 * the base ones and so override them, which is how the light variant changes its colours.
 */
export const ReviewTags = ({ hashTags, customContainerStyle, customTextStyle }: ReviewTagsProps) => (
  <View style={styles.tags}>
    {hashTags.slice(0, MOST_TAGS).map((tag) => (
      <View key={tag} style={[styles.tag, customContainerStyle]}>
        <Text numberOfLines={1} style={[styles.tagText, customTextStyle]}>
          {tag}
        </Text>
      </View>
    ))}
  </View>
);

/** The same on a white page. */
export const LightReviewTags = ({ hashTags }: { hashTags: readonly string[] | null | undefined }) =>
  hashTags?.length ? (
    <ReviewTags hashTags={hashTags} customContainerStyle={styles.lightTag} customTextStyle={c.gray_800} />
  ) : null;

export const TrendReviewText = () => (
  <View style={styles.trend}>
    <Image source={images.ic_etc_info_reverse} style={styles.info} />
    <Text numberOfLines={2} style={styles.trendText}>
      {t('rozozaReview/trendReview')}
    </Text>
  </View>
);

/**
 * Radii are half the height, 18 of 36 for a face and 13 of 26 for a tag, which makes circles and
 * pills; change them together. `over` has to stay at the corner of `face` for the picture to cover
 * the default one.
 */
const styles = StyleSheet.create({
  face: { width: unit2x(36), height: unit2x(36), borderRadius: unit2x(18) },
  over: { position: 'absolute', top: 0, left: 0 },
  writer: { flexDirection: 'row', alignItems: 'center', gap: unit2x(10), flexShrink: 1 },
  names: { flexShrink: 1, gap: unit2x(2) },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: unit2x(1) },
  name: { ...font.baseR28, ...line2x(18), color: color.black3, flexShrink: 1 },
  small: { width: unit2x(12), height: unit2x(12) },
  orderTag: { width: unit2x(52), height: unit2x(20) },
  rating: { flexDirection: 'row', alignItems: 'center', gap: unit2x(6) },
  stars: { flexDirection: 'row', gap: unit2x(4) },
  texts: { gap: unit2x(10) },
  text: { ...font.baseR28, ...line2x(21), color: color.gray_800 },
  option: { width: 'auto', flexShrink: 1 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: unit2x(6) },
  tag: {
    maxWidth: '100%',
    height: unit2x(26),
    paddingHorizontal: unit2x(10),
    justifyContent: 'center',
    borderRadius: unit2x(13),
    borderWidth: 1,
    borderColor: color.gray_800,
    backgroundColor: color.gray_800,
  },
  lightTag: { borderColor: color.gray_100, backgroundColor: color.gray_100 },
  tagText: { ...font.baseR24, color: color.white },
  trend: { flexDirection: 'row', alignItems: 'center', gap: unit2x(4) },
  info: { width: unit2x(14), height: unit2x(14) },
  trendText: { ...font.baseR24, ...line2x(16), color: color.gray1, flexShrink: 1 },
});
