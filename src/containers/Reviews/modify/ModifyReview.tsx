/*
 * Lets a user rewrite the text of one of their reviews. The options in the route only start the
 * work: the review is read again first, and the form is mounted once that load has given data.
 * Until then a titled page shows the waiting view, or its retry after a failure. From there
 * useModifyReview holds the state, and the form hands its text, count and submit to the text box
 * and the footer button.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { needed } from '@/api/graphql/answer';
import { userReviewDetail } from '@/api/graphql/reviews';
import { LoadingWindow } from '@/components/Loading';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import type { ReviewModifyOptions } from '@/entities/review/menu/modifyOptions';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { color, font, line2x, unit2x } from '@/theme';
import { ReviewInputCosmetic } from '../parts/ReviewInputCosmetic';
import { ReviewTextBox } from '../parts/ReviewTextBox';
import { RozozaReviewDoneBar } from '../parts/RozozaReviewDoneBar';
import { SubmitButton } from '../parts/SubmitButton';
import { useModifyReview } from './useModifyReview';

/** What leads here may be a list that has been open for hours. The server tells nothing of a review that it hides. */
async function readAgain(data: ReviewModifyOptions): Promise<ReviewModifyOptions> {
  // An empty list leaves `stored` undefined, and the options from the route are then used as they
  // are.
  const [stored] = await needed(userReviewDetail(data.shopId, data.goodsNo, data.id));
  // Text, point and scores are the fields that can have gone stale; names, option and trialId stay
  // as the caller gave them.
  return stored ? { ...data, description: stored.text, point: stored.point, scores: stored.scores } : data;
}

export default function ModifyReview({ route }: ScreenProps<'ModifyReview'>) {
  const navigation = useNavigation();
  // A route without params, without data or with an empty id all end as undefined, which holds
  // back the load and makes the effect below go back.
  const data = route.params?.data?.id ? route.params.data : undefined;
  const { data: stored, hasFailed, retry } = useLoad(async () => data && readAgain(data), Boolean(data));
  // Going back is a side effect, so it waits until after the render; that one render draws
  // nothing, because `data &&` yields undefined.
  useEffect(() => {
    if (!data) navigation.goBack();
  }, [data, navigation]);
  // Mounting waits for the load because useModifyReview takes the description as initial state: a
  // form mounted earlier would keep the old text after the fresh one arrived.
  if (stored) return <Form data={stored} />;
  return (
    data && (
      <Page title={t('modifyRozozaReview/title')}>
        <Waiting error={hasFailed} onRetry={retry} />
      </Page>
    )
  );
}

/**
 * Turns the flat review options into the nested shapes that ReviewInputCosmetic takes. The picture
 * name is built from the option number when the flag is 'Y': chasu 3 gives "3.jpg", any other flag
 * gives null.
 */
const ModifyReviewHeader = ({
  shopId,
  goodsNo,
  goodsBrand,
  goodsNm,
  chasu,
  chasuImg,
  colorNm,
  colorImg,
  rgbCd,
}: ReviewModifyOptions) => (
  <ReviewInputCosmetic
    goods={{ shopId, goodsNo, brand: goodsBrand, name: goodsNm }}
    currentCosmeticOption={{
      chasu,
      colorNm,
      colorImg,
      rgbCd,
      goodsChasuImg: chasuImg === 'Y' ? `${chasu}.jpg` : null,
    }}
  />
);

const RenderFooter = ({
  isInvalid,
  onClickFooterButton,
}: {
  isInvalid: boolean;
  /**
   * Receives submit, which checks the text again itself, so the dimming above is not the only
   * thing that keeps a short text back.
   */
  onClickFooterButton: () => void;
}) => (
  <SubmitButton
    title={t('completed')}
    isDimmed={isInvalid}
    style={styles.done}
    onClick={onClickFooterButton}
  />
);

function Form({ data }: { data: ReviewModifyOptions }) {
  const { text, count, change, isInvalid, isBusy, submit } = useModifyReview(data);
  return (
    <Page title={t('modifyRozozaReview/title')}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <ModifyReviewHeader {...data} />
        <View>
          <ReviewTextBox
            value={text}
            count={count}
            placeholder={t('rozozaReview/inputPageTextPlaceholder')}
            onChangeText={change}
          />
          <Text style={styles.note}>{t('modifyRozozaReview/desc')}</Text>
        </View>
      </ScrollView>
      <RenderFooter isInvalid={isInvalid} onClickFooterButton={submit} />
      {isBusy && <LoadingWindow />}
      <RozozaReviewDoneBar />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: unit2x(15), gap: unit2x(20) },
  done: { height: unit2x(48), marginVertical: unit2x(-2) },
  note: { ...font.baseR24, ...line2x(18), marginTop: unit2x(10), color: color.gray_400 },
});
