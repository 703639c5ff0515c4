/*
 * Draws one delivery address as a card, with buttons to change, delete or choose it. The card
 * holds no address state of its own: the owner passes in the address and the handlers, and each
 * press goes through a debounce first. The change and delete buttons appear only if their handlers
 * are given, while the choose button follows a flag.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { BarButton } from '@/components/Form/BarButton';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { readablePhone } from '@/store/utils/text';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { DeliveryAddress } from './address';

interface AddressCardProps {
  deliveryAddress: DeliveryAddress;
  /**
   * Decides alone whether the choose button shows; passing `onClickSelect` without it has no
   * visible effect.
   */
  selectable?: boolean;
  /** Both are left out where the shop doesn't say which address it is. */
  onClickUpdate?: () => void;
  onClickDelete?: () => void;
  onClickSelect?: () => void;
}

export function AddressCard({
  deliveryAddress,
  selectable = false,
  onClickUpdate,
  onClickDelete,
  onClickSelect,
}: AddressCardProps) {
  const { addressName, receiver, contactNumber, address, detailAddress } = deliveryAddress;
  // All three hooks run even for a handler that was left out, because React needs the same hooks
  // in the same order on each render. The missing button is simply not drawn.
  const update = useDebouncedPress(onClickUpdate);
  const remove = useDebouncedPress(onClickDelete);
  const select = useDebouncedPress(onClickSelect);
  // `||` and not `??`, since an unnamed address holds an empty string: with `addressName` '' and
  // `receiver` 'A' the title is 'A'.
  const title = addressName || receiver;
  // The group takes the title as its label, so a screen reader can tell apart buttons that read
  // the same on each card.
  return (
    <View role="group" aria-label={title} style={styles.card}>
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {onClickDelete && (
          <Pressable role="button" aria-label={t('cart/remove')} hitSlop={unit2x(12)} onPress={remove}>
            <Image source={images.ic_12_delete_gray} style={styles.delete} />
          </Pressable>
        )}
      </View>
      <View style={styles.row}>
        <Text style={styles.text}>{receiver}</Text>
        <View style={styles.bar} />
        <Text style={styles.text}>{readablePhone(contactNumber)}</Text>
      </View>
      <Text style={styles.text}>{`${address} ${detailAddress}`}</Text>
      <View style={[styles.row, styles.buttons]}>
        {onClickUpdate && (
          <BarButton small look="outline" label={t('recentAddress/update')} onPress={update} />
        )}
        {selectable && <BarButton small label={t('recentAddress/select')} onPress={select} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: unit2x(16),
    rowGap: unit2x(4),
    borderWidth: 1,
    borderRadius: unit2x(8),
    borderColor: color.gray_100,
  },
  row: { ...layout.flexRow, columnGap: unit2x(8) },
  buttons: { marginTop: unit2x(10) },
  title: { ...font.baseB32, flex: 1, lineHeight: unit2x(24), color: color.gray_800 },
  delete: { width: unit2x(12), height: unit2x(12), margin: unit2x(4) },
  text: { ...font.baseR28, lineHeight: unit2x(20), color: color.gray_700 },
  bar: { width: 1, height: unit2x(10), backgroundColor: color.gray_150 },
});
