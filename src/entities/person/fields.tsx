/*
 * Draws the fields of an account page: a title, and a value that opens its editor when pressed.
 * The link steers the value: where a press leads, whether the text is a translation key and how
 * many lines it may take. `FieldLink` ties each screen to its params, so the two go to the stack
 * as a matching pair.
 */
import { Image, Pressable, StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import stack from '@/store/navigation';
import { t } from '@/store/texts';
import { c, color, font, getHitslop, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** The editor of a field. "email": it has none. */
export type FieldLink =
  | { link: 'email' | 'EditPassword' | 'EditUserName' | 'EditAddress'; params?: undefined }
  | { link: 'VerifyPhone'; params: { isModifyMode: boolean } };

export const UserFieldTitle = ({ title, textStyle }: { title: string; textStyle?: StyleProp<TextStyle> }) => (
  <Text style={[styles.title, textStyle]}>{t(title)}</Text>
);

interface UserFieldItemProps {
  navigateType: FieldLink;
  text?: string;
  /** The key of what stands in for a missing value. */
  emptyText?: string;
  loading?: boolean;
  /** False hides the arrow. */
  isNotPartner?: boolean;
}

/** The value of an account's field, which opens its editor. */
export function UserFieldItem({
  navigateType: { link, params },
  text = '',
  emptyText = '',
  loading = false,
  isNotPartner = true,
}: UserFieldItemProps) {
  // This hook stands before the early returns, because React needs the same hooks in every render.
  const open = useDebouncedPress(() => link !== 'email' && stack.push(link, params));
  if (loading) return null;

  const value = (
    <Text
      numberOfLines={link === 'EditAddress' ? undefined : 1}
      style={[styles.value, text ? c.gray_800 : c.gray_400]}
    >
      {link === 'EditPassword' ? t(text) : text || (emptyText && t(emptyText))}
    </Text>
  );
  // Without an editor the bare text is enough, with no button role and no arrow.
  if (link === 'email') return value;
  return (
    <Pressable role="button" hitSlop={getHitslop(10, 10, 10, 10)} onPress={open} style={layout.flexRow}>
      {value}
      {isNotPartner && <Image source={images.ic_12_next} style={styles.arrow} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  title: { ...font.baseB28, width: unit2x(70), lineHeight: unit2x(20), color: color.gray_800 },
  value: { ...font.baseR28, width: unit2x(200), lineHeight: unit2x(20) },
  arrow: { width: unit2x(12), height: unit2x(12), marginLeft: unit2x(18) },
});
