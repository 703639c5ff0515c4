/*
 * Gives the product cards of the related sections one debounced press, which logs the click under
 * its section's type and then opens the product.
 */
import { logEvent } from '@/api/logging/analytics';
import { openProduct } from '@/entities/product/openProduct';
import type { Product } from '@/entities/product/product';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { getCurrentRouteName } from '@/store/navigation';

export const useProductPress = (type: 'brand' | 'matchdiscount') =>
  useDebouncedPress((product: Product) => {
    // Logged before the product opens, so the place is still the route that holds the card.
    logEvent('click_product', {
      type,
      product_name: product.name,
      product_id: product.productId,
      brand_name: product.brandName,
      brand_id: product.brandId,
      place: getCurrentRouteName().currentRouteName,
    });
    openProduct(product);
  });
