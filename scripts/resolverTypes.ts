/*
 * Turns the back end's GraphQL schema into the text of a TypeScript file that types its resolvers.
 * Object and input types become type declarations, and the fields of the query and mutation roots
 * become functions of their arguments and the asking person. All of it is worked out on import,
 * and the result is one string.
 */
import {
  type GraphQLNamedType,
  type GraphQLType,
  isInputObjectType,
  isListType,
  isNonNullType,
  isObjectType,
} from 'graphql';
import { schema } from '../backend/graphql/schema';

const scalars: Record<string, string> = {
  Int: 'number',
  Float: 'number',
  String: 'string',
  Boolean: 'boolean',
};

/**
 * Leaves out whether the type itself may be null, which the callers add; only a list's items get
 * their `| null` here. `[Int!]` gives `number[]` and `[Int]` gives `(number | null)[]`.
 */
function given(type: GraphQLType): string {
  if (isNonNullType(type)) return given(type.ofType);
  // A name without an entry in `scalars` stays as it is. `ID` relies on that, as the written file
  // declares it.
  if (!isListType(type)) return scalars[String(type)] ?? String(type);
  return isNonNullType(type.ofType) ? `${given(type.ofType)}[]` : `(${given(type.ofType)} | null)[]`;
}

const members = (all: readonly { name: string; type: GraphQLType }[]) =>
  `{ ${all
    .map(({ name, type }) =>
      isNonNullType(type) ? `${name}: ${given(type)}` : `${name}?: ${given(type)} | null`,
    )
    .join('; ')} }`;

function describe(type: GraphQLNamedType) {
  if (isInputObjectType(type))
    return `export type ${type.name} = ${members(Object.values(type.getFields()))};`;
  // Scalars and other kinds give an empty list, which `flatMap` drops.
  if (!isObjectType(type)) return [];
  return `export type ${type.name} = Answer<${members(Object.values(type.getFields()))}>;`;
}

const roots = [schema.getQueryType(), schema.getMutationType(), schema.getSubscriptionType()];

/**
 * The first two are query and mutation; subscriptions get no resolver type. A root that the schema
 * lacks adds nothing.
 */
const resolvers = roots
  .slice(0, 2)
  .flatMap((root) => Object.values(root?.getFields() ?? {}))
  .map(({ name, args, type }) => {
    const answer = isNonNullType(type) ? given(type) : `${given(type)} | null | undefined`;
    return `  ${name}: (args: ${members(args)}, me: Person) => ${answer};`;
  });

const types = Object.values(schema.getTypeMap())
  .filter((type) => !type.name.startsWith('__') && !roots.some((root) => root === type))
  .flatMap(describe);

/** What each resolver of a root field is given and has to answer. */
export const resolverTypes = `// Written by \`npm run types\` from backend/graphql/schema.
import type { Person } from '../world/people';

type ID = string;
/** A function is worked out only for whoever asks for its field. */
type Answer<Fields> = { [Name in keyof Fields]: Fields[Name] | (() => Fields[Name]) };

${types.join('\n')}

/** One for each root field; it answers the person who asks. The schema has checked the arguments before. */
export type Resolvers = {
${resolvers.join('\n')}
};

/** What a root field is asked with. */
export type Asked<Field extends keyof Resolvers> = Parameters<Resolvers[Field]>[0];
`;
