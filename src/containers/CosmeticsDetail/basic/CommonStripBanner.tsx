/*
 * Shows the rows of one banner code as a looping carousel, either as pictures or as text banners.
 * The rows are first narrowed, by the cosmetic they aim at or by whether they have a name, and a
 * tap opens the row's link and then logs the click. When no row is left, nothing is drawn at all.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { Pressable, type ImageStyle, type StyleProp } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { TextBanner } from '@/components/Banners/StripBanner';
import { Carousel } from '@/components/Carousel';
import { Band } from '@/components/Layout';
import { CachedImage } from '@/components/Pictures';
import { navigatePage } from '@/shared/links/bannerLinks';
import { bannerNameLog, type CommonCodeRow } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { t } from '@/store/texts';
import { makeBannerImageUrl } from '@/store/urls/media';
import { shuffled } from '@/store/utils/lists';
import { unit2x } from '@/theme';
import { isVisibleBanner, type BannerTarget } from '../model/banners';

interface CommonStripBannerProps extends Partial<BannerTarget> {
  bannerCode: number;
  customStyle?: StyleProp<ImageStyle>;
  onlyImageBanner?: boolean;
  /** Shows the banners that aim at this cosmetic, in an order that chance decides. */
  isExposureCosmeticBanner?: boolean;
}

const SIZE = { width: unit2x(360), height: unit2x(70) };

/** A picture that fails takes the whole strip away. */
export function CommonStripBanner(props: CommonStripBannerProps) {
  // Ids that aren't passed become 0, so isVisibleBanner gets a number for each of them.
  const { shopId = 0, goodsNo = 0, brandId = 0, onlyImageBanner = false, isExposureCosmeticBanner } = props;
  const navigation = useNavigation();
  const all = useCodeRows(props.bannerCode);
  const [isBroken, setBroken] = useState(false);
  // Each shuffle may give another order, so without the memo the banners could change places on
  // any render. In the other mode, a row without cdNm counts as a picture and one with it as text:
  // an empty cdNm gives !cdNm = true, which is kept when onlyImageBanner is true and dropped when
  // it is false.
  const rows = useMemo(
    () =>
      isExposureCosmeticBanner
        ? shuffled(all.filter((row) => isVisibleBanner(row, { shopId, goodsNo, brandId })))
        : all.filter(({ cdNm }) => !cdNm === onlyImageBanner),
    [all, isExposureCosmeticBanner, onlyImageBanner, shopId, goodsNo, brandId],
  );
  // This return has to stay below the hooks, which must run on every render. Nothing sets isBroken
  // back, so after one failed picture the strip stays away until it is mounted anew.
  if (rows.length === 0 || isBroken) return null;

  // A picture is logged under its cdId, which also names its image file, while every text banner
  // is logged as 'text'.
  function open({ cdId, cdNm, cdNote, cdEtc1, cdDitc }: CommonCodeRow) {
    navigatePage(navigation, cdNote, cdNm, cdEtc1);
    logEvent('click_banner', {
      banner_id: cdDitc,
      banner_name: onlyImageBanner ? cdId : 'text',
      from: bannerNameLog[Number(cdDitc)],
    });
  }

  return (
    <>
      <Carousel
        {...SIZE}
        data={rows}
        loop
        autoplayInterval={4000}
        renderItem={({ item }) =>
          onlyImageBanner ? (
            <Pressable role="link" aria-label={t('see/contents')} onPress={() => open(item)}>
              <CachedImage
                source={{ uri: makeBannerImageUrl(item.cdId) }}
                style={[SIZE, props.customStyle]}
                onError={() => setBroken(true)}
              />
            </Pressable>
          ) : (
            <TextBanner row={item} onPress={() => open(item)} />
          )
        }
      />
      {!isExposureCosmeticBanner && <Band />}
    </>
  );
}
