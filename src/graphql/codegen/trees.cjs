// Writes GraphQL trees as code.
const { Kind } = require('graphql');

// Each tree is built when it is first read: the compiler for phones takes for ever over one long list of calls.
// The trees are written as calls of these functions, which take a fifth of the room of the plain trees.
const BUILDERS = `
const name = (value: string) => ({ kind: 'Name', value });
const typeNamed = (type: string) => ({ kind: 'NamedType', name: name(type) });
const set = (selections: object[]) => ({ kind: 'SelectionSet', selections });
const field = (own: string, selections?: object[], args?: object[]) => ({
  kind: 'Field', name: name(own), ...(args && { arguments: args }), ...(selections && { selectionSet: set(selections) }),
});
const spread = (fragment: string) => ({ kind: 'FragmentSpread', name: name(fragment) });
const on = (type: string, selections: object[]) => ({ kind: 'InlineFragment', typeCondition: typeNamed(type), selectionSet: set(selections) });
const variable = (own: string) => ({ kind: 'Variable', name: name(own) });
const argument = (own: string, value: object = variable(own)) => ({ kind: 'Argument', name: name(own), value });
const aliased = (alias: string, { kind, ...rest }: { kind: string }) => ({ kind, alias: name(alias), ...rest });
const value = (kind: string, own: string) => ({ kind, value: own });
const object = (fields: Record<string, object>) => ({
  kind: 'ObjectValue', fields: Object.entries(fields).map(([own, content]) => ({ kind: 'ObjectField', name: name(own), value: content })),
});
const required = (type: object) => ({ kind: 'NonNullType', type });
const list = (type: object) => ({ kind: 'ListType', type });
const declare = (own: string, type: object) => ({ kind: 'VariableDefinition', variable: variable(own), type });
const fragment = (own: string, type: string, selections: object[]) => ({ kind: 'FragmentDefinition', name: name(own), typeCondition: typeNamed(type), selectionSet: set(selections) });
const operation = (kind: string, own: string, selections: object[], variables?: object[]) => ({
  kind: 'OperationDefinition', operation: kind, name: name(own), ...(variables && { variableDefinitions: variables }), selectionSet: set(selections),
});
const once = (build: () => object) => {
  let built: object | undefined;
  return () => (built ??= build());
};
const document = (...definitions: (() => object)[]): unknown => ({
  kind: 'Document',
  get definitions() {
    const value = definitions.map((definition) => definition());
    Object.defineProperty(this, 'definitions', { value, enumerable: true, writable: true });
    return value;
  },
});
`;

const text = (name) => `'${name.value}'`;
const all = (nodes) => `[${nodes.map(build).join(', ')}]`;
const call = (name, ...parts) => {
  while (parts.at(-1) === undefined) parts.pop();
  return `${name}(${parts.map((part) => part ?? 'undefined').join(', ')})`;
};
const builders = {
  [Kind.FIELD]: (n) => {
    const field = call(
      'field',
      text(n.name),
      n.selectionSet && all(n.selectionSet.selections),
      n.arguments?.length ? all(n.arguments) : undefined,
    );
    return n.alias ? call('aliased', text(n.alias), field) : field;
  },
  [Kind.FRAGMENT_SPREAD]: (n) => call('spread', text(n.name)),
  [Kind.INLINE_FRAGMENT]: (n) => call('on', text(n.typeCondition.name), all(n.selectionSet.selections)),
  [Kind.VARIABLE]: (n) => call('variable', text(n.name)),
  [Kind.ARGUMENT]: (n) =>
    call(
      'argument',
      text(n.name),
      n.value.kind === Kind.VARIABLE && n.value.name.value === n.name.value ? undefined : build(n.value),
    ),
  [Kind.INT]: (n) => call('value', `'${n.kind}'`, text(n)),
  [Kind.ENUM]: (n) => call('value', `'${n.kind}'`, text(n)),
  [Kind.OBJECT]: (n) => `object({ ${n.fields.map((f) => `${f.name.value}: ${build(f.value)}`).join(', ')} })`,
  [Kind.NAMED_TYPE]: (n) => call('typeNamed', text(n.name)),
  [Kind.NON_NULL_TYPE]: (n) => call('required', build(n.type)),
  [Kind.LIST_TYPE]: (n) => call('list', build(n.type)),
  [Kind.VARIABLE_DEFINITION]: (n) => call('declare', text(n.variable.name), build(n.type)),
  [Kind.FRAGMENT_DEFINITION]: (n) =>
    call('fragment', text(n.name), text(n.typeCondition.name), all(n.selectionSet.selections)),
  [Kind.OPERATION_DEFINITION]: (n) =>
    call(
      'operation',
      `'${n.operation}'`,
      text(n.name),
      all(n.selectionSet.selections),
      n.variableDefinitions?.length ? all(n.variableDefinitions) : undefined,
    ),
};
function build(node) {
  const builder = builders[node.kind];
  if (!builder) throw new Error(`No builder for ${node.kind}`);
  return builder(node);
}

// Lets the minifier drop the definitions that nothing reads.
const PURE = '/* @__PURE__ */';

module.exports = { build, BUILDERS, call, PURE };
