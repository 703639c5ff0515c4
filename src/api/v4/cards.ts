/** One item of a card, of another item or of a page view. Its type says how it is drawn and what its tags mean. */
export interface CardViewItem {
  type: string;
  /** Only the first one shows. */
  image?: string[];
  title?: string;
  text?: string;
  tagList?: { text?: string; color?: string }[];
  /** "app://…" */
  link?: string;
  itemList?: CardViewItem[];
  status?: string;
  like?: boolean;
}

/** A card that the server puts among the sections of Home. */
export interface CardViewContent {
  /** Sections stand at 0, 100, 200 …; a card with one of those numbers takes the section's place. */
  seq: number;
  status: string;
  type: string;
  title?: string;
  itemList?: CardViewItem[];
}

export interface PageViewContent {
  image?: string;
  title?: string;
  text?: string;
  tagList?: { text?: string }[];
  subItemList?: CardViewItem[];
  optionItemList?: CardViewItem[];
  optionTitle?: string;
}

export const isActive = ({ status }: { status?: string }) => status === 'ACTIVE';
