/*
 * Draws one suggested cosmetic with its picture, tags and names, and a matching button beneath.
 * The button sits beside the pressable body and not inside it, so the two presses stay separate.
 * Both go through the debounced hook, called on each render in the same order.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/components/HomeBlock/Button';
import { CardPicture, Names } from '@/entities/cosmetic/cardParts';
import { SkinColorTag } from '@/entities/cosmetic/SkinColorTag';
import { SKIN_RESULT } from '@/store/constants/ads';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, unit2x } from '@/theme';
import type { SuggestCosmetic } from '../suggestions';

/**
 * Two cards share a carousel page 360 wide with 17 of padding on both sides. That leaves 326, so
 * two cards of 158 take 316 and 10 remains as the gap. Above 163 they would no longer fit.
 */
const CARD = unit2x(158);

const square = { width: CARD, height: CARD };

export const CosmeticsSkinMatchingCard = ({
  cosmetics,
  onClick,
  onMatching,
}: {
  cosmetics: SuggestCosmetic;
  onClick: () => void;
  onMatching: () => void;
}) => (
  <View style={styles.card}>
    <Pressable role="link" style={styles.body} onPress={useDebouncedPress(onClick)}>
      <CardPicture cosmetics={cosmetics} location={SKIN_RESULT} size={square} style={square} />
      <View style={styles.tags}>
        <SkinColorTag skinTags={cosmetics.efficacy} tagSlicePosition={2} tagContainerStyle={styles.tag} />
      </View>
      <View style={styles.names}>
        <Names
          brandName={cosmetics.brandName}
          name={cosmetics.name}
          isMarked={cosmetics.isAdvertisement}
          lines={3}
        />
      </View>
    </Pressable>
    <Button fill bold containerStyle={styles.match} onPress={useDebouncedPress(onMatching)}>
      {t('matching')}
    </Button>
  </View>
);

const styles = StyleSheet.create({
  card: { width: CARD, borderRadius: unit2x(14), overflow: 'hidden', backgroundColor: color.white },
  body: { flex: 1 },
  tags: { position: 'absolute', top: unit2x(8), left: unit2x(8) },
  tag: { marginRight: unit2x(3) },
  names: { padding: unit2x(10), paddingBottom: 0 },
  match: {
    height: unit2x(34),
    margin: unit2x(8),
    marginTop: 0,
    borderRadius: unit2x(8),
    backgroundColor: color.matching_blue,
  },
});
