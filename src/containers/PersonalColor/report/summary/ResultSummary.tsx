/*
 * Lays out the result card from top to bottom: greeting, character, colour name, three
 * percentages, three range bars, two buttons and a banner. The raw match results are turned into
 * one list of bar data, and that list is drawn twice, as figures and as bars. The card keeps no
 * state; saving and sharing are left to the two callbacks.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { StripBanner } from '@/components/Banners/StripBanner';
import { Button } from '@/components/HomeBlock/Button';
import { bannerCode } from '@/store/constants/codes';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import type { MatchingRanges } from '../result';
import { ResultProportion, ResultRange } from './figures';
import { toRangeBars } from './ranges';

/**
 * `matchResults` is read by position: first warm or cool, then the season, then the shade. The
 * three texts are shown as given, with the greeting's wording appended directly to the nickname.
 */
interface ResultSummaryProps {
  matchResults: MatchingRanges;
  userNickName: string;
  personalColorName: string;
  character: string;
  onClickSaveButton: () => void;
  onClickShareButton: () => void;
}

/** The report's first card: the colour, and how clear each step of the test came out. */
export function ResultSummary({
  matchResults,
  userNickName,
  personalColorName,
  character,
  onClickSaveButton,
  onClickShareButton,
}: ResultSummaryProps) {
  // One list for both rows keeps a figure and its bar on the same step. The ids make good keys
  // because each step appends its index to the one before: indexes 1, 0 and 2 give "1", "10" and
  // "102". In the row of figures a separator precedes each entry but the first, so three entries
  // get two lines.
  const bars = toRangeBars(matchResults);
  return (
    <View style={styles.card}>
      <Text style={styles.greeting}>{`${userNickName}${t('personalColorResult/matchingResult')}`}</Text>
      <Text style={styles.title}>{character}</Text>
      <Text role="heading" style={[styles.title, c.primary_pink]}>
        {personalColorName}
      </Text>
      <View style={styles.proportions}>
        {bars.map(({ id, percent, percentCode }, place) => (
          <Fragment key={id}>
            {place > 0 && <View style={styles.separator} />}
            <ResultProportion proportion={percent} keyword={percentCode} />
          </Fragment>
        ))}
      </View>
      <View style={styles.bars}>
        {bars.map(({ id, rangeCode, gradient, rangeRate }) => (
          <ResultRange key={id} keywords={rangeCode} colors={gradient} rate={rangeRate} />
        ))}
      </View>
      <View style={styles.buttons}>
        <Button
          fill
          round
          containerStyle={styles.button}
          textStyle={font.baseB28}
          onPress={onClickSaveButton}
        >
          내 퍼스널컬러로 설정하기
        </Button>
        <Button round containerStyle={styles.button} textStyle={font.baseB28} onPress={onClickShareButton}>
          결과 공유하기
        </Button>
      </View>
      <StripBanner
        bannerCode={bannerCode.PersonalMatchingBanner}
        customStyle={styles.banner}
        sliderWidth={unit2x(330)}
        itemWidth={unit2x(330)}
        hideSpace
      />
    </View>
  );
}

/**
 * The banner's width of 330 is also passed to `StripBanner` as its slider and item width, so the
 * three have to change together. `title` serves both the character and the colour's name, which
 * differ only in the pink laid over the second.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    paddingTop: unit2x(28),
    borderTopLeftRadius: unit2x(15),
    borderTopRightRadius: unit2x(15),
    backgroundColor: color.white,
  },
  greeting: { ...font.baseR28, marginBottom: unit2x(8), color: color.gray_700 },
  title: { ...font.baseB48, lineHeight: unit2x(32), textAlign: 'center', color: color.black3 },
  proportions: { ...layout.flexRow, marginTop: unit2x(24) },
  separator: { width: 1, height: unit2x(44), marginHorizontal: unit2x(20), backgroundColor: color.gray_100 },
  bars: { gap: unit2x(16), marginTop: unit2x(32) },
  buttons: { gap: unit2x(8), marginTop: unit2x(20), marginBottom: unit2x(40) },
  button: { width: unit2x(240), height: unit2x(40) },
  banner: { width: unit2x(330), height: unit2x(180) },
});
