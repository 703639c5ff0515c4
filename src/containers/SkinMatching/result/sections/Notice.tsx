/*
 * Renders the block with a retry and a share button in one row, then a title and six numbered
 * paragraphs of notice text. Retrying is handled here through navigation, while sharing is handed
 * up through onClickShareReport, so the block needs no result data.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/HomeBlock/Button';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

export function SkinMatchingResultNotice({ onClickShareReport }: { onClickShareReport: () => void }) {
  const screen = useScreen();
  // Replaces the result instead of pushing on top of it, so going back from the new test doesn't
  // lead to the old result.
  const retry = useDebouncedPress(() => screen.replace('SkinMatching'));
  // The numbers become part of the text keys, desc/1 to desc/6, so another paragraph needs both a
  // number here and a text under its key.
  return (
    <View style={styles.block}>
      <View style={styles.buttons}>
        <Button round containerStyle={styles.button} textStyle={font.baseM28} onPress={retry}>
          {t('skinMatching/result/button/retry')}
        </Button>
        <Button round containerStyle={styles.button} textStyle={font.baseM28} onPress={onClickShareReport}>
          {t('skinMatching/result/button/share')}
        </Button>
      </View>
      <Text style={styles.title}>{t('skinMatching/notice/title')}</Text>
      {[1, 2, 3, 4, 5, 6].map((number) => (
        <Text key={number} style={styles.paragraph}>
          {t(`skinMatching/notice/desc/${number}`)}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: unit2x(6), paddingHorizontal: unit2x(20) },
  buttons: { flexDirection: 'row', gap: unit2x(8), marginBottom: unit2x(26) },
  button: { flex: 1, height: unit2x(46) },
  title: { ...font.baseB26, color: color.gray_800 },
  paragraph: { ...font.baseR24, lineHeight: unit2x(18), color: color.gray_400 },
});
