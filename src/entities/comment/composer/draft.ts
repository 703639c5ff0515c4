/*
 * Describes an unsent comment and turns it into what the server gets. A picked photo must pass
 * through storePhoto first, and its result be kept as stored in the attachment, because toComment
 * is synchronous and takes only stored photos. Text, cards and mentions are then worked out in one
 * pass, with the link removed from the text before mentions are looked for.
 */
import { getImageSize, type PickedImage } from '@/api/media';
import { mediaUploader } from '@/api/uploads';
import { getPreview, previewFactories } from '@/shared/links';
import { COMMENT_CROP_SIZE } from '@/store/constants/app';
import { makeGoodsDefaultRepImage } from '@/store/urls/media';
import type { LegacyCosmetics } from '../../cosmetic/record';
import type { CommentRecord } from '../board/types';
import { findNicknames, type CommentIndex } from '../comment';
import { createCommentContents, hasCard } from '../contents';

/**
 * One file at most, even though the picker runs in its multiple mode.
 */
export const pickerConfig = {
  multiple: true,
  cropping: false,
  croppingSize: COMMENT_CROP_SIZE,
  maxFiles: 1,
} as const;

export type StoredPhoto = { name: string; width: number; height: number };

/**
 * A photo without stored has not been uploaded yet.
 */
export type ComposerAttachment =
  | { type: 'Emoticon'; content: { emoticonGroup: number; emoticonIndex: number } }
  | { type: 'Photo'; content: { photo: PickedImage; stored?: StoredPhoto } }
  | { type: 'Cosmetics'; content: { cosmetics: LegacyCosmetics[] } };

export interface Draft {
  /** The comment that is answered, and who wrote it. */
  parentIndex: CommentIndex;
  nickname: string;
  text: string;
  attachment?: ComposerAttachment;
  record: CommentRecord;
}

/** Uploads a comment's photo, a second time if need be. Nothing when it isn't stored. */
export async function storePhoto(photo: PickedImage): Promise<StoredPhoto | undefined> {
  const upload = async () => (await mediaUploader.multipleUploadToCommentPhoto([photo]))[0];
  try {
    // Measured before the upload, so a photo whose size can't be read is not sent at all.
    const size = await getImageSize(photo.path);
    // The second try follows an answer without a name; an exception ends in the catch.
    const name = (await upload()) ?? (await upload());
    return name ? { name, ...size } : undefined;
  } catch {
    return undefined;
  }
}

/**
 * The preview's option takes its id from the cosmetic's chasu. Without a thumbnail the default
 * picture of the goods is used.
 */
const toPreview = ({ id, name, brandName, thumbnailUri, option }: LegacyCosmetics) =>
  previewFactories.cosmetics(
    id.shopId,
    id.goodsNo,
    thumbnailUri || makeGoodsDefaultRepImage(id.shopId, id.goodsNo),
    name,
    brandName,
    option ? { ...option, id: id.chasu } : undefined,
  );

/** What is sent of a draft: the first link that this app has shared turns from words into its card. */
export function toComment(typed: string, attachment: ComposerAttachment | undefined, answered: string) {
  // Attachments enter the builder before the card of a link, which therefore comes last.
  const builder = createCommentContents();
  if (attachment?.type === 'Emoticon') {
    builder.emoticon(attachment.content.emoticonGroup, attachment.content.emoticonIndex);
  } else if (attachment?.type === 'Cosmetics') {
    for (const cosmetic of attachment.content.cosmetics) builder.preview(toPreview(cosmetic));
  } else if (attachment?.content.stored) {
    const { name, width, height } = attachment.content.stored;
    builder.photo(name, width, height);
  }

  const link = typed.split(/\s/).find((word) => hasCard(getPreview(word)));
  // Removes the first occurrence, with its following blank if there is one: "a LINK b" becomes "a
  // b", and "a LINK" becomes "a " with its blank kept.
  const text = link ? typed.replace(typed.includes(`${link} `) ? `${link} ` : link, '') : typed;
  if (link) builder.preview(getPreview(link));

  // The person answered is left out of the mentions, but the name stays in the text.
  const mentions = findNicknames(text).filter((nickname) => nickname !== answered);
  return { text, contents: builder.build(), mentions };
}
