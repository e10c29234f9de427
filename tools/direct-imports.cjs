// Babel plugin that replaces imports from lists and tables with imports from the original modules. In a release, each
// page would otherwise load everything in a table. During development, a changed document would otherwise affect every
// page through its list, and restart the app.
const { existsSync, readFileSync } = require('node:fs');
const path = require('node:path');

const inSources = (file) => path.resolve(__dirname, '../src', file);
const read = (module) => readFileSync(existsSync(`${module}.tsx`) ? `${module}.tsx` : `${module}.ts`, 'utf8');

/** Finds the module behind each name in `export { useConfigQuery } from './documents/startup'`. */
const readList = (list) =>
  [...read(list).matchAll(/^export \{ (.+) \} from '(.+)';$/gm)].flatMap(([, names, from]) =>
    names.split(', ').map((name) => [name, { module: path.resolve(path.dirname(list), from), name }]),
  );

/** Finds the module behind each entry of `export const Buttons = { Primary: PrimaryButton }`. */
const readTable = (table) => {
  const [imports, ...entries] = read(table).split(/^export const \w+ = \{$/m);
  const imported = new Map(
    [...imports.matchAll(/^import (?:\{([^}]+)\}|\* as (\w+)) from '(.+)';$/gm)].flatMap(([, names, all, from]) =>
      (all ?? names).split(',').map((name) => [name.trim(), path.resolve(path.dirname(table), from)]),
    ),
  );
  return [...entries.join('').matchAll(/^ {2}(?:\.\.\.(\w+)|(?:(\w+): )?(\w+)),$/gm)].flatMap(([, all, key, name]) => {
    const module = imported.get(all ?? name);
    if (!module) return [];
    if (!all) return [[key ?? name, { module, name }]];
    return [...read(module).matchAll(/^export const (\w+)/gm)].map(([, each]) => [each, { module, name: each }]);
  });
};

const lists = ['graphql/generated/operations', 'graphql/generated/typed/graphql'].map(inSources);
const tables = [
  'design/foundations/icons/VelorIcon',
  'design/widgets/animations/Animations',
  'design/widgets/app-bar/AppBar',
  'design/widgets/buttons/older/Buttons',
  'design/widgets/page/templates',
].map(inSources);

// The value of each of the service's enum members equals its name.
const enumerations = Object.assign(new Map(), { has: Boolean, get: (name) => name && { value: name } });

/**
 * Modules behind the names of each file. Names of a list are imported directly, those of a table are entries of the
 * import.
 */
const readOffers = () => {
  const offers = new Map([
    ...lists.map((list) => [list, { places: new Map(readList(list)), isList: true }]),
    ...tables.map((table) => [table, { places: new Map(readTable(table)) }]),
  ]);
  for (const [file, { places }] of offers) {
    if (!places.size) throw new Error(`${file} has a format that tools/direct-imports.cjs can't read`);
  }
  return offers.set(inSources('graphql/generated/schema'), { places: enumerations });
};

module.exports = ({ types: t }, { listsOnly }) => {
  const importAbove = (statement, filename, { module, name }) => {
    const from = path.relative(path.dirname(filename), module);
    const local = statement.scope.generateUidIdentifier(name);
    const specifier = t.importSpecifier(local, t.identifier(name));
    const source = t.stringLiteral(from.startsWith('.') ? from : `./${from}`);
    statement.insertBefore(t.importDeclaration([specifier], source));
    return local;
  };

  /** Uses of an import, each with the name of what is used: the import itself, or an entry of it. */
  const usesOf = (specifier, isList) =>
    specifier.scope.getBinding(specifier.node.local.name).referencePaths.map((reference) => {
      if (isList) return { use: reference, name: specifier.node.imported.name };
      const { parentPath } = reference;
      const isEntry = parentPath.isMemberExpression({ computed: false }) && reference.key === 'object';
      return { use: parentPath, name: isEntry ? parentPath.node.property.name : undefined };
    });

  const redirect = (specifier, { places, isList }, filename) => {
    const uses = usesOf(specifier, isList);
    const direct = new Map();
    for (const { use, name } of uses) {
      const place = places.get(name);
      if (!place) continue;
      if (!direct.has(name)) {
        direct.set(name, place.value ? t.stringLiteral(name) : importAbove(specifier.parentPath, filename, place));
      }
      use.replaceWith(t.cloneNode(direct.get(name)));
    }
    if (uses.every(({ name }) => places.has(name))) specifier.remove();
  };

  let offers;
  return {
    visitor: {
      Program: {
        exit(program, { filename }) {
          offers ??= readOffers();
          program.scope.crawl();
          for (const statement of program.get('body')) {
            if (!statement.isImportDeclaration()) continue;
            const offer = offers.get(path.resolve(path.dirname(filename), statement.node.source.value));
            if (!offer || (listsOnly && !offer.isList)) continue;
            for (const specifier of statement.get('specifiers')) {
              if (specifier.isImportSpecifier()) redirect(specifier, offer, filename);
            }
            if (statement.node?.specifiers.length === 0) statement.remove();
          }
          program.scope.crawl();
        },
      },
    },
  };
};

module.exports.readOffers = readOffers;

/** Inputs of this plugin besides the transformed code, for cache keys. */
module.exports.describeOffers = ({ listsOnly }) => {
  const offers = [...readOffers().values()].filter(({ isList }) => isList || !listsOnly);
  return JSON.stringify([readFileSync(__filename, 'utf8'), ...offers.map(({ places }) => [...places])]);
};
