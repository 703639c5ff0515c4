import { initGraphQLTada } from 'gql.tada';
import type { DocumentNode } from 'graphql';
import type { introspection } from './schema';

const parse = initGraphQLTada<{
  introspection: introspection;
  scalars: { ID: number | string };
  disableMasking: true;
}>();

/** Fragments on types that the servers know by the same name. */
const CARRIED = new Set([
  'reviewDetails',
  'commentBase',
  'commentDetails',
  'HistoryParts',
  'ResultParts',
  'GoodsViewFull',
  'GoodsView',
]);

interface Node {
  kind: string;
  name?: { value: string };
  selectionSet?: { selections: readonly Node[] };
}

const isOwn = ({ kind, name }: Node) => kind === 'FragmentDefinition' && !CARRIED.has(name!.value);

/** Writes all other fragments out where they are used: their types are named so here only. */
function writeOut(definitions: readonly Node[]) {
  const own = new Map(definitions.filter(isOwn).map((fragment) => [fragment.name?.value, fragment]));
  const write = (node: Node): Node | Node[] => {
    const fragment = node.kind === 'FragmentSpread' ? own.get(node.name?.value) : undefined;
    const selections = (fragment ?? node).selectionSet?.selections.flatMap(write);
    if (fragment && selections) return selections;
    return selections ? { ...node, selectionSet: { ...node.selectionSet, selections } } : node;
  };
  return definitions.filter((definition) => !isOwn(definition)).flatMap(write);
}

/**
 * A document; its variables and its answer are typed by the back end's schema.
 * It is parsed when it is first sent: all of them at once would hold up the start.
 */
export const graphql = ((text: string, fragments?: Parameters<typeof parse>[1]) => {
  let definitions: readonly Node[] | undefined;
  return {
    kind: 'Document',
    get definitions() {
      if (!definitions) {
        const parsed: readonly Node[] = (parse(text, fragments) as DocumentNode).definitions;
        // A fragment alone is never sent: the documents that use it write it out.
        definitions = parsed[0]?.kind === 'FragmentDefinition' ? parsed : writeOut(parsed);
      }
      return definitions;
    },
  };
}) as typeof parse;
