import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/components/RichText';
import { t } from '@/store/texts';
import { c, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Icon, look, roomy } from '../../parts';
import type { Report } from '../analysis';
import { Histogram } from './Histogram';
import { Badges, boxes, Nothing, Title } from './parts';

type Analysis = Report['ingredientAnalysis'];

interface MatchingEfficacyProps {
  matchingEfficacyList: Analysis['matchingEfficacy'];
  startAnimation: boolean;
  /** Missing while the ingredients are not known. */
  onShowIngredients: (() => void) | undefined;
  onHeight: (height: number) => void;
}

export function MatchingEfficacy({
  matchingEfficacyList,
  startAnimation,
  onShowIngredients,
  onHeight,
}: MatchingEfficacyProps) {
  const isMatched = matchingEfficacyList.length > 0;
  return (
    <>
      {isMatched && (
        <View style={styles.analysis}>
          <RichText text={t('cosmetic/matching/result/matched/analysis/title')} style={look.headline} />
          {onShowIngredients && (
            <Pressable role="button" hitSlop={roomy} onPress={onShowIngredients} style={styles.link}>
              <Text style={[font.baseM28, c.primary_skyblue]}>{t('cosmetic/matching/result/info/show')}</Text>
              <Icon source={images.ic_8_next_blue} size={8} />
            </Pressable>
          )}
        </View>
      )}
      <View style={styles.section} onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
        <View>
          <Title>{t(`cosmetic/matching/result/matched/${isMatched}/efficacy/title`)}</Title>
          {isMatched && (
            <Text style={look.note}>{t('cosmetic/matching/result/matched/true/efficacy/desc')}</Text>
          )}
        </View>
        {isMatched ? (
          <Histogram items={matchingEfficacyList} isVisible={startAnimation} />
        ) : (
          <Nothing>{t('cosmetic/matching/result/notMatched/efficacy/desc')}</Nothing>
        )}
      </View>
    </>
  );
}

export const WarningEfficacy = ({
  warningEfficacyList,
  onReadMore,
}: {
  warningEfficacyList: Analysis['warningIngredients'];
  onReadMore: () => void;
}) => (
  <View style={styles.section}>
    <View style={look.ends}>
      <Title>
        {t(`cosmetic/matching/result/matched/${warningEfficacyList.length > 0}/warnEfficacy/title`)}
      </Title>
      <Pressable role="button" hitSlop={roomy} onPress={onReadMore}>
        <Text style={[font.baseR26, c.gray_400]}>{t('readMore')}</Text>
      </Pressable>
    </View>
    {warningEfficacyList.length > 0 ? (
      <View style={[boxes.panel, boxes.pairs]}>
        {warningEfficacyList.map(([name, count]) => (
          <View key={name} style={styles.entry}>
            <Icon source={images.ic_12_checkmark_red} size={12} />
            <View style={[look.row, styles.warning]}>
              <Text numberOfLines={1} style={styles.warningName}>
                {name}
              </Text>
              <Text style={[font.baseR26, c.gray_400]}>{t('commerce/count', count)}</Text>
            </View>
          </View>
        ))}
      </View>
    ) : (
      <Nothing>{t('cosmetic/matching/result/notMatched/warnEfficacy/desc')}</Nothing>
    )}
  </View>
);

export const ClinicalLines = ({ tests, icon }: { tests: readonly string[]; icon: ReactNode }) =>
  tests.map((name) => (
    <View key={name} style={styles.entry}>
      {icon}
      <Text style={[font.baseM26, c.matching_blue, layout.flex]}>
        {t('cosmetic/matching/result/clinical/desc', name)}
      </Text>
    </View>
  ));

export const ClinicalInfo = ({ clinicalList }: { clinicalList: readonly string[] }) =>
  clinicalList.length > 0 && (
    <View style={[styles.section, styles.clinical]}>
      <Title>{t('cosmetic/matching/result/clinical/title')}</Title>
      <View style={boxes.panel}>
        <ClinicalLines tests={clinicalList} icon={<Icon source={images.ic_12_checkmark_blue} size={12} />} />
      </View>
    </View>
  );

export const NotMatchedEfficacy = ({ notMatchEfficacyList }: { notMatchEfficacyList: readonly number[] }) =>
  notMatchEfficacyList.length > 0 && (
    <View style={styles.section}>
      <Title>{t('cosmetic/matching/result/check/other/efficacy')}</Title>
      <Badges ids={notMatchEfficacyList} />
    </View>
  );

const styles = StyleSheet.create({
  section: { rowGap: unit2x(14), marginBottom: unit2x(50) },
  clinical: { marginBottom: unit2x(40) },
  analysis: { alignItems: 'center', rowGap: unit2x(10), marginBottom: unit2x(50) },
  link: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(4) },
  entry: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(6) },
  warning: { width: unit2x(130), columnGap: unit2x(4) },
  warningName: { ...font.baseM26, maxWidth: unit2x(106), color: '#ff0000' },
});
