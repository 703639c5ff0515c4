/*
 * Creates the values that the steps of the photo writer share, each in its own context, along with
 * the draft they send with.
 */
import { useState } from 'react';
import type { SearchItem } from '@/entities/cosmetic/record';
import { createPostDraft } from '@/entities/post/FeedsRegister';
import { createSharedContext } from '@/store/hooks/sharedState';
import type { CroppedImage } from '../imageViewer/crop';

const createContexts = () => ({
  draft: createPostDraft(),
  croppedImages: createSharedContext<CroppedImage[]>([]),
  text: createSharedContext(''),
  cosmetics: createSharedContext<SearchItem[]>([]),
  hashTags: createSharedContext<string[]>([]),
  aspectRatio: createSharedContext({ width: 1, height: 1 }),
});

/** What the three steps write together. It lives as long as the first one. */
export type WriterContexts = ReturnType<typeof createContexts>;

/**
 * createContexts is passed uncalled, so it runs for the first render only and later renders keep
 * the same contexts.
 */
export const useWriterContexts = () => useState(createContexts)[0];
