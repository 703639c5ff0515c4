/*
 * Draws a bordered box with two parts: a row that can be pressed, and under it a notice on time
 * jumps. It keeps no state and loads nothing. The press goes straight to the caller, and in
 * `UsedGoods` that starts the report about a wrong product.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** How cosmetics come to their seconds, and the way to report a wrong one. */
export function TimeJumpPolicy({ onClickErrorButton }: { onClickErrorButton: () => void }) {
  return (
    <View style={styles.box}>
      <Pressable role="button" style={styles.report} onPress={onClickErrorButton}>
        <Text style={styles.question}>{t('questionCosmetic4')}</Text>
        <Image source={images.icon_next_white_24} style={styles.arrow} />
      </Pressable>
      <View style={styles.notice}>
        <Text style={styles.title}>{t('timeJumpPolicyTitle')}</Text>
        <Text style={styles.text}>{t('timeJumpPolicy')}</Text>
      </View>
    </View>
  );
}

/**
 * `flex: 1` on the question takes the free width of the row and so keeps the arrow at the right
 * end. The row's bottom border is the line between it and the notice.
 */
const styles = StyleSheet.create({
  box: {
    marginTop: unit2x(20),
    marginHorizontal: unit2x(15),
    borderWidth: unit2x(1),
    borderColor: color.gray_700,
    borderRadius: unit2x(10),
  },
  report: {
    ...layout.flexRow,
    height: unit2x(48),
    paddingLeft: unit2x(15),
    paddingRight: unit2x(8),
    borderBottomWidth: unit2x(1),
    borderBottomColor: color.gray_700,
  },
  question: { ...font.baseM28, flex: 1, color: color.white },
  arrow: { width: unit2x(24), height: unit2x(24) },
  notice: { padding: unit2x(15), gap: unit2x(4) },
  title: { ...font.baseB24, color: color.gray_c },
  text: { ...font.baseR24, ...line2x(18), color: color.gray6 },
});
