/*
 * Draws a small button that sends a question naming the brand, then logs the request once it has
 * been confirmed.
 */
import { StyleSheet, Text } from 'react-native';
import { isDone, submitQuestion } from '@/api/rest';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { confirmInquiry, getSender } from '../model/sender';
import { Tap } from '../parts/Tap';
import { brandClickLog, type BrandDetailRow } from './logs';

/** Asks for a brand to be sold in the shop. */
export function RequestBrandButton({ brand }: { brand: BrandDetailRow }) {
  // Wrapped for a single run, as each pass through this function submits a question of its own.
  const send = useSingleRunCallback(async () => {
    const { userId, nickname } = getSender();
    // The last argument joins number and name: brand 31 called Rose gives '31_Rose'. The promise
    // isn't awaited here but passed on below.
    const request = submitQuestion(
      userId,
      nickname,
      '',
      'P',
      '브랜드 입점 요청',
      `${brand.brandNo}_${brand.BRAND_NM}`,
    );
    // The request is already under way at this point, so this doesn't decide whether to send it.
    // It takes the outcome and the text for it, and a falsy result skips the log.
    if (await confirmInquiry(request.then(isDone), t('toast/request/brand'))) {
      brandClickLog(brand, { type: 'open_request' });
    }
  });
  return (
    <Tap hitSlop={layout.hitSlop} onPress={send} style={[styles.pill, layout.center]}>
      <Text style={styles.label}>{t('requestBrand')}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: unit2x(66),
    height: unit2x(28),
    borderRadius: unit2x(14),
    borderWidth: unit2x(1),
    borderColor: color.gray_150,
    backgroundColor: color.white,
  },
  label: { ...font.baseM24, color: color.black3 },
});
