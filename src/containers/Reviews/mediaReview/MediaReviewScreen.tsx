/*
 * Shows the page on which a media review is written. The cosmetic is loaded first and the form is
 * mounted once it is there, because the draft takes its starting option from it. Stars, option,
 * texts and files live in useMediaReview, the tips come from the category source, and refs drive
 * the scrolling and the two sheets. Giving stars leads on to the option sheet or down to the input
 * card; the send button hands over to the hook.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { NavigationTitleCenter } from '@/components/Header';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { useOnce } from '@/store/hooks/useOnce';
import app from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { useReviewGuard } from '../input/alerts';
import type { ReviewSubject } from '../input/goods';
import { countLetters } from '../input/rules';
import { getReviewGuide, useReviewCategorySource } from '../input/useReviewCategorySource';
import { useReviewInputGoods, type WriterParams } from '../input/useReviewInputGoods';
import { cardPage, WideButton } from '../parts/cards';
import { Entrance } from '../parts/Entrance';
import { MediaReviewIntroduction } from '../parts/introductions';
import { MediaReviewNoticeContents } from '../parts/MediaReviewNoticeContents';
import { MediaReviewPointGuide } from '../parts/MediaReviewPointGuide';
import { ReviewInputCosmetic } from '../parts/ReviewInputCosmetic';
import { ReviewOption } from '../parts/ReviewOption';
import { ReviewTextBox } from '../parts/ReviewTextBox';
import { ReviewUploadView } from '../parts/ReviewUploadView';
import { hasUploadImage, hasUploadVideo } from '../upload/files';
import { MediaReviewUploadErrorPopup } from './MediaReviewUploadErrorPopup';
import {
  MediaReviewEvaluation,
  MediaReviewInputStatus,
  MediaReviewKeyboardAnimation,
  MediaReviewPointText,
  MediaReviewUploadAndInput,
} from './sections';
import { useMediaReview } from './useMediaReview';

export default function MediaReview({ route: { params } }: ScreenProps<'MediaReview'>) {
  const { data, hasFailed, retry } = useReviewInputGoods(params);
  // Asked before hasFailed, so the form stays mounted for as long as there is data, and with it
  // what was typed.
  if (data) return <Writer subject={data} params={params} />;
  return (
    <Page title={t('rozozaReview/inputPageTitle')}>
      <Waiting error={hasFailed} onRetry={retry} />
    </Page>
  );
}

/**
 * Needs a loaded subject when it mounts: the chosen option is seeded from it through useState, so
 * a different subject handed in later would not change that choice.
 */
