/*
 * Draws the concerns part of the report: a picture, a sentence about the user's type and a list of
 * rows that open into graphs. One list of opened keys drives it. Its last entry picks the picture
 * and the coloured row, and being anywhere in it keeps a row open. Tapping a row adds its key at
 * the end, so the picture, the colours and the graph change together.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/HomeBlock/Button';
import { WebCacheImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText/RichText';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import type { SkinConcernAxis } from '../axes';
import type { SectionProps } from '../data';
import { Bar, ResultItemTitle, sectionStyles, withConcerns } from './parts';

/**
 * The label is set back by 5 points of the width so that it sits about over the average: 50 gives
 * a margin of 45%. A row mounts this graph when it opens, so the bar gets its play flag at that
 * moment and not while the row is closed.
 */
const SkinTypeResultGraph = ({ value, average, backgroundColor }: SkinConcernAxis) => (
  <View style={styles.graph}>
    <Text style={[styles.small, { marginLeft: `${average - 5}%` }]}>{t('average')}</Text>
    <Bar share={value} averageValue={average} graphColor={backgroundColor} onPlayAnimation />
    <View style={styles.scale}>
      {['little', 'normal', 'many'].map((key) => (
        <Text key={key} style={styles.small}>
          {t(key)}
        </Text>
      ))}
    </View>
  </View>
);

function ResultConcernItem({
  axis,
  isSelected,
  isOpenContent,
  onClickContent,
}: {
  axis: SkinConcernAxis;
  /**
   * True for one row at a time. A selected row is also open, since the selected key is the last of
   * the opened ones.
   */
  isSelected: boolean;
  isOpenContent: boolean;
  onClickContent: () => void;
}) {
  // An open row that is no longer selected loses its colour but keeps its graph. After texture and
  // then acne are tapped, texture turns gray and acne takes #fb6647.
  const tone = isSelected ? axis.backgroundColor : color.gray_100;
  return (
    <Pressable
      role="button"
      aria-expanded={isOpenContent}
      style={isOpenContent ? [styles.open, { borderColor: tone }] : styles.closed}
      onPress={onClickContent}
    >
      {isOpenContent ? (
        <>
          <View style={[styles.cell, { backgroundColor: tone }]}>
            <Text style={[font.baseB28, isSelected ? c.white : c.gray_800]}>{t(axis.stringKey)}</Text>
          </View>
          <SkinTypeResultGraph {...axis} />
        </>
      ) : (
        <RichText
          text={t(`skinMatching/result/skinConcern/type/${axis.stringKey}`)}
          style={sectionStyles.text}
        />
      )}
    </Pressable>
  );
}

export function SkinMatchingResultConcern({
  result,
  onClickOtherSkinType,
}: SectionProps & { onClickOtherSkinType: () => void }) {
  // The last one is chosen; rows never close again.
  const [opened, setOpened] = useState(['texture']);
  // Tapping an open row adds its key a second time, and that is how an earlier picture comes back:
  // with texture, acne, texture the last entry is texture again. The repeats do no harm to the
  // rows, which just ask whether their key is in the list.
  const uri = result.skinMatchingConcernData.find(({ stringKey }) => stringKey === opened.at(-1))?.imageUrl;
  const userType = withConcerns(
    t('cosmetic/matching/result/check/userType', result.typeMeans.name),
    result.concernTypeText,
  );
  // Used in two cases: when the concern has no picture address, which arrives as an empty string,
  // and as the fallback handed to the image component.
  const missing = <Text style={sectionStyles.text}>{t('skinMatching/result/userPhoto/missing')}</Text>;

  return (
    <View style={sectionStyles.section}>
      <ResultItemTitle title={t('skinMatching/result/skinConcern')} />
      <View style={styles.picture}>
        {uri ? (
          <WebCacheImage source={{ uri }} style={StyleSheet.absoluteFill} fallback={missing} />
        ) : (
          missing
        )}
      </View>
      <RichText text={t('skinMatching/result/userType', userType)} style={sectionStyles.text} />
      <View style={styles.rows}>
        {result.skinMatchingConcernData.map((axis) => (
          <ResultConcernItem
            key={axis.type}
            axis={axis}
            isSelected={axis.stringKey === opened.at(-1)}
            isOpenContent={opened.includes(axis.stringKey)}
            onClickContent={() => setOpened([...opened, axis.stringKey])}
          />
        ))}
      </View>
      <Button
        round
        containerStyle={sectionStyles.button}
        textStyle={font.baseM28}
        onPress={onClickOtherSkinType}
      >
        {t('skinMatching/result/button/other/skinType')}
      </Button>
      <Text style={styles.small}>{t('skinMatching/result/userPhoto/notice')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    ...layout.center,
    width: unit2x(240),
    height: unit2x(240),
    borderRadius: unit2x(24),
    overflow: 'hidden',
    backgroundColor: color.gray_50,
  },
  rows: { alignSelf: 'stretch', gap: unit2x(12) },
  closed: { ...layout.center, height: unit2x(52), borderRadius: unit2x(14), backgroundColor: '#e4f5ff' },
  open: { flexDirection: 'row', borderRadius: unit2x(14), borderWidth: 1.5, overflow: 'hidden' },
  cell: { ...layout.center, width: unit2x(72) },
  graph: { flex: 1, gap: unit2x(3), paddingHorizontal: unit2x(14), paddingVertical: unit2x(10) },
  scale: { flexDirection: 'row', justifyContent: 'space-between' },
  small: { ...font.baseR22, color: color.gray_400 },
});
