/*
 * Runs the app's GraphQL queries against the service's schema and checks that they succeed and
 * agree with each other. Queries come from .graphql files and from graphql templates in the
 * source; prepare joins them into documents, sample makes up variables and runOperation executes
 * one query. recordsIn then gathers the identified records of an answer, and the test files their
 * fields in one map, where a record with different values in two answers is noticed.
 */
import { globSync, readFileSync } from 'node:fs';

import {
  type DocumentNode,
  execute,
  getNamedType,
  getNullableType,
  type GraphQLInputType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
  Kind,
  type OperationDefinitionNode,
  parse,
  typeFromAST,
  visit,
} from 'graphql';

import { createServiceSchema } from './schema';

const read = (pattern: string) => globSync(pattern).map((path) => readFileSync(path, 'utf8'));
/**
 * Takes the text up to the next backtick, so a document with a backtick inside would be cut short.
 */
const declared = read('src/**/*.{ts,tsx}').flatMap((text) =>
  [...text.matchAll(/\bgraphql\(`([^`]*)`/g)].map(([, document]) => document!),
);

/** Adds `__typename` everywhere, like the client. */
const prepare = (texts: string[]) =>
  visit(parse([...new Set(texts)].join('\n')), {
    // The new node's own children are visited next, so nested selections get the field too.
    SelectionSet: (node) => ({
      ...node,
      selections: [...node.selections, { kind: Kind.FIELD, name: { kind: Kind.NAME, value: '__typename' } }],
    }),
  });

const known: Record<string, unknown> = {
  accountId: 'A1',
  amount: 500,
  assetType: 'Stocks',
  holdingInfoId: 'corestone:NWL',
  dividendPaymentId: 'interest-A1-2026-02',
  interestPaymentId: 'interest-A1-2026-02',
  movementId: 'A1-pending',
  recurringTransferId: 'rec-A2',
  sourceId: 'bank-A1',
  strategyKey: 'corestone',
  symbol: 'NWL',
  systemIntentId: 'A1-pending',
  userRolloverId: 'roll-running',
  velorOfferingKey: 'managed-stocks',
};

const sample = (type: GraphQLInputType, name: string): unknown => {
  const bare = getNullableType(type);
  // Comes before the type checks, so a known name wins even over a list; GraphQL accepts a single
  // value where a list is expected.
  if (name in known) return known[name];
  if (isListType(bare)) return [sample(bare.ofType, name)];
  if (isEnumType(bare)) return bare.getValues()[0]!.name;
  if (isInputObjectType(bare)) {
    // Leaving out optional fields ends the recursion for input types that contain themselves.
    const fields = Object.values(bare.getFields()).filter((field) => isNonNullType(field.type) || field.name in known);
    return Object.fromEntries(fields.map((field) => [field.name, sample(field.type, field.name)]));
  }
  const samples: Record<string, unknown> = { Boolean: true, Float: 1, Int: 1, Date: '2026-03-13', JSON: {} };
  return samples[getNamedType(bare).name] ?? 'x';
};

const schema = createServiceSchema();

const runOperation = (document: DocumentNode, operation: OperationDefinitionNode, accountCapitalOptions: object) => {
  const variables = (operation.variableDefinitions ?? []).filter(
    ({ type, variable }) => type.kind === Kind.NON_NULL_TYPE || variable.name.value in known,
  );
  // Fragments come along because the query may spread them; with one operation in the document,
  // execute needs no operation name.
  const fragments = document.definitions.filter(({ kind }) => kind === Kind.FRAGMENT_DEFINITION);
  return execute({
    schema,
    document: { kind: Kind.DOCUMENT, definitions: [operation, ...fragments] },
    variableValues: Object.fromEntries([
      ['accountCapitalOptions', accountCapitalOptions],
      ...variables.map(({ type, variable: { name } }) => [
        name.value,
        sample(typeFromAST(schema, type as never) as GraphQLInputType, name.value),
      ]),
    ]),
  });
};

/** Collects all records with an id from an answer, with their plain fields. */
const recordsIn = (value: unknown): Record<string, unknown>[] => {
  if (!value || typeof value !== 'object') return [];
  const inside = Object.values(value).flatMap(recordsIn);
  const record = value as Record<string, unknown>;
  return record.__typename && (record.id ?? record._CACHE_ID) ? [record, ...inside] : inside;
};

/** Reduces a field to what must be equal in all answers: its plain value or the length of its list. */
const comparable = (value: unknown) =>
  Array.isArray(value) ? `${value.length} entries` : value !== null && typeof value === 'object' ? undefined : value;

test('every query is answered, and no two records share an id', async () => {
  const errors = new Set<string>();
  const filed = new Map<string, [value: unknown, operation: string]>();
  const documents = [prepare(read('src/graphql/main/*.graphql')), prepare(declared)];
  const queries = documents.flatMap((document) =>
    document.definitions.flatMap((entry) =>
      entry.kind === Kind.OPERATION_DEFINITION && entry.operation === 'query' ? [{ document, operation: entry }] : [],
    ),
  );
  // Guards against patterns that match no files, with which the loop would pass without checking
  // anything.
  expect(queries.length).toBeGreaterThan(150);

  for (const { document, operation } of queries) {
    const name = operation.name!.value;
    // The map of filed values outlives both rounds, so a record must also look the same with and
    // without unfunded strategies.
    for (const includeUnfundedStrategies of [true, false]) {
      const answer = await runOperation(document, operation, { includeUnfundedStrategies });
      for (const { message } of answer.errors ?? []) errors.add(`${name}: ${message}`);
      for (const record of recordsIn(answer.data)) {
        for (const [field, entry] of Object.entries(record)) {
          const value = comparable(entry);
          // Nested objects are skipped, as those with an id are compared as records of their own;
          // null is compared like a plain value.
          if (value === undefined) continue;
          const place = `${String(record.__typename)}:${String(record._CACHE_ID ?? record.id)}.${field}`;
          // A place seen for the first time is compared with itself. Later, a list of 3 in one
          // query and of 2 in another gives "3 entries" against "2 entries", and so an error.
          const [before, earlierQuery] = filed.get(place) ?? [value, name];
          if (before !== value)
            errors.add(
              `${place} is ${JSON.stringify(before)} in ${earlierQuery} and ${JSON.stringify(value)} in ${name}`,
            );
          filed.set(place, [value, name]);
        }
      }
    }
  }
  // Problems are collected up to here, so that one run shows them all.
  expect([...errors]).toEqual([]);
});
