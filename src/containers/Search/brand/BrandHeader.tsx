/*
 * Draws the top of a brand's page: logo, names, like button, and below them either a request row
 * or the two main tabs. Whether the brand has a shop decides between those two, so they are never
 * shown together. The selected tab belongs to the parent, which gets each press through
 * `onClickMainTab`. The like state comes from the shared `brandLikes` switch, for which the brand
 * row supplies the starting value.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Like } from '@/components/Animation';
import { CachedImage } from '@/components/Pictures';
import { brandLikes } from '@/entities/like/switches';
import { t } from '@/store/texts';
import { debounceShortTime } from '@/store/utils/debounce';
import { bd, color, font, getHitslop, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Tap } from '../parts/Tap';
import { brandWishLog, hasShop, type BrandDetailRow } from './logs';
import { RequestBrandButton } from './RequestBrandButton';

/**
 * The tabs in the order they are drawn. `value` is what the page works with and `label` is a text
 * key, so the tab with the value 'cosmetics' takes its title from 'baskets'. `as const` keeps the
 * exact strings, on which the type below depends.
 */
const mainTabs = [
  { value: 'shopping', label: 'shopping' },
  { value: 'cosmetics', label: 'baskets' },
] as const;

/**
 * Derived from the table as 'shopping' | 'cosmetics', so a tab added there widens this type by
 * itself. `BrandPage` treats whatever isn't 'shopping' as cosmetics, so a third tab would need
 * handling there too.
 */
export type MainTab = (typeof mainTabs)[number]['value'];

interface BrandHeaderProps {
  brand: BrandDetailRow;
  currentMainTab: MainTab;
  onClickMainTab: (tab: MainTab) => void;
}

/**
 * Without a shop there is no tab list, hence no way to reach the shopping tab; `BrandPage` starts
 * such a brand on cosmetics to match.
 */
export const BrandHeader = ({ brand, currentMainTab, onClickMainTab }: BrandHeaderProps) => (
  <>
    <View style={styles.row}>
      <CachedImage
        source={{ uri: brand.BRAND_IMG, cache: 'web' }}
        contentFit="contain"
        style={[styles.logo, layout.thumbBorder]}
      />
      <View style={layout.flex}>
        <Text role="heading" numberOfLines={2} style={styles.name}>
          {brand.BRAND_NM}
        </Text>
        <Text numberOfLines={2} style={styles.grey}>
          {brand.BRAND_ENG_NM}
        </Text>
      </View>
      <BrandHeart brand={brand} />
    </View>
    {!hasShop(brand) && (
      <View style={styles.request}>
        <Text style={styles.grey}>{t('brand/notInShop')}</Text>
        <RequestBrandButton brand={brand} />
      </View>
    )}
    <View style={styles.band} />
    {hasShop(brand) && (
      <View role="tablist" style={styles.tabs}>
        {mainTabs.map(({ value, label }) => (
          <Pressable
            key={value}
            role="tab"
            aria-selected={value === currentMainTab}
            onPress={() => onClickMainTab(value)}
            style={[styles.tab, layout.center, value === currentMainTab && bd.black3]}
          >
            <Text style={[styles.tabText, value === currentMainTab && font.baseB30]}>{t(label)}</Text>
          </Pressable>
        ))}
      </View>
    )}
  </>
);

function BrandHeart({ brand }: { brand: BrandDetailRow }) {
  // Only a count of exactly 1 is taken as liked, so a missing count or the string '1' would read
  // as not liked. The whole row goes along as `record`.
  const like = { brandId: brand.brandNo, isLike: brand.ME_LIKE_CNT === 1, record: brand };
  const brandLiked = brandLikes.use(like);
  // The wish is logged from `onTaken` and only if the like was switched on; taking a like back
  // leaves no log entry here.
  const handleClickBrandLike = () =>
    brandLikes.press(like, { onTaken: (isOn) => isOn && brandWishLog(brand) });
  return (
    <Tap
      role="checkbox"
      aria-label={t('brand/like')}
      aria-checked={brandLiked}
      hitSlop={getHitslop(10, 10, 10, 10)}
      wait={debounceShortTime()}
      onPress={handleClickBrandLike}
    >
      <Like
        isOn={brandLiked}
        onComponent={<Image source={images.icon_bt_20_like_on} style={styles.heart} />}
        offComponent={<Image source={images.ic_24_zzim} style={styles.heart} />}
      />
    </Tap>
  );
}

/**
 * Each tab always has its bottom border, transparent until selected. Selecting one therefore only
 * changes a colour and doesn't move the text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(15),
    paddingHorizontal: unit2x(15),
    paddingTop: unit2x(5),
  },
  logo: { width: unit2x(60), height: unit2x(60), borderRadius: unit2x(12) },
  name: { ...font.baseB36, marginBottom: unit2x(2), color: color.black3 },
  grey: { ...font.baseR26, color: color.gray_400 },
  heart: { width: unit2x(24), height: unit2x(24) },
  request: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: unit2x(12),
    marginHorizontal: unit2x(15),
  },
  band: { height: unit2x(10), marginTop: unit2x(15), backgroundColor: color.gray_50 },
  tabs: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: unit2x(15),
    borderBottomWidth: 1,
    borderBottomColor: color.gray_50,
  },
  tab: { width: unit2x(158), height: unit2x(44), borderBottomWidth: unit2x(3), borderColor: 'transparent' },
  tabText: { ...font.baseR30, color: color.black3 },
});
