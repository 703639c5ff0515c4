import type { WrittenComment } from '@/entities/comment/board/types';
import type { ReviewChange } from '@/entities/review/changes';

/** What travels under each name; a bus without a list of its own takes any name. */
type Messages = Record<string, unknown>;
type NameOf<M extends Messages> = keyof M & string;
type Argument<T> = null extends T ? [args?: T] : [args: T];

type RefreshSubscription = { refreshName: string; callback: (args: never) => void };

/** Lets code without a reference to a screen ask it to read its content again. */
export class ContentRefreshController<M extends Messages = Messages> {
  // Replaced, never changed in place: a callback may register or leave while a refresh is under way.
  private subscriptions: readonly RefreshSubscription[] = [];

  readonly register = <N extends NameOf<M>>(name: N, callback: (args: M[N]) => void): RefreshSubscription => {
    const subscription = { refreshName: name, callback };
    this.subscriptions = [...this.subscriptions, subscription];
    return subscription;
  };

  readonly unregister = (subscription: RefreshSubscription) => {
    this.subscriptions = this.subscriptions.filter((other) => other !== subscription);
  };

  /** Every callback has run when this returns. */
  readonly refresh = <N extends NameOf<M>>(name: N, ...[args]: Argument<M[N]>) => {
    for (const subscription of this.subscriptions) {
      const listens = subscription.refreshName === name && this.subscriptions.includes(subscription);
      if (listens) subscription.callback((args ?? null) as never);
    }
  };
}

export const createRefreshController = <M extends Messages = Messages>() => new ContentRefreshController<M>();

export const refreshNames = {
  feedMainAll: 'feedMainAll',
  feedMainOne: 'feedMainOne',
  genaralFeedAll: 'generalFeedAll',
  generalFeedOne: 'generalFeedOne',
  rozozaReviewAll: 'rozozaReviewAll',
  trendLike: 'trendLike',
  commentReport: 'commentReport',
} as const;

export type ContentMessages = {
  feedMainAll: null;
  /** The id of the feed that changed. */
  feedMainOne: number;
  /** The id of a feed that was found to be deleted. */
  feedGone: number;
  generalFeedAll: boolean | null;
  generalFeedOne: number;
  rozozaReviewAll: ReviewChange | null;
  trendLike: { trendId: number; likeCount: number };
  /** The kind of boards that lost a comment or a writer; all of them without one. */
  commentReport: { category: number } | null;
  commentWritten: WrittenComment;
  /** The id of the person whose pages close. */
  blocked: number;
};

/** From what changed to the lists that show it. Whoever changes something calls the `changes.ts` of its entity. */
export const contentRefresh = createRefreshController<ContentMessages>();
