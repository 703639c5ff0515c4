import { previewFactories } from '@/shared/links/previews';
import { generateUri } from '@/shared/links/share';
import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import { getCurrentOption, type CosmeticInfo, type Option } from '@/entities/cosmetic/options/rules';

export async function cosmeticShareInfo(cosmetic: CosmeticInfo, chasu: number, options: readonly Option[]) {
  const { shopId, goodsNo, goodsNm, goodsBrand, goodsImg } = cosmetic;
  const option = getCurrentOption(options, chasu);
  const shared = option ? { id: chasu, color: option.rgbCd, name: option.colorNm } : undefined;
  const image = getGoodsRepImage(shopId, goodsNo, option?.goodsChasuImg || goodsImg);
  const preview = previewFactories.cosmetics(shopId, goodsNo, image, goodsNm, goodsBrand, shared);
  return { uri: await generateUri(preview), goodsName: goodsNm, preview };
}
