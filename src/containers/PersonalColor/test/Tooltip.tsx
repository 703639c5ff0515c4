/*
 * Draws a guide button in the top left corner of the camera area and, while open, a box of advice
 * below it. One boolean holds the whole state: the guide button flips it, and the small cross in
 * the box clears it. Nothing outside is told, so the test goes on unchanged whether the box is
 * open or not.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, getHitslop, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * Numbered by their place, so the first line starts with "1. ". Each text is also its line's React
 * key, so no two may be the same.
 */
const tips = [
  '피부톤이 더 생기 있고 화사해 보이는 컬러',
  '잡티나 다크서클, 팔자주름, 홍조가 덜 눈에 띄는 컬러',
  '웃었을 때 치아가 더 하얘 보이는 컬러',
];

/** The guide to choosing a colour, behind its button. */
export function Tooltip() {
  const [isOpen, setOpen] = useState(false);
  // Flips the value of the current render, and a second quick press would undo the first, hence
  // the debounced press. The cross needs none: it sets false outright, so pressing it twice
  // changes nothing.
  const toggle = useDebouncedPress(() => setOpen(!isOpen));
  return (
    <View style={styles.corner}>
      <Pressable role="button" aria-label={t('personalColor/guide')} aria-expanded={isOpen} onPress={toggle}>
        <Image source={images.pcolor_guide} style={styles.button} />
      </Pressable>
      {isOpen && (
        <View style={styles.box}>
          <View style={styles.head}>
            <Text style={styles.title}>이런 컬러를 선택하세요</Text>
            <Image source={images.img_emo_index} style={styles.finger} />
          </View>
          {tips.map((tip, place) => (
            <Text key={tip} style={styles.line}>
              <Text style={font.baseB24}>{`${place + 1}. `}</Text>
              {tip}
            </Text>
          ))}
          <Text style={[styles.line, styles.last]}>
            {'둘다 안 어울린다고 생각된다면\n상대적으로 더 어울리는 컬러를 선택해주세요'}
          </Text>
          <Pressable
            role="button"
            aria-label={t('close')}
            hitSlop={getHitslop(10, 10, 10, 10)}
            onPress={() => setOpen(false)}
            style={styles.close}
          >
            <Image source={images.icon_close_12_black} style={styles.cross} />
          </Pressable>
        </View>
      )}
    </View>
  );
}

/**
 * The corner is absolute, so opening the box moves nothing else on the screen. The box has a
 * minimum height rather than a fixed one and grows with longer texts.
 */
const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: unit2x(20),
    left: unit2x(18),
    alignItems: 'flex-start',
    gap: unit2x(10),
  },
  button: { width: unit2x(107), height: unit2x(36) },
  box: {
    width: unit2x(300),
    minHeight: unit2x(160),
    padding: unit2x(14),
    borderRadius: unit2x(12),
    backgroundColor: color.white,
  },
  head: { ...layout.flexRow, gap: unit2x(4), marginBottom: unit2x(8) },
  title: { ...font.baseB28, color: color.black3 },
  finger: { width: unit2x(18), height: unit2x(18) },
  line: { ...font.baseR24, lineHeight: unit2x(19), color: color.black3 },
  last: { marginTop: unit2x(10), color: color.gray_400 },
  close: { position: 'absolute', top: unit2x(16), right: unit2x(16) },
  cross: { width: unit2x(12), height: unit2x(12) },
});
