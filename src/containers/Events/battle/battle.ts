/*
 * Describes a battle as the server delivers it and fetches one, refusing an answer without matches
 * and sorting the rest.
 */
import { apiV4Client } from '@/api/v4';
import { t } from '@/store/texts';

export interface BattleCosmetic {
  shopIdx: number;
  productIdx: number;
  optionNo?: number;
  optionImageFileName?: string;
  colorImage?: string;
  colorName?: string;
  /** Hexadecimal digits without "#". */
  colorCode?: string;
  brandName: string;
  productName: string;
}

export interface BattleMatch {
  /**
   * Lower numbers come first; the order in which the server sends the matches does not matter.
   */
  orderingNo: number;
  title: string;
  cosmeticList: BattleCosmetic[];
}

export interface BattleContent {
  title?: string;
  description?: string;
  imageUrl?: string;
  battleItemList: BattleMatch[];
}

/** With its matches in their order. Rejects where there are none. */
export async function fetchBattleContent(contentIdx?: number): Promise<BattleContent> {
  const { data } = await apiV4Client.get<{ data?: Partial<BattleContent> }>('/battle', { contentIdx });
  // The message is already translated, since the screen turns this error into a popup title.
  if (!data?.battleItemList?.length) throw new Error(t('error/share'));
  // Sorts a copy, because sort would reorder the received array itself.
  return { ...data, battleItemList: [...data.battleItemList].sort((a, b) => a.orderingNo - b.orderingNo) };
}
