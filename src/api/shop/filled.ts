import type { Page, RaggedPage } from './records/common';
import { makeErrorHandler, type CommerceErrorHandler } from './result';

/** Fills in what the shop may leave out, so that nobody behind this has to ask for it. */
export async function filled<Given, Value>(
  request: Promise<CommerceErrorHandler<Given>>,
  fill: (given: Given) => Value,
) {
  const result = await request;
  return result.isOk()
    ? makeErrorHandler(fill(result.value()))
    : (result as unknown as CommerceErrorHandler<Value>);
}

export const fillPage = <Row>(page: RaggedPage<Row>): Page<Row> => ({ ...page, items: page.items ?? [] });
