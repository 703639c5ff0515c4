/*
 * Draws one review as a card: writer and menu, media, text, ratings, tags, and a line with the
 * like button and the date. Like state and video conversion come from hooks called for this
 * review, while the choice of the playing video belongs to the parent. The conversion result feeds
 * both the media and the menu button, so the two agree on whether the video is ready.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ReadMoreText } from '@/components/ReadMore';
import { getPropsForParsedText, ParsedText } from '@/components/RichText';
import { getCurrentOption, type Option } from '@/entities/cosmetic/options/rules';
import { votesOf } from '@/entities/review/cards/ReviewEvaluations';
import { useReviewLike } from '@/entities/review/likes';
import {
  getReviewUserSkinTypeText,
  ReviewHeadline,
  ReviewOptionChip,
  ReviewTags,
  ReviewWriter,
  showProductReviewTag,
  TrendReviewText,
} from '@/entities/review/parts';
import { mergeReviewUploadFiles, reviewDate, TREND_REVIEW_TYPE } from '@/entities/review/record';
import { Like } from '@/entities/review/ReviewLikes';
import { contentCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { t } from '@/store/texts';
import { c, color, font, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { reviewDescriptionText, type ShownReview } from '../model/reviews';
import { ReviewEvaluationItem } from './ReviewEvaluationItem';
import { ReviewMedia } from './ReviewMedia';
import { ReviewMenuButton } from './ReviewMenuButton';
import { useVideoConversion } from './useVideoConversion';

interface ReviewItemProps {
  item: ShownReview;
  /**
   * The product's options, among which the one this review was written for is looked up.
   */
  options: readonly Option[];
  /**
   * Goes with `item.scores` into `votesOf`; may be missing while the review meta hasn't been read.
   */
  scoreName?: string | null;
  /** Its video may play. */
  isFocused: boolean;
  /**
   * Asks the parent to make this review the playing one. The card doesn't start the video itself,
   * which lets the parent keep it to one at a time.
   */
  onClickVideo: () => void;
  /**
   * The parent puts the review in front of these two values, so the card passes on only what the
   * menu button gives it.
   */
  onClickMenu: (isModify: boolean, isEndedLoadUploadFile: boolean) => void;
}

export function NewCosmeticsReviewItem({
  item,
  options,
  scoreName,
  isFocused,
  onClickVideo,
  onClickMenu,
}: ReviewItemProps) {
  const { shopId, goodsNo, chasu } = item;
  // Only the first video is followed. For a review without one this passes undefined, as the hook
  // has to run on every render all the same.
  const conversion = useVideoConversion(item.video[0]);
  // The target is named by product as well as by review: shop 2 and goods 345 give '2_345', next
  // to the review's own id.
  const like = useReviewLike(
    item.likes,
    !!item.likeMe,
    'review',
    `${shopId}_${goodsNo}`,
    item.id,
    undefined,
    item.record,
  );
  // `useCodeRows` is a hook even though it stands among the arguments, so this call must not move
  // behind a condition or an early return.
  const skin = getReviewUserSkinTypeText(
    useCodeRows(contentCode.skinType),
    item.skinType,
    t('review/skinConcern'),
  );
  // Images and videos become one list, so a review with either of them gets the media block, and
  // one with neither leaves no gap.
  const entries = mergeReviewUploadFiles(item.images, item.video);
  // Can come out empty, for example when the product has no options; the chip is then left out.
  const option = getCurrentOption(options, chasu);

  // Parts without content are skipped. The `!!` before the hashtag count matters: a bare 0 would
  // be rendered as text outside a `Text`, which React Native doesn't accept. In the writer's line,
  // `filter(Boolean)` drops an empty half before joining, so 'Dry' alone shows without a separator
  // and 'Dry' with 'Sensitive' shows as 'Dry ・ Sensitive'. The star row has a label of its own
  // with the points in words, since the picture says nothing to a screen reader.
  return (
    <View role="article" style={styles.review}>
      <View style={[styles.line, styles.writer]}>
        <ReviewWriter review={item}>
          {skin.showUserSkinType && (
            <Text numberOfLines={1} style={styles.aside}>
              {[skin.userSkinType, skin.skinTypeDescription].filter(Boolean).join(' ・ ')}
            </Text>
          )}
        </ReviewWriter>
        <ReviewMenuButton
          review={item}
          isEndedConvert={conversion.isEndedConvert}
          onPress={onClickMenu}
          style={styles.end}
        />
      </View>
      {entries.length > 0 && (
        <ReviewMedia
          {...conversion}
          reviewId={item.id}
          entries={entries}
          isFocusVideoItem={isFocused}
          onClickVideo={onClickVideo}
        />
      )}
      <View style={styles.body}>
        {showProductReviewTag(item.orderId)}
        {option && <ReviewOptionChip shopId={shopId} goodsNo={goodsNo} chasu={chasu} option={option} />}
        <ReviewHeadline style={styles.text}>{item.comment}</ReviewHeadline>
        <ReadMoreText owner={item.id} numberOfLines={3} style={styles.text}>
          <ParsedText parse={getPropsForParsedText()}>{item.text.trim()}</ParsedText>
        </ReadMoreText>
        <View style={styles.evaluations}>
          <View role="img" aria-label={t('review/stars', item.point)}>
            <ReviewEvaluationItem
              title={t('reviewPoint')}
              description={item.point}
              itemImages={images.ic_28_star_yellow}
              imageStyle={styles.star}
            />
          </View>
          {votesOf({ scoreName, scores: item.scores }).map(({ name, vote }) => (
            <ReviewEvaluationItem key={name} title={name} description={vote} />
          ))}
        </View>
        {item.reviewer === TREND_REVIEW_TYPE && <TrendReviewText />}
        {!!item.hashtags?.length && (
          <ReviewTags
            hashTags={item.hashtags}
            customContainerStyle={styles.tag}
            customTextStyle={c.gray_700}
          />
        )}
        <View style={styles.line}>
          <Like liked={like.likeSelect} likeCount={like.likeCount} onPress={like.likeToggle} />
          <Text style={styles.aside}>{t('review/like')}</Text>
          <Text style={[styles.aside, styles.end]}>
            {reviewDescriptionText(item.orderId, reviewDate(item.updateAt), t('cosmetics/review/bought'))}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * `end` pushes its element to the far side of a row through an automatic left margin, for the menu
 * button at the top and the date at the bottom. The side padding sits on `writer` and `body` and
 * not on `review`, so the media between them can use the card's full width.
 */
const styles = StyleSheet.create({
  review: {
    gap: unit2x(12),
    paddingVertical: unit2x(18),
    borderBottomWidth: unit2x(6),
    borderBottomColor: color.gray_10,
  },
  writer: { paddingHorizontal: unit2x(15) },
  body: { gap: unit2x(10), paddingHorizontal: unit2x(15) },
  line: { flexDirection: 'row', alignItems: 'center', gap: unit2x(8) },
  evaluations: { gap: unit2x(2) },
  star: { width: unit2x(12), height: unit2x(12), marginRight: unit2x(3) },
  end: { marginLeft: 'auto' },
  aside: { ...font.baseR24, color: color.gray_400 },
  text: { ...font.baseR26, ...line2x(20), letterSpacing: -0.2, color: color.gray_850 },
  tag: {
    height: unit2x(24),
    paddingHorizontal: unit2x(7),
    borderRadius: unit2x(2),
    borderWidth: 0,
    backgroundColor: color.gray_50,
  },
});
