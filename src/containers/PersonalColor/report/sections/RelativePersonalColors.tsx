/*
 * Shows other colours as a row of cards, each with a picture, two texts and a label. The press
 * belongs to the whole card and hands back the colour's code, so the label box is only drawn like
 * a button. An empty list draws nothing, which is also what a faulty list becomes when the
 * description is parsed.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { getPersonalColorResultImage } from '@/store/urls/media';
import { color, font, layout, unit2x } from '@/theme';
import type { PersonalColorMatchingResult } from '../result';
import { Exit, SIDE, Title } from './parts';

interface RelativeColorsProps {
  /**
   * Shown in the order of the description. The code is the React key and also picks the picture,
   * so it must not repeat.
   */
  personalColorCodes: PersonalColorMatchingResult['relativePersonalColors'];
  onClickItem: (code: string) => void;
}

export const RelativePersonalColors = ({ personalColorCodes, onClickItem }: RelativeColorsProps) =>
  personalColorCodes.length > 0 && (
    <View style={styles.section}>
      <Title>{t('pcolorResult/other/title')}</Title>
      <View style={styles.cards}>
        {personalColorCodes.map(({ code, desc, name }) => (
          <Exit key={code} onPress={() => onClickItem(code)} style={styles.card}>
            <CachedImage source={{ uri: getPersonalColorResultImage(code) }} style={styles.picture} />
            <Text style={styles.desc}>{desc}</Text>
            <Text style={styles.name}>{name}</Text>
            <View style={styles.box}>
              <Text style={styles.label}>{t('showRecommendCosmetics')}</Text>
            </View>
          </Exit>
        ))}
      </View>
    </View>
  );

/**
 * The row neither wraps nor scrolls: two cards take 140 + 20 + 140 = 300 beside the margin, and a
 * third would need 460.
 */
const styles = StyleSheet.create({
  section: { marginTop: unit2x(60) },
  cards: { flexDirection: 'row', gap: unit2x(20), marginTop: unit2x(20), marginLeft: SIDE },
  card: { width: unit2x(140), alignItems: 'center' },
  picture: { width: unit2x(140), height: unit2x(160), borderRadius: unit2x(10) },
  desc: { ...font.baseR24, marginTop: unit2x(10), textAlign: 'center', color: color.gray_700 },
  name: { ...font.baseB30, marginTop: unit2x(2), color: color.black3 },
  box: {
    ...layout.center,
    width: unit2x(140),
    height: unit2x(36),
    marginTop: unit2x(10),
    borderWidth: 1,
    borderRadius: unit2x(8),
    borderColor: color.gray_150,
  },
  label: { ...font.baseM26, color: color.black3 },
});
