/*
 * Offers the ways to review a cosmetic and sends the person to the matching writing page. Whether
 * a button can still be pressed depends on all the options together, while the page it opens is
 * told about the chosen option alone. Each choice pushes its page first and then calls `onChosen`,
 * so the parent can put the chooser away.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/Pictures/Icon';
import { RichText } from '@/components/RichText';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { debounceShortTime } from '@/store/utils/debounce';
import { bg, bottomSpace, c, color, font, layout, unit2x } from '@/theme';
import { reviewCompletion } from '../model/options';
import type { Detail } from '../page/useNewCosmetics';

/** The kinds of review that can be written of a cosmetic. */
export function ReviewChooser({
  detail,
  option,
  onChosen,
}: {
  detail: Detail;
  /**
   * The option the review will be about; both writing pages receive it.
   */
  option: number;
  onChosen: () => void;
}) {
  const screen = useScreen();
  const { cosmetics, options, reviewMeta } = detail;
  const { shopId, goodsNo } = cosmetics;
  // Without this flag on the cosmetic, the media review is the sole choice.
  const isShowQuestionReviewButton = detail.cosmeticOptionStates.isQuestionReview;
  // Holds two levels of completion: `isCompleted...` goes to the writing page for this option,
  // `isAllCompleted...` greys out the button. A person who has reviewed this option but not
  // another can therefore still press it.
  const done = reviewCompletion(option, options, reviewMeta);

  function writeAnswers() {
    navigation.push('MultipleChoiceReview', {
      shopId,
      goodsNo,
      option,
      goodsCategoryId: cosmetics.goodsCateId ?? 0,
      isCompletedOption: done.isCompletedQuestionReview,
    });
    onChosen();
  }
  function writeWithMedia() {
    navigation.push('MediaReview', {
      shopId,
      goodsNo,
      option,
      isCompletedOption: done.isCompletedMediaReview,
      // Handed to the media page to call later. It replaces the screen this chooser was opened on,
      // through `screen` and not the global navigation, with the same cosmetic on its review tab,
      // newest first, at the option the writer ended up with.
      replacePage: (selectedOpt) =>
        screen.replace('CosmeticsDetail', {
          shopId,
          goodsNo,
          selectedOpt,
          cosmeticTab: 'rozozaReview',
          reviewSortType: 'new',
        }),
    });
    onChosen();
  }

  return (
    <View style={styles.chooser}>
      {isShowQuestionReviewButton && (
        <ReviewButton
          {...rowOf('question', done.isAllCompletedQuestionReview)}
          onClickReviewButton={writeAnswers}
        />
      )}
      <ReviewButton
        {...rowOf('media', done.isAllCompletedMediaReview)}
        onClickReviewButton={writeWithMedia}
      />
    </View>
  );
}

/**
 * The grey variants are named by adding `_gray`, so an icon listed here needs one too. For
 * example, `rowOf('media', true)` gives `ic_24_photo_gray`, the text key
 * `reviewWriteButton/media/title/completed` and no extra text.
 */
const ICONS = { question: 'ic_24_select', media: 'ic_24_photo' } as const;

/** A kind is completed when every option has such a review. */
const rowOf = (kind: keyof typeof ICONS, isCompleted: boolean) => ({
  isCompleted,
  buttonIcon: isCompleted ? (`${ICONS[kind]}_gray` as const) : ICONS[kind],
  buttonText: t(`reviewWriteButton/${kind}/title${isCompleted ? '/completed' : ''}`),
  extraText: isCompleted ? '' : t(`reviewWriteButton/${kind}/point`),
});

/**
 * Derived from `rowOf`, so the two can't drift apart when a field is added.
 */
type ReviewButtonProps = ReturnType<typeof rowOf> & { onClickReviewButton: () => void };

/**
 * A completed kind stays visible, greyed and disabled, so the person sees that it is done.
 */
function ReviewButton({
  isCompleted,
  buttonIcon,
  buttonText,
  extraText,
  onClickReviewButton,
}: ReviewButtonProps) {
  // Guards against a double tap pushing the writing page twice. The wrapper in `onPress` keeps the
  // press event from being passed on as an argument.
  const press = useDebouncedPress(onClickReviewButton, debounceShortTime());
  return (
    <Pressable
      role="button"
      disabled={isCompleted}
      onPress={() => press()}
      style={[styles.button, isCompleted && bg.gray_10]}
    >
      <View style={[styles.icon, layout.center]}>
        <Icon name={buttonIcon} size={24} />
      </View>
      <RichText text={buttonText} style={[font.baseB30, isCompleted ? styles.done : c.gray_850]} />
      {!!extraText && <Text style={styles.point}>{extraText}</Text>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chooser: {
    gap: unit2x(10),
    paddingTop: unit2x(30),
    paddingHorizontal: unit2x(15),
    paddingBottom: unit2x(20) + bottomSpace,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    height: unit2x(60),
    paddingLeft: unit2x(4),
    borderRadius: unit2x(5),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  icon: { width: unit2x(52), height: unit2x(52) },
  done: { color: 'rgba(0,0,0,0.4)' },
  point: { ...font.baseB28, color: color.primary_pink, marginLeft: unit2x(8) },
});
