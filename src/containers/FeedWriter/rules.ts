import type { SearchItem } from '@/entities/cosmetic/record';
import { goodsIds } from '@/entities/cosmetic/wishing';
import { hashTagsLimit } from '@/entities/post/record';

/** In UTF-16 units. */
export const maxTextLength = 1000;
export const MIN_TEXT_LENGTH = 10;

export const validateText = (text: string) => text.length <= maxTextLength;
export const validatePhoto = (list: readonly unknown[]) => list.length > 0;
export const validateHashTags = (list: readonly unknown[]) => list.length <= hashTagsLimit;

/** A change that would pass the limit is dropped whole. A stored text that is too long can still be worked on. */
export const takeText = (current: string, next: string) =>
  validateText(current) && !validateText(next) ? current : next;

/** Line breaks count; blanks don't. */
export const withoutBlanks = (text: string) => text.replaceAll(' ', '');

export const isUnUniqueItem = (items: readonly string[]) => new Set(items).size < items.length;

/** A tag without a text is not sent. */
export const registerFeedHashTag = (tags: readonly string[] = []) => tags.filter(Boolean);

// These give the key of the alert that says what a form still lacks.
export const validationNewFeed = {
  general: (text: string) => (text ? 'feed/text/alert' : 'feed/general/valid/alert'),
};

export const validationVoteFeed = {
  general: (text: string) => (text.length < MIN_TEXT_LENGTH ? 'feed/text/alert' : 'feed/vote/valid3/alert'),
  image: (text: string, photos: readonly { path: string }[]): string =>
    text.length >= MIN_TEXT_LENGTH && photos.some(({ path }) => !path)
      ? 'feed/vote/valid2/alert'
      : validationVoteFeed.general(text),
};

export const convertFromSearchItemToGoodsInterface = ({ contents }: SearchItem) => contents.id;

export function goodsLog(cosmetics: readonly SearchItem[]) {
  const goods = cosmetics.map((item) => goodsIds(convertFromSearchItemToGoodsInterface(item)));
  return {
    goods_id: goods.map(({ goods_id }) => goods_id),
    goods_option_id: goods.map(({ goods_option_id }) => goods_option_id),
    goods_name: cosmetics.map(({ contents }) => contents.name),
    has_goods_tag: goods.length > 0,
  };
}
