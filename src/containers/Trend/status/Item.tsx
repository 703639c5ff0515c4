/*
 * Draws the card of one application: a title row with its status and parcel link, a box saying
 * what comes next, the products, and a notice from the trend's footer. What the status means is
 * decided in `trial`, and the card turns the answers into texts and buttons. Each product looks up
 * by its option key whether it was reviewed, and offers either a way to that review or a way to
 * write one. Every press but the one on a product itself is logged under one event name with a
 * differing status.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { OutlinePill } from '@/components/Choices/pills';
import { TextWithNumberFont } from '@/components/RichText';
import { opener } from '@/platform/opener';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { safeJsonParse } from '@/store/utils/parse';
import { bd, bg, c, font, layout, line2x, unit2x } from '@/theme';
import { CampaignTag, CosmeticItem } from '../cosmetics/CosmeticItem';
import { identityOf, optionKeyOf } from '../cosmetics/goods';
import type { TrendGoods } from '../trend';
import { canWriteReview, getNotiText, getStatusLabel, isSurvey, productsOf, type TrendTrial } from './trial';

const logButton = (status: string) => logEvent('Trend_status_click_button', { status });

function Product({ trial, goods }: { trial: TrendTrial; goods: TrendGoods }) {
  // Goods without an option count as option 0, and both review screens receive that number.
  const option = goods.option ?? 0;
  const { reviews: writtenReviews, url: surveyUrl } = trial;
  // Reviews are matched per product and option, so one trial with two products can show a
  // different button under each. Without a list of reviews this is undefined, which counts as not
  // written.
  const wasWritten = writtenReviews?.includes(optionKeyOf(goods));
  // A written review rules this button out, so the two buttons below never appear together.
  const showWriteReviewButton = !wasWritten && canWriteReview(trial);
  const onClickCosmetic = useDebouncedPress(() => navigation.push('TrendDetail', { trendId: trial.trendId }));
  const onClickGotoReview = useDebouncedPress(() => {
    logButton('go_review');
    navigation.push('CosmeticsDetail', {
      ...identityOf(goods),
      selectedOpt: option,
      cosmeticTab: 'rozozaReview',
    });
  });
  const onClickReview = useDebouncedPress(() => {
    // The survey opens outside the app's screens, and the return keeps the press from going on to
    // the review form.
    if (isSurvey(trial) && surveyUrl) {
      void opener.open(surveyUrl);
      logButton('survey');
      return;
    }
    logButton('write_review');
    // The form gets the trial's id along with the product, and the option is fixed to the one that
    // was applied for.
    navigation.push('MediaReview', {
      ...identityOf(goods),
      option,
      trialId: trial.id,
      editableOption: false,
    });
  });
  return (
    <>
      <CosmeticItem goods={goods} hasChip={goods.colorImg === 'C'} onClickNavigate={onClickCosmetic} />
      {wasWritten && (
        <Pressable role="button" onPress={onClickGotoReview} style={[styles.button, bg.gray_850]}>
          <Text style={[font.baseB28, c.white]}>{t('trendStatus/gotoMyReview')}</Text>
        </Pressable>
      )}
      {showWriteReviewButton && (
        <Pressable role="button" onPress={onClickReview} style={[styles.button, bg.primary_pink]}>
          <Text style={[font.baseB28, c.white]}>
            {t(isSurvey(trial) ? 'trend/survey/gotoSurvey' : 'trend/writeReview')}
          </Text>
        </Pressable>
      )}
    </>
  );
}

function TrendReviewCosmetics({ trial }: { trial: TrendTrial }) {
  // An empty string means there is nothing to announce, and then the whole box is left out, not
  // just its text. Several lines arrive joined by line breaks.
  const notiText = getNotiText(trial);
  return (
    <>
      {notiText !== '' && (
        <View style={styles.next}>
          <TextWithNumberFont style={styles.nextText}>{notiText}</TextWithNumberFont>
        </View>
      )}
      {productsOf(trial).map((goods) => (
        <Product key={optionKeyOf(goods)} trial={trial} goods={goods} />
      ))}
    </>
  );
}

export function Item({ trial }: { trial: TrendTrial }) {
  const { status, invoiceNo } = trial;
  // The footer's content is JSON text, of which one field is used. A trial without a footer hands
  // undefined to the parser.
  const { notice } = safeJsonParse<{ notice?: string }>(trial.footer?.content, {});
  // Despite its name, `invoiceNo` is passed here and opened as an address, so it must be something
  // the opener can take. Elsewhere its mere presence counts as "the parcel is on its way".
  const trackParcel = useDebouncedPress((address: string) => {
    logButton('delivery_detail');
    void opener.open(address);
  });
  return (
    <View role="listitem" style={styles.card}>
      <View style={styles.title}>
        <CampaignTag trendType={trial.contentType} />
        <Text numberOfLines={1} style={[font.baseB30, c.gray_800, layout.flex]}>
          {trial.header.brandName}
        </Text>
        <TextWithNumberFont style={[font.baseB26, c.primary_skyblue]}>
          {getStatusLabel(trial)}
        </TextWithNumberFont>
        {!!invoiceNo && (
          <OutlinePill label={t('trend/checkShipping')} onPress={() => trackParcel(invoiceNo)} />
        )}
      </View>
      <TrendReviewCosmetics trial={trial} />
      {status !== 'out' && status !== 'done' && !!notice && (
        <View style={styles.notice}>
          <Text style={[font.baseB26, c.gray_800]}>{t('trendStatus/notiTitle')}</Text>
          <Text style={[font.baseR26, c.gray_400, line2x(19)]}>{notice}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...bg.white, gap: unit2x(14), paddingHorizontal: unit2x(15), paddingBottom: unit2x(20) },
  title: { ...layout.flexRow, ...bd.gray_50, gap: unit2x(8), height: unit2x(52), borderBottomWidth: 1 },
  next: { ...bg.gray_10, padding: unit2x(12), borderRadius: unit2x(8) },
  nextText: { ...font.baseR26, ...c.gray_800, ...line2x(20), textAlign: 'center' },
  button: { ...layout.center, height: unit2x(42), borderRadius: unit2x(5) },
  notice: { gap: unit2x(4) },
});
