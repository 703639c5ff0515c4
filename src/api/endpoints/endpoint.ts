export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

interface Rules {
  /** The server says 0 in `C00` of the first row when it is done; elsewhere only what is below 0 is a refusal. */
  zeroIsDone?: boolean;
  /** Adds something, or can be done once only: when a person sends it again after a lost answer, it is the same press. */
  once?: boolean;
  /**
   * Sets a whole value, and ends the same however often it arrives: when its answer is lost, it is sent once more by
   * itself. The newest one counts, or "each" where every request sets a value of its own.
   */
  insists?: boolean | 'each';
}

/**
 * One request of the back end, as the app sends it and the local back end answers it. Of what is sent, the
 * fields that the path names (`:page`) stand there; the others are the query of a GET, else the JSON body.
 */
export interface Endpoint<
  Sent extends object = object,
  Answer = unknown,
  By extends Method = Method,
> extends Rules {
  readonly method: By;
  readonly path: string;
  /** Known to the compiler only. */
  readonly types?: { sent: Sent; answer: Answer };
}

const endpoint =
  <By extends Method>(method: By) =>
  <Sent extends object, Answer = unknown>(path: `/${string}`, rules?: Rules): Endpoint<Sent, Answer, By> => ({
    method,
    path,
    ...rules,
  });

export const get = endpoint('GET');
export const post = endpoint('POST');
export const put = endpoint('PUT');
export const remove = endpoint('DELETE');

/**
 * Requests that nothing fixes but what their callers read: path, method and fields are our own, and only the local back
 * end knows them. Whoever connects the real servers fills in theirs.
 */
export const own = { get, post, put, remove };
