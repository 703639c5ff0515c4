import { overruled } from '../signed';

/** Stands in place of an answer that never came or that the server refused. */
export type GraphqlErrorResult = { error: string; isRefusal?: boolean };

/** Nothing: the server answered without data. */
export type Answer<Data> = Data | GraphqlErrorResult | undefined;

type Succeeded<Result> = Exclude<Result, GraphqlErrorResult | null | undefined>;

const holds = <Result>(result: Result): result is Succeeded<Result> =>
  result !== undefined && result !== null && !(typeof result === 'object' && 'error' in result);

/** Whether there is something to read. It takes no truth value: a change that was refused would pass for an answer. */
export const succeeded: <Result extends object | string | number | null | undefined>(
  result: Result,
) => result is Succeeded<Result> = holds;

const isNo = (value: unknown) => value === false || Number(value) < 0;

/** Whether a change was made: yes, unless the request failed or a field is a plain no. Null and 0 are none. */
export const isTaken = (answer: object | undefined): boolean =>
  !(answer && 'error' in answer) && !Object.values(answer ?? {}).some(isNo);

/** The way of all changes of which only this is asked. */
export const done = async (request: Promise<Answer<object>>) => isTaken(await request);

/** Whether it got lost, and the person has chosen something else since: then there is nothing to tell. */
export const isOverruled = (answer: object | undefined) =>
  !!answer && 'error' in answer && answer.error === String(overruled);

/** For work that can't go on without the answer: rejects when the request failed. */
export async function needed<Result>(request: Promise<Result>): Promise<Succeeded<Result>> {
  const answer = await request;
  if (holds(answer)) return answer;
  throw new Error((answer as Partial<GraphqlErrorResult> | undefined)?.error ?? 'no answer');
}

/** Fills in what an answer may lack, so that nobody behind this has to ask for it. Nothing stays a failure. */
export async function filled<Given, Value>(
  request: Promise<Given | undefined>,
  fill: (given: Given) => Value,
): Promise<Value | undefined> {
  const given = await request;
  return given === undefined ? undefined : fill(given);
}

/** One root field of an answer, or nothing when the request failed. */
export async function unwrap<Data extends object, Field extends keyof Data>(
  request: Promise<Answer<Data>>,
  field: Field,
): Promise<Data[Field] | undefined> {
  const answer = await request;
  return succeeded(answer) ? (answer as Data)[field] : undefined;
}

/** The rows of a list. A server that has none may leave the list out; nothing stays a failure. */
export const rowsOf = <Row, Field extends string>(
  request: Promise<Answer<Record<Field, Row[] | null>>>,
  field: Field,
): Promise<Row[] | undefined> => filled(unwrap(request, field), (rows) => rows ?? []);
