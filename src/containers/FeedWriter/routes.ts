/*
 * Maps the writer's route names to screens that are loaded when needed, and types the parameters
 * of each.
 */
import { lazy, type Screens } from '@/components/screens';
import { text } from '@/shared/links/fields';
import type { WriterContexts } from './photoPost/writerState';

/** `from` names where the writing began, for analytics. */
type From = { from?: string };

type FeedWriterRoutes = {
  FeedEditor: { feedId: number };
  FeedGeneralForm: (From & { idForModifying?: number }) | undefined;
  FeedVoteForm: From | undefined;
  /**
   * The contexts are live objects and required, so only a step that holds them can open this
   * screen; hence it has no link below.
   */
  FeedWriterCosmetic: { sharedStateContexts: WriterContexts };
  FeedWriterImage: From | undefined;
  FeedWriterText: { sharedStateContexts: WriterContexts };
};

/**
 * Only screens that can start without parameters take a link, and "from" is the sole field read
 * from it.
 */
export const routes: Screens<FeedWriterRoutes> = {
  FeedEditor: lazy(() => import('./photoPost/FeedEditorScreen')),
  FeedGeneralForm: lazy(() => import('./forms/FeedGeneralForm'), { link: { from: text } }),
  FeedVoteForm: lazy(() => import('./votes/FeedVoteForm'), { link: { from: text } }),
  FeedWriterCosmetic: lazy(() => import('./photoPost/CosmeticSelectorScreen')),
  FeedWriterImage: lazy(() => import('./photoPost/ImageSelectorScreen'), { link: { from: text } }),
  FeedWriterText: lazy(() => import('./photoPost/TextWriterScreen')),
};
