/*
 * Loads a short list of a person's saved cosmetics and shows them as icons on one pressable card.
 * The flag isNotMyQiv decides both where the press leads and whether an empty list is worth a
 * card.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { loadLikeCosmetics, rowsOf } from '@/api/rest';
import { CosmeticsIcon } from '@/entities/cosmetic/GoodsImage';
import { keyOfCosmetic } from '@/entities/cosmetic/identity';
import { toCosmeticsFromLikeCosmetics } from '@/entities/cosmetic/record';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';

interface ActivityLikeGoodsProps {
  userId: number;
  isNotMyQiv?: boolean;
  /**
   * Only used as a parameter of the other person's list; the own list opens without it.
   */
  yourNickName?: string;
  title?: string;
}

/** The three cosmetics that a person saved last, and the way to the rest. */
export function ActivityLikeGoods({
  userId,
  isNotMyQiv = false,
  yourNickName = '',
  title = t('yourQiv/yourZZimButton'),
}: ActivityLikeGoodsProps) {
  // Asks for page 1 with three rows, which is as many icons as the card is meant to hold.
  const { data: rows } = useFreshRead(() => rowsOf(loadLikeCosmetics(1, 3, userId)));
  const open = useDebouncedPress(() =>
    isNotMyQiv
      ? navigation.push('YourZZim', { yourId: userId, targetUserNickName: yourNickName })
      : navigation.push('ZZimCosmetics'),
  );

  // Nothing is drawn until the rows are there. With zero rows, another person's card disappears,
  // while the own card stays with its title alone and still leads to the list.
  if (!rows || (isNotMyQiv && rows.length === 0)) return null;
  return (
    <Pressable role="link" onPress={open} style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      {rows.map(toCosmeticsFromLikeCosmetics).map(({ id }) => (
        <CosmeticsIcon key={keyOfCosmetic(id)} cosmeticsId={id} style={styles.icon} />
      ))}
    </Pressable>
  );
}

/**
 * The title takes the free width, which pushes the icons to the right edge.
 */
const styles = StyleSheet.create({
  card: {
    ...layout.flexRow,
    gap: unit2x(4),
    height: unit2x(60),
    marginHorizontal: unit2x(15),
    marginTop: unit2x(15),
    paddingLeft: unit2x(15),
    paddingRight: unit2x(8),
    borderRadius: unit2x(10),
    backgroundColor: color.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.08)',
  },
  title: { ...font.baseB28, flex: 1, color: color.gray_800 },
  icon: { width: unit2x(44), height: unit2x(44), borderRadius: unit2x(5) },
});
