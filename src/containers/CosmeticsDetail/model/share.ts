/*
 * Builds what is needed to share a cosmetic: a link, the goods name and the preview that the link
 * was made from. The chosen option supplies the preview's colour, name and picture when it is
 * found in the list. Otherwise the cosmetic's own picture stands in and the preview gets no
 * option. The caller waits only for the making of the link.
 */
import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import { getCurrentOption, type CosmeticInfo, type Option } from '@/entities/cosmetic/options/rules';
import { previewFactories } from '@/shared/links/previews';
import { generateUri } from '@/shared/links/share';

/** What a shared link says of an option, and the name of its picture. */
function shareCosmeticOptionInfo(options: readonly Option[], chasu: number) {
  const option = getCurrentOption(options, chasu);
  return (
    option && ([{ id: chasu, color: option.rgbCd, name: option.colorNm }, option.goodsChasuImg] as const)
  );
}

/**
 * Rejects if generateUri rejects, since nothing is caught here.
 */
export async function cosmeticShareInfo(cosmetic: CosmeticInfo, chasu: number, options: readonly Option[]) {
  const { shopId, goodsNo, goodsNm, goodsBrand, goodsImg } = cosmetic;
  // An option that is not found becomes an empty list, so both names are undefined.
  const [shared, optionImage] = shareCosmeticOptionInfo(options, chasu) ?? [];
  // An empty picture name also falls back to goodsImg, which ?? would not do.
  const image = getGoodsRepImage(shopId, goodsNo, optionImage || goodsImg);
  const preview = previewFactories.cosmetics(shopId, goodsNo, image, goodsNm, goodsBrand, shared);
  return { uri: await generateUri(preview), goodsName: goodsNm, preview };
}
