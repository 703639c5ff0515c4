import { previewTypes, type Preview, type PreviewCard, type PushLink } from '@/shared/links';
import { fields, needed, oneOf, text, textOf, whole, type Reader } from '@/shared/links/fields';
import { linkTable } from '@/shared/links/linkTable';
import { t } from '@/store/texts';
import { ownPicture } from '@/store/urls/address';
import { isRecord, safeJsonParse } from '@/store/utils/parse';
import type { CosmeticOption } from '../cosmetic/CosmeticOptionIcon';
import type { Comment } from './comment';

export type CommentContent =
  | [kind: 'E', group: number, index: number]
  | [kind: 'P', name: string, width?: number, height?: number]
  | [kind: 'I', link?: PushLink | null, desc?: PreviewCard | null];

/** The attachments of a comment: emoticons, photos and link previews, in the order in which they were added. */
export type CommentContents = CommentContent[];

type MaybeContents = CommentContents | null | undefined;

export class CommentContentsBuilder {
  readonly contents: CommentContents = [];

  emoticon(group: number, index: number) {
    if (Number.isInteger(group) && Number.isInteger(index)) this.contents.push(['E', group, index]);
    return this;
  }

  photo(name: string, width: number, height: number) {
    this.contents.push(['P', name, width, height]);
    return this;
  }

  preview(preview: Preview | undefined) {
    if (preview) this.contents.push(['I', preview.link, preview.desc]);
    return this;
  }

  build() {
    return this.contents.length > 0 ? this.contents : null;
  }
}

const { Cosmetics, Video, eventDetail, Trend } = previewTypes;
const drawn: (string | undefined)[] = [Cosmetics, Video, eventDetail, Trend];

/** Whether comments have a card for what the preview shows. */
export const hasCard = (preview: Preview | undefined) => drawn.includes(preview?.desc?.type);

/** Blanks alone say nothing. */
export const isEmptyComment = (text: string, contents: MaybeContents) => !text.trim() && !contents?.length;

export const createCommentContents = () => new CommentContentsBuilder();

/** A photo that claims to be taller would bury the comments below it. */
const TALLEST = 3;

function readPhoto(name: unknown, width: unknown, height: unknown): CommentContent | undefined {
  if (typeof name !== 'string') return undefined;
  const [wide, tall] = [Number(width), Number(height)];
  return wide > 0 && tall > 0 ? ['P', name, wide, Math.min(tall, wide * TALLEST)] : ['P', name];
}

const picture: Reader<string> = (given) => (typeof given === 'string' ? ownPicture(given) : undefined);

const readOption = fields<CosmeticOption & { id: number }>({
  id: needed((given) => whole(given) ?? 0),
  name: needed((given) => text(given) ?? ''),
  imageUri: picture,
  image: fields({ uri: needed(picture) }),
  color: text,
});

const readCard = fields<PreviewCard>({
  type: oneOf(...Object.values(previewTypes)),
  imageUri: picture,
  title: text,
  subTitle: text,
  option: readOption,
  trendType: text,
});

/**
 * A card shows something of the app: it leads neither to a page that its writer chose, nor to an update that its writer
 * made up. Screens that no card shows have names, too.
 */
function readLink(given: unknown): PushLink | null {
  if (!isRecord(given) || given.link === 'webViewer' || !linkTable.has(textOf(given.link))) return null;
  return Object.fromEntries(Object.entries(given).filter(([name]) => !/version$/i.test(name)));
}

function readEntry(entry: unknown): CommentContent | undefined {
  const [kind, ...rest]: unknown[] = Array.isArray(entry) ? entry : [];
  if (kind === 'P') return readPhoto(rest[0], rest[1], rest[2]);
  if (kind === 'I') return ['I', readLink(rest[0]), readCard(rest[1])];
  const [group, index] = rest.map(whole);
  return kind === 'E' && group !== undefined && index !== undefined ? ['E', group, index] : undefined;
}

/** As many as the composer sends: the cards are five cosmetics and a link. */
const most = { E: 1, P: 1, I: 6 };

/**
 * Other people's apps wrote the text: one entry that can't be drawn would close the board to everybody, and thousands
 * would bury it.
 */
export function parseContents(image: Comment['image']): CommentContents {
  const stored = safeJsonParse<unknown>(image, []);
  const room = { ...most };
  const entries = Array.isArray(stored) ? stored.map(readEntry).filter((entry) => entry !== undefined) : [];
  return entries.filter(([kind]) => room[kind]-- > 0);
}

const countOf = (contents: MaybeContents, kind: CommentContent[0]) =>
  contents?.filter(([other]) => other === kind).length ?? 0;

export const canRenderSmallCommentContents = (contents: MaybeContents) => countOf(contents, 'E') > 0;

/** What the event "write_comment" says of the attachments. */
export function getContentsLog(contents: MaybeContents): { addContents?: string; goods_tag_cnt?: number } {
  if (countOf(contents, 'P') > 0) return { addContents: 'photo' };
  if (countOf(contents, 'E') > 0) return { addContents: 'emoticon' };
  const tags = countOf(contents, 'I');
  return tags > 0 ? { addContents: 'cosmetics_tag', goods_tag_cnt: tags } : {};
}

function nameOf(entry: CommentContent) {
  const link = entry[0] === 'I' && entry[1]?.link;
  if (link === 'video' || link === 'beautyClassVideo') return t('commentContentText/videoLink');
  return link === 'product' ? t('commentContentText/cosmeticsLink') : '';
}

/** Names a comment's links, for places that show it in one line. */
export const getAdditionalComment = ({ image }: Pick<Comment, 'image'>) =>
  parseContents(image).map(nameOf).join('');
