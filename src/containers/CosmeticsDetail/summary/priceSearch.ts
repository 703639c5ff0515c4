import { settings } from '@/config/settings';
import { encode } from '@/store/utils/encode';

/** The address of an outside search for a cosmetic's prices. What a brand has in brackets would only narrow it. */
export function priceSearchUrl(cosmeticBrand: string, cosmeticName: string) {
  const baseLinkUrl = `${settings.PRICE_SEARCH_URL}/search/all?query=`;
  return baseLinkUrl + encode(`${cosmeticBrand.split('(')[0]} ${cosmeticName}`);
}
