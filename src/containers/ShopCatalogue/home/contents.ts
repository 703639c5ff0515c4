import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { hasSticker, type Product } from '@/entities/product/product';
import type { PushLink } from '@/shared/links';
import type { ImagePriority } from '../products/layouts';

export interface StoreBanner {
  id: string;
  title: string;
  subTitle?: string;
  image: { uri: string };
  navigationParams?: PushLink;
}

interface Blocks {
  MainBanner: StoreBanner[];
  Shortcut: StoreBanner[];
  ProductSection: { id: number; title: string; products: Product[] }[];
  /** Without a section it is the best of a category. */
  ProductList: { sectionId?: number; title: string; products: Product[] };
  MatchingSection: { item: MatchingEventItem[]; link: PushLink; title: string };
  Exhibition: { id: number; mainImage: { uri: string }; mainTitle: string; products: Product[] };
  Sale: undefined;
}

export type ContentOf<Type extends keyof Blocks> = Blocks[Type];

/** One block of the Store's home. */
export type StoreHomeContent = {
  [Type in keyof Blocks]: { type: Type; content: Blocks[Type]; imagePriority?: ImagePriority };
}[keyof Blocks];

/** Neighbours of one kind become one block where that kind holds a list. */
export function mergeContents(blocks: readonly StoreHomeContent[]) {
  const merged: StoreHomeContent[] = [];
  for (const block of blocks) {
    const last = merged.at(-1);
    if (last?.type === block.type && Array.isArray(last.content) && Array.isArray(block.content)) {
      merged[merged.length - 1] = {
        ...last,
        content: [...last.content, ...block.content],
      } as StoreHomeContent;
    } else merged.push(block);
  }
  return merged;
}

const MOST = 15;
const MOST_OF_A_SECTION = 3;

/** An exhibition's teaser: the pinned products, then some of each section, those with a sticker first. */
export function chooseExhibitionProducts(sections: readonly Product[][], pinnedNos: readonly number[]) {
  const pinned = [...new Set(pinnedNos)].flatMap(
    (no) => sections.flat().find(({ productId }) => productId === no) ?? [],
  );
  const others = sections.flatMap((products) =>
    products
      .filter(({ productId }) => !pinnedNos.includes(productId))
      .sort((a, b) => Number(hasSticker(b)) - Number(hasSticker(a)))
      .slice(0, sections.length > 1 ? MOST_OF_A_SECTION : MOST),
  );
  return [...pinned, ...others].slice(0, MOST);
}
