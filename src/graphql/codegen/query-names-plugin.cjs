// Writes the names of all queries as a type.
module.exports.plugin = (_schema, documents) => {
  const definitions = documents.flatMap(({ document }) => document.definitions);
  const queries = definitions.filter(({ operation }) => operation === 'query');
  const names = new Set(queries.map(({ name }) => `'${name.value}'`));
  return `export type QueryName = ${[...names].join(' | ')};`;
};
