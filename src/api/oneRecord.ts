import { samePress, settlePress, sinceLost, type IsNewer } from './press';

type Id = number | null | undefined;

interface Writer<Content> {
  /**
   * Looks for what an earlier try without an answer may have stored: the person's record that says this, or 0 when there
   * is none. Nothing when that can't be read: then nothing is written either.
   */
  find: (sent: Content, isNewer: IsNewer) => Promise<Id>;
  /** Sends it as the press of this record. */
  add: (content: Content) => Promise<Id>;
  /**
   * The stored record may say what was `sent` earlier: makes it say this. "removed" when it had to go, to be written
   * anew; false when it could not be done.
   */
  correct: (id: number, content: Content, sent: readonly Content[]) => Promise<boolean | 'removed'>;
}

const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/**
 * What a form writes as long as it is open. An answer may get lost and the person correct something before the next
 * try: the record then says what was corrected, and stands there once.
 */
export class OneRecord<Content> {
  private id?: number;
  /** All that the server may hold of it. */
  private sent: Content[] = [];

  /** What the last try has stored, if its answer was lost. What isn't found never arrived, and leaves nothing to correct. */
  private async findLost(content: Content, { find }: Writer<Content>): Promise<Id> {
    const isNewer = sinceLost(this);
    if (!isNewer) return 0;
    const id = await find(this.sent[0]!, isNewer);
    // A server that knows the press would answer other content with what it has stored of this.
    const isOver = id || (id === 0 && !isSame(this.sent[0], content));
    if (isOver) settlePress(samePress(this), () => true);
    return id;
  }

  /** The record's id once the server holds exactly this; otherwise nothing, or how the server refused it. */
  async write(content: Content, writer: Writer<Content>): Promise<Id> {
    if (!this.id) {
      const arrived = await this.findLost(content, writer);
      if (arrived === undefined) return undefined;
      if (!arrived) this.sent = [content];
      const answer = arrived || (await writer.add(content));
      if (!answer || answer < 0) return answer;
      this.id = answer;
    }

    if (this.sent.every((earlier) => isSame(earlier, content))) return this.id;
    const outcome = await writer.correct(this.id, content, this.sent);
    if (!outcome) {
      this.sent.push(content);
      return undefined;
    }
    this.sent = [content];
    if (outcome !== 'removed') return this.id;
    this.id = undefined;
    return this.write(content, writer);
  }
}
