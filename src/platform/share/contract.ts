interface SharedContent {
  title?: string;
  /** The text or address to hand on. */
  url: string;
}

/** Opens the system's share sheet and resolves once it has closed. */
export type Share = (content: SharedContent) => Promise<'shared' | 'dismissed'>;
