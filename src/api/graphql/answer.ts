/** Stands in place of an answer that never came or that the server refused. */
export type GraphqlErrorResult = { error: string };

/** Nothing: the server answered without data. */
export type Answer<Data> = Data | GraphqlErrorResult | undefined;

/** Whether the server answered with something. Only then may a screen call a matter done. */
export const succeeded = <Result>(
  result: Result,
): result is Exclude<Result, GraphqlErrorResult | null | undefined> =>
  result !== undefined && result !== null && !(typeof result === 'object' && 'error' in result);

/** One root field of an answer, or nothing when the request failed. */
export async function unwrap<Data extends object, Field extends keyof Data>(
  request: Promise<Answer<Data>>,
  field: Field,
): Promise<Data[Field] | undefined> {
  const answer = await request;
  return succeeded(answer) ? (answer as Data)[field] : undefined;
}
