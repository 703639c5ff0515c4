/*
 * Loads a published post by its id and turns the server's record into the shape the editor works
 * with. The hook returns the post, undefined until loaded, together with the error state and a
 * retry.
 */
import { useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { convertToCosmeticsFromGoodsOptionView, type SearchItem } from '@/entities/cosmetic/record';
import { listOf, type FeedRecord } from '@/entities/post/record';
import { useOnMount } from '@/store/hooks/timing';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { makeFeedsImageUrl } from '@/store/urls/media';
import { alertAndClose } from '@/store/utils/alerts';
import type { CroppedImage } from './imageViewer/crop';

function extractCroppedImages({ feed }: FeedRecord): CroppedImage[] {
  // Sizes match images by position. A missing or null entry gives 1 by 1, and [640] alone gives
  // 640 by 1.
  const sizes = listOf<number[] | null>(feed.imageSizes);
  return listOf(feed.images).map((name, index) => {
    const uri = makeFeedsImageUrl(name);
    const [width = 1, height = 1] = sizes[index] ?? [];
    // A stored photo has no original in the library, so its own address serves as both.
    return { uri, originalUri: uri, width, height };
  });
}

/**
 * Empty tags are dropped, so they never reach the editor.
 */
const convertModifyHashTag = (stored: FeedRecord['feed']['hashtags']) => listOf(stored).filter(Boolean);

const toDraft = (record: FeedRecord) => ({
  text: record.feed.note ?? '',
  images: extractCroppedImages(record),
  hashTags: convertModifyHashTag(record.feed.hashtags),
  cosmetics: (record.goods ?? []).map((view): SearchItem => ({
    type: 'Cosmetics',
    contents: convertToCosmeticsFromGoodsOptionView(view),
  })),
});

export type StoredPost = ReturnType<typeof toDraft>;

/** A published post, to be edited. One that was deleted meanwhile leads back. */
export function useStoredPost(feedId: number) {
  const screen = useScreen();
  const [post, setPost] = useState<StoredPost>();
  const [hasFailed, setFailed] = useState(false);

  async function load() {
    setFailed(false);
    // Undefined counts as a failed request and offers a retry; another empty answer means the post
    // is deleted, and the screen closes.
    const record = await graphqlApi.detailFeeds(feedId);
    if (record) setPost(toDraft(record));
    else if (record === undefined) setFailed(true);
    else alertAndClose(screen, t('alert/deletedFeed'));
  }
  useOnMount(() => void load());

  return { post, waiting: { error: hasFailed, onRetry: () => void load() } };
}
