/*
 * Draws the inside of the info tooltip: a title with a close button, and a paragraph below it. The
 * category code picks a pair of text keys from a fixed table, and the keys are translated while
 * rendering. Closing is left to the owner of the tooltip through onClose.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * Holds keys, not finished texts, because t runs at render and not when the module loads. A
 * category without an entry has no explanation, so a new one needs a row here and its two texts.
 */
const explanations: Readonly<Record<string, [title: string, text: string]>> = {
  B: ['rank/creator/tooltip/title', 'rank/creator/tooltip/desc'],
  C: ['rank/goods/tooltip/title', 'rank/goods/tooltip/desc'],
  D: ['rank/personalColor/tooltip/title', 'rank/personalColor/tooltip/desc'],
  E: ['rank/newGoods/tooltip/title', 'rank/newGoods/tooltip/desc'],
  F: ['rank/care/tooltip/title', 'rank/care/tooltip/desc'],
  I: ['rank/tooltip/shopping/title', 'rank/tooltip/shopping/desc'],
  K: ['rank/tooltip/skinType/title', 'rank/tooltip/skinType/desc'],
};

interface TooltipContentProps {
  selectedMainCate: string;
  onClose: () => void;
}

/** What a ranking is made from. */
export const TooltipContent = memo(({ selectedMainCate, onClose }: TooltipContentProps) => {
  const [title, text] = explanations[selectedMainCate] ?? [];
  if (!title || !text) return null;
  return (
    <View style={styles.column}>
      <View style={styles.titleRow}>
        <Text style={[styles.text, styles.title]}>{t(title)}</Text>
        <Pressable role="button" aria-label={t('close')} hitSlop={layout.hitSlop} onPress={onClose}>
          <Image source={images.icon_close_12_black} style={styles.close} />
        </Pressable>
      </View>
      <Text style={styles.text}>{t(text)}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  column: { width: unit2x(264), rowGap: unit2x(4) },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { ...font.baseR24, lineHeight: unit2x(16), color: color.black3 },
  title: { ...font.baseB24, color: color.primary_pink },
  close: { width: unit2x(12), height: unit2x(12) },
});
