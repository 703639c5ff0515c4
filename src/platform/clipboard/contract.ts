export interface Clipboard {
  /** Answers whether the text lies on the clipboard now. */
  copy: (text: string) => Promise<boolean>;
  /** The text on the clipboard; empty when there is none or it may not be read. */
  read: () => Promise<string>;
}
