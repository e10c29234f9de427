// Babel plugin for development: reads declared documents from their own text, so that new and changed queries work at
// once. Only their fragments come from the generated code.
const path = require('node:path');

const { readDeclared } = require('../src/graphql/codegen/documents.cjs');

module.exports = ({ template, types: t }) => ({
  visitor: {
    CallExpression(call, { filename }) {
      if (!call.get('callee').isIdentifier({ name: 'graphql' })) return;
      const [source] = call.node.arguments;
      if (!t.isTemplateLiteral(source)) return;
      const program = call.scope.getProgramParent();
      const take = (name, module) => {
        const local = program.generateUidIdentifier(name);
        const from = path.relative(path.dirname(filename), path.resolve(__dirname, '../src/graphql', module));
        const specifier = t.importSpecifier(local, t.identifier(name));
        const place = t.stringLiteral(from.startsWith('.') ? from : `./${from}`);
        program.path.unshiftContainer('body', t.importDeclaration([specifier], place));
        return t.cloneNode(local);
      };
      const { text, fragments } = readDeclared(source.quasis[0].value.raw);
      call.replaceWith(
        template.expression('DOCUMENT(TEXT, () => FRAGMENTS)')({
          DOCUMENT: take('document', 'document'),
          TEXT: t.stringLiteral(text),
          FRAGMENTS: t.arrayExpression(fragments.map((name) => take(name, 'generated/typed/graphql'))),
        }),
      );
    },
  },
});