function Writer({ subject, params }: { subject: ReviewSubject; params: WriterParams }) {
  const { goods } = subject;
  const navigation = useNavigation();
  const { draft, media, ...review } = useMediaReview(subject, params);
  // Until the tips arrive this is the empty resource. Its empty image list would make the notice
  // drop the picture row, so the page passes undefined instead while areTipsComing is true, and
  // the row keeps its room.
  const {
    reviewNoticeText,
    reviewCategoryResource: tips,
    isLoading: areTipsComing,
  } = useReviewCategorySource(goods.goodsCateId);
  // The other two arguments keep their defaults: the guard is told that there are entries even on
  // an untouched form, and staying is the first button.
  useReviewGuard(review.isSubmitting);
  const { runOnce } = useOnce();
  const list = useRef<ScrollView>(null);
  // The y of the stack below the rating card, written by its onLayout. As a ref it causes no new
  // render, and it is read at the moment of scrolling, so a card above that changes its height is
  // accounted for.
  const inputTop = useRef(0);
  const optionSheet = useRef<SheetHandle>(null);
  const noticeSheet = useRef<SheetHandle>(null);
  const { point, text, lacksOption } = draft.input;
  const isPurchase = Boolean(params.shopReviewInfo);

  /** Once only: who comes back to change the stars is left in peace. */
  const onNextItemPlayMotion = () =>
    runOnce('advance', () => list.current?.scrollTo({ y: inputTop.current }));

  // Stores the stars, then leads the writer on. With 4 stars and an option still to choose, the
  // sheet opens and the scroll is left to the choice made there; with an option chosen, or a
  // cosmetic without options, the page scrolls at once. Changing the stars later doesn't scroll
  // again, but does open the sheet for as long as the option is lacking.
  function handleChangeRating(score: number) {
    draft.setPoint(score);
    runOnce('Review_rate_star', () =>
      logEvent('Review_rate_star', {
        goods_id: `${goods.shopId}${goods.goodsNo}`,
        place: 'inside review',
        goods_name: goods.name,
      }),
    );
    // A score of 0 has been stored by now, so the rating rule refuses the review again, but there
    // is no reason to lead the writer on.
    if (score === 0) return;
    if (lacksOption) optionSheet.current?.open();
    else onNextItemPlayMotion();
  }

  return (
    <View style={cardPage.screen}>
      <NavigationTitleCenter navigation={navigation} title={t('rozozaReview/inputPageTitle')} />
      <ScrollView
        ref={list}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={cardPage.content}
      >
        <Entrance>
          <MediaReviewIntroduction />
          <MediaReviewEvaluation onChangeRating={handleChangeRating}>
            <ReviewInputCosmetic
              goods={goods}
              currentCosmeticOption={draft.currentCosmeticOption}
              showOptionSelect={draft.showOptionSelect}
              onClickChangeOption={() => optionSheet.current?.open()}
            />
          </MediaReviewEvaluation>
          <View
            style={cardPage.stack}
            onLayout={({ nativeEvent }) => (inputTop.current = nativeEvent.layout.y)}
          >
            <MediaReviewUploadAndInput
              selectFiles={media.uploadFiles}
              tipImages={areTipsComing ? undefined : tips.images}
              tipDescription={tips.guideText}
              onClickUploadFile={media.pick}
              onClickDeleteFile={media.handleClickDeleteUploadFiles}
              onClickNoticeButton={() => noticeSheet.current?.open()}
            >
              <MediaReviewInputStatus
                reviewText={text}
                hasPhoto={hasUploadImage(media.uploadFiles)}
                hasVideo={hasUploadVideo(media.uploadFiles)}
              />
              <TextInput
                aria-label={t('reviewInput/shortText')}
                placeholder={t('mediaReviewInput/shortText/title')}
                placeholderTextColor={color.placeholderDefaultColor}
                maxLength={20}
                value={review.shortReview}
                onChangeText={review.setShortReview}
                style={styles.shortReview}
              />
              <ReviewTextBox
                grows
                value={text}
                count={countLetters(text)}
                placeholder={t('mediaReviewInput/reviewText/placeholder')}
                onChangeText={draft.setText}
              />
              {!params.trialId && <MediaReviewPointText isShoppingReview={isPurchase} />}
            </MediaReviewUploadAndInput>
            <WideButton
              title={t('mediaReviewInput/reviewSubmit/button')}
              onPress={review.handleClickReviewSubmit}
            />
            <MediaReviewPointGuide
              guide={getReviewGuide(reviewNoticeText, Boolean(params.trialId), isPurchase)}
            />
          </View>
        </Entrance>
      </ScrollView>

      <ReviewOption
        ref={optionSheet}
        subject={subject}
        completedOptions={draft.completedOptions}
        selectedOptionIndex={draft.selectedOptionIndex}
        onClickOption={(chasu) => {
          // currentCosmeticOption and lacksOption are worked out from this id, so they follow with
          // the next render.
          draft.onSelectedOption(chasu);
          // An option can be chosen before the stars. The page then stays at the rating, and
          // handleChangeRating does the scrolling once stars are given. Both ways use the same
          // 'advance' key, so the first to come uses it up.
          if (point > 0) onNextItemPlayMotion();
        }}
      />
      <CustomModalize ref={noticeSheet} aria-label={t('reviewInput/photoGuide')}>
        <MediaReviewNoticeContents onCloseModal={() => noticeSheet.current?.close()} />
      </CustomModalize>
      <MediaReviewUploadErrorPopup
        isVisible={review.hasFailed}
        onClosePopup={() => review.setFailed(false)}
        onClickGoToQuestion={() => {
          // The flag lives with this page and not in the popup. Without the reset the popup would
          // still be asked to show after the question page is pushed.
          review.setFailed(false);
          app.push('Question', {});
        }}
      />
      {review.isSubmitting && <ReviewUploadView />}
      <MediaReviewKeyboardAnimation noticeContents={tips.keyboardText} />
    </View>
  );
}

const styles = StyleSheet.create({
  shortReview: {
    ...font.baseR28,
    height: unit2x(44),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(5),
    borderWidth: 1,
    borderColor: color.gray_100,
    color: color.black3,
  },
});
