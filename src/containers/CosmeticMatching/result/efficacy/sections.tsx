import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText';
import { efficacyDict } from '@/entities/cosmetic/efficacy';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { getSkinMatchingEfficacyImage } from '@/store/urls/media';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { GoodsPicture, Icon, IconButton, look, roomy } from '../../parts';
import type { Report, ResultCosmetic } from '../analysis';
import { openCosmetic } from '../links';
import { Histogram } from './Histogram';

type Analysis = Report['ingredientAnalysis'];

const Title = ({ children }: { children: string }) => (
  <Text role="heading" style={look.title}>
    {children}
  </Text>
);

const Nothing = ({ children }: { children: string }) => (
  <View style={[styles.panel, styles.nothing]}>
    <Text style={[look.text, look.centred, c.gray_400]}>{children}</Text>
  </View>
);

const Badges = ({ ids }: { ids: readonly number[] }) => (
  <View style={styles.pairs}>
    {ids.map((id) => (
      <CachedImage
        key={id}
        role="img"
        aria-label={efficacyDict[id]?.efficacyName}
        source={{ uri: getSkinMatchingEfficacyImage(`${id}w`) }}
        style={styles.badge}
      />
    ))}
  </View>
);

interface MatchingCosmeticProps {
  cosmetic: ResultCosmetic;
  headerTitle: string;
  onClickInfoIcon: () => void;
}

export const MatchingCosmetic = ({ cosmetic, headerTitle, onClickInfoIcon }: MatchingCosmeticProps) => (
  <View style={[look.sides, styles.cosmetic]}>
    <Pressable
      role="link"
      aria-label={cosmetic.goodsName}
      onPress={useDebouncedPress(() => openCosmetic(cosmetic, cosmetic.optionNo))}
    >
      <GoodsPicture cosmetic={cosmetic} size={80} />
    </Pressable>
    <RichText text={headerTitle} style={[look.headline, styles.kind]} />
    <IconButton
      source={images.ic_24_info}
      size={20}
      label={t('cosmeticsDetail/popup/ingredient/efficacy')}
      onPress={onClickInfoIcon}
    />
  </View>
);

export const MatchingDescription = ({
  title,
  usefulEfficacyList,
}: {
  title: string;
  usefulEfficacyList: number[];
}) => (
  <View style={[look.sides, styles.description]}>
    <Text style={[look.headline, styles.check]}>{t('check')}</Text>
    <RichText text={title} style={[look.title, look.centred]} />
    {usefulEfficacyList.length > 0 && (
      <>
        <Badges ids={usefulEfficacyList} />
        <Text style={look.note}>{t('cosmetic/matching/result/matched/notice/desc')}</Text>
      </>
    )}
  </View>
);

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
  warnings,
  onReadMore,
}: {
  warnings: Analysis['warningIngredients'];
  onReadMore: () => void;
}) => (
  <View style={styles.section}>
    <View style={look.ends}>
      <Title>{t(`cosmetic/matching/result/matched/${warnings.length > 0}/warnEfficacy/title`)}</Title>
      <Pressable role="button" hitSlop={roomy} onPress={onReadMore}>
        <Text style={[font.baseR26, c.gray_400]}>{t('readMore')}</Text>
      </Pressable>
    </View>
    {warnings.length > 0 ? (
      <View style={[styles.panel, styles.pairs]}>
        {warnings.map(([name, count]) => (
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
      <View style={styles.panel}>
        <ClinicalLines tests={clinicalList} icon={<Icon source={images.ic_12_checkmark_blue} size={12} />} />
      </View>
    </View>
  );

export const NotMatchedEfficacy = ({ ids }: { ids: readonly number[] }) =>
  ids.length > 0 && (
    <View style={styles.section}>
      <Title>{t('cosmetic/matching/result/check/other/efficacy')}</Title>
      <Badges ids={ids} />
    </View>
  );

const styles = StyleSheet.create({
  section: { rowGap: unit2x(14), marginBottom: unit2x(50) },
  clinical: { marginBottom: unit2x(40) },
  panel: { rowGap: unit2x(10), padding: unit2x(15), borderRadius: unit2x(5), backgroundColor: color.gray_10 },
  nothing: { height: unit2x(60), justifyContent: 'center' },
  pairs: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: unit2x(10) },
  badge: { width: unit2x(158), height: unit2x(40), borderRadius: unit2x(5) },
  cosmetic: { alignItems: 'center', marginBottom: unit2x(30) },
  kind: { marginTop: unit2x(10), marginBottom: unit2x(6) },
  description: {
    rowGap: unit2x(12),
    paddingVertical: unit2x(30),
    marginBottom: unit2x(40),
    backgroundColor: color.gray_10,
  },
  check: { marginBottom: unit2x(8), color: color.matching_blue },
  analysis: { alignItems: 'center', rowGap: unit2x(10), marginBottom: unit2x(50) },
  link: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(4) },
  entry: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(6) },
  warning: { width: unit2x(130), columnGap: unit2x(4) },
  warningName: { ...font.baseM26, maxWidth: unit2x(106), color: '#ff0000' },
});
