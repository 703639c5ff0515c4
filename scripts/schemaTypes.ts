/*
 * Writes the back end's GraphQL schema as TypeScript text in the shape of an introspection result.
 * `describe` gives each named type its entry, and `reference` writes how a field points to such an
 * entry by kind and name. The short generic types at the head of the text unfold both into the
 * full form.
 */
import {
  type GraphQLNamedType,
  type GraphQLType,
  isInputObjectType,
  isListType,
  isNonNullType,
  isObjectType,
  isScalarType,
} from 'graphql';
import { schema } from '../backend/graphql/schema';

/**
 * Wraps from the outside in: `[Int!]!` becomes `Some<List<Some<Scalar<'Int'>>>>`.
 */
function reference(type: GraphQLType): string {
  if (isNonNullType(type)) return `Some<${reference(type.ofType)}>`;
  if (isListType(type)) return `List<${reference(type.ofType)}>`;
  if (isScalarType(type)) return `Scalar<'${type.name}'>`;
  // Whatever is neither scalar nor input counts as an object here. Another kind can't slip
  // through, because `describe` meets it in the type map and throws.
  return isInputObjectType(type) ? `Ref<'INPUT_OBJECT', '${type.name}'>` : `Ref<'OBJECT', '${type.name}'>`;
}

function describe(type: GraphQLNamedType): string {
  if (isScalarType(type)) return 'unknown';
  if (isInputObjectType(type)) {
    const fields = Object.values(type.getFields()).map(
      (field) => `['${field.name}', ${reference(field.type)}]`,
    );
    // The fields are a list of pairs, not an object, because `Input` maps them one by one to
    // `inputFields`, in the same order.
    return `Input<'${type.name}', [${fields.join(', ')}]>`;
  }
  // Thrown on import, so a script that imports this text stops before it writes anything.
  if (!isObjectType(type)) throw new Error(`${type.name}: this kind of type has no form here yet.`);
  const fields = Object.values(type.getFields()).map((field) => `${field.name}: ${reference(field.type)}`);
  return `Output<'${type.name}', { ${fields.join('; ')} }>`;
}

const types = Object.values(schema.getTypeMap())
  .filter(({ name }) => !name.startsWith('__'))
  .map((type) => `  ${type.name}: ${describe(type)};`);

/** The back end's schema in the form from which gql.tada types the app's documents. */
export const schemaTypes = `// Written by \`npm run types\` from backend/graphql/schema.
type Ref<Kind, Name> = { kind: Kind; name: Name; ofType: null };
type Scalar<Name> = Ref<'SCALAR', Name>;
type Some<Type> = { kind: 'NON_NULL'; name: never; ofType: Type };
type List<Type> = { kind: 'LIST'; name: never; ofType: Type };
type Output<Name, Fields> = {
  kind: 'OBJECT';
  name: Name;
  fields: { [Field in keyof Fields]: { name: Field; type: Fields[Field] } };
};
type Input<Name, Fields extends [string, unknown][]> = {
  kind: 'INPUT_OBJECT';
  name: Name;
  isOneOf: false;
  inputFields: { [At in keyof Fields]: { name: Fields[At][0]; type: Fields[At][1]; defaultValue: null } };
};

type Types = {
${types.join('\n')}
};

export type introspection = {
  name: never;
  query: 'Query';
  mutation: 'Mutation';
  subscription: 'Subscription';
  types: Types;
};
`;
