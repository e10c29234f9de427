// Takes each document from the module that it is in. Through the list of all, every page would bring every document.
const { readFileSync } = require('node:fs');
const path = require('node:path');

const lists = ['operations', 'typed/graphql'].map((list) => path.resolve(__dirname, '../generated', list));

/** By name: the module of each document in a list. */
const readList = (list) =>
  new Map(
    [...readFileSync(`${list}.ts`, 'utf8').matchAll(/^export \{ (.+) \} from '(.+)';$/gm)].flatMap(
      ([, names, module]) => names.split(', ').map((name) => [name, path.resolve(path.dirname(list), module)]),
    ),
  );

module.exports = ({ types: t }) => {
  const modules = new Map();
  const moduleOf = (list, name) => {
    if (!modules.has(list)) modules.set(list, readList(list));
    return modules.get(list).get(name);
  };
  return {
    visitor: {
      Program: {
        exit(program, { filename }) {
          const folder = path.dirname(filename);
          for (const statement of program.get('body')) {
            if (!statement.isImportDeclaration()) continue;
            const list = path.resolve(folder, statement.node.source.value);
            if (!lists.includes(list)) continue;
            const imports = statement.node.specifiers.map((specifier) => {
              const module = moduleOf(list, specifier.imported?.name) ?? list;
              return t.importDeclaration([specifier], t.stringLiteral(`./${path.relative(folder, module)}`));
            });
            statement.replaceWithMultiple(imports);
            program.scope.crawl();
          }
        },
      },
    },
  };
};

/** What a page's code depends on besides its text. */
module.exports.readLists = () => lists.map((list) => [...readList(list)]);
