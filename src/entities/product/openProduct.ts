/*
 * Pushes the detail screen of a product onto the navigation.
 */
import navigation from '@/store/navigation';

export const openProduct = ({ productId }: { productId: number | string }) =>
  navigation.push('ProductDetail', { productId });
