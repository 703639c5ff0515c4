/*
 * Draws the score panel: a gauge, three cells and a bulleted list that says what the score rests
 * on. Two cells come from the status badges of the analysis; the third is a button that tells
 * whether there are warning ingredients and asks the page to open the popup at them. The texts are
 * picked by key from the analysis values, and the gauge reports the end of its animation through a
 * callback.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/components/RichText';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { look } from '../parts';
import type { Report, StatusBadge } from './analysis';
import { Gauge } from './Gauge';

/**
 * Taken from the report's type, so a field that toReport adds to matchingAnalysis is known here
 * without a change. Only the score comes in under another name.
 */
type ResultMainProps = Omit<Report['matchingAnalysis'], 'score'> & {
  resultScore: number;
  cosmeticTypeTitle: string;
  openIngredientsPopupWithWarningTab: () => void;
  /**
   * The literal true as parameter means that only the end can be reported, and the setter of a
   * boolean state fits as it is.
   */
  onFinishGaugeAnimation: (hasEnded: true) => void;
};

/**
 * The order of the arguments decides the titles: the first badge gets title/1, the second title/2.
 * Both have the same type, so the compiler would not notice a swap. The third cell is written out
 * in the panel because it is a button and has no badge.
 */
const getCellText = (...badges: [efficacy: StatusBadge, ingredient: StatusBadge]) =>
  badges.map((badge, index) => ({
    title: `cosmetic/matching/result/cell/title/${index + 1}`,
    color: badge.color,
    status: badge.key,
  }));

/** The score, and what it comes from in a few lines. */
export function CosmeticMatchingResultMain({
  resultScore,
  matchingEfficacyStatus: efficacy,
  requiredIngredientStatus: ingredient,
  hasWarningIngredients: isWarned,
  matchedEfficacyInfo: matched,
  enoughEfficacyInfo: enough,
  cosmeticTypeTitle,
  openIngredientsPopupWithWarningTab,
  onFinishGaugeAnimation,
}: ResultMainProps) {
  // An empty matched text turns into the word false in the key and so picks another sentence,
  // while '#탄력 #미백' picks the one for true. The last two entries are falsy when they don't apply,
  // and the filter removes them, since each line left gets a bullet. The lines double as React
  // keys.
  const lines = [
    t('cosmetic/matching/result/info/title', cosmeticTypeTitle),
    t(`cosmetic/matching/result/info/matchingEfficacy/${Boolean(matched)}/desc`, matched),
    enough && t('cosmetic/matching/result/info/matchingEfficacy/enough/desc', enough),
    isWarned ? t('cosmetic/matching/result/info/warning/desc') : '',
  ].filter(Boolean);

  // The score is the gauge's key, so a changed score mounts a new gauge with fresh state instead
  // of updating the old one.
  return (
    <View style={styles.panel}>
      <Text role="heading" style={look.whiteHeadline}>
        {t('cosmetic/matching/result/main/title')}
      </Text>
      <Gauge key={resultScore} score={resultScore} onFinishAnimation={onFinishGaugeAnimation} />
      <View style={styles.card}>
        <View style={styles.cells}>
          {getCellText(efficacy, ingredient).map((cell) => (
            <IngredientCell
              key={cell.title}
              title={t(cell.title)}
              status={t(cell.status)}
              statusColor={cell.color}
            />
          ))}
          <Pressable role="button" onPress={openIngredientsPopupWithWarningTab}>
            <IngredientCell
              title={t('cosmetic/matching/result/cell/title/3')}
              status={t(isWarned ? 'exist' : 'empty')}
              statusColor={isWarned ? '#ff0000' : color.matching_blue}
            />
          </Pressable>
        </View>
        <View style={styles.body}>
          {lines.map((line) => (
            <WrapPointText key={line} text={line} />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * Handles no press of its own, so it works both as a plain cell and inside the button.
 */
const IngredientCell = ({
  title,
  status,
  statusColor,
}: {
  title: string;
  status: string;
  statusColor: string;
}) => (
  <View style={layout.center}>
    <Text style={styles.cellTitle}>{title}</Text>
    <Text style={[look.title, { color: statusColor }]}>{status}</Text>
  </View>
);

/**
 * The bullet is a Text of its own in a row, so wrapped lines align with the first line's text and
 * not with the bullet.
 */
const WrapPointText = ({ text }: { text: string }) => (
  <View style={styles.line}>
    <Text style={look.text}>{'• '}</Text>
    <RichText text={text} style={[look.text, layout.flex]} />
  </View>
);

/**
 * The card's hidden overflow clips the grey band of cells to the rounded corners.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    rowGap: unit2x(20),
    paddingHorizontal: unit2x(15),
    paddingVertical: unit2x(30),
    backgroundColor: color.matching_blue,
  },
  card: { alignSelf: 'stretch', borderRadius: unit2x(10), overflow: 'hidden', backgroundColor: color.white },
  cells: {
    height: unit2x(70),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    backgroundColor: color.gray_10,
  },
  cellTitle: { ...font.baseB24, lineHeight: unit2x(18), color: color.gray_700 },
  body: { rowGap: unit2x(10), paddingHorizontal: unit2x(15), paddingVertical: unit2x(20) },
  line: { flexDirection: 'row' },
});
