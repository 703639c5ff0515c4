interface SharedContent {
  title?: string;
  /** The text or address to hand on. */
  url: string;
}

/**
 * Opens the system's share sheet and resolves once the app shows again. A phone never tells whether anything was
 * chosen, so there it is always "shared".
 */
export type Share = (content: SharedContent) => Promise<'shared' | 'dismissed'>;
