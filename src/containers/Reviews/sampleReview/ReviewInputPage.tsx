/*
 * Shows the full review form for one cosmetic, with a waiting view until its data is there.
 * `ReviewInputPage` loads the subject and mounts `Writer` only once it exists. `Writer` takes
 * state and actions from `useSampleReview` and spreads them over the sections, while it owns the
 * scroll view, the two sheets and the anchors. Those anchors link the two sides: the form
 * registers them by name, and the hook asks for a scroll to the one belonging to a failed check.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { ContentAnchor, HomeAnchorHandler } from '@/components/Scroll/anchors';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { t } from '@/store/texts';
import { layout, unit2x } from '@/theme';
import { useReviewGuard } from '../input/alerts';
import type { ReviewSubject } from '../input/goods';
import { ANCHOR_POSITION, countLetters } from '../input/rules';
import { useReviewInputGoods } from '../input/useReviewInputGoods';
import { CloseHeader } from '../parts/CloseHeader';
import { ReviewOption } from '../parts/ReviewOption';
import { ReviewTextBox } from '../parts/ReviewTextBox';
import { ReviewUploadView } from '../parts/ReviewUploadView';
import { RozozaReviewDoneBar } from '../parts/RozozaReviewDoneBar';
import { SubmitButton } from '../parts/SubmitButton';
import { ImageUploader } from './ImageUploader';
import { Comment, DetailVotes, Head, PointGuide, ReviewTags, TotalVote } from './sections';
import { useSampleReview, type SampleReviewParams } from './useSampleReview';

/**
 * Loading stays in this component so that the hooks in `Writer` can count on a subject; hooks
 * cannot be skipped by a condition within one component.
 */
export default function ReviewInputPage({ route: { params } }: ScreenProps<'ReviewInputPage'>) {
  const { data, hasFailed, retry } = useReviewInputGoods(params);
  // Data wins over a failure flag, so a form on screen is not replaced by the error view while
  // data remains. Were the data to go away, `Writer` would unmount and the user's input held in
  // its state would be lost.
  if (data) return <Writer subject={data} params={params} />;
  return (
    <View style={layout.safeArea}>
      <CloseHeader title={t('rozozaReview/inputPageTitle')} />
      <Waiting error={hasFailed} onRetry={retry} />
    </View>
  );
}

/**
 * `subject` must be complete at the first render, because `useSampleReview` sizes its scores from
 * it once.
 */
function Writer({ subject, params }: { subject: ReviewSubject; params: SampleReviewParams }) {
  const list = useRef<ScrollView>(null);
  // Both sheets are opened through their handles, so opening one changes no state in this
  // component.
  const optionSheet = useRef<SheetHandle>(null);
  const guideSheet = useRef<SheetHandle>(null);
  // The initializer runs once, which keeps a single handler for the life of the form. A new one on
  // each render would lose the positions registered earlier.
  const [anchors] = useState(() => new HomeAnchorHandler());
  // `list.current` is read at the time of the call, as the ref is still null during the first
  // render.
  const scrollToAnchor = (name: string) => anchors.scrollToAnchor(name, list.current, 'scrollView');
  // `draft` holds the option, point and text; `review` keeps the rest, already grouped as `votes`,
  // `tags` and `media` to match the props of the sections.
  const { draft, ...review } = useSampleReview(subject, params, scrollToAnchor);
  useReviewGuard(review.isSubmitting);
  // Each marker stands directly before its section, so scrolling to its name brings that section's
  // top into view. The hash tag marker is drawn even when the goods have no tags and the section
  // is left out.
  const anchor = (name: string) => <ContentAnchor keyName={name} onAnchor={anchors.register} />;
  const { text } = draft.input;

  return (
    <View style={layout.safeArea}>
      <CloseHeader title={t('rozozaReview/inputPageTitle')} />
      <ScrollView
        ref={list}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {anchor(ANCHOR_POSITION.OPTION_ANCHOR)}
        <Head
          goods={subject.goods}
          option={draft.currentCosmeticOption}
          isClickableOption={draft.showOptionSelect}
          onClickSelectOption={() => optionSheet.current?.open()}
        />
        {anchor(ANCHOR_POSITION.POINT_ANCHOR)}
        <TotalVote onClickVote={draft.setPoint} />
        {anchor(ANCHOR_POSITION.DETAIL_VOTE_ANCHOR)}
        <DetailVotes {...review.votes} />
        {anchor(ANCHOR_POSITION.HASH_TAG_ANCHOR)}
        {review.tags.tags.length > 0 && <ReviewTags {...review.tags} />}
        {anchor(ANCHOR_POSITION.COMMENT_ANCHOR)}
        <Comment isShowPointGuide={!params.trialId} onClickPointGuide={() => guideSheet.current?.open()}>
          <ReviewTextBox
            value={text}
            count={countLetters(text)}
            placeholder={t('rozozaReview/inputPageTextPlaceholder')}
            onChangeText={draft.setText}
            onFocus={() => scrollToAnchor(ANCHOR_POSITION.COMMENT_ANCHOR)}
          />
        </Comment>
        <ImageUploader {...review.media} />
      </ScrollView>
      <SubmitButton title={t('completed')} onClick={review.reviewSubmitCheckAlert} />

      <ReviewOption
        ref={optionSheet}
        subject={subject}
        completedOptions={review.completedOptions}
        selectedOptionIndex={draft.selectedOptionIndex}
        onClickOption={draft.onSelectedOption}
      />
      <CustomModalize ref={guideSheet} aria-label={t('review/input/guide/modal/title')}>
        <PointGuide />
      </CustomModalize>
      {review.isSubmitting && <ReviewUploadView />}
      <RozozaReviewDoneBar />
    </View>
  );
}

const styles = StyleSheet.create({ content: { padding: unit2x(15), paddingBottom: unit2x(30) } });
