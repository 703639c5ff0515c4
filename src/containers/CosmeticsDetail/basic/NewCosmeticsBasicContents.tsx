/*
 * Puts together the basic part of a cosmetic's page: the facts, the products on sale, a promotion,
 * the long detail pictures, a link to request an edit and the description. Everything is drawn
 * from one detail object, and sections without data are left out. The detail pictures load in two
 * steps, the first one alone and then the others.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { showActionSheet } from '@/components/ActionSheet';
import { Band } from '@/components/Layout';
import { LoadingSpinner } from '@/components/Loading';
import { AutoHeightFastImage } from '@/components/Pictures/proportions';
import { goodsLog } from '@/entities/cosmetic/options/logs';
import type { CosmeticInfo } from '@/entities/cosmetic/options/rules';
import { askAbout, cosmeticActionOption } from '@/entities/cosmetic/requestEdit';
import { useTargetCosmeticBanner } from '@/entities/cosmetic/targetEvent';
import { COSMETIC_BANNERCODE, INIT_PRODUCTS_LIMIT } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { getSpecialEventImage, makeGoodsDetailImage } from '@/store/urls/media';
import { csvToArray } from '@/store/utils/parse';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { CommonStripBanner } from './CommonStripBanner';
import { CosmeticFacts, type CosmeticFactsProps } from './CosmeticFacts';
import { CosmeticShopProducts } from './CosmeticShopProducts';

type BasicContentsProps = CosmeticFactsProps & { onClickProductModal: () => void };

/**
 * The props other than onClickProductModal are exactly those of CosmeticFacts and go to it as a
 * whole, so a prop added there needs no change here.
 */
export function NewCosmeticsBasicContents({ onClickProductModal, ...facts }: BasicContentsProps) {
  const { cosmetics: info, products } = facts.detail;

  // The options are kept in a variable because the index that comes back refers to that very
  // array. Index 0 and anything below it end without a request, so a real choice must never be put
  // first in the list.
  async function onClickRequestButton() {
    const options = cosmeticActionOption();
    const index = await showActionSheet({ title: t('requestEdit'), options });
    if (index > 0) askAbout(info, options[index] ?? '');
  }

  // The shop section waits until products exists. If the limit were 10, then 13 products would
  // show 10 cards and the button for more, while exactly 10 would show no button.
  return (
    <>
      <CosmeticFacts {...facts} />
      {products && (
        <CosmeticShopProducts
          productIds={products.slice(0, INIT_PRODUCTS_LIMIT)}
          showMoreButton={products.length > INIT_PRODUCTS_LIMIT}
          onClickMoreButton={onClickProductModal}
          log={goodsLog(info)}
        />
      )}
      <Band />
      <Promotion info={info} />
      <DetailImages names={csvToArray(info.goodsNote)} />
      <Pressable
        role="button"
        hitSlop={layout.hitSlop}
        onPress={() => void onClickRequestButton()}
        style={styles.request}
      >
        <Text style={styles.link}>{t('requestEdit')}</Text>
      </Pressable>
      {!!info.goodsDesc && (
        <View style={styles.description}>
          <Text role="heading" style={styles.title}>
            {t('cosmeInformTitle')}
          </Text>
          <Text style={styles.text}>{info.goodsDesc}</Text>
        </View>
      )}
    </>
  );
}

/**
 * An event aimed at this cosmetic comes first. Without one, the strip takes its place and shows
 * picture banners that fit the shop, cosmetic or brand ids, in random order. With
 * isExposureCosmeticBanner set, the strip adds no band below itself.
 */
function Promotion({ info: { shopId, goodsNo, goodsBrandId } }: { info: CosmeticInfo }) {
  const { showBanner, eventInfo, handleClickBanner } = useTargetCosmeticBanner(shopId, goodsNo);
  return showBanner && eventInfo ? (
    <Pressable role="link" aria-label={t('see/contents')} onPress={() => handleClickBanner(eventInfo.link)}>
      <AutoHeightFastImage source={{ uri: getSpecialEventImage(eventInfo.imageUrl) }} style={styles.wide} />
    </Pressable>
  ) : (
    <CommonStripBanner
      bannerCode={COSMETIC_BANNERCODE}
      shopId={shopId}
      goodsNo={goodsNo}
      brandId={goodsBrandId ?? 0}
      onlyImageBanner
      isExposureCosmeticBanner
    />
  );
}

/** They are long and heavy, so the first has the network to itself. */
function DetailImages({ names }: { names: string[] }) {
  // While this is false the slice ends at 1, so a single picture is mounted, with a spinner below
  // it. Once it is true the end is undefined, which means the whole list.
  const [hasFirst, setHasFirst] = useState(false);
  // Every picture calls this when its load ends, but after the first call the state is already
  // true and nothing changes. By React Native's convention onLoadEnd follows a failure too, so a
  // broken first picture shouldn't hold back the others.
  const onEndLoadFirstImage = () => setHasFirst(true);
  // Without this check a cosmetic with no pictures would show the spinner for good, since no load
  // would ever end.
  if (!names[0]) return null;
  return (
    <>
      {names.slice(0, hasFirst ? undefined : 1).map((name) => (
        <AutoHeightFastImage
          key={name}
          source={{ uri: makeGoodsDetailImage(name) }}
          style={styles.picture}
          onLoadEnd={onEndLoadFirstImage}
        />
      ))}
      {!hasFirst && (
        <View style={styles.waiting}>
          <LoadingSpinner size="small" />
        </View>
      )}
    </>
  );
}

/**
 * The spinner's box takes 300 units, which keeps the request link and the description well down
 * the page while the first picture is still on its way.
 */
const styles = StyleSheet.create({
  wide: { width: '100%' },
  // A picture without any height is never loaded.
  picture: { width: '100%', minHeight: 1 },
  waiting: { height: unit2x(300), justifyContent: 'center' },
  request: { alignSelf: 'center', marginTop: unit2x(20), marginBottom: unit2x(40) },
  link: { ...font.baseR26, color: color.gray_400, textDecorationLine: 'underline' },
  description: {
    gap: unit2x(10),
    padding: unit2x(15),
    paddingTop: unit2x(24),
    paddingBottom: unit2x(40),
    backgroundColor: color.gray_10,
  },
  title: { ...font.baseB30, color: color.gray_850 },
  text: { ...font.baseR26, ...line2x(20), color: color.gray_700 },
});
