/*
 * Draws the bar at the top of a hot content: the brand on the left, if there is one, and a button
 * that goes back. Pressing the brand logs the click and then opens either the store or the page of
 * that brand. The item is handed in from outside, and the bar keeps no state of its own.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { HeaderIcon } from '@/components/Header';
import { CachedImage } from '@/components/Pictures';
import { HOTS_BRAND } from '@/store/constants/ads';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigator from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, getStatusBarHeight, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { HotContentItem } from '../contents/hots';
import { logPageClick } from './logs';

/** A matching discount is the shop's own offer, whatever brands are in it. */
function BrandIcon({ item }: { item: HotContentItem }) {
  // Decides logo, name and destination alike, so the three can't disagree.
  const isOurs = item.buttonType === 'matching';
  // The click is logged whatever follows. Without a `brandId` there is no page to open, and the
  // press ends there.
  const open = useDebouncedPress(() => {
    logPageClick(item, HOTS_BRAND, { type: 'brand' });
    if (isOurs) navigator.navigate('Store');
    else if (item.brandId) navigator.push('Brand', { brandNo: item.brandId });
  });
  return (
    <Pressable role="link" onPress={open} style={styles.brand}>
      <CachedImage
        source={isOurs ? images.qivLogo : item.brandIcon}
        contentFit="contain"
        style={styles.icon}
      />
      <View>
        <Text style={styles.name}>{isOurs ? t('quorvel') : item.brandName}</Text>
        {item.isAdMark && <Text style={styles.mark}>AD</Text>}
      </View>
    </Pressable>
  );
}

/**
 * `item` is optional because the screen also shows this bar before there are contents, so that it
 * can still be closed. The test is against undefined: an empty brand name still draws the block.
 */
export function Header({ item }: { item?: HotContentItem }) {
  const navigation = useNavigation();
  const close = useDebouncedPress(() => navigation.goBack());
  return (
    <View style={styles.header}>
      {item?.brandName !== undefined && <BrandIcon item={item} />}
      <HeaderIcon source={images.icon_close_white} label={t('close')} onPress={close} />
    </View>
  );
}

/**
 * The brand's automatic right margin pushes the close button to the edge; without a brand,
 * `flex-end` keeps it there. The status bar height is read once, when the module loads.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: unit2x(30),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    marginTop: getStatusBarHeight() + unit2x(10),
    marginHorizontal: unit2x(15),
  },
  brand: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(8), marginRight: 'auto' },
  icon: {
    width: unit2x(30),
    height: unit2x(30),
    borderRadius: unit2x(15),
    borderWidth: unit2x(0.5),
    borderColor: color.alpha_15,
    backgroundColor: color.white,
  },
  name: { ...font.baseB28, ...line2x(16), letterSpacing: -0.2, color: color.white },
  mark: { ...font.baseR20, color: color.white },
});
