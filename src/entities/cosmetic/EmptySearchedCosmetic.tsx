import { Pressable, StyleSheet, Text, View } from 'react-native';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { bottomSpace, color, font, unit, unit2x } from '@/theme';

/** Closes a list of cosmetics with the way to ask for one that it lacks. */
export function EmptySearchedCosmetic({ keyword }: { keyword: string }) {
  const onPressRequestButton = () => navigation.push('ProductRequest', { keyword });
  return (
    <View style={styles.block}>
      <Text style={styles.text}>{t('search/cosmetic/empty')}</Text>
      <Pressable role="button" onPress={onPressRequestButton} style={styles.button}>
        <Text style={styles.label}>{t('cosmetic/request')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: 'center', marginTop: unit(43), marginBottom: unit2x(40) + bottomSpace },
  text: { ...font.baseR28, color: color.gray_400 },
  button: {
    marginTop: unit2x(10),
    paddingHorizontal: unit2x(12),
    paddingVertical: unit2x(9),
    borderRadius: unit2x(17),
    backgroundColor: color.black3,
  },
  label: { ...font.baseR26, lineHeight: unit2x(16), color: color.white, textAlign: 'center' },
});
