import { settings } from '@/config/settings';

/** The address of an outside search for a cosmetic's prices. What a brand has in brackets would only narrow it. */
export function priceSearchUrl(brand: string, name: string) {
  const baseLinkUrl = `${settings.PRICE_SEARCH_URL}/search/all?query=`;
  return baseLinkUrl + encodeURIComponent(`${brand.split('(')[0]} ${name}`);
}
