/*
 * Draws the lists of recently viewed cosmetics, products and videos. Each hands a read function to
 * usePages and the result to SavedList, adding its own key, placeholder, empty message and card.
 * None has an edit mode, so nothing is ticked or removed here.
 */
import { StyleSheet } from 'react-native';
import { graphqlApi, needed } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { loadWatchedVideos, rowsOf } from '@/api/rest';
import { toCosmeticsFromGoodsHistory } from '@/entities/cosmetic/record';
import { getOffset } from '@/entities/person/follow';
import { ProductCardW100 } from '@/entities/product/cards';
import { requestRecentProducts } from '@/entities/product/lists';
import stack from '@/store/navigation';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { CosmeticsSavedCard } from '../cosmetics/CosmeticsSavedCard';
import { keyOfSaved, openCosmetic } from '../cosmetics/open';
import { RenderVideo } from '../likes/rows';
import { ImageLabel } from '../lists/ImageLabel';
import { RecentCosmeticsLoader, ZZimVideoLoader } from '../lists/loaders';
import { NothingYet } from '../lists/NothingYet';
import { SavedList } from '../lists/SavedList';
import { usePages } from '../lists/usePages';

const PAGE_SIZE = 30;

/**
 * Rows are mapped one to one and none dropped: usePages takes a page shorter than its size for the
 * last, so filtering here could end the list early.
 */
const fetchGoodsHistory = async (page: number, size: number) =>
  (await needed(graphqlApi.goodsHistoryInfos(getOffset(page, size), size))).map(toCosmeticsFromGoodsHistory);

/**
 * The hook is called inside the JSX, which works as long as it runs on each render, under no
 * condition.
 */
export const WatchedCosmetics = () => (
  <SavedList
    list={usePages(PAGE_SIZE, fetchGoodsHistory, { isFresh: true })}
    columns={3}
    keyOf={keyOfSaved}
    skeleton={<RecentCosmeticsLoader />}
    empty={<NothingYet of="cosmetic" desc={t('save/recent/carousel/cosmetic/empty/desc')} />}
    renderRow={(row, index) => (
      <CosmeticsSavedCard
        cosmetics={row}
        index={index}
        onPress={() => openCosmetic(row, 'WatchedCosmetics', { brand_id: row.brandId, place: 'recent' })}
      />
    )}
  />
);

/**
 * Ignores the page and size that usePages passes, as one request brings the whole list.
 */
async function fetchRecentProducts() {
  const products = await requestRecentProducts({
    soldout: true,
    hasMaxcouponAmt: false,
    hasOptionValues: false,
  });
  // A missing answer becomes an error, so it isn't taken for an empty list; an empty array is a
  // valid answer and passes.
  if (!products) throw new Error('The recent products did not come');
  return products;
}

/**
 * A size of Infinity makes the first page the last: 12 products are fewer than Infinity, so isEnd
 * is true at once.
 */
export function RecentProducts() {
  return (
    <SavedList
      // They all come at once.
      list={usePages(Infinity, fetchRecentProducts, { isFresh: true })}
      columns={3}
      keyOf={({ productId }) => String(productId)}
      skeleton={<RecentCosmeticsLoader />}
      empty={<NothingYet of="product" desc={t('save/recent/carousel/product/empty/desc')} />}
      renderRow={(product) => (
        <ProductCardW100
          product={product}
          isShowLike={false}
          isShowSticker={false}
          customContainerStyle={styles.product}
          onPressItem={({ productId }) => stack.push('ProductDetail', { productId })}
        />
      )}
    />
  );
}

/**
 * The user id is read anew for each page, not kept from the first one.
 */
const fetchWatchedVideos = (page: number, size: number) => rowsOf(loadWatchedVideos(page, size, getUserId()));

/**
 * The underscore keeps row keys apart: 1 and 23 give 1_23, while 12 and 3 give 12_3.
 */
export const WatchedVideo = () => (
  <SavedList
    list={usePages(PAGE_SIZE, fetchWatchedVideos, { isFresh: true })}
    keyOf={({ C01, C02 }) => `${C01}_${C02}`}
    skeleton={<ZZimVideoLoader />}
    empty={<ImageLabel desc={t('save/recent/carousel/video/empty/desc')} />}
    renderRow={(row) => (
      <RenderVideo
        item={row}
        onOpened={() => logEvent('Myqiv_click_video', { mov_id: `${row.C01}${row.C02}`, place: 'recent' })}
      />
    )}
  />
);

const styles = StyleSheet.create({ product: { marginBottom: unit2x(40) } });
