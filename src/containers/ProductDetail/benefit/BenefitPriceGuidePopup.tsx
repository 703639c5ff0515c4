/*
 * Shows a sheet that explains a benefit price with a heading, an optional lead line and a bulleted
 * list. It has no state: the caller's `ref` goes straight to the sheet, which is opened and closed
 * through it. The title comes as finished text, but the descriptions come as keys and are
 * translated here.
 */
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BasicModalize, type SheetHandle } from '@/components/Sheet';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

interface BenefitPriceGuidePopupProps {
  ref: Ref<SheetHandle>;
  title: string;
  /**
   * Drawn in this order, one bullet each. They double as React keys, so they must differ from one
   * another.
   */
  descriptionKeys: string[];
  showMatchingText: boolean;
}

export const BenefitPriceGuidePopup = ({
  ref,
  title,
  descriptionKeys,
  showMatchingText,
}: BenefitPriceGuidePopupProps) => (
  <BasicModalize
    ref={ref}
    aria-label={title}
    contents={
      <View style={styles.sheet}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {showMatchingText && <Text style={styles.lead}>{t('popup/benefitPrice/matching/guide/1')}</Text>}
        {descriptionKeys.map((key) => (
          <View key={key} style={styles.row}>
            <View style={styles.dot} />
            <Text style={styles.text}>{t(key)}</Text>
          </View>
        ))}
      </View>
    }
  />
);

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: unit2x(20), paddingBottom: unit2x(32), rowGap: unit2x(8) },
  title: { ...font.baseB36, marginBottom: unit2x(6), color: color.defaultFontColor },
  lead: { ...font.baseM28, lineHeight: unit2x(20), color: color.gray_800 },
  row: { flexDirection: 'row', columnGap: unit2x(6) },
  dot: {
    width: unit2x(3),
    height: unit2x(3),
    marginTop: unit2x(9),
    borderRadius: unit2x(1.5),
    backgroundColor: color.gray_400,
  },
  text: { ...font.baseR26, flex: 1, lineHeight: unit2x(20), color: color.gray_400 },
});
