/*
 * Shows which skin type a result came to, offers a button to keep it, and draws one bar for each
 * axis in skinMatchingTypeData. The names, concerns and description come ready in the result, and
 * each axis value is turned into a side and a length just before drawing. The parent decides
 * through onStartAnimation when the bars fill, and all of them start on the same signal.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/HomeBlock/Button';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { getNickname } from '@/store/session';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import { keepChosenSkinType } from '../../model/keep';
import { leaningOf, type SkinTypeAxis } from '../axes';
import type { SectionProps } from '../data';
import { logKept } from '../logs';
import { Bar, ResultItemTitle, sectionStyles } from './parts';

/**
 * One axis with a pole title at either end. The title on the side the value leans to takes the
 * colour of the bar, and the bar grows from that same side.
 */
function SkinTypeResultMainGraph({
  value,
  leftTitle,
  rightTitle,
  onPlayAnimation,
}: {
  value: SkinTypeAxis['value'];
  leftTitle: string;
  rightTitle: string;
  /**
   * While this is false, Bar draws an empty track and the label 0%.
   */
  onPlayAnimation: boolean;
}) {
  // A value of 30 leans left with a share of 70, and 51 leans right with 51. An even 50 counts as
  // left, so one pole is coloured even then.
  const { side, share } = leaningOf(value);
  return (
    <View style={layout.flexRow}>
      <Text style={[styles.pole, side === 'left' && c.primary_skyblue]}>{leftTitle}</Text>
      <View style={styles.track}>
        <Bar share={share} side={side} graphColor={color.primary_skyblue} onPlayAnimation={onPlayAnimation} />
      </View>
      <Text style={[styles.pole, side === 'right' && c.primary_skyblue]}>{rightTitle}</Text>
    </View>
  );
}

export function SkinMatchingResultSkinType({
  result,
  onStartAnimation,
}: SectionProps & { onStartAnimation: boolean }) {
  const { typeMeans, concernTypeText, description, skinMatchingTypeData } = result;
  // The log entry is written only when keepChosenSkinType resolves to something truthy, so a type
  // that wasn't kept isn't counted as kept.
  const keep = useSingleRunCallback(async () => {
    if (await keepChosenSkinType(result.skinType, 'SkinMatchResult')) logKept(result);
  });

  // Without a type name the heading and its meaning are left out together. The concerns line stays
  // even without concerns, as a single space, so that what lies below it keeps its place.
  return (
    <View style={sectionStyles.section}>
      <View style={styles.names}>
        <Text numberOfLines={1} style={sectionStyles.text}>
          {t('skinMatching/result/nickname', getNickname())}
        </Text>
        {!!typeMeans.name && (
          <>
            <Text role="heading" style={styles.call}>
              {typeMeans.call}
            </Text>
            <Text style={styles.means}>
              <Text style={font.baseB30}>{typeMeans.name}</Text>({typeMeans.mean})
            </Text>
          </>
        )}
        <Text style={styles.concerns}>
          {concernTypeText ? t('skinMatching/result/concernType', concernTypeText) : ' '}
        </Text>
      </View>
      {!!description && <Text style={sectionStyles.text}>{description}</Text>}
      <Button
        fill
        round
        containerStyle={[sectionStyles.button, styles.keep]}
        textStyle={font.baseB30}
        onPress={() => void keep()}
      >
        {t('skinMatching/result/setSkinType')}
      </Button>
      <ResultItemTitle title={t('skinMatching/result/skinType')} />
      {skinMatchingTypeData.map(({ type, value, leftStringKey, rightStringKey }) => (
        <SkinTypeResultMainGraph
          key={type}
          value={value}
          leftTitle={t(leftStringKey)}
          rightTitle={t(rightStringKey)}
          onPlayAnimation={onStartAnimation}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  names: { alignItems: 'center', gap: unit2x(4) },
  call: { ...font.baseB56, color: color.gray_900, textAlign: 'center' },
  means: { ...font.baseR28, color: color.primary_skyblue, textAlign: 'center' },
  concerns: { ...font.baseB28, color: color.gray_800 },
  keep: { marginTop: unit2x(4), marginBottom: unit2x(32) },
  pole: { ...font.baseB24, width: unit2x(54), color: color.gray_800, textAlign: 'center' },
  track: { width: unit2x(240) },
});
