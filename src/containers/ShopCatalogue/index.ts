/** Shop products for every screen that shows some. */
export { toProductFromSearchedProduct, type Product } from './products/product';
export { searchProducts } from './products/search';
export { ProductBottomSticker, ProductSticker } from './products/stickers';
export {
  getWishResponseStatus,
  requestWishProduct,
  shopEventClickLikeProductLog,
  useWish,
} from './products/wishes';
