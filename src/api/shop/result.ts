import { saysNo } from '../ask';

/** The body of a refusal, or what stands for it when no answer came. */
export type ShopFailure = { status?: number; error?: string; code?: string; message?: string };

/** Whether the shop itself said no. Without an answer, or after a failure of its own, nobody knows. */
export const isRefusal = ({ status = 500 }: ShopFailure = {}) => saysNo(status);

/** What the shop has. Rejects when it can't or won't say. */
export async function needed<Value>(request: Promise<CommerceErrorHandler<Value>>) {
  const result = await request;
  if (result.isOk()) return result.value();
  throw new Error('Nobody can tell');
}

/** What the shop has, or nothing when it says that there is none or has nothing to say. Rejects without an answer. */
export async function known<Value>(request: Promise<CommerceErrorHandler<Value>>) {
  const result = await request;
  if (result.isError() && (!result.value() || isRefusal(result.value()))) return undefined;
  return needed(request);
}

type Outcome<Value> = {
  isOk(): this is Accepted<Value>;
  isError(): this is Refused<Value>;
  statusCode(): number | undefined;
  errorMessage(): string | undefined;
};
interface Accepted<Value> extends Outcome<Value> {
  value(): Value;
}
interface Refused<Value> extends Outcome<Value> {
  value(): ShopFailure | undefined;
}

/** What every shop call resolves to. `value()` has its type once `isOk()` or `isError()` was asked. */
export type CommerceErrorHandler<Value = unknown> = Accepted<Value> | Refused<Value>;

/** A body can be a refusal whatever status it came with. */
export function isRefusing(body: unknown): body is ShopFailure {
  const { error, status }: ShopFailure = body ?? {};
  return Boolean(error) || Number(status) >= 400;
}

export function makeErrorHandler<Value>(data: Value | ShopFailure | null | undefined) {
  const { status, message }: ShopFailure = data ?? {};
  const failed = data === null || data === undefined || isRefusing(data);
  return {
    isOk: () => !failed,
    isError: () => failed,
    value: () => data,
    statusCode: () => status,
    errorMessage: () => message,
  } as CommerceErrorHandler<Value>;
}

export const makeStatusErrorHandler = <Value = { status: number }>(status: number) =>
  makeErrorHandler<Value>({ status });

export const makeError = <Value = never>(error: string, message: string) =>
  makeErrorHandler<Value>({ error, message });
