const { build, BUILDERS, call, PURE } = require('./trees.cjs');

const DOCUMENT = /^export const (\w+) = (\{.*\}) as unknown as (DocumentNode<.*>);$/gm;

/** Writes each definition of a generated file once, and builds documents when they are first read. */
module.exports.compactDocuments = (path, content) => {
  if (!path.endsWith('typed/graphql.ts')) return content;
  const definitions = new Map();
  const constant = (definition) => {
    const name = `${definition.name.value}Definition`;
    if (!definitions.has(name)) definitions.set(name, `const ${name} = ${PURE} once(() => ${build(definition)});`);
    return name;
  };
  const documents = [];
  const types = content.replace(DOCUMENT, (_, name, tree, type) => {
    const [own, ...fragments] = JSON.parse(tree).definitions;
    const ownTree = own.kind === 'FragmentDefinition' ? constant(own) : `() => ${build(own)}`;
    documents.push(
      `export const ${name} = ${PURE} ${call('document', ownTree, ...fragments.map(constant))} as ${type};`,
    );
    return '';
  });
  return [types.trimEnd(), BUILDERS, ...definitions.values(), ...documents].join('\n');
};
