// Writes the module that offers the enums together with the documents that components declare.
const { concatAST, Kind } = require('graphql');
const { convertFactory } = require('@graphql-codegen/visitor-plugin-common');

module.exports.plugin = (schema, documents, config) => {
  const convert = convertFactory(config);
  const suffix = (kind) => (kind === Kind.FRAGMENT_DEFINITION ? 'FragmentDoc' : 'Document');
  const { definitions } = concatAST(documents.map(({ document }) => document));
  const names = definitions.map(({ kind, name }) => `${convert(name.value)}${suffix(kind)}`);
  return `export * from './schema';\nexport { ${names.join(', ')} } from './typed/graphql';`;
};
