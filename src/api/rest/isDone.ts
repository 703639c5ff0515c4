interface Judged {
  result?: unknown;
  succ?: unknown;
  ret?: unknown;
  response?: unknown;
}

const firstColumn = ({ response }: Judged) =>
  Array.isArray(response) ? (response[0] as { C00?: unknown } | undefined)?.C00 : undefined;

const refused = new WeakSet<object>();

/** Remembers what the answer itself doesn't tell: that it came with an error status or an unusual code. */
export function markRefused(answer: unknown, isSuccessStatus: boolean, zeroIsDone = false): void {
  if (typeof answer !== 'object' || !answer) return;
  if (!isSuccessStatus || (zeroIsDone && Number(firstColumn(answer) ?? 0) !== 0)) refused.add(answer);
}

const missing = new WeakSet<object>();

/** The {} that stands for an answer that never came. */
export function unanswered(): object {
  const answer = {};
  missing.add(answer);
  return answer;
}

export const isUnanswered = (answer: object | undefined) => answer !== undefined && missing.has(answer);

/** Whether the server did what it was asked, by an answer that says something. Null in a field says nothing. */
export function isDone(answer: object | null | undefined): boolean {
  if (!answer || refused.has(answer)) return false;
  if (Array.isArray(answer)) return true;
  // Without an answer calls give {}.
  if (!Object.keys(answer).length) return false;
  const { result, succ, ret }: Judged = answer;
  return (
    Boolean(result ?? true) &&
    Boolean(succ ?? true) &&
    !(Number(ret ?? 1) <= 0) &&
    !(Number(firstColumn(answer)) < 0)
  );
}

/** The rows of a list. Rejects when the server refused, so that nobody takes a failure for an empty list. */
export async function rowsOf<Row>(request: Promise<{ response?: Row[] }>): Promise<Row[]> {
  const answer = await request;
  if (!isDone(answer)) throw new Error('The list was refused');
  return Array.isArray(answer.response) ? answer.response : [];
}
