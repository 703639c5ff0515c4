/*
 * Shows 5000 generated cards in a RecyclingList, from an array built once at module load so that
 * it keeps its identity between renders.
 */
import { StyleSheet, View } from 'react-native';
import { RecyclingList } from '@/components/RecyclingList';
import { CosmeticsHorizontal } from '@/entities/cosmetic/CosmeticsHorizontal';
import { getProductImgUri } from '@/store/urls/content';
import { unit2x } from '@/theme';

export const title = '긴 목록';

/**
 * brandName counts from 1 and is unique, which keyExtractor relies on. Goods numbers repeat every
 * 250 cards: index 0 and index 250 both give 10001, and index 249 gives 10250.
 */
const cards = Array.from({ length: 5000 }, (_, index) => ({
  brandName: `${index + 1}번째 카드`,
  name: '촉촉한 과즙 틴트',
  thumbnail: { uri: getProductImgUri(10, 10_001 + (index % 250)) },
}));

/** `npm run bench` scrolls through it. */
export const Content = () => (
  <RecyclingList
    data={cards}
    keyExtractor={({ brandName }) => brandName}
    renderItem={({ item }) => (
      <View role="listitem" style={styles.card}>
        <CosmeticsHorizontal cosmetics={item} />
      </View>
    )}
  />
);

const styles = StyleSheet.create({ card: { paddingHorizontal: unit2x(15), paddingVertical: unit2x(8) } });
