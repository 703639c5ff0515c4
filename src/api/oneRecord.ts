import { uniqueBy } from '@/store/utils/lists';
import { samePress, settlePress, sinceLost, type IsNewer } from './press';

type Id = number | null | undefined;

interface Writer<Content> {
  /**
   * Looks for what an earlier try without an answer may have stored: the person's record that says this, or 0 when there
   * is none. Nothing when that can't be read: then nothing is written either.
   */
  find: (sent: Content, isNewer: IsNewer) => Promise<Id>;
  /**
   * Sends it as the press of this record. While an answer is missing it is sent the same way as the `first` try: a server
   * that knows the press answers with what it has stored of that one.
   */
  add: (content: Content, first: Content, isNewer?: IsNewer) => Promise<Id>;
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

  private async find({ find }: Writer<Content>, isNewer: IsNewer): Promise<Id> {
    for (const earlier of uniqueBy(this.sent, (one) => JSON.stringify(one))) {
      const id = await find(earlier, isNewer);
      if (id !== 0) return id;
    }
    return 0;
  }

  /** The record's id once the server holds exactly this; otherwise nothing, or how the server refused it. */
  async write(content: Content, writer: Writer<Content>): Promise<Id> {
    if (!this.id) {
      const isNewer = sinceLost(this);
      if (!isNewer) this.sent = [];
      const arrived = isNewer ? await this.find(writer, isNewer) : 0;
      if (arrived === undefined) return undefined;
      this.sent.push(content);
      const answer = arrived || (await writer.add(content, this.sent[0]!, isNewer));
      if (!answer || answer < 0) return answer;
      if (arrived) settlePress(samePress(this), () => true);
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
