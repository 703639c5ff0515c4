/*
 * Loads a question review and leads the writer through it in steps. `useAnswers` holds the
 * selections, the option and the submission, while `useSteps` decides from the completed answers
 * which blocks are shown. Satisfaction comes first, then the tags, then the evaluation,
 * recommendation and submit button. A press in a block changes the selections, which come back
 * down to the blocks and may bring up the next step. Two things stand over the page: the option
 * sheet, and a popup that asks for a beauty profile.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, type ComponentProps, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { NavigationTitleCenter } from '@/components/Header';
import { Page, Waiting } from '@/components/Page';
import { CommonCustomPopUp } from '@/components/Popup/CommonCustomPopUp';
import type { ScreenProps } from '@/components/screens';
import type { SheetHandle } from '@/components/Sheet';
import { useAppSelector } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import app from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { color, font, unit2x } from '@/theme';
import { useReviewGuard } from '../input/alerts';
import { useReviewCategorySource } from '../input/useReviewCategorySource';
import { cardPage, ReviewBoxContainer, WideButton } from '../parts/cards';
import { Entrance } from '../parts/Entrance';
import { ReviewIntroduction } from '../parts/introductions';
import { MediaReviewPointGuide } from '../parts/MediaReviewPointGuide';
import { ReviewInputCosmetic } from '../parts/ReviewInputCosmetic';
import { ReviewOption } from '../parts/ReviewOption';
import { SendingCover } from '../parts/ReviewUploadView';
import { EvaluateQuestions, RecommendQuestion, SatisfactionQuestions, TagQuestions } from './blocks';
import { onCheckCompletedRequiredAnswer } from './questions';
import { useAnswers } from './useAnswers';
import {
  useMultipleChoiceReview,
  type QuestionReviewInfo,
  type QuestionReviewParams,
} from './useMultipleChoiceReview';
import { useSteps } from './useSteps';

/**
 * Mounts the questionnaire only once there is data, so the hooks in there can count on `info` from
 * their first render.
 */
export default function MultipleChoiceReview({ route: { params } }: ScreenProps<'MultipleChoiceReview'>) {
  const screen = useScreen();
  const { data, hasFailed, retry } = useMultipleChoiceReview(params);
  // Runs when the failure sets in, not on each render. The alert is held back if the screen isn't
  // shown, so that it doesn't appear over another one and send the person back from there. The
  // waiting page still offers a retry.
  useEffect(() => {
    if (hasFailed && screen.isShown()) oneButtonAlert(t('error'), '', t('ok'), () => screen.goBack());
  }, [hasFailed, screen]);

  if (data) return <Questionnaire info={data} params={params} />;
  return (
    <Page title={t('questionReview/title')} showHeaderBottom={false}>
      <Waiting error={hasFailed} onRetry={retry} />
    </Page>
  );
}

