/*
 * Offers the candidates of one pouch category, looked up by cateId in the goods that the route
 * params bring along. Choosing a colour moves on to the page of that product, and no pick is
 * stored here. An intro popup lies over the page until it reports that it is done.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { HomeButton } from '@/components/Header';
import { Page } from '@/components/Page';
import { CachedImage } from '@/components/Pictures';
import { useRedDot } from '@/components/RedDot';
import { RichText } from '@/components/RichText';
import type { ScreenProps } from '@/components/screens';
import { Pill } from '@/entities/mission/CardModal';
import type { PouchCandidate } from '@/entities/mission/settings/pouch';
import { useOnMount } from '@/store/hooks/timing';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import screens from '@/store/navigation';
import { t } from '@/store/texts';
import { getDailyGoodsIntroImage, makeGoodsDefaultRepImage } from '@/store/urls/media';
import { alertWithOK } from '@/store/utils/alerts';
import { color, font, isIPhoneX, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { SubDailyGoodsIntroPopup } from './SubDailyGoodsIntroPopup';

function Candidate({ shopId, goodsNo, brandName, goodsNm }: PouchCandidate) {
  // Passes option 0 for whichever candidate is pressed; the option itself is not asked for on this
  // page.
  const open = useDebouncedPress(() => screens.push('CosmeticsDetail', { shopId, goodsNo, selectedOpt: 0 }));
  return (
    <View style={styles.candidate}>
      <CachedImage source={{ uri: makeGoodsDefaultRepImage(shopId, goodsNo) }} style={styles.picture} />
      <Text numberOfLines={1} style={styles.brand}>
        {brandName}
      </Text>
      <Text numberOfLines={1} style={styles.name}>
        {goodsNm}
      </Text>
      <Pill text={t('color/choice')} onPress={open} style={styles.button} textStyle={font.baseB28} />
    </View>
  );
}

/** The candidates for one place of the pouch, side by side. */
export default function SubDailyGoodsEvent({ route }: ScreenProps<'SubDailyGoodsEvent'>) {
  const navigation = useNavigation();
  // The fallbacks cover a route opened with no params or only some of them. A missing id becomes
  // null, which the check below tells apart from a category numbered 0.
  const { cateId = null, pouchGoods = {} } = route.params ?? {};
  // The popup is mounted while this is true, and its closing callback writes false back through
  // the same hook.
  const [showsIntro, setShowsIntro] = useRedDot('dailyGoods_intro_popup', true);
  // An empty map counts as broken, but a map that merely lacks this category does not: the page
  // then opens with its title and intro picture and no candidates.
  const isBroken = cateId === null || Object.keys(pouchGoods).length === 0;
  // Alerting and going back are side effects, so they wait for the mount instead of running during
  // render.
  useOnMount(() => {
    if (!isBroken) return;
    alertWithOK(t('alert/claim/error'));
    navigation.goBack();
  });
  // Stays below the hooks, since React needs them called in the same order on each render.
  if (isBroken) return null;

  // May be undefined for an id that the map doesn't hold, hence the optional access below.
  const category = pouchGoods[cateId];
  return (
    <Page title={t('event')} buttons={[<HomeButton key="home" />]}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
        <Text role="heading" style={styles.title}>
          {t('pouchEvent/title')}
        </Text>
        <CachedImage source={{ uri: getDailyGoodsIntroImage() }} style={styles.intro} />
        {category?.goods && (
          <>
            <RichText text={category.titleText} style={styles.title} />
            <View style={styles.candidates}>
              {category.goods.map((goods) => (
                <Candidate key={`${goods.shopId}_${goods.goodsNo}`} {...goods} />
              ))}
              <Image source={images.img_vs} style={styles.versus} />
            </View>
          </>
        )}
      </ScrollView>
      {showsIntro && <SubDailyGoodsIntroPopup onCloseIntroPopup={() => setShowsIntro(false)} />}
    </Page>
  );
}

/**
 * In a width of 360 two candidates fill the row as 30 + 140 + 20 + 140 + 30. The versus mark is
 * absolute, so it takes no part in the spacing; at left 156 and 48 wide its centre falls on 180,
 * the middle of the gap. Other candidate counts or widths would need new numbers here.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingTop: unit2x(40), paddingBottom: unit2x(isIPhoneX() ? 80 : 60) },
  title: {
    ...font.baseB40,
    marginBottom: unit2x(20),
    lineHeight: unit2x(28),
    textAlign: 'center',
    color: color.black3,
  },
  intro: { width: unit2x(300), height: unit2x(320), marginBottom: unit2x(40), borderRadius: unit2x(15) },
  candidates: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    paddingHorizontal: unit2x(30),
  },
  candidate: { width: unit2x(140) },
  picture: { width: unit2x(140), height: unit2x(140), borderRadius: unit2x(8) },
  brand: { ...font.baseB26, marginTop: unit2x(10), lineHeight: unit2x(19), color: color.black3 },
  name: { ...font.baseR26, lineHeight: unit2x(19), color: color.gray_700 },
  button: { width: unit2x(140), height: unit2x(40), marginTop: unit2x(12), borderRadius: unit2x(5) },
  versus: { position: 'absolute', top: unit2x(60), left: unit2x(156), width: unit2x(48), height: unit2x(28) },
});
