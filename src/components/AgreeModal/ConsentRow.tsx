/*
 * Draws a single consent as two neighbouring press areas: the box with its texts, and an arrow to
 * the details. As neither lies inside the other, a press on the arrow doesn't change the tick. The
 * row keeps no tick of its own but shows `checked` and asks for a change through onToggle.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, getHitslop, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';

export interface ConsentIcons {
  on: PackagedImage;
  off: PackagedImage;
  /**
   * In design points, for width and height alike.
   */
  size: number;
}

interface ConsentRowProps {
  label: string;
  /**
   * Drawn as a second, paler line under the label; left out when there is none.
   */
  note?: string;
  checked: boolean;
  icons: ConsentIcons;
  /**
   * Takes no argument: the row doesn't know which term it shows, so the parent binds the name.
   */
  onToggle: () => void;
  /** Shows what the term says. */
  onOpen?: () => void;
}

/** One term: a box to tick and, at the right, the way to its text. */
export function ConsentRow({ label, note, checked, icons, onToggle, onOpen }: ConsentRowProps) {
  // Only the picture follows this size. The column around it stays 24 points wide, so the label
  // starts at the same place with other icons.
  const side = unit2x(icons.size);
  return (
    <View style={styles.agreeItem}>
      <Pressable
        role="checkbox"
        aria-checked={checked}
        aria-label={label}
        hitSlop={getHitslop(10, 0, 10, 10)}
        onPress={onToggle}
        style={styles.choice}
      >
        <View style={styles.agreeIcon}>
          <Image source={checked ? icons.on : icons.off} style={{ width: side, height: side }} />
        </View>
        <View style={styles.texts}>
          <Text style={styles.agreeTxt}>{label}</Text>
          {note && <Text style={styles.note}>{note}</Text>}
        </View>
      </Pressable>
      {onOpen && (
        <Pressable
          role="button"
          aria-label={t('agreement/detail', { term: label })}
          hitSlop={getHitslop(14, 14, 14, 14)}
          onPress={onOpen}
        >
          <Image source={images.ic_12_next} style={styles.agreeNavi} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The icon column is as high as one line of the label, 20 points, which keeps the icon beside the
 * first line when the label wraps. `flexShrink` makes a long label wrap instead of pushing the
 * arrow out.
 */
const styles = StyleSheet.create({
  agreeItem: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  choice: { flexDirection: 'row', flexShrink: 1 },
  agreeIcon: { width: unit2x(24), height: unit2x(20), alignItems: 'center', justifyContent: 'center' },
  texts: { flexShrink: 1, marginLeft: unit2x(8) },
  agreeTxt: { ...font.baseR28, lineHeight: unit2x(20), color: color.gray_800 },
  note: { ...font.baseR24, lineHeight: unit2x(18), color: color.gray_400 },
  agreeNavi: { width: unit2x(12), height: unit2x(12), marginLeft: unit2x(12) },
});