function Questionnaire({ info, params }: { info: QuestionReviewInfo; params: QuestionReviewParams }) {
  const { questions, optionList } = info;
  const navigation = useNavigation();
  const screen = useScreen();
  // Hides the profile popup while the profile screen lies on top. If the person returns without
  // having saved a profile, the popup is there again.
  const isFocused = useIsFocused();
  const { selections, handleClickAnswer, ...review } = useAnswers(info, params);
  const { reviewNoticeText } = useReviewCategorySource(params.goodsCategoryId);
  // Bound to the submission, like the cover at the end of the page, so both begin and end with it.
  useReviewGuard(review.isSubmitting);
  // Read from the store, so saving a profile on the other screen takes the popup away and lets the
  // option sheet open.
  const completedUserProfile = useAppSelector(({ auth }) => auth.savedProfile === 'Y');
  const openProfile = useDebouncedPress(() => app.push('BeautyProfile', { showIntro: false }));

  const hasOptions = optionList.length > 0;
  // True only if there is something to choose from. With an empty `optionList` the steps don't
  // wait for an option.
  const lacksOption = hasOptions && !review.currentCosmeticOption;
  const isSatisfied = onCheckCompletedRequiredAnswer(questions.satisfactionQuestion, selections);
  // The first condition needs both the satisfaction answers and an option where there are any; the
  // second needs the required tag answers. `list` is the ref of the scroll view, and `measure`
  // receives the layout of each later block.
  const { list, ...steps } = useSteps(
    isSatisfied && !lacksOption,
    onCheckCompletedRequiredAnswer(questions.tagQuestion, selections),
  );

  const optionSheet = useRef<SheetHandle>(null);
  const handleOpenOptionPopup = () => optionSheet.current?.open();
  // Asks for the option on arrival, but not before there is a profile, since the sheet and the
  // profile popup would otherwise stand over the page together.
  useEffect(() => {
    if (hasOptions && completedUserProfile) optionSheet.current?.open();
  }, [hasOptions, completedUserProfile]);
  // Asks again if the sheet was closed without a choice: once the satisfaction answers are
  // complete, the missing option is all that holds back the next step. It fires on a change of
  // these values, so closing the sheet once more doesn't reopen it at once; the link beside the
  // cosmetic does.
  useEffect(() => {
    if (isSatisfied && lacksOption && completedUserProfile) optionSheet.current?.open();
  }, [isSatisfied, lacksOption, completedUserProfile]);

  return (
    <View style={cardPage.screen}>
      <NavigationTitleCenter
        navigation={navigation}
        title={t('questionReview/title')}
        showHeaderBottom={false}
      />
      <ScrollView ref={list} showsVerticalScrollIndicator={false} contentContainerStyle={cardPage.content}>
        <Entrance>
          <ReviewIntroduction />
          <ReviewCosmeticsAndQuestions
            goods={info.goods}
            currentCosmeticOption={review.currentCosmeticOption}
            showOptionSelect={hasOptions}
            onClickChangeOption={handleOpenOptionPopup}
          >
            <SatisfactionQuestions
              questions={questions.satisfactionQuestion}
              selections={selections}
              onClickQuestion={(question, value, position) => {
                // The steps learn the position of the pressed question before the answer is handed
                // on. Both calls are needed: one follows the writer's progress, the other records
                // the answer.
                steps.followSatisfaction(position);
                handleClickAnswer(question, value);
              }}
            />
          </ReviewCosmeticsAndQuestions>
        </Entrance>
        {steps.shows('tagQuestion') && questions.tagQuestion.length > 0 && (
          <View onLayout={(event) => steps.measure('tagQuestion', event)}>
            <TagQuestions
              questions={questions.tagQuestion}
              selections={selections}
              onClickQuestion={(question, value, position) => {
                // The same pair as for satisfaction, here for the tags. The evaluation block
                // reports answers alone, and the recommendation goes through `recommend` instead
                // of `handleClickAnswer`.
                steps.followTag(position);
                handleClickAnswer(question, value);
              }}
            />
          </View>
        )}
        {steps.shows('reviewTag') && (
          <View style={cardPage.stack} onLayout={(event) => steps.measure('reviewTag', event)}>
            {questions.evaluateQuestion.length > 0 && (
              <EvaluateQuestions
                questions={questions.evaluateQuestion}
                selections={selections}
                onClickQuestion={handleClickAnswer}
              />
            )}
            {questions.recommendationQuestion.length > 0 && (
              <RecommendQuestion
                questions={questions.recommendationQuestion}
                selections={selections}
                onClickQuestion={review.recommend}
              />
            )}
            <WideButton
              title={t('questionReview/submit/button/title')}
              isEnabled={review.isPossibleSubmit}
              onPress={review.handleClickSubmit}
            />
            <MediaReviewPointGuide guide={reviewNoticeText?.questionReview} />
          </View>
        )}
      </ScrollView>

      <ReviewOption
        isQuestionReview
        ref={optionSheet}
        subject={info}
        completedOptions={info.meta.myQuestions}
        selectedOptionIndex={review.selectedOptionId}
        onClickOption={review.handleClickOption}
      />
      <CommonCustomPopUp
        isVisible={!completedUserProfile && isFocused}
        mainTitle="review/input/alert/title"
        colorButtonText="review/input/alert/button/title"
        bottomButtonText="review/input/alert/button/cancel"
        onClickColorButton={openProfile}
        onClickTextButton={() => screen.goBack()}
      />
      {review.isSubmitting && <SendingCover />}
    </View>
  );
}

/**
 * Puts the cosmetic and the questions given as children into one card. Everything but the children
 * is passed to `ReviewInputCosmetic`.
 */
const ReviewCosmeticsAndQuestions = ({
  children,
  ...cosmetic
}: ComponentProps<typeof ReviewInputCosmetic> & { children: ReactNode }) => (
  <ReviewBoxContainer title={t('questionReview/satisfaction/title')} style={styles.withLegend}>
    <Text style={styles.legend}>{t('questionReview/required')}</Text>
    <ReviewInputCosmetic {...cosmetic} />
    {children}
  </ReviewBoxContainer>
);

/**
 * The legend is positioned absolutely and takes up no room, so the card's top padding is raised
 * from 20 to 34 units. With the legend at 14, that leaves 20 units for it above the content.
 */
const styles = StyleSheet.create({
  withLegend: { paddingTop: unit2x(34), paddingBottom: unit2x(30) },
  legend: {
    ...font.baseR22,
    position: 'absolute',
    top: unit2x(14),
    right: unit2x(18),
    color: color.primary_pink,
  },
});
