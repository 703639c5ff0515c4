import { world } from '../world';
import type { Cosmetic } from '../world/cosmetics';
import { optionsOf } from '../world/derive';
import { drawDetailPage } from './detailPage';
import { drawCosmetic } from './product';
import { drawChip } from './swatches';

/** File names join both numbers of a cosmetic without a sign between them. */
const findByFile = (numbers: string): Cosmetic | undefined =>
  world.cosmetics.find(({ shopId, goodsNo }) => `${shopId}${goodsNo}` === numbers);

/** "1010001_3.jpg" and "1010001_3_open.jpg" are the third option, "1010001_3C.jpg" its colour, "1010001_0.jpg" the cosmetic. */
export function drawGoodsFile(name: string): string | undefined {
  const [, numbers = '', chasu = '0', isChip] = /^(\d+)_(\d+)(?:(C)|_open)?\.\w+$/.exec(name) ?? [];
  const cosmetic = findByFile(numbers);
  if (!cosmetic) return undefined;
  if (!isChip) return drawCosmetic(cosmetic, Number(chasu));

  const option = optionsOf(cosmetic.id).find((option) => option.chasu === Number(chasu));
  return option && drawChip(`#${option.rgb}`, option.colorImage === 'C');
}

/** "1010001_2.jpg" is the second picture of a cosmetic's description. */
export function drawDetailFile(name: string): string | undefined {
  const [, numbers = '', page = '1'] = /^(\d+)_(\d+)\.\w+$/.exec(name) ?? [];
  const cosmetic = findByFile(numbers);
  return cosmetic && drawDetailPage(cosmetic, Number(page));
}
