/*
 * Shows the rating block above the reviews, with its statistics and a button to write a review or
 * see one's own, and also the invitation for a cosmetic without reviews. Rating keeps whether it
 * is open and makes one press handler, which it hands to the open or the closed form. The open
 * form depends on how far the reading of the rating has come, while the closed form needs no
 * rating.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/Pictures/Icon';
import { TooltipTweenCountView } from '@/components/Tooltip';
import type { GoodsKey } from '@/entities/cosmetic/options/rules';
import type { ReviewMeta } from '@/entities/review/record';
import { ReviewStatistics } from '@/entities/review/ReviewStatistics';
import { gotoReviewInput } from '@/shared/links/helpers';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import app from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { RatingRetry } from '../reviews/RatingRetry';

interface RatingProps extends GoodsKey {
  /**
   * Undefined means not read yet and holds a place open; null means read without a result.
   */
  reviewMeta?: ReviewMeta | null;
  /** Given when the rating could not be read. */
  onRetry?: () => void;
  optionId: number;
  /**
   * Also picks the height of the placeholder: 114 with statistics, 44 for the button alone.
   */
  showStatistics: boolean;
  /** False leads to the person's own reviews instead. */
  showWrite: boolean;
  initialOpen?: boolean;
  /**
   * Passed to the review page as its onFinish, and so used only on the writing path.
   */
  onFinishReview: (option: number) => void;
}

/** The cosmetic's rating, and the way to add one's own. */
export function Rating({
  shopId,
  goodsNo,
  optionId,
  reviewMeta,
  showWrite,
  initialOpen = false,
  ...props
}: RatingProps) {
  // Only the first render looks at initialOpen. Nothing sets this back to false, so an opened
  // block stays open while it is mounted.
  const [isOpen, setOpen] = useState(initialOpen);
  // Writing pushes a new page with the present option, while one's own reviews are reached by
  // navigate.
  const press = useDebouncedPress(() => {
    if (showWrite)
      app.push('MediaReview', { shopId, goodsNo, option: optionId, onFinish: props.onFinishReview });
    else app.navigate('ReviewListPage', { shopId, goodsId: goodsNo, idx: 1 });
  });
  // The wrapper keeps the press event from reaching the debounced function as an argument.
  const entry = { showWrite, onPress: () => press() };

  // The tooltip needs all three: an open block, a rating that was read, and a button that leads to
  // writing. It would otherwise point at a button that says something else, or at none.
  return (
    <View style={styles.block}>
      {isOpen ? (
        <RatingOpened
          {...entry}
          reviewMeta={reviewMeta}
          onRetry={props.onRetry}
          showStatistics={props.showStatistics}
        />
      ) : (
        <RatingClosed {...entry} onOpen={() => setOpen(true)} />
      )}
      {isOpen && !!reviewMeta && showWrite && (
        <TooltipTweenCountView
          name="reviewTab_write_tooltip"
          limitShowCount={2}
          blink={false}
          style={styles.hint}
        >
          <Icon name="review_tooltip_center" label={t('cosmetics/hint/review')} size={[95, 30]} />
        </TooltipTweenCountView>
      )}
    </View>
  );
}

type Entry = Pick<RatingProps, 'showWrite'> & { onPress: () => void };

const OWN_REVIEWS = 'rozozaReview/allSubmitReviewButtonTitle';

const RatingOpened = ({
  reviewMeta,
  onRetry,
  showStatistics,
  showWrite,
  onPress,
}: Entry & Pick<RatingProps, 'reviewMeta' | 'onRetry' | 'showStatistics'>) => {
  // The filters and reviews below it stand in their place before it comes.
  if (reviewMeta === undefined && !onRetry)
    return <View style={showStatistics ? styles.coming : styles.comingButton} />;
  // Null without onRetry draws nothing. Null or undefined with onRetry draws the retry and still
  // the button, so a failed rating does not stop anyone from writing. If both a rating and onRetry
  // are given, the rating wins and no retry is shown.
  return (
    (reviewMeta || onRetry) && (
      <>
        {showStatistics && reviewMeta && <ReviewStatistics reviewMeta={reviewMeta} />}
        {!reviewMeta && onRetry && <RatingRetry isDark onPress={onRetry} />}
        <View style={styleShared.box}>
          <Pressable role="button" onPress={onPress} style={styleShared.button}>
            <Text style={styles.label}>
              {t(showWrite ? 'CosmeticsDetail/Rating/openWrite' : OWN_REVIEWS)}
            </Text>
          </Pressable>
        </View>
      </>
    )
  );
};

/**
 * The first button only opens the block; the second does the same as the button of the open form.
 */
const RatingClosed = ({ showWrite, onPress, onOpen }: Entry & { onOpen: () => void }) => (
  <View style={styleShared.box}>
    <Pressable role="button" onPress={onOpen} style={styleShared.button}>
      <Text style={styles.label}>{t('CosmeticsDetail/Rating/openButton')}</Text>
      <Icon name="ic_8_expand_more_dark" size={8} />
    </Pressable>
    <Pressable role="button" onPress={onPress} style={styleShared.button}>
      <Text style={styles.label}>{t(showWrite ? 'CosmeticsDetail/Rating/writeReview' : OWN_REVIEWS)}</Text>
    </Pressable>
  </View>
);

/** A cosmetic that nobody has reviewed. */
export function EmptyView({ shopId, goodsNo }: GoodsKey) {
  const navigation = useNavigation();
  // No option has been chosen at this point, so 0 is sent.
  const write = useDebouncedPress(() => gotoReviewInput({ shopId, goodsNo, option: 0 }, navigation));
  return (
    <View style={styles.empty}>
      <Text style={styles.title}>{t('CosmeticsDetail/Review/EmtpyTitle')}</Text>
      <Pressable role="button" onPress={() => write()} style={styles.invitation}>
        <Icon name="icon_empty_review_black" size={[308, 96]} resizeMode="contain" />
        <View style={[styles.outlined, layout.center]}>
          <Text style={styles.label}>{t('CosmeticsDetail/Review/emptyWriteReview')}</Text>
        </View>
      </Pressable>
    </View>
  );
}

const styleShared = StyleSheet.create({
  box: { flexDirection: 'row', height: unit2x(44), borderRadius: unit2x(8), backgroundColor: color.gray_800 },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: unit2x(4) },
});

/**
 * comingButton is as high as the shared box, 44, so the button takes the placeholder's room
 * without moving what is below.
 */
const styles = StyleSheet.create({
  block: {
    gap: unit2x(10),
    paddingTop: unit2x(15),
    paddingHorizontal: unit2x(15),
    paddingBottom: unit2x(20),
    borderBottomWidth: unit2x(12),
    borderBottomColor: color.gray_900,
  },
  coming: { height: unit2x(114) },
  comingButton: { height: unit2x(44) },
  label: { ...font.baseB28, color: color.white },
  hint: { position: 'absolute', left: unit2x(133), bottom: unit2x(-15) },
  empty: { alignItems: 'center', gap: unit2x(15), paddingTop: unit2x(50) },
  title: { ...font.baseM30, ...line2x(22), color: color.white, textAlign: 'center' },
  invitation: { alignItems: 'center', gap: unit2x(30) },
  outlined: {
    width: unit2x(140),
    height: unit2x(44),
    borderRadius: unit2x(22),
    borderWidth: 1,
    borderColor: color.white,
  },
});
