/*
 * Reads from the body of a GraphQL request which root fields it asks for. The journal stores the
 * result with its entry, and the rules compare their `field` with it.
 */
import { Kind, parse } from 'graphql';

export type GraphqlCall = { fields: string[]; variables: Record<string, unknown> };

type Body = { query?: string; variables?: Record<string, unknown>; operationName?: string };

/** The root fields that a GraphQL request asks for: its document's name says little, its fields say all. */
export function readGraphqlCall(body: unknown): GraphqlCall {
  const { query = '', variables = {}, operationName } = (body ?? {}) as Body;
  return { fields: rootFields(query, operationName), variables };
}

function rootFields(query: string, operationName?: string): string[] {
  try {
    const operations = parse(query, { noLocation: true }).definitions.filter(
      (definition) => definition.kind === Kind.OPERATION_DEFINITION,
    );
    // Without an `operationName` this finds an unnamed operation, and failing that the first one.
    const asked = operations.find(({ name }) => name?.value === operationName) ?? operations[0];
    // Fragments at the root are passed over, not opened, so fields inside them aren't listed.
    return (asked?.selectionSet.selections ?? []).flatMap((selection) =>
      selection.kind === Kind.FIELD ? [selection.name.value] : [],
    );
  } catch {
    // A query that can't be parsed counts as asking for nothing, and the request goes on.
    return [];
  }
}
