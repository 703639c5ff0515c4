/*
 * Lists the kinds of warning with a bar and a count of the cosmetic's ingredients that fall under
 * each. The kinds come from a code table and the ingredients from the cosmetic, and they are
 * joined here by category. One toggle opens the ingredient names for all kinds together.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Layout';
import type { CommonCodeRow } from '@/store/constants/codes';
import { t } from '@/store/texts';
import { c, color, font, layout, line2x, unit2x } from '@/theme';
import { MOST_COUNTED, warningShare, type Ingredients } from './rules';
import { Section, Toggle } from './Section';

/**
 * Shared by the bar and by a count above zero, so both change together.
 */
const RED = '#ff5d58';
/** The kinds that concern everybody come first. */
const GENERAL_KINDS = 4;

interface WarningInfoProps {
  warningEfficacy: readonly CommonCodeRow[];
  goodsWarnIngredients: NonNullable<Ingredients['goodsWarnIngredients']>;
}

export function IngredientWarningInfo({ warningEfficacy, goodsWarnIngredients }: WarningInfoProps) {
  const [isOpen, setOpen] = useState(false);
  // The separator stands before the fifth kind, at index 4; with four kinds or fewer there is
  // none. Without warning ingredients the rows remain with counts of 0, but the toggle goes, as
  // there are no names to open.
  return (
    <Section title={t('cosmetics/ingredient/warning/title')}>
      {warningEfficacy.map(({ cdId, cdNm }, index) => {
        // The code table's id is compared as text, so cateId is converted first; a strict
        // comparison of a number with a string would match nothing. An ingredient whose category
        // is not in the table appears in no row.
        const names = goodsWarnIngredients
          .filter(({ cateId }) => String(cateId) === cdId)
          .map(({ ingredient }) => ingredient.ingredNm);
        // A count equal to MOST_COUNTED is still printed as a number; the "max" text begins one
        // above it.
        const count = names.length;
        return (
          <Fragment key={cdId}>
            {index === GENERAL_KINDS && <Separator />}
            <View style={layout.flexRow}>
              <Text style={styles.kind}>{cdNm}</Text>
              <View style={styles.track}>
                <View style={[styles.bar, { width: `${warningShare(count)}%` }]} />
              </View>
              <Text style={[styles.count, count > 0 ? styles.red : c.gray_400]}>
                {count > MOST_COUNTED ? t('cosmetics/ingredient/warning/max') : t('commerce/count', count)}
              </Text>
            </View>
            {isOpen && count > 0 && <Text style={styles.names}>{names.join(' ')}</Text>}
          </Fragment>
        );
      })}
      {goodsWarnIngredients.length > 0 && (
        <Toggle
          isOpen={isOpen}
          text={t(isOpen ? 'homeText10' : 'detailsButton')}
          onPress={() => setOpen(!isOpen)}
        />
      )}
    </Section>
  );
}

/**
 * The width of the names, 206, is the track's 150 plus the count's 56, so they line up under those
 * two and not under the kind. The negative margin draws them closer to their row.
 */
const styles = StyleSheet.create({
  kind: { ...font.baseR28, ...line2x(20), flex: 1, color: color.gray_850 },
  track: { width: unit2x(150), height: unit2x(8), borderRadius: unit2x(4), backgroundColor: color.gray_50 },
  bar: { height: '100%', borderRadius: unit2x(4), backgroundColor: RED },
  count: { ...font.baseM26, width: unit2x(56), textAlign: 'right' },
  red: { color: RED },
  names: {
    ...font.baseR24,
    ...line2x(18),
    alignSelf: 'flex-end',
    width: unit2x(206),
    marginTop: unit2x(-8),
    color: color.gray_400,
  },
});
