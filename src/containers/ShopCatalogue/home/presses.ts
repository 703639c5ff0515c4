/*
 * Builds the press handlers of the home's sections. Each goes through one debounced wrapper, logs
 * the press under a single event name, and then opens a product or a link. The banner and shortcut
 * hooks differ only in how they describe the banner to the log.
 */
import { logEvent, type EventParams } from '@/api/logging/analytics';
import { fromLink, fromProduct } from '@/entities/product/logs';
import { openProduct } from '@/entities/product/openProduct';
import type { Product } from '@/entities/product/product';
import { useOpenLink } from '@/shared/links/useOpenLink';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { debounceDefaultTime } from '@/store/utils/debounce';
import type { StoreBanner } from './contents';

export const logHomeClick = (params: EventParams) => logEvent('Shop_click_home', params);

export const usePress = <Args extends unknown[]>(onPress: (...args: Args) => void) =>
  useDebouncedPress(onPress, debounceDefaultTime());

/** `section`: what analytics know the card's block by. */
export const useProductPress = (section: EventParams) =>
  usePress((product: Product) => {
    // The product's fields are spread last, so they win over a section field of the same name.
    logHomeClick({ ...section, ...fromProduct(product) });
    openProduct(product);
  });

function useLinkPress(describe: (banner: StoreBanner) => EventParams) {
  const openLink = useOpenLink('Store');
  return usePress((banner: StoreBanner) => {
    logHomeClick({ ...describe(banner), ...fromLink(banner.navigationParams) });
    // A banner without a link is still logged, but opens nothing.
    if (banner.navigationParams) openLink(banner.navigationParams);
  });
}

export const useBannerPress = () =>
  useLinkPress(({ id, title }) => ({ type: 'main_banner', banner_id: id, banner_name: title }));

export const useShortcutPress = () =>
  useLinkPress(({ title, navigationParams }) => ({
    type: 'shortcut',
    shortcut_name: title,
    shortcut_type: navigationParams?.link,
  }));
